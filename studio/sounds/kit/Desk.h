#pragma once

// The mixing desk: part after part comes in and takes its seat, and one finished stereo track goes out.

#include "Sound.h"

#include <string>

enum class Ending {
    loops, // what still sounds at the end goes on over the beginning
    stops, // played once, or broken off by the game
};

struct Seat {
    double volume = 0;         // in dB
    double side = 0;           // -1 left to 1 right
    double room = 0.2;         // share that sounds from the walls
    double echo = 0;           // share that comes back in time with the music
    bool wide = false;         // two players, one on each side
    std::string lowest = "c3"; // figures and chords lie in the octave above this note
};

struct Stereo {
    explicit Stereo(size_t length) : left(length), right(length) {}

    std::vector<float> left, right;
};

class Desk {
public:
    Desk(size_t length, Ending ending);

    // `loudness` is how loud the part comes in. Its seat alone decides how loud it goes out.
    void add(const Stereo& part, const Seat& seat, double loudness);
    Stereo finish(double echoSeconds);

private:
    Ending ending;
    Stereo dry, room, echo;
};
