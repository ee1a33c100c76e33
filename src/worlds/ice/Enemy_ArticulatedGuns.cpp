#include "Enemy_ArticulatedGuns.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_icecommon.h"

#include <algorithm>
#include <cmath>
#include <utility>

namespace {

using namespace sheets::icecommon;

// Health, and seconds for a full turn of an arm that has no other time to keep.
struct Tuning {
    int health;
    float secondsPerTurn;
};
constexpr ByDifficulty<Tuning> tuning = {{15, 5}, {15, 5}, {20, 4}, {24, 4}};

constexpr float pace = 1, beamLength = 480;
constexpr float warningSeconds = 0.4f; // a beam shows where it is going to burn
constexpr std::uint8_t faint = 120;
constexpr float upright = 90;

// Where the upper arm of the looking-left gun hangs in the block, and so on outwards, and each one's own pivot.
constexpr Vec2 shoulder{23, 55}, elbow{5, 25}, muzzle{3, 20};
constexpr Vec2 upperPivot{54, 5}, forePivot{55, 18}, beamPivot{18, 2.5f};

// What the arms fill, in squares: one on the upper arm and three on the forearm, from its pivot.
constexpr Vec2 upperArmour{-19.67f, 10}, foreArmour[] = {{0, 0}, {-30, -7.67f}, {-48, -2.3f}};
constexpr float square = 20;

Vec2 mirrored(Vec2 point, Size size, bool x, bool y) {
    return {x ? size.width - point.x : point.x, y ? size.height - point.y : point.y};
}

}

Enemy_ArticulatedGuns::Enemy_ArticulatedGuns(SpriteBatch& batch, int z)
    : Enemy_Basic(batch, z),
      base(sprite->addSprite(armGunBase)) {
    undoStretch();
    base->setAnchor({0.5f, 0.5f});
    solid.push_back(base);
    for (Arm& arm : arms) {
        arm.isLower = &arm == &arms.back();
        arm.upper = base->addSprite(armGunUpper);
        arm.fore = arm.upper->addSprite(armGunFore);
        arm.beam = arm.fore->addSprite(armGunBeam[0]);
        arm.beam->setScaleX(beamLength / armGunBeam[0].width / widthShare);
        arm.beam->setVisible(false);
        solid.insert(solid.end(), {arm.upper, arm.fore});
    }
    setBodySize({square, square});
    setSpeed(pace);
    setHealth(tuning.now().health);
    setReward(rewards::enemy);
}

void Enemy_ArticulatedGuns::setStartPosition(Vec2 position) {
    Enemy_Basic::setStartPosition(position);
    base->setFlipX(sprite->flipX());
    for (const Arm& arm : arms)
        assemble(arm);
}

void Enemy_ArticulatedGuns::assemble(const Arm& arm) {
    const bool facesRight = sprite->flipX();
    const auto hang = [&](Sprite& part, Vec2 joint, Vec2 pivot) {
        const Size size = part.contentSize();
        const Vec2 anchor = mirrored(pivot, size, facesRight, arm.isLower);
        part.setAnchor({anchor.x / size.width, anchor.y / size.height});
        part.setPosition(mirrored(joint, part.parent()->contentSize(), facesRight, arm.isLower));
        part.setFlipX(facesRight);
        part.setFlipY(arm.isLower);
    };
    hang(*arm.upper, shoulder, upperPivot);
    hang(*arm.fore, elbow, forePivot);
    hang(*arm.beam, muzzle, beamPivot);
}

void Enemy_ArticulatedGuns::setColor(Color color) {
    Enemy_Basic::setColor(color);
    for (const auto& part : solid)
        part->setColor(color);
}

void Enemy_ArticulatedGuns::resetEntity() {
    Enemy_Basic::resetEntity();
    for (const auto& part : solid) {
        part->stopAllActions();
        part->setRotation(0);
        part->setOpacity(255);
        part->setColor(colors::white);
    }
    orders.clear();
    nextOrder = 0;
    orderClock = 0;
    straight = false;
}

// It comes in with its arms as the first order wants them.
void Enemy_ArticulatedGuns::spawn() {
    Enemy_Basic::spawn();
    takeOrder();
}

void Enemy_ArticulatedGuns::tickActive(float dt) {
    orderClock += dt;
    warning = std::max(warning - dt, 0.0f);
    takeOrder();
    for (const Arm& arm : arms) {
        arm.beam->setRotation(straight ? 0 : -arm.upper->rotation() - arm.fore->rotation());
        arm.beam->setOpacity(warning > 0 ? faint : 255);
    }
    Enemy_Basic::tickActive(dt);
}

void Enemy_ArticulatedGuns::takeOrder() {
    if (nextOrder < orders.size() && orderClock >= orders[nextOrder].values[0])
        obey(orders[nextOrder++]);
}

void Enemy_ArticulatedGuns::obey(const Leg& order) {
    const bool wasStraight = std::exchange(straight, order.values[1] != 0), wasFiring = firing;
    const float value = order.values[3];
    switch (order.stunt) {
    case aiming:
        raise(arms[0], value, order.values[5]);
        raise(arms[1], -order.values[4], order.values[5]);
        break;
    case keeping:
        if (straight != wasStraight)
            for (const Arm& arm : arms)
                alignGun(arm);
        break;
    default:
        swingRange = value;
        together = order.stunt == swingingTogether;
        swing(arms[0]);
        if (!together)
            swing(arms[1]);
    }
    fire(order.values[2] != 0);
    if (firing && (!wasFiring || straight != wasStraight)) { // the beams leap to where they are now
        warning = warningSeconds;
        flicker = 0;
    }
}

void Enemy_ArticulatedGuns::fire(bool on) {
    firing = on;
    for (const Arm& arm : arms)
        arm.beam->setVisible(on);
    SoundControl& sounds = *SoundControl::getInstance();
    if (on == sounds.soundIsPlaying(soundfxtypes::iceartgunslaser))
        return;
    if (on)
        sounds.playSound(soundfxtypes::iceartgunslaser, false, true);
    else
        sounds.stopSound(soundfxtypes::iceartgunslaser);
}

float Enemy_ArticulatedGuns::clockwise(const Arm& arm, float raised) const {
    return arm.isLower == sprite->flipX() ? raised : -raised;
}

void Enemy_ArticulatedGuns::raise(const Arm& arm, float degrees, float seconds) {
    arm.upper->stopAllActions();
    arm.upper->run(action::rotateTo(seconds, clockwise(arm, degrees)));
    arm.fore->stopAllActions();
    arm.fore->run(action::rotateTo(seconds, straight ? 0 : clockwise(arm, -degrees)));
}

void Enemy_ArticulatedGuns::alignGun(const Arm& arm) {
    const float target = straight ? 0 : -arm.upper->rotation();
    const float seconds = std::abs(target - arm.fore->rotation()) / 360 * tuning.now().secondsPerTurn;
    arm.fore->stopAllActions();
    arm.fore->run(action::rotateTo(seconds, target));
}

// Across the vertical to a new place on the other side, again and again.
void Enemy_ArticulatedGuns::swing(const Arm& arm) {
    const auto beyond = float(randomBelow(std::uint32_t(swingRange)));
    const float now = clockwise(arm, arm.upper->rotation());
    const float seconds = (std::abs(now - upright) + beyond) / 360 * tuning.now().secondsPerTurn;
    const float target = now < upright ? upright + beyond : upright - beyond;
    raise(arm, target, seconds);
    if (together)
        raise(arms[1], target, seconds);
    arm.upper->run(action::sequence({action::delay(seconds), action::call(*this, [this, &arm] { swing(arm); })}));
}

// Beams that burn are seen every other time.
void Enemy_ArticulatedGuns::updateSpriteRect(float dt) {
    if (!firing || warning > 0 || !stepIsOver(frameClock, dt, frameTime))
        return;
    flicker = (flicker + 1) % (2 * int(std::size(armGunBeam)));
    for (const Arm& arm : arms) {
        arm.beam->setVisible(flicker % 2 == 1);
        arm.beam->setTextureRect(armGunBeam[flicker / 2]);
    }
}

void Enemy_ArticulatedGuns::addEnemyCollisionRect() {
    constexpr auto armour = collidableareatypes::enemy;
    const float ahead = sprite->flipX() ? 1 : -1;
    const Size block{square * widthShare, square};
    const Vec2 centre = getCollisionPosition();
    addImpactBox(centre, {armGunBase.width * widthShare, armGunBase.height}, armour);
    setCollisionCenter(centre + Vec2{ahead * block.width / 2, 0});
    addImpactArea(collidableareatypes::weakPointPart);
    for (const Arm& arm : arms) {
        const auto addSquare = [&](const Sprite& part, Vec2 place) {
            const Vec2 point{-ahead * place.x, arm.isLower ? -place.y : place.y};
            addImpactBox(toPlayField(part.toWorldFromAnchor(point)), block, armour);
        };
        addSquare(*arm.upper, upperArmour);
        for (const Vec2 place : foreArmour)
            addSquare(*arm.fore, place);
        if (firing && warning == 0) {
            const auto [width, height] = arm.beam->contentSize();
            addImpactLine(toPlayField(arm.beam->toWorld({0, height / 2})),
                          toPlayField(arm.beam->toWorld({width, height / 2})), armour);
        }
    }
}

void Enemy_ArticulatedGuns::die() {
    Enemy_Basic::die();
    fire(false);
}

void Enemy_ArticulatedGuns::playDeath() {
    for (const auto& part : solid)
        part->stopAllActions();
    Enemy_Basic::playDeath();
}

void Enemy_ArticulatedGuns::tick(float dt) {
    Enemy_Basic::tick(dt);
    if (state == entitystates::dying)
        for (const auto& part : solid)
            part->setOpacity(sprite->opacity());
}
