#pragma once

// A corridor under the ice whose ceiling and floor kill, until walls with holes follow, out of which ice shoots. Then
// the view rises into a cave of ice.

#include "IceCave.h"

class IceC2_CryoBase : public IceCave {
public:
    IceC2_CryoBase();

    void initEnemies() override;

protected:
    void checkForEnemyReset() override;
    void updateSection(float dt) override;

private:
    enum Phase { entering, betweenWalls, wallsGo, caveComes, inCave, exitInSight, leaving };

    std::vector<std::shared_ptr<ScrollingStripe>> layers; // of the corridor, from the top to the bottom
    std::vector<std::shared_ptr<ScrollingStripe>> lake;   // at the bottom of the cave
    std::shared_ptr<Sprite> glow;                         // of the way out

    void bringHoles(int side); // 0 at the ceiling, 1 at the floor
    void buildCave();
    void leaveCave();
};
