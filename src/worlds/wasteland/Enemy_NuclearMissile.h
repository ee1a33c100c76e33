#pragma once

// A huge missile that crosses the screen and must be left alone: whatever hits it sets off a flash that destroys the
// ship and every enemy on the screen, for no points. Nothing touches it while more than half of it is out of sight.

#include "Enemy.h"

class Enemy_NuclearMissile : public Enemy {
public:
    // All that its wave has: where to, in degrees counter-clockwise from the right, and how slowly.
    static constexpr Leg fly(float angle, float pace) { return stunt(0, {angle, pace}); }

    // Those of a section share the run of the flash: there is one at a time.
    Enemy_NuclearMissile(SpriteBatch& batch, int z, const std::shared_ptr<ActionRun>& flash);

    void insertLeg(const Leg& leg) override;
    void spawn() override;
    void resetEntity() override;
    hitstyle isHit(int power) override;
    void hit(hitstyle) override { isHit(0); }

protected:
    void tickActive(float dt) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;

private:
    void blow();

    std::shared_ptr<Sprite> flame;
    Action flight;
    ActionRun flightRun;
    std::shared_ptr<ActionRun> flash;
    float blinkClock = 0, flameClock = 0;
    int flameStep = 0;
    bool blown = false;
};
