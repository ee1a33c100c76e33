#pragma once

// A nozzle in the rock of the metallic sea. Its sparks leave it in the direction in which it points, hover for a moment
// and then dart at the ship. They can be shot down; the nozzle can't.

#include "Enemy.h"
#include "StraightShot.h"

class Enemy_SparkThrower_Spark : public StraightShotUnit {
public:
    explicit Enemy_SparkThrower_Spark(std::shared_ptr<Sprite> ownSprite);

    void leave(Vec2 nozzle); // in its direction
    bool hasHovered() const;
    void dart(Vec2 target);

    void die() override;
    void tick(float dt, Vec2 centre) override;
    hitstyle isHit(int power) override;

private:
    void grow(float share);

    bool darting = false;
    float clock = 0; // since it left
};

class Enemy_SparkThrower : public Enemy {
public:
    Enemy_SparkThrower(SpriteBatch& batch, int z, directions direction);

    void spawn() override;
    void tick(float dt) override;

protected:
    void tickActive(float dt) override;
    bool isDone() const override { return sparks.noShotsOnscreen(); }

private:
    bool inShootingRange() const;

    LauncherOf<Enemy_SparkThrower_Spark> sparks;
    float fireClock = 0;
};
