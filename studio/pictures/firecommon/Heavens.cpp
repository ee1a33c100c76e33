#include "parts.h"

#include "FireSky.h"
#include "Worlds.h"

using namespace sheets::firecommon;

namespace {
// The great neighbour, half sunk in the haze; `size` 1 is half of what is seen on the screen.
void paintPlanet(Canvas& canvas, float size) {
    paintWorld(canvas, World::planet, Vec2{150, 97} * size, 86 * size, false, 12);
    canvas.recolor([](Rgb color, int, int) { return mix(color, 0x3c1838, 0.52f); }); // lost in the haze
}

// Heat bends the light: every row is pushed aside a little, in waves that rise.
void shimmer(Canvas& canvas, int step) {
    const Canvas still = canvas;
    for (int y = 0; y < canvas.height(); ++y) {
        float wave = std::sin((static_cast<float>(y) / 23 + static_cast<float>(step) / 4) * 2 * pi)
                     + 0.5f * std::sin((static_cast<float>(y) / 13 + static_cast<float>(step) / 4) * 2 * pi);
        for (int x = 0; x < canvas.width(); ++x)
            canvas.put(x, y, still.at(x - static_cast<int>(std::lround(wave * 1.2f)), y));
    }
}
}

void paintHeavens(SpriteSheet& sheet) {
    sheet.paint(fireSky, [](Canvas& c) { c.stamp(fireSkyPicture(c.width(), c.height()), 0, 0); });
    sheet.paint(firePlanet, [](Canvas& c) { paintPlanet(c, 1); });
    sheet.paintEach(firePlanetHeat, [](Canvas& c, int step) {
        paintPlanet(c, 2 / 3.0f);
        shimmer(c, step);
    });
    // Worlds that have been freed are burnt out, here as on the map.
    auto moon = [&](std::span<const Rect> frames, World world, float spin) {
        sheet.paintEach(frames, [&](Canvas& c, int beaten) { paintMoon(c, world, beaten == 1, spin); });
    };
    moon(moonIce, World::ice, 20);
    moon(moonMetropolis, World::metropolis, 0);
    moon(moonWastelandA, World::wasteland, 10);
    moon(moonWastelandB, World::wasteland, 150);
    moon(moonWater, World::water, 40);
    static const Ramp embers{0x2c1430, 0x4c1e38, 0x7a2e3a, 0xac4636, 0xd86c38, 0xf4a058};
    sheet.paintEach(fireCloud, [](Canvas& c, int shape) { cloud(c, embers, 31 + shape * 7, 0.8f); });
}
