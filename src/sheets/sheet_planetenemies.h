#pragma once

// The pieces of "planetenemies.png".

#include "Sheet.h"

namespace sheets::planetenemies {

inline constexpr Rect swarmParticle[] = {{0, 0, 30, 30}, {31, 0, 30, 30}, {62, 0, 30, 30}, {93, 0, 30, 30}};
inline constexpr Rect swarmCore[] = {{0, 31, 30, 30}, {31, 31, 30, 30}, {62, 31, 30, 30}, {93, 31, 30, 30}};
inline constexpr Rect swarmProjectile[] = {{124, 0, 30, 30}, {124, 31, 30, 30}};
inline constexpr Rect pairRock[] = {{155, 0, 30, 30}, {186, 0, 30, 30}, {155, 31, 30, 30}};
inline constexpr Rect pairRockFragment[] = {{186, 31, 15, 15}, {201, 31, 15, 15}, {186, 46, 15, 15}};
inline constexpr Rect columnFlash[] = {{0, 62, 30, 30},   {31, 62, 40, 40},  {72, 62, 40, 50},  {113, 62, 35, 40},
                                       {149, 62, 30, 40}, {180, 62, 25, 35}, {206, 61, 20, 25}, {206, 87, 10, 15}};
inline constexpr Rect columnBeam[] = {{0, 93, 20, 20},    {0, 114, 20, 40},   {0, 155, 20, 60},   {21, 103, 20, 80},
                                      {42, 103, 20, 100}, {63, 113, 20, 120}, {84, 113, 20, 140}, {105, 113, 20, 140}};
inline constexpr Rect emitterCharge[] = {{21, 184, 15, 30}, {21, 215, 15, 30}};
inline constexpr Rect emitterCase = {0, 216, 20, 40};
inline constexpr Rect geyserShot[] = {{47, 204, 15, 15}, {47, 220, 15, 15}};
inline constexpr Rect geyserVent[] = {{302, 0, 30, 30}, {302, 31, 30, 25}, {302, 57, 30, 35}};
inline constexpr Rect geyserJet[] = {{227, 0, 24, 100}, {252, 0, 24, 100}, {277, 0, 24, 100}};
inline constexpr Rect coldZone[] = {{126, 106, 150, 150}, {277, 106, 150, 150}};
inline constexpr Rect sparkNozzle = {302, 93, 16, 5};
inline constexpr Rect hunterSpark[] = {{333, 0, 40, 40}, {374, 0, 40, 40}, {415, 0, 40, 40}};
inline constexpr Rect floaterPod[] = {{333, 41, 42, 41}, {376, 41, 42, 41}, {419, 41, 42, 41}};
inline constexpr Rect floaterOpening[] = {{431, 181, 45, 40}, {429, 222, 50, 34}, {476, 0, 36, 42}, {477, 43, 35, 46}};
inline constexpr Rect floaterOpen[] = {{481, 104, 31, 50}, {481, 155, 31, 50}, {481, 206, 31, 50}};
inline constexpr Rect splitArrow[] = {{333, 83, 31, 21}, {365, 83, 31, 21}, {397, 83, 31, 21}};
inline constexpr Rect splitArrowEmpty = {429, 83, 31, 21};
inline constexpr Rect splitArrowDart[] = {{429, 105, 30, 20}, {429, 126, 30, 20}, {429, 147, 30, 20}};

inline constexpr Piece all[] = {
    {"swarmParticle", swarmParticle},
    {"swarmCore", swarmCore},
    {"swarmProjectile", swarmProjectile},
    {"pairRock", pairRock},
    {"pairRockFragment", pairRockFragment},
    {"columnFlash", columnFlash},
    {"columnBeam", columnBeam},
    {"emitterCharge", emitterCharge},
    {"emitterCase", emitterCase},
    {"geyserShot", geyserShot},
    {"geyserVent", geyserVent},
    {"geyserJet", geyserJet},
    {"coldZone", coldZone},
    {"sparkNozzle", sparkNozzle},
    {"hunterSpark", hunterSpark},
    {"floaterPod", floaterPod},
    {"floaterOpening", floaterOpening},
    {"floaterOpen", floaterOpen},
    {"splitArrow", splitArrow},
    {"splitArrowEmpty", splitArrowEmpty},
    {"splitArrowDart", splitArrowDart},
};

}
