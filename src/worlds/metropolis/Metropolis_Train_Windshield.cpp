/*
 * Runs the windshield through three phases. While it is guarded, hits have no effect; expose()
 * lifts the guard and starts a countdown, which tick() takes down until hideTime() stops it;
 * burst() ends it as a target and sends the shards off. Hits pass through isHit() to the glass,
 * whose state decides which crack is shown, and the owner reads the outcome from isDone() and
 * isBroken().
 */
#include "Metropolis_Train_Windshield.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "UI.h"
#include "sheet_metropolis_train.h"

#include <algorithm>

namespace {

using namespace sheets::metropolis_train;

// BEGINNER never comes inside.
constexpr ByDifficulty<int> strength = {1, 40, 50, 50};
constexpr ByDifficulty<float> secondsToCrack = {1, 5, 5, 4};

constexpr Rect glassArea{2444.4f, 0, 205.4f, 276}; // of the cars
constexpr Vec2 crackPlace{93, 0};                  // in the front car

constexpr Rect meterPlace{115, -210, 250, 20};
constexpr float meterBorder = 3;
constexpr int shardsZ = 90, meterZ = 100; // in front of the creatures
constexpr Color warningColor{0, 255, 0};
constexpr float warningY = 240;

constexpr int numberOfShards = 15;
constexpr float shardSeconds = 3, shardSpread = 30;
constexpr Vec2 firstShard{0, 67};
constexpr float shardStep = 14, shardTurn = 45, shardWay = 200, shardRise = 100;
constexpr float cloudWay = -240;

// So that a picture fills that place.
void fit(Sprite& sprite, Rect place) {
    // Width and height are scaled apart, so the picture may be distorted. The place is met only if
    // the sprite's anchor is its lower left corner, which the constructor sees to.
    const Size picture = sprite.contentSize();
    sprite.setPosition(place.origin());
    sprite.setScale(place.width / picture.width, place.height / picture.height);
}

}

Metropolis_Train_Windshield::Metropolis_Train_Windshield(SpriteBatch& batch, Sprite& frontCar)
    : glass(strength.now()),
      shards(batch.addSprite({}, shardsZ)),
      secondsLeft(secondsToCrack.now()) {
    // A child of the front car, so the crack moves along with it, while the meter belongs to the
    // batch.
    crack = frontCar.addSprite(windshieldCrack[0]);
    meter = batch.addSprite(timeMeterFrame, meterZ);
    meterFill = batch.addSprite(timeMeterFill, meterZ + 1);
    for (const auto& part : {crack, meter, meterFill}) {
        part->setAnchor({0, 0});
        part->setVisible(false);
    }
    crack->setPosition(crackPlace);
    fit(*meter, meterPlace);
    for (int i = 0; i < numberOfShards; i++) {
        // The shards start in a column from 67 up to 263 in steps of 14, each shifted sideways by
        // 0 to 29.
        const Vec2 place{float(randomBelow(std::uint32_t(shardSpread))), firstShard.y + shardStep * float(i)};
        const Vec2 way{shardWay, shardRise * unitVector(4 * float(i)).y};
        shards.add(place, shardTurn * float(i), i % 2 ? glassShardB : glassShardA, i % 4,
                   action::together({action::moveBy(shardSeconds, way), action::fadeOut(shardSeconds)}));
    }
    isValidForImpact(true);
}

void Metropolis_Train_Windshield::expose() {
    guarded = false;
    timeRuns = true;
    UI::getInstance()->write("END OF TUNNEL APPROACHING!", warningY, warningColor);
    BreakableGlass::tellToShoot();
    meter->setVisible(true);
    meterFill->setVisible(true);
    showTimeLeft();
}

void Metropolis_Train_Windshield::hideTime() {
    timeRuns = false;
    UI::getInstance()->hideText();
    meter->setVisible(false);
    meterFill->setVisible(false);
}

void Metropolis_Train_Windshield::showTimeLeft() {
    // The time may have run below zero, which would turn the bar's width negative. With 2 of 5
    // seconds left the share is 0.4, and the fill is 97.6 of its 244 wide.
    const float share = std::max(secondsLeft, 0.0f) / secondsToCrack.now();
    fit(*meterFill, {meterPlace.x + meterBorder, meterPlace.y + meterBorder,
                     (meterPlace.width - 2 * meterBorder) * share, meterPlace.height - 2 * meterBorder});
}

void Metropolis_Train_Windshield::burst(Vec2 place, float scale) {
    // From here on addGlassArea() adds nothing, so the ship can pass through the hole.
    isValidForImpact(false);
    shards.getHolder().setPosition(place);
    // The whole cloud drifts left by 240 while the shards' own ways lead right.
    shards.getHolder().run(action::easeSineOut(action::moveBy(shardSeconds, {cloudWay, 0})));
    shards.burst(scale);
}

void Metropolis_Train_Windshield::addGlassArea(const Node& cars) {
    if (isValidForImpact())
        addImpactBox(cars, glassArea, glass.getAreaType());
}

// A hit shows for one tick.
void Metropolis_Train_Windshield::tick(float dt) {
    // Hides again what isHit() showed if the glass is still intact. A cracked glass keeps its
    // crack, and a broken one loses it.
    crack->setVisible(glass.getState() == BreakableGlass::State::cracked);
    shards.tick(dt);
    if (timeRuns) {
        secondsLeft -= dt;
        showTimeLeft();
    }
}

hitstyle Metropolis_Train_Windshield::isHit(int power) {
    if (guarded)
        return hitstyle::nothing;
    const hitstyle style = glass.isHit(power);
    // Asked after the hit, because this very hit may have cracked the glass. Intact glass shows
    // the first picture just as a sign that it was struck.
    crack->setTextureRect(windshieldCrack[glass.getState() == BreakableGlass::State::intact ? 0 : 1]);
    crack->setVisible(true);
    return style;
}
