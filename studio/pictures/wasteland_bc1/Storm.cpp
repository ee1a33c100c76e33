// The game darkens all of it, what is far away the most, so it is painted light.

#include "parts.h"

using namespace sheets::wasteland_bc1;

namespace {
const Ramp water{0x0c1a1c, 0x162e2c, 0x28483c, 0x42664c, 0x6e8c5c, 0xacb87c, 0xe4dca8, 0xfffcec};

// A row of waves that rears up and sinks: pointed crests, blown to the left, with foam on them. Its lowest 13 rows lie
// behind the next row.
void paintSea(Canvas& canvas, int step) {
    constexpr float wide = 512;
    float phase = static_cast<float>(step) / 6 * 2 * pi, swell = 0.5f - 0.5f * std::cos(phase);
    auto crest = [&](float x) { // 0 to 1
        constexpr struct {
            float waves, weight, shift;
        } parts[] = {{4, 0.55f, 0.1f}, {7, 0.33f, 0.47f}, {19, 0.12f, 0.8f}};
        float sum = 0;
        for (auto part : parts) {
            float place = part.waves * x / wide + part.shift + std::sin(phase) * 0.03f, in = place - std::floor(place);
            float rise = in < 0.3f ? in / 0.3f : (1 - in) / 0.7f; // steep on the left, a long back on the right
            sum += part.weight * rise * rise * (0.5f + 0.5f * rise);
        }
        return sum;
    };
    for (int x = 0; x < canvas.width(); ++x) {
        float px = static_cast<float>(x), high = crest(px), slope = crest(px + 2) - crest(px - 2);
        float top = 12.6f - high * mix(6, 18, swell);
        for (int y = std::max(0, static_cast<int>(top)); y < canvas.height(); ++y) {
            float deep = static_cast<float>(y) - top, bend = deep * slope * 5 * ramped(30, 0, deep);
            float flow = ridges(px / 32 + bend / 12, deep / 6 + 7, 3, 4, 16) - 0.6f; // streaks run up to the crests
            float light = 0.36f - deep * 0.009f + (0.12f - slope * 1.4f) * ramped(22, 2, deep) + flow * 0.7f;
            float cap = (high - 0.28f) * 13 + (noise(px / 4, 3, 8, 128) - 0.4f) * 5;
            if (deep < cap && deep < 7)
                light = 0.98f - deep * 0.06f + flow * 0.4f;
            else if (deep < 1)
                light = 0.6f;
            canvas.paint(x, y, water.pick(light, x, y, 0.5f));
        }
        if (high > 0.5f) // spray
            for (int i = 0; i < 3; ++i)
                if (chance(x, i, step + 5) < (high - 0.4f) * 0.5f)
                    canvas.paint(x - i * 3, static_cast<int>(top) - 1 - i, water.step(6), 0.8f);
    }
}
}

void paintStorm(SpriteSheet& sheet) {
    sheet.paintEach(stormSea, paintSea);
    sheet.paint(stormSky, [](Canvas& canvas) { // long shreds of cloud, and a last light below them
        static const Ramp storm{0x3c5c50, 0x4c6c58, 0x64805c, 0x8c9c60, 0xc0bc6c, 0xf0dc80, 0xfff0a0};
        canvas.rows([](int y) {
            float row = static_cast<float>(y), shreds = clouds(3, row / 8, 3, 6) - 0.5f;
            return storm.blend(std::pow(ramped(110, 292, row), 2.2f) + shreds * 0.5f * ramped(300, 230, row));
        });
    });
}
