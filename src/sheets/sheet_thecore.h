#pragma once

// The pieces of "thecore.png".

#include "Sheet.h"

namespace sheets::thecore {

inline constexpr Rect coreBossBall[] = {
    {0, 0, 96, 96}, {97, 0, 96, 96}, {194, 0, 96, 96}, {291, 0, 96, 96}, {388, 0, 96, 96}};
inline constexpr Rect coreBossUnfold[] = {
    {0, 97, 100, 109}, {101, 97, 102, 143}, {204, 97, 154, 161}, {359, 97, 152, 177}};
inline constexpr Rect coreBossStanding = {0, 811, 162, 187};
inline constexpr Rect coreBossToCharge[] = {
    {261, 281, 100, 113}, {172, 263, 88, 131}, {91, 241, 80, 153}, {0, 219, 90, 175}};
inline constexpr Rect coreBossBlast[] = {
    {0, 409, 98, 185}, {99, 397, 106, 197}, {206, 407, 122, 187}, {362, 275, 130, 199}};
inline constexpr Rect coreBossTurn[] = {{0, 609, 148, 201}, {149, 595, 120, 215}, {270, 595, 102, 215}};
inline constexpr Rect coreBossSpin[] = {
    {415, 475, 96, 96}, {415, 572, 96, 96}, {415, 669, 96, 96}, {415, 766, 96, 96}, {415, 863, 96, 96}};
inline constexpr Rect coreBossShield = {329, 475, 85, 85};
inline constexpr Rect coreFireball[] = {{346, 892, 32, 16}, {346, 909, 32, 16}, {346, 926, 32, 16}};
inline constexpr Rect coreFireballSmall[] = {{379, 892, 16, 16}, {379, 909, 16, 16}, {379, 926, 16, 16}};
inline constexpr Rect coreFanShot[] = {{346, 943, 16, 16}, {363, 943, 16, 16}, {380, 943, 16, 16}};
inline constexpr Rect coreEnergyBall[] = {{163, 892, 60, 60}, {224, 892, 60, 60}, {285, 892, 60, 60}};
inline constexpr Rect coreEnergyFlash[] = {{163, 811, 80, 80}, {244, 811, 80, 80}, {325, 811, 80, 80}};
inline constexpr Rect coreMine[] = {{58, 999, 20, 20}, {79, 999, 20, 20}};
inline constexpr Rect coreMineShot[] = {{100, 999, 20, 20}, {121, 999, 20, 20}, {142, 999, 20, 20}};
inline constexpr Rect coreLightBeam[] = {{163, 960, 348, 31}, {163, 992, 348, 31}};

inline constexpr Piece all[] = {
    {"coreBossBall", 0, coreBossBall[0], Kind::paint},
    {"coreBossBall", 1, coreBossBall[1], Kind::paint},
    {"coreBossBall", 2, coreBossBall[2], Kind::paint},
    {"coreBossBall", 3, coreBossBall[3], Kind::paint},
    {"coreBossBall", 4, coreBossBall[4], Kind::paint},
    {"coreBossUnfold", 0, coreBossUnfold[0], Kind::paint},
    {"coreBossUnfold", 1, coreBossUnfold[1], Kind::paint},
    {"coreBossUnfold", 2, coreBossUnfold[2], Kind::paint},
    {"coreBossUnfold", 3, coreBossUnfold[3], Kind::paint},
    {"coreBossStanding", 0, coreBossStanding, Kind::paint},
    {"coreBossToCharge", 0, coreBossToCharge[0], Kind::paint},
    {"coreBossToCharge", 1, coreBossToCharge[1], Kind::paint},
    {"coreBossToCharge", 2, coreBossToCharge[2], Kind::paint},
    {"coreBossToCharge", 3, coreBossToCharge[3], Kind::paint},
    {"coreBossBlast", 0, coreBossBlast[0], Kind::paint},
    {"coreBossBlast", 1, coreBossBlast[1], Kind::paint},
    {"coreBossBlast", 2, coreBossBlast[2], Kind::paint},
    {"coreBossBlast", 3, coreBossBlast[3], Kind::paint},
    {"coreBossTurn", 0, coreBossTurn[0], Kind::paint},
    {"coreBossTurn", 1, coreBossTurn[1], Kind::paint},
    {"coreBossTurn", 2, coreBossTurn[2], Kind::paint},
    {"coreBossSpin", 0, coreBossSpin[0], Kind::paint},
    {"coreBossSpin", 1, coreBossSpin[1], Kind::paint},
    {"coreBossSpin", 2, coreBossSpin[2], Kind::paint},
    {"coreBossSpin", 3, coreBossSpin[3], Kind::paint},
    {"coreBossSpin", 4, coreBossSpin[4], Kind::paint},
    {"coreBossShield", 0, coreBossShield, Kind::paint},
    {"coreFireball", 0, coreFireball[0], Kind::paint},
    {"coreFireball", 1, coreFireball[1], Kind::paint},
    {"coreFireball", 2, coreFireball[2], Kind::paint},
    {"coreFireballSmall", 0, coreFireballSmall[0], Kind::paint},
    {"coreFireballSmall", 1, coreFireballSmall[1], Kind::paint},
    {"coreFireballSmall", 2, coreFireballSmall[2], Kind::paint},
    {"coreFanShot", 0, coreFanShot[0], Kind::paint},
    {"coreFanShot", 1, coreFanShot[1], Kind::paint},
    {"coreFanShot", 2, coreFanShot[2], Kind::paint},
    {"coreEnergyBall", 0, coreEnergyBall[0], Kind::paint},
    {"coreEnergyBall", 1, coreEnergyBall[1], Kind::paint},
    {"coreEnergyBall", 2, coreEnergyBall[2], Kind::paint},
    {"coreEnergyFlash", 0, coreEnergyFlash[0], Kind::paint},
    {"coreEnergyFlash", 1, coreEnergyFlash[1], Kind::paint},
    {"coreEnergyFlash", 2, coreEnergyFlash[2], Kind::paint},
    {"coreMine", 0, coreMine[0], Kind::paint},
    {"coreMine", 1, coreMine[1], Kind::paint},
    {"coreMineShot", 0, coreMineShot[0], Kind::paint},
    {"coreMineShot", 1, coreMineShot[1], Kind::paint},
    {"coreMineShot", 2, coreMineShot[2], Kind::paint},
    {"coreLightBeam", 0, coreLightBeam[0], Kind::paint},
    {"coreLightBeam", 1, coreLightBeam[1], Kind::paint},
};

}
