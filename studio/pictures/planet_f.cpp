// The Planet's core: what burns in there, and what is left of its shell.

#include "Painter.h"
#include "Planet.h"
#include "sheet_planet_f.h"

using namespace sheets::planet_f;
using namespace planet;

namespace {
// The game cuts it into slices that slide from side to side, so everything stands upright: columns of burning metal
// that rise out of a white-hot ground into the dark, and tongues between them. Its sides are dark and plain, for they
// are mostly out of sight.
void paintInterior(Canvas& canvas) {
    float high = static_cast<float>(canvas.height());
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x), py = static_cast<float>(y), up = 1 - py / high;
            float sway = clouds(px / 40, py / 70, 2, 2) * 1.5f, lick = clouds(px / 6 + sway * 3, py / 34, 3, 7) - 0.5f;
            float column = ridges(px / 27 + sway, py / 240, 3, 6), deep = clouds(px / 60, py / 90, 2, 12) - 0.5f;
            float side = softly(4, 66, std::min(px, 255 - px));
            float light = column * column * 0.5f + lick * 0.42f + deep * 0.3f - 0.02f - up * 0.06f;
            canvas.put(x, y, pixelOf(wineSky.pick(mix(0.06f, light, side), x, y, 0.5f)));
        }
}

// Debris is dark, with one edge that the fire lights: it drifts behind the guardian.
constexpr Ramp slag{0x0c0414, 0x1a0820, 0x30102c, 0x541c3a, 0x8c3444, 0xd06858, 0xffc0a0};
Material burnt(float width, float height, int seed) {
    Material metal = painter::riveted(slag, width, height, seed, 0.8f);
    metal.shine = 0.3f;
    return metal;
}
void paintDebris(Canvas& canvas, int which) {
    Model piece;
    if (which == 0) { // a curved plate of the shell, its lit edge to the left
        piece.add(without(ellipsoid({14, 0, 0}, {44, 39, 26}), ellipsoid({27, 4, 0}, {42, 37, 60})), burnt(13, 10, 3));
        for (float y : {-18.0f, 2.0f, 20.0f})
            piece.add(capsule({-12 + std::fabs(y) * 0.25f, y, 4}, {10 + std::fabs(y) * 0.2f, y + 3, 0}, 2.6f, 1.4f),
                      dull(slag));
    } else if (which == 1) { // a piece of a ring, with the stumps of its spokes
        piece.add(ring({24, 0, 0}, {0.3f, 0, 1}, 44, 9), burnt(9, 9, 5));
        piece.add(ring({24, 0, 6}, {0.3f, 0, 1}, 36, 2.6f), glowing(wineSky, 0.7f));
        for (float angle : {150.0f, 185.0f, 215.0f})
            piece.add(cone({24 + std::cos(radians(angle)) * 42, std::sin(radians(angle)) * 42, 2},
                           {24 + std::cos(radians(angle)) * 20, std::sin(radians(angle)) * 22, 0}, 4, 1.5f),
                      dull(slag));
    } else if (which == 2) { // crystals that grew in the heat
        for (Vec3 tip :
             {Vec3{-30, 16, 4}, {-12, 38, 8}, {12, 34, -4}, {30, 12, 6}, {-26, -18, 10}, {4, -38, 4}, {26, -24, -4}})
            piece.add(shard({tip.x * -0.1f, tip.y * -0.1f, 0}, tip, 9 + chance(cellOf(tip.x), 2) * 3, cellOf(tip.y), 0.7f),
                      {.ramp = slag, .shine = 1, .dither = 0.1f});
        piece.add(rough(sphere({0, 0, 0}, 13), 4, 9, 2), painter::stone(slag));
    } else { // a splinter
        piece.add(shard({6, -37, 0}, {-8, 40, 4}, 13, 3, 0.8f), {.ramp = slag, .shine = 0.8f, .dither = 0.2f});
        piece.add(shard({8, -30, 2}, {14, 14, 4}, 6, 5, 0.8f), {.ramp = slag, .shine = 0.8f, .dither = 0.2f});
        piece.add(shard({0, -20, 2}, {-17, 8, 6}, 5, 7, 0.8f), {.ramp = slag, .shine = 0.8f, .dither = 0.2f});
    }
    draw(canvas, piece, {.light = {-0.8f, 0.3f, 0.35f}, .exposure = -0.05f});
    canvas.outline(slag.step(0), 0.9f);
}
}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paint(coreInterior, paintInterior);
    sheet.paintEach(coreDebris, paintDebris);
    sheet.save(folder, "planet_f.png");
}
