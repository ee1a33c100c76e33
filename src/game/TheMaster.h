#pragma once

// Holds the place of the last boss until he moves in: he waits for half a minute and is beaten.

#include "BasicEntity.h"

class TheMaster : public BasicEntity {
public:
    TheMaster(SpriteBatch& batch, int z);

    void killTheMaster();
    void tick(float dt) override;

private:
    float age = 0;
};
