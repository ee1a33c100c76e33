#include "parts.h"

using namespace sheets::thecore;

namespace {
// How it stands in a picture: where its hips lie, and how far it has turned towards the viewer (-90: full face).
struct Frame {
    GuardianPose pose;
    Vec2 hips;
    float swing = 0;
    float size = 1;
    float ball = 0; // radius of the plates behind it that it has not cast off yet ...
    Vec2 ballAt{};  // ... and their middle
};

// Arms and legs: near, far.
constexpr Limb standingArm[] = {{{-0.36f, -1, 0.2f}, {-1, -0.5f, 0.1f}}, {{0.5f, -1, -0.2f}, {-0.5f, -0.6f, 0}}};

const Frame unfolding[] = {
    {.pose = {.spine = {-0.9f, 0.5f, 0},
              .gaze = {-0.5f, -1, 0},
              .arm = {{{0.5f, -1, 0.3f}, {-1, -0.2f, 0}}, {{0.5f, -1, -0.2f}, {-1, -0.2f, 0}}},
              .leg = {{{-1, 0.1f, 0.3f}, {1, -0.7f, 0}, {-0.9f, -0.3f, 0}},
                      {{-1, -0.1f, -0.3f}, {0.9f, -0.6f, 0}, {-0.9f, -0.4f, 0}}},
              .tail = {-60, -50}},
     .hips = {62, 72},
     .size = 0.8f,
     .ball = 46,
     .ballAt = {50, 55}},
    {.pose = {.spine = {-0.5f, 0.85f, 0},
              .gaze = {-0.7f, -0.9f, 0},
              .arm = {{{0.2f, -1, 0.3f}, {-1, 0, 0}}, {{0.5f, -1, -0.2f}, {-1, -0.2f, 0}}},
              .leg = {{{-1, 0, 0.3f}, {0.9f, -0.7f, 0}, {-0.9f, -0.3f, 0}},
                      {{-1, -0.3f, -0.3f}, {0.8f, -0.6f, 0}, {-0.9f, -0.4f, 0}}},
              .tail = {-20, -50}},
     .hips = {62, 92},
     .size = 0.9f,
     .ball = 42,
     .ballAt = {55, 76}},
    {.pose = {.spine = {-0.5f, 0.75f, 0},
              .gaze = {-0.8f, -0.9f, 0},
              .arm = {{{-0.1f, -1, 0.3f}, {-1, 0.3f, 0}}, {{0.5f, -1, -0.2f}, {-1, -0.2f, 0}}},
              .leg = {{{-1, -0.3f, 0.3f}, {0.8f, -0.7f, 0}, {-0.9f, -0.3f, 0}},
                      {{-1, -0.6f, -0.3f}, {0.7f, -0.6f, 0}, {-0.9f, -0.4f, 0}}},
              .tail = {-20, -44}},
     .hips = {88, 100}},
    {.pose = {.spine = {-0.3f, 0.9f, 0},
              .gaze = {-1, -0.4f, 0},
              .arm = {{{-0.2f, -1, 0.2f}, {-1, -0.1f, 0.1f}}, {{0.5f, -1, -0.2f}, {-0.6f, -0.5f, 0}}},
              .leg = {{{0.6f, -0.8f, 0.1f}, {0.1f, -1, 0}, {-0.3f, -1, 0}},
                      {{-0.9f, -0.6f, -0.1f}, {0.5f, -0.9f, 0}, {-0.4f, -1, 0}}},
              .tail = {10, 30}},
     .hips = {82, 100}}};

const Frame standing{.pose = {.arm = {standingArm[0], standingArm[1]},
                              .leg = {{{1, -0.42f, 0.1f}, {0.5f, -1, 0}, {0.1f, -1, 0}},
                                      {{-0.7f, -0.75f, -0.1f}, {0.55f, -0.9f, 0}, {-0.2f, -1, 0}}},
                              .tail = {2, 37}},
                     .hips = {80, 106}};

// Full face, so left and right are near and far: arms crossed before the chest, then thrown up.
constexpr Limb crossedArm[] = {{{-0.5f, -1, 0.5f}, {-0.6f, 0.6f, -0.9f}}, {{-0.5f, -1, -0.5f}, {-0.8f, 0.5f, 0.9f}}};
constexpr Limb tuckedLeg[] = {{{-0.8f, -0.2f, 0.7f}, {0.7f, -0.7f, -0.5f}, {0, -1, 0}},
                              {{-0.8f, -0.2f, -0.7f}, {0.7f, -0.7f, 0.5f}, {0, -1, 0}}};
constexpr Limb spreadLeg[] = {{{-0.7f, -0.7f, 1}, {0.7f, -0.8f, 0}, {0.2f, -1, 0}},
                              {{-0.5f, -0.7f, -1}, {0.5f, -0.8f, 0}, {0, -1, 0}}};

const Frame toCharge[] = {{.pose = {.spine = {-0.3f, 0.7f, 0},
                                    .gaze = {-1, -0.8f, 0},
                                    .arm = {crossedArm[0], crossedArm[1]},
                                    .leg = {tuckedLeg[0], tuckedLeg[1]},
                                    .tail = {-100, 0}},
                           .hips = {50, 76},
                           .swing = -90,
                           .size = 0.7f,
                           .ball = 46,
                           .ballAt = {50, 57}},
                          {.pose = {.spine = {-0.2f, 0.8f, 0},
                                    .gaze = {-1, -0.6f, 0},
                                    .arm = {crossedArm[0], crossedArm[1]},
                                    .leg = {tuckedLeg[0], tuckedLeg[1]},
                                    .tail = {-90, 0}},
                           .hips = {44, 86},
                           .swing = -90,
                           .size = 0.85f,
                           .ball = 42,
                           .ballAt = {44, 70}},
                          {.pose = {.spine = {-0.1f, 1, 0},
                                    .gaze = {-1, -0.4f, 0},
                                    .arm = {crossedArm[0], crossedArm[1]},
                                    .leg = {tuckedLeg[0], tuckedLeg[1]},
                                    .tail = {-85, 0}},
                           .hips = {40, 100},
                           .swing = -90},
                          {.pose = {.spine = {0, 1, 0},
                                    .arm = {crossedArm[0], crossedArm[1]},
                                    .leg = {spreadLeg[0], spreadLeg[1]},
                                    .tail = {-82, 2}},
                           .hips = {45, 108},
                           .swing = -90}};

const Frame blasting[] = {
    {.pose = {.spine = {0, 1, 0},
              .arm = {crossedArm[0], crossedArm[1]},
              .leg = {spreadLeg[0], spreadLeg[1]},
              .tail = {-80, 3},
              .blaze = 0.3f},
     .hips = {49, 112},
     .swing = -90},
    {.pose = {.spine = {0, 1, 0},
              .arm = {{{-0.5f, -0.8f, 0.9f}, {-0.6f, 0.5f, 0.4f}}, {{-0.5f, -0.8f, -0.9f}, {-0.6f, 0.5f, -0.4f}}},
              .leg = {spreadLeg[0], spreadLeg[1]},
              .tail = {-80, 3},
              .blaze = 0.7f},
     .hips = {53, 120},
     .swing = -90},
    {.pose = {.spine = {0, 1, 0},
              .arm = {{{-1, -0.1f, 1}, {-0.5f, 1, 0.2f}}, {{-1, -0.1f, -1}, {-0.5f, 1, -0.2f}}},
              .leg = {spreadLeg[0], spreadLeg[1]},
              .tail = {-80, 3},
              .blaze = 1},
     .hips = {61, 112},
     .swing = -90},
    {.pose = {.spine = {0, 1, 0},
              .arm = {{{-1.2f, 0.3f, 1}, {-0.5f, 1, 0.1f}}, {{-1.2f, 0.3f, -1}, {-0.5f, 1, -0.1f}}},
              .leg = {spreadLeg[0], spreadLeg[1]},
              .tail = {-80, 3},
              .blaze = 1},
     .hips = {64, 118},
     .swing = -90}};

const Frame turning[] = {
    {.pose = {.arm = {{{-0.2f, -1, 0.2f}, {-1, -0.6f, 0.1f}}, {{0.5f, -1, -0.2f}, {-0.5f, -0.6f, 0}}},
              .leg = {{{0.6f, -0.8f, 0.1f}, {0.2f, -1, 0}, {0.1f, -1, 0}},
                      {{-0.6f, -0.8f, -0.1f}, {0.4f, -0.9f, 0}, {-0.2f, -1, 0}}},
              .tail = {-20, 30}},
     .hips = {76, 110},
     .swing = -20},
    {.pose = {.arm = {{{-0.2f, -1, 0.4f}, {-1, -0.6f, 0.1f}}, {{0.1f, -1, -0.4f}, {-0.5f, -0.8f, 0}}},
              .leg = {{{0.2f, -1, 0.2f}, {0.2f, -1, 0}, {0, -1, 0}}, {{-0.4f, -1, -0.2f}, {0.3f, -1, 0}, {0, -1, 0}}},
              .tail = {-50, 14}},
     .hips = {62, 116},
     .swing = -55},
    {.pose = {.spine = {0, 1, 0},
              .arm = {{{-0.1f, -1, 0.5f}, {-0.5f, -1, 0}}, {{-0.1f, -1, -0.5f}, {-0.5f, -1, 0}}},
              .leg = {{{-0.1f, -1, 0.3f}, {0.2f, -1, 0}, {0, -1, 0}}, {{-0.1f, -1, -0.3f}, {0.2f, -1, 0}, {0, -1, 0}}},
              .tail = {-80, 3}},
     .hips = {51, 116},
     .swing = -90}};

void paintFrame(Canvas& canvas, const Frame& frame) {
    if (frame.ball > 0)
        place(canvas, guardianBall(0, 1), frame.ballAt, sized(frame.ball / 52));
    place(canvas, guardian(frame.pose), frame.hips, swung(frame.swing).then(sized(frame.size)));
}
}

void paintGuardian(SpriteSheet& sheet) {
    sheet.paint(coreBossStanding, [](Canvas& canvas) { paintFrame(canvas, standing); });
    const auto paintAll = [&](std::span<const Rect> pictures, const Frame* frames) {
        sheet.paintEach(pictures, [frames](Canvas& canvas, int step) { paintFrame(canvas, frames[step]); });
    };
    paintAll(coreBossUnfold, unfolding);
    paintAll(coreBossToCharge, toCharge);
    paintAll(coreBossBlast, blasting);
    paintAll(coreBossTurn, turning);
}
