#pragma once

// One track of the game's music. A track's file defines these two; the program that is built from it writes NAME.mp3.
// The game counts the time itself, so the lengths must not change.

#include "Instruments.h"

struct Track {
    const char* name;
    int milliseconds;
    Ending ending;
    int beatsPerBar = 4;
};

extern const Track track;

void compose(Song& song);
