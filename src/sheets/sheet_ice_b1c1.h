#pragma once

// The pieces of "ice_b1c1.png".

#include "Sheet.h"

namespace sheets::ice_b1c1 {

inline constexpr Rect volcanoExitGlow = {230, 67, 140, 58};
inline constexpr Rect volcanoExitCurtain = {371, 67, 140, 58};
inline constexpr Rect volcanoSmallMoon = {1, 116, 28, 28};
inline constexpr Rect volcanoCornerPlanet = {113, 126, 72, 50};
inline constexpr Rect planetWater[] = {{1, 145, 31, 31}, {33, 145, 31, 31}};
inline constexpr Rect planetWasteland[] = {{65, 145, 23, 31}, {89, 145, 23, 31}};
inline constexpr Rect volcanoCaveTile[] = {{207, 126, 50, 50}, {258, 126, 50, 50}, {309, 126, 50, 50},
                                           {360, 126, 50, 50}, {411, 126, 50, 50}, {462, 126, 50, 50}};
inline constexpr Rect volcanoLakeStrip = {1, 177, 510, 11};
inline constexpr Rect volcanoSky = {1, 191, 510, 28};
inline constexpr Rect volcanoMountains[] = {
    {0, 221, 512, 29}, {0, 251, 512, 45}, {0, 297, 512, 67}, {0, 365, 512, 117}};
inline constexpr Rect volcanoPlume[] = {{0, 483, 24, 29},   {25, 483, 36, 29},  {62, 483, 50, 29},
                                        {113, 483, 79, 29}, {193, 483, 99, 29}, {293, 483, 90, 29}};
inline constexpr Rect volcanoBlast[] = {{392, 483, 30, 29}, {423, 483, 24, 29}, {448, 483, 17, 29}, {466, 483, 14, 29}};

inline constexpr Piece all[] = {
    {"volcanoExitGlow", volcanoExitGlow},
    {"volcanoExitCurtain", volcanoExitCurtain},
    {"volcanoSmallMoon", volcanoSmallMoon},
    {"volcanoCornerPlanet", volcanoCornerPlanet},
    {"planetWater", planetWater},
    {"planetWasteland", planetWasteland},
    {"volcanoCaveTile", volcanoCaveTile},
    {"volcanoLakeStrip", volcanoLakeStrip},
    {"volcanoSky", volcanoSky},
    {"volcanoMountains", volcanoMountains},
    {"volcanoPlume", volcanoPlume},
    {"volcanoBlast", volcanoBlast},
};

}
