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
    {"stormStripeBack0", 0, stormStripeBack0[0], Kind::paint},
    {"stormStripeBack0", 1, stormStripeBack0[1], Kind::paint},
    {"stormStripeBack1", 0, stormStripeBack1[0], Kind::paint},
    {"stormStripeBack1", 1, stormStripeBack1[1], Kind::paint},
    {"stormStripeBack2", 0, stormStripeBack2[0], Kind::paint},
    {"stormStripeBack2", 1, stormStripeBack2[1], Kind::paint},
    {"stormStripeFront0", 0, stormStripeFront0[0], Kind::paint},
    {"stormStripeFront0", 1, stormStripeFront0[1], Kind::paint},
    {"stormStripeFront1", 0, stormStripeFront1[0], Kind::paint},
    {"stormStripeFront1", 1, stormStripeFront1[1], Kind::paint},
    {"seaLine", 0, seaLine[0], Kind::paint},
    {"seaLine", 1, seaLine[1], Kind::paint},
    {"seaLine", 2, seaLine[2], Kind::paint},
    {"seaLine", 3, seaLine[3], Kind::paint},
    {"seaLine", 4, seaLine[4], Kind::paint},
    {"seaLine", 5, seaLine[5], Kind::paint},
    {"seaLine", 6, seaLine[6], Kind::paint},
    {"seaLine", 7, seaLine[7], Kind::paint},
    {"seaLine", 8, seaLine[8], Kind::paint},
    {"seaLine", 9, seaLine[9], Kind::paint},
    {"seaLine", 10, seaLine[10], Kind::paint},
    {"seaLine", 11, seaLine[11], Kind::paint},
    {"seaLine", 12, seaLine[12], Kind::paint},
    {"seaLine", 13, seaLine[13], Kind::paint},
    {"seaLine", 14, seaLine[14], Kind::paint},
    {"seaLine", 15, seaLine[15], Kind::paint},
    {"seaLine", 16, seaLine[16], Kind::paint},
    {"seaLine", 17, seaLine[17], Kind::paint},
    {"seaLine", 18, seaLine[18], Kind::paint},
    {"seaLine", 19, seaLine[19], Kind::paint},
    {"frontWave", 0, frontWave, Kind::paint},
    {"redSky", 0, redSky, Kind::paint},
    {"stormLightning", 0, stormLightning[0], Kind::paint},
    {"stormLightning", 1, stormLightning[1], Kind::paint},
    {"stormLightning", 2, stormLightning[2], Kind::paint},
    {"seaSurface", 0, seaSurface, Kind::paint},
};

}
