#include "Enemy_SimpleDrone.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_metropolisenemies.h"

namespace {

using namespace sheets::metropolisenemies;

// Health, pace (seconds for 100 px) of drone and shots, shots in a burst, seconds between two of them and between
// bursts.
struct Tuning {
    int health;
    float speed, shotSpeed;
    int burst;
    float interval, breakSeconds;
};
constexpr ByDifficulty<Tuning> tuning = {{3, 0.8f, 0.5f, 1, 0.4f, 4},
                                         {3, 0.6f, 0.5f, 2, 0.4f, 2.5f},
                                         {3, 0.6f, 0.45f, 3, 0.25f, 3},
                                         {4, 0.6f, 0.45f, 3, 0.25f, 3}};

}

Enemy_SimpleDrone::Enemy_SimpleDrone(SpriteBatch& batch, int z)
    : Enemy_SimpleShot(batch, z),
      shotsLeft(tuning.now().burst) {
    const Tuning& now = tuning.now();
    undoStretch();
    insertAnimationFrame(drone);
    initShots(droneShot[0], now.burst, now.shotSpeed, now.interval);
    shots.insertShotAnimationFrame(droneShot[1]);
    shots.setShotFrameTime(0.1f);
    shots.undoStretch();
    setSpeed(now.speed);
    setHealth(now.health);
    setReward(rewards::enemy);
}

void Enemy_SimpleDrone::resetEntity() {
    Enemy_SimpleShot::resetEntity();
    shotsLeft = tuning.now().burst;
    breakClock = 0;
}

void Enemy_SimpleDrone::tickActive(float dt) {
    Enemy_SimpleShot::tickActive(dt);
    if (shotsLeft == 0 && stepIsOver(breakClock, dt, tuning.now().breakSeconds))
        shotsLeft = tuning.now().burst;
}

bool Enemy_SimpleDrone::fire(Vec2 from) {
    if (shotsLeft == 0 || !fireAtTarget(from))
        return false;
    --shotsLeft;
    SoundControl::getInstance()->playSound(soundfxtypes::metdroneshot);
    return true;
}
