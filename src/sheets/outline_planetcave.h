#pragma once

// The rock of the cave that winds through the Planet's sea of metal, 225 columns wide and 142 rows deep. Tiles are
// 32 x 32. The ship slides along its level lines; all others kill.

#include "Outline.h"

// clang-format off
namespace outlines::planetcave {

// What is seen: the edge of the rock, a little outside of the lines that stop the ship.
inline constexpr Corner drawnCeiling[] = {
    {1, 0}, {4, 1}, {9, 1}, {13, 2}, {18, 2}, {22, 3}, {29, 3}, {40, 10}, {40, 23}, {41, 24}, {54, 24}, {56, 25},
    {57, 26}, {57, 36}, {56, 38}, {53, 39}, {45, 41}, {44, 42}, {49, 47}, {70, 47}, {82, 59}, {82, 66}, {83, 67},
    {85, 67}, {94, 76}, {116, 76}, {118, 77}, {119, 79}, {119, 80}, {135, 96}, {144, 96}, {156, 108}, {159, 108},
    {165, 102}, {165, 97}, {169, 93}, {171, 93}, {175, 97}, {175, 106}, {178, 109}, {191, 109}, {203, 112}, {217, 112},
    {219, 113}, {220, 114}, {220, 123}, {219, 125}, {217, 126}, {216, 126}, {208, 128}, {207, 129}, {212, 134},
    {222, 134},
};

inline constexpr Corner drawnFloor[] = {
    {0, 9}, {4, 8}, {5, 7}, {8, 7}, {12, 8}, {17, 8}, {21, 9}, {28, 9}, {34, 13}, {34, 26}, {35, 28}, {37, 29},
    {50, 29}, {51, 30}, {51, 33}, {50, 34}, {42, 36}, {41, 36}, {39, 37}, {38, 39}, {38, 44}, {45, 51}, {57, 51},
    {58, 52}, {67, 52}, {78, 63}, {78, 68}, {81, 71}, {81, 72}, {89, 80}, {112, 80}, {132, 100}, {141, 100},
    {153, 112}, {162, 112}, {169, 105}, {169, 98}, {170, 97}, {171, 98}, {171, 109}, {175, 113}, {192, 113},
    {204, 116}, {213, 116}, {214, 117}, {214, 121}, {213, 122}, {205, 124}, {204, 124}, {202, 125}, {201, 127},
    {201, 131}, {208, 138}, {222, 138},
};

// What stops the ship. The rock behind most lines is deep enough for four copies of them; where the cave comes back on
// the other side there is less room.
inline constexpr Corner ceiling[] = {
    {1, 0}, {3.9f, 0.7f, aboveRight}, {4, 0.8f}, {9, 0.8f, above}, {12.9f, 1.7f, aboveRight}, {13, 1.8f},
    {18, 1.8f, above}, {21.9f, 2.7f, aboveRight}, {22, 2.8f}, {29, 2.8f, above}, {40.3f, 10.3f, aboveRight},
    {40.3f, 23, right}, {40.9f, 23.7f, aboveRight}, {41, 23.8f}, {54, 23.8f, above}, {56, 25, aboveRight},
    {56.8f, 26, aboveRight}, {57.1f, 27, right}, {57.3f, 28, right}, {57.3f, 35, right}, {57.1f, 36, right},
    {56, 38, belowRight}, {53, 39.3f, belowRight}, {49, 46.8f}, {70, 46.8f, above}, {82.3f, 59, aboveRight},
    {82.3f, 66, right}, {82.9f, 66.7f, aboveRight}, {83, 66.8f}, {85, 66.8f, above}, {93.9f, 75.7f, aboveRight},
    {94, 75.8f}, {116, 75.8f, above}, {118, 77, aboveRight}, {119, 78.7f, aboveRight}, {119.3f, 80, right},
    {134.9f, 95.7f, aboveRight}, {135, 95.8f}, {144, 95.8f, above}, {155.9f, 107.7f, aboveRight}, {156, 107.8f},
    {159, 107.8f, above}, {159.1f, 107.7f}, {164.8f, 102, aboveLeft}, {164.8f, 97, left}, {168.9f, 92.7f, aboveLeft},
    {169, 92.8f}, {171, 92.8f, above}, {171.1f, 92.7f}, {175.3f, 97, aboveRight}, {175.3f, 106, right},
    {177.9f, 108.7f, aboveRight}, {178, 108.8f}, {191, 108.8f, above}, {202.9f, 111.7f, above}, {203, 111.8f},
    {217, 111.8f, above}, {218.8f, 113, aboveRight}, {219.8f, 114, aboveRight}, {220.3f, 115, aboveRight},
    {220.2f, 123, right}, {218.8f, 125, belowRight}, {217.3f, 126, belowRight}, {216, 126.3f, belowRight},
    {212, 133.8f}, {222, 133.8f, above},
};

inline constexpr Corner ceilingForTwo[] = {
    {53, 39.3f}, {45, 41.3f, below}, {44.3f, 42}, {48.9f, 46.7f, aboveRight}, {216, 126.3f}, {208, 128.3f, below},
    {207.3f, 129}, {211.9f, 133.7f, aboveRight},
};

inline constexpr Corner ceilingForOne[] = {
    {45, 41.3f}, {44.3f, 42, belowRight}, {208, 128.3f}, {207.3f, 129, belowRight},
};

inline constexpr Corner floor[] = {
    {0, 9.3f}, {4, 8.3f, belowRight}, {4.9f, 7.4f, belowRight}, {5, 7.3f}, {8, 7.3f, below}, {8, 7.4f},
    {12, 8.3f, belowRight}, {17, 8.3f, below}, {17, 8.4f}, {21, 9.3f, belowLeft}, {28, 9.3f, below}, {28, 9.4f},
    {33.7f, 13, belowLeft}, {33.7f, 26, left}, {35, 28, belowLeft}, {36.7f, 29, belowLeft}, {38, 29.3f, belowLeft},
    {50, 29.3f, below}, {50.1f, 29.4f}, {50.7f, 30, belowLeft}, {50.7f, 33, left}, {50, 33.7f, aboveLeft},
    {42, 35.7f, above}, {41, 36, aboveLeft}, {39, 37, aboveLeft}, {37.8f, 39, aboveLeft}, {37.7f, 40, left},
    {37.7f, 44, left}, {45, 51.3f, belowLeft}, {57, 51.3f, below}, {57.1f, 51.4f}, {58, 52.3f, belowLeft},
    {67, 52.3f, below}, {67.1f, 52.4f}, {77.7f, 63, belowLeft}, {77.7f, 68, left}, {80.7f, 71, belowLeft},
    {80.7f, 72, left}, {89, 80.3f, belowLeft}, {112, 80.3f, below}, {112.1f, 80.4f}, {132, 100.3f, belowLeft},
    {141, 100.3f, below}, {141.1f, 100.4f}, {153, 112.3f, belowLeft}, {162, 112.3f, below}, {170.7f, 109},
    {175, 113.3f, belowLeft}, {192, 113.3f, below}, {192.1f, 113.4f}, {204, 116.3f, below}, {213.1f, 116.3f, below},
    {213.8f, 116.9f}, {213.7f, 117, belowLeft}, {213.7f, 121, left}, {213, 121.7f, aboveLeft}, {205, 123.7f, above},
    {204, 123.8f, aboveLeft}, {202, 125, aboveLeft}, {200.7f, 127, aboveLeft}, {200.7f, 131, left},
    {208, 138.3f, belowLeft}, {222, 138.3f, below},
};

inline constexpr Corner floorForThree[] = {
    {162, 112.3f}, {169.3f, 105, belowRight},
};

inline constexpr Corner floorForOne[] = {
    {169.3f, 105}, {169.3f, 98, right}, {170, 97.3f, belowRight}, {170.7f, 98, belowLeft}, {170.7f, 109, left},
};

// Side by side; each begins at the top.
inline constexpr Map maps[] = {
    {"planetcave_a.tmx", 0, 0, 15, 11},
    {"planetcave_b.tmx", 15, 0, 15, 24},
    {"planetcave_c.tmx", 30, 0, 15, 55},
    {"planetcave_d.tmx", 45, 0, 15, 55},
    {"planetcave_e.tmx", 60, 0, 15, 73},
    {"planetcave_f.tmx", 75, 0, 15, 85},
    {"planetcave_g.tmx", 90, 0, 15, 85},
    {"planetcave_h.tmx", 105, 0, 15, 98},
    {"planetcave_i.tmx", 120, 0, 15, 104},
    {"planetcave_j.tmx", 135, 0, 15, 116},
    {"planetcave_k.tmx", 150, 0, 15, 116},
    {"planetcave_l.tmx", 165, 0, 15, 118},
    {"planetcave_m.tmx", 180, 0, 15, 119},
    {"planetcave_n.tmx", 195, 0, 15, 142},
    {"planetcave_o.tmx", 210, 0, 15, 142},
};

}
// clang-format on
