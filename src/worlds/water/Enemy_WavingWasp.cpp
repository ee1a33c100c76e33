#include "Enemy_WavingWasp.h"

#include "ByDifficulty.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_waterenemies.h"

namespace {

using namespace sheets::waterenemies;

// Its health, the pace at which it crosses (seconds for 100 px) and the seconds between two shots.
struct Tuning {
    int health;
    float pace, shotInterval;
};
constexpr ByDifficulty<Tuning> tuning = {{4, 1.4f, 0.8f}, {3, 1.4f, 1}, {4, 1.2f, 0.8f}, {5, 1.2f, 0.8f}};
constexpr float crossedWay = 520;
constexpr float sinkingPace = 0.7f, risingPace = 0.63f;
constexpr float lowerHalf = -180; // from there it rises first
constexpr Size body{36, 56.7f};

constexpr int shotsAtOnce = 3;
constexpr float shotPace = 0.3f;
constexpr Vec2 shotWay{0.9f, -1}, gun{11.5f, -38}; // x counts ahead

constexpr float frameSeconds = 0.15f, wingSeconds = 0.05f;
constexpr Vec2 wingRoot{4, 42.5f}; // from the back's middle, and up
struct WingBeat {
    int picture;
    Vec2 anchor; // of one that flies to the left
};
constexpr WingBeat wingBeats[] = {{0, {0, 0}}, {1, {0.5f, 0.5f}}, {2, {1, 1}}, {1, {0.5f, 0.5f}}};

constexpr float dyingSeconds = 0.6f, fallenWay = 85.7f, fallenTurn = 30;

}

Enemy_WavingWasp::Enemy_WavingWasp(SpriteBatch& batch, int z) : Enemy_SimpleShot(batch, z) {
    undoStretch();
    for (const int picture : {0, 1, 2, 1})
        insertAnimationFrame(wasp[picture]);
    setFrameTime(frameSeconds);
    setBodySize(body);
    wing = sprite->addSprite(waspWing[0]);
    initShots(waspShot[0], shotsAtOnce, shotPace, tuning.now().shotInterval);
    shots.insertShotAnimationFrame(waspShot[1]);
    shots.setShotFrameTime(0.1f);
    shots.setShotDieOnHit(false);
    setHealth(tuning.now().health);
    setReward({10, true, effecttypes::explosion});
}

void Enemy_WavingWasp::resetEntity() {
    Enemy_SimpleShot::resetEntity();
    sprite->setRotation(0);
    wing->stopAllActions();
    wing->setOpacity(255);
}

void Enemy_WavingWasp::insertStunt(const Leg& leg) {
    const float way = sprite->flipX() ? crossedWay : -crossedWay;
    path.push_back({leg, action::moveBy(crossedWay / 100 * tuning.now().pace, {way, 0})});
}

void Enemy_WavingWasp::playLeg(int index) {
    Enemy_SimpleShot::playLeg(index);
    const float height = path[std::size_t(index)].leg.values[0];
    const Action rise = action::easeSineInOut(action::moveBy(height / 100 * risingPace, {0, height}));
    const Action sink = action::easeSineInOut(action::moveBy(height / 100 * sinkingPace, {0, -height}));
    const bool risesFirst = position().y < lowerHalf;
    sprite->shift(0, risesFirst ? -height / 2 : height / 2);
    waving = sprite->run(
        action::repeatForever(risesFirst ? action::sequence({rise, sink}) : action::sequence({sink, rise})));

    const float middle = sprite->contentSize().width / 2;
    wing->setPosition(middle + (sprite->flipX() ? -wingRoot.x : wingRoot.x), wingRoot.y);
    wing->setFlipX(sprite->flipX());
}

bool Enemy_WavingWasp::fire(Vec2 from) {
    StraightShotUnit* shot = shots.freeUnit();
    if (!shot)
        return false;
    const float ahead = sprite->flipX() ? 1 : -1;
    shot->shotSprite()->setFlipX(sprite->flipX());
    shot->setNormalizedDirection({ahead * shotWay.x, shotWay.y});
    shot->fire(from + Vec2{ahead * gun.x, gun.y});
    SoundControl::getInstance()->playSound(soundfxtypes::waterwaspshot);
    return true;
}

// The wing beats so fast that it is seen only every other time.
void Enemy_WavingWasp::updateSpriteRect(float dt) {
    Enemy_SimpleShot::updateSpriteRect(dt);
    if (!stepIsOver(wingClock, dt, wingSeconds))
        return;
    wingStep = (wingStep + 1) % (2 * int(std::size(wingBeats)));
    wing->setVisible(wingStep % 2 == 0);
    const WingBeat& beat = wingBeats[wingStep / 2];
    wing->setTextureRect(waspWing[beat.picture]);
    wing->setAnchor({sprite->flipX() ? 1 - beat.anchor.x : beat.anchor.x, beat.anchor.y});
}

// It drops out of its course and turns over.
void Enemy_WavingWasp::playDeath() {
    dyingTimer = dyingSeconds;
    waving.stop();
    sprite->run(action::moveBy(dyingSeconds, {0, -fallenWay}));
    sprite->run(action::rotateBy(dyingSeconds, fallenTurn));
    for (Sprite* part : {sprite.get(), wing.get()})
        part->run(action::fadeOut(dyingSeconds));
}
