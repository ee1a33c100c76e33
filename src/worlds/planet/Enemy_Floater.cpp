/*
 * Two states work together: how it moves and how far its body has opened. insertLeg() sets both
 * and has to come before spawn(), which starts the flight that fits. A pod rises, begins to open
 * shortly before the top and then sinks; one that drops in is open from the start. The end of the
 * current flight drives the next step in tickActive(), and wind replaces that flight by another.
 */
#include "Enemy_Floater.h"

#include "Random.h"
#include "Steps.h"
#include "sheet_planetenemies.h"

namespace {

using namespace sheets::planetenemies;

// There and back, so that the cycle closes without a jump.
constexpr Rect waving[] = {floaterOpen[0], floaterOpen[1], floaterOpen[2], floaterOpen[1]};
constexpr int fullHealth = 5;

constexpr float below = -340.5f, above = 25;                       // where it begins, out of sight
constexpr float hiddenWay = 40;                                    // of a pod's rise
constexpr float risePace = 0.7f, sinkPace = 0.8f, windPace = 0.4f; // seconds for 100 px
constexpr float sinkWay = 330, windRise = 140, windWay = 480;
constexpr float easing = 0.7f; // slow where it turns from rising to sinking

constexpr float openingLead = 0.4f; // before the top of its way
constexpr float podSeconds = 0.1f, wavingSeconds = 0.15f, fadeSeconds = 0.4f;
constexpr float bodyShare = 0.9f; // of its picture
constexpr Size openingBody{23.25f, 37.5f};
constexpr float rockingSpeed = 8, widestRocking = 10; // degrees
constexpr std::uint32_t widestFlutter = 15;

}

Enemy_Floater::Enemy_Floater(SpriteBatch& batch, int z) : Enemy(batch, z) {
    undoStretch();
    setHealth(fullHealth);
    setReward(rewards::enemy);
    isLockable(false);
}

void Enemy_Floater::insertLeg(const Leg& leg) {
    // The stunt number of a leg is a Motion, as rise() and drop() pass it. Only a rising one uses
    // the third value.
    motion = Motion(leg.stunt);
    drift = leg.values[1];
    height = leg.values[2];
    sprite->setPosition(leg.values[0], motion == rising ? below : above);
    sprite->setRotation(0);
    frameIndex = 0;
    if (motion == rising) {
        body = Body::pod;
        sprite->setTextureRect(floaterPod[0]);
        setCollisionSize(floaterPod[0].size() * bodyShare);
    } else {
        sprite->setTextureRect(waving[0]);
        open();
    }
}

void Enemy_Floater::spawn() {
    Enemy::spawn();
    if (motion == floating)
        return sink();
    // A height of 200 makes a way of 240, which takes 1.68 seconds and ends at -100.5.
    const float way = hiddenWay + height;
    flight = sprite->run(action::easeIn(action::moveBy(way / 100 * risePace, {drift, way}), easing));
}

void Enemy_Floater::sink() {
    motion = floating;
    // With an easing below 1 this starts slowly, just as the rise with easeIn ends slowly.
    flight = sprite->run(action::easeOut(action::moveBy(sinkWay / 100 * sinkPace, {drift, -sinkWay}), easing));
}

void Enemy_Floater::open() {
    body = Body::open;
    frameIndex = 0;
    tilt = 1;
    setCollisionSize(waving[0].size() * bodyShare);
}

void Enemy_Floater::applyWind(directions towards) {
    // Only one that floats fully open is caught. As it counts as blown afterwards, a second gust
    // cannot turn it round.
    if (getState() != entitystates::active || motion != floating || body != Body::open)
        return;
    const bool left = towards == directions::left;
    motion = blown;
    tilt = left ? 1 : -1;
    // The sinking would otherwise go on beneath the new flight. That flight also has to be stored,
    // since tickActive() lets the floater die when it is done.
    sprite->stopAllActions();
    flight = sprite->run(action::moveBy(windWay / 100 * windPace, {left ? -windWay : windWay, windRise}));
}

void Enemy_Floater::tickActive(float dt) {
    if (flight.done()) {
        if (motion != rising)
            return die(); // it has left the screen
        sink();
    }
    if (motion == rising && body == Body::pod && flight.duration() - flight.elapsed() < openingLead) {
        body = Body::opening;
        // The next step counts up before it picks a picture, so -1 lets the opening begin with its
        // first one.
        frameIndex = -1;
        setCollisionSize(openingBody);
    }
    updateSpriteRect(dt);
    if (motion == floating && body == Body::open)
        rock(dt);
    addEnemyCollisionRect();
}

void Enemy_Floater::updateSpriteRect(float dt) {
    if (!stepIsOver(frameClock, dt, body == Body::open ? wavingSeconds : podSeconds))
        return;
    const auto next = std::size_t(++frameIndex);
    if (body == Body::pod) {
        sprite->setTextureRect(floaterPod[next % std::size(floaterPod)]);
    } else if (body == Body::open) {
        sprite->setTextureRect(waving[next % std::size(waving)]);
    } else {
        // Needs no wrapping: at the last picture open() changes the body and sets the index back.
        sprite->setTextureRect(floaterOpening[next]);
        if (next + 1 == std::size(floaterOpening))
            open();
    }
    if (motion == blown)
        sprite->setRotation(tilt * float(randomBelow(widestFlutter)));
}

void Enemy_Floater::rock(float dt) {
    sprite->turn(tilt * rockingSpeed * dt);
    // Compared on the side it is turning to, so after the change of sign the product is negative
    // and it cannot flip back at once. From upright it takes about 1.25 seconds to the first turn.
    if (sprite->rotation() * tilt > widestRocking)
        tilt = -tilt;
}

void Enemy_Floater::playDeath() {
    dyingTimer = fadeSeconds;
    Enemy::playDeath();
}
