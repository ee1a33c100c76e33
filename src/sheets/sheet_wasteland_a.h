#pragma once

// The pieces of "wasteland_a.png".

#include "Sheet.h"

namespace sheets::wasteland_a {

inline constexpr Rect cloudBand[] = {
    {0, 0, 512, 20}, {0, 21, 512, 20}, {0, 42, 512, 20}, {0, 63, 512, 20}, {0, 84, 512, 20}};
inline constexpr Rect horizonHaze = {0, 410, 512, 26};
inline constexpr Rect cloudBandFront = {0, 105, 512, 60};
inline constexpr Rect cloudSkyDay = {514, 0, 480, 240};
inline constexpr Rect cloudSkyStorm = {514, 242, 480, 160};
inline constexpr Rect farClouds = {0, 352, 480, 56};
inline constexpr Rect smallSunDisc = {0, 258, 92, 92};
inline constexpr Rect firePlanetSmall[] = {{224, 198, 25, 25}, {224, 224, 25, 25}};
inline constexpr Rect fireCompanionPlanet[] = {{190, 167, 30, 30}, {190, 198, 30, 30}};
inline constexpr Rect largeMoonDisc = {252, 166, 90, 90};
inline constexpr Rect bigForegroundCloud = {0, 166, 190, 90};

inline constexpr Piece all[] = {
    {"cloudBand", cloudBand},
    {"horizonHaze", horizonHaze},
    {"cloudBandFront", cloudBandFront},
    {"cloudSkyDay", cloudSkyDay},
    {"cloudSkyStorm", cloudSkyStorm},
    {"farClouds", farClouds},
    {"smallSunDisc", smallSunDisc},
    {"firePlanetSmall", firePlanetSmall},
    {"fireCompanionPlanet", fireCompanionPlanet},
    {"largeMoonDisc", largeMoonDisc},
    {"bigForegroundCloud", bigForegroundCloud},
};

}
