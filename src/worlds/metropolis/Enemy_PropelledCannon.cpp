#include "Enemy_PropelledCannon.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_metropolisenemies.h"

#include <algorithm>

namespace {

using namespace sheets::metropolisenemies;

// Health, seconds for 100 px of a burst, of the drift and of the shots, and seconds between two shots.
struct Tuning {
    int health;
    float burstPace, driftPace, shotPace, shotInterval;
};
constexpr ByDifficulty<Tuning> tuning = {
    {3, 1.2f, 2.5f, 1.5f, 1.5f}, {6, 0.9f, 1.5f, 0.6f, 1.2f}, {7, 0.9f, 1.5f, 0.6f, 1.2f}, {8, 0.9f, 1.5f, 0.5f, 1.2f}};

constexpr int ways = 3, shotsPerWay = 3;
constexpr float wayAngle = 30;
constexpr float shotFrameSeconds = 0.15f, flameSeconds = 0.08f;
constexpr int steadyFlame = 3; // the last two pictures of a burst's flame alternate
constexpr float tailLength = 45;
constexpr float shipClearance = 60; // to the side: farther off, no ship can touch it
constexpr float dyingSeconds = 0.8f, sinking = -60, wreckTurn = 10;

}

// How it flies each way. It sinks back at the pace of a drift, and to the left it drifts on at the pace of a burst.
struct Enemy_PropelledCannon::Heading {
    Vec2 way;
    float rotation;
    std::array<Vec2, 2> muzzles;
    std::array<float, 2> fanAngles;
    float wreckTurn;

    Vec2 drift(const Tuning& pace) const {
        const float aside = way.x < 0 ? -1 / pace.burstPace : way.x / pace.driftPace;
        return Vec2{aside, -1 / pace.driftPace} * 100;
    }
};

constexpr std::array<Enemy_PropelledCannon::Heading, 3> Enemy_PropelledCannon::headings = {{
    {{0, 1}, 0, {{{-30, 20}, {30, 20}}}, {135, 45}, wreckTurn},
    {{-1, 0}, -90, {{{-20, -30}, {-20, 30}}}, {225, 135}, -wreckTurn},
    {{1, 0}, 90, {{{20, 30}, {20, -30}}}, {45, 315}, wreckTurn},
}};

Enemy_PropelledCannon::Enemy_PropelledCannon(SpriteBatch& batch, int z) : Enemy_Basic(batch, z) {
    for (const Rect& frame : propelledCannon)
        insertAnimationFrame(frame);
    setDeadFrame(propelledCannonWreck);
    flame = sprite->addSprite({}, -1);
    flame->setAnchor({0.5f, 1});
    flame->setPosition(propelledCannon[0].width / 2, 0);
    for (Gun& gun : guns) {
        nextZ = gun.fan.config(batch, podShot[0], ways, shotsPerWay, nextZ);
        gun.fan.insertShotAnimationFrame(podShot[1]);
        gun.fan.setShotFrameTime(shotFrameSeconds);
        gun.fan.setShotSpeed(tuning.now().shotPace);
        gun.fan.setInterval(tuning.now().shotInterval);
        gun.fan.setShotDieOnHit(false);
        gun.fan.setSeparationAngle(wayAngle);
        gun.fan.undoStretch();
    }
    setHealth(tuning.now().health);
    setReward(rewards::enemy);
    endless = true;
}

// Sent up, it starts below the screen, and its first burst makes up for that.
void Enemy_PropelledCannon::spawn() {
    Enemy_Basic::spawn();
    const float inView = getCollisionPosition().y + sprite->contentSize().height / 2;
    if (heading->way.y > 0 && inView > 0) {
        sprite->shift(0, -inView);
        sprite->run(action::moveBy(path[burst].action.duration(), {0, inView}));
    }
}

void Enemy_PropelledCannon::resetEntity() {
    Enemy_Basic::resetEntity();
    flame->setVisible(true);
}

void Enemy_PropelledCannon::insertStunt(const Leg& leg) {
    const Tuning& pace = tuning.now();
    heading = &headings[std::size_t(leg.stunt)];
    const float burstSeconds = leg.values[0], driftSeconds = leg.values[1];
    path.push_back({leg, action::moveBy(burstSeconds, heading->way * (burstSeconds / pace.burstPace * 100))});
    path.push_back({leg, action::moveBy(driftSeconds, heading->drift(pace) * driftSeconds)});

    undoStretch();
    if (heading->way.x != 0)
        sprite->setScale(1, widthShare); // it lies on its side
    sprite->setRotation(heading->rotation);
    for (std::size_t i = 0; i < guns.size(); i++) {
        guns[i].muzzle = {heading->muzzles[i].x * widthShare, heading->muzzles[i].y};
        guns[i].fan.updateWayDirections(heading->fanAngles[i]);
    }
}

void Enemy_PropelledCannon::updateTrajectory() {
    if (moveIndex == burst && hasLeft())
        die();
    else
        Enemy_Basic::updateTrajectory();
}

// Its tail is beyond the edge that it flies to.
bool Enemy_PropelledCannon::hasLeft() const {
    const Vec2 tail = getCollisionPosition() - heading->way * tailLength;
    return heading->way.y > 0 ? tail.y > 280 : heading->way.x > 0 ? tail.x > 479 : tail.x < 0;
}

void Enemy_PropelledCannon::playLeg(int index) {
    Enemy_Basic::playLeg(index);
    SoundControl& sounds = *SoundControl::getInstance();
    if (index == drifting)
        sounds.stopSound(soundfxtypes::metpropcanon);
    else if (!sounds.soundIsPlaying(soundfxtypes::metpropcanon))
        sounds.playSound(soundfxtypes::metpropcanon);
}

void Enemy_PropelledCannon::die() {
    Enemy_Basic::die();
    SoundControl::getInstance()->stopSound(soundfxtypes::metpropcanon);
}

void Enemy_PropelledCannon::updateSpriteRect(float dt) {
    Enemy_Basic::updateSpriteRect(dt);
    const int step = wholeSteps(legClock, flameSeconds);
    if (moveIndex == drifting)
        flame->setTextureRect(podFlameSmall[step % int(std::size(podFlameSmall))]);
    else
        flame->setTextureRect(podFlameBlast[step < steadyFlame ? step : steadyFlame + (step - steadyFlame) % 2]);
}

void Enemy_PropelledCannon::tickActive(float dt) {
    Enemy_Basic::tickActive(dt);
    if (moveIndex == drifting)
        fire();
}

void Enemy_PropelledCannon::fire() {
    bool fired = false;
    for (Gun& gun : guns)
        if (gun.fan.canFire())
            fired |= gun.fan.fire(position() + gun.muzzle);
    if (fired)
        SoundControl::getInstance()->playSound(soundfxtypes::metpropcanshot);
}

// Until it has risen into view, a ship above it has time to get away.
void Enemy_PropelledCannon::addEnemyCollisionRect() {
    const Size upright = sprite->contentSize();
    const Vec2 place = getCollisionPosition();
    const bool rising = heading->way.y > 0 && place.y < upright.height / 2;
    if (rising && entTarget() && std::abs(entTarget()->getCollisionPosition().x - place.x) < shipClearance)
        return;
    setCollisionSize(heading->way.x == 0 ? upright : Size{upright.height, upright.width});
    Enemy_Basic::addEnemyCollisionRect();
    addTurningBox(*flame, collidableareatypes::enemyShot);
}

void Enemy_PropelledCannon::tick(float dt) {
    Enemy_Basic::tick(dt);
    for (Gun& gun : guns)
        gun.fan.tick(dt);
}

bool Enemy_PropelledCannon::isDone() const {
    return std::ranges::all_of(guns, [](const Gun& gun) { return gun.fan.noShotsOnscreen(); });
}

void Enemy_PropelledCannon::playDeath() {
    flame->setVisible(false);
    sprite->turn(heading->wreckTurn);
    dyingTimer = dyingSeconds;
    drift({0, sinking});
}
