#pragma once

// The common fighter of the Ice world: tilts with its course, turns where it reverses, and aims at the ship. Its body
// follows its picture.

#include "Enemy_Turn.h"

class Enemy_IceShip : public Enemy_TurnSimpleShot {
public:
    Enemy_IceShip(SpriteBatch& batch, int z);

protected:
    bool fire(Vec2 from) override;
    void addEnemyCollisionRect() override;
};
