/*
 * Chills the ship by measuring the distance itself, with collisions switched off: in each active
 * tick that the ship's centre is nearer than half the width, the zone adds its power as cold
 * sources.
 */
#include "MetallicSeaHeatDrainer.h"

#include "ByDifficulty.h"
#include "PlayerShip.h"
#include "sheet_planetenemies.h"

namespace {

using namespace sheets::planetenemies;

constexpr ByDifficulty<int> cold = {1, 1, 1, 2};
constexpr std::uint8_t opacity = 150;

}

MetallicSeaHeatDrainer::MetallicSeaHeatDrainer(SpriteBatch& batch, int z, float width)
    : Enemy(batch, z),
      glow(*sprite, coldZone, opacity),
      width(width) {
    // One picture spans the radius: a width of 200 and a picture of 50 give a scale of 2.
    sprite->setScale(width / 2 / coldZone[0].width);
    setPower(cold.now());
    isLockable(false);
}

void MetallicSeaHeatDrainer::spawn() {
    Enemy::spawn();
    isValidForImpact(false);
}

void MetallicSeaHeatDrainer::tickActive(float dt) {
    glow.tick(dt);
    PlayerShip& ship = *PlayerShip::getInstance();
    if ((ship.getCollisionPosition() - getCollisionPosition()).length() < width / 2)
        ship.addColdSources(getPower());
    if (!isOnscreen())
        die();
}
