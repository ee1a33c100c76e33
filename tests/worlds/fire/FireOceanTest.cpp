// Across the lava ocean and through the glass dome.

#include "../SectionTest.h"
#include "FireC1_LavaOcean.h"
#include "FireD1_InsideDome.h"
#include "Fire_CommonBackground.h"

namespace {

using Glass = BreakableGlass::State;
using FireOceanTest = SectionTest;

class FrontDomeTest : public HudTest {
protected:
    FrontDomeTest() { batch->setPosition(0, 320); }

    std::shared_ptr<SpriteBatch> batch = std::make_shared<SpriteBatch>("fire_c1.png");
    FrontDome dome{*batch, 0};
};

TEST_F(FrontDomeTest, FiveShotsCrackIt) {
    for (int shot = 1; shot <= 5; shot++) {
        EXPECT_EQ(dome.getDomeState(), Glass::intact);
        EXPECT_EQ(dome.isHit(1), hitstyle::effective);
    }
    EXPECT_EQ(dome.getDomeState(), Glass::cracked);
    EXPECT_EQ(dome.isHit(1), hitstyle::ineffective);
}

TEST_F(FrontDomeTest, OnlyABoostThroughCrackedGlassIsSurvived) {
    layer->addChild(batch);
    const struct {
        int shots;
        bool boosts;
        int livesLost;
    } cases[] = {{0, false, 1}, {0, true, 1}, {5, false, 1}, {5, true, 0}};
    for (const auto& [shots, boosts, livesLost] : cases) {
        SCOPED_TRACE(testing::Message() << shots << " shots, boosts: " << boosts);
        FrontDome front{*batch, 0};
        front.setPosition({480, -40});
        front.spawn();
        for (int shot = 0; shot < shots; shot++)
            front.isHit(1);
        ship.reset();
        ship.setPosition({110, -180});
        const int lives = game.getLives();
        play(4, [&, boosts = boosts](float dt) {
            front.tick(dt);
            const float gap = front.getCollisionPosition().x - ship.getCollisionPosition().x;
            ship.setInput(directions::none, {}, false, boosts && gap < 60);
            ship.tick(dt);
            collisions.checkImpacts(collidableareatypes::lethalObstacle, collidableareatypes::playerShip);
            collisions.checkImpacts(collidableareatypes::boostableObstacle, collidableareatypes::playerShip);
        });
        EXPECT_EQ(lives - game.getLives(), livesLost);
        EXPECT_EQ(front.getDomeState(), Glass::broken);
        EXPECT_EQ(front.getState(), entitystates::idle); // it has passed
    }
}

// Everything that the scripts hold comes and goes, and each section ends in its time.
TEST_F(FireOceanTest, TheOceanAndTheDomeTakeTheirCourse) {
    const struct {
        _typeDifficulty difficulty;
        float oceanSeconds, domeSeconds;
        int oceanLives, domeLives;
    } cases[] = {
        {_typeDifficulty::easy, 56.6f, 53.7f, 25, 20},
        {_typeDifficulty::normal, 67.6f, 56.7f, 30, 23},
        {_typeDifficulty::hard, 67.6f, 56.7f, 23, 22},
    };
    ship.setPosition({-1000, -180}); // out of everybody's way
    for (const auto& expected : cases) {
        SCOPED_TRACE(int(expected.difficulty));
        game.setDifficultyLevel(expected.difficulty);
        auto sky = std::make_shared<Fire_CommonBackground>();
        auto ocean = enter<FireC1_LavaOcean>(*sky);
        EXPECT_NEAR(playUntil(sectionstates::exiting, *ocean), expected.oceanSeconds, 0.3);
        auto dome = enter<FireD1_InsideDome>(*sky, *ocean);
        EXPECT_NEAR(playUntil(sectionstates::done, *dome, [&] { ocean->tick(tickSeconds); }), expected.domeSeconds,
                    0.3);
        EXPECT_EQ(ocean->getState(), sectionstates::done);
        EXPECT_EQ(livesLived(*ocean), expected.oceanLives);
        EXPECT_EQ(livesLived(*dome), expected.domeLives);
    }
}

}
