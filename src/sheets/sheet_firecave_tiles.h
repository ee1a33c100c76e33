#pragma once

// The pieces of "firecave_tiles.png".

#include "Sheet.h"

namespace sheets::firecave_tiles {

inline constexpr Rect caveBackTop = {1, 366, 253, 50};
inline constexpr Rect caveBackRow[] = {{1, 416, 253, 10}, {1, 426, 253, 10}, {1, 436, 253, 10},
                                       {1, 446, 253, 10}, {1, 456, 253, 10}, {1, 466, 253, 10},
                                       {1, 476, 253, 10}, {1, 486, 253, 10}, {1, 496, 253, 10}};
inline constexpr Rect caveBackLava = {258, 366, 253, 140};

inline constexpr Piece all[] = {
    {"caveBackTop", 0, caveBackTop, Kind::paint},    {"caveBackRow", 0, caveBackRow[0], Kind::paint},
    {"caveBackRow", 1, caveBackRow[1], Kind::paint}, {"caveBackRow", 2, caveBackRow[2], Kind::paint},
    {"caveBackRow", 3, caveBackRow[3], Kind::paint}, {"caveBackRow", 4, caveBackRow[4], Kind::paint},
    {"caveBackRow", 5, caveBackRow[5], Kind::paint}, {"caveBackRow", 6, caveBackRow[6], Kind::paint},
    {"caveBackRow", 7, caveBackRow[7], Kind::paint}, {"caveBackRow", 8, caveBackRow[8], Kind::paint},
    {"caveBackLava", 0, caveBackLava, Kind::paint},
};

}
