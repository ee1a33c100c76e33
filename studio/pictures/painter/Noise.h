#pragma once

// Chance that is the same on every run: numbers from a cell's place, and the clouds, ridges, cracks and lumps made of
// them. A period (in cells, 0 = none) makes the pattern repeat in x without a seam: `clouds(x / 16, y / 16, 5, seed,
// width / 16)` tiles a strip that is `width` pixels wide, if 16 divides the width.

#include "Vector.h"

float chance(int x, int y = 0, int seed = 0); // 0 to 1
inline float chance(int x, int y, int seed, float from, float to) {
    return mix(from, to, chance(x, y, seed));
}

float noise(float x, float y, int seed = 0, int period = 0);               // 0 to 1, soft lumps
float clouds(float x, float y, int octaves, int seed = 0, int period = 0); // 0 to 1, mostly about 0.5
float ridges(float x, float y, int octaves, int seed = 0, int period = 0); // 0 to 1, sharp crests near 1
float noise3(Vec3 p, int seed = 0);                                        // for the surface of solids
float clouds3(Vec3 p, int octaves, int seed = 0);

// Stones laid side by side, one a cell: distance to the nearest joint (0 in the joint), and which stone it is.
struct Stone {
    float edge = 0;  // 0 in the joint, about 0.5 in the middle
    float light = 0; // 0 to 1, one value for each stone
    float slope = 0; // -1 lower right, 1 upper left: shades the stone as a lump
};
Stone stones(float x, float y, int seed = 0, int period = 0);
