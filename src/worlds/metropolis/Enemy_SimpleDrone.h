#pragma once

// A small drone that aims at the ship: on the legs that say so it fires a burst of all its shots, then takes a break.

#include "Enemy_SimpleShot.h"

class Enemy_SimpleDrone : public Enemy_SimpleShot {
public:
    Enemy_SimpleDrone(SpriteBatch& batch, int z);

    void resetEntity() override;

protected:
    void tickActive(float dt) override;
    bool fire(Vec2 from) override;

private:
    int shotsLeft; // in this burst
    float breakClock = 0;
};
