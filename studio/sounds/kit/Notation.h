#pragma once

// Reads music that is written as text. Bar lines are checked, so that a missing eighth is found when the track is made.

#include <string>
#include <string_view>
#include <vector>

struct Written {
    double beat, beats; // from the text's beginning
    int value;          // a tune's key (60 is the middle c), a figure's step
    bool accented = false, slides = false;
};

struct Chord {
    double beat, beats;
    int root, bass;         // 0 is c, 11 b
    std::vector<int> tones; // half tones above the root
};

struct DrumLine {
    std::string drum;
    std::vector<Written> hits; // the value is the loudness: 0 soft, 1 plain, 2 loud
};

template <class Music>
struct Text {
    Music music;
    int bars;
};

// "a4:4 d5:4. e:8 f:4 | c:4. d:8+2": note, octave and length; octave and length stay until the next one. `r` rests, `-`
// holds on, `!` after the note strikes it harder, `~` slides into it from the note before.
Text<std::vector<Written>> readTune(std::string_view text, int beatsPerBar);

// "Dm | Bb C | F/A . . Gm7": the chords of a bar share it evenly, a dot lets one sound on.
Text<std::vector<Chord>> readHarmony(std::string_view text, int beatsPerBar);

// "1 . 5 8! - 5": steps of the chord that sounds, in equal shares of the bar. A dot rests, `-` holds on.
Text<std::vector<Written>> readFigure(std::string_view text, int beatsPerBar);

// "kick X...x..o": a line for each drum, in equal shares of the bar; loud, plain and soft.
Text<std::vector<DrumLine>> readBeat(std::string_view text, int beatsPerBar);
