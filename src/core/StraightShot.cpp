#include "StraightShot.h"

#include "Random.h"

namespace {

constexpr float flightLength = 500;

// Up to `error` whole pixels to one side or the other.
float scatter(float error) {
    const bool up = randomNumber() % 2 == 1;
    const auto distance = static_cast<float>(randomBelow(error > 0 ? static_cast<std::uint32_t>(error) : 0));
    return up ? distance : -distance;
}

}

bool StraightShotUnit::fire(Vec2 start) {
    fly(start, direction);
    return true;
}

bool StraightShotUnit::fire(Vec2 start, Vec2 target) {
    setPosition(start);
    const Vec2 way = target - getCollisionPosition();
    if (way == Vec2{})
        return false;
    fly(start, way / way.length());
    return true;
}

bool StraightShotUnit::drunkFire(Vec2 start, Vec2 target, Vec2 error) {
    return fire(start, scattered(target, error));
}

Vec2 StraightShotUnit::scattered(Vec2 target, Vec2 error) {
    target.x += scatter(error.x);
    target.y += scatter(error.y);
    return target;
}

void StraightShotUnit::fly(Vec2 start, Vec2 unitVector) {
    takeOff(start, thenDie(action::moveBy(flightLength / 100 * speed, unitVector * flightLength)));
}

void StraightShot::setNormalizedDirection(Vec2 unitVector) {
    for (int i = 0; i < numberOfUnits(); ++i)
        getShotUnit(i).setNormalizedDirection(unitVector);
}

bool StraightShot::fire(Vec2 start) {
    return fireUnit(start);
}

bool StraightShot::fire(Vec2 start, Vec2 target) {
    return fireUnit(start, target);
}
