/*
 * Turns tables of poses into the guardian's pictures. Each Frame couples a GuardianPose with its
 * place, turn and size in the picture; paintFrame builds the model for it anew, sets the plates of
 * the ball behind it where the frame asks for them, and draws the body over them. paintGuardian
 * pairs each list of places in the sheet with a table, and the step of a picture is the index into
 * that table, so the order of the entries is the order of the movement.
 */
#include "parts.h"

using namespace sheets::thecore;

namespace {
// How it stands in a picture: where its hips lie, and how far it has turned towards the viewer (-90: full face).
struct Frame {
    GuardianPose pose;
    // The model has its origin at the hips, so this is the pixel where it is set down, and the
    // point that stays put when swing or size change.
    Vec2 hips;
    float swing = 0;
    float size = 1;
    // 0 leaves the plates out.
    float ball = 0; // radius of the plates behind it that it has not cast off yet ...
    Vec2 ballAt{};  // ... and their middle
};

// The plates shrink from 47 to 30 while the body grows from 0.7 to full size in the third picture.
// The view stays from the side, with swing at 0.
const Frame unfolding[] = {
    {.pose = {.spine = {-0.45f, 0.8f, 0},
              .gaze = {-0.4f, -1, 0},
              .arm = {{{0.4f, -1, 0.3f}, {-1, -0.1f, 0}}, {{0.5f, -1, -0.2f}, {-1, -0.2f, 0}}},
              .leg = {{{-1, 0.1f, 0.3f}, {1, -0.5f, 0}, {-0.9f, -0.3f, 0}},
                      {{-1, -0.1f, -0.3f}, {0.9f, -0.5f, 0}, {-0.9f, -0.4f, 0}}},
              .tail = {-50, -60}},
     .hips = {58, 75},
     .size = 0.7f,
     .ball = 47,
     .ballAt = {50, 54}},
    {.pose = {.spine = {-0.35f, 0.85f, 0},
              .gaze = {-0.7f, -0.9f, 0},
              .arm = {{{0.2f, -1, 0.3f}, {-1, 0, 0}}, {{0.5f, -1, -0.2f}, {-1, -0.2f, 0}}},
              .leg = {{{-1, -0.1f, 0.3f}, {1, -0.5f, 0}, {-0.9f, -0.3f, 0}},
                      {{-1, -0.4f, -0.3f}, {0.8f, -0.5f, 0}, {-0.9f, -0.4f, 0}}},
              .tail = {-50, -56}},
     .hips = {64, 97},
     .size = 0.88f,
     .ball = 46,
     .ballAt = {57, 76}},
    {.pose = {.spine = {-0.3f, 0.9f, 0},
              .gaze = {-0.9f, -0.7f, 0},
              .arm = {{{-0.5f, -0.8f, 0.3f}, {-1, 0.2f, 0}}, {{-0.3f, -1, -0.2f}, {-0.9f, -0.3f, 0}}},
              .leg = {{{-0.5f, -0.8f, 0.3f}, {0.7f, -0.6f, 0}, {-0.9f, -0.3f, 0}},
                      {{-1, -0.4f, -0.3f}, {0.5f, -0.8f, 0}, {-0.9f, -0.4f, 0}}},
              .tail = {-24, 46}},
     .hips = {86, 106},
     .ball = 42,
     .ballAt = {98, 72}},
    {.pose = {.spine = {-0.2f, 0.95f, 0},
              .gaze = {-1, -0.4f, 0},
              .arm = {{{-0.3f, -1, 0.2f}, {-1, 0, 0.1f}}, {{-0.2f, -1, -0.2f}, {-0.8f, -0.7f, 0}}},
              .leg = {{{0.7f, -0.7f, 0.1f}, {0.2f, -1, 0}, {-0.3f, -1, 0}},
                      {{-0.9f, -0.6f, -0.1f}, {0.5f, -0.9f, 0}, {-0.4f, -1, 0}}},
              .tail = {-6, 37}},
     .hips = {80, 104},
     .ball = 30,
     .ballAt = {98, 68}}};

// Spine, gaze, swing and size are left out and take their defaults: a nearly upright back, a look
// to the left, side view, full size. Arms need no third direction, as guardian() reads just upper
// and lower of them; a leg's third one aims the foot.
const Frame standing{.pose = {.arm = {{{-0.36f, -1, 0.2f}, {-1, -0.5f, 0.1f}}, {{0.5f, -1, -0.2f}, {-0.5f, -0.6f, 0}}},
                              .leg = {{{1, -0.42f, 0.1f}, {0.5f, -1, 0}, {0.1f, -1, 0}},
                                      {{-0.7f, -0.75f, -0.1f}, {0.55f, -0.9f, 0}, {-0.2f, -1, 0}}},
                              .tail = {2, 37}},
                     .hips = {80, 106}};

// Full face, near is right and far is left: arms crossed before the chest and then thrown up, knees apart over feet
// that meet.
constexpr Limb crossedRight{{-0.3f, -1, 0.15f}, {-0.5f, 0.6f, -1}}, crossedLeft{{-0.9f, -1, -0.15f}, {-0.6f, 0.6f, 1}};
// The two differ in the sign of z alone, because z runs across the picture once the body is swung
// by -90. Then x is depth, and -0.8 brings the knees towards the viewer.
constexpr Limb tuckedRight{{-0.8f, -0.2f, 0.7f}, {0.7f, -0.7f, -0.5f}, {0, -1, 0}},
    tuckedLeft{{-0.8f, -0.2f, -0.7f}, {0.7f, -0.7f, 0.5f}, {0, -1, 0}};
// The thigh goes out in z and the shin comes back. With a bone of 30 the right knee lies about 36
// from the middle, 10 of which are the hip's own distance.
constexpr Limb bentRight{{-0.4f, -0.4f, 1}, {0.3f, -1, -0.55f}, {0, -1, -0.2f}},
    bentLeft{{-0.3f, -0.4f, -1}, {0.2f, -1, 0.55f}, {0, -1, 0.2f}};

// Grows like unfolding, but in full face from the start. The last two entries leave ball at 0: the
// plates are gone by the third picture, and full size is reached in the fourth. Changing the
// crossed arms or the bent legs alters blasting too.
const Frame toCharge[] = {
    {.pose = {.spine = {-0.3f, 0.8f, 0},
              .gaze = {-1, -0.7f, 0},
              .arm = {crossedRight, crossedLeft},
              .leg = {tuckedRight, tuckedLeft},
              .tail = {-85, 45}},
     .hips = {50, 78},
     .swing = -90,
     .size = 0.66f,
     .ball = 49,
     .ballAt = {50, 57}},
    {.pose = {.spine = {-0.2f, 0.8f, 0},
              .gaze = {-1, -0.6f, 0},
              .arm = {crossedRight, crossedLeft},
              .leg = {tuckedRight, tuckedLeft},
              .tail = {-85, 45}},
     .hips = {44, 88},
     .swing = -90,
     .size = 0.8f,
     .ball = 45,
     .ballAt = {44, 69}},
    {.pose = {.spine = {-0.1f, 1, 0},
              .gaze = {-1, -0.4f, 0},
              .arm = {crossedRight, crossedLeft},
              .leg = {tuckedRight, tuckedLeft},
              .tail = {-85, 50}},
     .hips = {40, 104},
     .swing = -90,
     .size = 0.94f},
    {.pose = {.spine = {0, 1, 0}, .arm = {crossedRight, crossedLeft}, .leg = {bentRight, bentLeft}, .tail = {-85, 32}},
     .hips = {45, 110},
     .swing = -90}};

// blaze rises from 0.3 over 0.7 to 1 and stays there for the last picture. Directions need not
// have length 1: the last upper arm, {-1.2, 0.2, 1}, is about 1.57 long, but guardian() normalizes
// it before it places the elbow.
const Frame blasting[] = {
    {.pose = {.spine = {0, 1, 0},
              .arm = {crossedRight, crossedLeft},
              .leg = {bentRight, bentLeft},
              .tail = {-85, 26},
              .blaze = 0.3f},
     .hips = {49, 113},
     .swing = -90},
    {.pose = {.spine = {0, 1, 0},
              .arm = {{{-0.8f, -0.9f, 0.45f}, {-0.8f, 0.5f, 0.15f}}, {{-0.8f, -0.9f, -0.45f}, {-0.8f, 0.5f, -0.15f}}},
              .leg = {bentRight, bentLeft},
              .tail = {-85, 26},
              .blaze = 0.7f},
     .hips = {53, 122},
     .swing = -90},
    {.pose = {.spine = {0, 1, 0},
              .arm = {{{-1, -0.3f, 0.6f}, {-0.5f, 1, 0.1f}}, {{-1, -0.3f, -0.6f}, {-0.5f, 1, -0.1f}}},
              .leg = {bentRight, bentLeft},
              .tail = {-85, 26},
              .blaze = 1},
     .hips = {61, 117},
     .swing = -90},
    {.pose = {.spine = {0, 1, 0},
              .arm = {{{-1.2f, 0.2f, 1}, {-0.5f, 1, 0.05f}}, {{-1.2f, 0.2f, -1}, {-0.5f, 1, -0.05f}}},
              .leg = {bentRight, bentLeft},
              .tail = {-85, 26},
              .blaze = 1},
     .hips = {65, 121},
     .swing = -90}};

// swing runs from -20 over -55 to -90 and so leads from the side view of standing to the full
// face. The tail leaves the hips ever steeper, from -10 to -85 degrees, and bends less at each
// joint, 34 down to 13.
const Frame turning[] = {
    {.pose = {.arm = {{{-0.7f, -1, 0.2f}, {-1, -0.6f, 0.1f}}, {{0.1f, -1, -0.2f}, {-0.5f, -0.6f, 0}}},
              .leg = {{{0.7f, -0.8f, 0.1f}, {0.3f, -1, 0}, {0.1f, -1, 0}},
                      {{-0.7f, -0.8f, -0.1f}, {0.2f, -1, 0}, {-0.2f, -1, 0}}},
              .tail = {-10, 34}},
     .hips = {74, 112},
     .swing = -20},
    {.pose = {.arm = {{{-0.2f, -1, 0.3f}, {-1, -0.6f, 0.1f}}, {{0.1f, -1, -0.3f}, {-0.7f, -0.7f, 0}}},
              .leg = {{{0.3f, -1, 0.3f}, {0.2f, -1, 0}, {0, -1, 0}}, {{-0.5f, -1, -0.2f}, {0.3f, -1, 0}, {0, -1, 0}}},
              .tail = {-80, 16}},
     .hips = {60, 118},
     .swing = -55},
    {.pose = {.spine = {0, 1, 0},
              .arm = {{{-0.1f, -1, 0.3f}, {-0.7f, -1, -0.2f}}, {{-0.1f, -1, -0.3f}, {-0.7f, -1, 0.2f}}},
              .leg = {{{-0.2f, -1, 0.45f}, {0.2f, -1, 0}, {0, -1, 0}},
                      {{-0.1f, -1, -0.45f}, {0.2f, -1, 0}, {0, -1, 0}}},
              .tail = {-85, 13}},
     .hips = {51, 118},
     .swing = -90}};

void paintFrame(Canvas& canvas, const Frame& frame) {
    // Drawn first, so that the body covers the plates. They are modelled fully open, with free
    // edges 53 from the middle, so dividing by 52 makes ball roughly their radius in pixels: 47
    // gives a scale of about 0.9.
    if (frame.ball > 0)
        place(canvas, guardianBall(0, 1), frame.ballAt, sized(frame.ball / 52));
    place(canvas, guardian(frame.pose), frame.hips, swung(frame.swing).then(sized(frame.size)));
}
}

void paintGuardian(SpriteSheet& sheet) {
    sheet.paint(coreBossStanding, [](Canvas& canvas) { paintFrame(canvas, standing); });
    // frames is a bare pointer without a length, so a table needs at least as many entries as its
    // list has pictures. The tables hold four, four, four and three.
    const auto paintAll = [&](std::span<const Rect> pictures, const Frame* frames) {
        sheet.paintEach(pictures, [frames](Canvas& canvas, int step) { paintFrame(canvas, frames[step]); });
    };
    paintAll(coreBossUnfold, unfolding);
    paintAll(coreBossToCharge, toCharge);
    paintAll(coreBossBlast, blasting);
    paintAll(coreBossTurn, turning);
}
