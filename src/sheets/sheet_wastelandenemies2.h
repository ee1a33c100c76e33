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
    {"rotatingSaw", 0, rotatingSaw[0], Kind::paint},
    {"rotatingSaw", 1, rotatingSaw[1], Kind::paint},
    {"rotatingSaw", 2, rotatingSaw[2], Kind::paint},
    {"rotatingSaw", 3, rotatingSaw[3], Kind::paint},
    {"rotatingSaw", 4, rotatingSaw[4], Kind::paint},
    {"rotatingSawLight", 0, rotatingSawLight, Kind::paint},
    {"rotatingSawShot", 0, rotatingSawShot[0], Kind::paint},
    {"rotatingSawShot", 1, rotatingSawShot[1], Kind::paint},
    {"horseshoe", 0, horseshoe[0], Kind::paint},
    {"horseshoe", 1, horseshoe[1], Kind::paint},
    {"horseshoe", 2, horseshoe[2], Kind::paint},
    {"horseshoe", 3, horseshoe[3], Kind::paint},
    {"horseshoe", 4, horseshoe[4], Kind::paint},
    {"horseshoe", 5, horseshoe[5], Kind::paint},
    {"horseshoe", 6, horseshoe[6], Kind::paint},
    {"horseshoeShot", 0, horseshoeShot[0], Kind::paint},
    {"horseshoeShot", 1, horseshoeShot[1], Kind::paint},
    {"horseshoeShot", 2, horseshoeShot[2], Kind::paint},
    {"horseshoeShot", 3, horseshoeShot[3], Kind::paint},
    {"horseshoeShot", 4, horseshoeShot[4], Kind::paint},
    {"horseshoeShot", 5, horseshoeShot[5], Kind::paint},
    {"horseshoeShot", 6, horseshoeShot[6], Kind::paint},
};

}
