#include "Enemy_EggsDragonfly.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_waterenemies.h"

namespace {

using namespace sheets::waterenemies;

struct Tuning {
    int health, eggHealth;
    float eggInterval;
};
constexpr ByDifficulty<Tuning> tuning = {{6, 2, 0.3f}, {3, 3, 0.5f}, {3, 3, 0.3f}, {4, 3, 0.3f}};

constexpr float pace = 0.5f, wingSeconds = 0.05f; // seconds for 100 px
constexpr int eggsOnBoard = 10;
constexpr Reward eggReward{10, false, effecttypes::explosion};

// Where it lays eggs.
constexpr float leftEnd = 0, rightEnd = 479, top = -40, bottom = -319;

constexpr float driftLength = 500, driftSeconds = 10, turnsPerSecond = 0.2f, hatchTime = 2.5f;
constexpr float pulseSeconds = 0.3f, shellSeconds = 0.15f, fadeSeconds = 0.2f;
constexpr int firstCrack = 2;
constexpr float growSeconds = 0.5f, newbornScale = 0.5f;
constexpr float rushLength = 600, rushSeconds = 1.8f, wriggleSeconds = 0.08f;

}

Enemy_EggsDragonfly_Egg::Enemy_EggsDragonfly_Egg(std::shared_ptr<Sprite> ownSprite)
    : BasicShotUnit(std::move(ownSprite)),
      hatchling(sprite->addSprite(dragonflyLarva[0], -1)) {
    hatchling->setPosition(dragonflyEgg[0].width / 2, dragonflyEgg[0].height / 2);
    setHealth(tuning.now().eggHealth);
}

void Enemy_EggsDragonfly_Egg::begin(Stage next) {
    stage = next;
    clock = 0;
    hatchling->stopAllActions();
    hatchling->setVisible(stage == Stage::hatching);
}

void Enemy_EggsDragonfly_Egg::lay(Vec2 place, const BasicEntity* target) {
    prey = target ? weakTo(*target) : std::weak_ptr<const BasicEntity>();
    sprite->setTextureRect(dragonflyEgg[0]);
    setCollisionSize(dragonflyEgg[0].size());
    takeOff(place, action::together({action::moveBy(driftSeconds, {-driftLength, 0}),
                                     action::rotateBy(driftSeconds, 360 * turnsPerSecond * driftSeconds)}));
    begin(Stage::egg);
    SoundControl::getInstance()->playSound(soundfxtypes::waterdflyegglay);
}

void Enemy_EggsDragonfly_Egg::hatch() {
    const auto target = prey.lock();
    const Vec2 way = target ? target->getCollisionPosition() - getCollisionPosition() : Vec2{};
    direction = way == Vec2{} ? Vec2{-1, 0} : way / way.length();
    sprite->stopAllActions();
    begin(Stage::hatching);
    hatchling->setScale(newbornScale);
    hatchling->setRotation(-sprite->rotation());
    hatchling->run(action::scaleTo(growSeconds, 1));
    hatchling->run(action::rotateTo(growSeconds, -angleOf(direction) - sprite->rotation()));
    SoundControl::getInstance()->playSound(soundfxtypes::waterdflyegghatch);
}

void Enemy_EggsDragonfly_Egg::rush() {
    begin(Stage::larva);
    sprite->setTextureRect(dragonflyLarva[0]);
    sprite->setRotation(-angleOf(direction));
    sprite->run(thenDie(action::moveBy(rushSeconds, direction * rushLength)));
    setCollisionSize(dragonflyLarva[0].size());
    setHealth(tuning.now().eggHealth);
}

void Enemy_EggsDragonfly_Egg::tick(float dt, Vec2 centre) {
    BasicShotUnit::tick(dt, centre);
    clock += dt;
    const int cracks = firstCrack + wholeSteps(clock, shellSeconds);
    switch (stage) {
    case Stage::egg:
        sprite->setTextureRect(dragonflyEgg[wholeSteps(clock, pulseSeconds) % 2]);
        if (clock > hatchTime)
            hatch();
        break;
    case Stage::hatching:
        if (cracks < int(std::size(dragonflyEgg)))
            sprite->setTextureRect(dragonflyEgg[cracks]);
        else
            rush();
        break;
    case Stage::larva:
        sprite->setTextureRect(dragonflyLarva[wholeSteps(clock, wriggleSeconds) % 2]);
        break;
    case Stage::broken:
        if (cracks + 1 < int(std::size(dragonflyEgg)))
            sprite->setTextureRect(dragonflyEgg[cracks + 1]);
        else
            die();
        break;
    }
}

hitstyle Enemy_EggsDragonfly_Egg::isHit(int power) {
    health -= power;
    if (health > 0)
        return hitstyle::effective;
    eggReward.shotDown(sprite->worldPosition());
    isValidForImpact(false);
    if (stage == Stage::egg) {
        begin(Stage::broken);
    } else {
        if (stage == Stage::hatching)
            rush();
        sprite->stopAllActions();
        sprite->run(thenDie(action::fadeOut(fadeSeconds)));
    }
    return hitstyle::effective;
}

Enemy_EggsDragonfly::Enemy_EggsDragonfly(SpriteBatch& batch, int z) : Enemy_SimpleShot(batch, z) {
    for (const int wings : {0, 1})
        insertAnimationFrame(dragonfly[wings]);
    setDeadFrame(dragonflyDead);
    setFrameTime(wingSeconds);
    nextZ = eggs.config(batch, dragonflyEgg[0], eggsOnBoard, nextZ);
    shots.setInterval(tuning.now().eggInterval);
    setSpeed(pace);
    setHealth(tuning.now().health);
    setReward(rewards::enemy);
}

void Enemy_EggsDragonfly::setStartPosition(Vec2 position) {
    setPosition(position);
    lastPosition = position;
}

void Enemy_EggsDragonfly::resetEntity() {
    Enemy_SimpleShot::resetEntity();
    eggsLaid = 0;
}

void Enemy_EggsDragonfly::tick(float dt) {
    Enemy_SimpleShot::tick(dt);
    eggs.tick(dt);
}

void Enemy_EggsDragonfly::tickActive(float dt) {
    if (const Vec2 way = position() - lastPosition; way != Vec2{})
        sprite->setRotation(-angleOf(way));
    lastPosition = position();
    Enemy_SimpleShot::tickActive(dt);
}

bool Enemy_EggsDragonfly::fire(Vec2 from) {
    if (eggsLaid == eggsOnBoard || from.x <= leftEnd || from.x >= rightEnd || from.y >= top || from.y <= bottom)
        return false;
    eggs.getShotUnit(eggsLaid++).lay(from, entTarget());
    return true;
}

// Its wings reach farther than its head and tail, and turn with it.
void Enemy_EggsDragonfly::addEnemyCollisionRect() {
    const Size level = dragonfly[0].size();
    const Vec2 ahead = unitVector(sprite->rotation());
    const float along = ahead.x * ahead.x, across = ahead.y * ahead.y;
    setCollisionSize({level.width * along + level.height * across, level.height * along + level.width * across});
    Enemy_SimpleShot::addEnemyCollisionRect();
}
