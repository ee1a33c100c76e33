#include "parts.h"

using namespace sheets::water_a;

namespace {
constexpr int horizonRow = 56; // of the sky: there the sea begins, unless the ship dives past it

// What stands in front of the sky: the last light, islands on the horizon, the sea below. Shown half as large again,
// and only its left two thirds.
void horizon(Canvas& band) {
    constexpr int horizon = 16, sun = 46;
    auto height = [](float x, float far) { // two trains of waves
        return ridges(x * 2.6f + 90, far * 5 + 40, 2, 5) + ridges(x * 7 + far + 200, far * 15 + 70, 2, 9) * 0.45f;
    };
    for (int y = 0; y < band.height(); ++y)
        for (int x = 0; x < band.width(); ++x) {
            float px = static_cast<float>(x), near = static_cast<float>(y - horizon) + 1.5f;
            if (y < horizon) {
                float away = length(px - sun, near), isle = clouds(px / 22, 3, 3, 6) * 26 - 10;
                isle += clouds(px / 5, near / 4 + 9, 2, 8) * 5;
                Rgb stone = water::storm.blend(0.25f - near / isle * 0.3f + ramped(90, 0, away) * 0.6f);
                if (away < 9 || -near < isle)
                    band.put(x, y, pixelOf(away < 7.5f ? 0xfff8d8 : away < 9 ? 0xffe090 : stone));
                continue;
            }
            float calm = 0.25f + ramped(0, 26, near) * 0.75f, wide = (px - 160) / near, here = height(wide, 60 / near);
            float slope = (here - height(wide, 60 / (near * 1.02f + 1.2f))) * calm; // the sky lights the far sides
            float path = ramped(16 + near * 0.45f, 0, std::fabs(px - sun + slope * near * 0.4f));
            float light = 0.5f - std::sqrt(near) * 0.028f + slope * 0.42f + (here - 0.8f) * 0.2f * calm
                          + (here > 1.22f && near > 14 ? 0.13f : 0) + path * (0.12f + std::max(slope, -0.1f) * 1.3f);
            band.put(x, y, pixelOf(water::sea.pick(light, x, y, 0)));
        }
}

// Night above, the last light over the horizon. Below it a second sky begins, which the ship dives through.
Rgb skyAt(int y) {
    float down = static_cast<float>(y), streak = (clouds(3, down / 2.4f, 2, 4) - 0.5f) * 0.1f;
    if (y < horizonRow)
        return water::dusk.blend(std::pow(down / horizonRow, 1.5f) + streak);
    if (y < highSky.y - seaStrip.y)
        return mix(water::sea.step(2), water::dusk.step(0), ramped(horizonRow, 72, down));
    return mix(water::dusk.blend(ramped(72, 256, down) * 0.375f + streak * 0.5f * ramped(256, 220, down)),
               water::skyMeets, ramped(236, 256, down));
}
}

void paintSea(SpriteSheet& sheet) {
    sheet.paint(seaStrip, [](Canvas& canvas) { canvas.rows(skyAt); });
    sheet.paint(horizonBand, horizon);
}
