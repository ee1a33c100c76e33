#include "Enemy_FireShip.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "sheet_firecommon.h"

namespace {

using namespace sheets::firecommon;

// Health, pace of the shots (seconds for 100 px) and seconds between them.
struct Tuning {
    int health;
    float shotSpeed, interval;
};
constexpr ByDifficulty<Tuning> tuning = {{2, 0.5f, 1}, {4, 0.3f, 1.5f}, {4, 0.5f, 1.5f}, {4, 0.3f, 1}};

constexpr int levelFrame = 3, shotsAtOnce = 2;

}

Enemy_FireShip::Enemy_FireShip(SpriteBatch& batch, int z) : Enemy_TurnSimpleShot(batch, z) {
    undoStretch();
    initShots(fireShipShot[0], shotsAtOnce, tuning.now().shotSpeed, tuning.now().interval);
    shots.insertShotAnimationFrame(fireShipShot[1]);
    shots.setShotFrameTime(0.1f);
    setShotPositionDelta({35, -8});
    for (int i = 0; i < int(std::size(fireShip)); i++)
        insertAnimationFrame(fireShip[i], i == levelFrame);
    for (const Rect& frame : fireShipTurn)
        insertTurnAnimationFrame(frame);
    setBodySize({50, 80 / 3.0f});
    setSpeed(0.6f);
    setHealth(tuning.now().health);
    setReward(rewards::enemy);
}

bool Enemy_FireShip::fire(Vec2 from) {
    if (!Enemy_TurnSimpleShot::fire(from))
        return false;
    SoundControl::getInstance()->playSound(soundfxtypes::fireshipshot);
    return true;
}
