// Both hands in all their grips: one hand with bending fingers, seen from its back and, mirrored, into its palm.

#include "parts.h"

using namespace master;

namespace {

// The wrist joint is (0, 0), the fingers point left, the thumb is above, the back of the hand towards the viewer.
struct Grip {
    float thumb, fore, middle, ring, little; // 0 stretched, 1 bent all the way
    float spread = 0;                        // degrees between two fingers
    float roll = 0;                          // 90: palm up, -90: palm down
    float lean = 0;                          // degrees counterclockwise about the wrist
};

// By the frames of masterLeftHand and masterRightHand; there is no 29.
constexpr Grip grips[] = {
    {0.25f, 0.12f, 0.18f, 0.24f, 0.3f, 3}, // 0 to 4: at rest, breathing
    {0.3f, 0.2f, 0.28f, 0.36f, 0.42f, 2.5f},
    {0.35f, 0.3f, 0.4f, 0.5f, 0.58f, 2},
    {0.3f, 0.2f, 0.3f, 0.38f, 0.45f, 2.5f},
    {0.15f, 0.04f, 0.06f, 0.1f, 0.14f, 5},
    {0.2f, 0.08f, 0.1f, 0.12f, 0.16f, 4, 24}, // 5 to 8: rolls over, palm up
    {0.2f, 0.12f, 0.14f, 0.16f, 0.18f, 3, 46},
    {0.25f, 0.16f, 0.18f, 0.2f, 0.2f, 3, 64},
    {0.3f, 0.2f, 0.22f, 0.22f, 0.22f, 3, 76},
    {0.2f, 0.08f, 0.1f, 0.12f, 0.16f, 4, -24}, // 9 to 12: palm down
    {0.2f, 0.12f, 0.14f, 0.16f, 0.18f, 3, -46},
    {0.25f, 0.16f, 0.18f, 0.2f, 0.2f, 3, -64},
    {0.3f, 0.2f, 0.22f, 0.22f, 0.22f, 3, -76},
    {0.4f, 0.35f, 0.4f, 0.42f, 0.45f, 3, 8}, // 13 to 16: takes hold, makes a fist
    {0.6f, 0.62f, 0.66f, 0.7f, 0.72f, 1, 14},
    {0.85f, 0.88f, 0.9f, 0.94f, 0.96f, 0, 20},
    {1, 1, 1, 1, 1, 0, 24, 4},
    {0.2f, 0.34f, 0.36f, 0.4f, 0.44f, 9, 16}, // 17, 18: claws
    {0.3f, 0.42f, 0.44f, 0.48f, 0.52f, 7, 16},
    {0, 0, 0, 0, 0, 7, 74},            // 19: thrust
    {0, 0.05f, 0.08f, 0.14f, 0.2f, 3}, // 20 to 23: a pistol
    {0, 0.02f, 0.04f, 0.6f, 0.7f, 2},
    {0.12f, 0.1f, 0.12f, 0.94f, 1, 1, 0, -4},
    {0.22f, 0, 0, 0.95f, 1, 0, 0, -9},
    {0.6f, 0.36f, 0.38f, 0.4f, 0.42f, 2, 78, 20}, // 24: a cup for a planet
    {0.1f, 0.04f, 0.04f, 0.04f, 0.04f, 5, 74},    // 25 to 27: throws it
    {0, 0, 0, 0, 0, 8, 30},
    {0, 0, 0, 0, 0, 9, 10, -2},
    {0.9f, 0.7f, 0.72f, 0.74f, 0.76f, 0, 16}, // 28: round a handle
    {},
    {0, -0.05f, -0.05f, -0.05f, -0.05f, 10, 0, -3}, // 30: flung open
};

// Three bones; the last one ends in a claw of gold. `bend` in degrees for each.
void addFinger(Model& hand, Pose at, const float (&bones)[3], const float (&bend)[3], float radius, const Ramp* stone) {
    for (int i = 0; i < 3; ++i) {
        at = swung(bend[i]).then(at);
        float from = radius - static_cast<float>(i) * 0.2f;
        Model bone;
        if (i == 2)
            bone.add(capsule({-bones[2] * 0.4f, 0, 0.3f}, {-bones[2] - 1.5f, 0, -0.4f}, from - 0.1f, 0.5f), braid());
        else
            bone.add(capsule({0, 0, 0}, {-bones[i], 0, 0}, from, from - 0.2f), china());
        if (i == 2)
            bone.add(capsule({0, 0, 0}, {-bones[2] * 0.5f, 0, 0}, from, from - 0.2f), china());
        if (i == 0 && stone) {
            bone.add(ring({-bones[0] * 0.62f, 0, 0}, {1, 0, 0}, from, 0.9f), braid());
            bone.add(sphere({-bones[0] * 0.62f, 0, from}, 1.6f), glowing(*stone));
        }
        hand.add(bone, at);
        at = moved(-bones[i], 0, 0).then(at);
    }
}

Model handModel(const Grip& grip, bool left) {
    Model hand;
    hand.add(sphere({0, 0, 0}, wristJoint), braid());
    hand.add(capsule({-8.5f, -0.5f, 0}, {-10, -1, 0}, 9.2f, 9.6f), china());
    hand.melt(5, ellipsoid({-15.5f, -3, 0}, {11, 13, 6}), china());
    // The Planet on the back of the hand, a lens for his shots in the palm
    Material stone{.ramp = crimson, .shine = 1.6f, .dither = 0, .relief = [](Vec3) { return 0.12f; }};
    hand.add(ring({-15.5f, -2.5f, 8}, {0, 0, 1}, 4.9f, 1.4f), braid());
    hand.add(ellipsoid({-15.5f, -2.5f, 8}, {4.2f, 4.2f, 2.6f}), stone);
    hand.add(ring({-15.5f, -2.5f, -8}, {0, 0, 1}, 4.6f, 1.3f), braid());
    hand.add(ellipsoid({-15.5f, -2.5f, -8}, {4, 4, 2}),
             {.ramp = magic, .shine = 0, .glow = 1, .dither = 0, .relief = [](Vec3 p) {
                  return -length(p.x + 15.5f, p.y + 2.5f) * 0.16f;
              }});

    // One world for each finger
    const float bends[] = {grip.fore, grip.middle, grip.ring, grip.little};
    static const Ramp* const stones[] = {&ramps::fire, &ramps::coldFire, &ramps::toxic, &ramps::plasma};
    constexpr float lengths[] = {0.96f, 1.08f, 1, 0.82f};
    for (int i = 0; i < 4; ++i) {
        float place = 1.5f - static_cast<float>(i), size = lengths[i];
        float start = -22.5f + std::fabs(place - 0.4f) * 0.9f;
        Pose at = turned(-place * grip.spread).then(moved(start, place * 6.5f - 3.4f, 0.4f));
        addFinger(hand, at, {11 * size, 9 * size, 6 * size}, {bends[i] * 82, bends[i] * 95, bends[i] * 62}, 3.7f,
                  stones[i]);
    }
    // The thumb: 0 stands up, 1 lies across the palm.
    Pose at = swung(8 + grip.thumb * 40).then(turned(-72 + grip.thumb * 62)).then(moved(-9, 4, -1));
    addFinger(hand, at, {6.2f, 4.4f, 3.2f}, {0, 6 + grip.thumb * 30, 6 + grip.thumb * 30}, 4, nullptr);

    Pose side;
    if (!left)
        side.front = {0, 0, -1}; // the other hand is its mirror picture: we look into its palm
    // We look down on both a little: the upper side always shows.
    float roll = (left ? grip.roll : -grip.roll) * ((grip.roll > 0) == left ? 1.36f : 1);
    Model whole;
    whole.add(hand, side.then(rolled(roll)).then(turned(grip.lean)));
    return whole;
}

}

void paintHands(SpriteSheet& sheet) {
    for (bool left : {false, true})
        sheet.paintEach(
            left ? std::span(sheets::themaster::masterLeftHand) : sheets::themaster::masterRightHand,
            [&](Canvas& canvas, int frame) {
                Vec2 joint{static_cast<float>(canvas.width()), 20};
                // What turns away from the light still has to stand out from the night.
                float away = std::max(std::sin(radians(grips[frame].roll * 2)) * (left ? 1.0f : -1.0f), 0.0f);
                draw(canvas, handModel(grips[frame], left), {.origin = joint, .exposure = 0.04f + away * 0.14f});
            });
}
