#pragma once

// The rocks that float in the ring around the Fire world's planet. Each fills its piece ringRockSmall[] or
// ringRockBig[] of "fire_e.png" to this outline, and ship and shots stop there, however the rock is turned. And the
// guns of the boss behind the ring.

#include "Outline.h"

// clang-format off
namespace outlines::firering {

inline constexpr Vec2 boulder[] = {
    {-12, 28}, {9, 27}, {23, 20}, {28, 5}, {26, -14}, {14, -26}, {-6, -28}, {-22, -22}, {-28, -7}, {-25, 15},
};
inline constexpr Vec2 block[] = {
    {-19, 27}, {7, 28}, {21, 23}, {28, 10}, {27, -13}, {19, -25}, {-4, -28}, {-23, -24}, {-28, -11}, {-27, 14},
};
inline constexpr Vec2 innerSmall[] = {{-10, 14}, {14, 10}, {8, -14}, {-14, -8}};

inline constexpr Vec2 outer0[] = {
    {-56, 19}, {-45, 26}, {-26, 33}, {-22, 36}, {-12, 37}, {-3, 35}, {23, 35}, {46, 27}, {56, 14}, {57, -2},
    {35, -36}, {13, -37}, {3, -34}, {-16, -34}, {-30, -31}, {-39, -17}, {-48, -13}, {-56, -1},
};
inline constexpr Vec2 inner0[] = {{-43, 7}, {-20, 22}, {17, 22}, {43, 5}, {26, -23}, {-18, -23}};

inline constexpr Vec2 outer1[] = {
    {-56, 30}, {-51, 35}, {-43, 37}, {-21, 37}, {-12, 35}, {22, 35}, {34, 31}, {42, 24}, {57, 9}, {57, -23},
    {50, -35}, {24, -35}, {14, -30}, {1, -37}, {-35, -37}, {-42, -35}, {-43, -26}, {-57, -19},
};
inline constexpr Vec2 inner1[] = {{-39, 21}, {18, 21}, {43, 3}, {43, -16}, {12, -16}, {-20, -27}, {-39, -12}};

inline constexpr Vec2 outer2[] = {
    {-57, 13}, {-53, 21}, {-37, 30}, {0, 31}, {7, 36}, {14, 37}, {32, 36}, {45, 31}, {53, 15}, {57, 3}, {57, -11},
    {55, -19}, {47, -26}, {21, -37}, {-1, -37}, {-12, -35}, {-17, -26}, {-35, -25}, {-40, -19}, {-53, -12}, {-57, -2},
};
inline constexpr Vec2 inner2[] = {{-34, 18}, {30, 20}, {43, -9}, {14, -24}, {-34, -10}};

inline constexpr Shape smallRocks[] = {{boulder, innerSmall}, {block, innerSmall}};
inline constexpr Shape bigRocks[] = {{outer0, inner0}, {outer1, inner1}, {outer2, inner2}};

// Where the guns stand on half of the boss's shell, in px from the lower left corner of its picture, y up. The launchers
// lean away from the middle, in degrees.
inline constexpr Vec2 shellLaunchers[] = {{31.4505f, 51.5721f}, {118.326f, 51.7601f}}, shellNozzle{75, 67.5f};
inline constexpr float shellLauncherLean = 40;

}
// clang-format on
