#pragma once

// The pieces of "water_c.png".

#include "Sheet.h"

namespace sheets::water_c {

inline constexpr Rect caveMouth = {0, 0, 255, 280};
inline constexpr Rect caveInterior = {257, 0, 255, 280};
inline constexpr Rect jungleBackground = {0, 281, 512, 320};
inline constexpr Rect mountainExtremity = {242, 724, 127, 300};
inline constexpr Rect waterfallBig[] = {{1, 718, 50, 305}, {52, 718, 50, 305}, {103, 718, 50, 305}};
inline constexpr Rect waterfallThin[] = {{154, 722, 15, 301}, {170, 722, 15, 301}, {186, 722, 15, 301}};
inline constexpr Rect waterfallShort[] = {{202, 875, 12, 148}, {215, 875, 12, 148}, {228, 875, 12, 148}};
inline constexpr Rect waterCurtain[] = {{0, 602, 320, 37}, {0, 640, 320, 37}, {0, 678, 320, 37}};
inline constexpr Rect rainbow = {370, 744, 142, 280};
inline constexpr Rect jungleBird[] = {{203, 721, 19, 19}, {222, 721, 19, 19}, {203, 740, 19, 19}, {222, 740, 19, 19}};
inline constexpr Rect foregroundPlant[] = {
    {203, 760, 38, 113}, {321, 602, 50, 113}, {372, 602, 60, 113}, {433, 602, 79, 113}};

inline constexpr Piece all[] = {
    {"caveMouth", caveMouth},
    {"caveInterior", caveInterior},
    {"jungleBackground", jungleBackground},
    {"mountainExtremity", mountainExtremity},
    {"waterfallBig", waterfallBig},
    {"waterfallThin", waterfallThin},
    {"waterfallShort", waterfallShort},
    {"waterCurtain", waterCurtain},
    {"rainbow", rainbow},
    {"jungleBird", jungleBird},
    {"foregroundPlant", foregroundPlant},
};

}
