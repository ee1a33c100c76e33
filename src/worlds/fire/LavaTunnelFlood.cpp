#include "LavaTunnelFlood.h"

#include "ByDifficulty.h"
#include "sheet_fire_bc2d2_enemies.h"

#include <algorithm>
#include <cmath>

namespace {

using namespace sheets::fire_bc2d2_enemies;

constexpr ByDifficulty<float> pace = {20, 35, 20, 20}; // seconds for 100 px
constexpr float flowSeconds = 0.05f;                   // for one pixel
constexpr int pixelsPerPicture = 3;                    // of the surface
constexpr int crustSlowness = 3;
constexpr float headStart = 480; // it waits until the ship is one screen inside
constexpr float screenWidth = 480;
constexpr float crests = 8, crustTop = -4; // from the line that kills upwards

}

LavaTunnelFlood::LavaTunnelFlood(SpriteBatch& batch, int z) : Enemy_StaticBasic(batch, z) {
    insertAnimationFrame(lavaFlood[0]);
    sprite->setAnchor({0, 1}); // its top rises, the bottom stays on the floor
    sprite->setPictureVisible(false);
    look = batch.addSprite({}, nextZ++);
    const auto addPieces = [&](Pieces& pieces, const Rect& picture) {
        for (float x = -picture.width; x < screenWidth; x += picture.width) { // one more than the screen shows
            pieces.push_back(look->addSprite({}));
            pieces.back()->setAnchor({0, 1});
        }
    };
    addPieces(crust, lavaFloodDepth);
    addPieces(surface, lavaFlood[0]);
    setFrameTime(flowSeconds);
    setSpeed(pace.now());
    isLockable(false);
    isFlood(true);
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
    look->setVisible(false);
    caveX = getCollisionPosition(batch()).x;
}

void LavaTunnelFlood::updateEnemy() {
    if (!started && getCollisionPosition(batch()).x < caveX - headStart) {
        started = true;
        look->setVisible(true);
        sprite->run(action::moveTo(maxHeight / 100 * speed, {position().x, baseY + maxHeight}));
    }
    if (started)
        showHeight();
}

void LavaTunnelFlood::showHeight() {
    const float height = position().y - baseY;
    Rect frame = frames[frameIndex];
    frame.height = height / sprite->scaleY();
    sprite->setTextureRect(frame);

    look->setPosition(position());
    show(crust, lavaFloodDepth, crustTop, float(flowed / crustSlowness));
    show(surface, lavaFlood[flowed / pixelsPerPicture % int(std::size(lavaFlood))], std::min(height, crests),
         float(flowed));
}

// From `top` down to the floor and no longer than the tunnel, shifted to the left.
void LavaTunnelFlood::show(const Pieces& pieces, const Rect& picture, float top, float shift) {
    const float passed = -getCollisionPosition(batch()).x - position().x; // so much of it has left the screen
    const float length = entSize().width, height = std::clamp(position().y - baseY + top, 0.0f, picture.height);
    float x = std::floor((std::max(passed, 0.0f) + shift) / picture.width) * picture.width - shift;
    for (const auto& piece : pieces) {
        const float left = std::clamp(x, 0.0f, length), right = std::clamp(x + picture.width, left, length);
        piece->setTextureRect({picture.x + left - x, picture.y, right - left, height});
        piece->setPosition(left, top);
        x += picture.width;
    }
}

void LavaTunnelFlood::updateSpriteRectAction() {
    flowed++;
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
