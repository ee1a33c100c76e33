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
    {"kickback", kickback},
    {"kickbackBeam", kickbackBeam},
    {"chargeFighter", chargeFighter},
    {"chargeFighterTurn", chargeFighterTurn},
    {"chargeBall", chargeBall},
    {"chargeTrail", chargeTrail},
    {"crossbeamPost", crossbeamPost},
    {"crossbeamArm", crossbeamArm},
    {"railBeam", railBeam},
    {"railCannon", railCannon},
    {"railBeamCap", railBeamCap},
    {"railCannonShot", railCannonShot},
    {"flyingCar", flyingCar},
    {"propelledCannon", propelledCannon},
    {"propelledCannonWreck", propelledCannonWreck},
    {"podFlameSmall", podFlameSmall},
    {"podFlameBlast", podFlameBlast},
    {"podShot", podShot},
    {"turretShot", turretShot},
    {"turretPlatform", turretPlatform},
    {"turret", turret},
    {"mineLayer", mineLayer},
    {"mineLayerWreck", mineLayerWreck},
    {"mine", mine},
    {"mineArmed", mineArmed},
    {"mineRing", mineRing},
    {"mineExplosion", mineExplosion},
    {"drone", drone},
    {"droneShot", droneShot},
    {"cityFighter", cityFighter},
    {"jetStreak", jetStreak},
    {"cityFighterShot", cityFighterShot},
};

}
