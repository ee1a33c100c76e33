#include "Enemy_MetropolisShip.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_metropolisenemies.h"

#include <algorithm>

namespace {

using namespace sheets::metropolisenemies;

struct Tuning {
    int health;
    float shotPace, shotInterval; // s per 100 px, s
};
constexpr ByDifficulty<Tuning> tuning = {{3, 0.25f, 1}, {3, 0.25f, 1}, {3, 0.25f, 1}, {5, 0.2f, 0.75f}};
constexpr int shotsAtOnce = 3;
constexpr float muzzleDistance = 68;

// Its course: px and seconds. From afar it comes closer before it turns.
enum Course { overtaking, passingAfar, approaching, turning, dashing };
constexpr float overtakingWay = 468, overtakingSeconds = 1.4f;
constexpr float afarWay = 438, afarSeconds = 1.75f, afarScale = 0.4f;
constexpr float approachWay = 30, approachSeconds = 0.6f;
constexpr float turningWay = 45, turningSeconds = 0.9f;
constexpr float dashWay = 550, dashSeconds = 2;

constexpr int levelFrame = 3, mostTilt = 3;
constexpr int turn[] = {6, 7, 8, 9, 8, 7};
constexpr int turnedAt = 4; // from there on it is mirrored
constexpr float frameSeconds = 0.15f;

constexpr float streakFrameSeconds = 0.25f, streakWay = 500, streakSeconds = 0.3f;
constexpr Vec2 streakScale{4, 2};
constexpr Vec2 wreckWay{25, -100}; // on its course, and down

}

Enemy_MetropolisShip::Enemy_MetropolisShip(SpriteBatch& batch, int z) : Enemy_SimpleShot(batch, z) {
    jet = batch.addSprite(jetStreak[0], z);
    jet->setScale(streakScale.x, streakScale.y);
    jet->setVisible(false);
    sprite->setZ(z + 1);
    nextZ = z + 2;
    undoStretch();
    insertAnimationFrame(cityFighter[levelFrame]);
    initShots(cityFighterShot[0], shotsAtOnce, tuning.now().shotPace, tuning.now().shotInterval);
    shots.insertShotAnimationFrame(cityFighterShot[1]);
    shots.undoStretch();
    setShotPositionDelta({muzzleDistance, 0});
    setHealth(tuning.now().health);
    setReward(rewards::enemy);
}

void Enemy_MetropolisShip::resetEntity() {
    Enemy_SimpleShot::resetEntity();
    undoStretch();
    jet->stopAllActions();
    jet->setVisible(false);
    hasStreak = false;
}

void Enemy_MetropolisShip::insertStunt(const Leg& leg) {
    if (leg.stunt == streak.stunt) {
        hasStreak = true;
        return;
    }
    heading = sprite->flipX() ? 1 : -1;
    const auto fly = [&](int course, float seconds, float way) {
        path.push_back({stunt(course), action::moveBy(seconds, {heading * way, 0})});
    };
    if (leg.stunt == direct.stunt) {
        fly(overtaking, overtakingSeconds, overtakingWay);
    } else {
        fly(passingAfar, afarSeconds, afarWay);
        fly(approaching, approachSeconds, approachWay);
    }
    fly(turning, turningSeconds, turningWay);
    path.push_back({stunt(dashing).fire(), {}});
}

void Enemy_MetropolisShip::playLeg(int index) {
    PathLeg& next = path[std::size_t(index)];
    if (next.leg.stunt == dashing) {
        const float climb = entTarget() ? entTarget()->getCollisionPosition().y - getCollisionPosition().y : 0;
        next.leg.delta = {-heading * dashWay, climb};
        next.action = action::moveBy(dashSeconds, next.leg.delta);
        shots.justFired();
    }
    Enemy_SimpleShot::playLeg(index);
    const bool afar = next.leg.stunt == passingAfar || next.leg.stunt == approaching;
    isValidForImpact(!afar);
    isLockable(!afar);
    if (next.leg.stunt == turning)
        undoStretch();
    if (next.leg.stunt == passingAfar)
        passAfar(next.action);
    else if (next.leg.stunt == approaching)
        comeCloser();
}

void Enemy_MetropolisShip::passAfar(const Action& flight) {
    undoStretch(afarScale);
    if (!hasStreak)
        return;
    jet->setAnchor({heading > 0 ? 1.0f : 0.0f, 0.5f});
    jet->setPosition(position());
    jet->setVisible(true);
    jet->run(flight);
}

void Enemy_MetropolisShip::comeCloser() {
    sprite->run(action::scaleTo(approachSeconds, widthShare, 1));
    jet->stopAllActions();
    jet->run(action::sequence({action::moveBy(streakSeconds, {-heading * streakWay, 0}), action::hide()}));
}

void Enemy_MetropolisShip::updateSpriteRect(float) {
    jet->setTextureRect(jetStreak[wholeSteps(legClock, streakFrameSeconds) % int(std::size(jetStreak))]);
    const Leg& leg = *currentLeg();
    const int step = wholeSteps(legClock, frameSeconds);
    if (leg.stunt == turning) {
        sprite->setTextureRect(cityFighter[turn[std::min(step, int(std::size(turn)) - 1)]]);
        sprite->setFlipX((heading > 0) != (step >= turnedAt));
    } else {
        const int tilt = std::min(step, mostTilt);
        sprite->setTextureRect(cityFighter[levelFrame + (leg.delta.y > 0 ? -tilt : leg.delta.y < 0 ? tilt : 0)]);
    }
}

bool Enemy_MetropolisShip::fire(Vec2 from) {
    if (!Enemy_SimpleShot::fire(from))
        return false;
    SoundControl::getInstance()->playSound(soundfxtypes::metshipshot);
    return true;
}

void Enemy_MetropolisShip::playDeath() {
    drift({-heading * wreckWay.x, wreckWay.y});
}
