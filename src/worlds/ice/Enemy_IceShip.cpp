#include "Enemy_IceShip.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "sheet_icecommon.h"

namespace {

using namespace sheets::icecommon;

// Health, pace of the shots (seconds for 100 px) and seconds between them.
struct Tuning {
    int health;
    float shotPace, interval;
};
constexpr ByDifficulty<Tuning> tuning = {{3, 0.5f, 1.75f}, {3, 0.45f, 1.5f}, {3, 0.4f, 1}, {4, 0.4f, 1}};

constexpr float pace = 0.8f;
constexpr int levelFrame = 2, shotsAtOnce = 2;

// Where the hull lies in each picture: ahead of the middle, above it, and how large it is.
struct Hull {
    float ahead, above;
    Size size;
};
constexpr Hull tilted[] = {{6, 4, {40, 31}}, {8, 6, {40, 20}}, {6, 4, {40, 20}}, {4, 10, {50, 16}}, {6, 10, {50, 16}}};
constexpr Hull turned[] = {{5, 8, {50, 16}}, {8, 6, {45, 20}}, {2, 8, {50, 20}}};
static_assert(std::size(tilted) == std::size(iceShip) && std::size(turned) == std::size(iceShipTurn));

}

Enemy_IceShip::Enemy_IceShip(SpriteBatch& batch, int z) : Enemy_TurnSimpleShot(batch, z) {
    undoStretch();
    initShots(iceShipShot[0], shotsAtOnce, tuning.now().shotPace, tuning.now().interval);
    shots.insertShotAnimationFrame(iceShipShot[1]);
    shots.setShotFrameTime(0.1f);
    shots.undoStretch();
    for (int i = 0; i < int(std::size(iceShip)); i++)
        insertAnimationFrame(iceShip[i], i == levelFrame);
    for (const Rect& frame : iceShipTurn)
        insertTurnAnimationFrame(frame);
    setSpeed(pace);
    setHealth(tuning.now().health);
    setReward(rewards::enemy);
}

bool Enemy_IceShip::fire(Vec2 from) {
    if (!fireAtTarget(from))
        return false;
    SoundControl::getInstance()->playSound(soundfxtypes::iceshipshot);
    return true;
}

void Enemy_IceShip::addEnemyCollisionRect() {
    const Hull& hull = (animState >= moveanimstates::turnOut ? turned : tilted)[frameIndex];
    const float ahead = sprite->flipX() ? hull.ahead : -hull.ahead;
    setCollisionSize(hull.size);
    setCollisionCenter(getCollisionPosition() + Vec2{ahead * widthShare, hull.above});
    addImpactArea(collidableareatypes::enemy);
}
