#include "Enemy_WastelandShip.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Unstretched.h"
#include "sheet_wastelandenemies.h"

#include <algorithm>

namespace {

using namespace sheets::wastelandenemies;

constexpr ByDifficulty<int> fullHealth = {4, 4, 6, 7};
constexpr float pace = 0.5f, shotPace = 0.4f; // seconds for 100 px
constexpr float shotInterval = 1.5f;
constexpr int levelFrame = 2, shotsAtOnce = 2;
constexpr float dyingSeconds = 0.3f;
constexpr std::uint8_t opacity = 200, phazedOpacity = 1, imageOpacity = 100;
constexpr std::uint32_t shiverRange = 10; // px
constexpr float shiverPace = 0.2f;

float shiverStep() {
    const auto step = float(randomBelow(shiverRange));
    return randomBelow(2) == 0 ? step : -step;
}

}

Enemy_WastelandShip::Enemy_WastelandShip(SpriteBatch& batch, int z) : Enemy_TurnSimpleShot(batch, z) {
    undoStretch();
    for (Afterimage& image : afterimages) {
        image.sprite = sprite->addSprite(wastelandShip[0]);
        image.sprite->setAnchor({0, 0});
        image.sprite->setOpacity(imageOpacity);
        image.sprite->setVisible(false);
    }
    initShots(wastelandShipShot[0], shotsAtOnce, shotPace, shotInterval);
    for (const int frame : {1, 2, 1})
        shots.insertShotAnimationFrame(wastelandShipShot[frame]);
    shots.setShotFrameTime(0.1f);
    shots.undoStretch();
    for (int i = 0; i < int(std::size(wastelandShip)); i++)
        insertAnimationFrame(wastelandShip[i], i == levelFrame);
    for (const Rect& frame : wastelandShipTurn)
        insertTurnAnimationFrame(frame);
    setSpeed(pace);
    setHealth(fullHealth.now());
    setReward(rewards::enemy);
}

void Enemy_WastelandShip::resetEntity() {
    Enemy_TurnSimpleShot::resetEntity();
    sprite->setScaleY(1);
    undoStretch();
    phazes.clear();
    next = nullptr;
    phazing = false;
    isLockable(true);
    for (Afterimage& image : afterimages)
        image.sprite->setVisible(false);
}

void Enemy_WastelandShip::spawn() {
    Enemy_TurnSimpleShot::spawn();
    sprite->setOpacity(opacity);
}

// Where it stands afterwards has nothing to do with how it flew before, so it need not turn for its next leg.
void Enemy_WastelandShip::insertStunt(const Leg& leg) {
    const auto& values = leg.values;
    phazes.push_back({int(path.size()) - 1, values[0], {values[1], values[2]}, values[3] != 0});
    previousDelta = {};
}

void Enemy_WastelandShip::updateTrajectory() {
    if (phazing)
        reappear();
    Enemy_TurnSimpleShot::updateTrajectory();
}

void Enemy_WastelandShip::playLeg(int index) {
    Enemy_TurnSimpleShot::playLeg(index);
    const auto phaze = std::ranges::find(phazes, index, &Phaze::leg);
    next = phaze == phazes.end() ? nullptr : &*phaze;
}

void Enemy_WastelandShip::tickActive(float dt) {
    Enemy_TurnSimpleShot::tickActive(dt);
    if (phazing)
        shiver();
    else if (next && legClock > next->time)
        vanish();
}

void Enemy_WastelandShip::vanish() {
    phazing = true;
    isLockable(false);
    sprite->setOpacity(phazedOpacity);
    for (Afterimage& image : afterimages) {
        image.sprite->setVisible(true);
        image.sprite->setFlipX(sprite->flipX());
    }
    shiver();
    SoundControl::getInstance()->playSound(soundfxtypes::wasteshipphaze);
}

void Enemy_WastelandShip::reappear() {
    phazing = false;
    isLockable(true);
    for (Afterimage& image : afterimages)
        image.sprite->setVisible(false);
    sprite->setOpacity(opacity);
    sprite->setPosition(next->place);
    sprite->setFlipX(next->facesRight);
}

void Enemy_WastelandShip::shiver() {
    for (Afterimage& image : afterimages) {
        image.sprite->setTextureRect(sprite->textureRect());
        if (image.step.running())
            continue;
        const Vec2 step{shiverStep(), shiverStep()};
        image.step = image.sprite->run(action::moveTo(step.length() / 100 * shiverPace, step));
    }
}

void Enemy_WastelandShip::updateSpriteRect(float dt) {
    Enemy_TurnSimpleShot::updateSpriteRect(dt);
    setCollisionSize(sprite->contentSize());
}

// Out of phase nothing hits it, but it still rams the ship.
void Enemy_WastelandShip::addEnemyCollisionRect() {
    setCollisionCenter(getCollisionPosition());
    addImpactArea(phazing ? collidableareatypes::enemyShot : collidableareatypes::enemy);
}

bool Enemy_WastelandShip::fire(Vec2 from) {
    if (!fireAtTarget(from))
        return false;
    SoundControl::getInstance()->playSound(soundfxtypes::wasteshipshot);
    return true;
}

void Enemy_WastelandShip::playDeath() {
    dyingTimer = dyingSeconds;
    sprite->stopAllActions();
    sprite->run(action::fadeOut(dyingSeconds));
}

// The wreck swells, faster and faster.
void Enemy_WastelandShip::tick(float dt) {
    if (getState() == entitystates::dying && dyingTimer > dt / 2) {
        const float scale = 1 + 2 * dt / dyingTimer;
        sprite->setScale(unstretched(scale), scale);
    }
    Enemy_TurnSimpleShot::tick(dt);
}
