#pragma once

// On the way to the first world: a field of asteroids.

#include "AsteroidField.h"

class PreStage1 : public AsteroidPreStage {
public:
    explicit PreStage1(SpriteBatch& batch);
};
