#include "PlanetD_MetallicSea.h"

#include "ByDifficulty.h"
#include "Enemy_ElectricSphere.h"
#include "Enemy_LightningBolt.h"
#include "Enemy_PlanetGeyser.h"
#include "Enemy_SparkThrower.h"
#include "MetallicSeaHeatDrainer.h"
#include "PlayerShip.h"
#include "Random.h"
#include "ScrollSteps.h"
#include "Steps.h"
#include "TileMap.h"
#include "outline_planetcave.h"
#include "sheet_planet_d.h"

#include <algorithm>

namespace {

using namespace sheets::planet_d;
using enum directions;

// clang-format off
// The way past the ship.
constexpr ScrollStep way[] = {
    {-1, 0, 3}, {-1, 0.1f, 2}, {-0.8f, 0.1f}, {-0.6f, 0.2f}, {-0.4f, 0.3f}, {-0.2f, 0.4f}, {-0.1f, 0.5f, 2},
    {0, 0.5f}, {0, 0.4f}, {0, 0.3f}, {-0.8f, 0.2f}, {-0.7f, 0, 2}, {-0.5f, 0.4f}, {0, 0.5f}, {0.4f, 0.4f},
    {0.5f, 0.4f}, {0.4f, 0.4f}, {0.3f, 0.3f}, {0.1f, 0.3f}, {0, 0.4f}, {-0.3f, 0.3f}, {-0.6f, 0.2f}, {-1, 0, 3},
    {-0.5f, 0.5f, 4}, {-0.1f, 0.4f, 2}, {-0.5f, 0.5f, 3}, {-0.5f, 0.4f}, {-1, 0, 3}, {-0.6f, 0.4f},
    {-0.5f, 0.5f, 4}, {-0.5f, 0.4f}, {-0.5f, 0.3f}, {-0.7f, 0}, {-0.7f, 0.1f}, {-0.4f, 0.5f, 2}, {-0.4f, 0.4f},
    {-0.4f, 0.3f}, {-0.5f, 0.2f}, {-0.4f, 0}, {-0.5f, -0.5f, 2}, {-0.4f, -0.5f}, {0, -0.5f}, {0, 0.5f, 2},
    {-0.4f, 0.4f, 2}, {-0.5f, 0.4f}, {-1, 0, 2}, {-1, 0.1f, 2}, {-1, 0.2f}, {-1, 0}, {-0.5f, 0.4f}, {0, 0.5f},
    {0, 0.4f}, {0.5f, 0.3f}, {0.6f, 0.3f}, {0.8f, 0.4f}, {0, 0.5f}, {-0.5f, 0.5f}, {-1, 0.2f}, {-1, 0, 3},
};
// clang-format on
constexpr ByDifficulty<float> moveSeconds = {2, 2, 1.5f, 1.5f};
constexpr int outOfTheEntrance = 6, lastMoveInside = 80;
constexpr Vec2 start{480, 320};

// Where the cave comes back on the other side there is less room for rock.
constexpr CaveWalls::Surface rock(int copies) {
    return {.depth = 27, .copies = copies, .slippery = true, .slideOut = 0, .slideDepth = 40};
}

enum Name { carrier, sphere1, sphere2, ball1, ball2 };

// All but the carrier fly in the cave and move on with it.
constexpr auto& at = PlanetD_MetallicSea::at;
constexpr Leg strike(directions corner, float column, float row) {
    return Enemy_LightningBolt::strike(corner, at(column, row).x, at(column, row).y);
}

// The released ship drifts with the cave.
void carryExtraShipAlong(Enemy& enemy) {
    carryExtraShip(enemy);
    GameControl::getInstance()->setStageTimes100PX({-0.8f, 0.8f});
}

// The cave moves on while they come: spheres begin far enough back on their way to be out of sight.
// clang-format off
constexpr Wave easy[] = {
    {5, sphere1, 0, at(1, 3), {move(-300, 0).pace(1.5f).fire()}},
    {5, sphere2, 0, at(1, 6), {move(-300, 0).pace(1.5f).fire()}},
    {24.88f, sphere1, 1, at(39, 20.5f), {move(0, 316).pace(1.2f).fire()}},
    {26.38f, sphere2, 1, at(39, 22.5f), {move(0, 266).pace(1.2f).fire()}},
    {29, sphere1, 2, at(46, 26.5f), {move(-164, 0).pace(1.2f), curve(-100, 80).bulge(50).pace(1.2f), move(0, 200).pace(1.2f).fire()}},
    {31, sphere2, 2, at(46, 26.5f), {move(-164, 0).pace(1.2f), curve(-100, 80).bulge(50).pace(1.2f), move(0, 200).pace(1.2f).fire()}},
    {49, sphere1, 3, at(48, 49.5f), {move(-200, 150).pace(1.2f), move(0, 150).pace(1.2f), move(200, 150).pace(1.2f)}},
    {51, sphere2, 3, at(48, 49.5f), {move(-200, 150).pace(1.2f), move(0, 150).pace(1.2f), move(200, 150).pace(1.2f)}},
    {59, carrier, 0, {500, -170}, {move(-520, 0)}},
    {62, ball1, 0, {}, {strike(upLeft, 60, 47.5f)}},
    {64, ball2, 0, {}, {strike(upRight, 66, 50)}},
    {83.77f, sphere1, 4, at(101, 77), {move(-288, 0).pace(1.2f), move(-200, 150).pace(1.2f)}},
    {83.77f, sphere2, 4, at(101, 79), {move(-304, 0).pace(1.2f), move(-200, 150).pace(1.2f)}},
    {104, sphere1, 5, at(147, 102), {move(-200, 150).pace(1.2f), move(-256, 0).pace(1.2f), move(-200, 150).pace(1.2f)}},
    {105.5f, sphere2, 5, at(147, 102), {move(-200, 150).pace(1.2f), move(-256, 0).pace(1.2f), move(-200, 150).pace(1.2f)}},
    {113, carrier, 1, {370, -320}, {move(-350, 350)}, carryExtraShipAlong},
    {146.65f, sphere1, 6, at(209.5f, 114), {move(-208, 0).pace(1.2f), move(-320, 96).pace(1.2f), move(-200, 0).pace(1.2f)}},
    {147.46f, sphere2, 6, at(212.5f, 114), {move(-304, 0).pace(1.2f), move(-320, 96).pace(1.2f), move(-200, 0).pace(1.2f)}},
    {169.28f, sphere1, 7, at(224.5f, 135), {move(-530, 0).pace(1.5f)}},
    {169.28f, sphere2, 7, at(224.5f, 137), {move(-530, 0).pace(1.5f)}},
};

constexpr Wave normal[] = {
    {5, sphere1, 0, at(1, 3), {move(-150, 0).pace(1.5f), move(-150, 0).pace(1.5f).fire()}},
    {5.5f, sphere2, 0, at(-14, 6), {move(300, 0).pace(0.6f), move(700, 0).pace(0.6f).fire()}},
    {19.87f, sphere1, 1, at(39, 20.5f), {move(0, 316).pace(1.4f).fire()}},
    {21.23f, sphere2, 1, at(35, 23), {move(0, 282).pace(1.4f).fire()}},
    {24, sphere1, 2, at(46, 26.5f), {move(-164, 0).pace(1.4f), curve(-100, 80).bulge(50).pace(1.4f), move(0, 200).pace(1.4f).fire()}},
    {26, sphere2, 2, at(46, 26.5f), {move(-164, 0).pace(1.4f), curve(-100, 80).bulge(50).pace(1.4f), move(0, 100).pace(1.4f).fire()}},
    {40, sphere1, 3, at(48, 49.5f), {move(-200, 150).pace(1.4f), move(0, 150).pace(1.4f), move(200, 150).pace(1.4f)}},
    {41.16f, sphere2, 3, at(49, 50.25f), {move(-232, 174).pace(1.4f), move(0, 150).pace(1.4f), move(200, 150).pace(1.4f)}},
    {47, carrier, 0, {500, -170}, {move(-520, 0).pace(0.8f)}},
    {47.5f, ball1, 0, {}, {strike(upLeft, 60, 47.5f)}},
    {49, ball2, 0, {}, {strike(upRight, 66, 50)}},
    {64.83f, sphere1, 4, at(102.5f, 77), {move(-336, 0).pace(1.4f), move(-200, 150).pace(1.4f)}},
    {64.83f, sphere2, 4, at(102.5f, 79), {move(-352, 0).pace(1.4f), move(-200, 150).pace(1.4f)}},
    {81.48f, sphere1, 5, at(148.5f, 102.975f), {move(-248, 161.2f).pace(1.5f), move(-256, 0).pace(1.5f)}},
    {82.14f, sphere2, 5, at(149.5f, 103.625f), {move(-280, 182).pace(1.5f), move(-256, 0).pace(1.5f)}},
    {86.5f, carrier, 1, {370, -320}, {move(-350, 350)}, carryExtraShipAlong},
    {111, sphere1, 6, at(208, 114), {move(-160, 0).pace(1.4f), move(-320, 96).pace(1.4f), move(-200, 0).pace(1.4f)}},
    {111.56f, sphere2, 6, at(211.5f, 114), {move(-272, 0).pace(1.4f), move(-320, 96).pace(1.4f), move(-200, 0).pace(1.4f)}},
    {127.69f, sphere1, 7, at(223, 135), {move(-482, 0).pace(1.6f)}},
    {128.08f, sphere2, 7, at(225, 137), {move(-546, 0).pace(1.6f)}},
};
// clang-format on

constexpr ByDifficulty<std::span<const Wave>> waves = {{}, easy, normal, normal};

// Those that live in the rock, from the entrance to the exit.
struct Thrower {
    Vec2 place;
    directions direction;
};
constexpr Thrower throwers[] = {
    {at(16, 8.25f), up},   {at(34, 6), downLeft},     {at(46, 34.9f), down},      {at(79.1f, 55.9f), downLeft},
    {at(84, 66.9f), down}, {at(118, 86.2f), upRight}, {at(130, 90.8f), downLeft}, {at(209.7f, 131.5f), downLeft},
};

struct Geyser {
    Vec2 place;
    bool hangs;
    ByDifficulty<Enemy_PlanetGeyser::Rhythm> rhythm;
};
constexpr Enemy_PlanetGeyser::Rhythm usual{1, 1, 1, 1, 1, 1}, shortJet{1, 1, 1, 1, 0.5f, 1},
    hasty{1, 0.5f, 1, 0.5f, 0.25f, 3};
constexpr Geyser geysers[] = {
    {at(52, 23.9f), true, {usual, usual, shortJet, shortJet}},
    {at(110, 80.1f), false, {usual, usual, hasty, hasty}},
};

struct ColdZone {
    Vec2 middle;
    float width;
};
constexpr ColdZone coldZones[] = {
    {at(163, 107), 250},       {at(173, 103), 200}, {at(182, 111), 250},
    {at(197.5f, 112.5f), 250}, {at(210, 114), 250}, {at(216, 123), 250},
};

constexpr float cold = -0.2f;
constexpr ByDifficulty<float> warningTime = {114, 114, 89, 89};

constexpr float riseSeconds = 2, brightenSeconds = 1.5f, waitSeconds = 1.5f, openSeconds = 1.5f;
constexpr std::uint8_t darkest = 50, flickerLow = 200;
constexpr float flickerSeconds = 0.15f;

void setGrey(Node& node, int value) {
    const auto grey = std::uint8_t(value);
    node.setColor({grey, grey, grey});
}

}

PlanetD_MetallicSea::PlanetD_MetallicSea()
    : cave(std::make_shared<Node>()),
      warning("WARNING: EXTREMELY", "LOW TEMPERATURES AHEAD", warningTime.now()) {
    riseFromBelow(riseSeconds);
    auto depth = addBatch("planet_d.png", 0);
    const auto addDepth = [&](std::span<const Rect> frames, int tileSize, float frameSeconds, float slowness) {
        auto tiles = ScrollingTilemap::create(*depth, 1, tileSize, tileSize);
        tiles->addInParent(*depth, int(depth->children().size()));
        for (const Rect& frame : frames)
            tiles->addAnimationFrame(frame);
        tiles->setAnimationFrametime(frameSeconds);
        tiles->scroll(-slowness, slowness);
        setGrey(*tiles, darkest);
        return tiles;
    };
    farDepth = addDepth(metalDepthFar, 60, 0.3f, 10);
    nearDepth = addDepth(metalDepthNear, 75, 0.1f, 4);

    namespace outline = outlines::planetcave;
    addChild(cave, 1);
    cave->setPosition(start);
    for (const outlines::Map& part : outline::maps) {
        auto map = std::make_shared<TileMap>(part.file);
        map->setAnchor({0, 1});
        map->setPosition(at(float(part.column), float(part.row)));
        cave->addChild(map, 0);
    }
    addSpikes(*addToCave("planet_d.png", -1));
    hazards = addToCave("planetenemies.png", 2);
    currents = addToCave("planetenemies2.png", 3);

    walls.addSurface(outline::ceiling, rock(4));
    walls.addSurface(outline::ceilingForTwo, rock(2));
    walls.addSurface(outline::ceilingForOne, rock(1));
    walls.addSurface(outline::floor, rock(4));
    walls.addSurface(outline::floorForThree, rock(3));
    walls.addSurface(outline::floorForOne, rock(1));
    temperature = cold;
    exitSeconds = 8;
}

std::shared_ptr<SpriteBatch> PlanetD_MetallicSea::addToCave(const std::string& file, int z) {
    auto batch = std::make_shared<SpriteBatch>(file);
    batch->texture()->setNearest(true);
    cave->addChild(batch, z);
    return batch;
}

void PlanetD_MetallicSea::initEnemies() {
    script = waves.now();
    enlistCarrier(carrier, _typeItem::powerUp);
    placeHazards();
    enlistSeveral<Enemy_ElectricSphere>(2, sphere1, *currents);
    enlistSeveral<Enemy_LightningBolt>(2, ball1, *currents);
}

void PlanetD_MetallicSea::placeHazards() {
    for (const Geyser& each : geysers) {
        auto& geyser = place<Enemy_PlanetGeyser>(*hazards);
        geyser.setPosition(each.place);
        geyser.configDurationsProp(each.rhythm.now());
        geyser.turnUpsideDown(each.hangs);
    }
    for (const Thrower& each : throwers)
        place<Enemy_SparkThrower>(*hazards, each.direction).setPosition(each.place);
    auto water = addToCave("planetenemies.png", -2); // behind the rock: the cold never hides a wall
    for (const ColdZone& each : coldZones)
        place<MetallicSeaHeatDrainer>(*water, each.width).setPosition(each.middle);
}

// The galleries lie behind it.
void PlanetD_MetallicSea::exit() {
    StageSection::exit();
    for (const auto& depth : {farDepth, nearDepth})
        depth->run(action::fadeOut(openSeconds));
}

void PlanetD_MetallicSea::updateSection(float dt) {
    switch (phase) {
    case rising:
        if (runningActions() == 0)
            phase = brightening;
        break;
    case brightening: {
        const int grey = std::min(255, darkest + int(phaseTime / brightenSeconds * (255 - darkest)));
        setGrey(*farDepth, grey);
        setGrey(*nearDepth, grey);
        if (grey == 255)
            phase = waiting;
        break;
    }
    case waiting:
        if (phaseTime > waitSeconds) {
            journey = cave->run(scrollAlong(way, moveSeconds.now()));
            phase = winding;
        }
        break;
    case winding:
        flicker(dt);
        warning.tick(sectionTime);
        if (currentMove() == outOfTheEntrance)
            playerShip->setCurrentRespawnStyle(_typeRespawn::freePlace);
        if (currentMove() > lastMoveInside) {
            exit();
            phase = left;
        }
        break;
    }
    farDepth->tick(dt);
    nearDepth->tick(dt);
    walls.addImpactAreas(*cave);
}

int PlanetD_MetallicSea::currentMove() const {
    return wholeSteps(journey.elapsed(), moveSeconds.now());
}

void PlanetD_MetallicSea::flicker(float dt) {
    if (stepIsOver(flickerClock, dt, flickerSeconds))
        setGrey(*farDepth, flickerLow + int(randomBelow(255 - flickerLow)));
}
