#pragma once

// Colours and the ramps that everything is painted with. A ramp runs from the deepest shadow to the highlight and
// changes its hue on the way, as a hand-picked palette does; light picks the step, a 4 x 4 pattern mixes neighbours.

#include "Vector.h"

#include <array>
#include <cstdint>
#include <initializer_list>
#include <stdexcept>

struct Rgb {
    float red = 0, green = 0, blue = 0;

    constexpr Rgb() = default;
    constexpr Rgb(float r, float g, float b) : red(r), green(g), blue(b) {}
    constexpr Rgb(std::uint32_t hex) // 0xff8020
        : red(((hex >> 16) & 255) / 255.0f),
          green(((hex >> 8) & 255) / 255.0f),
          blue((hex & 255) / 255.0f) {}

    constexpr Rgb operator*(float f) const { return {red * f, green * f, blue * f}; }
    constexpr Rgb operator*(Rgb o) const { return {red * o.red, green * o.green, blue * o.blue}; }
    constexpr Rgb operator+(Rgb o) const { return {red + o.red, green + o.green, blue + o.blue}; }
};
constexpr Rgb mix(Rgb a, Rgb b, float t) {
    return a * (1 - t) + b * t;
}
constexpr float brightness(Rgb c) {
    return c.red * 0.3f + c.green * 0.59f + c.blue * 0.11f;
}

// The ordered pattern, -0.5 to 0.5.
float ditherAt(int x, int y);
// Light and mist change in a few steps, as a hand would set them; the pattern mixes neighbours.
float stepped(float amount, int steps, int x, int y);

namespace painter {
class Ramp {
public:
    constexpr Ramp() : Ramp({0x000000, 0xffffff}) {}
    constexpr Ramp(std::initializer_list<std::uint32_t> darkToLight) {
        for (std::uint32_t hex : darkToLight)
            add(Rgb(hex));
    }
    constexpr Ramp(std::initializer_list<Rgb> darkToLight) {
        for (Rgb color : darkToLight)
            add(color);
    }

    constexpr int count() const { return count_; }
    constexpr Rgb step(int index) const { return steps_[static_cast<std::size_t>(std::clamp(index, 0, count_ - 1))]; }
    // One of the ramp's own colours; `dither` 0 gives hard bands, 1 mixes all the way.
    Rgb pick(float light, int x, int y, float dither = 0.6f) const;
    Rgb blend(float light) const; // any colour between the steps

    constexpr Ramp tinted(Rgb towards, float amount) const { // into haze, or towards another hue
        Ramp result = *this;
        for (Rgb& color : result.steps_)
            color = mix(color, towards, amount);
        return result;
    }
    constexpr Ramp darker(float factor) const {
        Ramp result = *this;
        for (Rgb& color : result.steps_)
            color = color * factor;
        return result;
    }

private:
    constexpr void add(Rgb color) {
        if (count_ == static_cast<int>(steps_.size()))
            throw std::length_error("a ramp has 12 colours at most");
        steps_[static_cast<std::size_t>(count_++)] = color;
    }

    // No vector: ramps, and materials made of them, are ready before anything runs, in whatever order files start.
    std::array<Rgb, 12> steps_{};
    int count_ = 0;
};
}
using painter::Ramp;

namespace ramps {
// Metals and paint
// White with blue shadows: the player's side
inline constexpr Ramp hull{0x23224a, 0x434a7c, 0x6d78a8, 0x9aa8cc, 0xc6d2e8, 0xeaf2fb, 0xffffff};
inline constexpr Ramp steel{0x1a1b30, 0x33385a, 0x555f82, 0x7f8ca8, 0xaebbcd, 0xdce5ee, 0xffffff};
inline constexpr Ramp iron{0x0d0e1c, 0x1d2036, 0x333852, 0x50586f, 0x778295, 0xa9b4bf, 0xe4ecee};
inline constexpr Ramp bronze{0x1d0f1d, 0x41222c, 0x6f3d31, 0xa0643a, 0xcc9450, 0xeec67c, 0xfff2c4};
inline constexpr Ramp gold{0x2e1424, 0x633022, 0xa05c20, 0xd8942a, 0xf7c640, 0xffe988, 0xfffbe2};
inline constexpr Ramp rust{0x1a0d18, 0x3c1a20, 0x6c2e22, 0x9c4a26, 0xc66f35, 0xe39c58, 0xf6cf98};
inline constexpr Ramp blue{0x0d1036, 0x182266, 0x22429c, 0x2f6fd0, 0x56a4f0, 0x98d6ff, 0xe8faff};
inline constexpr Ramp red{0x260a22, 0x561026, 0x92182a, 0xd02f2c, 0xf2623a, 0xffa066, 0xffe2b4};
inline constexpr Ramp crimson{0x1a0620, 0x3e0a2c, 0x700f35, 0xa81c3c, 0xda3c48, 0xf67a70, 0xffc8b4};
inline constexpr Ramp orange{0x2a0e1e, 0x642020, 0xa63c1c, 0xe2661c, 0xfb9830, 0xffca60, 0xfff2bc};
inline constexpr Ramp green{0x081a26, 0x0e3a36, 0x1a643c, 0x37963e, 0x76c64a, 0xbcec74, 0xf4ffcc};
inline constexpr Ramp teal{0x081830, 0x0c3450, 0x125c6c, 0x1f8c88, 0x48bca0, 0x92e4bc, 0xe2fce4};
inline constexpr Ramp violet{0x120a30, 0x2a1a5c, 0x4a2e90, 0x7450c4, 0xa480ea, 0xd0b4ff, 0xf6ecff};
inline constexpr Ramp magenta{0x200830, 0x4c1058, 0x861c78, 0xc43492, 0xf062a4, 0xffa2bc, 0xffe4e4};
inline constexpr Ramp yellow{0x302018, 0x6a4a1a, 0xa67c1c, 0xdcae24, 0xfad844, 0xfff488, 0xffffe0};
// Plain greys up to white: for all that the game tints
inline constexpr Ramp white{0x303030, 0x5a5a5a, 0x848484, 0xacacac, 0xcecece, 0xebebeb, 0xffffff};
// Living and grown
inline constexpr Ramp flesh{0x260a24, 0x561a36, 0x8e2f40, 0xc4544e, 0xe88868, 0xfcbe90, 0xffecc8};
inline constexpr Ramp bone{0x2a1c30, 0x5a4450, 0x8c7468, 0xb8a482, 0xdcd0a4, 0xf4eeca, 0xffffee};
inline constexpr Ramp leaf{0x0c1a20, 0x163828, 0x2a5c2a, 0x4e8430, 0x84ac40, 0xbed066, 0xf0f0a8};
inline constexpr Ramp slime{0x101c14, 0x223e14, 0x3e6a14, 0x6a9a18, 0xa2c828, 0xd8ec58, 0xfcffb4};
// Stone
inline constexpr Ramp lavaRock{0x12071a, 0x261026, 0x40192c, 0x602832, 0x863e38, 0xae5e44, 0xd88a5c};
inline constexpr Ramp iceRock{0x0e1838, 0x1e3464, 0x3a5e94, 0x6690c0, 0x9cc2e0, 0xd0e8f4, 0xfafeff};
inline constexpr Ramp seaRock{0x0c1624, 0x182c3c, 0x2a4854, 0x456a6e, 0x6e9088, 0xa2b8a4, 0xdce4cc};
inline constexpr Ramp sand{0x22121e, 0x46262a, 0x744630, 0xa46e3c, 0xcc9a50, 0xe8c678, 0xfcecb4};
inline constexpr Ramp cityWall{0x0a0c22, 0x161a3c, 0x262e58, 0x3c4a78, 0x5c709a, 0x8aa0bc, 0xc6d6e0};
inline constexpr Ramp bloodRock{0x14061a, 0x2c0c26, 0x4e142e, 0x781f34, 0xa6383c, 0xd0604c, 0xf29c70};
// Glass and light
inline constexpr Ramp glass{0x0a1a4a, 0x10407c, 0x1874b0, 0x30acdc, 0x74dcf6, 0xc4f8ff, 0xffffff};
inline constexpr Ramp ice{0x24449c, 0x3e78cc, 0x6aaeea, 0xa0d8fa, 0xd0f2ff, 0xf2fdff, 0xffffff};
inline constexpr Ramp fire{0x2a0c1c, 0x64141c, 0xb02a14, 0xea5a12, 0xff961c, 0xffcf4c, 0xfff6b8, 0xffffff};
inline constexpr Ramp coldFire{0x0c0c3c, 0x142c84, 0x1c60cc, 0x30a0f4, 0x74d8ff, 0xc0f6ff, 0xffffff, 0xffffff};
inline constexpr Ramp plasma{0x1c0838, 0x4c1078, 0x8c1cb4, 0xc840e0, 0xf078f8, 0xffb4ff, 0xffe8ff, 0xffffff};
inline constexpr Ramp toxic{0x06201c, 0x0c4c28, 0x188428, 0x44bc24, 0x94e830, 0xd4fc68, 0xf8ffc0, 0xffffff};
inline constexpr Ramp smoke{0x18121e, 0x2c2432, 0x453c48, 0x625a62, 0x857f82, 0xaca8a6, 0xd6d4ce};
}
