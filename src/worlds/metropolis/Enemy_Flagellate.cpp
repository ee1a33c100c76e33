#include "Enemy_Flagellate.h"

#include "sheet_metropolis_train.h"

namespace {

using namespace sheets::metropolis_train;

constexpr int fullHealth = 3;
constexpr Size body{44, 18};
constexpr float leftEdge = -22, rightEdge = 502;
constexpr float creep = 104.8f, creepSeconds = 1, dashSeconds = 1.5f;
constexpr float dyingSeconds = 0.4f;

}

Enemy_Flagellate::Enemy_Flagellate(SpriteBatch& batch, int z) : Enemy_Basic(batch, z) {
    for (const int frame : {0, 1, 2, 3, 2, 1})
        insertAnimationFrame(flagellate[frame]);
    setBodySize(body);
    setHealth(fullHealth);
    setReward({10, true, effecttypes::explosion});
    isLockable(false);
}

void Enemy_Flagellate::insertStunt(const Leg& leg) {
    const float ahead = leg.values[0];
    setPosition({ahead > 0 ? leftEdge : rightEdge, position().y + leg.values[1]});
    sprite->setFlipX(ahead > 0);
    path.push_back({leg, action::moveBy(creepSeconds, {ahead * creep, 0})});
    path.push_back({leg, action::moveBy(dashSeconds, {ahead * (rightEdge - leftEdge - creep), 0})});
}

void Enemy_Flagellate::playDeath() {
    dyingTimer = dyingSeconds;
    drift({});
}
