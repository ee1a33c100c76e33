#pragma once

// Storm behind and before the ship, and a red sea that rises from below.

#include "EmptySection.h"

class PlanetC_RedSpot : public EmptySection {
public:
    PlanetC_RedSpot();
};
