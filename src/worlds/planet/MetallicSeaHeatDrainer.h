#pragma once

// A round zone of deadly cold in the metallic sea. Nothing touches it; a ship inside freezes.

#include "Enemy.h"
#include "RoundGlow.h"

class MetallicSeaHeatDrainer : public Enemy {
public:
    MetallicSeaHeatDrainer(SpriteBatch& batch, int z, float width);

    Size entSize() const override { return {width, width}; }
    void spawn() override;

protected:
    void tickActive(float dt) override;

private:
    RoundGlow glow;
    float width;
};
