#pragma once

// The pieces of "metropolis_abc.png".

#include "Sheet.h"

namespace sheets::metropolis_abc {

inline constexpr Rect nightSkyFill = {0, 128, 20, 50};
inline constexpr Rect nightHorizon = {0, 179, 20, 9};
inline constexpr Rect star[] = {{432, 180, 3, 3}, {436, 180, 3, 3}, {440, 180, 3, 3}, {444, 180, 3, 3}};
inline constexpr Rect nightLargePlanet = {404, 335, 75, 75};
inline constexpr Rect smallPlanetFire[] = {{432, 128, 25, 25}, {432, 154, 25, 25}};
inline constexpr Rect smallPlanetIce[] = {{458, 128, 25, 25}, {458, 154, 25, 25}};
inline constexpr Rect smallPlanetWater[] = {{484, 128, 25, 25}, {484, 154, 25, 25}};
inline constexpr Rect cityEdgeLeft = {21, 128, 112, 60};
inline constexpr Rect cityEdgeRight = {134, 128, 175, 60};
inline constexpr Rect cityBlock = {0, 189, 320, 100};
inline constexpr Rect nightGroundFar = {0, 0, 512, 20};
inline constexpr Rect nightGroundMid = {0, 21, 512, 30};
inline constexpr Rect nightGroundNear = {0, 52, 512, 75};
inline constexpr Rect cloudFlash[] = {{310, 128, 60, 60}, {371, 128, 60, 60}};
inline constexpr Rect tunnelWallA = {321, 189, 190, 49};
inline constexpr Rect tunnelWallB = {321, 240, 190, 49};
inline constexpr Rect tunnelMouth = {480, 335, 32, 49};
inline constexpr Rect tunnelLamp = {404, 292, 108, 42};
inline constexpr Rect stormFar = {0, 290, 321, 120};
inline constexpr Rect lightningBolt[] = {{323, 292, 26, 118}, {350, 292, 26, 118}, {377, 292, 26, 118}};
inline constexpr Rect stormMid = {0, 411, 512, 40};
inline constexpr Rect stormNear = {0, 452, 512, 60};

inline constexpr Piece all[] = {
    {"nightSkyFill", nightSkyFill},
    {"nightHorizon", nightHorizon},
    {"star", star},
    {"nightLargePlanet", nightLargePlanet},
    {"smallPlanetFire", smallPlanetFire},
    {"smallPlanetIce", smallPlanetIce},
    {"smallPlanetWater", smallPlanetWater},
    {"cityEdgeLeft", cityEdgeLeft},
    {"cityEdgeRight", cityEdgeRight},
    {"cityBlock", cityBlock},
    {"nightGroundFar", nightGroundFar},
    {"nightGroundMid", nightGroundMid},
    {"nightGroundNear", nightGroundNear},
    {"cloudFlash", cloudFlash},
    {"tunnelWallA", tunnelWallA},
    {"tunnelWallB", tunnelWallB},
    {"tunnelMouth", tunnelMouth},
    {"tunnelLamp", tunnelLamp},
    {"stormFar", stormFar},
    {"lightningBolt", lightningBolt},
    {"stormMid", stormMid},
    {"stormNear", stormNear},
};

}
