#pragma once

// A city at night as a strip that tiles in x: two rows of stepped towers whose terraces throw light up the walls behind
// them. Far ones are small and low, close ones (towers wider than 20) have windows with walls between them and neon
// signs.

#include "Canvas.h"

namespace painter {
struct Skyline {
    const Ramp* wall = &ramps::cityWall;
    float highest = 0, lowest = 14; // roofs, in rows from the top
    float widest = 14;              // of a tower
    // The streets shine up between the towers, so that the roofs of the next strip stand out from them.
    float mistFrom = 9, mistTo = 22;
    Rgb mist = 0x7c3490;
    Rgb darkMist = 0x1c2456; // what is left of that without lights
    int seed = 0;
    float lights = 1; // 0: the same outline without a lamp
    // Without power, by the moon: a wall in the shadow, one that faces it, its edge, a roof in the shadow, a bright
    // one.
    const Ramp* moonlit = nullptr;
};
void skyline(Canvas& canvas, const Skyline& look);
}
using painter::Skyline;
