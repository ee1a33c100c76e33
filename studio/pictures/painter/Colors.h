#pragma once

// Colours and the ramps that everything is painted with. A ramp runs from the deepest shadow to the highlight and
// changes its hue on the way, as a hand-picked palette does; light picks the step, a 4 x 4 pattern mixes neighbours.

#include "Vector.h"

#include <cstdint>
#include <initializer_list>
#include <vector>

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

class Ramp {
public:
    Ramp() : Ramp({0x000000, 0xffffff}) {}
    Ramp(std::initializer_list<std::uint32_t> darkToLight);
    explicit Ramp(std::vector<Rgb> darkToLight) : steps_(std::move(darkToLight)) {}

    int count() const { return static_cast<int>(steps_.size()); }
    Rgb step(int index) const { return steps_[std::clamp(index, 0, count() - 1)]; }
    // One of the ramp's own colours; `dither` 0 gives hard bands, 1 mixes all the way.
    Rgb pick(float light, int x, int y, float dither = 0.6f) const;
    Rgb blend(float light) const; // any colour between the steps

    Ramp tinted(Rgb towards, float amount) const; // into haze, or towards another hue
    Ramp darker(float factor) const;

private:
    std::vector<Rgb> steps_;
};

namespace ramps {
// Metals and paint
extern const Ramp hull;   // white with blue shadows: the player's side
extern const Ramp steel;  // neutral grey-blue
extern const Ramp iron;   // dark machinery
extern const Ramp bronze; //
extern const Ramp gold;
extern const Ramp rust;
extern const Ramp blue;
extern const Ramp red;
extern const Ramp crimson;
extern const Ramp orange;
extern const Ramp green;
extern const Ramp teal;
extern const Ramp violet;
extern const Ramp magenta;
extern const Ramp yellow;
extern const Ramp white; // plain greys up to white: for all that the game tints
// Living and grown
extern const Ramp flesh;
extern const Ramp bone;
extern const Ramp leaf;
extern const Ramp slime;
// Stone
extern const Ramp lavaRock; // violet-black to warm brown
extern const Ramp iceRock;  // deep blue to white
extern const Ramp seaRock;  // teal-grey
extern const Ramp sand;     // ochre
extern const Ramp cityWall; // night blue concrete
extern const Ramp bloodRock;
// Glass and light
extern const Ramp glass; // cyan canopy
extern const Ramp ice;
extern const Ramp fire;     // smoke-black, red, orange, yellow, white
extern const Ramp coldFire; // blue flame
extern const Ramp plasma;   // violet to pink-white
extern const Ramp toxic;    // green glow
extern const Ramp smoke;
}
