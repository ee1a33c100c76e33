#include "parts.h"

#include "FireSky.h"
#include "Globe.h"

using namespace sheets::firecommon;

namespace {
// A point of the ball as longitude and latitude, after the ball has been tilted.
struct Place {
    float around, up;
};
Place placeOf(Vec3 p, float tilt) {
    Vec3 q = turned(tilt).undo(p);
    return {std::atan2(q.x, q.z), q.y};
}

// The neighbour: belts of rust and cream, torn where they rub against each other, and one old storm.
Ground neighbour(Vec3 p) {
    static const Ramp belts{0x1a0a2e, 0x341236, 0x541c3a, 0x782c3c, 0x983e3e, 0xb45846};
    static const Ramp zones{0x1e0e32, 0x3e1a3c, 0x683044, 0x904c4c, 0xb4705a, 0xd29a74};
    Place at = placeOf(p, 17);
    float flow = clouds(at.around * 2.2f + 50, at.up * 9 + 20, 4, 5) - 0.5f;
    float dx = (at.around - 0.42f) / 0.3f, dy = (at.up + 0.2f) / 0.13f, storm = length(dx, dy);
    float up = at.up + flow * 0.07f;
    if (storm < 1.6f) // the belts part around the storm
        up += 0.05f * (1.6f - storm) * (dy > 0 ? 1 : -1);
    float belt = noise(up * 8 + 31, 2, 9) * 0.7f + noise(up * 19 + 11, 5, 9) * 0.3f;
    float grain = clouds(at.around * 4 + 10, up * 42, 3, 7) - 0.5f;
    if (storm < 1)
        return {&belts, 0.16f + 0.12f * std::sin(storm * 9 + std::atan2(dy, dx) * 2)};
    return {belt + grain * 0.16f > 0.5f ? &zones : &belts, (belt - 0.5f) * 0.5f + grain * 0.28f};
}

void paintPlanet(Canvas& canvas, float size, int shimmer) {
    static const Ramp air{0x3a1440, 0x8a3c4c, 0xe08858, 0xffcf90};
    globe(canvas, {{149 * size, 98 * size}, 87 * size, {-0.55f, 0.5f, 0.62f}, &air}, neighbour);
    if (shimmer < 0)
        return;
    // Heat bends the light: every row is pushed aside a little, in waves that rise.
    const Canvas still = canvas;
    for (int y = 0; y < canvas.height(); ++y) {
        float wave = std::sin((static_cast<float>(y) / 23 + static_cast<float>(shimmer) / 4) * 2 * pi)
                     + 0.5f * std::sin((static_cast<float>(y) / 13 + static_cast<float>(shimmer) / 4) * 2 * pi);
        for (int x = 0; x < canvas.width(); ++x)
            canvas.put(x, y, still.at(x - static_cast<int>(std::lround(wave * 1.2f)), y));
    }
}

using Land = std::function<Ground(Vec3)>;

// Of a conquered world's moon: a burnt half, and a fresh wound that still glows.
Land scarred(const Land& land, int seed) {
    return [=](Vec3 p) -> Ground {
        static const Ramp burnt{0x0c0610, 0x1a0e16, 0x2e1a1e, 0x46282a, 0x643c36};
        float crack = ridges(p.x * 2.4f + 30, p.y * 2.4f + 30, 4, seed);
        float wound = length(p.x - 0.12f, p.y - 0.05f) + (clouds(p.x * 4 + 9, p.y * 4 + 9, 3, seed) - 0.5f) * 0.5f;
        if (wound < 0.2f)
            return {&ramps::fire, 1 - wound * 2, true};
        if (wound < 0.72f && crack > 0.82f - wound * 0.06f)
            return {&ramps::fire, 0.72f - wound * 0.35f, true};
        return wound < 0.64f ? Ground{&burnt, (crack - 0.6f) * 0.6f} : land(p);
    };
}

Ground iceMoon(Vec3 p) {
    static const Ramp snow{0x1c2c5c, 0x5478b0, 0x9cc4e4, 0xdcf2fc, 0xffffff};
    float rough = clouds(p.x * 4 + 20, p.y * 4 + 20, 4, 3) - 0.5f;
    if (p.y + p.x * 0.2f + rough * 0.35f > 0.56f)
        return {&snow, 0.2f + rough * 0.3f};
    float crack = ridges(p.x * 1.7f + 8, p.y * 1.7f + 8, 3, 14);
    return {&ramps::iceRock, crack > 0.86f ? 0.3f : rough * 0.7f - 0.04f};
}

Ground cityMoon(Vec3 p) {
    static const Ramp wall{0x10142c, 0x283058, 0x4a5680, 0x7c8aa8, 0xb4c2d2};
    static const Ramp light{0x5a4a40, 0xd8a850, 0xffe8a0, 0xffffff};
    int column = static_cast<int>(std::floor(p.x * 8 + 40)), row = static_cast<int>(std::floor(p.y * 8 + 40));
    float district = clouds(p.x * 3 + 20, p.y * 3 + 20, 2, 17);
    if (chance(static_cast<int>(std::floor(p.x * 15 + 40)), static_cast<int>(std::floor(p.y * 15 + 40)), 7) * 0.5f
        < district - 0.4f)
        return {&light, chance(column, row, 8, 0.4f, 0.95f), true};
    return {&wall, chance(column, row, 5, -0.16f, 0.16f)};
}

Land crateredMoon(const Ramp& ramp, int seed, bool belt) {
    return [&ramp, seed, belt](Vec3 p) -> Ground {
        float light = (clouds(p.x * 5 + 20, p.y * 5 + 20, 4, seed) - 0.5f) * 0.5f;
        for (int i = 0; i < 9; ++i) {
            float x = chance(i, 1, seed, -0.8f, 0.8f), y = chance(i, 2, seed, -0.8f, 0.8f),
                  r = chance(i, 3, seed, 0.1f, 0.27f);
            float dx = (p.x - x) / r, dy = (p.y - y) / r, away = length(dx, dy);
            if (away < 1) // its far wall is lit, its near one dark
                light += (dx - dy) * 0.2f - 0.12f;
            else if (away < 1.25f)
                light += 0.12f;
        }
        float wave = p.y + 0.25f * p.x + light * 0.2f;
        if (belt && wave > -0.2f && wave < 0.14f)
            light -= 0.32f;
        return {&ramp, light};
    };
}

Ground oceanMoon(Vec3 p) {
    static const Ramp sea{0x060c30, 0x0e2260, 0x1a4898, 0x3078c8, 0x6cb8ec};
    static const Ramp white{0x28386c, 0x7890bc, 0xc4d8ec, 0xffffff};
    float swirl = clouds(p.x * 2 + 30 + p.y * p.y, p.y * 4 + 30 + p.x * 1.4f, 5, 21);
    return swirl > 0.56f ? Ground{&white, (swirl - 0.56f) * 1.5f} : Ground{&sea, (swirl - 0.4f) * 0.5f};
}

void paintMoon(SpriteSheet& sheet, const Rect (&frames)[2], const Land& land, int seed) {
    sheet.paintEach(frames, [&](Canvas& canvas, int conquered) {
        float middle = static_cast<float>(canvas.width()) / 2;
        globe(canvas, {{middle, middle}, middle - 0.2f, {-0.75f, 0.35f, 0.6f}}, conquered ? scarred(land, seed) : land);
    });
}
}

void paintHeavens(SpriteSheet& sheet) {
    sheet.paint(fireSky, [](Canvas& c) { c.stamp(fireSkyPicture(c.width(), c.height()), 0, 0); });
    sheet.paint(firePlanet, [](Canvas& c) { paintPlanet(c, 1, -1); });
    sheet.paintEach(firePlanetHeat, [](Canvas& c, int step) { paintPlanet(c, 2 / 3.0f, step); });
    static const Ramp ochre{0x26142a, 0x583a2e, 0x946a38, 0xc89c50, 0xeccb84, 0xfff0c4};
    paintMoon(sheet, moonIce, iceMoon, 4);
    paintMoon(sheet, moonMetropolis, cityMoon, 6);
    paintMoon(sheet, moonWastelandA, crateredMoon(ramps::rust, 5, false), 8);
    paintMoon(sheet, moonWastelandB, crateredMoon(ochre, 12, true), 9);
    paintMoon(sheet, moonWater, oceanMoon, 11);
    static const Ramp embers{0x2c1430, 0x4c1e38, 0x7a2e3a, 0xac4636, 0xd86c38, 0xf4a058};
    sheet.paintEach(fireCloud, [](Canvas& c, int shape) { cloud(c, embers, 31 + shape * 7, 0.8f); });
}
