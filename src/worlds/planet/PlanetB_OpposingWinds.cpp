#include "PlanetB_OpposingWinds.h"

#include "ByDifficulty.h"
#include "Enemy_ElectricBolt.h"
#include "Enemy_ElectricSphere.h"
#include "Enemy_Floater.h"
#include "Enemy_LightningBolt.h"
#include "Enemy_PairedRocks.h"
#include "Enemy_ParticleGroup.h"
#include "Enemy_SplittingArrow.h"
#include "PlanetB_OpposingWinds_CloudGroup.h"
#include "PlanetSky.h"
#include "Random.h"
#include "SoundControl.h"

namespace {

constexpr ByDifficulty<float> stormSeconds = {40, 40, 50, 55};

// clang-format off
enum Name {
    carrier, floater1, floater2, floater3, arrow1, arrow2, rocks, swarm, emitter, sphere1, sphere2, sphere3, ball1, ball2,
};
// clang-format on
constexpr ByDifficulty<int> spheres = {2, 2, 2, 3};

using enum directions;
constexpr auto& drop = Enemy_Floater::drop;
constexpr auto& from = Enemy_SplittingArrow::from;
constexpr auto& launch = Enemy_PairedRocks::launch;
constexpr auto& strike = Enemy_LightningBolt::strike;

// clang-format off
constexpr Wave easy[] = {
    {0.5f, floater1, 0, {}, {drop(400)}},
    {1, floater2, 0, {}, {drop(380)}},
    {1.5f, floater3, 0, {}, {drop(360)}},
    {3.5f, sphere1, 0, {510, -120}, {move(-540, 0).fire()}},
    {4, sphere2, 0, {510, -220}, {move(-540, 0).fire()}},
    {5.5f, floater1, 1, {}, {drop(100)}},
    {6, floater2, 1, {}, {drop(120)}},
    {6.5f, floater3, 1, {}, {drop(140)}},
    {9.5f, rocks, 0, {}, {launch(22, 2, 1.5f, 0, 180)}},
    {14.5f, emitter, 0, {480, -40}, {}},
    {18.5f, arrow1, 0, {}, {from(right, 300, -110)}},
    {21.5f, arrow2, 0, {}, {from(right, 300, -180)}},
    {23.5f, swarm, 0, {}, {}},
    {27.5f, ball1, 0, {}, {strike(upRight, 350, -100)}},
    {29.5f, ball2, 0, {}, {strike(upLeft, 150, -120)}},
    {31.5f, emitter, 1, {250, -40}, {}},
    {32.5f, carrier, 0, {500, -150}, {move(-520, 0)}},
    {36, arrow1, 1, {}, {from(right, 300, -110)}},
    {38, ball1, 1, {}, {strike(downLeft, 150, -200)}},
    {41, ball2, 1, {}, {strike(downRight, 300, -180)}},
};

constexpr Wave normal[] = {
    {0.5f, floater1, 0, {}, {drop(400)}},
    {1, floater2, 0, {}, {drop(380)}},
    {1.5f, floater3, 0, {}, {drop(360)}},
    {4.5f, ball1, 0, {}, {strike(upRight, 350, -100)}},
    {6.5f, ball2, 0, {}, {strike(downLeft, 130, -240)}},
    {8.5f, emitter, 0, {250, -40}, {}},
    {9.5f, ball1, 1, {}, {strike(upLeft, 170, -120)}},
    {11.5f, ball2, 1, {}, {strike(downRight, 310, -220)}},
    {14.5f, floater1, 1, {}, {drop(100)}},
    {15, floater2, 1, {}, {drop(120)}},
    {15.5f, floater3, 1, {}, {drop(140)}},
    {19, rocks, 0, {}, {launch(7, 2, 1.5f, 0, 180)}},
    {29, sphere1, 0, {510, -120}, {move(-540, 0).fire()}},
    {30, sphere2, 0, {550, -220}, {move(-580, 0).pace(0.6f).fire()}},
    {33, arrow1, 0, {}, {from(left, 180, -110)}},
    {34.5f, arrow2, 0, {}, {from(right, 299, -180)}},
    {34, emitter, 1, {480, -40}, {}},
    {37.5f, carrier, 0, {500, -150}, {move(-520, 0)}},
    {40, sphere1, 1, {430, -10}, {move(-240, -170).pace(0.75f), move(-240, -170).pace(0.75f).fire()}},
    {42.5f, sphere2, 1, {150, -10}, {move(240, -170).pace(0.75f), move(240, -170).pace(0.75f).fire()}},
    {45.5f, swarm, 0, {}, {}},
};

constexpr Wave hard[] = {
    {0.5f, floater1, 0, {}, {drop(400)}},
    {1, floater2, 0, {}, {drop(380)}},
    {1.5f, floater3, 0, {}, {drop(360)}},
    {4.5f, ball1, 0, {}, {strike(upLeft, 130, -100)}},
    {6, ball2, 0, {}, {strike(downRight, 350, -240)}},
    {7.5f, emitter, 0, {250, -40}, {}},
    {8.5f, ball1, 1, {}, {strike(upRight, 310, -120)}},
    {10, ball2, 1, {}, {strike(downLeft, 170, -220)}},
    {14.5f, sphere1, 0, {-30, -120}, {move(540, 0).fire()}},
    {16, sphere2, 0, {-30, -190}, {move(540, 0).pace(0.6f).fire()}},
    {17.5f, sphere3, 0, {510, -260}, {move(-100, 0).pace(0.6f), move(-340, 160).pace(0.6f).fire(),
         move(-100, 0).pace(0.6f)}},
    {19.5f, swarm, 0, {}, {}},
    {24.5f, floater1, 1, {}, {drop(100)}},
    {25, floater2, 1, {}, {drop(120)}},
    {25.5f, floater3, 1, {}, {drop(140)}},
    {28.5f, rocks, 0, {}, {launch(24, 2, 1.5f, 45, 225)}},
    {37.5f, floater1, 2, {}, {drop(400)}},
    {38, floater2, 2, {}, {drop(380)}},
    {38.5f, floater3, 2, {}, {drop(360)}},
    {40, emitter, 1, {480, -40}, {}},
    {42.5f, arrow1, 0, {}, {from(left, 180, -110)}},
    {44, arrow2, 0, {}, {from(right, 299, -180)}},
    {48.5f, sphere1, 1, {-30, -110}, {move(270, 0), move(270, 0).fire()}},
    {50.5f, sphere2, 1, {510, -180}, {move(-270, 0), move(-270, 0).fire()}},
    {52.5f, sphere3, 1, {-30, -250}, {move(270, 0), move(270, 0).fire()}},
    {54.5f, carrier, 0, {500, -150}, {move(-520, 0)}},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {{}, easy, normal, hard};

constexpr float firstLightning = 10;
constexpr float lightningInterval = 0.35f;  // at least: a whole sky that flashes more often could do harm
constexpr std::uint32_t lightningOdds = 15; // one tick in so many

constexpr float shelter = -60; // the wind doesn't reach those that are higher

}

PlanetB_OpposingWinds::PlanetB_OpposingWinds(PlanetSky& sky) : sky(sky) {
    scenery = addBatch("planet_ab.png", 0);
    enemies = addBatch("planetenemies.png", 1);
    currents = addBatch("planetenemies2.png", 2);
    exitSeconds = 8; // what it has sent is seen to its end
}

PlanetB_OpposingWinds::~PlanetB_OpposingWinds() = default;

void PlanetB_OpposingWinds::initEnemies() {
    script = waves.now();
    enlistCarrier(carrier, _typeItem::extraShip);
    for (int i = 0; i < 3; i++)
        floaters.push_back(&enlist<Enemy_Floater>(floater1 + i, *enemies));
    enlistSeveral<Enemy_SplittingArrow>(2, arrow1, *enemies);
    enlist<Enemy_PairedRocks>(rocks, *enemies);
    enlist<Enemy_ParticleGroup>(swarm, *enemies);
    enlist<Enemy_ElectricBolt>(emitter, *enemies);
    enlistSeveral<Enemy_ElectricSphere>(spheres.now(), sphere1, *currents);
    enlistSeveral<Enemy_LightningBolt>(2, ball1, *currents);

    const auto front = addFrontBatch("planet_ab.png");
    using Wall = PlanetB_OpposingWinds_CloudGroup;
    toTheLeft = std::make_unique<Wall>(*scenery, *front, 1, ScrollDirection::left, 1);
    toTheRight = std::make_unique<Wall>(*scenery, *front, 2, ScrollDirection::right, 2);
}

void PlanetB_OpposingWinds::enter() {
    StageSection::enter();
    foreground->setVisible(true);
    toTheLeft->startMovement();
    sky.stormGathers();
}

void PlanetB_OpposingWinds::deactivate() {
    StageSection::deactivate();
    sky.setVisible(false);
}

void PlanetB_OpposingWinds::updateSection(float dt) {
    switch (phase) {
    case storm:
        if (phaseTime >= stormSeconds.now())
            phase = calming;
        break;
    case calming:
        if (toTheLeft->readyToAppear() && toTheRight->readyToAppear()) {
            exit();
            phase = gone;
        }
        break;
    }
    if (phase == gone)
        return;
    updateWalls(dt);
    updateLightning(dt);
    blow();
}

void PlanetB_OpposingWinds::updateWalls(float dt) {
    for (auto* wall : {&toTheLeft, &toTheRight}) {
        auto& other = wall == &toTheLeft ? toTheRight : toTheLeft;
        if (phase == storm && (*wall)->readyToAppear() && other->movementIsEnding())
            (*wall)->startMovement();
        (*wall)->tick(dt);
    }
}

void PlanetB_OpposingWinds::updateLightning(float dt) {
    lightningClock += dt;
    if (sectionTime > firstLightning && lightningClock > lightningInterval && randomBelow(lightningOdds) == 0) {
        lightningClock = 0;
        sky.flash();
        SoundControl::getInstance()->playSound(soundfxtypes::planetlight_a);
    }
}

// A floater is caught as soon as its middle has sunk into the curtain.
void PlanetB_OpposingWinds::blow() {
    const auto catches = [](const PlanetB_OpposingWinds_CloudGroup& wall, const Enemy_Floater& floater) {
        const Rect wind = wall.getWindRect();
        const float y = floater.getCollisionPosition().y;
        return y < wind.y && y > wind.y + wind.height;
    };
    for (Enemy_Floater* floater : floaters) {
        if (floater->position().y > shelter)
            continue;
        if (catches(*toTheLeft, *floater))
            floater->applyWind(left);
        else if (catches(*toTheRight, *floater))
            floater->applyWind(right);
    }
}
