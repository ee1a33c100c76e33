/*
 * Lives through two phases, switched by one flag. While charging it glides between two ends by
 * actions that renew themselves, and a gauge fills; it adds no impact box in that time, so nothing
 * can touch it. Then the emitter vanishes, the beam and its flash play their pictures once at the
 * spot reached, harming what they cover, and the enemy dies with the last one.
 */
#include "Enemy_ElectricBolt.h"

#include "SoundControl.h"
#include "Steps.h"
#include "Unstretched.h"
#include "sheet_planetenemies.h"

namespace {

using namespace sheets::planetenemies;

constexpr float chargeSeconds = 5, nearlyCharged = 0.8f; // of it: then the gauge blinks
constexpr float stepSeconds = 0.08f;
constexpr float pace = 0.4f; // seconds for 100 px
constexpr float leftEnd = 20, rightEnd = 459, middle = 240;
constexpr float hanging = -50, descentSeconds = 0.3f; // the lower end of the housing, which comes down at first
constexpr float strikeWidth = 1.5f, strikeHeight = 2;

}

Enemy_ElectricBolt::Enemy_ElectricBolt(SpriteBatch& batch, int z) : Enemy(batch, z) {
    sprite->setScaleX(unstretched());
    const auto add = [this](Rect picture, Vec2 anchor, Vec2 place) {
        auto part = sprite->addSprite(picture);
        part->setAnchor(anchor);
        part->setPosition(place);
        return part;
    };
    // Anchored at their upper edge, beam and flash grow downwards from the emitter's place when
    // they are scaled.
    beam = add(columnBeam[0], {0.5f, 1}, {});
    flash = add(columnFlash[0], {0.5f, 1}, {});
    for (const auto& part : {beam, flash})
        part->setScale(strikeWidth, strikeHeight);
    gauge = add(emitterCharge[0], {0.5f, 0}, {0, hanging});
    housing = add(emitterCase, {0.5f, 0}, {0, hanging});
    isLockable(false);
}

void Enemy_ElectricBolt::spawn() {
    Enemy::spawn();
    charged = 0;
    striking = false;
    frameIndex = 0;
    gauge->setScaleY(0);
    for (const auto& part : {gauge, housing})
        part->setVisible(true);
    for (const auto& part : {beam, flash})
        part->setVisible(false);
    // Hanging is negative, so this lifts the emitter by 50; the action then brings it down to
    // where its wave put it.
    setPosition(position() - Vec2{0, hanging});
    sprite->run(action::moveBy(descentSeconds, {0, hanging}));
    // Sets off towards the farther end. From 100 it goes right by 359, which takes about 1.44
    // seconds.
    glide(position().x <= middle);
}

void Enemy_ElectricBolt::glide(bool toRight) {
    const float way = (toRight ? rightEnd : leftEnd) - position().x;
    const Action move = action::moveBy(std::abs(way) / 100 * pace, {way, 0});
    // The call at the end starts the way back, so the gliding goes on until charge() stops all
    // actions.
    sprite->run(
        action::sequence({action::easeSineInOut(move), action::call(*this, [this, toRight] { glide(!toRight); })}));
}

void Enemy_ElectricBolt::tickActive(float dt) {
    if (striking)
        strike(dt);
    else
        charge(dt);
}

void Enemy_ElectricBolt::charge(float dt) {
    charged += dt;
    gauge->setScaleY(charged / chargeSeconds);
    // After 4 of the 5 seconds the gauge changes between its two pictures.
    if (charged > nearlyCharged * chargeSeconds && stepIsOver(frameClock, dt, stepSeconds))
        gauge->setTextureRect(emitterCharge[++frameIndex % 2]);
    if (charged <= chargeSeconds)
        return;
    // Also drops the pending call of glide(), so the column stands still while it strikes.
    sprite->stopAllActions();
    striking = true;
    // The blinking has used the same index and clock, and the strike has to begin with its first
    // picture.
    frameIndex = 0;
    frameClock = 0;
    for (const auto& part : {gauge, housing})
        part->setVisible(false);
    for (const auto& part : {beam, flash})
        part->setVisible(true);
    beam->setTextureRect(columnBeam[0]);
    flash->setTextureRect(columnFlash[0]);
    SoundControl::getInstance()->playSound(soundfxtypes::planetelecboltst);
}

void Enemy_ElectricBolt::strike(float dt) {
    if (stepIsOver(frameClock, dt, stepSeconds)) {
        // Checked before the pictures are fetched, so the index never runs past the end of the
        // beam's. The flash shares the index and needs at least as many pictures.
        if (++frameIndex == std::ssize(columnBeam))
            return die();
        beam->setTextureRect(columnBeam[frameIndex]);
        flash->setTextureRect(columnFlash[frameIndex]);
    }
    // Both pictures get a box of either type on every tick of the strike: one as a shot against
    // the ship, one that harms enemies.
    for (const auto& part : {flash, beam})
        for (const auto type : {collidableareatypes::enemyShot, collidableareatypes::harmfulToEnemies})
            addImpactBox(*part, {0, 0, part->contentSize().width, part->contentSize().height}, type);
}
