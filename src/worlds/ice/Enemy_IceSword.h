#pragma once

// A sword with two blades that turns slowly on its way. Only its core can be hurt; when it breaks, the blades fly
// apart.

#include "Enemy_RotateAndSplit.h"

class Enemy_IceSword : public Enemy_RotateAndSplit {
public:
    Enemy_IceSword(SpriteBatch& batch, int z);

protected:
    void playDeath() override;
};
