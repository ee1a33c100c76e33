#pragma once

// The fighter of the Metropolis. It overtakes the ship, turns around near the other edge and dashes back at the ship's
// height, shooting. It can also come from afar: small and out of reach until it turns, with or without a jet streak.
//
//     {32.5f, ship1, 1, {528, -120}, {direct}},
//     {31.5f, ship1, 0, {-48, -100}, {fromAfar, streak}},

#include "Enemy_SimpleShot.h"

class Enemy_MetropolisShip : public Enemy_SimpleShot {
public:
    static constexpr Leg direct = stunt(0), fromAfar = stunt(1), streak = stunt(2);

    Enemy_MetropolisShip(SpriteBatch& batch, int z);

    void resetEntity() override;

protected:
    void insertStunt(const Leg& leg) override;
    void playLeg(int index) override;
    bool fire(Vec2 from) override;
    void updateSpriteRect(float dt) override;
    void playDeath() override;

private:
    void passAfar(const Action& flight);
    void comeCloser();

    std::shared_ptr<Sprite> jet; // its streak
    float heading = -1;          // until it turns
    bool hasStreak = false;
};
