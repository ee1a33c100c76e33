#include "Enemy_NuclearMissile.h"

#include "EffectsControl.h"
#include "PlayerShip.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_wastelandenemies.h"

namespace {

using namespace sheets::wastelandenemies;

constexpr int blastPower = 1000;
constexpr float flightLength = 650, slowness = 1.5f; // px, seconds for 100 px at pace 1
constexpr float flashSeconds = 0.9f;
constexpr float shelterSeconds = EffectsControl::explosionSeconds + 0.5f;
constexpr float pictureSeconds = 0.08f, blinkSeconds = 0.07f, flameSeconds = 0.1f;
constexpr Color blinkColor{255, 150, 150};
constexpr Rect body{0, 8.2f, 150, 24.6f}; // of its picture, from the lower left corner
constexpr Rect wholeScreen{240, 140, 680, 480};

}

Enemy_NuclearMissile::Enemy_NuclearMissile(SpriteBatch& batch, int z, const std::shared_ptr<ActionRun>& flash)
    : Enemy(batch, z),
      flash(flash) {
    for (const Rect& frame : nuclearMissile)
        insertAnimationFrame(frame);
    setFrameTime(pictureSeconds);
    flame = sprite->addSprite(nuclearMissileFlame[0]);
    flame->setAnchor({0, 0.5f});
    flame->setPosition(0, nuclearMissile[0].height / 2);
    flame->setScale(1.1f);
    setPower(blastPower);
    isLockable(false);
}

void Enemy_NuclearMissile::resetEntity() {
    Enemy::resetEntity();
    flame->setScale(1);
}

void Enemy_NuclearMissile::insertLeg(const Leg& leg) {
    const float angle = leg.values[0], pace = leg.values[1];
    flight = action::moveBy(flightLength / 100 * slowness * pace, unitVector(angle) * flightLength);
    sprite->setRotation(-(angle + 180)); // its nose is on the left
}

void Enemy_NuclearMissile::spawn() {
    Enemy::spawn();
    blown = false;
    flightRun = sprite->run(flight);
}

void Enemy_NuclearMissile::tickActive(float dt) {
    updateSpriteRect(dt);
    addEnemyCollisionRect();
    const float length = sprite->contentSize().width;
    if (!blown && flightRun.elapsed() > flight.duration() / 2
        && !touchesPlayField(getCollisionPosition(), {length, length}))
        die();
}

void Enemy_NuclearMissile::updateSpriteRect(float dt) {
    Enemy::updateSpriteRect(dt);
    if (stepIsOver(blinkClock, dt, blinkSeconds))
        setColor(getColor() == blinkColor ? colors::white : blinkColor);
    if (stepIsOver(flameClock, dt, flameSeconds)) {
        flameStep = (flameStep + 1) % 6;
        flame->setVisible(flameStep % 2 == 0);
        flame->setTextureRect(nuclearMissileFlame[flameStep / 2]);
    }
}

void Enemy_NuclearMissile::addEnemyCollisionRect() {
    if (!blown) {
        if (touchesPlayField(getCollisionPosition(), {}))
            addTurningBox(*sprite, body, collidableareatypes::enemy);
        return;
    }
    addImpactBox(wholeScreen.origin(), wholeScreen.size(), collidableareatypes::enemyShot);
    addImpactBox(wholeScreen.origin(), wholeScreen.size(), collidableareatypes::harmfulToEnemies);
}

// While one flashes, another one that is hit only vanishes.
hitstyle Enemy_NuclearMissile::isHit(int) {
    if (!blown)
        flash->running() ? die() : blow();
    return hitstyle::nothing;
}

void Enemy_NuclearMissile::blow() {
    blown = true;
    EffectsControl::getInstance()->playFullScreenEffect(fullscreeneffecttypes::explosion);
    SoundControl::getInstance()->playSound(soundfxtypes::wastenukemissblow);
    sprite->stopAllActions();
    sprite->setVisible(false);
    // A ship that is still coming back outlives it, and what the explosion hides.
    if (PlayerShip::getInstance()->isRespawning())
        PlayerShip::getInstance()->keepSafe(shelterSeconds);
    *flash = sprite->run(action::sequence({action::delay(flashSeconds), action::call(*this, [this] { die(); })}));
}
