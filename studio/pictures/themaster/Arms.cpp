// Sleeves, cuffs and wrists: each arm is armoured in one piece and cut at its joints.

#include "parts.h"

using namespace master;

namespace {

// Lozenges painted on the forearm show how it rolls.
void paintWrist(Canvas& canvas, float roll, bool left) {
    Material inlaid = china();
    inlaid.markings = [left](Vec3 p) -> const Ramp* {
        float around = std::atan2(p.y, p.z) / radians(72) + 9.5f, off = std::fabs(around - std::floor(around) - 0.5f);
        return off * 3 + std::fabs(p.x - 12.5f) / 4.5f < 1 ? left ? &crimson : &royal : nullptr;
    };
    Model arm;
    arm.add(cone({6, 0, 0}, {22, 0, 0}, 9.4f, 14), inlaid);
    arm.add(ring({7, 0, 0}, {1, 0, 0}, 9, 1.7f), braid());
    arm.add(sphere({0, 0, 0}, wristJoint), braid());
    draw(canvas, arm, {.pose = rolled(left ? roll : -roll), .origin = {10.5f, 15}});
}

// Where a place lies in the pattern: -1 to 1 across a lozenge or a stripe, and which of them it is.
struct Patch {
    float u, v;
    int number;
};
Patch patchAt(Vec3 p, const Dress& dress) {
    float around = std::atan2(p.y, p.z) * 17;
    float a = dress.striped ? (p.x + around * 0.6f) / 9 : p.x / 14 + around / 12.2f, b = p.x / 14 - around / 12.2f;
    if (dress.striped)
        b = 0.5f;
    int i = cellOf(a), j = cellOf(b);
    return {(a - static_cast<float>(i)) * 2 - 1, (b - static_cast<float>(j)) * 2 - 1, i + j};
}

// The axis of cuff and sleeve is the x axis, the joint between them at 0.
Model armourModel(const Dress& dress) {
    Material lacquer{.ramp = *dress.first, .shine = 1.1f, .dither = 0.1f};
    lacquer.relief = [dress](Vec3 p) { // every plate is a little raised, with a bright and a dark edge
        Patch at = patchAt(p, dress);
        float edge = std::max(std::fabs(at.u), std::fabs(at.v));
        return edge < 0.72f ? 0.04f : at.u + at.v < 0 ? -0.1f : 0.12f;
    };
    lacquer.markings = [dress](Vec3 p) -> const Ramp* {
        Patch at = patchAt(p, dress);
        if (std::max(std::fabs(at.u), std::fabs(at.v)) > 0.88f)
            return &gold;
        return at.number & 1 ? dress.second : nullptr;
    };
    Model arm;
    arm.add(cylinder({-12, 0, 0}, {60, 0, 0}, 20.4f), lacquer);
    // The cuff: two hoops of gold with stones between them, points of lacquer over a ruff of white lace. Its folds
    // stand out and end in golden beads.
    Material lace{
        .ramp = silk, .shine = 0.4f, .dither = 0.05f, .relief = [](Vec3 p) { return p.x < -27.5f ? -0.06f : 0.18f; }};
    constexpr int folds = 14;
    arm.add(cone({-27, 0, 0}, {-13, 0, 0}, 16.5f, 16), dull(silk));
    for (int i = 0; i < folds; ++i) {
        Model fold;
        fold.add(capsule({-26.5f, 0, 16.6f}, {-13, 0, 15.2f}, 3.5f, 2.8f), lace);
        arm.add(fold, rolled(static_cast<float>(i) * 360 / folds));
    }
    for (int i = 0; i < 8; ++i) {
        Model point;
        point.add(plate({{-12, 7.2f}, {-12, -7.2f}, {-24, 0}}, 18.8f, 1.2f),
                  {.ramp = i % 2 ? *dress.second : *dress.first, .shine = 0.9f, .dither = 0});
        point.add(sphere({-24, 0, 19.4f}, 1.9f), braid());
        arm.add(point, rolled(static_cast<float>(i) * 45 + 12));
    }
    arm.add(ring({-1.5f, 0, 0}, {1, 0, 0}, 18.6f, 2.4f), braid());
    arm.add(ring({-12.5f, 0, 0}, {1, 0, 0}, 18.6f, 2.4f), braid());
    for (int i = 0; i < 10; ++i) {
        Model jewel;
        jewel.add(ellipsoid({-7, 0, 20}, {2.6f, 3.4f, 1.6f}),
                  {.ramp = i % 2 ? porcelain : *dress.first, .shine = 1.4f, .dither = 0});
        arm.add(jewel, rolled(static_cast<float>(i) * 36));
    }
    return arm;
}

Canvas paintSleeveAndCuff(const Dress& dress) {
    Canvas canvas(79, 40);
    draw(canvas, armourModel(dress), {.origin = {30, 20}, .edge = 0.1f, .exposure = dress.striped ? -0.12f : -0.07f});
    return canvas;
}

}

void paintArms(SpriteSheet& sheet) {
    using namespace sheets::themaster;
    Canvas near = paintSleeveAndCuff(nearDress), far = paintSleeveAndCuff(farDress);
    sheet.cut(masterLeftCuff, near, 0, 0);
    sheet.cut(masterLeftSleeve, near, 29, 0);
    sheet.cut(masterRightCuff, far, 0, 0);
    sheet.cut(masterRightSleeve, far, 29, 0);
    constexpr float rolls[] = {0, 24, 46, 64, 76, -24, -46, -64, -76};
    sheet.paintEach(masterLeftWrist, [&](Canvas& canvas, int frame) { paintWrist(canvas, rolls[frame], true); });
    sheet.paintEach(masterRightWrist, [&](Canvas& canvas, int frame) { paintWrist(canvas, rolls[frame], false); });
}
