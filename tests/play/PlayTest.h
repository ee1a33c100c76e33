#pragma once

// The whole game off-screen, with a pilot at the controls.

#include "../core/CoreTest.h"
#include "BasicStage.h"
#include "Pilot.h"

class PlayTest : public testing::Test {
protected:
    explicit PlayTest(int width = 960, int height = 640)
        : run({.width = width, .height = height, .writable = folder.path()}) {}

    bool flowIs(flowstates state) const { return session.game().flowState() == state; }

    TemporaryFolder folder;
    OffscreenRun run;
    TestHost host;
    static constexpr auto up = directions::up; // eight times continues a lost game at once
    Session session{host, {"", "sixteen letters!", {{{up, up, up, up, up, up, up, up}}}}};
    Pilot pilot{run, session};
};
