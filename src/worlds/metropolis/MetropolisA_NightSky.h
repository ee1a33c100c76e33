#pragma once

// High over the lights of a city, until the view sinks into clouds full of lightning.

#include "EmptySection.h"

class MetropolisA_NightSky : public EmptySection {
public:
    MetropolisA_NightSky();

    static float getEnterDuration();
};
