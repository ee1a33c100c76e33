#pragma once

// The pieces of "fire_c1.png".

#include "Sheet.h"

namespace sheets::fire_c1 {

inline constexpr Rect lavaFarBand = {0, 6, 512, 85};
inline constexpr Rect lavaLine[] = {{1, 93, 510, 10},  {1, 103, 510, 10}, {1, 113, 510, 10}, {1, 123, 510, 10},
                                    {1, 133, 510, 10}, {1, 143, 510, 10}, {1, 153, 510, 10}, {1, 163, 510, 10},
                                    {1, 173, 510, 10}, {1, 183, 510, 10}, {1, 193, 510, 10}, {1, 203, 510, 10},
                                    {1, 213, 510, 10}, {1, 223, 510, 10}, {1, 233, 510, 10}, {1, 243, 510, 10}};
inline constexpr Rect lavaFarHaze = {0, 512, 512, 14};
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
    {"lavaFarBand", lavaFarBand},   {"lavaLine", lavaLine},
    {"lavaFarHaze", lavaFarHaze},   {"lavaBubble", lavaBubble},
    {"lavaRaft", lavaRaft},         {"lavaRaftHaze", lavaRaftHaze},
    {"lavaRaftVent", lavaRaftVent}, {"domeGlass", domeGlass},
    {"domeBody", domeBody},         {"domeShard", domeShard},
    {"lavaRock", lavaRock},         {"lavaRockTrail", lavaRockTrail},
    {"lavaRockRing", lavaRockRing}, {"lavaRockFragment", lavaRockFragment},
};

}
