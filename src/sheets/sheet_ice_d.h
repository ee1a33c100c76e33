#pragma once

// The pieces of "ice_d.png".

#include "Sheet.h"

namespace sheets::ice_d {

inline constexpr Rect lakeSky = {1, 1, 510, 30};
inline constexpr Rect lakeStrip1 = {0, 34, 512, 10};
inline constexpr Rect lakeStrip2 = {0, 44, 512, 10};
inline constexpr Rect lakeStrip3 = {0, 54, 512, 10};
inline constexpr Rect lakeStrip4 = {0, 64, 512, 10};
inline constexpr Rect lakeStrip5 = {0, 74, 512, 10};
inline constexpr Rect lakeLine = {1, 87, 510, 3};
inline constexpr Rect lakeBand1 = {1, 93, 510, 50};
inline constexpr Rect lakeBand2 = {1, 143, 510, 50};
inline constexpr Rect lakeBand3 = {1, 195, 510, 50};
inline constexpr Rect lakeReflection = {188, 298, 100, 62};
inline constexpr Rect lakePlanetMetropolis = {262, 246, 25, 30};
inline constexpr Rect lakePlanetMetropolisDone = {288, 246, 25, 30};
inline constexpr Rect lakePlanetWasteland = {262, 277, 25, 20};
inline constexpr Rect lakePlanetWastelandDone = {288, 277, 25, 20};
inline constexpr Rect lakeAurora = {0, 361, 480, 150};
inline constexpr Rect iceberg0 = {0, 246, 54, 31};
inline constexpr Rect iceberg1 = {55, 246, 54, 31};
inline constexpr Rect iceberg2 = {110, 246, 56, 31};
inline constexpr Rect iceberg3 = {0, 308, 92, 52};
inline constexpr Rect iceberg4 = {93, 308, 94, 52};
inline constexpr Rect iceberg0Reflection = {0, 278, 54, 29};
inline constexpr Rect iceberg1Reflection = {55, 278, 54, 29};
inline constexpr Rect iceberg2Reflection = {110, 278, 56, 29};
inline constexpr Rect iceberg3Reflection = {167, 246, 92, 25};
inline constexpr Rect iceberg4Reflection = {167, 272, 94, 25};

inline constexpr Piece all[] = {
    {"lakeSky", 0, lakeSky, Kind::paint},
    {"lakeStrip1", 0, lakeStrip1, Kind::paint},
    {"lakeStrip2", 0, lakeStrip2, Kind::paint},
    {"lakeStrip3", 0, lakeStrip3, Kind::paint},
    {"lakeStrip4", 0, lakeStrip4, Kind::paint},
    {"lakeStrip5", 0, lakeStrip5, Kind::paint},
    {"lakeLine", 0, lakeLine, Kind::paint},
    {"lakeBand1", 0, lakeBand1, Kind::paint},
    {"lakeBand2", 0, lakeBand2, Kind::paint},
    {"lakeBand3", 0, lakeBand3, Kind::paint},
    {"lakeReflection", 0, lakeReflection, Kind::paint},
    {"lakePlanetMetropolis", 0, lakePlanetMetropolis, Kind::paint},
    {"lakePlanetMetropolisDone", 0, lakePlanetMetropolisDone, Kind::paint},
    {"lakePlanetWasteland", 0, lakePlanetWasteland, Kind::paint},
    {"lakePlanetWastelandDone", 0, lakePlanetWastelandDone, Kind::paint},
    {"lakeAurora", 0, lakeAurora, Kind::paint},
    {"iceberg0", 0, iceberg0, Kind::paint},
    {"iceberg1", 0, iceberg1, Kind::paint},
    {"iceberg2", 0, iceberg2, Kind::paint},
    {"iceberg3", 0, iceberg3, Kind::paint},
    {"iceberg4", 0, iceberg4, Kind::paint},
    {"iceberg0Reflection", 0, iceberg0Reflection, Kind::paint},
    {"iceberg1Reflection", 0, iceberg1Reflection, Kind::paint},
    {"iceberg2Reflection", 0, iceberg2Reflection, Kind::paint},
    {"iceberg3Reflection", 0, iceberg3Reflection, Kind::paint},
    {"iceberg4Reflection", 0, iceberg4Reflection, Kind::paint},
};

}
