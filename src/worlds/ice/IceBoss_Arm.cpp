/*
 * Carries out an arm's orders with timed sprite actions. An order sets task and mostly starts a
 * move towards a pose; tick() then watches whether the runs have ended and starts the next step or
 * sweep. A finished motion ends in waiting, which IceBoss polls. Poses are measured from the
 * shoulder and mirrored through outwards. sweep() has to come before sweepOn(), aimFor() or
 * dodge(), as these rely on the way it sets.
 */
#include "IceBoss_Arm.h"

#include "GameControl.h"
#include "SoundControl.h"
#include "sheet_icebosses.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace sheets::icebosses;
using Pose = IceBoss_ArmPose;
using Cue = IceBoss_ArmStep::Cue;

constexpr float firstLink = 0.3f, lastLink = 1.3f; // their sizes
constexpr Vec2 lampPlace{14, 15}, clawPlaces[] = {{0, 14}, {0, 16}};

constexpr float level = 16;                                              // px: near enough to attack
constexpr float clackHeight = 20, clackSeconds = 0.1f, clackOpen = 0.5f; // up and down again
constexpr int clacks = 7;
constexpr float dodgePace = 0.25f;
constexpr float highestPaddle = 70, lowestPaddle = -140, paddleSpeed = 250, paddleOpen = 0.7f, paddleOpenPace = 1;

constexpr Rect fist{0, -20, 40, 40}; // closed claws, from the hand
constexpr float muzzle = 30;

}

// kind is kept by reference and must outlive the arm. The shoulder is mirrored with a plain 1 or
// -1 before outwards takes in the screen's scale, so that scale touches the reach but not the
// shoulder. The left arm lies one layer above the right one.
IceBoss_Arm::IceBoss_Arm(Sprite& boss, Side side, const IceBoss_ArmKind& kind, int fullHealth, int protectedHealth)
    : kind(kind),
      outwards(side == Side::right ? 1 : -1),
      shoulder{kind.shoulder.x * outwards, kind.shoulder.y},
      protectedHealth(protectedHealth) {
    const int above = side == Side::right ? 0 : 1;
    auto row = boss.addSprite({}, kind.z + above);
    for (int i = 0; i < kind.links; i++)
        links.push_back(row->addSprite(iceBossLink[0], i));
    hand = boss.addSprite({}, kind.handZ + above);
    base = hand->addSprite(iceBossPincerBase[0]);
    base->setAnchor({0, 0.5f});
    lamp = base->addSprite(iceBossWeakPoint[0]);
    lamp->setAnchor({0, 0.5f});
    lamp->setPosition(lampPlace);
    for (std::size_t i = 0; i < claws.size(); i++) {
        const bool upper = i == 0;
        claws[i] = base->addSprite(iceBossPincer[0], 1 + int(i));
        claws[i]->setAnchor({0, upper ? 0.0f : 1.0f});
        claws[i]->setPosition(clawPlaces[i]);
        claws[i]->setFlipY(!upper);
    }
    // On a wide screen it reaches as far as on any other.
    outwards *= GameControl::getInstance()->scaleXFactor();
    setHealth(fullHealth);
    take(kind.start.pose, 0);
    // size begins at -1, so this first call isn't skipped as no change.
    resize(kind.start.size, 0);
}

Vec2 IceBoss_Arm::placeOf(const Pose& pose) const {
    return {pose.out == Pose::keep ? hand->position().x : shoulder.x + pose.out * outwards,
            pose.up == Pose::keep ? hand->position().y : shoulder.y + pose.up};
}

// The claws point inwards, so the right hand is turned round: tilt 30 gives 210 on the right and
// -30 on the left, mirror images of each other.
float IceBoss_Arm::rotationOf(float tilt) const {
    return outwards > 0 ? 180 + tilt : -tilt;
}

float IceBoss_Arm::wayTo(const Pose& pose) const {
    if (pose.out != Pose::keep || pose.up != Pose::keep) {
        const Vec2 way = placeOf(pose) - hand->position();
        return Vec2{way.x / outwards, way.y}.length() / 100;
    }
    const float turn = pose.tilt != Pose::keep   ? rotationOf(pose.tilt) - hand->rotation()
                       : pose.open != Pose::keep ? 90 * pose.open - claws[1]->rotation()
                                                 : 0;
    return std::abs(std::remainder(turn, 360.0f)) / 180;
}

void IceBoss_Arm::take(const Pose& pose, float seconds) {
    if (pose.out != Pose::keep || pose.up != Pose::keep)
        moveHand(placeOf(pose), seconds);
    if (pose.tilt != Pose::keep) {
        tiltRun.stop();
        tiltRun = hand->run(action::rotateTo(seconds, rotationOf(pose.tilt)));
    }
    if (pose.open != Pose::keep)
        for (std::size_t i = 0; i < claws.size(); i++) {
            clawRuns[i].stop();
            clawRuns[i] = claws[i]->run(action::rotateTo(seconds, (i == 0 ? -90 : 90) * pose.open));
        }
}

// The links follow, evenly.
void IceBoss_Arm::moveHand(Vec2 place, float seconds) {
    handRun.stop();
    handRun = hand->run(action::moveTo(seconds, place));
    for (std::size_t i = 0; i < links.size(); i++) {
        // This stops the scaling of the links too, so a step has to call resize() after take(),
        // not before it.
        links[i]->stopAllActions();
        // The first link stays at the shoulder and the last one goes with the hand; of five, the
        // third is half way. There must be at least two, or this divides by zero.
        links[i]->run(action::moveTo(seconds, shoulder + (place - shoulder) * (float(i) / float(links.size() - 1))));
    }
}

void IceBoss_Arm::resize(float next, float seconds) {
    if (next == size)
        return;
    size = next;
    hand->run(action::scaleTo(seconds, size));
    for (std::size_t i = 0; i < links.size(); i++) {
        const float share = float(i) / float(links.size() - 1);
        links[i]->run(action::scaleTo(seconds, size * std::lerp(firstLink, lastLink, share)));
    }
}

bool IceBoss_Arm::rests() const {
    return !handRun.running() && !tiltRun.running() && !clawRuns[0].running();
}

void IceBoss_Arm::play(IceBoss_ArmMotion next) {
    task = Task::moving;
    motion = next;
    step = 0;
    beginStep();
}

void IceBoss_Arm::beginStep() {
    const IceBoss_ArmStep& now = motion[step];
    clock = 0;
    const float seconds = now.seconds > 0 ? now.seconds : wayTo(now.pose) * now.pace;
    take(now.pose, seconds);
    resize(now.size, seconds);
    if (now.cue == Cue::stings)
        SoundControl::getInstance()->playSound(soundfxtypes::icebosspincersatt);
    else if (now.cue == Cue::clashes)
        SoundControl::getInstance()->playSound(soundfxtypes::icebosspincersclash);
    else if (now.cue == Cue::clacks)
        clack();
    else if (now.cue == Cue::isGrown)
        isValidForImpact(true);
}

void IceBoss_Arm::nextStep() {
    if (++step < motion.size())
        beginStep();
    else
        task = Task::waiting;
}

bool IceBoss_Arm::isClashing() const {
    // task is asked first: after the last step, step equals motion.size() and must not be used as
    // an index.
    return task == Task::moving && motion[step].cue == Cue::clashes;
}

void IceBoss_Arm::clack() {
    const auto toAndFro = [](const Action& there, const Action& back) {
        return action::repeat(action::sequence({there, back}), clacks);
    };
    const auto bob = [&](float height) {
        return toAndFro(action::moveBy(clackSeconds, {0, height}), action::moveBy(clackSeconds, {0, -height}));
    };
    // Up and down cancel out, so the hand ends where it began, after 7 * 0.2 = 1.4 s. As rests()
    // watches handRun, the step lasts at least that long.
    handRun = hand->run(bob(clackHeight));
    for (std::size_t i = 0; i < links.size(); i++)
        links[i]->run(bob(clackHeight * float(i) / float(links.size() - 1)));
    for (std::size_t i = 0; i < claws.size(); i++)
        clawRuns[i] = claws[i]->run(toAndFro(action::rotateTo(clackSeconds, (i == 0 ? -90 : 90) * clackOpen),
                                             action::rotateTo(clackSeconds, 0)));
}

void IceBoss_Arm::sweep(const IceBoss_ArmSweep& next, bool upwards) {
    way = &next;
    goesUp = upwards;
    const Pose& begin = upwards ? way->beforeRising : way->beforeSinking;
    take(begin, wayTo(begin));
    task = Task::reachingOut;
}

void IceBoss_Arm::sweepTo(bool upwards, float pace) {
    goesUp = upwards;
    const Pose& end = upwards ? way->top : way->bottom;
    // The time comes from the way still to go, so a sweep that was broken off goes on at its usual
    // speed. Pace 0 stands for the sweep's own.
    take(end, wayTo(end) * (pace > 0 ? pace : upwards ? way->upPace : way->downPace));
}

// A hand that has stung goes on as before; one that has grabbed or dodged turns back.
void IceBoss_Arm::sweepOn() {
    task = Task::sweeping;
    sweepTo(way == &kind.toGrab ? !goesUp : goesUp);
}

bool IceBoss_Arm::isReadyToAttack() const {
    return task == Task::sweeping && (way != &kind.toGrab || !clawRuns[0].running());
}

void IceBoss_Arm::aimFor(IceBoss_ArmMotion next) {
    whenLevel = next;
    seeksUp = toPlayField(hand->worldPosition()).y <= ship.y;
    task = Task::aiming;
}

// It has reached the ship's height, or passed it.
bool IceBoss_Arm::isLevel() const {
    const float y = toPlayField(hand->worldPosition()).y;
    // The test is one-sided, or a fast hand could leap over a narrow band between two ticks. With
    // the ship at -150, a rising hand is level above -166 and a sinking one below -134.
    return seeksUp ? y > ship.y - level : y < ship.y + level;
}

void IceBoss_Arm::dodge() {
    goesUp = ship.y < toPlayField(links.front()->worldPosition()).y;
    const Pose& away = goesUp ? way->top : way->bottom;
    take(away, wayTo(away) * dodgePace);
    task = Task::waiting;
}

void IceBoss_Arm::followBall() {
    openPincers(paddleOpen, paddleOpenPace);
    task = Task::following;
}

void IceBoss_Arm::letGo() {
    openPincers(0, paddleOpenPace);
    task = Task::waiting;
}

void IceBoss_Arm::follow(float dt) {
    // The hand can lag behind the ball: at 250 px a second it gets at most 5 px further in a tick
    // of 0.02 s. Its limits count from the shoulder.
    const float way = std::clamp(ballY, shoulder.y + lowestPaddle, shoulder.y + highestPaddle) - getHandY();
    const float fastest = paddleSpeed * dt;
    moveHand(hand->position() + Vec2{0, std::clamp(way, -fastest, fastest)}, dt);
}

void IceBoss_Arm::openPincers(float share, float pace) {
    const Pose pose{.open = share};
    take(pose, wayTo(pose) * pace);
}

// The links follow with its next move.
void IceBoss_Arm::setHandY(float y) {
    handRun.stop();
    hand->setPosition(hand->position().x, y);
}

Vec2 IceBoss_Arm::getMuzzle() const {
    return hand->toWorld({muzzle, 0});
}

void IceBoss_Arm::regrow() {
    // Health isn't refilled: a front arm lives on with what protectedHealth kept back, and its
    // lamp now lasts until 0. Hits count again when the step with the cue isGrown begins.
    form = 1;
    destroyed = false;
    protectedHealth = 0;
    showPictures();
    play(kind.regrow);
}

void IceBoss_Arm::showPictures() {
    for (auto& link : links)
        link->setTextureRect(iceBossLink[form]);
    base->setTextureRect(iceBossPincerBase[form]);
    lamp->setTextureRect((destroyed ? iceBossWeakPointDead : iceBossWeakPoint)[form]);
    for (auto& claw : claws)
        claw->setTextureRect(iceBossPincer[form]);
}

void IceBoss_Arm::tick(float dt, Vec2 shipPlace) {
    ship = shipPlace;
    clock += dt;
    switch (task) {
    case Task::reachingOut:
        if (rests()) {
            task = Task::sweeping;
            sweepTo(goesUp, way->firstPace);
        }
        break;
    case Task::aiming:
        if (isLevel())
            return play(whenLevel);
        [[fallthrough]];
    case Task::sweeping:
        if (!handRun.running()) {
            sweepTo(!goesUp);
            // This lets a ship out of reach be attacked as well: if the hand turns at the top,
            // still below the ship, it now seeks downwards, and being lower than the ship counts
            // as level in the next tick.
            seeksUp = goesUp;
        }
        break;
    case Task::moving:
        // clock runs from the start of the step, so pause is the least length of the step and
        // isn't added to the move.
        if (rests() && clock > motion[step].pause)
            nextStep();
        break;
    case Task::following:
        follow(dt);
        break;
    case Task::waiting:
        break;
    }
}

bool IceBoss_Arm::isClosed() const {
    return std::abs(claws[0]->rotation()) < 1;
}

void IceBoss_Arm::addImpactAreas() {
    using enum collidableareatypes;
    if (!isValidForImpact())
        return;
    // Closed claws give a single box without the lamp, so it can neither be hit nor draw homing
    // shots.
    isLockable(!isClosed());
    if (isClosed())
        return addImpactBox(*hand, fist, enemy);
    for (const auto& claw : claws)
        addTurningBox(*claw, enemy);
    const Size size = lamp->contentSize();
    addImpactBox(*base, {0, 0, size.width, size.height}, enemy);
    addImpactBox(*lamp, {0, 0, size.width, size.height}, weakPointPart);
    setCollisionCenter(toPlayField(lamp->toWorld({size.width / 2, size.height / 2}))); // where homing shots go
}

hitstyle IceBoss_Arm::weakPointIsHit(int power) {
    if (destroyed)
        return hitstyle::ineffective;
    // A strong hit eats into the second form: with 12 left and 10 protected, a hit of 5 puts the
    // lamp out and leaves 7, and the arm regrows with these 7.
    health = std::max(0, health - power);
    if (health <= protectedHealth) {
        destroyed = true;
        showPictures();
    }
    return hitstyle::effective;
}
