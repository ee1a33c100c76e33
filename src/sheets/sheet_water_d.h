#pragma once

// The pieces of "water_d.png".

#include "Sheet.h"

namespace sheets::water_d {

inline constexpr Rect lakeSky = {1, 1, 510, 90};
inline constexpr Rect lakeEndSky = {350, 1, 160, 90};
inline constexpr Rect lakeFarShore = {0, 93, 512, 72};
inline constexpr Rect lakeLine[] = {
    {1, 167, 510, 10}, {1, 177, 510, 10}, {1, 187, 510, 10}, {1, 197, 510, 10}, {1, 207, 510, 10}, {1, 217, 510, 10},
    {1, 227, 510, 10}, {1, 237, 510, 10}, {1, 247, 510, 10}, {1, 257, 510, 10}, {1, 267, 510, 10}, {1, 277, 510, 10},
    {1, 287, 510, 10}, {1, 297, 510, 10}, {1, 307, 510, 10}, {1, 317, 510, 10}, {1, 327, 510, 10}, {1, 337, 510, 10},
    {1, 347, 510, 10}, {1, 357, 510, 10}, {1, 367, 510, 10}};
inline constexpr Rect lakeIcePlanet = {0, 379, 50, 50};
inline constexpr Rect lakeIcePlanetCleared = {51, 379, 50, 50};
inline constexpr Rect lakeMetropolisPlanet = {0, 430, 40, 40};
inline constexpr Rect lakeMetropolisPlanetCleared = {0, 471, 40, 40};
inline constexpr Rect lakeStone[] = {{135, 380, 80, 40}, {135, 423, 80, 40}, {135, 467, 80, 40}};
inline constexpr Rect lakeStoneReflection[] = {{41, 430, 80, 26}, {41, 457, 80, 26}, {41, 484, 80, 26}};
inline constexpr Rect lakeReflex = {218, 380, 150, 131};
inline constexpr Rect lakeWake[] = {{371, 380, 68, 30}, {442, 380, 68, 30}, {371, 413, 68, 30}, {442, 413, 68, 30},
                                    {371, 446, 68, 30}, {442, 446, 68, 30}, {371, 479, 68, 30}, {442, 479, 68, 30}};

inline constexpr Piece all[] = {
    {"lakeSky", 0, lakeSky, Kind::paint},
    {"lakeEndSky", 0, lakeEndSky, Kind::window},
    {"lakeFarShore", 0, lakeFarShore, Kind::paint},
    {"lakeLine", 0, lakeLine[0], Kind::paint},
    {"lakeLine", 1, lakeLine[1], Kind::paint},
    {"lakeLine", 2, lakeLine[2], Kind::paint},
    {"lakeLine", 3, lakeLine[3], Kind::paint},
    {"lakeLine", 4, lakeLine[4], Kind::paint},
    {"lakeLine", 5, lakeLine[5], Kind::paint},
    {"lakeLine", 6, lakeLine[6], Kind::paint},
    {"lakeLine", 7, lakeLine[7], Kind::paint},
    {"lakeLine", 8, lakeLine[8], Kind::paint},
    {"lakeLine", 9, lakeLine[9], Kind::paint},
    {"lakeLine", 10, lakeLine[10], Kind::paint},
    {"lakeLine", 11, lakeLine[11], Kind::paint},
    {"lakeLine", 12, lakeLine[12], Kind::paint},
    {"lakeLine", 13, lakeLine[13], Kind::paint},
    {"lakeLine", 14, lakeLine[14], Kind::paint},
    {"lakeLine", 15, lakeLine[15], Kind::paint},
    {"lakeLine", 16, lakeLine[16], Kind::paint},
    {"lakeLine", 17, lakeLine[17], Kind::paint},
    {"lakeLine", 18, lakeLine[18], Kind::paint},
    {"lakeLine", 19, lakeLine[19], Kind::paint},
    {"lakeLine", 20, lakeLine[20], Kind::paint},
    {"lakeIcePlanet", 0, lakeIcePlanet, Kind::paint},
    {"lakeIcePlanetCleared", 0, lakeIcePlanetCleared, Kind::paint},
    {"lakeMetropolisPlanet", 0, lakeMetropolisPlanet, Kind::paint},
    {"lakeMetropolisPlanetCleared", 0, lakeMetropolisPlanetCleared, Kind::paint},
    {"lakeStone", 0, lakeStone[0], Kind::paint},
    {"lakeStone", 1, lakeStone[1], Kind::paint},
    {"lakeStone", 2, lakeStone[2], Kind::paint},
    {"lakeStoneReflection", 0, lakeStoneReflection[0], Kind::paint},
    {"lakeStoneReflection", 1, lakeStoneReflection[1], Kind::paint},
    {"lakeStoneReflection", 2, lakeStoneReflection[2], Kind::paint},
    {"lakeReflex", 0, lakeReflex, Kind::paint},
    {"lakeWake", 0, lakeWake[0], Kind::paint},
    {"lakeWake", 1, lakeWake[1], Kind::paint},
    {"lakeWake", 2, lakeWake[2], Kind::paint},
    {"lakeWake", 3, lakeWake[3], Kind::paint},
    {"lakeWake", 4, lakeWake[4], Kind::paint},
    {"lakeWake", 5, lakeWake[5], Kind::paint},
    {"lakeWake", 6, lakeWake[6], Kind::paint},
    {"lakeWake", 7, lakeWake[7], Kind::paint},
};

}
