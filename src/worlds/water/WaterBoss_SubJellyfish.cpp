/*
 * Moves two jellyfish around a ring of eight waypoints, half a ring apart, and switches their
 * charge on and off. split() sends them from the middle to their first waypoints; once both have
 * arrived, tick() makes them touchable and starts swimOn(), which then calls itself through the
 * leader's swim at the end of each leg. Meanwhile updateCharge() goes through the charges by a
 * clock of its own, independent of the legs. reunite() leads them back to the middle, and their
 * arrival there hides them.
 */
#include "WaterBoss_SubJellyfish.h"

#include "ByDifficulty.h"
#include "Random.h"
#include "SoundControl.h"
#include "Steps.h"
#include "WaterBoss.h"
#include "sheet_waterenemies.h"

namespace {

using namespace sheets::waterenemies;

constexpr WaterBoss_Jellyfish::Colors red{{250, 50, 50}, {125, 25, 25}}, pale{{170, 175, 195}, {85, 85, 95}};
constexpr float size = 0.8f;

constexpr Vec2 middle{240, -84};
constexpr Vec2 circuit[] = {{240, -35},  {50, -35},   {50, -140},  {50, -245},
                            {240, -245}, {430, -245}, {430, -140}, {430, -35}};
constexpr int waypoints = std::size(circuit), firstWaypoint = 2;
constexpr int legsBeforeTurn = 6; // at least
constexpr std::uint32_t turnChance = 4;

constexpr ByDifficulty<float> pace = {1, 1, 0.8f, 0.8f}; // seconds for 100 px
constexpr float levelShares[] = {0.25f, 0.1f};           // of its life that are left
constexpr float quickening = 0.2f, chargeQuickening = 0.1f;

constexpr float chargeTimes[] = {3, 1, 1.5f}; // by Charge
constexpr float lightningSeconds = 0.06f, flickerSeconds = 0.05f;

// Half a ring further, wrapping around: waypoint 6 gives (6 + 4) % 8 = 2.
int opposite(int waypoint) {
    return (waypoint + waypoints / 2) % waypoints;
}

}

WaterBoss_SubJellyfish::WaterBoss_SubJellyfish(WaterBoss& boss, Sprite& layer)
    : boss(boss),
      pair{{{boss, layer.addSprite({}), red}, {boss, layer.addSprite({}), pale}}} {
    for (auto& each : pair) {
        each.setSize(size);
        each.setVisible(false);
    }
    for (auto& each : lightning) {
        each = layer.addSprite(jellyLink[0]);
        // Anchored at the middle of its left edge, so that link() can place it on one jellyfish
        // and stretch it to the other.
        each->setAnchor({0, 0.5f});
        each->setVisible(false);
    }
}

int WaterBoss_SubJellyfish::level() const {
    int passed = 0;
    for (const float share : levelShares)
        passed += boss.lifeShare() <= share;
    return passed;
}

void WaterBoss_SubJellyfish::split() {
    act = Act::parting;
    waypoint = firstWaypoint;
    direction = randomBelow(2) == 0 ? 1 : -1;
    legs = 0;
    for (std::size_t i = 0; i < pair.size(); i++) {
        pair[i].setPosition(middle);
        pair[i].behave(WaterBoss_Jellyfish::Mood::attacking, WaterBoss_Jellyfish::Animation::writhe);
        ways[i] = pair[i].swimTo(circuit[i == 0 ? waypoint : opposite(waypoint)], pace.now());
    }
    SoundControl::getInstance()->playSound(soundfxtypes::waterbosssplit);
}

void WaterBoss_SubJellyfish::reunite() {
    act = Act::reuniting;
    // They may be called back in the middle of a linked phase, so lightning and its sound have to
    // end here.
    unlink();
    for (std::size_t i = 0; i < pair.size(); i++) {
        pair[i].behave(WaterBoss_Jellyfish::Mood::suffering, WaterBoss_Jellyfish::Animation::writhe);
        pair[i].setElectric(false);
        pair[i].setTouchable(false);
        ways[i] = pair[i].swimTo(middle, pace.now());
    }
    SoundControl::getInstance()->playSound(soundfxtypes::waterbossunsplit);
}

void WaterBoss_SubJellyfish::tick(float dt) {
    if (act == Act::hidden)
        return;
    clock += dt;
    const bool haveArrived = ways[0].done() && ways[1].done();
    if (act == Act::parting && haveArrived) {
        act = Act::circling;
        // Both at zero, the first updateCharge() with time passed moves on to the next charge at
        // once.
        chargeClock = chargeSeconds = 0;
        for (auto& each : pair)
            each.setTouchable(true);
        swimOn();
    } else if (act == Act::reuniting && haveArrived) {
        act = Act::hidden;
    }
    if (act == Act::circling)
        updateCharge(dt);
    for (std::size_t i = 0; i < pair.size(); i++) {
        // As long as they are one, they are seen in turn.
        pair[i].setVisible(act == Act::circling
                           || (act != Act::hidden && wholeSteps(clock, flickerSeconds) % 2 == int(i)));
        pair[i].updateBody(dt);
    }
}

// Both begin each leg together, so that they stay opposite each other.
void WaterBoss_SubJellyfish::swimOn() {
    // Only the leader's arrival counts, so the other one is put exactly on its waypoint before the
    // next leg; small differences can't add up.
    pair[1].setPosition(circuit[opposite(waypoint)]);
    // From the seventh leg on, each has a chance of one in four to reverse the direction.
    if (++legs > legsBeforeTurn && randomBelow(turnChance) == 0) {
        legs = 0;
        direction = -direction;
    }
    // Adding waypoints keeps the sum from getting negative: from 0 backwards it is (0 - 1 + 8) % 8
    // = 7.
    waypoint = (waypoint + direction + waypoints) % waypoints;
    // At level 2 a leg takes 1 - 0.2 * 2 = 0.6 of its normal time.
    const float now = pace.now() * (1 - quickening * float(level()));
    pair[1].swimTo(circuit[opposite(waypoint)], now);
    pair[0].swimTo(circuit[waypoint], now, action::call(pair[0], [this] { swimOn(); }));
}

void WaterBoss_SubJellyfish::updateCharge(float dt) {
    chargeClock += dt;
    if (chargeClock > chargeSeconds) {
        // Resting, electric, linked and back to resting, which relies on the order of Charge. At
        // level 2 the rest lasts 3 * 0.8 = 2.4 seconds.
        charge = charge == Charge::linked ? Charge::resting : Charge(int(charge) + 1);
        chargeClock = 0;
        chargeSeconds = chargeTimes[int(charge)] * (1 - chargeQuickening * float(level()));
        // This also makes them invulnerable except while resting.
        for (auto& each : pair)
            each.setElectric(charge != Charge::resting);
        if (charge == Charge::linked)
            SoundControl::getInstance()->playSound(soundfxtypes::waterbosslight, false, true);
        else
            unlink();
    }
    if (charge == Charge::linked)
        link();
}

void WaterBoss_SubJellyfish::link() {
    const int picture = wholeSteps(chargeClock, lightningSeconds) % int(std::size(jellyLink));
    // Each jellyfish has a lightning sprite that reaches to the other, so two lie on the same line
    // in opposite directions.
    for (std::size_t i = 0; i < pair.size(); i++) {
        const Vec2 way = pair[1 - i].position() - pair[i].position();
        lightning[i]->setPosition(pair[i].position());
        lightning[i]->setRotation(-angleOf(way));
        lightning[i]->setScaleX(way.length() / jellyLink[0].width);
        lightning[i]->setTextureRect(jellyLink[picture]);
        lightning[i]->setVisible(true);
    }
    // Both sprites cover the same line, so one box is enough.
    pair[0].addTurningBox(*lightning[0], collidableareatypes::enemyShot);
}

void WaterBoss_SubJellyfish::unlink() {
    for (const auto& each : lightning)
        each->setVisible(false);
    SoundControl::getInstance()->stopSound(soundfxtypes::waterbosslight);
}
