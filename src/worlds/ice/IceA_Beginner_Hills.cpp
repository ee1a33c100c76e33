/*
 * Fills the hills with three kinds of enemies and a carrier from one timed table, and leaves once
 * the wall has stood long enough. IceHills runs the earlier phases; updateSection here adds a
 * single step after atTheWall.
 */
#include "IceA_Beginner_Hills.h"

#include "Enemy_IceScrew.h"
#include "Enemy_IceShip.h"
#include "Enemy_IceSword.h"

namespace {

constexpr float enterSeconds = 2.5f, hillsSeconds = 20, riseSeconds = 1.5f, wallSeconds = 18;

// enlistSeveral gets the first name of a kind and a count, so the names of a kind must stay
// together and agree with the counts in initEnemies. The same enemy returns in several rows,
// numbered from 0 in the third column: ship1 flies waves 0, 1 and 2 at 2.5, 8 and 21 s.
enum Name { carrier, ship1, ship2, ship3, screw1, screw2, screw3, sword1, sword2 };

// clang-format off
constexpr Wave waves[] = {
    {2.5f, ship1, 0, {300, -330}, {move(-100, 350).pace(1, 0.9f)}},
    {3.1f, ship2, 0, {380, -330}, {move(-100, 350).pace(1, 0.9f)}},
    {3.7f, ship3, 0, {460, -330}, {move(-100, 350).pace(1, 0.9f)}},
    {8, ship1, 1, {500, -70}, {move(-525, 20)}},
    {8.6f, ship2, 1, {500, -150}, {move(-525, 20)}},
    {9.2f, ship3, 1, {500, -230}, {move(-525, 20)}},
    {11.5f, carrier, 0, {500, -160}, {move(-520, 0)}},
    {14, screw1, 0, {500, -60}, {move(-520, 0).fire()}},
    {14.5f, screw2, 0, {500, -140}, {move(-520, 0)}},
    {14, screw3, 0, {500, -220}, {move(-520, 0).fire()}},
    {19, screw1, 1, {500, -60}, {move(-520, 0)}},
    {19.5f, screw2, 1, {500, -140}, {move(-520, 0).fire()}},
    {19, screw3, 1, {500, -220}, {move(-520, 0)}},
    {21, ship1, 2, {275, -330}, {move(-100, 350).pace(1, 1.5f).fire()}},
    {23.5f, sword1, 0, {350, 70}, {curve(1, -450).bulge(-100).clockwise(1)}},
    {28, sword2, 0, {490, -160}, {curve(-550, -1).bulge(60).pace(0.7f, 0.6f).clockwise(1)}},
    {32, ship2, 2, {500, -70}, {move(-525, -20)}},
    {33, ship3, 2, {500, -120}, {move(-525, -20)}},
    {35.5f, carrier, 1, {500, -160}, {move(-520, 0)}},
    {38, screw1, 2, {500, -90}, {move(-520, 0).pace(0.8f, 1).fire()}},
    {38, screw2, 2, {500, -190}, {move(-520, 0).pace(0.8f, 1).fire()}},
};
// clang-format on

}

IceA_Beginner_Hills::IceA_Beginner_Hills() : IceHills({enterSeconds, hillsSeconds, riseSeconds}) {
    exitSeconds = 3.5f; // the cave has come in by then
}

void IceA_Beginner_Hills::initEnemies() {
    script = waves;
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_IceShip>(3, ship1, *enemies);
    enlistSeveral<Enemy_IceScrew>(3, screw1, *enemies);
    enlistSeveral<Enemy_IceSword>(2, sword1, *enemies);
}

void IceA_Beginner_Hills::updateSection(float dt) {
    IceHills::updateSection(dt);
    if (phase == atTheWall && phaseTime > wallSeconds) {
        exit();
        // The new phase makes the test above fail from now on, so exit() is called just once.
        phase = leaving;
    }
}
