#pragma once

// The fighter of the Water world: tilts with its course, turns where it reverses, and shoots straight ahead, with a
// flash at the muzzle.

#include "Enemy_Turn.h"

class Enemy_WaterHunter : public Enemy_TurnSimpleShot {
public:
    Enemy_WaterHunter(SpriteBatch& batch, int z);

protected:
    bool fire(Vec2 from) override;

private:
    std::shared_ptr<Sprite> flash;
};
