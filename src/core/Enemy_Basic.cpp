#include "Enemy_Basic.h"

namespace {

// Seconds for a way that counts each axis by its own factor.
float flightTime(Vec2 way, Vec2 paceFactors, float pace) {
    return Vec2{way.x * paceFactors.x, way.y * paceFactors.y}.length() / 100 * pace;
}

// Sideways from the chord. A positive bulge swings out the way the leg goes horizontally and against its climb.
Vec2 bulgeOffset(const Leg& leg) {
    const float length = leg.delta.length();
    if (length == 0)
        return {leg.bulgeWidth, 0};
    const float x = std::abs(leg.delta.y) / length, y = std::abs(leg.delta.x) / length;
    return Vec2{leg.delta.x < 0 ? -x : x, leg.delta.y < 0 ? y : -y} * leg.bulgeWidth;
}

}

void Enemy_Basic::setStartPosition(Vec2 position) {
    setPosition(position);
    sprite->setFlipX(position.x < 240); // pictures face left
}

void Enemy_Basic::insertLeg(const Leg& leg) {
    switch (leg.kind) {
    case Leg::Kind::curve:
        insertCurve(leg);
        break;
    case Leg::Kind::pause:
        insertPause(leg);
        break;
    case Leg::Kind::stunt:
        insertStunt(leg);
        break;
    default:
        insertMove(leg);
    }
}

void Enemy_Basic::insertMove(const Leg& leg) {
    path.push_back({leg, action::moveBy(flightTime(leg.delta, leg.paceFactors, speed), leg.delta)});
}

void Enemy_Basic::insertCurve(const Leg& leg) {
    const float seconds = 2 * flightTime(leg.halfCurve(), leg.paceFactors, speed);
    const Vec2 offset = bulgeOffset(leg);
    path.push_back({leg, action::bezierBy(seconds, offset, leg.delta + offset, leg.delta)});
}

void Enemy_Basic::insertPause(const Leg& leg) {
    path.push_back({leg, action::delay(leg.seconds)});
}

void Enemy_Basic::spawn() {
    Enemy::spawn();
    updateTrajectory();
}

void Enemy_Basic::updateTrajectory() {
    sprite->stopAllActions();
    if (endless && moveIndex + 1 == static_cast<int>(path.size()))
        moveIndex = -1;
    if (++moveIndex < static_cast<int>(path.size()))
        playLeg(moveIndex);
    else
        die();
}

void Enemy_Basic::playLeg(int index) {
    moveIndex = index;
    legStart = position();
    legClock = 0;
    sprite->run(action::sequence({path[index].action, action::call(*this, [this] { updateTrajectory(); })}));
}

const Leg* Enemy_Basic::currentLeg() const {
    return moveIndex >= 0 && moveIndex < static_cast<int>(path.size()) ? &path[moveIndex].leg : nullptr;
}

void Enemy_Basic::tickActive(float dt) {
    updateSpriteRect(dt);
    legClock += dt;
    addEnemyCollisionRect();
}

// The wreck keeps its horizontal pace and sinks, whatever way it was flying.
void Enemy_Basic::playDeath() {
    const Vec2 way = legPace() * dyingTimer;
    drift({way.x, -std::abs(way.y) - 25});
}

Vec2 Enemy_Basic::legPace() const {
    return legClock > 0 ? (position() - legStart) / legClock : Vec2{};
}

void Enemy_Basic::drift(Vec2 delta) {
    sprite->stopAllActions();
    sprite->run(action::moveBy(dyingTimer, delta));
    sprite->run(action::fadeOut(dyingTimer));
}

void Enemy_Basic::resetEntity() {
    Enemy::resetEntity();
    path.clear();
    moveIndex = -1;
    legStart = {};
    legClock = 0;
}
