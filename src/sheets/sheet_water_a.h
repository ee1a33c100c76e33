#pragma once

// The pieces of "water_a.png".

#include "Sheet.h"

namespace sheets::water_a {

inline constexpr Rect seaStrip = {507, 297, 4, 257};
inline constexpr Rect highSky = {507, 369, 4, 185};
inline constexpr Rect horizonBand = {0, 647, 480, 300};
inline constexpr Rect horizonBandCut = {0, 647, 480, 90};
inline constexpr Rect hullLeftEnd = {1, 296, 100, 160};
inline constexpr Rect hullUpperLeft = {1, 1, 510, 60};
inline constexpr Rect hullUpperRight = {1, 64, 510, 60};
inline constexpr Rect hullMiddle = {1, 127, 510, 40};
inline constexpr Rect hullLowerLeft = {1, 170, 510, 60};
inline constexpr Rect hullLowerRight = {1, 233, 510, 60};
inline constexpr Rect hullRightEnd = {104, 296, 100, 160};
inline constexpr Rect propulsionNozzle[] = {{207, 298, 9, 68}, {217, 298, 9, 68}, {227, 298, 9, 68},
                                            {237, 298, 9, 68}, {247, 298, 9, 68}, {257, 298, 9, 68}};
inline constexpr Rect propulsionHousing[] = {{267, 297, 71, 70}, {339, 297, 71, 70}, {411, 297, 71, 70}};
inline constexpr Rect propulsionWreck[] = {{207, 368, 80, 70}, {288, 368, 80, 70}, {369, 368, 80, 70}};
inline constexpr Rect propulsionJet[] = {{483, 297, 10, 50}, {495, 297, 10, 50}};
inline constexpr Rect propulsionSmallSpark = {483, 348, 7, 7};
inline constexpr Rect seekerSpark[] = {{450, 368, 27, 27}, {478, 368, 27, 27}, {450, 396, 27, 27}, {478, 396, 27, 27}};
inline constexpr Rect bshipCannon1[] = {
    {173, 593, 44, 33}, {173, 559, 44, 33}, {173, 525, 44, 33}, {173, 491, 44, 33}, {173, 457, 44, 33}};
inline constexpr Rect bshipCannon2[] = {
    {218, 585, 46, 31}, {218, 553, 46, 31}, {218, 521, 46, 31}, {218, 489, 46, 31}, {218, 457, 46, 31}};
inline constexpr Rect bshipCannon3[] = {
    {265, 589, 48, 32}, {265, 556, 48, 32}, {265, 523, 48, 32}, {265, 490, 48, 32}, {265, 457, 48, 32}};
inline constexpr Rect bshipCannonShot[] = {{218, 617, 7, 7}, {226, 617, 7, 7}};
inline constexpr Rect bshipThruster = {369, 516, 64, 52};
inline constexpr Rect bshipThrusterFlame[] = {{445, 569, 60, 30}, {445, 600, 60, 30}};
inline constexpr Rect bshipThrusterWreck[] = {{433, 516, 64, 52}, {315, 569, 64, 52}, {380, 569, 64, 52}};
inline constexpr Rect bshipLaser[] = {{357, 439, 46, 26}, {404, 439, 46, 26}, {451, 439, 46, 26}};
inline constexpr Rect bshipLaserOrb[] = {{450, 429, 9, 9}, {460, 429, 9, 9}};
inline constexpr Rect bshipLaserBeam = {498, 439, 7, 100};
inline constexpr Rect bshipLaserWreck[] = {{357, 466, 46, 26}, {404, 466, 46, 26}, {451, 466, 46, 26}};
inline constexpr Rect bshipBlaster = {412, 493, 52, 22};
inline constexpr Rect bshipBlasterGlow = {391, 493, 20, 20};
inline constexpr Rect bshipBlasterShot = {470, 430, 30, 8};
inline constexpr Rect bshipBlasterWreck = {465, 493, 32, 22};
inline constexpr Rect bshipAttractor[] = {{1, 525, 85, 60}, {1, 586, 85, 60}};
inline constexpr Rect bshipAttractorRing = {87, 586, 60, 60};
inline constexpr Rect bshipAttractorWreck = {87, 525, 85, 60};
inline constexpr Rect bshipTunnelCover = {207, 439, 84, 8};
inline constexpr Rect bshipTopWing = {1, 458, 81, 66};
inline constexpr Rect bshipTopWingWreck = {83, 458, 81, 66};
inline constexpr Rect bshipCrackA = {314, 519, 43, 36};
inline constexpr Rect bshipCrackB = {314, 492, 60, 24};
inline constexpr Rect bshipCrackC = {322, 453, 27, 26};
inline constexpr Rect bgBomber = {0, 948, 162, 60};
inline constexpr Rect bgBomberExhaust[] = {{163, 948, 10, 40}, {174, 948, 10, 40}, {185, 948, 10, 40}};
inline constexpr Rect bgBomberBomb[] = {{196, 948, 40, 40}, {237, 948, 40, 40}, {278, 948, 40, 40}};
inline constexpr Rect bgBomberCross[] = {{319, 948, 40, 40}, {360, 948, 40, 40}};

inline constexpr Piece all[] = {
    {"seaStrip", seaStrip},
    {"highSky", highSky},
    {"horizonBand", horizonBand},
    {"horizonBandCut", horizonBandCut},
    {"hullLeftEnd", hullLeftEnd},
    {"hullUpperLeft", hullUpperLeft},
    {"hullUpperRight", hullUpperRight},
    {"hullMiddle", hullMiddle},
    {"hullLowerLeft", hullLowerLeft},
    {"hullLowerRight", hullLowerRight},
    {"hullRightEnd", hullRightEnd},
    {"propulsionNozzle", propulsionNozzle},
    {"propulsionHousing", propulsionHousing},
    {"propulsionWreck", propulsionWreck},
    {"propulsionJet", propulsionJet},
    {"propulsionSmallSpark", propulsionSmallSpark},
    {"seekerSpark", seekerSpark},
    {"bshipCannon1", bshipCannon1},
    {"bshipCannon2", bshipCannon2},
    {"bshipCannon3", bshipCannon3},
    {"bshipCannonShot", bshipCannonShot},
    {"bshipThruster", bshipThruster},
    {"bshipThrusterFlame", bshipThrusterFlame},
    {"bshipThrusterWreck", bshipThrusterWreck},
    {"bshipLaser", bshipLaser},
    {"bshipLaserOrb", bshipLaserOrb},
    {"bshipLaserBeam", bshipLaserBeam},
    {"bshipLaserWreck", bshipLaserWreck},
    {"bshipBlaster", bshipBlaster},
    {"bshipBlasterGlow", bshipBlasterGlow},
    {"bshipBlasterShot", bshipBlasterShot},
    {"bshipBlasterWreck", bshipBlasterWreck},
    {"bshipAttractor", bshipAttractor},
    {"bshipAttractorRing", bshipAttractorRing},
    {"bshipAttractorWreck", bshipAttractorWreck},
    {"bshipTunnelCover", bshipTunnelCover},
    {"bshipTopWing", bshipTopWing},
    {"bshipTopWingWreck", bshipTopWingWreck},
    {"bshipCrackA", bshipCrackA},
    {"bshipCrackB", bshipCrackB},
    {"bshipCrackC", bshipCrackC},
    {"bgBomber", bgBomber},
    {"bgBomberExhaust", bgBomberExhaust},
    {"bgBomberBomb", bgBomberBomb},
    {"bgBomberCross", bgBomberCross},
};

}
