/*
 * Flies a path whose stunt leg hands over to two chained actions: a slide into the target's
 * column, then a straight dash. The dash takes its direction when the slide ends, so what the
 * target does later has no effect on it.
 */
#include "Enemy_Kamikaze.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "sheet_fire_d1.h"

#include <algorithm>

namespace {

using namespace sheets::fire_d1;

constexpr ByDifficulty<int> fullHealth = {1, 2, 2, 3};
constexpr float pace = 0.3f, attackPace = 0.5f; // seconds for 100 px
constexpr float attackLength = 720;             // off the screen from anywhere
constexpr float screenWidth = 479;

}

Enemy_Kamikaze::Enemy_Kamikaze(SpriteBatch& batch, int z) : Enemy_Basic(batch, z) {
    insertAnimationFrame(kamikaze);
    setDeadFrame(kamikazeWreck[randomBelow(2)]);
    setSpeed(pace);
    setHealth(fullHealth.now());
    setReward(rewards::enemy);
}

void Enemy_Kamikaze::playLeg(int index) {
    if (path[std::size_t(index)].leg.kind != Leg::Kind::stunt)
        return Enemy_Basic::playLeg(index);
    legStart = position();
    legClock = 0;
    follow(path[std::size_t(index)].leg.values[0]);
}

void Enemy_Kamikaze::follow(float seconds) {
    const float half = entSize().width / 2, here = getCollisionPosition().x;
    // Clamped so that the whole craft stays within the screen's width. Without a target it keeps
    // its column but still waits out the time before the attack.
    const float goal = entTarget() ? std::clamp(entTarget()->getCollisionPosition().x, half, screenWidth - half) : here;
    sprite->run(
        action::sequence({action::moveBy(seconds, {goal - here, 0}), action::call(*this, [this] { attack(); })}));
}

void Enemy_Kamikaze::attack() {
    const Vec2 way = entTarget() ? entTarget()->getCollisionPosition() - getCollisionPosition() : Vec2{};
    // Nearer than 1 px there is no useful direction, and a zero length can't be divided by, so it
    // dives straight down.
    const Vec2 direction = way.length() < 1 ? Vec2{0, -1} : way / way.length();
    legStart = position();
    legClock = 0;
    // 720 px at 0.5 s for 100 px take 3.6 s.
    sprite->run(action::sequence({action::moveBy(attackLength / 100 * attackPace, direction * attackLength),
                                  action::call(*this, [this] { updateTrajectory(); })}));
    SoundControl::getInstance()->playSound(soundfxtypes::firekamiattack);
}
