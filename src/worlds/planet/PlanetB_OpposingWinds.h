#pragma once

// Walls of cloud rise and fold, and their wind sweeps along whatever floats: the first one to the left, the next one to
// the right.

#include "StageSection.h"

class Enemy_Floater;
class PlanetB_OpposingWinds_CloudGroup;
class PlanetSky;

class PlanetB_OpposingWinds : public StageSection {
public:
    explicit PlanetB_OpposingWinds(PlanetSky& sky);
    ~PlanetB_OpposingWinds() override;

    void initEnemies() override;
    void enter() override;
    void deactivate() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { storm, calming, gone };

    void updateWalls(float dt);
    void updateLightning(float dt);
    void blow();

    PlanetSky& sky;
    std::shared_ptr<SpriteBatch> scenery, enemies, currents;
    std::unique_ptr<PlanetB_OpposingWinds_CloudGroup> toTheLeft, toTheRight;
    std::vector<Enemy_Floater*> floaters;
    float lightningClock = 0;
};
