#pragma once

// A game of its own for each test, with a pilot at the controls.

#include "BasicStage.h"
#include "Pilot.h"
#include "TemporaryFolder.h"

#include <gtest/gtest.h>

class PlayTest : public testing::Test {
protected:
    bool flowIs(flowstates state) const { return session.game().flowState() == state; }

    TemporaryFolder folder;
    PilotedGame game{{.writable = folder.path()}};
    OffscreenRun& run = game.run;
    Session& session = game.session;
    Pilot& pilot = game.pilot;
};
