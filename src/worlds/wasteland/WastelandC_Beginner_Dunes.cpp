#include "WastelandC_Beginner_Dunes.h"

#include "Enemy_BrokenMissile.h"
#include "Enemy_HeatSeekerMissile.h"
#include "Enemy_Horseshoe.h"
#include "Enemy_RotatingSaw.h"
#include "WastelandMiniboss2.h"

namespace {

constexpr float bossTime = 33;
constexpr int horseshoes = 4, saws = 4, heatSeekers = 2, brokenMissiles = 3;

// clang-format off
enum Name {
    carrier, horseshoe1, horseshoe2, horseshoe3, horseshoe4, saw1, saw2, saw3, saw4, heatSeeker1, heatSeeker2,
    broken1, broken2, broken3, crawler,
};
// clang-format on

constexpr auto seek = Enemy_HeatSeekerMissile::seek;
constexpr auto rise = Enemy_BrokenMissile::rise;

// clang-format off
constexpr Wave waves[] = {
    {2.5f, saw1, 0, {510, -70}, {move(-540, 0)}},
    {3.2f, saw2, 0, {-30, -120}, {move(540, 0)}},
    {3.9f, saw3, 0, {510, -170}, {move(-540, 0)}},
    {4.6f, saw4, 0, {-30, -220}, {move(540, 0).fire()}},
    {5.5f, horseshoe1, 0, {450, 30}, {move(-420, -340)}},
    {6.3f, horseshoe2, 0, {450, 30}, {move(-420, -340)}},
    {7.1f, horseshoe3, 0, {450, 30}, {move(-420, -340)}},
    {7.9f, horseshoe4, 0, {450, 30}, {move(-420, -340)}},
    {11, saw1, 1, {100, 30}, {curve(0, -340).bulge(-75).pace(2)}},
    {11, saw2, 1, {200, 30}, {curve(0, -340).bulge(-40).pace(2)}},
    {11, saw3, 1, {280, 30}, {curve(0, -340).bulge(40).pace(2)}},
    {11, saw4, 1, {380, 30}, {curve(0, -340).bulge(75).pace(2)}},
    {14, heatSeeker1, 0, {-100, -100}, {seek(3)}},
    {19, heatSeeker2, 0, {-100, -180}, {seek(2)}},
    {20, broken1, 0, {240, -430}, {rise(8)}},
    {21, broken2, 0, {340, -430}, {rise(8)}},
    {22, broken3, 0, {440, -430}, {rise(6)}},
    {23, saw1, 2, {-30, -40}, {curve(0, -200).bulge(100).pace(1.5f)}},
    {23, saw2, 2, {-30, -240}, {curve(0, 360).bulge(250).pace(1.5f)}},
    {26, heatSeeker1, 1, {-100, -140}, {seek(1)}},
    {29, heatSeeker2, 1, {-100, -140}, {seek(1)}},
    {28, carrier, 0, {490, -90}, {move(-510, 0)}},
    {bossTime, crawler, 0, {390, -365}, {}},
};
// clang-format on

}

void WastelandC_Beginner_Dunes::initEnemies() {
    script = waves;
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_Horseshoe>(horseshoes, horseshoe1, *enemies);
    enlistSeveral<Enemy_RotatingSaw>(saws, saw1, *enemies);
    enlistSeveral<Enemy_HeatSeekerMissile>(heatSeekers, heatSeeker1, *machines);
    enlistSeveral<Enemy_BrokenMissile>(brokenMissiles, broken1, *machines);
    boss = &enlist<WastelandMiniboss2>(crawler, *machines);
    boss->setStartTime(bossTime); // the stage's music fades before it comes
}

void WastelandC_Beginner_Dunes::enter() {
    WastelandDunes::enter();
    rise();
}
