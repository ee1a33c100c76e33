#pragma once

// What the Planet world is made of: the storms of a giant of wine and crimson (never orange, that is Fire's), and
// machines of gunmetal with silver edges.
//
// Everything that kills is acid green, plasma or white-hot; lightning that only lights up the sky is pale violet.

#include "Canvas.h"
#include "Model.h"

namespace planet {
// Scenery. The storm: what is bright turns to rose and cold steel.
inline constexpr Ramp wineSky{0x12061c, 0x260a2a, 0x420e34, 0x68143a, 0x921e40, 0xbc3648, 0xdc6460, 0xf4a490};
inline constexpr Ramp stormCloud{0x1e0a26, 0x3c1032, 0x641a3c, 0x8e2e48, 0xb4565e, 0xd4908c, 0xf0ccc4};
inline constexpr Ramp litCloud{0x482050, 0x784080, 0xa874b4, 0xd4b0e0, 0xf4e4ff, 0xffffff};
inline constexpr Ramp redSea{0x1a0618, 0x3a0a26, 0x640f30, 0x921a38, 0xc43c48, 0xec8478, 0xffdcd0};
inline constexpr Ramp storm{0x381860, 0x6c3ca8, 0xa880e8, 0xdcc8ff, 0xffffff, 0xffffff}; // its lightning
// Above it, and below
inline constexpr Ramp highSky{0x1c1844, 0x342864, 0x583c80, 0x885894, 0xb87ca4, 0xe4acb4, 0xfcdcd0};
inline constexpr Ramp paleCloud{0x5c5480, 0x8078a4, 0xaca4c8, 0xdcd4e8, 0xfcf4f8, 0xffffff}; // the game tints it
inline constexpr Ramp frozenMetal{0x0c0a24, 0x1c1c48, 0x343c74, 0x56689c, 0x88a0c0, 0xc4d8e4, 0xffffff};
inline constexpr Ramp frozenRock{0x0a0618, 0x1c1030, 0x34204e, 0x503a70, 0x745c94, 0xa494bc, 0xe0d8ec};
inline constexpr Ramp quicksilver{0x1c1c48, 0x2c3468, 0x46588c, 0x7088b0, 0xa8c0d4}; // its veins
inline constexpr Ramp galleryMetal{0x05060f, 0x0a0e26, 0x141d42, 0x243364, 0x3f548c, 0x7490bc, 0xc8e0f0};

// Machines
inline constexpr Ramp gunmetal{0x08081a, 0x16182e, 0x2a2f4a, 0x474f6c, 0x76819a, 0xb4c0cc, 0xf2f8fa};
inline constexpr Ramp silver{0x1c1c38, 0x3e4264, 0x6a7292, 0x9aa6bc, 0xc8d4de, 0xeef4f6, 0xffffff};
inline constexpr Ramp enamel{0x20061e, 0x4a0a2c, 0x86123a, 0xc42448, 0xf05060, 0xff9c94, 0xffe4dc};
// Living things; their hearts and tips are ramps::plasma
inline constexpr Ramp pearl{0x3a1c50, 0x6c3c80, 0xa06aa8, 0xd0a0c8, 0xf0d0e4, 0xfff0f8, 0xffffff};
// What shines like the core kills: the guardian's light, the lenses of machines. Their shots are shots::toxic.
inline constexpr Ramp coreLight{0x0a3034, 0x168040, 0x6ccc34, 0xccf868, 0xf8ffc8, 0xffffff, 0xffffff};

inline const Material armour{.ramp = gunmetal, .shine = 0.9f, .dither = 0.1f};
inline const Material trim{.ramp = silver, .shine = 1, .dither = 0};
// Lacquered shells with a dark joint and a bright edge, one every `joint` pixels along x.
inline Material shell(float joint, const Ramp& ramp = enamel) {
    Material lacquer{.ramp = ramp, .shine = 0.9f, .dither = 0.1f};
    lacquer.relief = [joint](Vec3 p) {
        float place = p.x / joint - std::floor(p.x / joint);
        return place < 0.12f ? -0.3f : place < 0.24f ? 0.12f : 0.0f;
    };
    return lacquer;
}

// Calls paint(x, y, x, y) for every pixel, with its place in whole and in broken numbers.
template <class Paint>
void everyPixel(const Canvas& canvas, Paint&& paint) {
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x)
            paint(x, y, static_cast<float>(x), static_cast<float>(y));
}

}
