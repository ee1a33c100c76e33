#pragma once

// The train, which runs through all of the Metropolis world: far away over the stormy city, beside the ship in the
// tunnel, around it for those who go inside, and at last as MetropolisBoss. The stage makes it before the sections and
// ticks it after them; they tell it what to do. It is never entered like a section, but has waves of its own.

#include "StageSection.h"

class Metropolis_Train : public StageSection {
public:
    Metropolis_Train();
};
