#include "Enemy_RotatingCannon.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "sheet_metropolisenemies.h"

namespace {

using namespace sheets::metropolisenemies;

// Health, pace of the shots (seconds for 100 px) and seconds between them.
struct Tuning {
    int health;
    float shotSpeed, interval;
};
constexpr ByDifficulty<Tuning> tuning = {{3, 0.35f, 0.8f}, {6, 0.35f, 0.8f}, {6, 0.3f, 0.5f}, {8, 0.3f, 0.3f}};

constexpr float pace = 0.8f; // seconds for 100 px
constexpr int shotsAtOnce = 2;
constexpr float lowAngle = 135, highAngle = 225, sweepSeconds = 1;
constexpr Vec2 seat{7, 16}, seatFacingRight{75, 16};
constexpr Vec2 barrelEnd{turret[0].width / 2, 0}, shotStart{34, 0}; // from its middle
constexpr float flashSeconds = 0.15f;

}

Enemy_RotatingCannon::Enemy_RotatingCannon(SpriteBatch& batch, int z)
    : Enemy_SimpleShot(batch, z),
      gun(sprite->addSprite(turret[0])) {
    undoStretch();
    gun->setAnchor({0.5f, 0.5f});
    insertAnimationFrame(turretPlatform);
    initShots(turretShot[0], shotsAtOnce, tuning.now().shotSpeed, tuning.now().interval);
    shots.insertShotAnimationFrame(turretShot[1]);
    shots.setShotFrameTime(0.1f);
    shots.setShotDieOnHit(false);
    setSpeed(pace);
    setHealth(tuning.now().health);
    setReward(rewards::enemy);
}

void Enemy_RotatingCannon::setColor(Color color) {
    colorWithParts(*sprite, color);
}

// Only now it is known where it looks.
void Enemy_RotatingCannon::spawn() {
    gun->setPosition(sprite->flipX() ? seatFacingRight : seat);
    gun->setRotation(turretRotation());
    Enemy_SimpleShot::spawn();
}

void Enemy_RotatingCannon::resetEntity() {
    Enemy_SimpleShot::resetEntity();
    gun->stopAllActions();
    gun->setTextureRect(turret[0]);
    gun->setColor(colors::white);
    gun->setOpacity(255);
    atHighEnd = true;
    sweeping = false;
    flashTimer = 0;
}

void Enemy_RotatingCannon::tick(float dt) {
    Enemy_SimpleShot::tick(dt);
    gun->setOpacity(sprite->opacity());
}

void Enemy_RotatingCannon::tickActive(float dt) {
    Enemy_SimpleShot::tickActive(dt);
    const bool shoots = currentLeg() && currentLeg()->fires;
    if (shoots ? !sweep.running() : sweeping && !atHighEnd)
        swing();
    sweeping = shoots;
}

float Enemy_RotatingCannon::turretRotation() const {
    return (sprite->flipX() ? 180.0f : 0.0f) - (atHighEnd ? highAngle : lowAngle);
}

void Enemy_RotatingCannon::swing() {
    atHighEnd = !atHighEnd;
    gun->stopAllActions();
    sweep = gun->run(action::rotateTo(sweepSeconds, turretRotation()));
}

bool Enemy_RotatingCannon::fire(Vec2) {
    StraightShotUnit* shot = shots.freeUnit();
    if (!shot)
        return false;
    shot->shotSprite()->setRotation(gun->rotation());
    shot->setNormalizedDirection(unitVector(-gun->rotation()));
    shot->fire(sprite->parent()->toLocal(gun->toWorldFromAnchor(shotStart)));
    gun->setTextureRect(turret[1]);
    flashTimer = flashSeconds;
    SoundControl::getInstance()->playSound(soundfxtypes::metrotcannonshot);
    return true;
}

void Enemy_RotatingCannon::updateSpriteRect(float dt) {
    if (flashTimer > 0 && (flashTimer -= dt) <= 0)
        gun->setTextureRect(turret[0]);
}

void Enemy_RotatingCannon::addEnemyCollisionRect() {
    Enemy_SimpleShot::addEnemyCollisionRect();
    addImpactLine(getCollisionPosition(*gun), toPlayField(gun->toWorldFromAnchor(barrelEnd)),
                  collidableareatypes::enemy);
}
