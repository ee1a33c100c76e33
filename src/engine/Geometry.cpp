#include "Geometry.h"

#include <numbers>

Vec2 unitVector(float degrees) {
    const float angle = degrees * std::numbers::pi_v<float> / 180;
    return {std::cos(angle), std::sin(angle)};
}

float angleOf(Vec2 way) {
    return std::atan2(way.y, way.x) * 180 / std::numbers::pi_v<float>;
}

Color between(Color one, Color other, float share) {
    const auto mix = [=](int from, int to) {
        return std::uint8_t(std::lround(float(from) + float(to - from) * share));
    };
    return {mix(one.red, other.red), mix(one.green, other.green), mix(one.blue, other.blue)};
}

Transform Transform::inverse() const {
    const double determinant = double(a) * d - double(b) * c;
    const double squares = double(a) * a + double(b) * b + double(c) * c + double(d) * d;
    if (squares == 0)
        return {0, 0, 0, 0, 0, 0};

    // Below a millionth the two axes fall into one line, or one of them is gone: only what lies along that line is
    // left.
    double ia = a / squares, ib = c / squares, ic = b / squares, id = d / squares;
    if (std::abs(determinant) > 1e-6 * squares) {
        ia = d / determinant;
        ib = -b / determinant;
        ic = -c / determinant;
        id = a / determinant;
    }
    return {float(ia), float(ib), float(ic), float(id), float(-(ia * tx + ic * ty)), float(-(ib * tx + id * ty))};
}
