/*
 * Takes one projectile through its rounds: takeOff makes it whole, visible and hittable, tick
 * moves its animation, flash and collision centre on, and die hides it and frees it for the next
 * shot. Flights run as actions of the sprite and end in die through thenDie, unless a hit ends
 * them sooner. Two flags carry hits from one tick to the next, so that a shot scraping along falls
 * silent.
 */
#include "BasicShotUnit.h"

#include "EffectsControl.h"
#include "GameControl.h"
#include "Steps.h"

#include <optional>
#include <utility>

namespace {

constexpr std::size_t mostFrames = 8;
constexpr float flashSeconds = 0.1f;

// Empty for a hit that shows nothing, so the caller adds no effect.
std::optional<effecttypes> sparkOf(hitstyle style) {
    switch (style) {
    case hitstyle::silentEffective:
        return effecttypes::silentEffectiveHit;
    case hitstyle::silentIneffective:
        return effecttypes::silentIneffectiveHit;
    case hitstyle::effective:
        return effecttypes::effectiveHit;
    case hitstyle::ineffective:
        return effecttypes::ineffectiveHit;
    case hitstyle::nothing:
        break;
    }
    return {};
}

hitstyle silenced(hitstyle style) {
    return style == hitstyle::ineffective ? hitstyle::silentIneffective
           : style == hitstyle::effective ? hitstyle::silentEffective
                                          : style;
}

}

// The sprite's own picture becomes the first frame, so the list is never empty and front() is
// always allowed.
BasicShotUnit::BasicShotUnit(std::shared_ptr<Sprite> ownSprite)
    : sprite(std::move(ownSprite)),
      frames{sprite->textureRect()} {
    sprite->setVisible(false);
    setCollisionSize(sprite->scaledSize());
}

BasicShotUnit::~BasicShotUnit() {
    // The batch holds the sprite too, so letting go of this pointer alone would leave it there.
    sprite->removeFromParent();
}

// At a factor of 1.25 a scale of 1 becomes 0.8, and the collision size follows. Each call divides
// again, so one is enough.
void BasicShotUnit::undoStretch() {
    sprite->setScaleX(sprite->scaleX() / GameControl::getInstance()->scaleXFactor());
    setCollisionSize(sprite->scaledSize());
}

void BasicShotUnit::addShotFrame(Rect frame) {
    // Frames beyond the eighth are dropped without a word.
    if (frames.size() < mostFrames)
        frames.push_back(frame);
}

void BasicShotUnit::removeShotFrames() {
    // Goes back to index 0 before the list shrinks, so the index can't point past its end.
    setNewFirstShotFrame(frames.front());
    frames.resize(1);
}

void BasicShotUnit::setNewFirstShotFrame(Rect frame) {
    frames.front() = frame;
    frameIndex = 0;
    sprite->setTextureRect(frame);
}

void BasicShotUnit::setHealth(int points) {
    maximumHealth = points;
    CollidableArea::setHealth(points);
}

bool BasicShotUnit::isOnscreen() const {
    return touchesPlayField(getCollisionPosition(), sprite->scaledSize());
}

void BasicShotUnit::takeOff(Vec2 start, const Action& flight) {
    // Ends what is left of an earlier flight, whose closing die would otherwise cut this one
    // short.
    sprite->stopAllActions();
    sprite->setPosition(start);
    sprite->setVisible(true);
    sprite->setOpacity(255);
    sprite->setColor(colors::white);
    sprite->run(flight);
    health = maximumHealth;
    flashTimer = 0;
    hits = hitBefore = false;
    fired = true;
    isValidForImpact(true);
}

Action BasicShotUnit::thenDie(const Action& flight) {
    return action::sequence({flight, action::call(*this, [this] { die(); })});
}

void BasicShotUnit::die() {
    sprite->stopAllActions();
    sprite->setVisible(false);
    isValidForImpact(false);
    fired = false;
}

void BasicShotUnit::tick(float dt, Vec2 centre) {
    updateFrame(dt);
    // What was hit since the last tick becomes the past, and this tick starts without a hit.
    hitBefore = std::exchange(hits, false);
    if (flashTimer > 0) {
        flashTimer -= dt;
        if (flashTimer <= 0)
            sprite->setColor(colors::white);
    }
    setCollisionCenter(centre);
}

// Moves on by one picture at most in a tick and starts over after the last. A single picture needs
// no clock.
void BasicShotUnit::updateFrame(float dt) {
    if (frames.size() == 1 || !stepIsOver(frameClock, dt, frameTime))
        return;
    frameIndex = (frameIndex + 1) % static_cast<int>(frames.size());
    sprite->setTextureRect(frames[frameIndex]);
}

hitstyle BasicShotUnit::isHit(int power) {
    // With health 3, a hit of power 2 leaves 1 and a flash; a second one leaves -1 and kills it.
    health -= power;
    if (health > 0) {
        sprite->setColor(flashColor);
        flashTimer = flashSeconds;
    } else {
        die();
    }
    return hitstyle::nothing;
}

// A shot that dies keeps its full effect. One that flies on is loud at its first hit and silent at
// more in the same tick or the next; after a whole tick without a hit it is loud again.
void BasicShotUnit::hit(hitstyle style) {
    const Vec2 place = sprite->worldPosition();
    if (diesOnHit)
        die();
    else if (style != hitstyle::nothing
             && (std::exchange(hits, true) || hitBefore)) // it scrapes along: that sounds once, not in every tick
        style = silenced(style);
    if (const auto spark = sparkOf(style))
        EffectsControl::getInstance()->addEffect(place, *spark);
}
