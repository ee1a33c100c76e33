/*
 * Turns a time in seconds into a value through small functions that hold copies of all they need.
 * Products and sums wrap other curves, so one question runs down through the whole nest. Nothing
 * is remembered between questions, not even by the random ones, so a curve may be asked for any
 * time in any order.
 */
#include "Curve.h"

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <numbers>

Curve::Curve(double value) : at([value](double) { return value; }) {}

Curve operator*(Curve left, Curve right) {
    return Curve([left, right](double t) { return left(t) * right(t); });
}

Curve operator+(Curve left, Curve right) {
    return Curve([left, right](double t) { return left(t) + right(t); });
}

Curve glide(double from, double to, double seconds) {
    // Works by ratio, so both ends must be other than 0 and of one sign. Half way from 55 to 330
    // lies 135, not 192.5.
    return Curve([=, steepness = std::log(to / from)](double t) {
        return t < seconds ? from * std::exp(steepness * t / seconds) : to;
    });
}

Curve line(double from, double to, double seconds) {
    return Curve([=](double t) { return t < seconds ? from + (to - from) * t / seconds : to; });
}

Curve fade(double seconds) {
    constexpr double silence = 0.001; // -60 dB
    // Taking the last thousandth away makes the curve reach a true 0 at its end, and the maximum
    // keeps it there.
    return Curve([=](double t) { return std::max(0.0, std::pow(silence, t / seconds) - silence); });
}

Curve rise(double seconds) {
    return line(0, 1, seconds);
}

Curve hold(double seconds, double release) {
    return Curve([=](double t) {
        double left = 1 - std::clamp((t - seconds) / release, 0.0, 1.0);
        return left * left;
    });
}

Curve surge(double low, double seconds) {
    return Curve([=](double t) { return low + (1 - low) * std::sin(std::numbers::pi * std::min(t / seconds, 1.0)); });
}

Curve wobble(double perSecond, double depth) {
    return Curve([=](double t) { return 1 + depth * std::sin(2 * std::numbers::pi * perSecond * t); });
}

Curve flutter(double perSecond, double depth, unsigned seed) {
    auto chance = [seed](double step) { // -1 to 1, always the same for the same step
        uint32_t bits = static_cast<uint32_t>(step) * 2654435761u + seed * 40503u;
        bits = (bits ^ bits >> 15) * 2246822519u;
        bits = (bits ^ bits >> 13) * 3266489917u;
        return (bits ^ bits >> 16) * (2.0 / 4294967296.0) - 1;
    };
    return Curve([=](double t) {
        double step = std::floor(t * perSecond), part = t * perSecond - step;
        // Flattens the slope at each step, so the values join without a kink.
        double soft = part * part * (3 - 2 * part);
        return 1 + depth * (chance(step) * (1 - soft) + chance(step + 1) * soft);
    });
}

Curve steps(std::vector<double> values, double secondsEach) {
    return Curve([=](double t) { return values[static_cast<size_t>(t / secondsEach) % values.size()]; });
}

Curve later(double seconds, Curve curve) {
    // The 1 leaves a product unchanged until the time comes; a curve that doesn't begin at 1 makes
    // a jump there.
    return Curve([=](double t) { return t < seconds ? 1 : curve(t - seconds); });
}
