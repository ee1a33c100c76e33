/*
 * Sends a fixed script of waves over the lake and then drives the stern of the battleship through
 * a cycle of stages. updateSection() lets WaterLake go first and then steps the stages. go()
 * starts one horizontal movement, remembers it in way and sets the stage that waits for it. The
 * engines hang on the hull and the hull on the stern, so moving the stern carries them all, while
 * setBossState() keeps the engines in step with the stage.
 */
#include "WaterC_Beginner_Lake.h"

#include "Enemy_Meiosis.h"
#include "Enemy_MorphJetski.h"
#include "Enemy_WaterHunter.h"
#include "Enemy_WaterShip.h"
#include "SoundControl.h"
#include "WaterMiniboss.h"
#include "sheet_water_a.h"

namespace {

constexpr WaterLake::Course longCourse{15, 40, 126};
constexpr float bossTime = 49;

// clang-format off
enum Name { carrier, jetski1, ship1, ship2, hunter1, hunter2, hunter3, cell1, cell2, cell3, cell4 };
// clang-format on
constexpr int ships = 2, hunters = 3, cells = 4;

constexpr auto& drift = Enemy_Meiosis::drift;
constexpr auto& divide = Enemy_Meiosis::divide;
constexpr auto& entry = Enemy_MorphJetski::entry;

// clang-format off
constexpr Wave waves[] = {
    {10.5f, cell1, 0, {200, 25}, {drift(1, -1), divide(1.5f, -1, 0)}},
    {11.5f, hunter1, 0, {250, 20}, {curve(-5, -60).bulge(-30), pause(3), move(-270, 0).fire()}},
    {12, hunter2, 0, {250, 20}, {curve(-5, -160).bulge(-50), pause(2), move(-270, 0).fire()}},
    {12.5f, hunter3, 0, {250, 20}, {curve(-5, -260).bulge(-70), pause(1), move(-270, 0).fire()}},
    {16.5f, jetski1, 0, {-40, -190}, {entry(250, 429, -50, 4, 0.6f)}},
    {18.5f, carrier, 0, {500, -80}, {move(-520, 0).pace(0.8f, 1)}},
    {20.5f, ship1, 0, {-20, -240}, {move(200, 0), curve(0, 275).bulge(50)}},
    {20.5f, ship2, 0, {500, -240}, {move(-200, 0), curve(0, 275).bulge(-50)}},
    {26.5f, hunter1, 1, {-20, -50}, {move(300, 0).pace(0.75f, 1), move(220, -50).pace(0.75f, 1)}},
    {26.5f, hunter2, 1, {500, -50}, {move(-520, -90).pace(0.75f, 1)}},
    {26.5f, hunter3, 1, {-20, -230}, {move(300, 0).pace(0.75f, 1), move(220, 50).pace(0.75f, 1)}},
    {30.5f, cell1, 1, {240, 20}, {drift(-1, -1), divide(1, 1, 0)}},
    {30.5f, cell3, 0, {240, -300}, {drift(1, 1), divide(1, -1, 0)}},
    {33.5f, jetski1, 1, {520, -190}, {entry(230, 50, -50, 4, 0.6f)}},
    {34.5f, ship1, 1, {500, -90}, {move(-520, 0).pace(0.8f, 1).fire()}},
    {34.5f, ship2, 1, {500, -200}, {move(-520, 0).pace(0.8f, 1).fire()}},
    {40.5f, hunter1, 2, {450, 20}, {move(-200, -320).pace(0.5f)}},
    {40.5f, hunter2, 2, {300, 20}, {move(-200, -320).pace(0.5f)}},
    {42.5f, carrier, 1, {-10, -80}, {move(515, 0)}},
};
// clang-format on

// Its left end at rest, when its engines have pushed it ahead, and out of sight; seconds for 100 px.
constexpr float sternTop = 20, sternScale = 2, inFront = 320, ahead = 450, outOfSight = 617;
// The first glide covers 617 - 320 = 297 px in 2.97 * 4 = 11.88 s. A surge of 130 px takes 2.6 s,
// and the glide back 5.2 s.
constexpr float glidePace = 4, surgePace = 2, leavingPace = 1.6f;

}

WaterC_Beginner_Lake::WaterC_Beginner_Lake() : WaterLake(longCourse) {}

void WaterC_Beginner_Lake::initEnemies() {
    script = waves;
    enlistCarrier(carrier, _typeItem::powerUp);
    enlist<Enemy_MorphJetski>(jetski1, *enemies);
    // Only a count and the first name are passed, so the names of one kind must stand together in
    // Name.
    enlistSeveral<Enemy_WaterShip>(ships, ship1, *enemies);
    enlistSeveral<Enemy_WaterHunter>(hunters, hunter1, *enemies);
    enlistChain<Enemy_Meiosis>(cells, cell1, *enemies);

    const auto battleship = addBatch("water_a.png", 2);
    stern = battleship->addSprite({});
    stern->setScale(sternScale);
    stern->setPosition(outOfSight, sternTop);
    const auto hull = stern->addSprite(sheets::water_a::hullLeftEnd);
    // With the anchor at its top left corner, the hull's left end lies at the stern's position,
    // which is what inFront, ahead and outOfSight measure.
    hull->setAnchor({0, 1});
    engines = &place<WaterMiniboss>(*battleship, *hull);
    engines->setStartTime(bossTime);
    // The same object under two names: boss is the base class's, engines keeps the type that has
    // setBossState() and sink().
    boss = engines;
}

void WaterC_Beginner_Lake::updateSection(float dt) {
    WaterLake::updateSection(dt);
    updateStern();
}

void WaterC_Beginner_Lake::updateStern() {
    // Relies on the order of Stage: it holds only before leaving, so the retreat starts once. The
    // boss may die in the middle of a surge, hence the sound is stopped here too.
    if (bossIsDying() && stage < Stage::leaving) {
        SoundControl::getInstance()->stopSound(soundfxtypes::waterbshipboost);
        go(outOfSight, leavingPace, Stage::leaving);
    }
    switch (stage) {
    case Stage::away:
        if (boss->getState() == entitystates::active) {
            engines->setBossState(WaterMiniboss::State::closed);
            go(inFront, glidePace, Stage::gliding);
        }
        break;
    case Stage::gliding:
        if (way.elapsed() > way.duration() / 2) {
            engines->setBossState(WaterMiniboss::State::flashing);
            // There is no go() here: the glide runs on, and the flashing stage waits for the end
            // of that same movement.
            stage = Stage::flashing;
        }
        break;
    case Stage::flashing:
        if (way.done()) {
            engines->setBossState(WaterMiniboss::State::firing);
            SoundControl::getInstance()->playSound(soundfxtypes::waterbshipboost);
            go(ahead, surgePace, Stage::surging);
        }
        break;
    case Stage::surging:
        if (way.done()) {
            engines->setBossState(WaterMiniboss::State::closed);
            SoundControl::getInstance()->stopSound(soundfxtypes::waterbshipboost);
            go(inFront, glidePace, Stage::gliding);
        }
        break;
    case Stage::leaving:
        if (way.done()) {
            engines->sink();
            stage = Stage::gone;
        }
        break;
    case Stage::gone:
        break;
    }
}

void WaterC_Beginner_Lake::go(float x, float pace, Stage next) {
    const float distance = x - stern->position().x;
    // A movement that is cut short must not go on beside the new one. The distance counts from
    // where the stern is now: a boss lost at 400 leaves 217 px, about 3.5 s at leavingPace.
    stern->stopAllActions();
    way = stern->run(action::moveBy(std::abs(distance) / 100 * pace, {distance, 0}));
    stage = next;
}
