/*
 * A fixed nozzle lends out two sparks, which go through three steps: leave() sends them a short
 * way out, they hover, and dart() fires them at the target. The nozzle decides when a spark
 * leaves, in tickActive(), and when it darts, in tick(), while the spark's own clock tells how far
 * it has come. The nozzle adds no impact area, so only the sparks can be hit.
 */
#include "Enemy_SparkThrower.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Unstretched.h"
#include "sheet_planetenemies.h"

#include <algorithm>

namespace {

using namespace sheets::planetenemies;

constexpr ByDifficulty<float> interval = {3, 3, 2.5f, 2.5f};
constexpr ByDifficulty<float> pace = {0.4f, 0.4f, 0.35f, 0.35f}; // seconds for 100 px
constexpr int sparksAtOnce = 2;
constexpr float wayOut = 100, hoverSeconds = 1;
constexpr float smallest = 0.2f, degreesPerSecond = 120, bodyShare = 0.9f;
constexpr float frameSeconds = 0.05f, fadeSeconds = 0.2f;
constexpr Reward reward{.points = 10};

// Where in the play field it throws: no more once it is about to leave at the top.
constexpr float left = 20, right = 477, bottom = -40, top = 240;

}

Enemy_SparkThrower_Spark::Enemy_SparkThrower_Spark(std::shared_ptr<Sprite> ownSprite)
    : StraightShotUnit(std::move(ownSprite)) {
    // It flickers: between two pictures there is none.
    for (const Rect& frame : {Rect{}, hunterSpark[1], Rect{}, hunterSpark[2], Rect{}})
        addShotFrame(frame);
    setFrameTime(frameSeconds);
    setFlashColor(colors::red);
    setSpeed(pace.now());
}

void Enemy_SparkThrower_Spark::leave(Vec2 nozzle) {
    takeOff(nozzle, action::moveBy(wayOut / 100 * speed, getNormalizedDirection() * wayOut));
    darting = false;
    clock = 0;
    grow(0);
    SoundControl::getInstance()->playSound(soundfxtypes::planetspthrowlaunch);
}

// The clock starts in leave(), so the way out counts too: at a pace of 0.4 it takes 0.4 s, and the
// spark is ready after 1.4 s.
bool Enemy_SparkThrower_Spark::hasHovered() const {
    return isFired() && !darting && clock > wayOut / 100 * speed + hoverSeconds;
}

void Enemy_SparkThrower_Spark::dart(Vec2 target) {
    // Aims once at where the target is now. If fire() refuses, darting stays false and the next
    // tick tries again.
    darting = fire(position(), target);
}

void Enemy_SparkThrower_Spark::grow(float share) {
    const float scale = smallest + (1 - smallest) * share;
    sprite->setScale(unstretched(scale), scale);
    const Rect& picture = hunterSpark[0];
    // Measured on the first picture, not on the current one, which is empty for every other step
    // of the flicker.
    setCollisionSize(Size{picture.width * sprite->scaleX(), picture.height * scale} * bodyShare);
}

void Enemy_SparkThrower_Spark::die() {
    StraightShotUnit::die();
    // Shown again after the base class has ended the shot, so that the fade can be seen.
    sprite->setVisible(true);
    sprite->run(action::fadeOut(fadeSeconds));
}

void Enemy_SparkThrower_Spark::tick(float dt, Vec2 centre) {
    clock += dt;
    grow(std::min(clock / (wayOut / 100 * speed), 1.0f));
    sprite->setRotation(sprite->rotation() + degreesPerSecond * dt);
    StraightShotUnit::tick(dt, centre);
}

hitstyle Enemy_SparkThrower_Spark::isHit(int power) {
    const hitstyle style = StraightShotUnit::isHit(power);
    if (health <= 0)
        reward.shotDown(sprite->worldPosition());
    return style;
}

Enemy_SparkThrower::Enemy_SparkThrower(SpriteBatch& batch, int z, directions direction) : Enemy(batch, z) {
    // Each step of the enum after up is 45 degrees clockwise. Sprites turn clockwise but
    // unitVector() counts the other way from the right, so one step gives a rotation of 45 and a
    // spark direction of 90 - 45 = 45.
    const float clockwise = float(int(direction) - int(directions::up)) * 45;
    insertAnimationFrame(sparkNozzle);
    sprite->setRotation(clockwise);
    nextZ = sparks.config(batch, hunterSpark[0], sparksAtOnce, nextZ);
    for (int i = 0; i < sparksAtOnce; i++)
        sparks.getShotUnit(i).setNormalizedDirection(unitVector(90 - clockwise));
    sparks.setIsDestructable(true);
    isLockable(false);
}

void Enemy_SparkThrower::spawn() {
    Enemy::spawn();
    fireClock = interval.now(); // the first one leaves at once
}

void Enemy_SparkThrower::tick(float dt) {
    Enemy::tick(dt);
    // Without a target a spark goes on hovering. This stands in tick() so that sparks still dart
    // when their nozzle is no longer active.
    for (int i = 0; i < sparksAtOnce; i++)
        if (auto& spark = sparks.getShotUnit(i); spark.hasHovered() && entTarget())
            spark.dart(entTarget()->getCollisionPosition());
    sparks.tick(dt);
}

void Enemy_SparkThrower::tickActive(float dt) {
    // The clock runs only within range. If both sparks are out, it isn't set back, and the next
    // one leaves as soon as a unit is free.
    if (inShootingRange() && (fireClock += dt) > interval.now())
        if (auto* spark = sparks.freeUnit()) {
            spark->leave(position());
            fireClock = 0;
        }
    if (!isOnscreen() && sparks.noShotsOnscreen())
        die();
}

bool Enemy_SparkThrower::inShootingRange() const {
    const Vec2 place = getCollisionPosition();
    return place.x > left && place.x < right && place.y > bottom && place.y < top;
}
