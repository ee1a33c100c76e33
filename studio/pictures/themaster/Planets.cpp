// The worlds that he plays ball with, and those that his black hole swallows.

#include "parts.h"

void paintPlanets(SpriteSheet& sheet) {
    using namespace sheets::themaster;
    constexpr World thrown[] = {World::fire, World::ice, World::water, World::wasteland};
    sheet.paintEach(thrownPlanet, [&](Canvas& canvas, int frame) { paintMoon(canvas, thrown[frame], false, 40); });
    constexpr World sucked[] = {World::fire, World::ice, World::water, World::wasteland, World::metropolis};
    sheet.paintEach(suckedPlanet, [&](Canvas& canvas, int frame) {
        if (frame < 5)
            paintMoon(canvas, sucked[frame], false, 20);
        else
            paintMoon(canvas, World::metropolis, true, 20); // a dead moon
    });
}
