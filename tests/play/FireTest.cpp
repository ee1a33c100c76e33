// The Fire world from the warp to the worlds again, flown by the controller: every section, on every way.

#include "PlayTest.h"

#include <set>

namespace {

struct Flight {
    const char* name;
    _typeDifficulty difficulty;
    Vec2 arrow; // of the fork in the cave
    std::set<int> sections;
};
constexpr Vec2 upper{450, 200}, lower{450, 50};

class FireTest : public PlayTest, public testing::WithParamInterface<Flight> {};

TEST_P(FireTest, IsFlownToItsEnd) {
    const Flight& flight = GetParam();
    fly(_typeStage::fire, flight.difficulty, 4);
    GameControl::getInstance()->setStageAsCompleted(_typeStage::planet); // no short game on the way
    pilot.setImmortal(true);
    std::set<int> sections;
    bool bossMusic = false;
    const auto watch = [&] {
        const BasicStage* stage = session.game().currentStage();
        if (stage && stage->getCurrentSection() >= 0)
            sections.insert(stage->getCurrentSection());
        bossMusic = bossMusic || SoundControl::getInstance()->currentMusic() == bgmtypes::bosstheme;
        pilot.setGoal(UI::getInstance()->isChoosingPath() ? flight.arrow : Vec2{-1, -1});
        return flowIs(flowstates::worldSelection) || flowIs(flowstates::ending);
    };
    ASSERT_TRUE(pilot.playUntil(watch, 900));
    EXPECT_EQ(sections, flight.sections);
    EXPECT_TRUE(bossMusic);
    EXPECT_TRUE(GameControl::getInstance()->stageIsCompleted(_typeStage::fire));
    EXPECT_GT(GameControl::getInstance()->getScore(), 1000);
}

INSTANTIATE_TEST_SUITE_P(Ways, FireTest,
                         testing::Values(Flight{"beginner", _typeDifficulty::beginner, {}, {0, 1, 2}},
                                         Flight{"easyOcean", _typeDifficulty::easy, upper, {0, 1, 2, 3, 4}},
                                         Flight{"easyTunnel", _typeDifficulty::easy, lower, {0, 1, 4}},
                                         Flight{"normalOcean", _typeDifficulty::normal, upper, {0, 1, 2, 3, 4}},
                                         Flight{"normalTunnel", _typeDifficulty::normal, lower, {0, 1, 4}},
                                         Flight{"hardOcean", _typeDifficulty::hard, upper, {0, 1, 2, 3, 4}},
                                         Flight{"hardTunnel", _typeDifficulty::hard, lower, {0, 1, 4}}),
                         [](const auto& info) { return std::string(info.param.name); });

}
