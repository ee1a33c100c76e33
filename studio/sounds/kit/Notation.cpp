/*
 * Reads the written music: tunes, chords, figures and beats become lists of events with a start
 * and a length in beats, along with the number of bars. Tunes, chords and figures are first cut
 * into bars and words, while a beat is read row by row, one row for each drum. Tunes spell out
 * their lengths, whereas the others share each bar evenly among its words or signs. Signs that
 * cannot be read throw an error that quotes the text.
 */
#include "Notation.h"

#include <algorithm>
#include <cmath>
#include <iterator>
#include <sstream>
#include <stdexcept>

namespace {

[[noreturn]] void refuse(std::string_view what, std::string_view text) {
    throw std::runtime_error(std::string(what) + " in \"" + std::string(text) + "\"");
}

std::vector<std::vector<std::string>> bars(std::string_view text) {
    std::vector<std::vector<std::string>> all;
    std::istringstream lines{std::string(text)};
    // A bar sign at the very end adds no bar, but two in a row leave an empty one between them.
    // Line breaks count as spaces.
    for (std::string bar; std::getline(lines, bar, '|');) {
        std::istringstream words(bar);
        all.emplace_back(std::istream_iterator<std::string>(words), std::istream_iterator<std::string>());
    }
    return all;
}

// Takes "c", "f#" or "bb" off the front.
int takeLetter(std::string_view& word) {
    // The place in this string is the number of semitones above c, with the gaps standing for the
    // black keys: d is 2, f is 5, b is 11.
    constexpr std::string_view letters = "c d ef g a b";
    size_t place = word.empty() ? std::string_view::npos : letters.find(static_cast<char>(std::tolower(word[0])));
    if (place == std::string_view::npos)
        refuse("no note", word);
    word.remove_prefix(1);
    int key = static_cast<int>(place);
    // The first "b" has already been taken as the note, so "bb" gives 11 - 1 = 10. The result may
    // leave the octave: "cb" is -1 and "b#" is 12.
    for (; !word.empty() && (word[0] == '#' || word[0] == 'b'); word.remove_prefix(1))
        key += word[0] == '#' ? 1 : -1;
    return key;
}

// "4." is a dotted quarter, "8+2" an eighth tied to a half, "8t" an eighth of a triplet.
double beatsOf(std::string_view length) {
    double beats = 0;
    while (!length.empty()) {
        size_t end = std::min(length.find('+'), length.size());
        // Reading stops at the first sign that is no digit, so "8t" gives 8 and the "t" is looked
        // at below.
        int part = std::atoi(std::string(length.substr(0, end)).c_str());
        if (part <= 0)
            refuse("no length", length);
        // A quarter is one beat: "4." gives 1.5, "8+2" gives 0.5 + 2, and "8t" gives a third.
        double one = 4.0 / part;
        if (length.substr(0, end).ends_with('.'))
            one *= 1.5;
        if (length.substr(0, end).ends_with('t'))
            one *= 2.0 / 3;
        beats += one;
        length.remove_prefix(std::min(end + 1, length.size()));
    }
    return beats;
}

std::vector<int> tonesOf(std::string_view kind) {
    struct Kind {
        std::string_view name;
        std::vector<int> tones;
    };
    // Semitones above the root; 14 is the ninth, an octave and two semitones up. The empty name is
    // the plain major chord.
    static const Kind kinds[] = {
        {"", {0, 4, 7}},         {"m", {0, 3, 7}},         {"7", {0, 4, 7, 10}}, {"m7", {0, 3, 7, 10}},
        {"maj7", {0, 4, 7, 11}}, {"sus4", {0, 5, 7}},      {"sus2", {0, 2, 7}},  {"dim", {0, 3, 6}},
        {"dim7", {0, 3, 6, 9}},  {"aug", {0, 4, 8}},       {"6", {0, 4, 7, 9}},  {"m6", {0, 3, 7, 9}},
        {"add9", {0, 4, 7, 14}}, {"madd9", {0, 3, 7, 14}}, {"5", {0, 7}},        {"m7b5", {0, 3, 6, 10}},
    };
    for (const Kind& each : kinds)
        if (each.name == kind)
            return each.tones;
    refuse("no chord", kind);
}

} // namespace

Text<std::vector<Written>> readTune(std::string_view text, int beatsPerBar) {
    std::vector<Written> tune;
    // Length and octave hold until another is written, also across bar lines. A tune starts with
    // quarters in octave 4.
    double beat = 0, beats = 1;
    int octave = 4, bar = 0;
    for (const auto& words : bars(text)) {
        for (std::string_view word : words) {
            std::string_view length = word.substr(std::min(word.find(':'), word.size()));
            word.remove_suffix(length.size());
            if (!length.empty())
                beats = beatsOf(length.substr(1));
            Written note{.beat = beat, .beats = beats, .value = 0};
            // Time moves on before the word is looked at, so a rest takes its beats without
            // leaving a note.
            beat += beats;
            if (word == "r")
                continue;
            // A dash makes the last note longer by the current length. With no note before it, it
            // falls through and is refused as a letter.
            if (word == "-" && !tune.empty()) {
                tune.back().beats += beats;
                continue;
            }
            int letter = takeLetter(word);
            for (; !word.empty(); word.remove_prefix(1)) {
                if (word[0] == '!')
                    note.accented = true;
                else if (word[0] == '~')
                    note.slides = true;
                else if (std::isdigit(word[0]))
                    octave = word[0] - '0';
                else
                    refuse("unknown sign", word);
            }
            // This is MIDI numbering: c4 is 60 and a4 is 69. A "cb4" comes out as 59, just below
            // c4.
            note.value = letter + 12 * (octave + 1);
            tune.push_back(note);
        }
        bar++;
        // Triplets do not add up exactly in floating point, hence the tolerance. A note that
        // crosses the bar line must be split there and carried on with a dash.
        if (std::abs(beat - bar * beatsPerBar) > 1e-6)
            refuse("bar " + std::to_string(bar) + " is not full", text);
    }
    return {tune, bar};
}

Text<std::vector<Chord>> readHarmony(std::string_view text, int beatsPerBar) {
    std::vector<Chord> chords;
    int bar = 0;
    for (const auto& words : bars(text)) {
        // Three words in a bar of four beats get a beat and a third each.
        double share = double(beatsPerBar) / static_cast<double>(words.size()), beat = bar++ * beatsPerBar;
        for (std::string_view word : words) {
            if (word == ".") {
                chords.back().beats += share;
            } else {
                Chord chord{.beat = beat, .beats = share, .root = 0, .bass = 0, .tones = {}};
                size_t slash = std::min(word.find('/'), word.size());
                std::string_view bass = word.substr(slash);
                word = word.substr(0, slash);
                // The root is kept between 0 and 11, so "cb" becomes 11 and "b#" becomes 0. What
                // is left of the word, "m7" of "f#m7", names the kind. Without a slash the bass is
                // the root.
                chord.root = chord.bass = (takeLetter(word) + 12) % 12;
                chord.tones = tonesOf(word);
                if (!bass.empty()) {
                    bass.remove_prefix(1);
                    chord.bass = (takeLetter(bass) + 12) % 12;
                }
                chords.push_back(chord);
            }
            beat += share;
        }
    }
    return {chords, bar};
}

Text<std::vector<Written>> readFigure(std::string_view text, int beatsPerBar) {
    std::vector<Written> steps;
    int bar = 0;
    for (const auto& words : bars(text)) {
        double share = double(beatsPerBar) / static_cast<double>(words.size()), beat = bar++ * beatsPerBar;
        for (std::string_view word : words) {
            if (word == "-" && !steps.empty()) {
                steps.back().beats += share;
            } else if (word != ".") {
                // The number ends where the digits end, so "3!" is step 3 with an accent. Steps
                // count from 1.
                int step = std::atoi(std::string(word).c_str());
                if (step < 1)
                    refuse("no step", word);
                steps.push_back({beat, share, step, word.ends_with('!')});
            }
            beat += share;
        }
    }
    return {steps, bar};
}

Text<std::vector<DrumLine>> readBeat(std::string_view text, int beatsPerBar) {
    std::vector<DrumLine> lines;
    int bar = 0;
    std::istringstream in{std::string(text)};
    for (std::string row; std::getline(in, row);) {
        auto all = bars(row);
        if (all.empty() || all[0].empty())
            continue;
        // The first word of a row names the drum and is taken out, so that it is not read as
        // signs.
        DrumLine line{all[0][0], {}};
        all[0].erase(all[0].begin());
        // `bar` still holds the count of the row before, so this must come before it is set back
        // to zero.
        if (!lines.empty() && all.size() != static_cast<size_t>(bar))
            refuse("not as many bars as in the line before", row);
        bar = 0;
        for (const auto& groups : all) {
            // Spaces only group the signs for the eye: "x.x. x..." is eight signs, half a beat
            // each in a bar of four.
            std::string signs;
            for (const std::string& group : groups)
                signs += group;
            double share = double(beatsPerBar) / static_cast<double>(signs.size()), beat = bar++ * beatsPerBar;
            for (char sign : signs) {
                // The place in the string is the loudness: "o" is 0, "x" is 1 and "X" is 2.
                size_t loudness = std::string_view("oxX").find(sign);
                if (loudness != std::string_view::npos)
                    line.hits.push_back({beat, share, static_cast<int>(loudness)});
                else if (sign != '.')
                    refuse("unknown sign", row);
                beat += share;
            }
        }
        lines.push_back(line);
    }
    return {lines, bar};
}
