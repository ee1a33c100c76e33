#pragma once

// Leaves and what grows of them: ferns, bushes, crowns of trees, palms. Lit from the upper left; `light` is the place
// on the ramp, less for what stands in the shade. Distant ones take a ramp that is tinted into the haze.

#include "Canvas.h"

namespace painter {
// One leaf, folded along its middle; it arches between root and tip.
struct Leaf {
    Vec2 root, tip;
    float width = 6, arch = 0, light = 0.5f;
};
void leaf(Canvas& canvas, const Ramp& ramp, const Leaf& leaf);
// A palm's or a fern's: leaflets on both sides of a bent stalk.
void frond(Canvas& canvas, const Ramp& ramp, Vec2 root, Vec2 tip, float arch, float leaflet, float light);
// A bush or the crown of a tree: a ball whose leaves, `size` long, lie over each other like tiles.
void clump(Canvas& canvas, const Ramp& ramp, Vec2 at, float radius, float size, float light, int seed = 0);
void palm(Canvas& canvas, const Ramp& ramp, Vec2 foot, Vec2 top, float size, int seed = 0);
}
using painter::Leaf;
