/*
 * The rocket rises on one timed action that ends in die(), unless a hit comes first. The hit
 * replaces that action with a sag, and from there burst(), fade() and die() follow each other as
 * calls at the end of timed sequences on the sprite. Meanwhile tickActive changes the pictures and
 * adds the areas that fit the stage. From hit to end it takes 0.8 + 0.3 + 0.6 = 1.7 seconds.
 */
#include "Enemy_BrokenMissile.h"

#include "SoundControl.h"
#include "Steps.h"
#include "sheet_wastelandenemies.h"

namespace {

using namespace sheets::wastelandenemies;

constexpr int blastPower = 1000;
constexpr float endOfRise = 126; // just above the screen, with its flame
constexpr float sag = 40, sagSeconds = 0.8f;
constexpr float burstSeconds = 0.3f, fadeSeconds = 0.6f;
constexpr float blinkSeconds = 0.15f, alarmSeconds = 0.05f, pictureSeconds = 0.05f;
// Also the number of pictures before it, 0 to 2, which alternate while it rises.
constexpr int dyingFlame = 3;
constexpr float blastShare = 0.9f; // of its picture that harms

}

Enemy_BrokenMissile::Enemy_BrokenMissile(SpriteBatch& batch, int z) : Enemy(batch, z) {
    undoStretch();
    insertAnimationFrame(brokenMissile);
    flame = sprite->addSprite(brokenMissileFlame[0]);
    flame->setAnchor({0.5f, 1});
    flame->setPosition(brokenMissile.width / 2, 0);
    const auto addHalves = [&](auto& halves, const Rect& picture) {
        for (int right = 0; right < 2; right++) {
            halves[right] = sprite->addSprite(picture, right + 1);
            // Both halves meet at the middle of the rocket and are anchored there, so scaling them
            // spreads the blast evenly to both sides.
            halves[right]->setAnchor({right ? 0.0f : 1.0f, 0.5f});
            halves[right]->setPosition(brokenMissile.width / 2, brokenMissile.height / 2);
            halves[right]->setFlipX(right != 0);
            halves[right]->setVisible(false);
        }
    };
    addHalves(blast, brokenMissileBlast[0]);
    addHalves(shock, brokenMissileShock[0]);
    setReward({10, true, {}});
    isLockable(false);
}

void Enemy_BrokenMissile::resetEntity() {
    Enemy::resetEntity();
    flame->setTextureRect(brokenMissileFlame[0]);
    flame->setOpacity(255);
    for (int i = 0; i < 2; i++) {
        blast[i]->setVisible(false);
        shock[i]->setVisible(false);
    }
    // Takes back the power that burst() gave it.
    setPower(1);
}

void Enemy_BrokenMissile::spawn() {
    Enemy::spawn();
    stage = Stage::rising;
    blinkClock = 0;
    tint(colors::white);
    // Whatever height it starts from, the rise takes riseSeconds, so a longer way means a faster
    // rocket.
    sprite->run(action::sequence(
        {action::moveBy(riseSeconds, {0, endOfRise - position().y}), action::call(*this, [this] { die(); })}));
}

hitstyle Enemy_BrokenMissile::isHit(int) {
    // The power of the hit does not count, and further hits must not start the sag again.
    if (stage != Stage::rising)
        return hitstyle::ineffective;
    stage = Stage::sagging;
    shotDown();
    flame->setTextureRect(brokenMissileFlame[dyingFlame]);
    // The rise ends in die(), which would otherwise cut the explosion short.
    sprite->stopAllActions();
    sprite->run(action::sequence({action::moveBy(sagSeconds, {0, -sag}), action::call(*this, [this] { burst(); })}));
    return hitstyle::effective;
}

void Enemy_BrokenMissile::burst() {
    stage = Stage::bursting;
    setPower(blastPower);
    tint(colors::red);
    for (int i = 0; i < 2; i++) {
        // Set while the shock is still hidden. fade() shows it at this size and pulls it out flat,
        // from 1.5 to 5 wide and from 1 to 0.1 high.
        shock[i]->setScale(1.5f, 1);
        blast[i]->setScale(0.5f, 2.1f);
        blast[i]->setVisible(true);
        blast[i]->run(action::scaleTo(burstSeconds, 1.5f, 2.1f));
    }
    sprite->run(action::sequence({action::delay(burstSeconds), action::call(*this, [this] { fade(); })}));
    SoundControl::getInstance()->playSound(soundfxtypes::wastebrkmissblow);
}

void Enemy_BrokenMissile::fade() {
    stage = Stage::fading;
    // Body and flame vanish at once. The halves keep their opacity and go on until their scaling
    // ends.
    sprite->setOpacity(0);
    flame->setOpacity(0);
    for (int i = 0; i < 2; i++) {
        shock[i]->setVisible(true);
        shock[i]->run(action::scaleTo(fadeSeconds, 5, 0.1f));
        blast[i]->run(action::scaleTo(fadeSeconds, 0));
    }
    sprite->run(action::sequence({action::delay(fadeSeconds), action::call(*this, [this] { die(); })}));
}

void Enemy_BrokenMissile::tickActive(float dt) {
    updateSpriteRect(dt);
    addEnemyCollisionRect();
}

void Enemy_BrokenMissile::updateSpriteRect(float dt) {
    if (stage == Stage::rising)
        blink(dt, blinkSeconds);
    else if (stage == Stage::sagging)
        return blink(dt, alarmSeconds);
    if (!stepIsOver(frameClock, dt, pictureSeconds))
        return;
    ++frameIndex;
    if (stage == Stage::rising)
        return flame->setTextureRect(brokenMissileFlame[frameIndex % dyingFlame]);
    for (int i = 0; i < 2; i++) {
        blast[i]->setTextureRect(brokenMissileBlast[frameIndex % 2]);
        shock[i]->setTextureRect(brokenMissileShock[frameIndex % 2]);
    }
}

// Has its own clock, because during the rise the flame's pictures change at another interval.
void Enemy_BrokenMissile::blink(float dt, float interval) {
    if (stepIsOver(blinkClock, dt, interval))
        tint(isRed ? colors::white : colors::red);
}

void Enemy_BrokenMissile::tint(Color color) {
    isRed = color == colors::red;
    sprite->setColor(color);
    flame->setColor(color);
}

void Enemy_BrokenMissile::addEnemyCollisionRect() {
    const float flameHeight = brokenMissileFlame[0].height;
    // One box for rocket and flame. With a flame 20 high, the middle moves down by 10 and the
    // height grows by 20, so the top edge stays where it was.
    setCollisionCenter(getCollisionPosition() - Vec2{0, flameHeight / 2});
    setCollisionSize({brokenMissile.width, brokenMissile.height + flameHeight});
    if (stage != Stage::fading) // then there is nothing left of it
        addImpactArea(collidableareatypes::enemy);
    // Relies on the order of Stage. The blast still harms while it shrinks in the fading stage,
    // and its box shrinks with it.
    if (stage >= Stage::bursting)
        addBlastArea(*blast[0], blastShare);
    if (stage == Stage::fading)
        addBlastArea(*shock[0], 1);
}

void Enemy_BrokenMissile::addBlastArea(const Sprite& half, float widthShare) {
    const Size size = half.scaledSize();
    // Both halves have the same scale, so one is measured and doubled: a half 40 wide with a share
    // of 0.9 gives 2 * 40 * 0.9 = 72 at a sprite scale of 1.
    const Size both{2 * size.width * sprite->scaleX() * widthShare, size.height * blastShare};
    addImpactBox(getCollisionPosition(), both, collidableareatypes::enemyShot);
    // The same box once more, as the first harms the ship and this one the other enemies.
    addImpactBox(getCollisionPosition(), both, collidableareatypes::harmfulToEnemies);
}
