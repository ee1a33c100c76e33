#pragma once

// A huge bomber that crosses far behind the clouds, where nothing reaches it. It steers a cross onto the ship and
// throws three bombs at it; a moment later they hit what is under the cross, friend or foe. It flies once, from where
// its row says to the left edge.

#include "Enemy.h"
#include "ZoomingShot.h"

class Enemy_BackgroundBomber : public Enemy {
public:
    Enemy_BackgroundBomber(SpriteBatch& batch, int z);

    void spawn() override;
    void tick(float dt) override;
    void resetEntity() override;

protected:
    void tickActive(float dt) override;
    bool isDone() const override { return bombs.noShotsOnscreen(); }

private:
    enum class Phase { approaching, centring, chasing, bombing, leaving };

    void begin(Phase next);
    void steerCross(Vec2 way);
    void aim();
    void chase();
    bool isOver(Vec2 target) const;
    void throwBombs(Vec2 target);
    void bomb();

    std::shared_ptr<Sprite> exhaust, cross;
    ZoomingShot bombs;
    ActionRun flight, crossFlight;
    Phase phase = Phase::approaching;
    float phaseClock = 0, exhaustClock = 0, crossHome = 0;
    bool haveBurst = false; // the bombs of this attack
};
