#pragma once

// The pieces of "ice_b2.png".

#include "Sheet.h"

namespace sheets::ice_b2 {

inline constexpr Rect underwaterFill = {1, 1, 480, 50};
inline constexpr Rect underwaterStrip[] = {
    {0, 53, 512, 85}, {0, 139, 512, 81}, {0, 221, 512, 100}, {0, 322, 512, 26}, {0, 349, 512, 26}};
inline constexpr Rect underwaterFront = {0, 376, 256, 100};
inline constexpr Rect underwaterSurface = {0, 477, 512, 33};
inline constexpr Rect underwaterRayFast = {418, 376, 60, 15};
inline constexpr Rect underwaterRaySlow = {418, 392, 45, 11};
inline constexpr Rect underwaterStone[] = {{257, 376, 90, 95}, {348, 376, 69, 70}};

inline constexpr Piece all[] = {
    {"underwaterFill", underwaterFill},       {"underwaterStrip", underwaterStrip},
    {"underwaterFront", underwaterFront},     {"underwaterSurface", underwaterSurface},
    {"underwaterRayFast", underwaterRayFast}, {"underwaterRaySlow", underwaterRaySlow},
    {"underwaterStone", underwaterStone},
};

}
