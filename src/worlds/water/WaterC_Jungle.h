#pragma once

// A river through the jungle. Those who come over the sea reach it through a cave, those who come through the clouds
// straight from the sky. At its end it slides away and uncovers the lake.

#include "EmptySection.h"

class WaterA_Battleship;

class WaterC_Jungle : public EmptySection {
public:
    explicit WaterC_Jungle(const WaterA_Battleship& fork);

private:
    const WaterA_Battleship& fork; // knows the way that was chosen
};
