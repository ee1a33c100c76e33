#include "Enemy_3WayShot.h"

#include "SoundControl.h"
#include "Steps.h"
#include "Unstretched.h"
#include "sheet_icecommon.h"

#include <algorithm>

namespace {

using namespace sheets::icecommon;

constexpr float pace = 0.8f, shotPace = 0.4f; // seconds for 100 px
constexpr int fullHealth = 3;
constexpr Size body{32, 67.5f};

constexpr float leftExit = -40, rightExit = 520;
constexpr float brakingWay = 80, speedingUpWay = 150;
constexpr float turnSeconds = 0.8f;
constexpr float tickSeconds = 0.05f;

constexpr int mostShots = 4;                             // triple ones at a time
constexpr Vec2 ways[] = {{1, 0.5f}, {1, 0}, {1, -0.5f}}; // the outer ones fly farther in the same time
constexpr Vec2 muzzle{10, 18};
constexpr float firstSize = 0.1f, growingSeconds = 1.5f;

constexpr int flying[] = {0}, firing[] = {1, 2, 2, 1, 0}, turning[] = {3, 4, 5, 0};
constexpr float firingFrameSeconds = 0.05f, turningFrameSeconds = 0.08f;
constexpr int wreck = 7;
constexpr float dyingSeconds = 0.8f, sinking = 50, keelingOver = 70; // px and degrees

}

bool ThreeWayShotUnit::fire(Vec2 start) {
    setSize(firstSize);
    return StraightShotUnit::fire(start);
}

void ThreeWayShotUnit::tick(float dt, Vec2 centre) {
    setSize(std::min(sprite->scaleY() + dt / growingSeconds * (1 - firstSize), 1.0f));
    StraightShotUnit::tick(dt, centre);
}

void ThreeWayShotUnit::setSize(float share) {
    sprite->setScale(unstretched(share), share);
    setCollisionSize(sprite->scaledSize());
}

Enemy_3WayShot::Enemy_3WayShot(SpriteBatch& batch, int z) : Enemy_Basic(batch, z) {
    undoStretch();
    for (const Rect& frame : threeWayShip)
        insertAnimationFrame(frame);
    setDeadFrame(threeWayShip[wreck]);
    setBodySize(body);
    nextZ = shots.config(batch, threeWayShot[0], mostShots * int(std::size(ways)), z);
    sprite->setZ(nextZ++); // they come out from behind it
    shots.insertShotAnimationFrame(threeWayShot[1]);
    shots.setShotSpeed(shotPace);
    shots.setShotDieOnHit(false);
    setSpeed(pace);
    setHealth(fullHealth);
    setReward(rewards::enemy);
}

void Enemy_3WayShot::resetEntity() {
    Enemy_Basic::resetEntity();
    sprite->setRotation(0);
    shotsLeft = 0;
    pictures = {};
}

// The way to a place and what it does there; on its way out it goes at the spawn.
void Enemy_3WayShot::insertStunt(const Leg& leg) {
    const float x = leg.values[0], count = leg.values[1], interval = leg.values[2], stop = leg.values[3];
    const Leg shooting = leg.fire();
    if (path.empty()) {
        plannedX = position().x;
        onward = x > plannedX ? 1 : -1;
    }
    if (stop > 0) {
        stopAt(x, std::max(stop, (count - 1) * interval + tickSeconds), shooting);
        return;
    }
    flyTo(x);
    if (leg.stunt == secondVolley)
        flyOn(turnSeconds, Leg{}.turn());
    flyOn(count * interval, shooting);
}

void Enemy_3WayShot::flyTo(float x) {
    insertMove(move(x - plannedX, 0));
    plannedX = x;
}

void Enemy_3WayShot::flyOn(float seconds, const Leg& doing) {
    const float way = onward * seconds / speed * 100;
    path.push_back({doing, action::moveBy(seconds, {way, 0})});
    plannedX += way;
}

void Enemy_3WayShot::stopAt(float x, float seconds, const Leg& doing) {
    const auto ease = [this](float way, Action (*curve)(Action)) {
        path.push_back({Leg{}, curve(action::moveBy(way / 100 * speed, {onward * way, 0}))});
    };
    flyTo(x - onward * brakingWay);
    ease(brakingWay, action::easeSineOut);
    path.push_back({doing, action::delay(seconds)});
    ease(speedingUpWay, action::easeSineIn);
    plannedX = x + onward * speedingUpWay;
}

void Enemy_3WayShot::spawn() {
    flyTo(onward < 0 ? leftExit : rightExit);
    Enemy_Basic::spawn();
}

void Enemy_3WayShot::playLeg(int index) {
    Enemy_Basic::playLeg(index);
    const Leg& leg = path[index].leg;
    frameIndex = 0;
    frameClock = 0;
    pictures = leg.fires ? std::span<const int>(firing) : leg.turns ? std::span<const int>(turning) : flying;
    pictureSeconds = leg.turns ? turningFrameSeconds : firingFrameSeconds;
    if (!leg.fires)
        return;
    shotsLeft = int(leg.values[1]);
    shots.setInterval(leg.values[2]);
    shots.setShotTimeIntervalPercent(1);
}

void Enemy_3WayShot::tickActive(float dt) {
    Enemy_Basic::tickActive(dt);
    if (shotsLeft > 0 && shots.canFire())
        fire();
}

void Enemy_3WayShot::fire() {
    const float ahead = sprite->flipX() ? 1 : -1;
    for (const Vec2 direction : ways)
        if (ThreeWayShotUnit* shot = shots.freeUnit()) {
            shot->setNormalizedDirection({ahead * direction.x, direction.y});
            shot->fire(position() + Vec2{ahead * direction.x * muzzle.x, direction.y * muzzle.y});
        }
    shots.justFired();
    --shotsLeft;
    SoundControl::getInstance()->playSound(soundfxtypes::ice3wayshot);
}

// Each sequence runs once, and its last picture stays.
void Enemy_3WayShot::updateSpriteRect(float dt) {
    if (frameIndex == int(pictures.size()) || !stepIsOver(frameClock, dt, pictureSeconds))
        return;
    sprite->setTextureRect(frames[pictures[frameIndex++]]);
    if (pictures.data() == turning && frameIndex == int(pictures.size()))
        sprite->setFlipX(!sprite->flipX());
}

void Enemy_3WayShot::playDeath() {
    dyingTimer = dyingSeconds;
    sprite->stopAllActions();
    sprite->run(action::moveBy(dyingSeconds, {0, -sinking}));
    sprite->run(action::rotateBy(dyingSeconds, sprite->flipX() ? keelingOver : -keelingOver));
    sprite->run(action::fadeOut(dyingSeconds));
}

void Enemy_3WayShot::tick(float dt) {
    Enemy_Basic::tick(dt);
    shots.tick(dt);
}
