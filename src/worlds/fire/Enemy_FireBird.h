#pragma once

// A great bird that throws pairs of spinning fireballs behind itself, now far apart, now close together.

#include "Enemy_Basic.h"
#include "MultipleShot.h"

class Enemy_FireBird_Shot : public MultipleShot {
public:
    Enemy_FireBird_Shot(SpriteBatch& batch, int z);

    bool fire(Vec2 from, bool toTheLeft);
    void tick(float dt) override;

private:
    bool wideNext = true;
};

class Enemy_FireBird : public Enemy_Basic {
public:
    Enemy_FireBird(SpriteBatch& batch, int z);

    void tick(float dt) override;

protected:
    void tickActive(float dt) override;
    void addEnemyCollisionRect() override;
    bool isDone() const override { return shots.noShotsOnscreen(); }

private:
    Enemy_FireBird_Shot shots;
};
