#pragma once

// An icicle hidden in the rock of the giant volcano. Some time after its root has come into view it bursts out, and
// then it stands in the way until it has left the screen. Nothing can destroy it.

#include "Enemy.h"

class Enemy_StaticIceSpike : public Enemy {
public:
    Enemy_StaticIceSpike(SpriteBatch& batch, int z);

    void config(float angle, float delay); // degrees, counter-clockwise from the right, and seconds

    bool isOnscreen() const override;
    hitstyle isHit(int) override { return hitstyle::ineffective; }

protected:
    void tickActive(float dt) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;

private:
    Vec2 tip() const;

    std::shared_ptr<Sprite> burst; // splinters of the rock
    float delay = 0, clock = 0;    // seconds since it was seen
};
