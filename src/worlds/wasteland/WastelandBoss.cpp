#include "WastelandBoss.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_wastelandenemies.h"

#include <algorithm>

namespace {

using namespace sheets::wastelandenemies;

struct Tuning {
    int health;
    float pace; // seconds for 100 px
};
constexpr ByDifficulty<Tuning> tuning = {{80, 0.6f}, {80, 0.6f}, {100, 0.6f}, {120, 0.5f}};

// Seconds between two shots, and their pace.
struct Weapon {
    float interval, pace;
};
constexpr ByDifficulty<Weapon> fanTuning = {{0.6f, 0.4f}, {0.6f, 0.4f}, {0.6f, 0.35f}, {0.5f, 0.35f}};
constexpr ByDifficulty<Weapon> sparkTuning = {{1.5f, 0.35f}, {1.5f, 0.35f}, {1.25f, 0.3f}, {1, 0.3f}};
constexpr ByDifficulty<Weapon> boomerangTuning = {{0.8f, 0.4f}, {0.8f, 0.4f}, {0.8f, 0.4f}, {0.7f, 0.3f}};
constexpr float slashPace = 0.2f, slashTime = 0.2f; // the latter as a share of the action
constexpr float quickSparks = 0.5f;                 // of their interval, while it rushes

constexpr int fanWays = 5, fanVolleys = 3, sparksAtOnce = 3, boomerangsAtOnce = 4;
constexpr float fanSpread = 36, fanShift = 22.5f;      // degrees; every other volley lies between the others
constexpr float fanFromAbove = 225, fanFromBelow = 45; // its first one
constexpr Vec2 sparkScatter{50, 50}, gun{-50, 30}, scythe{-30, 0}; // upside down the gun is on the other side

constexpr float groundY = -160, middle = 240;
constexpr Vec2 secondFormPost{400, -125};
constexpr float gatherX = 300;
constexpr float secondFormScale = 1.5f;

// The board slides in from the right, and under the robot when that stands up.
constexpr float boardY = -260, boardStartX = 550, boardWaitsBehind = 15, boardPace = 0.5f, boardEndX = -70;
constexpr float scytheTime = 0.5f, boardTime = 0.95f; // shares of its entrance
constexpr float boardScale = 1.3f, swoopSeconds = 0.4f, swoopHeight = 260, swoopWidth = 100;

// What happens when, as shares of the change and of the fall.
constexpr float stormBegins = 0.25f, changed = 0.5f, stormEnds = 0.65f;
constexpr float fallStormBegins = 0.1f, changedBack = 0.15f, fallStormEnds = 0.2f, breaks = 0.3f;
constexpr float wreckSeconds = 2;
constexpr Size burning{90, 150};

constexpr Color hitBlue{80, 80, 255}, shadow{50, 50, 50};
constexpr float flashSeconds = 0.1f, boltSeconds = 0.05f;

bool coin() {
    return randomBelow(2) == 1;
}

template <class Launcher>
void prepare(Launcher& launcher, std::span<const Rect> pictures, float pictureSeconds, const Weapon& weapon) {
    for (const Rect& picture : pictures.subspan(1))
        launcher.insertShotAnimationFrame(picture);
    launcher.setShotFrameTime(pictureSeconds);
    launcher.setInterval(weapon.interval);
    launcher.setShotSpeed(weapon.pace);
}

}

WastelandBoss::WastelandBoss(SpriteBatch& batch, int z)
    : Enemy_Basic(batch, z + 1),
      robot(*sprite),
      secondForm(sprite->addSprite(robotSecondForm[0], 1)),
      board(batch.addSprite(hoverBoard[4], z)) {
    undoStretch();
    secondForm->setScale(secondFormScale);
    secondForm->setVisible(false);
    board->setScale(boardScale * sprite->scaleX(), boardScale);
    board->setVisible(false);

    nextZ = fan.config(batch, robotFanShot[0], fanWays, fanVolleys, nextZ);
    prepare(fan, robotFanShot, 0.1f, fanTuning.now());
    fan.setSeparationAngle(fanSpread);
    fan.setShotDieOnHit(false);
    fan.undoStretch();
    nextZ = slash.config(batch, scytheSlash[0], 1, nextZ);
    prepare(slash, scytheSlash, 0.1f, {0, slashPace});
    slash.getShotUnit(0).setNormalizedDirection({-1, 0});
    slash.setShotDieOnHit(false);
    nextZ = sparks.config(batch, robotSparkShot[0], sparksAtOnce, nextZ);
    prepare(sparks, robotSparkShot, 0.1f, sparkTuning.now());
    sparks.setErrorRadius(sparkScatter);
    nextZ = boomerangs.config(batch, robotBoomerang[0], boomerangsAtOnce, nextZ);
    prepare(boomerangs, robotBoomerang, 0.15f, boomerangTuning.now());
    boomerangs.setShotDieOnHit(false);
    lightning = batch.addSprite(morphLightning, nextZ++);
    lightning->setVisible(false);

    setHealth(tuning.now().health);
    setSpeed(tuning.now().pace);
    setReward({1000, true, {}});
}

void WastelandBoss::setEntTarget(BasicEntity* target) {
    Enemy_Basic::setEntTarget(target);
    if (target)
        sparks.setShotTarget(*target);
}

void WastelandBoss::spawn() {
    Enemy::spawn();
    begin(Act::enter);
    const float way = position().x + boardWaitsBehind - boardStartX;
    board->setPosition(boardStartX, boardY);
    board->setVisible(true);
    board->run(action::moveBy(std::abs(way) / 100 * boardPace, {way, 0}));
}

void WastelandBoss::begin(Act next, std::initializer_list<Leg> legs) {
    const WastelandBoss_Action& action = actionOf(next);
    act = next;
    actClock = actSeconds = 0;
    path.clear();
    for (const Leg& leg : legs) {
        insertLeg(leg);
        actSeconds += path.back().action.duration();
    }
    if (!action.leansOn)
        robot.straighten();
    robot.play(action.keyframes, actSeconds);
    robot.takeAim(next == Act::shoot || next == Act::shootUpsideDown);
    fanAngle = next == Act::shoot ? fanFromAbove : fanFromBelow;
    hasSlashed = false;
    const bool rushes = next == Act::rushLeft || next == Act::rushRight;
    sparks.setInterval(sparkTuning.now().interval * (rushes ? quickSparks : 1));
    if (next == Act::rise || next == Act::sink)
        swoop(next == Act::rise);
    playLeg(0);
}

// One action follows another.
void WastelandBoss::updateTrajectory() {
    if (moveIndex + 1 < int(path.size()))
        return Enemy_Basic::updateTrajectory();
    sprite->stopAllActions();
    if (act == Act::gather) {
        boardCarries = false;
        const float way = boardEndX - board->position().x;
        board->run(action::sequence({action::moveBy(std::abs(way) / 100 * boardPace, {way, 0}), action::hide()}));
        begin(Act::morph);
    } else if (act == Act::morph || act == Act::secondForm) {
        setPosition(secondFormPost);
        begin(Act::secondForm);
    } else if (act != Act::fall) {
        if (mayMorph())
            begin(Act::gather, {move(gatherX - position().x, 0).pace(2, 0)});
        else
            begin(nextAct());
    }
}

// Not in the middle of what belongs together.
bool WastelandBoss::mayMorph() const {
    using enum Act;
    constexpr Act unfinished[] = {rushLeft, rushRight, jump, rise, shoot, turnOver, shootUpsideDown};
    return mustMorph && std::ranges::find(unfinished, act) == std::end(unfinished);
}

Act WastelandBoss::nextAct() {
    using enum Act;
    const float x = position().x;
    switch (act) {
    case rushLeft:
        return coin() ? stepLeft : x < 100 || randomBelow(3) == 0 ? rushRight : rushLeft;
    case rushRight:
        return coin() ? stepRight : x > 380 || randomBelow(3) == 0 ? rushLeft : rushRight;
    case stepLeft:
    case stepRight:
        return anyAct(2);
    case jump:
        return coin() ? slash : land;
    case rise:
    case shoot:
    case turnOver:
    case shootUpsideDown:
        return Act(int(act) + 1);
    default:
        return anyAct(3);
    }
}

// A leap, an attack or a rush, away from the edges of the screen.
Act WastelandBoss::anyAct(std::uint32_t kinds) {
    using enum Act;
    const float x = position().x;
    const auto inward = [x](Act left, Act right, float reach) {
        return x < middle - reach ? right : x > middle + reach ? left : coin() ? left : right;
    };
    setPosition({x, groundY});
    switch (randomBelow(kinds)) {
    case 0:
        return coin() ? inward(whirlLeft, whirlRight, 20) : inward(somersaultLeft, somersaultRight, 70);
    case 1:
        if (entTarget() && entTarget()->getCollisionPosition().x < getCollisionPosition().x)
            return coin() ? jump : rise;
        return turnOver;
    default:
        return inward(rushLeft, rushRight, 140);
    }
}

void WastelandBoss::playLeg(int index) {
    Enemy_Basic::playLeg(index);
    const Leg& leg = path[index].leg;
    if (!boardCarries || leg.delta.x == 0)
        return;
    const float seconds = path[index].action.duration();
    const Vec2 way{leg.delta.x, 0};
    board->run(leg.kind == Leg::Kind::curve ? action::bezierBy(seconds, {}, way, way) : action::moveBy(seconds, way));
}

// The board loops up one side of the robot when that is in the air, and down the other.
void WastelandBoss::swoop(bool up) {
    const float side = (position().x > middle) == up ? -swoopWidth : swoopWidth;
    const float way = up ? swoopHeight : -swoopHeight;
    board->run(action::bezierBy(swoopSeconds, {side, 0}, {side, way}, {0, way}));
}

void WastelandBoss::tick(float dt) {
    actClock += dt;
    Enemy_Basic::tick(dt);
    if (getState() == entitystates::dying)
        updateFall(dt);
    // What the robot has fired flies on, but harms nobody once it morphs.
    if (act < Act::gather) {
        fan.tick(dt);
        slash.tick(dt);
    }
    if (act <= Act::morph)
        sparks.tick(dt);
    boomerangs.tick(dt);
}

void WastelandBoss::tickActive(float dt) {
    if (flashTime > 0 && (flashTime -= dt) <= 0)
        show(act == Act::secondForm ? Form::second : Form::robot, true, colors::white);
    if (act == Act::enter && actClock > scytheTime * actSeconds)
        robot.unfoldScythe();
    if (act == Act::enter && !boardCarries && actClock > boardTime * actSeconds) {
        boardCarries = true;
        board->run(action::moveBy(actSeconds - actClock, {position().x - board->position().x, 0}));
    }
    if (act != Act::gather)
        robot.tick(dt);
    if (act == Act::morph)
        updateMorph(dt);
    updateWeapons();
    Enemy_Basic::tickActive(dt);
    if (act == Act::secondForm && health == 0)
        fall();
}

void WastelandBoss::updateWeapons() {
    auto& sound = *SoundControl::getInstance();
    if (act == Act::slash && !hasSlashed && actClock > slashTime * actSeconds) {
        hasSlashed = true;
        slash.getShotUnit(0).fire(position() + scythe);
        sound.playSound(soundfxtypes::wastebossslash);
    }
    if (act == Act::shoot)
        fireFan(position() + gun);
    if (act == Act::shootUpsideDown)
        fireFan(position() - gun);
    if (actionOf(act).throwsSparks && sparks.canFire() && sparks.fire(position()))
        sound.playSound(soundfxtypes::wastebossspark);
    if (act == Act::secondForm && boomerangs.canFire() && boomerangs.freeUnit() && entTarget()) {
        boomerangs.freeUnit()->fire(*this, *entTarget());
        boomerangs.justFired();
        sound.playSound(soundfxtypes::wastebossboomer);
    }
}

void WastelandBoss::fireFan(Vec2 from) {
    if (!fan.canFire())
        return;
    fan.updateWayDirections(fanAngle);
    if (!fan.fire(from))
        return;
    const float first = act == Act::shoot ? fanFromAbove : fanFromBelow;
    fanAngle = fanAngle == first ? first + fanShift : first;
    SoundControl::getInstance()->playSound(soundfxtypes::wastebossclings);
}

bool WastelandBoss::isVulnerable() const {
    return act == Act::secondForm || (act > Act::enter && act < Act::gather && !mustMorph);
}

hitstyle WastelandBoss::weakPointIsHit(int power) {
    health = std::max(0, health - power);
    mustMorph = health <= getMaximumHealth() / 2;
    flashTime = flashSeconds;
    show(act == Act::secondForm ? Form::second : Form::robot, true, hitBlue);
    return hitstyle::effective;
}

void WastelandBoss::show(Form form, bool visible, Color color) {
    robot.setVisible(visible && form == Form::robot);
    robot.setColor(color);
    secondForm->setVisible(visible && form == Form::second);
    secondForm->setColor(color);
}

// Between the flashes of lightning it is seen as a shadow, first the old form, then the new one.
void WastelandBoss::updateMorph(float dt) {
    const float share = actClock / actSeconds;
    const Form form = share > changed ? Form::second : Form::robot;
    if (share > stormBegins && share <= stormEnds) {
        strike(dt);
        show(form, !lightning->visible(), shadow);
    } else {
        endStorm();
        show(form, true, colors::white);
    }
}

// From above the screen into the boss, flickering.
void WastelandBoss::strike(float dt) {
    if (stepIsOver(lightningClock, dt, boltSeconds))
        lightningStep = (lightningStep + 1) % 4;
    lightning->setVisible(lightningStep % 2 == 0);
    lightning->setRotation(lightningStep == 2 ? 180 : 0);
    lightning->setPosition(position().x, position().y / 2);
    lightning->setScaleY(std::abs(position().y) / morphLightning.height);
    if (!SoundControl::getInstance()->soundIsPlaying(soundfxtypes::wastebossmorph))
        SoundControl::getInstance()->playSound(soundfxtypes::wastebossmorph, false, true);
}

void WastelandBoss::endStorm() {
    lightning->setVisible(false);
    SoundControl::getInstance()->stopSound(soundfxtypes::wastebossmorph);
}

void WastelandBoss::fall() {
    begin(Act::fall);
    die();
    shotDown();
    isLockable(false);
    dyingTimer = breaks * actSeconds + wreckSeconds;
}

// Lightning strikes it once more and gives it back its old form, which falls to pieces.
void WastelandBoss::updateFall(float dt) {
    const float share = actClock / actSeconds;
    robot.tick(dt);
    if (isBroken)
        return;
    blowUp(dt, burning);
    if (share > fallStormBegins && share <= fallStormEnds)
        strike(dt);
    else
        endStorm();
    show(share > changedBack ? Form::robot : Form::second, true, share > fallStormBegins ? shadow : colors::white);
    if (share > breaks) {
        isBroken = true;
        robot.breakApart();
        SoundControl::getInstance()->playSound(soundfxtypes::wastemini2blow);
    }
}

void WastelandBoss::updateSpriteRect(float dt) {
    if (stepIsOver(frameClock, dt, frameTime))
        frameIndex = 1 - frameIndex;
    secondForm->setTextureRect(robotSecondForm[frameIndex]);
    // The higher the board, the more is seen of its lower side.
    const int last = int(std::size(hoverBoard)) - 1;
    board->setTextureRect(hoverBoard[std::clamp(int(-board->position().y) / 65, 0, last)]);
}

void WastelandBoss::addEnemyCollisionRect() {
    using enum collidableareatypes;
    const collidableareatypes type = isVulnerable() ? weakPointPart : enemy;
    setCollisionCenter(getCollisionPosition());
    if (secondForm->visible())
        addImpactBox(*secondForm, {0, 0, robotSecondForm[0].width, robotSecondForm[0].height}, type);
    else
        robot.addImpactAreas(*this, type);
    if (board->visible())
        addImpactBox(*board, {0, 0, hoverBoard[0].width, hoverBoard[0].height}, enemy);
}
