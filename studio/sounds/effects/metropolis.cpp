// The Metropolis: clean and electric, all hum, sparks and servos. Its guns are tuned to the chords of the city.

#include "Effects.h"

#include "Voice.h"

namespace {

// Describes the effects of a city world as a table of names, target loudnesses and lambdas. Five
// helpers supply the guns, motors, locks, swings and horns; they take pitch and length, so one
// helper serves very different entries. Longer scenes put such pieces on a time line with after(),
// and some start times depend on how long another piece lasts, so lengths and delays have to be
// changed together. Drive, filters and a last volume() then bind the sum. finished() calls the
// lambdas one at a time and sets the final level.
constexpr double b = 247, d = 294, e = 330, fis = 370, a = 440;

// An electric gun: a spark that drops on its note.
Sound zap(double pitch, double seconds, double bite) {
    // Falls from 2.5 times the note within the first 35 %: zap(e, 0.14, 2.5) drops from 825 to 330
    // Hz in 49 ms.
    Curve drop = glide(pitch * 2.5, pitch, seconds * 0.35);
    Sound spark = ring(drop, 2, fade(seconds * 1.4) * Curve(bite), seconds);
    Sound air = noise(seconds, 3).bandpass(drop * Curve(2.6), 1.2);
    return (spark + air * 0.9).lowpass(3600).volume(rise(0.002) * fade(seconds * 1.1));
}

// A motor that turns something heavy, and turns it exactly.
Sound servo(double from, double to, double seconds) {
    Curve speed = glide(from, to, seconds * 0.8);
    // The factor 3.01 sets the triangle just beside three times the speed, 2 Hz off at 200, so the
    // two rub instead of melting together.
    Sound motor = tone(Wave::pulse, speed, seconds) * 0.5 + tone(Wave::triangle, speed * Curve(3.01), seconds) * 0.5;
    Sound gears = noise(seconds, 5).bandpass(speed * Curve(7), 4) * 0.6;
    // The volume begins to fall at 70 % of the time, just before the speed arrives at 80 %, so the
    // motor dies away as it reaches its end.
    return (motor.lowpass(2600).highpass(140) + gears).volume(rise(0.03) * hold(seconds * 0.7, seconds * 0.3));
}

// Clean steel that locks in its place.
Sound lock(double pitch, double seconds) {
    return metal(pitch, seconds) * 0.7 + thud(pitch / 4, seconds * 0.6) * 0.7 + noise(0.012).volume(fade(0.012)) * 0.5;
}

// Something is swung: it is brightest half way.
Sound swing(double low, double high, double seconds) {
    // The second glide is a factor, low / high, so it leads back to low: from 260 up to 1900, then
    // times 260 / 1900 to 260 again. The two parts take 40 and 60 % of the time.
    Curve sweep = glide(low, high, seconds * 0.4) * later(seconds * 0.4, glide(1, low / high, seconds * 0.6));
    return noise(seconds, 7).bandpass(sweep, 1.8).volume(rise(seconds * 0.35) * hold(seconds * 0.4, seconds * 0.6)) * 2;
}

// A horn with two notes, and how it bends while the car passes.
Sound horn(double low, double high, double seconds) {
    // Both notes are multiplied by this curve, so the interval between them stays the same while
    // they sink to 0.84, the 587 to 493 Hz.
    Curve passing = later(seconds * 0.25, glide(1, 0.84, seconds * 0.5));
    Sound reeds = tone(Wave::pulse, passing * Curve(low), seconds) + tone(Wave::pulse, passing * Curve(high), seconds);
    return reeds.lowpass(2800).bandpass(1100, 0.6) + reeds.lowpass(900) * 0.4;
}

} // namespace

const std::vector<Effect> effects = {
    // Strikes anew before it has rolled away.
    {"metthunder", soft - 1, [] { return thunder(2.3, 2600, 41) + arc(b / 2, 0.25, 5).volume(fade(0.25)) * 0.5; }},
    {"mettraindoor", plain,
     [] {
         Sound air = noise(0.9, 3).bandpass(glide(3400, 1300, 0.5), 0.9).volume(rise(0.02) * fade(0.8));
         // The servo runs 0.55 s and the second lock falls at 0.55 s; move one and the other must
         // follow.
         return lock(620, 0.2) * 0.6 + air * 1.3 + servo(110, 175, 0.55) * 0.7 + lock(410, 0.35).after(0.55);
     }},
    {"mettrainmorph", strong,
     [] {
         Sound turning = servo(98, 196, 0.7) + servo(247, 147, 0.8).after(0.55) + servo(165, 330, 0.6).after(1.2);
         // Each lock falls 40 to 50 ms before its motor stops: the servos end at 0.7, 1.35 and 1.8
         // s, the locks come at 0.66, 1.3 and 1.75.
         Sound locks = lock(330, 0.4).after(0.66) + lock(280, 0.4).after(1.3) + lock(190, 0.6).after(1.75) * 1.4;
         return (turning * 0.6 + locks * 1.3).drive(1.4).room(0.6, 0.15);
     }},
    {"mettrainactsaber", strong,
     [] {
         // The upper saw ends at 1.005 times b, not at b, so it beats slowly with the second
         // harmonic of the lower one, about 1.2 times a second.
         Sound blade =
             tone(Wave::saw, glide(b / 4, b / 2, 0.35), 1.3) + tone(Wave::saw, glide(b / 2, b * 1.005, 0.35), 1.3);
         Sound light = blade.lowpass(glide(400, 3800, 0.35) * later(0.35, glide(1, 0.3, 0.9)), 2);
         return (light + arc(b / 2, 0.4, 9).volume(fade(0.4)) * 0.7)
             .volume(rise(0.04) * hold(0.5, 0.8) * wobble(31, 0.1));
     }},
    {"metpowerpexp", blast,
     [] {
         Sound power = tone(Wave::saw, glide(b, 31, 1.7), 2.4).lowpass(glide(2400, 200, 1.7), 2).volume(hold(0.6, 1.5));
         Sound sparks = arc(98, 1.6, 11).volume(fade(1.8));
         // The hold comes after room(), so it shapes what the room adds too and closes the whole
         // at 2.5 s.
         return (explosion(2.4, 4200, 43) + power * 0.5 + sparks * 0.6).room(1, 0.15).volume(hold(1.9, 0.6));
     }},
    {"metalienheadshot", rapid + 1,
     [] {
         // Something wet leaves a mouth.
         Sound lips = tone(Wave::sine, glide(160, 420, 0.07), 0.15)
                      + tone(Wave::triangle, wobble(40, 0.2) * Curve(b / 2), 0.15) * 0.5;
         return (lips + noise(0.15, 3).bandpass(glide(500, 1400, 0.08), 4)).volume(rise(0.01) * fade(0.17));
     }},
    {"metblastkickbl", strong,
     [] {
         Sound beam =
             tone(Wave::saw, b / 2, 0.6) + tone(Wave::saw, b * 1.003, 0.6) + tone(Wave::square, fis, 0.6) * 0.5;
         // Drive comes first, so the filter also sweeps over the overtones it adds: open at 6000
         // after 0.2 s, then from 0.25 s shut to 0.03 of that, 180 Hz.
         Sound open = beam.drive(2).lowpass(glide(400, 6000, 0.2) * later(0.25, glide(1, 0.03, 0.25)), 1.5);
         return (open + thud(62, 0.4) * 1.5 + arc(b, 0.4, 13) * 0.4).volume(rise(0.005) * hold(0.25, 0.32));
     }},
    {"metcarhorn1", soft,
     [] {
         Sound beep = horn(587, 740, 0.5);
         // One beep is cut twice. The short cut is over at 0.13 s, so the long one at 0.17 s
         // leaves a gap of 40 ms.
         return beep.volume(rise(0.01) * hold(0.1, 0.03)) + beep.volume(rise(0.01) * hold(0.3, 0.12)).after(0.17);
     }},
    {"metcarhorn2", soft, [] { return horn(392, 494, 0.75).volume(rise(0.015) * hold(0.5, 0.22)); }},
    {"metchandgoch", soft,
     [] {
         Curve up = glide(e / 2, e * 3, 1.45);
         Sound whine = tone(Wave::triangle, up, 1.5) + tone(Wave::pulse, up * Curve(0.5), 1.5) * 0.4;
         return (whine.lowpass(3000) + arc(e / 4, 1.5, 15) * 0.2).volume(rise(1.2) * wobble(18, 0.25) * hold(1.4, 0.1));
     }},
    {"metchandgogo", plain,
     [] {
         Sound jet = noise(0.85, 5).bandpass(glide(2900, 500, 0.7), 1) * 1.8;
         Sound note = tone(Wave::saw, glide(e * 2, e / 2, 0.6), 0.85).lowpass(glide(3500, 500, 0.6));
         return (jet + note * 0.7 + thud(90, 0.25)).volume(fade(1)).drive(1.5);
     }},
    {"methpillarpass", plain, [] { return (swing(260, 1900, 1.05) + swing(90, 420, 1.05) * 1.5).drive(1.4); }},

    {"metshipshot", rapid + 1, [] { return zap(e, 0.14, 2.5); }},
    {"metpropcanon", soft,
     [] {
         Sound jet = flame(2, 520, 4200, 17) + tone(Wave::saw, glide(b / 2, b / 3, 2), 2).lowpass(700) * 0.5;
         return jet.volume(rise(0.03) * later(0.15, glide(1, 0.5, 0.6)) * hold(1.7, 0.3));
     }},
    {"metpropcanshot", rapid + 1, [] { return zap(d, 0.15, 1.8) + zap(d * 1.5, 0.12, 1).after(0.025) * 0.5; }},
    {"metproxminesdropmine", soft, [] { return lock(840, 0.1) * 0.5 + lock(560, 0.16).after(0.05); }},
    {"metproxminesmineact", soft,
     [] {
         // The root makes the gaps shrink: the beeps start at 0, 0.21, 0.29, 0.36, 0.41, 0.46 and
         // 0.51 s. Dividing by 9.0 matters, because i / 9 in whole numbers would be 0 for each of
         // them. The pitch climbs from 880 to 1030 Hz.
         Sound beeps;
         for (int i = 0; i < 7; i++) // closer and closer
             beeps = beeps
                     + tone(Wave::pulse, a * 2 + 25 * i, 0.035)
                           .lowpass(2600)
                           .volume(hold(0.025, 0.01))
                           .after(0.62 * std::sqrt(i / 9.0));
         return beeps;
     }},
    {"metproxminesmineexp", strong,
     [] { return explosion(0.9, 4600, 47) + arc(b, 0.6, 19).volume(fade(0.6)) * 0.8 + zap(a, 0.3, 5) * 0.5; }},
    {"metrailbeamblast", rapid + 1, [] { return zap(fis, 0.16, 3.2); }},
    {"metrotcannonshot", rapid, [] { return zap(b, 0.1, 1.2); }},
    {"metdroneshot", rapid, [] { return zap(b * 0.75, 0.11, 2.2); }},

    {"metminibackshot", rapid + 1, [] { return zap(d * 0.75, 0.13, 2.8) + thud(120, 0.08) * 0.4; }},
    {"metminifrontshot", rapid,
     [] { return zap(d / 2, 0.12, 3.5) + noise(0.05, 5).bandpass(1300, 1).volume(fade(0.05)) * 0.4; }},
    {"metminiseekshot", plain,
     [] {
         Sound eye = ring(wobble(13, 0.12) * glide(a / 2, a * 2, 0.45), 1.5, 1.6, 0.55).lowpass(3000);
         return eye.volume(rise(0.05) * fade(0.75)) + thud(95, 0.2) * 0.7;
     }},

    {"metbosswalk", plain,
     [] {
         // Up with a whine, down with all its weight: one pace.
         Sound step =
             servo(124, 208, 0.3) * 0.35
             + (thud(68, 0.3) + lock(190, 0.3) + iron(150, 0.25) * 0.6 + grind(0.2, 5).volume(fade(0.25)) * 0.7)
                   .after(0.29);
         // The copy starts exactly where the loop turns over, so what follows the seam is the
         // beginning of the same step. The delay and the loop length have to stay equal.
         return (step + step.after(0.618)).drive(1.5).loop(0.618);
     }},
    {"metbosschshotc", plain,
     [] {
         Curve up = glide(b / 4, b * 2, 1.5);
         Sound core = tone(Wave::saw, up, 2) + tone(Wave::saw, up * Curve(1.498), 2) * 0.7;
         Sound sparks = arc(b / 2, 2, 21).volume(rise(1.5));
         // It swells for 1.2 s, is let go at 1.5 s, when pitch and filter have arrived, and is
         // gone at 1.95 s, before the samples end at 2 s.
         return (core.lowpass(glide(300, 3600, 1.5), 2) + sparks * 0.6).volume(rise(1.2) * hold(1.5, 0.45)).drive(1.3);
     }},
    {"metbosschshotr", blast,
     [] {
         // The saws start a fifth apart, at about 741 and 1111 Hz, and end a fourth apart, at 62
         // and 82, so the bolt does not just slide down as one chord.
         Sound bolt =
             tone(Wave::saw, glide(b * 3, b / 4, 0.5), 1.1) + tone(Wave::saw, glide(b * 4.5, b / 3, 0.5), 1.1) * 0.6;
         Sound wake = arc(b / 2, 1.1, 23) * 0.6 + noise(1.1, 3).lowpass(glide(4000, 300, 0.8)) * 1.2;
         return (bolt.lowpass(glide(5000, 500, 0.7), 1.5) + wake + thud(52, 0.6) * 1.5).volume(fade(1.2)).drive(2.2);
     }},
    {"metbossgunshot", soft, [] { return zap(b / 2, 0.28, 4) + thud(80, 0.18) + lock(460, 0.15) * 0.3; }},
    {"metbosshashiatt", plain,
     [] {
         // The metal strikes at 0.18 s, just before the swing of 0.22 s has ended, so the blow
         // cuts into the rush of air.
         return swing(500, 2600, 0.22) * 0.8 + (metal(880, 0.35) + metal(905, 0.3) + lock(240, 0.2)).after(0.18) * 0.8;
     }},
    {"metbossswslash", strong,
     [] {
         Sound blade =
             tone(Wave::saw, glide(b / 2, b * 1.4, 0.16) * later(0.16, glide(1, 0.4, 0.35)), 0.6).lowpass(2600, 2);
         return blade.volume(rise(0.08) * hold(0.15, 0.4)) * 0.8 + swing(600, 4200, 0.5) * 1.3
                + metal(1250, 0.4).after(0.1) * 0.2;
     }},
    {"metbossskyslash", strong,
     [] {
         Sound windows = shards(16, 0.9, 5).lowpass(6000) * 0.4;
         return (swing(110, 900, 0.75) * 2 + grind(0.7, 9).volume(rise(0.1) * fade(0.9)) * 0.6 + windows.after(0.1))
             .drive(1.4);
     }},
    {"metbossciv1", soft - 2,
     [] {
         // The two voices differ in pitch, wobble and start, so they are heard as two and not as
         // an echo.
         Sound first =
             voice("a:3 ae", wobble(7, 0.04) * glide(560, 880, 0.15) * later(0.2, glide(1, 0.6, 0.9)), 0.9, 0.8);
         Sound second =
             voice("e i:3", wobble(8, 0.05) * glide(800, 1050, 0.1) * later(0.2, glide(1, 0.65, 0.8)), 0.8, 0.7);
         return (first + second.after(0.12) * 0.7).volume(rise(0.03) * fade(1.6)).lowpass(3600).room(0.4, 0.2);
     }},
    {"metbossciv2", soft - 2,
     [] {
         Sound first =
             voice("u a:3", wobble(8, 0.05) * glide(480, 760, 0.2) * later(0.25, glide(1, 0.55, 0.8)), 0.9, 0.85);
         Sound second =
             voice("a:2 u", wobble(7, 0.04) * glide(700, 980, 0.15) * later(0.2, glide(1, 0.5, 0.8)), 0.8, 0.75);
         return (first + second.after(0.18) * 0.7).volume(rise(0.03) * fade(1.6)).lowpass(3600).room(0.4, 0.2);
     }},
    {"metbossheadshot", soft, [] { return zap(fis / 2, 0.3, 3) + zap(fis, 0.25, 2).after(0.04) * 0.5; }},
    {"metbossdropweapon", strong,
     [] {
         Sound spin = (metal(310, 1.4) + noise(1.4, 3).bandpass(900, 2)).volume(wobble(8.3, 0.8) * fade(1.6));
         return lock(170, 0.5) + servo(180, 60, 0.3) * 0.4 + spin.after(0.15) * 2;
     }},
    {"metbosslosearm", blast,
     [] {
         Sound torn = iron(88, 1.2) + iron(131, 0.9).after(0.13) + grind(1.2, 13).volume(fade(1.4));
         Sound motors = tone(Wave::saw, flutter(13, 0.1) * glide(340, 45, 1.8), 2.1).lowpass(1100).volume(fade(2.4));
         return (torn + arc(b / 2, 1.7, 25).volume(fade(2)) + motors * 0.7 + explosion(0.9, 3000, 51) * 0.8).drive(1.5);
     }},
    {"metbosspickskysc", strong,
     [] {
         Sound ground = grind(1.5, 17) * 1.4 + noise(1.5, 5).lowpass(380) * 1.6;
         return (ground.volume(rise(0.12) * fade(2)) + shards(18, 1.2, 7).after(0.2) * 0.7 + servo(104, 176, 1.1) * 0.3)
             .drive(1.5);
     }},
    {"metbossdie", blast + 1,
     [] {
         Sound power = tone(Wave::saw, flutter(9, 0.06) * glide(b, 24, 2), 2.5)
                       + tone(Wave::saw, glide(b * 1.5, 37, 2), 2.5) * 0.7;
         Sound sparks = arc(61, 2.5, 27).volume(fade(2.8));
         // The blasts grow duller, from 3600 down to 1800, and each has its own seed. The last
         // starts at 1.1 s and lasts to 2.4 s; the hold closes at 2.48 s.
         Sound falls =
             explosion(1.3, 3600, 53) + explosion(1.4, 2600, 55).after(0.5) + explosion(1.3, 1800, 57).after(1.1);
         return (power.lowpass(glide(2600, 250, 2), 1.5) * 0.6 + sparks * 0.7 + falls)
             .volume(hold(1.9, 0.58))
             .drive(1.3);
     }},
};
