#include "Enemy_BlastKickback.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_metropolisenemies.h"

#include <algorithm>

namespace {

using namespace sheets::metropolisenemies;

constexpr ByDifficulty<int> fullHealth = {10, 12, 12, 15};
constexpr float pace = 1.2f; // seconds for 100 px
constexpr float warningSeconds = 2;
constexpr float kick = 180, kickSeconds = 0.5f, recoverySeconds = 0.75f;
constexpr float beamLength = 480, beamSeconds = 0.25f; // to open, and to close again
constexpr float muzzle = 16;                           // from its middle
constexpr float dyingSeconds = 0.6f, sinking = -50;

// Pictures: nose down from 0 to 2, up from 4 to 6, and the same three with warning lights.
constexpr int level = 3, wreck = 7, levelWarning = 12;
constexpr float tiltSeconds = 0.15f, turnSeconds = 0.1f;
constexpr int turn[] = {8, 9, 10, 10, 9, 8}, turnSteps = int(std::size(turn));
constexpr float narrowWidth = 40; // seen from the front

}

Enemy_BlastKickback::Enemy_BlastKickback(SpriteBatch& batch, int z) : Enemy_Basic(batch, z) {
    undoStretch();
    beam = sprite->addSprite(kickbackBeam, -1);
    beam->setVisible(false);
    insertAnimationFrame(kickback[level]);
    setDeadFrame(kickback[wreck]);
    setSpeed(pace);
    setHealth(fullHealth.now());
    setReward(rewards::enemy);
}

void Enemy_BlastKickback::resetEntity() {
    Enemy_Basic::resetEntity();
    beam->stopAllActions();
    beam->setVisible(false);
}

void Enemy_BlastKickback::insertStunt(const Leg& leg) {
    const Vec2 goal{leg.values[0], leg.values[1]};
    const auto flyToGoal = [&] {
        const Vec2 way = goal - pathEnd;
        path.push_back({move(way.x, way.y), action::moveBy(way.length() / 100 * speed, way)});
        pathEnd = goal;
    };
    if (path.empty()) {
        pathEnd = position();
        sprite->setFlipX(goal.x > pathEnd.x);
    }
    flyToGoal();
    if (leg.stunt != blastAt(0, 0).stunt)
        return;
    const Vec2 back{sprite->flipX() ? -kick : kick, 0}, forth = back / -2;
    path.push_back({move(back.x, 0), action::easeOut(action::moveBy(kickSeconds, back), 3)});
    path.push_back({move(forth.x, 0), action::easeIn(action::moveBy(recoverySeconds, forth), 2)});
    pathEnd += back + forth;
}

void Enemy_BlastKickback::playLeg(int index) {
    Enemy_Basic::playLeg(index);
    if (index == thrownBack)
        blast();
}

void Enemy_BlastKickback::blast() {
    const bool right = sprite->flipX();
    const Size body = sprite->contentSize();
    const float length = beamLength / kickbackBeam.width * GameControl::getInstance()->scaleXFactor();
    beam->setAnchor({right ? 0.0f : 1.0f, 0.5f});
    beam->setPosition(body.width / 2 + (right ? muzzle : -muzzle), body.height / 2);
    beam->setScale(length / 2, 0);
    beam->setVisible(true);
    beam->run(action::sequence(
        {action::scaleTo(beamSeconds, length, 1), action::scaleTo(beamSeconds, length, 0), action::hide()}));
    SoundControl::getInstance()->playSound(soundfxtypes::metblastkickbl);
}

bool Enemy_BlastKickback::turnsToLeave() const {
    return moveIndex == leaving && path[leaving].leg.delta.x * path[thrownBack].leg.delta.x > 0;
}

int Enemy_BlastKickback::picture() const {
    const PathLeg& now = path[std::size_t(moveIndex)];
    const int climb = now.leg.delta.y > 0 ? 1 : now.leg.delta.y < 0 ? -1 : 0;
    const int tilt = std::min(wholeSteps(legClock, tiltSeconds), 3);
    switch (moveIndex) {
    case approaching:
        if (now.action.duration() - legClock < warningSeconds && wholeSteps(legClock, frameTime / 2) % 2 == 0)
            return levelWarning + climb;
        break;
    case thrownBack:
        return std::min(tilt, 2);
    case recovering:
        return level;
    default:
        break;
    }
    return level + climb * tilt;
}

void Enemy_BlastKickback::showTurn() {
    const int step = wholeSteps(legClock, turnSeconds);
    if (step >= turnSteps / 2)
        sprite->setFlipX(path[leaving].leg.delta.x > 0);
    sprite->setTextureRect(kickback[step < turnSteps ? turn[step] : level]);
    const bool narrow = step < turnSteps && turn[step] != turn[0];
    setCollisionSize({narrow ? narrowWidth : kickback[0].width, kickback[0].height});
}

void Enemy_BlastKickback::updateSpriteRect(float) {
    if (turnsToLeave())
        showTurn();
    else
        sprite->setTextureRect(kickback[picture()]);
}

void Enemy_BlastKickback::addEnemyCollisionRect() {
    Enemy_Basic::addEnemyCollisionRect();
    if (beam->visible())
        addTurningBox(*beam, collidableareatypes::enemyShot);
}

void Enemy_BlastKickback::playDeath() {
    beam->setVisible(false);
    dyingTimer = dyingSeconds;
    drift({0, sinking});
}
