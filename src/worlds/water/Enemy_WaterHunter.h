#pragma once

// The fighter of the Water world: tilts with its course, turns where it reverses, and shoots straight ahead, with a
// flash at the muzzle.

#include "Enemy_Turn.h"

class Enemy_WaterHunter : public Enemy_TurnSimpleShot {
public:
    Enemy_WaterHunter(SpriteBatch& batch, int z);

    void spawn() override;

protected:
    void tickActive(float dt) override;
    void addEnemyCollisionRect() override;
    bool fire(Vec2 from) override;

private:
    void showEmerging();

    std::shared_ptr<Sprite> flash;
    float emergedFor = 0; // seconds, out of a hatch
};
