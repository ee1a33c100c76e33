/*
 * Makes sounds as plain rows of samples and shapes them. Sources such as tone, noise and string
 * fill a new Sound; the methods leave their own sound alone and return a changed one, so they can
 * be chained. Most go through eachSample, with a Follower that reads a Curve one step for each
 * sample. What a filter or a phase must remember lives in the lambda for that one call, so nothing
 * is shared between sounds.
 */
#include "Bricks.h"
#include "Room.h"

#include <algorithm>
#include <stdexcept>

namespace {

// The wave's value at a phase of 0 to 1. `step` is the phase's growth for each sample; it rounds the corners that
// would otherwise ring at false pitches.
double waveAt(Wave wave, double phase, double step) {
    auto corner = [&](double at) { // smooths the jump that lies at this phase
        // The distance behind the jump, wrapped into 0 to 1. Within one step behind it the
        // correction climbs from -1 to 0, within one step before it from 0 to 1. The saw subtracts
        // it, so both sides of its fall from 1 to -1 meet at 0; a jump upward adds it.
        double distance = phase < at ? phase - at + 1 : phase - at;
        if (distance < step) {
            double x = distance / step;
            return x + x - x * x - 1;
        }
        if (distance > 1 - step) {
            double x = (distance - 1) / step;
            return x * x + x + x + 1;
        }
        return 0.0;
    };
    switch (wave) {
    case Wave::sine:
        return std::sin(fullTurn * phase);
    case Wave::triangle:
        return 1 - 4 * std::abs(std::fmod(phase + 0.25, 1) - 0.5);
    case Wave::saw:
        return 2 * phase - 1 - corner(0);
    case Wave::square:
        return (phase < 0.5 ? 1 : -1) + corner(0) - corner(0.5);
    case Wave::pulse:
        // A quarter of the turn at 1.5 and three quarters at -0.5 cancel out, so the narrow pulse
        // has no constant offset.
        return (phase < 0.25 ? 1.5 : -0.5) + corner(0) - corner(0.25);
    }
    return 0;
}

// Takes the sound by value and overwrites it in place. `step` is called once for each sample and
// in order, on which filters, phases and random numbers rely. The mark that a sound loops is kept.
template <class Step>
Sound eachSample(Sound sound, Step step) {
    for (float& sample : sound.samples)
        sample = static_cast<float>(step(sample));
    return sound;
}

template <class Output>
Sound filtered(const Sound& sound, const Curve& edge, double resonance, Output output) {
    Filter filter;
    Follower edges(edge);
    return eachSample(sound, [&](double sample) {
        // The curve has to advance with each sample even when the filter isn't tuned again, or it
        // would fall behind the sound.
        double now = edges.next();
        if (edges.fresh())
            filter.tune(now, resonance);
        filter.feed(sample);
        return output(filter);
    });
}

} // namespace

Sound Sound::volume(const Curve& volume) const {
    Follower volumes(volume);
    return eachSample(*this, [&](double sample) { return sample * volumes.next(); });
}

Sound Sound::lowpass(const Curve& edge, double resonance) const {
    return filtered(*this, edge, resonance, [](const Filter& filter) { return filter.low; });
}

Sound Sound::highpass(const Curve& edge, double resonance) const {
    return filtered(*this, edge, resonance, [](const Filter& filter) { return filter.high; });
}

Sound Sound::bandpass(const Curve& centre, double resonance) const {
    return filtered(*this, centre, resonance, [=](const Filter& filter) { return filter.band / resonance; });
}

Sound Sound::drive(double amount) const {
    // The mean of tanh between two samples instead of its value at one keeps false pitches out.
    auto area = [](double x) { return std::abs(x) + std::log1p(std::exp(-2 * std::abs(x))); };
    double before = 0;
    // `size` brings a full-scale input of 1 back to 1. The amount must not be 0, since that would
    // divide by nothing.
    return eachSample(*this, [&, size = 1 / std::tanh(amount)](double sample) {
        double x = sample * amount, change = x - before;
        // `area` is the integral of tanh but for a constant, which drops out of the difference,
        // and written so that large values don't overflow. For nearly equal samples the division
        // would magnify rounding errors, so tanh at their midpoint stands in for the mean.
        double y = std::abs(change) > 1e-4 ? (area(x) - area(before)) / change : std::tanh((x + before) / 2);
        before = x;
        return y * size;
    });
}

Sound Sound::coarse(const Curve& pitch) const {
    Follower pitches(pitch);
    // Starts at 1 so that the very first sample is taken. At a pitch of 11025 the phase then grows
    // by a quarter, and each value is held for four samples.
    double phase = 1, held = 0;
    return eachSample(*this, [&](double sample) {
        phase += pitches.next() / sampleRate;
        if (phase >= 1) {
            phase -= std::floor(phase);
            held = sample;
        }
        return held;
    });
}

Sound Sound::echo(double seconds, double share, int times) const {
    Sound all = *this;
    double size = share;
    // Each repeat is a copy of the original, not of the sum so far: echo(0.2, 0.5, 3) adds it at
    // 0.2, 0.4 and 0.6 seconds with 0.5, 0.25 and 0.125 of its size. The result is longer by all
    // three delays.
    for (int i = 1; i <= times; i++, size *= share)
        all = all + after(i * seconds) * size;
    return all;
}

Sound Sound::room(double seconds, double share) const {
    Room room(seconds, 5000);
    // Longer by `seconds`, to leave space for the echo; past the sound's own end the room is fed
    // silence. `share` scales the echo alone, the dry sound stays as it is.
    Sound wet(samples.size() / double(sampleRate) + seconds);
    for (size_t i = 0; i < wet.samples.size(); i++) {
        float dry = i < samples.size() ? samples[i] : 0;
        auto [left, right] = room.next(dry, dry);
        wet.samples[i] = dry + static_cast<float>(share * (left + right) / 2);
    }
    return wet;
}

Sound Sound::after(double seconds) const {
    Sound later = *this;
    // The length comes from the constructor, so that it is rounded like that of any other sound.
    later.samples.insert(later.samples.begin(), Sound(seconds).samples.size(), 0.0f);
    return later;
}

Sound Sound::backwards() const {
    Sound turned = *this;
    std::ranges::reverse(turned.samples);
    return turned;
}

Sound Sound::loop(double seconds) const {
    Sound round(seconds);
    if (samples.size() <= round.samples.size())
        throw std::runtime_error("a sound must last longer than the loop that is made of it");
    // The blend uses whatever lies beyond the loop, at most one whole loop: three seconds looped
    // at two leave one second to blend.
    size_t length = round.samples.size(), blend = std::min(length, samples.size() - length);
    double alike = 0, before = 0, beyond = 0; // a tone meets itself and would swell where noise would not
    for (size_t i = 0; i < blend; i++) {
        alike += samples[i] * samples[length + i];
        before += samples[i] * samples[i];
        beyond += samples[length + i] * samples[length + i];
    }
    // How alike the two stretches are, 0 for unrelated noise and 1 for the same tone in step.
    // Opposed or silent stretches count as 0.
    alike = before * beyond > 0 ? std::max(0.0, alike / std::sqrt(before * beyond)) : 0;
    for (size_t i = 0; i < length; i++) {
        // At i = 0 the sound from beyond the end plays alone, so it carries straight on from the
        // loop's last sample. Halfway both have a weight of 0.707: noise keeps its power that way,
        // while equal tones would add up to 1.414, which `size` then divides out.
        double in = i < blend ? double(i) / blend : 1;
        double rest = i < blend ? samples[length + i] * std::sqrt(1 - in) : 0;
        double size = std::sqrt(1 + 2 * alike * std::sqrt(in * (1 - in)));
        round.samples[i] = static_cast<float>((samples[i] * std::sqrt(in) + rest) / size);
    }
    round.loops = true;
    return round;
}

// The result is as long as the longer of the two and takes its loop mark from the left one.
Sound operator+(Sound left, const Sound& right) {
    left.samples.resize(std::max(left.samples.size(), right.samples.size()));
    for (size_t i = 0; i < right.samples.size(); i++)
        left.samples[i] += right.samples[i];
    return left;
}

Sound operator*(Sound sound, double factor) {
    return eachSample(std::move(sound), [=](double sample) { return sample * factor; });
}

Sound tone(Wave wave, const Curve& pitch, double seconds, double phase) {
    Follower pitches(pitch);
    return eachSample(Sound(seconds), [&](double) {
        double step = pitches.next() / sampleRate;
        // The phase is summed up step by step, so a gliding pitch bends the wave without a jump.
        phase += step;
        if (phase >= 1)
            phase -= std::floor(phase);
        return waveAt(wave, phase, step);
    });
}

Sound noise(double seconds, unsigned seed) {
    Noise noise(seed);
    return eachSample(Sound(seconds), [&](double) { return noise.next(); });
}

Sound crackle(const Curve& perSecond, double seconds, unsigned seed) {
    Noise chance(seed);
    Follower rates(perSecond);
    return eachSample(Sound(seconds), [&](double) {
        // One draw decides whether there is a click: 441 a second make a chance of 0.01 for each
        // sample. A second draw gives its size and sign.
        bool click = (chance.next() + 1) / 2 < rates.next() / sampleRate;
        return click ? chance.next() : 0;
    });
}

Sound ring(const Curve& pitch, double ratio, const Curve& depth, double seconds) {
    Follower pitches(pitch), depths(depth);
    double phase = 0;
    return eachSample(Sound(seconds), [&](double) {
        phase += fullTurn * pitches.next() / sampleRate;
        // The phase isn't wrapped: with a ratio that is not whole, taking away a turn would make
        // the inner sine jump.
        return std::sin(phase + depths.next() * std::sin(ratio * phase));
    });
}

Sound string(double pitch, double softness, double seconds, unsigned seed) {
    // A burst of noise runs round and round the string and loses a little treble each time.
    double length = sampleRate / pitch - 0.5;
    // Two more than the whole part of the length, so that both samples read below still lie behind
    // the writing place. At 441 Hz the length is 99.5 and the loop has 101 samples. The half
    // sample missing from 100 is the delay of the averaging.
    std::vector<double> loop(static_cast<size_t>(length) + 2);
    Noise pluck(seed);
    double soft = 0;
    for (double& sample : loop)
        sample = soft += (1 - softness) * (pluck.next() - soft);
    // A constant offset would pass the averaging untouched and die off slowly, holding the string
    // away from its middle, so it is taken out beforehand.
    double offset = 0;
    for (double sample : loop)
        offset += sample / static_cast<double>(loop.size());
    for (double& sample : loop)
        sample -= offset;

    size_t write = 0, size = loop.size();
    double part = length - std::floor(length), before = 0;
    return eachSample(Sound(seconds), [&](double) {
        // `near` lies the whole part of the length behind, `far` one sample further, and `part`
        // mixes them. Without that, high strings would be out of tune by the fraction.
        size_t near = (write + size - static_cast<size_t>(length)) % size, far = (near + size - 1) % size;
        double now = loop[near] * (1 - part) + loop[far] * part;
        // The average with the sample before takes the treble, 0.998 a little of everything. High
        // strings go round more often and so die sooner: at 441 Hz about 0.41 is left after a
        // second, before the loss of treble.
        loop[write] = 0.998 * (now + before) / 2;
        before = now;
        write = (write + 1) % size;
        return now;
    });
}

Sound scatter(int count, double seconds, const std::function<Sound(double)>& one, unsigned seed) {
    Noise chance(seed);
    auto dice = [&] { return (chance.next() + 1) / 2; };
    Sound all(seconds);
    for (int i = 0; i < count; i++) {
        // The moment is drawn before the sound's own number, in a fixed order. A sound that begins
        // late may ring past `seconds` and makes the result longer.
        double moment = dice() * seconds;
        all = all + one(dice()).after(moment);
    }
    return all;
}
