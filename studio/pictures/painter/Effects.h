#pragma once

// Fire and light. All of it is painted from "heat": a number for every point of the canvas (pixels, y down), turned
// into a ramp's colours: ramps::fire, coldFire, plasma, toxic, or one of your own. Give every frame its own `step` or
// `phase`.

#include "Canvas.h"

namespace painter {
// Paints where heat is above 0; the rim is translucent up to `softness`, all above is opaque.
void burn(Canvas& canvas, const Ramp& ramp, const std::function<float(float x, float y)>& heat, float softness = 0.1f);

struct Blast {
    Vec2 at;
    float radius = 20; // of the full fire ball
    float step = 0;    // 0 white flash, 0.3 full fire ball, 0.6 breaking up, 1 last wisps of smoke
    int seed = 0;
    bool fragments = true;
    const Ramp* fire = &ramps::fire;
    const Ramp* smoke = &ramps::smoke;
};
void explosion(Canvas& canvas, const Blast& blast);

void star(Canvas& canvas, Vec2 at, float radius, int rays, const Ramp& ramp, float turn = 0); // flash with pointed rays
void orb(Canvas& canvas, Vec2 at, float radius, const Ramp& ramp, float phase = 0); // ball of energy, with rim light
// A soft translucent light; opacity falls from `strength` to 0 at the radii.
void glow(Canvas& canvas, Vec2 at, float radiusX, float radiusY, Rgb color, float strength = 0.7f);
// A tongue of fire from its root to its tip; phase 0 to 1 is one flicker that loops.
void flame(Canvas& canvas, Vec2 root, Vec2 tip, float width, const Ramp& ramp, float phase = 0, int seed = 0);
// Sets everything solid on fire: tongues stream off it along `wind` (pixels, their greatest length) and lie behind it.
// Phase 0 to 1 loops.
void ablaze(Canvas& canvas, Vec2 wind, const Ramp& ramp, float phase = 0, int seed = 0);
// What flies: a drop with a blunt bright head and a long tail, and a burning ball that drags its flames behind it.
void shot(Canvas& canvas, Vec2 head, Vec2 tail, float width, const Ramp& ramp, float phase = 0);
void fireball(Canvas& canvas, Vec2 middle, Vec2 tail, float radius, const Ramp& ramp, float phase = 0);
void beam(Canvas& canvas, Vec2 from, Vec2 to, float width, const Ramp& ramp, float phase = 0); // straight, white core
// Lightning: `unrest` is how far it strays, `branches` how many twigs it grows. A new seed is a new bolt.
struct Bolt {
    Vec2 from, to;
    float width = 1.4f;
    float unrest = 5;
    int branches = 0;
    int seed = 0;
    const Ramp* ramp = &ramps::coldFire;
};
void lightning(Canvas& canvas, const Bolt& bolt);
// Streaks flying out of a point, between two distances from it; angles counterclockwise from the right.
struct Sparks {
    Vec2 at;
    float near = 2, far = 14;
    int count = 10;
    float fromDegrees = 0, toDegrees = 360;
    float length = 4;
    int seed = 0;
    const Ramp* ramp = &ramps::fire;
};
void sparks(Canvas& canvas, const Sparks& sparks);
// A ball of smoke; it thins out from 0 to 1.
void puff(Canvas& canvas, Vec2 at, float radius, const Ramp& ramp, float thin = 0, int seed = 0);
void shockRing(Canvas& canvas, Vec2 at, float radiusX, float radiusY, float thickness, Rgb color, float opacity = 0.8f);

// What fire does to what is painted already: its light falls on it (`amount` 0 to 1), its soot stays.
void lightUp(Canvas& canvas, Rgb color, const std::function<float(float x, float y)>& amount);
void scorch(Canvas& canvas, int seed = 0);

// A picture breaks into pieces that fly apart: `step` 0 whole, 1 far away and few. Paint it onto the canvas it came
// from.
struct Shatter {
    float step = 0.5f;
    float pieceSize = 7;
    float reach = 16; // how far the pieces have come at the end
    int seed = 0;
};
void shatter(Canvas& canvas, const Canvas& picture, const Shatter& how);
}
using painter::Blast, painter::Bolt, painter::Shatter, painter::Sparks;
