#include "IceC_Beginner_IcyLake.h"

#include "Enemy_IceScrew.h"
#include "Enemy_IceShip.h"
#include "Enemy_Seahorse.h"
#include "IceMiniboss.h"

namespace {

enum Name { carrier, ship1, ship2, ship3, screw1, screw2, screw3, seahorse1, seahorse2 };
constexpr int ships = 3, screws = 3, seahorses = 2;

constexpr auto& reach = Enemy_Seahorse::reach;
constexpr auto& attack = Enemy_Seahorse::attack;

// clang-format off
constexpr Wave beginner[] = {
    {2.5f, ship1, 0, {500, -130}, {move(-200, 0).pace(0.75f, 0.9f), curve(-325, -300).bulge(100).pace(0.8f, 1.6f)}},
    {2.5f, ship2, 0, {500, -180}, {move(-240, 0).pace(0.6f, 0.9f), curve(-275, -200).bulge(-100).pace(0.8f, 1.6f)}},
    {2.5f, ship3, 0, {500, -230}, {move(-300, 0).pace(0.5f, 0.9f), curve(-225, 400).bulge(100).pace(0.8f, 1.6f)}},
    {5.5f, screw1, 0, {500, -70}, {move(-520, 0)}},
    {6.5f, screw2, 0, {500, -150}, {move(-520, 0)}},
    {9.5f, seahorse1, 0, {540, -150}, {reach(120), move(-300, 0).pace(1.2f, 1), attack, move(-250, 0)}},
    {13.5f, seahorse2, 0, {460, -310}, {reach(120), curve(-10, 350).bulge(50).pace(2).fire()}},
    {17, screw1, 1, {500, -150}, {move(-520, 0).fire()}},
    {18, screw2, 1, {500, -70}, {move(-520, 0).fire()}},
    {21.5f, ship1, 1, {500, -90}, {move(-300, 0).pace(0.75f, 1), move(-225, 50).pace(0.75f)}},
    {21.5f, ship2, 1, {500, -160}, {move(-250, 0).pace(0.6f, 1), move(-275, 0).pace(0.2f, 1)}},
    {21.5f, ship3, 1, {500, -230}, {move(-300, 0).pace(0.75f, 1), move(-225, -50).pace(0.75f)}},
    {25, screw1, 2, {500, -60}, {move(-520, 0)}},
    {25.5f, screw2, 2, {500, -140}, {move(-520, 0).fire()}},
    {25, screw3, 0, {500, -220}, {move(-520, 0)}},
    {27.5f, carrier, 0, {500, -160}, {move(-520, 0)}},
};
// clang-format on

constexpr float bossTime = 31, auroraTime = 2;

}

IceC_Beginner_IcyLake::IceC_Beginner_IcyLake() : IceLake(auroraTime) {}

void IceC_Beginner_IcyLake::initEnemies() {
    script = beginner;
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_IceShip>(ships, ship1, *enemies);
    enlistSeveral<Enemy_IceScrew>(screws, screw1, *enemies);
    enlistSeveral<Enemy_Seahorse>(seahorses, seahorse1, *enemies);
    boss = &place<IceMiniboss>(*bosses);
    boss->setStartTime(bossTime);
}
