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
    {"volcanoExitGlow", 0, volcanoExitGlow, Kind::paint},
    {"volcanoExitCurtain", 0, volcanoExitCurtain, Kind::paint},
    {"volcanoSmallMoon", 0, volcanoSmallMoon, Kind::paint},
    {"volcanoCornerPlanet", 0, volcanoCornerPlanet, Kind::paint},
    {"planetWater", 0, planetWater[0], Kind::paint},
    {"planetWater", 1, planetWater[1], Kind::paint},
    {"planetWasteland", 0, planetWasteland[0], Kind::paint},
    {"planetWasteland", 1, planetWasteland[1], Kind::paint},
    {"volcanoCaveTile", 0, volcanoCaveTile[0], Kind::paint},
    {"volcanoCaveTile", 1, volcanoCaveTile[1], Kind::paint},
    {"volcanoCaveTile", 2, volcanoCaveTile[2], Kind::paint},
    {"volcanoCaveTile", 3, volcanoCaveTile[3], Kind::paint},
    {"volcanoCaveTile", 4, volcanoCaveTile[4], Kind::paint},
    {"volcanoCaveTile", 5, volcanoCaveTile[5], Kind::paint},
    {"volcanoLakeStrip", 0, volcanoLakeStrip, Kind::paint},
    {"volcanoSky", 0, volcanoSky, Kind::paint},
    {"volcanoMountains", 0, volcanoMountains[0], Kind::paint},
    {"volcanoMountains", 1, volcanoMountains[1], Kind::paint},
    {"volcanoMountains", 2, volcanoMountains[2], Kind::paint},
    {"volcanoMountains", 3, volcanoMountains[3], Kind::paint},
    {"volcanoPlume", 0, volcanoPlume[0], Kind::paint},
    {"volcanoPlume", 1, volcanoPlume[1], Kind::paint},
    {"volcanoPlume", 2, volcanoPlume[2], Kind::paint},
    {"volcanoPlume", 3, volcanoPlume[3], Kind::paint},
    {"volcanoPlume", 4, volcanoPlume[4], Kind::paint},
    {"volcanoPlume", 5, volcanoPlume[5], Kind::paint},
    {"volcanoBlast", 0, volcanoBlast[0], Kind::paint},
    {"volcanoBlast", 1, volcanoBlast[1], Kind::paint},
    {"volcanoBlast", 2, volcanoBlast[2], Kind::paint},
    {"volcanoBlast", 3, volcanoBlast[3], Kind::paint},
};

}
