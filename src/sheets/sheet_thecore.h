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
    {"coreBossBall", coreBossBall},         {"coreBossUnfold", coreBossUnfold},
    {"coreBossStanding", coreBossStanding}, {"coreBossToCharge", coreBossToCharge},
    {"coreBossBlast", coreBossBlast},       {"coreBossTurn", coreBossTurn},
    {"coreBossSpin", coreBossSpin},         {"coreBossShield", coreBossShield},
    {"coreFireball", coreFireball},         {"coreFireballSmall", coreFireballSmall},
    {"coreFanShot", coreFanShot},           {"coreEnergyBall", coreEnergyBall},
    {"coreEnergyFlash", coreEnergyFlash},   {"coreMine", coreMine},
    {"coreMineShot", coreMineShot},         {"coreLightBeam", coreLightBeam},
};

}
