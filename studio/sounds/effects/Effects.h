#pragma once

// The sound effects of one world, or those that all worlds share. A family's file defines `effects`; the program that
// is built from it writes each one as NAME.wav.

#include "Matter.h"

struct Effect {
    const char* name;
    double loudness; // dB below full scale, in its loudest tenth of a second
    Sound (*make)();
};

extern const std::vector<Effect> effects;

// What recurs in the families: sounds that tire nobody when they come ten times a second lie far below a blast.
constexpr double rapid = -23, soft = -20, plain = -17, strong = -14, blast = -11;
