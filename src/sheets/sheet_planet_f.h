#pragma once

// The pieces of "planet_f.png".

#include "Sheet.h"

namespace sheets::planet_f {

inline constexpr Rect coreInterior = {0, 0, 256, 173};
inline constexpr Rect coreDebris[] = {{0, 174, 69, 82}, {70, 174, 68, 82}, {139, 174, 69, 82}, {209, 174, 42, 82}};

inline constexpr Piece all[] = {
    {"coreInterior", coreInterior},
    {"coreDebris", coreDebris},
};

}
