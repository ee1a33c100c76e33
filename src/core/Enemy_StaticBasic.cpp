#include "Enemy_StaticBasic.h"

#include "EffectsControl.h"
#include "Steps.h"

#include <algorithm>

namespace {
constexpr std::size_t mostIntervals = 3;
}

void Enemy_StaticBasic::insertAttackInterval(AttackInterval interval) {
    if (intervals.size() < mostIntervals)
        intervals.push_back(interval);
}

void Enemy_StaticBasic::resetEntity() {
    Enemy::resetEntity();
    intervals.clear();
    currentInterval = -1;
    attacking = false;
}

bool Enemy_StaticBasic::isOnInterval(const AttackInterval& interval) const {
    const bool alongX = interval.axis == AttackInterval::Axis::x;
    const float centre = alongX ? getCollisionPosition().x : getCollisionPosition().y;
    const float half = (alongX ? entSize().width : entSize().height) / 2;
    return interval.start < centre + half && interval.start + interval.length > centre - half;
}

// It stays with the interval it has entered until it has left it.
void Enemy_StaticBasic::checkInterval() {
    if (currentInterval >= 0) {
        if (!isOnInterval(intervals[currentInterval]))
            currentInterval = -1;
    } else {
        const auto entered =
            std::ranges::find_if(intervals, [this](const AttackInterval& interval) { return isOnInterval(interval); });
        if (entered != intervals.end())
            currentInterval = static_cast<int>(entered - intervals.begin());
    }
    attacking = currentInterval >= 0;
}

void Enemy_StaticBasic::tickActive(float dt) {
    updateEnemy();
    updateSpriteRect(dt);
    attack();
    addEnemyCollisionRect();
    if (!isOnscreen())
        die();
}

// Its pictures are no loop: each kind has its own.
void Enemy_StaticBasic::updateSpriteRect(float dt) {
    if (frames.size() >= 2 && stepIsOver(frameClock, dt, frameTime))
        updateSpriteRectAction();
}

void Enemy_StaticBasic::playDeath() {
    Enemy::playDeath();
    EffectsControl::getInstance()->addEffect(sprite->worldPosition(), effecttypes::bigExplosion);
}
