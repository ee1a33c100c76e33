#pragma once

// What Metropolis is made of: an art-deco city at night. Its scenery is night blue and turns violet where the streets
// shine up; its machines are chrome, dark lacquer and one bright enamel each. Neon comes in thin tubes without a white
// heart: that is how shots look.

#include "Model.h"
#include "Shots.h"

namespace metropolis {
// Scenery
inline constexpr Ramp night{0x070818, 0x0d1030, 0x161a48, 0x242a66, 0x3a4088, 0x6066ac, 0x9aa0d4};
inline constexpr Ramp evening{0x08082a, 0x0d0c38, 0x151246, 0x211854, 0x341e64, 0x4c2474, 0x6c2c80, 0x8c3888};
inline constexpr Ramp bay{0x0e1034, 0x141440, 0x1b184a, 0x241d56, 0x322364};
inline constexpr Ramp facade{0x1a1238, 0x38285c, 0x645080, 0x9c84a0, 0xd0b8b8, 0xf4e4d0};

// Machines: chrome that mirrors a violet night, blue-black lacquer, the express company's amber, the police's mint
inline constexpr Ramp chrome{0x15102e, 0x312a5e, 0x5c5792, 0x9294bc, 0xc9cfe2, 0xf2f1ee, 0xffffff};
inline constexpr Ramp ink{0x06061a, 0x0e1036, 0x1a1e56, 0x2c3480, 0x4a5cb4, 0x86a0e4, 0xdceaff};
inline constexpr Ramp amber{0x34103a, 0x742444, 0xbc4c30, 0xf08a1c, 0xffbe30, 0xffe684, 0xfffade};
inline constexpr Ramp mint{0x061c34, 0x0c4454, 0x187c74, 0x3cb890, 0x86e0b0, 0xccf8d4, 0xf8fff0};
inline constexpr Ramp coral{0x30083a, 0x741650, 0xbc2c58, 0xf05058, 0xff8a70, 0xffc4a0, 0xfff0e0};

// What crept into the cars
inline constexpr Ramp chitin{0x180a2c, 0x3c1650, 0x6c2c6c, 0xa44c78, 0xd87c80, 0xf8b898, 0xfff0d0};

// Light
inline constexpr Ramp rose{0x5c1458, 0x9c2474, 0xd84088, 0xf870a0, 0xffa8bc};
inline constexpr Ramp lamp{0x6c3c30, 0xb87038, 0xf0ac48, 0xffdc80, 0xfff4c8, 0xffffff};
inline constexpr Ramp dusk{0x2c1c58, 0x4c2c78, 0x74408c, 0xa05c98};
inline constexpr Ramp visor{0x14083c, 0x3c1068, 0x801c84, 0xc83884, 0xff7468, 0xffc070, 0xfff0c0};

inline const Material smallWindows{.ramp = lamp, .glow = 1, .relief = [](Vec3) { return -0.42f; }};

// A box by its corners; `front` is how near its face stands.
inline Shape slab(float left, float bottom, float right, float top, float front, float rounding = 2) {
    Vec3 middle{(left + right) / 2, (bottom + top) / 2, front - 20};
    return box(middle, {right - middle.x, top - middle.y, 20}, rounding);
}
// A plate that leans forward, as if the wind bent it: the windows of this city's machines.
inline Shape leaning(float left, float bottom, float wide, float top, float front) {
    float lean = (top - bottom) * 0.35f, right = left + wide;
    return plate({{left, bottom}, {left + lean, top}, {right + lean, top}, {right, bottom}}, front - 6, 6, 1.5f);
}
// Three arrows: the emblem of the line.
inline Shape chevrons(float x, float y, float high, float wide, float z) {
    float lean = high * 0.55f;
    Shape one = plate({{0, -high}, {lean, 0}, {0, high}, {wide, high}, {wide + lean, 0}, {wide, -high}}, z, 2, 0.6f);
    auto at = [&](float step) { return posed(one, moved(x + step * wide * 1.7f, y)); };
    return joined(joined(at(0), at(1)), at(2));
}
inline Shape neonTube(Vec3 from, Vec3 to) {
    return capsule(from, to, 1.7f, 1.7f);
}
// Wheels of the train, joints of the robot: the same from all sides, so that nobody misses their turning.
inline Model hub(Vec2 at, float radius, float z) {
    return Model()
        .add(cylinder({at.x, at.y, -z}, {at.x, at.y, z}, radius), painter::smooth(ink))
        .add(ring({at.x, at.y, z}, {0, 0, 1}, radius - 2.5f, 2.4f), painter::smooth(chrome))
        .add(ellipsoid({at.x, at.y, z}, {radius * 0.55f, radius * 0.55f, 5}), painter::smooth(amber))
        .add(sphere({at.x, at.y, z + 4}, radius * 0.2f), painter::smooth(chrome));
}

// The giant's blade, 150 x 15, its hilt at the left; phase 0 to 1 is one shimmer.
inline void saber(Canvas& canvas, float phase = 0) {
    painter::enemyShot(
        canvas, shots::magenta, 8,
        [phase](float x, float y) {
            float tip = ramped(149, 122, x), wave = std::sin((x / 21 - phase) * 2 * pi) * 0.4f;
            return x < 18 ? 0.0f : (6.8f + wave) * std::sqrt(tip) - std::fabs(y - 7.5f);
        },
        phase);
    Model hilt;
    hilt.add(capsule({3, 0, 0}, {15, 0, 0}, 3, 3), painter::fluted(chrome, 4, true));
    hilt.add(box({19, 0, 0}, {3.5f, 7, 7}, 2), painter::smooth(amber))
        .add(sphere({2, 0, 0}, 3), painter::smooth(amber));
    painter::part(canvas, hilt, {0, 7.5f});
}
}
