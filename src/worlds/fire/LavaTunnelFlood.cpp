#include "LavaTunnelFlood.h"

#include "ByDifficulty.h"
#include "sheet_fire_bc2d2_enemies.h"

#include <algorithm>

namespace {

using namespace sheets::fire_bc2d2_enemies;

constexpr ByDifficulty<float> pace = {20, 35, 20, 20}; // seconds for 100 px
constexpr float frameSeconds = 0.2f;
constexpr float headStart = 480; // it waits until the ship is one screen inside
constexpr Size surfaceSize = lavaFlood[0].size();
constexpr int piecesAcross = 6; // one more than the screen shows

}

LavaTunnelFlood::LavaTunnelFlood(SpriteBatch& batch, int z) : Enemy_StaticBasic(batch, z) {
    for (const Rect& frame : lavaFlood)
        insertAnimationFrame(frame);
    sprite->setAnchor({0, 1}); // its top rises, the bottom stays on the floor
    sprite->setPictureVisible(false);
    look = batch.addSprite({}, nextZ++);
    for (int i = 0; i < piecesAcross; i++) {
        pieces.push_back({look->addSprite({}), look->addSprite({})});
        pieces.back().surface->setAnchor({0, 1});
        pieces.back().depth->setAnchor({0, 1});
    }
    setFrameTime(frameSeconds);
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
    const float passed = -getCollisionPosition(batch()).x - position().x; // so much of it has left the screen
    int column = std::max(int(passed / surfaceSize.width), 0);
    for (auto& [surface, depth] : pieces) {
        const int step = (frameIndex + column) % int(frames.size()); // neighbours are never alike
        const float x = surfaceSize.width * float(column), rest = entSize().width - x;
        const auto show = [&](Sprite& part, Rect picture, float down) {
            picture.width = std::clamp(rest, 0.0f, picture.width);
            picture.height = std::clamp(height - down, 0.0f, picture.height);
            part.setTextureRect(picture);
            part.setPosition(x, -down);
        };
        show(*surface, lavaFlood[step], 0);
        show(*depth, lavaFloodDepth[step], surfaceSize.height);
        column++;
    }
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
