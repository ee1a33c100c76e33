#pragma once

// Points, sizes, rectangles, colours and affine transforms: the plain values that everything in the game is placed
// with. Lengths are design pixels, y points up; only texture rectangles count from the picture's top left corner.

#include <cmath>
#include <cstdint>

struct Vec2 {
    float x = 0, y = 0;

    constexpr Vec2 operator+(Vec2 other) const { return {x + other.x, y + other.y}; }
    constexpr Vec2 operator-(Vec2 other) const { return {x - other.x, y - other.y}; }
    constexpr Vec2 operator-() const { return {-x, -y}; }
    constexpr Vec2 operator*(float factor) const { return {x * factor, y * factor}; }
    constexpr Vec2 operator/(float divisor) const { return {x / divisor, y / divisor}; }
    constexpr Vec2& operator+=(Vec2 other) { return *this = *this + other; }
    constexpr Vec2& operator-=(Vec2 other) { return *this = *this - other; }
    constexpr bool operator==(const Vec2&) const = default;
    float length() const { return std::hypot(x, y); }
};

// Directions as degrees, counter-clockwise from the right; a node's rotation counts the other way round.
Vec2 unitVector(float degrees);
float angleOf(Vec2 way); // -180 to 180

struct Size {
    float width = 0, height = 0;

    constexpr Size operator*(float factor) const { return {width * factor, height * factor}; }
    constexpr bool operator==(const Size&) const = default;
};

// With a positive height it is a piece of a picture (origin top left, y down); collision areas use a negative one.
struct Rect {
    float x = 0, y = 0, width = 0, height = 0;

    constexpr Size size() const { return {width, height}; }
    constexpr Vec2 origin() const { return {x, y}; }
    constexpr bool empty() const { return width == 0 || height == 0; }
    constexpr bool operator==(const Rect&) const = default;
};

struct Color {
    std::uint8_t red = 255, green = 255, blue = 255;

    constexpr bool operator==(const Color&) const = default;
};
Color between(Color one, Color other, float share); // share 0 is the one, 1 the other

namespace colors {
inline constexpr Color white{255, 255, 255}, black{0, 0, 0}, red{255, 0, 0};
}

// x' = a x + c y + tx, y' = b x + d y + ty.
struct Transform {
    float a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0;

    constexpr Vec2 apply(Vec2 p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }

    // First this one, then `outer`: a child's transform followed by its parent's.
    constexpr Transform then(const Transform& outer) const {
        return {outer.a * a + outer.c * b,
                outer.b * a + outer.d * b,
                outer.a * c + outer.c * d,
                outer.b * c + outer.d * d,
                outer.a * tx + outer.c * ty + outer.tx,
                outer.b * tx + outer.d * ty + outer.ty};
    }

    // What is squeezed to nothing cannot be undone: such an axis maps to 0, never to NaN.
    Transform inverse() const;
};
