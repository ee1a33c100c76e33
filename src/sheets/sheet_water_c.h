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
    {"caveMouth", 0, caveMouth, Kind::paint},
    {"caveInterior", 0, caveInterior, Kind::paint},
    {"jungleBackground", 0, jungleBackground, Kind::paint},
    {"mountainExtremity", 0, mountainExtremity, Kind::paint},
    {"waterfallBig", 0, waterfallBig[0], Kind::paint},
    {"waterfallBig", 1, waterfallBig[1], Kind::paint},
    {"waterfallBig", 2, waterfallBig[2], Kind::paint},
    {"waterfallThin", 0, waterfallThin[0], Kind::paint},
    {"waterfallThin", 1, waterfallThin[1], Kind::paint},
    {"waterfallThin", 2, waterfallThin[2], Kind::paint},
    {"waterfallShort", 0, waterfallShort[0], Kind::paint},
    {"waterfallShort", 1, waterfallShort[1], Kind::paint},
    {"waterfallShort", 2, waterfallShort[2], Kind::paint},
    {"waterCurtain", 0, waterCurtain[0], Kind::paint},
    {"waterCurtain", 1, waterCurtain[1], Kind::paint},
    {"waterCurtain", 2, waterCurtain[2], Kind::paint},
    {"rainbow", 0, rainbow, Kind::paint},
    {"jungleBird", 0, jungleBird[0], Kind::paint},
    {"jungleBird", 1, jungleBird[1], Kind::paint},
    {"jungleBird", 2, jungleBird[2], Kind::paint},
    {"jungleBird", 3, jungleBird[3], Kind::paint},
    {"foregroundPlant", 0, foregroundPlant[0], Kind::paint},
    {"foregroundPlant", 1, foregroundPlant[1], Kind::paint},
    {"foregroundPlant", 2, foregroundPlant[2], Kind::paint},
    {"foregroundPlant", 3, foregroundPlant[3], Kind::paint},
};

}
