#pragma once

// How many frames of the game real time asks for. A slow machine slows the game down: it never jumps.

class FrameClock {
public:
    // A screen that shows 60 pictures a second sets the pace itself: small differences between its clock and the
    // machine's would else drop or double a frame now and then.
    explicit FrameClock(bool pacedByScreen) : paced(pacedByScreen) {}

    int due(double now);      // frames since the last call, at most four; the time in seconds
    double untilNext() const; // seconds

private:
    bool paced;
    double last = -1, owed = 0;
};
