#pragma once

// The second form of the Water world's boss: two smaller jellyfish that circle the lake opposite each other. In a fixed
// rhythm they turn electric, are joined by lightning, and rest; only then they can be hurt. They quicken as their life
// runs out, and in the end they come together again.

#include "WaterBoss_Jellyfish.h"

class WaterBoss_SubJellyfish {
public:
    WaterBoss_SubJellyfish(WaterBoss& boss, Sprite& layer);

    void split(); // out of the large one
    void reunite();
    bool haveReunited() const { return act == Act::hidden; }
    void tick(float dt);

private:
    enum class Act { hidden, parting, circling, reuniting };
    enum class Charge { resting, electric, linked };

    int level() const;
    void swimOn();
    void updateCharge(float dt);
    void link();
    void unlink();

    WaterBoss& boss;
    std::array<WaterBoss_Jellyfish, 2> pair; // the first one leads
    std::array<std::shared_ptr<Sprite>, 2> lightning;
    std::array<ActionRun, 2> ways;
    Act act = Act::hidden;
    Charge charge = Charge::resting;
    int waypoint = 0, direction = 1, legs = 0; // the leader's
    float clock = 0, chargeClock = 0, chargeSeconds = 0;
};
