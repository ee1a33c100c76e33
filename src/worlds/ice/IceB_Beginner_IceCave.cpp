/*
 * Plays a stretch of cave from a table of timed waves, whose names stand for the enemies enlisted
 * in initEnemies(). In each frame updateSection() first settles the phase, then lets IceCave
 * update, then lays the walls. Ceiling and floor hold still while the cave arrives, scroll while
 * the waves pass, and are cut to the screen when the way out comes. The walls take their width
 * from the phase, so the order of these steps counts.
 */
#include "IceB_Beginner_IceCave.h"

#include "Enemy_IceScrew.h"
#include "Enemy_IceShip.h"
#include "Enemy_IceSpike.h"
#include "Enemy_Seahorse.h"
#include "sheet_ice_c2.h"

namespace {

using namespace sheets::ice_c2;

// The waves call the enemies by these names. Names of one kind must stay next to each other, since
// enlistSeveral gets the first of them and a count: 2 from spike1 on stands for spike1 and spike2.
enum Name { carrier, spike1, spike2, ship1, ship2, screw1, screw2, seahorse };

constexpr auto& lane = Enemy_IceSpike::lane;
constexpr auto& reach = Enemy_Seahorse::reach;
constexpr auto& attack = Enemy_Seahorse::attack;

// clang-format off
constexpr Wave waves[] = {
    {2.5f, screw1, 0, {500, -130}, {move(-520, 0)}},
    {2.5f, screw2, 0, {500, -230}, {move(-520, 0)}},
    {4, ship1, 0, {500, -180}, {move(-525, 0).pace(0.6f, 1)}},
    {4.4f, ship2, 0, {500, -180}, {move(-525, 0).pace(0.6f, 1)}},
    {5.5f, screw1, 1, {500, -130}, {move(-520, 0).fire()}},
    {5.5f, screw2, 1, {500, -230}, {move(-520, 0).fire()}},
    {6.5f, ship1, 1, {500, -180}, {move(-325, 0).pace(1, 0.8f), move(-200, -50).pace(1, 0.8f)}},
    {7.3f, ship2, 1, {500, -180}, {move(-325, 0).pace(1, 0.8f), move(-200, 50).pace(1, 0.8f)}},
    {11, spike1, 0, {}, {lane(1, 3)}},
    {15, spike2, 0, {}, {lane(3, 3)}},
    {18.5f, spike1, 1, {}, {lane(3, 2.5f)}},
    {21, spike2, 1, {}, {lane(1, 2.5f)}},
    {25, carrier, 0, {500, -180}, {move(-520, 0)}},
    {25, spike1, 2, {}, {lane(4, 2.5f)}},
    {25, spike2, 2, {}, {lane(2, 2.5f)}},
    {28, seahorse, 0, {540, -150}, {reach(150), move(-200, 0).pace(1.5f, 1), attack, move(-350, 0)}},
    {32, spike1, 3, {}, {lane(4, 2.5f)}},
    {35, spike2, 3, {}, {lane(4, 2.5f)}},
    {37, ship1, 2, {500, -140}, {move(-525, 0).pace(0.6f, 1)}},
    {37.8f, ship2, 2, {500, -140}, {move(-525, 0).pace(0.6f, 1).fire()}},
    {40, screw1, 2, {500, -230}, {move(-520, 0).fire()}},
    {41, screw2, 2, {500, -180}, {move(-520, 0).fire()}},
};
// clang-format on

constexpr float slideInSeconds = 2, caveSeconds = 43, leaveSeconds = 1.5f, screenWidth = 480;
// 480 px in 0.6 s make 800 px a second. Both strips take this value, so ceiling and floor keep
// pace with each other.
constexpr float stripSeconds = 0.6f; // for a screen's width
constexpr float floorTop = -220, wayOut = 655;

}

IceB_Beginner_IceCave::IceB_Beginner_IceCave() : IceCave(slideInSeconds) {
    addBackground({.wall = -30, .hanging = -20, .standing = -160}, 0);
    ceiling = ScrollingStripe::add(*scenery, baseCeiling, {0, 0}, stripSeconds, 1);
    floor = ScrollingStripe::add(*scenery, baseFloor, {0, floorTop}, stripSeconds, 1);
    // Held still until the cave has arrived, when updateSection() sets both going together with
    // the background.
    ceiling->setScrolling(false);
    floor->setScrolling(false);
    temperature = -0.1f;
}

void IceB_Beginner_IceCave::initEnemies() {
    script = waves;
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_IceSpike>(2, spike1, *enemies);
    enlistSeveral<Enemy_IceShip>(2, ship1, *enemies);
    enlistSeveral<Enemy_IceScrew>(2, screw1, *enemies);
    enlist<Enemy_Seahorse>(seahorse, *enemies);
}

void IceB_Beginner_IceCave::updateSection(float dt) {
    switch (phase) {
    case entering:
        if (hasArrived()) {
            scrollBackground();
            ceiling->setScrolling(true);
            floor->setScrolling(true);
            phase = passing;
        }
        break;
    case passing:
        if (phaseTime > caveSeconds) {
            for (const auto& strip : {ceiling, floor})
                strip->cutToScreen();
            leave({baseEntranceLeftHalf, {1.25f, 2}, true}, wayOut, leaveSeconds);
            phase = leaving;
        }
        break;
    }
    IceCave::updateSection(dt);
    // In the frame that cuts the strips, phase is leaving already, so the walls shrink to 480 px
    // along with them.
    addWalls(*ceiling, phase == leaving ? screenWidth : ceiling->getSize().width);
}
