#pragma once

// A tall rocket that rises past the screen with a failing engine. One hit, and it sags and blows up, to both sides and
// along a flat shock line; that harms the ship and every enemy.

#include "Enemy.h"

#include <array>

class Enemy_BrokenMissile : public Enemy {
public:
    // All that its wave has: how long it takes to get past the top of the screen, from wherever it starts.
    static constexpr Leg rise(float seconds) { return stunt(0, {seconds}); }

    Enemy_BrokenMissile(SpriteBatch& batch, int z);

    void insertLeg(const Leg& leg) override { riseSeconds = leg.values[0]; }
    void spawn() override;
    void resetEntity() override;
    hitstyle isHit(int power) override;

protected:
    void tickActive(float dt) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;

private:
    enum class Stage { rising, sagging, bursting, fading };

    void burst();
    void fade();
    void blink(float dt, float interval);
    void tint(Color color);
    void addBlastArea(const Sprite& half, float widthShare);

    Stage stage = Stage::rising;
    std::shared_ptr<Sprite> flame;
    std::array<std::shared_ptr<Sprite>, 2> blast, shock; // left and right half
    float riseSeconds = 0, blinkClock = 0;
    bool isRed = false;
};
