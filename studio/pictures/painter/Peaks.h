#pragma once

// Mountains drawn peak by peak, as a hand would: each with a ridge that wanders down from its summit, a lit and a dark
// face, and gullies that fan out below. They lie over each other, the tall ones behind, and tile in x.

#include "Canvas.h"

#include <vector>

namespace painter {
struct Peaks {
    const Ramp* rock = &ramps::lavaRock;
    int count = 7;                  // over the width of the canvas
    float highest = 0, lowest = 20; // tops, pixels from the upper edge
    float slope = 0.9f;             // half the width for each pixel of height
    float gullies = 5;              // how finely the faces are folded
    int seed = 0;
    float contrast = 1;
    const Ramp* lava = nullptr; // runs down some of them in streams; these are volcanoes with a glowing crater
    float volcanoes = 0.4f;     // their share
    struct Crater {
        Vec2 at;    // the middle of its mouth
        float half; // of the mouth's width
    };
    std::vector<Crater> craters{}; // volcanoes that must stand just here
    // Mist that gathers below: none down to `mistFrom`, all of it at `mistTo` (pixels from the upper edge).
    Rgb mist = 0x000000;
    float mistFrom = 1e6f, mistTo = 1e6f;
};
void peaks(Canvas& canvas, const Peaks& look);

// Even mist from one colour to another, in steps that a pattern mixes; the first and last rows are pure.
void mistBand(Canvas& canvas, int fromY, int toY, Rgb from, Rgb to);
}
using painter::Peaks;
