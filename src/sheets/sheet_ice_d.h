#pragma once

// The pieces of "ice_d.png".

#include "Sheet.h"

namespace sheets::ice_d {

inline constexpr Rect lakeSky = {1, 1, 510, 30};
inline constexpr Rect lakeStrip[] = {
    {0, 34, 512, 10}, {0, 44, 512, 10}, {0, 54, 512, 10}, {0, 64, 512, 10}, {0, 74, 512, 10}};
inline constexpr Rect lakeLine = {1, 87, 510, 3};
inline constexpr Rect lakeBand[] = {{1, 93, 510, 50}, {1, 143, 510, 50}, {1, 195, 510, 50}};
inline constexpr Rect lakeReflection = {188, 298, 100, 62};
inline constexpr Rect lakePlanetMetropolis[] = {{262, 246, 25, 30}, {288, 246, 25, 30}};
inline constexpr Rect lakePlanetWasteland[] = {{262, 277, 25, 20}, {288, 277, 25, 20}};
inline constexpr Rect lakeAurora = {0, 361, 480, 150};
inline constexpr Rect iceberg[] = {
    {0, 246, 54, 31}, {55, 246, 54, 31}, {110, 246, 56, 31}, {0, 308, 92, 52}, {93, 308, 94, 52}};
inline constexpr Rect icebergReflection[] = {
    {0, 278, 54, 29}, {55, 278, 54, 29}, {110, 278, 56, 29}, {167, 246, 92, 25}, {167, 272, 94, 25}};

inline constexpr Piece all[] = {
    {"lakeSky", lakeSky},
    {"lakeStrip", lakeStrip},
    {"lakeLine", lakeLine},
    {"lakeBand", lakeBand},
    {"lakeReflection", lakeReflection},
    {"lakePlanetMetropolis", lakePlanetMetropolis},
    {"lakePlanetWasteland", lakePlanetWasteland},
    {"lakeAurora", lakeAurora},
    {"iceberg", iceberg},
    {"icebergReflection", icebergReflection},
};

}
