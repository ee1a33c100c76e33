// The worlds that he plays ball with, and those that his black hole swallows.

#include "parts.h"

namespace {

// The game turns them, and those that fall into the hole begin at six times their size.
void paintBall(Canvas& canvas, World world, bool dead, float spin, Rgb air) {
    float middle = static_cast<float>(canvas.width()) / 2;
    globe(canvas, {{middle, middle}, middle - 0.2f, air, spin, normalized({-0.16f, 0.2f, 0.9f}), 0.12f},
          [=](Vec3 place) { return dead ? beatenLand(world, place) : landOf(world, place); });
}

}

void paintPlanets(SpriteSheet& sheet) {
    using namespace sheets::themaster;
    constexpr World worlds[] = {World::fire, World::ice, World::water, World::wasteland, World::metropolis};
    constexpr std::uint32_t air[] = {0xffc060, 0xffffff, 0xa0f0ff, 0xffe8b0, 0x90b8ff};
    sheet.paintEach(thrownPlanet,
                    [&](Canvas& canvas, int frame) { paintBall(canvas, worlds[frame], false, 40, air[frame]); });
    sheet.paintEach(suckedPlanet, [&](Canvas& canvas, int frame) {
        bool dead = frame == 5; // a moon that was a world once
        int world = dead ? 4 : frame;
        paintBall(canvas, worlds[world], dead, dead ? 170 : 20, air[world]);
    });
}
