#pragma once

// The heavens over the Wasteland: a moon that something has torn in two.

#include "Wasteland.h"
#include "Worlds.h"

// Its right third has broken off and drifts away. The whole fills the canvas from edge to edge.
inline void paintBrokenMoon(Canvas& canvas, Vec2 at, float radius) {
    using namespace wasteland;
    static const Ramp crust{0x2c3428, 0x505238, 0x7c7648, 0xac9c5c, 0xd4c07c, 0xf0e2a8, 0xfffad8};
    Canvas whole(canvas.width(), canvas.height());
    globe(whole, {at, radius, 0xfcf0b0, 20}, [](Vec3 p) {
        float tone = 0.24f + clouds3(p * 2.6f, 4, 7) * 0.8f;
        for (int i = 0; i < 14; ++i) { // craters, with a lit far wall
            Vec3 crater = normalized({chance(i, 1, 5, -1, 1), chance(i, 2, 5, -1, 1), chance(i, 3, 5, 0.1f, 1)});
            float size = chance(i, 4, 5, 0.08f, 0.26f), from = length(p - crater) / size;
            if (from < 1)
                tone += from > 0.7f ? dot(p - crater, {0.6f, -0.8f, 0}) / size * 0.3f : -0.13f;
        }
        return Land{&crust, tone};
    });
    float shift = radius * 0.16f;
    for (int y = 0; y < whole.height(); ++y)
        for (int x = 0; x < whole.width(); ++x) {
            float px = static_cast<float>(x) - at.x, py = static_cast<float>(y) - at.y;
            float tear = px + py * 0.45f + (noise(py / radius * 5 + 9, 3, 6) - 0.5f) * radius * 0.4f - radius * 0.3f;
            if (!whole.solid(x, y))
                continue;
            bool piece = tear > 0;
            Rgb color = colorOf(whole.at(x, y));
            if (std::fabs(tear) < 1.6f) // the fresh edge: bright where it faces the sun
                color = piece ? crust.step(6) : crust.step(1);
            canvas.paint(x + static_cast<int>(piece ? shift * 0.5f : -shift * 0.5f),
                         y + static_cast<int>(piece ? shift * 0.4f : 0), color);
        }
    for (int i = 0; i < 26; ++i) { // splinters in the gap
        float py = chance(i, 1, 9, -0.8f, 0.9f) * radius;
        float px = radius * 0.3f - py * 0.45f + chance(i, 2, 9, -0.14f, 0.14f) * radius;
        canvas.paint(static_cast<int>(at.x + px), static_cast<int>(at.y + py), crust.step(2 + i % 4));
    }
}
