#include "Crew.h"

#include "Noise.h"

Model face(const Face& look) {
    Material skin{.ramp = *look.skin, .shine = 0.25f, .dither = 0.5f};
    Material lip{.ramp = *look.lips, .shine = 0.4f, .dither = 0.3f};
    Material brow{.ramp = *look.hair, .shine = 0.1f, .dither = 0.3f};
    Model head;
    head.add(ellipsoid({0, 10, -4}, {29, 31, 32}), skin);
    head.melt(14, ellipsoid({0, -12, 6}, {22, 26, 20}), skin);
    head.melt(10, ellipsoid({0, -31, 13}, {11 * look.jaw, 8, 9}), skin);
    head.melt(8, leftAndRight(ellipsoid({14, -9, 16}, {8, 7, 7})), skin); // cheekbones
    head.melt(6, leftAndRight(capsule({5, 7, 25}, {18, 7, 19}, 3.2f, 3)), skin);
    head.cut(leftAndRight(ellipsoid({11.4f, -0.5f, 31}, {9.2f, 6.6f, 12})));

    Material eye{.ramp = ramps::white, .shine = 1.2f, .dither = 0.1f};
    const Ramp* iris = look.iris;
    Vec2 gaze = look.gaze;
    static const Ramp pupil{0x04040c, 0x04040c, 0x0c0c18}, glint{0xffffff, 0xffffff};
    eye.relief = [](Vec3) { return 0.14f; };
    eye.markings = [=](Vec3 p) -> const Ramp* {
        float x = p.x - (p.x < 0 ? -11.4f : 11.4f) - gaze.x, y = p.y + 0.5f - gaze.y, from = length(x, y);
        return length(x + 1.7f, y - 1.9f) < 1.25f ? &glint : from < 2.1f ? &pupil : from < 4.6f ? iris : nullptr;
    };
    head.add(leftAndRight(sphere({11.4f, -0.5f, 17.8f}, 8.4f)), eye);
    float drop = mix(5.4f, -2, look.lids);
    head.add(leftAndRight(common(sphere({11.4f, -0.5f, 17.8f}, 9.3f), box({11, drop + 6, 22}, {10, 6, 12}))), skin);
    head.add(leftAndRight(common(sphere({11.4f, -0.5f, 17.8f}, 9.1f), box({11, -10, 22}, {10, 5.6f, 12}))), skin);

    float tilt = look.brows * 2.4f;
    head.add(leftAndRight(limb({{4, 10 + tilt, 27.5f}, {11, 12.4f, 26}, {19, 9 - tilt * 0.4f, 20}}, 2, 1.2f)), brow);
    head.melt(4, capsule({0, 4, 25}, {0, -9, 31}, 2.4f, 3.6f), skin); // nose
    head.melt(2, leftAndRight(sphere({3.6f, -10.4f, 28}, 2.5f)), skin);

    if (look.open > 0) {
        head.add(ellipsoid({0, -22, 22.4f}, {7.2f, 1.5f + look.open * 4.4f, 4}), dull(ramps::crimson.darker(0.5f)));
        head.add(box({0, -20.4f + look.open * 2.6f, 25.2f}, {5, 1.1f, 1.2f}, 0.5f),
                 {.ramp = ramps::white, .dither = 0});
    }
    if (look.open > 0.4f) {
        float high = look.open * 5.4f;
        head.add(
            without(ellipsoid({0, -22, 22.6f}, {9, 2.4f + high, 5.4f}), ellipsoid({0, -22, 26}, {6, 0.4f + high, 9})),
            lip);
    } else {
        float gap = look.open * 4.2f;
        head.add(limb({{-8, -21.6f, 22.5f},
                       {-3, -19.6f + gap, 26},
                       {0, -20.4f + gap, 26.4f},
                       {3, -19.6f + gap, 26},
                       {8, -21.6f, 22.5f}},
                      1.5f, 1.5f),
                 lip);
        head.add(limb({{-7.4f, -22.4f, 22.8f}, {0, -23.8f - gap, 26}, {7.4f, -22.4f, 22.8f}}, 1.7f, 1.7f), lip);
    }
    head.add(leftAndRight(ellipsoid({27.5f, -3, -3}, {3, 7.5f, 5.4f})), skin);
    head.add(capsule({0, -22, -6}, {0, -62, -10}, 15, 17), skin);
    return head;
}

namespace {
const Ramp darkSkin{0x28142c, 0x4c2834, 0x7c443c, 0xa86848, 0xcc9060, 0xe8b888, 0xfce0b8};
const Ramp fairSkin{0x3c1834, 0x743448, 0xb0605c, 0xdc9074, 0xf4b890, 0xfcdab4, 0xfff0d8};
const Ramp silverHair{0x20243c, 0x444c68, 0x747c94, 0xa4acb8, 0xccd4d8, 0xecf0f0, 0xffffff};
const Ramp copperHair{0x2c0c1c, 0x601c1c, 0x983418, 0xcc5c1c, 0xf08c34, 0xfcc064, 0xffe8a8};
const Ramp brownEye{0x2c1410, 0x5c3018, 0x9c6028}, greenEye{0x0c3c30, 0x18805c, 0x60d898};
const Ramp darkLips{0x3c1424, 0x6c2c34, 0x94484a, 0xb86c60, 0xd89880},
    redLips{0x5c1430, 0x9c2840, 0xd04c54, 0xf08074, 0xffb8a0};

// Hair and beards: a lump with strands combed down or to a side.
Material combed(const Ramp& ramp, float slant) {
    return {.ramp = ramp, .shine = 0.35f, .dither = 0.4f, .relief = [=](Vec3 p) {
                float strand = std::atan2(p.x, p.z + 40) * 34 + p.y * slant;
                return (noise(strand + 90, p.y / 14 + 20, 3) - 0.5f) * 0.6f;
            }};
}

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

Model captainHead(float open, float lids, float brows, bool capOn) {
    Model head = face({.skin = &darkSkin,
                       .hair = &silverHair,
                       .iris = &brownEye,
                       .lips = &darkLips,
                       .jaw = 1.4f,
                       .open = open,
                       .lids = lids,
                       .brows = brows});
    Material hair = combed(silverHair, 0), gold = polished(ramps::gold), navy = cloth(ramps::blue.darker(0.75f), 3);
    // A full beard, cut square; the mouth stays free.
    head.add(
        without(rough(ellipsoid({0, -30, 8}, {22.5f, 17, 20}), 1.6f, 5, 4), ellipsoid({0, -17, 30}, {11, 9.5f, 14})),
        hair);
    head.add(leftAndRight(capsule({25, -2, 2}, {20, -26, 8}, 4, 5)), hair);
    head.add(leftAndRight(limb({{1, -15.6f, 29}, {7, -17, 27}, {12, -22, 22}}, 2.6f, 1.6f)), hair);
    head.add(ellipsoid({0, 12, -10}, {30.5f, 24, 29}), hair);
    if (!capOn) { // thin on top, and what is left flies in the wind
        for (int i = 0; i < 9; ++i) {
            float x = static_cast<float>(i) * 6 - 26, up = 34 - x * x * 0.014f;
            head.add(limb({{x, up, 4}, {x - 9, up + 9, 0}, {x - 22, up + 8 + static_cast<float>(i % 3) * 4, -4}}, 3.4f,
                          0.8f),
                     hair);
        }
        return head;
    }
    // Peaked cap: band, crown, badge, visor
    head.add(cone({0, 15, -3}, {0, 24, -3}, 32, 33), navy);
    head.add(posed(ellipsoid({0, 0, 0}, {40, 10, 40}), rolled(-10).then(moved(0, 32, -4))), cloth(ramps::hull, 5));
    head.add(ring({0, 23, -3}, {0, 1, 0}, 33, 1.3f), gold);
    head.add(ring({0, 16, -3}, {0, 1, 0}, 32, 1), gold);
    head.add(without(posed(ellipsoid({0, 0, 0}, {27, 2, 22}), rolled(-24).then(moved(0, 14, 22))),
                     ellipsoid({0, 14, -6}, {28, 30, 30})),
             {.ramp = ramps::iron, .shine = 1.2f, .mirror = 0.4f, .dither = 0.1f});
    head.add(posed(around(ellipsoid({4, 0, 0}, {3.6f, 1.7f, 1.6f}), 6), moved(0, 23, 31)),
             gold); // six worlds, one star
    return head;
}

Model operatressHead(float open, float lids, float brows) {
    Model head = face({.skin = &fairSkin,
                       .hair = &copperHair,
                       .iris = &greenEye,
                       .lips = &redLips,
                       .jaw = 0.9f,
                       .open = open,
                       .lids = lids,
                       .brows = brows});
    Material hair = combed(copperHair, 0.1f), plastic = polished(ramps::hull);
    // A bob of thick locks, curled in at the jaw, and a fringe swept to one side
    head.add(without(ellipsoid({0, 5, -6}, {31.5f, 38, 35}),
                     joined(ellipsoid({0, -22, 30}, {24, 40, 27}), box({0, -54, 0}, {50, 24, 50}))),
             hair);
    for (int degrees = 48; degrees <= 312; degrees += 22) {
        Vec3 way{std::sin(radians(static_cast<float>(degrees))), 0, std::cos(radians(static_cast<float>(degrees)))};
        Vec3 crown{-5, 0, -6};
        head.melt(
            1.5f,
            limb({crown + way * 6 + Vec3{0, 40, 0}, crown + way * 25 + Vec3{0, 31, 0}, crown + way * 34 + Vec3{0, 8, 0},
                  crown + way * 33 + Vec3{0, -16, 0}, crown + way * 26 + Vec3{0, -32, 0}},
                 7.5f, 4),
            hair);
    }
    for (int i = 0; i < 4; ++i) {
        float along = static_cast<float>(i);
        head.melt(1.5f,
                  limb({{-12 + along * 2, 41 - along * 2, 6 + along * 2},
                        {-2 + along * 5, 33 - along * 2, 23 - along},
                        {10 + along * 5, 20 - along, 26 - along * 3},
                        {19 + along * 4, 9 - along * 4, 22 - along * 3}},
                       6, 2.6f),
                  hair);
    }
    head.melt(1.5f, limb({{-14, 40, 8}, {-22, 28, 19}, {-27, 10, 16}}, 6, 3), hair);
    // Headset
    head.add(common(ring({0, 3, -3}, {0, 0, 1}, 43, 2.2f), box({0, 30, 0}, {60, 28, 40})), plastic);
    head.add(leftAndRight(ellipsoid({39, -2, 0}, {5, 10, 10})), polished(ramps::teal));
    head.add(limb({{-39, -8, 4}, {-33, -24, 22}, {-14, -29, 33}}, 1.3f, 1.1f), plastic);
    head.add(ellipsoid({-12, -29, 34}, {4, 2.6f, 2.6f}), dull(ramps::iron));
    return head;
}

Model hand(const Material& skin, float curl) {
    Model model;
    model.add(ellipsoid({6, 0, 0}, {9, 7.5f, 4}), skin);
    for (int finger = 0; finger < 4; ++finger) {
        float y = 5.4f - static_cast<float>(finger) * 3.6f, bend = finger == 0 ? 0 : curl;
        model.melt(
            1.5f,
            limb({{12, y, 0}, {20 - bend * 3, y * 1.05f, bend * 5}, {27 - bend * 13, y * 1.1f, bend * 9}}, 2.4f, 1.8f),
            skin);
    }
    model.melt(2, limb({{4, 5, 2}, {10, 12, 4}, {15, 14, 5}}, 2.8f, 2), skin);
    return model;
}

Model captainBody() {
    Material coat = cloth(ramps::blue.darker(0.8f), 9), gold = polished(ramps::gold);
    Model body = torso(coat, 1.12f);
    body.add(hollow(cone({0, -66, -9}, {0, -46, -9}, 28, 23), 4), coat);
    body.add(ring({0, -46, -9}, {0, 1, 0}, 21.5f, 1.6f), gold);
    body.add(rough(ellipsoid({0, -58, 2}, {19, 11, 18}), 1.5f, 7, 2), cloth(ramps::orange, 4)); // scarf
    body.add(leftAndRight(box({49, -65, -10}, {17, 3, 13}, 2.5f)), gold);
    for (int i = 0; i < 9; ++i) {
        float x = 34 + static_cast<float>(i) * 4;
        body.add(leftAndRight(capsule({x, -68, 3}, {x * 1.03f, -78, 4}, 1.5f, 1.2f)), gold);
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
    arm.add(hand({.ramp = ramps::white, .shine = 0.2f, .dither = 0.4f}, curl),
            sized(1.2f).then(grip).then(moved(wrist.x, wrist.y, wrist.z)));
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
