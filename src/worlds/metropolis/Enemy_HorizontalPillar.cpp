#include "Enemy_HorizontalPillar.h"

#include "ByDifficulty.h"
#include "EffectsControl.h"
#include "SoundControl.h"
#include "sheet_metropolisenemies.h"

namespace {

using namespace sheets::metropolisenemies;

struct Tuning {
    float warningSeconds, sweepSeconds;
};
constexpr ByDifficulty<Tuning> tuning = {{1, 1.5f}, {0.8f, 0.95f}, {0.8f, 0.95f}, {0.75f, 0.9f}};
constexpr float startX = 590, way = -700, warningX = 429;
constexpr float armScale = 1.5f, solidArm = 20; // px of the arm in full length; the rest lies behind the play field

}

Enemy_HorizontalPillar::Enemy_HorizontalPillar(SpriteBatch& batch, int z) : Enemy(batch, z) {
    insertAnimationFrame(crossbeamPost);
    arm = sprite->addSprite(crossbeamArm);
    isLockable(false);
    resetEntity();
}

void Enemy_HorizontalPillar::resetEntity() {
    Enemy::resetEntity();
    arm->stopAllActions();
    arm->setAnchor({1, 0.5f});
    arm->setPosition(1, crossbeamPost.height / 2);
    arm->setScale(armScale, 1);
    arm->setFlipX(false);
}

void Enemy_HorizontalPillar::insertLeg(const Leg& leg) {
    setPosition({startX, leg.values[0]});
}

void Enemy_HorizontalPillar::spawn() {
    using namespace action;
    Enemy::spawn();
    const auto [warning, sweep] = tuning.now();
    const Vec2 sign = batch().toWorld({warningX, position().y});
    EffectsControl::getInstance()->addEffect(sign, {warning, 0}, effecttypes::indicatorDanger);
    sprite->run(sequence({delay(warning),
                          call(*this, [] { SoundControl::getInstance()->playSound(soundfxtypes::methpillarpass); }),
                          moveBy(sweep, {way, 0}), call(*this, [this] { die(); })}));
    arm->run(sequence({delay(warning), scaleTo(sweep / 2, 0, 1), call(*this, [this] { passArm(); }),
                       scaleTo(sweep / 2, armScale, 1)}));
}

void Enemy_HorizontalPillar::passArm() {
    arm->setAnchor({0, 0.5f});
    arm->setPosition(crossbeamPost.width - 1, crossbeamPost.height / 2);
    arm->setFlipX(true);
}

void Enemy_HorizontalPillar::addEnemyCollisionRect() {
    setCollisionCenter(getCollisionPosition());
    setCollisionSize({crossbeamPost.width + solidArm * arm->scaleX() / armScale, crossbeamPost.height});
    addImpactArea(collidableareatypes::background);
}
