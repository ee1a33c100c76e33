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
    {"iceMiniCapLeft", iceMiniCapLeft},
    {"iceMiniCapRight", iceMiniCapRight},
    {"iceMiniBayTop", iceMiniBayTop},
    {"iceMiniBayFront", iceMiniBayFront},
    {"iceMiniCornerLeft", iceMiniCornerLeft},
    {"iceMiniCornerRight", iceMiniCornerRight},
    {"iceMiniStrip", iceMiniStrip},
    {"iceMiniDoorLeft", iceMiniDoorLeft},
    {"iceMiniDoorRight", iceMiniDoorRight},
    {"iceMiniCannon", iceMiniCannon},
    {"iceMiniFanShot", iceMiniFanShot},
    {"iceMiniStraightShot", iceMiniStraightShot},
    {"iceWreckShot", iceWreckShot},
    {"iceWreck", iceWreck},
    {"iceWreckSpark", iceWreckSpark},
    {"iceMiniLightning", iceMiniLightning},
    {"iceBossShell", iceBossShell},
    {"iceBossElectricity", iceBossElectricity},
    {"iceBossLink", iceBossLink},
    {"iceBossPincerBase", iceBossPincerBase},
    {"iceBossWeakPoint", iceBossWeakPoint},
    {"iceBossWeakPointDead", iceBossWeakPointDead},
    {"iceBossPincer", iceBossPincer},
    {"iceBossLeg", iceBossLeg},
    {"iceBossAntennaStalk", iceBossAntennaStalk},
    {"iceBossAntennaTip", iceBossAntennaTip},
    {"iceBossJawUpper", iceBossJawUpper},
    {"iceBossJawLower", iceBossJawLower},
    {"iceBossIceChip", iceBossIceChip},
    {"courtWallLong", courtWallLong},
    {"courtWallShort", courtWallShort},
    {"courtRay", courtRay},
    {"iceBossSpark", iceBossSpark},
    {"courtBall", courtBall},
    {"iceBossLaserFlash", iceBossLaserFlash},
    {"iceBossLaser", iceBossLaser},
    {"iceBossFrostLine", iceBossFrostLine},
};

}
