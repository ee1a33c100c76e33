/*
 * Sets a shooting enemy up with its pictures, body, health and speeds, and leaves flying and the
 * timing of shots to its base class. All that it adds to a shot is the sound.
 */
#include "Enemy_ElectricSphere.h"

#include "SoundControl.h"
#include "sheet_planetenemies2.h"

namespace {

using namespace sheets::planetenemies2;

constexpr int fullHealth = 5, shotsAtOnce = 2;
constexpr float pace = 0.6f, shotPace = 0.3f, interval = 1.5f; // seconds for 100 px, and between two shots
constexpr float shotFrameSeconds = 0.08f;
constexpr Size body{40, 40};

}

Enemy_ElectricSphere::Enemy_ElectricSphere(SpriteBatch& batch, int z) : Enemy_SimpleShot(batch, z) {
    for (const Rect& frame : electricSphere)
        insertAnimationFrame(frame);
    setBodySize(body);
    undoStretch();
    initShots(electricSphereShot[0], shotsAtOnce, shotPace, interval);
    shots.insertShotAnimationFrame(electricSphereShot[1]);
    shots.insertShotAnimationFrame(electricSphereShot[2]);
    shots.setShotFrameTime(shotFrameSeconds);
    shots.undoStretch();
    setSpeed(pace);
    setHealth(fullHealth);
    setReward(rewards::enemy);
}

bool Enemy_ElectricSphere::fire(Vec2 from) {
    // A failed shot stays silent, and the result goes back to the caller, so a false must not turn
    // into true here.
    if (!fireAtTarget(from))
        return false;
    SoundControl::getInstance()->playSound(soundfxtypes::planetelecsphshot);
    return true;
}
