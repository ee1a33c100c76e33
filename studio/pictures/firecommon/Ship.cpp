#include "parts.h"

using namespace sheets::firecommon;

namespace {
const Ramp scarlet{0x3a0820, 0x7c1028, 0xc82030, 0xf8483c, 0xff8660, 0xffc8a0, 0xfff4e8};

// A red wasp of a ship, nose left: short wings swept forward, a gun slung under the nose.
Model craft() {
    Material hull{.ramp = scarlet, .shine = 0.9f, .dither = 0.1f};
    hull.relief = [](Vec3 p) { return std::fabs(p.x - 3) < 0.5f || std::fabs(p.x + 12) < 0.4f ? -0.2f : 0.0f; };
    hull.markings = [](Vec3 p) -> const Ramp* {
        return p.y < -2.6f ? &ramps::iron : p.x > 4.5f && p.x < 7 ? &ramps::gold : nullptr;
    };
    Material wing{.ramp = scarlet, .shine = 0.5f, .dither = 0.1f};
    wing.markings = [](Vec3 p) -> const Ramp* {
        float out = std::fabs(p.z);
        return out > 12 ? &ramps::gold : out > 9.6f && out < 10.8f ? &ramps::iron : nullptr;
    };
    Model ship;
    ship.add(lathe({{-23, 0}, {-22, 1.4f}, {-14, 4.2f}, {-3, 6.2f}, {8, 6.4f}, {15, 4.6f}, {16, 0}}), hull);
    ship.melt(3, ellipsoid({2, 4, 0}, {11, 4.4f, 4}), hull);
    ship.add(ellipsoid({-7.5f, 4.2f, 0}, {6.4f, 3, 3.2f}),
             {.ramp = ramps::yellow, .shine = 1.4f, .mirror = 0.4f, .dither = 0});
    ship.add(cone({14, 0, 0}, {19.5f, 0, 0}, 5, 4), smooth(ramps::iron));
    ship.add(ring({17, 0, 0}, {1, 0, 0}, 4.6f, 0.7f), {.ramp = ramps::gold, .dither = 0});
    ship.add(sphere({19.4f, 0, 0}, 3), glowing(ramps::fire));
    // The gun
    ship.add(capsule({-14, -6.6f, 0}, {5, -6, 0}, 2.9f, 3.4f), smooth(ramps::iron));
    ship.add(cylinder({-24, -7.6f, 0}, {-12, -7.2f, 0}, 1.5f), smooth(ramps::steel, 0.9f));
    ship.add(sphere({-24, -7.6f, 0}, 1.2f), glowing(ramps::fire));
    // Wings and fins
    Shape blade = posed(plate({{-13, 16}, {-9, 17}, {11, 4}, {12, 1}, {-4, 1}, {-7, 5}}, 0, 1, 0.8f), rolled(90));
    ship.add(bothSides(posed(blade, rolled(18).then(moved(1, -1.5f, 0)))), wing);
    ship.add(bothSides(posed(plate({{3, 3}, {12, 13}, {18, 14}, {14, 2}}, 0, 0.8f), rolled(22).then(moved(0, 0, 3)))),
             {.ramp = ramps::crimson, .shine = 0.5f, .dither = 0.1f});
    return ship;
}
}

void paintFireShip(SpriteSheet& sheet) {
    sheet.paintEach(fireShip, [](Canvas& canvas, int frame) {
        float climb = static_cast<float>(3 - frame) / 3; // 1 nose steeply up
        draw(canvas, craft(),
             {.pose = rolled(16 - climb * 26).then(turned(-climb * 21)), .exposure = climb > 0 ? climb * 0.08f : 0});
        float back = radians(-climb * 21);
        Vec2 engine{25 + 19.5f * std::cos(back), 20 - 19.5f * std::sin(back)};
        flame(canvas, engine, engine + Vec2{6 * std::cos(back), -6 * std::sin(back)}, 7, ramps::fire,
              static_cast<float>(frame) / 7);
    });
    sheet.paintEach(fireShipTurn, [](Canvas& canvas, int step) {
        constexpr float turns[] = {30, 62, 90};
        draw(canvas, craft(), {.pose = swung(-turns[step]).then(rolled(step == 2 ? 8 : 12))});
    });
    sheet.paintEach(fireShipShot, [](Canvas& canvas, int step) {
        enemyShot(canvas, {0, 4.5f}, {29, 4.5f}, 9, shots::magenta, static_cast<float>(step) / 2);
    });
}
