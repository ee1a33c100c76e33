#pragma once

// Down through a sky of moons and big clouds, which begin to flash.

#include "EmptySection.h"

class PlanetSky;

class PlanetA_Clouds : public EmptySection {
public:
    explicit PlanetA_Clouds(PlanetSky& sky);

    static float getEnterDuration();

private:
    PlanetSky& sky;
};
