#pragma once

// The common saw blade of the Wasteland: it flies its path, a lamp blinks on its middle, and it aims at the ship.

#include "Enemy_SimpleShot.h"

class Enemy_RotatingSaw : public Enemy_SimpleShot {
public:
    Enemy_RotatingSaw(SpriteBatch& batch, int z);

    void resetEntity() override;

protected:
    bool fire(Vec2 from) override;
    void updateSpriteRect(float dt) override;
    void playDeath() override;

private:
    std::shared_ptr<Sprite> light;
    float lightClock = 0;
};
