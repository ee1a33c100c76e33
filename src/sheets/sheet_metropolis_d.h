#pragma once

// The pieces of "metropolis_d.png".

#include "Sheet.h"

namespace sheets::metropolis_d {

inline constexpr Rect citylightsSky = {0, 493, 6, 9};
inline constexpr Rect citylightsSkyOverlay = {0, 0, 480, 90};
inline constexpr Rect citylightsPlanetIce[] = {{481, 0, 25, 25}, {481, 25, 25, 25}};
inline constexpr Rect citylightsPlanetWasteland[] = {{769, 664, 25, 25}, {795, 664, 25, 25}};
inline constexpr Rect meteor = {508, 87, 3, 3};
inline constexpr Rect skySign[] = {{210, 493, 100, 18}, {311, 493, 100, 18}, {412, 493, 100, 18}};
inline constexpr Rect waterBackdrop = {0, 503, 6, 5};
inline constexpr Rect skyline1[] = {{0, 91, 512, 15}, {0, 107, 512, 15}, {0, 123, 512, 15}};
inline constexpr Rect headlight = {0, 139, 140, 24};
inline constexpr Rect skyline2[] = {{0, 828, 716, 40}, {0, 869, 716, 40}, {0, 910, 716, 40}};
inline constexpr Rect skyline3[] = {{513, 0, 511, 54}, {513, 55, 511, 54}, {513, 110, 511, 54}};
inline constexpr Rect skyline4[] = {{513, 165, 511, 77}, {513, 243, 511, 77}, {513, 321, 511, 77}};
inline constexpr Rect skyline5[] = {{513, 399, 511, 77}, {513, 477, 511, 77}, {513, 555, 511, 77}};
inline constexpr Rect skyline6[] = {{0, 664, 768, 81}, {0, 746, 768, 81}};
inline constexpr Rect skyReflection = {0, 512, 480, 75};
inline constexpr Rect ripples = {0, 588, 512, 75};

inline constexpr Piece all[] = {
    {"citylightsSky", citylightsSky},
    {"citylightsSkyOverlay", citylightsSkyOverlay},
    {"citylightsPlanetIce", citylightsPlanetIce},
    {"citylightsPlanetWasteland", citylightsPlanetWasteland},
    {"meteor", meteor},
    {"skySign", skySign},
    {"waterBackdrop", waterBackdrop},
    {"skyline1", skyline1},
    {"headlight", headlight},
    {"skyline2", skyline2},
    {"skyline3", skyline3},
    {"skyline4", skyline4},
    {"skyline5", skyline5},
    {"skyline6", skyline6},
    {"skyReflection", skyReflection},
    {"ripples", ripples},
};

}
