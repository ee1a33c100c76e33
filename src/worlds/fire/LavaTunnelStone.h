#pragma once

// A rock that bobs in the caves without end and that no shot can break. Dipped into the rising lava it glows.

#include "Enemy_Basic.h"

class LavaTunnelStone : public Enemy_Basic {
public:
    LavaTunnelStone(SpriteBatch& batch, int z);

    void setLavaStreamTopY(float y) { lavaTop = y; } // in the batch

    void tick(float dt) override;
    hitstyle isHit(int) override { return hitstyle::ineffective; }

private:
    void updateIncandescence(float dt);

    float lavaTop, glow = 0; // seconds until it has cooled down
};
