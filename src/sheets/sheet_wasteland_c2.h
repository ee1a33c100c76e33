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
    {"fallingDebris", fallingDebris},         {"mountainInnerWall", mountainInnerWall},
    {"mountainFloorBack", mountainFloorBack}, {"mountainFloorFront", mountainFloorFront},
    {"mountainEndWall", mountainEndWall},     {"cutFlash", cutFlash},
    {"girderVertical", girderVertical},       {"girderHorizontal", girderHorizontal},
};

}
