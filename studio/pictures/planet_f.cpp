// The Planet's core: what burns in there, and what is left of its shell.

#include "Painter.h"
#include "Planet.h"
#include "sheet_planet_f.h"

using namespace sheets::planet_f;
using namespace planet;

namespace {
// The game cuts it into slices that slide from side to side, so everything stands upright: rivers of burning metal
// between walls of dark slag, with bright threads in them. Its sides are dark and plain, for they are mostly out of
// sight.
void paintInterior(Canvas& canvas) {
    struct River {
        float middle, wide, heat;
    };
    constexpr River rivers[] = {{40, 5, 0.35f}, {66, 11, 0.54f},  {97, 4, 0.4f},  {128, 15, 0.64f},
                                {158, 4, 0.4f}, {190, 11, 0.56f}, {216, 5, 0.35f}};
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x), py = static_cast<float>(y);
            float sway = (clouds(px / 50, py / 40, 2, 2) - 0.5f) * 20, glow = 0;
            for (const River& river : rivers) {
                float pulse = 0.7f + 0.6f * noise(py / 20, river.middle, 4);
                float away = std::fabs(px + sway - river.middle) / (river.wide * pulse);
                glow = std::max(glow, river.heat * (std::exp(-away * away * 1.4f) * 0.7f + 0.3f / (1 + away * away)));
            }
            float slag = clouds(px / 9, py / 30, 3, 8) - 0.5f, light = 0.15f + glow + slag * 0.22f;
            canvas.put(x, y,
                       pixelOf(wineSky.pick(mix(0.08f, light, softly(4, 50, std::min(px, 255 - px))), x, y, 0.45f)));
        }
}

// Debris: cold gunmetal before the glow, with one edge that the fire lights.
constexpr Ramp slag{0x06040e, 0x0e0a1c, 0x1a142e, 0x2e2240, 0x583050, 0xa84c58, 0xf8a890};
Material burnt(float width, float height, int seed) {
    Material metal = painter::plated(slag, width, height, seed);
    metal.shine = 0.2f;
    return metal;
}
Model girder(Vec3 from, Vec3 to, float thick) { // a torn one, thinner at its end
    return Model().add(cone(from, to, thick, thick * 0.55f), dull(slag));
}
void paintDebris(Canvas& canvas, int which) {
    Model piece;
    if (which == 0) { // a curved plate of the shell with torn ribs, its lit edge to the left
        Shape shellPiece = common(without(ellipsoid({20, 0, 0}, {52, 46, 30}), ellipsoid({34, 0, -4}, {50, 42, 40})),
                                  box({-8, 0, 0}, {25, 38, 60}, 3));
        piece.add(rough(shellPiece, 2, 12, 3), burnt(30, 19, 3));
        for (float y : {-24.0f, -6.0f, 12.0f, 27.0f})
            piece.add(girder({-18 + y * y * 0.012f, y, 2}, {20 - std::fabs(y + 6) * 0.4f, y + 2, -2}, 3.4f));
        piece.add(capsule({2, -30, 0}, {4, 31, 0}, 2.4f, 1.8f), dull(slag));
    } else if (which == 1) { // a piece of a ring that once turned, with the stumps of its spokes
        Shape arc = common(ring({26, 0, 0}, {0.25f, 0, 1}, 46, 10), box({-14, 0, 0}, {26, 37, 60}, 2));
        piece.add(rough(arc, 2, 10, 5), burnt(26, 15, 5));
        piece.add(common(ring({26, 0, 8}, {0.25f, 0, 1}, 46, 2.6f), box({-14, 0, 0}, {26, 32, 60})),
                  glowing(enamel, 0.6f));
        for (float angle : {152.0f, 180.0f, 207.0f}) {
            Vec3 out{std::cos(radians(angle)), std::sin(radians(angle)), 0};
            piece.add(girder(Vec3{26, 0, 0} + out * 42, Vec3{26, 0, 0} + out * (angle == 180 ? 4.0f : 18.0f), 5));
        }
    } else if (which == 2) { // crystals that grew in the heat
        const Material crystal{.ramp = slag, .shine = 1, .dither = 0.1f};
        for (Vec3 tip :
             {Vec3{-30, 16, 4}, {-12, 38, 8}, {12, 34, -4}, {30, 12, 6}, {-26, -18, 10}, {4, -38, 4}, {26, -24, -4}})
            piece.add(shard(tip * -0.1f, tip, 10 + chance(cellOf(tip.x), 2) * 4, cellOf(tip.y), 0.7f), crystal);
        piece.add(rough(sphere({0, 0, 0}, 14), 4, 9, 2), painter::stone(slag));
    } else { // a splinter of the shell, broken at both ends
        const Material metal{.ramp = slag, .shine = 0.8f, .dither = 0.2f};
        piece.add(shard({2, -10, 0}, {-7, 40, 4}, 12, 3, 0.8f), metal)
            .add(shard({2, 6, 0}, {8, -40, 4}, 12, 4, 0.8f), metal);
        piece.add(shard({4, -12, 2}, {17, 20, 4}, 6, 5, 0.8f), metal)
            .add(shard({0, 4, 2}, {-18, -18, 6}, 6, 7, 0.8f), metal);
    }
    draw(canvas, piece, {.light = {-0.85f, 0.35f, 0.2f}});
    canvas.outline(slag.step(0), 0.9f);
}
}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paint(coreInterior, paintInterior);
    sheet.paintEach(coreDebris, paintDebris);
    sheet.save(folder, "planet_f.png");
}
