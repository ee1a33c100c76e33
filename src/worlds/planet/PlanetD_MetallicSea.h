#pragma once

// A cave that winds through a frozen sea of metal. Level ground carries the ship, slopes kill.

#include "EmptySection.h"

class PlanetD_MetallicSea : public EmptySection {
public:
    PlanetD_MetallicSea();
};
