#include "parts.h"

#include "Worlds.h"

using namespace sheets::space;

namespace {
// The whole way round in 80 columns and half of it once more, for a window that slides over it.
void map(Canvas& canvas, World world) {
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float around = static_cast<float>(x % 80) / 80 * 2 * pi;
            float up = std::clamp((19.5f - static_cast<float>(y)) / 19, -1.0f, 1.0f), out = std::sqrt(1 - up * up);
            Land spot = landOf(world, {std::sin(around) * out, up, std::cos(around) * out});
            canvas.paint(x, y, spot.ramp->pick(spot.tone + 0.1f, x, y, 0.4f));
        }
}
}

void paintGlobes(SpriteSheet& sheet) {
    sheet.paint(worldPlanet, [](Canvas& canvas) {
        Vec2 middle{49, 36};
        planetRing(canvas, middle, 37, 49.5f, false);
        paintWorld(canvas, World::planet, middle, 32);
        planetRing(canvas, middle, 37, 49.5f, true);
    });
    struct Moon {
        World world;
        Rect fresh, beaten;
    };
    for (const Moon& moon : {Moon{World::fire, worldFire, worldFireDone},
                             {World::ice, worldIce, worldIceDone},
                             {World::water, worldWater, worldWaterDone},
                             {World::wasteland, worldWasteland, worldWastelandDone},
                             {World::metropolis, worldMetropolis, worldMetropolisDone}})
        for (bool beaten : {false, true})
            sheet.paint(beaten ? moon.beaten : moon.fresh,
                        [&](Canvas& canvas) { paintMoon(canvas, moon.world, beaten); });
    constexpr Rect maps[] = {globeStripPlanet, globeStripFire,      globeStripIce,
                             globeStripWater,  globeStripWasteland, globeStripMetropolis};
    for (World world : allWorlds)
        sheet.paint(maps[static_cast<int>(world)], [&](Canvas& canvas) { map(canvas, world); });
}
