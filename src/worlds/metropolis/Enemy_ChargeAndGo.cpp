#include "Enemy_ChargeAndGo.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_metropolisenemies.h"

#include <algorithm>

namespace {

using namespace sheets::metropolisenemies;

constexpr ByDifficulty<int> fullHealth = {3, 3, 4, 5};
constexpr float pace = 0.8f; // seconds for 100 px
constexpr float rush = 480, rushSeconds = 0.72f;
constexpr int levelFrame = 2;
constexpr Size body{38, 38};
constexpr Vec2 behindBody{9, 3}, behindTail{24, 4}; // from the picture's middle, x counts against its heading
constexpr float ballSize = 2, fadeSeconds = 1;
constexpr float farthestDrift = 100; // of a wreck

}

Enemy_ChargeAndGo::Enemy_ChargeAndGo(SpriteBatch& batch, int z) : Enemy_Turn(batch, z) {
    ball = batch.addSprite(chargeBall[0], z);
    trail = batch.addSprite(chargeTrail, z);
    hideBall();
    sprite->setZ(z + 1);
    nextZ = z + 2;
    undoStretch();
    for (int i = 0; i < int(std::size(chargeFighter)); i++)
        insertAnimationFrame(chargeFighter[i], i == levelFrame);
    for (const Rect& frame : chargeFighterTurn)
        insertTurnAnimationFrame(frame);
    setBodySize(body);
    setSpeed(pace);
    setHealth(fullHealth.now());
    setReward(rewards::enemy);
}

void Enemy_ChargeAndGo::resetEntity() {
    Enemy_Turn::resetEntity();
    hideBall();
}

void Enemy_ChargeAndGo::die() {
    Enemy_Turn::die();
    if (getHealth() > 0)
        hideBall();
    SoundControl::getInstance()->stopSound(soundfxtypes::metchandgoch);
    SoundControl::getInstance()->stopSound(soundfxtypes::metchandgogo);
}

void Enemy_ChargeAndGo::insertStunt(const Leg& leg) {
    path.push_back({leg, action::delay(leg.values[0])});
    path.push_back({leg, {}}); // the rush, to wherever it looks then
}

void Enemy_ChargeAndGo::playLeg(int index) {
    const Leg& leg = path[std::size_t(index)].leg;
    const bool last = index + 1 == int(path.size());
    if (leg.kind == Leg::Kind::stunt && last)
        letGo();
    Enemy_Turn::playLeg(index);
    if (leg.kind == Leg::Kind::stunt && !last)
        startCharge(leg.values[0]);
}

void Enemy_ChargeAndGo::startCharge(float seconds) {
    charge = Charge::charging;
    const Vec2 tail = position() + Vec2{-ahead() * behindTail.x * widthShare, behindTail.y};
    ball->setPosition(tail);
    trail->setPosition(tail);
    trail->setAnchor({ahead() > 0 ? 0.0f : 1.0f, 0.5f});
    ball->setScale(0);
    ball->setVisible(true);
    scaleBall(seconds, ballSize);
    SoundControl::getInstance()->playSound(soundfxtypes::metchandgoch);
}

void Enemy_ChargeAndGo::letGo() {
    charge = Charge::released;
    path.back().action =
        action::together({action::moveBy(rushSeconds, {ahead() * rush, 0}), action::delay(fadeSeconds)});
    scaleBall(fadeSeconds, 0);
    trail->setScaleX(0);
    trail->setVisible(true);
    trail->run(
        action::together({action::scaleTo(rushSeconds, rush / chargeTrail.width, 1), action::fadeOut(fadeSeconds)}));
    SoundControl::getInstance()->stopSound(soundfxtypes::metchandgoch);
    SoundControl::getInstance()->playSound(soundfxtypes::metchandgogo);
}

void Enemy_ChargeAndGo::scaleBall(float seconds, float size) {
    ball->stopAllActions();
    ball->run(action::scaleTo(seconds, size * widthShare, size));
}

void Enemy_ChargeAndGo::hideBall() {
    charge = Charge::none;
    for (const auto& part : {ball, trail}) {
        part->stopAllActions();
        part->setVisible(false);
        part->setOpacity(255);
    }
}

void Enemy_ChargeAndGo::updateSpriteRect(float dt) {
    Enemy_Turn::updateSpriteRect(dt);
    ball->setTextureRect(chargeBall[charge == Charge::charging ? wholeSteps(legClock, frameTime) % 2 : 0]);
}

void Enemy_ChargeAndGo::addEnemyCollisionRect() {
    setCollisionCenter(getCollisionPosition() + Vec2{-ahead() * behindBody.x * widthShare, behindBody.y});
    addImpactArea(collidableareatypes::enemy);
    if (charge != Charge::none)
        addImpactBox(*ball, {0, 0, chargeBall[0].width, chargeBall[0].height}, collidableareatypes::enemyShot);
}

void Enemy_ChargeAndGo::playDeath() {
    const Vec2 way = legPace() * dyingTimer;
    drift({std::clamp(way.x, -farthestDrift, farthestDrift), -std::abs(way.y) - 25});
    for (const auto& part : {ball, trail}) {
        part->stopAllActions();
        part->run(action::fadeOut(dyingTimer));
    }
}
