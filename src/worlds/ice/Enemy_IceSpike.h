#pragma once

// A long icicle that shoots along the ceiling or the floor of a cave. It blinks at the right edge as a warning, then
// crosses the screen in one go. Nothing can harm it. Its rows of a wave script tell the lane and how many seconds it
// warns:
//
//     {11, iceSpike1, 0, {}, {lane(1, 3)}},

#include "Enemy.h"

class Enemy_IceSpike : public Enemy {
public:
    // 1 and 2 hang from the ceiling, 3 and 4 stand on the floor; 1 and 3 reach farther in.
    static constexpr Leg lane(int which, float warning) { return stunt(which, {warning}); }

    Enemy_IceSpike(SpriteBatch& batch, int z);

    void insertLeg(const Leg& leg) override;
    void spawn() override;
    hitstyle isHit(int) override { return hitstyle::ineffective; }

protected:
    void tickActive(float dt) override;
    void addEnemyCollisionRect() override;

private:
    float warning = 0; // seconds that are left of it
    float blinkClock = 0;
    ActionRun shot;
};
