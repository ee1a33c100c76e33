#include "Enemy_HeatSeekerMissile.h"

#include "GameControl.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_wastelandenemies.h"

#include <algorithm>

namespace {

using namespace sheets::wastelandenemies;

constexpr int fullHealth = 3, blastPower = 1000;
constexpr float pace = 0.5f; // seconds for 100 px
constexpr float hiddenX = -45, seekingX = 35, launchLength = 515, launchPace = pace / 2;
constexpr float slideSeconds = 1.4f;  // slow enough for a ship there to get out of its way
constexpr float seenX = -5;           // it touches nobody before: there may be a ship right by the edge
constexpr float extraSeconds = 1.68f; // from its start to its launch, on top of what its wave says

// Where it can follow the ship to, how near is near enough, and how it looks on its way there and when it is there.
constexpr float lowest = 14.5f, highest = 265.5f, nearEnough = 2;
constexpr float tilt = 3, trembleSeconds = 0.1f;

constexpr float blastPictureSeconds = 0.06f, kindling = 0.2f, growth = 0.3f;

}

Enemy_HeatSeekerMissile::Enemy_HeatSeekerMissile(SpriteBatch& batch, int z) : Enemy(batch, z) {
    undoStretch();
    for (const Rect& frame : heatSeeker)
        insertAnimationFrame(frame);
    setHealth(fullHealth);
    setPower(blastPower);
    setReward(rewards::enemy);
    isLockable(false);
}

void Enemy_HeatSeekerMissile::resetEntity() {
    Enemy::resetEntity();
    sprite->setRotation(0);
    sprite->setScaleY(1);
    undoStretch();
}

void Enemy_HeatSeekerMissile::spawn() {
    Enemy::spawn();
    stage = Stage::entering;
    untilLaunch = seekSeconds + extraSeconds;
    climb = 0;
    setPosition({hiddenX, position().y}); // nearer than its wave says: nearly all of its slide is seen
    sprite->run(action::sequence({action::moveTo(slideSeconds, {seekingX, position().y}),
                                  action::call(*this, [this] { stage = Stage::seeking; })}));
}

void Enemy_HeatSeekerMissile::tickActive(float dt) {
    untilLaunch -= dt;
    if (stage == Stage::seeking)
        untilLaunch > 0 ? follow() : launch();
    updateSpriteRect(dt);
    addEnemyCollisionRect();
}

void Enemy_HeatSeekerMissile::follow() {
    const float here = getCollisionPosition().y;
    const float there = entTarget() ? std::clamp(entTarget()->getCollisionPosition().y, lowest, highest) : here;
    const int nowClimbs = there > here + nearEnough ? 1 : there < here - nearEnough ? -1 : 0;
    if (nowClimbs == 0 && climb == 0 && sprite->runningActions() > 0)
        return;
    climb = nowClimbs;
    sprite->stopAllActions();
    sprite->setRotation(tilt * float(-climb));
    if (climb != 0)
        sprite->run(action::moveBy(std::abs(there - here) / 100 * pace, {0, there - here}));
    else
        sprite->run(
            action::repeatForever(action::sequence({action::moveBy(0, {0, 1}), action::delay(trembleSeconds),
                                                    action::moveBy(0, {0, -1}), action::delay(trembleSeconds)})));
}

void Enemy_HeatSeekerMissile::launch() {
    stage = Stage::launched;
    sprite->stopAllActions();
    sprite->setRotation(0);
    sprite->run(action::sequence(
        {action::moveBy(launchLength / 100 * launchPace, {launchLength, 0}), action::call(*this, [this] { die(); })}));
}

hitstyle Enemy_HeatSeekerMissile::isHit(int power) {
    return stage == Stage::blast ? hitstyle::nothing : Enemy::isHit(power);
}

// It touched something. The ball of fire grows, then goes on growing while it fades and harms nobody any more.
void Enemy_HeatSeekerMissile::hit(hitstyle) {
    if (stage == Stage::blast || getState() != entitystates::active)
        return;
    stage = Stage::blast;
    health = 0;
    frameIndex = 0;
    frameClock = 0;
    sprite->stopAllActions();
    sprite->setRotation(0);
    sprite->setTextureRect(heatSeekerBlast[0]);
    const float stretch = GameControl::getInstance()->scaleXFactor();
    sprite->run(action::sequence({action::delay(kindling), action::scaleTo(growth, 2 / stretch, 2),
                                  action::call(*this, [this] { isValidForImpact(false); }),
                                  action::together({action::scaleTo(growth, 3 / stretch, 3), action::fadeOut(growth)}),
                                  action::call(*this, [this] { die(); })}));
    SoundControl::getInstance()->playSound(soundfxtypes::wasteheatmissblow);
}

void Enemy_HeatSeekerMissile::updateSpriteRect(float dt) {
    if (stage != Stage::blast)
        return Enemy::updateSpriteRect(dt);
    if (!stepIsOver(frameClock, dt, blastPictureSeconds))
        return;
    frameIndex = frameIndex == 4 ? 2 : frameIndex + 1;
    sprite->setTextureRect(heatSeekerBlast[frameIndex]);
}

void Enemy_HeatSeekerMissile::addEnemyCollisionRect() {
    if (position().x < seenX)
        return;
    setCollisionCenter(getCollisionPosition());
    setCollisionSize(sprite->contentSize() * sprite->scaleY());
    addImpactArea(collidableareatypes::enemy);
    addImpactArea(collidableareatypes::harmfulToEnemies);
}
