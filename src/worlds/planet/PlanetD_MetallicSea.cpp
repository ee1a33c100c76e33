#include "PlanetD_MetallicSea.h"

PlanetD_MetallicSea::PlanetD_MetallicSea() {
    temperature = -0.2f;
}
