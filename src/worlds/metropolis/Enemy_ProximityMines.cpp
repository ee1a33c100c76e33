#include "Enemy_ProximityMines.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_metropolisenemies.h"

namespace {

using namespace sheets::metropolisenemies;

// Health, pace of ship and mines (seconds for 100 px), seconds between two mines and from the alarm to the blast.
struct Tuning {
    int health;
    float speed, mineSpeed, interval, armingSeconds;
};
constexpr ByDifficulty<Tuning> tuning = {
    {3, 2.5f, 3, 2, 1.5f}, {10, 1.5f, 2, 2.5f, 0.5f}, {12, 1.25f, 2, 2.5f, 0.5f}, {15, 1.25f, 2, 2.5f, 0.5f}};

constexpr int levelFrame = 2, minesAtOnce = 4;
constexpr float bay = -50, leftmostDrop = 100; // its place, and how far to the left it is used

constexpr float blinkSeconds = 0.6f, spinSeconds = 10;
constexpr float ringSeconds = 0.6f, ringBreak = 0.2f, smallRing = 0.1f, largeRing = 4 / 3.0f;
constexpr int clearRing = 200, faintRing = 40;
constexpr float explosionStep = 0.08f, explosionScale = 2;

}

Enemy_ProximityMines_Mine::Enemy_ProximityMines_Mine(std::shared_ptr<Sprite> ownSprite)
    : StraightShotUnit(std::move(ownSprite)),
      ring(sprite->addSprite(mineRing)),
      explosion(sprite->addSprite(mineExplosion[0], 1)) {
    for (const auto& part : {ring, explosion}) {
        part->setAnchor({0.5f, 0.5f});
        part->setPosition(mine[0].width / 2, mine[0].height / 2);
        part->setVisible(false);
    }
    explosion->setScale(explosionScale);
    setFrameTime(blinkSeconds);
    setNormalizedDirection({-1, 0});
    willDieOnHit(false);
}

void Enemy_ProximityMines_Mine::drop(Vec2 from) {
    fire(from);
    state = State::searching;
    show(mine[0]);
    addShotFrame(mine[1]);
    setCollisionSize(mine[0].size());
    sprite->setPictureVisible(true);
    sprite->setRotation(float(randomBelow(360)));
    sprite->run(action::repeatForever(action::rotateBy(spinSeconds, 360)));
    ring->run(action::repeatForever(action::sequence(
        {action::scaleTo(0, smallRing), action::fadeTo(0, clearRing), action::show(),
         action::together({action::scaleTo(ringSeconds, largeRing), action::fadeTo(ringSeconds, faintRing)}),
         action::hide(), action::delay(ringBreak)})));
}

void Enemy_ProximityMines_Mine::show(Rect picture) {
    frames.resize(1);
    setNewFirstShotFrame(picture);
}

void Enemy_ProximityMines_Mine::lookFor(const CollidableArea& ship) {
    if (!isFired() || state != State::searching || !ring->visible())
        return;
    const Size reach = ring->scaledSize(), body = ship.getCollisionRect().size();
    const Vec2 way = ship.getCollisionCenter() - getCollisionCenter();
    if (std::abs(way.x) > (reach.width + body.width) / 2 || std::abs(way.y) > (reach.height + body.height) / 2)
        return;
    state = State::armed;
    clock = 0;
    show(mineArmed);
    ring->stopAllActions();
    ring->setVisible(false);
    SoundControl::getInstance()->playSound(soundfxtypes::metproxminesmineact);
}

void Enemy_ProximityMines_Mine::explode() {
    state = State::exploding;
    clock = 0;
    sprite->setPictureVisible(false);
    explosion->setVisible(true);
    setCollisionSize(explosion->scaledSize());
    SoundControl::getInstance()->playSound(soundfxtypes::metproxminesmineexp);
}

void Enemy_ProximityMines_Mine::tick(float dt, Vec2 centre) {
    StraightShotUnit::tick(dt, centre);
    clock += dt;
    if (state == State::armed && clock > tuning.now().armingSeconds)
        explode();
    if (state != State::exploding)
        return;
    const int step = wholeSteps(clock, explosionStep);
    if (step < int(std::size(mineExplosion)))
        explosion->setTextureRect(mineExplosion[step]);
    else
        die();
}

void Enemy_ProximityMines_Mine::die() {
    StraightShotUnit::die();
    ring->stopAllActions();
    ring->setVisible(false);
    explosion->setVisible(false);
}

hitstyle Enemy_ProximityMines_Mine::isHit(int) {
    return hitstyle::ineffective;
}

Enemy_ProximityMines::Enemy_ProximityMines(SpriteBatch& batch, int z) : Enemy_TurnSimpleShot(batch, z) {
    const Tuning& now = tuning.now();
    undoStretch();
    for (int i = 0; i < int(std::size(mineLayer)); i++)
        insertAnimationFrame(mineLayer[i], i == levelFrame);
    setDeadFrame(mineLayerWreck);
    setFrameTime(0.08f);
    nextZ = mines.config(batch, mine[0], minesAtOnce, nextZ);
    mines.setShotSpeed(now.mineSpeed);
    shots.setInterval(now.interval);
    setSpeed(now.speed);
    setHealth(now.health);
    setReward(rewards::enemy);
}

void Enemy_ProximityMines::tick(float dt) {
    Enemy_TurnSimpleShot::tick(dt);
    mines.tick(dt);
    if (const BasicEntity* ship = entTarget())
        for (int i = 0; i < minesAtOnce; i++)
            mines.getShotUnit(i).lookFor(*ship);
}

bool Enemy_ProximityMines::fire(Vec2 from) {
    Enemy_ProximityMines_Mine* mine = from.x > leftmostDrop ? mines.freeUnit() : nullptr;
    if (!mine)
        return false;
    mine->drop(from + Vec2{bay, 0});
    SoundControl::getInstance()->playSound(soundfxtypes::metproxminesdropmine);
    return true;
}
