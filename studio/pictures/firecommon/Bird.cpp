#include "parts.h"

using namespace sheets::firecommon;

namespace {
const Ramp plumage{0x38081c, 0x701020, 0xb42418, 0xe85414, 0xff9424, 0xffd050, 0xfff6b0};
const Ramp embers{0x7c1418, 0xd03c10, 0xff8018, 0xffb838, 0xffe880, 0xffffff};

// A feather lies in the plane of the wing: x towards the tail, y out from the shoulder.
Shape feather(Vec2 root, Vec2 tip, float width) {
    Vec2 along = tip - root;
    Vec2 aside = Vec2{-along.y, along.x} * (width / 2 / along.length());
    return plate({root + aside * 0.6f, root + along * 0.45f + aside, root + along * 0.85f + aside * 0.7f, tip,
                  root + along * 0.85f - aside * 0.7f, root + along * 0.45f - aside, root - aside * 0.6f},
                 0, 0.7f, 0.5f);
}

// Lift and bend are degrees: 0 lies level, 90 points straight up; the outer wing bends against the inner one.
Model wing(float lift, float bend) {
    Material dark{.ramp = plumage, .shine = 0.2f, .dither = 0.2f};
    Material tips{.ramp = embers, .shine = 0.1f, .glow = 0.35f, .dither = 0.2f};
    tips.relief = [](Vec3 p) { return p.y * 0.008f - 0.1f; };
    Material under = tips; // every other feather, so that they can be told apart
    under.relief = [](Vec3 p) { return p.y * 0.006f - 0.3f; };
    Model inner, outer;
    for (int i = 0; i < 4; ++i) {
        float out = 3.5f + static_cast<float>(i) * 3.6f;
        inner.add(posed(feather({-1, out}, {12.5f - static_cast<float>(i) * 0.6f, out + 2}, 5.4f),
                        moved(0, 0, -0.3f * static_cast<float>(i))),
                  dark);
    }
    inner.add(capsule({-4, 0, 0.5f}, {-6, 14.5f, 0.5f}, 3, 2.1f), dark);
    for (int i = 0; i < 7; ++i) {
        float fan = static_cast<float>(i) / 6;
        outer.add(posed(feather({-3 + fan * 3, 1 + (1 - fan) * 2}, {mix(-2.0f, 15, fan), mix(22.5f, 4, fan * fan)}, 5),
                        moved(0, 0, -0.4f * static_cast<float>(i))),
                  i % 2 ? under : tips);
    }
    outer.add(capsule({-5.5f, 0, 0.4f}, {-4, 9, 0.4f}, 2.1f, 1.1f), dark);
    Model whole = inner;
    whole.add(outer, rolled(-bend).then(moved(0, 14.5f)));
    Model placed;
    placed.add(whole, rolled(90 - lift));
    return placed;
}

Model bird(float lift, float bend) {
    Material body{.ramp = plumage, .shine = 0.35f, .dither = 0.25f};
    body.relief = [](Vec3 p) { // rows of small feathers
        float row = std::floor(p.x / 3), shift = std::fabs(std::sin((p.y + row * 1.5f) * 1.05f));
        return (p.x / 3 - row > 0.7f - shift * 0.3f ? -0.14f : 0.02f);
    };
    Material gold{.ramp = ramps::gold, .shine = 0.8f, .dither = 0.1f};
    Model model;
    // Tail: long burning plumes
    for (int i = 0; i < 5; ++i) {
        float spread = static_cast<float>(i) - 2;
        model.add(capsule({11, 0.5f, spread * 0.8f}, {31 - std::fabs(spread) * 2.2f, 1.5f + spread * 3.4f, spread},
                          2.6f, 0.7f),
                  {.ramp = embers, .shine = 0.2f, .glow = 0.35f, .dither = 0.2f});
    }
    model.add(ellipsoid({0, 0, 0}, {15.5f, 7.4f, 6.6f}), body);
    model.melt(5, ellipsoid({-8, 1.2f, 0}, {9.5f, 7.4f, 6.4f}), body);
    model.melt(5, capsule({-12, 3, 0}, {-21.5f, 7, 0}, 5.4f, 4), body);
    model.melt(2, sphere({-23, 7.6f, 0}, 4.7f), body);
    model.add(limb({{-26, 7.8f, 0}, {-30.5f, 7.2f, 0}, {-32.6f, 4.6f, 0}, {-32, 2.6f, 0}}, 2.6f, 0.5f), gold);
    model.add(capsule({-25, 5.4f, 0}, {-29.5f, 4.8f, 0}, 1.7f, 0.8f), {.ramp = ramps::bronze, .dither = 0.1f});
    model.add(sphere({-25, 9, 3.7f}, 1.5f), glowing(ramps::yellow)); // the eye under its brow
    model.add(capsule({-28, 10, 3.6f}, {-21, 11.8f, 3.4f}, 0.9f, 0.7f), dull(plumage));
    for (int i = 0; i < 3; ++i) // crest
        model.add(capsule({-21, 10.5f, 0}, {-13 + static_cast<float>(i) * 1.5f, 16 - static_cast<float>(i) * 3.6f, 0},
                          1.7f, 0.4f),
                  {.ramp = embers, .glow = 0.4f, .dither = 0.2f});
    for (float side : {-1.0f, 1.0f}) { // talons, drawn up
        model.add(capsule({2, -5.5f, side * 3}, {8, -9.5f, side * 3}, 2, 1.2f), gold);
        for (float claw : {0.0f, 2.4f, 4.8f})
            model.add(limb({{8, -9.5f, side * 3},
                            {10 + claw, -11 + claw * 0.4f, side * 3},
                            {10.5f + claw, -13 + claw * 0.5f, side * 3}},
                           1, 0.4f),
                      gold);
    }
    Model half = wing(lift, bend);
    model.add(half, moved(-3, 3.5f, 4));
    Pose mirror; // the far wing
    mirror.front = {0, 0, -1};
    model.add(half, mirror.then(moved(-3, 3.5f, -4)));
    return model;
}
}

void paintBird(SpriteSheet& sheet) {
    struct Beat {
        float lift, bend;
    };
    constexpr Beat beats[] = {{68, -6}, {30, -18}, {-14, -12}, {-42, 4}, {-54, 34}, {-8, 62}, {44, 42}};
    sheet.paintEach(fireBird, [&](Canvas& canvas, int frame) {
        float sway = std::sin(static_cast<float>(frame) / 7 * 2 * pi);
        draw(canvas, bird(beats[frame].lift, beats[frame].bend),
             {.pose = swung(-16).then(rolled(14)).then(turned(sway * 1.5f)), .origin = {36, 42}, .crease = 0.24f});
        ablaze(canvas, {11, -7}, ramps::fire, static_cast<float>(frame) / 7, 4);
    });
    sheet.paintEach(fireBirdBall, [](Canvas& canvas, int step) { // a small sun, its flames turning
        enemyShot(
            canvas, shots::magenta, 9,
            [&](float x, float y) {
                float dx = x - 10, dy = y - 10, turn = std::atan2(dy, dx) * 9 + static_cast<float>(step) * 2.1f;
                return std::min(9.4f + std::sin(turn) * 0.6f - length(dx, dy), 9.0f);
            },
            static_cast<float>(step) / 3);
    });
}
