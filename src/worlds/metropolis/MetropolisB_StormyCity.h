#pragma once

// The city in a thunderstorm. The train appears far away and comes up beside the ship. Beginners start here.

#include "EmptySection.h"

class Metropolis_Train;

class MetropolisB_StormyCity : public EmptySection {
public:
    explicit MetropolisB_StormyCity(Metropolis_Train& train);

    static float getEnterDuration();

private:
    Metropolis_Train& train;
};
