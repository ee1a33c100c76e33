#include "Enemy_HeatSource.h"

#include "ByDifficulty.h"
#include "PlayerShip.h"
#include "Random.h"
#include "Steps.h"
#include "sheet_firecommon.h"

namespace {

using namespace sheets::firecommon;

constexpr ByDifficulty<float> speedByDifficulty = {1, 1, 0.8f, 0.8f};
constexpr int heat = 4;
constexpr float coreSeconds = 0.1f, glowSeconds = 0.15f, shortestStay = 3;

}

Enemy_HeatSource::Enemy_HeatSource(SpriteBatch& batch, int z, float radius) : Enemy_Basic(batch, z), radius(radius) {
    for (int i = 0; i < 4; i++) {
        const bool right = i % 2 != 0, below = i >= 2;
        glow[i] = sprite->addSprite(heatGlowQuarter[0], i);
        glow[i]->setAnchor({right ? 0.0f : 1.0f, below ? 1.0f : 0.0f});
        glow[i]->setFlipX(right);
        glow[i]->setFlipY(below);
    }
    core = sprite->addSprite(heatCore, 4);
    const float scale = radius / heatGlowQuarter[0].width;
    sprite->setScale(scale);
    core->setScale(1 / scale);
    setBodySize({27, 27});
    setSpeed(speedByDifficulty.now());
    setPower(heat);
    setFrameTime(coreSeconds);
    endless = true;
}

void Enemy_HeatSource::spawn() {
    Enemy_Basic::spawn();
    isLockable(false);
    untilItMayGo = shortestStay;
}

void Enemy_HeatSource::updateSpriteRect(float dt) {
    if (stepIsOver(frameClock, dt, frameTime)) {
        const auto grey = std::uint8_t(100 + randomBelow(155));
        core->setColor({grey, grey, grey});
    }
    if (stepIsOver(flickerClock, dt, glowSeconds)) {
        glowFrame = 1 - glowFrame;
        for (auto& quarter : glow)
            quarter->setTextureRect(heatGlowQuarter[glowFrame]);
    }
}

void Enemy_HeatSource::tick(float dt) {
    Enemy_Basic::tick(dt);
    if (getState() != entitystates::active)
        return;
    PlayerShip& ship = *PlayerShip::getInstance();
    const float distance = (ship.getCollisionPosition() - getCollisionPosition()).length();
    if (distance < radius)
        ship.addHeatSources(int((1 - distance / radius) * float(getPower())) + 1);
    untilItMayGo -= dt;
    if (untilItMayGo < 0 && !isOnscreen())
        die();
}
