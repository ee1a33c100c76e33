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
// Lightning near by: a torn crack, then it rolls away. `edge` is how bright it strikes, in Hz.
Sound thunder(double seconds, double edge, unsigned seed);
// Electricity that jumps a gap: a torn buzz at that pitch, full of sparks.
Sound arc(const Curve& pitch, double seconds, unsigned seed);
// An iron beam or plate that is struck, with all its weight.
Sound iron(double pitch, double seconds);
// Steam out of a leaking pipe.
Sound steam(double seconds, unsigned seed);
// A bubble that comes up, and a body of water that is struck: the heavier, the deeper and the longer.
Sound bubble(double pitch);
Sound splash(double seconds, double weight, unsigned seed);
