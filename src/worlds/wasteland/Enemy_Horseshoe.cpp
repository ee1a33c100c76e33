#include "Enemy_Horseshoe.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_wastelandenemies2.h"

namespace {

using namespace sheets::wastelandenemies2;

struct Tuning {
    int health;
    float shotInterval;
};
constexpr ByDifficulty<Tuning> tuning = {{3, 1}, {3, 1}, {5, 0.8f}, {6, 0.8f}};

constexpr float pace = 0.8f, shotPace = 0.2f; // seconds for 100 px
constexpr int shotsAtOnce = 2;
constexpr float muzzleDistance = 49;

// How high the magnet itself is in each picture, and how far above the picture's middle.
struct Body {
    float height, above;
};
constexpr Body bodies[] = {{41, -5}, {29, -4}, {19, -2}, {12, 0}, {11, 3}, {23, 4}, {37, 7}};
static_assert(std::size(bodies) == std::size(horseshoe) && std::size(horseshoeShot) == std::size(horseshoe));
constexpr float bodyShare = 0.9f; // of that can be touched

}

Enemy_Horseshoe::Enemy_Horseshoe(SpriteBatch& batch, int z) : Enemy_SimpleShot(batch, z) {
    undoStretch();
    initShots({}, shotsAtOnce, shotPace, tuning.now().shotInterval);
    shots.setShotDieOnHit(false);
    for (const Rect& frame : horseshoe)
        insertAnimationFrame(frame);
    setSpeed(pace);
    setHealth(tuning.now().health);
    setReward(rewards::enemy);
}

void Enemy_Horseshoe::setStartPosition(Vec2 position) {
    Enemy_SimpleShot::setStartPosition(position);
    ahead = sprite->flipX() ? 1 : -1;
}

void Enemy_Horseshoe::resetEntity() {
    Enemy_SimpleShot::resetEntity();
    tumblesBack = false;
}

// To and fro; both ends are shown twice as long.
void Enemy_Horseshoe::updateSpriteRect(float dt) {
    if (!stepIsOver(frameClock, dt, frameTime))
        return;
    const int last = tumblesBack ? 0 : int(frames.size()) - 1;
    if (frameIndex == last)
        tumblesBack = !tumblesBack;
    else
        frameIndex += tumblesBack ? -1 : 1;
    sprite->setTextureRect(frames[frameIndex]);
}

void Enemy_Horseshoe::addEnemyCollisionRect() {
    const Body& body = bodies[frameIndex];
    setCollisionCenter(getCollisionPosition() + Vec2{0, body.above});
    setCollisionSize({horseshoe[0].width * bodyShare, body.height * bodyShare});
    addImpactArea(collidableareatypes::enemy);
}

bool Enemy_Horseshoe::fire(Vec2 from) {
    StraightShotUnit* shot = shots.freeUnit();
    if (!shot)
        return false;
    const Rect& picture = horseshoeShot[frameIndex];
    shot->setNewFirstShotFrame(picture);
    shot->setCollisionSize(picture.size());
    shot->setNormalizedDirection({ahead, 0});
    shot->fire(from + Vec2{ahead * muzzleDistance, 0});
    SoundControl::getInstance()->playSound(soundfxtypes::wastehorseshot);
    return true;
}
