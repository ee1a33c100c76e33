#include "Enemy_WaterHunter.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "sheet_waterenemies.h"

#include <algorithm>

namespace {

using namespace sheets::waterenemies;

// Seconds for 100 px, and between two shots.
struct Tuning {
    float pace, shotInterval;
};
constexpr ByDifficulty<Tuning> tuning = {{0.8f, 1.2f}, {0.4f, 0.6f}, {0.8f, 0.9f}, {0.8f, 0.9f}};
constexpr int fullHealth = 4;
constexpr int levelFrame = 3, shotsAtOnce = 2;
constexpr float shotPace = 0.3f;
constexpr Vec2 gun{30.5f, 10}; // ahead, and up
constexpr Size body{44, 32};
constexpr float flashSeconds = 0.3f;
constexpr float emergingSeconds = 0.5f;

}

Enemy_WaterHunter::Enemy_WaterHunter(SpriteBatch& batch, int z) : Enemy_TurnSimpleShot(batch, z) {
    undoStretch();
    initShots(waterHunterShot[0], shotsAtOnce, shotPace, tuning.now().shotInterval);
    shots.insertShotAnimationFrame(waterHunterShot[1]);
    shots.setShotFrameTime(0.05f);
    shots.setShotDieOnHit(false);
    setShotPositionDelta(gun);
    flash = batch.addSprite(waterHunterFlash, nextZ++);
    flash->setScaleX(widthShare);
    flash->setVisible(false);
    for (int i = 0; i < int(std::size(waterHunter)); i++)
        insertAnimationFrame(waterHunter[i], i == levelFrame);
    for (const Rect& frame : waterHunterTurn)
        insertTurnAnimationFrame(frame);
    setBodySize(body);
    setSpeed(tuning.now().pace);
    setHealth(fullHealth);
    setReward(rewards::enemy);
}

// Out of a hatch, and not from beside the screen, it may come right where the ship is.
void Enemy_WaterHunter::spawn() {
    Enemy_TurnSimpleShot::spawn();
    emergedFor = touchesPlayField(getCollisionPosition(), {}) ? 0 : emergingSeconds;
    showEmerging();
}

void Enemy_WaterHunter::tickActive(float dt) {
    emergedFor = std::min(emergedFor + dt, emergingSeconds);
    showEmerging();
    Enemy_TurnSimpleShot::tickActive(dt);
}

void Enemy_WaterHunter::showEmerging() {
    sprite->setOpacity(std::uint8_t(255 * emergedFor / emergingSeconds));
}

// As long as one can see through it, the ship can get away.
void Enemy_WaterHunter::addEnemyCollisionRect() {
    if (sprite->opacity() == 255)
        Enemy_TurnSimpleShot::addEnemyCollisionRect();
}

bool Enemy_WaterHunter::fire(Vec2 from) {
    if (!Enemy_TurnSimpleShot::fire(from))
        return false;
    flash->stopAllActions();
    flash->setPosition(from + Vec2{sprite->flipX() ? gun.x : -gun.x, gun.y});
    flash->setOpacity(255);
    flash->setVisible(true);
    flash->run(action::fadeOut(flashSeconds));
    SoundControl::getInstance()->playSound(soundfxtypes::waterhuntershot);
    return true;
}
