#include "Enemy_DestroyedIceMiniboss.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_icebosses.h"

namespace {

using namespace sheets::icebosses;

constexpr ByDifficulty<float> pace = {3.5f, 3.5f, 3, 3}; // seconds for 100 px
constexpr float leftEnd = -90, sinking = -400;
constexpr float firstAngle = 65, lastAngle = 85;
constexpr float warningHeight = 40; // so much of it has risen into view before it can be touched

constexpr float silentSeconds = 3, firingSeconds = 5, swapSeconds = 1.5f;
constexpr ByDifficulty<LauncherPace> fanPace = {{0.4f, 1.2f}, {0.4f, 1.2f}, {0.4f, 1}, {0.4f, 1}};
constexpr LauncherPace aimedPace{0.4f, 1};
constexpr float deviation = 50; // px
constexpr Vec2 mounts[] = {{136, 84}, {270, 84}};

constexpr float sparkSeconds = 0.5f, sparkHeight = 95;
constexpr float firstSparkPlace = 50;
constexpr std::uint32_t sparkPlaces = 300;

}

Enemy_DestroyedIceMiniboss::Enemy_DestroyedIceMiniboss(SpriteBatch& batch, int z)
    : Enemy(batch, z),
      hull(sprite->addSprite(iceWreck)) {
    undoStretch();
    hull->setAnchor({0, 0});
    for (int i = 0; i < int(sparks.size()); i++) {
        sparks[i] = hull->addSprite(iceWreckSpark[i]);
        sparks[i]->setAnchor({0, 0});
        sparks[i]->setScaleY(sparkHeight / iceWreckSpark[i].height);
        sparks[i]->setVisible(false);
    }
    nextZ = fiveWays.config(batch, nextZ, fanPace.now());
    nextZ = straightShots.config(batch, nextZ, iceWreckShot, aimedPace);
    straightShots.setErrorRadius({deviation, deviation});
    isLockable(false);
}

void Enemy_DestroyedIceMiniboss::setEntTarget(BasicEntity* target) {
    Enemy::setEntTarget(target);
    if (target)
        straightShots.setShotTarget(*target);
}

void Enemy_DestroyedIceMiniboss::spawn() {
    Enemy::spawn();
    const Vec2 way{-std::abs(position().x - leftEnd), sinking};
    const float seconds = way.length() / 100 * pace.now();
    hull->setRotation(firstAngle);
    hull->run(action::rotateTo(seconds, lastAngle));
    drifting = sprite->run(action::moveBy(seconds, way));
}

void Enemy_DestroyedIceMiniboss::tick(float dt) {
    Enemy::tick(dt);
    fiveWays.tick(dt);
    straightShots.tick(dt);
}

void Enemy_DestroyedIceMiniboss::tickActive(float dt) {
    updateWeapons(dt);
    updateElectricity(dt);
    addEnemyCollisionRect();
    if (drifting.done())
        die();
}

void Enemy_DestroyedIceMiniboss::updateWeapons(float dt) {
    weaponClock += dt;
    const float firing = weaponClock - silentSeconds;
    if (firing < 0 || firing >= firingSeconds)
        return;
    const int swapped = wholeSteps(firing, swapSeconds) % 2;
    const auto muzzle = [&](int mount) { return sprite->parent()->toLocal(hull->toWorld(mounts[mount])); };
    fiveWays.updateWayDirections(90 - hull->rotation()); // away from the deck
    fiveWays.fire(muzzle(swapped));
    straightShots.fire(muzzle(1 - swapped));
}

// One spark after another, somewhere on the hull, blinking.
void Enemy_DestroyedIceMiniboss::updateElectricity(float dt) {
    const Vec2 middle = toPlayField(hull->toWorld({iceWreck.width / 2, iceWreck.height / 2}));
    if (!touchesPlayField(middle, {iceWreck.height, iceWreck.width})) // it stands nearly upright
        return;
    if (stepIsOver(sparkClock, dt, sparkSeconds)) {
        sparks[spark]->setVisible(false);
        spark = 1 - spark;
        sparks[spark]->setFlipX(randomBelow(2) == 0);
        sparks[spark]->setFlipY(randomBelow(2) == 0);
        sparks[spark]->setPosition(firstSparkPlace + float(randomBelow(sparkPlaces)), 0);
    }
    sparks[spark]->setVisible(!sparks[spark]->visible());
    if (sparks[spark]->visible())
        SoundControl::getInstance()->playSound(soundfxtypes::icedestminielec);
}

// Its left end, which comes up first, is slanted and torn. It may rise right beneath a low ship.
void Enemy_DestroyedIceMiniboss::addEnemyCollisionRect() {
    const auto tornEnd = [&](float y) { return toPlayField(hull->toWorld({60 - 0.5f * y, y})); };
    if (tornEnd(80).y < warningHeight)
        return;
    for (int i = 0; i < 5; i++) {
        const float y = 20 * float(i);
        addImpactLine(tornEnd(y), toPlayField(hull->toWorld({iceWreck.width, y})), collidableareatypes::enemy);
    }
}
