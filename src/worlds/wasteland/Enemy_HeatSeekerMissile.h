#pragma once

// A missile that comes in from the left, keeps to the ship's height for a while, then shoots across the screen.
// Whatever it touches, ship or enemy, makes it burst into a ball of fire that harms both.

#include "Enemy.h"

class Enemy_HeatSeekerMissile : public Enemy {
public:
    // All that its wave has: for how long it follows the ship.
    static constexpr Leg seek(float seconds) { return stunt(0, {seconds}); }

    Enemy_HeatSeekerMissile(SpriteBatch& batch, int z);

    void insertLeg(const Leg& leg) override { seekSeconds = leg.values[0]; }
    void spawn() override;
    void resetEntity() override;
    hitstyle isHit(int power) override;
    void hit(hitstyle style) override;

protected:
    void tickActive(float dt) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override { dyingTimer = 0; } // the explosion hides it

private:
    enum class Stage { entering, seeking, launched, blast };

    void follow();
    void launch();

    Stage stage = Stage::entering;
    float seekSeconds = 0, untilLaunch = 0;
    int climb = 0; // 1 up, -1 down, 0 when it is as high as the ship
};
