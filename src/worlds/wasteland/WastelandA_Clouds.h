#pragma once

// Toxic clouds, which rise around the ship and at last lift off what lies below them.

#include "EmptySection.h"

class WastelandA_Clouds : public EmptySection {
public:
    WastelandA_Clouds();

    static float getEnterDuration();
};
