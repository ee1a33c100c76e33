#pragma once

// The steps of animations, blinks and waits, counted in game clocks, which are sums of ticks.

// How many steps a clock has seen. One that is due now must not wait for the next tick over a rounding error.
inline int wholeSteps(float clock, float stepSeconds) {
    return static_cast<int>((clock + 0.001f) / stepSeconds);
}

// For what repeats: lets the clock run on, and starts it anew once a step is over.
inline bool stepIsOver(float& clock, float dt, float stepSeconds) {
    clock += dt;
    if (clock <= stepSeconds)
        return false;
    clock = 0;
    return true;
}
