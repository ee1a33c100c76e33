// A plain of cracked mud and poisoned pools, and a line of pylons that leads nowhere any more.

#include "parts.h"

using namespace sheets::wasteland_bc1;
using namespace wasteland;

namespace {
// Where two bands meet, both have this colour.
constexpr Rgb seam = 0x7c4c26;
// Hangs over the horizon: there both skies end in it, and the ground begins with it.
constexpr Rgb dust = 0xae9654;

struct Mud {
    float plate = 16;               // width of one
    float from = 0, to = 100;       // rows
    float shallow = 3, deep = 8;    // height of a plate there
    float hazeFrom = 0, hazeTo = 0; // how much of the haze lies over the first and over the last row
    float pools = 0.66f;            // less: more of them
    int seed = 0;
};
void mud(Canvas& canvas, const Mud& look) {
    float wide = static_cast<float>(canvas.width());
    int around = static_cast<int>(wide / look.plate);
    float row = 0; // in plates
    for (int y = static_cast<int>(look.from); y < canvas.height(); ++y) {
        float down = ramped(look.from, look.to, static_cast<float>(y));
        row += 1 / mix(look.shallow, look.deep, down);
        for (int x = 0; x < canvas.width(); ++x) {
            float u = static_cast<float>(x) / wide;
            Stone plate = stones(u * static_cast<float>(around), row, look.seed, around);
            float grain = clouds(u * 64, row * 2, 3, look.seed + 5, 64) - 0.5f;
            float drift = clouds(u * 8, row / 3, 3, look.seed + 8, 8),
                  pool = clouds(u * 6, row / 3 + 20, 3, look.seed + 11, 6);
            float light = 0.5f + (plate.light - 0.5f) * 0.14f + plate.slope * 0.07f + grain * 0.2f;
            if (drift < 0.52f && plate.edge < 0.1f)
                light = 0.2f;
            else if (drift < 0.52f && plate.edge < 0.2f && plate.slope > 0)
                light += 0.12f;
            Rgb color = sand.pick(light, x, y, 0.2f);
            if (pool > look.pools) { // its far bank is dark, its near one wet and bright
                float deep = (pool - look.pools) * 9;
                float glint = ridges(u * 24, row * 2.4f, 2, look.seed + 13, 24) - 0.62f;
                color = deep < 0.12f   ? sand.step(1)
                        : deep < 0.26f ? poison.step(4)
                                       : poison.pick(0.3f + glint * 2.4f, x, y, 0.3f);
            }
            canvas.put(x, y,
                       pixelOf(mix(color, horizonDust, stepped(mix(look.hazeFrom, look.hazeTo, down), 10, x, y))));
        }
    }
}

// Both bands run into the colour of their seam, in a few steps.
void meet(Canvas& canvas, int row, float reach) {
    for (int y = 0; y < canvas.height(); ++y) {
        float near = 1 - std::fabs(static_cast<float>(y - row)) / reach;
        for (int x = 0; near > 0 && x < canvas.width(); ++x)
            if (canvas.solid(x, y))
                canvas.paint(x, y, seam, y == row ? 1 : stepped(near, 5, x, y));
    }
}

void pylon(Canvas& canvas, Vec2 foot, float high, float lean, Rgb color) {
    Vec2 top = foot + Vec2{lean, -high};
    auto along = [&](float t, float side) { return mix(foot.x, top.x, t) + side * mix(high * 0.17f, 1, t); };
    for (float side : {-1.0f, 1.0f})
        canvas.line(along(0, side), foot.y, along(1, side), top.y, color);
    for (float t = 0; t < 0.95f; t += 0.16f) {
        float y0 = mix(foot.y, top.y, t), y1 = mix(foot.y, top.y, t + 0.16f);
        canvas.line(along(t, -1), y0, along(t + 0.16f, 1), y1, color, 0.8f);
        canvas.line(along(t, 1), y0, along(t + 0.16f, -1), y1, color, 0.8f);
    }
    for (float t : {0.66f, 0.84f}) // arms
        canvas.line(along(t, 0) - high * 0.24f, mix(foot.y, top.y, t) + lean * 0.2f, along(t, 0) + high * 0.24f,
                    mix(foot.y, top.y, t) - lean * 0.2f, color);
}

void farGround(Canvas& canvas) {
    canvas.rectangle(0, 0, canvas.width(), 16, dust);
    // Table mountains and dead works on the horizon
    static const Ramp pale = sand.tinted(horizonDust, 0.62f);
    for (int x = 0; x < 512; ++x) {
        float px = static_cast<float>(x), shape = clouds(px / 64, 3, 3, 12, 8);
        float top = 14 - std::round(softly(0.5f, 0.6f, shape) * 8 + softly(0.6f, 0.64f, shape) * 4)
                    - noise(px / 8, 2, 3, 64) * 1.6f;
        for (int y = static_cast<int>(top); y < 17; ++y) {
            float gully = noise(px / 4, 9, 5, 128), slope = clouds(px / 64 + 0.03f, 3, 3, 12, 8) - shape;
            canvas.paint(
                x, y, pale.pick(0.44f + gully * 0.2f - slope * 3 - (static_cast<float>(y) - top) * 0.01f, x, y, 0.4f));
        }
    }
    for (int i = 0; i < 14; ++i) {
        int x = static_cast<int>(chance(i / 4, 1, 9) * 470 + chance(i, 2, 9) * 34),
            high = static_cast<int>(chance(i, 3, 9, 3, 11));
        canvas.rectangle(x, 15 - high, i % 3 ? 2 : 5, high, pale.step(2));
        canvas.rectangle(x, 15 - high, 1, high, pale.step(4));
    }
    mud(canvas, {.plate = 8,
                 .from = 15,
                 .to = 32,
                 .shallow = 1.2f,
                 .deep = 2,
                 .hazeFrom = 0.62f,
                 .hazeTo = 0.3f,
                 .pools = 0.62f,
                 .seed = 3});
}

void middleGround(Canvas& canvas) {
    Ramp hazy = sand.tinted(horizonDust, 0.24f);
    mud(canvas, {.plate = 16,
                 .from = 21,
                 .to = 42,
                 .shallow = 1.6f,
                 .deep = 3,
                 .hazeFrom = 0.28f,
                 .hazeTo = 0.1f,
                 .pools = 0.64f,
                 .seed = 14});
    dunes(canvas, {.sand = &sand,
                   .from = 18,
                   .to = 24,
                   .small = 4,
                   .tall = 7,
                   .count = 16,
                   .seed = 6,
                   .hazeFrom = 0.34f,
                   .hazeTo = 0.25f,
                   .haze = horizonDust});
    constexpr Vec2 feet[] = {{60, 26}, {188, 28}, {316, 27}, {444, 26}};
    for (int i = 0; i < 4; ++i) { // the cables sag, and one has torn
        Vec2 from = feet[i] + Vec2{0, -17}, to = feet[(i + 1) % 4] + Vec2{i == 3 ? 512.0f : 0, -17};
        for (float t = 0; t < (i == 1 ? 0.3f : 1); t += 0.004f) {
            float x = mix(from.x, to.x, t), y = mix(from.y, to.y, t) + (i == 1 ? t * t * 190 : std::sin(t * pi) * 7);
            canvas.put(static_cast<int>(x) % 512, static_cast<int>(y), pixelOf(hazy.step(1)));
        }
    }
    for (int i = 0; i < 4; ++i)
        pylon(canvas, feet[i], 25, i == 2 ? 7.0f : i == 0 ? -2.0f : 0, hazy.step(1));
    meet(canvas, 41, 4);
}

// The game draws it 1.7 times as high.
void nearGround(Canvas& canvas) {
    Canvas tall(512, 105);
    mud(tall,
        {.plate = 32, .from = 0, .to = 105, .shallow = 4, .deep = 17, .hazeFrom = 0.1f, .pools = 0.63f, .seed = 25});
    meet(tall, 0, 7);
    lay(canvas, tall, {0, 0}, {.size = {1, 62 / 105.0f}});
}
}

void paintDesert(SpriteSheet& sheet) {
    sheet.paint(desertSkyAfterStorm, [](Canvas& canvas) {
        static const Ramp wet{0x424832, 0x50523a, 0x666240, 0x827648, 0x9c8a50, 0xb09a58, dust};
        canvas.rows([](int y) {
            float row = static_cast<float>(y);
            return wet.blend(ramped(10, 176, row) + (clouds(3, row / 9, 3, 21) - 0.5f) * 0.5f * ramped(176, 120, row));
        });
    });
    sheet.paint(desertSkyClear, [](Canvas& canvas) { // its last rows melt into the other one, over which it slides down
        canvas.rows([](int y) {
            float row = static_cast<float>(y);
            return mix(sky.blend(ramped(12, 170, row)), dust, softly(140, 177, row));
        });
        for (int y = 179; y < 192; ++y)
            for (int x = 0; x < 6; ++x)
                canvas.put(x, y, pixelOf(dust, static_cast<float>(192 - y) / 14));
    });
    sheet.paint(desertLargeMoon, [](Canvas& c) { paintBrokenMoon(c, {45, 45}, 41); });
    auto moon = [&](std::span<const Rect> frames, World world) {
        sheet.paintEach(frames, [&](Canvas& c, int beaten) { paintMoon(c, world, beaten == 1); });
    };
    moon(desertFirePlanet, World::fire);
    moon(desertWaterPlanet, World::water);
    moon(desertMetropolisPlanet, World::metropolis);
    sheet.paint(desertGroundFar, farGround);
    sheet.paint(desertGroundMiddle, middleGround);
    sheet.paint(desertGroundNear, nearGround);
}
