#pragma once

// High over the lights of a city, until the view sinks into clouds full of lightning.

#include "StageSection.h"

class MetropolisA_NightSky : public StageSection {
public:
    MetropolisA_NightSky();

    void initEnemies() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { rising, cruising, darkening, descending, leaving };
    using Pieces = std::vector<std::shared_ptr<Sprite>>;

    void lightSky();
    void descend();
    void flash();

    std::shared_ptr<SpriteBatch> scenery, enemies;
    Pieces stars, planets, edges, flashes;
    float thunderLeft = 0; // of the last one
};
