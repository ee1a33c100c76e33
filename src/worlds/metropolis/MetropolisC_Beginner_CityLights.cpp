#include "MetropolisC_Beginner_CityLights.h"

#include "Enemy_BlastKickback.h"
#include "Enemy_MetropolisShip.h"
#include "Enemy_PropelledCannon.h"
#include "Enemy_RotatingCannon.h"
#include "MetropolisMiniboss.h"
#include "Metropolis_Train.h"

namespace {

constexpr float lowCitySeconds = 3, riseSeconds = 2, starsFadeSeconds = 1.5f;
constexpr float bossTime = 49.5f, barLead = 3, silence = 5.75f;
constexpr Vec2 bossStart{680, -180};

enum Name { carrier, ship1, ship2, ship3, pod1, pod2, pod3, gun1, gun2, kick1, kick2, kick3 };

constexpr auto& blastAt = Enemy_BlastKickback::blastAt;
constexpr auto& leaveTo = Enemy_BlastKickback::leaveTo;
constexpr auto& up = Enemy_PropelledCannon::up;
constexpr Leg fromAfar = Enemy_MetropolisShip::fromAfar, streak = Enemy_MetropolisShip::streak;

// clang-format off
constexpr Wave waves[] = {
    {2.5f, kick2, 0, {550, -160}, {blastAt(280, -220), leaveTo(520, -190)}},
    {3, kick1, 0, {300, 0}, {blastAt(280, -140), leaveTo(520, -40)}},
    // Out of one point to both sides, looking the way they go.
    {8, gun1, 0, {210, 0}, {curve(-50, -140).bulge(-50).pace(1, 1.5f), move(-200, -140).fire()}, faceLeft},
    {8, gun2, 0, {270, 0}, {curve(50, -140).bulge(50).pace(1, 1.5f), move(200, -140).fire()}, faceRight},
    {12, kick2, 1, {-70, -160}, {blastAt(200, -220), leaveTo(-40, -190)}},
    {12.5f, kick1, 1, {180, 0}, {blastAt(200, -140), leaveTo(-40, -40)}},
    {18.5f, gun1, 1, {-30, -240}, {move(230, 0), move(100, 80), move(230, 0).fire()}, aimHigh},
    {18.5f, gun2, 1, {510, -80}, {move(-230, 0), move(-100, -80), move(-230, 0).fire()}, aimHigh},
    {23, pod2, 0, {240, -319}, {up(2, 0.6f)}},
    {26, pod1, 0, {80, -319}, {up(2, 0.6f)}},
    {26, pod3, 0, {400, -319}, {up(2, 0.6f)}},
    {29.5f, ship3, 0, {-48, -200}, {fromAfar, streak}},
    {30.5f, ship2, 0, {-48, -150}, {fromAfar, streak}},
    {31.5f, ship1, 0, {-48, -100}, {fromAfar, streak}},
    {35, gun1, 2, {510, -90}, {move(-540, 0)}, aimHigh},
    {36, gun2, 2, {510, -240}, {move(-540, 0).pace(0.6f, 1).fire()}, aimHigh},
    {38, ship1, 1, {528, -100}, {fromAfar, streak}},
    {38, ship2, 1, {-48, -150}, {fromAfar, streak}},
    {38, ship3, 1, {528, -200}, {fromAfar, streak}},
    {43, kick1, 2, {530, -40}, {blastAt(320, -120), leaveTo(520, -40)}},
    {43.3f, kick2, 2, {530, -110}, {blastAt(320, -190), leaveTo(520, -190)}},
    {43.6f, kick3, 0, {530, -180}, {blastAt(320, -260), leaveTo(520, -320)}},
    {46, carrier, 0, {500, -160}, {move(-520, 0)}},
};
// clang-format on

}

MetropolisC_Beginner_CityLights::MetropolisC_Beginner_CityLights(Metropolis_Train& train) : train(train) {
    setFight({.silence = silence, .barLead = barLead});
}

void MetropolisC_Beginner_CityLights::initEnemies() {
    script = waves;
    auto enemies = addFrontBatch("metropolisenemies.png"), bossBatch = addFrontBatch("metropolisenemies2.png");
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_MetropolisShip>(3, ship1, *enemies);
    enlistSeveral<Enemy_PropelledCannon>(3, pod1, *enemies);
    enlistSeveral<Enemy_RotatingCannon>(2, gun1, *enemies);
    enlistSeveral<Enemy_BlastKickback>(3, kick1, *enemies);
    boss = &place<MetropolisMiniboss>(*bossBatch);
    boss->setPosition(bossStart);
    boss->setStartTime(bossTime);
}

void MetropolisC_Beginner_CityLights::updateSection(float dt) {
    switch (phase) {
    case lowCity:
        if (phaseTime >= lowCitySeconds) {
            riseUp(riseSeconds);
            phase = beforeTheFight;
        }
        break;
    case beforeTheFight:
        if (sectionTime > bossTime - barLead) {
            train.puttingRailOffscreen();
            phase = battle;
        }
        break;
    case battle:
        if (bossIsDying()) {
            stars->run(action::fadeOut(starsFadeSeconds));
            moons[1]->run(action::fadeOut(starsFadeSeconds));
            phase = over;
        }
        break;
    }
    if (phase >= beforeTheFight)
        updateFight(dt);
}
