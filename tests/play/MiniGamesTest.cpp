// The five short games on the way to the worlds, played to their end by the controller.

#include "PlayTest.h"

namespace {

class MiniGamesTest : public PlayTest, public testing::WithParamInterface<int> {
protected:
    // Returns whether there was anybody.
    bool strikeEverybody() {
        bool any = false;
        for (const ImpactAreaEntry& entry : std::vector(CollisionControl::getInstance()->impactAreas()))
            if (entry.type == collidableareatypes::enemy) {
                entry.owner->isHit(1000);
                any = true;
            }
        return any;
    }
};

TEST_P(MiniGamesTest, IsWonAndLeadsIntoTheStage) {
    pilot.visit(_typeStage::metropolis, _typeDifficulty::normal, GetParam());
    pilot.setImmortal(true);
    ASSERT_TRUE(pilot.playUntil([&] { return flowIs(flowstates::stage); }, 300));
    EXPECT_TRUE(Starfield::getInstance()->preStageDone());
    EXPECT_EQ(GameControl::getInstance()->getEnemiesDown(), 0); // nothing but the bonus counts
    EXPECT_EQ(GameControl::getInstance()->getScore() % 50, 0);
}

TEST_P(MiniGamesTest, IsLostAndEndsInTheContinue) {
    pilot.visit(_typeStage::metropolis, _typeDifficulty::hard, GetParam());
    auto& control = *GameControl::getInstance();
    ASSERT_TRUE(pilot.playUntil([&] { return !Starfield::getInstance()->preStageDone(); }, 10));
    run.play(10);
    while (!control.gameOver())
        control.loseLife();
    const auto over = [&] { return flowIs(flowstates::continueCountdown) || flowIs(flowstates::title); };
    for (int i = 0; i < 400 && !over(); i++)
        run.play(0.05);
    ASSERT_TRUE(over());
    EXPECT_TRUE(Starfield::getInstance()->preStageDone());
}

// The last ship is lost while the last enemy bursts, and the code for an instant continue is entered.
TEST_P(MiniGamesTest, IsWonByAGameContinuedAtOnce) {
    pilot.visit(_typeStage::metropolis, _typeDifficulty::easy, GetParam());
    auto& control = *GameControl::getInstance();
    const auto untilStruck = [&](bool somebody) {
        for (int ticks = 0; ticks < 400 && strikeEverybody() != somebody; ticks++)
            run.play(0.05);
    };
    untilStruck(true);
    untilStruck(false);
    while (!control.gameOver())
        control.loseLife();
    run.play(4);
    for (int i = 0; i < 8; i++)
        run.tap(KEY_DPAD_UP);
    ASSERT_FALSE(control.gameOver());
    for (int ticks = 0; ticks < 1200 && !flowIs(flowstates::stage); ticks++) {
        strikeEverybody();
        run.play(0.05);
    }
    EXPECT_TRUE(flowIs(flowstates::stage));
}

INSTANTIATE_TEST_SUITE_P(All, MiniGamesTest, testing::Range(0, 5));

}
