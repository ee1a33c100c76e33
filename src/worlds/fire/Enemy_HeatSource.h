#pragma once

// A ball of fire that nothing can destroy. It floats along its path again and again and heats the ship the more the
// nearer it comes.

#include "Enemy_Basic.h"

#include <array>

class Enemy_HeatSource : public Enemy_Basic {
public:
    Enemy_HeatSource(SpriteBatch& batch, int z, float radius); // so far its heat reaches

    Size entSize() const override { return {2 * radius, 2 * radius}; }
    void spawn() override;
    void tick(float dt) override;
    hitstyle isHit(int) override { return hitstyle::ineffective; }

protected:
    void updateSpriteRect(float dt) override;

private:
    std::array<std::shared_ptr<Sprite>, 4> glow; // a quarter each
    std::shared_ptr<Sprite> core;
    float radius, flickerClock = 0, untilItMayGo = 0;
    int glowFrame = 0;
};
