#pragma once

// The view falls through endless galleries in which the ship is slow.

#include "EmptySection.h"

class PlanetE_ElectricGalleries : public EmptySection {
public:
    PlanetE_ElectricGalleries();
};
