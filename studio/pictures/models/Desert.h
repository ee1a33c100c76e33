#pragma once

// Dunes and pyramids, as small as on a screen in the cockpit or as large as a postcard.

#include "Canvas.h"
#include "Noise.h"

// One row of dunes that fills the canvas below it: sunny backs, and dark slopes that slide down to the right.
inline void dunes(Canvas& canvas, int top, float length, float height, float shift) {
    auto crest = [&](float x) { return std::pow(std::fabs(std::sin(x / length + shift)), 0.75f) * height; };
    for (int x = 0; x < canvas.width(); ++x) {
        float at = static_cast<float>(x);
        int from = top - static_cast<int>(crest(at));
        for (int y = from; y < canvas.height(); ++y) {
            float down = static_cast<float>(y - from), before = at - down * 1.7f; // the shadow's edge runs aslant
            bool shade = crest(before + 1) < crest(before) && down < height * 1.2f;
            float ripple = std::sin(static_cast<float>(y) * 1.7f + at * 0.35f + std::sin(at / 9) * 2) * 0.06f;
            canvas.paint(x, y, ramps::sand.pick((shade ? 0.42f : 0.74f) + ripple - down * 0.008f, x, y, 0.5f));
        }
    }
}

inline void pyramid(Canvas& canvas, float middle, float top, float foot, float half) {
    int course = std::max(3, static_cast<int>(half / 12));
    for (int y = static_cast<int>(top); y < static_cast<int>(foot); ++y)
        for (int x = static_cast<int>(middle - half); x < static_cast<int>(middle + half); ++x) {
            float down = (static_cast<float>(y) - top) / (foot - top), off = static_cast<float>(x) - middle;
            if (std::fabs(off) > down * half)
                continue;
            float joint = (y % course == 0 ? -0.12f : 0) + (chance(x / course, y / course, 4) - 0.5f) * 0.14f;
            bool lit = off < down * half * 0.3f;
            canvas.paint(x, y, ramps::sand.pick((lit ? 0.74f : 0.28f) + joint, x, y, 0.4f));
        }
}
