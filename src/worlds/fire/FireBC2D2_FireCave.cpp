/*
 * Scrolls the cave past the ship and turns its course into a chain of phases. The constructor
 * builds maps and walls, enter() starts the first stretch, and updateSection() waits for the
 * journey's end or for a column at the left edge to step to the next phase. After the duel with
 * the miniboss the chosen path decides which stretch runs, whether the foreground is seen and
 * where the section ends. The miniboss, the flood and the tunnel's stones come from initEnemies(),
 * so that has to run before the first update.
 */
#include "FireBC2D2_FireCave.h"

#include "BossFight.h"
#include "ByDifficulty.h"
#include "FireMiniboss.h"
#include "LavaTunnelFlood.h"
#include "LavaTunnelStone.h"
#include "PlayerShip.h"
#include "TileMap.h"
#include "outline_firecave.h"

namespace {

// clang-format off
// The way past the ship; the fight and the choice lie between the first part and the others.
constexpr ScrollStep toTheFork[] = {
    {-1, 0, 3}, {-1, 0.1f}, {-1, 0.2f}, {-1, 0.3f, 4}, {-1, 0.2f, 3}, {-1, 0.15f}, {-1, 0, 3}, {-1, 0.1f}, {-1, 0.2f},
    {-1, 0.3f}, {-1, 0.2f}, {-1, 0.1f}, {-0.9f, 0, 2},
};
// Negative y lowers the cave, so the ship climbs. The first row keeps the -0.9 in x with which
// toTheFork ends.
constexpr ScrollStep stepsIntoTheOpen[] = {
    {-0.9f, -0.3f}, {-1, -0.3f, 3}, {-1, -0.2f, 2}, {-1, -0.1f}, {-1, 0, 3}, {-0.8f, 0.2f},
};
// Positive y lifts the cave, so the ship dives. The row with 40 is the long level tunnel, and the
// negative rows behind it bring the ship up through the shaft.
constexpr ScrollStep stepsThroughTheTunnel[] = {
    {-0.8f, 0.3f}, {-0.8f, 0.4f, 2}, {-0.8f, 0.5f, 3}, {-0.8f, 0.4f}, {-0.9f, 0}, {-1, 0, 40}, {-1, -0.2f},
    {-0.9f, -0.3f}, {-0.8f, -0.4f}, {-0.7f, -0.6f}, {-0.6f, -0.7f}, {-0.5f, -0.7f}, {-0.5f, -0.6f}, {-0.5f, -0.5f},
    {-0.5f, -0.4f}, {-0.6f, -0.4f}, {-0.7f, -0.4f}, {-0.8f, -0.3f}, {-0.9f, -0.2f}, {-1, -0.2f}, {-1, -0.1f},
    {-1, 0, 4},
};

// Behind the walls all is solid: corner, width and height in pixels, from the left to the right.
constexpr Rect solidRock[] = {
    {64, 32, 896, 280}, {1888, 352, 96, 280}, {1984, 416, 64, 280}, {2048, 464, 2432, 280},
    {96, 256, 704, -280}, {960, 288, -160, -280}, {1120, 320, -160, -280}, {1184, 352, -64, -280},
    {1248, 384, -64, -280}, {1312, 416, -64, -280}, {1376, 480, -64, -280}, {1472, 544, -96, -280},
    {1472, 608, 512, -280}, {1984, 672, 384, -280}, {2400, 704, -64, -280}, {3232, 736, -64, -280},
    {3296, 768, -64, -280}, {3296, 816, 416, -280}, {3808, 832, -96, -280}, {3872, 864, -64, -280},
    {3936, 896, -64, -280}, {4000, 960, -64, -280}, {4000, 1008, 736, -280}, {4832, 1056, -96, -280},
    {4896, 1120, -64, -280}, {4960, 1152, -64, -280}, {5024, 1216, -64, -280}, {5088, 1248, -64, -280},
    {5152, 1312, -64, -280}, {5216, 1344, -64, -280}, {5280, 1408, -64, -280}, {5280, 1465.6f, 1024, -280},
    {4640, 736, 100, -32}, {4768, 704, 100, -96}, {4864, 640, 100, -192}, {4960, 576, 200, -320},
    {5184, 544, 640, -480}, {5280, 1088, 100, 32}, {5344, 1120, 100, 64}, {5440, 1184, 100, 64},
    {5504, 1254.4f, 800, 32},
    {13760, 1273.6f, -576, 280}, {13856, 1216, -96, 280}, {13952, 1184, -96, 280}, {14112, 1152, -160, 280},
    {14208, 1088, -96, 280}, {14304, 1056, -96, 560}, {14368, 960, -64, 560}, {14432, 640, -64, 280},
    {14656, 480, -224, 280}, {14752, 448, -96, 280}, {14880, 416, -128, 280}, {14944, 320, -64, 280},
    {15040, 160, -96, 280}, {15104, 128, -64, 280}, {15264, 96, -160, 280}, {15264, 64, 704, 280},
    {13888, 1446.4f, -736, -280}, {13920, 1408, 256, -280}, {14176, 1344, 96, -280}, {14272, 1312, 96, -280},
    {14368, 1280, 128, -280}, {14496, 1152, 128, -280}, {14624, 672, 160, -560}, {14752, 608, 128, -560},
    {14880, 576, 128, -280}, {15008, 512, 160, -280}, {15168, 320, 64, -280}, {15232, 256, 64, -280},
    {15296, 224, 352, -280}, {15648, 192, 320, -280},
};
// clang-format on

constexpr ByDifficulty<float> stepSeconds = {2, 2, 1.8f, 1.8f};
// The cave's top left corner begins at the right edge of the screen, so the rock slides in from
// there.
constexpr Vec2 start{480, 320};

constexpr CaveWalls::Surface rock{.depth = 25};
constexpr CaveWalls::Surface tunnelRock{.depth = 25, .slippery = true, .slideOut = 10, .slideDepth = 15};

constexpr int shoreZ = 4; // in front of the flood

constexpr float caveHeat = 0.4f;
constexpr ByDifficulty<float> tunnelHeat = {0.6f, 0.6f, 0.6f, 0.75f};

// Columns of the cave, as they reach the left edge of the screen.
constexpr float outInTheOpen = 160, tunnelBegin = 182, tunnelEnd = 426, shaftEnd = 482;

// Counted on the screen, not in the cave; fight() converts it when the machine is due.
constexpr Vec2 minibossStart{600, 180};
constexpr PathChoice::Arrow upwards{{450, 200}, 45}, downwards{{450, 50}, 315};

}

FireBC2D2_FireCave::FireBC2D2_FireCave() : front(std::make_shared<Node>()) {
    namespace outline = outlines::firecave;
    // Both parents count columns from the same origin, so a map needs no correction for the one it
    // goes to. That holds as long as enter() and slide() treat the two nodes alike.
    for (const outlines::Map& map : outline::maps)
        addMap(map.inFront ? *front : *cave, map.file, positionInCave({float(map.column), float(map.row)}),
               {map.column == 0 ? 3.0f : -3.0f, -3}, 0);
    auto shore = std::make_shared<TileMap>(outline::floodShore.file);
    shore->setAnchor({0, 1});
    shore->setPosition(positionInCave({float(outline::floodShore.column), float(outline::floodShore.row)}));
    cave->addChild(shore, shoreZ);
    walls.addSurface(outline::mainCeiling, rock);
    walls.addSurface(outline::mainFloor, rock);
    walls.addSurface(outline::island, rock);
    walls.addSurface(outline::tunnelCeiling, tunnelRock);
    walls.addSurface(outline::tunnelFloor, tunnelRock);
    walls.addSurface(outline::shaftUpperWall, rock);
    walls.addSurface(outline::shaftLowerWall, rock);
    walls.addBlocks(solidRock);
    temperature = caveHeat;
    exitSeconds = 8.5f;
}

void FireBC2D2_FireCave::enter() {
    FireCave::enter();
    addToForeground(front);
    cave->setPosition(start);
    front->setPosition(start - Vec2{0, 320}); // its parent's origin is the top of the play area
    slide(toTheFork);
    GameControl::getInstance()->setStageTimes100PX({-0.8f, 0});
}

void FireBC2D2_FireCave::deactivate() {
    // takePath() shows the foreground for the tunnel; it must not outlast the section.
    foreground->setVisible(false);
    FireCave::deactivate();
}

// Runs one action on both nodes, so that the rock in front stays in line with the cave. The
// journey tracks the cave's run alone, which is enough because both last equally long.
void FireBC2D2_FireCave::slide(std::span<const ScrollStep> steps) {
    const Action way = scrollAlong(steps, stepSeconds.now());
    journey = cave->run(way);
    front->run(way);
}

// Takes at most one step along the phases per call. The phase `left` has no case, so exit() is
// called once, while backdrop, walls and the miniboss's life are still kept up to date below the
// switch.
void FireBC2D2_FireCave::updateSection(float dt) {
    switch (phase) {
    case descending:
        if (journey.done())
            phase = fighting;
        break;
    case fighting:
        fight();
        break;
    case choosing:
        // Zero means that nothing is chosen yet, which is why the values of Path begin at 1.
        if (path != 0)
            takePath();
        break;
    case climbing:
        if (leftColumn() > outInTheOpen) {
            exit();
            phase = left;
        }
        break;
    case diving:
        if (leftColumn() > tunnelBegin) {
            GameControl::getInstance()->setStageTemperature(tunnelHeat.now());
            phase = inTunnel;
        }
        break;
    case inTunnel:
        if (leftColumn() > tunnelEnd) {
            playerShip->setCurrentRespawnStyle(_typeRespawn::freePlace);
            // Back from tunnelHeat to the value that the constructor set, 0.4.
            GameControl::getInstance()->setStageTemperature(temperature);
            phase = inShaft;
        }
        break;
    case inShaft:
        if (leftColumn() > shaftEnd) {
            exit();
            phase = left;
        }
        break;
    }
    // The stones don't know the flood, so its height is passed on to them in each update while it
    // is active.
    if (flood->getState() == entitystates::active)
        for (auto* stone : tunnelStones)
            stone->setLavaStreamTopY(flood->position().y);
    showBackdrop(backdropHere());
    walls.addImpactAreas(*cave);
    showLifeOf(*miniboss, dt);
}

// The section's clock stands still until the machine has fallen.
void FireBC2D2_FireCave::fight() {
    // Idle has two meanings here, told apart by the count of deaths: with none the machine is
    // still to be spawned, with one it has been beaten. While it is in another state there is
    // nothing to do.
    if (miniboss->getState() != entitystates::idle)
        return;
    if (miniboss->getNumTimesDead() == 0) {
        // Enemies live in the cave's coordinates, so the scrolling so far is taken off. With the
        // cave at {-5000, 300} the start becomes {5600, -120}, which is {600, 180} on the screen.
        miniboss->setStartPosition(minibossStart - cave->position());
        miniboss->spawn();
        setFreezeTime(true);
    } else {
        showFork(upwards, downwards);
        setFreezeTime(false);
        phase = choosing;
    }
}

void FireBC2D2_FireCave::takePath() {
    foreground->setVisible(path == throughTheTunnel);
    // The two arrays differ in length and so in type; the explicit span gives the conditional one
    // common type.
    slide(path == intoTheOpen ? std::span<const ScrollStep>(stepsIntoTheOpen) : stepsThroughTheTunnel);
    phase = path == intoTheOpen ? climbing : diving;
}

// What glows behind the rock. Where it changes, the pictures of the cave hide it.
FireCave::Backdrop FireBC2D2_FireCave::backdropHere() const {
    // The lower bound is excluded and the upper one included. On the way through the tunnel column
    // 155 still shows rock, 155.5 nothing and 156.5 lava; on the other way, or before the choice,
    // rock lasts up to 156.
    const float column = leftColumn();
    const auto between = [column](float from, float to) { return column > from && column <= to; };
    if (between(4, path == throughTheTunnel ? 155 : 156) || between(431, 477))
        return Backdrop::rock;
    return path == throughTheTunnel && between(156, 429) ? Backdrop::lava : Backdrop::none;
}
