#pragma once

// The drum kit: what the lines of a written beat are called, how each drum sounds and where it stands.

#include "Song.h"

struct Drum {
    std::string_view name;
    Instrument strike;
    Seat seat;
    bool tuned = false; // to the bass of the chord that sounds
};

const Drum& drumNamed(std::string_view name);
