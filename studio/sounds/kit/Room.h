#pragma once

// The room that music and some effects sound in: eight delays that feed one another until the sound has died away.

#include <array>
#include <cstddef>
#include <utility>
#include <vector>

class Room {
public:
    // `seconds` until its echo is gone; treble above `edge` is swallowed by the walls.
    Room(double seconds, double edge);

    std::pair<float, float> next(float left, float right);

private:
    static constexpr int lines = 8;
    struct Line {
        std::vector<float> samples;
        size_t place = 0;
        float share = 0, soft = 0;
    };
    std::array<Line, lines> delays;
    float openness;
};
