#pragma once

// A small craft that shoots ahead and up, ahead and down, by turns. It turns where it reverses, but never tilts.

#include "Enemy_Turn.h"

class Enemy_WaterShip : public Enemy_TurnSimpleShot {
public:
    Enemy_WaterShip(SpriteBatch& batch, int z);

    void spawn() override;

protected:
    bool fire(Vec2 from) override;

private:
    bool upwards = false; // its next shot
};
