#pragma once

// A cannon on the rock of the giant volcano. It never turns: it fires one, two or three shots straight out of its
// mounting, in bursts of three volleys. Shot down, its wreck stays on the rock.

#include "Enemy_StaticShot.h"

class Enemy_CryoCannon : public Enemy_StaticCannon {
public:
    Enemy_CryoCannon(SpriteBatch& batch, int z, int ways);

    void tick(float dt) override;

protected:
    void updateEnemy() override { checkInterval(); }
    void updateFiringPosition() override;
    bool fire() override;
    void playDeath() override {}

private:
    int volley = 0; // of this burst
};
