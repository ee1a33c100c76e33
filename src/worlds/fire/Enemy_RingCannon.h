#pragma once

// A turret on a rock of the planet's ring. It charges and fires one bolt at the ship; the bolt stretches out of the
// muzzle, flies, and shrinks into the place that it strikes.

#include "BasicShotUnit.h"
#include "Enemy_StaticBasic.h"

class Enemy_RingCannon_Laser : public BasicShotUnit {
public:
    explicit Enemy_RingCannon_Laser(std::shared_ptr<Sprite> sprite);

    bool fire(Vec2 from, Vec2 target); // false when it stands on the target
    bool isGrowing() const { return growth.running(); }
    bool isOut() const { return isGrowing() || isFired(); }

    using BasicShotUnit::tick;
    void tick(float dt, Vec2 tail) override;
    void hit(hitstyle style) override;

private:
    ActionRun growth;

    float growSeconds() const;
    Vec2 tip() const; // in the world
};

class Enemy_RingCannon : public Enemy_StaticBasic {
public:
    // The bolt flies in a batch that does not move with the ring.
    Enemy_RingCannon(SpriteBatch& ring, int z, SpriteBatch& battlefield);

    void setRotation(float degrees); // counter-clockwise from the right, in quarter turns
    void tick(float dt) override;

protected:
    void tickActive(float dt) override;
    void playDeath() override;
    bool isDone() const override { return !bolt.isOut(); }

private:
    std::shared_ptr<Sprite> flash;
    Enemy_RingCannon_Laser bolt;
    float clock = 0; // since it began to charge, or fired

    void charge();
    void fire();
};
