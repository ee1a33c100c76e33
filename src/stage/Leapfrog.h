#pragma once

// What every endless scroller does: two like pieces pass the screen one behind the other, and each time one has left,
// the pair jumps back by a piece's length, which nobody sees.

#include "Action.h"

// One round along an axis, ending where it began: from `position` to the end of the range [low, low + length], a jump
// to its other end, and on to `position`, all at the pace of `seconds` for the whole length.
struct Leapfrog {
    Vec2 axis; // (1, 0) or (0, 1)
    float low = 0, length = 0, seconds = 0;

    Action towardsLow(float position) const { return round(position - low, -1); }
    Action towardsHigh(float position) const { return round(low + length - position, 1); }

private:
    Action round(float first, float sign) const;
};
