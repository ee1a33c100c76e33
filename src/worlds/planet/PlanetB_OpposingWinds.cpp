#include "PlanetB_OpposingWinds.h"

PlanetB_OpposingWinds::PlanetB_OpposingWinds(PlanetSky& sky) : sky(sky) {}
