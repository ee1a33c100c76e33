#pragma once

// The pieces of "wastelandenemies.png".

#include "Sheet.h"

namespace sheets::wastelandenemies {

inline constexpr Rect crawlerBossShell = {1, 1, 180, 59};
inline constexpr Rect crawlerBossWing = {1, 108, 148, 36};
inline constexpr Rect crawlerBossEye[] = {{182, 33, 24, 24}, {182, 58, 24, 24}};
inline constexpr Rect crawlerBossAntennaSegment = {182, 20, 12, 12};
inline constexpr Rect crawlerBossAntennaEye = {182, 1, 18, 18};
inline constexpr Rect crawlerBossUpperArm = {1, 82, 40, 12};
inline constexpr Rect crawlerBossForearm = {42, 82, 48, 12};
inline constexpr Rect fanChargeOrb[] = {{1, 61, 20, 20}, {22, 61, 20, 20}, {43, 61, 20, 20}};
inline constexpr Rect laserChargeOrb[] = {{64, 61, 20, 20}, {85, 61, 20, 20}, {106, 61, 20, 20}};
inline constexpr Rect fanShot[] = {{91, 82, 12, 12}, {104, 82, 12, 12}, {117, 82, 12, 12}};
inline constexpr Rect laserBolt = {91, 95, 38, 12};
inline constexpr Rect dustPuff[] = {{207, 1, 40, 40}, {207, 42, 40, 40}};
inline constexpr Rect discBossBody[] = {{248, 1, 100, 100}, {349, 1, 100, 100}};
inline constexpr Rect discBossChargeGlow[] = {{349, 103, 50, 50}, {400, 103, 50, 50}};
inline constexpr Rect discBossTrail = {248, 102, 100, 10};
inline constexpr Rect discBossSpark[] = {{451, 1, 50, 50}, {451, 52, 50, 50}, {451, 103, 50, 50}};
inline constexpr Rect discBossShot[] = {{248, 139, 14, 14}, {263, 139, 14, 14}, {278, 139, 14, 14},
                                        {293, 139, 14, 14}, {308, 139, 14, 14}, {323, 139, 14, 14}};
inline constexpr Rect discBossZoomShot[] = {{248, 113, 25, 25}, {274, 113, 25, 25}, {300, 113, 25, 25}};
inline constexpr Rect wastelandShip[] = {
    {417, 272, 95, 26}, {417, 241, 95, 30}, {417, 210, 95, 30}, {417, 183, 95, 26}, {417, 154, 95, 28}};
inline constexpr Rect wastelandShipTurn[] = {{417, 299, 95, 40}, {417, 340, 63, 42}};
inline constexpr Rect wastelandShipShot[] = {{417, 383, 25, 25}, {443, 383, 25, 25}, {469, 383, 25, 25}};
inline constexpr Rect heatSeeker[] = {{283, 323, 79, 19}, {283, 343, 79, 19}, {283, 363, 79, 19}};
inline constexpr Rect heatSeekerBlast[] = {
    {283, 383, 79, 25}, {283, 409, 79, 49}, {363, 322, 49, 49}, {363, 372, 49, 49}, {363, 422, 49, 49}};
inline constexpr Rect brokenMissile = {310, 162, 30, 150};
inline constexpr Rect brokenMissileFlame[] = {
    {342, 259, 30, 16}, {342, 276, 30, 13}, {342, 293, 30, 12}, {342, 310, 30, 5}};
inline constexpr Rect brokenMissileBlast[] = {{342, 162, 37, 75}, {380, 162, 37, 75}};
inline constexpr Rect brokenMissileShock[] = {{342, 238, 37, 20}, {380, 238, 37, 20}};
inline constexpr Rect nuclearMissile[] = {{1, 376, 150, 41}, {1, 418, 150, 41}};
inline constexpr Rect nuclearMissileFlame[] = {{152, 376, 65, 27}, {152, 404, 65, 27}, {152, 432, 65, 27}};
inline constexpr Rect beamingSphere[] = {{103, 461, 50, 50}, {154, 461, 50, 50}};
inline constexpr Rect beamingSphereArmoured[] = {{1, 461, 50, 50}, {52, 461, 50, 50}};
inline constexpr Rect targetMarker = {176, 341, 40, 34};
inline constexpr Rect sphereBeam[] = {{217, 341, 30, 10}, {217, 352, 30, 10}, {217, 363, 30, 10}};
inline constexpr Rect blastTankHull[] = {
    {174, 154, 100, 45}, {174, 200, 100, 45}, {174, 246, 100, 45}, {174, 292, 100, 45}};
inline constexpr Rect blastTankBarrel[] = {{275, 247, 32, 20}, {275, 268, 32, 20}, {275, 289, 32, 20}};
inline constexpr Rect blastTankCharge[] = {
    {176, 112, 20, 20}, {197, 112, 20, 20}, {218, 112, 20, 20}, {176, 133, 20, 20}, {197, 133, 20, 20}};
inline constexpr Rect blastTankMuzzleFlash[] = {{296, 154, 15, 30}, {296, 185, 15, 30}, {296, 216, 15, 30}};
inline constexpr Rect blastTankBeam[] = {{275, 154, 20, 30}, {275, 185, 20, 30}, {275, 216, 20, 30}};
inline constexpr Rect pulsatingGlobe[] = {{358, 471, 40, 40}, {399, 471, 40, 40}, {413, 430, 40, 40}};
inline constexpr Rect pulsatingGlobeGlow[] = {{205, 461, 50, 50}, {256, 461, 50, 50}, {307, 461, 50, 50}};
inline constexpr Rect laserPlatform = {460, 410, 50, 100};
inline constexpr Rect laserEmitter = {424, 409, 20, 20};
inline constexpr Rect laserPlatformBeam[] = {{248, 340, 30, 10}, {248, 352, 30, 10}, {248, 363, 30, 10}};
inline constexpr Rect laserPlatformFlare[] = {{375, 259, 20, 20}, {396, 259, 20, 20}, {375, 280, 20, 20}};
inline constexpr Rect laserCrosshair[] = {{488, 340, 20, 20}, {488, 361, 20, 20}};
inline constexpr Rect laserCrosshairHit[] = {{396, 280, 20, 20}, {375, 300, 20, 20}, {396, 300, 20, 20}};
inline constexpr Rect laserPlatformShot[] = {{447, 476, 10, 10}, {447, 486, 10, 10}, {447, 498, 10, 10}};
inline constexpr Rect robotArm = {93, 186, 15, 30};
inline constexpr Rect robotHandFar = {93, 169, 16, 16};
inline constexpr Rect robotHandNear = {93, 152, 16, 16};
inline constexpr Rect robotHandAiming = {150, 120, 16, 24};
inline constexpr Rect robotLeg = {93, 217, 15, 32};
inline constexpr Rect robotFoot = {141, 337, 26, 12};
inline constexpr Rect robotTorso = {110, 172, 30, 65};
inline constexpr Rect robotPelvis = {110, 238, 30, 10};
inline constexpr Rect robotHead = {110, 145, 22, 26};
inline constexpr Rect scytheShaftLeft[] = {{141, 181, 32, 5}, {141, 187, 32, 5}, {141, 193, 32, 5}, {141, 199, 32, 5}};
inline constexpr Rect scytheShaftRight[] = {{141, 145, 32, 5}, {141, 151, 32, 5}, {141, 157, 32, 5},
                                            {141, 163, 32, 5}, {141, 169, 32, 5}, {141, 175, 32, 5}};
inline constexpr Rect scytheBlade[] = {{123, 250, 16, 32}, {123, 283, 16, 32}, {123, 316, 16, 32}};
inline constexpr Rect robotSecondForm[] = {{1, 250, 60, 100}, {62, 250, 60, 100}};
inline constexpr Rect hoverBoard[] = {
    {12, 145, 80, 20}, {12, 166, 80, 20}, {12, 187, 80, 20}, {12, 208, 80, 20}, {12, 229, 80, 20}};
inline constexpr Rect morphLightning = {1, 145, 10, 104};
inline constexpr Rect robotFanShot[] = {{1, 350, 24, 24}, {26, 350, 24, 24}};
inline constexpr Rect robotSparkShot[] = {{51, 350, 24, 24}, {76, 350, 24, 24}, {101, 350, 24, 24}};
inline constexpr Rect robotBoomerang[] = {{126, 350, 24, 24}, {151, 350, 24, 24}};
inline constexpr Rect scytheSlash[] = {{141, 205, 30, 65}, {141, 270, 30, 65}};

inline constexpr Piece all[] = {
    {"crawlerBossShell", crawlerBossShell},
    {"crawlerBossWing", crawlerBossWing},
    {"crawlerBossEye", crawlerBossEye},
    {"crawlerBossAntennaSegment", crawlerBossAntennaSegment},
    {"crawlerBossAntennaEye", crawlerBossAntennaEye},
    {"crawlerBossUpperArm", crawlerBossUpperArm},
    {"crawlerBossForearm", crawlerBossForearm},
    {"fanChargeOrb", fanChargeOrb},
    {"laserChargeOrb", laserChargeOrb},
    {"fanShot", fanShot},
    {"laserBolt", laserBolt},
    {"dustPuff", dustPuff},
    {"discBossBody", discBossBody},
    {"discBossChargeGlow", discBossChargeGlow},
    {"discBossTrail", discBossTrail},
    {"discBossSpark", discBossSpark},
    {"discBossShot", discBossShot},
    {"discBossZoomShot", discBossZoomShot},
    {"wastelandShip", wastelandShip},
    {"wastelandShipTurn", wastelandShipTurn},
    {"wastelandShipShot", wastelandShipShot},
    {"heatSeeker", heatSeeker},
    {"heatSeekerBlast", heatSeekerBlast},
    {"brokenMissile", brokenMissile},
    {"brokenMissileFlame", brokenMissileFlame},
    {"brokenMissileBlast", brokenMissileBlast},
    {"brokenMissileShock", brokenMissileShock},
    {"nuclearMissile", nuclearMissile},
    {"nuclearMissileFlame", nuclearMissileFlame},
    {"beamingSphere", beamingSphere},
    {"beamingSphereArmoured", beamingSphereArmoured},
    {"targetMarker", targetMarker},
    {"sphereBeam", sphereBeam},
    {"blastTankHull", blastTankHull},
    {"blastTankBarrel", blastTankBarrel},
    {"blastTankCharge", blastTankCharge},
    {"blastTankMuzzleFlash", blastTankMuzzleFlash},
    {"blastTankBeam", blastTankBeam},
    {"pulsatingGlobe", pulsatingGlobe},
    {"pulsatingGlobeGlow", pulsatingGlobeGlow},
    {"laserPlatform", laserPlatform},
    {"laserEmitter", laserEmitter},
    {"laserPlatformBeam", laserPlatformBeam},
    {"laserPlatformFlare", laserPlatformFlare},
    {"laserCrosshair", laserCrosshair},
    {"laserCrosshairHit", laserCrosshairHit},
    {"laserPlatformShot", laserPlatformShot},
    {"robotArm", robotArm},
    {"robotHandFar", robotHandFar},
    {"robotHandNear", robotHandNear},
    {"robotHandAiming", robotHandAiming},
    {"robotLeg", robotLeg},
    {"robotFoot", robotFoot},
    {"robotTorso", robotTorso},
    {"robotPelvis", robotPelvis},
    {"robotHead", robotHead},
    {"scytheShaftLeft", scytheShaftLeft},
    {"scytheShaftRight", scytheShaftRight},
    {"scytheBlade", scytheBlade},
    {"robotSecondForm", robotSecondForm},
    {"hoverBoard", hoverBoard},
    {"morphLightning", morphLightning},
    {"robotFanShot", robotFanShot},
    {"robotSparkShot", robotSparkShot},
    {"robotBoomerang", robotBoomerang},
    {"scytheSlash", scytheSlash},
};

}
