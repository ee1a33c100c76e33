#pragma once

// A value that may change while a sound lasts: a pitch, a volume, a filter's edge. A plain number is a curve that
// stays where it is. Curves multiply, so that `fade(0.5) * wobble(9, 0.3)` is a trembling sound that dies away.

#include <functional>
#include <vector>

class Curve {
public:
    Curve(double value);
    explicit Curve(std::function<double(double)> at) : at(std::move(at)) {}

    double operator()(double seconds) const { return at(seconds); }

private:
    std::function<double(double)> at;
};

Curve operator*(Curve left, Curve right);
Curve operator+(Curve left, Curve right);

// From one value to another, then it stays: `glide` in steps that are equal to the ear, `line` straight.
Curve glide(double from, double to, double seconds);
Curve line(double from, double to, double seconds);

// Volumes. `fade` falls from 1 and is gone after so many seconds, `rise` grows from 0 and stays, `hold` stays and then
// takes the release time to fall to 0.
Curve fade(double seconds);
Curve rise(double seconds);
Curve hold(double seconds, double release);

// A wave that comes in and runs out: `low` at its beginning and from its end on, 1 half way.
Curve surge(double low, double seconds);

// Around 1, up and down so many times a second.
Curve wobble(double perSecond, double depth);
// The same by chance: a flame in the wind, a torn spark, a hand that shakes.
Curve flutter(double perSecond, double depth, unsigned seed = 1);

// Jumps from value to value and begins again after the last.
Curve steps(std::vector<double> values, double secondsEach);

// The curve as it would be after so many seconds of 1: lets a second stage begin later.
Curve later(double seconds, Curve curve);
