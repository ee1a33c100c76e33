#include "WastelandMiniboss1.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "Unstretched.h"
#include "sheet_wastelandenemies.h"

#include <algorithm>
#include <span>

namespace {

using namespace sheets::wastelandenemies;

struct Tuning {
    int health;
    float chargeSeconds, shotInterval, shotError, bombInterval;
};
// BEGINNER never meets it.
constexpr ByDifficulty<Tuning> tuning = {{}, {60, 3, 1, 60, 1.5f}, {80, 2.5f, 1, 40, 1.2f}, {100, 2, 0.8f, 40, 1.2f}};

// Its round is an ellipse as large as the play field, which opens out while it comes near.
constexpr int waypoints = 180;
constexpr float degreesPerWaypoint = 2, waypointSeconds = 0.0489f;
constexpr Vec2 farMiddle{240, -60}, nearMiddle{240, -140};
constexpr Size halfRound{240, 140};
constexpr float growSeconds = 10;

constexpr int earliestDecision = 100, decisionSpread = 100; // waypoints after the last one
constexpr float dashPace = 0.4f;                            // seconds for 100 px
constexpr float glowScale = 1.5f, chargedGlowScale = 2.5f;

constexpr int shotsAtOnce = 10, bombsAtOnce = 5;
constexpr float shotPace = 0.4f, bombSeconds = 4, bombFadeSeconds = 0.3f, bombScale = 3;
constexpr Vec2 bombError{25, 25};
constexpr float lastBombSize = 0.8f;

constexpr float bodySeconds = 0.3f, glowSeconds = 0.05f, sparkSeconds = 0.1f;
constexpr Size bodyBoxes[] = {{92, 40}, {70, 70}, {40, 92}}; // fill the disc

constexpr float dyingSeconds = 3, dyingSpin = 720;
constexpr Vec2 thrownUp[] = {{240, -20}, {160, -60}}, wreckage{-100, -350}; // it falls out at the lower left
constexpr Color burnt{127, 0, 0};

int waypointsToDecision() {
    return earliestDecision + int(randomBelow(decisionSpread));
}

}

WastelandMiniboss1::WastelandMiniboss1(SpriteBatch& batch, int z) : Enemy(batch, z) {
    disc = sprite->addSprite({});
    trail = disc->addSprite(discBossTrail, 0);
    trail->setAnchor({0.5f, 0});
    glow = disc->addSprite(discBossChargeGlow[0], 1);
    body = disc->addSprite(discBossBody[0], 2);
    spark = disc->addSprite(discBossSpark[0], 3);
    spark->setScale(2);
    trail->setVisible(false);
    glow->setVisible(false);

    nextZ = aimedShots.config(batch, discBossShot[0], shotsAtOnce, nextZ);
    for (const Rect& frame : std::span(discBossShot).subspan(1))
        aimedShots.insertShotAnimationFrame(frame);
    aimedShots.setShotSpeed(shotPace);
    aimedShots.setInterval(tuning.now().shotInterval);
    aimedShots.setErrorRadius({tuning.now().shotError, tuning.now().shotError});
    nextZ = bombs.config(batch, discBossZoomShot[0], bombsAtOnce, nextZ);
    for (const int frame : {1, 0, 2})
        bombs.insertShotAnimationFrame(discBossZoomShot[frame]);
    bombs.setShotDieOnHit(false);
    bombs.setFinalScale(unstretched(bombScale), bombScale);
    bombs.setZoomDuration(bombSeconds, bombFadeSeconds);
    bombs.setInterval(tuning.now().bombInterval);

    setBodySize(discBossBody[0].size());
    setFrameTime(bodySeconds);
    setHealth(tuning.now().health);
    setReward({500, true, {}});
}

void WastelandMiniboss1::setColor(Color color) {
    sprite->setColor(color);
    body->setColor(color);
    spark->setColor(color);
}

void WastelandMiniboss1::spawn() {
    Enemy::spawn();
    isValidForImpact(false); // it is too far away
    if (entTarget())
        aimedShots.setShotTarget(*entTarget());
    sprite->setPosition(farMiddle);
    grow(0);
    flyOn();
}

Vec2 WastelandMiniboss1::placeOf(int point) const {
    const Vec2 middle = farMiddle + (nearMiddle - farMiddle) * size;
    const Vec2 way = unitVector(float(point) * degreesPerWaypoint) * size;
    return middle + Vec2{way.x * halfRound.width, way.y * halfRound.height};
}

void WastelandMiniboss1::tick(float dt) {
    Enemy::tick(dt);
    if (getState() != entitystates::dying)
        return;
    updateSpriteRect(dt);
    blowUp(dt, discBossBody[0].size());
}

void WastelandMiniboss1::tickActive(float dt) {
    stageClock += dt;
    auto& sound = *SoundControl::getInstance();
    switch (stage) {
    case Stage::growing:
        grow(std::min(stageClock / growSeconds, 1.0f));
        if (size < lastBombSize && bombs.canFire() && entTarget()
            && bombs.drunkFire(position(), entTarget()->getCollisionPosition(), bombError, size))
            sound.playSound(soundfxtypes::wastemini1zoomshot);
        if (size == 1) {
            isValidForImpact(true);
            stage = Stage::racing;
            untilDecision = waypointsToDecision();
        }
        break;
    case Stage::racing:
        if (aimedShots.canFire() && aimedShots.fire(position()))
            sound.playSound(soundfxtypes::wastemini1shot);
        break;
    case Stage::charging:
        if (stageClock > tuning.now().chargeSeconds)
            dash();
        break;
    case Stage::dashing:
        break;
    }
    updateSpriteRect(dt);
    addEnemyCollisionRect();
    // Once it is beaten its shots only fly on.
    aimedShots.tick(dt);
    bombs.tick(dt);
}

void WastelandMiniboss1::grow(float share) {
    size = share;
    sprite->setScale(unstretched(size), size);
    const auto light = std::uint8_t(255 * size);
    setColor({light, light, light});
}

// To the next waypoint, and so on. Now and then it turns back or charges.
void WastelandMiniboss1::flyOn() {
    waypoint = (waypoint + direction + waypoints) % waypoints;
    disc->setRotation(-degreesPerWaypoint * float(waypoint));
    sprite->run(action::sequence(
        {action::moveTo(waypointSeconds, placeOf(waypoint)), action::call(*this, [this] { flyOn(); })}));
    if (stage != Stage::racing || --untilDecision > 0)
        return;
    if (randomBelow(2) == 0)
        turnBack();
    else
        charge();
}

void WastelandMiniboss1::turnBack() {
    direction = -direction;
    untilDecision = waypointsToDecision();
}

void WastelandMiniboss1::charge() {
    stage = Stage::charging;
    stageClock = 0;
    glow->setScale(glowScale);
    glow->setVisible(true);
    glow->run(action::scaleTo(tuning.now().chargeSeconds, chargedGlowScale));
    SoundControl::getInstance()->playSound(soundfxtypes::wastemini1charge);
}

// Straight to the other side of its round. The trail stays behind it while it turns.
void WastelandMiniboss1::dash() {
    stage = Stage::dashing;
    waypoint = (waypoint + waypoints / 2) % waypoints;
    const Vec2 way = placeOf(waypoint) - position();
    const float seconds = way.length() / 100 * dashPace, turn = -180 * float(direction);
    sprite->stopAllActions();
    sprite->run(action::sequence({action::moveBy(seconds, way), action::call(*this, [this] {
                                      glow->setVisible(false);
                                      trail->setVisible(false);
                                      stage = Stage::racing;
                                      turnBack();
                                      flyOn();
                                  })}));
    disc->run(action::rotateBy(seconds, turn));
    glow->run(action::scaleTo(seconds, glowScale));
    trail->setScaleY(0);
    trail->setOpacity(255);
    trail->setRotation(90);
    trail->setVisible(true);
    trail->run(action::together({action::scaleTo(seconds, 1, way.length() / discBossTrail.height),
                                 action::fadeOut(seconds), action::rotateBy(seconds, -turn)}));
    SoundControl::getInstance()->playSound(soundfxtypes::wastemini1rush);
}

void WastelandMiniboss1::updateSpriteRect(float dt) {
    if (stepIsOver(frameClock, dt, frameTime))
        body->setTextureRect(discBossBody[++frameIndex % 2]);
    glow->setTextureRect(discBossChargeGlow[wholeSteps(stageClock, glowSeconds) % 2]);
    if (stepIsOver(sparkClock, dt, sparkSeconds)) {
        sparkStep = (sparkStep + 1) % 6;
        spark->setVisible(sparkStep % 2 == 1);
        spark->setTextureRect(discBossSpark[sparkStep / 2]);
    }
}

void WastelandMiniboss1::addEnemyCollisionRect() {
    setCollisionCenter(getCollisionPosition());
    for (const Size& box : bodyBoxes)
        addImpactBox(getCollisionCenter(), {box.width * sprite->scaleX(), box.height}, collidableareatypes::enemy);
}

void WastelandMiniboss1::playDeath() {
    dyingTimer = dyingSeconds;
    glow->setVisible(false);
    trail->setVisible(false);
    sprite->stopAllActions();
    disc->stopAllActions();
    sprite->run(
        action::bezierBy(dyingSeconds, thrownUp[0] - position(), thrownUp[1] - position(), wreckage - position()));
    disc->run(action::rotateBy(dyingSeconds, dyingSpin * float(direction)));
    body->run(action::tintTo(dyingSeconds, burnt));
}
