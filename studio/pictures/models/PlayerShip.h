#pragma once

// The player's fighter: a white needle with swept wings, a cyan canopy and one large engine. Nose right, 54 long.

#include "Model.h"

// From above, nose right: an outline of (x, how far out), laid flat at height y.
inline Shape flatWing(const std::vector<Vec2>& outline, float y, float halfThickness) {
    return posed(plate(outline, 0, halfThickness, halfThickness), rolled(90).then(moved(0, y)));
}

inline Model idlingFlame() {
    Model flame;
    flame.add(capsule({-30.5f, 0.4f, 0}, {-25, 0.4f, 0}, 0.5f, 2.6f), glowing(ramps::coldFire));
    return flame;
}

inline Model playerShipModel(bool idling = true) {
    static const Ramp &blue = ramps::blue, &red = ramps::red, &dark = ramps::iron;
    Material hull{.ramp = ramps::hull, .shine = 0.8f, .dither = 0.1f};
    hull.relief = [](Vec3 p) { return std::fabs(p.x + 10.5f) < 0.5f && p.y < 4.5f ? -0.22f : 0.0f; }; // a plate joint
    hull.markings = [](Vec3 p) -> const Ramp* {
        if (p.x > 21)
            return &red; // nose cap
        float stripe = p.y - (p.x - 19) * 0.03f;
        if (p.x > -9.5f && p.x < 19.5f && stripe < 0.4f && stripe > -1.3f)
            return &blue;                                                                      // along the flank
        return p.y < -3.2f && std::fabs(p.z) < 2.2f && p.x > -12 && p.x < 6 ? &blue : nullptr; // belly
    };
    Material wing{.ramp = ramps::hull, .shine = 0.4f, .dither = 0.1f};
    wing.markings = [](Vec3 p) -> const Ramp* {
        float out = std::fabs(p.z);
        return out > 11.3f && out < 13.8f ? &blue : p.x < -16 && out > 5 && out < 14 ? &dark : nullptr;
    };
    Material fin{.ramp = ramps::hull, .shine = 0.4f, .dither = 0.1f};
    fin.relief = [](Vec3) { return 0.14f; };
    fin.markings = [](Vec3 p) -> const Ramp* { return p.y > 7.2f ? &red : nullptr; };

    Model ship;
    ship.add(lathe({{-21, 0}, {-21, 3.2f}, {-16, 4.6f}, {-4, 4.8f}, {8, 3.8f}, {18, 2.1f}, {26, 0.6f}, {26.5f, 0}}),
             hull);
    ship.melt(3, ellipsoid({-7, 2.6f, 0}, {12, 4.6f, 3.6f}), hull);
    // Air intakes on both sides, and the engine that they feed
    ship.add(bothSides(capsule({-18, -2.4f, 5}, {0, -2.4f, 4.8f}, 2.7f, 2.3f)), smooth(ramps::steel, 0.8f));
    ship.add(bothSides(sphere({1.6f, -2.4f, 4.9f}, 1.7f)), dull(dark));
    ship.add(cone({-24.5f, 0.4f, 0}, {-19, 0.4f, 0}, 4.1f, 5),
             {.ramp = ramps::iron, .shine = 0.9f, .mirror = 0.3f, .dither = 0.1f});
    ship.add(ring({-22, 0.4f, 0}, {1, 0, 0}, 4.6f, 0.6f), {.ramp = ramps::gold, .dither = 0});
    ship.add(cone({-25.4f, 0.4f, 0}, {-23, 0.4f, 0}, 3, 3), glowing(ramps::fire));
    if (idling)
        ship.add(idlingFlame());
    // Canopy in a dark frame
    ship.add(ellipsoid({4.6f, 3.4f, 0}, {8.6f, 2.7f, 2.9f}), {.ramp = ramps::hull, .shine = 0.2f, .dither = 0});
    ship.add(ellipsoid({5.4f, 4, 0}, {7.2f, 2.8f, 2.6f}),
             {.ramp = ramps::glass, .shine = 1.3f, .mirror = 0.3f, .dither = 0});
    // Wings, guns at their tips, the fin
    ship.add(bothSides(flatWing({{-18, 2}, {7, 2}, {-8, 14.5f}, {-17, 16}, {-20, 14}}, -1.4f, 0.8f)), wing);
    ship.add(bothSides(capsule({-20, -1.4f, 15.4f}, {-3, -1.4f, 15.4f}, 1.4f, 0.9f)),
             {.ramp = red, .shine = 0.8f, .dither = 0});
    ship.add(plate({{-7, 4}, {-17, 11.4f}, {-24, 12.4f}, {-20, 3}}, 0, 0.8f), fin);
    return ship;
}

// As it flies: seen a little from above. Bank -5 is the end of a climb, 0 level flight, 5 the end of a dive.
inline Look bankedShip(int bank) {
    float tilt = static_cast<float>(bank) / 5;
    return {.pose = rolled(10 + tilt * 44).then(turned(-tilt * 7)), .exposure = tilt < 0 ? -tilt * 0.13f : 0};
}

// The ship as the game shows it: a dark rim keeps the white hull apart from snow and clouds.
inline void paintPlayerShip(Canvas& canvas, int bank) {
    Canvas hull(canvas.width(), canvas.height());
    draw(hull, playerShipModel(false), bankedShip(bank));
    hull.outline(0x1c1c4c, 0.85f);
    draw(canvas, idlingFlame(), bankedShip(bank));
    canvas.stamp(hull, 0, 0);
}
