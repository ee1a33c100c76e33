#pragma once

// The view sinks below the ice, to shoals, eels, seahorses and what is left of IceMiniboss.

#include "EmptySection.h"

class IceB2_Underwater : public EmptySection {
public:
    IceB2_Underwater();
};
