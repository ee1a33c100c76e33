#include "SeekerShot.h"

namespace {

constexpr float stepLength = 30;

}

SeekerShotUnit::~SeekerShotUnit() {
    setLockedTarget(nullptr);
}

bool SeekerShotUnit::fire(Vec2 start, Vec2 towards) {
    const Vec2 way = towards - start;
    if (way == Vec2{})
        return false;
    setLockedTarget(nullptr);
    step = way / way.length() * stepLength;
    takeOff(start, nextStep());
    return true;
}

void SeekerShotUnit::die() {
    setLockedTarget(nullptr);
    BasicShotUnit::die();
}

void SeekerShotUnit::setLockedTarget(CollidableArea* area) {
    if (CollidableArea* former = getLockedTarget())
        former->unlockTarget();
    target = area ? weakTo(*area) : std::weak_ptr<CollidableArea>();
    if (area)
        area->lockTarget();
}

bool SeekerShotUnit::hasTarget() const {
    const CollidableArea* area = getLockedTarget();
    return area && area->isValidForImpact() && area->isLockable();
}

Action SeekerShotUnit::nextStep() {
    return action::sequence({action::moveBy(speed, step), action::call(*this, [this] { updateTrajectory(); })});
}

void SeekerShotUnit::updateTrajectory() {
    if (!isOnscreen())
        return die();
    if (hasTarget()) {
        const Vec2 way = getLockedTarget()->getCollisionCenter() - getCollisionPosition();
        if (way == Vec2{})
            return die();
        step = way / way.length() * stepLength;
    }
    sprite->run(nextStep());
}

bool SeekerShot::fire(Vec2 start) {
    return fireUnit(start, start + initialDirection * stepLength);
}

void SeekerShot::tick(float dt) {
    // A shot that was fired while its target was out of reach turns to it as soon as it can.
    const auto entity = target.lock();
    if (entity && entity->isValidForImpact() && entity->isLockable())
        for (int i = 0; i < numberOfUnits(); ++i)
            if (getShotUnit(i).isFired() && !getShotUnit(i).getLockedTarget())
                getShotUnit(i).setLockedTarget(entity.get());
    LauncherOf::tick(dt);
}
