// The Planet's core: what burns in there, and what is left of its shell.

#include "Painter.h"
#include "Planet.h"
#include "sheet_planet_f.h"

using namespace sheets::planet_f;
using namespace planet;

namespace {
// A shaft through living rock, seen along its length: plates of dark slag, molten metal in their joints, and at its end
// the heart. The game cuts it into slices that slide from side to side, less towards the middle.
void paintInterior(Canvas& canvas) {
    constexpr float around = 15; // plates
    const Vec2 heart = canvas.middle();
    everyPixel(canvas, [&](int x, int y, float px, float py) {
        const Vec2 away{(px + 0.5f - heart.x) * 0.62f, py + 0.5f - heart.y};
        const float far = length(away.x, away.y), depth = std::log(far + 6);
        const float turn = (std::atan2(away.y, away.x) / radians(360) + 0.5f) * around;
        const float along = depth * around / radians(360) * 0.7f;
        const Stone plate = stones(turn, along, 5, static_cast<int>(around));
        const float facing = plate.edge - stones(turn, along - 0.06f, 5, static_cast<int>(around)).edge;
        const float near = softly(14, 120, far);
        const float grain = clouds(turn * 4, along * 4, 3, 9, static_cast<int>(around) * 4) - 0.5f;
        float light = 0.05f + near * (0.08f + 0.1f * plate.light + 0.3f * grain + (facing > 0.03f ? 0.12f : 0));
        const float vein = std::exp(-plate.edge * plate.edge * 190);
        light = mix(light, 0.2f + near * 0.46f, vein);
        const float beat = 1 + (clouds(away.x / 5.6f + 43, away.y / 7 + 20, 2, 4) - 0.5f) * 0.9f; // the heart is uneven
        const float glow = std::exp(-far * far / 460) * 0.8f * beat + 0.28f * std::exp(-far / 30);
        canvas.put(x, y, pixelOf(wineSky.pick(light + glow, x, y, 0)));
    });
}

// Debris: cold and dark before the glow, with one edge that it lights.
constexpr Ramp slag{0x0a0618, 0x100a20, 0x18102c, 0x22163a, 0x302046, 0x4c2850, 0x84324e};
constexpr Rgb litEdge = 0xbc3648;
Material burnt(float width, float height, int seed) {
    Material metal = painter::plated(slag, width, height, seed);
    metal.shine = 0.2f;
    return metal;
}
Model girder(Vec3 from, Vec3 to, float thick) { // a torn one, thinner at its end
    return Model().add(cone(from, to, thick, thick * 0.55f), dull(slag));
}
constexpr int kinds = std::size(coreDebris[0]);
void paintDebris(Canvas& canvas, int which) {
    const float size = static_cast<float>(canvas.height()) / 82;
    const int kind = which % kinds;
    Model piece;
    if (kind == 0) { // a curved plate of the shell with torn ribs
        Shape shellPiece = common(without(ellipsoid({20, 0, 0}, {52, 46, 30}), ellipsoid({34, 0, -4}, {50, 42, 40})),
                                  box({-8, 0, 0}, {25, 38, 60}, 3));
        piece.add(rough(shellPiece, 2, 12, 3), burnt(30, 19, 3));
        for (float y : {-24.0f, -6.0f, 12.0f, 27.0f})
            piece.add(girder({-18 + y * y * 0.012f, y, 2}, {20 - std::fabs(y + 6) * 0.4f, y + 2, -2}, 3.4f));
        piece.add(capsule({2, -30, 0}, {4, 31, 0}, 2.4f, 1.8f), dull(slag));
    } else if (kind == 1) { // a piece of a ring that once turned, with the stumps of its spokes
        Shape arc = common(ring({26, 0, 0}, {0.25f, 0, 1}, 46, 10), box({-14, 0, 0}, {26, 37, 60}, 2));
        piece.add(rough(arc, 2, 10, 5), burnt(26, 15, 5));
        for (float angle : {152.0f, 180.0f, 207.0f}) {
            Vec3 out{std::cos(radians(angle)), std::sin(radians(angle)), 0};
            piece.add(girder(Vec3{26, 0, 0} + out * 42, Vec3{26, 0, 0} + out * (angle == 180 ? 4.0f : 18.0f), 5));
        }
    } else if (kind == 2) { // crystals that grew in the heat, on a ledge that broke off
        const Material crystal{.ramp = slag, .shine = 1, .dither = 0.1f};
        for (Vec3 tip :
             {Vec3{-31, 8, 4}, {-17, 31, 8}, {3, 39, -4}, {16, 17, 8}, {31, 4, 2}, {-9, -37, 4}, {12, -31, 0}})
            piece.add(shard({tip.x * 0.45f, -14, 0}, tip, 8 + chance(cellOf(tip.x), 2) * 4, cellOf(tip.y), 0.6f),
                      crystal);
        piece.add(rough(box({0, -14, 0}, {25, 7, 14}, 2), 4, 9, 2), painter::stone(slag));
    } else { // a splinter of the shell, broken at both ends
        const Material metal{.ramp = slag, .shine = 0.8f, .dither = 0.2f};
        piece.add(shard({2, -10, 0}, {-7, 40, 4}, 12, 3, 0.8f), metal)
            .add(shard({2, 6, 0}, {8, -40, 4}, 12, 4, 0.8f), metal);
        piece.add(shard({4, -12, 2}, {17, 20, 4}, 6, 5, 0.8f), metal)
            .add(shard({0, 4, 2}, {-18, -18, 6}, 6, 7, 0.8f), metal);
    }
    draw(canvas, piece, {.pose = sized(size), .light = {0, 0.9f, 0.4f}});
    // The smaller, the farther away: the glow's haze lies over it.
    const float haze = mix(0.6f, 0.4f, static_cast<float>(which / kinds) / (std::size(coreDebris) - 1));
    canvas.recolor([&](Rgb color, int, int) { return mix(color, wineSky.step(1), haze); });
    for (int x = 0; x < canvas.width(); ++x)
        for (int y = canvas.height() - 1; y >= 0; --y)
            if (canvas.solid(x, y) && !canvas.solid(x, y - 1))
                canvas.put(x, y, pixelOf(mix(litEdge, wineSky.step(1), haze * 0.5f)));
}
}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paint(coreInterior, paintInterior);
    sheet.paintEach({coreDebris[0], sizeof(coreDebris) / sizeof(Rect)}, paintDebris);
    sheet.save(folder, "planet_f.png");
}
