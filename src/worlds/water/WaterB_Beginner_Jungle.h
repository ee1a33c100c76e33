#pragma once

// The beginners' river through the jungle, shorter and without a danger in its cave.

#include "WaterJungle.h"

class WaterB_Beginner_Jungle : public WaterJungle {
public:
    WaterB_Beginner_Jungle();

    void initEnemies() override;
    void enter() override;
};
