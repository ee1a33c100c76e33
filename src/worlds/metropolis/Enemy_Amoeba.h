#pragma once

// A pulsing cell inside the train. Its ghost turns to where it is going.

#include "Enemy_Basic.h"

class Enemy_Amoeba : public Enemy_Basic {
public:
    Enemy_Amoeba(SpriteBatch& batch, int z);

    void spawn() override;
    void resetEntity() override;

protected:
    void tickActive(float dt) override;
    void playDeath() override;

private:
    std::shared_ptr<Sprite> ghost;
    Vec2 lastPlace;
    float turnClock = 0;
};
