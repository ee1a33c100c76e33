#pragma once

// An emitter that glides to and fro under the top of the screen while it charges, out of reach of every shot. Then it
// strikes a column of lightning straight down, which harms enemies too, and is gone.

#include "Enemy.h"

class Enemy_ElectricBolt : public Enemy {
public:
    Enemy_ElectricBolt(SpriteBatch& batch, int z);

    void spawn() override;

protected:
    void tickActive(float dt) override;

private:
    void glide(bool toRight);
    void charge(float dt);
    void strike(float dt);

    std::shared_ptr<Sprite> beam, flash, gauge, housing;
    float charged = 0; // seconds
    bool striking = false;
};
