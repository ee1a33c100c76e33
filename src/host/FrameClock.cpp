#include "FrameClock.h"

#include "Engine.h"

#include <algorithm>

namespace {

constexpr int mostFrames = 4;
constexpr double frame = Engine::frameSeconds;

// A screen's pictures come a little early or late, and its clock is not quite the machine's. So that each still gets
// one frame, what is owed stays half a frame away from the next one and from the last: after each picture it goes back
// there, by so little that nobody hears or sees the game change its pace.
constexpr double middle = frame / 2, mostCorrection = 0.004 * frame;

}

FrameClock::FrameClock(bool pacedByScreen) : paced(pacedByScreen), owed(pacedByScreen ? middle : 0) {}

int FrameClock::due(double now) {
    owed += last < 0 ? frame : now - last;
    last = now;
    const int frames = static_cast<int>(owed / frame + 1e-6);
    if (frames > mostFrames) { // what was missed is not caught up
        owed = paced ? middle : 0;
        return mostFrames;
    }
    owed = std::max(0.0, owed - frames * frame);
    if (paced && frames > 0)
        owed += std::clamp(middle - owed, -mostCorrection, mostCorrection);
    return frames;
}

double FrameClock::untilNext() const {
    return frame - owed;
}
