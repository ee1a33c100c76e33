#pragma once

// The pieces of "metropolisenemies.png".

#include "Sheet.h"

namespace sheets::metropolisenemies {

inline constexpr Rect kickback[] = {{0, 0, 80, 45},    {81, 0, 80, 45},   {162, 0, 80, 45},  {243, 0, 80, 45},
                                    {324, 0, 80, 45},  {405, 0, 80, 45},  {0, 46, 80, 45},   {81, 46, 80, 45},
                                    {162, 46, 80, 45}, {243, 46, 80, 45}, {324, 46, 80, 45}, {405, 46, 80, 45},
                                    {0, 92, 80, 45},   {81, 92, 80, 45}};
inline constexpr Rect kickbackBeam = {162, 92, 40, 45};
inline constexpr Rect chargeFighter[] = {
    {203, 92, 60, 50}, {264, 92, 60, 50}, {325, 92, 60, 50}, {386, 92, 60, 50}, {447, 92, 60, 50}};
inline constexpr Rect chargeFighterTurn[] = {{0, 138, 60, 50}, {61, 138, 60, 50}};
inline constexpr Rect chargeBall[] = {{122, 138, 25, 25}, {122, 163, 25, 25}};
inline constexpr Rect chargeTrail = {486, 79, 10, 12};
inline constexpr Rect crossbeamPost = {209, 148, 40, 40};
inline constexpr Rect crossbeamArm = {148, 148, 60, 40};
inline constexpr Rect railBeam[] = {{397, 164, 11, 10}, {409, 164, 11, 10}, {421, 164, 11, 10}};
inline constexpr Rect railCannon[] = {{250, 143, 48, 30}, {299, 143, 48, 30}, {348, 143, 48, 30}};
inline constexpr Rect railBeamCap[] = {{397, 143, 20, 20}, {418, 143, 20, 20}, {439, 143, 20, 20}};
inline constexpr Rect railCannonShot[] = {{460, 143, 30, 10}, {460, 154, 30, 10}};
inline constexpr Rect flyingCar[][3][3] = { // by model, paint and tilt
    {{{0, 189, 100, 28}, {0, 218, 100, 28}, {0, 247, 100, 28}},
     {{0, 276, 100, 28}, {0, 305, 100, 28}, {0, 334, 100, 28}},
     {{0, 363, 100, 28}, {0, 392, 100, 28}, {0, 421, 100, 28}}},
    {{{101, 189, 100, 28}, {101, 218, 100, 28}, {101, 247, 100, 28}},
     {{101, 276, 100, 28}, {101, 305, 100, 28}, {101, 334, 100, 28}},
     {{101, 363, 100, 28}, {101, 392, 100, 28}, {101, 421, 100, 28}}}};
inline constexpr Rect propelledCannon[] = {{202, 189, 50, 70}, {202, 260, 50, 70}};
inline constexpr Rect propelledCannonWreck = {241, 372, 50, 70};
inline constexpr Rect podFlameSmall[] = {{315, 175, 40, 23}, {356, 175, 40, 23}, {397, 175, 40, 23}};
inline constexpr Rect podFlameBlast[] = {
    {253, 174, 30, 20}, {253, 195, 30, 30}, {253, 226, 30, 50}, {284, 174, 30, 75}, {284, 250, 30, 80}};
inline constexpr Rect podShot[] = {{253, 277, 8, 8}, {262, 277, 8, 8}};
inline constexpr Rect turretShot[] = {{253, 289, 30, 20}, {253, 310, 30, 20}};
inline constexpr Rect turretPlatform = {202, 331, 82, 40};
inline constexpr Rect turret[] = {{202, 372, 38, 38}, {202, 411, 38, 38}};
inline constexpr Rect mineLayer[] = {
    {315, 339, 100, 34}, {315, 304, 100, 34}, {315, 269, 100, 34}, {315, 234, 100, 34}, {315, 199, 100, 34}};
inline constexpr Rect mineLayerWreck = {315, 374, 100, 34};
inline constexpr Rect mine[] = {{416, 199, 21, 20}, {438, 199, 21, 20}};
inline constexpr Rect mineArmed = {460, 199, 21, 20};
inline constexpr Rect mineRing = {416, 343, 60, 60};
inline constexpr Rect mineExplosion[] = {{416, 220, 40, 40}, {457, 220, 40, 40}, {416, 261, 40, 40},
                                         {457, 261, 40, 40}, {416, 302, 40, 40}, {457, 302, 40, 40}};
inline constexpr Rect drone = {454, 411, 50, 37};
inline constexpr Rect droneShot[] = {{485, 450, 15, 15}, {485, 466, 15, 15}};
inline constexpr Rect cityFighter[] = {{0, 450, 96, 30},   {97, 450, 96, 30}, {194, 450, 96, 30}, {291, 450, 96, 30},
                                       {388, 450, 96, 30}, {0, 481, 96, 30},  {97, 481, 96, 30},  {194, 481, 96, 30},
                                       {291, 481, 96, 30}, {388, 481, 96, 30}};
inline constexpr Rect jetStreak[] = {{333, 422, 120, 6}, {333, 429, 120, 6}, {333, 436, 120, 6}, {333, 443, 120, 6}};
inline constexpr Rect cityFighterShot[] = {{292, 428, 40, 10}, {292, 439, 40, 10}};

inline constexpr Piece all[] = {
    {"kickback", 0, kickback[0], Kind::paint},
    {"kickback", 1, kickback[1], Kind::paint},
    {"kickback", 2, kickback[2], Kind::paint},
    {"kickback", 3, kickback[3], Kind::paint},
    {"kickback", 4, kickback[4], Kind::paint},
    {"kickback", 5, kickback[5], Kind::paint},
    {"kickback", 6, kickback[6], Kind::paint},
    {"kickback", 7, kickback[7], Kind::paint},
    {"kickback", 8, kickback[8], Kind::paint},
    {"kickback", 9, kickback[9], Kind::paint},
    {"kickback", 10, kickback[10], Kind::paint},
    {"kickback", 11, kickback[11], Kind::paint},
    {"kickback", 12, kickback[12], Kind::paint},
    {"kickback", 13, kickback[13], Kind::paint},
    {"kickbackBeam", 0, kickbackBeam, Kind::paint},
    {"chargeFighter", 0, chargeFighter[0], Kind::paint},
    {"chargeFighter", 1, chargeFighter[1], Kind::paint},
    {"chargeFighter", 2, chargeFighter[2], Kind::paint},
    {"chargeFighter", 3, chargeFighter[3], Kind::paint},
    {"chargeFighter", 4, chargeFighter[4], Kind::paint},
    {"chargeFighterTurn", 0, chargeFighterTurn[0], Kind::paint},
    {"chargeFighterTurn", 1, chargeFighterTurn[1], Kind::paint},
    {"chargeBall", 0, chargeBall[0], Kind::paint},
    {"chargeBall", 1, chargeBall[1], Kind::paint},
    {"chargeTrail", 0, chargeTrail, Kind::paint},
    {"crossbeamPost", 0, crossbeamPost, Kind::paint},
    {"crossbeamArm", 0, crossbeamArm, Kind::paint},
    {"railBeam", 0, railBeam[0], Kind::paint},
    {"railBeam", 1, railBeam[1], Kind::paint},
    {"railBeam", 2, railBeam[2], Kind::paint},
    {"railCannon", 0, railCannon[0], Kind::paint},
    {"railCannon", 1, railCannon[1], Kind::paint},
    {"railCannon", 2, railCannon[2], Kind::paint},
    {"railBeamCap", 0, railBeamCap[0], Kind::paint},
    {"railBeamCap", 1, railBeamCap[1], Kind::paint},
    {"railBeamCap", 2, railBeamCap[2], Kind::paint},
    {"railCannonShot", 0, railCannonShot[0], Kind::paint},
    {"railCannonShot", 1, railCannonShot[1], Kind::paint},
    {"flyingCar", 0, flyingCar[0][0][0], Kind::paint},
    {"flyingCar", 1, flyingCar[0][0][1], Kind::paint},
    {"flyingCar", 2, flyingCar[0][0][2], Kind::paint},
    {"flyingCar", 3, flyingCar[0][1][0], Kind::paint},
    {"flyingCar", 4, flyingCar[0][1][1], Kind::paint},
    {"flyingCar", 5, flyingCar[0][1][2], Kind::paint},
    {"flyingCar", 6, flyingCar[0][2][0], Kind::paint},
    {"flyingCar", 7, flyingCar[0][2][1], Kind::paint},
    {"flyingCar", 8, flyingCar[0][2][2], Kind::paint},
    {"flyingCar", 9, flyingCar[1][0][0], Kind::paint},
    {"flyingCar", 10, flyingCar[1][0][1], Kind::paint},
    {"flyingCar", 11, flyingCar[1][0][2], Kind::paint},
    {"flyingCar", 12, flyingCar[1][1][0], Kind::paint},
    {"flyingCar", 13, flyingCar[1][1][1], Kind::paint},
    {"flyingCar", 14, flyingCar[1][1][2], Kind::paint},
    {"flyingCar", 15, flyingCar[1][2][0], Kind::paint},
    {"flyingCar", 16, flyingCar[1][2][1], Kind::paint},
    {"flyingCar", 17, flyingCar[1][2][2], Kind::paint},
    {"propelledCannon", 0, propelledCannon[0], Kind::paint},
    {"propelledCannon", 1, propelledCannon[1], Kind::paint},
    {"propelledCannonWreck", 0, propelledCannonWreck, Kind::paint},
    {"podFlameSmall", 0, podFlameSmall[0], Kind::paint},
    {"podFlameSmall", 1, podFlameSmall[1], Kind::paint},
    {"podFlameSmall", 2, podFlameSmall[2], Kind::paint},
    {"podFlameBlast", 0, podFlameBlast[0], Kind::paint},
    {"podFlameBlast", 1, podFlameBlast[1], Kind::paint},
    {"podFlameBlast", 2, podFlameBlast[2], Kind::paint},
    {"podFlameBlast", 3, podFlameBlast[3], Kind::paint},
    {"podFlameBlast", 4, podFlameBlast[4], Kind::paint},
    {"podShot", 0, podShot[0], Kind::paint},
    {"podShot", 1, podShot[1], Kind::paint},
    {"turretShot", 0, turretShot[0], Kind::paint},
    {"turretShot", 1, turretShot[1], Kind::paint},
    {"turretPlatform", 0, turretPlatform, Kind::paint},
    {"turret", 0, turret[0], Kind::paint},
    {"turret", 1, turret[1], Kind::paint},
    {"mineLayer", 0, mineLayer[0], Kind::paint},
    {"mineLayer", 1, mineLayer[1], Kind::paint},
    {"mineLayer", 2, mineLayer[2], Kind::paint},
    {"mineLayer", 3, mineLayer[3], Kind::paint},
    {"mineLayer", 4, mineLayer[4], Kind::paint},
    {"mineLayerWreck", 0, mineLayerWreck, Kind::paint},
    {"mine", 0, mine[0], Kind::paint},
    {"mine", 1, mine[1], Kind::paint},
    {"mineArmed", 0, mineArmed, Kind::paint},
    {"mineRing", 0, mineRing, Kind::paint},
    {"mineExplosion", 0, mineExplosion[0], Kind::paint},
    {"mineExplosion", 1, mineExplosion[1], Kind::paint},
    {"mineExplosion", 2, mineExplosion[2], Kind::paint},
    {"mineExplosion", 3, mineExplosion[3], Kind::paint},
    {"mineExplosion", 4, mineExplosion[4], Kind::paint},
    {"mineExplosion", 5, mineExplosion[5], Kind::paint},
    {"drone", 0, drone, Kind::paint},
    {"droneShot", 0, droneShot[0], Kind::paint},
    {"droneShot", 1, droneShot[1], Kind::paint},
    {"cityFighter", 0, cityFighter[0], Kind::paint},
    {"cityFighter", 1, cityFighter[1], Kind::paint},
    {"cityFighter", 2, cityFighter[2], Kind::paint},
    {"cityFighter", 3, cityFighter[3], Kind::paint},
    {"cityFighter", 4, cityFighter[4], Kind::paint},
    {"cityFighter", 5, cityFighter[5], Kind::paint},
    {"cityFighter", 6, cityFighter[6], Kind::paint},
    {"cityFighter", 7, cityFighter[7], Kind::paint},
    {"cityFighter", 8, cityFighter[8], Kind::paint},
    {"cityFighter", 9, cityFighter[9], Kind::paint},
    {"jetStreak", 0, jetStreak[0], Kind::paint},
    {"jetStreak", 1, jetStreak[1], Kind::paint},
    {"jetStreak", 2, jetStreak[2], Kind::paint},
    {"jetStreak", 3, jetStreak[3], Kind::paint},
    {"cityFighterShot", 0, cityFighterShot[0], Kind::paint},
    {"cityFighterShot", 1, cityFighterShot[1], Kind::paint},
};

}
