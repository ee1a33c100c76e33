#include "FirePillar.h"

#include "SoundControl.h"
#include "sheet_fire_bc2d2_enemies.h"

#include <algorithm>

namespace {

using namespace sheets::fire_bc2d2_enemies;

constexpr float pace = 0.3f; // seconds for 100 px
constexpr float stretch = 3.5f, poolStretch = 2;
constexpr float firstGlow = 10; // it begins with so much height

}

FirePillar::FirePillar(SpriteBatch& batch, int z) : Enemy_StaticBasic(batch, z) {
    for (const Rect& frame : firePillar)
        insertAnimationFrame(frame);
    sprite->setAnchor({0.5f, 1}); // its top moves, the foot stays
    sprite->setScale(1, stretch);
    pool = batch.addSprite(firePillarFoot[0], nextZ++);
    pool->setScale(1, poolStretch);
    setSpeed(pace);
    isLockable(false);
}

void FirePillar::setPosition(Vec2 foot) {
    Enemy_StaticBasic::setPosition(foot);
    pool->setPosition(foot);
    baseY = foot.y;
}

void FirePillar::spawn() {
    Enemy_StaticBasic::spawn();
    sprite->setVisible(false);
}

void FirePillar::moveTo(float height) {
    sprite->run(action::moveTo(maxHeight / 100 * speed, {position().x, baseY + height}));
}

void FirePillar::updateEnemy() {
    checkInterval();
    const float height = position().y - baseY;
    const auto stopAt = [this](float y) {
        sprite->stopAllActions();
        sprite->setPosition(position().x, baseY + y);
    };
    switch (stage) {
    case Stage::down:
        if (attacking) {
            stage = Stage::rising;
            adjustPillarHeight();
            moveTo(maxHeight);
            sprite->setVisible(true);
            SoundControl::getInstance()->playSound(soundfxtypes::firepillaron);
        }
        break;
    case Stage::rising:
        if (attacking && height > maxHeight - 1) {
            stopAt(maxHeight);
            stage = Stage::up;
        }
        adjustPillarHeight();
        break;
    case Stage::up:
        if (!attacking) {
            moveTo(0);
            stage = Stage::sinking;
        }
        break;
    case Stage::sinking:
        if (!attacking && height < 1) {
            stopAt(0);
            sprite->setVisible(false);
            stage = Stage::down;
        }
        adjustPillarHeight();
        break;
    }
}

void FirePillar::adjustPillarHeight() {
    const float height = position().y - baseY + (stage == Stage::rising ? firstGlow : 0);
    Rect frame = frames[frameIndex];
    frame.height = std::clamp(height / stretch, 0.0f, frame.height);
    sprite->setTextureRect(frame);
}

void FirePillar::updateSpriteRectAction() {
    frameIndex = 1 - frameIndex;
    adjustPillarHeight();
    poolFrame = (poolFrame + 1) % int(std::size(firePillarFoot));
    pool->setTextureRect(firePillarFoot[poolFrame]);
}

void FirePillar::addEnemyCollisionRect() {
    const Vec2 top = getCollisionPosition();
    setCollisionSize(entSize());
    setCollisionCenter(top - Vec2{0, entSize().height / 2});
    addImpactArea(collidableareatypes::enemy);
}
