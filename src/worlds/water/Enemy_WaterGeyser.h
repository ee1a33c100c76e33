#pragma once

// A spot of water in the river's cave that bubbles for a moment and bursts. It comes with the scenery and goes with it.
// Nothing can destroy it.

#include "Enemy.h"

#include <array>

class Enemy_WaterGeyser : public Enemy {
public:
    // All that its wave has: for how long it bubbles.
    static constexpr Leg bubble(float seconds) { return stunt(0, {seconds}); }

    Enemy_WaterGeyser(SpriteBatch& batch, int z);

    void insertLeg(const Leg& leg) override { bubbleSeconds = leg.values[0]; }
    void spawn() override;
    hitstyle isHit(int) override { return hitstyle::nothing; }

protected:
    void tickActive(float dt) override;
    void addEnemyCollisionRect() override;

private:
    struct Droplet {
        std::shared_ptr<Sprite> sprite;
        Action flight;
    };

    void burst();

    std::array<Droplet, 3> droplets;
    std::shared_ptr<Sprite> jet; // in front of them
    ActionRun drift;
    float bubbleSeconds = 0, clock = 0; // since it began to bubble, or burst
    bool hasBurst = false;
};
