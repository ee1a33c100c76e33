/*
 * Charges a turret and fires a single bolt, again and again. The turret's clock times the charge,
 * and fire() gives the bolt its muzzle and target. The bolt then runs on chained sprite actions:
 * it grows, takes off and flies, or shrinks when it hits. The turret asks the bolt for its state
 * to time the flash and the next charge.
 */
#include "Enemy_RingCannon.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_fire_e.h"

#include <cmath>

namespace {

using namespace sheets::fire_e;

// Seconds between two bolts, and their pace (seconds for 100 px).
struct Tuning {
    float interval, boltSpeed;
};
constexpr ByDifficulty<Tuning> tuning = {{2, 0.4f}, {2, 0.4f}, {1, 0.3f}, {1, 0.3f}};

constexpr float boltStretch = 3, flightLength = 500;
constexpr float glowDelay = 0.1f, flashStep = 0.05f, dyingSeconds = 0.2f;
constexpr float bodyShare = 0.9f; // of the picture
constexpr Vec2 muzzle{14, 0}, flashPlace{38, 15};

}

Enemy_RingCannon_Laser::Enemy_RingCannon_Laser(std::shared_ptr<Sprite> ownSprite)
    : BasicShotUnit(std::move(ownSprite)) {
    addShotFrame(ringCannonLaser[1]);
    setSpeed(tuning.now().boltSpeed);
    willDieOnHit(false);
}

float Enemy_RingCannon_Laser::growSeconds() const {
    // The speed is seconds for 100 px, so growing lasts as long as a flight of 60 px: 0.24 s at a
    // speed of 0.4.
    return 0.6f * speed;
}

Vec2 Enemy_RingCannon_Laser::tip() const {
    const Size size = sprite->contentSize();
    return sprite->toWorld({size.width, size.height / 2});
}

bool Enemy_RingCannon_Laser::fire(Vec2 from, Vec2 target) {
    setPosition(from);
    const Vec2 way = target - getCollisionPosition();
    // Without a direction the division by the length below would fail.
    if (way == Vec2{})
        return false;
    sprite->stopAllActions();
    // Held by its tail, the bolt stretches forward out of the muzzle and not to both sides.
    sprite->setAnchor({0, 0.5f});
    sprite->setRotation(-angleOf(way));
    sprite->setScaleX(0);
    sprite->setVisible(true);
    // Fixed now but started after the growth, so the bolt doesn't follow a moving target. At a
    // speed of 0.4 the 500 px take 2 s.
    const Action flight = thenDie(action::moveBy(flightLength / 100 * speed, way / way.length() * flightLength));
    growth = sprite->run(action::sequence({action::scaleTo(growSeconds(), boltStretch, 1),
                                           action::call(*this, [this, from, flight] { takeOff(from, flight); })}));
    return true;
}

void Enemy_RingCannon_Laser::tick(float dt, Vec2 tail) {
    BasicShotUnit::tick(dt, tail);
    if (isValidForImpact())
        addImpactLine(tail, toPlayField(tip()), collidableareatypes::enemyShot);
}

void Enemy_RingCannon_Laser::hit(hitstyle) {
    // Taken before the anchor moves to the tip. Position and anchor then change together, so the
    // tip stays where it struck and the shrinking draws the tail in.
    const Vec2 impact = sprite->parent()->toLocal(tip());
    sprite->stopAllActions();
    sprite->setAnchor({1, 0.5f});
    sprite->setPosition(impact);
    isValidForImpact(false);
    sprite->run(thenDie(action::scaleTo(growSeconds(), 0, 1)));
}

Enemy_RingCannon::Enemy_RingCannon(SpriteBatch& ring, int z, SpriteBatch& battlefield)
    : Enemy_StaticBasic(ring, z),
      flash(sprite->addSprite(ringCannonFlash[0], 1)),
      bolt(battlefield.addSprite(ringCannonLaser[0])) {
    insertAnimationFrame(ringCannon[0]);
    flash->setPosition(flashPlace);
    flash->setVisible(false);
    setReward({10, true});
}

void Enemy_RingCannon::setRotation(float degrees) {
    sprite->setRotation(-degrees);
    const Size body = ringCannon[0].size() * bodyShare;
    // At 90 or 270 degrees the remainder is 90, so width and height change places; at 0 or 180
    // they stay. Other angles would get a box that doesn't fit.
    const bool upright = std::fmod(degrees, 180.0f) != 0;
    setBodySize(upright ? Size{body.height, body.width} : body);
}

void Enemy_RingCannon::tick(float dt) {
    Enemy_StaticBasic::tick(dt);
    // Ticked here and not in tickActive(), so that a bolt under way isn't tied to the turret being
    // active; isDone() waits for it.
    bolt.tick(dt);
}

void Enemy_RingCannon::tickActive(float dt) {
    clock += dt;
    flash->setVisible(bolt.isGrowing());
    // The clock runs on from the shot to time the flash, then is held at 0 during the flight, so
    // the next charge starts after it.
    if (bolt.isGrowing())
        flash->setTextureRect(ringCannonFlash[wholeSteps(clock, flashStep) % 2]);
    else if (bolt.isFired())
        clock = 0;
    else
        charge();
    Enemy_StaticBasic::tickActive(dt);
}

void Enemy_RingCannon::charge() {
    sprite->setTextureRect(ringCannon[clock > glowDelay ? 1 : 0]);
    // Without a target the clock runs on, and the turret fires as soon as there is one.
    if (clock > tuning.now().interval && entTarget())
        fire();
}

void Enemy_RingCannon::fire() {
    // The turret and the bolt hang in different batches, so the muzzle goes through world
    // coordinates.
    const Vec2 from = bolt.shotSprite()->parent()->toLocal(sprite->toWorldFromAnchor(muzzle));
    // Reset even if the bolt then refuses to start; the next try comes a full interval later.
    clock = 0;
    sprite->setTextureRect(ringCannon[0]);
    if (bolt.fire(from, entTarget()->getCollisionPosition()))
        SoundControl::getInstance()->playSound(soundfxtypes::fireringclaser);
}

void Enemy_RingCannon::playDeath() {
    dyingTimer = dyingSeconds;
    flash->setVisible(false);
    Enemy_StaticBasic::playDeath();
}
