#pragma once

// The beginners' river through the jungle.

#include "EmptySection.h"

class WaterB_Beginner_Jungle : public EmptySection {
public:
    WaterB_Beginner_Jungle();
};
