#pragma once

// Planets and moons: a ball with a landscape, lit from the upper left, its night side lost in the dark of the ramps.

#include "Canvas.h"

// What lies at a point of the ball (x right, y up, z towards the viewer; all within -1 to 1).
struct Ground {
    const Ramp* ramp = nullptr;
    float light = 0;    // brighter (+) or darker (-)
    bool glows = false; // lava and city lights: shines at night too, with `light` as its place in the ramp
};

struct Globe {
    Vec2 at;
    float radius = 20;
    Vec3 light{-0.62f, 0.4f, 0.68f};
    const Ramp* air = nullptr; // a bright seam on the lit side
    float dither = 0.9f;
};
void globe(Canvas& canvas, const Globe& look, const std::function<Ground(Vec3 place)>& ground);
