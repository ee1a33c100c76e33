// Every world, from the warp to its end, on every way. Those that are built are flown by tests of their own.

#include "PlayTest.h"

namespace {

// One way through a world. The unnamed namespace keeps this type apart from the Way in
// WorldTest.h.
struct Way {
    // Becomes part of the test's name, so it has to be unique and consist of letters and digits.
    const char* name;
    _typeStage world;
    _typeDifficulty difficulty;
    Vec2 arrow; // of the fork
    std::vector<int> sections;
};
constexpr Vec2 down{200, 50}, onward{440, 140};

// GoogleTest finds this by the type of its argument and prints the name in messages instead of the
// bytes of the struct.
void PrintTo(const Way& way, std::ostream* out) {
    *out << way.name;
}

class WorldsTest : public PlayTest, public testing::WithParamInterface<Way> {};

TEST_P(WorldsTest, LeadsThroughItsSectionsToItsEnd) {
    const Way& way = GetParam();
    fly(way.world, way.difficulty);
    GameControl::getInstance()->setStageAsCompleted(_typeStage::planet); // no short game on the way
    pilot.setImmortal(true);
    std::vector<int> sections;
    // Serves both as the observer and as the end condition, so the sections are gathered while the
    // pilot plays.
    const auto watch = [&] {
        // There may be no stage, and a section below 0 doesn't count. A section is added only when
        // it differs from the last one, so 0, 0, 3, 3 becomes 0, 3.
        if (const BasicStage* stage = session.game().currentStage(); stage && stage->getCurrentSection() >= 0)
            if (sections.empty() || sections.back() != stage->getCurrentSection())
                sections.push_back(stage->getCurrentSection());
        pilot.setGoal(UI::getInstance()->isChoosingPath() ? way.arrow : Vec2{-1, -1});
        return flowIs(flowstates::worldSelection) || flowIs(flowstates::finalBattle);
    };
    // Running out of time ends the test here, before an incomplete list of sections is compared.
    ASSERT_TRUE(pilot.playUntil(watch, 900));
    EXPECT_EQ(sections, way.sections);
    EXPECT_TRUE(GameControl::getInstance()->stageIsCompleted(way.world));
}

using enum _typeStage;
constexpr auto beginner = _typeDifficulty::beginner, easy = _typeDifficulty::easy;
// The rows of a world with two ways differ in the middle: on ice, down leads through 3 and 4,
// onward through 1 and 2, and both finish in 5. Beginner rows have no arrow and only three
// sections.
INSTANTIATE_TEST_SUITE_P(Ways, WorldsTest,
                         testing::Values(Way{"iceBeginner", ice, beginner, {}, {0, 1, 2}},
                                         Way{"iceWater", ice, easy, down, {0, 3, 4, 5}},
                                         Way{"iceVolcano", ice, easy, onward, {0, 1, 2, 5}},
                                         Way{"waterBeginner", water, beginner, {}, {0, 1, 2}},
                                         Way{"waterSea", water, easy, down, {0, 2, 3, 4}},
                                         Way{"waterClouds", water, easy, onward, {0, 1, 3, 4}},
                                         Way{"wastelandBeginner", wasteland, beginner, {}, {0, 1, 2}},
                                         Way{"wastelandMountain", wasteland, easy, down, {0, 1, 3, 4}},
                                         Way{"wastelandPyramids", wasteland, easy, onward, {0, 1, 2, 4}},
                                         Way{"metropolisBeginner", metropolis, beginner, {}, {0, 1, 2}},
                                         Way{"metropolisTrain", metropolis, easy, down, {0, 1, 2, 3}},
                                         Way{"planet", planet, easy, {}, {0, 1, 2, 3, 4, 5}}),
                         [](const auto& info) { return std::string(info.param.name); });

}
