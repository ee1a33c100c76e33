#pragma once

// The open sea at dusk. A battleship five screens long passes over the ship, turns and passes under it, until its
// engines are shot; it falls, and the road forks: straight down to the sea, or onward through the clouds.

#include "EmptySection.h"

class WaterA_Battleship : public EmptySection {
public:
    enum Path { overTheSea = 1, throughTheClouds = 2 };

    WaterA_Battleship();

    static float getEnterDuration();
};
