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
    {"lakeSky", 0, lakeSky, Kind::paint},
    {"lakeStrip", 0, lakeStrip[0], Kind::paint},
    {"lakeStrip", 1, lakeStrip[1], Kind::paint},
    {"lakeStrip", 2, lakeStrip[2], Kind::paint},
    {"lakeStrip", 3, lakeStrip[3], Kind::paint},
    {"lakeStrip", 4, lakeStrip[4], Kind::paint},
    {"lakeLine", 0, lakeLine, Kind::paint},
    {"lakeBand", 0, lakeBand[0], Kind::paint},
    {"lakeBand", 1, lakeBand[1], Kind::paint},
    {"lakeBand", 2, lakeBand[2], Kind::paint},
    {"lakeReflection", 0, lakeReflection, Kind::paint},
    {"lakePlanetMetropolis", 0, lakePlanetMetropolis[0], Kind::paint},
    {"lakePlanetMetropolis", 1, lakePlanetMetropolis[1], Kind::paint},
    {"lakePlanetWasteland", 0, lakePlanetWasteland[0], Kind::paint},
    {"lakePlanetWasteland", 1, lakePlanetWasteland[1], Kind::paint},
    {"lakeAurora", 0, lakeAurora, Kind::paint},
    {"iceberg", 0, iceberg[0], Kind::paint},
    {"iceberg", 1, iceberg[1], Kind::paint},
    {"iceberg", 2, iceberg[2], Kind::paint},
    {"iceberg", 3, iceberg[3], Kind::paint},
    {"iceberg", 4, iceberg[4], Kind::paint},
    {"icebergReflection", 0, icebergReflection[0], Kind::paint},
    {"icebergReflection", 1, icebergReflection[1], Kind::paint},
    {"icebergReflection", 2, icebergReflection[2], Kind::paint},
    {"icebergReflection", 3, icebergReflection[3], Kind::paint},
    {"icebergReflection", 4, icebergReflection[4], Kind::paint},
};

}
