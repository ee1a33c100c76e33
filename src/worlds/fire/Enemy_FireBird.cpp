#include "Enemy_FireBird.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "sheet_firecommon.h"

namespace {

using namespace sheets::firecommon;

// Health and pace of the bird, pace of its fireballs (both in seconds for 100 px) and seconds between two volleys.
struct Tuning {
    int health;
    float speed, shotSpeed, interval;
};
constexpr ByDifficulty<Tuning> tuning = {{2, 1.6f, 0.5f, 3}, {3, 1, 0.5f, 2.5f}, {4, 1, 0.4f, 2}, {5, 1, 0.3f, 1.75f}};

constexpr int ballsAtOnce = 2, volleys = 3;
constexpr float wideAngle = 90, narrowAngle = 20, secondsPerSpin = 0.6f;
constexpr float throwDistance = 15;
constexpr Size body{72, 37};
constexpr Vec2 bodyOffset{-3, -8};

}

Enemy_FireBird_Shot::Enemy_FireBird_Shot(SpriteBatch& batch, int z) {
    config(batch, fireBirdBall[0], ballsAtOnce, volleys, z);
    insertShotAnimationFrame(fireBirdBall[1]);
    insertShotAnimationFrame(fireBirdBall[2]);
    setShotFrameTime(0.1f);
    setShotDieOnHit(false);
    setShotSpeed(tuning.now().shotSpeed);
    setInterval(tuning.now().interval);
}

bool Enemy_FireBird_Shot::fire(Vec2 from, bool toTheLeft) {
    setSeparationAngle(wideNext ? wideAngle : narrowAngle);
    wideNext = !wideNext;
    updateWayDirections(toTheLeft ? -180 : 0);
    return MultipleShot::fire(from);
}

void Enemy_FireBird_Shot::tick(float dt) {
    MultipleShot::tick(dt);
    for (auto& ball : units)
        if (ball->isValidForImpact()) {
            Sprite& sprite = *ball->shotSprite();
            sprite.setRotation(sprite.rotation() + dt / secondsPerSpin * 360);
        }
}

Enemy_FireBird::Enemy_FireBird(SpriteBatch& batch, int z) : Enemy_Basic(batch, z), shots(batch, nextZ) {
    nextZ = shots.getNextZ();
    undoStretch();
    for (const Rect& frame : fireBird)
        insertAnimationFrame(frame);
    setBodySize(body);
    setSpeed(tuning.now().speed);
    setHealth(tuning.now().health);
    setReward(rewards::enemy);
}

void Enemy_FireBird::tick(float dt) {
    if (getState() != entitystates::scheduled && getState() != entitystates::spawned)
        shots.tick(dt);
    Enemy_Basic::tick(dt);
}

void Enemy_FireBird::tickActive(float dt) {
    if (shots.canFire()) {
        const bool facesRight = sprite->flipX();
        const Vec2 hand = position() + Vec2{facesRight ? throwDistance : -throwDistance, 0};
        if (shots.fire(hand, facesRight))
            SoundControl::getInstance()->playSound(soundfxtypes::firebirdshot);
    }
    Enemy_Basic::tickActive(dt);
}

void Enemy_FireBird::addEnemyCollisionRect() {
    setCollisionCenter(getCollisionPosition() + bodyOffset);
    addImpactArea(collidableareatypes::enemy);
}
