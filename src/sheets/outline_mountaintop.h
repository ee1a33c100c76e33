#pragma once

// The mountain top in the storm of the Wasteland world. The ship slides along its level ground; the slope and the cliff
// kill.

#include "Outline.h"

namespace outlines::mountaintop {

inline constexpr int columns = 150, rows = 10, tile = 32;
inline constexpr Corner ground[] = {{4, 9}, {10, 5, belowRight}, {10, 2.2f, right}, {150, 2.2f, below}};

}
