#pragma once

// A storm at sea, over ruins, until a mountain top slides in. There the road forks: down into the mountain, or
// onward to the pyramids. The ship may slide along the mountain's ground, and tanks drive there.

#include "CaveWalls.h"
#include "ScrollingStripe.h"
#include "StageSection.h"

#include <array>

class TileMap;

class WastelandB_Storm : public StageSection {
public:
    enum Path { intoTheMountain = 1, toThePyramids = 2 };

    WastelandB_Storm();

    void initEnemies() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { atSea, overTheMountain, choosing, entering, leaving };

    struct Sea {
        std::shared_ptr<ScrollingStripe> band;
        float clock = 0;
        int step = 0;
    };
    struct Ruin {
        std::shared_ptr<Sprite> sprite;
        ActionRun drift;
    };

    std::shared_ptr<SpriteBatch> scenery, machines, enemies;
    std::shared_ptr<Sprite> stormySky, clearSky;
    std::array<Sea, 4> seas;   // the farthest first
    std::array<Ruin, 3> ruins; // each between two of them
    std::shared_ptr<TileMap> mountain, mountainInFront;
    CaveWalls walls;
    float lightningClock = 0, rustClock = 0, explosionClock = 0;
    int nextRuin = 0, rust = 0;

    void rain();
    void flash(float dt);
    void swell(float dt);
    void driftRuins();
    void hideSea();
    void calmDown();
    void sinkMountain();
    void enterMountain();
    void shelterShip();
    void crumble(float dt);
    void rustGround();
};
