#include "Enemy_FallingObject.h"

#include "sheet_wasteland_c2.h"
#include "sheet_waterenemies.h"

#include <iterator>

namespace {
constexpr float debrisHeight = 360; // debris comes from higher up than rocks
constexpr float fadeTime = 0.4f;
}

void Enemy_FallingObject::setLook(Rect frame, float scale, Spin direction, float secondsPerTurn) {
    frames = {frame};
    sprite->setTextureRect(frame);
    sprite->setScale(scale);
    setBodySize(entSize());
    const float turn = 360 / secondsPerTurn;
    turnSpeed = direction == Spin::none ? 0 : direction == Spin::clockwise ? turn : -turn;
}

void Enemy_FallingObject::prepareFall(float x, float extraHeight, float seconds) {
    resetEntity();
    isLockable(false);
    const float height = entSize().height;
    sprite->setRotation(0);
    sprite->setPosition(x, height / 2 - 40 + extraHeight);
    fall = action::moveBy(seconds, {0, -(1.5f * height + 280)});
}

void Enemy_FallingObject::spawn() {
    Enemy::spawn();
    falling = sprite->run(fall);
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

void Enemy_FallingRock::config(float x, float scale, Spin direction) {
    setLook(sheets::waterenemies::fallingRock, scale, direction, 2.5f);
    resetFallingRock(x, 1);
}

void Enemy_FallingRock::resetFallingRock(float x, float halfDuration) {
    prepareFall(x, 0, 2 * halfDuration);
}

void Enemy_FallingDebris::config(float x, float scale, int shape, Spin direction) {
    const auto& shapes = sheets::wasteland_c2::fallingDebris;
    const bool known = shape >= 1 && shape <= static_cast<int>(std::size(shapes));
    setLook(known ? shapes[shape - 1] : Rect{}, scale, direction, 6);
    resetFallingDebris(x, 1);
}

void Enemy_FallingDebris::resetFallingDebris(float x, float halfDuration) {
    prepareFall(x, debrisHeight, 2 * halfDuration);
}
