#include "Enemy_FragmentingRock.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_fire_c1.h"

#include <algorithm>

namespace {

using namespace sheets::fire_c1;

constexpr int fullHealth = 2;
constexpr float pace = 0.9f; // seconds for 100 px
constexpr ByDifficulty<float> fragmentPace = {0.8f, 0.8f, 0.6f, 0.6f};
constexpr float fragmentTurn = 72, fragmentStart = 20; // degrees a second, px from the rock's middle

constexpr float gathering = 0.6f; // that part of its rise at full pace, and of its fall until it can be hit
constexpr float trailLength = 2, trailSeconds = 1.5f;
constexpr float pictureSeconds = 0.1f, fadeSeconds = 0.4f;
constexpr float ringSeconds = 1, ringScale = 1.5f;
constexpr std::uint8_t ringOpacity = 200;

}

Enemy_FragmentingRock::Enemy_FragmentingRock(SpriteBatch& batch, int z, int numberOfFragments) : Enemy(batch, z) {
    insertAnimationFrame(lavaRock[0]);
    trail = sprite->addSprite(lavaRockTrail[0], -1);
    trail->setAnchor({0, 0.5f});
    trail->setPosition(lavaRock[0].width / 2, lavaRock[0].height / 2);
    nextZ = fragments.config(batch, lavaRockFragment[0], numberOfFragments, 1, nextZ);
    fragments.insertShotAnimationFrame(lavaRockFragment[1]);
    fragments.setShotSpeed(fragmentPace.now());
    fragments.setShotDieOnHit(false);
    fragments.setSeparationAngle(360 / float(numberOfFragments));
    setFrameTime(pictureSeconds);
    setHealth(fullHealth);
    setReward({10, true, effecttypes::explosion});
    isLockable(false);
    showsHits = false;
}

void Enemy_FragmentingRock::insertLeg(const Leg& leg) {
    fragmentAngle = leg.values[0];
    launchAngle = leg.values[1];
    rise = leg.values[2];
    fall = leg.values[3];
}

void Enemy_FragmentingRock::spawn() {
    Enemy::spawn();
    isValidForImpact(false);
    trail->setVisible(true);
    fly(Stage::rising);
    updateLooks(0);
}

void Enemy_FragmentingRock::fly(Stage next) {
    stage = next;
    const bool up = stage == Stage::rising || stage == Stage::slowing,
               fast = stage == Stage::rising || stage == Stage::turning;
    const float angle = up ? launchAngle : -launchAngle;
    const float length = (up ? rise : fall) * (fast ? gathering : 1 - gathering);
    Action way = action::moveBy(length / 100 * pace, unitVector(angle) * length);
    if (stage == Stage::slowing)
        way = action::easeSineOut(way);
    else if (stage == Stage::turning)
        way = action::easeSineIn(way);
    if (fast) {
        trailClock = 0;
        trail->setRotation(180 - angle);
    }
    isValidForImpact(stage == Stage::falling);
    flight = sprite->run(action::sequence({way, action::call(*this, [this] {
                                               if (stage == Stage::falling)
                                                   burst();
                                               else
                                                   fly(Stage(int(stage) + 1));
                                           })}));
}

void Enemy_FragmentingRock::burst() {
    stage = Stage::burst;
    isValidForImpact(false);
    trail->setVisible(false);
    sprite->setScale(0);
    sprite->setOpacity(ringOpacity);
    sprite->run(action::scaleTo(ringSeconds, ringScale));
    sprite->run(action::fadeOut(ringSeconds));
    fragments.updateWayDirections(fragmentAngle);
    for (int i = 0; i < fragments.numberOfUnits(); i++) {
        StraightShotUnit& fragment = fragments.getShotUnit(i, 0);
        fragment.shotSprite()->setRotation(float(randomBelow(360)));
        fragment.fire(position() + fragment.getNormalizedDirection() * fragmentStart);
    }
    SoundControl::getInstance()->playSound(soundfxtypes::firefragblow);
}

void Enemy_FragmentingRock::tick(float dt) {
    Enemy::tick(dt);
    fragments.tick(dt);
    for (int i = 0; i < fragments.numberOfUnits(); i++)
        fragments.getShotUnit(i, 0).shotSprite()->turn(fragmentTurn * dt);
}

void Enemy_FragmentingRock::tickActive(float dt) {
    updateLooks(dt);
    if (stage == Stage::falling)
        addEnemyCollisionRect();
    else if (stage == Stage::burst && fragments.noShotsOnscreen())
        die();
}

// From a dark speck in the lava to full size and light.
void Enemy_FragmentingRock::updateLooks(float dt) {
    if (stepIsOver(frameClock, dt, frameTime)) {
        ++frameIndex;
        sprite->setTextureRect(stage == Stage::burst ? lavaRockRing[frameIndex % 2] : lavaRock[frameIndex % 3]);
        trail->setTextureRect(lavaRockTrail[frameIndex % 3]);
    }
    if (stage == Stage::burst)
        return;
    trailClock += dt;
    const float share = flight.elapsed() / flight.duration();
    float scale = 1, light = 255, grown = std::min(trailClock / trailSeconds, 1.0f);
    if (stage == Stage::turning) {
        scale = 0.8f + 0.2f * share;
        light = 200 + 55 * share;
    } else if (stage != Stage::falling) {
        const float risen = stage == Stage::rising ? gathering * share : gathering + (1 - gathering) * share;
        scale = 0.2f + 0.6f * risen;
        light = 50 + 150 * risen;
        if (stage == Stage::slowing)
            grown = 1 - share;
    }
    const auto grey = std::uint8_t(light);
    sprite->setScale(scale);
    sprite->setColor({grey, grey, grey});
    trail->setColor({grey, grey, grey});
    trail->setScaleX(trailLength * grown);
}

void Enemy_FragmentingRock::playDeath() {
    dyingTimer = fadeSeconds;
    trail->setVisible(false);
    sprite->stopAllActions();
    sprite->run(action::fadeOut(fadeSeconds));
}
