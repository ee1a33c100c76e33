#pragma once

// The fire cave: it winds down to a hall where FireMiniboss waits, and forks behind it. One way climbs into the open,
// the other one dives into a tunnel of rising lava and leaves it through a steep shaft.

#include "FireCave.h"
#include "ScrollSteps.h"

class FireMiniboss;
class LavaTunnelFlood;
class LavaTunnelStone;

class FireBC2D2_FireCave : public FireCave {
public:
    enum Path { intoTheOpen = 1, throughTheTunnel = 2 };

    FireBC2D2_FireCave();

    void initEnemies() override;
    void enter() override;
    void deactivate() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { descending, fighting, choosing, climbing, diving, inTunnel, inShaft, left };

    void slide(std::span<const ScrollStep> steps);
    void fight();
    void takePath();
    Backdrop backdropHere() const;

    std::shared_ptr<Node> front; // the tunnel's rock, which lies in front of the ship
    ActionRun journey;

    FireMiniboss* miniboss = nullptr;
    LavaTunnelFlood* flood = nullptr;
    std::vector<LavaTunnelStone*> tunnelStones; // those that the flood reaches
};
