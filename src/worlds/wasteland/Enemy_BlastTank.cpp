/*
 * The tank goes round through waiting, charging, firing and cooling, about 4.2 seconds in all,
 * until its time is up and it leaves. tickActive runs the clocks and picks the moment, while
 * begin() sets up what the new stage needs. Driving, recoil and leaving share one journey on the
 * sprite, so each new drive replaces the one before. The cannon follows the ship on a clock of its
 * own, but holds still from the shot until the next wait.
 */
#include "Enemy_BlastTank.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "Steps.h"
#include "sheet_wastelandenemies.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace sheets::wastelandenemies;

constexpr ByDifficulty<int> fullHealth = {4, 12, 18, 20};
constexpr float pace = 0.5f; // seconds for 100 px

// Where it turns round: somewhere in those 100 px from there on.
constexpr float leftZone = 91, rightZone = 290, middle = 240, zoneWidth = 100;
constexpr float leftExit = -100, rightExit = 579;

constexpr float waitSeconds = 2, chargeSeconds = 0.9f, beamSeconds = 1, growSeconds = 0.5f, shrinkSeconds = 0.3f;
constexpr float rayLength = 24; // times its picture
constexpr Rect rayFlickers[] = {blastTankBeam[0], blastTankBeam[1], blastTankBeam[2], blastTankBeam[1]};
constexpr Rect muzzleFlickers[] = {blastTankMuzzleFlash[0], blastTankMuzzleFlash[1], blastTankMuzzleFlash[2],
                                   blastTankMuzzleFlash[1]};
constexpr float flickerSeconds = 0.15f;
constexpr float recoilWay = 40, tooNearForRecoil = 20;

// The cannon looks left at 0 and turns clockwise.
constexpr float firstAngle = 45, upright = 90, aimSeconds = 0.5f, turnSeconds = 5;

constexpr float dyingSeconds = 0.4f;
constexpr Size body{90, 45}, cannonBody{28.8f, 28.8f};

}

Enemy_BlastTank::Enemy_BlastTank(SpriteBatch& batch, int z)
    : Enemy(batch, z),
      beam(soundfxtypes::wastetankblast, flickerSeconds) {
    // An empty sprite that serves as the joint: barrel, spark and beam hang on it and turn with
    // it.
    cannon = sprite->addSprite({}, 0);
    cannon->setPosition(-3, 36);
    hull = sprite->addSprite(blastTankHull[0], 1);
    hull->setAnchor({0.5f, 0});
    const auto add = [](Sprite& parent, const Rect& picture, Vec2 place, int depth = 0) {
        auto part = parent.addSprite(picture, depth);
        part->setAnchor({1, 0.5f});
        part->setPosition(place);
        return part;
    };
    muzzle = add(*cannon, muzzleFlickers[0], {-30.4f, 0});
    ray = add(*muzzle, rayFlickers[0], {1, 15});
    tip = add(*muzzle, muzzleFlickers[0], {});
    tip->setFlipX(true);
    spark = add(*cannon, blastTankCharge[0], {-32, 0}, 1);
    barrel = add(*cannon, blastTankBarrel[0], {}, 2);
    beam.addPart(muzzle, muzzleFlickers);
    beam.addPart(ray, rayFlickers);
    beam.addPart(tip, muzzleFlickers);
    setSpeed(pace);
    setHealth(fullHealth.now());
    setReward(rewards::enemy);
}

void Enemy_BlastTank::insertLeg(const Leg& leg) {
    const float scale = leg.values[0];
    undoStretch(scale);
    untilItLeaves = leg.values[1];
}

void Enemy_BlastTank::resetEntity() {
    Enemy::resetEntity();
    barrel->stopAllActions();
    hull->stopAllActions();
    barrel->setOpacity(255);
    hull->setOpacity(255);
    setColor(colors::white);
}

void Enemy_BlastTank::spawn() {
    Enemy::spawn();
    facesRight = position().x < middle;
    cannon->setRotation(firstAngle);
    // A full clock makes the first tick aim at once.
    aimClock = aimSeconds;
    begin(Stage::waiting);
}

void Enemy_BlastTank::die() {
    Enemy::die();
    beam.turnOff();
    spark->setVisible(false);
    cannon->stopAllActions();
}

void Enemy_BlastTank::tickActive(float dt) {
    untilItLeaves -= dt;
    stageClock += dt;
    switch (stage) {
    case Stage::waiting:
        // Asked in this stage only, so a shot that has begun is finished first. If the time runs
        // out just after charging starts, the tank leaves 0.9 + 1 + 0.3 = 2.2 seconds later.
        if (untilItLeaves < 0)
            begin(Stage::leaving);
        else if (stageClock > waitSeconds)
            begin(Stage::charging);
        else if (!journey.running())
            drive((position().x > middle ? leftZone : rightZone) + float(randomBelow(std::uint32_t(zoneWidth))));
        break;
    case Stage::charging:
        if (stageClock > chargeSeconds)
            begin(Stage::firing);
        break;
    case Stage::firing:
        if (stageClock > beamSeconds)
            begin(Stage::cooling);
        break;
    case Stage::cooling:
        if (stageClock > shrinkSeconds)
            begin(Stage::waiting);
        break;
    case Stage::leaving:
        if (journey.done())
            die();
        break;
    }
    aimClock += dt;
    // Relies on the order of Stage: waiting and charging are the two in which the cannon may turn.
    if (stage <= Stage::charging && aimClock > aimSeconds)
        aim();
    updateSpriteRect(dt);
    addEnemyCollisionRect();
    // The ray changes its length while it grows and shrinks, so the tip has to be put at its far
    // end anew in every tick.
    tip->setPosition(ray->position() - Vec2{ray->scaledSize().width, 0});
    beam.tick(dt);
    if (beam.isOn())
        beam.addImpactAreas(collidableareatypes::harmlessToEnemies);
}

void Enemy_BlastTank::begin(Stage next) {
    stage = next;
    stageClock = 0;
    spark->setVisible(stage == Stage::charging);
    switch (stage) {
    case Stage::waiting:
        beam.turnOff();
        break;
    case Stage::charging:
        break;
    case Stage::firing:
        // Fixes the direction of the beam. A turn still running would swing it across the screen.
        cannon->stopAllActions();
        recoil();
        // Starts from nothing before the beam is turned on. Growing takes half of the firing
        // second, and the ray keeps its full length for the rest.
        ray->setScaleX(0);
        ray->run(action::scaleTo(growSeconds, rayLength, 1));
        beam.turnOn();
        break;
    case Stage::cooling:
        // The beam stays on while the ray shrinks, as long as this stage lasts. The return to
        // waiting turns it off.
        ray->run(action::scaleTo(shrinkSeconds, 0, 1));
        break;
    case Stage::leaving:
        drive(facesRight ? rightExit : leftExit);
        break;
    }
}

void Enemy_BlastTank::drive(float x) {
    sprite->stopAllActions();
    const float way = x - position().x;
    // 200 px take 200 / 100 * 0.5 = 1 second.
    journey = sprite->run(action::easeSineInOut(action::moveBy(std::abs(way) / 100 * speed, {way, 0})));
}

// The beam throws it back, away from the ship.
void Enemy_BlastTank::recoil() {
    const float here = position().x;
    // Positive when the ship is to the left. Without a target it is 0, which causes no recoil.
    const float away = entTarget() ? getCollisionPosition().x - entTarget()->getCollisionPosition().x : 0;
    // Stops a drive left over from charging even if no recoil follows, so the tank fires standing.
    sprite->stopAllActions();
    if (!facesRight && away > tooNearForRecoil)
        drive(std::min(here + recoilWay, rightZone + zoneWidth));
    else if (facesRight && away < -tooNearForRecoil)
        drive(std::max(here - recoilWay, leftZone));
}

// Never below the horizon, nor over its shoulder.
void Enemy_BlastTank::aim() {
    aimClock = 0;
    if (!entTarget())
        return;
    const Vec2 here = getCollisionPosition(*cannon), there = entTarget()->getCollisionPosition();
    // A ship lower than the cannon counts as level with it. The angle then stays within 0 to 90
    // when looking left and 90 to 180 when looking right.
    const float angle = std::clamp(angleOf({here.x - there.x, std::max(there.y - here.y, 0.0f)}),
                                   facesRight ? upright : 0, facesRight ? 2 * upright : upright);
    cannon->stopAllActions();
    // The time depends on the angle, which keeps the turning speed even: 90 degrees take 1.25
    // seconds. After half a second, or 36 degrees, the next aim replaces this turn.
    cannon->run(action::rotateTo(std::abs(angle - cannon->rotation()) / 360 * turnSeconds, angle));
}

void Enemy_BlastTank::updateSpriteRect(float dt) {
    // Counted from the start of the stage, so each charge begins with the first picture.
    spark->setTextureRect(blastTankCharge[wholeSteps(stageClock, flickerSeconds) % int(std::size(blastTankCharge))]);
    if (!stepIsOver(frameClock, dt, frameTime))
        return;
    ++frameIndex;
    hull->setTextureRect(blastTankHull[frameIndex % 4]);
    barrel->setTextureRect(blastTankBarrel[stage == Stage::firing ? 1 + frameIndex % 2 : 0]);
}

void Enemy_BlastTank::addEnemyCollisionRect() {
    const float scale = sprite->scaleY();
    // The hull stands on its position, so the middle of its box is half a body higher.
    setCollisionCenter(getCollisionPosition() + Vec2{0, scale * body.height / 2});
    setCollisionSize({body.width * scale, body.height * scale});
    addImpactArea(collidableareatypes::enemy);
    // Taken from a point on the barrel, so this box turns with the cannon.
    addImpactBox(toPlayField(cannon->toWorld({-16, 0})), cannonBody, collidableareatypes::enemy);
}

void Enemy_BlastTank::playDeath() {
    dyingTimer = dyingSeconds;
    sprite->stopAllActions();
    hull->run(action::fadeOut(dyingSeconds));
    barrel->run(action::fadeOut(dyingSeconds));
}
