#include "WastelandBoss_Robot.h"

#include "Enemy.h"
#include "GameControl.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_wastelandenemies.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace sheets::wastelandenemies;
using enum collidableareatypes;

enum Name {
    farArm,
    farForearm,
    farHand,
    farThigh,
    farShin,
    farFoot,
    torso,
    pelvis,
    head,
    nearArm,
    nearForearm,
    nearHand,
    nearThigh,
    nearShin,
    nearFoot,
    trunkItself = -1
};

// Each limb hangs on another one by its joint.
struct Limb {
    Rect picture;
    int parent, z;
    Vec2 joint, place;
    float scale = 1;
};
constexpr Vec2 below{0.5f, 0.9f}, hand{0.6f, 0.9f}, foot{0.7f, 0.9f}, joint{7.5f, 0};
constexpr Limb limbTable[] = {
    {robotArm, trunkItself, 0, below, {0, 24.5f}, 0.9f},
    {robotArm, farArm, 0, below, joint},
    {robotHandFar, farForearm, 0, hand, joint},
    {robotLeg, trunkItself, 1, below, {0, -37.5f}, 0.9f},
    {robotLeg, farThigh, 0, below, joint},
    {robotFoot, farShin, 0, foot, joint},
    {robotTorso, trunkItself, 4, {0.5f, 0.5f}, {}},
    {robotPelvis, trunkItself, 3, below, {0, -32.5f}},
    {robotHead, trunkItself, 2, {0.5f, 0.1f}, {0, 32.5f}},
    {robotArm, trunkItself, 6, below, {0, 24.5f}},
    {robotArm, nearArm, 0, below, joint},
    {robotHandNear, nearForearm, 0, hand, joint},
    {robotLeg, trunkItself, 5, below, {0, -37.5f}},
    {robotLeg, nearThigh, 0, below, joint},
    {robotFoot, nearShin, 0, foot, joint},
};
static_assert(std::size(limbTable) == WastelandBoss_Robot::numberOfLimbs);

// The angle of each limb, clockwise, in each pose.
constexpr float poses[][WastelandBoss_Robot::numberOfLimbs] = {
    {-30, 90, 0, 40, -55, 15, -2, 0, 0, -80, 90, 5, -15, -20, 35},
    {92, -90, 0, 0, 0, -20, -2, 0, -5, -80, 80, 10, 102, -120, -25},
    {85, 0, 0, 30, -35, -20, 0, 0, 3, -95, 0, 0, 2, -50, 0},
    {120, 20, 20, 20, -60, -5, 0, 0, 30, -85, -15, -15, -10, -30, -10},
    {130, 70, 0, 85, -100, -5, 2, 2, -5, -130, -65, 0, -5, -15, -30},
    {100, 0, 0, 55, -90, 0, -2, 0, -2, -100, 0, 0, -5, 0, -50},
    {-60, 0, 0, 55, -90, 0, -2, 0, -2, -20, 70, 0, -5, 0, -50},
    {120, 50, 0, 20, -60, -5, -3, 0, 0, 30, 30, 10, -10, -20, -10},
    {120, 50, 0, 10, -60, -10, -4, 2, 0, 70, 70, 40, -40, -30, -10},
    {120, 50, 0, 20, -60, -5, -3, 0, 0, 80, 20, 80, -10, -20, -10},
    {30, 40, 0, 80, -100, -5, -5, 5, -10, 10, 130, 0, 120, -160, -5},
    {70, -10, 30, 130, -50, -30, 0, 10, 30, -60, 50, 0, 80, -130, 20},
    {-90, 50, 0, 130, -90, 10, 0, 0, 10, 71.25f, 0, 0, 80, -90, 10},
};
static_assert(std::size(poses) == WastelandBoss_Robot::crouch + 1);

// Where it can be touched: squares on its limbs, seen from their joints.
struct Spot {
    int limb;
    Vec2 place;
    float side;
};
constexpr Spot spots[] = {
    {torso, {0, 16.25f}, 30},      {torso, {0, -16.25f}, 30},   {head, {0, 13}, 30},
    {pelvis, {0, -5}, 20},         {nearArm, {0, -15}, 20},     {nearForearm, {0, -15}, 20},
    {nearHand, {0, -8}, 20},       {farArm, {0, -13.5f}, 10},   {farForearm, {0, -13.5f}, 10},
    {farHand, {0, -7.2f}, 10},     {nearThigh, {0, -16}, 20},   {nearShin, {0, -16}, 20},
    {nearFoot, {-8.7f, -6}, 20},   {farThigh, {0, -14.4f}, 10}, {farShin, {0, -14.4f}, 10},
    {farFoot, {-7.8f, -5.4f}, 10},
};

constexpr float scytheSeconds = 0.1f; // for each step in which it unfolds
constexpr int scytheSteps = int(std::size(scytheShaftRight));
constexpr float turnsOn = 0.05f; // the body leans on for a moment when the limbs have arrived

constexpr float flightSeconds = 1.5f, fadeSeconds = 2;
constexpr std::pair<int, Vec2> flights[] = {
    {farArm, {-480, 320}}, {nearArm, {480, 320}}, {farThigh, {-480, -320}}, {nearThigh, {480, -320}}, {head, {0, 320}}};

}

WastelandBoss_Robot::WastelandBoss_Robot(Sprite& carrier) : body(carrier.addSprite({})), trunk(body->addSprite({})) {
    for (int i = 0; i < numberOfLimbs; i++) {
        const Limb& look = limbTable[i];
        limbs[i] = (look.parent == trunkItself ? trunk : limbs[look.parent])->addSprite(look.picture, look.z);
        limbs[i]->setAnchor(look.joint);
        limbs[i]->setPosition(look.place);
        limbs[i]->setScale(look.scale);
    }
    shaftRight = limbs[farHand]->addSprite(scytheShaftRight[0], 0);
    shaftRight->setAnchor({0, 0.5f});
    shaftRight->setPosition(14, 6);
    shaftLeft = limbs[farHand]->addSprite(scytheShaftLeft[0], 1);
    shaftLeft->setAnchor({1, 0.5f});
    shaftLeft->setPosition(2, 6);
    blade = shaftLeft->addSprite(scytheBlade[0]);
    blade->setAnchor({1, 1});
    blade->setPosition(2, 5);
    for (const auto& part : {shaftRight, shaftLeft, blade})
        part->setVisible(false);
}

void WastelandBoss_Robot::play(std::span<const Keyframe> frames, float seconds) {
    keyframes = frames;
    nextKeyframe = 0;
    clock = 0;
    duration = seconds;
}

void WastelandBoss_Robot::straighten() {
    trunk->stopAllActions();
    trunk->setRotation(std::fmod(trunk->rotation(), 360.0f));
    body->stopAllActions();
    body->setPosition(0, 0);
}

// A pose begins when the one before it is reached. One that is late has less time.
void WastelandBoss_Robot::tick(float dt) {
    updateScythe(dt);
    clock += dt;
    if (nextKeyframe == keyframes.size() || posing.running())
        return;
    const Keyframe& next = keyframes[nextKeyframe];
    takePose(next, std::max(0.0f, next.time * duration - clock));
    ++nextKeyframe;
}

void WastelandBoss_Robot::takePose(const Keyframe& next, float seconds) {
    for (int i = 0; i < numberOfLimbs; i++) {
        limbs[i]->stopAllActions();
        posing = limbs[i]->run(action::rotateTo(seconds, poses[next.pose][i]));
    }
    const Keyframe* before = nextKeyframe > 0 ? &next - 1 : nullptr;
    if (!before || before->height != next.height) {
        body->stopAllActions();
        body->run(action::moveTo(seconds, {0, next.height}));
    }
    if (!before || before->lean != next.lean) {
        trunk->stopAllActions();
        trunk->run(action::rotateTo(seconds + turnsOn, next.lean));
    }
    if (next.pose == aim3)
        SoundControl::getInstance()->playSound(soundfxtypes::wastebosscling);
}

void WastelandBoss_Robot::updateScythe(float dt) {
    if (!unfolding || scytheStep == scytheSteps || !stepIsOver(scytheClock, dt, scytheSeconds))
        return;
    constexpr int leftSteps = int(std::size(scytheShaftLeft));
    shaftRight->setTextureRect(scytheShaftRight[scytheStep]);
    shaftRight->setVisible(true);
    shaftLeft->setTextureRect(scytheShaftLeft[std::min(scytheStep, leftSteps - 1)]);
    shaftLeft->setVisible(true);
    if (const int bladeStep = scytheStep - leftSteps + 1; bladeStep >= 0) {
        blade->setTextureRect(scytheBlade[bladeStep]);
        blade->setVisible(true);
    }
    ++scytheStep;
}

void WastelandBoss_Robot::takeAim(bool aims) {
    limbs[nearHand]->setTextureRect(aims ? robotHandAiming : robotHandNear);
}

void WastelandBoss_Robot::setColor(Color color) {
    colorWithParts(*body, color);
}

void WastelandBoss_Robot::breakApart() {
    for (const auto& [limb, way] : flights) {
        limbs[limb]->stopAllActions();
        limbs[limb]->run(action::moveBy(flightSeconds, way));
        limbs[limb]->run(action::rotateBy(flightSeconds, 720));
    }
    for (const int limb : {torso, pelvis}) {
        limbs[limb]->stopAllActions();
        limbs[limb]->run(action::fadeOut(fadeSeconds));
    }
}

void WastelandBoss_Robot::addImpactAreas(CollidableArea& boss, collidableareatypes type) const {
    const float stretch = GameControl::getInstance()->scaleXFactor();
    const auto add = [&](const Sprite& part, Vec2 place, float side, collidableareatypes partType) {
        const Vec2 middle = CollidableArea::toPlayField(part.toWorldFromAnchor(place));
        boss.addImpactBox(middle, {side / stretch, side}, partType);
    };
    for (const Spot& spot : spots)
        add(*limbs[spot.limb], spot.place, spot.side, type);
    if (scytheStep == scytheSteps) { // which nothing hurts
        add(*shaftRight, {14.4f, 0}, 10, enemy);
        add(*shaftLeft, {-14.4f, 0}, 10, enemy);
        add(*blade, {-7.2f, -14.4f}, 20, enemy);
    }
}
