#include "parts.h"

#include "FireSky.h"
#include "outline_firering.h"

using namespace sheets::fire_e;

namespace {
const Ramp& rubble() {
    static const Ramp ramp{0x140a1c, 0x2a1630, 0x482840, 0x6e4250, 0x9a6660, 0xc69478, 0xecc8a0};
    return ramp;
}

// One of the four bands of the ring, from fine dust (0) to boulders (3). Both long sides thin out: the bands slide over
// each other. The game turns them a quarter clockwise, so the light comes from the lower left, and stretches them.
void paintBand(Canvas& canvas, int band) {
    static const Ramp dusk{0x1c0c28, 0x341c3a, 0x52304a, 0x745058, 0x987068, 0xbc947c};
    float near = static_cast<float>(band) / 3, flat = 1 / (1 + 0.25f * static_cast<float>(band));
    float width = static_cast<float>(canvas.width()), height = static_cast<float>(canvas.height());
    auto thinned = [&](float y) { return ramped(0, 11, std::min(y, height - y)); };
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x), py = static_cast<float>(y) + 0.5f;
            float lanes = noise(py / 5, 2, 5 + band) * 0.6f + noise(py / 1.9f, 4, 6 + band) * 0.4f;
            float grain = clouds(px / 19, py / 7, 3, 8 + band) - 0.5f;
            float dust = thinned(py) * (0.25f + lanes * 0.85f + grain * 0.8f) * (1 - near * 0.55f);
            canvas.paint(x, y, dusk.pick(0.08f + lanes * 0.7f + grain * 0.5f, x, y, 0.7f),
                         stepped(std::min(dust, 1.0f), 6, x, y));
        }
    constexpr int counts[] = {90, 230, 230, 120};
    constexpr float sizes[] = {0.7f, 1.3f, 2.7f, 5.6f};
    for (int i = 0; i < counts[band]; ++i) { // the large ones lie in front
        float share = static_cast<float>(i) / static_cast<float>(counts[band]);
        float radius = sizes[band] * mix(0.35f, 1.15f, share * share) * chance(i, 1, band, 0.8f, 1.2f);
        float place = (chance(i, 2, band) + chance(i, 3, band)) / 2; // most of them in the middle
        Vec2 at{chance(i, 4, band) * width, mix(radius, height - radius, place)};
        int reach = static_cast<int>(radius) + 2;
        for (int y = static_cast<int>(at.y) - reach; y <= static_cast<int>(at.y) + reach; ++y)
            for (int x = static_cast<int>(at.x) - reach; x <= static_cast<int>(at.x) + reach; ++x) {
                float dx = (static_cast<float>(x) + 0.5f - at.x) / radius,
                      dy = (static_cast<float>(y) + 0.5f - at.y) / (radius * flat);
                float lump = (noise(dx * 1.7f + static_cast<float>(i) * 3, dy * 1.7f + 20, 3) - 0.5f) * 0.7f;
                if (dx * dx + dy * dy + lump <= 1)
                    canvas.paint(x, y, dusk.pick(0.5f + (dy - dx) * 0.34f + lump * 0.35f, x, y, 0.5f));
            }
    }
}

Material boulder(int seed) {
    Material rock = stone(rubble(), 9, seed);
    rock.dither = 0.5f;
    rock.relief = [seed](Vec3 p) {
        float light = (clouds3(p / 7, 3, seed) - 0.5f) * 0.75f;
        for (int i = 0; i < 9; ++i) { // craters
            float x = chance(i, 1, seed, -46, 46), y = chance(i, 2, seed, -30, 30), size = chance(i, 3, seed, 3, 8.5f);
            float away = length(p.x - x, p.y - y) / size;
            if (away < 1)
                light -= 0.2f * (1 - away * away) + 0.06f;
            else if (away < 1.28f)
                light += 0.12f;
        }
        float crack = std::fabs(clouds3(p / 17, 2, seed + 3) - 0.5f);
        return light - (crack < 0.014f ? 0.26f : 0);
    };
    return rock;
}

void drawRock(Canvas& canvas, std::span<const Vec2> outline, float rounding, int seed) {
    Model rock;
    rock.add(plate({outline.begin(), outline.end()}, 0, 17, rounding), boulder(seed));
    draw(canvas, rock, {.light = {-0.08f, 0.12f, 1}, .edge = 0});
}

// Nothing may be missing from a picture that stops the ship.
void fillUp(Canvas& canvas, std::span<const Vec2> outline) {
    std::vector<Vec2> corners;
    for (Vec2 corner : outline)
        corners.push_back({canvas.width() / 2.0f + corner.x, canvas.height() / 2.0f - corner.y});
    Canvas whole(canvas.width(), canvas.height());
    whole.polygon(corners, rubble().step(1));
    whole.stamp(canvas, 0, 0);
    canvas = whole;
}
}

void paintRing(SpriteSheet& sheet) {
    sheet.paintEach(planetRing, paintBand);
    sheet.paint(fireSkyExit, [](Canvas& canvas) {
        canvas.stamp(fireSkyPicture(canvas.width(), canvas.height()), 0, 0);
        // It sinks out of an atmosphere of this colour.
        constexpr Rgb air = 0x540600;
        canvas.recolor(
            [&](Rgb color, int, int y) { return y < 6 ? mix(air, color, static_cast<float>(y) / 6) : color; });
    });
    sheet.paintEach(ringRockSmall, [](Canvas& canvas, int shape) {
        drawRock(canvas, outlines::firering::smallRocks[shape].outer, 12, 14 + shape * 7);
    });
    sheet.paintEach(ringRockBig, [](Canvas& canvas, int shape) {
        const auto outline = outlines::firering::bigRocks[shape].outer;
        drawRock(canvas, outline, 15, 30 + shape * 7);
        fillUp(canvas, outline);
    });
}
