#include "Enemy_Amoeba.h"

#include "ByDifficulty.h"
#include "Steps.h"
#include "sheet_metropolis_train.h"

namespace {

using namespace sheets::metropolis_train;

struct Tuning {
    int health;
    float pace; // seconds for 100 px
};
constexpr ByDifficulty<Tuning> tuning = {{3, 1.6f}, {3, 0.8f}, {4, 0.8f}, {5, 0.8f}};
constexpr Size body{40, 40};
constexpr std::uint8_t ghostOpacity = 170;
constexpr float turnInterval = 0.1f, turnSeconds = 0.3f;
constexpr float dyingSeconds = 0.3f, swelling = 1.2f;

}

Enemy_Amoeba::Enemy_Amoeba(SpriteBatch& batch, int z) : Enemy_Basic(batch, z) {
    ghost = sprite->addSprite(amoeba[0]);
    ghost->setPosition(amoeba[0].width / 2, amoeba[0].height / 2);
    for (const int frame : {0, 1, 2, 3, 2, 1})
        insertAnimationFrame(amoeba[frame]);
    setDeadFrame(amoebaDead);
    setBodySize(body);
    setSpeed(tuning.now().pace);
    setHealth(tuning.now().health);
    setReward(rewards::enemy);
    undoStretch();
}

void Enemy_Amoeba::resetEntity() {
    Enemy_Basic::resetEntity();
    undoStretch();
    ghost->setVisible(true);
}

void Enemy_Amoeba::spawn() {
    Enemy_Basic::spawn();
    ghost->setOpacity(ghostOpacity);
    ghost->setRotation(sprite->flipX() ? 0 : 180);
    lastPlace = position();
}

void Enemy_Amoeba::tickActive(float dt) {
    Enemy_Basic::tickActive(dt);
    if (!stepIsOver(turnClock, dt, turnInterval))
        return;
    const Vec2 way = position() - lastPlace;
    lastPlace = position();
    if (way == Vec2{})
        return;
    ghost->stopAllActions();
    ghost->run(action::rotateTo(turnSeconds, -angleOf(way)));
}

void Enemy_Amoeba::playDeath() {
    dyingTimer = dyingSeconds;
    ghost->setVisible(false);
    drift({});
    sprite->run(action::scaleBy(dyingSeconds, swelling, swelling));
}
