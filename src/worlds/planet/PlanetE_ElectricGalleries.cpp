#include "PlanetE_ElectricGalleries.h"

PlanetE_ElectricGalleries::PlanetE_ElectricGalleries() = default;
