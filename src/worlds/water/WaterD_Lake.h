#pragma once

// The lake behind the jungle. It rises when that has slid away, and WaterBoss comes up from its ground.

#include "EmptySection.h"

class WaterC_Jungle;

class WaterD_Lake : public EmptyLastSection {
public:
    explicit WaterD_Lake(const WaterC_Jungle& jungle);

private:
    const WaterC_Jungle& jungle; // lies over the lake until it has slid away
};
