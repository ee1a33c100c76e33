/*
 * Measures how loud samples seem to the ear. Two filters lift the treble and take out the deepest
 * bass, the squares are summed over overlapping stretches, and the powers become dB. An effect is
 * judged by its loudest stretch, a track by the mean of those that are loud enough to matter.
 */
#include "Loudness.h"

#include "Bricks.h"

#include <algorithm>
#include <span>

namespace {

constexpr double quietest = -100;

double decibels(double power) {
    return power > 0 ? std::max(quietest, 10 * std::log10(power)) : quietest;
}

// The power of every stretch of `length` samples, begun each quarter of it.
std::vector<double> powers(const std::vector<float>& samples, size_t length) {
    // The filters remember what came before, so samples must be fed in order, and each channel
    // needs a fresh pair.
    Filter head, body; // what the head adds and the body does not hear
    head.tune(1682, 0.707);
    body.tune(38, 0.5);
    std::vector<double> quarters;
    // At least four quarters are made, so even an empty sound yields one stretch and the search
    // for the loudest has something to find.
    for (size_t place = 0; place < samples.size() || quarters.size() < 4; place += length / 4) {
        size_t from = std::min(place, samples.size()), size = std::min(length / 4, samples.size() - from);
        double sum = 0;
        std::span stretch(samples.data() + from, size);
        if (std::ranges::any_of(stretch, [](float sample) { return sample != 0; })) { // silence costs nothing
            for (float sample : stretch) {
                head.feed(sample);
                body.feed(sample + 0.585 * head.high);
                sum += body.high * body.high;
            }
        }
        // Divided by the full length, so that four quarters add up to the mean of one stretch; a
        // short last quarter counts as if silence followed.
        quarters.push_back(sum / static_cast<double>(length));
    }
    std::vector<double> all;
    for (size_t i = 0; i + 4 <= quarters.size(); i++)
        all.push_back(quarters[i] + quarters[i + 1] + quarters[i + 2] + quarters[i + 3]);
    return all;
}

} // namespace

double loudestMoment(const Sound& sound) {
    std::vector<double> all = powers(sound.samples, sampleRate / 10);
    // Twice the power is about 3 dB more.
    return decibels(2 * *std::max_element(all.begin(), all.end())); // both speakers play it
}

double loudnessOf(const std::vector<float>& left, const std::vector<float>& right) {
    std::vector<double> all = powers(left, sampleRate * 4 / 10), more = powers(right, sampleRate * 4 / 10);
    // Both channels must be equally long, or the stretches would not pair up.
    for (size_t i = 0; i < all.size(); i++)
        all[i] += more[i];
    auto meanAbove = [&](double floor) {
        double sum = 0;
        int count = 0;
        for (double power : all)
            if (decibels(power) > floor)
                sum += power, count++;
        return count ? decibels(sum / count) : quietest;
    };
    // Two passes: the first leaves out near silence, the second all that lies 10 dB or more below
    // the first mean. If that is -20, only stretches above -30 count.
    return meanAbove(meanAbove(-70) - 10);
}
