#pragma once

// What things sound like: metal, glass, stone, fire, a blow and a blast. The effects of all worlds are put together
// from these; another seed is another piece of the same matter.

#include "Sound.h"

// Struck: partials that fit no scale, the higher ones gone sooner.
Sound metal(double pitch, double seconds);
// Splinters of glass or ice that ring as they fall.
Sound shards(int count, double seconds, unsigned seed);
// Stone on stone, or a heavy gate.
Sound grind(double seconds, unsigned seed);
Sound thud(double pitch, double seconds);
// A flame that is blown: `roar` is its pitch, `heat` how bright it burns.
Sound flame(double seconds, double roar, double heat, unsigned seed);
// `edge` is how bright it begins, in Hz.
Sound explosion(double seconds, double edge, unsigned seed);
