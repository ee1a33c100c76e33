#include "parts.h"

using namespace sheets::water_b1b2;

namespace {
// One row of waves, which the game stacks, the nearer ones darker, some upside down: flat crests that catch the light,
// long troughs, and no line at either edge.
void paintStripe(Canvas& canvas, int pattern) {
    static const Ramp waves{0x0a2038, 0x10344c, 0x174a60, 0x226272, 0x3a807e, 0x68a898, 0xb4dcba, 0xfff4d0};
    constexpr int across = 10;
    float wide = static_cast<float>(canvas.width());
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float along = static_cast<float>(x) / wide, down = static_cast<float>(y);
            float swell = ridges(along * across, down / 5 + 3, 2, 3 + pattern * 5, across);
            float below = ridges(along * across, (down + 1.6f) / 5 + 3, 2, 3 + pattern * 5, across);
            float ripple = ridges(along * across * 5, down / 2.6f, 1, 8 + pattern, across * 5);
            float light = 0.4f + (swell - below) * 0.62f + (swell - 0.6f) * 0.24f + (ripple - 0.6f) * 0.3f;
            if (swell > 0.88f && ripple > 0.66f)
                light += 0.2f;
            canvas.put(x, y, pixelOf(waves.pick(light, x, y, 0.05f)));
        }
}

// The last light over the horizon, with islands and the sun in it. The moons sink into it.
void paintHaze(Canvas& canvas) {
    constexpr int sun = 34;
    int high = canvas.height();
    for (int y = 0; y < high; ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x), up = static_cast<float>(high - y) - 0.5f;
            float isle = clouds(px / 19 + 4, 3, 3, 12) * 23 - 9 + clouds(px / 4, up / 4 + 9, 2, 8) * 4;
            float away = length(px - sun, up);
            Rgb stone = water::storm.blend(0.2f + up / std::max(isle, 1.0f) * 0.3f + ramped(80, 0, away) * 0.6f);
            if (away < 7.5f)
                canvas.put(x, y, pixelOf(away < 6.4f ? 0xfff8d8 : 0xffe090));
            else if (up < isle)
                canvas.put(x, y, pixelOf(stone));
            else
                canvas.put(x, y, pixelOf(eveningAt(1 - up / static_cast<float>(high)), ramped(34, 4, up) * 0.85f));
        }
}
}

void paintSea(SpriteSheet& sheet) {
    sheet.paintEach(seaStripe, paintStripe);
    sheet.paint(hazeBand, paintHaze);
}
