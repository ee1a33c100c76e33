#include "Enemy_StaticShot.h"

namespace {

// The direction of a way, above 0 and up to 360: straight to the right is 360.
float aimAngle(Vec2 way) {
    const float angle = angleOf(way);
    return angle > 0 ? angle : angle + 360;
}

// Angles rise; half way between two the higher one is nearer. Beyond the last one nothing wraps around.
int nearest(const std::vector<float>& angles, float angle) {
    std::size_t best = 0;
    while (best + 1 < angles.size() && angle >= (angles[best] + angles[best + 1]) / 2)
        ++best;
    return static_cast<int>(best);
}

}

void Enemy_StaticShot::initShots(Rect frame, int ways, float shotSpeed, float interval) {
    nextZ = fan.config(batch(), frame, ways, 3, sprite->z());
    sprite->setZ(nextZ++);
    resetShots(shotSpeed, interval);
}

void Enemy_StaticShot::resetShots(float shotSpeed, float interval) {
    fan.setShotSpeed(shotSpeed);
    fan.setInterval(interval);
    fan.justFired();
}

void Enemy_StaticShot::spawn() {
    Enemy_StaticBasic::spawn();
    updateFiringPosition();
}

void Enemy_StaticShot::updateFiringPosition() {
    if (!firingAngles.empty())
        fan.updateWayDirections(firingAngles[angleIndex]);
}

void Enemy_StaticShot::attack() {
    if (canFire())
        fire();
}

// Shots in flight go on whatever became of the enemy.
void Enemy_StaticShot::tick(float dt) {
    Enemy_StaticBasic::tick(dt);
    fan.tick(dt);
}

void Enemy_StaticShot::resetEntity() {
    Enemy_StaticBasic::resetEntity();
    fan.justFired();
    angleIndex = 0;
}

void Enemy_StaticCannon::insertCannonAngle(Rect frame, float degrees) {
    insertAnimationFrame(frame);
    insertFiringPositionAngle(degrees);
}

void Enemy_StaticCannon::setCannonRotation(float degrees) {
    sprite->setRotation(-degrees);
}

void Enemy_StaticCannon::updateEnemy() {
    checkInterval();
    if (const BasicEntity* target = entTarget()) {
        const Vec2 way = target->getCollisionPosition() - getCollisionPosition();
        angleIndex = way == Vec2{} ? 0 : nearest(firingAngles, aimAngle(way) + sprite->rotation());
    }
    updateFiringPosition();
}

float Enemy_StaticCannon::fanAngle() const {
    return firingAngles[angleIndex] - sprite->rotation();
}

void Enemy_StaticCannon::updateFiringPosition() {
    if (firingAngles.empty())
        return;
    sprite->setTextureRect(frames[angleIndex]);
    fan.updateWayDirections(fanAngle());
}

bool Enemy_StaticCannon::fire() {
    const Vec2 direction = unitVector(fanAngle());
    const Size size = sprite->contentSize();
    return fan.fire(position() + Vec2{direction.x * size.width / 2, direction.y * size.height});
}
