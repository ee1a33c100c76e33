#pragma once

// The pieces of "fire_c1.png".

#include "Sheet.h"

namespace sheets::fire_c1 {

inline constexpr Rect lavaFarBand = {0, 6, 512, 85};
inline constexpr Rect lavaLine[] = {{1, 93, 510, 10},  {1, 103, 510, 10}, {1, 113, 510, 10}, {1, 123, 510, 10},
                                    {1, 133, 510, 10}, {1, 143, 510, 10}, {1, 153, 510, 10}, {1, 163, 510, 10},
                                    {1, 173, 510, 10}, {1, 183, 510, 10}, {1, 193, 510, 10}, {1, 203, 510, 10},
                                    {1, 213, 510, 10}, {1, 223, 510, 10}, {1, 233, 510, 10}, {1, 243, 510, 10}};
inline constexpr Rect lavaBubble[] = {{2, 399, 24, 14}, {2, 416, 24, 14}, {2, 433, 24, 14},
                                      {2, 450, 24, 14}, {2, 467, 24, 14}, {2, 484, 24, 14}};
inline constexpr Rect lavaRaft = {359, 460, 152, 24};
inline constexpr Rect lavaRaftHaze = {359, 426, 152, 33};
inline constexpr Rect lavaRaftVent = {359, 399, 55, 26};
inline constexpr Rect domeGlass[] = {{2, 256, 78, 140}, {83, 256, 78, 140}, {164, 256, 78, 140}};
inline constexpr Rect domeBody = {245, 256, 240, 140};
inline constexpr Rect domeShard[] = {{214, 399, 47, 36}, {262, 399, 47, 36}, {310, 399, 47, 36},
                                     {214, 436, 47, 36}, {262, 436, 47, 36}, {310, 436, 47, 36},
                                     {214, 473, 47, 36}, {262, 473, 47, 36}, {310, 473, 47, 36}};
inline constexpr Rect lavaRock[] = {{29, 399, 47, 47}, {77, 399, 47, 47}, {125, 399, 47, 47}};
inline constexpr Rect lavaRockTrail[] = {{173, 399, 40, 26}, {173, 426, 40, 26}, {173, 453, 40, 26}};
inline constexpr Rect lavaRockRing[] = {{60, 447, 50, 50}, {111, 447, 50, 50}};
inline constexpr Rect lavaRockFragment[] = {{29, 447, 30, 30}, {29, 479, 30, 30}};

inline constexpr Piece all[] = {
    {"lavaFarBand", 0, lavaFarBand, Kind::paint},
    {"lavaLine", 0, lavaLine[0], Kind::paint},
    {"lavaLine", 1, lavaLine[1], Kind::paint},
    {"lavaLine", 2, lavaLine[2], Kind::paint},
    {"lavaLine", 3, lavaLine[3], Kind::paint},
    {"lavaLine", 4, lavaLine[4], Kind::paint},
    {"lavaLine", 5, lavaLine[5], Kind::paint},
    {"lavaLine", 6, lavaLine[6], Kind::paint},
    {"lavaLine", 7, lavaLine[7], Kind::paint},
    {"lavaLine", 8, lavaLine[8], Kind::paint},
    {"lavaLine", 9, lavaLine[9], Kind::paint},
    {"lavaLine", 10, lavaLine[10], Kind::paint},
    {"lavaLine", 11, lavaLine[11], Kind::paint},
    {"lavaLine", 12, lavaLine[12], Kind::paint},
    {"lavaLine", 13, lavaLine[13], Kind::paint},
    {"lavaLine", 14, lavaLine[14], Kind::paint},
    {"lavaLine", 15, lavaLine[15], Kind::paint},
    {"lavaBubble", 0, lavaBubble[0], Kind::paint},
    {"lavaBubble", 1, lavaBubble[1], Kind::paint},
    {"lavaBubble", 2, lavaBubble[2], Kind::paint},
    {"lavaBubble", 3, lavaBubble[3], Kind::paint},
    {"lavaBubble", 4, lavaBubble[4], Kind::paint},
    {"lavaBubble", 5, lavaBubble[5], Kind::paint},
    {"lavaRaft", 0, lavaRaft, Kind::paint},
    {"lavaRaftHaze", 0, lavaRaftHaze, Kind::paint},
    {"lavaRaftVent", 0, lavaRaftVent, Kind::paint},
    {"domeGlass", 0, domeGlass[0], Kind::paint},
    {"domeGlass", 1, domeGlass[1], Kind::paint},
    {"domeGlass", 2, domeGlass[2], Kind::paint},
    {"domeBody", 0, domeBody, Kind::paint},
    {"domeShard", 0, domeShard[0], Kind::paint},
    {"domeShard", 1, domeShard[1], Kind::paint},
    {"domeShard", 2, domeShard[2], Kind::paint},
    {"domeShard", 3, domeShard[3], Kind::paint},
    {"domeShard", 4, domeShard[4], Kind::paint},
    {"domeShard", 5, domeShard[5], Kind::paint},
    {"domeShard", 6, domeShard[6], Kind::paint},
    {"domeShard", 7, domeShard[7], Kind::paint},
    {"domeShard", 8, domeShard[8], Kind::paint},
    {"lavaRock", 0, lavaRock[0], Kind::paint},
    {"lavaRock", 1, lavaRock[1], Kind::paint},
    {"lavaRock", 2, lavaRock[2], Kind::paint},
    {"lavaRockTrail", 0, lavaRockTrail[0], Kind::paint},
    {"lavaRockTrail", 1, lavaRockTrail[1], Kind::paint},
    {"lavaRockTrail", 2, lavaRockTrail[2], Kind::paint},
    {"lavaRockRing", 0, lavaRockRing[0], Kind::paint},
    {"lavaRockRing", 1, lavaRockRing[1], Kind::paint},
    {"lavaRockFragment", 0, lavaRockFragment[0], Kind::paint},
    {"lavaRockFragment", 1, lavaRockFragment[1], Kind::paint},
};

}
