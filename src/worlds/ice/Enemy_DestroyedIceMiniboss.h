#pragma once

// What is left of IceMiniboss sinks nearly upright through the water, under sparks. For some seconds it still fires:
// from one broken mount five ways at once, from the other at the ship, and then the other way round. Nothing can hurt
// it any more.

#include "Enemy.h"
#include "IceMiniboss_Weapons.h"

class Enemy_DestroyedIceMiniboss : public Enemy {
public:
    Enemy_DestroyedIceMiniboss(SpriteBatch& batch, int z);

    void setEntTarget(BasicEntity* target) override;
    void spawn() override;
    void tick(float dt) override;
    hitstyle isHit(int) override { return hitstyle::ineffective; }

protected:
    void tickActive(float dt) override;
    void addEnemyCollisionRect() override;
    bool isDone() const override { return fiveWays.noShotsOnscreen() && straightShots.noShotsOnscreen(); }

private:
    void updateWeapons(float dt);
    void updateElectricity(float dt);

    std::shared_ptr<Sprite> hull; // hangs on the enemy's own sprite by its lower left corner
    std::array<std::shared_ptr<Sprite>, 2> sparks;
    IceMiniboss_FiveWayShot fiveWays;
    IceMiniboss_StraightShots straightShots;
    ActionRun drifting;
    float weaponClock = 0, sparkClock = 0;
    int spark = 0;
};
