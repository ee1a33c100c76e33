#pragma once

// The pieces of "fire_d1.png".

#include "Sheet.h"

namespace sheets::fire_d1 {

// The floor as seen from above its middle. Every row of pixels shows all plates, the nearer the wider.
inline constexpr Rect domeFloor = {0, 64, 1024, 117};
inline constexpr Rect domeFloorBurnt = {0, 182, 1024, 117};
inline constexpr float domeFloorFarWidth = 512;
constexpr Rect domeFloorRow(Rect floor, int row) {
    const float near = float(row) / (floor.height - 1);
    const int width = int(domeFloorFarWidth + (floor.width - domeFloorFarWidth) * near);
    return {floor.x, floor.y + float(row), float(width), 1};
}
inline constexpr Rect domeRim = {0, 300, domeFloorFarWidth, 28};
inline constexpr Rect domeRimBurnt = {0, 329, domeFloorFarWidth, 28};
inline constexpr Rect domeWall = {1, 371, 120, 140};
inline constexpr Rect domeReflection = {122, 371, 146, 100};
inline constexpr Rect domeCrack = {270, 371, 240, 14};
inline constexpr Rect domeWallShard[] = {{269, 386, 25, 21}, {295, 386, 25, 21}, {321, 386, 25, 21},
                                         {347, 386, 25, 21}, {373, 386, 25, 21}, {399, 386, 25, 21},
                                         {425, 386, 25, 21}, {451, 386, 25, 21}, {477, 386, 25, 21}};
inline constexpr Rect domeDebris[] = {{269, 408, 47, 47}, {317, 408, 47, 47}, {365, 408, 47, 47}};
inline constexpr Rect kamikaze = {122, 474, 48, 30};
inline constexpr Rect kamikazeWreck[] = {{171, 474, 48, 30}, {220, 474, 48, 30}};

inline constexpr Piece all[] = {
    {"domeFloor", domeFloor},
    {"domeFloorBurnt", domeFloorBurnt},
    {"domeRim", domeRim},
    {"domeRimBurnt", domeRimBurnt},
    {"domeWall", domeWall},
    {"domeReflection", domeReflection},
    {"domeCrack", domeCrack},
    {"domeWallShard", domeWallShard},
    {"domeDebris", domeDebris},
    {"kamikaze", kamikaze},
    {"kamikazeWreck", kamikazeWreck},
};

}
