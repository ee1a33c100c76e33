#pragma once

// What is picked up in play: the capsule that carries an item, its torn half, and the items themselves.

#include "Letters.h"
#include "Noise.h"
#include "PlayerShip.h"

// The item capsule: two shells that meet along its middle line, nose left, lit from the front so that both look alike.
inline Model itemCapsule(int lamp) {
    static const Ramp& trim = ramps::blue;
    Material shell{.ramp = ramps::hull, .shine = 1, .dither = 0.1f};
    shell.relief = [](Vec3 p) {
        float seam = std::fabs(p.y);
        return seam < 0.8f ? -0.5f : std::fabs(p.x - 3.5f) < 0.5f && seam > 7 ? -0.2f : -0.1f * ramped(6, 14, seam);
    };
    shell.markings = [](Vec3 p) { return p.x > 4 && p.x < 8.5f && std::fabs(p.y) > 7 ? &trim : nullptr; };
    Material metal{.ramp = ramps::steel, .shine = 0.8f, .mirror = 0.2f, .dither = 0.1f};
    Model model;
    model.add(aboveAndBelow(plate({{6, 9}, {13, 16}, {20, 16}, {17, 9}, {17.5f, 3}, {8, 3}}, -3, 2.5f, 2.4f)),
              metal); // fins
    model.add(
        lathe(
            {{-15.5f, 0}, {-15, 3.5f}, {-13, 7.5f}, {-9.5f, 11}, {-4, 13.4f}, {3, 13.6f}, {12, 9}, {15, 3.5f}, {15, 0}},
            1),
        shell);
    model.add(aboveAndBelow(capsule({12, 6, 4}, {18.5f, 6.6f, 3}, 2.4f, 1.8f)), metal); // thrusters
    model.add(aboveAndBelow(sphere({19, 6.6f, 3}, 1.7f)), glowing(ramps::coldFire));
    model.add(ring({-3, 0, 13.6f}, {0, 0, 1}, 6.2f, 1.5f), smooth(ramps::gold, 1, 0));
    model.add(ellipsoid({-3, 0, 13.4f}, {5.2f, 5.2f, 3.4f}), {.ramp = ramps::glass, .shine = 1.4f, .dither = 0.1f});
    for (int i = 0; i < 4; ++i) { // lamps run round the window
        float angle = radians(38 + static_cast<float>(i) * 35);
        model.add(aboveAndBelow(sphere({-3 + 9.6f * std::cos(angle), 9.6f * std::sin(angle), 10.6f}, 1.5f)),
                  i == lamp ? glowing(ramps::yellow) : dull(ramps::iron));
    }
    return model;
}

inline Look itemCapsuleLook() {
    return {.origin = {25, 20}, .light = {-0.55f, 0, 0.8f}, .edge = 0};
}

inline void itemMedal(Canvas& canvas, const Ramp& ramp) {
    Model medal;
    medal.add(cone({0, 0, -2}, {0, 0, 0}, 13, 12.4f), {.ramp = ramp, .shine = 0.2f, .dither = 0.2f});
    medal.add(ring({0, 0, 0}, {0, 0, 1}, 12.6f, 2.1f), {.ramp = ramps::hull, .shine = 1.2f, .dither = 0.1f});
    medal.add(around(sphere({12.6f, 0, 2}, 1.4f), 6, 30), glowing(ramp));
    draw(canvas, medal);
    canvas.halo(ramp.step(4), 2.2f, 0.8f);
}

inline void paintItemCapsule(Canvas& c, int lamp) {
    draw(c, itemCapsule(lamp), itemCapsuleLook());
}

inline void paintItemCapsuleHalf(Canvas& c) {
    draw(c, itemCapsule(-1), itemCapsuleLook());
    for (int x = 0; x < c.width(); ++x) // a torn, glowing rim where the halves were joined
        if (c.solid(x, 19)) {
            c.put(x, 19, pixelOf(chance(x, 1) > 0.4f ? 0x2a2440 : 0xffc060));
            if (chance(x, 2) > 0.5f)
                c.put(x, 18, pixelOf(0x4a4468));
        }
}

inline void paintPowerUp(Canvas& c) {
    itemMedal(c, ramps::red);
    writeMetal(c, 10, 8, "P", {13, 16, 4, 0},
               {.face = &ramps::yellow, .rim = &ramps::yellow, .bevel = 1, .outline = 0x3a0a20, .horizon = 1.1f});
}

inline void paintExtraShip(Canvas& c) {
    itemMedal(c, ramps::green);
    draw(c, playerShipModel(), {.pose = rolled(14).then(sized(0.42f)).then(moved(0, 0, 30)), .exposure = 0.06f});
}
