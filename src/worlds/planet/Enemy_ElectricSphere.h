#pragma once

// A ball of current that flies a path and shoots at the ship on the legs that say so.

#include "Enemy_SimpleShot.h"

class Enemy_ElectricSphere : public Enemy_SimpleShot {
public:
    Enemy_ElectricSphere(SpriteBatch& batch, int z);

protected:
    bool fire(Vec2 from) override;
};
