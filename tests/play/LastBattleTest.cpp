#include "PlayTest.h"

namespace {

class LastBattleTest : public PlayTest, public testing::WithParamInterface<_typeDifficulty> {};

TEST_P(LastBattleTest, IsWonAndLeadsToTheEnding) {
    ASSERT_TRUE(pilot.visitTheMaster(GetParam()));
    pilot.setImmortal(true);
    ASSERT_TRUE(pilot.playUntil([&] { return flowIs(flowstates::ending); }, 600));
    EXPECT_TRUE(GameControl::getInstance()->gameIsEnded());
    EXPECT_GE(GameControl::getInstance()->getScore(), 10000);
}

TEST_F(PlayTest, TheLastBattleIsWonAfterOneThatWasLost) {
    ASSERT_TRUE(pilot.visitTheMaster(_typeDifficulty::normal));
    pilot.setImmortal(true);
    const auto gridFlips = [] { return SoundControl::getInstance()->soundIsPlaying(soundfxtypes::mastergridflip); };
    ASSERT_TRUE(pilot.playUntil(gridFlips, 300));
    ASSERT_EQ(pilot.loseAndAnswer(KEY_CONFIRM), flowstates::finalBattle);
    EXPECT_FALSE(gridFlips());
    ASSERT_TRUE(pilot.playUntil([&] { return flowIs(flowstates::ending); }, 600));
}

TEST_F(PlayTest, TheGameIsWonFromThePlanetOn) {
    pilot.visit(_typeStage::planet, _typeDifficulty::easy);
    pilot.setImmortal(true);
    bool foughtInDanger = false; // nothing harms the ship between the guardian's fall and this battle
    ASSERT_TRUE(pilot.playUntil(
        [&] {
            foughtInDanger = foughtInDanger
                             || (flowIs(flowstates::finalBattle) && UI::getInstance()->lifeBarIsActive()
                                 && PlayerShip::getInstance()->isValidForImpact());
            return flowIs(flowstates::ending);
        },
        1800));
    EXPECT_TRUE(foughtInDanger);
}

std::string levelName(const testing::TestParamInfo<_typeDifficulty>& level) {
    constexpr const char* names[] = {"none", "beginner", "easy", "normal", "hard"};
    return names[int(level.param)];
}

INSTANTIATE_TEST_SUITE_P(TheMaster, LastBattleTest,
                         testing::Values(_typeDifficulty::easy, _typeDifficulty::normal, _typeDifficulty::hard),
                         levelName);

}
