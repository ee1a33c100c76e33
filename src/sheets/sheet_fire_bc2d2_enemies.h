#pragma once

// The pieces of "fire_bc2d2_enemies.png".

#include "Sheet.h"

namespace sheets::fire_bc2d2_enemies {

inline constexpr Rect fireMinibossBody = {0, 0, 216, 120};
inline constexpr Rect blankDot = {1, 1, 1, 1};
inline constexpr Rect fireMinibossCannon[] = {{217, 0, 44, 36}, {217, 37, 44, 36}, {217, 74, 44, 36}};
inline constexpr Rect fireMinibossMuzzle = {278, 80, 28, 28};
inline constexpr Rect fireMinibossFireball[] = {{307, 72, 33, 44}, {342, 0, 50, 28}, {342, 29, 50, 28}};
inline constexpr Rect fireMinibossCore[] = {{262, 68, 14, 26}, {262, 95, 14, 26}};
inline constexpr Rect fireMinibossNozzle[] = {{262, 0, 79, 16}, {262, 17, 79, 16}};
inline constexpr Rect fireMinibossNozzleFire[] = {{262, 34, 79, 16}, {262, 51, 79, 16}};
inline constexpr Rect fireMinibossFlame[] = {{342, 58, 30, 30}, {342, 90, 30, 30}};
inline constexpr Rect caveCannon[] = {
    {132, 122, 32, 28}, {99, 122, 32, 28}, {66, 122, 32, 28}, {33, 122, 32, 28}, {0, 122, 32, 28}};
inline constexpr Rect caveCannonDouble[] = {{66, 151, 32, 28}, {33, 151, 32, 28}, {0, 151, 32, 28}};
inline constexpr Rect caveCannonShot[] = {{176, 191, 12, 12}, {189, 191, 12, 12}};
inline constexpr Rect caveDrill[] = {{0, 180, 57, 27}, {57, 180, 57, 27}, {116, 180, 57, 27}};
inline constexpr Rect caveDrillRubble[] = {
    {99, 151, 36, 13}, {137, 151, 36, 13}, {99, 166, 36, 13}, {137, 166, 36, 13}};
inline constexpr Rect caveGeyser[] = {{359, 170, 4, 20},  {204, 193, 36, 20},  {241, 193, 70, 20},  {312, 193, 80, 20},
                                      {204, 214, 90, 20}, {296, 214, 102, 20}, {204, 235, 106, 20}, {312, 235, 98, 20}};
inline constexpr Rect firePillar[] = {{174, 122, 66, 64}, {241, 122, 66, 64}};
inline constexpr Rect firePillarFoot[] = {{308, 122, 66, 15}, {308, 138, 66, 15}, {308, 154, 66, 15}};
inline constexpr Rect itemCarrierCave[] = {{0, 208, 50, 40}, {51, 208, 50, 40}, {102, 208, 50, 40}, {153, 208, 50, 40}};
inline constexpr Rect itemCarrierCaveHalf = {308, 170, 50, 20};
inline constexpr Rect itemPowerUpCave = {446, 223, 33, 33};
inline constexpr Rect itemExtraShipCave = {479, 223, 33, 33};
inline constexpr Rect lavaTunnelStone[] = {
    {393, 0, 23, 23}, {417, 0, 23, 23}, {441, 0, 23, 23}, {465, 0, 23, 23}, {489, 0, 23, 23}};
inline constexpr Rect lavaDriller[] = {{393, 24, 29, 30}, {423, 24, 29, 30}, {453, 24, 29, 30}, {483, 24, 29, 30},
                                       {393, 55, 29, 30}, {423, 55, 29, 30}, {453, 55, 29, 30}, {483, 55, 29, 30},
                                       {393, 86, 29, 30}, {423, 86, 29, 30}, {453, 86, 29, 30}, {483, 86, 29, 30}};
inline constexpr Rect lavaDrillerSpike = {386, 119, 7, 31};
inline constexpr Rect lavaStream[] = {{375, 57, 10, 30}, {375, 89, 10, 30}, {375, 120, 10, 30}};
inline constexpr Rect lavaFlood[] = {{394, 117, 118, 30}, {394, 148, 118, 30}, {394, 179, 118, 30}};
inline constexpr Rect lavaFloodDepth[] = {{1, 257, 118, 40}, {120, 257, 118, 40}, {239, 257, 118, 40}};

inline constexpr Piece all[] = {
    {"fireMinibossBody", 0, fireMinibossBody, Kind::paint},
    {"blankDot", 0, blankDot, Kind::blank},
    {"fireMinibossCannon", 0, fireMinibossCannon[0], Kind::paint},
    {"fireMinibossCannon", 1, fireMinibossCannon[1], Kind::paint},
    {"fireMinibossCannon", 2, fireMinibossCannon[2], Kind::paint},
    {"fireMinibossMuzzle", 0, fireMinibossMuzzle, Kind::paint},
    {"fireMinibossFireball", 0, fireMinibossFireball[0], Kind::paint},
    {"fireMinibossFireball", 1, fireMinibossFireball[1], Kind::paint},
    {"fireMinibossFireball", 2, fireMinibossFireball[2], Kind::paint},
    {"fireMinibossCore", 0, fireMinibossCore[0], Kind::paint},
    {"fireMinibossCore", 1, fireMinibossCore[1], Kind::paint},
    {"fireMinibossNozzle", 0, fireMinibossNozzle[0], Kind::paint},
    {"fireMinibossNozzle", 1, fireMinibossNozzle[1], Kind::paint},
    {"fireMinibossNozzleFire", 0, fireMinibossNozzleFire[0], Kind::paint},
    {"fireMinibossNozzleFire", 1, fireMinibossNozzleFire[1], Kind::paint},
    {"fireMinibossFlame", 0, fireMinibossFlame[0], Kind::paint},
    {"fireMinibossFlame", 1, fireMinibossFlame[1], Kind::paint},
    {"caveCannon", 0, caveCannon[0], Kind::paint},
    {"caveCannon", 1, caveCannon[1], Kind::paint},
    {"caveCannon", 2, caveCannon[2], Kind::paint},
    {"caveCannon", 3, caveCannon[3], Kind::paint},
    {"caveCannon", 4, caveCannon[4], Kind::paint},
    {"caveCannonDouble", 0, caveCannonDouble[0], Kind::paint},
    {"caveCannonDouble", 1, caveCannonDouble[1], Kind::paint},
    {"caveCannonDouble", 2, caveCannonDouble[2], Kind::paint},
    {"caveCannonShot", 0, caveCannonShot[0], Kind::paint},
    {"caveCannonShot", 1, caveCannonShot[1], Kind::paint},
    {"caveDrill", 0, caveDrill[0], Kind::paint},
    {"caveDrill", 1, caveDrill[1], Kind::paint},
    {"caveDrill", 2, caveDrill[2], Kind::paint},
    {"caveDrillRubble", 0, caveDrillRubble[0], Kind::paint},
    {"caveDrillRubble", 1, caveDrillRubble[1], Kind::paint},
    {"caveDrillRubble", 2, caveDrillRubble[2], Kind::paint},
    {"caveDrillRubble", 3, caveDrillRubble[3], Kind::paint},
    {"caveGeyser", 0, caveGeyser[0], Kind::paint},
    {"caveGeyser", 1, caveGeyser[1], Kind::paint},
    {"caveGeyser", 2, caveGeyser[2], Kind::paint},
    {"caveGeyser", 3, caveGeyser[3], Kind::paint},
    {"caveGeyser", 4, caveGeyser[4], Kind::paint},
    {"caveGeyser", 5, caveGeyser[5], Kind::paint},
    {"caveGeyser", 6, caveGeyser[6], Kind::paint},
    {"caveGeyser", 7, caveGeyser[7], Kind::paint},
    {"firePillar", 0, firePillar[0], Kind::paint},
    {"firePillar", 1, firePillar[1], Kind::paint},
    {"firePillarFoot", 0, firePillarFoot[0], Kind::paint},
    {"firePillarFoot", 1, firePillarFoot[1], Kind::paint},
    {"firePillarFoot", 2, firePillarFoot[2], Kind::paint},
    {"itemCarrierCave", 0, itemCarrierCave[0], Kind::paint},
    {"itemCarrierCave", 1, itemCarrierCave[1], Kind::paint},
    {"itemCarrierCave", 2, itemCarrierCave[2], Kind::paint},
    {"itemCarrierCave", 3, itemCarrierCave[3], Kind::paint},
    {"itemCarrierCaveHalf", 0, itemCarrierCaveHalf, Kind::paint},
    {"itemPowerUpCave", 0, itemPowerUpCave, Kind::paint},
    {"itemExtraShipCave", 0, itemExtraShipCave, Kind::paint},
    {"lavaTunnelStone", 0, lavaTunnelStone[0], Kind::paint},
    {"lavaTunnelStone", 1, lavaTunnelStone[1], Kind::paint},
    {"lavaTunnelStone", 2, lavaTunnelStone[2], Kind::paint},
    {"lavaTunnelStone", 3, lavaTunnelStone[3], Kind::paint},
    {"lavaTunnelStone", 4, lavaTunnelStone[4], Kind::paint},
    {"lavaDriller", 0, lavaDriller[0], Kind::paint},
    {"lavaDriller", 1, lavaDriller[1], Kind::paint},
    {"lavaDriller", 2, lavaDriller[2], Kind::paint},
    {"lavaDriller", 3, lavaDriller[3], Kind::paint},
    {"lavaDriller", 4, lavaDriller[4], Kind::paint},
    {"lavaDriller", 5, lavaDriller[5], Kind::paint},
    {"lavaDriller", 6, lavaDriller[6], Kind::paint},
    {"lavaDriller", 7, lavaDriller[7], Kind::paint},
    {"lavaDriller", 8, lavaDriller[8], Kind::paint},
    {"lavaDriller", 9, lavaDriller[9], Kind::paint},
    {"lavaDriller", 10, lavaDriller[10], Kind::paint},
    {"lavaDriller", 11, lavaDriller[11], Kind::paint},
    {"lavaDrillerSpike", 0, lavaDrillerSpike, Kind::paint},
    {"lavaStream", 0, lavaStream[0], Kind::paint},
    {"lavaStream", 1, lavaStream[1], Kind::paint},
    {"lavaStream", 2, lavaStream[2], Kind::paint},
    {"lavaFlood", 0, lavaFlood[0], Kind::paint},
    {"lavaFlood", 1, lavaFlood[1], Kind::paint},
    {"lavaFlood", 2, lavaFlood[2], Kind::paint},
    {"lavaFloodDepth", 0, lavaFloodDepth[0], Kind::paint},
    {"lavaFloodDepth", 1, lavaFloodDepth[1], Kind::paint},
    {"lavaFloodDepth", 2, lavaFloodDepth[2], Kind::paint},
};

}
