#include "WastelandBoss_Weapons.h"

#include <algorithm>

namespace {

constexpr float growth = 1.5f, largest = 5; // of the crescent's height, each second and at most

constexpr float throwLength = 200, throwPace = 2, throwEase = 1.5f; // the pace in units of its speed
constexpr float stepLength = 25, stepPace = 0.25f, caughtWithin = 20;
constexpr float turnsPerSecond = 1;

}

void WastelandBoss_SlashBlast::fire(Vec2 start) {
    sprite->setScaleY(1);
    StraightShotUnit::fire(start);
}

void WastelandBoss_SlashBlast::tick(float dt, Vec2 centre) {
    sprite->setScaleY(std::min(largest, sprite->scaleY() + growth * dt));
    StraightShotUnit::tick(dt, centre);
    setCollisionSize(sprite->scaledSize());
}

void WastelandBoss_Boomerang::fire(const BasicEntity& from, const BasicEntity& target) {
    const Vec2 way = target.getCollisionPosition() - from.getCollisionPosition();
    if (way == Vec2{})
        return;
    thrower = &from;
    const Action flight = action::moveBy(throwPace * speed, way / way.length() * throwLength);
    takeOff(from.position(),
            action::sequence({action::easeOut(flight, throwEase), action::call(*this, [this] { flyBack(); })}));
}

void WastelandBoss_Boomerang::flyBack() {
    const Vec2 way = thrower->position() - position();
    if (way.length() < caughtWithin)
        return die();
    sprite->run(action::sequence({action::moveBy(stepPace * speed, way / way.length() * stepLength),
                                  action::call(*this, [this] { flyBack(); })}));
}

void WastelandBoss_Boomerang::tick(float dt, Vec2 centre) {
    sprite->setRotation(sprite->rotation() + 360 * turnsPerSecond * dt);
    BasicShotUnit::tick(dt, centre);
}
