/*
 * Paints a large and a small saucer and the shot of each. The hulls are profiles turned about the
 * upright axis by spun(); domes, lamps and guns are added as separate solids. Relief and markings
 * measure distance in the x-z plane, so ribs, grooves and coloured rims run round that same axis.
 * Both are tilted a little when drawn and then outlined.
 */
#include "parts.h"

using namespace sheets::prestage;

namespace {
// Light from straight above: the game may mirror them.
constexpr Vec3 lightFromAbove{0, 0.8f, 0.6f};

// A shape turned about the upright axis, from (radius, height) pairs.
Shape spun(const std::vector<Vec2>& profile) {
    // The lathe takes (position along x, radius), so each pair is swapped, and the quarter turn
    // then sets the x axis upright. The rim corner (23.5, -0.8) goes in as (-0.8, 23.5).
    std::vector<Vec2> along;
    for (Vec2 corner : profile)
        along.push_back({corner.y, corner.x});
    return posed(lathe(along, 0.4f), turned(90));
}

void largeSaucer(Canvas& canvas) {
    Model model;
    Material hull{.ramp = ramps::steel, .shine = 0.9f, .mirror = 0.45f, .dither = 0.1f};
    hull.relief = [](Vec3 p) { // ribs and a groove
        float out = length(p.x, p.z);
        // The sine crosses zero 16 times in a full circle, which gives 16 ribs.
        return (std::fabs(std::sin(std::atan2(p.x, p.z) * 8)) < 0.2f ? -0.2f : 0)
               + (out > 17 && out < 18.4f ? -0.35f : 0.0f);
    };
    // The colour begins where the groove ends, at 18.4.
    hull.markings = [](Vec3 p) { return length(p.x, p.z) > 18.4f && p.y > -0.4f ? &ramps::teal : nullptr; };
    model.add(spun({{0, -6.5f}, {8, -6}, {11, -3.5f}, {23.5f, -0.8f}, {23.5f, 0.8f}, {13, 4}, {0, 4.5f}}), hull);
    model.add(spun({{0, -9}, {5, -8.5f}, {6.5f, -6}, {0, -6}}), polished(ramps::bronze));
    model.add(ellipsoid({0, 3.6f, 0}, {9, 7.6f, 9}),
              {.ramp = ramps::glass, .shine = 1.4f, .mirror = 0.3f, .dither = 0.1f});
    // Somebody sits in there.
    model.add(ellipsoid({0, 6, 8}, {2.9f, 3.4f, 2.2f}), {.ramp = ramps::slime, .shine = 0.3f, .dither = 0.1f});
    // At this height the dome reaches a depth of about 8.5, the head 10.2 and the eyes 11, so each
    // shows in front of the last.
    model.add(leftAndRight(ellipsoid({1.4f, 6.4f, 10}, {1, 1.3f, 1})), dull(ramps::iron));
    // Seven lamps along the front, up to 72 degrees to either side. Odd ones are red; for negative
    // odd numbers the remainder is -1, which still counts as true.
    for (int lamp = -3; lamp <= 3; ++lamp) {
        float angle = static_cast<float>(lamp) * 0.42f;
        model.add(sphere({std::sin(angle) * 21, -2, std::cos(angle) * 21}, 2),
                  glowing(lamp % 2 ? ramps::red : ramps::yellow));
    }
    draw(canvas, model, {.pose = rolled(12), .light = lightFromAbove});
    canvas.outline(0x0c0c24);
}

void smallSaucer(Canvas& canvas) {
    Model model;
    Material hull{.ramp = ramps::crimson, .shine = 1, .mirror = 0.4f, .dither = 0.1f};
    hull.markings = [](Vec3 p) { return length(p.x, p.z) > 14.5f ? &ramps::steel : nullptr; };
    model.add(spun({{0, -4}, {7, -3.4f}, {19, -0.5f}, {19, 0.5f}, {9, 3}, {0, 3.4f}}), hull);
    model.add(ellipsoid({0, 2.8f, 0}, {6.4f, 4.6f, 6.4f}),
              {.ramp = ramps::iron, .shine = 1.4f, .mirror = 0.5f, .dither = 0});
    model.add(ellipsoid({0, 3.6f, 5}, {4.6f, 1.1f, 2}), glowing(ramps::yellow));                      // one narrow eye
    model.add(leftAndRight(capsule({8, -2, 6}, {16, -4.5f, 4}, 1.3f, 0.5f)), polished(ramps::steel)); // guns
    draw(canvas, model, {.pose = rolled(8), .light = lightFromAbove});
    canvas.outline(0x14061c);
}
}

void paintSaucers(SpriteSheet& sheet) {
    sheet.paint(saucerLarge, largeSaucer);
    sheet.paint(saucerSmall, smallSaucer);
    sheet.paint(saucerLargeShot, [](Canvas& c) { enemyShot(c, {7.5f, 7.5f}, 7.5f); });
    sheet.paint(saucerSmallShot, [](Canvas& c) { enemyBeam(c, {0, 2.5f}, {15, 2.5f}, 5, shots::orange); });
}
