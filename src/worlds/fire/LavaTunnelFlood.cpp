#include "LavaTunnelFlood.h"

#include "ByDifficulty.h"
#include "sheet_fire_bc2d2_enemies.h"

namespace {

using namespace sheets::fire_bc2d2_enemies;

constexpr ByDifficulty<float> pace = {20, 35, 20, 20}; // seconds for 100 px
constexpr float frameSeconds = 0.2f;
constexpr float headStart = 480; // it waits until the ship is one screen inside

}

LavaTunnelFlood::LavaTunnelFlood(SpriteBatch& batch, int z) : Enemy_StaticBasic(batch, z) {
    for (const Rect& frame : lavaFlood)
        insertAnimationFrame(frame);
    sprite->setAnchor({0, 1}); // its top rises, the bottom stays on the floor
    setFrameTime(frameSeconds);
    setSpeed(pace.now());
    isLockable(false);
}

void LavaTunnelFlood::setMaxHeight(float pixels) {
    maxHeight = pixels;
    sprite->setScaleY(pixels / lavaFlood[0].height);
}

void LavaTunnelFlood::setExtremities(Vec2 start, float endX) {
    setPosition(start);
    baseY = start.y;
    sprite->setScaleX((endX - start.x) / lavaFlood[0].width);
}

bool LavaTunnelFlood::isOnscreen() const {
    const Size size = entSize();
    return touchesPlayField(getCollisionPosition() + Vec2{size.width, -size.height} / 2, size);
}

void LavaTunnelFlood::spawn() {
    Enemy_StaticBasic::spawn();
    sprite->setVisible(false);
    caveX = getCollisionPosition(batch()).x;
}

void LavaTunnelFlood::updateEnemy() {
    if (!started && getCollisionPosition(batch()).x < caveX - headStart) {
        started = true;
        sprite->setVisible(true);
        sprite->run(action::moveTo(maxHeight / 100 * speed, {position().x, baseY + maxHeight}));
    }
    if (started)
        showHeight();
}

void LavaTunnelFlood::showHeight() {
    Rect frame = frames[frameIndex];
    frame.height = (position().y - baseY) / sprite->scaleY();
    sprite->setTextureRect(frame);
}

void LavaTunnelFlood::updateSpriteRectAction() {
    frameIndex = (frameIndex + 1) % int(frames.size());
    if (started)
        showHeight();
}

void LavaTunnelFlood::addEnemyCollisionRect() {
    if (!started)
        return;
    const Size size = entSize();
    setCollisionSize(size);
    setCollisionCenter(getCollisionPosition() + Vec2{size.width, -size.height} / 2);
    addImpactArea(collidableareatypes::enemyShot);
}
