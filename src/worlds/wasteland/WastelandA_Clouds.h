#pragma once

// Toxic clouds. They rise around the ship, a storm gathers in the sky, and at last they lift off what lies below them.

#include "ScrollingStripe.h"
#include "StageSection.h"

class WastelandA_Clouds : public StageSection {
public:
    WastelandA_Clouds();

    void initEnemies() override;
    void exit() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { rising, floating, lifting };

    std::shared_ptr<SpriteBatch> heaven, clouds, missiles, enemies;
    std::shared_ptr<Sprite> calmSky, stormySky, farthestClouds, bigCloud;
    std::vector<std::shared_ptr<Sprite>> discs;          // moons and planets
    std::vector<std::shared_ptr<ScrollingStripe>> bands; // of clouds, the farthest first
    ActionRun crossing;                                  // of the big cloud
    Timer covering{*this, [this](float) { coverHeaven(); }};

    void gatherStorm();
    void sendBigCloud();
    void coverHeaven();
};
