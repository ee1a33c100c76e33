/*
 * Turns single notes into sound: oscillators, rings or plucked strings give the raw tone, filters
 * colour it, and a loudness curve begins and ends it. Many cut-offs open further with the force of
 * the note. Instruments that are held make their sound a little longer than the note, and that
 * tail must be at least as long as the release given to `hold`, or the end is cut off. Nothing is
 * kept between notes, and `note.side` shifts tuning and phase so that two sides do not sound
 * alike.
 */
#include "Instruments.h"

#include <algorithm>
#include <numbers>

namespace instruments {

namespace {

// The pitch of a voice: it may slide in from the note before, and trembles once it is held.
Curve sung(const Note& note, double vibrato) {
    // The curve outlives this call, so it holds its own copy of the note.
    return Curve([=](double t) {
        double slide = std::clamp(t / 0.07, 0.0, 1.0);
        // The vibrato waits 0.22 seconds and is full at 0.62, so short notes stay straight.
        double swell = std::clamp((t - 0.22) / 0.4, 0.0, 1.0);
        double tremble = std::sin(2 * std::numbers::pi * 5.6 * t + note.side);
        // The slide is even in ratio, as the ear hears it: from 220 to 440 Hz it passes 311
        // halfway, not 330. A note that comes from its own pitch does not slide. `from` must not
        // be zero, because it divides.
        return note.from * std::pow(note.pitch / note.from, slide) * (1 + vibrato * swell * tremble);
    });
}

// Grows and dies away in so many seconds, but quicker when the note is short.
Curve swell(const Note& note, double attack, double release) {
    // A note of 0.2 seconds gets an attack of at most 0.05 and a release of at most 0.2, so that
    // it still reaches its full loudness.
    return rise(std::min(attack, note.seconds / 4)) * hold(note.seconds, std::min(release, note.seconds));
}

// Several saws that are never quite in tune with each other, nor one side with the other.
Sound ensemble(const Note& note, const Curve& pitch, int voices, double spread, double seconds) {
    // Uneven in pitch and begun at different moments of their swing: even steps would meet again and again.
    constexpr double places[] = {0.07, -0.62, 0.49, -0.97, 0.88, 0.29, -0.31},
                     phases[] = {0, 0.62, 0.27, 0.81, 0.44, 0.13, 0.7};
    Sound all(seconds);
    // `voices` must not exceed seven, the length of both tables; the strings use them all.
    for (int i = 0; i < voices; i++) {
        // With a spread of 0.006 and side 1 the first voice is tuned to 1 + 0.006 * 0.24, about
        // 1.0014 times the pitch.
        double detune = 1 + spread * (places[i] + 0.17 * note.side);
        // The shift by side is 0 at side -1 and 0.5 at side 1, so the phase does not go below zero
        // between them.
        all = all + tone(Wave::saw, pitch * Curve(detune), seconds, phases[i] + 0.25 * note.side + 0.25);
    }
    // Voices out of step add up in power rather than in height, so four of them are halved, not
    // quartered. An ensemble stays about as loud whatever its size.
    return all * (1 / std::sqrt(voices));
}

// What a guitar's loudspeaker lets through.
Sound cabinet(const Sound& sound) {
    // The band at 2300 Hz is taken from the unfiltered sound and laid on top, as the bark of the
    // loudspeaker.
    return sound.highpass(95).lowpass(4200, 0.9).lowpass(5200) + sound.bandpass(2300, 1.2) * 0.35;
}

} // namespace

Sound trumpet(const Note& note) {
    double seconds = note.seconds + 0.12;
    Sound body =
        ensemble(note, sung(note, 0.006), 2, 0.002, seconds) + tone(Wave::pulse, sung(note, 0.006), seconds) * 0.4;
    // The brightness bursts open and then settles to three quarters. At 440 Hz and force 1 it
    // reaches 900 + 440 * 6.5 = 3760 Hz; a soft note stays much darker.
    Curve open = line(500, 900 + note.pitch * (2.5 + 4 * note.force), 0.045) * later(0.05, glide(1, 0.75, 0.25));
    return body.lowpass(open, 1.1).volume(rise(0.018) * hold(note.seconds, 0.1));
}

Sound horn(const Note& note) {
    double seconds = note.seconds + 0.2;
    Curve open = line(250, 350 + note.pitch * (1.2 + 2.2 * note.force), 0.08);
    Sound body = ensemble(note, sung(note, 0.003), 3, 0.003, seconds);
    return body.lowpass(open, 0.8).volume(swell(note, 0.04, 0.18));
}

Sound lead(const Note& note) {
    double seconds = note.seconds + 0.12;
    Sound body = ensemble(note, sung(note, 0.008), 2, 0.004, seconds)
                 + tone(Wave::square, sung(note, 0.008) * Curve(0.5), seconds) * 0.35;
    Curve open = glide(7500, 2200 + 2500 * note.force, 0.3);
    return body.lowpass(open, 1.2).volume(rise(0.006) * hold(note.seconds, 0.1));
}

Sound guitar(const Note& note) {
    double seconds = note.seconds + 0.1;
    Sound body = tone(Wave::saw, sung(note, 0.011), seconds) + tone(Wave::pulse, sung(note, 0.011), seconds) * 0.5;
    Sound pick = noise(0.02).bandpass(2500, 1).volume(fade(0.02));
    // The level sinks before the drive, not after it, so the distortion eases as the note is held.
    Sound amplified = (body.lowpass(2600) + pick).volume(later(0.1, glide(1, 0.5, 1.5))).drive(5);
    // The cabinet must come after the drive, for it tames the harsh overtones that the drive has
    // just made.
    return cabinet(amplified).volume(rise(0.004) * hold(note.seconds, 0.07));
}

Sound flute(const Note& note) {
    double seconds = note.seconds + 0.15;
    Sound body = ring(sung(note, 0.007), 1, 0.35 + 0.3 * note.force, seconds);
    // Breath is strongest as the note is blown and drops to about a third once the tone stands.
    Sound breath = noise(seconds, 3).bandpass(note.pitch * 2, 4).volume(later(0.08, glide(1, 0.35, 0.1)));
    return (body + breath * 0.25).volume(rise(0.05) * hold(note.seconds, 0.13));
}

Sound violin(const Note& note) {
    double seconds = note.seconds + 0.2;
    Sound body = ensemble(note, sung(note, 0.009), 2, 0.003, seconds).lowpass(3800, 0.8);
    // These two resonances stay where they are whatever note is played, as in a wooden body, so
    // the colour changes from note to note.
    Sound wood = body.bandpass(480, 1.5) * 0.6 + body.bandpass(1100, 2) * 0.4;
    return (body * 0.6 + wood).volume(swell(note, 0.07, 0.18));
}

Sound strings(const Note& note) {
    double seconds = note.seconds + 0.45;
    Sound body = ensemble(note, sung(note, 0.003), 7, 0.006, seconds);
    Curve open = line(900, 1500 + 2600 * note.force, 0.25);
    return body.lowpass(open).highpass(130).volume(swell(note, 0.13, 0.4));
}

Sound pad(const Note& note) {
    double seconds = note.seconds + 0.9;
    Sound body = ensemble(note, note.pitch, 5, 0.007, seconds) + tone(Wave::triangle, note.pitch, seconds);
    // The pitch itself has no vibrato here; the slow sway of this cut-off, about three seconds a
    // swing, keeps a long chord alive.
    Curve open = wobble(0.31, 0.3) * Curve(700 + 900 * note.force);
    return body.lowpass(open, 1.1).volume(rise(0.35) * hold(note.seconds, 0.85));
}

Sound glass(const Note& note) {
    double seconds = note.seconds + 1.1;
    Sound rims(seconds);
    constexpr double partials[][2] = {{1, 1}, {2.003, 0.4}, {3.02, 0.22}, {5.41, 0.1}};
    for (auto [ratio, share] : partials) {
        // Each partial trembles at its own speed, the higher the faster: at side 0 the first at
        // 5.2 and the last at about 9.2 swings a second. They never pulse as one.
        Curve rubbed = wobble(4.3 + 0.9 * ratio + 0.6 * note.side, 0.25) * Curve(share);
        rims = rims + tone(Wave::sine, sung(note, 0.002) * Curve(ratio), seconds, 0.3 * note.side + 0.3).volume(rubbed);
    }
    return rims.volume(rise(0.2) * hold(note.seconds, 1));
}

Sound choir(const Note& note) {
    double seconds = note.seconds + 0.5;
    Sound throat = ensemble(note, sung(note, 0.006), 5, 0.006, seconds);
    // Three fixed bands act as the formants of a sung vowel. They must not move with the pitch, or
    // the vowel would change with every note.
    Sound mouth = throat.bandpass(680, 5) * 1.6 + throat.bandpass(1120, 7) * 1.1 + throat.bandpass(2700, 8) * 0.6;
    return (mouth * 2 + throat.lowpass(500) * 0.5).volume(rise(0.16) * hold(note.seconds, 0.45));
}

Sound organ(const Note& note) {
    double seconds = note.seconds + 0.1;
    Sound pipes(seconds);
    // Each pair is a pitch ratio and its share: 0.5 sounds an octave below the note, 8 three
    // octaves above.
    constexpr double stops[][2] = {{0.5, 0.5}, {1, 1}, {2, 0.7}, {3, 0.35}, {4, 0.4}, {8, 0.15}};
    for (auto [ratio, share] : stops)
        pipes = pipes + tone(Wave::sine, wobble(6.2, 0.002) * Curve(note.pitch * ratio), seconds) * share;
    return pipes.volume(rise(0.015) * hold(note.seconds, 0.08));
}

Sound power(const Note& note) {
    double seconds = note.seconds + 0.08;
    bool damped = note.seconds < 0.18;
    Sound strummed(seconds);
    int order = 0;
    for (double ratio : {1.0, 1.5, 2.0}) {
        // The last number differs for each string and side: with sides from -1 to 1 it runs from 4
        // to 6, 7 to 9 and 10 to 12, so no two are the same.
        Sound each = string(note.pitch * ratio * (1 + 0.0012 * note.side), 0.35, seconds, 5 + 3 * order + note.side);
        // The strings follow each other by 3 milliseconds, like a strum. `order` goes up here, so
        // it has to stay behind the line above that reads it.
        strummed = strummed + each.after(0.003 * order++) * (ratio == 1 ? 1 : 0.7);
    }
    if (damped)
        strummed = strummed.lowpass(glide(2200, 400, 0.09)).volume(fade(0.45)) * 1.5;
    // All strings go through one drive together, which lets them grate against each other as in a
    // real amplifier; driven one by one they would not.
    Sound amplified = cabinet(strummed.lowpass(3500).drive(9));
    return amplified.volume(rise(0.002) * hold(note.seconds, damped ? 0.03 : 0.07)) * (damped ? 1.4 : 1);
}

Sound stab(const Note& note) {
    double seconds = note.seconds + 0.15;
    Sound body = ensemble(note, note.pitch, 5, 0.007, seconds);
    return body.lowpass(glide(1500 + 6000 * note.force, 500, 0.25), 1.4).volume(hold(note.seconds, 0.12));
}

Sound piano(const Note& note) {
    // High strings ring shorter: 4.5 seconds at 220 Hz, but about 2.8 at 880.
    double seconds = note.seconds + 0.25, ringing = 4.5 * std::pow(220 / note.pitch, 0.35);
    // The overtones fade sooner than the whole tone, so a held note grows rounder as it dies.
    Sound body = ring(note.pitch, 1, fade(ringing * 0.7) * Curve(0.6 + 1.1 * note.force), seconds)
                 + ring(note.pitch * 1.002, 2, fade(ringing * 0.4) * Curve(0.8 * note.force), seconds) * 0.5;
    Sound hammer = noise(0.03).bandpass(1600, 1).volume(fade(0.03)) * (0.4 * note.force);
    return (body.volume(fade(ringing)) + hammer).volume(rise(0.002) * hold(note.seconds, 0.22));
}

Sound harp(const Note& note) {
    // A plucked string rings for at least 0.8 seconds and its release, however short the note: one
    // of 0.2 still lasts 1.2.
    double seconds = std::max(note.seconds, 0.8) + 0.4;
    return string(note.pitch, 0.75 - 0.3 * note.force, seconds, 7).volume(hold(seconds - 0.4, 0.4));
}

Sound bell(const Note& note) {
    // A bell cannot be held or stopped: it lasts 2.2 seconds and takes no heed of the note's
    // length.
    Sound high = ring(note.pitch, 3.501, fade(0.9) * Curve(1.8 * note.force), 2.2);
    return (high + ring(note.pitch * 0.998, 1, 0.2, 2.2) * 0.6).volume(rise(0.002) * fade(2.6));
}

Sound musicBox(const Note& note) {
    Sound tine = tone(Wave::sine, note.pitch, 1.6).volume(fade(1.7))
                 + tone(Wave::sine, note.pitch * 4.08, 0.5).volume(fade(0.5)) * 0.35
                 + tone(Wave::sine, note.pitch * 9.1, 0.1).volume(fade(0.12)) * 0.2;
    return tine.volume(rise(0.001));
}

Sound pulse(const Note& note) {
    double seconds = note.seconds + 0.08;
    // The second voice is slightly sharp and beats against the first, twice a second at 500 Hz.
    Sound body = tone(Wave::pulse, note.pitch, seconds) + tone(Wave::pulse, note.pitch * 1.004, seconds) * 0.5;
    return body.lowpass(glide(2500 + 4000 * note.force, 900, 0.15)).volume(fade(0.6) * hold(note.seconds, 0.07));
}

Sound bass(const Note& note) {
    double seconds = note.seconds + 0.06;
    Sound wire = tone(Wave::saw, note.pitch, seconds) + tone(Wave::square, note.pitch, seconds) * 0.5;
    Curve open = glide(900 + 2400 * note.force, 320, 0.18);
    Sound deep = tone(Wave::sine, note.pitch, seconds) * 0.4;
    // The sine joins after the filter, so the ground stays firm when the cut-off closes to 320 Hz.
    return (wire.lowpass(open, 1.1) + deep).volume(rise(0.003) * hold(note.seconds, 0.05)).drive(1.2);
}

Sound deepBass(const Note& note) {
    double seconds = note.seconds + 0.12;
    // Without vibrato only the slide from the note before is left.
    Sound body = tone(Wave::triangle, sung(note, 0), seconds) + ring(sung(note, 0), 2, fade(0.4), seconds) * 0.5;
    return body.lowpass(900).volume(rise(0.01) * hold(note.seconds, 0.1));
}

Sound growl(const Note& note) {
    double seconds = note.seconds + 0.06;
    Sound body = tone(Wave::saw, note.pitch, seconds) + tone(Wave::saw, note.pitch * 1.006, seconds)
                 + tone(Wave::square, note.pitch / 2, seconds) * 0.6;
    Curve bite = glide(300 + 3200 * note.force, 260, 0.16);
    // The drive comes before the loudness curve, so the bite is just as rough while the note fades
    // out.
    return body.lowpass(bite, 2.5).drive(1.8).volume(rise(0.003) * hold(note.seconds, 0.05));
}

} // namespace instruments
