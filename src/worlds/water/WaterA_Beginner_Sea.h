#pragma once

// The beginners' way begins over the open sea.

#include "WaterSea.h"

class WaterA_Beginner_Sea : public WaterSea {
public:
    WaterA_Beginner_Sea();

    void initEnemies() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { arriving, overTheSea, leaving };
};
