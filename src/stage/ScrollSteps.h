#pragma once

// The way of a winding cave past the ship, as a table of steps that all take the same time. Whatever belongs to the
// cave runs the same action.

#include "Action.h"

#include <span>

struct ScrollStep {
    float x, y; // in units of 200 px; below 0 the cave moves left, and the view to the right
    int times = 1;
};

Action scrollAlong(std::span<const ScrollStep> steps, float secondsPerStep);
