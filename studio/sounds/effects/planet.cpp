// The Planet: electric and metallic, under a sky that is far too wide.

#include "Effects.h"

#include "Voice.h"

namespace {

// Fills the table of effects for one world from three helpers: bolt() for shots, flash() for
// lightning and field() for hum. The lambdas layer them with arcs, metal and thuds, tuned largely
// to these four pitches, and many give the sum a last volume curve, drive or room. Two entries end
// in loop(), and the tones of their fields are chosen to fit its length of 1 s. finished() runs
// each lambda once and sets the level.
constexpr double es = 156, ges = 185, aes = 208, bes = 233;

// A gun of charged metal.
Sound bolt(double pitch, double seconds, double charge) {
    Sound rod = ring(glide(pitch * 1.9, pitch, seconds * 0.4), 1.483, fade(seconds) * Curve(2.2) + Curve(0.6), seconds);
    return (rod * 0.7 + arc(pitch, seconds, 3) * charge)
        .lowpass(glide(4200, 1300, seconds))
        .volume(fade(seconds * 1.1));
}

// Lightning in a sky of metal: it tears, and the sky goes on ringing.
Sound flash(double seconds, double pitch, unsigned seed) {
    Sound tear = arc(pitch, 0.3, seed).volume(fade(0.35)) * 1.6 + noise(0.05, seed).highpass(1500).volume(fade(0.05));
    Sound sky = metal(pitch * 0.75, seconds) + metal(pitch * 0.77, seconds) * 0.8;
    return (tear + thunder(seconds, 3000, seed) * 0.7 + sky.lowpass(1400) * 0.5).room(1.3, 0.25);
}

// A field that hums, and beats because it is made of two.
Sound field(const Curve& pitch, double seconds, double edge) {
    // The 4 is added, not multiplied, so the beat keeps its speed at any pitch: twice 1.5 p + 4
    // lies 8 Hz above the third harmonic 3 p, which gives 8 beats a second.
    Sound two = tone(Wave::saw, pitch, seconds) + tone(Wave::saw, pitch * Curve(1.5) + Curve(4), seconds) * 0.7;
    return two.lowpass(edge, 1.3);
}

} // namespace

const std::vector<Effect> effects = {
    {"planetlight_a", plain, [] { return flash(1.3, bes, 5); }},
    {"planetlight_b", plain, [] { return flash(1.1, aes, 9); }},
    // Begun anew every 1.6 s while the wind blows, so it must come in where it would go on.
    {"planetwind", soft,
     [] {
         // The same curve with its period of 1.6 s moves both bands and the volume, so a copy
         // started 1.6 s later stands at the same point of the gust.
         Curve gust = surge(0.5, 1.6);
         Sound air =
             noise(1.9, 3).bandpass(gust * Curve(1150), 3) * 2.2 + noise(1.9, 4).bandpass(gust * Curve(420), 1) * 1.6;
         // Full until 1.62 s and gone at 1.89 s: the old wind fades only after the new one has
         // begun.
         return air.volume(gust * hold(1.62, 0.27));
     }},
    {"planetprockscoll", strong,
     [] {
         return (thud(78, 0.5) + grind(0.7, 5).volume(fade(0.8)) + metal(es * 1.5, 0.8) * 0.6
                 + explosion(0.7, 2400, 11) * 0.7)
             .drive(1.5);
     }},
    {"planetpgroupgrow", soft,
     [] {
         Sound swirl = field(glide(es / 2, es * 2, 1), 1.1, 1500).volume(wobble(9, 0.35)) + arc(es, 1.1, 13) * 0.35;
         return swirl.volume(rise(0.8) * hold(0.95, 0.1)).highpass(90);
     }},
    {"planetpgroupsplit", strong,
     [] {
         // The chance sets the pitch: 0 gives a bolt at 156 Hz, 1 gives one at 336.
         Sound flung = scatter(
             6, 0.12, [](double chance) { return bolt(es + 180 * chance, 0.5, 0.5); }, 7);
         return (flung * 0.7 + thud(70, 0.4) + noise(0.6, 3).bandpass(glide(3000, 500, 0.5), 1).volume(fade(0.6)))
             .drive(1.5)
             .room(0.9, 0.2);
     }},
    {"planetelecboltst", plain,
     [] {
         return (arc(es / 2, 0.7, 15) * 1.6 + bolt(es, 0.6, 0.4) + thud(66, 0.4) * 0.7).volume(fade(0.85)).drive(1.6);
     }},
    {"planetelecsphshot", rapid + 1, [] { return bolt(ges, 0.14, 0.6); }},
    {"planetlightboltapp", soft,
     [] {
         Sound near = ring(wobble(14, 0.1) * glide(es, es * 3, 1.3), 1.483, 1.4, 1.6) * 0.5 + arc(es, 1.6, 17) * 0.6;
         return near.lowpass(glide(600, 3200, 1.3)).volume(glide(0.15, 1, 1.3) * hold(1.35, 0.25));
     }},
    {"planetlightboltspl", plain,
     [] {
         Sound pieces =
             bolt(es * 2, 0.35, 0.8) + bolt(ges * 2, 0.35, 0.4).after(0.03) + bolt(bes * 2, 0.4, 0.4).after(0.06);
         return pieces.room(0.8, 0.2);
     }},
    {"planetsparrowdis", soft,
     [] {
         return metal(bes * 3, 0.25) * 0.6 + bolt(bes, 0.2, 0.2) + (metal(bes * 3.4, 0.2) * 0.5).after(0.035)
                + noise(0.08, 3).bandpass(2100, 1).volume(fade(0.08));
     }},
    {"planetlightgeysershot", soft,
     [] { return bubble(170) * 0.8 + bolt(aes, 0.24, 0.5).after(0.02) + thud(88, 0.15) * 0.4; }},
    {"planetlightgeyserjet", soft,
     [] {
         Sound jet = noise(1.3, 5).bandpass(flutter(19, 0.2) * Curve(900), 0.9) * 1.8 + arc(es / 2, 1.3, 19) * 0.8;
         return (jet + field(156, 1.3, 900) * 0.4).drive(1.4).loop(1);
     }},
    {"planetspthrowlaunch", soft,
     [] {
         return (bolt(ges * 0.75, 0.28, 0.3) + noise(0.28, 7).bandpass(glide(500, 1900, 0.15), 1.5))
             .volume(rise(0.01) * fade(0.33));
     }},
    // The ship's own voice. Everything else is silent for this second.
    {"planetshootthecore", blast,
     [] {
         // Both calls use the same words, length and falling curve, so the syllables coincide and
         // the voices stay a fifth apart: 140 and 210 Hz at the start, 105 and 157.5 at the end.
         auto say = [](double pitch) {
             return voice("sh:1.2 u - t th uh:0.8 - k o:1.2 r:1.2", glide(pitch, pitch * 0.75, 0.88), 0.88);
         };
         return say(140) + say(210) * 0.4;
     }},

    {"planetbossshieldoff", strong,
     [] {
         Sound shield =
             field(glide(es * 3, es / 3, 1.3), 1.7, 3200) + metal(es * 4, 1.2) * 0.5 + metal(es * 4.2, 1.2) * 0.4;
         Sound breaks = arc(es / 2, 1.3, 21).volume(fade(1.5));
         return (shield.volume(wobble(17, 0.4) * hold(0.7, 1)) + breaks).drive(1.4).room(1, 0.2);
     }},
    {"planetbossfireball", plain,
     [] {
         return (flame(0.7, 420, 2600, 23).volume(rise(0.02) * fade(0.8)) * 1.2 + bolt(es / 2, 0.5, 0.5)
                 + thud(72, 0.35))
             .drive(1.6);
     }},
    {"planetbossmultshot", soft,
     [] { return bolt(es, 0.3, 0.4) + bolt(bes, 0.26, 0.2).after(0.025) * 0.8 + thud(95, 0.18) * 0.5; }},
    {"planetbossbeamc", plain,
     [] {
         Curve up = glide(es / 2, es * 4, 1.5);
         Sound gathers = field(up, 1.55, 3000) + arc(es / 2, 1.55, 25) * 0.7;
         // Swells for 1.3 s and is cut within 70 ms from 1.48 s, near its highest pitch, so the
         // charge breaks off instead of dying away.
         return gathers.volume(rise(1.3) * wobble(10, 0.4) * hold(1.48, 0.07)).highpass(90);
     }},
    {"planetbossbeamr", plain,
     [] {
         // field(78) gives saws at 78 and 121 Hz and the square has 156, whole cycles in the loop
         // of 1 s, so the seam closes in phase. An odd pitch would give field() half a hertz and
         // break this.
         Sound beam = field(78, 1.3, 2600) + tone(Wave::square, 156, 1.3).lowpass(1800) * 0.5 + arc(78, 1.3, 27) * 0.9;
         return (beam + noise(1.3, 3).bandpass(1300, 0.7)).highpass(90).drive(2).loop(1);
     }},
    {"planetbossdropmine", soft,
     [] {
         return metal(ges * 2, 0.3) * 0.7 + thud(90, 0.22) + (arc(es * 2, 0.2, 29).volume(fade(0.2)) * 0.4).after(0.08);
     }},
    {"planetbossvertshot", plain,
     [] {
         // Both rings start on 156 Hz and part, one up to 468 and one down to 52, the same factor
         // of 3 either way.
         Sound apart = ring(glide(es, es * 3, 0.35), 1.483, 1.8, 0.6) + ring(glide(es, es / 3, 0.35), 1.483, 2.2, 0.6);
         return (apart * 0.6 + arc(es, 0.5, 31).volume(fade(0.5)) * 0.6).volume(fade(0.75)).room(0.8, 0.2);
     }},
    {"planetbossexp", blast + 1,
     [] {
         Sound core = field(glide(es * 2, es / 4, 1.2), 1.9, 2200).volume(fade(2)) * 0.5 + metal(es * 1.5, 1.9) * 0.5;
         // The hold comes last, after drive, so that the drive cannot lift the tail it lowers; it
         // closes at 1.98 s.
         return (explosion(1.9, 5000, 33) * 1.2 + core + arc(es / 3, 1.4, 35).volume(fade(1.6)) * 0.7 + thud(42, 0.9))
             .drive(1.6)
             .volume(hold(1.5, 0.48));
     }},
};
