#include "Heap.h"

#include "Noise.h"

Heap::Spot Heap::at(float x, float y) const {
    const float v = y / 9;
    const int cells = period ? static_cast<int>(std::lround(static_cast<float>(period) / 9)) : 0;
    const float pitch = period ? static_cast<float>(cells) / static_cast<float>(period) : 1 / 9.0f;
    const float curlX = (clouds(x * pitch, v, 3, seed + 1, cells) - 0.5f) * ragged * 2,
                curlY = (clouds(x * pitch, v, 3, seed + 2, cells) - 0.5f) * ragged * 2;
    const float grain = clouds(x * pitch * 2, v * 2, 3, seed + 3, cells * 2) - 0.5f;
    float nearest = -1e9f;
    Spot spot;
    for (const Puff& puff : puffs) {
        float dx = x + curlX - puff.at.x;
        const float dy = (y + curlY - puff.at.y) / puff.high;
        if (period)
            dx -= std::round(dx / static_cast<float>(period)) * static_cast<float>(period);
        dx /= puff.wide;
        const float bulge = 1 - dx * dx - dy * dy;
        if (bulge <= 0)
            continue;
        spot.cover = std::max(spot.cover, bulge);
        const float z = std::sqrt(bulge), out = z * puff.high + puff.front;
        if (out > nearest) {
            nearest = out;
            spot.light = 0.6f - dy * 0.36f - dx * 0.16f + (z - 0.6f) * 0.14f + grain * 0.3f;
        }
    }
    return spot;
}
