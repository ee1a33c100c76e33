#include "Crew.h"

#include "Noise.h"

namespace {
const Ramp fairSkin{0x3c1834, 0x743448, 0xb0605c, 0xdc9074, 0xf4b890, 0xfcdab4, 0xfff0d8};

Material cloth(const Ramp& ramp, int seed) {
    return {.ramp = ramp, .shine = 0.12f, .dither = 0.5f, .relief = [=](Vec3 p) { // folds
                return (clouds3({p.x / 16, p.y / 38, p.z / 16}, 3, seed) - 0.5f) * 0.5f;
            }};
}

// Shoulders, chest and waist in a uniform, without arms.
Model torso(const Material& coat, float broad) {
    Model body;
    body.add(ellipsoid({0, -98, -10}, {44 * broad, 40, 27}), coat);
    body.melt(16, ellipsoid({0, -156, -10}, {35 * broad, 56, 23}), coat);
    body.melt(12, leftAndRight(sphere({44 * broad, -80, -10}, 16)), coat);
    return body;
}
}

// The fingers are apart, so that each can be seen; the forefinger stays straight however the others curl.
Model hand(const Material& skin, float curl) {
    Model model;
    model.add(ellipsoid({7, 0, 0}, {11, 9.4f, 4.5f}), skin);
    for (int finger = 0; finger < 4; ++finger) {
        float y = 7.2f - static_cast<float>(finger) * 4.8f, bend = finger == 0 ? 0 : curl,
              reach = finger == 3 ? 0.84f : 1;
        model.melt(1,
                   limb({{12, y * 0.9f, 0},
                         {22 * reach - bend * 4, y * 1.1f, bend * 6},
                         {32 * reach - bend * 19, y * 1.3f, bend * 10}},
                        2.5f, 2.1f),
                   skin);
    }
    model.melt(2, limb({{3, 6, 3}, {9, 14, 5}, {16, 18, 6}}, 3.4f, 2.6f), skin);
    return model;
}

Model captainBody() {
    Material coat = cloth(ramps::blue.darker(0.8f), 9), gold = polished(ramps::gold);
    Model body = torso(coat, 1.12f);
    body.add(hollow(cone({0, -66, -9}, {0, -46, -9}, 28, 23), 4), coat);
    body.add(ring({0, -46, -9}, {0, 1, 0}, 21.5f, 1.6f), gold);
    body.add(rough(ellipsoid({0, -58, 2}, {19, 11, 18}), 1.5f, 7, 2), cloth(ramps::orange, 4)); // scarf
    body.add(leftAndRight(box({49, -65, -10}, {17, 3, 13}, 2.5f)), gold);
    for (int i = 0; i < 9; ++i) { // fringes, in front and over the arm
        float x = 34 + static_cast<float>(i) * 4;
        body.add(leftAndRight(capsule({x, -68, 3}, {x * 1.03f, -78, 4}, 1.5f, 1.2f)), gold);
    }
    for (int i = 0; i < 6; ++i) {
        float z = 1 - static_cast<float>(i) * 4.4f;
        body.add(leftAndRight(capsule({66, -68, z}, {71, -79, z}, 1.5f, 1.2f)), gold);
    }
    for (int i = 0; i < 5; ++i)
        body.add(leftAndRight(sphere({14, -86 - static_cast<float>(i) * 20, 17 - static_cast<float>(i) * 1.2f}, 3)),
                 gold);
    return body;
}

Model captainArm(Vec3 elbow, Vec3 wrist, float curl, const Pose& grip) {
    Material coat = cloth(ramps::blue.darker(0.8f), 19);
    Model arm;
    arm.add(limb({{52, -80, -10}, elbow, wrist}, 16, 11), coat);
    Vec3 way = normalized(wrist - elbow);
    arm.add(cone(wrist - way * 10, wrist + way * 3, 13, 14), coat);
    arm.add(ring(wrist - way * 2, way, 13.4f, 1.3f), polished(ramps::gold));
    Vec3 palm = wrist + way * 7;
    arm.add(hand({.ramp = ramps::hull, .shine = 0.2f, .dither = 0.2f}, curl),
            sized(1.15f).then(grip).then(moved(palm.x, palm.y, palm.z)));
    return arm;
}

Model operatressBody() {
    Material coat = cloth(ramps::teal, 5), trim = polished(ramps::hull);
    Model body = torso(coat, 0.86f);
    body.add(hollow(cone({0, -64, -9}, {0, -50, -9}, 23, 19), 3.4f), trim);
    body.add(limb({{-2, -60, 16}, {-8, -90, 20}, {-4, -130, 15}, {0, -180, 14}}, 1.6f, 1.6f), trim);
    body.add(leftAndRight(limb({{14, -62, 8}, {34, -70, 8}, {50, -80, 0}}, 3, 3)), trim);
    body.add(posed(around(ellipsoid({4, 0, 0}, {3.6f, 1.7f, 1.4f}), 6), moved(20, -88, 20)), polished(ramps::gold));
    return body;
}

Model operatressArm(Vec3 elbow, Vec3 wrist, float curl, const Pose& grip) {
    Model arm;
    arm.add(limb({{38, -80, -10}, elbow, wrist}, 13, 8), cloth(ramps::teal, 15));
    arm.add(ring(wrist, normalized(wrist - elbow), 8, 2.4f), polished(ramps::hull));
    arm.add(hand({.ramp = fairSkin, .shine = 0.2f, .dither = 0.4f}, curl),
            sized(0.85f).then(grip).then(moved(wrist.x, wrist.y, wrist.z)));
    return arm;
}
