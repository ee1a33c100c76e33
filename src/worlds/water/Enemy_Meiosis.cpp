#include "Enemy_Meiosis.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "sheet_waterenemies.h"

namespace {

using namespace sheets::waterenemies;

constexpr ByDifficulty<int> fullHealth = {5, 3, 3, 3};
constexpr float pace = 0.6f; // seconds for 100 px
constexpr float driftedWay = 600;
constexpr Size body{41.25f, 41.25f};
constexpr float turnPerSecond = 600;

constexpr float trembleSeconds = 0.4f, frameSeconds = 0.1f; // before it divides
constexpr std::uint8_t flashOpacity = 127;
constexpr float flashSeconds = 0.5f, flashGrowth = 1.5f;
constexpr float dyingSeconds = 0.4f;

}

Enemy_Meiosis::Enemy_Meiosis(SpriteBatch& batch, int z, Enemy_Meiosis* parent) : Enemy_Basic(batch, z) {
    if (parent)
        parent->child = this;
    undoStretch();
    for (const Rect& look : meiosisCell)
        insertAnimationFrame(look);
    setFrameTime(frameSeconds);
    setDeadFrame(meiosisDead);
    setBodySize(body);
    flash = batch.addSprite(meiosisFlash, nextZ++);
    flash->setVisible(false);
    setSpeed(pace);
    setHealth(fullHealth.now());
    setReward(rewards::enemy);
    isLockable(false);
}

void Enemy_Meiosis::resetEntity() {
    Enemy_Basic::resetEntity();
    divisions.clear();
}

void Enemy_Meiosis::insertStunt(const Leg& leg) {
    if (leg.stunt == drift(0, 0).stunt)
        insertMove(move(leg.values[0] * driftedWay, leg.values[1] * driftedWay));
    else
        divisions.push_back(leg);
}

void Enemy_Meiosis::tickActive(float dt) {
    Enemy_Basic::tickActive(dt);
    if (dividesWithin(0))
        divideNow();
    if (!isOnscreen())
        die();
}

// As long as the next cell still flies from an earlier division, this one waits.
bool Enemy_Meiosis::dividesWithin(float seconds) const {
    return child && !divisions.empty() && child->getState() == entitystates::idle
           && legClock + seconds > divisions.front().values[2];
}

void Enemy_Meiosis::divideNow() {
    child->resetEntity();
    child->setStartPosition(position());
    child->insertLeg(drift(divisions.front().values[0], divisions.front().values[1]));
    for (std::size_t i = 1; i < divisions.size(); i++)
        child->insertLeg(divisions[i]);
    child->spawn();
    divisions.clear();

    sprite->setTextureRect(meiosisCell[0]);
    flash->setPosition(position());
    flash->setRotation(sprite->rotation());
    flash->setScale(widthShare, 1);
    flash->setOpacity(flashOpacity);
    flash->setVisible(true);
    flash->run(action::scaleBy(flashSeconds, flashGrowth, flashGrowth));
    flash->run(action::rotateBy(flashSeconds, turnPerSecond * flashSeconds));
    flash->run(action::fadeOut(flashSeconds));
    SoundControl::getInstance()->playSound(soundfxtypes::watermeiosisdiv);
}

void Enemy_Meiosis::updateSpriteRect(float dt) {
    sprite->turn(turnPerSecond * dt);
    if (dividesWithin(trembleSeconds))
        Enemy_Basic::updateSpriteRect(dt);
}

void Enemy_Meiosis::playDeath() {
    dyingTimer = dyingSeconds;
    sprite->stopAllActions();
    sprite->run(action::fadeOut(dyingSeconds));
}
