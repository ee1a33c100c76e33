#include "WaterBoss.h"

#include "ByDifficulty.h"

#include <algorithm>

namespace {

constexpr ByDifficulty<int> fullHealth = {80, 80, 100, 120};
constexpr float blownUpArea = 1.6f; // of its bell's size: the tentacles, too

}

WaterBoss::WaterBoss(SpriteBatch& batch, int z)
    : Enemy(batch, z + 1),
      behind(batch.addSprite({}, z)),
      inFront(batch.addSprite({}, z + 2)),
      jellyfish(*this, *behind, *inFront, batch, z + 3),
      pair(*this, *inFront) {
    nextZ = jellyfish.getNextZ();
    setHealth(fullHealth.now());
    setReward({1000, true, {}});
    isLockable(false); // only the bells are
}

void WaterBoss::spawn() {
    Enemy::spawn();
    jellyfish.spawn();
}

void WaterBoss::loseLife(int power) {
    health = std::max(health - power, 0);
}

void WaterBoss::tick(float dt) {
    Enemy::tick(dt);
    jellyfish.tick(dt);
    pair.tick(dt);
    if (state == entitystates::dying)
        tickDeath(dt);
}

void WaterBoss::tickActive(float) {
    if (!hasSplit && jellyfish.hasShrunk()) {
        hasSplit = true;
        jellyfish.vanish();
        pair.split();
    } else if (hasSplit && health == 0) {
        die();
        dyingTimer = never;
        shotDown();
        pair.reunite();
    }
}

void WaterBoss::tickDeath(float dt) {
    if (pair.haveReunited() && jellyfish.isHidden())
        jellyfish.comeBackToDie();
    if (jellyfish.isSwelling())
        blowUp(dt, jellyfish.bellSize() * blownUpArea);
    if (jellyfish.hasSunk())
        leave();
}
