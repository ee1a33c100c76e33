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
    {"crawlerBossShell", 0, crawlerBossShell, Kind::paint},
    {"crawlerBossWing", 0, crawlerBossWing, Kind::paint},
    {"crawlerBossEye", 0, crawlerBossEye[0], Kind::paint},
    {"crawlerBossEye", 1, crawlerBossEye[1], Kind::paint},
    {"crawlerBossAntennaSegment", 0, crawlerBossAntennaSegment, Kind::paint},
    {"crawlerBossAntennaEye", 0, crawlerBossAntennaEye, Kind::paint},
    {"crawlerBossUpperArm", 0, crawlerBossUpperArm, Kind::paint},
    {"crawlerBossForearm", 0, crawlerBossForearm, Kind::paint},
    {"fanChargeOrb", 0, fanChargeOrb[0], Kind::paint},
    {"fanChargeOrb", 1, fanChargeOrb[1], Kind::paint},
    {"fanChargeOrb", 2, fanChargeOrb[2], Kind::paint},
    {"laserChargeOrb", 0, laserChargeOrb[0], Kind::paint},
    {"laserChargeOrb", 1, laserChargeOrb[1], Kind::paint},
    {"laserChargeOrb", 2, laserChargeOrb[2], Kind::paint},
    {"fanShot", 0, fanShot[0], Kind::paint},
    {"fanShot", 1, fanShot[1], Kind::paint},
    {"fanShot", 2, fanShot[2], Kind::paint},
    {"laserBolt", 0, laserBolt, Kind::paint},
    {"dustPuff", 0, dustPuff[0], Kind::paint},
    {"dustPuff", 1, dustPuff[1], Kind::paint},
    {"discBossBody", 0, discBossBody[0], Kind::paint},
    {"discBossBody", 1, discBossBody[1], Kind::paint},
    {"discBossChargeGlow", 0, discBossChargeGlow[0], Kind::paint},
    {"discBossChargeGlow", 1, discBossChargeGlow[1], Kind::paint},
    {"discBossTrail", 0, discBossTrail, Kind::paint},
    {"discBossSpark", 0, discBossSpark[0], Kind::paint},
    {"discBossSpark", 1, discBossSpark[1], Kind::paint},
    {"discBossSpark", 2, discBossSpark[2], Kind::paint},
    {"discBossShot", 0, discBossShot[0], Kind::paint},
    {"discBossShot", 1, discBossShot[1], Kind::paint},
    {"discBossShot", 2, discBossShot[2], Kind::paint},
    {"discBossShot", 3, discBossShot[3], Kind::paint},
    {"discBossShot", 4, discBossShot[4], Kind::paint},
    {"discBossShot", 5, discBossShot[5], Kind::paint},
    {"discBossZoomShot", 0, discBossZoomShot[0], Kind::paint},
    {"discBossZoomShot", 1, discBossZoomShot[1], Kind::paint},
    {"discBossZoomShot", 2, discBossZoomShot[2], Kind::paint},
    {"wastelandShip", 0, wastelandShip[0], Kind::paint},
    {"wastelandShip", 1, wastelandShip[1], Kind::paint},
    {"wastelandShip", 2, wastelandShip[2], Kind::paint},
    {"wastelandShip", 3, wastelandShip[3], Kind::paint},
    {"wastelandShip", 4, wastelandShip[4], Kind::paint},
    {"wastelandShipTurn", 0, wastelandShipTurn[0], Kind::paint},
    {"wastelandShipTurn", 1, wastelandShipTurn[1], Kind::paint},
    {"wastelandShipShot", 0, wastelandShipShot[0], Kind::paint},
    {"wastelandShipShot", 1, wastelandShipShot[1], Kind::paint},
    {"wastelandShipShot", 2, wastelandShipShot[2], Kind::paint},
    {"heatSeeker", 0, heatSeeker[0], Kind::paint},
    {"heatSeeker", 1, heatSeeker[1], Kind::paint},
    {"heatSeeker", 2, heatSeeker[2], Kind::paint},
    {"heatSeekerBlast", 0, heatSeekerBlast[0], Kind::paint},
    {"heatSeekerBlast", 1, heatSeekerBlast[1], Kind::paint},
    {"heatSeekerBlast", 2, heatSeekerBlast[2], Kind::paint},
    {"heatSeekerBlast", 3, heatSeekerBlast[3], Kind::paint},
    {"heatSeekerBlast", 4, heatSeekerBlast[4], Kind::paint},
    {"brokenMissile", 0, brokenMissile, Kind::paint},
    {"brokenMissileFlame", 0, brokenMissileFlame[0], Kind::paint},
    {"brokenMissileFlame", 1, brokenMissileFlame[1], Kind::paint},
    {"brokenMissileFlame", 2, brokenMissileFlame[2], Kind::paint},
    {"brokenMissileFlame", 3, brokenMissileFlame[3], Kind::paint},
    {"brokenMissileBlast", 0, brokenMissileBlast[0], Kind::paint},
    {"brokenMissileBlast", 1, brokenMissileBlast[1], Kind::paint},
    {"brokenMissileShock", 0, brokenMissileShock[0], Kind::paint},
    {"brokenMissileShock", 1, brokenMissileShock[1], Kind::paint},
    {"nuclearMissile", 0, nuclearMissile[0], Kind::paint},
    {"nuclearMissile", 1, nuclearMissile[1], Kind::paint},
    {"nuclearMissileFlame", 0, nuclearMissileFlame[0], Kind::paint},
    {"nuclearMissileFlame", 1, nuclearMissileFlame[1], Kind::paint},
    {"nuclearMissileFlame", 2, nuclearMissileFlame[2], Kind::paint},
    {"beamingSphere", 0, beamingSphere[0], Kind::paint},
    {"beamingSphere", 1, beamingSphere[1], Kind::paint},
    {"beamingSphereArmoured", 0, beamingSphereArmoured[0], Kind::paint},
    {"beamingSphereArmoured", 1, beamingSphereArmoured[1], Kind::paint},
    {"targetMarker", 0, targetMarker, Kind::paint},
    {"sphereBeam", 0, sphereBeam[0], Kind::paint},
    {"sphereBeam", 1, sphereBeam[1], Kind::paint},
    {"sphereBeam", 2, sphereBeam[2], Kind::paint},
    {"blastTankHull", 0, blastTankHull[0], Kind::paint},
    {"blastTankHull", 1, blastTankHull[1], Kind::paint},
    {"blastTankHull", 2, blastTankHull[2], Kind::paint},
    {"blastTankHull", 3, blastTankHull[3], Kind::paint},
    {"blastTankBarrel", 0, blastTankBarrel[0], Kind::paint},
    {"blastTankBarrel", 1, blastTankBarrel[1], Kind::paint},
    {"blastTankBarrel", 2, blastTankBarrel[2], Kind::paint},
    {"blastTankCharge", 0, blastTankCharge[0], Kind::paint},
    {"blastTankCharge", 1, blastTankCharge[1], Kind::paint},
    {"blastTankCharge", 2, blastTankCharge[2], Kind::paint},
    {"blastTankCharge", 3, blastTankCharge[3], Kind::paint},
    {"blastTankCharge", 4, blastTankCharge[4], Kind::paint},
    {"blastTankMuzzleFlash", 0, blastTankMuzzleFlash[0], Kind::paint},
    {"blastTankMuzzleFlash", 1, blastTankMuzzleFlash[1], Kind::paint},
    {"blastTankMuzzleFlash", 2, blastTankMuzzleFlash[2], Kind::paint},
    {"blastTankBeam", 0, blastTankBeam[0], Kind::paint},
    {"blastTankBeam", 1, blastTankBeam[1], Kind::paint},
    {"blastTankBeam", 2, blastTankBeam[2], Kind::paint},
    {"pulsatingGlobe", 0, pulsatingGlobe[0], Kind::paint},
    {"pulsatingGlobe", 1, pulsatingGlobe[1], Kind::paint},
    {"pulsatingGlobe", 2, pulsatingGlobe[2], Kind::paint},
    {"pulsatingGlobeGlow", 0, pulsatingGlobeGlow[0], Kind::paint},
    {"pulsatingGlobeGlow", 1, pulsatingGlobeGlow[1], Kind::paint},
    {"pulsatingGlobeGlow", 2, pulsatingGlobeGlow[2], Kind::paint},
    {"laserPlatform", 0, laserPlatform, Kind::paint},
    {"laserEmitter", 0, laserEmitter, Kind::paint},
    {"laserPlatformBeam", 0, laserPlatformBeam[0], Kind::paint},
    {"laserPlatformBeam", 1, laserPlatformBeam[1], Kind::paint},
    {"laserPlatformBeam", 2, laserPlatformBeam[2], Kind::paint},
    {"laserPlatformFlare", 0, laserPlatformFlare[0], Kind::paint},
    {"laserPlatformFlare", 1, laserPlatformFlare[1], Kind::paint},
    {"laserPlatformFlare", 2, laserPlatformFlare[2], Kind::paint},
    {"laserCrosshair", 0, laserCrosshair[0], Kind::paint},
    {"laserCrosshair", 1, laserCrosshair[1], Kind::paint},
    {"laserCrosshairHit", 0, laserCrosshairHit[0], Kind::paint},
    {"laserCrosshairHit", 1, laserCrosshairHit[1], Kind::paint},
    {"laserCrosshairHit", 2, laserCrosshairHit[2], Kind::paint},
    {"laserPlatformShot", 0, laserPlatformShot[0], Kind::paint},
    {"laserPlatformShot", 1, laserPlatformShot[1], Kind::paint},
    {"laserPlatformShot", 2, laserPlatformShot[2], Kind::paint},
    {"robotArm", 0, robotArm, Kind::paint},
    {"robotHandFar", 0, robotHandFar, Kind::paint},
    {"robotHandNear", 0, robotHandNear, Kind::paint},
    {"robotHandAiming", 0, robotHandAiming, Kind::paint},
    {"robotLeg", 0, robotLeg, Kind::paint},
    {"robotFoot", 0, robotFoot, Kind::paint},
    {"robotTorso", 0, robotTorso, Kind::paint},
    {"robotPelvis", 0, robotPelvis, Kind::paint},
    {"robotHead", 0, robotHead, Kind::paint},
    {"scytheShaftLeft", 0, scytheShaftLeft[0], Kind::paint},
    {"scytheShaftLeft", 1, scytheShaftLeft[1], Kind::paint},
    {"scytheShaftLeft", 2, scytheShaftLeft[2], Kind::paint},
    {"scytheShaftLeft", 3, scytheShaftLeft[3], Kind::paint},
    {"scytheShaftRight", 0, scytheShaftRight[0], Kind::paint},
    {"scytheShaftRight", 1, scytheShaftRight[1], Kind::paint},
    {"scytheShaftRight", 2, scytheShaftRight[2], Kind::paint},
    {"scytheShaftRight", 3, scytheShaftRight[3], Kind::paint},
    {"scytheShaftRight", 4, scytheShaftRight[4], Kind::paint},
    {"scytheShaftRight", 5, scytheShaftRight[5], Kind::paint},
    {"scytheBlade", 0, scytheBlade[0], Kind::paint},
    {"scytheBlade", 1, scytheBlade[1], Kind::paint},
    {"scytheBlade", 2, scytheBlade[2], Kind::paint},
    {"robotSecondForm", 0, robotSecondForm[0], Kind::paint},
    {"robotSecondForm", 1, robotSecondForm[1], Kind::paint},
    {"hoverBoard", 0, hoverBoard[0], Kind::paint},
    {"hoverBoard", 1, hoverBoard[1], Kind::paint},
    {"hoverBoard", 2, hoverBoard[2], Kind::paint},
    {"hoverBoard", 3, hoverBoard[3], Kind::paint},
    {"hoverBoard", 4, hoverBoard[4], Kind::paint},
    {"morphLightning", 0, morphLightning, Kind::paint},
    {"robotFanShot", 0, robotFanShot[0], Kind::paint},
    {"robotFanShot", 1, robotFanShot[1], Kind::paint},
    {"robotSparkShot", 0, robotSparkShot[0], Kind::paint},
    {"robotSparkShot", 1, robotSparkShot[1], Kind::paint},
    {"robotSparkShot", 2, robotSparkShot[2], Kind::paint},
    {"robotBoomerang", 0, robotBoomerang[0], Kind::paint},
    {"robotBoomerang", 1, robotBoomerang[1], Kind::paint},
    {"scytheSlash", 0, scytheSlash[0], Kind::paint},
    {"scytheSlash", 1, scytheSlash[1], Kind::paint},
};

}
