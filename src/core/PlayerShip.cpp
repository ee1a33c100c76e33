#include "PlayerShip.h"

#include "CollisionControl.h"
#include "EffectsControl.h"
#include "GameControl.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_main.h"

#include <algorithm>
#include <cassert>
#include <cmath>
#include <span>

namespace {

PlayerShip* instance = nullptr;

constexpr int shipZ = 100;
constexpr Size bodySize{54, 22};
constexpr float ownPace = 0.3f;    // seconds for 100 px at full push
constexpr float levelPace = 0.75f; // straight ahead and back it takes less
constexpr float leftEdge = 32, rightEdge = 447, bottomEdge = -303, topEdge = -56;

constexpr float boostSeconds = 0.3f, rechargeSeconds = 1;
constexpr Vec2 boostForce{3, 0};

constexpr int levelFrame = 5, steepestDive = 10; // of the eleven tilt frames; 0 climbs
constexpr float tiltFrameTime = 0.1f, flameFrameTime = 0.075f, sparksFrameTime = 0.08f, glowFrameTime = 0.08f;

// Where the shots leave it, by weapon.
constexpr Vec2 muzzles[] = {{42, 0}, {-42, 5}, {42, 0}, {0, 0}};

Vec2 towards(directions direction) {
    constexpr Vec2 ways[] = {{0, 0}, {0, 1}, {1, 1}, {1, 0}, {1, -1}, {0, -1}, {-1, -1}, {-1, 0}, {-1, 1}};
    return ways[static_cast<int>(direction)];
}

Rect frameAt(std::span<const Rect> frames, float clock, float frameTime) {
    return frames[wholeSteps(clock, frameTime) % frames.size()];
}

// On an edge, or so close to it that nobody sees the difference, the ship stays unless something pushes it off. Returns
// what is left of the push.
float holdAtEdges(float& place, float push, float low, float high) {
    if (place > high || (place > high - 1 && push >= 0)) {
        place = high;
        return std::min(push, 0.0f);
    }
    if (place < low || (place < low + 1 && push <= 0)) {
        place = low;
        return std::max(push, 0.0f);
    }
    return push;
}

}

PlayerShip::PlayerShip(SpriteBatch& mainBatch)
    : straightShot(mainBatch),
      rearShot(mainBatch),
      seekerShot(mainBatch),
      spiralShot(mainBatch) {
    assert(!instance);
    instance = this;

    sprite = mainBatch.addSprite(sheets::main::playerShip[levelFrame], shipZ);
    flame = sprite->addSprite(sheets::main::playerBoostFlame[0], -1); // out of the engine, behind the hull
    flame->setAnchor({1, 0.5f});
    flame->setPosition(8, 16);
    glow = sprite->addSprite(sheets::main::playerReentryGlow[0]);
    glow->setAnchor({0.5f, 0});
    glow->setPosition(32, 0);
    sparks = sprite->addSprite(sheets::main::playerSlideSparks[0]);
    sparks->setPosition(32, 16);
    sprite->addChild(spiralShot.getCannonSprite());
    spiralShot.getCannonSprite()->setPosition(32, 16);

    setCollisionSize(bodySize);
    reset();
}

PlayerShip::~PlayerShip() {
    sprite->removeFromParent();
    instance = nullptr;
}

PlayerShip* PlayerShip::getInstance() {
    return instance;
}

void PlayerShip::reset() {
    ceaseFire();
    endSlide();
    stopFlying();
    recover();
    setVisible(false);
    for (const auto& part : {flame, glow, sparks, spiralShot.getCannonSprite()})
        part->setVisible(false);
    isValidForImpact(true);
    isLockable(true);
    setState(entitystates::active);
    setSpeed(ownPace);

    currentWeapon = playerweapontypes::straight;
    forcedAnimation = directions::none;
    respawnStyle = _typeRespawn::fromLeft;
    boost = Boost::ready;
    respawnPhase = Respawn::none;
    reentry = Reentry::none;
    flippedX = flippedY = false;
    controllable = true;
    pull = {};
    heatSources = coldSources = 0;
    safety = 0;
}

void PlayerShip::recover() {
    tiltFrame = levelFrame;
    sprite->setTextureRect(sheets::main::playerShip[levelFrame]);
    setColor(colors::white);
    inputDirection = directions::none;
    temperature = 0;
    animationClock = 0;
    animationStep = 0;
}

void PlayerShip::tick(float dt) {
    pull = {};
    safety = std::max(safety - dt, 0.0f);
    updateReentry(dt);
    if (state == entitystates::active)
        tickActive(dt);
    else if (state == entitystates::dying)
        tickDeath(dt);
    heatSources = coldSources = 0;
    for (PlayerWeapon* each : weapons)
        each->tick(dt);
}

void PlayerShip::tickActive(float dt) {
    updateRespawn(dt);
    updateBoost(dt);
    if (respawnPhase == Respawn::none) {
        updateSlideSparks(dt);
        updateTemperature(dt);
        if (state != entitystates::active)
            return; // a dead ship touches nothing
    }
    updateTilt(dt);
    if (currentWeapon == playerweapontypes::spiral) {
        const auto& cannon = spiralShot.getCannonSprite();
        cannon->setOpacity(cannon->opacity() >= 128 ? 100 : 230);
    }
    setCollisionCenter(getCollisionPosition());
    addImpactArea(collidableareatypes::playerShip);
}

// Control.

void PlayerShip::setInput(directions direction, Vec2 intensity, bool fire, bool boosts) {
    applyDir(direction, intensity);
    if (fire)
        openFire();
    else
        ceaseFire();
    if (boosts && controllable && boost == Boost::ready)
        boostOn();
}

void PlayerShip::applyDir(directions direction, Vec2 intensity) {
    if (state != entitystates::active || respawnPhase == Respawn::flyingIn)
        return;
    if (direction != inputDirection)
        animationClock = 0;
    inputDirection = direction;

    Vec2 push = pull;
    if (controllable) {
        const Vec2 stick = towards(direction);
        push.x += stick.x * intensity.x * (flippedX ? -1.0f : 1.0f);
        push.y += stick.y * intensity.y * (flippedY ? -1.0f : 1.0f);
    }
    if (std::abs(push.x) < 0.01f)
        push.x = 0;
    if (std::abs(push.y) < 0.01f)
        push.y = 0;
    fly(push);
}

// Sets out on a new course only when something has changed: one timed move then carries the ship smoothly from tick to
// tick, on each axis up to the edge.
void PlayerShip::fly(Vec2 push) {
    if (slide != Slide::none && push.y != 0) {
        const bool offTheWall = (slide == Slide::overWall) == (push.y > 0);
        if (offTheWall)
            endSlide();
        else if (push.x != 0)
            push.y = 0;
    }
    const float wall = std::clamp(slideY, bottomEdge, topEdge); // it may move on without the ship
    const float low = slide == Slide::overWall ? wall : bottomEdge;
    const float high = slide == Slide::underWall ? wall : topEdge;
    Vec2 place = position();
    push.x = holdAtEdges(place.x, push.x, leftEdge, rightEdge);
    push.y = holdAtEdges(place.y, push.y, low, high);
    if (place != position())
        setPosition(place);

    const float pace = speed * (push.y == 0 ? levelPace : 1);
    const auto edgeAhead = [](float along, float lower, float upper) {
        return along > 0 ? upper : along < 0 ? lower : 0;
    };
    const Course next{push * (100 / pace), {edgeAhead(push.x, leftEdge, rightEdge), edgeAhead(push.y, low, high)}};
    if (next == course)
        return;
    stopFlying();
    course = next;
    const Vec2 way = course.destination - place;
    if (push.x != 0)
        sprite->run(action::moveBy(way.x / course.velocity.x, {way.x, 0}));
    if (push.y != 0)
        sprite->run(action::moveBy(way.y / course.velocity.y, {0, way.y}));
}

void PlayerShip::stopFlying() {
    sprite->stopAllActions();
    course = {};
}

void PlayerShip::goToPosition(Vec2 place, float seconds) {
    if (respawnPhase == Respawn::flyingIn)
        respawnPhase = Respawn::blinking; // this is its way now
    controllable = false;
    stopFlying();
    sprite->run(action::moveTo(seconds, place));
}

void PlayerShip::addAttractor(Vec2 point, float strength) {
    const Vec2 way = point - getCollisionPosition();
    if (way != Vec2{})
        addPullForce(way / way.length() * strength);
}

void PlayerShip::updateTilt(float dt) {
    animationClock += dt;
    const int step = wholeSteps(animationClock, tiltFrameTime);
    if (step == animationStep)
        return;
    animationStep = step;
    const float climb = towards(forcedAnimation == directions::none ? inputDirection : forcedAnimation).y;
    const int goal = climb > 0 ? 0 : climb < 0 ? steepestDive : levelFrame;
    tiltFrame += goal > tiltFrame ? 1 : goal < tiltFrame ? -1 : 0;
    sprite->setTextureRect(sheets::main::playerShip[tiltFrame]);
}

// Boost: a short dash ahead that nothing steers, then a pause until the next one.

void PlayerShip::boostOn() {
    controllable = false;
    boost = Boost::boosting;
    boostClock = 0;
    pull = boostForce;
    applyDir(directions::none, {});
    flame->setTextureRect(sheets::main::playerBoostFlame[0]);
    flame->setVisible(true);
    SoundControl::getInstance()->playSound(soundfxtypes::shipboost);
}

void PlayerShip::boostOff() {
    controllable = true;
    boost = Boost::ended;
    boostClock = 0;
    flame->setVisible(false);
    applyDir(directions::none, {});
}

void PlayerShip::updateBoost(float dt) {
    switch (boost) {
    case Boost::ready:
        break;
    case Boost::boosting:
        if (wholeSteps(boostClock, boostSeconds) > 0) {
            boostOff();
            break;
        }
        flame->setTextureRect(frameAt(sheets::main::playerBoostFlame, boostClock, flameFrameTime));
        addPullForce(boostForce);
        boostClock += dt;
        break;
    case Boost::ended:
        boost = Boost::recharging;
        break;
    case Boost::recharging:
        boostClock += dt;
        if (wholeSteps(boostClock, rechargeSeconds) > 0)
            boost = Boost::ready;
        break;
    }
}

float PlayerShip::getShipBoost() const {
    switch (boost) {
    case Boost::boosting:
        return std::max(1 - boostClock / boostSeconds, 0.0f);
    case Boost::recharging:
        return std::min(boostClock / rechargeSeconds, 1.0f);
    case Boost::ended:
        return 0;
    default:
        return 1;
    }
}

// Weapons.

void PlayerShip::setCurrentWeapon(playerweapontypes weaponType) {
    ceaseFire();
    SoundControl::getInstance()->playSound(soundfxtypes::shipweapon);
    currentWeapon = weaponType;
    spiralShot.getCannonSprite()->setVisible(currentWeapon == playerweapontypes::spiral);
}

void PlayerShip::resetWeapons() {
    for (PlayerWeapon* each : weapons)
        each->setLevel(1);
}

void PlayerShip::powerUpAllWeapons() {
    for (PlayerWeapon* each : weapons)
        each->setLevel(PlayerWeapon::highestLevel);
}

void PlayerShip::killAllShots() {
    for (PlayerWeapon* each : weapons)
        each->killShotsOnscreen();
}

PlayerShip::WeaponLevels PlayerShip::getWeaponLevels() const {
    WeaponLevels levels{};
    std::transform(weapons.begin(), weapons.end(), levels.begin(), [](const auto* each) { return each->getLevel(); });
    return levels;
}

void PlayerShip::openFire() {
    firing = true;
    if (!weapon().canFire())
        return;
    if (currentWeapon == playerweapontypes::spiral && !spiralShot.cannonIsTurning())
        spiralShot.activateCannonRotation();
    const int kind = static_cast<int>(currentWeapon);
    if (!weapon().fire(position() + muzzles[kind]))
        return;
    const int sound =
        static_cast<int>(soundfxtypes::shot1l1) + kind * PlayerWeapon::highestLevel + weapon().getLevel() - 1;
    SoundControl::getInstance()->playSound(static_cast<soundfxtypes>(sound));
}

void PlayerShip::ceaseFire() {
    if (firing && currentWeapon == playerweapontypes::spiral)
        spiralShot.deactivateCannonRotation();
    firing = false;
}

// Walls, heat and cold.

void PlayerShip::startSlide(Slide side) {
    if (state != entitystates::active)
        return;
    SoundControl& sounds = *SoundControl::getInstance();
    if (!sounds.soundIsPlaying(soundfxtypes::shipslide))
        sounds.playSound(soundfxtypes::shipslide, false, true);
    slide = side;
    slideY = collisionYtoScreenY(CollisionControl::getInstance()->getSlidingY());
}

void PlayerShip::endSlide() {
    if (slide != Slide::none)
        SoundControl::getInstance()->stopSound(soundfxtypes::shipslide);
    slide = Slide::none;
}

void PlayerShip::checkResetSlide() {
    if (CollisionControl::getInstance()->getSlidingY() == 0)
        endSlide();
}

void PlayerShip::updateSlideSparks(float dt) {
    sparks->setVisible(slide != Slide::none);
    if (slide == Slide::none)
        return;
    sparks->setFlipY(slide == Slide::underWall);
    sparksClock += dt;
    sparks->setTextureRect(frameAt(sheets::main::playerSlideSparks, sparksClock, sparksFrameTime));
    addHeatSources(1);
}

void PlayerShip::updateTemperature(float dt) {
    const float outside = GameControl::getInstance()->getStageTemperature();
    if (heatSources > 0 || coldSources > 0)
        temperature += (static_cast<float>(heatSources - coldSources) + outside) * dt / 5;
    else
        temperature += std::clamp(outside - temperature, -0.1f * dt, 0.1f * dt);
    temperature = std::clamp(temperature, -1.0f, 1.0f);

    const auto rest = static_cast<std::uint8_t>(255 - static_cast<int>(std::abs(temperature) * 255));
    setColor(temperature > 0 ? Color{255, rest, rest} : Color{rest, rest, 255});
    if (temperature == 1)
        dieWithStyle(_typeDeath::overheated);
    else if (temperature == -1)
        dieWithStyle(_typeDeath::frozen);
}

// What it touches.

hitstyle PlayerShip::isHit(int code) {
    switch (code) {
    case shiphit::extraShip:
        pickExtraShip();
        break;
    case shiphit::powerUp:
        pickPowerUp();
        break;
    case shiphit::slideOverWall:
        startSlide(Slide::overWall);
        break;
    case shiphit::slideUnderWall:
        startSlide(Slide::underWall);
        break;
    case shiphit::destroyUnlessBoosting:
        if (!isBoosting())
            dieWithStyle(_typeDeath::destroyed);
        break;
    default:
        dieWithStyle(_typeDeath::destroyed);
    }
    return hitstyle::nothing;
}

void PlayerShip::pickPowerUp() {
    const WeaponLevels levels = getWeaponLevels();
    if (*std::min_element(levels.begin(), levels.end()) == PlayerWeapon::highestLevel) {
        GameControl::getInstance()->earnLife();
        EffectsControl::getInstance()->addEffect(sprite->worldPosition(), effecttypes::labelExtraLife);
    } else if (weapon().getLevel() == PlayerWeapon::highestLevel) {
        GameControl::getInstance()->updateScoreWithoutMultiplier(500);
        EffectsControl::getInstance()->addEffect(sprite->worldPosition(), effecttypes::label500);
    } else {
        SoundControl::getInstance()->muteAndPlaySound(soundfxtypes::powerup);
        weapon().levelUp();
    }
}

void PlayerShip::pickExtraShip() {
    SoundControl::getInstance()->muteAndPlaySound(soundfxtypes::oneup);
    GameControl::getInstance()->earnLife();
}

// The glow of re-entry fades in and out within half a second each.

void PlayerShip::setReentry(bool on) {
    reentry = on ? Reentry::heatingUp : Reentry::closing;
    reentryClock = 0;
    if (on) {
        glow->setOpacity(1);
        glow->setVisible(true);
    }
}

void PlayerShip::updateReentry(float dt) {
    if (reentry == Reentry::none)
        return;
    const int glowing = static_cast<int>(std::min(2 * reentryClock, 1.0f) * 255);
    const int opacity = reentry == Reentry::heatingUp ? glowing : 255 - glowing;
    glow->setOpacity(static_cast<std::uint8_t>(opacity));
    glow->setTextureRect(frameAt(sheets::main::playerReentryGlow, reentryClock, glowFrameTime));
    reentryClock += dt;
    if (reentry == Reentry::closing && opacity <= 10) {
        glow->setVisible(false);
        reentry = Reentry::none;
    }
}
