#pragma once

// The asteroids of a mini-game and their launches: one family on EASY, two from NORMAL on. The field is cleared when
// every launch of the script has come and gone.

#include "BasicPreStage.h"
#include "ByDifficulty.h"
#include "EnemyAsteroid.h"

struct AsteroidLaunch {
    float time;    // of play
    int asteroid;  // 0 or 1
    int wave;      // how often it has died before
    Vec2 position; // where it comes in
    float heading;
};

class AsteroidPreStage : public BasicPreStage {
protected:
    using Script = ByDifficulty<std::span<const AsteroidLaunch>>;

    AsteroidPreStage(std::string_view title, const Script& script, SpriteBatch& batch);
    bool updateGameplay() override;

private:
    std::span<const AsteroidLaunch> launches;
    std::vector<std::shared_ptr<EnemyAsteroid>> asteroids;
};
