/*
 * Paints cratered rocks in three colourings and three sizes. The frame number of a sheet entry is
 * the kind and picks the colours, so an entry may hold no more frames than there are ramps; the
 * size is fixed by each call. Both feed one seed, which shapes the lump, its craters and its
 * mottling.
 */
#include "parts.h"

using namespace sheets::prestage;

namespace {
const Ramp rocks[] = {{0x1c1420, 0x40302c, 0x6c5440, 0x98805c, 0xc4ac84, 0xe8d8b0, 0xfff8e0},
                      {0x10142c, 0x28345c, 0x485c84, 0x7088a8, 0xa0b8cc, 0xd0e0e8, 0xffffff},
                      {0x200c1c, 0x501c24, 0x88342c, 0xb85c40, 0xdc8c60, 0xf4bc90, 0xffe8cc}};

// A lump with craters, lit from the front because it spins.
void asteroid(Canvas& canvas, int kind, int size) {
    float radius = static_cast<float>(canvas.width()) / 2 - 1.5f;
    // Kinds and sizes from 0 to 2 give nine different seeds, from 2 to 28, so no two rocks share
    // their craters.
    int seed = kind * 10 + size * 3 + 2;
    struct Crater {
        Vec3 at;
        float radius;
    };
    std::vector<Crater> craters;
    // Large rocks get 10 craters, medium ones 8, small ones 6. Depth is at least 0.15 before
    // scaling, which keeps them on the side we see.
    for (int i = 0; i < 10 - size * 2; ++i) {
        Vec3 way = normalized({chance(i, 1, seed, -1, 1), chance(i, 2, seed, -1, 1), chance(i, 3, seed, 0.15f, 1)});
        craters.push_back({way * (radius * 0.94f), radius * chance(i, 4, seed, 0.12f, 0.34f)});
    }
    Shape body = ellipsoid({0, 0, 0}, {radius * 0.95f, radius * 0.86f, radius * 0.8f});
    body = posed(rough(body, radius * 0.13f, radius * 0.62f, seed), turned(static_cast<float>(seed) * 40));
    Material rock{.ramp = rocks[kind], .shine = 0.12f, .dither = 0.5f};
    // The first crater that holds the point decides and ends the search; rims passed before it add
    // up.
    rock.relief = [=](Vec3 p) {
        float tone = (clouds3(p * (4.2f / radius), 3, seed) - 0.5f) * 0.55f - 0.04f;
        for (const Crater& crater : craters) {
            float from = length(p - crater.at) / crater.radius;
            if (from < 1) // its floor lies in shadow, its far wall catches some light
                return tone * 0.6f - 0.24f + (crater.at.y - p.y) / crater.radius * 0.2f;
            if (from < 1.28f)
                tone += 0.16f;
        }
        return tone;
    };
    Model model;
    model.add(body, rock);
    draw(canvas, model, {.light = {-0.12f, 0.2f, 1.0f}, .edge = 0.14f, .shadows = false});
}
}

void paintAsteroids(SpriteSheet& sheet) {
    sheet.paintEach(asteroidLarge, [](Canvas& c, int kind) { asteroid(c, kind, 0); });
    sheet.paintEach(asteroidMedium, [](Canvas& c, int kind) { asteroid(c, kind, 1); });
    sheet.paintEach(asteroidSmall, [](Canvas& c, int kind) { asteroid(c, kind, 2); });
}
