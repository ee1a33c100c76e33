#pragma once

// The pieces of "wasteland_c2.png".

#include "Sheet.h"

namespace sheets::wasteland_c2 {

inline constexpr Rect fallingDebris[] = {
    {282, 450, 59, 60}, {342, 450, 55, 60}, {398, 450, 55, 60}, {454, 450, 57, 60}};
inline constexpr Rect mountainInnerWall = {0, 0, 512, 360};
inline constexpr Rect mountainFloorBack = {1, 364, 510, 30};
inline constexpr Rect mountainFloorFront = {1, 397, 510, 50};
inline constexpr Rect mountainEndWall[] = {{0, 449, 72, 63}, {73, 449, 72, 63}};
inline constexpr Rect cutFlash = {148, 451, 10, 59};
inline constexpr Rect girderVertical = {161, 449, 55, 63};
inline constexpr Rect girderHorizontal = {217, 449, 63, 55};

inline constexpr Piece all[] = {
    {"fallingDebris", 0, fallingDebris[0], Kind::paint},
    {"fallingDebris", 1, fallingDebris[1], Kind::paint},
    {"fallingDebris", 2, fallingDebris[2], Kind::paint},
    {"fallingDebris", 3, fallingDebris[3], Kind::paint},
    {"mountainInnerWall", 0, mountainInnerWall, Kind::paint},
    {"mountainFloorBack", 0, mountainFloorBack, Kind::paint},
    {"mountainFloorFront", 0, mountainFloorFront, Kind::paint},
    {"mountainEndWall", 0, mountainEndWall[0], Kind::paint},
    {"mountainEndWall", 1, mountainEndWall[1], Kind::paint},
    {"cutFlash", 0, cutFlash, Kind::paint},
    {"girderVertical", 0, girderVertical, Kind::paint},
    {"girderHorizontal", 0, girderHorizontal, Kind::paint},
};

}
