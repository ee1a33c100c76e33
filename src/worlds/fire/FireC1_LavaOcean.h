#pragma once

// Low over the lava ocean, which throws burning rocks into the air. At its far shore a glass dome comes to meet the
// ship, which has to crack the glass and boost through. The ocean lies on behind the dome's glass until the ship has
// left that too.

#include "Enemy_FragmentingRock.h"
#include "FrontDome.h"
#include "GlassShards.h"
#include "LavaSea.h"
#include "StageSection.h"

class Fire_CommonBackground;

class FireC1_LavaOcean : public StageSection {
public:
    explicit FireC1_LavaOcean(Fire_CommonBackground& background);

    void initEnemies() override;
    void enter() override;

    // For whoever sees it from inside the dome.
    void setSeaVisibleLines(int number) { sea->setVisibleLines(number); }
    void cloudsFadeOut(); // the sky clears, and the coast sinks behind the horizon
    void sinkAway(float seconds);

protected:
    void updateSection(float dt) override;

private:
    enum Phase { setUp, overTheSea, domeInSight, domePassing, domePassed, behindTheDome };

    Fire_CommonBackground& background;
    std::shared_ptr<LavaSea> sea;
    std::shared_ptr<SpriteBatch> hazards, enemies;
    std::shared_ptr<SpriteBatch> shardBatch; // in the foreground while the dome passes
    std::unique_ptr<GlassShards> shards;
    FrontDome* dome = nullptr;
    bool burst = false, clearing = false;
    float clearingTime = 0;

    void prepareBackground();
    void burstDome();
    void clearSky(float dt);
};
