#pragma once

// The pieces of "quillmere.png".

#include "Sheet.h"

namespace sheets::quillmere {

inline constexpr Rect makerLogo = {0, 0, 480, 320};
inline constexpr Rect makerLogoGround = {0, 0, 100, 320};

inline constexpr Piece all[] = {
    {"makerLogo", makerLogo},
    {"makerLogoGround", makerLogoGround},
};

}
