#include "parts.h"

#include "FireSky.h"
#include "Worlds.h"

using namespace sheets::firecommon;

namespace {
// The great neighbour, half sunk in the haze; `size` 1 is half of what is seen on the screen.
constexpr Vec2 planetAt{150, 97};
constexpr float planetRadius = 86;
void paintPlanet(Canvas& canvas, float size) {
    paintWorld(canvas, World::planet, planetAt * size, planetRadius * size, false, 12);
    canvas.recolor([](Rgb color, int, int) { return mix(color, 0x3c1838, 0.52f); }); // lost in the haze
}

// Heat bends the light: every row is pushed aside a little, in waves that rise. The planet's rim stays round.
void shimmer(Canvas& canvas, float size, int step) {
    const Canvas still = canvas;
    for (int y = 0; y < canvas.height(); ++y) {
        float wave = std::sin((static_cast<float>(y) / 23 + static_cast<float>(step) / 4) * 2 * pi)
                     + 0.5f * std::sin((static_cast<float>(y) / 13 + static_cast<float>(step) / 4) * 2 * pi);
        for (int x = 0; x < canvas.width(); ++x) {
            float fromRim = planetRadius * size
                            - length(static_cast<float>(x) + 0.5f - planetAt.x * size,
                                     static_cast<float>(y) + 0.5f - planetAt.y * size);
            canvas.put(x, y, still.at(x - static_cast<int>(std::lround(wave * 1.6f * ramped(2, 16, fromRim))), y));
        }
    }
}
}

void paintHeavens(SpriteSheet& sheet) {
    sheet.paint(fireSky, [](Canvas& c) { c.stamp(fireSkyPicture(c.width(), c.height()), 0, 0); });
    sheet.paint(firePlanet, [](Canvas& c) { paintPlanet(c, 1); });
    sheet.paintEach(firePlanetHeat, [](Canvas& c, int step) {
        constexpr float size = 2 / 3.0f;
        paintPlanet(c, size);
        shimmer(c, size, step);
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
