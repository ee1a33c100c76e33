#include "MetropolisA_NightSky.h"

#include "ByDifficulty.h"
#include "Enemy_BlastKickback.h"
#include "Enemy_PropelledCannon.h"
#include "Enemy_ProximityMines.h"
#include "Enemy_RotatingCannon.h"
#include "Enemy_SimpleDrone.h"
#include "Lightning.h"
#include "Moon.h"
#include "Random.h"
#include "ScrollingStripe.h"
#include "SoundControl.h"
#include "sheet_metropolis_abc.h"

namespace {

using namespace sheets::metropolis_abc;

enum Name { carrier, turret1, turret2, pod1, pod2, pod3, kickback1, kickback2, mineLayer, drone1, drone2, drone3 };

constexpr auto& blastAt = Enemy_BlastKickback::blastAt;
constexpr auto& leaveTo = Enemy_BlastKickback::leaveTo;
constexpr auto& up = Enemy_PropelledCannon::up;
constexpr auto& left = Enemy_PropelledCannon::left;
constexpr auto& right = Enemy_PropelledCannon::right;

// clang-format off
constexpr Wave easy[] = {
    {2.5f, turret1, 0, {400, 20}, {curve(-200, -190).bulge(30).fire(), move(-250, 0).fire()}, aimLow},
    {4, turret2, 0, {450, 20}, {curve(-100, -330).bulge(60).fire()}, aimHigh},
    {7.5f, turret1, 1, {520, -50}, {curve(-370, -280).bulge(60).fire()}, aimLow},
    {10, turret2, 1, {520, -50}, {curve(-470, -280).bulge(60).fire()}, aimLow},
    {11.5f, drone1, 0, {500, -40}, {move(-520, 0).fire()}},
    {13.5f, drone2, 0, {500, -90}, {move(-520, 0).fire()}},
    {15.5f, pod1, 0, {509, -80}, {left(2, 1.5f)}},
    {18.5f, pod2, 0, {509, -60}, {left(1.5f, 2)}},
    {22, turret1, 2, {520, -100}, {move(-100, 0).pace(1.5f), curve(-270, 140).bulge(50).fire()}, aimLow},
    {22, turret2, 2, {520, -180}, {move(-100, 0).pace(1.5f), curve(-270, -140).bulge(50).fire()}, aimHigh},
    {23, mineLayer, 0, {-40, -120}, {move(200, 0).pace(0.75f), move(200, -80).pace(0.75f).fire(),
         move(180, 120).pace(0.75f).fire()}},
    {27, drone1, 1, {500, -50}, {move(-520, 0).fire()}},
    {29, drone2, 1, {500, -100}, {move(-520, 0).fire()}},
    {31, pod1, 1, {200, -280}, {up(2.5f, 1.5f)}},
    {36, carrier, 0, {500, -80}, {move(-520, 0)}},
    {38, drone1, 2, {450, 20}, {move(-320, -320).fire()}},
    {40, drone2, 2, {450, 20}, {move(-320, -320).fire()}},
    {42.5f, kickback1, 0, {500, -350}, {blastAt(300, -260), leaveTo(200, -180)}},
    {45.5f, kickback2, 0, {500, -480}, {blastAt(300, -460), leaveTo(550, -530)}},
};

constexpr Wave normal[] = {
    {2.5f, drone1, 0, {400, -300}, {move(-240, 320)}},
    {3.5f, drone2, 0, {350, -300}, {move(-80, 106.67f), move(-80, 106.67f).fire(), move(-80, 106.67f)}},
    {4.5f, drone3, 0, {450, -300}, {move(-80, 106.67f), move(-80, 106.67f).fire(), move(-80, 106.67f)}},
    {6.5f, turret1, 0, {520, -100}, {move(-100, 0), move(-200, -150).fire(), move(-260, 0).pace(0.75f)}, aimLow},
    {9.5f, turret2, 0, {520, -180}, {move(-100, 0).fire(), move(-200, 150), move(-260, 0).pace(0.75f).fire()}, aimLow},
    {11.5f, pod1, 0, {-30, -80}, {right(2, 1.5f)}},
    {15, pod2, 0, {509, -60}, {left(2, 1.5f)}},
    {18.5f, drone1, 1, {400, 20}, {move(-80, -106.67f), move(-80, -106.67f).fire(), move(-80, -106.67f)}},
    {20, drone2, 1, {350, 20}, {move(-80, -106.67f), move(-80, -106.67f).fire(), move(-80, -106.67f)}},
    {21.5f, drone3, 1, {450, 20}, {move(-80, -106.67f), move(-80, -106.67f).fire(), move(-80, -106.67f)}},
    {22.5f, kickback1, 0, {500, -310}, {blastAt(300, -220), leaveTo(550, -160)}},
    {24.5f, kickback2, 0, {500, 30}, {blastAt(300, -60), leaveTo(100, -310)}},
    {26.5f, carrier, 0, {500, -160}, {move(-520, 0)}},
    {28.5f, mineLayer, 0, {140, 40}, {move(50, -40).pace(0.75f), move(200, -160).pace(0.75f).fire(),
         move(130, 0).pace(0.75f).fire()}},
    {33.5f, drone1, 2, {200, -300}, {move(80, 106.67f), move(80, 106.67f).fire(), move(80, 106.67f)}},
    {35.5f, drone2, 2, {-30, -210}, {move(180, 0), move(180, 0).fire(), move(180, 0)}},
    {37.5f, drone3, 2, {200, 20}, {move(80, -106.67f), move(80, -106.67f).fire(), move(80, -106.67f)}},
    {38.5f, turret1, 1, {520, -50}, {move(-100, 0), move(-400, -280).fire()}, aimLow},
    {42.5f, turret2, 1, {-40, -230}, {move(100, 0), move(200, 180).fire(), move(260, 0).pace(0.75f).fire()}, aimLow},
    {45, kickback1, 1, {500, -350}, {blastAt(300, -260), leaveTo(200, -180)}},
    {48, kickback2, 1, {500, -480}, {blastAt(300, -440), leaveTo(550, -530)}},
};

constexpr Wave hard[] = {
    {2.5f, drone1, 0, {80, -300}, {move(240, 320)}},
    {3.5f, drone2, 0, {130, -300}, {move(80, 106.67f), move(80, 106.67f).fire(), move(80, 106.67f)}},
    {4.5f, drone3, 0, {30, -300}, {move(80, 106.67f), move(80, 106.67f).fire(), move(80, 106.67f)}},
    {6.5f, pod1, 0, {200, -340}, {up(2.5f, 1)}},
    {11, pod2, 0, {509, -60}, {left(2, 1.5f)}},
    {13.5f, drone1, 1, {400, -300}, {move(-75, 160), move(-75, 160).fire()}},
    {15, pod3, 0, {-30, -80}, {right(2, 1.5f)}},
    {17, drone2, 1, {50, -300}, {move(80, 128), move(120, 192).fire()}},
    {19, drone3, 1, {500, -60}, {move(-260, 0), move(-260, 0).fire()}},
    {21.5f, kickback1, 0, {-20, 30}, {blastAt(220, -60), leaveTo(400, -310)}},
    {22.5f, kickback2, 0, {-20, -310}, {blastAt(220, -220), leaveTo(-70, -160)}},
    {26.5f, turret1, 0, {520, -50}, {move(-100, 0), move(-400, -280).fire()}, aimLow},
    {30, turret2, 0, {-40, -180}, {move(100, 0), move(200, 100).fire(), move(260, 0).pace(0.75f).fire()}, aimLow},
    {32.5f, carrier, 0, {500, -190}, {move(-520, 0)}},
    {35.5f, mineLayer, 0, {140, -320}, {move(100, 160).pace(0.75f), curve(-50, 80).bulge(60).pace(0.75f).fire(),
         curve(340, -100).bulge(60).pace(0.75f).fire()}},
    {41, drone1, 2, {400, 20}, {move(-80, -106.67f), move(-80, -106.67f).fire(), move(-80, -106.67f)}},
    {42.5f, drone2, 2, {350, 20}, {move(-80, -106.67f), move(-80, -106.67f).fire(), move(-80, -106.67f)}},
    {44, drone3, 2, {450, 20}, {move(-80, -106.67f), move(-80, -106.67f).fire(), move(-80, -106.67f)}},
    {46.5f, kickback1, 1, {500, -350}, {blastAt(300, -260), leaveTo(200, -180)}},
    {49.5f, kickback2, 1, {500, -480}, {blastAt(300, -440), leaveTo(550, -530)}},
};
// clang-format on

// BEGINNER never comes here.
constexpr ByDifficulty<std::span<const Wave>> waves = {{}, easy, normal, hard};
constexpr ByDifficulty<int> pods = {0, 2, 2, 3}, drones = {0, 2, 3, 3};

constexpr float risingSeconds = 2, descentSeconds = 4.335f, leavingSeconds = 4.74f;
constexpr ByDifficulty<float> cruiseSeconds = {0, 41, 45, 45};
constexpr float descent = 289, leavingWay = 316;
constexpr float fadeSeconds = 1, planetsGoBefore = 2; // the descent

// From the back to the front.
enum Depth { skyZ, horizonZ, starsZ, planetsZ, edgesZ, blockZ, groundZ, flashesZ = groundZ + 3 };

constexpr struct {
    int picture;
    Vec2 place;
} starPlaces[] = {{0, {70, -34}},   {0, {180, -15}}, {0, {171, -125}}, {0, {387, -74}}, {1, {315, -111}},
                  {2, {31, -78}},   {2, {398, -30}}, {2, {460, -71}},  {3, {15, -14}},  {3, {156, -76}},
                  {3, {228, -153}}, {3, {330, -9}},  {3, {399, -146}}};

// The near one stands still, the others drift.
constexpr struct {
    Moon planet;
    Vec2 place;
    float way, seconds;
} planetTable[] = {{{_typeStage::none, nightLargePlanet}, {241, -62}, 0, 0},
                   {{_typeStage::fire, smallPlanetFire[0], smallPlanetFire[1]}, {445, -130}, 480, 96},
                   {{_typeStage::ice, smallPlanetIce[0], smallPlanetIce[1]}, {114, -142}, -480, 96},
                   {{_typeStage::water, smallPlanetWater[0], smallPlanetWater[1]}, {300, -37}, 480, 57.6f}};

constexpr std::uint32_t flashOdds = 5; // one tick in so many
constexpr float flashScale = 1.5f;
constexpr std::uint8_t flashDimmed = 100;
constexpr float thunderSeconds = 2;

Action flashing() {
    using namespace action;
    return sequence({fadeIn(1 / 3.0f), fadeTo(1 / 6.0f, flashDimmed), delay(1 / 6.0f), fadeOut(1 / 3.0f), hide()});
}

}

MetropolisA_NightSky::MetropolisA_NightSky() {
    riseFromBelow(risingSeconds);
    scenery = addBatch("metropolis_abc.png", 0);
    enemies = addBatch("metropolisenemies.png", 1);
    const auto add = [this](Rect picture, Vec2 place, int z, Vec2 anchor = {0, 1}) {
        auto piece = scenery->addSprite(picture, z);
        piece->setAnchor(anchor);
        piece->setPosition(place);
        return piece;
    };
    add(nightSkyFill, {0, 0}, skyZ)->setScale(24, 3.42f);
    add(nightHorizon, {0, -170}, horizonZ)->setScaleX(24);
    for (const auto& [picture, place] : starPlaces)
        stars.push_back(add(star[picture], place, starsZ, {0.5f, 0.5f}));
    for (const auto& look : planetTable)
        planets.push_back(look.planet.addTo(*scenery, look.place, planetsZ));
    edges = {add(cityEdgeLeft, {0, -179}, edgesZ, {0, 0}), add(cityEdgeRight, {480, -179}, edgesZ, {1, 0})};
    add(cityBlock, {0, -descent}, blockZ)->setScale(1.5f, 3);
    ScrollingStripe::add(*scenery, nightGroundFar, {0, -175}, 4.1f, groundZ);
    ScrollingStripe::add(*scenery, nightGroundMid, {0, -195}, 2.46f, groundZ + 1);
    ScrollingStripe::add(*scenery, nightGroundNear, {0, -225}, 1.47f, groundZ + 2);
    for (const Rect& flash : cloudFlash) {
        flashes.push_back(add(flash, {}, flashesZ));
        flashes.back()->setScale(flashScale);
        flashes.back()->setVisible(false);
    }
    for (const auto* pieces : {&stars, &planets, &edges})
        for (const auto& piece : *pieces)
            piece->setOpacity(0);
    exitSeconds = leavingSeconds + 1;
}

void MetropolisA_NightSky::initEnemies() {
    script = waves.now();
    enlistCarrier(carrier, _typeItem::powerUp);
    enlistSeveral<Enemy_RotatingCannon>(2, turret1, *enemies);
    enlistSeveral<Enemy_PropelledCannon>(pods.now(), pod1, *enemies);
    enlistSeveral<Enemy_BlastKickback>(2, kickback1, *enemies);
    enlist<Enemy_ProximityMines>(mineLayer, *enemies);
    enlistSeveral<Enemy_SimpleDrone>(drones.now(), drone1, *enemies);
}

void MetropolisA_NightSky::updateSection(float dt) {
    switch (phase) {
    case rising:
        if (phaseTime >= risingSeconds) {
            lightSky();
            phase = cruising;
        }
        break;
    case cruising:
        if (phaseTime >= cruiseSeconds.now() - planetsGoBefore) {
            for (const auto& planet : planets)
                planet->run(action::fadeOut(fadeSeconds));
            phase = darkening;
        }
        break;
    case darkening:
        if (phaseTime >= planetsGoBefore) {
            descend();
            phase = descending;
        }
        break;
    case descending:
        if (phaseTime >= descentSeconds) {
            run(action::moveBy(leavingSeconds, {0, leavingWay}));
            exit();
            phase = leaving;
        }
        break;
    }
    thunderLeft -= dt;
    if (phase >= descending)
        flash();
}

void MetropolisA_NightSky::lightSky() {
    for (const auto* pieces : {&stars, &planets, &edges})
        for (const auto& piece : *pieces)
            piece->run(action::fadeIn(fadeSeconds));
    for (std::size_t i = 0; i < planets.size(); i++)
        if (planetTable[i].way != 0)
            planets[i]->run(action::moveBy(planetTable[i].seconds, {planetTable[i].way, 0}));
}

// Into the city; the stars stay where they are.
void MetropolisA_NightSky::descend() {
    run(action::moveBy(descentSeconds, {0, descent}));
    for (const auto& each : stars)
        each->run(action::moveBy(descentSeconds, {0, -descent}));
}

void MetropolisA_NightSky::flash() {
    const int number = drawHidden(flashes);
    if (number < 0 || randomBelow(flashOdds) != 0)
        return;
    Sprite& light = *flashes[std::size_t(number)];
    light.setPosition({float(randomBelow(480)), -descent - float(randomBelow(210))});
    light.setFlipX(!light.flipX());
    light.setFlipY(!light.flipY());
    light.setVisible(true);
    light.run(flashing());
    if (thunderLeft > 0) // it rolls on
        return;
    SoundControl::getInstance()->playSound(soundfxtypes::metthunder);
    thunderLeft = thunderSeconds;
}
