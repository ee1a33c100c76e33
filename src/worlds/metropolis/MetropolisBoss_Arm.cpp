/*
 * Plays the motions of one arm and keeps its health. play() takes a table of steps, beginStep()
 * sends the limbs to the pose and then gives the cue to the derived class, and tick() goes on when
 * the limbs rest and the time of the step is over. An empty motion means that the arm does nothing
 * but swing. Hits move the stage on to halfWay or destroyed; from there the boss has to call
 * changeWeapon() or fallOff().
 */
#include "MetropolisBoss_Arm.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "sheet_metropolisenemies2.h"

namespace {

using namespace sheets::metropolisenemies2;

constexpr ByDifficulty<int> health = {70, 60, 70, 80};
constexpr float secondsForTurn = 10; // at a pace of 1
constexpr float idlePace = 3;

constexpr Vec2 jointAnchor{0.05f, 0.5f}, nextJoint{114, 35};
constexpr Rect weakSpot{5, 15, 65, 60}; // of the hand

constexpr float hitSeconds = 0.05f;
constexpr float fallSeconds = 3, fallWay = -420;
constexpr Vec2 throwWay{600, 100};
constexpr float throwSeconds = 3, throwSpin = 3000, blinkSeconds = 0.2f, darkSeconds = 0.05f;

std::shared_ptr<Sprite> addLimb(Sprite& parent, Rect picture, Vec2 joint, int z) {
    auto limb = parent.addSprite(picture, z);
    limb->setAnchor(jointAnchor);
    limb->setPosition(joint);
    limb->setFlipY(true); // it points left nearly all the time
    return limb;
}

}

MetropolisBoss_Arm::MetropolisBoss_Arm(Sprite& robot, const Look& look, bool& shielded)
    : upper(addLimb(robot, robotUpperArm, look.shoulder, look.z)),
      forearm(addLimb(*upper, robotForearm, nextJoint, 0)),
      hand(addLimb(*forearm, look.hand[0], nextJoint, 0)),
      look(look),
      shielded(shielded),
      fullHealth(::health.now()),
      handPicture(look.hand[0]) {
    // The limbs hang one on the other, so this scale and each turn of the upper arm carry the
    // forearm and hand along.
    upper->setScale(look.scale);
    upper->setRotation(90);
    setHealth(fullHealth);
    isValidForImpact(true);
}

void MetropolisBoss_Arm::rest() {
    motion = {};
    swing();
}

// The motion is a view of the table, not a copy, so the table must outlive it.
void MetropolisBoss_Arm::play(Motion next) {
    motion = next;
    step = 0;
    beginStep();
}

void MetropolisBoss_Arm::nextStep() {
    if (++step < motion.size())
        beginStep();
    else
        rest();
}

void MetropolisBoss_Arm::beginStep() {
    clock = 0;
    // Before the cue, since begin() may send the limbs elsewhere, as the left arm does when it
    // bites.
    moveLimbs(motion[step].pose);
    begin(motion[step].cue);
}

void MetropolisBoss_Arm::moveLimbs(const Pose& pose) {
    const std::array<Sprite*, 3> limbs{upper.get(), forearm.get(), hand.get()};
    for (std::size_t i = 0; i < limbs.size(); i++) {
        if (pose.degrees[i] == keep)
            continue;
        // A turn of 90 degrees at a pace of 0.25 takes 90 / 360 * 10 * 0.25 = 0.625 seconds.
        const float way = pose.degrees[i] - limbs[i]->rotation();
        limbs[i]->stopAllActions();
        limbs[i]->run(action::rotateBy(std::abs(way) / 360 * secondsForTurn * pose.paces[i], way));
    }
}

bool MetropolisBoss_Arm::limbsRest() const {
    return upper->runningActions() + forearm->runningActions() + hand->runningActions() == 0;
}

// To another pose than the one it was in.
void MetropolisBoss_Arm::swing() {
    const auto poses = std::uint32_t(look.idle.size());
    // From pose 2 of four this gives 3, 0 or 1, but not 2 again.
    idlePose = (idlePose + 1 + randomBelow(poses - 1)) % poses;
    const auto& [upperDegrees, forearmDegrees] = look.idle[idlePose];
    moveLimbs({{upperDegrees, forearmDegrees, 0}, {idlePace, idlePace, idlePace}});
}

void MetropolisBoss_Arm::changeWeapon() {
    rest();
    stage = Stage::secondWeapon;
    SoundControl::getInstance()->playSound(soundfxtypes::metbossdropweapon);
    play(look.change);
}

void MetropolisBoss_Arm::throwAway(const Sprite& held, Sprite& loose) {
    using namespace action;
    loose.setPosition(loose.parent()->toLocal(held.worldPosition()));
    loose.setVisible(true);
    loose.run(together({moveBy(throwSeconds, throwWay), rotateBy(throwSeconds, throwSpin)}));
    // Fifteen blinks fill the three seconds; each ends hidden, so the weapon stays invisible
    // afterwards.
    loose.run(repeat(sequence({show(), delay(blinkSeconds - darkSeconds), hide(), delay(darkSeconds)}),
                     int(throwSeconds / blinkSeconds)));
}

void MetropolisBoss_Arm::fallOff(float aside) {
    rest();
    stage = Stage::falling;
    // rest() has just begun a swing, which must not go on turning the upper arm as it falls.
    upper->stopAllActions();
    fall = upper->run(action::moveBy(fallSeconds, {aside, fallWay}));
    SoundControl::getInstance()->playSound(soundfxtypes::metbosslosearm);
}

void MetropolisBoss_Arm::openHand(bool open) {
    // Remembered for showHit(), which puts it back after a hit.
    handPicture = look.hand[open ? 1 : 0];
    hand->setTextureRect(handPicture);
}

void MetropolisBoss_Arm::tick(float dt) {
    if (hitTimer > 0 && (hitTimer -= dt) <= 0)
        showHit(false);
    if (stage == Stage::falling && fall.done()) {
        stage = Stage::gone;
        upper->setVisible(false);
    }
    // Relies on the order of Stage: destroyed, falling and gone come last.
    if (stage >= Stage::destroyed)
        return;
    clock += dt;
    if (!limbsRest())
        return;
    if (motion.empty())
        swing();
    else if (clock > motion[step].seconds)
        nextStep();
}

void MetropolisBoss_Arm::addImpactAreas() {
    addTurningBox(*upper, collidableareatypes::enemy);
    addTurningBox(*forearm, collidableareatypes::enemy);
    addTurningBox(*hand, weakSpot, collidableareatypes::weakPointPart);
    setCollisionCenter(toPlayField(
        hand->toWorld({weakSpot.x + weakSpot.width / 2, weakSpot.y + weakSpot.height / 2}))); // where homing shots go
    isLockable(!shielded);
}

hitstyle MetropolisBoss_Arm::weakPointIsHit(int power) {
    if (shielded)
        return hitstyle::ineffective;
    health -= power;
    hitTimer = hitSeconds;
    showHit(true);
    // With a full health of 70 the change comes at 35 or less. Even a hit that takes more than the
    // rest leads to halfWay first, and the second weapon goes on with what health is left.
    if (stage == Stage::firstWeapon && health <= fullHealth / 2) {
        stage = Stage::halfWay;
        shielded = true;
    } else if (stage == Stage::secondWeapon && health <= 0) {
        stage = Stage::destroyed;
        shielded = true;
        isValidForImpact(false);
        isLockable(false);
    }
    return hitstyle::effective;
}

void MetropolisBoss_Arm::showHit(bool hit) {
    upper->setColor(hit ? colors::red : colors::white);
    forearm->setColor(hit ? colors::red : colors::white);
    hand->setTextureRect(hit ? robotHandHit : handPicture);
}
