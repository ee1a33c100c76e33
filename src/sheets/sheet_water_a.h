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
    {"seaStrip", 0, seaStrip, Kind::paint},
    {"highSky", 0, highSky, Kind::window},
    {"horizonBand", 0, horizonBand, Kind::paint},
    {"horizonBandCut", 0, horizonBandCut, Kind::window},
    {"hullLeftEnd", 0, hullLeftEnd, Kind::paint},
    {"hullUpperLeft", 0, hullUpperLeft, Kind::paint},
    {"hullUpperRight", 0, hullUpperRight, Kind::paint},
    {"hullMiddle", 0, hullMiddle, Kind::paint},
    {"hullLowerLeft", 0, hullLowerLeft, Kind::paint},
    {"hullLowerRight", 0, hullLowerRight, Kind::paint},
    {"hullRightEnd", 0, hullRightEnd, Kind::paint},
    {"propulsionNozzle", 0, propulsionNozzle[0], Kind::paint},
    {"propulsionNozzle", 1, propulsionNozzle[1], Kind::paint},
    {"propulsionNozzle", 2, propulsionNozzle[2], Kind::paint},
    {"propulsionNozzle", 3, propulsionNozzle[3], Kind::paint},
    {"propulsionNozzle", 4, propulsionNozzle[4], Kind::paint},
    {"propulsionNozzle", 5, propulsionNozzle[5], Kind::paint},
    {"propulsionHousing", 0, propulsionHousing[0], Kind::paint},
    {"propulsionHousing", 1, propulsionHousing[1], Kind::paint},
    {"propulsionHousing", 2, propulsionHousing[2], Kind::paint},
    {"propulsionWreck", 0, propulsionWreck[0], Kind::paint},
    {"propulsionWreck", 1, propulsionWreck[1], Kind::paint},
    {"propulsionWreck", 2, propulsionWreck[2], Kind::paint},
    {"propulsionJet", 0, propulsionJet[0], Kind::paint},
    {"propulsionJet", 1, propulsionJet[1], Kind::paint},
    {"propulsionSmallSpark", 0, propulsionSmallSpark, Kind::paint},
    {"seekerSpark", 0, seekerSpark[0], Kind::paint},
    {"seekerSpark", 1, seekerSpark[1], Kind::paint},
    {"seekerSpark", 2, seekerSpark[2], Kind::paint},
    {"seekerSpark", 3, seekerSpark[3], Kind::paint},
    {"bshipCannon1", 0, bshipCannon1[0], Kind::paint},
    {"bshipCannon1", 1, bshipCannon1[1], Kind::paint},
    {"bshipCannon1", 2, bshipCannon1[2], Kind::paint},
    {"bshipCannon1", 3, bshipCannon1[3], Kind::paint},
    {"bshipCannon1", 4, bshipCannon1[4], Kind::paint},
    {"bshipCannon2", 0, bshipCannon2[0], Kind::paint},
    {"bshipCannon2", 1, bshipCannon2[1], Kind::paint},
    {"bshipCannon2", 2, bshipCannon2[2], Kind::paint},
    {"bshipCannon2", 3, bshipCannon2[3], Kind::paint},
    {"bshipCannon2", 4, bshipCannon2[4], Kind::paint},
    {"bshipCannon3", 0, bshipCannon3[0], Kind::paint},
    {"bshipCannon3", 1, bshipCannon3[1], Kind::paint},
    {"bshipCannon3", 2, bshipCannon3[2], Kind::paint},
    {"bshipCannon3", 3, bshipCannon3[3], Kind::paint},
    {"bshipCannon3", 4, bshipCannon3[4], Kind::paint},
    {"bshipCannonShot", 0, bshipCannonShot[0], Kind::paint},
    {"bshipCannonShot", 1, bshipCannonShot[1], Kind::paint},
    {"bshipThruster", 0, bshipThruster, Kind::paint},
    {"bshipThrusterFlame", 0, bshipThrusterFlame[0], Kind::paint},
    {"bshipThrusterFlame", 1, bshipThrusterFlame[1], Kind::paint},
    {"bshipThrusterWreck", 0, bshipThrusterWreck[0], Kind::paint},
    {"bshipThrusterWreck", 1, bshipThrusterWreck[1], Kind::paint},
    {"bshipThrusterWreck", 2, bshipThrusterWreck[2], Kind::paint},
    {"bshipLaser", 0, bshipLaser[0], Kind::paint},
    {"bshipLaser", 1, bshipLaser[1], Kind::paint},
    {"bshipLaser", 2, bshipLaser[2], Kind::paint},
    {"bshipLaserOrb", 0, bshipLaserOrb[0], Kind::paint},
    {"bshipLaserOrb", 1, bshipLaserOrb[1], Kind::paint},
    {"bshipLaserBeam", 0, bshipLaserBeam, Kind::paint},
    {"bshipLaserWreck", 0, bshipLaserWreck[0], Kind::paint},
    {"bshipLaserWreck", 1, bshipLaserWreck[1], Kind::paint},
    {"bshipLaserWreck", 2, bshipLaserWreck[2], Kind::paint},
    {"bshipBlaster", 0, bshipBlaster, Kind::paint},
    {"bshipBlasterGlow", 0, bshipBlasterGlow, Kind::paint},
    {"bshipBlasterShot", 0, bshipBlasterShot, Kind::paint},
    {"bshipBlasterWreck", 0, bshipBlasterWreck, Kind::paint},
    {"bshipAttractor", 0, bshipAttractor[0], Kind::paint},
    {"bshipAttractor", 1, bshipAttractor[1], Kind::paint},
    {"bshipAttractorRing", 0, bshipAttractorRing, Kind::paint},
    {"bshipAttractorWreck", 0, bshipAttractorWreck, Kind::paint},
    {"bshipTunnelCover", 0, bshipTunnelCover, Kind::paint},
    {"bshipTopWing", 0, bshipTopWing, Kind::paint},
    {"bshipTopWingWreck", 0, bshipTopWingWreck, Kind::paint},
    {"bshipCrackA", 0, bshipCrackA, Kind::paint},
    {"bshipCrackB", 0, bshipCrackB, Kind::paint},
    {"bshipCrackC", 0, bshipCrackC, Kind::paint},
    {"bgBomber", 0, bgBomber, Kind::paint},
    {"bgBomberExhaust", 0, bgBomberExhaust[0], Kind::paint},
    {"bgBomberExhaust", 1, bgBomberExhaust[1], Kind::paint},
    {"bgBomberExhaust", 2, bgBomberExhaust[2], Kind::paint},
    {"bgBomberBomb", 0, bgBomberBomb[0], Kind::paint},
    {"bgBomberBomb", 1, bgBomberBomb[1], Kind::paint},
    {"bgBomberBomb", 2, bgBomberBomb[2], Kind::paint},
    {"bgBomberCross", 0, bgBomberCross[0], Kind::paint},
    {"bgBomberCross", 1, bgBomberCross[1], Kind::paint},
};

}
