#include "parts.h"

using namespace sheets::main;

namespace {
const Ramp core{0xa8f4ff, 0xffffff, 0xffffff};

void crescent(Canvas& canvas, int frame) {
    float pulse = std::sin(static_cast<float>(frame) * 2.1f);
    burn(
        canvas, heroLight,
        [&](float x, float y) {
            float outer = length((x - 9) / 21, (y - 16) / 15.5f),
                  inner = length((x - 1.5f - pulse) / 22, (y - 16) / 15);
            if (outer > 1 || inner < 1)
                return 0.0f;
            float rim = 1 - outer, back = inner - 1;
            return 0.35f + std::min(back * 3.2f, 0.9f) - std::max(0.1f - rim, 0.0f) * 2 + pulse * 0.04f;
        },
        0.4f);
    for (int side : {-1, 1}) // the horns trail off in sparks
        for (int i = 0; i < 5; ++i) {
            int x = 10 - i * 2 - frame % 2, y = 16 + side * (15 - i * i / 5);
            canvas.paint(x, y - (side > 0), heroLight.step(4 - i / 2), 1 - static_cast<float>(i) * 0.18f);
        }
}

void spark(SpriteSheet& sheet, const Rect (&frames)[5], const Ramp& ramp, Rgb rim) {
    sheet.paintEach(frames, [&](Canvas& canvas, int step) {
        float width = static_cast<float>(canvas.width()), height = static_cast<float>(canvas.height());
        Vec2 middle{width / 2, height / 2};
        if (step == 0) {
            star(canvas, middle, 8, 4, ramp, 45);
            orb(canvas, middle, 4.5f, ramp);
        } else if (step == 1) {
            star(canvas, middle, 12.5f, 8, ramp);
        } else if (step == 2) {
            burn(
                canvas, ramp,
                [&](float x, float y) {
                    float dx = (x - middle.x) / (width / 2), dy = (y - middle.y) / (height / 2),
                          angle = std::atan2(dy, dx);
                    float away = length(dx, dy), ray = 0.42f
                                                       + 0.58f
                                                             * std::pow(std::fabs(std::cos(angle * 4.5f + 0.4f)), 3.0f)
                                                             * (0.65f + 0.35f * std::cos(angle * 2 + 1));
                    return away > ray ? 0.0f : 1.3f - away / ray * 0.95f - ramped(0.3f, 0, away) * 0.5f;
                },
                0.35f);
            sparks(canvas, {middle, 9, 19, 9, 0, 360, 3, 4, &ramp});
        } else if (step == 3) {
            burn(
                canvas, ramp,
                [&](float x, float y) {
                    float dx = std::fabs(x - middle.x) / (width / 2), dy = std::fabs(y - middle.y) / (height / 2);
                    float thin = (1 - dx) * (0.55f + 0.4f * std::sin(x * 1.1f)) + 0.08f;
                    return dy > thin ? 0.0f : (1 - dy / thin) * (1.05f - dx * 0.5f);
                },
                0.4f);
        } else {
            burn(
                canvas, ramp,
                [&](float x, float y) {
                    float dx = std::fabs(x - middle.x) / (width / 2), dy = std::fabs(y - middle.y);
                    return (1 - dx) * 0.9f - dy * 0.34f;
                },
                0.6f);
            canvas.recolor([&](Rgb color, int, int) { return mix(color, rim, 0.25f); });
        }
    });
}
}

void paintWeapons(SpriteSheet& sheet) {
    sheet.paint(shotStraight1, [](Canvas& c) { shot(c, {29, 8}, {5, 8}, 8, heroLight); });
    sheet.paintEach(shotStraight2, [](Canvas& c, int frame) {
        float phase = static_cast<float>(frame) * 0.5f;
        shot(c, {31, 8}, {1, 8}, 12, heroLight, phase);
        shot(c, {30, 8}, {9, 8}, 5, core, phase);
        for (int side : {-1, 1}) // two threads wind about the bolt
            for (int x = 2; x < 26; ++x)
                c.paint(x,
                        8
                            + static_cast<int>(std::lround(std::sin(static_cast<float>(x) * 0.45f + phase * 2 * pi)
                                                           * 5.5f * static_cast<float>(side)))
                            - (side > 0),
                        heroLight.step(3 + x / 12), 0.9f);
    });
    sheet.paintEach(shotStraight3, crescent);
    sheet.paint(shotRear, [](Canvas& c) {
        shot(c, {3, 8}, {29, 8}, 7, ramps::teal);
        shot(c, {4, 8}, {19, 8}, 3, core);
    });
    static const Ramp homing{0x06401c, 0x0c8434, 0x24c850, 0x8cf888, 0xe4ffdc, 0xffffff};
    sheet.paint(shotSeeker, [](Canvas& c) {
        orb(c, {10, 10}, 7, homing);
        shockRing(c, {10, 10}, 9, 9, 2, homing.step(3), 0.9f);
    });
    sheet.paintEach(shotSpiral, [](Canvas& c, int frame) {
        star(c, {10, 10}, 9.8f, 4, heroLight, frame ? 45.0f : 0.0f);
        orb(c, {10, 10}, 6, heroLight, static_cast<float>(frame) / 2);
    });

    // Lit from the front: the ring turns on the screen.
    sheet.paintEach(spiralCannon, [](Canvas& canvas, int level) {
        int arms = level + 2;
        Model cannon;
        cannon.add(ring({0, 0, 0}, {0, 0, 1}, 5.5f, 1.6f), polished(ramps::steel));
        cannon.add(around(capsule({4, 0, 1}, {10, 0, 1}, 2.4f, 1.7f), arms),
                   {.ramp = ramps::hull, .shine = 0.8f, .dither = 0.1f});
        cannon.add(around(ring({8, 0, 1}, {1, 0, 0}, 1.9f, 0.6f), arms), {.ramp = ramps::blue, .dither = 0});
        cannon.add(around(sphere({11, 0, 1}, 1.8f), arms), glowing(heroLight));
        cannon.add(sphere({0, 0, 0}, 2.6f), glowing(heroLight));
        draw(canvas, cannon, {.light = lightFromFront, .edge = 0});
    });

    spark(sheet, sparkIneffective, ramps::coldFire, 0x6090ff);
    spark(sheet, sparkEffective, ramps::fire, 0xff8020);
}
