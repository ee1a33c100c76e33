#include "AsteroidField.h"

#include <algorithm>

AsteroidPreStage::AsteroidPreStage(std::string_view title, const Script& script, SpriteBatch& batch)
    : BasicPreStage(title, usualBonus, batch),
      launches(script.now()) {
    const bool hard = GameControl::getInstance()->getDifficultyLevel() == _typeDifficulty::hard;
    for (const AsteroidLaunch& launch : launches)
        if (launch.asteroid == int(asteroids.size())) {
            asteroids.push_back(addEnemy<EnemyAsteroid>(launch.asteroid));
            if (hard)
                asteroids.back()->setBordersUp({.left = true, .right = true});
        }
}

bool AsteroidPreStage::updateGameplay() {
    for (const AsteroidLaunch& launch : launches) {
        EnemyAsteroid& asteroid = *asteroids[launch.asteroid];
        if (!readyForEnemyReset(asteroid, launch.time, launch.wave))
            continue;
        if (launch.wave > 0)
            asteroid.resetEntity();
        asteroid.configLaunch(launch.position, launch.heading);
        asteroid.setStartTime(launch.time);
        asteroid.setState(entitystates::scheduled);
    }
    return std::ranges::all_of(launches, [&](const AsteroidLaunch& launch) {
        return asteroids[launch.asteroid]->getNumTimesDead() > launch.wave;
    });
}
