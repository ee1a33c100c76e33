#include "WaterB1_MeteorRain.h"

#include "ByDifficulty.h"
#include "Enemy_BackgroundBomber.h"
#include "Enemy_WaterHunter.h"
#include "Enemy_WaterShip.h"
#include "Moon.h"
#include "sheet_water_b1b2.h"

namespace {

using namespace sheets::water_b1b2;

struct Timing {
    float wait, moonlight, shower, afterwards;
};
// BEGINNER never comes here.
constexpr ByDifficulty<Timing> timing = {{}, {1, 2, 15.5f, 24.5f}, {2, 5, 25, 36}, {2, 5, 25, 36}};
constexpr float riseSeconds = 5, risenWay = 125;

struct Cloud {
    float y, seconds;
    int z;
};
constexpr Cloud cloudTable[] = {{-137, 5, 5}, {-157, 4, 6}, {-186, 3, 11}, {-221, 2.5f, 16}};
constexpr float cloudStep = 0.55f, cloudFade = 0.5f; // seconds from one to the next, and for each
// They clear more softly, after the planet. The ship begins to sink while the last ones still fade.
constexpr float clearingDelay = 0.6f, clearingStep = 0.2f, clearingFade = 1, clearingSeconds = 1.65f;

constexpr float horizonY = -117;
constexpr Vec2 planetPlace{288, -141};
constexpr int planetZ = 2;

constexpr NearMeteor easyMeteors[] = {{100, 500, 0}, {200, 400, 1.5f}, {400, 100, 3}, {450, 200, 4.5f},
                                      {10, 350, 6},  {110, 450, 7.5f}, {400, 50, 9},  {380, 30, 10.5f},
                                      {80, 380, 12}, {40, 400, 13.5f}};
constexpr NearMeteor normalMeteors[] = {
    {200, 400, 0}, {300, 300, 0.75f}, {400, 200, 1.5f},  {110, 250, 2.25f}, {210, 350, 2.75f}, {310, 450, 3.25f},
    {410, 50, 4},  {450, 100, 4.5f},  {100, 500, 5},     {200, 400, 5.5f},  {300, 300, 6},     {400, 200, 6.5f},
    {10, 100, 7},  {110, 250, 7.5f},  {210, 350, 8.25f}, {310, 450, 8.5f},  {450, 100, 8.75f}};
constexpr NearMeteor hardMeteors[] = {{100, 500, 0}, {200, 400, 0.5f},  {300, 300, 1},   {400, 200, 1.5f},
                                      {10, 100, 2},  {110, 250, 2.5f},  {210, 350, 3},   {310, 450, 3.5f},
                                      {410, 50, 4},  {450, 100, 4.5f},  {100, 500, 5},   {200, 400, 5.5f},
                                      {300, 300, 6}, {400, 200, 6.5f},  {10, 100, 7},    {110, 250, 7.5f},
                                      {210, 350, 8}, {310, 450, 8.25f}, {410, 50, 8.5f}, {450, 100, 8.75f}};
constexpr ByDifficulty<std::span<const NearMeteor>> nearMeteors = {{}, easyMeteors, normalMeteors, hardMeteors};

enum Name { carrier, shipCarrier, bomber, hunter1, hunter2, hunter3, hunter4, ship1, ship2 };
struct Cast {
    int hunters, ships;
    bool hasShipCarrier;
};
constexpr ByDifficulty<Cast> castByDifficulty = {{}, {2, 0, false}, {4, 2, true}, {4, 2, false}};

// clang-format off
constexpr Wave easy[] = {
    {0.5f, hunter1, 0, {300, 20}, {curve(-330, -200).bulge(-50)}},
    {2, hunter2, 0, {350, 20}, {curve(-380, -230).bulge(-50)}},
    {13, carrier, 0, {500, -140}, {move(-520, 0).pace(0.9f)}},
    {17.5f, bomber, 0, {600, -100}, {}},
    {21.5f, hunter1, 1, {510, -30}, {move(-540, 0)}},
    {24.5f, hunter2, 1, {-30, -180}, {move(540, 0)}},
    {27.5f, hunter1, 2, {510, -100}, {move(-540, 0).fire()}},
    {30.5f, hunter2, 2, {-20, -200}, {move(540, 0).fire()}},
    {33.5f, hunter1, 3, {510, -50}, {move(-540, 0)}},
    {36.5f, hunter2, 3, {-30, -130}, {move(540, 0)}},
    {39.5f, hunter1, 4, {510, -100}, {move(-540, 0).fire()}},
    {42.5f, hunter2, 4, {-30, -220}, {move(540, 0)}},
};

constexpr Wave normal[] = {
    {0.5f, ship1, 0, {510, -100}, {move(-540, 0).fire()}},
    {1.75f, ship2, 0, {510, -180}, {move(-540, 0).pace(0.6f, 1).fire()}},
    {3, hunter1, 0, {250, -310}, {curve(150, 280).bulge(-50).pace(0.9f), move(50, 0).pace(3, 1),
         curve(-450, 60).bulge(30).pace(0.75f).fire()}},
    {4, hunter2, 0, {300, -310}, {curve(100, 220).bulge(-50).pace(0.9f), move(50, 0).pace(3, 1),
         move(-500, 0).pace(0.75f, 1).fire()}},
    {5, hunter3, 0, {350, -310}, {curve(50, 160).bulge(-50).pace(0.9f), move(50, 0).pace(3, 1),
         move(-500, -40).pace(0.75f).fire()}},
    {6, hunter4, 0, {400, -310}, {curve(0, 100).bulge(-50).pace(0.9f), move(50, 0).pace(3, 1),
         curve(-450, -130).bulge(30).pace(0.75f).fire()}},
    {31, carrier, 0, {500, -140}, {move(-520, 0).pace(0.9f)}},
    {33, bomber, 0, {600, -100}, {}},
    {37, hunter1, 1, {-30, -30}, {move(360, -110), move(40, 0), move(-50, -10), move(-350, -100).fire()}},
    {39, hunter2, 1, {-30, -180}, {move(360, 100), move(40, 0), move(-50, 10), move(-350, 90).fire()}},
    {42, hunter3, 1, {510, -160}, {move(-540, 20).fire()}},
    {44, hunter4, 1, {-30, -210}, {move(540, 80)}},
    {46, hunter1, 2, {510, -50}, {move(-540, -50).fire()}},
    {48, hunter2, 2, {-30, -230}, {move(540, 80)}},
    {50, hunter3, 2, {510, -100}, {move(-360, -10), move(-40, 0), move(50, 0), move(350, -10).fire()}},
    {53, hunter4, 2, {-30, -220}, {move(540, 80)}},
    {55, hunter1, 3, {510, -30}, {move(-540, -10)}},
    {57, hunter2, 3, {-30, -180}, {move(360, 50).fire(), move(40, 0), move(-50, 10), move(-350, 40).fire()}},
    {60, hunter3, 3, {510, -100}, {move(-540, 80).fire()}},
    {62, hunter4, 3, {-30, -200}, {move(540, 120).fire()}},
    {64, hunter1, 4, {510, -50}, {move(-360, -35), move(-40, 0), move(50, -5), move(350, -30).fire()}},
    {66, hunter2, 4, {-30, -130}, {move(360, -40).fire(), move(40, 0), move(-50, -10), move(-350, -30).fire()}},
    {73, ship1, 1, {440, -310}, {curve(-1, 340).bulge(100).fire()}},
    {75.5f, carrier, 1, {500, -230}, {move(-520, 280)}},
    {76.5f, shipCarrier, 0, {500, -280}, {move(-520, 280)}},
};

constexpr Wave hard[] = {
    {0.5f, ship1, 0, {510, -100}, {move(-540, 0).fire()}},
    {1.75f, ship2, 0, {510, -180}, {move(-540, 0).pace(0.6f, 1).fire()}},
    {3, hunter1, 0, {250, -310}, {curve(150, 280).bulge(-50).pace(0.9f), move(50, 0).pace(3, 1),
         curve(-450, 60).bulge(30).pace(0.75f).fire()}},
    {4, hunter2, 0, {300, -310}, {curve(100, 220).bulge(-50).pace(0.9f), move(50, 0).pace(3, 1),
         move(-500, 0).pace(0.65f, 1).fire()}},
    {5, hunter3, 0, {350, -310}, {curve(50, 160).bulge(-50).pace(0.9f), move(50, 0).pace(3, 1),
         move(-500, -40).pace(0.55f).fire()}},
    {6, hunter4, 0, {400, -310}, {curve(0, 100).bulge(-50).pace(0.9f), move(50, 0).pace(3, 1),
         curve(-450, -130).bulge(30).pace(0.45f).fire()}},
    {22, carrier, 0, {500, -140}, {move(-520, 0).pace(0.8f)}},
    {31, bomber, 0, {600, -100}, {}},
    {35, hunter1, 1, {-30, -180}, {move(360, 100), move(40, 0), move(-50, 10), move(-350, 90).fire()}},
    {37, hunter2, 1, {-30, -30}, {move(360, -110), move(40, 0), move(-50, -10), move(-175, -60),
         move(-175, -60).fire()}},
    {40, hunter3, 1, {510, -80}, {move(-540, -20).fire()}},
    {42, hunter4, 1, {-30, -160}, {move(540, 80)}},
    {44, hunter1, 2, {510, -40}, {move(-540, -60).fire()}},
    {46, hunter2, 2, {-30, -160}, {move(540, -100).fire()}},
    {48, hunter3, 2, {510, -100}, {move(-360, -10), move(-40, 0), move(50, 0), move(350, -10).fire()}},
    {51, hunter4, 2, {-30, -220}, {move(540, 80)}},
    {53, hunter1, 3, {510, -30}, {move(-540, -10)}},
    {55, hunter2, 3, {-30, -180}, {move(360, 50).fire(), move(40, 0), move(-50, 10), move(-350, 40).fire()}},
    {58, hunter3, 3, {510, -100}, {move(-540, 80).fire()}},
    {60, hunter4, 3, {-30, -180}, {move(540, -120).fire()}},
    {62, hunter1, 4, {510, -50}, {move(-360, -35), move(-40, 0), move(50, -5), move(350, -30).fire()}},
    {64, hunter2, 4, {-30, -130}, {move(360, -40).fire(), move(40, 0), move(-50, -10), move(-350, -30).fire()}},
    {66, hunter3, 4, {510, -100}, {move(-540, 80)}},
    {70, hunter4, 4, {-30, -180}, {move(540, 140).fire()}},
    {72.5f, ship1, 1, {440, -310}, {curve(-1, 340).bulge(100).fire()}},
    {75, carrier, 1, {500, -230}, {move(-520, 280)}},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> scripts = {{}, easy, normal, hard};

}

WaterB1_MeteorRain::WaterB1_MeteorRain()
    : sky(addBatch("water_b1b2.png", 0)),
      background(addBatch("water_a.png", 1)),
      enemies(addBatch("waterenemies.png", 2)),
      moons(*sky, 0),
      clouds(makeClouds(*sky)),
      meteors(*sky, {clouds[1], clouds[2]}) {
    setPosition(restPosition);
    air = sky->addSprite(sheets::water_b1b2::sky, -1);
    air->setAnchor({0, 1});
    air->setScale(480 / sheets::water_b1b2::sky.width, 10);
    horizon = sky->addSprite(cloudHorizon);
    horizon->setAnchor({0, 1});
    horizon->setPosition(0, horizonY);
    horizon->setOpacity(0);
    planet = Moon{_typeStage::none, planetUpper}.addTo(*sky, planetPlace, planetZ);
    planet->setAnchor({0.5f, 0});
    planet->setOpacity(0);
    exitSeconds = 5;
}

WaterB1_MeteorRain::Clouds WaterB1_MeteorRain::makeClouds(SpriteBatch& sky) {
    Clouds made;
    for (std::size_t i = 0; i < made.size(); i++) {
        const auto& [y, seconds, z] = cloudTable[i];
        made[i] = ScrollingStripe::add(sky, cloudStripe[i], {0, y}, seconds, z);
        made[i]->setOpacity(0);
    }
    return made;
}

void WaterB1_MeteorRain::initEnemies() {
    const Cast& cast = castByDifficulty.now();
    script = scripts.now();
    meteors.setScript(nearMeteors.now());
    enlistCarrier(carrier, _typeItem::powerUp);
    if (cast.hasShipCarrier)
        enlistCarrier(shipCarrier, _typeItem::extraShip);
    enlist<Enemy_BackgroundBomber>(bomber, *background);
    enlistSeveral<Enemy_WaterHunter>(cast.hunters, hunter1, *enemies);
    enlistSeveral<Enemy_WaterShip>(cast.ships, ship1, *enemies);
}

void WaterB1_MeteorRain::updateSection(float dt) {
    const Timing& times = timing.now();
    switch (phase) {
    case waiting:
        if (phaseTime >= times.wait) {
            moons.appear();
            moons.drift(times.moonlight + times.shower + times.afterwards + riseSeconds + 11);
            phase = moonlight;
        }
        break;
    case moonlight:
        if (phaseTime >= times.moonlight) {
            gatherClouds();
            phase = gathering;
        }
        break;
    case gathering:
        if (phaseTime >= cloudStep * float(clouds.size())) {
            planet->run(action::fadeTo(WaterMoons::fadeSeconds, WaterMoons::opacity));
            phase = shower;
        }
        break;
    case shower:
        meteors.launch(phaseTime);
        if (phaseTime >= times.shower)
            phase = afterTheShower;
        break;
    case afterTheShower:
        if (phaseTime >= times.afterwards) {
            clearClouds();
            phase = clearing;
        }
        break;
    case clearing:
        if (phaseTime >= clearingSeconds) {
            rise();
            phase = rising;
        }
        break;
    case rising:
        if (phaseTime >= riseSeconds) {
            exit();
            phase = leaving;
        }
        break;
    }
    meteors.tick(dt);
}

// From the nearest to the horizon.
void WaterB1_MeteorRain::gatherClouds() {
    for (std::size_t i = 0; i < clouds.size(); i++)
        clouds[i]->run(
            action::sequence({action::delay(cloudStep * float(clouds.size() - 1 - i)), action::fadeIn(cloudFade)}));
    horizon->run(action::sequence({action::delay(cloudStep * float(clouds.size() - 1)), action::fadeIn(cloudFade)}));
}

// The planet has to go first: behind the clouds its foot is flat. They follow, from the horizon to the nearest.
void WaterB1_MeteorRain::clearClouds() {
    const auto clear = [](Sprite& sprite, float delay) {
        sprite.run(action::sequence({action::delay(delay), action::fadeOut(clearingFade)}));
    };
    clear(*planet, 0);
    clear(*horizon, clearingDelay);
    for (std::size_t i = 0; i < clouds.size(); i++)
        clear(*clouds[i], clearingDelay + clearingStep * float(i));
}

void WaterB1_MeteorRain::rise() {
    meteors.closeHoles();
    air->run(action::moveBy(riseSeconds, {0, risenWay}));
    moons.rise(2 * riseSeconds, risenWay);
    moons.disappear(2 * riseSeconds);
}
