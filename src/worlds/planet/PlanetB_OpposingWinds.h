#pragma once

// Walls of cloud rise and fold, and their wind sweeps along whatever floats.

#include "EmptySection.h"

class PlanetSky;

class PlanetB_OpposingWinds : public EmptySection {
public:
    explicit PlanetB_OpposingWinds(PlanetSky& sky);

private:
    PlanetSky& sky;
};
