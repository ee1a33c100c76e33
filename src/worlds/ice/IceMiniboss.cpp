#include "IceMiniboss.h"

#include "ByDifficulty.h"
#include "EffectsControl.h"
#include "Random.h"
#include "Steps.h"
#include "sheet_icebosses.h"

#include <algorithm>

namespace {

using namespace sheets::icebosses;

constexpr ByDifficulty<int> cannonHealth = {15, 25, 30, 35};
constexpr Reward victory{500, true};

// It comes in from beyond the left edge, then goes to and fro.
constexpr Vec2 start{-272, -220};
constexpr float entrance = 512, entranceSeconds = 2.5f, pace = 2; // seconds for 100 px
constexpr Leg patrol[] = {move(80, 0), move(-160, 0).pace(0.8f, 1), move(80, 0)};

// The parts of the hull, seen from its middle: three like bays between two caps, with a strip of lights below.
constexpr float bayDistance = 134, capPlace = 200.5f, bayTop = 45, bayBottom = -45, lightsTop = -44;
constexpr float doorTop = 33, cannonTop = 18;
constexpr float doorWay = 42, cannonWay = 42;

// What can be touched, from the lower left corner: the deck, on which the ship slides, and all below it; without the
// outer half of each cap.
constexpr Rect deck{-234.5f, 4, 469, 20}, body{-234.5f, -78, 469, 82}, deckAndBody{-234.5f, -78, 469, 102};
constexpr int bowSteps = 12;
constexpr Size cannonBody = iceMiniCannon[0].size() * 0.8f;

constexpr float choosingSeconds = 0.15f, doorSeconds = 0.3f, risingSeconds = 0.3f, chargingSeconds = 0.8f,
                sinkingSeconds = 0.4f, shortCircuitSeconds = 2;
constexpr float attackSeconds[] = {2, 2.5f, 2};
constexpr LauncherPace fanPace{0.3f, 0.2f}, aimedPace{0.4f, 0.2f};
constexpr ByDifficulty<float> deviation = {50, 50, 50, 25}; // px
constexpr Vec2 muzzle{0, -22.5f}, lightningMuzzle{0, -7.5f};

constexpr Color hitHull{255, 160, 140};

// The cannon's pictures: closed, hit, two for each attack, lost.
enum CannonPicture { closed, hitPicture, firstAttack, lost = 8 };

constexpr Vec2 sinkingWay{0, -200};
constexpr float goingDownSeconds = 1.2f, dyingSeconds = 4.2f;

}

IceMiniboss::IceMiniboss(SpriteBatch& batch, int z) : Enemy_Basic(batch, z), lightning(*sprite, 22) {
    undoStretch();
    for (int i = 0; i < int(bays.size()); i++)
        build(bays[i], i);
    addPart(iceMiniCapLeft, {-capPlace, 0}, {1, 0.5f}, 15);
    addPart(iceMiniCapRight, {capPlace, 0}, {0, 0.5f}, 16);
    leftCorner = addPart(iceMiniCornerLeft[0], {-capPlace, lightsTop}, {1, 1}, 17);
    rightCorner = addPart(iceMiniCornerRight[0], {capPlace, lightsTop}, {0, 1}, 21);
    nextZ = fiveWays.config(batch, nextZ, fanPace);
    nextZ = straightShots.config(batch, nextZ, iceMiniStraightShot, aimedPace);
    straightShots.setErrorRadius({deviation.now(), deviation.now()});

    setPower(shiphit::slideOverWall);
    setHealth(int(bays.size()) * cannonHealth.now());
    setReward(victory);
    setSpeed(pace);
    setStartPosition(start);
    for (const Leg& leg : patrol)
        insertLeg(leg);
    endless = true;
    isLockable(false);
}

std::shared_ptr<Sprite> IceMiniboss::addPart(Rect picture, Vec2 place, Vec2 anchor, int z) {
    auto part = sprite->addSprite(picture, z);
    part->setPosition(place);
    part->setAnchor(anchor);
    hull.push_back(part);
    return part;
}

// Doors and cannon lie behind the front plate.
void IceMiniboss::build(Bay& built, int index) {
    const float x = bayDistance * float(index - 1);
    addPart(iceMiniBayTop, {x, bayTop}, {0.5f, 1}, index);
    built.cannon = sprite->addSprite(iceMiniCannon[closed], 3 + index);
    built.cannon->setPosition(x, cannonTop);
    built.cannon->setAnchor({0.5f, 1});
    built.leftDoor = addPart(iceMiniDoorLeft, {x, doorTop}, {1, 1}, 6 + 2 * index);
    built.rightDoor = addPart(iceMiniDoorRight, {x, doorTop}, {0, 1}, 7 + 2 * index);
    addPart(iceMiniBayFront, {x, bayBottom}, {0.5f, 0}, 12 + index);
    strips.push_back(addPart(iceMiniStrip[0], {x, lightsTop}, {0.5f, 1}, 18 + index));
    built.health = cannonHealth.now();
}

void IceMiniboss::setEntTarget(BasicEntity* target) {
    Enemy_Basic::setEntTarget(target);
    if (target)
        straightShots.setShotTarget(*target);
}

// Lost cannons glow on when another is hit. The hull fills a third of the screen, so hits only tint it.
void IceMiniboss::setColor(Color color) {
    Enemy_Basic::setColor(color);
    if (color == colors::red)
        color = hitHull;
    for (const auto& part : hull)
        part->setColor(color);
    for (const Bay& each : bays)
        each.cannon->setColor(each.health > 0 ? colors::white : color);
}

void IceMiniboss::spawn() {
    Enemy::spawn();
    for (const Bay& each : bays)
        each.cannon->setVisible(false);
    stepClock = choosingSeconds - entranceSeconds;
    comingIn = sprite->run(action::sequence(
        {action::moveBy(entranceSeconds, {entrance, 0}), action::call(*this, [this] { updateTrajectory(); })}));
}

void IceMiniboss::tick(float dt) {
    Enemy_Basic::tick(dt);
    if (getState() == entitystates::dying || step == Step::shortCircuit)
        blowUp(dt, {body.width * widthShare, body.height});
    lightning.tick(dt);
    fiveWays.tick(dt);
    straightShots.tick(dt);
}

void IceMiniboss::tickActive(float dt) {
    stepClock += dt;
    if (stepClock >= stepSeconds() - 0.001f)
        begin(step == Step::closing ? Step::choosing : Step(int(step) + 1));
    if (step == Step::firing)
        fire();
    Enemy_Basic::tickActive(dt);
}

float IceMiniboss::stepSeconds() const {
    switch (step) {
    case Step::choosing:
        return choosingSeconds;
    case Step::rising:
        return risingSeconds;
    case Step::charging:
        return chargingSeconds;
    case Step::firing:
        return attackSeconds[int(attack)];
    case Step::sinking:
        return sinkingSeconds;
    case Step::shortCircuit:
        return shortCircuitSeconds;
    default:
        return doorSeconds;
    }
}

void IceMiniboss::begin(Step next) {
    step = next;
    stepClock = 0;
    switch (next) {
    case Step::choosing:
        bay = nullptr;
        break;
    case Step::opening: {
        std::vector<Bay*> alive;
        for (Bay& each : bays)
            if (each.health > 0)
                alive.push_back(&each);
        bay = alive[randomBelow(std::uint32_t(alive.size()))];
        slideDoors(doorWay);
        break;
    }
    case Step::rising:
        bay->cannon->setVisible(true);
        bay->cannon->run(action::moveBy(risingSeconds, {0, cannonWay}));
        break;
    case Step::charging:
        attack = Attack(randomBelow(std::uint32_t(std::size(attackSeconds))));
        break;
    case Step::firing:
        if (attack == Attack::lightning)
            lightning.turnOn(bay->cannon->position() + lightningMuzzle);
        break;
    case Step::sinking:
        lightning.turnOff();
        bay->cannon->run(action::moveBy(sinkingSeconds, {0, -cannonWay}));
        break;
    case Step::closing:
        bay->cannon->setVisible(false);
        slideDoors(-doorWay);
        break;
    default:
        goDown();
    }
}

void IceMiniboss::slideDoors(float way) const {
    bay->leftDoor->run(action::moveBy(doorSeconds, {-way, 0}));
    bay->rightDoor->run(action::moveBy(doorSeconds, {way, 0}));
}

void IceMiniboss::fire() {
    const Vec2 from = sprite->parent()->toLocal(bay->cannon->toWorldFromAnchor(muzzle));
    if (attack == Attack::fiveWays)
        fiveWays.fire(from);
    else if (attack == Attack::straightShots)
        straightShots.fire(from);
}

// In its turn a cannon blinks before it fires.
void IceMiniboss::updateSpriteRect(float dt) {
    if (stepIsOver(frameClock, dt, frameTime))
        frameIndex = 1 - frameIndex;
    leftCorner->setTextureRect(iceMiniCornerLeft[frameIndex]);
    rightCorner->setTextureRect(iceMiniCornerRight[frameIndex]);
    for (const auto& strip : strips)
        strip->setTextureRect(iceMiniStrip[frameIndex]);
    if (!bay)
        return;
    const int attackPicture = firstAttack + 2 * int(attack);
    const int picture = step == Step::firing                        ? attackPicture + frameIndex
                        : step == Step::charging && frameIndex == 1 ? attackPicture
                                                                    : closed;
    bay->cannon->setTextureRect(iceMiniCannon[picture]);
}

// A low ship climbs onto the deck along the slope of the right cap: it stands on the last step that it touches. In the
// end there is no slope, so that nobody is left halfway when the hull begins to kill.
void IceMiniboss::addBow() {
    const float slope = stepClock < 0 ? iceMiniCapRight.width : 0;
    for (int i = 1; i <= bowSteps; i++) {
        const float height = float(i) / bowSteps;
        Rect stair = deckAndBody;
        stair.width += (0.5f - height) * slope;
        stair.height *= height;
        addImpactBox(*sprite, stair, collidableareatypes::slidingWall);
    }
}

void IceMiniboss::addEnemyCollisionRect() {
    if (comingIn.running()) { // from behind
        addBow();
    } else {
        addImpactBox(*sprite, deck, collidableareatypes::slidingWall);
        addImpactBox(*sprite, body, collidableareatypes::enemy);
    }
    lightning.addImpactAreas(*this);
    isLockable(step == Step::firing);
    if (!bay || !bay->cannon->visible())
        return;
    setCollisionCenter(getCollisionPosition(*bay->cannon) - Vec2{0, cannonBody.height / 2});
    setCollisionSize(cannonBody);
    addImpactArea(step == Step::firing ? collidableareatypes::weakPointPart : collidableareatypes::enemyShot);
}

hitstyle IceMiniboss::weakPointIsHit(int power) {
    if (step != Step::firing) // several shots may hit it at once
        return hitstyle::effective;
    const int damage = std::min(power, bay->health);
    bay->health -= damage;
    health -= damage;
    setColor(colors::red);
    bay->cannon->setTextureRect(iceMiniCannon[hitPicture]);
    if (bay->health == 0)
        loseCannon();
    return hitstyle::effective;
}

// It stays as it stood, in its open bay.
void IceMiniboss::loseCannon() {
    lightning.turnOff();
    bay->cannon->setTextureRect(iceMiniCannon[lost]);
    EffectsControl::getInstance()->addEffect(bay->cannon->worldPosition(), effecttypes::explosion);
    if (health > 0) {
        begin(Step::choosing);
        return;
    }
    bay = nullptr;
    step = Step::shortCircuit;
    stepClock = 0;
    setColor(redHot);
    shotDown();
}

void IceMiniboss::goDown() {
    die();
    isLockable(false);
    dyingTimer = dyingSeconds;
    sprite->stopAllActions();
    sprite->run(action::moveBy(goingDownSeconds, sinkingWay));
}
