#pragma once

// The pieces of "ice_c2.png".

#include "Sheet.h"

namespace sheets::ice_c2 {

inline constexpr Rect baseCeiling = {0, 0, 512, 60};
inline constexpr Rect baseLayer[] = {{0, 61, 512, 31}, {0, 93, 512, 25}, {0, 119, 512, 19}, {0, 139, 512, 16}};
inline constexpr Rect baseBackWall = {0, 156, 512, 20};
inline constexpr Rect baseFloor = {0, 177, 512, 60};
inline constexpr Rect baseWallHoles = {0, 238, 512, 31};
inline constexpr Rect baseWallEdge = {0, 270, 512, 31};
inline constexpr Rect baseLakeStrip = {1, 303, 510, 11};
inline constexpr Rect baseShaft = {1, 513, 510, 200};
inline constexpr Rect baseEntrance = {0, 369, 280, 140};
inline constexpr Rect baseEntranceLeftHalf = {0, 369, 140, 140};
inline constexpr Rect baseExit = {281, 369, 58, 140};
inline constexpr Rect iceCaveTile[] = {{340, 369, 50, 50}, {391, 369, 50, 50}, {442, 369, 50, 50},
                                       {340, 420, 50, 50}, {391, 420, 50, 50}, {442, 420, 50, 50}};
inline constexpr Rect baseExitGlow = {340, 471, 140, 40};

inline constexpr Piece all[] = {
    {"baseCeiling", baseCeiling},     {"baseLayer", baseLayer},
    {"baseBackWall", baseBackWall},   {"baseFloor", baseFloor},
    {"baseWallHoles", baseWallHoles}, {"baseWallEdge", baseWallEdge},
    {"baseLakeStrip", baseLakeStrip}, {"baseShaft", baseShaft},
    {"baseEntrance", baseEntrance},   {"baseEntranceLeftHalf", baseEntranceLeftHalf},
    {"baseExit", baseExit},           {"iceCaveTile", iceCaveTile},
    {"baseExitGlow", baseExitGlow},
};

}
