#pragma once

// The pieces of "metropolis_train.png".

#include "Sheet.h"

namespace sheets::metropolis_train {

inline constexpr Rect trainRear = {0, 0, 201, 184};
inline constexpr Rect trainCar = {202, 0, 431, 184};
inline constexpr Rect trainCarInside = {0, 185, 431, 184};
inline constexpr Rect trainFront = {634, 0, 211, 184};
inline constexpr Rect trainLitWindows[] = {{36, 42, 134, 37}, {238, 42, 306, 37}, {670, 42, 48, 37}}; // of these three
inline constexpr Rect trainLamp = {826, 111, 19, 24};                                                 // of the front
inline constexpr Rect trainOtherPassengers[] = {{581, 387, 220, 37}, {687, 432, 91, 37}}; // of five windows, and of two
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
    {"trainRear", trainRear},
    {"trainCar", trainCar},
    {"trainCarInside", trainCarInside},
    {"trainFront", trainFront},
    {"trainLitWindows", trainLitWindows},
    {"trainLamp", trainLamp},
    {"trainOtherPassengers", trainOtherPassengers},
    {"trainFrontBroken", trainFrontBroken},
    {"trainFrontInside", trainFrontInside},
    {"windshieldCrack", windshieldCrack},
    {"trainRail", trainRail},
    {"trainRoofOpening", trainRoofOpening},
    {"trainSaber", trainSaber},
    {"trainWindows", trainWindows},
    {"trainCeiling", trainCeiling},
    {"glassShardA", glassShardA},
    {"glassShardB", glassShardB},
    {"timeMeterFrame", timeMeterFrame},
    {"timeMeterFill", timeMeterFill},
    {"flagellate", flagellate},
    {"amoeba", amoeba},
    {"amoebaDead", amoebaDead},
    {"alienBody", alienBody},
    {"alienHead", alienHead},
    {"alienJaw", alienJaw},
    {"alienSpit", alienSpit},
};

}
