#include "WaterB_Beginner_Jungle.h"

#include "Enemy_Meiosis.h"
#include "Enemy_WaterHunter.h"
#include "Enemy_WaterShip.h"
#include "Enemy_WavingWasp.h"

namespace {

constexpr WaterJungle::Course shortCourse{0.3f, 7, 10};

enum Name { carrier, ship1, ship2, hunter1, hunter2, hunter3, wasp1, wasp2, wasp3, cell1, cell2, cell3 };
constexpr int ships = 2, hunters = 3, wasps = 3, cells = 3;

constexpr auto& drift = Enemy_Meiosis::drift;
constexpr auto& divide = Enemy_Meiosis::divide;
constexpr auto& height = Enemy_WavingWasp::height;

// clang-format off
constexpr Wave waves[] = {
    {1.5f, hunter1, 0, {-20, -250}, {move(350, 0).pace(0.75f), curve(0, 65).bulge(50).turn(), move(-250, 0).pace(0.75f),
         curve(0, 65).bulge(-50).turn(), move(500, 0).pace(0.75f)}},
    {1.9f, hunter2, 0, {-20, -250}, {move(350, 0).pace(0.75f), curve(0, 65).bulge(50).turn(), move(-250, 0).pace(0.75f),
         curve(0, 65).bulge(-50).turn(), move(500, 0).pace(0.75f)}},
    {2.3f, hunter3, 0, {-20, -250}, {move(350, 0).pace(0.75f), curve(0, 65).bulge(50).turn(), move(-250, 0).pace(0.75f),
         curve(0, 65).bulge(-50).turn(), move(500, 0).pace(0.75f)}},
    {5, ship1, 0, {500, -110}, {move(-250, 0).pace(0.8f, 1), move(-270, 70).pace(0.8f, 1)}},
    {5, ship2, 0, {500, -250}, {move(-250, 0).pace(0.8f, 1), move(-270, -70).pace(0.8f, 1)}},
    {7, cell1, 0, {510, -70}, {drift(-1, 0), divide(2.5f, 1, -1), divide(1.5f, -1, 0)}},
    {10, hunter1, 1, {500, -210}, {move(-300, 0).pace(0.75f, 1), move(-220, 60).pace(0.75f, 1)}},
    {10.8f, hunter2, 1, {500, -210}, {move(-520, 0).pace(0.75f, 1)}},
    {11.6f, hunter3, 1, {500, -210}, {move(-300, 0).pace(0.75f, 1), move(-220, -60).pace(0.75f, 1)}},
    {12, wasp1, 0, {480, -180}, {height(160)}},
    {13, wasp2, 0, {480, -180}, {height(150)}},
    {14, wasp3, 0, {480, -180}, {height(160)}},
    {16, carrier, 0, {500, -160}, {move(-520, 0)}},
    {17, ship1, 1, {350, -370}, {curve(0, 350).bulge(-50)}},
    {18, ship2, 1, {400, -370}, {curve(0, 350).bulge(-50)}},
    {20, cell1, 1, {100, -340}, {drift(1, 1), divide(1, -1, 0), divide(0.5f, 0, 1)}},
    {22, hunter1, 2, {500, -100}, {move(-520, -50).fire()}},
    {22, hunter2, 2, {-20, -180}, {move(520, 0)}},
    {22, hunter3, 2, {500, -260}, {move(-520, 50).fire()}},
    {26, ship1, 2, {150, -370}, {curve(0, 350).bulge(30)}},
    {27, ship2, 2, {100, -370}, {curve(0, 350).bulge(30).fire()}},
};
// clang-format on

}

WaterB_Beginner_Jungle::WaterB_Beginner_Jungle() : WaterJungle(shortCourse) {}

void WaterB_Beginner_Jungle::initEnemies() {
    WaterJungle::initEnemies();
    script = waves;
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_WaterShip>(ships, ship1, *enemies);
    enlistSeveral<Enemy_WaterHunter>(hunters, hunter1, *enemies);
    enlistSeveral<Enemy_WavingWasp>(wasps, wasp1, *enemies);
    enlistChain<Enemy_Meiosis>(cells, cell1, *enemies);
}

void WaterB_Beginner_Jungle::enter() {
    WaterJungle::enter();
    goThroughCave();
}
