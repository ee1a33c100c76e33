#pragma once

// The pieces of "planet_ab.png".

#include "Sheet.h"

namespace sheets::planet_ab {

inline constexpr Rect bigCloud1[] = {{0, 0, 150, 100}, {0, 101, 150, 100}};
inline constexpr Rect bigCloud2[] = {{151, 0, 150, 100}, {151, 101, 150, 100}};
inline constexpr Rect bigCloud3[] = {{302, 0, 150, 100}, {302, 101, 150, 100}};
inline constexpr Rect windCurtain = {0, 202, 24, 80};
inline constexpr Rect skyLightning[] = {{513, 0, 180, 280}, {513, 281, 180, 280}, {513, 562, 180, 280}};
inline constexpr Rect planetSky = {32, 202, 320, 80};
inline constexpr Rect floorPuff[] = {{353, 202, 99, 40}, {353, 242, 99, 40}};
inline constexpr Rect moon[] = {
    {453, 43, 58, 58}, {453, 102, 46, 46}, {0, 512, 70, 70}, {453, 149, 30, 30}, {453, 180, 24, 24}};
inline constexpr Rect cloudWallRow[] = {
    {0, 338, 512, 30}, {0, 369, 512, 40}, {0, 410, 512, 50}, {0, 461, 512, 50}, {0, 283, 452, 54}};
inline constexpr Rect farStorm[] = {{0, 583, 512, 170}, {0, 754, 512, 170}};
inline constexpr Rect windShreds[] = {{0, 925, 512, 24}, {0, 950, 512, 32}, {0, 983, 512, 56}};

inline constexpr Piece all[] = {
    {"bigCloud1", bigCloud1},       {"bigCloud2", bigCloud2}, {"bigCloud3", bigCloud3},   {"windCurtain", windCurtain},
    {"skyLightning", skyLightning}, {"planetSky", planetSky}, {"floorPuff", floorPuff},   {"moon", moon},
    {"cloudWallRow", cloudWallRow}, {"farStorm", farStorm},   {"windShreds", windShreds},
};

}
