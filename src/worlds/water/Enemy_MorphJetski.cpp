#include "Enemy_MorphJetski.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "Unstretched.h"
#include "sheet_waterenemies.h"

#include <algorithm>

namespace {

using namespace sheets::waterenemies;

struct Tuning {
    int health;
    float shotPace, morphPace;
};
constexpr ByDifficulty<Tuning> tuning = {{10, 0.2f, 1.5f}, {10, 0.18f, 1.2f}, {12, 0.18f, 1.2f}, {15, 0.2f, 1.2f}};

// Seconds for 100 px, and how it changes. A robot lies on its back while it is a jet-ski.
constexpr float pace = 0.7f, bobPace = 2.5f, dashPace = 0.5f;
constexpr float lying = 2, upright = 80;
constexpr float highest = -100, lowest = -220, sinksFirstFrom = -180, dashLength = 480;

// Sizes at two depths of the lake.
constexpr float farY = -120, nearY = -300, farScale = 0.5f, nearScale = 0.9f;

constexpr float pictureSeconds = 0.15f, blinkSeconds = 1;
constexpr int robotPicture = 6, lastPicture = 10;
constexpr Size bodies[] = {{49.5f, 72.8f}, {49.5f, 75}, {49.5f, 59}, {49.5f, 51}, {36, 36}}; // from the robot on

constexpr int shotsAtOnce = 4;
constexpr float muzzleDistance = 20.5f;
constexpr float flashSeconds = 0.2f, flashScale = 0.5f;

constexpr Vec2 stern{71, 10};
constexpr float spraySeconds = 0.1f;

constexpr float deathSeconds = 0.7f;
constexpr Vec2 deathDrift{-80, -80};

}

Enemy_MorphJetski::Enemy_MorphJetski(SpriteBatch& batch, int z) : Enemy(batch, z) {
    undoStretch();
    for (const Rect& picture : jetski)
        frames.push_back(picture);
    spray = sprite->addSprite(jetskiSpray[0]);
    spray->setAnchor({0.5f, 0.1f});

    nextZ = shots.config(batch, jetskiLaser[0], shotsAtOnce, nextZ);
    shots.insertShotAnimationFrame(jetskiLaser[1]);
    shots.setShotDieOnHit(false);
    shots.setShotSpeed(tuning.now().shotPace);
    muzzle = batch.addSprite(jetskiMuzzle, nextZ++);
    muzzle->setVisible(false);

    setSpeed(pace);
    setHealth(tuning.now().health);
    setReward(rewards::enemy);
}

void Enemy_MorphJetski::setStartPosition(Vec2 position) {
    setPosition(position);
    side = position.x < 240 ? -1 : 1;
    startScale = farScale + (position.y - farY) / (nearY - farY) * (nearScale - farScale);
}

void Enemy_MorphJetski::insertLeg(const Leg& leg) {
    rideToX = leg.values[0];
    target = {leg.values[1], leg.values[2]};
    fireSeconds = leg.values[3];
    shots.setInterval(leg.values[4]);
}

void Enemy_MorphJetski::spawn() {
    Enemy::spawn();
    isValidForImpact(false);
    isLockable(false);
    const bool mirrored = side < 0;
    sprite->setFlipX(mirrored);
    sprite->setRotation(side * lying);
    spray->setFlipX(mirrored);
    spray->setPosition(mirrored ? jetski[0].width - stern.x : stern.x, stern.y);
    spray->setVisible(true);
    setShape(startScale, 0);
    show(0);
    begin(Stage::riding);
    const float ride = rideToX - position().x;
    way = sprite->run(action::moveBy(std::abs(ride) / 100 * speed, {ride, 0}));
}

void Enemy_MorphJetski::begin(Stage next) {
    stage = next;
    clock = 0;
}

void Enemy_MorphJetski::show(int picture) {
    frameIndex = picture;
    sprite->setTextureRect(frames[std::size_t(picture)]);
}

// It keeps its shape in the stretched play field, lying and upright.
void Enemy_MorphJetski::setShape(float scale, float raised) {
    const float width = unstretched();
    sprite->setScale(scale * (width + (1 - width) * raised), scale * (1 + (width - 1) * raised));
}

void Enemy_MorphJetski::tick(float dt) {
    Enemy::tick(dt);
    if (muzzle->visible()) {
        const float scale = muzzle->scaleY() + dt / flashSeconds * (1 - flashScale);
        muzzle->setScale(unstretched(scale), scale);
        muzzle->setVisible(scale <= 1);
    }
    shots.tick(dt);
}

void Enemy_MorphJetski::tickActive(float dt) {
    clock += dt;
    const int step = wholeSteps(clock, pictureSeconds);
    switch (stage) {
    case Stage::riding:
        spray->setTextureRect(jetskiSpray[std::size_t(wholeSteps(clock, spraySeconds)) % std::size(jetskiSpray)]);
        if (way.done())
            morph();
        break;
    case Stage::morphing: {
        show(std::min(1 + step, robotPicture));
        const float raised = (std::abs(sprite->rotation()) - lying) / (upright - lying);
        setShape(startScale + raised * (1 - startScale), raised);
        if (way.done()) {
            isValidForImpact(true);
            isLockable(true);
            begin(Stage::fighting);
            bob(target.y >= sinksFirstFrom);
        }
        break;
    }
    case Stage::fighting:
        if (shots.canFire())
            fire();
        if (clock > fireSeconds) {
            if (sinking)
                sprite->setRotation(side * 90);
            begin(Stage::folding);
        }
        break;
    case Stage::folding:
        if (robotPicture + 1 + step <= lastPicture)
            show(robotPicture + 1 + step);
        else
            begin(Stage::blinking);
        break;
    case Stage::blinking:
        sprite->setVisible(step % 2 == 0);
        if (clock > blinkSeconds)
            dash();
        break;
    case Stage::dashing:
        if (way.done())
            die();
        break;
    }
    addEnemyCollisionRect();
}

void Enemy_MorphJetski::morph() {
    const Vec2 glide = target - position();
    const float seconds = glide.length() / 100 * speed * tuning.now().morphPace;
    way = sprite->run(action::together({action::moveBy(seconds, glide), action::rotateTo(seconds, side * upright)}));
    spray->setVisible(false);
    begin(Stage::morphing);
}

void Enemy_MorphJetski::bob(bool down) {
    sinking = down;
    const float climb = (down ? lowest : highest) - position().y;
    sprite->run(action::sequence({action::moveBy(std::abs(climb) / 100 * speed * bobPace, {0, climb}),
                                  action::call(*this, [this] { bob(!sinking); })}));
}

void Enemy_MorphJetski::fire() {
    StraightShotUnit* shot = shots.freeUnit();
    if (!shot)
        return;
    const Vec2 from = position() + Vec2{side * muzzleDistance, 0};
    shot->shotSprite()->setFlipX(side > 0);
    shot->setNormalizedDirection({side, 0});
    shot->fire(from + Vec2{side * jetskiLaser[0].width / 2, 0});
    shots.justFired();
    muzzle->setAnchor({side > 0 ? 0.0f : 1.0f, 0.5f});
    muzzle->setPosition(from);
    muzzle->setScale(unstretched(flashScale), flashScale);
    muzzle->setVisible(true);
    SoundControl::getInstance()->playSound(soundfxtypes::waterjetskishot);
}

void Enemy_MorphJetski::dash() {
    begin(Stage::dashing);
    sprite->stopAllActions();
    sprite->setVisible(true);
    way = sprite->run(action::moveBy(dashLength / 100 * speed * dashPace, {side * dashLength, 0}));
    SoundControl::getInstance()->playSound(soundfxtypes::waterjetskirush);
}

// Armoured whatever it does, but while it fights.
hitstyle Enemy_MorphJetski::isHit(int power) {
    return stage == Stage::fighting ? Enemy::isHit(power) : hitstyle::ineffective;
}

void Enemy_MorphJetski::playDeath() {
    dyingTimer = deathSeconds;
    sprite->stopAllActions();
    sprite->run(action::moveBy(dyingTimer, deathDrift));
    sprite->run(action::fadeOut(dyingTimer));
}

void Enemy_MorphJetski::addEnemyCollisionRect() {
    if (frameIndex < robotPicture || !isValidForImpact())
        return;
    setCollisionSize(bodies[frameIndex - robotPicture]);
    Enemy::addEnemyCollisionRect();
}
