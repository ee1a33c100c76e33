/*
 * Moves a fireball along its path and warms the ship the more the closer it is. The base class
 * does the moving in tick(); while the state is active, the heat for the ship and the countdown
 * that lets it go follow.
 */
#include "Enemy_HeatSource.h"

#include "ByDifficulty.h"
#include "PlayerShip.h"
#include "Random.h"
#include "Steps.h"
#include "sheet_firecommon.h"

namespace {

using namespace sheets::firecommon;

constexpr ByDifficulty<float> speedByDifficulty = {1, 1, 0.8f, 0.8f};
constexpr int heat = 4;
constexpr float coreSeconds = 0.1f, shortestStay = 3;

}

Enemy_HeatSource::Enemy_HeatSource(SpriteBatch& batch, int z, float radius)
    : Enemy_Basic(batch, z),
      glow(*sprite, heatGlowQuarter),
      radius(radius) {
    core = sprite->addSprite(heatCore, 4);
    const float scale = radius / heatGlowQuarter[0].width;
    sprite->setScale(scale);
    // Undoes the parent's scale, so the core keeps its own size whatever the radius.
    core->setScale(1 / scale);
    setBodySize({27, 27});
    setSpeed(speedByDifficulty.now());
    setPower(heat);
    setFrameTime(coreSeconds);
    endless = true;
    isLockable(false);
}

void Enemy_HeatSource::spawn() {
    Enemy_Basic::spawn();
    untilItMayGo = shortestStay;
}

void Enemy_HeatSource::updateSpriteRect(float dt) {
    if (stepIsOver(frameClock, dt, frameTime)) {
        const auto grey = std::uint8_t(100 + randomBelow(155));
        core->setColor({grey, grey, grey});
    }
    glow.tick(dt);
}

void Enemy_HeatSource::tick(float dt) {
    Enemy_Basic::tick(dt);
    if (getState() != entitystates::active)
        return;
    PlayerShip& ship = *PlayerShip::getInstance();
    const float distance = (ship.getCollisionPosition() - getCollisionPosition()).length();
    // With power 4 and radius 100, a distance of 50 gives int(0.5 * 4) + 1 = 3; just inside the
    // rim it is still 1.
    if (distance < radius)
        ship.addHeatSources(int((1 - distance / radius) * float(getPower())) + 1);
    // A path may start outside the screen, so in the first 3 s being there doesn't end it.
    untilItMayGo -= dt;
    if (untilItMayGo < 0 && !isOnscreen())
        die();
}
