#pragma once

// The pieces of "waterenemies.png".

#include "Sheet.h"

namespace sheets::waterenemies {

inline constexpr Rect fallingRock = {460, 164, 40, 40};
inline constexpr Rect jellyBell[] = {{0, 0, 110, 55}, {111, 0, 110, 55}, {222, 0, 110, 55}};
inline constexpr Rect jellyBellElectric[] = {{0, 56, 110, 55}, {111, 56, 110, 55}, {222, 56, 110, 55}};
inline constexpr Rect jellyEyes[] = {
    {456, 0, 46, 24}, {456, 25, 46, 24}, {456, 50, 46, 24}, {456, 75, 46, 24}, {456, 100, 46, 24}};
inline constexpr Rect jellyNode[] = {{0, 112, 24, 24}, {25, 112, 24, 24}, {50, 112, 24, 24}};
inline constexpr Rect jellyNodeElectric[] = {{75, 112, 24, 24}, {100, 112, 24, 24}, {125, 112, 24, 24}};
inline constexpr Rect jellyChargeBall[] = {{150, 112, 24, 24}, {175, 112, 24, 24}, {200, 112, 24, 24}};
inline constexpr Rect jellyBeam = {226, 112, 30, 24};
inline constexpr Rect jellyCrossShot[] = {{258, 112, 24, 24}, {283, 112, 24, 24}, {308, 112, 24, 24}};
inline constexpr Rect jellyLink[] = {
    {333, 82, 122, 10}, {333, 93, 122, 10}, {333, 104, 122, 10}, {333, 115, 122, 10}, {333, 126, 122, 10}};
inline constexpr Rect jellySplash[] = {{333, 0, 40, 40},  {374, 0, 40, 40},  {415, 0, 40, 40},
                                       {333, 41, 40, 40}, {374, 41, 40, 40}, {415, 41, 40, 40}};
inline constexpr Rect jellyDebris0[] = {{0, 137, 56, 56}, {57, 137, 56, 56}};
inline constexpr Rect jellyDebris1[] = {{114, 137, 56, 56}, {171, 137, 56, 56}};
inline constexpr Rect jellyDebris2[] = {{228, 137, 56, 56}, {285, 137, 56, 56}};
inline constexpr Rect jellyDebris3[] = {{342, 137, 56, 56}, {399, 137, 56, 56}};
inline constexpr Rect jellyShadow[] = {{456, 125, 46, 12}, {456, 138, 46, 12}, {456, 151, 46, 12}};
inline constexpr Rect wasp[] = {{0, 201, 40, 63}, {41, 201, 40, 63}, {82, 201, 40, 63}};
inline constexpr Rect waspWing[] = {{0, 264, 19, 23}, {20, 264, 19, 23}, {40, 264, 19, 23}};
inline constexpr Rect waspShot[] = {{60, 264, 15, 14}, {76, 264, 15, 14}};
inline constexpr Rect meiosisCell[] = {{0, 289, 55, 55}, {56, 289, 55, 55}};
inline constexpr Rect meiosisDead = {0, 345, 55, 55};
inline constexpr Rect meiosisFlash = {56, 345, 55, 55};
inline constexpr Rect waterShip = {127, 201, 40, 45};
inline constexpr Rect waterShipTurn[] = {{127, 247, 40, 45}, {127, 293, 40, 45}};
inline constexpr Rect waterShipShot[] = {{116, 293, 10, 10}, {116, 304, 10, 10}};
inline constexpr Rect waterHunter[] = {{452, 287, 55, 40}, {396, 287, 55, 40}, {340, 287, 55, 40}, {340, 246, 55, 40},
                                       {452, 205, 55, 40}, {396, 205, 55, 40}, {340, 205, 55, 40}};
inline constexpr Rect waterHunterTurn[] = {{396, 246, 55, 40}, {452, 246, 55, 40}};
inline constexpr Rect waterHunterShot[] = {{253, 304, 20, 5}, {274, 304, 20, 5}};
inline constexpr Rect waterHunterFlash = {237, 304, 15, 15};
inline constexpr Rect geyserJet[] = {{169, 200, 50, 50}, {220, 200, 50, 50}, {271, 200, 50, 50},
                                     {169, 251, 50, 50}, {220, 251, 50, 50}, {271, 251, 50, 50}};
inline constexpr Rect geyserDroplet[] = {{169, 302, 20, 20}, {190, 302, 20, 20}, {211, 302, 20, 20}};
inline constexpr Rect dragonfly[] = {{169, 323, 50, 70}, {220, 323, 50, 70}};
inline constexpr Rect dragonflyDead = {271, 323, 50, 70};
inline constexpr Rect dragonflyEgg[] = {{116, 342, 15, 15}, {132, 342, 15, 15}, {148, 342, 15, 15},
                                        {116, 358, 15, 15}, {132, 358, 15, 15}, {148, 358, 15, 15}};
inline constexpr Rect dragonflyLarva[] = {{116, 374, 19, 19}, {136, 374, 19, 19}};
inline constexpr Rect jetski[] = {{0, 401, 91, 55},   {92, 401, 91, 55},  {184, 401, 91, 55}, {276, 401, 91, 55},
                                  {368, 401, 91, 55}, {0, 457, 91, 55},   {92, 457, 91, 55},  {184, 457, 91, 55},
                                  {276, 457, 91, 55}, {368, 457, 91, 55}, {460, 476, 36, 36}};
inline constexpr Rect jetskiSpray[] = {{460, 402, 20, 20}, {481, 402, 20, 20}, {460, 423, 20, 20}, {481, 423, 20, 20}};
inline constexpr Rect jetskiLaser[] = {{460, 444, 50, 15}, {460, 460, 50, 15}};
inline constexpr Rect jetskiMuzzle = {497, 476, 15, 15};

inline constexpr Piece all[] = {
    {"fallingRock", fallingRock},
    {"jellyBell", jellyBell},
    {"jellyBellElectric", jellyBellElectric},
    {"jellyEyes", jellyEyes},
    {"jellyNode", jellyNode},
    {"jellyNodeElectric", jellyNodeElectric},
    {"jellyChargeBall", jellyChargeBall},
    {"jellyBeam", jellyBeam},
    {"jellyCrossShot", jellyCrossShot},
    {"jellyLink", jellyLink},
    {"jellySplash", jellySplash},
    {"jellyDebris0", jellyDebris0},
    {"jellyDebris1", jellyDebris1},
    {"jellyDebris2", jellyDebris2},
    {"jellyDebris3", jellyDebris3},
    {"jellyShadow", jellyShadow},
    {"wasp", wasp},
    {"waspWing", waspWing},
    {"waspShot", waspShot},
    {"meiosisCell", meiosisCell},
    {"meiosisDead", meiosisDead},
    {"meiosisFlash", meiosisFlash},
    {"waterShip", waterShip},
    {"waterShipTurn", waterShipTurn},
    {"waterShipShot", waterShipShot},
    {"waterHunter", waterHunter},
    {"waterHunterTurn", waterHunterTurn},
    {"waterHunterShot", waterHunterShot},
    {"waterHunterFlash", waterHunterFlash},
    {"geyserJet", geyserJet},
    {"geyserDroplet", geyserDroplet},
    {"dragonfly", dragonfly},
    {"dragonflyDead", dragonflyDead},
    {"dragonflyEgg", dragonflyEgg},
    {"dragonflyLarva", dragonflyLarva},
    {"jetski", jetski},
    {"jetskiSpray", jetskiSpray},
    {"jetskiLaser", jetskiLaser},
    {"jetskiMuzzle", jetskiMuzzle},
};

}
