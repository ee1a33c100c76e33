/*
 * Runs the last fight as a small state machine. On each active tick tickActive() looks at phase,
 * side and busyArm and starts the next walk, attack, weapon change or loss. Walks, jumps and
 * retreats pass through go(), which keeps side at onTheWay until the boss has arrived, so that new
 * attacks wait for it. The arms play their motions by themselves; the boss reads their stage and
 * cue and answers with its own movement. The flag shielded is shared with both arms: a hit that
 * brings an arm to half health or to its end sets it, and fightOn() clears it.
 */
#include "MetropolisBoss.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "sheet_metropolisenemies2.h"

namespace {

using namespace sheets::metropolisenemies2;

// Health of the head, pace of its shots (seconds for 100 px) and seconds between them.
struct Tuning {
    int health;
    float shotSpeed, interval;
};
constexpr ByDifficulty<Tuning> tuning = {{40, 0.3f, 1}, {30, 0.3f, 1}, {40, 0.25f, 0.8f}, {50, 0.25f, 0.8f}};

constexpr Vec2 entry{600, -220}, afarPost{430, -220}, nearPost{380, -220};
constexpr float entrySeconds = 3.06f;
constexpr int strides = 3;
constexpr float strideHeight = 15, halfStrideSeconds = 0.309f;
constexpr float jumpSeconds = 0.3f, recoilPause = 1, lungePause = 1.5f, retreatSeconds = 0.6f;

constexpr Vec2 neck{40, 135};
constexpr float nodAngle = 2, nodSeconds = 2; // to and fro
constexpr float chin = 0.1f;                  // of its picture, below and above, which can't be touched

constexpr int headShotsAtOnce = 2;
constexpr Vec2 headShotScatter{75, 75};
constexpr float smallShot = 0.2f, largeShot = 2, shotGrowth = 1;

constexpr float sinkSeconds = 3, dyingSeconds = 2 * sinkSeconds, kneeling = -100, lying = -140, lyingAngle = 75;
constexpr Size burning{120, 270};

}

MetropolisBoss::MetropolisBoss(SpriteBatch& batch, int z)
    : Enemy(batch, z),
      body(sprite->addSprite(robotBody, 1)),
      head(sprite->addSprite(robotHead, 2)) {
    head->setAnchor({1, 0.5f});
    head->setPosition(neck);
    sprite->setZ(z + 1); // before the sword that it throws away
    // The z numbers form a chain: the left arm starts at z + 2 and tells the next free one, from
    // which the head's shots go on, then the right arm.
    left = std::make_unique<MetropolisBoss_LeftArm>(*sprite, batch, z + 2, shielded);
    nextZ = headShots.config(batch, robotHeadShot[0], headShotsAtOnce, left->getNextZ());
    right = std::make_unique<MetropolisBoss_RightArm>(*sprite, batch, z, nextZ, shielded);
    nextZ = right->getNextZ();
    arms = {left.get(), right.get()};
    headShots.insertShotAnimationFrame(robotHeadShot[1]);
    headShots.setShotFrameTime(0.08f);
    headShots.setErrorRadius(headShotScatter);
    headShots.setShotSpeed(tuning.now().shotSpeed);
    headShots.setInterval(tuning.now().interval);
    setHealth(tuning.now().health);
    setReward({1000, true});
    isLockable(false);
}

void MetropolisBoss::setBroken(bool broken) {
    head->setTextureRect(broken ? robotHeadBroken : robotHead);
}

int MetropolisBoss::getHealth() const {
    return Enemy::getHealth() + left->getHealth() + right->getHealth();
}

void MetropolisBoss::setEntTarget(BasicEntity* target) {
    Enemy::setEntTarget(target);
    if (target)
        headShots.setShotTarget(*target);
}

void MetropolisBoss::setColor(Color color) {
    Enemy::setColor(color);
    head->setColor(color);
}

void MetropolisBoss::spawn() {
    Enemy::spawn();
    setPosition(entry);
    go(action::moveTo(entrySeconds, afarPost), Side::afar);
}

void MetropolisBoss::tick(float dt) {
    Enemy::tick(dt);
    if (state == entitystates::dying)
        blowUp(dt, burning);
    // Arms and shots stand still in these states, but go on while the boss is dying, as isDone()
    // waits for the shots to leave.
    if (state == entitystates::scheduled || state == entitystates::idle)
        return;
    left->tick(dt);
    right->tick(dt);
    for (int i = 0; i < headShotsAtOnce; i++) {
        StraightShotUnit& shot = headShots.getShotUnit(i);
        shot.setCollisionSize(shot.shotSprite()->scaledSize()); // it grows
    }
    headShots.tick(dt);
}

void MetropolisBoss::tickActive(float) {
    switch (phase) {
    case Phase::arriving:
        if (side == Side::afar)
            fightOn();
        break;
    case Phase::fighting:
        attack();
        break;
    // An arm that stops at emptyHanded needs the boss to kneel; pickSkyscraper() sets side to
    // onTheWay, so the next tick can't start that again. The left arm's motion has no such cue and
    // leads straight to fightOn() once the arm is free.
    case Phase::changingWeapon:
        if (side == Side::afar && busyArm->getCue() == MetropolisBoss_Arm::Cue::emptyHanded)
            pickSkyscraper();
        else if (side == Side::afar && busyArm->isFree())
            fightOn();
        break;
    case Phase::losingArm:
        if (busyArm->getStage() == MetropolisBoss_Arm::Stage::gone)
            fightOn();
        break;
    case Phase::headOnly:
        if (side != Side::onTheWay)
            walk();
        shootFromHead();
        break;
    }
    addEnemyCollisionRect();
}

// Starts a movement in place of the one under way. Stopping the old actions also drops their
// closing call, so an abandoned goal never reaches side. The new goal is set when the whole way is
// done, including a pause at its end.
void MetropolisBoss::go(const Action& way, Side goal) {
    side = Side::onTheWay;
    SoundControl::getInstance()->stopSound(soundfxtypes::metbosswalk);
    sprite->stopAllActions();
    sprite->run(action::sequence({way, action::call(*this, [this, goal] {
                                      side = goal;
                                      SoundControl::getInstance()->stopSound(soundfxtypes::metbosswalk);
                                  })}));
}

// To the other side.
void MetropolisBoss::walk() {
    const Side goal = side == Side::near ? Side::afar : Side::near;
    // From 430 to 380 the way is -50, so each of the six half strides moves -50 / 3 / 2 = -8.33
    // sideways, while 15 down and 15 up cancel out. Measured from the present position, the walk
    // ends at the post wherever it starts.
    const float way = (goal == Side::near ? nearPost : afarPost).x - position().x, stride = way / strides / 2;
    go(action::repeat(action::sequence({action::moveBy(halfStrideSeconds, {stride, -strideHeight}),
                                        action::moveBy(halfStrideSeconds, {stride, strideHeight})}),
                      strides),
       goal);
    // After go(), which stops this very sound.
    SoundControl::getInstance()->playSound(soundfxtypes::metbosswalk, false, true);
}

void MetropolisBoss::attack() {
    using enum MetropolisBoss_Arm::Stage;
    using enum MetropolisBoss_Arm::Cue;
    // Asked before anything else, even on the way, so that a badly hit arm breaks into a walk or
    // an attack. changeWeapon() and fallOff() move the stage on, so the next tick doesn't come
    // here again for the same hit.
    for (MetropolisBoss_Arm* arm : arms) {
        if (arm->getStage() == halfWay) {
            interrupt(*arm, Phase::changingWeapon);
            return arm->changeWeapon();
        }
        if (arm->getStage() == destroyed) {
            // At the near post this is 380 - 430 = -50: the arm hangs on the body, which carries
            // it 50 to the right in the meantime.
            const float aside = position().x - afarPost.x; // it falls where it was, while the boss retreats
            interrupt(*arm, Phase::losingArm);
            return arm->fallOff(aside);
        }
    }
    if (side == Side::onTheWay)
        return;
    if (!busyArm)
        return chooseAttack();
    // The cue may last for several ticks, but go() changes side at once, so the jump can't start
    // twice. On landing side is near while attackedFrom is still afar, so the next attack follows
    // from there without a walk.
    if (side == Side::afar && busyArm->getCue() == lunges)
        return go(action::sequence({action::moveTo(jumpSeconds, nearPost), action::delay(lungePause)}), Side::near);
    if (side == Side::near && busyArm->getCue() == recoils)
        return go(action::sequence({action::moveTo(jumpSeconds, afarPost), action::delay(recoilPause)}), Side::afar);
    if (!busyArm->isFree())
        return;
    // It picks again and again, one time out of three.
    if (side == Side::near && busyArm == left.get() && left->isPicking() && attackedFrom == side && randomBelow(3) == 0)
        return left->attackFromNear(entTarget()->getCollisionPosition());
    busyArm = nullptr;
    if (side == attackedFrom) { // the attack didn't take it to the other one
        nod();
        walk();
    }
}

void MetropolisBoss::chooseAttack() {
    if (!entTarget())
        return;
    const Vec2 target = entTarget()->getCollisionPosition();
    const auto attackWith = [&](auto& arm) {
        busyArm = &arm;
        attackedFrom = side;
        if (side == Side::near)
            arm.attackFromNear(target);
        else
            arm.attackFromAfar();
    };
    // With both arms free a coin decides. With neither free busyArm stays null, and attack() asks
    // again on a later tick.
    if (left->isFree() && (!right->isFree() || randomBelow(2) == 1)) {
        if (left->isPicking() && side == Side::near)
            look(0, 0.4f);
        attackWith(*left);
    } else if (right->isFree()) {
        attackWith(*right);
    }
}

// It steps back and looks down at its arm.
void MetropolisBoss::interrupt(MetropolisBoss_Arm& arm, Phase next) {
    // The other arm's attack is cut short here; the arm itself is brought to rest by
    // changeWeapon() or fallOff().
    if (busyArm && busyArm != &arm)
        busyArm->rest();
    busyArm = &arm;
    phase = next;
    look(5, 1);
    go(action::moveTo(retreatSeconds, afarPost), Side::afar);
}

// It goes down on its knees for it.
void MetropolisBoss::pickSkyscraper() {
    using namespace action;
    look(-5, 1);
    // The hand goes on after 1.5 seconds, at the lowest point, and the boss is back at its post
    // after 3.2.
    go(sequence({moveBy(1, {0, -100}), delay(0.5f), call(*this, [this] { right->goOn(); }), delay(0.5f),
                 moveBy(0.3f, {0, 50}), delay(0.4f), moveTo(0.5f, afarPost), call(*this, [this] { look(0, 0.4f); })}),
       Side::afar);
}

void MetropolisBoss::fightOn() {
    using enum MetropolisBoss_Arm::Stage;
    // Both arms can be hurt from here on. The flag starts as true, so they can't be hurt before
    // the boss has arrived.
    shielded = false;
    busyArm = nullptr;
    if (left->getStage() == gone && right->getStage() == gone) {
        phase = Phase::headOnly;
        isLockable(true);
        look(0, 0.4f);
    } else {
        phase = Phase::fighting;
        nod();
    }
    walk();
}

void MetropolisBoss::shootFromHead() {
    StraightShotUnit* shot = headShots.canFire() ? headShots.freeUnit() : nullptr;
    const Vec2 mouth = head->toWorld({0, head->contentSize().height / 2});
    if (!shot || !headShots.fire(sprite->parent()->toLocal(mouth)))
        return;
    shot->shotSprite()->setScale(smallShot);
    shot->shotSprite()->run(action::scaleTo(shotGrowth, largeShot));
    SoundControl::getInstance()->playSound(soundfxtypes::metbossheadshot);
}

void MetropolisBoss::nod() {
    head->stopAllActions();
    head->run(action::repeatForever(
        action::sequence({action::rotateTo(nodSeconds, nodAngle), action::rotateTo(nodSeconds, -nodAngle)})));
}

void MetropolisBoss::look(float degrees, float seconds) {
    head->stopAllActions();
    head->run(action::rotateTo(seconds, degrees));
}

void MetropolisBoss::addEnemyCollisionRect() {
    for (MetropolisBoss_Arm* arm : arms)
        if (arm->isValidForImpact())
            arm->addImpactAreas();
    const Size face = head->contentSize(), trunk = body->contentSize();
    const Rect touchable{0, chin * face.height, face.width, (1 - 2 * chin) * face.height};
    setCollisionCenter(toPlayField(head->toWorld({face.width / 2, face.height / 2}))); // where homing shots go
    // weakPointIsHit() takes health and isHit() doesn't, so the type of this area decides when the
    // head can be hurt.
    addImpactBox(*head, touchable,
                 phase == Phase::headOnly ? collidableareatypes::weakPointPart : collidableareatypes::enemy);
    addImpactBox(*body, {0, 0, trunk.width, trunk.height}, collidableareatypes::enemy);
}

// It goes down on its knees, then falls over.
void MetropolisBoss::playDeath() {
    // The closing call of go() would stop this sound, but it is dropped with the actions below.
    SoundControl::getInstance()->stopSound(soundfxtypes::metbosswalk);
    SoundControl::getInstance()->playSound(soundfxtypes::metbossdie);
    dyingTimer = dyingSeconds;
    isLockable(false);
    colorWithParts(*sprite, redHot);
    look(10, sinkSeconds);
    sprite->stopAllActions();
    sprite->run(action::sequence(
        {action::moveBy(sinkSeconds, {0, kneeling}),
         action::together({action::moveBy(sinkSeconds, {0, lying}), action::rotateTo(sinkSeconds, lyingAngle)})}));
}

bool MetropolisBoss::isDone() const {
    // The boss owns and ticks these shots, so it must stay until they are gone.
    return headShots.noShotsOnscreen() && left->noShotsOnscreen();
}
