#include "Enemy_PulsatingGlobe.h"

#include "ByDifficulty.h"
#include "sheet_wastelandenemies.h"

#include <algorithm>

namespace {

using namespace sheets::wastelandenemies;

// Its size as a scale: when it comes, at least and at most, how much a pulse adds and a shot takes away. And its pace.
struct Tuning {
    float start, smallest, largest, pulse, shot, pace;
};
constexpr Tuning common{0.8f, 0.2f, 1.5f, 0.2f, 0.2f, 0.9f};
constexpr ByDifficulty<Tuning> tuning = {{1, 0.3f, 2, 0.1f, 0.1f, 2}, common, common, common};

constexpr int pictures[] = {0, 1, 2, 1};
constexpr float swellSeconds = 6; // from the smallest to the largest
constexpr float pulseSeconds = 0.4f, glowSeconds = 0.3f;
constexpr std::uint8_t glowOpacity = 200;

}

Enemy_PulsatingGlobe::Enemy_PulsatingGlobe(SpriteBatch& batch, int z)
    : Enemy_Basic(batch, z),
      glow(sprite->addSprite(pulsatingGlobeGlow[0])) {
    for (const int picture : pictures)
        insertAnimationFrame(pulsatingGlobe[picture]);
    glow->setPosition(pulsatingGlobe[0].width / 2, pulsatingGlobe[0].height / 2);
    glow->setOpacity(glowOpacity);
    glow->setVisible(false);
    setSpeed(tuning.now().pace);
}

void Enemy_PulsatingGlobe::spawn() {
    size = tuning.now().start;
    pulseClock = 0;
    updateSizeChange(0);
    Enemy_Basic::spawn();
}

void Enemy_PulsatingGlobe::resetEntity() {
    Enemy_Basic::resetEntity();
    glowTime = 0;
    glow->setVisible(false);
}

hitstyle Enemy_PulsatingGlobe::isHit(int) {
    size = std::max(tuning.now().smallest, size - tuning.now().shot);
    return hitstyle::ineffective;
}

hitstyle Enemy_PulsatingGlobe::harmlessFriendlyFire() {
    glowTime = glowSeconds;
    glow->setVisible(true);
    return hitstyle::nothing;
}

void Enemy_PulsatingGlobe::tickActive(float dt) {
    updateSizeChange(dt);
    Enemy_Basic::tickActive(dt);
}

void Enemy_PulsatingGlobe::updateSizeChange(float dt) {
    const Tuning& limits = tuning.now();
    size = std::min(limits.largest, size + dt / swellSeconds * (limits.largest - limits.smallest));
    pulseClock = std::fmod(pulseClock + dt, pulseSeconds);
    const float pulse = 1 - std::abs(2 * pulseClock / pulseSeconds - 1); // 0 to 1 and back
    const float shown = size + pulse * limits.pulse;
    undoStretch(shown);
    setCollisionSize(pulsatingGlobe[0].size() * shown);
}

void Enemy_PulsatingGlobe::updateSpriteRect(float dt) {
    Enemy_Basic::updateSpriteRect(dt);
    glowTime -= dt;
    glow->setVisible(glowTime > 0);
    glow->setTextureRect(pulsatingGlobeGlow[pictures[frameIndex]]);
}
