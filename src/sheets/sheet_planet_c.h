#pragma once

// The pieces of "planet_c.png".

#include "Sheet.h"

namespace sheets::planet_c {

inline constexpr Rect stormStripeBack0[] = {{0, 0, 255, 20}, {257, 0, 255, 20}};
inline constexpr Rect stormStripeBack1[] = {{0, 21, 255, 30}, {257, 21, 255, 30}};
inline constexpr Rect stormStripeBack2[] = {{0, 52, 255, 50}, {257, 52, 255, 50}};
inline constexpr Rect stormStripeFront0[] = {{0, 103, 255, 50}, {257, 103, 255, 50}};
inline constexpr Rect stormStripeFront1[] = {{0, 154, 255, 79}, {257, 154, 255, 79}};
inline constexpr Rect seaLine[] = {{0, 234, 512, 4}, {0, 238, 512, 4}, {0, 242, 512, 4}, {0, 246, 512, 4},
                                   {0, 250, 512, 4}, {0, 254, 512, 4}, {0, 258, 512, 4}, {0, 262, 512, 4},
                                   {0, 266, 512, 4}, {0, 270, 512, 4}, {0, 274, 512, 4}, {0, 278, 512, 4},
                                   {0, 282, 512, 4}, {0, 286, 512, 4}, {0, 290, 512, 4}, {0, 294, 512, 4},
                                   {0, 298, 512, 4}, {0, 302, 512, 4}, {0, 306, 512, 4}, {0, 310, 512, 4}};
inline constexpr Rect frontWave = {0, 315, 359, 39};
inline constexpr Rect redSky = {0, 355, 320, 80};
inline constexpr Rect stormLightning[] = {{360, 315, 50, 197}, {411, 315, 50, 197}, {462, 315, 50, 197}};
inline constexpr Rect seaSurface = {0, 436, 359, 76};

inline constexpr Piece all[] = {
    {"stormStripeBack0", stormStripeBack0},
    {"stormStripeBack1", stormStripeBack1},
    {"stormStripeBack2", stormStripeBack2},
    {"stormStripeFront0", stormStripeFront0},
    {"stormStripeFront1", stormStripeFront1},
    {"seaLine", seaLine},
    {"frontWave", frontWave},
    {"redSky", redSky},
    {"stormLightning", stormLightning},
    {"seaSurface", seaSurface},
};

}
