// Above the toxic clouds: six bands of them, one behind the other, that slide past at different speeds. Where two bands
// meet lies haze of one even colour, so that no joint shows.

#include "Painter.h"
#include "WastelandSky.h"
#include "sheet_wasteland_a.h"

using namespace sheets::wasteland_a;

namespace {
const Ramp cloudRamp{0x14221c, 0x24362a, 0x3e4c2c, 0x646230, 0x92803a, 0xc4a24a, 0xeaca72, 0xfcecb4};
// Haze above band i; the last is that below the front one. The first is the horizon's.
constexpr Rgb haze[] = {0xdcc45c, 0xbca44a, 0x98883a, 0x707030, 0x4c5a28, 0x304820};

// Heaps of cloud with a sunny crown and a flat foot, the farther ones first. They tile in x.
struct Heaps {
    float from, to;    // rows of their feet
    float small, tall; // they grow on the way
    int count, seed;
};
void heaps(Canvas& canvas, const Heaps& look, const Ramp& ramp) {
    float wide = static_cast<float>(canvas.width());
    for (int i = 0; i < look.count; ++i) {
        float n = static_cast<float>(i), t = (n + chance(i, 1, look.seed) * 0.6f) / static_cast<float>(look.count);
        float high = mix(look.small, look.tall, t) * chance(i, 2, look.seed, 0.6f, 1.3f);
        float half = high * chance(i, 3, look.seed, 0.9f, 2), foot = mix(look.from, look.to, t),
              left = n * 0.618034f * wide;
        int balls = 8 + static_cast<int>(half / high * 9);
        for (int ball = 0; ball < balls; ++ball) { // the lower ones stand in front
            float up = 1 - static_cast<float>(ball) / static_cast<float>(balls);
            float aside = chance(ball, i, look.seed + 4, -1, 1) * (1 - up * up * 0.8f);
            float radius = high * chance(ball, i, look.seed + 5, 0.16f, 0.36f) * (1 - 0.4f * std::fabs(aside));
            Vec2 at{left + aside * half, foot - up * (high - radius)};
            for (int y = static_cast<int>(at.y - radius * 1.2f);
                 y <= std::min(static_cast<int>(at.y + radius * 1.2f), canvas.height() - 1); ++y)
                for (int x = static_cast<int>(at.x - radius * 1.3f); x <= static_cast<int>(at.x + radius * 1.3f); ++x) {
                    float dx = (static_cast<float>(x) + 0.5f - at.x) / radius,
                          dy = (static_cast<float>(y) + 0.5f - at.y) / radius;
                    float fray =
                        clouds(dx * 1.6f + n * 7, dy * 1.6f + static_cast<float>(ball) * 9, 2, look.seed) - 0.5f;
                    if (dx * dx + dy * dy + fray * 0.9f > 1)
                        continue;
                    float light = 0.4f - dx * 0.17f - dy * 0.24f + fray * 0.3f + (up - 0.4f) * 0.36f - aside * 0.12f;
                    int round = (x % canvas.width() + canvas.width()) % canvas.width();
                    canvas.paint(round, y, ramp.pick(light, x, y, 0.5f));
                }
        }
    }
}

void paintBand(Canvas& canvas, int number) {
    float near = static_cast<float>(number) / 4;
    int height = canvas.height();
    Rgb above = haze[number], below = haze[number + 1];
    mistBand(canvas, 0, height - 1, above, below);
    Canvas heads(canvas.width(), height);
    Ramp ramp = cloudRamp.tinted(above, 0.62f - near * 0.42f);
    heaps(
        heads,
        {mix(6, 11, near), 25, mix(4, 8, near), mix(8, 21, near), static_cast<int>(mix(90, 40, near)), 5 + number * 9},
        ramp);
    heads.recolor([&](Rgb color, int x, int y) {
        return mix(
            color, below,
            stepped(ramped(static_cast<float>(height) * 0.55f, static_cast<float>(height) - 2, static_cast<float>(y)),
                    8, x, y));
    });
    canvas.stamp(heads, 0, 0);
    canvas.rectangle(0, 0, canvas.width(), 1, above);
    canvas.rectangle(0, height - 1, canvas.width(), 1, below);
}

// The game draws it 1.6 times as high. It begins with a closed row of heads, which rise before the sky when the clouds
// lift off, and ends in tatters, which are seen only then.
void paintFront(Canvas& canvas) {
    Canvas tall(canvas.width(), 96);
    mistBand(tall, 20, 60, haze[5], cloudRamp.step(1));
    heaps(tall, {26, 34, 15, 16, 40, 7}, cloudRamp);
    heaps(tall, {32, 106, 17, 52, 80, 77}, cloudRamp);
    constexpr int tatters = 84;
    for (int y = tatters; y < 96; ++y)
        for (int x = 0; x < 512; ++x) {
            float rag = clouds(static_cast<float>(x) / 32, static_cast<float>(y) / 26, 4, 3, 16) - 0.5f;
            if (ramped(96, tatters, static_cast<float>(y)) + rag * 1.6f + ditherAt(x, y) * 0.04f < 0.42f)
                tall.erase(x, y);
        }
    lay(canvas, tall, {0, 0}, {.size = {1, 60 / 96.0f}});
}

// Towers of cloud far behind all bands: an outline with some light on the crowns. Haze lies about their feet, and the
// moons sink into it.
void paintFarClouds(Canvas& canvas) {
    static const Ramp shade{0x766c38, 0x8a7c3c, 0xa09044, 0xbea850, 0xe2cc70};
    float foot = static_cast<float>(canvas.height());
    heaps(canvas, {foot - 6, foot, 24, 36, 11, 45}, shade);
    heaps(canvas, {foot - 5, foot + 2, 12, 17, 30, 23}, shade);
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float drift = (clouds(static_cast<float>(x) / 40, static_cast<float>(y) / 7, 3, 8) - 0.5f) * 22;
            canvas.paint(x, y, haze[0], stepped(ramped(foot - 24, foot - 3, static_cast<float>(y) + drift), 6, x, y));
        }
    canvas.rectangle(0, canvas.height() - 1, canvas.width(), 1, haze[0]);
}

// Where the ship comes down: layers of ever thicker air. The uppermost is thin, for it rises into another sky.
void paintDay(Canvas& canvas) {
    static const Ramp day{0x1a2e2c, 0x2a4232, 0x405a38, 0x5e743e, 0x849044, 0xaca84c, 0xcab856, haze[0]};
    constexpr float thin = 36;
    float height = static_cast<float>(canvas.height());
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float u = static_cast<float>(x), v = static_cast<float>(y);
            float swell = clouds(u / 110, v / 16, 3, 12) - 0.5f;
            canvas.put(x, y,
                       pixelOf(day.pick(v / (height - 20) + swell * 0.17f, x, y, 0.6f),
                               stepped(ramped(0, thin, v + swell * 30), 8, x, y)));
        }
}

// High veils, combed by the wind, and ash that trails from them without ever reaching the clouds.
void paintStorm(Canvas& canvas) {
    static const Ramp storm{0x0c1a1c, 0x12261f, 0x1c3826, 0x2e4e28, 0x48682a, 0x6c862e, 0x98a03a, 0xbeb448, haze[0]};
    constexpr Vec2 sun{64, 72};
    float height = static_cast<float>(canvas.height());
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float u = static_cast<float>(x), v = static_cast<float>(y), down = v / (height - 8);
            float bend = (clouds(u / 120, v / 70, 2, 31) - 0.5f) * 50 + u * 0.09f;
            float body = clouds(u / 95, (v + bend) / 18, 3, 12) - 0.45f;
            float comb = clouds(u / 44, (v + bend) / 2.8f, 2, 14) - 0.5f;
            float sunny = ramped(200, 20, length(u - sun.x, v - sun.y));
            float veil = std::max(body, 0.0f) * std::max(1 + comb * 3, 0.0f) * (0.8f + sunny * 0.7f);
            float light = down * down * 0.75f + down * 0.2f + veil * 0.8f * (1 - down * 0.7f);
            canvas.paint(x, y, storm.pick(light, x, y, 0.6f));
        }
    constexpr Vec2 showers[] = {{172, 46}, {258, 58}, {338, 42}, {462, 54}};
    for (int i = 0; i < 160; ++i) {
        Vec2 from = showers[i % 4];
        float aside = chance(i, 1, 17, -1, 1), fall = chance(i, 2, 17, 16, 46);
        float x = from.x + aside * 34, y = from.y + chance(i, 3, 17, 0, 24) * (1.2f - std::fabs(aside));
        canvas.line(x, y, x - fall * 0.4f, y + fall, 0xa4ac50, chance(i, 4, 17, 0.04f, 0.1f));
    }
}

// A pale sun behind veils, and the ring that its light draws into their ice.
void paintSun(Canvas& canvas) {
    static const Ramp pale{0xb8a848, 0xdcc864, 0xf4e490, 0xfff4c0, 0xfffce4};
    constexpr float radius = 15, ring = 40;
    Vec2 middle = canvas.middle();
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float dx = static_cast<float>(x) + 0.5f - middle.x, dy = static_cast<float>(y) + 0.5f - middle.y;
            float away = length(dx, dy);
            if (away <= radius) {
                float veil = clouds(dx / 17 + 9, (dy + 15) / 2.6f, 2, 4) - 0.42f;
                float light = 1.1f - away * away / radius / radius * 0.5f;
                canvas.paint(x, y, pale.pick(light - std::max(veil, 0.0f) * 3 * ramped(-11, 5, dy), x, y));
                continue;
            }
            float torn = clouds(dx / 20 + 9, dy / 5 + 9, 2, 6) - 0.5f;
            float glow = ramped(radius + 13, radius, away) * 0.5f;
            float arc = away < ring ? ramped(ring - 2, ring, away) : ramped(ring + 5, ring, away);
            float light = stepped(std::max(glow, arc * (0.42f + torn * 0.7f)), 8, x, y);
            if (light > 0)
                canvas.paint(x, y, away < ring ? 0xd8c058 : 0xa8b84c, light);
        }
}
}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paintEach(cloudBand, paintBand);
    sheet.paint(horizonHaze, [](Canvas& canvas) {
        for (int y = 0; y < canvas.height(); ++y)
            for (int x = 0; x < canvas.width(); ++x) {
                float down = (static_cast<float>(y) + 0.5f) / static_cast<float>(canvas.height());
                canvas.put(x, y, pixelOf(haze[0], stepped(down, 6, x, y)));
            }
    });
    sheet.paint(cloudBandFront, paintFront);
    sheet.paint(cloudSkyDay, paintDay);
    sheet.paint(cloudSkyStorm, paintStorm);
    sheet.paint(farClouds, paintFarClouds);
    sheet.paint(smallSunDisc, paintSun);
    sheet.paintEach(firePlanetSmall, [](Canvas& c, int beaten) { paintMoon(c, World::fire, beaten == 1); });
    sheet.paintEach(fireCompanionPlanet, [](Canvas& canvas, int calm) {
        static const Ramp scorched{0x240c10, 0x541c18, 0x8c3420, 0xc0562c, 0xe08848, 0xf8c088},
            mended{0x1c2018, 0x3c4830, 0x64744c, 0x90a070, 0xbccc9c, 0xe8f0cc};
        globe(canvas, {{15, 15}, 14.8f, calm ? 0xf0ffd0 : 0xffa060, 40}, [&](Vec3 p) {
            float scars = ridges(p.x * 3 + 9, p.y * 3 + p.z * 2 + 9, 3, 4);
            return Land{calm ? &mended : &scorched,
                        0.2f + clouds3(p * 2.4f, 3, 9) * 0.9f - (scars > 0.78f ? 0.25f : 0)};
        });
    });
    sheet.paint(largeMoonDisc, [](Canvas& c) { paintBrokenMoon(c, {45, 45}, 41); });
    sheet.paint(bigForegroundCloud, [](Canvas& c) { cloud(c, cloudRamp, 31); });
    sheet.save(folder, "wasteland_a.png");
}
