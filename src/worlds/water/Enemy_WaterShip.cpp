#include "Enemy_WaterShip.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "sheet_waterenemies.h"

namespace {

using namespace sheets::waterenemies;

// Its health, the pace of its shots (seconds for 100 px) and the seconds between two.
struct Tuning {
    int health;
    float shotPace, shotInterval;
};
constexpr ByDifficulty<Tuning> tuning = {{3, 0.5f, 0.5f}, {3, 0.4f, 0.5f}, {5, 0.4f, 0.75f}, {6, 0.4f, 0.75f}};
constexpr float pace = 0.55f;
constexpr int shotsAtOnce = 4;
constexpr Vec2 gun{18, 20.5f}; // ahead, and up or down
constexpr float diagonal = 0.7071f;
constexpr Size body{40, 40};

}

Enemy_WaterShip::Enemy_WaterShip(SpriteBatch& batch, int z) : Enemy_TurnSimpleShot(batch, z) {
    undoStretch();
    initShots(waterShipShot[0], shotsAtOnce, tuning.now().shotPace, tuning.now().shotInterval);
    shots.insertShotAnimationFrame(waterShipShot[1]);
    shots.setShotFrameTime(0.1f);
    shots.undoStretch();
    insertAnimationFrame(waterShip, true);
    for (const Rect& frame : waterShipTurn)
        insertTurnAnimationFrame(frame);
    setBodySize(body);
    setSpeed(pace);
    setHealth(tuning.now().health);
    setReward(rewards::enemy);
}

void Enemy_WaterShip::spawn() {
    upwards = randomBelow(2) == 0;
    Enemy_TurnSimpleShot::spawn();
}

bool Enemy_WaterShip::fire(Vec2 from) {
    StraightShotUnit* shot = shots.freeUnit();
    if (!shot)
        return false;
    const float ahead = sprite->flipX() ? 1 : -1, up = upwards ? 1 : -1;
    shot->shotSprite()->setFlipX(sprite->flipX());
    shot->shotSprite()->setFlipY(!upwards);
    shot->setNormalizedDirection({ahead * diagonal, up * diagonal});
    shot->fire(from + Vec2{ahead * gun.x, up * gun.y});
    upwards = !upwards;
    SoundControl::getInstance()->playSound(soundfxtypes::watershipshot);
    return true;
}
