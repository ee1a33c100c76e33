#include "PlanetC_RedSpot.h"

PlanetC_RedSpot::PlanetC_RedSpot() {
    temperature = 0.1f;
}
