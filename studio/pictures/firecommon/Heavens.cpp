#include "parts.h"

#include "FireSky.h"
#include "GreatPlanet.h"
#include "Worlds.h"

using namespace sheets::firecommon;

namespace {
constexpr GreatPlanet planet{.at = {300, 194}, .radius = 172, .haze = 0x3c1838, .sunk = 0.52f, .air = 0xffb890};

// Heat bends the light: every row is pushed aside a little, in waves that rise. The planet's rim stays round.
void shimmer(Canvas& canvas, const Canvas& still, int step) {
    for (int y = 0; y < canvas.height(); ++y) {
        const float wave = std::sin((static_cast<float>(y) / 68 + static_cast<float>(step) / 4) * 2 * pi)
                           + 0.5f * std::sin((static_cast<float>(y) / 39 + static_cast<float>(step) / 4) * 2 * pi);
        for (int x = 0; x < canvas.width(); ++x) {
            const float fromRim =
                planet.radius
                - length(static_cast<float>(x) + 0.5f - planet.at.x, static_cast<float>(y) + 0.5f - planet.at.y);
            canvas.put(x, y, still.at(x - static_cast<int>(std::lround(wave * 1.6f * ramped(3, 40, fromRim))), y));
        }
    }
}
}

void paintHeavens(SpriteSheet& sheet) {
    sheet.paint(fireSky, [](Canvas& c) { c.stamp(fireSkyPicture(c.width(), c.height()), 0, 0); });
    Canvas still(480, 280);
    paintGreatPlanet(still, planet);
    sheet.paintEach(firePlanet, [&](Canvas& c, int step) { shimmer(c, still, step); });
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
