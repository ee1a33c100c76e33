#pragma once

// A cannon on the rock of the fire caves: it turns towards the ship and fires single shots, or two at once.

#include "Enemy_StaticShot.h"

class FireCaveCannon : public Enemy_StaticCannon {
public:
    enum class Barrel { single, twin };
    FireCaveCannon(SpriteBatch& batch, int z, Barrel barrel);
};
