#pragma once

// The pieces of "fire_bc2d2_enemies.png".

#include "Sheet.h"

namespace sheets::fire_bc2d2_enemies {

inline constexpr Rect fireMinibossBody = {0, 0, 216, 120};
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
inline constexpr Rect lavaFlood[] = {{0, 298, 240, 24}, {241, 298, 240, 24}, {0, 323, 240, 24}, {241, 323, 240, 24}};
inline constexpr Rect lavaFloodDepth = {0, 348, 480, 70};

inline constexpr Piece all[] = {
    {"fireMinibossBody", fireMinibossBody},
    {"fireMinibossCannon", fireMinibossCannon},
    {"fireMinibossMuzzle", fireMinibossMuzzle},
    {"fireMinibossFireball", fireMinibossFireball},
    {"fireMinibossCore", fireMinibossCore},
    {"fireMinibossNozzle", fireMinibossNozzle},
    {"fireMinibossNozzleFire", fireMinibossNozzleFire},
    {"fireMinibossFlame", fireMinibossFlame},
    {"caveCannon", caveCannon},
    {"caveCannonDouble", caveCannonDouble},
    {"caveCannonShot", caveCannonShot},
    {"caveDrill", caveDrill},
    {"caveDrillRubble", caveDrillRubble},
    {"caveGeyser", caveGeyser},
    {"firePillar", firePillar},
    {"firePillarFoot", firePillarFoot},
    {"itemCarrierCave", itemCarrierCave},
    {"itemCarrierCaveHalf", itemCarrierCaveHalf},
    {"itemPowerUpCave", itemPowerUpCave},
    {"itemExtraShipCave", itemExtraShipCave},
    {"lavaTunnelStone", lavaTunnelStone},
    {"lavaDriller", lavaDriller},
    {"lavaDrillerSpike", lavaDrillerSpike},
    {"lavaStream", lavaStream},
    {"lavaFlood", lavaFlood},
    {"lavaFloodDepth", lavaFloodDepth},
};

}
