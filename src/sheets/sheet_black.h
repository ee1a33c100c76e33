#pragma once

// The pieces of "black.png".

#include "Sheet.h"

namespace sheets::black {

inline constexpr Rect scanline = {1, 1, 40, 1};

inline constexpr Piece all[] = {
    {"scanline", scanline},
};

}
