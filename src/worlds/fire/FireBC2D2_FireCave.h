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
    explicit FireBC2D2_FireCave(Fire_CommonBackground& background);
    ~FireBC2D2_FireCave() override;

    // What the player chose: 0 not yet, 1 into the open, 2 through the tunnel.
    int getPath() const { return path; }

    void initEnemies() override;
    void enter() override;
    void exit() override;
    void deactivate() override;

protected:
    void updateSection(float dt) override;

private:
    enum Phase { descending, fighting, choosing, climbing, diving, inTunnel, inShaft, left };

    void slide(std::span<const ScrollStep> steps);
    void fight();
    void choosePath();
    Backdrop backdropHere() const;

    std::shared_ptr<Node> front; // the tunnel's rock, which lies in front of the ship
    ActionRun journey;
    int path = 0;

    FireMiniboss* miniboss = nullptr;
    LavaTunnelFlood* flood = nullptr;
    std::vector<LavaTunnelStone*> tunnelStones; // those that the flood reaches
};
