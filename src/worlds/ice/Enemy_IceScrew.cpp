#include "Enemy_IceScrew.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "sheet_icecommon.h"

namespace {

using namespace sheets::icecommon;

constexpr ByDifficulty<float> shotPace = {0.3f, 0.2f, 0.2f, 0.2f}; // seconds for 100 px
constexpr float pace = 0.7f, shotInterval = 1;
constexpr int fullHealth = 3, shotsAtOnce = 2;
constexpr Vec2 gun{28, 0};
constexpr float flashSeconds = 0.1f;

}

Enemy_IceScrew::Enemy_IceScrew(SpriteBatch& batch, int z)
    : Enemy_SimpleShot(batch, z),
      flash(sprite->addSprite(iceScrewFlash)) {
    undoStretch();
    flash->setAnchor({0.5f, 0.5f});
    flash->setOpacity(0);
    initShots(iceScrewShot[0], shotsAtOnce, shotPace.now(), shotInterval);
    shots.insertShotAnimationFrame(iceScrewShot[1]);
    shots.setShotFrameTime(0.1f);
    shots.undoStretch();
    setShotPositionDelta(gun);
    for (const Rect& frame : iceScrew)
        insertAnimationFrame(frame);
    setSpeed(pace);
    setHealth(fullHealth);
    setReward(rewards::enemy);
}

void Enemy_IceScrew::setStartPosition(Vec2 position) {
    Enemy_SimpleShot::setStartPosition(position);
    const bool facesRight = sprite->flipX();
    flash->setFlipX(facesRight);
    flash->setPosition(facesRight ? iceScrew[0].width : 0, iceScrew[0].height / 2);
}

bool Enemy_IceScrew::fire(Vec2 from) {
    if (!Enemy_SimpleShot::fire(from))
        return false;
    flash->stopAllActions();
    flash->setOpacity(255);
    flash->run(action::fadeOut(flashSeconds));
    SoundControl::getInstance()->playSound(soundfxtypes::icescrewshot);
    return true;
}
