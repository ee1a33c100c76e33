#pragma once

// Clouds, a rain of meteors, and a bomber far behind them.

#include "EmptySection.h"

class WaterB1_MeteorRain : public EmptySection {
public:
    WaterB1_MeteorRain();
};
