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
    {"fallingRock", 0, fallingRock, Kind::paint},
    {"jellyBell", 0, jellyBell[0], Kind::paint},
    {"jellyBell", 1, jellyBell[1], Kind::paint},
    {"jellyBell", 2, jellyBell[2], Kind::paint},
    {"jellyBellElectric", 0, jellyBellElectric[0], Kind::paint},
    {"jellyBellElectric", 1, jellyBellElectric[1], Kind::paint},
    {"jellyBellElectric", 2, jellyBellElectric[2], Kind::paint},
    {"jellyEyes", 0, jellyEyes[0], Kind::paint},
    {"jellyEyes", 1, jellyEyes[1], Kind::paint},
    {"jellyEyes", 2, jellyEyes[2], Kind::paint},
    {"jellyEyes", 3, jellyEyes[3], Kind::paint},
    {"jellyEyes", 4, jellyEyes[4], Kind::paint},
    {"jellyNode", 0, jellyNode[0], Kind::paint},
    {"jellyNode", 1, jellyNode[1], Kind::paint},
    {"jellyNode", 2, jellyNode[2], Kind::paint},
    {"jellyNodeElectric", 0, jellyNodeElectric[0], Kind::paint},
    {"jellyNodeElectric", 1, jellyNodeElectric[1], Kind::paint},
    {"jellyNodeElectric", 2, jellyNodeElectric[2], Kind::paint},
    {"jellyChargeBall", 0, jellyChargeBall[0], Kind::paint},
    {"jellyChargeBall", 1, jellyChargeBall[1], Kind::paint},
    {"jellyChargeBall", 2, jellyChargeBall[2], Kind::paint},
    {"jellyBeam", 0, jellyBeam, Kind::paint},
    {"jellyCrossShot", 0, jellyCrossShot[0], Kind::paint},
    {"jellyCrossShot", 1, jellyCrossShot[1], Kind::paint},
    {"jellyCrossShot", 2, jellyCrossShot[2], Kind::paint},
    {"jellyLink", 0, jellyLink[0], Kind::paint},
    {"jellyLink", 1, jellyLink[1], Kind::paint},
    {"jellyLink", 2, jellyLink[2], Kind::paint},
    {"jellyLink", 3, jellyLink[3], Kind::paint},
    {"jellyLink", 4, jellyLink[4], Kind::paint},
    {"jellySplash", 0, jellySplash[0], Kind::paint},
    {"jellySplash", 1, jellySplash[1], Kind::paint},
    {"jellySplash", 2, jellySplash[2], Kind::paint},
    {"jellySplash", 3, jellySplash[3], Kind::paint},
    {"jellySplash", 4, jellySplash[4], Kind::paint},
    {"jellySplash", 5, jellySplash[5], Kind::paint},
    {"jellyDebris0", 0, jellyDebris0[0], Kind::paint},
    {"jellyDebris0", 1, jellyDebris0[1], Kind::paint},
    {"jellyDebris1", 0, jellyDebris1[0], Kind::paint},
    {"jellyDebris1", 1, jellyDebris1[1], Kind::paint},
    {"jellyDebris2", 0, jellyDebris2[0], Kind::paint},
    {"jellyDebris2", 1, jellyDebris2[1], Kind::paint},
    {"jellyDebris3", 0, jellyDebris3[0], Kind::paint},
    {"jellyDebris3", 1, jellyDebris3[1], Kind::paint},
    {"jellyShadow", 0, jellyShadow[0], Kind::paint},
    {"jellyShadow", 1, jellyShadow[1], Kind::paint},
    {"jellyShadow", 2, jellyShadow[2], Kind::paint},
    {"wasp", 0, wasp[0], Kind::paint},
    {"wasp", 1, wasp[1], Kind::paint},
    {"wasp", 2, wasp[2], Kind::paint},
    {"waspWing", 0, waspWing[0], Kind::paint},
    {"waspWing", 1, waspWing[1], Kind::paint},
    {"waspWing", 2, waspWing[2], Kind::paint},
    {"waspShot", 0, waspShot[0], Kind::paint},
    {"waspShot", 1, waspShot[1], Kind::paint},
    {"meiosisCell", 0, meiosisCell[0], Kind::paint},
    {"meiosisCell", 1, meiosisCell[1], Kind::paint},
    {"meiosisDead", 0, meiosisDead, Kind::paint},
    {"meiosisFlash", 0, meiosisFlash, Kind::paint},
    {"waterShip", 0, waterShip, Kind::paint},
    {"waterShipTurn", 0, waterShipTurn[0], Kind::paint},
    {"waterShipTurn", 1, waterShipTurn[1], Kind::paint},
    {"waterShipShot", 0, waterShipShot[0], Kind::paint},
    {"waterShipShot", 1, waterShipShot[1], Kind::paint},
    {"waterHunter", 0, waterHunter[0], Kind::paint},
    {"waterHunter", 1, waterHunter[1], Kind::paint},
    {"waterHunter", 2, waterHunter[2], Kind::paint},
    {"waterHunter", 3, waterHunter[3], Kind::paint},
    {"waterHunter", 4, waterHunter[4], Kind::paint},
    {"waterHunter", 5, waterHunter[5], Kind::paint},
    {"waterHunter", 6, waterHunter[6], Kind::paint},
    {"waterHunterTurn", 0, waterHunterTurn[0], Kind::paint},
    {"waterHunterTurn", 1, waterHunterTurn[1], Kind::paint},
    {"waterHunterShot", 0, waterHunterShot[0], Kind::paint},
    {"waterHunterShot", 1, waterHunterShot[1], Kind::paint},
    {"waterHunterFlash", 0, waterHunterFlash, Kind::paint},
    {"geyserJet", 0, geyserJet[0], Kind::paint},
    {"geyserJet", 1, geyserJet[1], Kind::paint},
    {"geyserJet", 2, geyserJet[2], Kind::paint},
    {"geyserJet", 3, geyserJet[3], Kind::paint},
    {"geyserJet", 4, geyserJet[4], Kind::paint},
    {"geyserJet", 5, geyserJet[5], Kind::paint},
    {"geyserDroplet", 0, geyserDroplet[0], Kind::paint},
    {"geyserDroplet", 1, geyserDroplet[1], Kind::paint},
    {"geyserDroplet", 2, geyserDroplet[2], Kind::paint},
    {"dragonfly", 0, dragonfly[0], Kind::paint},
    {"dragonfly", 1, dragonfly[1], Kind::paint},
    {"dragonflyDead", 0, dragonflyDead, Kind::paint},
    {"dragonflyEgg", 0, dragonflyEgg[0], Kind::paint},
    {"dragonflyEgg", 1, dragonflyEgg[1], Kind::paint},
    {"dragonflyEgg", 2, dragonflyEgg[2], Kind::paint},
    {"dragonflyEgg", 3, dragonflyEgg[3], Kind::paint},
    {"dragonflyEgg", 4, dragonflyEgg[4], Kind::paint},
    {"dragonflyEgg", 5, dragonflyEgg[5], Kind::paint},
    {"dragonflyLarva", 0, dragonflyLarva[0], Kind::paint},
    {"dragonflyLarva", 1, dragonflyLarva[1], Kind::paint},
    {"jetski", 0, jetski[0], Kind::paint},
    {"jetski", 1, jetski[1], Kind::paint},
    {"jetski", 2, jetski[2], Kind::paint},
    {"jetski", 3, jetski[3], Kind::paint},
    {"jetski", 4, jetski[4], Kind::paint},
    {"jetski", 5, jetski[5], Kind::paint},
    {"jetski", 6, jetski[6], Kind::paint},
    {"jetski", 7, jetski[7], Kind::paint},
    {"jetski", 8, jetski[8], Kind::paint},
    {"jetski", 9, jetski[9], Kind::paint},
    {"jetski", 10, jetski[10], Kind::paint},
    {"jetskiSpray", 0, jetskiSpray[0], Kind::paint},
    {"jetskiSpray", 1, jetskiSpray[1], Kind::paint},
    {"jetskiSpray", 2, jetskiSpray[2], Kind::paint},
    {"jetskiSpray", 3, jetskiSpray[3], Kind::paint},
    {"jetskiLaser", 0, jetskiLaser[0], Kind::paint},
    {"jetskiLaser", 1, jetskiLaser[1], Kind::paint},
    {"jetskiMuzzle", 0, jetskiMuzzle, Kind::paint},
};

}
