#pragma once

// The pieces of "wasteland_bc1.png".

#include "Sheet.h"

namespace sheets::wasteland_bc1 {

inline constexpr Rect pyramidHolderPixel = {1, 1, 1, 1};
inline constexpr Rect desertSkyAfterStorm = {505, 1, 6, 192};
inline constexpr Rect desertSkyClear = {497, 1, 6, 192};
inline constexpr Rect stormSea[] = {{0, 331, 512, 40}, {0, 372, 512, 40}, {0, 413, 512, 40},
                                    {0, 454, 512, 40}, {0, 495, 512, 40}, {0, 536, 512, 40}};
inline constexpr Rect seaRuin[] = {
    {0, 577, 120, 60}, {0, 638, 120, 96}, {0, 735, 120, 140}, {121, 577, 120, 107}, {121, 685, 120, 170}};
inline constexpr Rect stormSky = {242, 577, 12, 298};
inline constexpr Rect walkingPyramid[] = {
    {255, 577, 97, 54}, {255, 632, 97, 54}, {255, 687, 97, 54}, {255, 742, 97, 54}, {255, 797, 97, 54}};
inline constexpr Rect desertLargeMoon = {354, 577, 90, 90};
inline constexpr Rect desertFirePlanet[] = {{484, 577, 25, 25}, {484, 603, 25, 25}};
inline constexpr Rect desertWaterPlanet[] = {{448, 577, 35, 35}, {448, 613, 35, 35}};
inline constexpr Rect desertMetropolisPlanet[] = {{448, 649, 35, 35}, {448, 685, 35, 35}};
inline constexpr Rect desertGroundFar = {0, 876, 512, 32};
inline constexpr Rect desertGroundMiddle = {0, 909, 512, 42};
inline constexpr Rect desertGroundNear = {0, 952, 512, 62};

inline constexpr Piece all[] = {
    {"pyramidHolderPixel", 0, pyramidHolderPixel, Kind::blank},
    {"desertSkyAfterStorm", 0, desertSkyAfterStorm, Kind::paint},
    {"desertSkyClear", 0, desertSkyClear, Kind::paint},
    {"stormSea", 0, stormSea[0], Kind::paint},
    {"stormSea", 1, stormSea[1], Kind::paint},
    {"stormSea", 2, stormSea[2], Kind::paint},
    {"stormSea", 3, stormSea[3], Kind::paint},
    {"stormSea", 4, stormSea[4], Kind::paint},
    {"stormSea", 5, stormSea[5], Kind::paint},
    {"seaRuin", 0, seaRuin[0], Kind::paint},
    {"seaRuin", 1, seaRuin[1], Kind::paint},
    {"seaRuin", 2, seaRuin[2], Kind::paint},
    {"seaRuin", 3, seaRuin[3], Kind::paint},
    {"seaRuin", 4, seaRuin[4], Kind::paint},
    {"stormSky", 0, stormSky, Kind::paint},
    {"walkingPyramid", 0, walkingPyramid[0], Kind::paint},
    {"walkingPyramid", 1, walkingPyramid[1], Kind::paint},
    {"walkingPyramid", 2, walkingPyramid[2], Kind::paint},
    {"walkingPyramid", 3, walkingPyramid[3], Kind::paint},
    {"walkingPyramid", 4, walkingPyramid[4], Kind::paint},
    {"desertLargeMoon", 0, desertLargeMoon, Kind::paint},
    {"desertFirePlanet", 0, desertFirePlanet[0], Kind::paint},
    {"desertFirePlanet", 1, desertFirePlanet[1], Kind::paint},
    {"desertWaterPlanet", 0, desertWaterPlanet[0], Kind::paint},
    {"desertWaterPlanet", 1, desertWaterPlanet[1], Kind::paint},
    {"desertMetropolisPlanet", 0, desertMetropolisPlanet[0], Kind::paint},
    {"desertMetropolisPlanet", 1, desertMetropolisPlanet[1], Kind::paint},
    {"desertGroundFar", 0, desertGroundFar, Kind::paint},
    {"desertGroundMiddle", 0, desertGroundMiddle, Kind::paint},
    {"desertGroundNear", 0, desertGroundNear, Kind::paint},
};

}
