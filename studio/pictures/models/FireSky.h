#pragma once

// The sky of the Fire world, from violet dusk at the top to the glow of the lava below. Every pixel of it is drawn ten
// times as large, so the colours next to each other stay close.

#include "Canvas.h"
#include "Noise.h"

inline Canvas fireSkyPicture(int width, int height) {
    static const Ramp dusk{0x28103a, 0x40163e, 0x5e1e42, 0x82293e, 0xa83c36, 0xcc5a30, 0xe87e34, 0xf8a048};
    Canvas canvas(width, height);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            float streak = clouds(static_cast<float>(x) / 11, static_cast<float>(y) / 1.7f, 3, 12) - 0.5f;
            float down = (static_cast<float>(y) + ditherAt(x, y) * 0.7f) / static_cast<float>(height - 1);
            canvas.put(x, y, pixelOf(dusk.blend(down + streak * 0.16f)));
        }
    return canvas;
}
