#pragma once

// The pieces of "firecave_tiles.png".

#include "Sheet.h"

namespace sheets::firecave_tiles {

inline constexpr Rect caveBackTop = {1, 366, 253, 50};
inline constexpr Rect caveBackRow[] = {{1, 416, 253, 10}, {1, 426, 253, 10}, {1, 436, 253, 10},
                                       {1, 446, 253, 10}, {1, 456, 253, 10}, {1, 466, 253, 10},
                                       {1, 476, 253, 10}, {1, 486, 253, 10}, {1, 496, 253, 10}};
inline constexpr Rect caveBackLava = {258, 366, 253, 140};
inline constexpr Rect caveHall[] = {{512, 352, 1024, 224}, {512, 576, 1024, 224}};

inline constexpr Piece all[] = {
    {"caveBackTop", caveBackTop},
    {"caveBackRow", caveBackRow},
    {"caveBackLava", caveBackLava},
    {"caveHall", caveHall},
};

}
