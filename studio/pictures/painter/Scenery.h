#pragma once

// Skies, clouds, mountains, seas and walls. Whatever is painted over the whole width of a canvas tiles with itself in
// x.

#include "Canvas.h"
#include "Noise.h"

namespace painter {
// From the ramp's first colour at the top to its last at the bottom, dithered; `streaks` draws long cloud bands into
// it.
void sky(Canvas& canvas, const Ramp& topToBottom, float streaks = 0, int seed = 0);
void stars(Canvas& canvas, int count, int seed = 0, Rgb tint = 0xffffff);
// The night between the worlds: veils of gas, one about `size` pixels long, and stars.
void deepSpace(Canvas& canvas, float size, int seed = 0);

// A wall of metal plates with bright edges and bolts, `size` high; `light` is its place on the ramp.
void plating(Canvas& canvas, const Ramp& metal, int size, float light);

// Water from the horizon (upper edge) to right below the viewer (lower edge); phase 0 to 1 is one loop of the waves.
// The ramp's last colours are the glints.
void sea(Canvas& canvas, const Ramp& ramp, float phase = 0, int seed = 0);

// A range of mountains that fills the canvas from its crest down. For parallax: farther layers paler, smaller,
// smoother.
struct Range {
    const Ramp* rock = &ramps::lavaRock;
    float crest = 0.1f, foot = 0.7f; // highest peak and lowest pass, as parts of the canvas height from the top
    int peaks = 4;                   // over the width of the canvas
    int seed = 0;
    float contrast = 1;         // less for distant ones
    Rgb haze = 0x000000;        // colour that the lower part sinks into ...
    float hazeStrength = 0;     // ... and how much of it
    const Ramp* snow = nullptr; // on the upper slopes
};
void mountains(Canvas& canvas, const Range& range);

// Billowing clouds from `top` (a part of the height) down to the lower edge.
struct CloudBank {
    const Ramp* ramp = &ramps::smoke;
    float top = 0.3f;
    float size = 32; // of a billow
    int seed = 0;
    bool openBelow = false; // fades out towards the lower edge
    float opacity = 1;
};
void cloudBank(Canvas& canvas, const CloudBank& bank);
void cloud(Canvas& canvas, const Ramp& ramp, int seed = 0, float opacity = 1); // one, with soft edges on all sides

// Dunes, drawn one by one, the farther ones first: a sunny back, and a shade that winds down from the crest. They melt
// into the sand that is there already.
struct Dunes {
    const Ramp* sand = &ramps::sand;
    float from = 0, to = 100;   // rows of their feet
    float small = 8, tall = 20; // they grow on the way
    int count = 20, seed = 0;
    float hazeFrom = 0, hazeTo = 0; // how much of the haze lies over the first and over the last ones
    Rgb haze = 0xffffff;
};
void dunes(Canvas& canvas, const Dunes& look);
}
using painter::Dunes, painter::CloudBank, painter::Range;
