#include "parts.h"

using namespace sheets::water_b1b2;

namespace {
// One row of swells, which stands before the rows behind it and slides faster than they do: thin lines at the horizon,
// broad backs in front. The light comes from behind, so that crests are lit and what faces the viewer lies in shade.
// Where the water mirrors the sky it has gaps, and the game shows the sky's colours and the sun's path in them.
void paintStripe(Canvas& canvas, int row) {
    static const Ramp waves{0x081a30, 0x0c2439, 0x113146, 0x173f53, 0x1f5062, 0x2c6670, 0x44847f, 0x74a898};
    const float wide = static_cast<float>(canvas.width()), high = static_cast<float>(canvas.height());
    const float near = static_cast<float>(row) / static_cast<float>(std::size(seaStripe) - 1);
    const float reach = std::ceil(high / 3); // of the crests
    const int swells = static_cast<int>(std::lround(36 * std::pow(4 / 36.0f, near)));
    const int ripples = static_cast<int>(std::lround(44 * std::pow(9 / 44.0f, near)));
    const float flat = 0.62f - near * 0.3f; // the light on water that is neither crest nor face
    const float haze = ramped(4, 0, static_cast<float>(row)) * 0.5f;
    for (int x = 0; x < canvas.width(); ++x) {
        const float along = (static_cast<float>(x) + 0.5f) / wide;
        const float swell = softly(0.3f, 0.7f, clouds(along * static_cast<float>(swells), 3, 2, row * 7 + 2, swells));
        const float crest = row == 0 ? reach : std::floor(reach * (1 - swell) + 0.5f);
        for (int y = static_cast<int>(crest); y < canvas.height(); ++y) {
            const float down = static_cast<float>(y) - crest, deep = down / high;
            const float wave = clouds(along * static_cast<float>(ripples) + deep * 0.6f,
                                      static_cast<float>(y) / (0.7f + near * 2.8f), 2, row * 5 + 11, ripples);
            const float face = swell * ramped(0.55f, 0.1f, deep); // steep, and in its own shade
            float light = flat - face * (0.26f + near * 0.1f) + (wave - 0.5f) * 0.55f;
            if (row > 0 && swell > 0.45f && down < 1 + near * 5 * (swell - 0.3f)) // the light shines through it
                light = down < 0.6f + near * swell ? 0.46f + swell * 0.46f : flat + 0.14f;
            const bool mirrors = row > 0 && wave > 0.54f + face * 0.14f + near * 0.1f;
            if (!mirrors)
                canvas.put(x, y, pixelOf(mix(waves.pick(light, x, y, 0), 0x86a694, haze)));
        }
    }
}

// What the sun lays on the water, from the horizon towards the viewer: ever wider, redder and fainter.
void paintSunPath(Canvas& canvas) {
    static const Ramp gold{0x8a6a50, 0xc08c58, 0xe4b468, 0xf8d888, 0xfff2c0};
    constexpr int glare = 2; // before the first row of waves
    const float middle = static_cast<float>(canvas.width()) / 2, high = static_cast<float>(canvas.height());
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float down = static_cast<float>(y) / high, half = y < glare ? 13 : 15 + down * 42;
            const float off = std::fabs(static_cast<float>(x) + 0.5f - middle) / half;
            const float shine = ramped(1, 0.6f, off) * ramped(1, 0.35f, down);
            if (off < 1)
                canvas.put(x, y, pixelOf(gold.pick(1 - down * 0.9f - off * 0.3f, x, y, 0), stepped(shine, 3, x, y)));
        }
}

// The last light over the horizon, with islands and the sun in it. Mist lies at their feet. The moons sink into it.
void paintHaze(Canvas& canvas) {
    constexpr int sun = 68;
    int high = canvas.height();
    for (int y = 0; y < high; ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x) + 0.5f, up = static_cast<float>(high - y) - 0.5f;
            float isle = clouds(px / 38 + 4, 3, 4, 12) * 54 - 19 + (clouds(px / 5, up / 5 + 9, 2, 8) - 0.5f) * 5;
            float away = length(px - sun, up);
            Rgb air = eveningAt(1 - up / static_cast<float>(high));
            Rgb stone = water::storm.blend(0.2f + up / std::max(isle, 1.0f) * 0.12f + ramped(160, 0, away) * 0.6f);
            if (away < 15)
                canvas.put(x, y, pixelOf(away < 13 ? 0xfff8d8 : 0xffe090));
            else if (up < isle)
                canvas.put(x, y, pixelOf(mix(stone, air, stepped(ramped(13, 0, up) * 0.8f, 6, x, y))));
            else
                canvas.put(x, y, pixelOf(air, ramped(68, 8, up) * 0.85f));
        }
}
}

void paintSea(SpriteSheet& sheet) {
    sheet.paintEach(seaStripe, paintStripe);
    sheet.paint(sunPath, paintSunPath);
    sheet.paint(hazeBand, paintHaze);
}
