#pragma once

// Over erupting mountains to the giant volcano, whose flank the ship climbs.

#include "EmptySection.h"

class IceB1_Cryovolcanoes : public EmptySection {
public:
    IceB1_Cryovolcanoes();
};
