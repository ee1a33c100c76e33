#pragma once

// A crackling ball that comes in diagonally from a corner and splits where its wave says: its two halves fly on along
// the axes of its way. Shot down before that, it shrinks to nothing.

#include "Enemy.h"
#include "MultipleShot.h"

class Enemy_LightningBolt : public Enemy {
public:
    // All that its wave has: the corner it comes from, and where it splits.
    static constexpr Leg strike(directions corner, float x, float y) { return stunt(0, {float(corner), x, y}); }

    Enemy_LightningBolt(SpriteBatch& batch, int z);

    void insertLeg(const Leg& leg) override;
    void spawn() override;
    void tick(float dt) override;

protected:
    void tickActive(float dt) override;
    void playDeath() override;
    bool isDone() const override { return halves.noShotsOnscreen(); }

private:
    void split();

    MultipleShot halves;
    Vec2 way;
    ActionRun flight;
    bool splitting = false, heard = false;
};
