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
    {"swarmParticle", 0, swarmParticle[0], Kind::paint},
    {"swarmParticle", 1, swarmParticle[1], Kind::paint},
    {"swarmParticle", 2, swarmParticle[2], Kind::paint},
    {"swarmParticle", 3, swarmParticle[3], Kind::paint},
    {"swarmCore", 0, swarmCore[0], Kind::paint},
    {"swarmCore", 1, swarmCore[1], Kind::paint},
    {"swarmCore", 2, swarmCore[2], Kind::paint},
    {"swarmCore", 3, swarmCore[3], Kind::paint},
    {"swarmProjectile", 0, swarmProjectile[0], Kind::paint},
    {"swarmProjectile", 1, swarmProjectile[1], Kind::paint},
    {"pairRock", 0, pairRock[0], Kind::paint},
    {"pairRock", 1, pairRock[1], Kind::paint},
    {"pairRock", 2, pairRock[2], Kind::paint},
    {"pairRockFragment", 0, pairRockFragment[0], Kind::paint},
    {"pairRockFragment", 1, pairRockFragment[1], Kind::paint},
    {"pairRockFragment", 2, pairRockFragment[2], Kind::paint},
    {"columnFlash", 0, columnFlash[0], Kind::paint},
    {"columnFlash", 1, columnFlash[1], Kind::paint},
    {"columnFlash", 2, columnFlash[2], Kind::paint},
    {"columnFlash", 3, columnFlash[3], Kind::paint},
    {"columnFlash", 4, columnFlash[4], Kind::paint},
    {"columnFlash", 5, columnFlash[5], Kind::paint},
    {"columnFlash", 6, columnFlash[6], Kind::paint},
    {"columnFlash", 7, columnFlash[7], Kind::paint},
    {"columnBeam", 0, columnBeam[0], Kind::paint},
    {"columnBeam", 1, columnBeam[1], Kind::paint},
    {"columnBeam", 2, columnBeam[2], Kind::paint},
    {"columnBeam", 3, columnBeam[3], Kind::paint},
    {"columnBeam", 4, columnBeam[4], Kind::paint},
    {"columnBeam", 5, columnBeam[5], Kind::paint},
    {"columnBeam", 6, columnBeam[6], Kind::paint},
    {"columnBeam", 7, columnBeam[7], Kind::paint},
    {"emitterCharge", 0, emitterCharge[0], Kind::paint},
    {"emitterCharge", 1, emitterCharge[1], Kind::paint},
    {"emitterCase", 0, emitterCase, Kind::paint},
    {"geyserShot", 0, geyserShot[0], Kind::paint},
    {"geyserShot", 1, geyserShot[1], Kind::paint},
    {"geyserVent", 0, geyserVent[0], Kind::paint},
    {"geyserVent", 1, geyserVent[1], Kind::paint},
    {"geyserVent", 2, geyserVent[2], Kind::paint},
    {"geyserJet", 0, geyserJet[0], Kind::paint},
    {"geyserJet", 1, geyserJet[1], Kind::paint},
    {"geyserJet", 2, geyserJet[2], Kind::paint},
    {"coldZone", 0, coldZone[0], Kind::paint},
    {"coldZone", 1, coldZone[1], Kind::paint},
    {"sparkNozzle", 0, sparkNozzle, Kind::paint},
    {"hunterSpark", 0, hunterSpark[0], Kind::paint},
    {"hunterSpark", 1, hunterSpark[1], Kind::paint},
    {"hunterSpark", 2, hunterSpark[2], Kind::paint},
    {"floaterPod", 0, floaterPod[0], Kind::paint},
    {"floaterPod", 1, floaterPod[1], Kind::paint},
    {"floaterPod", 2, floaterPod[2], Kind::paint},
    {"floaterOpening", 0, floaterOpening[0], Kind::paint},
    {"floaterOpening", 1, floaterOpening[1], Kind::paint},
    {"floaterOpening", 2, floaterOpening[2], Kind::paint},
    {"floaterOpening", 3, floaterOpening[3], Kind::paint},
    {"floaterOpen", 0, floaterOpen[0], Kind::paint},
    {"floaterOpen", 1, floaterOpen[1], Kind::paint},
    {"floaterOpen", 2, floaterOpen[2], Kind::paint},
    {"splitArrow", 0, splitArrow[0], Kind::paint},
    {"splitArrow", 1, splitArrow[1], Kind::paint},
    {"splitArrow", 2, splitArrow[2], Kind::paint},
    {"splitArrowEmpty", 0, splitArrowEmpty, Kind::paint},
    {"splitArrowDart", 0, splitArrowDart[0], Kind::paint},
    {"splitArrowDart", 1, splitArrowDart[1], Kind::paint},
    {"splitArrowDart", 2, splitArrowDart[2], Kind::paint},
};

}
