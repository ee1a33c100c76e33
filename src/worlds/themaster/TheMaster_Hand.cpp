#include "TheMaster_Hand.h"

#include "PlayerShip.h"
#include "Random.h"
#include "SoundControl.h"
#include "Unstretched.h"
#include "sheet_themaster.h"

#include <cmath>

namespace {

constexpr int fullHealth = 200;
constexpr float idleFrame = 0.18f, frameTime = 0.1f;
constexpr int vacuumGrip = 28;
constexpr Vec2 fingertip{52, -8}; // from the wrist
constexpr float pullForce = 0.3f;

// Where each grip can be hit: from the wrist as far as the fingers reach, between two rows of its picture.
struct Reach {
    float fingers, top, bottom;
};
constexpr Reach reaches[] = {
    {46, 9, 37},  {44, 9, 37},  {39, 9, 37},  {43, 9, 37},  {49, 8, 38},  {48, 8, 35}, {47, 8, 31}, {47, 7, 27},
    {46, 5, 26},  {48, 10, 38}, {47, 12, 36}, {47, 14, 35}, {46, 14, 35}, {39, 8, 36}, {32, 6, 35}, {29, 6, 34},
    {28, 7, 34},  {40, 4, 36},  {36, 4, 36},  {49, 14, 28}, {48, 9, 38},  {49, 9, 37}, {47, 7, 35}, {48, 4, 34},
    {47, 18, 34}, {49, 13, 27}, {49, 9, 36},  {49, 5, 38},  {31, 6, 35},  {},          {49, 4, 38},
};
constexpr float wristEnd = 10;

constexpr int pushLeft[] = {19, 8}, pushRight[] = {19, 12};

// By their numbers in `grips`.
std::span<const int> gripFrames(int number, bool left) {
    static constexpr int idle[] = {0, 1, 2, 3, 4}, open[] = {4}, palmUp[] = {5, 6, 7, 8}, palmDown[] = {9, 10, 11, 12},
                         unturnUp[] = {7, 6, 5, 4}, unturnDown[] = {11, 10, 9, 4}, clench[] = {13, 14, 15, 16},
                         unclench[] = {15, 14, 13}, gather[] = {17, 18}, pushed[] = {19, 18},
                         pistol[] = {20, 21, 22, 23}, unpistol[] = {22, 21, 20}, scoop[] = {24},
                         throwing[] = {25, 26, 27}, thrown[] = {26, 25, 24}, letGo[] = {14, 13, 30},
                         holdGrid[] = {13, 14, 15}, leaveGrid[] = {14, 13, 4};
    static constexpr std::span<const int> all[] = {idle,     open,   palmUp,   palmDown, unturnUp, unturnDown, clench,
                                                   unclench, gather, pushLeft, pushed,   pistol,   unpistol,   scoop,
                                                   throwing, thrown, letGo,    holdGrid, leaveGrid};
    return number == grips::push && !left ? std::span<const int>(pushRight) : all[number];
}

std::span<const int> wristFrames(int number) {
    static constexpr int all[][4] = {{1, 2, 3, 4}, {5, 6, 7, 8}, {3, 2, 1, 0}, {7, 6, 5, 0}};
    return all[number];
}

}

// ---- The arm

TheMaster_Hand::TheMaster_Hand(const HandLook& look, Sprite& body, SpriteBatch& batch, int z)
    : look(look),
      batch(batch),
      root(body.addSprite({})),
      scaled(root->addSprite({})),
      sleeve(scaled->addSprite(look.sleeve)),
      shoulder(sleeve->addSprite(look.sleeve)),
      cuff(sleeve->addSprite(look.cuff, 1)),
      wrist(sleeve->addSprite(look.wrists[0])),
      hand(wrist->addSprite(look.hands[0])),
      heldPlanet(hand->addSprite({})),
      vacuum(hand->addSprite(look.vacuum, 1)),
      fingerShot(body.addSprite({}), look.scale / 2),
      thrownPlanet(body.addSprite({}), look.scale),
      vacuumBlast(body, look.scale),
      palmDown(batch, z, look.scale, 1),
      palmUp(batch, palmDown.getNextZ(), look.scale, -1) {
    root->setScaleX(unstretched());
    scaled->setScale(look.scale);
    for (const auto& part : {shoulder, sleeve, cuff, wrist, hand, heldPlanet, vacuum}) {
        part->setFlipX(true);
        part->setFlipY(true);
        part->setAnchor({0, 0.5f});
    }
    const float middle = look.sleeve.height / 2, wristMiddle = look.wrists[0].height / 2;
    sleeve->setPosition(0, middle);
    shoulder->setPosition(1 - look.sleeve.width, middle);
    cuff->setPosition(look.sleeve.width - 1, middle);
    wrist->setPosition(look.sleeve.width + 0.8f * look.cuff.width, wristMiddle);
    hand->setPosition(0.65f * look.wrists[0].width, wristMiddle);
    heldPlanet->setAnchor({0.5f, 1});
    heldPlanet->setPosition(20, 20);
    vacuum->setAnchor({0, 0});
    vacuum->setPosition(0, -10);
    setHealth(fullHealth);
    reachIn();
    setVisible(false);
}

void TheMaster_Hand::reachIn() {
    root->stopAllActions();
    root->setPosition(0, look.startY);
    sleeve->setRotation(180);
    setVisible(true);
    isValidForImpact(true);
    start({{.hand = grips::open, .until = told}});
}

void TheMaster_Hand::setVisible(bool visible) {
    root->setVisible(visible);
    heldPlanet->setVisible(false);
    vacuum->setVisible(false);
}

void TheMaster_Hand::die() {
    isValidForImpact(false);
    setVisible(true);
    fingerShot.die();
    thrownPlanet.die();
    vacuumBlast.hide();
    palmDown.killShotsOnscreen();
    palmUp.killShotsOnscreen();
    start(handsteps::beaten(look));
}

Vec2 TheMaster_Hand::place() const {
    return batch.toLocal(hand->worldPosition());
}

bool TheMaster_Hand::isHalfwayThroughPlanetRise() const {
    return at(HandCue::raising) && (!move.running() || move.elapsed() > 0.4f * move.duration());
}

hitstyle TheMaster_Hand::weakPointIsHit(int power) {
    if (invincible)
        return hitstyle::ineffective;
    health -= power;
    return hitstyle::effective;
}

void TheMaster_Hand::applyCollision() {
    if (!isValidForImpact())
        return;
    const float length = look.sleeve.width - 1 + look.cuff.width;
    addTurningBox(*sleeve, {0, 0, length, look.sleeve.height}, collidableareatypes::enemy);
    const Reach& reach = reaches[grip]; // the hand is upside down: rows count from below
    addTurningBox(*hand, {wristEnd, reach.top, reach.fingers - wristEnd, reach.bottom - reach.top},
                  collidableareatypes::weakPointPart);
    if (vacuum->visible())
        addTurningBox(*vacuum, {5, 0, 0.9f * look.vacuum.width - 5, look.vacuum.height / 4},
                      collidableareatypes::enemy);
}

// ---- Its steps

void TheMaster_Hand::start(HandSteps newSteps) {
    steps = std::move(newSteps);
    current = 0;
    resting = false;
    beginStep();
}

void TheMaster_Hand::nextStep() {
    current = steps[current].back > 0 ? current - steps[current].back : current + 1;
    if (current < steps.size())
        return beginStep();
    start(handsteps::rest(look));
    resting = true;
}

void TheMaster_Hand::beginStep() {
    const HandStep& step = steps[current];
    timer = 0;
    rotateSleeve(step.turn.sleeve, step.turn.sleevePace);
    rotateHand(step.turn.hand, step.turn.handPace);
    moveHand(step.move);
    setHandAnimation(step.hand);
    setWristAnimation(step.wrist);
    if (step.begin)
        (this->*step.begin)();
}

bool TheMaster_Hand::isDone() const {
    const int until = steps[current].until;
    const auto holds = [&](HandCondition condition, bool isSo) { return !(until & condition) || isSo; };
    return holds(turned, !sleeveTurn.running() && !handTurn.running())
           && holds(halfTurned, !sleeveTurn.running() || sleeveTurn.elapsed() > sleeveTurn.duration() / 2)
           && holds(moved, !move.running() && !scaling.running())
           && holds(animated, handAnimation.ended && wristAnimation.ended)
           && holds(timed, timer >= steps[current].seconds - 0.001f) && holds(loaded, vacuumBlast.ready());
}

void TheMaster_Hand::tick(float dt) {
    timer += dt;
    const HandStep& step = steps[current];
    if (step.during)
        (this->*step.during)();
    if (!(step.until & told) && isDone())
        nextStep();
    if (handAnimation.advance(dt))
        showGrip(handAnimation.frame());
    if (wristAnimation.advance(dt))
        wrist->setTextureRect(look.wrists[wristAnimation.frame()]);
    applyCollision();
    fingerShot.tick(dt);
    thrownPlanet.tick(dt);
    vacuumBlast.tick(dt);
    palmDown.tick(dt);
    palmUp.tick(dt);
}

// The way is measured before the scaling that starts with it.
void TheMaster_Hand::moveHand(const _masterHandMoveType& to) {
    const float scale = scaled->scaleX();
    if (to.place != Vec2{asItIs, asItIs}) {
        root->stopAllActions();
        const Vec2 from = place();
        const Vec2 way{to.place.x == asItIs ? 0 : to.place.x - from.x, to.place.y == asItIs ? 0 : to.place.y - from.y};
        move = root->run(action::moveBy(to.time < 0 ? way.length() / 100 * -to.time * 2 / scale : to.time, way));
    }
    if (to.scale != asItIs) {
        scaled->stopAllActions();
        scaling = scaled->run(action::scaleTo(to.time < 0 ? std::abs(to.scale - scale) / 0.4f : to.time, to.scale));
    }
}

void TheMaster_Hand::rotateSleeve(float angle, float pace) {
    if (angle == asItIs)
        return;
    sleeve->stopAllActions();
    const float way = std::abs(std::abs(sleeve->rotation()) - std::abs(angle));
    sleeveTurn = sleeve->run(action::rotateTo(way / 36 * pace, angle));
}

void TheMaster_Hand::rotateHand(float angle, float pace) {
    if (angle == asItIs)
        return;
    hand->stopAllActions();
    const float way = std::abs(std::abs(hand->rotation()) - std::abs(angle));
    handTurn = hand->run(action::rotateTo(way / 36 * pace, angle));
}

// ---- Its animations

bool TheMaster_Hand::Animation::play(int newNumber, std::span<const int> newFrames, float seconds, bool repeats) {
    if (number == newNumber)
        return false;
    *this = {newFrames, newNumber, 0, 0, seconds, repeats, false};
    return true;
}

bool TheMaster_Hand::Animation::advance(float dt) {
    clock += dt;
    if (ended || clock <= frameSeconds)
        return false;
    clock = 0;
    if (step + 1 < frames.size())
        step++;
    else if (cyclic)
        step = 0;
    else
        ended = true;
    return !ended;
}

void TheMaster_Hand::showGrip(int frame) {
    grip = frame;
    hand->setTextureRect(look.hands[frame]);
}

void TheMaster_Hand::setHandAnimation(int number) {
    using namespace grips;
    if (number == none)
        return;
    if (number == unturned)
        number = handAnimation.number == grips::palmDown ? unturnDown
                 : handAnimation.number == grips::palmUp ? unturnUp
                                                         : open;
    if (handAnimation.play(number, gripFrames(number, look.isLeft()), number == idle ? idleFrame : frameTime,
                           number == idle || number == gather))
        showGrip(handAnimation.frame());
}

void TheMaster_Hand::setWristAnimation(int number) {
    using namespace grips;
    if (number == none)
        return;
    if (number == unturned) {
        if (wristAnimation.number != turnUp && wristAnimation.number != turnDown)
            return;
        number = wristAnimation.number == turnUp ? turnBackUp : turnBackDown;
    }
    if (wristAnimation.play(number, wristFrames(number), frameTime, false))
        wrist->setTextureRect(look.wrists[wristAnimation.frame()]);
}

// ---- What steps do

// The hand jerks up with each shot and comes down again before the next.
void TheMaster_Hand::updateGunFingers() {
    if (handTurn.running() || sleeveTurn.running())
        return;
    if (std::abs(hand->rotation()) > 0.5f) {
        rotateHand(0, 0.1f);
        fingerShot.resetTimer();
    } else if (fingerShot.canFire()) {
        fingerShot.fire(hand->toWorldFromAnchor(fingertip));
        fingerShot.resetTimer();
        rotateHand(50, 0.1f);
        SoundControl::getInstance()->playSound(soundfxtypes::masterfingershot);
    }
}

void TheMaster_Hand::takePlanet() {
    const auto type = int(randomBelow(4));
    heldPlanet->setTextureRect(sheets::themaster::thrownPlanet[type]);
    heldPlanet->setVisible(true);
    thrownPlanet.setPlanetType(type);
}

void TheMaster_Hand::throwPlanet() {
    const Size size = heldPlanet->contentSize();
    const Vec2 from = heldPlanet->toWorld({size.width / 2, size.height / 2});
    const Vec2 way = PlayerShip::getInstance()->getCollisionPosition() - toPlayField(from);
    thrownPlanet.fire(from, way == Vec2{} ? Vec2{-1, 0} : way / way.length());
    heldPlanet->setVisible(false);
    SoundControl::getInstance()->playSound(soundfxtypes::masterplanetthrow);
}

void TheMaster_Hand::showVacuumCleaner() {
    handAnimation = {};
    showGrip(vacuumGrip);
    vacuum->setVisible(true);
}

void TheMaster_Hand::startVacuum() {
    SoundControl::getInstance()->playSound(soundfxtypes::mastervacuum);
}

void TheMaster_Hand::shootVacuumBlast() {
    vacuumBlast.fire(hand->toWorldFromAnchor(fingertip));
    SoundControl::getInstance()->playSound(soundfxtypes::mastervacuumshot);
}

void TheMaster_Hand::resetPalms() {
    palmDown.resetShots();
    palmUp.resetShots();
}

void TheMaster_Hand::shootPalms() {
    if (!palmDown.canFire() || !palmUp.canFire())
        return;
    const Vec2 palm = heldPlanet->worldPosition();
    palmDown.fire(palm + Vec2{-15, 15});
    palmUp.fire(palm + Vec2{-15, -15});
    SoundControl::getInstance()->playSound(soundfxtypes::masterpalmshot);
}

void TheMaster_Hand::pullShip() {
    PlayerShip::getInstance()->addPullForce({pullForce, 0});
}

// The end of a boost would give it back to the player. One that is just coming back has yet to look for the gap.
void TheMaster_Hand::pushShip() {
    PlayerShip& ship = *PlayerShip::getInstance();
    if (ship.isRespawning())
        return;
    ship.setControllable(false);
    ship.addPullForce({-1, 0});
}

void TheMaster_Hand::leaveShip() {
    PlayerShip::getInstance()->setControllable(true);
}
