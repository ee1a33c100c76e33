/*
 * Runs sound round eight delay lines whose dulled outputs are mixed and fed back in, so that one
 * click returns ever denser until it has died away.
 */
#include "Room.h"

#include "Sound.h"

#include <cmath>
#include <numbers>

Room::Room(double seconds, double edge)
    : openness(static_cast<float>(1 - std::exp(-2 * std::numbers::pi * edge / sampleRate))) {
    // Lengths without a common divisor: their echoes never fall together.
    constexpr int lengths[lines] = {1049, 1327, 1567, 1801, 2069, 2383, 2719, 3061};
    for (int i = 0; i < lines; i++) {
        delays[i].samples.resize(lengths[i]);
        // One trip round a line takes lengths[i] samples, so after `seconds` the losses of all
        // trips multiply to 0.001, however long the line is.
        delays[i].share = static_cast<float>(std::pow(0.001, lengths[i] / (seconds * sampleRate)));
    }
}

std::pair<float, float> Room::next(float left, float right) {
    std::array<float, lines> out;
    float sum = 0;
    for (int i = 0; i < lines; i++) {
        Line& line = delays[i];
        line.soft += openness * (line.samples[line.place] - line.soft);
        out[i] = line.soft * line.share;
        sum += out[i];
    }
    for (int i = 0; i < lines; i++) {
        Line& line = delays[i];
        // Taking a quarter of the sum from each line mixes them without changing their energy, so
        // the fading comes from `share` and `soft` alone.
        line.samples[line.place] = (i % 2 ? right : left) + out[i] - sum * (2.0f / lines);
        line.place = (line.place + 1) % line.samples.size();
    }
    return {(out[0] - out[2] + out[4] - out[6]) * 0.5f, (out[1] - out[3] + out[5] - out[7]) * 0.5f};
}
