/*
 * Picks ramp colours for a light value. An ordered offset is added before rounding, so pixels
 * beside each other can land on neighbouring steps.
 */
#include "Colors.h"

float ditherAt(int x, int y) {
    static constexpr int pattern[4][4] = {{0, 8, 2, 10}, {12, 4, 14, 6}, {3, 11, 1, 9}, {15, 7, 13, 5}};
    return (static_cast<float>(pattern[y & 3][x & 3]) + 0.5f) / 16 - 0.5f;
}

float stepped(float amount, int steps, int x, int y) {
    float count = static_cast<float>(steps);
    // An amount of 0.5 in 5 steps gives 0.4 or 0.6; an amount of 0 stays 0.
    return std::floor(amount * count + 0.5f + ditherAt(x, y) * 0.9f) / count;
}

Rgb Ramp::pick(float light, int x, int y, float dither) const {
    float place = clamp01(light) * static_cast<float>(count() - 1) + ditherAt(x, y) * dither;
    return step(cellOf(place + 0.5f));
}

Rgb Ramp::blend(float light) const {
    float place = clamp01(light) * static_cast<float>(count() - 1);
    int low = static_cast<int>(place);
    return mix(step(low), step(low + 1), place - static_cast<float>(low));
}
