#pragma once

// The common ship of the Fire world: tilts with its course, turns where it reverses, and shoots straight ahead.

#include "Enemy_Turn.h"

class Enemy_FireShip : public Enemy_TurnSimpleShot {
public:
    Enemy_FireShip(SpriteBatch& batch, int z);

protected:
    bool fire(Vec2 from) override;
};
