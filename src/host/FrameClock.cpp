#include "FrameClock.h"

#include "Engine.h"

#include <algorithm>
#include <cmath>

namespace {

constexpr int mostFrames = 4;
constexpr double jitter = 0.002; // seconds by which a picture of a 60 Hz screen may come early or late

}

int FrameClock::due(double now) {
    constexpr double frame = Engine::frameSeconds;
    double passed = last < 0 ? frame : now - last;
    last = now;
    if (const double whole = std::round(passed / frame) * frame;
        paced && whole > 0 && std::abs(passed - whole) < jitter)
        passed = whole;
    owed += passed;
    const int frames = static_cast<int>(owed / frame + 1e-6);
    owed = frames > mostFrames ? 0 : std::max(0.0, owed - frames * frame);
    return std::min(frames, mostFrames);
}

double FrameClock::untilNext() const {
    return Engine::frameSeconds - owed;
}
