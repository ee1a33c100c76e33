#pragma once

// Counts the whole steps in a game clock: frames of an animation, blinks, the end of a wait. Clocks are sums of ticks;
// a step that is due now must not wait for the next tick over a rounding error.

inline int wholeSteps(float clock, float stepSeconds) {
    return static_cast<int>((clock + 0.001f) / stepSeconds);
}
