#pragma once

// An arrow that flies straight across the screen. Where its wave says, it spreads three darts and flies on empty: from
// then on nothing can harm it, but it still kills.

#include "Enemy.h"
#include "MultipleShot.h"

class Enemy_SplittingArrow : public Enemy {
public:
    // All that its wave has: the edge it comes from, and where it splits. That point lies on its way.
    static constexpr Leg from(directions edge, float x, float y) { return stunt(0, {float(edge), x, y}); }

    Enemy_SplittingArrow(SpriteBatch& batch, int z);

    void insertLeg(const Leg& leg) override;
    void spawn() override;
    void tick(float dt) override;
    hitstyle isHit(int power) override;

protected:
    void tickActive(float dt) override;
    void playDeath() override;
    bool isDone() const override { return darts.noShotsOnscreen(); }

private:
    MultipleShot darts;
    Vec2 way, splitPoint;
    ActionRun flight;
    bool isEmpty = false;
};
