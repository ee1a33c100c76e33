#pragma once

// A ball of fire that nothing can destroy. It floats along its path again and again and heats the ship the more the
// nearer it comes.

#include "Enemy_Basic.h"
#include "RoundGlow.h"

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
    RoundGlow glow;
    std::shared_ptr<Sprite> core;
    float radius, untilItMayGo = 0;
};
