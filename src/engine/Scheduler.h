#pragma once

// Steps the timed actions and timers of all nodes, in the order in which they were started. What starts while a frame
// is stepped begins with the next one, except for what an action's call-back starts: that gets the time left over.

#include "Timer.h"

#include <functional>
#include <memory>
#include <vector>

class ActionState;
class Node;

// Time is counted in frames here: sums of whole numbers stay exact for hours.
double framesIn(float seconds);

// Closer than this (in frames), two moments are the same one.
inline constexpr double sameMoment = 1e-3;

class Scheduler {
public:
    ~Scheduler();

    void stepActions();
    void stepTimers();

    void add(const std::shared_ptr<ActionState>& run) { runs.push_back(run); }
    void add(const std::shared_ptr<Timer::Beat>& beat) { beats.push_back(beat); }

    // Calls an action's call-back and gives what it starts the time left over.
    void call(const std::function<void()>& callback, double leftover, int chain);

    // A removed node may be at work right now, so it is freed only after that.
    void keep(std::shared_ptr<Node> removed) { leaving.push_back(std::move(removed)); }
    void freeRemoved() {
        if (!leaving.empty())
            freeLeaving();
    }

private:
    void freeLeaving();

    std::vector<std::shared_ptr<ActionState>> runs;
    std::vector<std::shared_ptr<Timer::Beat>> beats;
    std::size_t dueBeats = 0; // those that were there when the frame began
    std::vector<std::shared_ptr<Node>> leaving;
};
