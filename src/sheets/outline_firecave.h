#pragma once

// The rock of the Fire world's caves: a long one that forks into a way out and a lava tunnel, 500 columns wide and 48
// rows deep; and the short straight one for beginners, a map of its own. Tiles are 32 x 32.

#include "Outline.h"

// clang-format off
namespace outlines::firecave {

// From the mouth to the vertical face at column 182, where the way out into the open begins.
inline constexpr Corner mainCeiling[] = {
    {0, 0.3f}, {3, 2, aboveRight}, {26, 2, above}, {33, 0, aboveLeft}, {35, 0}, {46, 8, aboveRight}, {49, 8, above},
    {56, 10, aboveRight}, {63, 15, aboveRight}, {68, 16, aboveRight}, {73, 15, aboveLeft}, {104, 15, above},
    {109, 16, aboveRight}, {134, 16, above}, {139, 15, aboveLeft}, {145, 11, aboveLeft}, {161, 11, above},
    {166, 10, aboveLeft}, {177, 10, above}, {182, 9, aboveLeft}, {182, 0, left},
};

// From the mouth down to the mouth of the lava tunnel.
inline constexpr Corner mainFloor[] = {
    {0, 47}, {0, 8.3f, right}, {2.8f, 7, belowRight}, {3, 7}, {20.3f, 7, below}, {35, 10.3f, belowLeft},
    {41, 13.3f, belowLeft}, {44, 16.3f, belowLeft}, {48, 18, belowLeft}, {56, 18.3f, below}, {61, 19.3f, belowLeft},
    {63, 20, belowLeft}, {68, 20.3f, below}, {73, 21.2f, belowLeft}, {75, 22.2f, belowLeft}, {99, 22.2f, below},
    {105, 25.2f, belowLeft}, {114, 25.2f, below}, {119, 26.2f, belowLeft}, {123, 28.2f, belowLeft},
    {125, 30.2f, belowLeft}, {130, 31.2f, belowLeft}, {147, 31.2f, below}, {151, 33.2f, belowLeft},
    {153, 35.2f, belowLeft}, {155, 36.2f, belowLeft}, {159, 39.2f, belowLeft}, {163, 42.2f, belowLeft},
    {167, 45.2f, belowLeft}, {183, 45.2f, below}, {183, 48, left},
};

// The rock between the two ways: its top, right face and underside.
inline constexpr Corner island[] = {
    {143, 23.2f}, {148, 22.2f, belowRight}, {150, 21.2f, belowRight}, {152, 19.2f, belowRight},
    {154, 18.2f, belowRight}, {159, 17.2f, belowRight}, {161, 17.2f, below}, {163, 16.2f, belowRight},
    {180, 16.2f, below}, {182, 17.2f, belowLeft}, {182, 39.8f, left}, {175, 39.8f, above}, {170, 38.8f, aboveRight},
    {169, 37.8f, aboveRight}, {167, 36.8f, aboveRight}, {164, 33.8f, aboveRight}, {162, 32.8f, aboveRight},
    {160, 30.8f, aboveRight}, {148, 24.8f, aboveRight}, {143, 23.8f, aboveRight}, {143, 23.2f, right},
};

// The ship slides along the level lines of the tunnel; its slopes kill.
inline constexpr Corner tunnelCeiling[] = {
    {182, 40}, {215, 40, above}, {216, 40.5f, aboveRight}, {245, 40.5f, above}, {246, 41, aboveRight},
    {287, 41, above}, {289, 40, aboveLeft}, {426, 40, above},
};

inline constexpr Corner tunnelFloor[] = {
    {183, 45}, {215, 45, below}, {216, 44.5f, belowRight}, {245, 44.5f, below}, {246, 44, belowRight},
    {287, 44, below}, {289, 45, belowLeft}, {426, 45, below},
};

// The shaft that climbs from the tunnel into the open.
inline constexpr Corner shaftUpperWall[] = {
    {426, 0}, {426, 39.8f, right}, {429, 39.8f, above}, {432.6f, 38, aboveLeft}, {435, 36.8f, aboveLeft},
    {436, 36.8f, above}, {438, 35.8f, aboveLeft}, {441, 35.8f, above}, {442, 34.8f, aboveLeft},
    {446, 32.8f, aboveLeft}, {447, 32.8f, above}, {447.8f, 32, aboveLeft}, {447.8f, 31, left},
    {448.8f, 30, aboveLeft}, {448.8f, 28, left}, {449.8f, 27, aboveLeft}, {449.8f, 21, left}, {450.8f, 20, aboveLeft},
    {450.8f, 18, left}, {451.8f, 17, aboveLeft}, {451.8f, 16.5f, left}, {452.8f, 15.8f, above}, {458, 14.8f, above},
    {459, 13.8f, aboveLeft}, {461, 13.8f, above}, {462, 12.8f, aboveLeft}, {465, 12.8f, above},
    {465.8f, 12, aboveLeft}, {465.8f, 11, left}, {466.8f, 10, aboveLeft}, {466.8f, 7, left}, {471.8f, 4, aboveLeft},
    {473, 2.8f, aboveLeft}, {477, 2.8f, above}, {479, 1.8f, aboveLeft}, {499, 1.8f, above}, {500, 0, aboveLeft},
};

inline constexpr Corner shaftLowerWall[] = {
    {426, 48}, {426, 45.2f, right}, {434, 45.2f, below}, {435, 44.2f, belowRight}, {439, 44.2f, below},
    {443, 42.2f, belowRight}, {444, 42.2f, below}, {445, 41.2f, belowRight}, {446, 41.2f, below},
    {448, 40.2f, belowRight}, {449, 40.2f, below}, {450, 39.2f, belowRight}, {451, 39.2f, below},
    {453.2f, 37, belowRight}, {453.2f, 36, right}, {455.2f, 35, belowRight}, {456.2f, 34, belowRight},
    {456.2f, 33, right}, {457.2f, 32, belowRight}, {457.2f, 28, right}, {456.2f, 27, aboveRight}, {456.2f, 23, right},
    {457.2f, 22, belowRight}, {457.2f, 21, right}, {458, 20.2f, belowRight}, {460, 20.2f, below},
    {461, 19.2f, belowRight}, {463, 19.2f, below}, {464, 18.2f, belowRight}, {465, 18.2f, below},
    {466, 17.2f, belowRight}, {468, 17.2f, below}, {469, 16.2f, belowRight}, {470, 16.2f, below},
    {472.2f, 15, belowRight}, {473.2f, 14, belowRight}, {473.2f, 13, right}, {474.2f, 12, belowRight},
    {474.2f, 10, right}, {476.2f, 8, belowRight}, {478, 7.2f, belowRight}, {484, 7.2f, below},
    {489, 6.2f, belowRight}, {499, 6.2f, below}, {500, 47, left},
};

// The maps that the cave is cut into, from left to right. Those of the tunnel are drawn in front of the ship.
inline constexpr Map maps[] = {
    {"firecave_a.tmx", 0, 0, 20, 13},
    {"firecave_b.tmx", 20, 0, 20, 19},
    {"firecave_c.tmx", 40, 0, 20, 23},
    {"firecave_d.tmx", 60, 0, 20, 24},
    {"firecave_e.tmx", 80, 0, 20, 27},
    {"firecave_f.tmx", 100, 0, 20, 30},
    {"firecave_g.tmx", 120, 0, 20, 35},
    {"firecave_h.tmx", 140, 0, 20, 47},
    {"firecave_i.tmx", 160, 0, 25, 49},
    {"firecave_j.tmx", 182, 39, 82, 9, true},
    {"firecave_k.tmx", 264, 39, 82, 9, true},
    {"firecave_l.tmx", 346, 39, 83, 9, true},
    {"firecave_m.tmx", 426, 0, 20, 49},
    {"firecave_n.tmx", 446, 0, 18, 45},
    {"firecave_o.tmx", 464, 0, 18, 27},
    {"firecave_p.tmx", 482, 0, 18, 15},
};
// The slope that ends the tunnel's flood, once more without the wall behind it.
inline constexpr Map floodShore{"firecave_shore.tmx", 434, 41, 12, 8};

}

namespace outlines::firecave_beginner {

inline constexpr Corner ceiling[] = {{0, 0.2f}, {3, 0.8f, aboveRight}, {97, 0.8f, above}, {100, 0.2f, aboveLeft}};
inline constexpr Corner floor[] = {{0, 8.8f}, {3, 8.2f, belowRight}, {97, 8.2f, below}, {100, 8.8f, belowLeft}};

}
// clang-format on

