#pragma once

// The pieces of "planet_f.png".

#include "Sheet.h"

namespace sheets::planet_f {

inline constexpr Rect coreInterior = {0, 0, 256, 173};
inline constexpr Rect coreDebris[] = {{0, 174, 69, 82}, {70, 174, 68, 82}, {139, 174, 69, 82}, {209, 174, 42, 82}};

inline constexpr Piece all[] = {
    {"coreInterior", 0, coreInterior, Kind::paint}, {"coreDebris", 0, coreDebris[0], Kind::paint},
    {"coreDebris", 1, coreDebris[1], Kind::paint},  {"coreDebris", 2, coreDebris[2], Kind::paint},
    {"coreDebris", 3, coreDebris[3], Kind::paint},
};

}
