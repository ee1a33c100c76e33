#pragma once

// Planets and moons: a ball with a landscape, lit from the upper left, its far side dark.

#include "Canvas.h"

namespace painter {
// One spot of the landscape: its place on a ramp in plain daylight. What shines by itself is as bright at night.
struct Land {
    const Ramp* ramp;
    float tone;
    bool shines = false;
};

struct Globe {
    Vec2 at;
    float radius = 20;
    Rgb air = 0xffffff; // seen on the sunny rim
    float spin = 0;     // about its axis, in degrees
    Vec3 sun{-0.52f, 0.62f, 0.58f};
    float dither = 0.45f; // less for what the game shows much enlarged
};
// `land` is asked for places on a ball of radius 1, y up, z towards the viewer.
void globe(Canvas& canvas, const Globe& look, const std::function<Land(Vec3 place)>& land);
}
using painter::Globe, painter::Land;
