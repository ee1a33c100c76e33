#include "Enemy_CryoCannon.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "sheet_icecommon.h"

namespace {

using namespace sheets::icecommon;

constexpr ByDifficulty<float> shotPace = {0.9f, 0.9f, 0.8f, 0.7f}; // seconds for 100 px
constexpr float volleySeconds = 1, burstPause = 2;
constexpr int volleysInBurst = 3;

constexpr float spread[] = {0, 110, 70}; // degrees between the shots of one, two or three ways
constexpr float straightOut = 90, muzzle = 4;
constexpr int wreck = 3;
constexpr int fullHealth = 3;
constexpr Size body{20, 20}, shotBody{8, 8};
constexpr float wreckSeconds = 1; // beyond the edge of the screen

}

Enemy_CryoCannon::Enemy_CryoCannon(SpriteBatch& batch, int z, int ways) : Enemy_StaticCannon(batch, z) {
    insertCannonAngle(cryoCannon[ways - 1], straightOut);
    setDeadFrame(cryoCannon[wreck]);
    setBodySize(body);
    initShots(cryoCannonShot[0], ways, shotPace.now(), volleySeconds);
    fan.insertShotAnimationFrame(cryoCannonShot[1]);
    fan.setSeparationAngle(spread[ways - 1]);
    insertAttackInterval({AttackInterval::Axis::y, 0, 280});
    setHealth(fullHealth);
    setReward(rewards::enemy);
}

void Enemy_CryoCannon::updateFiringPosition() {
    Enemy_StaticCannon::updateFiringPosition();
    fan.turnAlongWays();
    for (int i = 0; i < fan.numberOfUnits(); i++)
        fan.LauncherOf::getShotUnit(i).setCollisionSize(shotBody);
}

bool Enemy_CryoCannon::fire() {
    // A fresh shot is not seen before it has left the barrel.
    for (int i = 0; i < fan.numberOfUnits(); i++)
        if (const StraightShotUnit& shot = fan.LauncherOf::getShotUnit(i); !shot.isFired())
            shot.shotSprite()->setTextureRect({});
    if (!fan.fire(position() + unitVector(straightOut - sprite->rotation()) * muzzle))
        return false;
    volley = (volley + 1) % volleysInBurst;
    fan.setInterval(volley == 0 ? burstPause : volleySeconds);
    SoundControl::getInstance()->playSound(soundfxtypes::icecryocannonshot);
    return true;
}

void Enemy_CryoCannon::tick(float dt) {
    if (state == entitystates::dying && isOnscreen())
        dyingTimer = wreckSeconds;
    Enemy_StaticCannon::tick(dt);
}
