/*
 * The platform flies left on one long action while its stages run beside it. In cruising it
 * follows the ship's height and sweeps a cross-hair to and fro; when that touches the ship, it
 * stops for charging and firing. A ship that gets behind it is answered with volleys to the rear
 * instead. The cross-hair hangs on the platform and both rays are fitted to it in every tick, so
 * it decides where the beam goes.
 */
#include "Enemy_ConvergentLaser.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_wastelandenemies.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace sheets::wastelandenemies;

// Health, and the seconds that 100 px take it to the left and up or down.
struct Tuning {
    int health;
    float pace, climbPace;
};
constexpr ByDifficulty<Tuning> tuning = {{3, 5, 3}, {10, 2.5f, 2}, {10, 1.75f, 2}, {15, 1.5f, 2}};

constexpr float exitX = -25;
constexpr float lowest = 48, highest = 232, nearEnough = 5; // in the play field

constexpr float sweepSeconds = 0.6f, sweepWay = 120, sweepEnd = -150;
// Relative to the platform. Its height is halfway between the emitters at 10 and 90, so one angle
// serves both arms. The sweep goes from here, -30, by 120 to -150.
constexpr Vec2 crosshairRest{-30, 50};
constexpr Size crosshairReach{37, 21}; // it touches the ship when their middles are so near
constexpr float chargeSeconds = 1, fireSeconds = 1.5f;
constexpr float flickerSeconds = 0.07f;

constexpr float rayScaleY = 0.8f, armLength = 30; // from the joint to where the ray begins
constexpr float flareOut = 10;                    // px before the ray begins, whatever its length
constexpr Size emitterBody{18, 18};

constexpr int ways = 3, shotsPerWay = 3;
constexpr float wayAngle = 40, shotPace = 0.8f, shotInterval = 1;
constexpr float behind = 35, rearMuzzle = 30;

constexpr float dyingSeconds = 0.6f, dyingSpin = 100;

}

Enemy_ConvergentLaser::Enemy_ConvergentLaser(SpriteBatch& batch, int z)
    : Enemy(batch, z),
      beam(soundfxtypes::wasteconvlaserblast, flickerSeconds) {
    insertAnimationFrame(laserPlatform);
    // converge() relies on the upper arm being the first.
    arms = {addArm(true), addArm(false)};
    crosshair = sprite->addSprite(laserCrosshair[0], 2);
    nextZ = rearShots.config(batch, laserPlatformShot[0], ways, shotsPerWay, nextZ);
    for (const int frame : {1, 2})
        rearShots.insertShotAnimationFrame(laserPlatformShot[frame]);
    rearShots.setSeparationAngle(wayAngle);
    rearShots.updateWayDirections(0);
    rearShots.setShotDieOnHit(false);
    rearShots.setShotSpeed(shotPace);
    rearShots.setInterval(shotInterval);
    setHealth(tuning.now().health);
    setReward(rewards::enemy);
    showsHits = false;
}

Enemy_ConvergentLaser::Arm Enemy_ConvergentLaser::addArm(bool upper) {
    Arm arm;
    arm.emitter = sprite->addSprite(laserEmitter);
    arm.emitter->setAnchor({0.9f, 0.5f});
    arm.emitter->setPosition(12, upper ? 90 : 10);
    arm.emitter->setFlipY(!upper);
    arm.ray = arm.emitter->addSprite(laserPlatformBeam[0]);
    arm.ray->setAnchor({1, 0.5f});
    arm.ray->setPosition(-10, 10);
    arm.flare = arm.ray->addSprite(laserPlatformFlare[0]);
    beam.addPart(arm.ray, laserPlatformBeam);
    beam.addPart(arm.flare, laserPlatformFlare);
    return arm;
}

void Enemy_ConvergentLaser::resetEntity() {
    Enemy::resetEntity();
    // Takes back the spin of its last death.
    sprite->setRotation(0);
    for (const Arm& arm : arms) {
        arm.emitter->stopAllActions();
        arm.emitter->setOpacity(255);
    }
}

void Enemy_ConvergentLaser::spawn() {
    Enemy::spawn();
    const float way = exitX - position().x;
    sprite->run(action::sequence(
        {action::moveBy(std::abs(way) / 100 * tuning.now().pace, {way, 0}), action::call(*this, [this] { die(); })}));
    crosshair->setPosition(crosshairRest);
    crosshair->setVisible(true);
    begin(Stage::cruising);
    sweep();
}

void Enemy_ConvergentLaser::die() {
    Enemy::die();
    beam.turnOff();
    crosshair->setVisible(false);
}

// Its volleys go on whatever became of it.
void Enemy_ConvergentLaser::tick(float dt) {
    Enemy::tick(dt);
    rearShots.tick(dt);
}

void Enemy_ConvergentLaser::tickActive(float dt) {
    stageClock += dt;
    // Without a target the ship counts as being at 0, 0, which makes a cruising platform head for
    // its lowest height.
    const Vec2 ship = entTarget() ? entTarget()->getCollisionPosition() : Vec2{};
    switch (stage) {
    case Stage::cruising:
        seek(ship);
        break;
    case Stage::charging:
        if (stageClock > chargeSeconds)
            begin(Stage::firing);
        break;
    case Stage::firing:
        if (stageClock > fireSeconds) {
            begin(Stage::cruising);
            // Charging has stopped the cross-hair, so it must be set going again.
            sweep();
        }
        break;
    case Stage::firingBack:
        fireBack(ship);
        break;
    }
    updateSpriteRect(dt);
    converge();
    addEnemyCollisionRect();
    beam.tick(dt);
}

void Enemy_ConvergentLaser::begin(Stage next) {
    stage = next;
    stageClock = frameClock = 0;
    if (stage == Stage::firing) {
        beam.turnOn();
        // Firing keeps the cross-hair as it is. The other stages begin with the beam off and the
        // cross-hair in its plain look.
        return;
    }
    beam.turnOff();
    crosshair->setTextureRect(laserCrosshair[0]);
    crosshair->setScale(1);
}

// From wherever it is to the far end first.
void Enemy_ConvergentLaser::sweep() {
    const Vec2 farEnd{sweepEnd, crosshairRest.y};
    const float way = std::abs(sweepEnd - crosshair->position().x);
    const Action back = action::moveBy(sweepSeconds, {sweepWay, 0}), out = action::moveBy(sweepSeconds, {-sweepWay, 0});
    // The first way may be shorter, so its time is cut to keep the speed: from -90 it is 60 px, or
    // 0.3 seconds.
    crosshair->run(action::sequence(
        {action::moveTo(way / sweepWay * sweepSeconds, farEnd), action::repeatForever(action::sequence({back, out}))}));
}

void Enemy_ConvergentLaser::seek(Vec2 ship) {
    // The climb is planned anew in each tick, from here to where the ship is now. Stopping it
    // first keeps climbs from adding up, and leaves the platform level when another stage begins.
    // The flight to the left is a separate action and goes on.
    climb.stop();
    const Vec2 here = getCollisionPosition(), away = ship - getCollisionPosition(*crosshair);
    if (std::abs(away.x) <= crosshairReach.width && std::abs(away.y) <= crosshairReach.height) {
        crosshair->stopAllActions();
        begin(Stage::charging);
    } else if (ship.x > here.x + behind) {
        begin(Stage::firingBack);
    } else if (const float way = std::clamp(ship.y, lowest, highest) - here.y; std::abs(way) > nearEnough) {
        climb = sprite->run(action::moveBy(std::abs(way) / 100 * tuning.now().climbPace, {0, way}));
    }
}

void Enemy_ConvergentLaser::fireBack(Vec2 ship) {
    if (rearShots.canFire() && rearShots.fire(position() + Vec2{rearMuzzle, 0}))
        SoundControl::getInstance()->playSound(soundfxtypes::wasteconvlasershot);
    // It turns to the rear when the ship is more than 35 px behind, but back only when the ship is
    // in front again. The gap keeps it from switching to and fro. The sweep was not stopped, so it
    // needs no new start.
    if (ship.x < getCollisionPosition().x)
        begin(Stage::cruising);
}

// Both arms point at the cross-hair, and their rays end there.
void Enemy_ConvergentLaser::converge() {
    const Vec2 upper = arms[0].emitter->position(), way = crosshair->position() - upper;
    // With the cross-hair at rest the way from the upper emitter is -42, -40, which gives about 44
    // degrees. The lower arm mirrors it.
    const float angle = std::abs(angleOf({-way.x, way.y}));
    // The cross-hair stays at least 42 px to the left of the emitters and 40 px above or below, so
    // the way is 58 px or more. Less the arm's 30, the stretch remains above zero and can be
    // divided by.
    const float stretch = (way.length() - armLength) / laserPlatformBeam[0].width;
    for (const Arm& arm : arms) {
        arm.emitter->setRotation(&arm == &arms[0] ? -angle : angle);
        arm.ray->setScale(stretch, rayScaleY);
        // The flare inherits the ray's scale, so it is divided out of its size and its distance.
        // With a stretch of 4, the distance is set to 2.5 and shows as 10 px.
        arm.flare->setScale(1 / stretch, 1 / rayScaleY);
        arm.flare->setPosition(laserPlatformBeam[0].width + flareOut / stretch, laserPlatformBeam[0].height / 2);
    }
}

void Enemy_ConvergentLaser::updateSpriteRect(float dt) {
    const bool fires = stage == Stage::firing;
    // The clock advances in these two stages only, as the test before it ends the condition.
    if ((!fires && stage != Stage::charging) || !stepIsOver(frameClock, dt, flickerSeconds))
        return;
    ++frameIndex;
    crosshair->setTextureRect(fires ? laserCrosshairHit[frameIndex % 3] : laserCrosshair[frameIndex % 2]);
    // A random size from 1 to 1.4 makes the cross-hair tremble.
    if (fires)
        crosshair->setScale(1 + float(randomBelow(5)) / 10);
}

void Enemy_ConvergentLaser::addEnemyCollisionRect() {
    Enemy::addEnemyCollisionRect();
    // The boxes follow the emitters as they turn, in addition to the box of the platform.
    for (const Arm& arm : arms)
        addImpactBox(toPlayField(arm.emitter->toWorld({10, 10})), emitterBody, collidableareatypes::enemy);
}

void Enemy_ConvergentLaser::playDeath() {
    dyingTimer = dyingSeconds;
    const float way = 100 * dyingSeconds;
    // The flight still holds a call to die(), which must not come a second time.
    sprite->stopAllActions();
    // At paces of 2.5 and 2 it goes 36 px on and 30 px down in 0.6 seconds, half as fast again as
    // its cruise.
    sprite->run(action::moveBy(dyingSeconds, {-1.5f * way / tuning.now().pace, -way / tuning.now().climbPace}));
    sprite->run(action::rotateBy(dyingSeconds, dyingSpin));
    sprite->run(action::fadeOut(dyingSeconds));
    for (const Arm& arm : arms)
        arm.emitter->run(action::fadeOut(dyingSeconds));
}
