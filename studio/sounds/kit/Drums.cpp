/*
 * Builds every drum from short tones and filtered noise, shapes them with fades and drives some of
 * them into distortion. The table at the end joins a written name to the function that strikes the
 * drum, to its seat at the desk and to the flag for tuning. A lookup by name hands out a reference
 * into that constant table, so nothing is copied and nobody has to free it.
 */
#include "Drums.h"

#include "Matter.h"

#include <stdexcept>

namespace {

Sound kick(const Note&) {
    // The fall from 210 to 52 Hz within 0.07 seconds makes the blow; the longer fade lets the low
    // end ring on after it.
    Sound body = tone(Wave::sine, glide(210, 52, 0.07), 0.4).volume(fade(0.42));
    Sound click = noise(0.012).lowpass(4000).volume(fade(0.012)) * 0.5;
    return (body + click).drive(1.6);
}

Sound snare(const Note& note) {
    Sound skin = tone(Wave::triangle, glide(260, 185, 0.03), 0.2).volume(fade(0.16));
    // A harder stroke lets the wires rattle longer: at force 1 they fade over 0.26 seconds, still
    // inside the 0.3 seconds of noise.
    Sound wires = noise(0.3).highpass(1400).lowpass(9000).volume(fade(0.12 + 0.14 * note.force));
    return (skin + wires * 0.75).drive(1.4);
}

Sound rimshot(const Note&) {
    Sound wood = tone(Wave::triangle, 810, 0.07) + tone(Wave::square, 1240, 0.07) * 0.4;
    return wood.volume(fade(0.07)).highpass(400);
}

Sound clap(const Note&) {
    // All three strokes reuse this one piece of noise. They begin at 0, 0.012 and 0.03 seconds,
    // and only the last has a long fade, so the ear hears several hands and one tail.
    Sound hand = noise(0.25, 3).bandpass(1300, 1.1);
    Sound together = hand.volume(fade(0.22)).after(0.03);
    return hand.volume(fade(0.02)) + hand.volume(fade(0.02)).after(0.012) + together;
}

// Six square waves in no simple ratio blur into a metallic hiss. A high `edge` cuts away most of
// their ground tones: at 7500 only the one at 8270 lies above it, and the rest is overtones and
// noise.
Sound cymbal(double seconds, double edge, unsigned seed) {
    Sound plate;
    for (double pitch : {3170.0, 4130.0, 5270.0, 6110.0, 7430.0, 8270.0})
        plate = plate + tone(Wave::square, pitch, seconds) * 0.1;
    return (plate + noise(seconds, seed)).highpass(edge).volume(fade(seconds));
}

Sound hat(const Note& note) {
    return cymbal(0.05 + 0.03 * note.force, 7500, 5);
}
Sound openHat(const Note&) {
    return cymbal(0.4, 6800, 6);
}
Sound ride(const Note&) {
    return cymbal(0.9, 6000, 7) * 0.5 + metal(2900, 0.5);
}
Sound crash(const Note&) {
    return cymbal(2.4, 3200, 8);
}
Sound shaker(const Note&) {
    return noise(0.09, 9).bandpass(6500, 1.2).volume(rise(0.025) * fade(0.1));
}

// The skin starts 1.7 times too high and settles in 0.06 seconds: the low tom falls from about 156
// to 92 Hz.
Sound tom(double pitch) {
    Sound skin = tone(Wave::sine, glide(pitch * 1.7, pitch, 0.06), 0.5).volume(fade(0.5));
    return (skin + noise(0.1, 4).lowpass(1800).volume(fade(0.07)) * 0.5).drive(1.3);
}

Sound highTom(const Note&) {
    return tom(175);
}
Sound midTom(const Note&) {
    return tom(130);
}
Sound lowTom(const Note&) {
    return tom(92);
}

Sound timpani(const Note& note) {
    Sound skin = tone(Wave::sine, glide(note.pitch * 1.15, note.pitch, 0.05), 1.3).volume(fade(1.4))
                 + tone(Wave::sine, note.pitch * 1.5, 0.9).volume(fade(0.9)) * 0.5
                 + tone(Wave::sine, note.pitch * 2, 0.5).volume(fade(0.6)) * 0.3;
    return skin + noise(0.08, 2).lowpass(700).volume(fade(0.07));
}

// A great drum and the gong behind it: something huge has fallen.
Sound gong(const Note& note) {
    // The skin sinks below the written note: at a pitch of 100 it slides from 130 to 63 Hz, while
    // the metal rings on for 5 seconds.
    Sound skin = tone(Wave::sine, glide(note.pitch * 1.3, note.pitch * 0.63, 0.8), 2).volume(rise(0.002) * fade(2));
    return skin + metal(note.pitch * 2, 5).volume(rise(0.01)) * 2;
}

Sound anvil(const Note&) {
    return metal(1150, 0.7) + noise(0.02).highpass(3000).volume(fade(0.02)) * 0.5;
}

// A breath before the great moment.
Sound wind(const Note& note) {
    double seconds = std::max(0.5, note.seconds);
    // The rise is multiplied by itself, so the wind stays faint for long and swells mostly near
    // its end.
    return noise(seconds).bandpass(glide(500, 6000, seconds), 1).volume(rise(seconds) * rise(seconds));
}

// A wave that rises, breaks at the end of its note and runs out.
Sound surf(const Note& note) {
    double rising = std::max(0.5, note.seconds), seconds = 4 * rising;
    // The fall is put off until the rise is over. A note of 2 seconds swells for 2 and runs out
    // within 8 in all.
    Curve size = rise(rising) * rise(rising) * later(rising, fade(3.5 * rising));
    // The cut-off climbs to 5000 Hz and then sinks to 0.12 of that, 600 Hz, as the water draws
    // back.
    Curve brightness = glide(300, 5000, rising) * later(rising, glide(1, 0.12, 3 * rising));
    return noise(seconds, 11).lowpass(brightness).highpass(180).volume(size);
}

Sound steam(const Note&) {
    return noise(0.5, 12).highpass(glide(5000, 2200, 0.4)).volume(rise(0.02) * fade(0.5));
}

// The last field marks the drums that follow the chord's bass, here timpani and gong; they are the
// ones that read the pitch of their note. A seat field that is left out keeps its default. Names
// must differ, since the first match wins.
const Drum kit[] = {
    {"kick", kick, {.volume = 8, .room = 0.02}},
    {"snare", snare, {.volume = 5, .side = 0.05, .room = 0.18}},
    {"rim", rimshot, {.volume = 3, .side = -0.2, .room = 0.2}},
    {"clap", clap, {.volume = 5, .side = -0.1, .room = 0.25}},
    {"hat", hat, {.volume = 2, .side = 0.35, .room = 0.04}},
    {"open", openHat, {.volume = 2, .side = 0.35, .room = 0.06}},
    {"ride", ride, {.volume = 1, .side = -0.4, .room = 0.08}},
    {"crash", crash, {.volume = 5, .side = -0.3, .room = 0.15}},
    {"shaker", shaker, {.volume = -3, .side = -0.5, .room = 0.1}},
    {"hightom", highTom, {.volume = 5, .side = 0.4, .room = 0.15}},
    {"midtom", midTom, {.volume = 5, .side = 0, .room = 0.15}},
    {"lowtom", lowTom, {.volume = 4, .side = -0.4, .room = 0.15}},
    {"timpani", timpani, {.volume = 6, .side = -0.15, .room = 0.4}, true},
    {"gong", gong, {.volume = 16, .side = 0, .room = 0.2}, true},
    {"anvil", anvil, {.volume = 1, .side = 0.3, .room = 0.35}},
    {"surf", surf, {.volume = 3, .side = 0, .room = 0.3}},
    {"steam", steam, {.volume = -1, .side = -0.45, .room = 0.25}},
    {"wind", wind, {.volume = 0, .side = 0, .room = 0.3}},
};

} // namespace

const Drum& drumNamed(std::string_view name) {
    for (const Drum& drum : kit)
        if (drum.name == name)
            return drum;
    // A misspelt name ends in an error that quotes it, so a beat cannot lose a drum unnoticed.
    throw std::runtime_error("no drum is called " + std::string(name));
}
