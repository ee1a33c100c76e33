#pragma once

// On the way to the third world: asteroids, guarded by two flying saucers that take turns.

#include "AsteroidField.h"
#include "EnemyUFO.h"

#include <array>

class PreStage3 : public AsteroidPreStage {
public:
    explicit PreStage3(SpriteBatch& batch);
    void preStageTick(float dt) override;

private:
    std::array<std::shared_ptr<EnemyUFO>, 2> saucers; // the large one first
    std::array<int, 2> launched{};
    float clock = 0;
    int next = 0, lastPath = -1;

    void sendSaucer();
};
