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
    {"miniboss", miniboss},
    {"minibossRearCannonOff", minibossRearCannonOff},
    {"minibossRearCannonOn", minibossRearCannonOn},
    {"minibossRearShot", minibossRearShot},
    {"minibossFrontCannon", minibossFrontCannon},
    {"minibossFrontShot", minibossFrontShot},
    {"minibossTopLauncherOff", minibossTopLauncherOff},
    {"minibossTopLauncherOn", minibossTopLauncherOn},
    {"minibossBellyLauncherOff", minibossBellyLauncherOff},
    {"minibossBellyLauncherOn", minibossBellyLauncherOn},
    {"minibossHomingOrb", minibossHomingOrb},
    {"powerPlant", powerPlant},
    {"powerPlantExplosion", powerPlantExplosion},
    {"robotBody", robotBody},
    {"robotHead", robotHead},
    {"robotHeadBroken", robotHeadBroken},
    {"robotUpperArm", robotUpperArm},
    {"robotForearm", robotForearm},
    {"robotLeftHand", robotLeftHand},
    {"robotRightHand", robotRightHand},
    {"robotHandHit", robotHandHit},
    {"robotGun", robotGun},
    {"robotGunFlash", robotGunFlash},
    {"robotGunShot", robotGunShot},
    {"robotChargeShot", robotChargeShot},
    {"robotChopstick", robotChopstick},
    {"robotGunTornGrip", robotGunTornGrip},
    {"robotSword", robotSword},
    {"robotSwordTornGrip", robotSwordTornGrip},
    {"robotSkyscraper", robotSkyscraper},
    {"robotSlashTrail", robotSlashTrail},
    {"civilian", civilian},
    {"robotHeadShot", robotHeadShot},
};

}
