#pragma once

// The pieces of "icebosses.png".

#include "Sheet.h"

namespace sheets::icebosses {

inline constexpr Rect iceMiniCapLeft = {1, 1, 68, 90};
inline constexpr Rect iceMiniCapRight = {70, 1, 68, 90};
inline constexpr Rect iceMiniBayTop = {139, 1, 135, 26};
inline constexpr Rect iceMiniBayFront = {139, 29, 135, 78};
inline constexpr Rect iceMiniCornerLeft[] = {{1, 154, 36, 30}, {38, 154, 36, 30}};
inline constexpr Rect iceMiniCornerRight[] = {{137, 108, 45, 30}, {183, 108, 45, 30}};
inline constexpr Rect iceMiniStrip[] = {{1, 92, 135, 30}, {1, 123, 135, 30}};
inline constexpr Rect iceMiniDoorLeft = {229, 108, 42, 15};
inline constexpr Rect iceMiniDoorRight = {229, 124, 42, 15};
inline constexpr Rect iceMiniCannon[] = {{275, 1, 71, 45},  {347, 1, 71, 45},  {419, 1, 71, 45},
                                         {275, 47, 71, 45}, {347, 47, 71, 45}, {419, 47, 71, 45},
                                         {275, 93, 71, 45}, {347, 93, 71, 45}, {419, 93, 71, 45}};
inline constexpr Rect iceMiniFanShot[] = {{137, 139, 14, 14}, {153, 139, 14, 14}, {169, 139, 14, 14}};
inline constexpr Rect iceMiniStraightShot[] = {{184, 141, 10, 10}, {195, 141, 10, 10}, {206, 141, 10, 10},
                                               {217, 141, 10, 10}, {228, 141, 10, 10}, {239, 141, 10, 10},
                                               {250, 141, 10, 10}, {261, 141, 10, 10}};
inline constexpr Rect iceWreckShot[] = {
    {183, 141, 10, 10}, {205, 141, 10, 10}, {227, 141, 10, 10}, {249, 141, 10, 10}, {271, 141, 10, 10}};
inline constexpr Rect iceWreck = {111, 154, 400, 90};
inline constexpr Rect iceWreckSpark[] = {{1, 185, 73, 59}, {75, 154, 35, 90}};
inline constexpr Rect iceMiniLightning[] = {{1, 245, 480, 15}, {1, 261, 480, 15}, {1, 277, 480, 15}};
inline constexpr Rect iceBossShell = {0, 296, 150, 120};
inline constexpr Rect iceBossElectricity[] = {
    {151, 296, 75, 60}, {227, 296, 75, 60}, {151, 356, 75, 60}, {227, 356, 75, 60}};
inline constexpr Rect iceBossLink[] = {{303, 296, 42, 42}, {346, 296, 42, 42}};
inline constexpr Rect iceBossPincerBase[] = {{303, 339, 15, 30}, {303, 370, 15, 30}};
inline constexpr Rect iceBossWeakPoint[] = {{319, 339, 15, 30}, {319, 370, 15, 30}};
inline constexpr Rect iceBossWeakPointDead[] = {{335, 339, 15, 30}, {335, 370, 15, 30}};
inline constexpr Rect iceBossPincer[] = {{389, 296, 40, 20}, {389, 317, 40, 20}};
inline constexpr Rect iceBossLeg[] = {{351, 374, 40, 12}, {351, 361, 30, 12}, {351, 348, 50, 12}};
inline constexpr Rect iceBossAntennaStalk = {351, 339, 50, 8};
inline constexpr Rect iceBossAntennaTip = {402, 339, 30, 14};
inline constexpr Rect iceBossJawUpper = {351, 387, 25, 13};
inline constexpr Rect iceBossJawLower = {377, 387, 25, 13};
inline constexpr Rect iceBossIceChip[] = {{303, 401, 15, 15}, {319, 401, 15, 15}, {335, 401, 15, 15},
                                          {351, 401, 15, 15}, {367, 401, 15, 15}, {383, 401, 15, 15}};
inline constexpr Rect courtWallLong[] = {{0, 417, 380, 15}, {0, 433, 380, 15}, {0, 449, 380, 15}};
inline constexpr Rect courtWallShort[] = {{0, 465, 220, 15}, {0, 481, 220, 15}, {0, 497, 220, 15}};
inline constexpr Rect courtRay[] = {{284, 465, 116, 10}, {284, 476, 116, 10}, {284, 487, 116, 10}};
inline constexpr Rect iceBossSpark[] = {{221, 465, 20, 20}, {221, 486, 20, 20}, {242, 465, 20, 20},
                                        {242, 486, 20, 20}, {263, 465, 20, 20}, {263, 486, 20, 20}};
inline constexpr Rect courtBall[] = {{401, 417, 31, 31}, {401, 449, 31, 31}, {401, 481, 31, 31}};
inline constexpr Rect iceBossLaserFlash[] = {{386, 417, 14, 14}, {386, 432, 14, 14}, {386, 447, 14, 14}};
inline constexpr Rect iceBossLaser[] = {{284, 498, 50, 10}, {335, 498, 50, 10}};
inline constexpr Rect iceBossFrostLine = {221, 509, 179, 3};

inline constexpr Piece all[] = {
    {"iceMiniCapLeft", 0, iceMiniCapLeft, Kind::paint},
    {"iceMiniCapRight", 0, iceMiniCapRight, Kind::paint},
    {"iceMiniBayTop", 0, iceMiniBayTop, Kind::paint},
    {"iceMiniBayFront", 0, iceMiniBayFront, Kind::paint},
    {"iceMiniCornerLeft", 0, iceMiniCornerLeft[0], Kind::paint},
    {"iceMiniCornerLeft", 1, iceMiniCornerLeft[1], Kind::paint},
    {"iceMiniCornerRight", 0, iceMiniCornerRight[0], Kind::paint},
    {"iceMiniCornerRight", 1, iceMiniCornerRight[1], Kind::paint},
    {"iceMiniStrip", 0, iceMiniStrip[0], Kind::paint},
    {"iceMiniStrip", 1, iceMiniStrip[1], Kind::paint},
    {"iceMiniDoorLeft", 0, iceMiniDoorLeft, Kind::paint},
    {"iceMiniDoorRight", 0, iceMiniDoorRight, Kind::paint},
    {"iceMiniCannon", 0, iceMiniCannon[0], Kind::paint},
    {"iceMiniCannon", 1, iceMiniCannon[1], Kind::paint},
    {"iceMiniCannon", 2, iceMiniCannon[2], Kind::paint},
    {"iceMiniCannon", 3, iceMiniCannon[3], Kind::paint},
    {"iceMiniCannon", 4, iceMiniCannon[4], Kind::paint},
    {"iceMiniCannon", 5, iceMiniCannon[5], Kind::paint},
    {"iceMiniCannon", 6, iceMiniCannon[6], Kind::paint},
    {"iceMiniCannon", 7, iceMiniCannon[7], Kind::paint},
    {"iceMiniCannon", 8, iceMiniCannon[8], Kind::paint},
    {"iceMiniFanShot", 0, iceMiniFanShot[0], Kind::paint},
    {"iceMiniFanShot", 1, iceMiniFanShot[1], Kind::paint},
    {"iceMiniFanShot", 2, iceMiniFanShot[2], Kind::paint},
    {"iceMiniStraightShot", 0, iceMiniStraightShot[0], Kind::paint},
    {"iceMiniStraightShot", 1, iceMiniStraightShot[1], Kind::paint},
    {"iceMiniStraightShot", 2, iceMiniStraightShot[2], Kind::paint},
    {"iceMiniStraightShot", 3, iceMiniStraightShot[3], Kind::paint},
    {"iceMiniStraightShot", 4, iceMiniStraightShot[4], Kind::paint},
    {"iceMiniStraightShot", 5, iceMiniStraightShot[5], Kind::paint},
    {"iceMiniStraightShot", 6, iceMiniStraightShot[6], Kind::paint},
    {"iceMiniStraightShot", 7, iceMiniStraightShot[7], Kind::paint},
    {"iceWreckShot", 0, iceWreckShot[0], Kind::window},
    {"iceWreckShot", 1, iceWreckShot[1], Kind::window},
    {"iceWreckShot", 2, iceWreckShot[2], Kind::window},
    {"iceWreckShot", 3, iceWreckShot[3], Kind::window},
    {"iceWreckShot", 4, iceWreckShot[4], Kind::paint},
    {"iceWreck", 0, iceWreck, Kind::paint},
    {"iceWreckSpark", 0, iceWreckSpark[0], Kind::paint},
    {"iceWreckSpark", 1, iceWreckSpark[1], Kind::paint},
    {"iceMiniLightning", 0, iceMiniLightning[0], Kind::paint},
    {"iceMiniLightning", 1, iceMiniLightning[1], Kind::paint},
    {"iceMiniLightning", 2, iceMiniLightning[2], Kind::paint},
    {"iceBossShell", 0, iceBossShell, Kind::paint},
    {"iceBossElectricity", 0, iceBossElectricity[0], Kind::paint},
    {"iceBossElectricity", 1, iceBossElectricity[1], Kind::paint},
    {"iceBossElectricity", 2, iceBossElectricity[2], Kind::paint},
    {"iceBossElectricity", 3, iceBossElectricity[3], Kind::paint},
    {"iceBossLink", 0, iceBossLink[0], Kind::paint},
    {"iceBossLink", 1, iceBossLink[1], Kind::paint},
    {"iceBossPincerBase", 0, iceBossPincerBase[0], Kind::paint},
    {"iceBossPincerBase", 1, iceBossPincerBase[1], Kind::paint},
    {"iceBossWeakPoint", 0, iceBossWeakPoint[0], Kind::paint},
    {"iceBossWeakPoint", 1, iceBossWeakPoint[1], Kind::paint},
    {"iceBossWeakPointDead", 0, iceBossWeakPointDead[0], Kind::paint},
    {"iceBossWeakPointDead", 1, iceBossWeakPointDead[1], Kind::paint},
    {"iceBossPincer", 0, iceBossPincer[0], Kind::paint},
    {"iceBossPincer", 1, iceBossPincer[1], Kind::paint},
    {"iceBossLeg", 0, iceBossLeg[0], Kind::paint},
    {"iceBossLeg", 1, iceBossLeg[1], Kind::paint},
    {"iceBossLeg", 2, iceBossLeg[2], Kind::paint},
    {"iceBossAntennaStalk", 0, iceBossAntennaStalk, Kind::paint},
    {"iceBossAntennaTip", 0, iceBossAntennaTip, Kind::paint},
    {"iceBossJawUpper", 0, iceBossJawUpper, Kind::paint},
    {"iceBossJawLower", 0, iceBossJawLower, Kind::paint},
    {"iceBossIceChip", 0, iceBossIceChip[0], Kind::paint},
    {"iceBossIceChip", 1, iceBossIceChip[1], Kind::paint},
    {"iceBossIceChip", 2, iceBossIceChip[2], Kind::paint},
    {"iceBossIceChip", 3, iceBossIceChip[3], Kind::paint},
    {"iceBossIceChip", 4, iceBossIceChip[4], Kind::paint},
    {"iceBossIceChip", 5, iceBossIceChip[5], Kind::paint},
    {"courtWallLong", 0, courtWallLong[0], Kind::paint},
    {"courtWallLong", 1, courtWallLong[1], Kind::paint},
    {"courtWallLong", 2, courtWallLong[2], Kind::paint},
    {"courtWallShort", 0, courtWallShort[0], Kind::paint},
    {"courtWallShort", 1, courtWallShort[1], Kind::paint},
    {"courtWallShort", 2, courtWallShort[2], Kind::paint},
    {"courtRay", 0, courtRay[0], Kind::paint},
    {"courtRay", 1, courtRay[1], Kind::paint},
    {"courtRay", 2, courtRay[2], Kind::paint},
    {"iceBossSpark", 0, iceBossSpark[0], Kind::paint},
    {"iceBossSpark", 1, iceBossSpark[1], Kind::paint},
    {"iceBossSpark", 2, iceBossSpark[2], Kind::paint},
    {"iceBossSpark", 3, iceBossSpark[3], Kind::paint},
    {"iceBossSpark", 4, iceBossSpark[4], Kind::paint},
    {"iceBossSpark", 5, iceBossSpark[5], Kind::paint},
    {"courtBall", 0, courtBall[0], Kind::paint},
    {"courtBall", 1, courtBall[1], Kind::paint},
    {"courtBall", 2, courtBall[2], Kind::paint},
    {"iceBossLaserFlash", 0, iceBossLaserFlash[0], Kind::paint},
    {"iceBossLaserFlash", 1, iceBossLaserFlash[1], Kind::paint},
    {"iceBossLaserFlash", 2, iceBossLaserFlash[2], Kind::paint},
    {"iceBossLaser", 0, iceBossLaser[0], Kind::paint},
    {"iceBossLaser", 1, iceBossLaser[1], Kind::paint},
    {"iceBossFrostLine", 0, iceBossFrostLine, Kind::paint},
};

}
