// A whole world, flown by the pilot: what its dearest frame costs, to update and to draw, and when it comes. The flight
// is the same each time, so every frame counts with the least that it took: what else the machine does falls away.

#include "../tests/play/Pilot.h"
#include "BasicStage.h"
#include "HostApp.h"
#include "Settings.h"
#include "TemporaryFolder.h"
#include "WaitUntilDrawn.h"

#include <benchmark/benchmark.h>

#include <algorithm>
#include <chrono>
#include <string>
#include <vector>

namespace {

constexpr int flights = 3, framesPerPicture = 12;
constexpr double longestFlight = 420; // seconds of the game

struct Moment {
    double update = 1e9, draw = 1e9; // milliseconds; not every frame is drawn
    int section = -1;
};

class Player : public HostApp {
public:
    int getPlatform() override { return 1; }
    std::string getUsername() override { return "pilot"; }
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

void fly(_typeStage world, _typeDifficulty difficulty, std::vector<Moment>& moments, bool drawn) {
    const TemporaryFolder folder;
    OffscreenRun run({.writable = folder.path()});
    Player player;
    Session session(player, {"", "sixteen letters!", {}});
    GameControl::getInstance()->setGameMode(_typeGameMode::fourCredits);
    GameControl::getInstance()->setDifficultyLevel(difficulty);
    run.play(0.2);
    for (int other = 0; other < numberOfStages; other++)
        if (other != int(world))
            GameControl::getInstance()->setStageAsCompleted(_typeStage(other)); // no short game on the way
    session.game().visit(world);
    Pilot pilot(run, session);
    pilot.setImmortal(true);
    for (std::size_t frame = 0; frame < std::size_t(longestFlight * 60); frame++) {
        if (session.game().flowState() == flowstates::worldSelection)
            break;
        if (frame % 3 == 0)
            pilot.steer();
        if (frame == moments.size())
            moments.emplace_back();
        Moment& moment = moments[frame];
        moment.update = std::min(moment.update, millisecondsOf([&] { run.step(); }));
        moment.section = session.game().currentStage()->getCurrentSection();
        if (drawn && frame % framesPerPicture == 0) {
            draw(run); // what is seen for the first time is read now
            moment.draw = std::min(moment.draw, millisecondsOf([&] { draw(run); }));
        }
    }
}

void dearestFrame(benchmark::State& state, _typeStage world, _typeDifficulty difficulty, bool drawn) {
    std::vector<Moment> moments;
    for (auto _ : state)
        for (int i = 0; i < flights; i++)
            fly(world, difficulty, moments, drawn);
    const auto cost = [&](const Moment& moment) {
        return !drawn ? moment.update : moment.draw < 1e9 ? moment.update + moment.draw : 0;
    };
    const auto dearest = std::ranges::max_element(moments, {}, cost);
    state.counters["ms"] = cost(*dearest);
    state.SetLabel("section " + std::to_string(dearest->section) + ", "
                   + std::to_string((dearest - moments.begin()) / 60) + " s after the start");
}

BENCHMARK_CAPTURE(dearestFrame, fire_hard_update, _typeStage::fire, _typeDifficulty::hard, false)
    ->Iterations(1)
    ->Unit(benchmark::kSecond);
BENCHMARK_CAPTURE(dearestFrame, fire_hard_update_and_draw, _typeStage::fire, _typeDifficulty::hard, true)
    ->Iterations(1)
    ->Unit(benchmark::kSecond);

}
