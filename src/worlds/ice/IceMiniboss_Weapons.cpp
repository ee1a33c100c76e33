#include "IceMiniboss_Weapons.h"

#include "CollidableArea.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_icebosses.h"

#include <algorithm>

namespace {

using namespace sheets::icebosses;

constexpr int fanWays = 5, fansAtOnce = 3, aimedAtOnce = 10;
constexpr float wayAngle = 45, fanFrameSeconds = 0.15f;

constexpr float sideReach = 480, upwardReach = 200;
constexpr float growth = 1250; // px per second, back too
constexpr float boltThickness = 1.5f, boltFrameSeconds = 0.05f;

}

int IceMiniboss_FiveWayShot::config(SpriteBatch& batch, int z, const LauncherPace& pace) {
    MultipleShot::config(batch, iceMiniFanShot[0], fanWays, fansAtOnce, z);
    insertShotAnimationFrame(iceMiniFanShot[1]);
    insertShotAnimationFrame(iceMiniFanShot[2]);
    setShotFrameTime(fanFrameSeconds);
    undoStretch();
    setSeparationAngle(wayAngle);
    updateWayDirections(90);
    setShotSpeed(pace.shotPace);
    setInterval(pace.interval);
    return getNextZ();
}

void IceMiniboss_FiveWayShot::fire(Vec2 start) {
    if (canFire() && MultipleShot::fire(start))
        SoundControl::getInstance()->playSound(soundfxtypes::icemini5wshot);
}

int IceMiniboss_StraightShots::config(SpriteBatch& batch, int z, std::span<const Rect> pictures,
                                      const LauncherPace& pace) {
    ShowerShot::config(batch, pictures.front(), aimedAtOnce, z);
    for (const Rect& picture : pictures.subspan(1))
        insertShotAnimationFrame(picture);
    undoStretch();
    setShotSpeed(pace.shotPace);
    setInterval(pace.interval);
    return getNextZ();
}

void IceMiniboss_StraightShots::fire(Vec2 start) {
    if (canFire() && ShowerShot::fire(start))
        SoundControl::getInstance()->playSound(soundfxtypes::iceminisshot);
}

IceMiniboss_TripleLightning::IceMiniboss_TripleLightning(Sprite& hull, int z) {
    constexpr float reaches[] = {sideReach, upwardReach, sideReach};
    for (int i = 0; i < int(bolts.size()); i++) {
        bolts[i] = {hull.addSprite(iceMiniLightning[i], z), reaches[i], 0};
        bolts[i].sprite->setAnchor({1, 0.5f});
        bolts[i].sprite->setRotation(90 * float(i));
        bolts[i].sprite->setScaleY(boltThickness);
        bolts[i].sprite->setVisible(false);
    }
}

void IceMiniboss_TripleLightning::turnOn(Vec2 muzzle) {
    for (Bolt& bolt : bolts) {
        bolt.sprite->setPosition(muzzle);
        bolt.length = 0;
    }
    on = true;
    SoundControl::getInstance()->playSound(soundfxtypes::iceminilight, false, true);
}

void IceMiniboss_TripleLightning::turnOff() {
    if (on)
        SoundControl::getInstance()->stopSound(soundfxtypes::iceminilight);
    on = false;
}

void IceMiniboss_TripleLightning::tick(float dt) {
    frameClock += dt;
    for (int i = 0; i < int(bolts.size()); i++) {
        Bolt& bolt = bolts[i];
        bolt.length = std::clamp(bolt.length + (on ? growth : -growth) * dt, 0.0f, bolt.reach);
        const int frame = (i + wholeSteps(frameClock, boltFrameSeconds)) % int(std::size(iceMiniLightning));
        Rect strip = iceMiniLightning[frame];
        strip.x += strip.width - bolt.length;
        strip.width = bolt.length;
        bolt.sprite->setTextureRect(strip);
        bolt.sprite->setVisible(bolt.length > 0);
    }
}

void IceMiniboss_TripleLightning::addImpactAreas(CollidableArea& owner) const {
    for (const Bolt& bolt : bolts)
        if (bolt.sprite->visible())
            owner.addTurningBox(*bolt.sprite, collidableareatypes::enemyShot);
}
