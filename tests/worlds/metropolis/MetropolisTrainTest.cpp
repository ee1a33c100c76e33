// From the night sky to the end of the tunnel, with the train.

#include "../SectionTest.h"
#include "Enemy_AlienHead.h"
#include "MetropolisA_NightSky.h"
#include "MetropolisB_StormyCity.h"
#include "MetropolisC_TrainTunnel.h"
#include "Metropolis_Train.h"

#include <algorithm>

namespace {

using enum collidableareatypes;
using enum _typeDifficulty;

class MetropolisTrainTest : public SectionTest {
protected:
    MetropolisTrainTest() {
        foreground->setPosition(0, 320); // the stage has its own, above the train
        ship.setPosition(farAway);
    }

    void bringTrain(_typeDifficulty difficulty) {
        game.setDifficultyLevel(difficulty);
        train = std::make_shared<Metropolis_Train>();
        train->initEnemies();
        train->setPlayerShip(ship);
        layer->addChild(train);
    }

    // Beside the ship, as after the storm.
    void bringTrainClose(_typeDifficulty difficulty) {
        bringTrain(difficulty);
        train->firstAppearance();
        runUntil([&] { return train->getPhase() == Metropolis_Train::farAway; });
        train->zoomingIn();
        runUntil([&] { return train->getPhase() == Metropolis_Train::alongside; });
    }

    // Ticks section and train, as the stage does; how long it took.
    template <class Condition>
    float runUntil(Condition isTrue, StageSection* section = nullptr, float longest = 120) {
        float seconds = 0;
        for (; seconds < longest && !isTrue(); seconds += tickSeconds)
            play(tickSeconds, [&](float dt) {
                if (section)
                    section->tick(dt);
                if (train)
                    train->tick(dt);
            });
        return seconds;
    }
    float runUntil(sectionstates state, StageSection& section) {
        return runUntil([&] { return section.getState() == state; }, &section);
    }

    // One tick of the ship beside the train, whose walls it may touch.
    void fly(float dt) {
        ship.tick(dt);
        train->tick(dt);
        collisions.checkImpacts(playerShip, slidingWall);
        collisions.checkImpacts(playerShip, background);
        ship.checkResetSlide();
    }

    int areas(collidableareatypes type) const {
        return int(std::ranges::count(collisions.impactAreas(), type, &ImpactAreaEntry::type));
    }

    static constexpr Vec2 farAway{-1000, -180}; // out of everybody's way
    std::shared_ptr<Metropolis_Train> train;
};

TEST_F(MetropolisTrainTest, SkyAndStormTakeTheirCourse) {
    const struct {
        _typeDifficulty difficulty;
        float skySeconds, stormSeconds;
        int skyLives, stormLives;
    } cases[] = {{beginner, 0, 47.3f, 0, 11},
                 {easy, 47.4f, 35.3f, 19, 15},
                 {normal, 51.4f, 48.3f, 21, 19},
                 {hard, 51.4f, 48.3f, 20, 21}};
    for (const auto& expected : cases) {
        SCOPED_TRACE(int(expected.difficulty));
        bringTrain(expected.difficulty);
        if (expected.skySeconds > 0) {
            auto sky = enter<MetropolisA_NightSky>();
            EXPECT_NEAR(runUntil(sectionstates::exiting, *sky), expected.skySeconds, 0.3);
            runUntil(sectionstates::done, *sky);
            EXPECT_EQ(livesLived(*sky), expected.skyLives);
            EXPECT_EQ(train->getPhase(), Metropolis_Train::waiting);
        }
        auto storm = enter<MetropolisB_StormyCity>(*train);
        EXPECT_NEAR(runUntil(sectionstates::exiting, *storm), expected.stormSeconds, 0.3);
        EXPECT_EQ(train->getPhase(), Metropolis_Train::alongside);
        runUntil(sectionstates::done, *storm);
        EXPECT_EQ(livesLived(*storm), expected.stormLives);
    }
}

TEST_F(MetropolisTrainTest, AlongTheTunnelAllHazardsComeAndTheTrainLeaves) {
    const struct {
        _typeDifficulty difficulty;
        float seconds;
        int lives; // but for the last carrier, which is still on its way
    } cases[] = {{beginner, 29, 6}, {easy, 61.9f, 23}, {normal, 78.9f, 27}, {hard, 78.9f, 28}};
    for (const auto& expected : cases) {
        SCOPED_TRACE(int(expected.difficulty));
        bringTrainClose(expected.difficulty);
        ship.setPosition({2000, -180}); // towards the second arrow
        auto tunnel = enter<MetropolisC_TrainTunnel>(*train);
        EXPECT_NEAR(runUntil(sectionstates::exiting, *tunnel), expected.seconds, 1.2);
        EXPECT_GE(livesLived(*tunnel), expected.lives);
        runUntil([&] { return train->getPhase() == Metropolis_Train::farAwayAgain; }, tunnel.get());
        EXPECT_EQ(tunnel->getState(), sectionstates::done);
        EXPECT_EQ(areas(background) + areas(slidingWall), 0);
        ship.setPosition(farAway);
    }
}

// Nobody can foresee that what was scenery turns solid, nor that a ceiling comes down from behind the status bar.
TEST_F(MetropolisTrainTest, ItsWindCarriesTheShipToWhereThereIsRoom) {
    const struct {
        float y;
        directions stick; // held while the train comes
    } cases[] = {{-56, directions::none}, {-180, directions::none}, {-303, directions::none}, {-303, directions::down}};
    for (const auto& expected : cases) {
        SCOPED_TRACE(expected.y);
        bringTrain(easy);
        train->firstAppearance();
        play(8, [&](float dt) { train->tick(dt); }); // now it is beside the ship
        const int lives = game.getLives();
        const auto steer = [&](directions stick) {
            play(5, [&](float dt) {
                ship.setInput(stick, {1, 1}, false, false);
                fly(dt);
            });
        };
        ship.reset();
        ship.setPosition({400, expected.y});
        train->zoomingIn();
        steer(expected.stick);
        EXPECT_EQ(game.getLives(), lives);
        ship.setPosition({400, -56}); // some like to fly high
        train->shipGoesInside();
        steer(directions::none);
        EXPECT_EQ(game.getLives(), lives);
        ship.setPosition(farAway);
    }
}

TEST_F(MetropolisTrainTest, ItsWindAlsoLiftsAShipThatComesBackInFrontOfIt) {
    bringTrain(easy);
    train->firstAppearance();
    play(8, [&](float dt) { train->tick(dt); });
    const auto flyOn = [&](float dt) {
        ship.setInput(directions::none, {}, false, false);
        fly(dt);
    };
    ship.reset();
    ship.setPosition({100, -180});
    train->zoomingIn();
    play(1.8f, flyOn);
    ship.isHit(shiphit::destroy);
    const int lives = game.getLives();
    play(5, flyOn);
    EXPECT_EQ(game.getLives(), lives);
}

// The ship slides over the roof; lower there is no way through.
TEST_F(MetropolisTrainTest, AClosedTrainIsSolidBelowItsRoof) {
    bringTrainClose(easy);
    const struct {
        float y;
        bool survives;
    } cases[] = {{-90, true}, {-107, true}, {-140, false}};
    for (const auto& [y, survives] : cases) {
        SCOPED_TRACE(y);
        ship.reset();
        ship.setPosition({400, y});
        play(0.5f, [&](float dt) { fly(dt); });
        EXPECT_EQ(ship.getState() == entitystates::active, survives);
    }
}

TEST_F(MetropolisTrainTest, OnlyTheWindshieldLeadsOutOfTheTrain) {
    enum Way { crackAndBoost, crackOnly, neither };
    for (const Way way : {crackAndBoost, crackOnly, neither}) {
        SCOPED_TRACE(way);
        bringTrainClose(easy);
        auto tunnel = enter<MetropolisC_TrainTunnel>(*train);
        Enemy_AlienHead* alien = nullptr;
        for (int i = 0; i < train->getNumEnemies(); i++)
            if (auto* found = dynamic_cast<Enemy_AlienHead*>(train->getEnemy(i)))
                alien = found;
        ASSERT_TRUE(alien);
        runUntil([&] { return alien->getState() == entitystates::active; }, tunnel.get());
        runUntil([&] { return areas(lethalObstacle) == 1; }, tunnel.get());
        const auto glass = std::ranges::find(collisions.impactAreas(), lethalObstacle, &ImpactAreaEntry::type)->owner;
        EXPECT_EQ(glass->isHit(100), hitstyle::nothing); // guarded
        EXPECT_EQ(alien->isHit(100), hitstyle::ineffective);
        EXPECT_EQ(alien->weakPointIsHit(100), hitstyle::effective);
        runUntil([&] { return train->getPhase() == Metropolis_Train::tunnelEnding; }, tunnel.get());
        if (way != neither)
            glass->isHit(100);
        EXPECT_NEAR(runUntil(sectionstates::exiting, *tunnel), way == neither ? 5 : 0.1, 0.2);

        ship.reset();
        ship.setPosition({200, -180});
        const int lives = game.getLives();
        play(2.5f, [&](float dt) {
            tunnel->tick(dt);
            train->tick(dt);
            const bool near = areas(boostableObstacle) > 0 && collisions.lastImpactArea().rect.x < 260;
            ship.setInput(directions::none, {}, false, way == crackAndBoost && near);
            ship.tick(dt);
            collisions.checkImpacts(playerShip, lethalObstacle);
            collisions.checkImpacts(playerShip, boostableObstacle);
            collisions.checkImpacts(playerShip, background);
        });
        EXPECT_EQ(lives - game.getLives(), way != crackAndBoost);
        EXPECT_TRUE(train->windshieldIsBroken());
        ship.setPosition(farAway);
        runUntil([&] { return train->getPhase() == Metropolis_Train::farAwayAgain; }, tunnel.get());
        train->glowing();
        EXPECT_NEAR(runUntil([&] { return train->getPhase() == Metropolis_Train::gone; }), 15, 1.5);
    }
}

}
