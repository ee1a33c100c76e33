#pragma once

// Things that drop straight through the play field while they spin, and kill the ship they hit: rocks that nothing can
// stop, and debris that can be shot to pieces. Nobody scores with them. A row of a wave script tells the x, and its one
// leg the rest; wherever their layer lies, they begin just above the play field:
//
//     {11, rock1, 0, {350, 0}, {Enemy_FallingRock::fall().counterclockwise()}},

#include "Enemy.h"

class Enemy_FallingObject : public Enemy {
public:
    Enemy_FallingObject(SpriteBatch& batch, int z);

    void spawn() override;

protected:
    void prepareFall(Rect picture, float scale, const Leg& spin, float secondsPerTurn);

    void tickActive(float dt) override;
    void playDeath() override;

private:
    ActionRun falling;
    float turnSpeed = 0; // degrees per second
};

class Enemy_FallingRock : public Enemy_FallingObject {
public:
    static constexpr Leg fall(float scale = 1) { return stunt(0, {scale}); }

    using Enemy_FallingObject::Enemy_FallingObject;

    void insertLeg(const Leg& leg) override;
    hitstyle isHit(int) override { return hitstyle::ineffective; }
};

class Enemy_FallingDebris : public Enemy_FallingObject {
public:
    // Shapes 1 to 4; there is nothing to see with any other.
    static constexpr Leg fall(int shape, float scale = 1) { return stunt(0, {scale, float(shape)}); }

    using Enemy_FallingObject::Enemy_FallingObject;

    void insertLeg(const Leg& leg) override;
};
