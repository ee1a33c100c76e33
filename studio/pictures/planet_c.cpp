// The storm of the red spot: torn bands of cloud, lightning, and the red sea that rises under them.

#include "Painter.h"
#include "Planet.h"
#include "sheet_planet_c.h"

using namespace sheets::planet_c;
using namespace planet;

namespace {

// A torn band of cloud; `lit` shows the same one with lightning inside. Wisps have more holes.
struct Band {
    int seed;
    float holes;
    bool lit = false;
};
void paintBand(Canvas& canvas, const Band& band) {
    constexpr int period = 8;
    const float width = static_cast<float>(canvas.width()), height = static_cast<float>(canvas.height());
    const auto thickness = [&](float x, float y) {
        const float u = x / width * period, v = y / 11,
                    bow = (clouds(u / 2, 3, 2, band.seed + 9, period / 2) - 0.5f) * height * 0.5f;
        const float across = (y - height / 2 - bow) / (height * 0.42f);
        const float wind = clouds(u, v * 0.7f, 3, band.seed + 4, period) * 1.5f; // draws the billows out into curls
        return clouds(u + wind * 0.3f, v + wind, 5, band.seed, period) * 1.5f + 0.28f - across * across * 0.9f
               - band.holes;
    };
    everyPixel(canvas, [&](int x, int y, float px, float py) {
        const float here = thickness(px, py), above = thickness(px - 1, py - 2.5f);
        const float edge = std::min({ramped(0, 4, py), ramped(height, height - 4, py), ramped(0.34f, 0.5f, here)});
        const float light = 0.34f + (here - above) * 1.5f + (0.5f - py / height) * 0.3f + (above < 0.46f ? 0.16f : 0);
        Rgb color = stormCloud.pick(light, x, y, 0.4f);
        if (band.lit) { // the glow has no rim: it is lost in the cloud
            const float glow = clouds(px / width * 4 + here * 0.5f, py / 24, 4, band.seed + 30, 4) - 0.3f;
            color = mix(color, litCloud.pick(light + glow * 0.9f, x, y, 0.4f), stepped(ramped(0, 0.3f, glow), 6, x, y));
        }
        canvas.paint(x, y, color, stepped(edge, 4, x, y));
    });
}
void paintBands(SpriteSheet& sheet, std::span<const Rect> frames, int seed, float holes) {
    sheet.paintEach(frames, [&](Canvas& canvas, int frame) { paintBand(canvas, {seed, holes, frame == 1}); });
}

constexpr Rgb seaHaze = 0x8c2c40; // where the sea ends

// One line of the sea. Each moves at a pace of its own, so nothing reaches from one into the next: swells are long
// lenses of light with a trough below, larger and brighter the nearer they are. The farthest lie in the haze.
void paintSeaLine(Canvas& line, int number) {
    const float near = static_cast<float>(number) / 19, width = static_cast<float>(line.width());
    const float base = 0.27f - near * 0.06f, haze = std::pow(1 - near, 5.0f);
    const int waves = 12 - static_cast<int>(near * 8);
    std::vector<float> light(static_cast<std::size_t>(line.width()) * 4);
    everyPixel(line, [&](int x, int y, float px, float) {
        const float swell =
            clouds(px / width * static_cast<float>(waves), static_cast<float>(number) * 2.3f, 2, 8, waves) - 0.5f;
        light[static_cast<std::size_t>(y * line.width() + x)] = base + swell * 0.22f;
    });
    const int glints = 30 - static_cast<int>(near * 14);
    for (int i = 0; i < glints; ++i) {
        const float half = chance(i, number, 1, 7, 20) * (0.7f + near * 1.9f), middle = chance(i, number, 2) * width;
        const float rare = chance(i, number, 3), strength = mix(0.07f, 0.2f + near * 0.34f, rare * rare);
        const int row = static_cast<int>(chance(i, number, 4) * 3.99f);
        for (float dx = -half; dx <= half; ++dx) {
            const int x = (static_cast<int>(middle + dx) + line.width()) % line.width();
            const float thick = 1 - dx * dx / (half * half);
            const auto add = [&](int y, float amount) {
                if (y >= 0 && y < 4)
                    light[static_cast<std::size_t>(y * line.width() + x)] += amount * thick;
            };
            add(row, strength);
            add(row - 1, strength * 0.3f);
            add(row + 1, -strength * 0.45f);
        }
    }
    everyPixel(line, [&](int x, int y, float, float) {
        const float here = light[static_cast<std::size_t>(y * line.width() + x)];
        line.put(x, y, pixelOf(mix(redSea.blend(std::round(here * 14) / 14), seaHaze, haze)));
    });
}

// The haze over the far swell: thin wisps before sky and clouds, below them all of the sea's colour.
void paintSeaSurface(Canvas& canvas) {
    const float width = static_cast<float>(canvas.width()), height = static_cast<float>(canvas.height());
    everyPixel(canvas, [&](int x, int y, float px, float py) {
        const float down = py / height;
        const float wisps = clouds(px / width * 6, py / 9, 4, 5, 6) - 0.5f;
        const float thin = std::pow(down, 1.3f) + wisps * 1.1f * (1 - down) * ramped(0, 0.25f, down);
        const float mist = mix(thin * 0.4f, 1.0f, softly(0.55f, 0.97f, down + wisps * 0.2f * (1 - down)));
        canvas.paint(x, y, mix(0xd86070, seaHaze, softly(0.3f, 0.8f, down)), stepped(clamp01(mist), 12, x, y));
    });
}

// It sweeps by in front of everything: a crest of foam, below it streaks that are drawn up into the wave.
void paintFrontWave(Canvas& canvas) {
    const float width = static_cast<float>(canvas.width()), height = static_cast<float>(canvas.height());
    everyPixel(canvas, [&](int x, int y, float px, float py) {
        const float u = px / width;
        const float crest = 6 + 4 * std::sin(u * 2 * pi * 3) + 6 * (clouds(u * 12, 2, 3, 4, 12) - 0.5f);
        const float foot = height - 2 - 14 * clouds(u * 20, 7, 3, 9, 20);
        const float deep = py - crest;
        if (deep < 0 || py > foot)
            return;
        const float streak = clouds(u * 16 + deep * 0.05f, deep / 12, 4, 12, 16) - 0.5f;
        const float foam = ramped(9, 0, deep + streak * 14);
        canvas.paint(x, y, redSea.pick(0.36f + streak * 0.8f - deep / height * 0.2f + foam * 0.62f, x, y, 0.4f),
                     stepped(ramped(0, 5, foot - py), 4, x, y));
    });
}

void paintBolt(Canvas& canvas, int which) {
    constexpr Vec2 ends[][2] = {{{30, -3}, {20, 191}}, {{18, -3}, {28, 191}}, {{27, -3}, {26, 191}}};
    constexpr int seeds[] = {5, 9, 12};
    lightning(canvas, {ends[which][0], ends[which][1], 1.5f, 11, 4, seeds[which], &storm});
    everyPixel(canvas, [&](int x, int y, float px, float py) { // its light on the water
        const float away = length((px - ends[which][1].x) / 11, (py - 191) / 2);
        canvas.paint(x, y, storm.pick(1 - away * 0.6f, x, y), stepped(ramped(1, 0.2f, away), 4, x, y));
    });
    canvas.halo(0x9050d0, 6, 0.55f);
    everyPixel(canvas, [&](int x, int y, float px, float py) { // nothing ends at the frame's sides, nor below
        Pixel pixel = canvas.at(x, y);
        const float inside = std::min({px, 49 - px, 197 - py});
        pixel.alpha = static_cast<std::uint8_t>(static_cast<float>(pixel.alpha) * ramped(0, 5, inside));
        canvas.put(x, y, pixel);
    });
}

// Light, for the game darkens and reddens it: bands of wine above, rose over the horizon.
constexpr Ramp rosySky{0x5c2458, 0x7c3068, 0xa03c70, 0xc85078, 0xe87488, 0xfca09c, 0xffd0c4};

}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    paintBands(sheet, stormStripeBack0, 4, 0.3f);
    paintBands(sheet, stormStripeBack1, 11, 0.3f);
    paintBands(sheet, stormStripeBack2, 17, 0.25f);
    paintBands(sheet, stormStripeFront0, 23, 0.54f);
    paintBands(sheet, stormStripeFront1, 31, 0.58f);
    sheet.paintEach(seaLine, paintSeaLine);
    sheet.paint(seaSurface, paintSeaSurface);
    sheet.paint(frontWave, paintFrontWave);
    sheet.paint(redSky, [](Canvas& canvas) {
        canvas.rows([](int y) {
            const float down = static_cast<float>(y) / 70;
            return rosySky.blend(std::pow(down, 1.3f) + noise(static_cast<float>(y) / 5, 3, 5) * 0.16f - 0.05f);
        });
    });
    sheet.paintEach(stormLightning, paintBolt);
    sheet.save(folder, "planet_c.png");
}
