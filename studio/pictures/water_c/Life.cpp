/*
 * Paints the small living things: a macaw in four positions of its wings, and four kinds of dark
 * plants for the foreground. The bird is built as a solid model for each frame and then placed in
 * the middle of its canvas, while the plants are drawn flat, stroke over stroke, from a root near
 * the lower edge. The number of the picture chooses the wing height or the kind of plant.
 */
#include "parts.h"

using namespace sheets::water_c;

namespace {
// A macaw, flying to the right.
void paintBird(Canvas& canvas, int frame) {
    constexpr float lifts[] = {9, 5, 0, -7};
    Material feathers = smooth(ramps::crimson.tinted(0xff4020, 0.2f), 0.4f);
    auto wing = [&](float z) {
        float up = lifts[frame];
        Material quill = smooth(ramps::crimson.tinted(0xff4020, 0.2f), 0.3f);
        // Captures by value, because the material is used after wing has returned. A null pointer
        // leaves the feathers in their own red.
        quill.markings = [=](Vec3 p) -> const Ramp* {
            // The minimum of 3 avoids dividing by zero when the wing is level. With a lift of 9,
            // yellow starts at 4.5 and blue at 7.2.
            float out = std::fabs(p.y) / std::max(std::fabs(up), 3.0f);
            return p.x < -3 || out > 0.8f ? &ramps::blue : out > 0.5f ? &ramps::yellow : nullptr;
        };
        Model one;
        // With a lift of 0 the outline would shrink to a line, so the level wing is a flat
        // ellipsoid instead.
        if (frame == 2)
            one.add(ellipsoid({-1, 1, z}, {5, 1.6f, 4}), quill);
        else
            one.add(plate({{3, 0}, {-3, 0}, {-7, up * 0.9f}, {-4, up}, {1, up * 0.6f}}, z, 0.8f), quill);
        return one;
    };
    Model bird;
    // The far wing is set a little forward, so it shows beside the near one.
    bird.add(wing(-3), moved(1.6f, 0));
    bird.add(limb({{4, 0.6f, 0}, {0, 0, 0}, {-4, -0.4f, 0}}, 2.4f, 1.6f), feathers);
    bird.add(plate({{-3, 0.6f}, {-9, -0.4f}, {-9, -1.6f}, {-3, -1.4f}}, 0, 0.8f), smooth(ramps::blue));
    bird.add(sphere({5.4f, 1.2f, 0}, 2.2f), feathers);
    bird.add(ellipsoid({5.8f, 1.2f, 2}, {1, 1, 1}), glowing(ramps::white));
    bird.add(cone({7, 1, 0}, {9, -0.6f, 0}, 1.4f, 0.4f), smooth(ramps::bone));
    bird.add(wing(3));
    place(canvas, bird, canvas.middle());
}

// So close that it is nearly black, with a little light on its edges.
void paintPlant(Canvas& canvas, int kind) {
    static const Ramp dark{0x02060c, 0x040c12, 0x071820, 0x0c2a2a, 0x164038, 0x2c5c44};
    float width = static_cast<float>(canvas.width()), foot = 114;
    Vec2 root{width / 2, foot};
    switch (kind) {
    case 0: // reed with its heads
        for (int i = 0; i < 9; ++i) {
            float x = 5 + static_cast<float>(i) * 3.5f, lean = (static_cast<float>(i) - 4) * 2;
            leaf(canvas, dark, {{x, foot}, {x + lean, chance(i, 1, 3, 14, 52)}, 2.6f, 3, 0.5f});
        }
        for (float x : {11.0f, 21.0f, 29.0f}) {
            float top = x == 21 ? 4.0f : 17.0f;
            canvas.line(x, foot, x, top, dark.step(3));
            canvas.rectangle(static_cast<int>(x) - 1, static_cast<int>(top) + 4, 3, 17, dark.step(1));
            canvas.rectangle(static_cast<int>(x) - 1, static_cast<int>(top) + 4, 1, 17, dark.step(4));
        }
        break;
    case 1: // fern
        // Painted from the middle outwards, the outer fronds lying on top. Their tips sink with
        // the square of the side, from about row 5 to row 79.
        for (float side : {0.08f, -0.55f, 0.55f, -1.0f, 1.0f})
            frond(canvas, dark, root, {width / 2 + side * 23, 5 + side * side * 74}, std::fabs(side) * 26, 8,
                  0.36f + std::fabs(side) * 0.14f);
        for (int i = 0; i < 9; ++i) // dead ones at its foot
            leaf(canvas, dark,
                 {root, {width / 2 + (static_cast<float>(i) - 4) * 5.5f, 84 + chance(i, 1, 2) * 12}, 6, 3, 0.25f});
        break;
    case 2: // broad leaves
        for (int i = 0; i < 8; ++i) {
            // Stepping by three visits 0, 3, 6, 1, 4, 7, 2, 5: each place once, but neighbours are
            // not painted one after the other.
            float side = (static_cast<float>((i * 3) % 8) - 3.5f) / 3.5f;
            leaf(canvas, dark,
                 {root + Vec2{side * 5, 0},
                  {width / 2 + side * 26, 30 + std::fabs(side) * 42},
                  15,
                  6,
                  0.3f + chance(i, 1, 4) * 0.2f});
        }
        break;
    default: // bush
        for (int i = 0; i < 34; ++i) {
            // The root makes a dome: a quarter of the way down, half the room is used. The 13
            // leaves space for the radius of 12.
            float down = static_cast<float>(i) / 33, room = (width / 2 - 13) * std::sqrt(down);
            clump(canvas, dark, {width / 2 + chance(i, 1, 6, -1, 1) * room, 56 + down * 54}, 12, 8, 0.46f, i);
        }
    }
}
}

void paintLife(SpriteSheet& sheet) {
    sheet.paintEach(jungleBird, paintBird);
    sheet.paintEach(foregroundPlant, paintPlant);
}
