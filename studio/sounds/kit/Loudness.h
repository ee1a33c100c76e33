#pragma once

// How loud something is to the ear, in dB below full scale: treble counts more and the deepest bass less.

#include "Sound.h"

// The loudest tenth of a second: right for effects, which are mostly shorter than that.
double loudestMoment(const Sound& sound);

// A whole track; its quiet passages do not count.
double loudnessOf(const std::vector<float>& left, const std::vector<float>& right);
