#pragma once

// The first section of the Fire world: six ranges of mountains rise from below and pass under a sky of lightning.

#include "ScrollingStripe.h"
#include "StageSection.h"

class Fire_CommonBackground;

class FireA_Mountains : public StageSection {
public:
    explicit FireA_Mountains(Fire_CommonBackground& background);

    void initEnemies() override;
    void deactivate() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { setUp, rising, running, leaving };

    Fire_CommonBackground& background;
    std::shared_ptr<SpriteBatch> mountains, enemies;
    std::vector<std::shared_ptr<ScrollingStripe>> ranges; // the farthest first

    void prepareBackground();
    void flash(bool lightning);
};
