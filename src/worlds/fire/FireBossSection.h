#pragma once

// The last section of the Fire world, whichever way leads there: under the open sky the clouds close in and the boss
// comes. When it has fallen and the stage lets the section go, the sky fades and the world sinks away below the ship.

#include "BossFight.h"
#include "FireSection.h"

class FireBossSection : public FireSection {
public:
    FireBossSection(Fire_CommonBackground& background, float fadeSeconds);

    void enter() override;
    void exit() override;

    bool bossIsDying() const { return boss->getState() == entitystates::dying; }
    bool bossIsDead() const { return boss->getState() == entitystates::idle; } // also before it was scheduled

protected:
    // What happens on the way to the fight is up to the section: it calls these when it is time, its own phases count
    // from 0, and this updateSection ends its own.
    void updateSection(float dt) override;
    void showOpenSky();
    void gatherClouds();
    void updateFight() { fight.tick(*boss, sectionTime); }

    std::shared_ptr<SpriteBatch> scenery; // "fire_e.png", behind everything
    BasicEntity* boss = nullptr;          // named by the section when it has made its enemies

private:
    enum LastPhase { fading = 100, sinking };

    std::shared_ptr<Sprite> fadedSky;
    BossFight fight;
    float fade; // seconds

    void sinkAway();
};
