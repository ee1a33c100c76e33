#include "Enemy_RotatingSaw.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_wastelandenemies2.h"

namespace {

using namespace sheets::wastelandenemies2;

constexpr ByDifficulty<int> fullHealth = {3, 3, 4, 5};
constexpr float pace = 0.5f, shotPace = 0.5f; // seconds for 100 px
constexpr float shotInterval = 1;
constexpr int shotsAtOnce = 3;
constexpr float blinkSeconds = 0.5f;

}

Enemy_RotatingSaw::Enemy_RotatingSaw(SpriteBatch& batch, int z) : Enemy_SimpleShot(batch, z) {
    undoStretch();
    initShots(rotatingSawShot[0], shotsAtOnce, shotPace, shotInterval);
    shots.insertShotAnimationFrame(rotatingSawShot[1]);
    shots.setShotFrameTime(0.08f);
    shots.undoStretch();
    for (const Rect& frame : rotatingSaw)
        insertAnimationFrame(frame);
    light = sprite->addSprite(rotatingSawLight);
    light->setPosition(rotatingSaw[0].width / 2, rotatingSaw[0].height / 2);
    light->setVisible(false);
    setSpeed(pace);
    setHealth(fullHealth.now());
    setReward(rewards::enemy);
}

void Enemy_RotatingSaw::resetEntity() {
    Enemy_SimpleShot::resetEntity();
    light->setVisible(false);
    lightClock = 0;
}

void Enemy_RotatingSaw::updateSpriteRect(float dt) {
    Enemy_SimpleShot::updateSpriteRect(dt);
    if (stepIsOver(lightClock, dt, blinkSeconds))
        light->setVisible(!light->visible());
}

bool Enemy_RotatingSaw::fire(Vec2 from) {
    if (!fireAtTarget(from))
        return false;
    SoundControl::getInstance()->playSound(soundfxtypes::wasterotsawshot);
    return true;
}

void Enemy_RotatingSaw::playDeath() {
    light->setVisible(false);
    Enemy_SimpleShot::playDeath();
}
