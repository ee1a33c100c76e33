#pragma once

// The hills of all but beginners. When the wall of ice stands over them, IceMiniboss comes; as it sinks, the floor
// melts over open water. There the road forks: down into the water, or onward over the volcanoes.

#include "IceHills.h"

class IceMiniboss;

class IceA_Hills : public IceHills {
public:
    enum Path { intoTheWater = 1, overTheVolcanoes = 2 };

    IceA_Hills();

    void initEnemies() override;

protected:
    void checkForEnemyReset() override;
    void updateSection(float dt) override;

private:
    enum OwnPhase { fighting = atTheWall + 1, floorMelts, choosing, leaving };

    void meltFloor();
    void sink();
    void endHills();

    IceMiniboss* miniboss = nullptr;
    std::vector<std::shared_ptr<ScrollingStripe>> water; // under the floor, the farthest first
    std::array<std::span<const Wave>, 2> pairs;          // of ships that come besides the script
};
