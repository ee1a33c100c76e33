// One whole game by keys and stick alone: the opening, the menus, every world with the short game on its way, the last
// battle, the ending, the name and the title again. After three worlds the program ends, and another one goes on with
// what was saved.

#include "PlayTest.h"

#include <optional>

namespace {

using enum _typeStage;

struct Adventure {
    std::string name;
    _typeDifficulty difficulty;
    std::vector<_typeStage> worlds; // as they are chosen
    int path;                       // the arrow taken at every fork
    int width;                      // of the window, which is 640 high
};

std::size_t nodesBelow(const Node& node) {
    std::size_t number = node.children().size();
    for (const auto& child : node.children())
        number += nodesBelow(*child);
    return number;
}

class WholeGameTest : public testing::TestWithParam<Adventure> {
protected:
    void startProgram() {
        program.emplace(OffscreenRun::Options{.width = GetParam().width, .writable = folder.path()});
    }

    bool flowIs(flowstates state) const { return program->session.game().flowState() == state; }

    // Watches, or presses a key again and again, until the flow is there.
    void waitFor(flowstates state, double seconds, int key = 0) {
        for (; seconds > 0 && !flowIs(state); seconds -= 0.5) {
            if (key != 0)
                program->run.tap(key);
            program->run.play(key != 0 ? 0.4 : 0.5);
        }
        ASSERT_TRUE(flowIs(state)) << "but " << int(program->session.game().flowState());
    }

    // The menus are as they were before the first world.
    void expectNothingLeft() {
        const std::size_t number = nodesBelow(program->session.game());
        nodes = nodes == 0 ? number : nodes;
        EXPECT_EQ(number, nodes);
    }

    void choose(int option) {
        program->run.play(2.5);
        for (int i = 0; i < option; i++)
            program->run.tap(KEY_DPAD_DOWN);
        program->run.tap(KEY_CONFIRM);
    }

    void fly(_typeStage world) {
        auto& [run, host, session, pilot] = *program;
        auto& control = *GameControl::getInstance();
        const int score = control.getScore();
        expectNothingLeft();
        run.moveStick(AXIS_LEFT_X, 0);
        run.moveStick(AXIS_LEFT_Y, 0);
        for (int taps = 0; taps < 100 && flowIs(flowstates::worldSelection); taps++) { // the screen takes its time
            run.tap(Starfield::getInstance()->getSelectedStage() == world ? KEY_CONFIRM : KEY_DPAD_RIGHT);
            run.play(0.1);
        }
        ASSERT_TRUE(flowIs(flowstates::warp));
        EXPECT_EQ(control.getCurrentStage(), world);
        EXPECT_EQ(Starfield::getInstance()->preStageDone(),
                  world == planet || GetParam().difficulty == _typeDifficulty::beginner);
        pilot.setImmortal(true);
        pilot.setPath(GetParam().path);
        pilot.setWeapon(world == ice ? playerweapontypes::seeker : playerweapontypes::straight);
        const auto done = [&] {
            return flowIs(flowstates::worldSelection) || flowIs(flowstates::finalBattle) || flowIs(flowstates::ending);
        };
        ASSERT_TRUE(pilot.playUntil(done, 1200));
        EXPECT_TRUE(control.stageIsCompleted(world));
        EXPECT_GT(control.getScore(), score);
    }

    TemporaryFolder folder;
    std::optional<PilotedGame> program;
    std::size_t nodes = 0;
};

TEST_P(WholeGameTest, IsPlayedFromTheOpeningToTheTitle) {
    const auto& [name, difficulty, worlds, path, width] = GetParam();
    startProgram();
    ASSERT_NO_FATAL_FAILURE(waitFor(flowstates::title, 200));
    ASSERT_NO_FATAL_FAILURE(waitFor(flowstates::options, 20, KEY_CONFIRM));
    choose(0); // progress is saved
    choose(int(difficulty) - 1);
    ASSERT_NO_FATAL_FAILURE(waitFor(flowstates::worldSelection, 10));
    for (int i = 0; i < 3; i++)
        ASSERT_NO_FATAL_FAILURE(fly(worlds[i])) << i;

    const int score = GameControl::getInstance()->getScore();
    startProgram();
    ASSERT_NO_FATAL_FAILURE(waitFor(flowstates::options, 60, KEY_CONFIRM));
    choose(0);
    choose(0); // CONTINUE
    ASSERT_NO_FATAL_FAILURE(waitFor(flowstates::worldSelection, 10));
    auto& control = *GameControl::getInstance();
    EXPECT_EQ(control.getScore(), score);
    EXPECT_EQ(control.getDifficultyLevel(), difficulty);
    EXPECT_EQ(control.numOfStagesCompleted(), 3);
    for (std::size_t i = 3; i < worlds.size(); i++)
        ASSERT_NO_FATAL_FAILURE(fly(worlds[i])) << i;

    if (difficulty != _typeDifficulty::beginner) {
        ASSERT_TRUE(program->pilot.playUntil([&] { return flowIs(flowstates::ending); }, 600));
    }
    EXPECT_TRUE(control.gameIsEnded());
    ASSERT_NO_FATAL_FAILURE(waitFor(flowstates::nameEntry, 300));
    ASSERT_NO_FATAL_FAILURE(waitFor(flowstates::title, 60));
    expectNothingLeft();
}

INSTANTIATE_TEST_SUITE_P(
    SixWorlds, WholeGameTest,
    testing::ValuesIn(std::vector<Adventure>{
        {"beginner", _typeDifficulty::beginner, {fire, ice, water, wasteland, metropolis}, 0, 1138},
        {"easy", _typeDifficulty::easy, {metropolis, wasteland, water, ice, fire, planet}, 1, 960},
        {"normal", _typeDifficulty::normal, {water, fire, metropolis, ice, wasteland, planet}, 2, 1440},
        {"hard", _typeDifficulty::hard, {ice, metropolis, wasteland, fire, water, planet}, 1, 960},
    }),
    [](const auto& info) { return info.param.name; });

}
