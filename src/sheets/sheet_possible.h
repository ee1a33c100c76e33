#pragma once

// The pieces of "possible.png".

#include "Sheet.h"

namespace sheets::possible {

inline constexpr Rect madePossibleBy = {0, 0, 480, 320};

inline constexpr Piece all[] = {
    {"madePossibleBy", madePossibleBy},
};

}
