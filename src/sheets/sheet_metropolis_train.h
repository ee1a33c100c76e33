#pragma once

// The pieces of "metropolis_train.png".

#include "Sheet.h"

namespace sheets::metropolis_train {

inline constexpr Rect trainRear = {0, 0, 201, 184};
inline constexpr Rect trainCar = {202, 0, 431, 184};
inline constexpr Rect trainCarInside = {0, 185, 431, 184};
inline constexpr Rect trainFront = {634, 0, 211, 184};
inline constexpr Rect trainFrontBroken = {846, 0, 178, 184};
inline constexpr Rect trainFrontInside = {432, 185, 211, 184};
inline constexpr Rect windshieldCrack[] = {{643, 185, 79, 184}, {723, 185, 79, 184}};
inline constexpr Rect trainRail = {432, 482, 510, 30};
inline constexpr Rect trainRoofOpening[] = {
    {0, 428, 431, 13}, {0, 442, 431, 13}, {0, 456, 431, 13}, {0, 470, 431, 13}, {0, 484, 431, 13}};
inline constexpr Rect trainSaber = {581, 370, 150, 15};
inline constexpr Rect trainWindows = {0, 401, 511, 26};
inline constexpr Rect trainCeiling = {0, 370, 431, 29};
inline constexpr Rect glassShardA[] = {{525, 370, 13, 9}, {539, 370, 13, 9}, {553, 370, 13, 9}, {567, 370, 13, 9}};
inline constexpr Rect glassShardB[] = {{525, 380, 13, 9}, {539, 380, 13, 9}, {553, 380, 13, 9}, {567, 380, 13, 9}};
inline constexpr Rect timeMeterFrame = {512, 401, 12, 29};
inline constexpr Rect timeMeterFill = {525, 390, 13, 40};
inline constexpr Rect flagellate[] = {{796, 459, 44, 20}, {841, 459, 44, 20}, {886, 459, 44, 20}, {931, 459, 44, 20}};
inline constexpr Rect amoeba[] = {{432, 431, 50, 50}, {483, 431, 50, 50}, {534, 431, 50, 50}, {585, 431, 50, 50}};
inline constexpr Rect amoebaDead = {636, 431, 50, 50};
inline constexpr Rect alienBody[] = {{803, 185, 110, 273}, {914, 185, 110, 273}};
inline constexpr Rect alienHead = {976, 459, 48, 53};
inline constexpr Rect alienJaw = {948, 495, 21, 17};
inline constexpr Rect alienSpit[] = {{432, 370, 30, 30}, {463, 370, 30, 30}, {494, 370, 30, 30}};

inline constexpr Piece all[] = {
    {"trainRear", 0, trainRear, Kind::paint},
    {"trainCar", 0, trainCar, Kind::paint},
    {"trainCarInside", 0, trainCarInside, Kind::paint},
    {"trainFront", 0, trainFront, Kind::paint},
    {"trainFrontBroken", 0, trainFrontBroken, Kind::paint},
    {"trainFrontInside", 0, trainFrontInside, Kind::paint},
    {"windshieldCrack", 0, windshieldCrack[0], Kind::paint},
    {"windshieldCrack", 1, windshieldCrack[1], Kind::paint},
    {"trainRail", 0, trainRail, Kind::paint},
    {"trainRoofOpening", 0, trainRoofOpening[0], Kind::paint},
    {"trainRoofOpening", 1, trainRoofOpening[1], Kind::paint},
    {"trainRoofOpening", 2, trainRoofOpening[2], Kind::paint},
    {"trainRoofOpening", 3, trainRoofOpening[3], Kind::paint},
    {"trainRoofOpening", 4, trainRoofOpening[4], Kind::paint},
    {"trainSaber", 0, trainSaber, Kind::paint},
    {"trainWindows", 0, trainWindows, Kind::paint},
    {"trainCeiling", 0, trainCeiling, Kind::paint},
    {"glassShardA", 0, glassShardA[0], Kind::paint},
    {"glassShardA", 1, glassShardA[1], Kind::paint},
    {"glassShardA", 2, glassShardA[2], Kind::paint},
    {"glassShardA", 3, glassShardA[3], Kind::paint},
    {"glassShardB", 0, glassShardB[0], Kind::paint},
    {"glassShardB", 1, glassShardB[1], Kind::paint},
    {"glassShardB", 2, glassShardB[2], Kind::paint},
    {"glassShardB", 3, glassShardB[3], Kind::paint},
    {"timeMeterFrame", 0, timeMeterFrame, Kind::paint},
    {"timeMeterFill", 0, timeMeterFill, Kind::paint},
    {"flagellate", 0, flagellate[0], Kind::paint},
    {"flagellate", 1, flagellate[1], Kind::paint},
    {"flagellate", 2, flagellate[2], Kind::paint},
    {"flagellate", 3, flagellate[3], Kind::paint},
    {"amoeba", 0, amoeba[0], Kind::paint},
    {"amoeba", 1, amoeba[1], Kind::paint},
    {"amoeba", 2, amoeba[2], Kind::paint},
    {"amoeba", 3, amoeba[3], Kind::paint},
    {"amoebaDead", 0, amoebaDead, Kind::paint},
    {"alienBody", 0, alienBody[0], Kind::paint},
    {"alienBody", 1, alienBody[1], Kind::paint},
    {"alienHead", 0, alienHead, Kind::paint},
    {"alienJaw", 0, alienJaw, Kind::paint},
    {"alienSpit", 0, alienSpit[0], Kind::paint},
    {"alienSpit", 1, alienSpit[1], Kind::paint},
    {"alienSpit", 2, alienSpit[2], Kind::paint},
};

}
