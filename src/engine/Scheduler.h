#pragma once

// Steps the timed actions and timers of all nodes, in the order in which they were started.

class Scheduler {
public:
    void stepActions(double seconds);
    void stepTimers(double seconds);
};
