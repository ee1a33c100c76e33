#include "WaterA_Beginner_Sea.h"

#include "Enemy_WaterHunter.h"
#include "Enemy_WaterShip.h"
#include "Enemy_WavingWasp.h"
#include "sheet_water_a.h"

namespace {

constexpr float seaSeconds = 40;
constexpr float moonSeconds = 44;
constexpr float seaTop = -185; // it comes from far below, and the sky above it is high
constexpr float skyWidth = 120;

enum Name { carrier, ship1, ship2, hunter1, hunter2, hunter3, wasp1, wasp2 };
constexpr int ships = 2, hunters = 3, wasps = 2;

constexpr auto& height = Enemy_WavingWasp::height;

// clang-format off
constexpr Wave beginner[] = {
    {2.5f, ship1, 0, {350, -515}, {curve(0, 350).bulge(-50)}},
    {3.5f, ship2, 0, {350, -515}, {curve(0, 350).bulge(-50).fire()}},
    {5, hunter1, 0, {500, -255}, {move(-350, 0), curve(0, -75).bulge(-50).turn(), move(200, 0),
         curve(0, -75).bulge(50).turn(), move(-450, 0)}},
    {5.5f, hunter2, 0, {500, -255}, {move(-350, 0), curve(0, -75).bulge(-50).turn(), move(200, 0),
         curve(0, -75).bulge(50).turn(), move(-450, 0)}},
    {6, hunter3, 0, {500, -255}, {move(-350, 0), curve(0, -75).bulge(-50).turn(), move(200, 0),
         curve(0, -75).bulge(50).turn(), move(-450, 0)}},
    {8.5f, ship1, 1, {500, -255}, {move(-520, 0)}},
    {8.5f, ship2, 1, {500, -395}, {move(-520, 0)}},
    {12.5f, wasp1, 0, {500, -325}, {height(160)}},
    {14.3f, wasp2, 0, {500, -325}, {height(150)}},
    {19.5f, hunter1, 1, {260, -185}, {move(-100, -100), move(350, 0)}},
    {20.5f, hunter2, 1, {260, -185}, {move(-100, -150), move(350, 0)}},
    {20, hunter3, 1, {500, -415}, {move(-520, 50).pace(1.3f, 1.2f)}},
    {21, carrier, 0, {500, -80}, {move(-520, 0)}},
    {25, hunter1, 2, {400, -145}, {move(-75, -90), move(-340, 0)}},
    {26, hunter2, 2, {400, -145}, {move(-150, -165), move(-340, 0)}},
    {27, hunter3, 2, {400, -145}, {move(-225, -240), move(-340, 0)}},
    {29, ship1, 2, {500, -435}, {move(-275, 0), curve(0, 220).bulge(-75).fire(), move(275, 0)}},
    {30.5f, wasp1, 1, {500, -325}, {height(100)}},
    {33.5f, wasp2, 1, {500, -325}, {height(100)}},
    {37.5f, ship1, 3, {500, -245}, {move(-200, 0), curve(0, -50).bulge(-50).fire(), move(200, 0)}},
    {37.5f, ship2, 2, {500, -405}, {move(-200, 0), curve(0, 50).bulge(-50).fire(), move(200, 0)}},
};
// clang-format on

}

WaterA_Beginner_Sea::WaterA_Beginner_Sea() : WaterSea(seaTop) {
    auto highSky = addBatch("water_a.png", 0)->addSprite(sheets::water_a::highSky);
    highSky->setAnchor({0, 1});
    highSky->setPosition(0, seaTop + sheets::water_a::highSky.height);
    highSky->setScaleX(skyWidth);
    exitSeconds = 3;
}

void WaterA_Beginner_Sea::initEnemies() {
    script = beginner;
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_WaterShip>(ships, ship1, *enemies);
    enlistSeveral<Enemy_WaterHunter>(hunters, hunter1, *enemies);
    enlistSeveral<Enemy_WavingWasp>(wasps, wasp1, *enemies);
}

void WaterA_Beginner_Sea::updateSection(float) {
    if (phase == arriving && phaseTime >= enterSeconds) {
        showSky(moonSeconds);
        phase = overTheSea;
    } else if (phase == overTheSea && phaseTime >= seaSeconds) {
        exit();
        phase = leaving;
    }
}
