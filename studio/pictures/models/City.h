#pragma once

// Towers against the sky, their windows lit: a city far away on a small screen, or on a postcard.

#include "Canvas.h"
#include "Noise.h"

struct Towers {
    const Ramp* wall = &ramps::cityWall;
    int foot = 50, tallest = 30; // a row of pixels; height above it
    float widest = 10;           // of one tower
    float lights = 0.35f;        // share of the windows
    int seed = 0;
};

inline void towers(Canvas& canvas, const Towers& look) {
    static const Ramp amber{0xc06c28, 0xffb840, 0xfff0a0}, cold{0x2080b8, 0x50d8f0, 0xd0ffff};
    // From close by, windows are wide and have walls between them; far away they are single lights.
    const bool close = look.widest > 12;
    for (int left = -3, number = 0; left < canvas.width(); ++number) {
        int wide = static_cast<int>(look.widest * 0.4f + chance(number, 1, look.seed) * look.widest * 0.6f);
        int top = look.foot - look.tallest / 3
                  - static_cast<int>(chance(number, 2, look.seed) * static_cast<float>(look.tallest) * 0.67f);
        for (int y = top; y < canvas.height(); ++y)
            for (int x = left; x < left + wide; ++x) {
                float light = x == left ? 0.62f : x == left + wide - 1 ? 0.1f : 0.34f;
                canvas.paint(x, y, look.wall->pick(light - static_cast<float>(y - top) * 0.004f, x, y, 0.4f));
                int in = x - left, column = close ? left + in / 3 : x;
                bool window = in > 0 && in < wide - 1 && (!close || in % 3 > 0) && (y - top) % (close ? 4 : 3) == 2;
                if (window && chance(column, y, look.seed + 5) < look.lights)
                    canvas.paint(
                        x, y,
                        (chance(number, 3, look.seed) < 0.7f ? amber : cold).blend(chance(column, y, look.seed + 6)));
            }
        if (wide > look.widest * 0.6f) { // a mast with its red lamp
            int mast = left + wide / 2;
            canvas.line(static_cast<float>(mast), static_cast<float>(top - 5), static_cast<float>(mast),
                        static_cast<float>(top), look.wall->step(3));
            canvas.paint(mast, top - 5, 0xff4040);
        }
        left += wide + static_cast<int>(chance(number, 4, look.seed) * 3);
    }
}
