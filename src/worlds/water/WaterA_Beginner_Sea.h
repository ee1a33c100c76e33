#pragma once

// The beginners' way begins over the open sea.

#include "EmptySection.h"

class WaterA_Beginner_Sea : public EmptySection {
public:
    WaterA_Beginner_Sea();

    static float getEnterDuration();
};
