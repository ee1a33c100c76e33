#pragma once

// Storm behind and before the ship, and a red sea that rises from below. At the end a wave rolls over the view and
// takes all of it away.

#include "PlanetC_OneCloudLayer.h"
#include "StageSection.h"

class Enemy_Floater;

class PlanetC_RedSpot : public StageSection {
public:
    PlanetC_RedSpot();

    void initEnemies() override;
    void enter() override;
    void exit() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { gathering, storm, fading, leaving };

    void addSea();
    void updateClouds(float dt);
    void flashBolts(float dt);
    void blow();

    std::shared_ptr<SpriteBatch> scenery, enemies, currents, front;
    std::shared_ptr<Sprite> sky, backBolt, frontBolt, sea;
    std::shared_ptr<ScrollingStripe> lastWave;
    std::vector<PlanetC_OneCloudLayer> backClouds, frontClouds;
    std::vector<Enemy_Floater*> floaters;
    bool seaRises = false;
    float gustClock = 0; // until the next gust
    float boltClock = 0; // since the last bolt
};
