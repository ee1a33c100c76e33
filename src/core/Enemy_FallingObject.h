#pragma once

// Things that drop straight through the play field while they spin, and kill the ship they hit: rocks that nothing can
// stop, and debris that can be shot to pieces. Nobody scores with them. A section arms one for each fall with `config`
// or, when only place and time change, with its reset.

#include "Enemy.h"
#include "Leg.h"

class Enemy_FallingObject : public Enemy {
public:
    using Enemy::Enemy;

    void spawn() override;

protected:
    void setLook(Rect frame, float scale, Spin direction, float secondsPerTurn);
    void prepareFall(float x, float extraHeight, float seconds); // from just above the screen, or higher

    void tickActive(float dt) override;
    void playDeath() override;

private:
    Action fall;
    ActionRun falling;
    float turnSpeed = 0; // degrees per second
};

class Enemy_FallingRock : public Enemy_FallingObject {
public:
    using Enemy_FallingObject::Enemy_FallingObject;

    void config(float x, float scale, Spin direction);
    void resetFallingRock(float x, float halfDuration);
    hitstyle isHit(int) override { return hitstyle::ineffective; }
};

class Enemy_FallingDebris : public Enemy_FallingObject {
public:
    using Enemy_FallingObject::Enemy_FallingObject;

    void config(float x, float scale, int shape, Spin direction); // shapes 1 to 4, nothing to see with any other
    void resetFallingDebris(float x, float halfDuration);
};
