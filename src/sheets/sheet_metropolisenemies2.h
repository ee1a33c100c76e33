#pragma once

// The pieces of "metropolisenemies2.png".

#include "Sheet.h"

namespace sheets::metropolisenemies2 {

inline constexpr Rect miniboss[] = {
    {0, 136, 211, 67}, {212, 68, 211, 67}, {0, 68, 211, 67}, {212, 0, 211, 67}, {0, 0, 211, 67}};
inline constexpr Rect minibossRearCannonOff[] = {
    {472, 144, 11, 19}, {460, 144, 11, 19}, {448, 144, 11, 19}, {436, 144, 11, 19}, {424, 144, 11, 19}};
inline constexpr Rect minibossRearCannonOn[] = {
    {472, 164, 11, 19}, {460, 164, 11, 19}, {448, 164, 11, 19}, {436, 164, 11, 19}, {424, 164, 11, 19}};
inline constexpr Rect minibossRearShot[] = {{500, 166, 10, 10}, {500, 177, 10, 10}};
inline constexpr Rect minibossFrontCannon[][4] = { // by tilt and aim
    {{484, 124, 19, 19}, {464, 124, 19, 19}, {444, 124, 19, 19}, {424, 124, 19, 19}},
    {{484, 104, 19, 19}, {464, 104, 19, 19}, {444, 104, 19, 19}, {424, 104, 19, 19}},
    {{484, 84, 19, 19}, {464, 84, 19, 19}, {444, 84, 19, 19}, {424, 84, 19, 19}},
    {{484, 64, 19, 19}, {464, 64, 19, 19}, {444, 64, 19, 19}, {424, 64, 19, 19}},
    {{484, 44, 19, 19}, {464, 44, 19, 19}, {444, 44, 19, 19}, {424, 44, 19, 19}}};
inline constexpr Rect minibossFrontShot[] = {{500, 144, 10, 10}, {500, 155, 10, 10}};
inline constexpr Rect minibossTopLauncherOff[] = {
    {488, 0, 15, 21}, {472, 0, 15, 21}, {456, 0, 15, 21}, {440, 0, 15, 21}, {424, 0, 15, 21}};
inline constexpr Rect minibossTopLauncherOn[] = {
    {488, 22, 15, 21}, {472, 22, 15, 21}, {456, 22, 15, 21}, {440, 22, 15, 21}, {424, 22, 15, 21}};
inline constexpr Rect minibossBellyLauncherOff[] = {{484, 164, 15, 9}, {484, 144, 15, 9}};
inline constexpr Rect minibossBellyLauncherOn[] = {{484, 174, 15, 9}, {484, 154, 15, 9}};
inline constexpr Rect minibossHomingOrb[] = {{459, 184, 20, 20}, {479, 184, 20, 20}, {459, 204, 20, 20}};
inline constexpr Rect powerPlant[] = {{212, 167, 30, 30}, {243, 167, 30, 30}, {274, 167, 30, 30}, {305, 167, 30, 30}};
inline constexpr Rect powerPlantExplosion[] = {{212, 136, 30, 30}, {243, 136, 30, 30}, {274, 136, 30, 30},
                                               {305, 136, 30, 30}, {336, 136, 30, 30}, {367, 136, 30, 30}};
inline constexpr Rect robotBody = {1, 221, 120, 200};
inline constexpr Rect robotHead = {122, 351, 80, 70};
inline constexpr Rect robotHeadBroken = {203, 351, 70, 70};
inline constexpr Rect robotUpperArm = {122, 221, 120, 70};
inline constexpr Rect robotForearm = {243, 221, 120, 70};
inline constexpr Rect robotLeftHand[] = {{1, 422, 90, 90}, {92, 422, 90, 90}};
inline constexpr Rect robotRightHand[] = {{274, 422, 90, 90}, {365, 422, 90, 90}};
inline constexpr Rect robotHandHit = {416, 225, 90, 90};
inline constexpr Rect robotGun = {122, 320, 150, 30};
inline constexpr Rect robotGunFlash[] = {{122, 292, 27, 27}, {150, 292, 27, 27}};
inline constexpr Rect robotGunShot[] = {{178, 292, 27, 27}, {206, 292, 27, 27}, {234, 292, 27, 27}};
inline constexpr Rect robotChargeShot[] = {{336, 180, 40, 40}, {376, 180, 40, 40}, {418, 184, 40, 40}};
inline constexpr Rect robotChopstick[] = {{1, 205, 160, 15}, {162, 205, 160, 15}};
inline constexpr Rect robotGunTornGrip = {416, 316, 27, 45};
inline constexpr Rect robotSword[] = {{456, 362, 15, 150}, {472, 362, 15, 150}, {488, 362, 15, 150}};
inline constexpr Rect robotSwordTornGrip = {416, 362, 39, 59};
inline constexpr Rect robotSkyscraper = {365, 221, 50, 200};
inline constexpr Rect robotSlashTrail = {274, 292, 90, 38};
inline constexpr Rect civilian[][2] = {{{444, 316, 22, 22}, {444, 339, 22, 22}},
                                       {{467, 316, 22, 22}, {467, 339, 22, 22}},
                                       {{490, 316, 22, 22}, {490, 339, 22, 22}}};
inline constexpr Rect robotHeadShot[] = {{484, 214, 10, 10}, {496, 214, 10, 10}};

inline constexpr Piece all[] = {
    {"miniboss", 0, miniboss[0], Kind::paint},
    {"miniboss", 1, miniboss[1], Kind::paint},
    {"miniboss", 2, miniboss[2], Kind::paint},
    {"miniboss", 3, miniboss[3], Kind::paint},
    {"miniboss", 4, miniboss[4], Kind::paint},
    {"minibossRearCannonOff", 0, minibossRearCannonOff[0], Kind::paint},
    {"minibossRearCannonOff", 1, minibossRearCannonOff[1], Kind::paint},
    {"minibossRearCannonOff", 2, minibossRearCannonOff[2], Kind::paint},
    {"minibossRearCannonOff", 3, minibossRearCannonOff[3], Kind::paint},
    {"minibossRearCannonOff", 4, minibossRearCannonOff[4], Kind::paint},
    {"minibossRearCannonOn", 0, minibossRearCannonOn[0], Kind::paint},
    {"minibossRearCannonOn", 1, minibossRearCannonOn[1], Kind::paint},
    {"minibossRearCannonOn", 2, minibossRearCannonOn[2], Kind::paint},
    {"minibossRearCannonOn", 3, minibossRearCannonOn[3], Kind::paint},
    {"minibossRearCannonOn", 4, minibossRearCannonOn[4], Kind::paint},
    {"minibossRearShot", 0, minibossRearShot[0], Kind::paint},
    {"minibossRearShot", 1, minibossRearShot[1], Kind::paint},
    {"minibossFrontCannon", 0, minibossFrontCannon[0][0], Kind::paint},
    {"minibossFrontCannon", 1, minibossFrontCannon[0][1], Kind::paint},
    {"minibossFrontCannon", 2, minibossFrontCannon[0][2], Kind::paint},
    {"minibossFrontCannon", 3, minibossFrontCannon[0][3], Kind::paint},
    {"minibossFrontCannon", 4, minibossFrontCannon[1][0], Kind::paint},
    {"minibossFrontCannon", 5, minibossFrontCannon[1][1], Kind::paint},
    {"minibossFrontCannon", 6, minibossFrontCannon[1][2], Kind::paint},
    {"minibossFrontCannon", 7, minibossFrontCannon[1][3], Kind::paint},
    {"minibossFrontCannon", 8, minibossFrontCannon[2][0], Kind::paint},
    {"minibossFrontCannon", 9, minibossFrontCannon[2][1], Kind::paint},
    {"minibossFrontCannon", 10, minibossFrontCannon[2][2], Kind::paint},
    {"minibossFrontCannon", 11, minibossFrontCannon[2][3], Kind::paint},
    {"minibossFrontCannon", 12, minibossFrontCannon[3][0], Kind::paint},
    {"minibossFrontCannon", 13, minibossFrontCannon[3][1], Kind::paint},
    {"minibossFrontCannon", 14, minibossFrontCannon[3][2], Kind::paint},
    {"minibossFrontCannon", 15, minibossFrontCannon[3][3], Kind::paint},
    {"minibossFrontCannon", 16, minibossFrontCannon[4][0], Kind::paint},
    {"minibossFrontCannon", 17, minibossFrontCannon[4][1], Kind::paint},
    {"minibossFrontCannon", 18, minibossFrontCannon[4][2], Kind::paint},
    {"minibossFrontCannon", 19, minibossFrontCannon[4][3], Kind::paint},
    {"minibossFrontShot", 0, minibossFrontShot[0], Kind::paint},
    {"minibossFrontShot", 1, minibossFrontShot[1], Kind::paint},
    {"minibossTopLauncherOff", 0, minibossTopLauncherOff[0], Kind::paint},
    {"minibossTopLauncherOff", 1, minibossTopLauncherOff[1], Kind::paint},
    {"minibossTopLauncherOff", 2, minibossTopLauncherOff[2], Kind::paint},
    {"minibossTopLauncherOff", 3, minibossTopLauncherOff[3], Kind::paint},
    {"minibossTopLauncherOff", 4, minibossTopLauncherOff[4], Kind::paint},
    {"minibossTopLauncherOn", 0, minibossTopLauncherOn[0], Kind::paint},
    {"minibossTopLauncherOn", 1, minibossTopLauncherOn[1], Kind::paint},
    {"minibossTopLauncherOn", 2, minibossTopLauncherOn[2], Kind::paint},
    {"minibossTopLauncherOn", 3, minibossTopLauncherOn[3], Kind::paint},
    {"minibossTopLauncherOn", 4, minibossTopLauncherOn[4], Kind::paint},
    {"minibossBellyLauncherOff", 0, minibossBellyLauncherOff[0], Kind::paint},
    {"minibossBellyLauncherOff", 1, minibossBellyLauncherOff[1], Kind::paint},
    {"minibossBellyLauncherOn", 0, minibossBellyLauncherOn[0], Kind::paint},
    {"minibossBellyLauncherOn", 1, minibossBellyLauncherOn[1], Kind::paint},
    {"minibossHomingOrb", 0, minibossHomingOrb[0], Kind::paint},
    {"minibossHomingOrb", 1, minibossHomingOrb[1], Kind::paint},
    {"minibossHomingOrb", 2, minibossHomingOrb[2], Kind::paint},
    {"powerPlant", 0, powerPlant[0], Kind::paint},
    {"powerPlant", 1, powerPlant[1], Kind::paint},
    {"powerPlant", 2, powerPlant[2], Kind::paint},
    {"powerPlant", 3, powerPlant[3], Kind::paint},
    {"powerPlantExplosion", 0, powerPlantExplosion[0], Kind::paint},
    {"powerPlantExplosion", 1, powerPlantExplosion[1], Kind::paint},
    {"powerPlantExplosion", 2, powerPlantExplosion[2], Kind::paint},
    {"powerPlantExplosion", 3, powerPlantExplosion[3], Kind::paint},
    {"powerPlantExplosion", 4, powerPlantExplosion[4], Kind::paint},
    {"powerPlantExplosion", 5, powerPlantExplosion[5], Kind::paint},
    {"robotBody", 0, robotBody, Kind::paint},
    {"robotHead", 0, robotHead, Kind::paint},
    {"robotHeadBroken", 0, robotHeadBroken, Kind::paint},
    {"robotUpperArm", 0, robotUpperArm, Kind::paint},
    {"robotForearm", 0, robotForearm, Kind::paint},
    {"robotLeftHand", 0, robotLeftHand[0], Kind::paint},
    {"robotLeftHand", 1, robotLeftHand[1], Kind::paint},
    {"robotRightHand", 0, robotRightHand[0], Kind::paint},
    {"robotRightHand", 1, robotRightHand[1], Kind::paint},
    {"robotHandHit", 0, robotHandHit, Kind::paint},
    {"robotGun", 0, robotGun, Kind::paint},
    {"robotGunFlash", 0, robotGunFlash[0], Kind::paint},
    {"robotGunFlash", 1, robotGunFlash[1], Kind::paint},
    {"robotGunShot", 0, robotGunShot[0], Kind::paint},
    {"robotGunShot", 1, robotGunShot[1], Kind::paint},
    {"robotGunShot", 2, robotGunShot[2], Kind::paint},
    {"robotChargeShot", 0, robotChargeShot[0], Kind::paint},
    {"robotChargeShot", 1, robotChargeShot[1], Kind::paint},
    {"robotChargeShot", 2, robotChargeShot[2], Kind::paint},
    {"robotChopstick", 0, robotChopstick[0], Kind::paint},
    {"robotChopstick", 1, robotChopstick[1], Kind::paint},
    {"robotGunTornGrip", 0, robotGunTornGrip, Kind::paint},
    {"robotSword", 0, robotSword[0], Kind::paint},
    {"robotSword", 1, robotSword[1], Kind::paint},
    {"robotSword", 2, robotSword[2], Kind::paint},
    {"robotSwordTornGrip", 0, robotSwordTornGrip, Kind::paint},
    {"robotSkyscraper", 0, robotSkyscraper, Kind::paint},
    {"robotSlashTrail", 0, robotSlashTrail, Kind::paint},
    {"civilian", 0, civilian[0][0], Kind::paint},
    {"civilian", 1, civilian[0][1], Kind::paint},
    {"civilian", 2, civilian[1][0], Kind::paint},
    {"civilian", 3, civilian[1][1], Kind::paint},
    {"civilian", 4, civilian[2][0], Kind::paint},
    {"civilian", 5, civilian[2][1], Kind::paint},
    {"robotHeadShot", 0, robotHeadShot[0], Kind::paint},
    {"robotHeadShot", 1, robotHeadShot[1], Kind::paint},
};

}
