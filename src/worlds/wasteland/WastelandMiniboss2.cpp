#include "WastelandMiniboss2.h"

#include "ByDifficulty.h"
#include "PlayerShip.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "sheet_wastelandenemies.h"

#include <algorithm>
#include <limits>

namespace {

using namespace sheets::wastelandenemies;
using Motion = WastelandMiniboss2_Antenna::Motion;

struct Tuning {
    int health;
    float pace;           // seconds for 100 px
    float chargeInterval; // seconds
    int mostRushes;
};
constexpr ByDifficulty<Tuning> tuning = {{60, 1.5f, 1.5f, 1}, {70, 1, 1.5f, 2}, {90, 1, 1, 3}, {110, 1, 1, 4}};
constexpr int chargesBeforeRush = 8;

// What hangs on its middle, the farther things first.
struct ArmPlace {
    int z;
    Vec2 shoulder;
    float scale;
};
constexpr ArmPlace armPlaces[] = {{0, {-30, -20}, 0.8f}, {1, {0, -20}, 0.8f}, {2, {30, -20}, 0.8f},
                                  {8, {-50, -10}, 1},    {9, {-5, -10}, 1},   {10, {40, -10}, 1}};
constexpr Vec2 wingPlace{32, 12}, eyePlace{-68, -32};
constexpr float wingBeat = 18;
constexpr float bodyShare = 0.9f; // of the shell's height that can be touched

// It comes out of the ground, screeches, and takes its place just below the upper edge.
constexpr float leap = 220, leapSeconds = 0.4f, screechSeconds = 1, settledY = -40, settleSeconds = 0.7f;

enum Course { bobUp, bobDown, rushUp, rushDown };
constexpr Leg courses[] = {curve(0, 150).bulge(-30), curve(0, -150).bulge(-30), curve(0, 150).bulge(-350).pace(0.2f),
                           curve(0, -150).bulge(-350).pace(0.2f)};

constexpr float spinSeconds = 2, spin = 1175, untilReadyToBlow = 1.75f, blowSeconds = 1.5f;

// Where its spin ends, and when it is gone: the beginners' one leaves the screen, the others wait for the blow.
struct Death {
    float endX, seconds;
};
constexpr Death waiting{420, std::numeric_limits<float>::infinity()};
constexpr ByDifficulty<Death> deaths = {{580, spinSeconds}, waiting, waiting, waiting};
constexpr Size burning{130, 130};

constexpr float puffSeconds = 0.5f;

}

WastelandMiniboss2::WastelandMiniboss2(SpriteBatch& batch, int z)
    : Enemy_Basic(batch, z),
      body(sprite->addSprite({})),
      shell(body->addSprite(crawlerBossShell, 4)),
      wing(body->addSprite(crawlerBossWing, 5)),
      eye(body->addSprite(crawlerBossEye[0], 6)) {
    undoStretch();
    wing->setPosition(wingPlace);
    eye->setPosition(eyePlace);
    for (const ArmPlace& place : armPlaces) {
        arms.push_back(
            std::make_unique<WastelandMiniboss2_Arm>(*body, place.z, place.shoulder, place.scale, batch, nextZ));
        nextZ = arms.back()->getNextZ();
    }
    antennas.push_back(std::make_unique<WastelandMiniboss2_Antenna>(*body, 3, Vec2{-70, 15}, 0.8f, 1));
    antennas.push_back(std::make_unique<WastelandMiniboss2_Antenna>(*body, 7, Vec2{-80, 5}, 1.0f, -1));

    // A row of puffs rises from the ground, and a fan of them flies out of it.
    for (int i = 0; i < 5; i++) {
        const float angle = 180 - 18 * float(2 * i + 1), row = 40 * float(i - 2);
        dust.push_back({nullptr, {row, 80}, {0, 10}});
        dust.push_back({nullptr, {row, 110}, unitVector(angle) * 50});
    }
    for (std::size_t i = 0; i < dust.size(); i++) {
        dust[i].sprite = batch.addSprite(dustPuff[i / 2 % 2], nextZ++);
        dust[i].sprite->setFlipX(i / 2 % 3 == 0);
        dust[i].sprite->setFlipY(i / 2 % 4 == 0);
        dust[i].sprite->setVisible(false);
    }

    setBodySize({crawlerBossShell.width, crawlerBossShell.height * bodyShare});
    setHealth(tuning.now().health);
    setSpeed(tuning.now().pace);
    setReward({500, true, {}});
    for (const Leg& course : courses)
        insertLeg(course);
}

void WastelandMiniboss2::spawn() {
    Enemy::spawn();
    for (const auto& arm : arms)
        arm->startSwinging();
    moveAntennas(Motion::worm);
    for (const Puff& puff : dust) {
        puff.sprite->setPosition(position() + puff.place);
        puff.sprite->setVisible(true);
        puff.sprite->run(action::sequence(
            {action::together({action::moveBy(puffSeconds, puff.way), action::fadeOut(puffSeconds)}), action::hide()}));
    }
    SoundControl::getInstance()->playSound(soundfxtypes::wastemini2appear);
    // Nobody can dodge its leap, nor get away from above it when it rises.
    PlayerShip::getInstance()->keepSafe(leapSeconds + screechSeconds + settleSeconds);
    enter();
}

void WastelandMiniboss2::enter() {
    sprite->run(
        action::sequence({action::moveBy(leapSeconds, {0, leap}),
                          action::call(*this, [this] { begin(Stage::screeching); }), action::delay(screechSeconds),
                          action::moveTo(settleSeconds, {position().x, settledY}), action::call(*this, [this] {
                              begin(Stage::attacking);
                              playLeg(bobDown);
                          })}));
}

void WastelandMiniboss2::begin(Stage next) {
    stage = next;
    charges = rushes = 0;
    auto& sound = *SoundControl::getInstance();
    if (next == Stage::screeching)
        sound.playSound(soundfxtypes::wastemini2screech);
    else if (next == Stage::rushing)
        sound.playSound(soundfxtypes::wastemini2ant, false, true);
    else
        sound.stopSound(soundfxtypes::wastemini2ant);
}

// Up and down by turns. It rushes when all its charges are spent, and stops when it has had enough of that.
void WastelandMiniboss2::updateTrajectory() {
    const bool wasUp = moveIndex == bobUp || moveIndex == rushUp;
    if (stage == Stage::attacking && charges == chargesBeforeRush
        && std::ranges::all_of(arms, [](auto& arm) { return arm->isInactive(); }))
        begin(Stage::rushing);
    else if (stage == Stage::rushing && (++rushes >= tuning.now().mostRushes || randomBelow(2) == 1))
        begin(Stage::attacking);
    sprite->stopAllActions();
    if (stage == Stage::rushing)
        playLeg(wasUp ? rushDown : rushUp);
    else
        playLeg(wasUp ? bobDown : bobUp);
}

void WastelandMiniboss2::moveAntennas(Motion motion) {
    for (const auto& antenna : antennas)
        antenna->move(motion);
}

void WastelandMiniboss2::updateCharges(float dt) {
    chargeClock += dt;
    if (chargeClock <= tuning.now().chargeInterval)
        return;
    chargeClock = 0;
    if (charges == chargesBeforeRush)
        return moveAntennas(Motion::drum);
    moveAntennas(Motion::worm);
    ++charges;
    std::vector<WastelandMiniboss2_Arm*> ready;
    for (const auto& arm : arms)
        if (arm->canShoot())
            ready.push_back(arm.get());
    if (!ready.empty())
        ready[randomBelow(std::uint32_t(ready.size()))]->startCharge();
}

void WastelandMiniboss2::tick(float dt) {
    Enemy_Basic::tick(dt);
    for (const auto& arm : arms)
        arm->tick(dt);
    if (getState() == entitystates::dying && !blown)
        blowUp(dt, burning);
}

void WastelandMiniboss2::tickActive(float dt) {
    if (stage == Stage::attacking)
        updateCharges(dt);
    Enemy_Basic::tickActive(dt);
}

void WastelandMiniboss2::updateSpriteRect(float dt) {
    // The wings are only seen at both ends of their beat.
    wingStep = (wingStep + 1) % 4;
    const bool up = wingStep > 1;
    wing->setVisible(wingStep % 2 == 1);
    wing->setPosition(wingPlace + Vec2{0, up ? wingBeat : 0});
    wing->setFlipY(up);

    if (stepIsOver(frameClock, dt, frameTime))
        frameIndex = 1 - frameIndex;
    const int narrowed = stage == Stage::rushing ? frameIndex : stage == Stage::screeching ? 1 : 0;
    eye->setTextureRect(crawlerBossEye[narrowed]);
}

void WastelandMiniboss2::addEnemyCollisionRect() {
    Enemy_Basic::addEnemyCollisionRect();
    for (const auto& antenna : antennas)
        antenna->addImpactAreas(*this);
    for (const auto& arm : arms)
        arm->addImpactAreas(*this);
}

hitstyle WastelandMiniboss2::isHit(int power) {
    return stage < Stage::attacking ? hitstyle::ineffective : Enemy_Basic::isHit(power);
}

void WastelandMiniboss2::setColor(Color color) {
    colorWithParts(*sprite, color);
}

void WastelandMiniboss2::die() {
    SoundControl::getInstance()->stopSound(soundfxtypes::wastemini2ant);
    Enemy_Basic::die();
}

void WastelandMiniboss2::playDeath() {
    dyingTimer = deaths.now().seconds;
    isLockable(false);
    setColor(redHot);
    for (const auto& arm : arms)
        arm->stopCharge();
    moveAntennas(Motion::drum);
    sprite->stopAllActions();
    sprite->run(action::moveTo(spinSeconds, {deaths.now().endX, -170}));
    deathSpin = body->run(action::rotateTo(spinSeconds, spin));
    SoundControl::getInstance()->playSound(soundfxtypes::wastemini2screech);
}

bool WastelandMiniboss2::isReadyToBlow() const {
    return deathSpin.elapsed() > untilReadyToBlow;
}

void WastelandMiniboss2::blow() {
    blown = true;
    dyingTimer = blowSeconds;
    sprite->stopAllActions();
    body->stopAllActions();
    for (const auto& arm : arms)
        arm->dismember(blowSeconds);
    for (const auto& antenna : antennas)
        antenna->dismember(blowSeconds);
    const Vec2 way = unitVector(90 - body->rotation()) * 400;
    for (const auto& part : {shell, wing, eye})
        part->run(action::together(
            {action::moveBy(blowSeconds, way), action::scaleTo(blowSeconds, 2), action::fadeOut(blowSeconds)}));
    SoundControl::getInstance()->playSound(soundfxtypes::wastemini2blow);
}

bool WastelandMiniboss2::isDone() const {
    return std::ranges::all_of(arms, [](auto& arm) { return arm->noShotsOnscreen(); });
}
