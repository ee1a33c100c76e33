#pragma once

// Stones out of the lava: dark crust with cracks that glow.

#include "Model.h"
#include "Noise.h"

inline Material hotCrust(int seed = 0, float spacing = 9) {
    static const Ramp crust{0x12060e, 0x2a1016, 0x4a1c1e, 0x743028, 0xa04c38, 0xcc7850};
    static const Ramp glowing{0x8c1c10, 0xd44410, 0xff8418, 0xffbc3c, 0xffe078};
    auto crack = [=](Vec3 p) { return std::fabs(clouds3(p / spacing, 2, seed) - 0.5f); };
    return {.ramp = crust,
            .shine = 0.1f,
            .dither = 0.5f,
            .relief =
                [=](Vec3 p) {
                    float at = crack(p);
                    return at < 0.035f ? 0.42f - at * 9
                                       : (clouds3(p / 3, 2, seed + 4) - 0.5f) * 0.5f + (at < 0.07f ? 0.12f : 0);
                },
            .markings = [=](Vec3 p) { return crack(p) < 0.035f ? &glowing : nullptr; }};
}
