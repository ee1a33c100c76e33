#include "CaveWalls.h"
#include "../hud/HudTest.h"

namespace {

using namespace outlines;

// The screen is wide, so that the play field is stretched; walls must not care.
class CaveWallsTest : public HudTest {
protected:
    CaveWallsTest() : HudTest(1138) {
        layer->addChild(cave);
        cave->setPosition(-100, 280);
    }

    // The player keeps pushing that way while the cave moves. Returns how many ships that cost.
    int fly(CaveWalls& rock, directions push, float seconds, Vec2 cavePace = {}) {
        const int lives = game.getLives();
        ship.reset();
        ship.setPosition({200, -168});
        play(seconds, [&](float dt) {
            cave->setPosition(cave->position() + cavePace * dt);
            rock.addImpactAreas(*cave);
            ship.setInput(push, {1, 1}, false, false);
            ship.tick(dt);
            for (const auto wall : {collidableareatypes::slidingWall, collidableareatypes::background})
                collisions.checkImpacts(collidableareatypes::playerShip, wall);
            ship.checkResetSlide();
        });
        return lives - game.getLives();
    }

    std::shared_ptr<Node> cave = std::make_shared<Node>();
    CaveWalls walls;
};

TEST_F(CaveWallsTest, RockBeginsAtItsLineAndHasDepth) {
    constexpr Corner floor[] = {{0, 5}, {10, 5, below}, {15, 10, belowLeft}, {15, 5}, {20, 5, below}};
    walls.addSurface(floor, {.depth = 25});
    constexpr Rect blocks[] = {{480, 256, 96, -64}};
    walls.addBlocks(blocks);
    walls.addImpactAreas(*cave);
    const struct {
        const char* what;
        Rect box; // its top left corner counts from that of the cave
        bool touches;
    } cases[] = {
        {"above the level line", {150, 139, 10, 20}, false},
        {"on it", {150, 141, 10, 20}, true},
        {"within its depth", {150, 164, 10, 10}, true},
        {"deeper", {150, 187, 10, 10}, false},
        {"beside the slope", {400, 200, 10, 10}, false},
        {"on the slope", {395, 230, 10, 10}, true},
        {"where the chain is broken", {470, 200, 20, 20}, false},
        {"in the middle of a block", {520, 290, 10, 10}, true},
    };
    for (const auto& [what, box, touches] : cases)
        EXPECT_EQ(collisions.impactBackground({box.x - 100, 280 - box.y, box.width, -box.height}), touches) << what;
}

TEST_F(CaveWallsTest, TheShipCrashesOrSlides) {
    constexpr Corner tunnel[][2] = {{{0, 2}, {30, 2, above}}, {{0, 6}, {30, 6, below}}};
    const struct {
        bool slippery;
        directions push;
        int livesLost;
        float middle; // of the ship in the end: it rides on the edge
    } cases[] = {{true, directions::up, 0, 280 - 64 - 10},
                 {true, directions::down, 0, 280 - 192 + 10},
                 {false, directions::up, 1, 0},
                 {false, directions::down, 1, 0}};
    for (const auto& [slippery, push, livesLost, middle] : cases) {
        SCOPED_TRACE(testing::Message() << (slippery ? "sliding " : "crashing ") << int(push));
        CaveWalls rock;
        for (const auto& line : tunnel)
            rock.addSurface(line, {.depth = 25, .slippery = slippery, .slideOut = 10, .slideDepth = 15});
        EXPECT_EQ(fly(rock, push, 1), livesLost);
        if (livesLost == 0) {
            EXPECT_NEAR(ship.getCollisionPosition().y, middle, 1.5);
        }
    }
}

// The floor carries the ship up with the climbing cave. Where it ends, the slope behind it must not catch the ship.
TEST_F(CaveWallsTest, SlidingOnBeyondTheEndClearsTheSlope) {
    constexpr Corner floor[] = {{0, 8}, {14, 8, below}, {14.5f, 8.4f}, {30, 23.9f, belowLeft}};
    for (const float slideOver : {0, 16}) {
        CaveWalls rock;
        rock.addSurface(floor,
                        {.depth = 24, .slippery = true, .slideOut = 5, .slideDepth = 24, .slideOver = slideOver});
        cave->setPosition(-100, 280);
        EXPECT_EQ(fly(rock, directions::none, 3, {-120, 105}), slideOver == 0 ? 1 : 0);
    }
}

}
