#include "parts.h"

using namespace sheets::fire_e;

namespace {
constexpr Vec3 light{-0.05f, 0.16f, 1};

Material lacquer() {
    static const Ramp indigo{0x0e0830, 0x201458, 0x382488, 0x5a3cbc, 0x8864e4, 0xbc9cf8, 0xece0ff};
    return {.ramp = indigo, .shine = 0.2f, .dither = 0.15f};
}

// Half of the armour, its base on the lower edge. Both halves together are an eye with closed lids.
Model shell() {
    Model half;
    half.add(plate({{-75, -8}, {75, -8}, {75, 1}, {71, 6}, {4, 74}, {-4, 74}, {-71, 6}, {-75, 1}}, 0, 8, 5),
             smooth(ramps::iron, 0.2f));
    Material red = lacquer();
    red.relief = [](Vec3 p) {
        float stripe = std::fabs(p.x) + p.y; // plates run parallel to the edges
        float place = stripe / 13 - std::floor(stripe / 13);
        return place < 0.08f ? -0.28f : place < 0.17f ? 0.14f : 0.0f;
    };
    half.add(leftAndRight(plate({{68, -8}, {68, 3}, {39, 32}, {33, 27}, {33, -8}}, 9, 5, 4)), red);
    half.add(leftAndRight(plate({{34, 37}, {7, 64}, {6, 50}, {28, 31}}, 9, 5, 4)), red);
    half.add(leftAndRight(capsule({72, 3, 7}, {5, 70, 7}, 2.3f, 2.3f)), smooth(ramps::gold, 0.4f, 0));
    // The lid: ribs of steel over a dome
    Material lid = smooth(ramps::steel, 0.25f);
    lid.relief = [](Vec3 p) {
        float angle = std::atan2(p.y, p.x) / radians(20), part = angle - std::floor(angle), away = length(p.x, p.y);
        return (part < 0.1f ? -0.3f : part < 0.2f ? 0.14f : 0.0f) - (std::fabs(away - 24) < 0.8f ? 0.3f : 0);
    };
    half.add(ellipsoid({0, 0, 4}, {34, 34, 20}), lid);
    half.add(ring({0, 0, 11}, {0, 0, 1}, 34.5f, 3), smooth(ramps::gold, 0.4f, 0));
    for (int i = 0; i < 7; ++i) {
        float angle = radians(15 + static_cast<float>(i) * 25);
        half.add(sphere({std::cos(angle) * 41, std::sin(angle) * 41, 13}, 1.9f),
                 i % 2 ? smooth(ramps::gold, 0.4f, 0) : glowing(ramps::fire));
    }
    // A burning eye looks out between the lids.
    half.add(ellipsoid({0, 0, 22}, {30, 10, 4}), smooth(ramps::iron, 0.2f));
    half.add(ellipsoid({0, 0, 24}, {25.5f, 7, 4}),
             {.ramp = ramps::fire, .shine = 0, .glow = 1, .dither = 0.4f, .relief = [](Vec3 p) {
                  float spoke = std::sin(std::atan2(p.y * 2.2f, p.x) * 14) * 0.05f;
                  return spoke - 0.16f - std::fabs(p.x) * 0.017f;
              }});
    half.add(ellipsoid({0, 0, 27}, {3.6f, 8, 3}), dull(ramps::iron));
    // Arms of the launchers, which stand off the edge, and the socket of the nozzle at the tip
    half.add(leftAndRight(cylinder({29, 34.5f, 2}, {44, 52.4f, 2}, 5.6f)), smooth(ramps::steel, 0.25f));
    half.add(leftAndRight(ring({36, 42.8f, 2}, {0.64f, 0.77f, 0}, 5.8f, 1.6f)), smooth(ramps::gold, 0.4f, 0));
    half.add(leftAndRight(cone({40.5f, 48.2f, 2}, {43.8f, 52.2f, 2}, 6, 9)), smooth(ramps::iron, 0.2f));
    half.add(cone({0, 58, 4}, {0, 70, 4}, 10, 8), smooth(ramps::steel, 0.25f));
    half.add(sphere({0, 50, 12}, 4), glowing(ramps::fire));
    half.add(leftAndRight(box({52, 5, 15}, {8, 2, 1.2f}, 1)), glowing(ramps::yellow)); // slits
    return half;
}

Model core(int state) {
    Model reactor;
    const Ramp& power = ramps::plasma;
    reactor.add(capsule({0, -21, 0}, {0, 21, 0}, 13, 13), state ? glowing(power) : dull(ramps::iron));
    for (float y : {-18.0f, -9.0f, 0.0f, 9.0f, 18.0f}) // bars of the cage
        reactor.add(ring({0, y, 0}, {0, 1, 0}, 14, state ? 1.6f : 3.8f),
                    state ? smooth(ramps::gold, 0.4f, 0) : smooth(ramps::steel, 0.25f));
    reactor.add(aboveAndBelow(cone({0, 25, 0}, {0, 36.5f, 0}, 18.5f, 10)), lacquer());
    reactor.add(aboveAndBelow(ring({0, 25.5f, 0}, {0, 1, 0}, 17.5f, 2)), smooth(ramps::gold, 0.4f, 0));
    reactor.add(aboveAndBelow(leftAndRight(capsule({16, 0, 2}, {16, 26, 2}, 2.6f, 2.6f))), smooth(ramps::steel, 0.25f));
    return reactor;
}

void nozzle(Canvas& canvas, int heat) {
    static const Ramp hot{0x4c1018, 0x96201a, 0xdc4c18, 0xff8c28, 0xffc858, 0xfff0b0};
    Material pipe = smooth(ramps::steel, 0.25f);
    pipe.markings = [heat](Vec3 p) { return heat && p.y > -6 + (heat == 2 ? -3.0f : 0.0f) ? &hot : nullptr; };
    pipe.relief = [](Vec3 p) { return std::fabs(std::fmod(p.y + 40, 5)) < 1 ? -0.2f : 0.0f; };
    Model gun;
    gun.add(cone({0, -15, 0}, {0, -9, 0}, 9.6f, 7.5f), smooth(ramps::iron, 0.2f));
    gun.add(cone({0, -9, 0}, {0, 9, 0}, 6.4f, 5), pipe);
    Material lip = pipe;
    lip.relief = nullptr;
    gun.add(cone({0, 8, 0}, {0, 14.6f, 0}, 5.4f, 8.6f), lip);
    gun.add(ring({0, -8, 0}, {0, 1, 0}, 7, 1.3f), smooth(ramps::gold, 0.4f, 0));
    gun.add(leftAndRight(capsule({8, -10, 2}, {6.5f, 6, 2}, 1.5f, 1.2f)), smooth(ramps::gold, 0.4f, 0));
    draw(canvas, gun, {.light = light, .edge = 0.15f, .exposure = -0.14f});
}
}

void paintBoss(SpriteSheet& sheet) {
    sheet.paintEach(fireBossCore, [](Canvas& canvas, int state) {
        draw(canvas, core(state), {.light = light, .edge = 0.1f, .exposure = -0.14f});
        if (state == 2)
            canvas.recolor([](Rgb color, int, int) { return mix(color, 0xffffff, 0.72f); });
    });
    sheet.paintEach(fireBossShell, [](Canvas& canvas, int lit) {
        draw(canvas, shell(), {.origin = {75, 75}, .light = light, .edge = 0, .exposure = -0.2f});
        if (lit)
            lightUp(canvas, {0.72f, 0.29f, 0.04f}, [&](float x, float y) { // from the tip, where the flame leaves
                return 1 - length(x - 75, y * 1.1f) / (lit > 1 ? 66 : 58);
            });
    });
    sheet.paintEach(fireBossNozzle, nozzle);
    sheet.paintEach(fireBossLauncher, [](Canvas& canvas, int lit) {
        Model gun;
        gun.add(cone({0, -10, 0}, {0, -2, 0}, 9.6f, 8), smooth(ramps::iron, 0.2f));
        gun.add(cone({0, -2, 0}, {0, 7, 0}, 7, 6), lacquer());
        gun.add(ring({0, 6.5f, 0}, {0, 1, 0}, 6.6f, 1.8f), smooth(ramps::gold, 0.4f, 0));
        gun.add(sphere({0, 6, 0}, 4.6f), lit ? glowing(ramps::fire) : dull(ramps::iron));
        draw(canvas, gun, {.pose = rolled(24), .light = light, .edge = 0.15f, .exposure = -0.14f});
        if (lit)
            canvas.halo(0xff8020, 2.5f, 0.7f, 0.6f);
    });
    sheet.paintEach(fireBossFireball, [](Canvas& canvas, int step) {
        enemyShot(canvas, {10, 0}, {10, 24}, 19, shots::magenta, static_cast<float>(step) / 3);
    });
    sheet.paintEach(fireBossLaunchFlash, [](Canvas& canvas, int step) {
        float t = static_cast<float>(step) / 5, wide = 9 + t * 8.3f;
        burn(
            canvas, ramps::fire,
            [&](float x, float y) {
                float across = (x - 17.5f) / wide, bow = 2.5f + across * across * 8;
                float torn = noise(x / 3, static_cast<float>(step) * 3, 5);
                float off = std::fabs(y - bow) / (3.2f - t * 1.6f);
                if (std::fabs(across) > 1 || off > 1 || torn < t * 0.62f)
                    return 0.0f;
                return (1.1f - off * 0.6f) * (1 - t * 0.45f) - std::fabs(across) * 0.25f;
            },
            0.35f);
    });
    sheet.paintEach(fireBossCoreShot, [](Canvas& canvas, int step) {
        enemyShot(canvas, {8, 8}, 8, shots::magenta, static_cast<float>(step) / 2);
    });
    sheet.paintEach(fireBossFlame, [](Canvas& canvas, int step) {
        burn(
            canvas, ramps::fire,
            [&](float x, float y) {
                float dx = (x - 17) / 17, dy = (y - 17.5f) / 16, away = length(dx, dy);
                float flow = noise(x / 6 - static_cast<float>(step) * 2 + 30, y / 4, 7) - 0.5f;
                return away > 1 + flow * 0.3f ? 0.0f : 1.1f - away * 0.95f + flow * 0.5f;
            },
            0.4f);
    });
}
