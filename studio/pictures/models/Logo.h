#pragma once

// SIXFOLD in chrome, 370 x 90: on the title screen and on the manual's cover.

#include "Effects.h"
#include "Letters.h"

inline constexpr Lettering logoLetters{48, 76, 14, 3};
inline constexpr int logoLeft = 6, logoTop = 5;

// Chrome that mirrors a cold sky over burning ground. A six-rayed star stands in the O.
inline Canvas logo() {
    static const Ramp sky{0x101c6c, 0x101c6c, 0x101c6c, 0x101c6c, 0x142c8c, 0x1c4cbc,
                          0x2c7ce4, 0x50acfc, 0x90d8ff, 0xd4f4ff, 0xffffff};
    static const Ramp ground{0x2c0830, 0x701030, 0xb82824, 0xec5c18, 0xfc9c28, 0xffd860, 0xfff8c8};
    static const Ramp rim{0x180c40, 0x30246c, 0x584c98, 0x9c98cc, 0xdce0f4, 0xffffff, 0xffffff};
    Canvas canvas(370, 90);
    writeMetal(canvas, logoLeft, logoTop, "SIXFOLD", logoLetters,
               {.face = &sky,
                .rim = &rim,
                .bevel = 3.5f,
                .outline = 0x0a0824,
                .outlineWidth = 2,
                .depth = 5,
                .horizon = 0.52f,
                .dither = 0.5f,
                .ground = &ground});
    float pitch = static_cast<float>(logoLetters.width + logoLetters.gap);
    Vec2 inTheO{logoLeft + pitch * 4 + static_cast<float>(logoLetters.width) / 2,
                logoTop + static_cast<float>(logoLetters.height) / 2};
    static const Ramp glint{0xff9c30, 0xffc850, 0xffec98, 0xfffbe0, 0xffffff, 0xffffff};
    star(canvas, inTheO, 27, 6, glint, 30);
    orb(canvas, inTheO, 6.5f, glint);
    for (Vec2 rim : {Vec2{14, 14}, {216, 8}, {361, 23}})
        star(canvas, rim, 10, 4, ramps::white);
    return canvas;
}
