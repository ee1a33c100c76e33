#pragma once

// The pieces of "ice_b2.png".

#include "Sheet.h"

namespace sheets::ice_b2 {

inline constexpr Rect underwaterFill = {1, 1, 480, 50};
inline constexpr Rect underwaterStrip1 = {0, 53, 512, 85};
inline constexpr Rect underwaterStrip2 = {0, 139, 512, 81};
inline constexpr Rect underwaterStrip3 = {0, 221, 512, 100};
inline constexpr Rect underwaterStrip4 = {0, 322, 512, 26};
inline constexpr Rect underwaterStrip5 = {0, 349, 512, 26};
inline constexpr Rect underwaterFront = {0, 376, 256, 100};
inline constexpr Rect underwaterSurface = {0, 477, 512, 33};
inline constexpr Rect underwaterRayFast = {418, 376, 60, 15};
inline constexpr Rect underwaterRaySlow = {418, 392, 45, 11};
inline constexpr Rect underwaterStoneA = {257, 376, 90, 95};
inline constexpr Rect underwaterStoneB = {348, 376, 69, 70};

inline constexpr Piece all[] = {
    {"underwaterFill", 0, underwaterFill, Kind::paint},       {"underwaterStrip1", 0, underwaterStrip1, Kind::paint},
    {"underwaterStrip2", 0, underwaterStrip2, Kind::paint},   {"underwaterStrip3", 0, underwaterStrip3, Kind::paint},
    {"underwaterStrip4", 0, underwaterStrip4, Kind::paint},   {"underwaterStrip5", 0, underwaterStrip5, Kind::paint},
    {"underwaterFront", 0, underwaterFront, Kind::paint},     {"underwaterSurface", 0, underwaterSurface, Kind::paint},
    {"underwaterRayFast", 0, underwaterRayFast, Kind::paint}, {"underwaterRaySlow", 0, underwaterRaySlow, Kind::paint},
    {"underwaterStoneA", 0, underwaterStoneA, Kind::paint},   {"underwaterStoneB", 0, underwaterStoneB, Kind::paint},
};

}
