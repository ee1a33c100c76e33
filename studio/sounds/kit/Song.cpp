/*
 * Turns written notation into timed notes, has instruments play them and mixes the parts into one
 * MP3. pace sets the length of a beat, section makes a stretch of time with its chords the current
 * one, and the calls on parts and drums then place notes in that stretch, so they have to follow
 * in this order. Positions are counted in beats from the section's beginning until Part::play
 * turns them into seconds of the whole song. Nothing sounds before Song::record, which renders
 * part after part onto one shared tape and hands it to the desk.
 */
#include "Song.h"

#include "Bricks.h"
#include "Drums.h"
#include "Loudness.h"
#include "Mp3File.h"

#include <algorithm>
#include <numbers>
#include <stdexcept>

namespace {

double pitchOf(int key) {
    // Key 69 is 440 Hz and twelve keys double the pitch, so 60 gives about 261.6 Hz.
    return 440 * std::pow(2, (key - 69) / 12.0);
}

double gainOf(double decibels) {
    return std::pow(10, decibels / 20);
}

// The first note at or above `lowest` that is called so.
int above(int lowest, int letter) {
    // The remainder of a negative number is negative, hence the second one: above(38, 0) gets -2,
    // then 10, and returns 48.
    return lowest + ((letter - lowest) % 12 + 12) % 12;
}

// A step of the chord's own scale: 1 is its bass, 3 and 5 its third and fifth, 8 the octave.
int keyOf(const Chord& chord, int step, int lowest) {
    // Steps count from 1 and seven make an octave: step 8 gives octave 1 and place 0, which is the
    // bass twelve keys up. A step below 1 would reach outside `keys`.
    int octave = (step - 1) / 7, within = (step - 1) % 7;
    auto tone = [&](size_t place, int otherwise) {
        return place < chord.tones.size() ? chord.tones[place] : otherwise;
    };
    // Root and bass are each looked up from `lowest` on their own, so the bass of F/A may come out
    // above its root: from 38 they are 45 and 41. A chord of fewer than three tones has the fifth
    // stand in for its third too, and a missing seventh is taken as 10 half tones.
    int root = above(lowest, chord.root);
    int keys[] = {above(lowest, chord.bass),
                  root + 2,
                  root + (chord.tones.size() < 3 ? 7 : chord.tones[1]),
                  root + 5,
                  root + (chord.tones.size() < 3 ? 7 : chord.tones[2]),
                  root + 9,
                  root + tone(3, 10)};
    return keys[within] + 12 * octave;
}

int keyUnder(const Chord& chord, int key, int places) {
    // Begins three half tones down, so that the second voice keeps at least a minor third away.
    // For a C major chord and key 64, one place gives 60 and two give 55. If the chord has too few
    // tones within reach, the voice runs an octave below.
    for (int lower = key - 3; lower > key - 24; lower--)
        for (int tone : chord.tones)
            if ((lower - chord.root - tone) % 12 == 0 && --places == 0)
                return lower;
    return key - 12;
}

} // namespace

void Part::tune(std::string_view text, How how) {
    auto [tune, bars] = readTune(text, song.beatsPerBar);
    for (int start = 0; start < song.now.beats; start += bars * song.beatsPerBar) {
        // Forgotten at each repeat, so a slide on the tune's first note has nothing to start from
        // and is played straight.
        int before = -1;
        for (const Written& note : tune) {
            double beat = start + note.beat;
            // The notes come in order of time, so all that follow would start after the section
            // too. A note that starts inside it keeps its full length.
            if (beat >= song.now.beats)
                break;
            int key = note.value + how.up;
            if (how.under)
                key = keyUnder(song.chordAt(beat + note.beats / 2), key, how.under); // it may lead into the next
            play(beat, note.beats, key, how.volume + (note.accented ? 3 : 0), note.slides ? before : -1);
            // Holds the key as it was played, after `up` and `under`, so that a second voice
            // slides from its own last note and not from the tune's.
            before = key;
        }
    }
}

void Part::figure(std::string_view text, How how) {
    auto [steps, bars] = readFigure(text, song.beatsPerBar);
    // The notation wants a length behind the note, so one is added; just the key is used.
    int lowest = readTune(seat.lowest + ":1", 4).music[0].value;
    for (int start = 0; start < song.now.beats; start += bars * song.beatsPerBar)
        for (const Written& step : steps)
            if (double beat = start + step.beat; beat < song.now.beats)
                play(beat, step.beats, keyOf(song.chordAt(beat), step.value, lowest) + how.up,
                     how.volume + (step.accented ? 3 : 0));
}

void Part::chords(std::string_view figure, How how) {
    auto [steps, bars] = readFigure(figure, song.beatsPerBar);
    int lowest = readTune(seat.lowest + ":1", 4).music[0].value;
    for (int start = 0; start < song.now.beats; start += bars * song.beatsPerBar)
        for (const Written& step : steps)
            for (const Chord& chord : song.now.chords) {
                // A step is cut at the borders of the chords and struck anew for each one: a step
                // over beats 0 to 4 with a change at 2 becomes two strikes of two beats. `from` is
                // not below `to` where step and chord don't meet.
                double from = std::max(start + step.beat, chord.beat);
                double to = std::min(start + step.beat + step.beats, chord.beat + chord.beats);
                int root = above(lowest, chord.root);
                for (int tone : chord.tones) {
                    // Each tone takes its lowest place from `lowest` up, which keeps the hand in
                    // one spot while the chords change. With 55 and a C7, the root is 60 and the
                    // seventh would be 58, so it moves to 70.
                    int key = above(lowest, chord.root + tone);
                    if (tone > 9 && key < root)
                        key += 12; // a seventh right under its root would only growl
                    if (from < to)
                        play(from, to - from, key + how.up, how.volume + (step.accented ? 3 : 0));
                }
            }
}

void Part::play(double beat, double beats, int key, double volume, int from) {
    const Song::Section& now = song.now;
    // All volumes here are in dB and therefore add up. The section's own loudness moves in a
    // straight line from `from` to `to` over its beats.
    volume += now.from + (now.to - now.from) * beat / now.beats;
    double moment = now.start + beat * now.beat;
    // The force goes in eighths, so that notes of nearly the same loudness are equal and
    // Part::record can use one sound for them: -6 dB gives 0.501 and becomes 0.5. The exact volume
    // is kept beside the note and applied when it is mixed.
    Note note{.pitch = pitchOf(key),
              .from = pitchOf(from < 0 ? key : from),
              .seconds = beats * now.beat,
              .force = std::clamp(std::round(8 * gainOf(volume)) / 8, 0.25, 1.25)};
    // A note that is struck again needs a breath before it, else both would run into one.
    for (size_t i = notes.size(); i-- > 0 && i + 8 > notes.size() && !isDrum;) {
        // Looks back over at most seven notes, enough for the chord struck before. One that has
        // the same pitch and ends within a millisecond of the new beginning is cut to four fifths.
        Note& before = notes[i].note;
        if (before.pitch == note.pitch && std::abs(notes[i].moment + before.seconds - moment) < 0.001)
            before.seconds *= 0.8;
    }
    // Added after the force is settled, so that the small differences don't ask for new sounds.
    double touch = Noise(static_cast<unsigned>(notes.size() + 1)).next(); // no two strokes are quite alike
    notes.push_back({note, moment, volume + touch});
}

// Clears the tape first, since Song::record passes the same one for part after part.
void Part::record(Stereo& tape, Ending ending) const {
    size_t length = tape.left.size();
    std::ranges::fill(tape.left, 0.0f);
    std::ranges::fill(tape.right, 0.0f);
    std::map<Note, Sound> known; // most notes come many times
    for (const Played& played : notes) {
        for (int side : seat.wide ? std::vector{-1, 1} : std::vector{0}) {
            Note note = played.note;
            note.side = side;
            // The whole note is the key, with its side, so the two takes of a wide part are
            // rendered separately while equal notes of one take share a sound.
            auto [entry, isNew] = known.try_emplace(note);
            if (isNew)
                entry->second = instrument(note);

            const std::vector<float>& samples = entry->second.samples;
            // Cosine and sine keep the power the same wherever the part sits: the middle gives
            // 0.707 on both sides, the far left 1 and 0. A wide part in the middle has its takes
            // at -0.75 and 0.75.
            double angle = (std::clamp(seat.side + 0.75 * side, -1.0, 1.0) + 1) * std::numbers::pi / 4;
            auto left = static_cast<float>(gainOf(played.volume) * std::cos(angle));
            auto right = static_cast<float>(gainOf(played.volume) * std::sin(angle));
            double moment = played.moment + (side > 0 ? 0.011 : 0); // two players are never quite together
            auto place = static_cast<size_t>(moment * sampleRate);
            // In a looping song, what rings past the end wraps round to the beginning, so the
            // repeat starts with the tail already sounding. Otherwise it is cut off at the end.
            for (size_t i = 0; i < samples.size() && (place + i < length || ending == Ending::loops); i++) {
                tape.left[(place + i) % length] += samples[i] * left;
                tape.right[(place + i) % length] += samples[i] * right;
            }
        }
    }
}

// A tune counts as a whole, a drum by one full stroke: it does not grow softer because its roll is loud.
double Part::loudness(const Stereo& tape) const {
    // Needs a first note for its pitch; Song::record passes over parts without notes before it
    // asks.
    if (isDrum)
        return loudestMoment(
            instrument({.pitch = notes[0].note.pitch, .from = notes[0].note.from, .seconds = 0.1, .force = 1}));
    return loudnessOf(tape.left, tape.right);
}

Part& Song::part(Instrument instrument, const Seat& seat) {
    // The deque leaves its elements where they are when it grows. Callers keep this reference and
    // drumParts keeps pointers, which a vector would break.
    return parts.emplace_back(*this, instrument, seat);
}

void Song::pace(int bars, double length) {
    // Eight bars of four beats in 16000 ms make 0.5 seconds a beat. The section in progress has
    // its own copy, so a new pace counts from the next section on.
    beatSeconds = length / 1000 / (bars * beatsPerBar);
}

void Song::section(std::string_view harmony, double loudness) {
    section(harmony, loudness, loudness);
}

void Song::section(std::string_view harmony, double from, double to) {
    auto [chords, bars] = readHarmony(harmony, beatsPerBar);
    // The new beginning is reckoned from the old section before that is replaced, so sections join
    // without a gap even where the pace changes.
    now = {.start = now.start + now.beats * now.beat,
           .beat = beatSeconds,
           .beats = bars * beatsPerBar,
           .from = from,
           .to = to,
           .chords = chords};
}

void Song::drums(std::string_view beat, std::string_view fill) {
    auto play = [&](std::string_view text, int first, int last) {
        auto [lines, bars] = readBeat(text, beatsPerBar);
        // The three loudnesses lie 5 dB apart: soft is -10 dB, plain -5 and loud 0.
        for (const DrumLine& line : lines)
            for (int start = first; start < last; start += bars * beatsPerBar)
                for (const Written& hit : line.hits)
                    if (start + hit.beat < last)
                        strike(line.drum, start + hit.beat, hit.beats, 5.0 * (hit.value - 2));
    };
    // The fill's length is needed first, because the beat is cut off where the fill begins. The
    // fill must not be longer than the section, or it would start before it.
    int fillBeats = readBeat(fill, beatsPerBar).bars * beatsPerBar;
    play(beat, 0, now.beats - fillBeats);
    play(fill, now.beats - fillBeats, now.beats);
}

void Song::strike(std::string_view drum, double beat, double beats, double volume) {
    constexpr int lowestKettle = 38; // a d
    // A tuned drum follows the harmony: it takes the bass of the chord at that beat, at 38 or
    // above. The others get the same key throughout.
    int key = drumNamed(drum).tuned ? keyOf(chordAt(beat), 1, lowestKettle) : 60;
    drumPart(drum).play(beat, beats, key, volume);
}

Part& Song::drumPart(std::string_view name) {
    auto known = drumParts.find(name);
    if (known != drumParts.end())
        return *known->second;
    // The first use of a name makes its part. The mark lets Part::play keep repeated strokes whole
    // and has the part measured by one stroke.
    const Drum& drum = drumNamed(name);
    Part& added = part(drum.strike, drum.seat);
    added.isDrum = true;
    drumParts.emplace(name, &added);
    return added;
}

const Chord& Song::chordAt(double beat) const {
    // Finds the first chord that begins after the beat and steps back one, so the first chord has
    // to begin at 0. The small margin lets a beat that rounding put just before a change have the
    // new chord. Past the section's end the last chord stays.
    auto after = std::find_if(now.chords.begin(), now.chords.end(),
                              [&](const Chord& chord) { return chord.beat > beat + 1e-6; });
    return *std::prev(after);
}

void Song::record(const std::filesystem::path& folder) {
    // `now` is the last section here, so its end is the length of all that was written. Half a
    // millisecond is left for rounding.
    double written = 1000 * (now.start + now.beats * now.beat);
    if (std::abs(written - milliseconds) > 0.5)
        throw std::runtime_error(name + " lasts " + std::to_string(written) + " ms, not "
                                 + std::to_string(milliseconds));
    // In 64 bits, since the product would outgrow an int at about 48.7 seconds.
    auto length = static_cast<size_t>(int64_t(milliseconds) * sampleRate / 1000);
    Desk desk(length, ending);
    Stereo tape(length);
    for (const Part& part : parts) {
        if (part.notes.empty())
            continue;
        part.record(tape, ending);
        desk.add(tape, part.seat, part.loudness(tape));
    }
    writeMp3(folder / (name + ".mp3"), desk.finish(beatSeconds * 0.75));
}
