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
    {"lakeSky", lakeSky},
    {"lakeEndSky", lakeEndSky},
    {"lakeFarShore", lakeFarShore},
    {"lakeLine", lakeLine},
    {"lakeIcePlanet", lakeIcePlanet},
    {"lakeIcePlanetCleared", lakeIcePlanetCleared},
    {"lakeMetropolisPlanet", lakeMetropolisPlanet},
    {"lakeMetropolisPlanetCleared", lakeMetropolisPlanetCleared},
    {"lakeStone", lakeStone},
    {"lakeStoneReflection", lakeStoneReflection},
    {"lakeReflex", lakeReflex},
    {"lakeWake", lakeWake},
};

}
