#pragma once

// What the Wasteland is made of. Its light is amber and its shadow a cold green-black; nothing here is violet or blue.
// Machines are ivory, copper and iron, rust comes through their paint, and one acid green burns in all of them.

#include "Model.h"
#include "Noise.h"

namespace wasteland {
// The land
inline constexpr Ramp sky{0x0c1a1c, 0x142c24, 0x26482a, 0x4a6c2c, 0x809630, 0xc0ba44, 0xecd868, 0xfceca0};
inline constexpr Ramp sand{0x0e1416, 0x1a2020, 0x322624, 0x552f22, 0x844424, 0xb4682c, 0xdc9c44, 0xf8d078};
inline constexpr Ramp poison{0x2c3420, 0x4a5c28, 0x687e2c, 0x84982e, 0xa4b43c};
inline constexpr Rgb horizonDust = 0xc4aa50, ink = 0x120a10;

// The machines
inline constexpr Ramp ivory{0x20141a, 0x4c342e, 0x84644a, 0xba9a6c, 0xe0ca96, 0xf6ecc4, 0xfffdec};
inline constexpr Ramp oxide{0x180a10, 0x3c141a, 0x6c201a, 0xa43c1a, 0xd46428, 0xf29c54, 0xffd8a0};
inline constexpr Ramp patina{0x0a1a1e, 0x123634, 0x1e5a4e, 0x38866c, 0x68b08a, 0xa8d6a6, 0xe4f6d0};
inline constexpr Ramp gunmetal{0x080c10, 0x141c1e, 0x26322e, 0x425046, 0x6c7a64, 0xa2ac8a, 0xdce0bc};
inline constexpr Ramp whetted{0x141a22, 0x2c3a40, 0x50646a, 0x80969a, 0xb4c6c2, 0xe0ecdc, 0xffffff}; // blades
inline constexpr Ramp hazard{0x2a1a10, 0x643c10, 0xa86c10, 0xe0a418, 0xfad040, 0xfff08c, 0xfffee0};  // warning paint
inline constexpr Ramp acid{0x0a2a18, 0x1c6420, 0x4cae1c, 0x98e020, 0xd8ff50, 0xf8ffb8, 0xffffff};    // what drives them

inline const Material bone{.ramp = ivory, .shine = 0.3f, .dither = 0.1f}, metal{.ramp = gunmetal, .dither = 0.1f},
    steel{.ramp = whetted, .shine = 0.4f, .dither = 0.1f};

// Paint that rust breaks through; less of it with a greater `decay`.
inline Material painted(const Ramp& ramp, float decay = 0.68f, float tone = 0) {
    Material paint{.ramp = ramp, .shine = 0.3f, .dither = 0.1f, .relief = [=](Vec3) { return tone; }};
    paint.markings = [=](Vec3 p) { return clouds3(p / 3.4f, 2, 5) > decay ? &oxide : nullptr; };
    return paint;
}
}
