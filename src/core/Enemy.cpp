#include "Enemy.h"

#include "EffectsControl.h"
#include "GameControl.h"
#include "Random.h"
#include "Steps.h"

namespace {
constexpr std::size_t mostFrames = 10;
constexpr float dyingTime = 0.5f;
constexpr float explosionSeconds = 0.3f;
constexpr float areaOfExplosion = 90 * 90; // a large body needs more of them at a time
}

Enemy::Enemy(SpriteBatch& batch, int z) : nextZ(z + 1) {
    sprite = batch.addSprite({}, z);
    sprite->setVisible(false);
    isLockable(true);
}

Enemy::~Enemy() {
    sprite->removeFromParent();
}

void Enemy::insertAnimationFrame(Rect frame) {
    if (frames.size() == mostFrames)
        return;
    frames.push_back(frame);
    if (frames.size() == 1) {
        sprite->setTextureRect(frame);
        setCollisionSize(frame.size());
    }
}

void Enemy::setBodySize(Size size) {
    bodySize = size;
    setCollisionSize(size);
}

void Enemy::undoStretch(float scale) {
    widthShare = 1 / GameControl::getInstance()->scaleXFactor();
    sprite->setScale(scale * widthShare, scale);
}

void Enemy::spawn() {
    BasicEntity::spawn();
    sprite->setVisible(true);
    reward.spawned();
}

void Enemy::tick(float dt) {
    if (getColor() == colors::red) // a hit shows for one tick
        setColor(colors::white);
    switch (state) {
    case entitystates::spawned:
        state = entitystates::active;
        break;
    case entitystates::active:
        tickActive(dt);
        break;
    case entitystates::dying:
        // One that only left the scene still has its health and goes at once.
        if (getHealth() > 0 || (dyingTimer -= dt) < 0)
            leave();
        break;
    case entitystates::dead:
        if (isDone()) {
            ++timesDead;
            state = entitystates::idle;
        }
        break;
    default:
        break;
    }
}

void Enemy::leave() {
    sprite->stopAllActions();
    sprite->setVisible(false);
    state = entitystates::dead;
}

void Enemy::resetEntity() {
    BasicEntity::resetEntity();
    sprite->stopAllActions();
    sprite->setVisible(false);
    sprite->setOpacity(255);
    sprite->setColor(colors::white);
    sprite->setFlipX(false);
    frameIndex = restingFrame;
    const Rect frame = frames.empty() ? Rect{} : frames[restingFrame];
    sprite->setTextureRect(frame);
    setCollisionSize(bodySize == Size{} ? frame.size() : bodySize);
    frameClock = dyingTimer = 0;
    startTime = never;
    health = maximumHealth;
}

hitstyle Enemy::isHit(int power) {
    health -= power;
    if (health > 0) {
        if (showsHits)
            setColor(colors::red);
        return hitstyle::effective;
    }
    die();
    if (deadFrame.width > 0)
        sprite->setTextureRect(deadFrame);
    dyingTimer = dyingTime;
    playDeath();
    shotDown();
    return hitstyle::effective;
}

hitstyle Enemy::harmfulFriendlyFire(int power) {
    hitByPlayer = false;
    const hitstyle style = isHit(power);
    hitByPlayer = true;
    return style;
}

SpriteBatch& Enemy::batch() const {
    return dynamic_cast<SpriteBatch&>(*sprite->parent());
}

void Enemy::playDeath() {
    sprite->run(action::fadeOut(dyingTimer));
}

void Enemy::shotDown() {
    reward.shotDown(sprite->worldPosition(), hitByPlayer);
}

void Enemy::blowUp(float dt, Size area) {
    if (!stepIsOver(explosionClock, dt, explosionSeconds))
        return;
    const Vec2 corner = sprite->worldPosition() - Vec2{area.width, area.height} / 2;
    for (float covered = 0; covered < area.width * area.height; covered += areaOfExplosion) {
        const float x = float(randomBelow(std::uint32_t(area.width)));
        const float y = float(randomBelow(std::uint32_t(area.height)));
        EffectsControl::getInstance()->addEffect(corner + Vec2{x, y}, effecttypes::bigExplosion);
    }
}

void Enemy::updateSpriteRect(float dt) {
    if (frames.size() < 2 || !stepIsOver(frameClock, dt, frameTime))
        return;
    frameIndex = (frameIndex + 1) % static_cast<int>(frames.size());
    sprite->setTextureRect(frames[frameIndex]);
}

void Enemy::addEnemyCollisionRect() {
    setCollisionCenter(getCollisionPosition());
    addImpactArea(collidableareatypes::enemy);
}

void colorWithParts(Node& sprite, Color color) {
    sprite.setColor(color);
    for (const auto& part : sprite.children())
        colorWithParts(*part, color);
}
