#pragma once

// The guardian of the planet's core: where each of its pictures is solid. Shots stop and ships break there, so its body
// has to fill these boxes. Nothing touches it while it spins.

#include "sheet_thecore.h"

// clang-format off
namespace outlines::thecore {

using namespace sheets::thecore;

// Up to four boxes, counted like the pieces of a picture, from its top left corner.
struct Pose {
    Rect picture, solid[4];
};

enum PoseName { ballPose = 0, unfoldPose = 5, standingPose = 9, toChargePose = 10, blastPose = 14, turnPose = 18, spinPose = 21 };

inline constexpr Pose poses[] = {
    {coreBossBall[0], {{20, 0, 48, 24}, {1, 25, 94, 24}, {1, 49, 94, 24}, {20, 73, 48, 24}}},
    {coreBossBall[1], {{20, 0, 48, 24}, {1, 25, 94, 24}, {1, 49, 94, 24}, {20, 73, 48, 24}}},
    {coreBossBall[2], {{20, 0, 48, 24}, {1, 25, 94, 24}, {1, 49, 94, 24}, {20, 73, 48, 24}}},
    {coreBossBall[3], {{20, 0, 48, 24}, {1, 25, 94, 24}, {1, 49, 94, 24}, {20, 73, 48, 24}}},
    {coreBossBall[4], {{20, 0, 48, 24}, {1, 25, 94, 24}, {1, 49, 94, 24}, {20, 73, 48, 24}}},
    {coreBossUnfold[0], {{24, 0, 47, 28}, {5, 29, 91, 53}, {12, 82, 76, 22}}},
    {coreBossUnfold[1], {{22, 4, 46, 28}, {4, 32, 96, 87}, {31, 116, 56, 21}}},
    {coreBossUnfold[2], {{47, 5, 46, 150}, {93, 25, 31, 120}, {26, 71, 20, 49}, {4, 45, 21, 40}}},
    {coreBossUnfold[3], {{46, 5, 42, 147}, {5, 72, 40, 35}, {26, 110, 20, 25}, {92, 41, 34, 120}}},
    {coreBossStanding, {{55, 5, 40, 154}, {97, 43, 45, 40}, {104, 106, 30, 71}, {15, 87, 35, 41}}},
    {coreBossToCharge[0], {{24, 2, 51, 103}, {2, 26, 21, 65}, {76, 26, 21, 65}}},
    {coreBossToCharge[1], {{21, 5, 45, 114}, {1, 33, 20, 75}, {66, 33, 20, 75}}},
    {coreBossToCharge[2], {{3, 41, 74, 84}, {20, 4, 39, 37}, {18, 125, 42, 27}}},
    {coreBossToCharge[3], {{25, 12, 39, 34}, {12, 49, 65, 73}, {2, 122, 85, 21}, {26, 143, 36, 30}}},
    {coreBossBlast[0], {{31, 7, 35, 39}, {16, 50, 65, 67}, {2, 119, 93, 30}, {23, 149, 50, 34}}},
    {coreBossBlast[1], {{35, 16, 35, 25}, {3, 44, 99, 87}, {1, 132, 90, 23}, {33, 156, 47, 29}}},
    {coreBossBlast[2], {{4, 11, 114, 68}, {23, 79, 69, 77}, {5, 128, 18, 20}, {47, 156, 36, 23}}},
    {coreBossBlast[3], {{2, 6, 125, 61}, {33, 68, 62, 66}, {9, 134, 79, 20}, {51, 157, 35, 33}}},
    {coreBossTurn[0], {{43, 8, 49, 148}, {92, 48, 22, 134}, {46, 157, 23, 33}, {16, 94, 22, 52}}},
    {coreBossTurn[1], {{23, 14, 69, 189}, {0, 101, 21, 28}}},
    {coreBossTurn[2], {{10, 62, 80, 144}, {27, 15, 36, 47}}},
    {coreBossSpin[0], {}},
    {coreBossSpin[1], {}},
    {coreBossSpin[2], {}},
    {coreBossSpin[3], {}},
    {coreBossSpin[4], {}},
};

}
// clang-format on
