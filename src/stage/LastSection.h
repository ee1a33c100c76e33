#pragma once

// Where a world ends, whichever way leads there: its boss comes, and when it has fallen and the stage lets the section
// go, the world sinks away below the ship.

#include "BossFight.h"
#include "StageSection.h"

class LastSection : public StageSection {
public:
    void exit() override;

    bool hasBoss() const { return boss; }
    virtual bool bossIsDying() const { return boss->getState() == entitystates::dying; }
    virtual bool bossIsDead() const { return boss->getState() == entitystates::idle; } // also before it was scheduled

protected:
    // For a fight that is unlike the others, before it begins.
    void setFight(const BossFight::Setting& setting) { fight = BossFight(setting); }
    // Every tick, from the moment at which the boss may come.
    void updateFight(float dt) { fight.tick(*boss, sectionTime, dt); }

    BasicEntity* boss = nullptr; // named by the section when it has made its enemies

private:
    BossFight fight;
};
