#include "PlanetA_Clouds.h"

PlanetA_Clouds::PlanetA_Clouds(PlanetSky& sky) : sky(sky) {}

float PlanetA_Clouds::getEnterDuration() {
    return 2;
}
