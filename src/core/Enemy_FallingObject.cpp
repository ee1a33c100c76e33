#include "Enemy_FallingObject.h"

#include "sheet_wasteland_c2.h"
#include "sheet_waterenemies.h"

#include <iterator>

namespace {
constexpr float playFieldHeight = 280, fallSeconds = 2;
constexpr float rockTurn = 2.5f, debrisTurn = 6; // seconds
constexpr float fadeTime = 0.4f;
}

Enemy_FallingObject::Enemy_FallingObject(SpriteBatch& batch, int z) : Enemy(batch, z) {
    isLockable(false);
}

void Enemy_FallingObject::prepareFall(Rect picture, float scale, const Leg& spin, float secondsPerTurn) {
    frames = {picture};
    sprite->setTextureRect(picture);
    sprite->setScale(scale);
    sprite->setRotation(0);
    setBodySize(entSize());
    const float turn = 360 / (secondsPerTurn * spin.spinFactor);
    turnSpeed = spin.spin == Spin::none ? 0 : spin.spin == Spin::clockwise ? turn : -turn;
}

void Enemy_FallingObject::spawn() {
    Enemy::spawn();
    const float height = entSize().height, top = sprite->parent()->toLocal({0, playFieldHeight}).y;
    sprite->setPosition(position().x, top + height / 2);
    falling = sprite->run(action::moveBy(fallSeconds, {0, -(1.5f * height + playFieldHeight)}));
}

void Enemy_FallingObject::tickActive(float dt) {
    addEnemyCollisionRect();
    sprite->setRotation(sprite->rotation() + turnSpeed * dt);
    if (falling.done())
        die();
}

void Enemy_FallingObject::playDeath() {
    dyingTimer = fadeTime;
    sprite->stopAllActions();
    Enemy::playDeath();
}

void Enemy_FallingRock::insertLeg(const Leg& leg) {
    prepareFall(sheets::waterenemies::fallingRock, leg.values[0], leg, rockTurn);
}

void Enemy_FallingDebris::insertLeg(const Leg& leg) {
    const auto& shapes = sheets::wasteland_c2::fallingDebris;
    const int shape = int(leg.values[1]);
    const bool known = shape >= 1 && shape <= int(std::size(shapes));
    prepareFall(known ? shapes[shape - 1] : Rect{}, leg.values[0], leg, debrisTurn);
}
