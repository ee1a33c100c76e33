#include "Enemy_SimpleShot.h"

void Enemy_SimpleShot::initShots(Rect frame, int count, float shotSpeed, float interval) {
    nextZ = shots.config(batch(), frame, count, nextZ);
    resetShots(shotSpeed, interval);
}

void Enemy_SimpleShot::resetShots(float shotSpeed, float interval) {
    shots.setShotSpeed(shotSpeed);
    shots.setInterval(interval);
}

void Enemy_SimpleShot::spawn() {
    shots.justFired(); // the first shot takes an interval too
    Enemy_Basic::spawn();
}

bool Enemy_SimpleShot::canFire() const {
    const Leg* leg = currentLeg();
    return leg && leg->fires && shots.canFire();
}

bool Enemy_SimpleShot::fire(Vec2 from) {
    StraightShotUnit* shot = shots.freeUnit();
    if (!shot)
        return false;
    const bool facesRight = sprite->flipX();
    const float ahead = facesRight ? 1 : -1;
    shot->shotSprite()->setFlipX(facesRight);
    shot->setNormalizedDirection({ahead, 0});
    return shot->fire(from + Vec2{ahead * muzzle.x, muzzle.y});
}

bool Enemy_SimpleShot::fireAtTarget(Vec2 from) {
    return entTarget() && shots.fire(from, entTarget()->getCollisionPosition());
}

void Enemy_SimpleShot::tickActive(float dt) {
    Enemy_Basic::tickActive(dt);
    if (canFire() && fire(position()))
        shots.justFired();
}

// Shots in flight go on whatever became of the enemy.
void Enemy_SimpleShot::tick(float dt) {
    Enemy_Basic::tick(dt);
    shots.tick(dt);
}
