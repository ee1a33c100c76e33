#pragma once

// The pieces of "wasteland_bc1.png".

#include "Sheet.h"

namespace sheets::wasteland_bc1 {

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
    {"desertSkyAfterStorm", desertSkyAfterStorm},
    {"desertSkyClear", desertSkyClear},
    {"stormSea", stormSea},
    {"seaRuin", seaRuin},
    {"stormSky", stormSky},
    {"walkingPyramid", walkingPyramid},
    {"desertLargeMoon", desertLargeMoon},
    {"desertFirePlanet", desertFirePlanet},
    {"desertWaterPlanet", desertWaterPlanet},
    {"desertMetropolisPlanet", desertMetropolisPlanet},
    {"desertGroundFar", desertGroundFar},
    {"desertGroundMiddle", desertGroundMiddle},
    {"desertGroundNear", desertGroundNear},
};

}
