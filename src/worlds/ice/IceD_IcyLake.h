#pragma once

// A frozen lake under the aurora, where all ways of the Ice world meet and IceBoss waits.

#include "EmptySection.h"

class IceD_IcyLake : public EmptyLastSection {
public:
    IceD_IcyLake();
};
