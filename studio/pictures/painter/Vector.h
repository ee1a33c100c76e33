#pragma once

// Points and directions in the space that solid models are built in: x right, y up, z towards the viewer, one unit for
// one pixel. Angles are degrees.

#include <algorithm>
#include <cmath>

struct Vec3 {
    float x = 0, y = 0, z = 0;

    constexpr Vec3 operator+(Vec3 o) const { return {x + o.x, y + o.y, z + o.z}; }
    constexpr Vec3 operator-(Vec3 o) const { return {x - o.x, y - o.y, z - o.z}; }
    constexpr Vec3 operator-() const { return {-x, -y, -z}; }
    constexpr Vec3 operator*(float factor) const { return {x * factor, y * factor, z * factor}; }
    constexpr Vec3 operator/(float divisor) const { return *this * (1 / divisor); }
};

constexpr float dot(Vec3 a, Vec3 b) {
    return a.x * b.x + a.y * b.y + a.z * b.z;
}
constexpr Vec3 cross(Vec3 a, Vec3 b) {
    return {a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x};
}
inline float length(float x, float y) {
    return std::sqrt(x * x + y * y);
}
inline float length(Vec3 a) {
    return std::sqrt(dot(a, a));
}
inline Vec3 normalized(Vec3 a) {
    return a / std::max(length(a), 1e-9f);
}
inline Vec3 absolute(Vec3 a) {
    return {std::fabs(a.x), std::fabs(a.y), std::fabs(a.z)};
}

inline constexpr float pi = 3.14159265f;
constexpr float radians(float degrees) {
    return degrees * pi / 180;
}

constexpr float mix(float a, float b, float t) {
    return a + (b - a) * t;
}
constexpr Vec3 mix(Vec3 a, Vec3 b, float t) {
    return a + (b - a) * t;
}
// The whole number at or below it: the pixel, tile or cell that a place lies in.
constexpr int cellOf(float place) {
    int towardsZero = static_cast<int>(place);
    return towardsZero - (place < static_cast<float>(towardsZero));
}
constexpr float clamp01(float value) {
    return std::clamp(value, 0.0f, 1.0f);
}

// 0 up to `from`, 1 beyond `to`, an even slope or a soft one between; `from` may be the greater one.
constexpr float ramped(float from, float to, float value) {
    return clamp01((value - from) / (to - from));
}
constexpr float softly(float from, float to, float value) {
    float t = ramped(from, to, value);
    return t * t * (3 - 2 * t);
}

// Turns, moves and resizes a model or a part: turned(..).then(moved(..)) turns first.
struct Pose {
    Vec3 right{1, 0, 0}, up{0, 1, 0}, front{0, 0, 1}; // where the axes end up
    Vec3 place;
    float size = 1;

    Vec3 apply(Vec3 p) const { return (right * p.x + up * p.y + front * p.z) * size + place; }
    Vec3 turn(Vec3 p) const { return right * p.x + up * p.y + front * p.z; }
    Vec3 turnBack(Vec3 p) const { return {dot(p, right), dot(p, up), dot(p, front)}; }
    Vec3 undo(Vec3 p) const { return turnBack(p - place) / size; }
    Pose then(const Pose& outer) const {
        return {outer.turn(right), outer.turn(up), outer.turn(front), outer.apply(place), size * outer.size};
    }
};

// Swaps left and right: for the other half of a body, and for whoever looks the other way.
inline constexpr Pose otherSide{{-1, 0, 0}, {0, 1, 0}, {0, 0, 1}, {}, 1};

inline Pose moved(float x, float y, float z = 0) {
    Pose pose;
    pose.place = {x, y, z};
    return pose;
}
inline Pose sized(float factor) {
    Pose pose;
    pose.size = factor;
    return pose;
}
// Counterclockwise on the screen.
inline Pose turned(float degrees) {
    float c = std::cos(radians(degrees)), s = std::sin(radians(degrees));
    return {{c, s, 0}, {-s, c, 0}, {0, 0, 1}, {}, 1};
}
// Rolls about the x axis: a side view shows more of its top (its back, its canopy) with a positive angle.
inline Pose rolled(float degrees) {
    float c = std::cos(radians(degrees)), s = std::sin(radians(degrees));
    return {{1, 0, 0}, {0, c, s}, {0, -s, c}, {}, 1};
}
// Swings about the upright axis: what points right comes towards the viewer with a positive angle.
inline Pose swung(float degrees) {
    float c = std::cos(radians(degrees)), s = std::sin(radians(degrees));
    return {{c, 0, s}, {0, 1, 0}, {-s, 0, c}, {}, 1};
}
// The same turn, but about a joint.
inline Pose about(Vec3 joint, const Pose& turn) {
    return moved(-joint.x, -joint.y, -joint.z).then(turn).then(moved(joint.x, joint.y, joint.z));
}
// Puts a part that is built along x onto a bone: its end at `from`, pointing `way`, its back (y) turned to `back`.
inline Pose onBone(Vec3 from, Vec3 way, Vec3 back) {
    Vec3 right = normalized(way), up = normalized(back - right * dot(back, right));
    return {right, up, cross(right, up), from, 1};
}
