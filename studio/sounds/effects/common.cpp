// What all worlds share: menus, the player's ship and its four weapons, hits and explosions, the guests of the warps.

#include "Effects.h"

namespace {

// A bright beep of an old machine, note after note.
Sound jingle(std::vector<double> notes, double each, double last) {
    // Notes are laid over one another at their starting times, so an empty list gives an empty
    // sound.
    Sound all;
    for (size_t i = 0; i < notes.size(); i++) {
        // A note outlasts the step to the next by 0.6 of it, which ties the melody together. With
        // {1319, 1976}, 0.07 and 0.35, the first lasts 0.112 s, the second starts at 0.07 s, and
        // the whole ends at 0.42 s.
        double length = i + 1 < notes.size() ? each * 1.6 : last;
        Sound note = tone(Wave::pulse, notes[i], length) * 0.5 + ring(notes[i], 3, fade(length), length);
        // The fade is applied before the delay, so that it counts from the start of the note and
        // not from the start of the tune.
        all = all + note.lowpass(7000).volume(fade(length)).after(static_cast<double>(i) * each);
    }
    return all;
}

// The forward gun: a bolt that falls in pitch, heavier with each level.
Sound bolt(double pitch, double seconds, double weight) {
    // Pitch and filter fall over the same time, so the bolt grows duller as it sinks.
    Sound spark = tone(Wave::square, glide(pitch, pitch * 0.3, seconds), seconds).lowpass(glide(3800, 500, seconds));
    // This low push does not depend on `pitch`. A weight of 0 silences it, which lets a second
    // bolt be layered on top without doubling the bass.
    Sound push = tone(Wave::sine, glide(260, 70, seconds), seconds) * weight;
    return (spark * 0.6 + push).volume(fade(seconds));
}

// The rear gun: a dry puff of air with a tone that rises away from the ship.
Sound puff(double pitch, double seconds, double weight) {
    // The band of noise climbs one octave over the shot, well above the tone: for a pitch of 420
    // it runs from 840 to 1680, while the tone goes from 252 to 420.
    Sound air = noise(seconds, 3).bandpass(glide(pitch * 2, pitch * 4, seconds), 1.2);
    Sound push = tone(Wave::triangle, glide(pitch * 0.6, pitch, seconds), seconds) * weight;
    return (air + push).volume(fade(seconds));
}

// The seeker: a small voice that looks left and right.
Sound chirp(double pitch, double seconds, double weight) {
    Sound voice = ring(wobble(38, 0.18) * Curve(pitch), 1, 1.2, seconds);
    // The undertone lies an octave below and does not wobble, which gives the trembling voice a
    // steady footing.
    Sound low = tone(Wave::triangle, pitch / 2, seconds) * weight;
    return (voice + low).lowpass(4000).volume(rise(0.008) * fade(seconds));
}

// The spiral gun fires twelve times a second: hardly more than a heartbeat.
Sound tick(double pitch, double weight) {
    // At twelve shots a second there are 0.083 s between two of them, so 0.08 s lets each one end
    // before the next.
    Sound drop = tone(Wave::sine, glide(pitch, pitch / 2, 0.05), 0.08);
    Sound grain = noise(0.08, 5).bandpass(pitch * 5, 2) * 0.35;
    // Only the tone is weighted, so higher levels sound rounder as the grain keeps its strength.
    return (drop * weight + grain).volume(fade(0.08));
}

// A hovering hum, `perSecond` being the speed of its wobble. The overtone is made from the same
// curve at 1.5 times the pitch, so both sway together.
Sound saucer(double pitch, double perSecond) {
    Curve voice = wobble(perSecond, 0.22) * Curve(pitch);
    Sound hull = tone(Wave::triangle, voice, 2.4) + ring(voice * Curve(1.5), 2, 1.5, 2.4) * 0.4;
    // Holding for 1.6 s and fading for 0.8 s fills the 2.4 s exactly.
    return hull.lowpass(3000).volume(rise(0.15) * hold(1.6, 0.8)).room(0.6, 0.2);
}

// A falling whistle whose last two fifths fade out. The drive comes before the volume curve, so
// the fade does not weaken its roughness.
Sound dive(double high, double low, double seconds, double roughness) {
    Sound whistle = tone(Wave::square, wobble(17, 0.06) * glide(high, low, seconds), seconds);
    return whistle.coarse(11000)
        .lowpass(glide(4500, 1200, seconds))
        .drive(roughness)
        .volume(rise(0.02) * hold(seconds * 0.6, seconds * 0.4));
}

} // namespace

// A constant at this level would be private to its file, were it not declared extern in the
// header. The recipes capture nothing, because only then do they convert to the plain function
// pointer in Effect.
const std::vector<Effect> effects = {
    {"sonicboom", blast,
     [] {
         Sound crack = noise(0.2).highpass(500).volume(fade(0.12)) * 0.7;
         Sound boom = tone(Wave::sine, glide(190, 40, 0.5), 1.3).volume(fade(0.9));
         Sound wake = noise(1.3, 2).lowpass(glide(3500, 300, 0.9)).volume(fade(1.2)) * 2;
         // The three layers are driven as one sum, so they distort together, and the room is added
         // to the finished blast.
         return (crack + boom + wake).drive(2).room(1.2, 0.2);
     }},
    {"pickitem", plain,
     [] {
         return jingle({1319, 1976}, 0.07, 0.35);
     }},
    {"glasscrack", strong,
     [] {
         Sound crack = crackle(glide(900, 30, 0.25), 0.35).bandpass(3200, 1.5).volume(fade(0.35)) * 3;
         // Few shards here, 5 against the 26 of the breaking pane, so that a crack is not mistaken
         // for it.
         return noise(0.03).highpass(2500).volume(fade(0.03)) + crack + shards(5, 0.4, 4) * 0.5;
     }},
    {"glassbreak", blast,
     [] {
         Sound blow = noise(0.5).highpass(glide(900, 3500, 0.3)).volume(fade(0.4));
         Sound thud = tone(Wave::sine, glide(220, 80, 0.1), 0.2).volume(fade(0.2));
         return (blow + thud + shards(26, 1.3, 9)).room(0.8, 0.2);
     }},
    {"hiteffective", soft,
     [] {
         Sound bite = noise(0.14).bandpass(glide(2600, 700, 0.1), 0.7).volume(fade(0.1));
         Sound thud = tone(Wave::square, glide(360, 120, 0.08), 0.14).lowpass(1500).volume(fade(0.12));
         return (bite * 1.6 + thud * 0.6).drive(1.5);
     }},
    // Rings with every shot that an armour swallows: a dull knock.
    {"hitineffective", soft - 4,
     [] {
         // The two pitches stand at about 1.62 to 1, no simple interval, so they sound like a
         // struck plate and not like a chord.
         Sound plate = metal(430, 0.14) + metal(695, 0.1) * 0.6;
         return (plate + noise(0.03).bandpass(1100, 1).volume(fade(0.03))).lowpass(1700);
     }},
    {"explosion1", strong, [] { return explosion(1.5, 3800, 11).room(1, 0.15); }},
    {"explosion2", plain, [] { return explosion(0.8, 2600, 17); }},
    {"menuarrow", soft, [] { return tone(Wave::triangle, glide(700, 880, 0.03), 0.07).volume(fade(0.08)); }},
    {"menuselect", soft,
     [] {
         return jingle({659, 988}, 0.05, 0.12);
     }},
    {"menuconfirm", plain,
     [] {
         return jingle({523, 784, 1047, 1568}, 0.055, 0.35);
     }},
    {"powerup", strong,
     [] {
         // Three octaves in 0.7 s, with the filter opening alongside. The last of the seven sparks
         // starts at 0.48 s and rings until 0.93 s, just beyond the climb.
         Sound climb = tone(Wave::saw, glide(110, 880, 0.7), 0.9).lowpass(glide(300, 6000, 0.7), 3);
         Sound sparks = jingle({440, 554, 659, 880, 1109, 1319, 1760}, 0.08, 0.45);
         return climb.volume(rise(0.1) * hold(0.6, 0.25)) * 0.5 + sparks;
     }},
    {"oneup", strong,
     [] {
         return jingle({784, 988, 1175, 988, 1175, 1568, 1976}, 0.085, 0.5).echo(0.12, 0.25, 2);
     }},

    {"shot1l1", rapid, [] { return bolt(760, 0.11, 0.3); }},
    {"shot1l2", rapid + 0.5, [] { return bolt(640, 0.13, 0.7) + bolt(960, 0.1, 0) * 0.4; }},
    {"shot1l3", rapid + 1, [] { return (bolt(480, 0.17, 1.3) + bolt(725, 0.14, 0) * 0.6).drive(1.5); }},
    {"shot2l1", rapid, [] { return puff(420, 0.1, 0.5); }},
    {"shot2l2", rapid + 0.5, [] { return puff(360, 0.11, 0.9); }},
    {"shot2l3", rapid + 1, [] { return puff(290, 0.12, 1.4).drive(1.5); }},
    {"shot3l1", rapid, [] { return chirp(880, 0.11, 0.2); }},
    {"shot3l2", rapid + 0.5, [] { return chirp(740, 0.13, 0.5); }},
    {"shot3l3", rapid + 1, [] { return chirp(587, 0.14, 0.9); }},
    {"shot4l1", rapid - 1, [] { return tick(330, 0.7); }},
    {"shot4l2", rapid - 0.5, [] { return tick(280, 1); }},
    {"shot4l3", rapid, [] { return tick(230, 1.4); }},

    {"shipdie", blast,
     [] {
         // The wreck's falling tone lies under the explosion and starts with it.
         Sound fall = tone(Wave::saw, wobble(23, 0.1) * glide(900, 60, 1.1), 1.2).lowpass(1800);
         return explosion(1.4, 5000, 23) + fall.volume(fade(1.2)) * 0.5;
     }},
    {"shipdieheat", blast,
     [] {
         Sound hiss = noise(1.4).highpass(glide(5000, 1500, 1)).volume(rise(0.3) * fade(1.6));
         Sound melt = ring(glide(500, 70, 0.9), 0.5, 4, 1.4).volume(fade(1.3));
         // The explosion waits 0.25 s, until the hiss has nearly finished swelling.
         return hiss * 0.7 + melt * 0.6 + explosion(1.1, 2500, 31).after(0.25);
     }},
    {"shipdiecold", blast,
     [] {
         Sound freeze = ring(glide(600, 2400, 0.35), 3.5, 2, 0.4).volume(rise(0.3) * hold(0.3, 0.1)) * 0.4;
         // The shards break in at 0.33 s, while the freezing tone is in its last tenth of a
         // second, so no silence opens between them.
         return freeze + (shards(22, 1.1, 3) + explosion(0.9, 1600, 37) * 0.8).after(0.33);
     }},
    {"shipslide", rapid,
     [] {
         Sound scrape = noise(1.2).bandpass(wobble(7, 0.12) * Curve(2600), 3) + noise(1.2, 2).bandpass(900, 2);
         Sound grit = crackle(220, 1.2).bandpass(3400, 2) * 2;
         // The sound is made 0.2 s longer than its loop. The wobbles run 7 and 11 times a second,
         // both whole numbers, so they meet their own start again after the loop's one second.
         return (scrape + grit).volume(wobble(11, 0.25)).loop(1);
     }},
    {"shipboost", strong,
     [] {
         // Two curves multiplied: the first climbs to 2600 in 0.2 s, then the second brings it
         // down to a fifth, 520, by the end at 0.7 s.
         Sound jet = noise(0.7).bandpass(glide(350, 2600, 0.2) * later(0.2, glide(1, 0.2, 0.5)), 0.9);
         Sound push = tone(Wave::saw, glide(70, 190, 0.25), 0.7).lowpass(700);
         return (jet * 1.5 + push).volume(rise(0.02) * fade(0.8)).drive(1.8);
     }},
    {"shipweapon", soft,
     [] {
         Sound click = metal(620, 0.07) + noise(0.03).bandpass(2200, 2).volume(fade(0.03));
         // The click comes twice, the second time softer, and the tone enters at 0.08 s, right
         // after the second.
         return click + click.after(0.06) * 0.8 + tone(Wave::triangle, 523, 0.12).volume(fade(0.12)).after(0.08) * 0.6;
     }},

    {"ufolarge", soft, [] { return saucer(330, 6); }},
    {"ufosmall", soft, [] { return saucer(740, 10); }},
    // The last invaders take nine steps a second: each has to end before the next.
    {"invadersstep", rapid,
     [] { return tone(Wave::square, glide(120, 78, 0.08), 0.09).coarse(5000).lowpass(900).volume(fade(0.1)); }},
    {"galaxianstep", rapid,
     [] {
         // Two pitches of 0.04 s each fill the 0.08 s of the step.
         return tone(Wave::pulse, steps({147, 185}, 0.04), 0.08).coarse(6000).lowpass(1600).volume(fade(0.1));
     }},
    {"galaxianattack", soft, [] { return dive(1500, 260, 1.1, 0.6); }},
    {"galaxiankamikaze", plain,
     [] { return dive(2000, 180, 0.8, 3) + noise(0.8).lowpass(900).volume(rise(0.7)) * 0.2; }},
    {"yarsprepare", plain,
     [] {
         // Saw and ring share this curve, so they climb the three octaves in unison.
         Curve climb = glide(90, 720, 1);
         Sound swirl = tone(Wave::saw, climb, 1.05).bandpass(wobble(13, 0.5) * glide(400, 3000, 1), 2.5);
         // The swell takes 0.8 s and the cut only 0.05 s, so the sound breaks off at its height.
         return (swirl * 2 + ring(climb, 1.5, 2, 1.05) * 0.4).volume(rise(0.8) * hold(1, 0.05));
     }},
    {"yarsattack", strong,
     [] {
         Sound whirl = ring(wobble(21, 0.35) * glide(900, 140, 0.7), 2, 1.8, 0.8);
         Sound wind = noise(0.8).lowpass(glide(4000, 300, 0.6)) * 0.5;
         // The whirl has its own filter, while fade and drive treat whirl and wind as one.
         return (whirl.lowpass(glide(2800, 900, 0.6)) + wind).volume(fade(0.9)).drive(1.5);
     }},
};
