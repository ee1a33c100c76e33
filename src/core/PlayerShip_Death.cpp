// How the ship dies, and how it comes back.

#include "CollisionControl.h"
#include "GameControl.h"
#include "PlayerShip.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_main.h"

#include <optional>
#include <span>

namespace {

constexpr float deathFrameTime = 0.1f;
constexpr float safeSeconds = 2; // after it has come back

// Where a ship that comes back looks for a place, in the play field: on the rows by an edge, or in one column after the
// other, from the middle ahead and only then behind it, where the rock may be closing.
constexpr float rows[] = {140, 166, 192, 218, 244, 114, 88, 62, 36};
constexpr float columns[] = {239.5f, 281.5f, 323.5f, 365.5f, 407.5f, 197.5f, 155.5f, 113.5f, 71.5f};

std::span<const Rect> deathFrames(_typeDeath style) {
    switch (style) {
    case _typeDeath::frozen:
        return sheets::main::playerDeathFrozen;
    case _typeDeath::overheated:
        return sheets::main::playerDeathOverheated;
    default:
        return sheets::main::playerDeathDestroyed;
    }
}

constexpr float roomAboveFlood = 16; // it may be rising

// A place needs room ahead and below, and so much behind and above.
bool isFree(Vec2 place, Size behind) {
    const auto& collisions = *CollisionControl::getInstance();
    const float hull = PlayerShip::getInstance()->getCollisionRect().height;
    return !collisions.impactBackground(
               {place.x - behind.width, place.y + behind.height, 84 + behind.width, -52 - behind.height})
           && !collisions.impactFlood({place.x, place.y + hull / 2, 84, -hull - roomAboveFlood});
}

std::optional<float> freeRow(float x, Size behind = {}) {
    for (const float y : rows)
        if (isFree({x, y}, behind))
            return y;
    return {};
}

// There it appears at once, so the whole hull must fit.
std::optional<Vec2> freePlace() {
    const Rect hull = PlayerShip::getInstance()->getCollisionRect();
    for (const float x : columns)
        if (const auto y = freeRow(x, {hull.width / 2, hull.height / 2}))
            return Vec2{x, *y};
    return {};
}

}

void PlayerShip::dieWithStyle(_typeDeath style) {
    if (state != entitystates::active || safety > 0)
        return; // several things may hit it in one tick: that is still one death
    die();
    endSlide();
    constexpr soundfxtypes cries[] = {soundfxtypes::shipdie, soundfxtypes::shipdiecold, soundfxtypes::shipdieheat};
    SoundControl::getInstance()->playSound(cries[static_cast<int>(style)]);

    stopFlying();
    respawnPhase = Respawn::none;
    controllable = false;
    boost = Boost::ended;
    boostClock = 0;
    for (const auto& part : {flame, glow, sparks, spiralShot.getCannonSprite()})
        part->setVisible(false);
    seekerShot.killShotsOnscreen();
    setVisible(true);
    setColor(colors::white);
    deathStyle = style;
    animationClock = 0;

    GameControl::getInstance()->loseLife();
    if (!GameControl::getInstance()->gameOver())
        weapon().setLevel(1);
}

void PlayerShip::tickDeath(float dt) {
    animationClock += dt;
    const int step = wholeSteps(animationClock, deathFrameTime);
    const std::span<const Rect> frames = deathFrames(deathStyle);
    if (step < static_cast<int>(frames.size())) {
        sprite->setTextureRect(frames[step]);
    } else if (GameControl::getInstance()->gameOver()) {
        setVisible(false);
        setState(entitystates::dead);
    } else {
        respawn();
    }
}

void PlayerShip::respawn() {
    stopFlying();
    recover();
    setState(entitystates::active);
    spiralShot.getCannonSprite()->setVisible(currentWeapon == playerweapontypes::spiral);
    glow->setVisible(isReentrying());
    respawnClock = 0;

    const bool fromLeft = respawnStyle == _typeRespawn::fromLeft;
    const bool fromEdge = fromLeft || respawnStyle == _typeRespawn::fromRight;
    const std::optional<float> row = fromEdge ? freeRow(fromLeft ? 0 : 395) : std::nullopt;
    Vec2 place = getCollisionPosition();
    if (row)
        place = {fromLeft ? -34.0f : 513.0f, *row};
    else if (respawnStyle != _typeRespawn::samePlace)
        place = freePlace().value_or(place);
    setPosition(position() + place - getCollisionPosition());

    respawnPhase = row ? Respawn::flyingIn : Respawn::blinking;
    controllable = !row;
    if (row)
        flyIn = sprite->run(action::moveTo(1, {fromLeft ? 110.0f : 369.0f, position().y}));
}

void PlayerShip::updateRespawn(float dt) {
    if (respawnPhase == Respawn::none)
        return;
    respawnClock += dt;
    setVisible(wholeSteps(respawnClock, 0.05f) % 2 == 1);
    if (respawnPhase == Respawn::flyingIn) {
        if (flyIn.running())
            return;
        respawnPhase = Respawn::blinking;
        controllable = true;
        boost = Boost::ready;
    }
    if (respawnClock > safeSeconds) {
        respawnPhase = Respawn::none;
        setVisible(true);
        isValidForImpact(true);
    }
}
