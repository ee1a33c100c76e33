// The worlds that he plays ball with, and those that his black hole swallows.

#include "parts.h"

namespace {

// A grey moon: plains of old lava between bright craters, the near wall of each dark and the far one light.
Land moon(Vec3 p) {
    static const Ramp dust{0x14121f, 0x34324a, 0x5c5a74, 0x8a889c, 0xb8b6c0, 0xe2dfe0, 0xffffff};
    for (int i = 0; i < 34; ++i) {
        Vec3 crater = normalized({chance(i, 1, 4, -1, 1), chance(i, 2, 4, -1, 1), chance(i, 3, 4, -1, 1)});
        float size = 0.07f + chance(i, 4, 4) * chance(i, 5, 4) * 0.34f, from = length(p - crater) / size;
        if (from < 1)
            return {&dust, from > 0.76f ? 0.86f : 0.36f + dot(p - crater, {0.5f, -0.7f, 0}) / size * 0.3f};
    }
    float plain = clouds3(p * 1.9f, 3, 21);
    return {&dust, (plain > 0.52f ? 0.44f : 0.62f) + (clouds3(p * 6, 2, 5) - 0.5f) * 0.3f};
}

// The game turns them, and those that fall into the hole begin at six times their size.
void paintBall(Canvas& canvas, float spin, Rgb air, const std::function<Land(Vec3)>& land) {
    float middle = static_cast<float>(canvas.width()) / 2;
    globe(canvas, {{middle, middle}, middle - 0.2f, air, spin, normalized({-0.16f, 0.2f, 0.9f}), 0.12f}, land);
}

}

void paintPlanets(SpriteSheet& sheet) {
    using namespace sheets::themaster;
    constexpr World worlds[] = {World::fire, World::ice, World::water, World::wasteland, World::metropolis};
    constexpr std::uint32_t air[] = {0xffc060, 0xffffff, 0xa0f0ff, 0xffe8b0, 0x90b8ff};
    auto paintWorldOf = [&](Canvas& canvas, int frame, float spin) {
        paintBall(canvas, spin, air[frame], [&](Vec3 place) { return landOf(worlds[frame], place); });
    };
    sheet.paintEach(thrownPlanet, [&](Canvas& canvas, int frame) { paintWorldOf(canvas, frame, 40); });
    sheet.paintEach(suckedPlanet, [&](Canvas& canvas, int frame) {
        if (frame < 5)
            paintWorldOf(canvas, frame, 20);
        else
            paintBall(canvas, 290, 0xe2dfe0, moon);
    });
}
