#pragma once

// The master of the Water world: a giant jellyfish on the lake. When it has lost most of its life it splits into two;
// when they have lost the rest, they become one again, which swells, turns over and sinks. Until then it is dying.

#include "Enemy.h"
#include "WaterBoss_MainJellyfish.h"
#include "WaterBoss_SubJellyfish.h"

class WaterBoss : public Enemy {
public:
    WaterBoss(SpriteBatch& batch, int z);

    void spawn() override;
    void tick(float dt) override;

    // For the jellyfish, which share it.
    float lifeShare() const { return float(health) / float(maximumHealth); }
    void loseLife(int power);

protected:
    void tickActive(float dt) override;

private:
    void tickDeath(float dt);

    std::shared_ptr<Sprite> behind, inFront; // layers around it
    WaterBoss_MainJellyfish jellyfish;
    WaterBoss_SubJellyfish pair;
    bool hasSplit = false;
};
