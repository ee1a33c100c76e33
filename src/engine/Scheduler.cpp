#include "Scheduler.h"

#include "ActionPlan.h"
#include "Engine.h"
#include "Node.h"

#include <algorithm>
#include <cmath>

// A float of 0.05 means 0.05 and not the 0.0500000007 that it holds.
double framesIn(float seconds) {
    const double rounded = std::round(double(seconds) * 1e6) / 1e6;
    return (float(rounded) == seconds ? rounded : seconds) / Engine::frameSeconds;
}

// Game clocks are sums of what timers tell them, and the game asks whether a clock is past a time. What is due in this
// very call must not wait for the next one because the sum only just meets it.
constexpr double aHairLonger = 1 + 2e-5;

// Takes out what has ended. What a call-back held is freed last, since that may start something new.
template <class Entry, class Ended>
static void sweep(std::vector<std::shared_ptr<Entry>>& entries, Ended ended) {
    std::vector<std::shared_ptr<Entry>> gone;
    std::erase_if(entries, [&](const std::shared_ptr<Entry>& entry) {
        if (!ended(*entry))
            return false;
        gone.push_back(entry);
        return true;
    });
}

Scheduler::~Scheduler() {
    for (const auto& run : runs)
        run->stop();
    for (const auto& beat : beats)
        beat->host = nullptr;
}

void Scheduler::stepActions() {
    dueBeats = beats.size();
    const std::size_t due = runs.size();
    for (std::size_t i = 0; i < due; ++i) {
        ActionState& run = *runs[i];
        if (run.awake()) {
            run.step(1, 0);
            freeRemoved();
        }
    }
    sweep(runs, [](const ActionState& run) { return !run.node; });
}

void Scheduler::call(const std::function<void()>& callback, double leftover, int chain) {
    const std::size_t first = runs.size();
    callback();
    const std::size_t last = runs.size();
    for (std::size_t i = first; i < last; ++i) {
        ActionState& run = *runs[i];
        if (run.awake())
            run.step(leftover, chain);
    }
}

void Scheduler::stepTimers() {
    for (std::size_t i = 0; i < dueBeats; ++i) {
        Timer::Beat& beat = *beats[i];
        if (!beat.host || !beat.host->awake())
            continue;
        if (++beat.waited < beat.interval - sameMoment)
            continue;
        beat.waited -= beat.interval;
        (*beat.callback)(float(beat.interval * Engine::frameSeconds * aHairLonger));
        freeRemoved();
    }
    sweep(beats, [](const Timer::Beat& beat) { return !beat.host; });
}

void Scheduler::freeLeaving() {
    while (!leaving.empty())
        std::vector<std::shared_ptr<Node>>().swap(leaving);
}
