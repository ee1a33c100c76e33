#include "FireC_Beginner_DarkClouds.h"

#include "Enemy_FireBird.h"
#include "Enemy_FireShip.h"
#include "FireMiniboss.h"

namespace {

constexpr float fadeSeconds = 2.5f, clearSkySeconds = 4, bossTime = 22;

enum Name { carrier, ship1, ship2, ship3, ship4, bird1, bird2, miniboss };

// clang-format off
constexpr Wave waves[] = {
    {4, ship1, 0, {500, -110}, {move(-525, 0).pace(0.75f, 0.75f)}},
    {4, ship2, 0, {500, -170}, {move(-525, 0).pace(0.75f, 0.75f)}},
    {5.5f, ship3, 0, {-25, -60}, {move(300, 0), move(50, -40), move(-400, 0)}},
    {5.5f, ship4, 0, {-25, -220}, {move(300, 0), move(50, 40), move(-400, 0)}},
    {11, bird1, 0, {300, 20}, {curve(0, -360).bulge(-100)}},
    {15, bird2, 0, {200, 20}, {curve(0, -360).bulge(100)}},
    {18, carrier, 0, {500, -80}, {move(-520, 0)}},
    {bossTime, miniboss, 0, {600, -150}, {move(0, 75), move(0, -150), move(0, 75)}},
};
// clang-format on

}

FireC_Beginner_DarkClouds::FireC_Beginner_DarkClouds(Fire_CommonBackground& background)
    : FireBossSection(background, fadeSeconds),
      enemies(addBatch("firecommon.png", 1)),
      bossBatch(addBatch("fire_bc2d2_enemies.png", 2)) {}

void FireC_Beginner_DarkClouds::initEnemies() {
    script = waves;
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_FireShip>(4, ship1, *enemies);
    enlistSeveral<Enemy_FireBird>(2, bird1, *enemies);
    boss = &enlist<FireMiniboss>(miniboss, *bossBatch);
    boss->setStartTime(bossTime); // the stage's music fades before it comes
}

void FireC_Beginner_DarkClouds::updateSection(float dt) {
    switch (phase) {
    case setUp:
        showOpenSky();
        phase = clearSky;
        break;
    case clearSky:
        if (phaseTime > clearSkySeconds) {
            gatherClouds();
            phase = clouds;
        }
        break;
    case clouds:
        updateFight(dt);
        break;
    }
    FireBossSection::updateSection(dt);
}
