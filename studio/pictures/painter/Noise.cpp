#include "Noise.h"

#include <cstdint>

namespace {
int wrap(int cell, int period) {
    return period > 0 ? ((cell % period) + period) % period : cell;
}
float soft(float t) {
    return t * t * (3 - 2 * t);
}
}

float chance(int x, int y, int seed) {
    std::uint32_t h = static_cast<std::uint32_t>(x) * 374761393u + static_cast<std::uint32_t>(y) * 668265263u
                      + static_cast<std::uint32_t>(seed) * 2246822519u + 0x9e3779b9u;
    h = (h ^ (h >> 15)) * 2246822519u;
    h = (h ^ (h >> 13)) * 3266489917u;
    return static_cast<float>((h ^ (h >> 16)) & 0xffffff) / 16777215.0f;
}

float noise(float x, float y, int seed, int period) {
    int left = cellOf(x), top = cellOf(y);
    float u = soft(x - static_cast<float>(left)), v = soft(y - static_cast<float>(top));
    int x0 = wrap(left, period), x1 = wrap(left + 1, period);
    return mix(mix(chance(x0, top, seed), chance(x1, top, seed), u),
               mix(chance(x0, top + 1, seed), chance(x1, top + 1, seed), u), v);
}

float clouds(float x, float y, int octaves, int seed, int period) {
    float sum = 0, weight = 1, total = 0;
    for (int i = 0; i < octaves; ++i) {
        sum += weight * noise(x, y, seed + i * 101, period);
        total += weight;
        weight *= 0.5f;
        x *= 2;
        y *= 2;
        period *= 2;
    }
    return sum / total;
}

float ridges(float x, float y, int octaves, int seed, int period) {
    float sum = 0, weight = 1, total = 0;
    for (int i = 0; i < octaves; ++i) {
        sum += weight * (1 - std::fabs(noise(x, y, seed + i * 101, period) * 2 - 1));
        total += weight;
        weight *= 0.5f;
        x *= 2;
        y *= 2;
        period *= 2;
    }
    return sum / total;
}

float noise3(Vec3 p, int seed) {
    int layer = cellOf(p.z);
    float t = soft(p.z - static_cast<float>(layer));
    return mix(noise(p.x, p.y, seed + layer * 7919), noise(p.x, p.y, seed + (layer + 1) * 7919), t);
}

float clouds3(Vec3 p, int octaves, int seed) {
    float sum = 0, weight = 1, total = 0;
    for (int i = 0; i < octaves; ++i) {
        sum += weight * noise3(p, seed + i * 101);
        total += weight;
        weight *= 0.5f;
        p = p * 2;
    }
    return sum / total;
}

Stone stones(float x, float y, int seed, int period) {
    int left = cellOf(x), top = cellOf(y);
    float nearest = 9, second = 9;
    Stone stone;
    for (int j = top - 1; j <= top + 1; ++j)
        for (int i = left - 1; i <= left + 1; ++i) {
            int cell = wrap(i, period);
            float dx = static_cast<float>(i) + chance(cell, j, seed, 0.1f, 0.9f) - x;
            float dy = static_cast<float>(j) + chance(cell, j, seed + 1, 0.1f, 0.9f) - y;
            float distance = length(dx, dy);
            if (distance < nearest) {
                second = nearest;
                nearest = distance;
                stone.light = chance(cell, j, seed + 2);
                stone.slope = std::clamp((dx + dy) * 1.1f, -1.0f, 1.0f);
            } else {
                second = std::min(second, distance);
            }
        }
    stone.edge = second - nearest;
    return stone;
}
