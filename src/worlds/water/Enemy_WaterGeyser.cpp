#include "Enemy_WaterGeyser.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_waterenemies.h"

#include <algorithm>

namespace {

using namespace sheets::waterenemies;

struct Tuning {
    float pace, growSeconds; // it keeps up with the cave: seconds for 100 px
};
constexpr ByDifficulty<Tuning> tuning = {{0.3f, 0.6f}, {0.3f, 0.6f}, {0.3f, 0.2f}, {0.2f, 0.2f}};

constexpr float leftEnd = -75; // out of sight
constexpr float shake = 3, shakeSeconds = 0.08f;
constexpr float dropletWay = 30, dropletPace = 1.2f;
constexpr float smallest = 0.1f, largest = 1.5f, deadly = 1.2f, jetShare = 0.9f, jetSeconds = 0.1f;

float tenths(std::uint32_t limit) {
    return 0.1f * float(randomBelow(limit));
}

}

Enemy_WaterGeyser::Enemy_WaterGeyser(SpriteBatch& batch, int z) : Enemy(batch, z) {
    undoStretch();
    isLockable(false);
    const Vec2 ways[] = {{randomBelow(2) == 0 ? tenths(5) : -tenths(5), 1}, {-1, -tenths(10)}, {1, tenths(10)}};
    for (int i = 0; i < int(droplets.size()); i++) {
        const Vec2 way = ways[i] * dropletWay;
        const float seconds = way.length() / 100 * dropletPace;
        droplets[i] = {sprite->addSprite(geyserDroplet[i], i),
                       action::together({action::moveBy(seconds, way), action::fadeOut(seconds)})};
    }
    jet = sprite->addSprite(geyserJet[0], int(droplets.size()));
}

void Enemy_WaterGeyser::spawn() {
    Enemy::spawn();
    for (const Droplet& droplet : droplets) {
        droplet.sprite->stopAllActions();
        droplet.sprite->setPosition(0, 0);
        droplet.sprite->setOpacity(255);
    }
    jet->setVisible(false);
    hasBurst = false;
    clock = 0;
    const float way = position().x - leftEnd;
    drift = sprite->run(action::moveBy(way / 100 * tuning.now().pace, {-way, 0}));
    SoundControl::getInstance()->playSound(soundfxtypes::watergeyserprep);
}

void Enemy_WaterGeyser::tickActive(float dt) {
    clock += dt;
    if (!hasBurst) {
        const float side = wholeSteps(clock, shakeSeconds) % 2 == 0 ? -shake : shake;
        for (const Droplet& droplet : droplets)
            droplet.sprite->setPosition(side, 0);
        if (clock > bubbleSeconds)
            burst();
        return;
    }
    const float grown = std::min(clock / tuning.now().growSeconds, 1.0f);
    jet->setScale(smallest + (largest - smallest) * grown);
    jet->setTextureRect(geyserJet[std::size_t(wholeSteps(clock, jetSeconds)) % std::size(geyserJet)]);
    addEnemyCollisionRect();
    if (grown == 1 && drift.done())
        die();
}

void Enemy_WaterGeyser::burst() {
    hasBurst = true;
    clock = 0;
    for (const Droplet& droplet : droplets)
        droplet.sprite->run(droplet.flight);
    jet->setScale(smallest);
    jet->setVisible(true);
    SoundControl::getInstance()->stopSound(soundfxtypes::watergeyserprep);
    SoundControl::getInstance()->playSound(soundfxtypes::watergeyserjet);
}

void Enemy_WaterGeyser::addEnemyCollisionRect() {
    if (jet->scaleX() <= deadly)
        return;
    setCollisionSize(jet->scaledSize() * jetShare);
    Enemy::addEnemyCollisionRect();
}
