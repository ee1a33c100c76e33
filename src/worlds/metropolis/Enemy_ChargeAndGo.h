#pragma once

// A ram. At the end of its path it charges a ball of energy at its tail, then lets go: it shoots straight ahead across
// the screen and leaves the ball behind, with a trail between them.

#include "Enemy_Turn.h"

class Enemy_ChargeAndGo : public Enemy_Turn {
public:
    // The last leg of its path.
    static constexpr Leg chargeFor(float seconds) { return stunt(0, {seconds}); }

    Enemy_ChargeAndGo(SpriteBatch& batch, int z);

    void die() override;
    void resetEntity() override;

protected:
    void insertStunt(const Leg& leg) override;
    void playLeg(int index) override;
    void updateSpriteRect(float dt) override;
    void addEnemyCollisionRect() override;
    void playDeath() override;

private:
    enum class Charge { none, charging, released };

    void startCharge(float seconds);
    void letGo();
    void scaleBall(float seconds, float size);
    void hideBall();
    float ahead() const { return sprite->flipX() ? 1 : -1; }

    std::shared_ptr<Sprite> ball, trail;
    Charge charge = Charge::none;
};
