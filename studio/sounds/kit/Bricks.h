#pragma once

// What sounds are built of, sample by sample: a filter, noise, and a curve's values in a row.

#include "Sound.h"

#include <cmath>
#include <cstdint>
#include <numbers>

constexpr double fullTurn = 2 * std::numbers::pi;

class Noise {
public:
    explicit Noise(unsigned seed) : state(seed * 2654435761u + 1) {}

    double next() { // -1 to 1
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return state * (2.0 / 4294967296.0) - 1;
    }

private:
    uint32_t state;
};

// Second order, with all its outputs at once, and steady while its edge moves.
class Filter {
public:
    void tune(double edge, double resonance) {
        double g = std::tan(std::numbers::pi * std::min(edge, 0.45 * sampleRate) / sampleRate);
        damping = 1 / resonance;
        a1 = 1 / (1 + g * (g + damping));
        a2 = g * a1;
        a3 = g * a2;
    }

    void feed(double input) {
        double rest = input - second;
        band = a1 * first + a2 * rest;
        low = second + a2 * first + a3 * rest;
        high = input - damping * band - low;
        first = 2 * band - first;
        second = 2 * low - second;
    }

    double low = 0, band = 0, high = 0;

private:
    double damping = 1, a1 = 0, a2 = 0, a3 = 0, first = 0, second = 0;
};

// Reads a curve sample by sample. It asks the curve only now and then and goes straight in between.
class Follower {
public:
    explicit Follower(const Curve& curve) : curve(curve), value(curve(0)) {}

    double next() {
        if (index % stride == 0) {
            double target = curve(static_cast<double>(index + stride) / sampleRate);
            slope = (target - value) / stride;
        }
        index++;
        return value += slope;
    }
    // True each time the curve was asked: the moment to do what is dear.
    bool fresh() const { return index % stride == 1; }

private:
    static constexpr int stride = 16;
    const Curve& curve;
    double value, slope = 0;
    int64_t index = 0;
};
