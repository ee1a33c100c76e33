#pragma once

// A piece of music for the game, put together the way it is heard: parts take their seats, then section follows section
// with its harmony, and each part is told what it plays there. A tune or a figure shorter than the section repeats.

#include "Desk.h"
#include "Notation.h"

#include <deque>
#include <filesystem>
#include <map>

struct Note {
    double pitch;   // in Hz
    double from;    // where it slides from; the same when it does not
    double seconds; // how long it is held
    double force;   // 1 is played out, less is softer and darker
    int side = 0;   // -1 and 1: the two takes of a wide part, 0: the only one

    auto operator<=>(const Note&) const = default;
};

using Instrument = Sound (*)(const Note&);

struct How {
    double volume = 0; // in dB
    int up = 0;        // in half tones
    int under = 0;     // a second voice: so many notes of the chord below the tune
};

class Song;

class Part {
public:
    Part(Song& song, Instrument instrument, const Seat& seat) : song(song), instrument(instrument), seat(seat) {}

    void tune(std::string_view text, How how = {});
    void figure(std::string_view text, How how = {});
    // The whole chord where the figure has a 1; it changes with the harmony.
    void chords(std::string_view figure, How how = {});

private:
    friend class Song;
    struct Played {
        Note note;
        double moment, volume;
    };
    void play(double beat, double beats, int key, double volume, int from = -1);
    void record(Stereo& tape, Ending ending) const;
    double loudness(const Stereo& tape) const;

    Song& song;
    Instrument instrument;
    Seat seat;
    bool isDrum = false;
    std::vector<Played> notes;
};

class Song {
public:
    Song(std::string name, int milliseconds, Ending ending, int beatsPerBar = 4)
        : name(std::move(name)),
          milliseconds(milliseconds),
          ending(ending),
          beatsPerBar(beatsPerBar) {}

    Part& part(Instrument instrument, const Seat& seat);
    // The next bars fill so many milliseconds. Every song begins with this.
    void pace(int bars, double milliseconds);
    // Loudness in dB, from its beginning to its end.
    void section(std::string_view harmony, double loudness = 0);
    void section(std::string_view harmony, double from, double to);
    // Drums, to the end of the section, whose last bars belong to the fill.
    void drums(std::string_view beat, std::string_view fill = "");
    // One drum, once, on the first beat of the section.
    void strike(std::string_view drum) { strike(drum, 0, 1, 0); }

    // Plays it all and writes NAME.mp3.
    void record(const std::filesystem::path& folder);

private:
    friend class Part;
    struct Section {
        double start = 0, beat = 0; // in seconds
        int beats = 0;
        double from = 0, to = 0;
        std::vector<Chord> chords;
    };

    const Chord& chordAt(double beat) const;
    void strike(std::string_view drum, double beat, double beats, double volume);
    Part& drumPart(std::string_view name);

    std::string name;
    int milliseconds;
    Ending ending;
    int beatsPerBar;
    std::deque<Part> parts;
    std::map<std::string, Part*, std::less<>> drumParts;
    Section now;
    double beatSeconds = 0;
};
