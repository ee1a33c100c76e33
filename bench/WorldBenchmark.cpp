// Every way through every world, flown by the pilot on HARD: what its dearest frame costs, to update and to draw, and
// when it comes. The flight is the same each time, so every frame counts with the least that it took: what else the
// machine does falls away.

#include "../tests/play/Pilot.h"
#include "BasicStage.h"
#include "TemporaryFolder.h"
#include "WaitUntilDrawn.h"

#include <benchmark/benchmark.h>

#include <algorithm>
#include <chrono>
#include <string>
#include <vector>

namespace {

constexpr int flights = 3, framesPerPicture = 12;
constexpr double longestFlight = 1200; // seconds of the game

constexpr struct {
    const char* name;
    _typeStage world;
    int paths; // behind its fork
} worlds[] = {
    {"fire", _typeStage::fire, 2},
    {"ice", _typeStage::ice, 2},
    {"water", _typeStage::water, 2},
    {"wasteland", _typeStage::wasteland, 2},
    {"metropolis", _typeStage::metropolis, 2},
    {"planet", _typeStage::planet, 1},
};

struct Moment {
    double update = 1e9, draw = 1e9; // milliseconds; not every frame is drawn
    int section = -1;
};

double millisecondsOf(const auto& work) {
    const auto start = std::chrono::steady_clock::now();
    work();
    return std::chrono::duration<double, std::milli>(std::chrono::steady_clock::now() - start).count();
}

void draw(OffscreenRun& run) {
    run.draw();
    waitUntilDrawn();
}

// Returns whether the world was flown to its end.
bool fly(_typeStage world, int path, std::vector<Moment>& moments, bool drawn) {
    const TemporaryFolder folder;
    PilotedGame game({.writable = folder.path()});
    OffscreenRun& run = game.run;
    Pilot& pilot = game.pilot;
    pilot.visit(world, _typeDifficulty::hard);
    pilot.setImmortal(true);
    pilot.setPath(path);
    if (world == _typeStage::ice)
        pilot.setWeapon(playerweapontypes::seeker); // nothing else reaches all lamps of its boss from the left
    for (std::size_t frame = 0; frame < std::size_t(longestFlight * 60); frame++) {
        if (frame % 3 == 0)
            pilot.steer();
        const double update = millisecondsOf([&] { run.step(); });
        const Game& flow = game.session.game();
        const flowstates state = flow.flowState();
        if (state == flowstates::worldSelection || state == flowstates::finalBattle)
            return true;
        if (frame == moments.size())
            moments.emplace_back();
        Moment& moment = moments[frame];
        moment.update = std::min(moment.update, update);
        moment.section = flow.currentStage()->getCurrentSection();
        if (drawn && frame % framesPerPicture == 0) {
            draw(run); // what is seen for the first time is read now
            moment.draw = std::min(moment.draw, millisecondsOf([&] { draw(run); }));
        }
    }
    return false;
}

void dearestFrame(benchmark::State& state, _typeStage world, int path, bool drawn) {
    std::vector<Moment> moments;
    for (auto _ : state)
        for (int i = 0; i < flights; i++)
            if (!fly(world, path, moments, drawn))
                return state.SkipWithError("its end was not reached");
    const auto cost = [&](const Moment& moment) {
        return !drawn ? moment.update : moment.draw < 1e9 ? moment.update + moment.draw : 0;
    };
    const auto dearest = std::ranges::max_element(moments, {}, cost);
    state.counters["ms"] = cost(*dearest);
    state.SetLabel("section " + std::to_string(dearest->section) + ", "
                   + std::to_string((dearest - moments.begin()) / 60) + " s after the start");
}

const bool known = [] {
    for (const auto& [name, world, paths] : worlds)
        for (int path = 1; path <= paths; path++)
            for (const bool drawn : {false, true}) {
                const std::string title =
                    std::string(name) + "/path" + std::to_string(path) + (drawn ? "/updateAndDraw" : "/update");
                benchmark::RegisterBenchmark(title.c_str(), dearestFrame, world, path, drawn)
                    ->Iterations(1)
                    ->Unit(benchmark::kSecond);
            }
    return true;
}();

}
