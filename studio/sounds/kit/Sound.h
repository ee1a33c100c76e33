#pragma once

// One sound, mono, that is made and shaped step by step: `noise(0.3).lowpass(glide(4000, 200, 0.3)).volume(fade(0.3))`.
// Every effect of the game and every note of its music is written this way.

#include "Curve.h"

#include <cmath>

constexpr int sampleRate = 44100;

enum class Wave { sine, triangle, saw, square, pulse };

class Sound {
public:
    Sound() = default;
    explicit Sound(double seconds) : samples(static_cast<size_t>(std::lround(seconds * sampleRate))) {}

    Sound volume(const Curve& volume) const;
    Sound lowpass(const Curve& edge, double resonance = 0.7) const;
    Sound highpass(const Curve& edge, double resonance = 0.7) const;
    Sound bandpass(const Curve& centre, double resonance) const;
    Sound drive(double amount) const;       // warmer, then rougher; a full-scale sound keeps its size
    Sound coarse(const Curve& pitch) const; // only so many different samples a second, like an old machine
    Sound echo(double seconds, double share, int times) const;
    Sound room(double seconds, double share) const; // `seconds` until its echo is gone
    Sound after(double seconds) const;              // begins later
    Sound backwards() const;
    // Repeats without a click: what lies beyond `seconds` is blended into the beginning.
    Sound loop(double seconds) const;

    std::vector<float> samples;
    bool loops = false;
};

Sound operator+(Sound left, const Sound& right);
Sound operator*(Sound sound, double factor);

Sound tone(Wave wave, const Curve& pitch, double seconds, double phase = 0);
Sound noise(double seconds, unsigned seed = 1);
// Single clicks at random moments.
Sound crackle(const Curve& perSecond, double seconds, unsigned seed = 1);
// A sine whose phase is pushed by another one `ratio` times as high: bells at odd ratios, brass and growls at whole
// ones.
Sound ring(const Curve& pitch, double ratio, const Curve& depth, double seconds);
// A plucked string; `softness` 0 to 1 takes its treble away.
Sound string(double pitch, double softness, double seconds, unsigned seed = 1);
// Many small sounds at random moments; `one` makes each from a random number between 0 and 1.
Sound scatter(int count, double seconds, const std::function<Sound(double)>& one, unsigned seed = 1);
