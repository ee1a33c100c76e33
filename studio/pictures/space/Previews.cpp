// What the small screens of the world selection show: five views of every world.

#include "parts.h"

#include "City.h"
#include "Desert.h"

using namespace sheets::space;

namespace {
constexpr int width = 60, height = 50;

void range(Canvas& canvas, const Ramp& rock, float highest, float lowest, int seed, Rgb mist = 0x000000,
           float mistFrom = 1e6f, const Ramp* lava = nullptr) {
    peaks(canvas, {.rock = &rock,
                   .count = 3,
                   .highest = highest,
                   .lowest = lowest,
                   .gullies = 3,
                   .seed = seed,
                   .contrast = 1.1f,
                   .lava = lava,
                   .volcanoes = 0.7f,
                   .mist = mist,
                   .mistFrom = mistFrom,
                   .mistTo = mistFrom + 34});
}

void clouded(Canvas& canvas, const Ramp& ramp, float top, float size, int seed) {
    cloudBank(canvas, {.ramp = &ramp, .top = top, .size = size, .seed = seed});
}

// Ripples from the horizon down, wider the nearer they are; `shine` is where the light lies on them.
void sea(Canvas& canvas, int horizon, const Ramp& ramp, int seed, float shine = 30) {
    for (int y = horizon; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            float near = static_cast<float>(y - horizon + 2);
            float ripple = clouds(static_cast<float>(x) / (2 + near * 0.5f) + 40, std::sqrt(near) * 4, 3, seed) - 0.5f;
            float path = ramped(5 + near * 0.7f, 0, std::fabs(static_cast<float>(x) - shine)) * 0.35f;
            canvas.paint(x, y, ramp.pick(0.42f - near * 0.006f + ripple * 1.3f + path, x, y, 0.5f));
        }
}

// Floor and roof of rock with a way between them, `gap` high.
void cave(Canvas& canvas, const Ramp& ramp, float middle, float gap, int seed, const Ramp* veins = nullptr) {
    rock(canvas, {.ramp = &ramp, .period = 64, .lump = 8, .rim = 5, .ragged = 1.5f, .seed = seed, .veins = veins},
         [=](float x, float y) {
             float bend = (clouds(x / 13, 4, 3, seed) - 0.5f) * 18, spikes = ridges(x / 7, 9, 2, seed + 3) * 7;
             return std::max(y - (middle + gap / 2 + bend + 5 - spikes),
                             middle - gap / 2 + bend * 0.6f - 5 + spikes - y);
         });
}

void skyline(Canvas& canvas, const Ramp& wall, int foot, int tallest, int seed, float lights) {
    towers(canvas, {.wall = &wall, .foot = foot, .tallest = tallest, .lights = lights, .seed = seed});
}

void rain(Canvas& canvas, Rgb color, int seed) {
    for (int i = 0; i < 40; ++i) {
        float x = chance(i, 1, seed) * 66, y = chance(i, 2, seed) * 50;
        canvas.line(x, y, x - 1.5f, y + 4, color, 0.35f);
    }
}

const Ramp emberSky{0x1c0824, 0x3c0c2c, 0x6c1428, 0xa82c20, 0xe05c20, 0xfca038};
const Ramp polarSky{0x081440, 0x103070, 0x2060a0, 0x50a0cc, 0xa0dcec, 0xe0f8fc};
const Ramp stormSky{0x101828, 0x1c2c40, 0x304a58, 0x50706c, 0x84a088, 0xb8c8a0};
const Ramp dustSky{0x341828, 0x682c28, 0xa0502c, 0xcc8038, 0xe8b058, 0xf8d888};
const Ramp nightSky{0x04061c, 0x080c30, 0x10184c, 0x1c2c74, 0x38489c, 0x7058a8};
const Ramp bloodSky{0x1c0620, 0x440c2c, 0x801830, 0xb83434, 0xe4684c, 0xf8a884};
const Ramp mercury{0x1c1c30, 0x40425c, 0x707490, 0xa4a8bc, 0xd8dce4, 0xffffff};
const Ramp bloodCloud{0x380c28, 0x701830, 0xa83034, 0xd85c48, 0xf49870, 0xffd0a8, 0xfff0dc};

using View = void (*)(Canvas&);

constexpr View planetViews[] = {
    [](Canvas& c) {
        sky(c, bloodSky, 0.2f, 3);
        clouded(c, bloodCloud.tinted(0xb83434, 0.4f), 0.35f, 18, 2);
        clouded(c, bloodCloud, 0.62f, 30, 5);
    },
    [](Canvas& c) { // two winds that tear at each other
        sky(c, bloodSky, 0.9f, 7);
        for (int i = 0; i < 26; ++i) {
            float y = chance(i, 1, 3) * 50, x = chance(i, 2, 3) * 60, length = 6 + chance(i, 3, 3) * 14;
            c.line(x, y, x + length, y + (y < 25 ? -1.5f : 1.5f), y < 25 ? 0xffd8a8 : 0xdce0f0, 0.55f);
        }
        clouded(c, mercury, 0.74f, 22, 9);
        lightning(c, {{44, 0}, {30, 34}, 1, 6, 1, 3});
    },
    [](Canvas& c) { // the red spot, big as a world
        static const Ramp eye{0x480818, 0x801018, 0xb82018, 0xe44c20, 0xfc8840, 0xffcc88};
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x) {
                float dx = (static_cast<float>(x) - 31) / 27, dy = (static_cast<float>(y) - 25) / 17;
                float away = length(dx, dy), angle = std::atan2(dy, dx);
                float arms =
                    std::sin(angle * 2 + away * 9) * 0.18f + (clouds(away * 7, angle * 2 + 9, 3, 4) - 0.5f) * 0.8f;
                if (away < 1)
                    c.paint(x, y, eye.pick(0.85f - away * 0.6f + arms, x, y, 0.6f));
                else
                    c.paint(x, y, bloodCloud.pick(0.5f + std::sin(dy * 6 + away) * 0.25f + arms * 0.5f, x, y, 0.6f));
            }
    },
    [](Canvas& c) { // a cave over a sea of liquid metal
        c.fill(0x14081c);
        sky(c, ramps::bloodRock.darker(0.5f), 0.3f, 4);
        cave(c, ramps::steel, 20, 26, 6);
        sea(c, 36, mercury, 3, 28);
    },
    [](Canvas& c) { // the galleries round the core
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x)
                c.paint(x, y, ramps::iron.pick(0.2f + (x % 12 == 0 ? 0.3f : 0) + (y % 10 == 0 ? 0.15f : 0), x, y));
        glow(c, {30, 25}, 30, 26, 0xff4060, 0.8f);
        Model core;
        core.add(around(box({18, 0, 0}, {5, 3, 4}, 1), 6, 15), plated(ramps::steel, 5, 4));
        core.add(ring({0, 0, 0}, {0, 0, 1}, 16, 2), polished(ramps::bronze));
        core.add(sphere({0, 0, 0}, 9), glowing(ramps::plasma));
        draw(c, core);
        lightning(c, {{3, 4}, {23, 20}, 0.9f, 5, 0, 4});
        lightning(c, {{58, 44}, {38, 30}, 0.9f, 5, 0, 9});
    },
};

constexpr View fireViews[] = {
    [](Canvas& c) {
        sky(c, emberSky, 0.25f, 2);
        range(c, ramps::lavaRock, 12, 26, 4, 0xb8482c, 14);
        range(c, ramps::lavaRock, 24, 40, 8, 0x000000, 1e6f, &ramps::fire);
    },
    [](Canvas& c) {
        sky(c, ramps::lavaRock.darker(0.55f), 0.3f, 2);
        glow(c, {30, 46}, 40, 26, 0xff6018, 0.8f);
        cave(c, ramps::lavaRock, 24, 24, 12, &ramps::fire);
        sea(c, 44, ramps::fire, 3);
    },
    [](Canvas& c) {
        sky(c, emberSky, 0.3f, 8);
        range(c, ramps::lavaRock, 14, 22, 14, 0xc8582c, 10);
        sea(c, 25, ramps::fire, 5, 34);
        flame(c, {41, 34}, {44, 6}, 11, ramps::fire, 0.3f);
        sparks(c, {{43, 12}, 3, 13, 12, 20, 160, 2, 3});
    },
    [](Canvas& c) { // ribs of the dome over a city of ovens
        sky(c, emberSky, 0.2f, 5);
        for (int rib = 0; rib < 7; ++rib) {
            float bow = static_cast<float>(rib - 3) * 13;
            for (float t = 0; t < 1; t += 0.01f) {
                float x = 30 + bow * std::sin(t * pi / 2), y = 44 - 42 * std::cos(t * pi / 2);
                c.rectangle(static_cast<int>(x), static_cast<int>(y), 2, 2, ramps::iron.blend(0.3f + 0.3f * t));
                c.paint(static_cast<int>(x), static_cast<int>(y), 0xf0a060);
            }
        }
        skyline(c, ramps::lavaRock, 48, 20, 3, 0.35f);
    },
    [](Canvas& c) {
        sky(c, emberSky, 0.4f, 12);
        Model boss;
        boss.add(ring({0, 0, 0}, {0, 0, 1}, 17, 3.4f), polished(ramps::steel));
        boss.add(around(cone({19, 0, 0}, {25, 0, 0}, 2, 0.1f), 6, 30), polished(ramps::steel));
        boss.add(around(sphere({17, 0, 3}, 1.8f), 6), glowing(ramps::red));
        boss.add(sphere({0, 0, 0}, 9), polished(ramps::orange));
        boss.add(sphere({-2, 0, 7}, 3.2f), dull(ramps::iron));
        draw(c, boss);
    },
};

constexpr View iceViews[] = {
    [](Canvas& c) {
        sky(c, polarSky, 0.1f, 3);
        for (int x = 0; x < width; ++x) { // northern light
            float foot = 13 + std::sin(static_cast<float>(x) / 8) * 4;
            for (int y = 2; y < static_cast<int>(foot); ++y)
                c.paint(x, y, 0x50f0a0,
                        std::ceil(noise(static_cast<float>(x) / 2, 3) * static_cast<float>(y) / foot * 4) / 6);
        }
        range(c, ramps::iceRock, 16, 28, 5, 0x88c8e0, 16);
        range(c, ramps::ice, 30, 42, 21);
    },
    [](Canvas& c) {
        sky(c, ramps::iceRock.darker(0.7f), 0.3f, 2);
        glow(c, {38, 25}, 24, 20, 0x90f0ff, 0.6f);
        cave(c, ramps::iceRock, 25, 25, 4);
    },
    [](Canvas& c) { // a volcano that throws ice
        sky(c, polarSky, 0.15f, 6);
        c.polygon({{8, 50}, {25, 19}, {36, 19}, {56, 50}}, ramps::iceRock.step(2));
        for (int y = 19; y < 50; ++y)
            for (int x = 0; x < width; ++x)
                if (colorOf(c.at(x, y)).red < 0.24f && c.at(x, y) == pixelOf(ramps::iceRock.step(2))) {
                    float rib = ridges(static_cast<float>(x - 30) / (static_cast<float>(y) * 0.14f) + 20, 2, 3, 5);
                    c.paint(x, y, ramps::iceRock.pick(0.2f + rib * 0.55f - (x > 33 ? 0.25f : 0), x, y));
                }
        flame(c, {30, 21}, {33, -4}, 13, ramps::coldFire, 0.2f);
        sparks(c, {{31, 14}, 3, 20, 18, 25, 155, 2, 3, &ramps::ice});
        range(c, ramps::ice, 42, 47, 3);
    },
    [](Canvas& c) { // under the ice
        static const Ramp deep{0xb0f4f4, 0x60c8dc, 0x2c90bc, 0x185c94, 0x103468, 0x081c44};
        sky(c, deep, 0.12f, 4);
        for (int ray = 0; ray < 4; ++ray) {
            float x = 6 + static_cast<float>(ray) * 15;
            c.polygon({{x, 0}, {x + 5, 0}, {x - 8, 42}, {x - 17, 42}}, 0xd8ffff, 0.16f);
        }
        cave(c, ramps::iceRock, 26, 36, 15);
        for (int i = 0; i < 14; ++i)
            c.paint(static_cast<int>(chance(i, 1, 2) * 60), 10 + static_cast<int>(chance(i, 2, 2) * 34), 0xe8ffff,
                    0.8f);
    },
    [](Canvas& c) { // a base by the frozen lake
        sky(c, polarSky, 0.1f, 9);
        range(c, ramps::iceRock, 10, 22, 31, 0x88c8e0, 14);
        sea(c, 32, ramps::ice, 3, 22);
        Model base;
        base.add(ellipsoid({8, -7, 0}, {9, 9, 9}), plated(ramps::hull, 4, 3));
        base.add(ellipsoid({-8, -8, 2}, {6, 6, 6}), plated(ramps::hull, 4, 3));
        base.add(box({1, -8, 0}, {20, 2, 5}, 0.5f), dull(ramps::steel));
        base.add(cylinder({19, -8, 0}, {19, 9, 0}, 0.8f), dull(ramps::steel));
        base.add(sphere({19, 9, 0}, 1.4f), glowing(ramps::red));
        draw(c, base);
    },
};

constexpr View waterViews[] = {
    [](Canvas& c) {
        sky(c, stormSky, 0.35f, 3);
        Model ship;
        ship.add(plate({{-25, -4}, {26, -2}, {20, -13}, {-21, -13}}, 0, 6, 1), plated(ramps::steel, 8, 4));
        ship.add(box({-2, 1, 0}, {11, 4, 4}, 0.6f), plated(ramps::steel, 5, 3));
        ship.add(box({-4, 8, 0}, {4, 4, 3}, 0.5f), plated(ramps::steel, 4, 3));
        ship.add(cylinder({-4, 11, 0}, {-4, 20, 0}, 0.7f), dull(ramps::iron));
        for (float x : {-17.0f, 13.0f}) {
            ship.add(ellipsoid({x, 0, 2}, {4.5f, 3.4f, 4}), polished(ramps::steel));
            ship.add(capsule({x, 1, 3}, {x - 10, 4, 3}, 1, 0.8f), dull(ramps::iron));
        }
        draw(c, ship, {.origin = {31, 24}});
        sea(c, 35, ramps::teal, 5, 12);
    },
    [](Canvas& c) {
        sky(c, stormSky, 0.5f, 9);
        for (int i = 0; i < 5; ++i) {
            Vec2 at{8 + static_cast<float>(i) * 12, chance(i, 4, 5, 8, 34)};
            flame(c, at, at + Vec2{13, -18}, 6, ramps::fire, chance(i, 1, 5), i);
            c.disc(at.x, at.y, 2, 0x402028);
        }
        sea(c, 39, ramps::teal, 8, 18);
    },
    [](Canvas& c) { // the wave stands higher than any tower
        sky(c, stormSky, 0.3f, 4);
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x) {
                float crest = 5 + std::pow(std::max(static_cast<float>(x) - 6, 0.0f) / 25, 2.2f) * 11;
                float face = std::pow(static_cast<float>(y) / 50, 0.6f) * 34;
                if (static_cast<float>(y) < crest || static_cast<float>(x) > 26 + face * 0.9f)
                    continue;
                float flow =
                    clouds(static_cast<float>(x) / 5 - static_cast<float>(y) / 14, static_cast<float>(y) / 22, 3, 5);
                bool foam = static_cast<float>(y) < crest + 3 + flow * 6;
                c.paint(x, y,
                        (foam ? ramps::ice : ramps::teal).pick(foam ? 0.9f - flow * 0.5f : 0.05f + flow * 0.95f, x, y));
            }
        sea(c, 41, ramps::teal, 3, 45);
    },
    [](Canvas& c) {
        static const Ramp mist{0x183c40, 0x2c605c, 0x549078, 0x94c498, 0xd0ecb8};
        sky(c, mist, 0.15f, 3);
        for (int layer = 0; layer < 3; ++layer) {
            Ramp leaves = ramps::leaf.tinted(0x78b094, 0.6f - static_cast<float>(layer) * 0.3f);
            for (int tree = 0; tree < 5; ++tree) {
                float x = chance(tree, layer, 3) * 60,
                      top = 9 + static_cast<float>(layer) * 9 + chance(tree, layer, 4) * 9;
                c.line(x + 2, 50, x, top, leaves.step(1));
                c.line(x + 3, 50, x + 1, top, leaves.step(2));
                for (int frond = 0; frond < 7; ++frond)
                    for (float t = 0; t < 9; t += 0.5f) {
                        float angle = static_cast<float>(frond) * 0.6f - 0.25f;
                        c.rectangle(static_cast<int>(x + std::cos(angle) * t),
                                    static_cast<int>(top - std::sin(angle) * t * 0.7f + t * t * 0.09f), 1, 2,
                                    leaves.blend(0.75f - t * 0.04f - (frond < 3 ? 0.2f : 0)));
                    }
            }
            clouded(c, leaves, 0.78f + static_cast<float>(layer) * 0.08f, 12, layer + 3);
        }
    },
    [](Canvas& c) {
        sky(c, stormSky, 0.15f, 6);
        range(c, ramps::seaRock, 8, 18, 7, 0x94ac94, 8);
        range(c, ramps::leaf, 18, 26, 11);
        Canvas mirrored = c.cut(0, 4, 60, 26).upsideDown();
        mirrored.recolor([](Rgb color, int, int) { return mix(color, 0x1c5c6c, 0.45f); });
        for (int y = 0; y < 20; ++y)
            for (int x = 0; x < width; ++x)
                c.put(x, 30 + y,
                      mirrored.at((x + static_cast<int>(std::sin(static_cast<float>(y)) * 1.4f) + 60) % 60, y));
        for (int i = 0; i < 16; ++i)
            c.rectangle(static_cast<int>(chance(i, 1) * 56), 31 + static_cast<int>(chance(i, 2) * 18), 4, 1, 0xb8e8dc,
                        0.5f);
    },
};

constexpr View wastelandViews[] = {
    [](Canvas& c) {
        sky(c, dustSky, 0.3f, 2);
        clouded(c, ramps::rust.tinted(0xe8b058, 0.35f), 0.4f, 20, 3);
        clouded(c, ramps::rust, 0.68f, 30, 8);
    },
    [](Canvas& c) {
        sky(c, ramps::rust.darker(0.7f), 0.5f, 5);
        range(c, ramps::sand.darker(0.75f), 5, 30, 12);
        clouded(c, ramps::smoke, 0.8f, 24, 4);
        lightning(c, {{14, 0}, {24, 24}, 1.2f, 7, 2, 7, &ramps::toxic});
    },
    [](Canvas& c) {
        sky(c, dustSky, 0.15f, 7);
        pyramid(c, 44, 15, 44, 20);
        pyramid(c, 20, 7, 44, 29);
        clouded(c, ramps::sand, 0.84f, 26, 2);
    },
    [](Canvas& c) {
        sky(c, dustSky, 0.25f, 11);
        range(c, ramps::rust, 8, 24, 13, 0xe0a850, 10);
        range(c, ramps::rust, 20, 40, 17);
    },
    [](Canvas& c) {
        sky(c, dustSky, 0.1f, 14);
        c.disc(43, 12, 6, 0xfff4c8);
        for (int row = 0; row < 4; ++row)
            dunes(c, 25 + row * 7, 9 + static_cast<float>(row) * 2, 5 + static_cast<float>(row),
                  static_cast<float>(row) * 2.1f);
    },
};

constexpr View metropolisViews[] = {
    [](Canvas& c) {
        sky(c, nightSky, 0.1f, 3);
        stars(c, 40, 5);
        c.disc(45, 11, 6, 0xe8ecff);
        c.disc(43, 10, 5.4f, 0x182460, 0.55f);
        clouded(c, ramps::cityWall.tinted(0x7058a8, 0.3f), 0.6f, 22, 4);
        skyline(c, ramps::cityWall, 52, 17, 9, 0.4f);
    },
    [](Canvas& c) {
        sky(c, ramps::cityWall.darker(0.8f), 0.5f, 8);
        skyline(c, ramps::cityWall.tinted(0x3c4a78, 0.4f), 46, 34, 3, 0.15f);
        lightning(c, {{17, 0}, {26, 28}, 1.2f, 7, 2, 5});
        skyline(c, ramps::cityWall, 52, 26, 7, 0.35f);
        rain(c, 0xb0c8f0, 2);
    },
    [](Canvas& c) {
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x) {
                bool pillar = x % 20 < 4, beam = y % 12 == 0;
                float light =
                    0.2f + (pillar ? 0.22f : 0) + (beam ? 0.12f : 0) - std::fabs(static_cast<float>(y) - 20) * 0.006f;
                c.paint(
                    x, y,
                    ramps::cityWall.pick(
                        light + (clouds(static_cast<float>(x) / 4, static_cast<float>(y) / 4, 2) - 0.5f) * 0.2f, x, y));
            }
        for (int x : {12, 32, 52}) {
            glow(c, {static_cast<float>(x), 11}, 10, 16, 0xffc060, 0.7f);
            c.rectangle(x - 2, 9, 5, 2, 0xfff4c0);
        }
        c.rectangle(0, 40, 60, 10, ramps::iron.step(1));
        c.rectangle(0, 40, 60, 1, ramps::steel.step(4));
        for (int x = 1; x < 60; x += 5)
            c.rectangle(x, 42, 3, 2, ramps::iron.step(3));
    },
    [](Canvas& c) {
        sky(c, nightSky, 0.2f, 4);
        skyline(c, ramps::cityWall.tinted(0x3c4a78, 0.3f), 42, 28, 12, 0.3f);
        Model train;
        train.add(box({9, -9, 0}, {24, 8, 6}, 2), plated(ramps::steel, 8, 8));
        train.add(plate({{-15, -1}, {-28, -13}, {-27, -17}, {-10, -17}, {-10, -1}}, 0, 6, 2), polished(ramps::red));
        for (float x : {-4.0f, 5.0f, 14.0f, 23.0f})
            train.add(box({x, -6, 6}, {2.6f, 1.8f, 0.6f}, 0.3f), glowing(ramps::yellow));
        train.add(plate({{-18, -3.5f}, {-23, -8.5f}, {-16, -8.5f}}, 6, 0.6f, 0.3f), polished(ramps::glass));
        draw(c, train);
        c.rectangle(0, 43, 60, 7, ramps::iron.step(1));
        c.rectangle(0, 43, 60, 1, ramps::steel.step(5));
        for (int x = 3; x < 60; x += 12)
            c.rectangle(x, 44, 4, 6, ramps::iron.step(3));
    },
    [](Canvas& c) { // streets seen from high above
        c.fill(0x080c28);
        for (int row = 0; row < 16; ++row) {
            float near = static_cast<float>(row) / 15, y = 12 + near * near * 38;
            for (int x = 0; x < width; ++x)
                if (chance(x / 2, row, 5) > 0.35f)
                    c.paint(x, static_cast<int>(y), row % 3 ? 0xf0a040 : 0x60d8f0, 0.35f + near * 0.5f);
        }
        for (int street = -9; street <= 9; ++street) {
            float at = static_cast<float>(street);
            c.line(30 + at * 3, 12, 30 + at * 17, 50, street % 3 ? 0xffc860 : 0xf050b0, 0.75f);
        }
        for (int y = 0; y < 12; ++y)
            for (int x = 0; x < width; ++x)
                c.paint(x, y, nightSky.pick(static_cast<float>(y) / 12, x, y, 1));
        skyline(c, ramps::cityWall.darker(0.7f), 14, 9, 4, 0.4f);
    },
};

// Lines and a dark rim, as on a small tube.
void onScreen(Canvas& canvas) {
    canvas.recolor([](Rgb color, int x, int y) {
        bool rim = x == 0 || y == 0 || x == width - 1 || y == height - 1;
        return color * (rim ? 0.55f : y & 1 ? 0.86f : 1.04f);
    });
}
}

void paintPreviews(SpriteSheet& sheet) {
    struct World {
        std::span<const Rect> places;
        std::span<const View> views;
    };
    for (const World& world : {World{previewPlanet, planetViews},
                               {previewFire, fireViews},
                               {previewIce, iceViews},
                               {previewWater, waterViews},
                               {previewWasteland, wastelandViews},
                               {previewMetropolis, metropolisViews}})
        sheet.paintEach(world.places, [&](Canvas& canvas, int number) {
            world.views[static_cast<std::size_t>(number)](canvas);
            onScreen(canvas);
        });
}
