#include "MetropolisB_StormyCity.h"

#include "ByDifficulty.h"
#include "Enemy_BlastKickback.h"
#include "Enemy_ChargeAndGo.h"
#include "Enemy_MetropolisShip.h"
#include "Enemy_PropelledCannon.h"
#include "Enemy_RotatingCannon.h"
#include "Enemy_SimpleDrone.h"
#include "Lightning.h"
#include "Metropolis_Train.h"
#include "Random.h"
#include "Unstretched.h"
#include "sheet_metropolis_abc.h"

#include <algorithm>

namespace {

using namespace sheets::metropolis_abc;

enum Name {
    carrier1,
    carrier2,
    fighter1,
    fighter2,
    turret1,
    turret2,
    pod1,
    pod2,
    pod3,
    drone1,
    drone2,
    drone3,
    charger1,
    charger2,
    kickback1,
    kickback2,
};

constexpr auto& blastAt = Enemy_BlastKickback::blastAt;
constexpr auto& leaveTo = Enemy_BlastKickback::leaveTo;
constexpr auto& up = Enemy_PropelledCannon::up;
constexpr auto& left = Enemy_PropelledCannon::left;
constexpr auto& right = Enemy_PropelledCannon::right;
constexpr Leg charge = Enemy_ChargeAndGo::chargeFor(1.5f);
constexpr Leg direct = Enemy_MetropolisShip::direct, fromAfar = Enemy_MetropolisShip::fromAfar;

// clang-format off
// These count from the top of the play field, the others from the top of the screen.
constexpr Wave beginner[] = {
    {2.5f, pod2, 0, {240, -319}, {up(3, 0.6f)}},
    {6.5f, pod1, 0, {80, -319}, {up(3, 0.6f)}},
    {10.5f, pod3, 0, {400, -319}, {up(3, 0.6f)}},
    {14, turret1, 0, {510, -230}, {curve(-270, 80).bulge(50).fire(), curve(-280, 80).bulge(-50).fire()}, aimHigh},
    {18, turret2, 0, {510, -70}, {curve(-270, -80).bulge(50).fire(), curve(-280, -80).bulge(-50).fire()}, aimHigh},
    {19, carrier1, 0, {500, -80}, {move(-520, 0)}},
    {22.5f, pod2, 1, {300, -319}, {up(1.7f, 0.6f)}},
    {26.5f, pod1, 1, {150, -319}, {up(1.7f, 0.6f)}},
    {29.5f, turret1, 1, {510, -200}, {move(-310, 0).pace(1.5f), move(-250, 80).pace(1.5f).fire()}, aimHigh},
    {35.5f, kickback2, 0, {550, -120}, {blastAt(280, -180), leaveTo(520, -150)}},
    {36, kickback1, 0, {300, 40}, {blastAt(280, -100), leaveTo(520, 0)}},
};

constexpr Wave easy[] = {
    {4, drone1, 0, {-30, -100}, {move(180, 0), move(180, 0).fire(), move(180, 0)}},
    {6, drone2, 0, {510, -180}, {move(-180, 0), move(-180, 0).fire(), move(-180, 0)}},
    {8, drone3, 0, {-30, -260}, {move(180, 0).pace(0.75f), move(180, 0).pace(0.75f), move(180, 0).pace(0.75f).fire()}},
    {10, charger1, 0, {420, -20}, {curve(-50, -120).bulge(30), charge}},
    {10, charger2, 0, {420, -340}, {curve(-50, 120).bulge(30), charge}},
    {12.5f, pod1, 0, {509, -80}, {left(2, 2)}},
    {15.5f, turret1, 0, {450, -340}, {curve(-250, 320).bulge(50).fire()}, aimHigh},
    {17.5f, pod2, 0, {509, -110}, {left(2, 1)}},
    {22.5f, drone1, 1, {510, -100}, {move(-200, -100).pace(0.75f).fire(), move(-350, -50).pace(0.75f).fire()}},
    {23.5f, drone2, 1, {-30, -100}, {curve(540, 0).bulge(50).fire()}},
    {26.5f, charger1, 1, {60, -20}, {curve(50, -120).bulge(30), charge}},
    {26.5f, charger2, 1, {60, -340}, {curve(50, 120).bulge(30), charge}},
    {29, turret1, 1, {400, -340}, {curve(-100, 260).bulge(50).fire(), move(-320, 0).fire()}, aimLow},
    {34, drone1, 2, {510, -90}, {move(-540, 0).pace(0.5f)}},
    {35, drone2, 2, {510, -60}, {move(-540, 0).pace(0.5f)}},
};

constexpr Wave normal[] = {
    {4, drone1, 0, {-30, -100}, {move(180, 0).fire(), move(180, 0), move(180, 0)}},
    {5.5f, drone2, 0, {510, -180}, {move(-180, 0).pace(0.75f), move(-180, 0).pace(0.75f).fire(),
         move(-180, 0).pace(0.75f).fire()}},
    {7, drone3, 0, {-30, -260}, {move(180, 0).pace(0.75f), move(180, 0).pace(0.75f), move(180, 0).pace(0.75f).fire()}},
    {8.5f, pod1, 0, {509, -80}, {left(2, 2)}},
    {11.5f, turret1, 0, {450, -20}, {curve(-250, -320).bulge(50).fire()}, aimHigh},
    {13.5f, pod2, 0, {-30, -110}, {right(2, 1)}},
    {16.5f, fighter1, 0, {-48, -120}, {fromAfar}},
    {20.5f, charger1, 0, {420, -20}, {curve(-50, -110).bulge(30), charge}},
    {20.5f, charger2, 0, {420, -340}, {curve(-50, 110).bulge(30), charge}},
    {21.5f, drone1, 1, {510, -180}, {move(-180, 0), move(-180, 0), move(-180, 0).fire()}},
    {25.5f, charger1, 1, {60, -20}, {curve(50, -110).bulge(30), charge}},
    {25.5f, charger2, 1, {60, -340}, {curve(50, 110).bulge(30), charge}},
    {26.5f, drone2, 1, {-30, -180}, {move(180, 0), move(180, 0), move(180, 0).fire()}},
    {30.5f, turret1, 1, {510, -100}, {move(-540, -150).fire()}, aimHigh},
    {32.5f, fighter1, 1, {528, -120}, {direct}},
    {34, fighter2, 0, {528, -240}, {direct}},
    {36.5f, pod1, 1, {509, -80}, {left(2, 2)}},
    {40.5f, drone1, 2, {-30, -260}, {move(250, 0), curve(150, 250).bulge(20).pace(1.25f, 1).fire()}},
    {44.5f, carrier1, 0, {500, -75}, {move(-520, 0)}},
};

constexpr Wave hard[] = {
    {4, charger1, 0, {420, -20}, {curve(-40, -90).bulge(30), charge}},
    {4, charger2, 0, {60, -340}, {curve(40, 90).bulge(-30), charge}},
    {6.5f, pod1, 0, {509, -160}, {left(1.5f, 1)}},
    {9, pod2, 0, {-30, -160}, {right(1.5f, 1)}},
    {12, drone1, 0, {379, -20}, {move(-136.67f, -106.67f).pace(0.75f).fire(), move(-136.67f, -106.67f).pace(0.75f),
         move(-136.67f, -106.67f).pace(0.75f).fire()}},
    {13.5f, drone2, 0, {429, -20}, {move(-136.67f, -106.67f).pace(0.75f), move(-136.67f, -106.67f).pace(0.75f).fire(),
         move(-136.67f, -106.67f).pace(0.75f).fire()}},
    {15, drone3, 0, {479, -20}, {move(-136.67f, -106.67f).pace(0.75f), move(-136.67f, -106.67f).pace(0.75f).fire(),
         move(-136.67f, -106.67f).pace(0.75f).fire()}},
    {17, turret1, 0, {450, -20}, {move(-10, -30), curve(-350, -290).bulge(-30).fire()}, aimHigh},
    {18, turret2, 0, {30, -340}, {move(10, 30), curve(350, 290).bulge(-30).fire()}, aimHigh},
    {21, fighter1, 0, {528, -120}, {direct}},
    {21.75f, fighter2, 0, {528, -240}, {direct}},
    {25, drone1, 1, {379, -340}, {move(-136.67f, 106.67f).pace(0.75f).fire(), move(-136.67f, 106.67f).pace(0.75f),
         move(-136.67f, 106.67f).pace(0.75f).fire()}},
    {26.5f, drone2, 1, {429, -340}, {move(-136.67f, 106.67f).pace(0.75f), move(-136.67f, 106.67f).pace(0.75f).fire(),
         move(-136.67f, 106.67f).pace(0.75f).fire()}},
    {28, drone3, 1, {100, -340}, {move(136.67f, 106.67f).pace(0.75f), move(136.67f, 106.67f).pace(0.75f).fire(),
         move(136.67f, 106.67f).pace(0.75f).fire()}},
    {29.5f, pod1, 1, {150, -380}, {up(2.5f, 1)}},
    {32.5f, pod2, 1, {329, -380}, {up(2, 1.5f)}},
    {33.5f, drone1, 2, {499, -100}, {move(-260, 0).pace(0.5f), curve(-260, -150).bulge(-50).pace(0.5f).fire()}},
    {36.5f, turret1, 1, {499, -280}, {move(-40, 0), curve(-350, 280).bulge(30).fire()}, aimHigh},
    {39.5f, turret2, 1, {499, -280}, {move(-40, 0), curve(-350, 280).bulge(30).fire()}, aimHigh},
    {40, carrier1, 0, {-20, -260}, {move(520, 0)}},
    {44, carrier2, 0, {500, -75}, {move(-520, 0)}},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {beginner, easy, normal, hard};
constexpr ByDifficulty<float> wavesTop = {-40, 0, 0, 0};

struct Cast {
    int fighters, turrets, pods, drones, chargers, kickbacks;
};
constexpr ByDifficulty<Cast> castByDifficulty = {
    {0, 2, 3, 0, 0, 2}, {0, 1, 2, 3, 2, 0}, {2, 1, 2, 3, 2, 0}, {2, 2, 2, 3, 2, 0}};

// Seconds over the city, and when the train appears and comes closer in that time.
struct Timing {
    float length, trainAppears, trainComes;
};
constexpr ByDifficulty<Timing> timing = {{40, 24, 36}, {28, 16.8f, 25.2f}, {41, 12.3f, 36.9f}, {41, 12.3f, 36.9f}};
constexpr float risingSeconds = 4.2f, besideTheTrainSeconds = 3;

enum Depth { farZ, boltsZ, midZ = boltsZ + 3, nearZ };
constexpr float farScale = 1.5f;
constexpr float boltBottom = -180, boltSeconds = 0.5f, boltPace = -50; // the nth one is n times as quick
constexpr std::uint32_t boltOdds = 15;                                 // one tick in so many
constexpr Color shadePerBolt{34, 44, 38};

}

MetropolisB_StormyCity::MetropolisB_StormyCity(Metropolis_Train& train) : train(train) {
    riseFromBelow(risingSeconds);
    scenery = addBatch("metropolis_abc.png", 0);
    auto farCity = ScrollingStripe::create(*scenery, stormFar);
    farCity->setScale(farScale);
    farCity->scroll(9.6f, ScrollDirection::left);
    farCity->addInParent(*scenery, farZ);
    city = {farCity, ScrollingStripe::add(*scenery, stormMid, {0, -180}, 2.56f, midZ),
            ScrollingStripe::add(*scenery, stormNear, {0, -219}, 2.3f, nearZ)};
    for (const Rect& bolt : lightningBolt) {
        bolts.push_back(scenery->addSprite(bolt, boltsZ + int(bolts.size())));
        bolts.back()->setAnchor({0, 0});
        bolts.back()->setScaleX(unstretched());
        bolts.back()->setVisible(false);
    }
    exitSeconds = 4;
}

void MetropolisB_StormyCity::initEnemies() {
    const bool hard = GameControl::getInstance()->getDifficultyLevel() == _typeDifficulty::hard;
    const Cast& cast = castByDifficulty.now();
    auto enemies = addFrontBatch("metropolisenemies.png");
    enemies->setPosition(0, wavesTop.now());
    script = waves.now();
    enlistCarrier(carrier1, hard ? _typeItem::extraShip : _typeItem::powerUp);
    enlistCarrier(carrier2, _typeItem::powerUp);
    enlistSeveral<Enemy_MetropolisShip>(cast.fighters, fighter1, *enemies);
    enlistSeveral<Enemy_RotatingCannon>(cast.turrets, turret1, *enemies);
    enlistSeveral<Enemy_PropelledCannon>(cast.pods, pod1, *enemies);
    enlistSeveral<Enemy_SimpleDrone>(cast.drones, drone1, *enemies);
    enlistSeveral<Enemy_ChargeAndGo>(cast.chargers, charger1, *enemies);
    enlistSeveral<Enemy_BlastKickback>(cast.kickbacks, kickback1, *enemies);
}

void MetropolisB_StormyCity::updateSection(float) {
    switch (phase) {
    case rising:
        if (phaseTime >= risingSeconds)
            phase = overTheCity;
        break;
    case overTheCity:
        callTrain();
        if (phaseTime >= timing.now().length)
            phase = besideTheTrain;
        break;
    case besideTheTrain:
        if (phaseTime >= besideTheTrainSeconds) {
            exit();
            phase = leaving;
        }
        break;
    }
    if (phase == overTheCity || phase == besideTheTrain)
        strike();
    shade();
}

void MetropolisB_StormyCity::callTrain() {
    if (train.getPhase() == Metropolis_Train::waiting && phaseTime >= timing.now().trainAppears)
        train.firstAppearance();
    else if (train.getPhase() == Metropolis_Train::farAway && phaseTime >= timing.now().trainComes)
        train.zoomingIn();
}

void MetropolisB_StormyCity::strike() {
    const int number = drawHidden(bolts);
    if (number < 0 || randomBelow(boltOdds) != 0)
        return;
    Sprite& bolt = *bolts[std::size_t(number)];
    const float seconds = boltSeconds / float(number + 1);
    bolt.setPosition(50 + float(randomBelow(380)), boltBottom);
    bolt.setOpacity(255);
    bolt.setVisible(true);
    bolt.run(action::together({action::moveBy(seconds, {boltPace * seconds, 0}),
                               action::sequence({action::fadeOut(seconds), action::hide()})}));
}

// The city turns violet under the bolts.
void MetropolisB_StormyCity::shade() {
    const auto number = std::ranges::count_if(bolts, &Sprite::visible);
    const auto light = [&](std::uint8_t shadeOfOne) { return std::uint8_t(255 - number * shadeOfOne); };
    for (auto& skyline : city)
        skyline->setColor({light(shadePerBolt.red), light(shadePerBolt.green), light(shadePerBolt.blue)});
}
