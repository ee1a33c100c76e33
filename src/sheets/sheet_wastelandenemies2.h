#pragma once

// The pieces of "wastelandenemies2.png".

#include "Sheet.h"

namespace sheets::wastelandenemies2 {

inline constexpr Rect rotatingSaw[] = {
    {0, 0, 50, 50}, {51, 0, 50, 50}, {102, 0, 50, 50}, {153, 0, 50, 50}, {204, 0, 50, 50}};
inline constexpr Rect rotatingSawLight = {0, 51, 14, 14};
inline constexpr Rect rotatingSawShot[] = {{0, 66, 15, 15}, {0, 82, 15, 15}};
inline constexpr Rect horseshoe[] = {{16, 51, 58, 51}, {75, 51, 58, 37}, {134, 51, 58, 25}, {193, 51, 58, 25},
                                     {0, 103, 58, 25}, {75, 97, 58, 31}, {134, 77, 58, 51}};
inline constexpr Rect horseshoeShot[] = {{193, 77, 30, 18}, {193, 96, 30, 12}, {193, 109, 30, 9}, {193, 119, 30, 7},
                                         {224, 109, 30, 9}, {224, 96, 30, 12}, {224, 77, 30, 18}};

inline constexpr Piece all[] = {
    {"rotatingSaw", rotatingSaw}, {"rotatingSawLight", rotatingSawLight}, {"rotatingSawShot", rotatingSawShot},
    {"horseshoe", horseshoe},     {"horseshoeShot", horseshoeShot},
};

}
