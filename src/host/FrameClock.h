#pragma once

// How many frames of the game real time asks for. A slow machine slows the game down: it never jumps.

class FrameClock {
public:
    explicit FrameClock(bool pacedByScreen); // which then shows 60 pictures a second, or nearly so

    int due(double now);      // frames since the last call, at most four; the time in seconds
    double untilNext() const; // seconds

private:
    bool paced;
    double last = -1, owed;
};
