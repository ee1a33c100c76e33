#pragma once

// The palette of the Ice world: a night of clear black ice under northern lights, and copper machines from the days of
// the first expeditions, overgrown by crystals. Only lamps and hearts are warm.

#include "Painter.h"

namespace iceworld {
// Scenery, dark to light
inline constexpr Ramp lake{0x051230, 0x081c42, 0x0c2c56, 0x12406c, 0x1c5a82, 0x30809a, 0x58aab0, 0x98d8cc};
inline constexpr Ramp crack{0x12406c, 0x2874a0, 0x60b4d0, 0xb4ecf0, 0xf4ffff};
inline constexpr Ramp snow{0x0c2050, 0x1c3c78, 0x3c68a4, 0x6c9ccc, 0xa8d0ec, 0xdcf2fc, 0xffffff}; // in the shade
inline constexpr Ramp stone{0x0a1236, 0x122050, 0x1e386c, 0x305890, 0x4c7cac, 0x78a8c8, 0xb0d4e4};
inline constexpr Ramp aurora{0x5030b8, 0x4858d0, 0x1898c8, 0x10d0a0, 0x30f488, 0x70ff90};
inline constexpr Ramp night{0x040a24, 0x081838, 0x0e2c54, 0x164c70, 0x2c7c8c, 0x58aab0};
// Machines and what lives here
inline constexpr Ramp copper{0x1c0a20, 0x481a2c, 0x883630, 0xc4643c, 0xf0985c, 0xffcc98, 0xfff4e0};
inline constexpr Ramp gunmetal{0x0a0c20, 0x181c3c, 0x2c345c, 0x485480, 0x7080a4, 0xa4b4c8, 0xe0ecf0};
inline constexpr Ramp soot = gunmetal.darker(0.45f);
inline constexpr Ramp crystal{0x1c2c74, 0x3858ac, 0x6494d8, 0x9cccf4, 0xd0f0ff, 0xf4ffff, 0xffffff};
inline constexpr Ramp hide{0x0c1034, 0x1c2458, 0x344080, 0x5c68a8, 0x98a0cc, 0xd4d4ec, 0xfcf8ff};
inline constexpr Ramp lamp{0x6c1c14, 0xc8481c, 0xff9428, 0xffd058, 0xfff4b0, 0xffffff};
inline constexpr Ramp danger{0x480850, 0xa01088, 0xe828a8, 0xff70c8, 0xffc8ec, 0xffffff}; // what kills

inline const Material ice{.ramp = crystal, .shine = 0.5f, .dither = 0.2f};

// Lightning that kills, in the colours of the enemies' shots. It strays `unrest` pixels from its way.
inline void discharge(Canvas& canvas, Vec2 from, Vec2 to, float unrest, int seed, float width = 1) {
    const float far = length(to.x - from.x, to.y - from.y);
    const Vec2 along{(to.x - from.x) / far, (to.y - from.y) / far};
    std::vector<Vec2> bends{from};
    for (float way = 0; way < far;) {
        way = std::min(way + chance(int(bends.size()), seed, 1, 0.9f, 2) * unrest, far);
        const float aside = chance(int(bends.size()), seed, 2, 0.4f, 1) * (bends.size() & 1 ? unrest : -unrest);
        bends.push_back({from.x + along.x * way - along.y * aside, from.y + along.y * way + along.x * aside});
    }
    for (const auto& [thick, color] : {std::pair{width + 2, shots::magenta.step(0)},
                                       std::pair{width + 1, shots::magenta.step(2)}, std::pair{width, Rgb(0xffffff)}})
        for (std::size_t i = 1; i < bends.size(); ++i) {
            const Vec2 a = bends[i - 1], b = bends[i];
            const int steps = int(length(b.x - a.x, b.y - a.y) * 2) + 1;
            for (int step = 0; step <= steps; ++step) {
                const float t = float(step) / float(steps);
                canvas.disc(mix(a.x, b.x, t), mix(a.y, b.y, t), thick / 2, color);
            }
        }
}
}
