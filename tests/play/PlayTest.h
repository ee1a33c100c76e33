#pragma once

// The whole game off-screen, with a pilot at the controls.

#include "../core/CoreTest.h"
#include "BasicStage.h"
#include "Pilot.h"

class PlayTest : public testing::Test {
protected:
    explicit PlayTest(int width = 960, int height = 640)
        : run({.width = width, .height = height, .writable = folder.path()}) {}

    // A new game that is already on its way to that world, with so many others completed before.
    void fly(_typeStage world, _typeDifficulty difficulty, int worldsBefore = 0) {
        auto& control = *GameControl::getInstance();
        control.setGameMode(_typeGameMode::fourCredits);
        control.setDifficultyLevel(difficulty);
        run.play(0.2);
        for (int other = 1; other < numberOfStages && worldsBefore > 0; other++)
            if (other != int(world)) {
                control.setStageAsCompleted(_typeStage(other));
                worldsBefore--;
            }
        session.game().visit(world);
    }
    bool flowIs(flowstates state) const { return session.game().flowState() == state; }

    TemporaryFolder folder;
    OffscreenRun run;
    TestHost host;
    static constexpr auto up = directions::up; // eight times continues a lost game at once
    Session session{host, {"", "sixteen letters!", {{{up, up, up, up, up, up, up, up}}}}};
    Pilot pilot{run, session};
};
