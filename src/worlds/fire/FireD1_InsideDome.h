#pragma once

// Inside the glass dome, over a floor of glowing plates: a crack runs across the wall at the back until it shatters,
// two walls of fire sweep over the floor and burn it, debris flies at the viewer, and at last dome and lava ocean sink
// away below the ship.

#include "ByDifficulty.h"
#include "DomeBackWall.h"
#include "ExplosionFragments.h"
#include "ScrollingStripe.h"
#include "StageSection.h"
#include "TileMap.h"

class FireC1_LavaOcean;
class Fire_CommonBackground;

class FireD1_InsideDome : public StageSection {
public:
    // The ocean is seen behind the dome's floor and goes with it.
    FireD1_InsideDome(Fire_CommonBackground& background, FireC1_LavaOcean& ocean);

    void initEnemies() override;

protected:
    void checkForEnemyReset() override;
    void updateSection(float dt) override;

private:
    // What happens in the dome, one thing after the other: after so many seconds `then`, and `meanwhile` until then.
    struct Step {
        ByDifficulty<float> seconds;
        void (FireD1_InsideDome::*then)();
        void (FireD1_InsideDome::*meanwhile)() = nullptr;
    };
    static const Step course[];

    Fire_CommonBackground& background;
    FireC1_LavaOcean& ocean;
    std::shared_ptr<SpriteBatch> scenery, front, enemies;
    std::unique_ptr<DomeBackWall> wall;
    std::shared_ptr<ScrollingStripe> rim;
    std::vector<std::shared_ptr<ScrollingStripe>> floor; // row by row, the farthest first, and the rim
    std::shared_ptr<TileMap> leftFire, rightFire;
    std::unique_ptr<ExplosionFragments> fragments;
    int nextFragment = 0;

    void layFloor();
    void begin();
    void riseIntoView();
    void standStill();
    void crackWall();
    void showMoon();
    void shatterWall();
    void sendFire();
    void fireSweeps();
    void burnFloor();
    void fireLeaves();
    void clearSky();
    void sinkAway();
    void showFlames();
};
