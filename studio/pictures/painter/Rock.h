#pragma once

// Rock that fills a given outline: caves, cliffs, floors. `inside` is the distance to the rock's surface in pixels,
// positive within the rock. The surface is lit where it faces up or left; the texture repeats every `period` pixels in
// both directions, so that tiles cut from it repeat too. (offsetX, offsetY) is where the canvas lies in the whole cave.

#include "Canvas.h"
#include "Outline.h"

namespace painter {
struct Rock {
    const Ramp* ramp = &ramps::lavaRock;
    int period = 256;
    float lump = 24;         // size of a boulder; should divide the period
    float rim = 10;          // how deep the light reaches from the surface
    float depthShade = 0.3f; // how much darker it is far inside
    float ragged = 3;        // how far the surface may bulge beyond the outline: never less rock than the outline says
    int seed = 0;
    const Ramp* veins = nullptr;     // glowing joints here and there
    const Ramp* fireBelow = nullptr; // what faces down is lit in these colours
    int offsetX = 0, offsetY = 0;
};
void rock(Canvas& canvas, const Rock& look, const std::function<float(float x, float y)>& inside);

// Distance into a set of closed outlines (positive inside), for `rock`. Points are in pixels, y down.
std::function<float(float x, float y)> insideOf(std::vector<std::vector<Vec2>> outlines);
// Such an outline from a wall that stops the ship, closed by way of `beyond`; both are given in tiles of 32 px.
std::vector<Vec2> rockOutline(std::span<const outlines::Corner> wall, std::initializer_list<Vec2> beyond = {});
}
using painter::Rock, painter::insideOf, painter::rockOutline;
