#pragma once

// The cave inside the giant volcano winds down, with cannons and icicles on its rock, to a mouth above the frozen lake.

#include "IceCliffs.h"
#include "IceVolcano.h"
#include "ScrollingTilemap.h"

class IceC1_InsideVolcano : public IceVolcano {
public:
    IceC1_InsideVolcano();

    void initEnemies() override;
    void enter() override;
    void exit() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { windingDown, atTheMouth, outside };

    void showMouth();
    void scrollBackWall();

    std::shared_ptr<ScrollingTilemap> backWall;
    IceCliffs cliffs; // where the rock ends
    std::vector<std::shared_ptr<ScrollingStripe>> lake;
    std::shared_ptr<Sprite> daylight, curtain; // the rim of the mouth, in front of the ship
    float lastY = 0;                           // of the rock
    bool descending = false;
};
