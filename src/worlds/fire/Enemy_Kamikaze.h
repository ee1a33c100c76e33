#pragma once

// A small craft that comes in on a path, lines up with the ship and rushes at the place where the ship is then. It
// doesn't steer on its way.

#include "Enemy_Basic.h"

class Enemy_Kamikaze : public Enemy_Basic {
public:
    // The last leg of its path: it gets above or below the ship within that time, then it attacks.
    static constexpr Leg followAndAttack(float seconds) { return stunt(0, {seconds}); }

    Enemy_Kamikaze(SpriteBatch& batch, int z);

protected:
    void insertStunt(const Leg& leg) override { path.push_back({leg, {}}); }
    void playLeg(int index) override;

private:
    void follow(float seconds);
    void attack();
};
