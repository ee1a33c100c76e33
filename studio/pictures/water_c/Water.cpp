/*
 * Paints falling and splashing water and the rainbow over it. Every pixel of a waterfall gets its
 * brightness and opacity from noise that slides down from picture to picture, and the three falls
 * share one painter and differ by seed. Spray and rainbow work by distance instead, from the lower
 * edge and from the middle of a circle.
 */
#include "parts.h"

using namespace sheets::water_c;

namespace {
// The game tints them, which would make plain white violet.
const Ramp thread{0x4ca4c8, 0x70c8e0, 0x94e4f4, 0xb4f8ff, 0xd4ffff};

// Threads that run down; the three pictures loop.
void paintFall(Canvas& canvas, int phase, int seed) {
    constexpr float cell = 13;
    constexpr int cells = 6;
    float width = static_cast<float>(canvas.width()), height = static_cast<float>(canvas.height());
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x) + 0.5f, py = static_cast<float>(y);
            float still = noise(px / 2.3f, 4, seed + 2); // some threads are always there
            // Each phase moves the pattern down by two cells, 26 rows, so after three it has gone
            // through the six cells after which the noise repeats. The 60 keeps the coordinate
            // positive.
            float run = py / cell - static_cast<float>(phase * cells) / 3 + 60 + noise(px * 1.7f, 9, seed) * 3;
            float strand =
                noise(run, px / 1.7f, seed, cells) * 0.6f + noise(run * 2, px / 1.1f, seed + 1, cells * 2) * 0.4f;
            float side = std::min(px, width - px) / std::min(width * 0.3f, 9.0f);
            // The edges fray, and each half reads its own noise so that they do not mirror each
            // other.
            side += (noise(run, px > width / 2 ? 30.0f : 10.0f, seed + 3, cells) - 0.5f) * 0.8f;
            float light = 0.3f + strand * 0.7f + (still - 0.5f) * 0.5f + ramped(10, 0, py) * 0.3f
                          + ramped(height - 40, height, py) * 0.4f;
            float opacity = clamp01(side * 0.8f) * clamp01(0.4f + (light - 0.5f) * 1.3f);
            // Takes off the corners of the first two rows, so the water bends over the sill.
            if (py < 2 && side < 1)
                opacity = 0;
            // Opacity goes in sevenths, rounded up, so that faint threads are not lost.
            canvas.paint(x, y, thread.pick(light, x, y, 0.2f), std::ceil(opacity * 7) / 7);
        }
}

void paintSpray(Canvas& canvas, int phase) {
    float width = static_cast<float>(canvas.width());
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x), py = static_cast<float>(y), up = static_cast<float>(canvas.height()) - py;
            int seed = phase * 5;
            float crest = 9 + clouds(px / 20, 2, 3, seed + 3, 16) * 26
                          + noise(px / 2, 5, seed, static_cast<int>(width / 2)) * 5 - 6;
            float dense = ramped(crest, crest * 0.2f, up), foam = clouds(px / 8, py / 4, 3, seed + 9, 40) - 0.5f;
            float opacity = dense * (0.5f + foam * 1.6f) + ramped(8, 0, up) * 0.6f;
            // The lowest row is solid, so the spray ends in a closed line.
            if (up <= 1)
                opacity = 1;
            if (opacity > 0)
                canvas.paint(x, y,
                             foam > 0.05f    ? 0xffffff
                             : foam > -0.08f ? 0xc4e4e8
                                             : 0x84bcc8,
                             std::min(std::ceil(opacity * 6) / 6, 1.0f));
        }
    for (int i = 0; i < 90; ++i) {
        // The product of two chances is mostly small, which gathers the drops near the bottom and
        // lets few fly high.
        float x = chance(i, phase, 4) * width, y = 37 - chance(i, phase + 4, 4) * chance(i, 2, 5) * 36;
        canvas.disc(x, y, chance(i, 3, phase, 0.5f, 1.3f), 0xffffff, 0.9f);
    }
}

void paintRainbow(Canvas& canvas) {
    constexpr std::uint32_t colors[] = {0x6c3cc8, 0x3c64f0, 0x28b4f0, 0x40dc70, 0xf8f050, 0xffa038, 0xf84848};
    constexpr float radius = 330, band = 5.4f;
    Vec2 middle{338, 300};
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            // Adding 3.5 centres the seven bands on the radius: they lie between 311.1 and 348.9,
            // violet inside and red outside.
            float across =
                (length(static_cast<float>(x) - middle.x, static_cast<float>(y) - middle.y) - radius) / band + 3.5f;
            if (across < 0 || across >= 7)
                continue;
            float soft = ramped(0, 1.2f, std::min(across, 7 - across));
            // Leaves only the left leg of the arc: nothing from column 142 on or from row 279
            // down.
            soft *= ramped(279, 210, static_cast<float>(y)) * ramped(142, 110, static_cast<float>(x))
                    * ramped(0, 24, static_cast<float>(y));
            // The last colour has no next one and is mixed with itself.
            Rgb color = mix(Rgb(colors[cellOf(across)]), Rgb(colors[std::min(cellOf(across) + 1, 6)]),
                            across - std::floor(across));
            canvas.put(x, y, pixelOf(color, soft));
        }
}
}

void paintWater(SpriteSheet& sheet) {
    // A fall uses its seed and the three after it, so seeds ten apart share no noise.
    sheet.paintEach(waterfallBig, [](Canvas& canvas, int phase) { paintFall(canvas, phase, 3); });
    sheet.paintEach(waterfallThin, [](Canvas& canvas, int phase) { paintFall(canvas, phase, 13); });
    sheet.paintEach(waterfallShort, [](Canvas& canvas, int phase) { paintFall(canvas, phase, 23); });
    sheet.paintEach(waterCurtain, paintSpray);
    sheet.paint(rainbow, paintRainbow);
}
