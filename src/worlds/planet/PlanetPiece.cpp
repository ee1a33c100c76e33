#include "PlanetPiece.h"

#include "Steps.h"

namespace {
constexpr float pictureSeconds = 0.1f, flashSeconds = 0.08f, fadeSeconds = 0.3f;
}

PlanetPiece::PlanetPiece(std::shared_ptr<Sprite> ownSprite, int fullHealth, const Reward& reward)
    : sprite(std::move(ownSprite)),
      maximumHealth(fullHealth),
      reward(reward) {
    sprite->setVisible(false);
}

void PlanetPiece::begin() {
    health = maximumHealth;
    flashTimer = 0;
    resetLocks();
    sprite->setColor(colors::white);
    sprite->setOpacity(255);
    reward.spawned();
    appear();
}

void PlanetPiece::appear() {
    sprite->setVisible(true);
    isValidForImpact(true);
    isLockable(true);
}

void PlanetPiece::disappear() {
    sprite->stopAllActions();
    sprite->setVisible(false);
    isValidForImpact(false);
    isLockable(false);
}

void PlanetPiece::updateLooks(float dt, std::span<const Rect> pictures) {
    if (flashTimer > 0 && (flashTimer -= dt) <= 0)
        sprite->setColor(colors::white);
    if (stepIsOver(pictureClock, dt, pictureSeconds))
        sprite->setTextureRect(pictures[++picture % pictures.size()]);
}

hitstyle PlanetPiece::isHit(int power, bool byPlayer) {
    health -= power;
    if (health > 0) {
        sprite->setColor(colors::red);
        flashTimer = flashSeconds;
        return hitstyle::effective;
    }
    isValidForImpact(false);
    isLockable(false);
    sprite->setColor(colors::white);
    sprite->stopAllActions();
    sprite->run(action::sequence({action::fadeOut(fadeSeconds), action::hide()}));
    reward.shotDown(sprite->worldPosition(), byPlayer);
    return hitstyle::effective;
}
