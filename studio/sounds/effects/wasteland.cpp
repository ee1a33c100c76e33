// The Wasteland: heavy iron, rust and steam.

#include "Effects.h"

namespace {

// A gun with a rusty barrel: it jolts, and steam leaves it.
Sound rustyShot(double pitch, double seconds, double steamShare) {
    // The knock starts at 1.9 times the pitch and drops onto it within 0.05 seconds, so a pitch of
    // 260 begins at 494.
    Sound jolt = tone(Wave::square, glide(pitch * 1.9, pitch, 0.05), seconds).lowpass(glide(2000, 350, seconds));
    Sound barrel = metal(pitch * 1.5, seconds).lowpass(1800);
    Sound puff = steam(seconds * 1.3, 3).volume(rise(0.04) * fade(seconds * 1.6));
    // Only jolt and barrel go through the drive and the shorter fade. The steam is added behind
    // them, so it stays smooth and outlasts the iron by nearly a third; a share of 0 mutes it, as
    // for the second and third shots of wasteconvlasershot.
    return (jolt * 0.6 + barrel).volume(fade(seconds)).drive(1.4) + puff * steamShare;
}

// What blows up here is a boiler: a blast, iron that is torn and steam that is left.
Sound boiler(double seconds, double edge, double plate, unsigned seed) {
    // The second plate is 1.37 times higher, so 150 is joined by 205.5. It comes later, shorter
    // and softer, which keeps the two apart to the ear.
    Sound torn = iron(plate, seconds) + iron(plate * 1.37, seconds * 0.8).after(0.07) * 0.7;
    Sound left = steam(seconds, seed).volume(rise(0.25) * fade(seconds * 1.2));
    // The plates wait until the blast has struck, and the steam needs 0.25 seconds to swell, so
    // the three take the front in turn.
    return explosion(seconds, edge, seed) * 0.8 + torn.after(0.05) + left * 0.6;
}

// Rusty hinges: they stick and slip.
Sound creak(const Curve& perSecond, double seconds, unsigned seed) {
    // A saw this slow is heard as single slips, not as a note. The flutter shifts its rate by up
    // to a quarter: 52 wanders between 39 and 65.
    Sound slips = tone(Wave::saw, perSecond * flutter(19, 0.25, seed), seconds);
    // The three bands stay put while the slips change speed, so the hinge keeps its body whatever
    // the rate.
    return slips.bandpass(760, 5) + slips.bandpass(1310, 7) + slips.bandpass(2150, 8) * 0.6;
}

} // namespace

const std::vector<Effect> effects = {
    {"wastethunder", strong, [] { return thunder(2.4, 5200, 3); }},
    {"wastebeamsphere", soft,
     [] {
         // With a loop of one second, whole rates end where they began: 110 and 221 cycles, 7 and
         // 14 wobbles. A fractional rate would put the seam in the middle of a wave.
         Sound hum = tone(Wave::square, wobble(7, 0.01) * Curve(110), 1.3) * 0.5 + tone(Wave::saw, 221, 1.3);
         return (hum.bandpass(wobble(14, 0.3) * Curve(900), 0.7) * 1.5 + arc(110, 1.3, 5) * 0.5).drive(1.6).loop(1);
     }},
    {"wastetankblast", soft,
     [] {
         Sound roar = tone(Wave::saw, 73, 1.3) * 0.7 + tone(Wave::saw, wobble(9, 0.01) * Curve(110), 1.3);
         return (roar.lowpass(1300, 1.2).highpass(90) + steam(1.3, 7) + noise(1.3, 8).bandpass(480, 0.7) * 2)
             .drive(2.2)
             .loop(1);
     }},
    {"wastebrkmissblow", strong, [] { return boiler(0.9, 3000, 150, 11); }},
    {"wasteconvlaserblast", soft,
     [] {
         // 147 and 151 beat against each other four times a second, in step with the filter's
         // wobble of 4. The pulse at 441 is three times 147 and so blends into it.
         Sound beams = tone(Wave::saw, 147, 1.4) + tone(Wave::saw, 151, 1.4) * 0.6 + tone(Wave::pulse, 441, 1.4) * 0.3;
         return (beams.lowpass(wobble(4, 0.4) * Curve(1700), 2) + arc(294, 1.4, 9) * 0.3).drive(1.5).loop(1);
     }},
    {"wasteconvlasershot", soft,
     [] { return rustyShot(260, 0.2, 0.3) + rustyShot(310, 0.2, 0).after(0.03) + rustyShot(370, 0.2, 0).after(0.06); }},
    {"wasteheatmissblow", strong,
     [] { return explosion(1, 4200, 13) + flame(1, 420, 3000, 13).volume(rise(0.12) * fade(1.1)) * 1.5; }},
    {"wastehorseshot", rapid + 1,
     [] { return (metal(290, 0.2) + thud(140, 0.12) * 0.5).lowpass(1600).volume(fade(0.24)); }},
    {"wastenukemissblow", blast + 1,
     [] {
         // A blow, and a rumble that rolls on until the smoke is gone.
         Sound flash = noise(0.12).highpass(1200).volume(fade(0.12));
         Sound wall = noise(1.9, 17).lowpass(glide(6000, 260, 1.1)).volume(fade(1.7)) * 4;
         Sound ground = tone(Wave::saw, glide(120, 31, 0.5), 1.9).lowpass(360).volume(fade(1.5)) * 1.6;
         // This layer swells while the wall is already fading, and its flutter swings the volume
         // between 0.3 and 1.7, which makes it roll.
         Sound roll = noise(1.9, 19).lowpass(glide(600, 150, 1.9)).volume(rise(0.4) * flutter(9, 0.7, 17)) * 3;
         // The hold comes after the drive, so the tail gets quieter without losing its grit. 1.1
         // and 0.8 add up to the 1.9 seconds of the longest layers.
         return (flash + wall + ground + iron(70, 0.9) * 0.8 + roll).drive(3).volume(hold(1.1, 0.8));
     }},
    {"wasterotsawshot", rapid + 1,
     [] {
         // The band at 620 lies far above the saw's own 88 to 61, so mostly its upper harmonics
         // pass: a rasp, not a hum. Doubling makes up for what the filter takes.
         Sound teeth = tone(Wave::saw, glide(88, 61, 0.14), 0.16).bandpass(620, 2) * 2;
         return (teeth + noise(0.16, 5).bandpass(glide(1100, 400, 0.14), 1.5)).drive(3).volume(fade(0.16));
     }},
    {"wasteshipphaze", soft,
     [] {
         // Three plates 8 apart in pitch beat against each other and shimmer.
         Sound twice = metal(330, 0.6) + metal(338, 0.6) + metal(322, 0.6);
         Sound air = noise(0.6, 3).bandpass(glide(3000, 500, 0.5), 3) * 1.2;
         return (twice + air).volume(wobble(23, 0.6) * rise(0.03) * fade(0.7));
     }},
    {"wasteshipshot", rapid + 1, [] { return rustyShot(210, 0.17, 0.5); }},

    {"wastemini1zoomshot", soft,
     [] {
         // Thrown from far away: it comes near.
         Sound disc = tone(Wave::saw, wobble(17, 0.08) * glide(95, 210, 0.75), 0.85).lowpass(glide(300, 2000, 0.75), 2);
         // The approach starts at 0.12 because a glide works by ratio and can't leave from 0. The
         // hold closes at 0.72 + 0.13 = 0.85, the very end of the disc.
         return (disc + steam(0.85, 5) * 0.4).volume(glide(0.12, 1, 0.7) * hold(0.72, 0.13));
     }},
    {"wastemini1shot", soft, [] { return rustyShot(175, 0.24, 0.4) + iron(320, 0.2) * 0.3; }},
    {"wastemini1charge", plain,
     [] {
         Curve up = glide(55, 330, 2);
         // 1.503 is a hair more than a fifth, so the two wheels never quite lock. Both follow the
         // same curve and keep that distance all the way up.
         Sound wheel = tone(Wave::saw, up, 2.45) + tone(Wave::square, up * Curve(1.503), 2.45) * 0.5;
         Sound boil = steam(2.45, 7).volume(rise(2)) * 0.7;
         // Here the volume comes before the drive, so the distortion grows with the charge.
         return (wheel.lowpass(glide(300, 2600, 2), 2) + boil).volume(rise(0.5) * hold(2, 0.45)).drive(1.5);
     }},
    {"wastemini1rush", strong,
     [] {
         Sound mass = tone(Wave::saw, wobble(19, 0.04) * glide(310, 70, 1.2), 1.5).lowpass(glide(2400, 400, 1.2), 1.5);
         Sound wind = noise(1.5, 9).bandpass(glide(2200, 350, 1.2), 0.9) * 2;
         // The inner fade of 2 seconds isn't yet at zero when the 1.5 seconds are over; the outer
         // hold brings everything down to it.
         return (iron(95, 0.6) + (mass + wind).volume(rise(0.03) * fade(2)).drive(1.8)).volume(hold(1.1, 0.4));
     }},
    {"wastemini2appear", blast,
     [] {
         Sound ground = grind(1.3, 21) + noise(1.3, 5).lowpass(300) * 2.5;
         // One chance sets both pitch and volume, so higher rocks are also louder: 0.5 gives a
         // thud at 150 with volume 0.55.
         Sound rocks =
             scatter(14, 0.9, [](double chance) { return thud(70 + 160 * chance, 0.2) * (0.3 + 0.5 * chance); });
         return (ground.volume(fade(1.4)) + explosion(0.8, 2400, 23) + rocks.after(0.25) * 0.6).drive(1.6);
     }},
    {"wastemini2screech", strong,
     [] {
         // The cry climbs from 420 to 900 in 0.25 seconds, stays there until 0.3 and then sinks to
         // 405 at 1.3. The flutter shakes it all along.
         Curve throat = flutter(29, 0.12) * glide(420, 900, 0.25) * later(0.3, glide(1, 0.45, 1));
         Sound cry = tone(Wave::saw, throat, 1.35) + tone(Wave::square, throat * Curve(0.502), 1.35) * 0.6;
         Sound mouth = cry.bandpass(glide(700, 1500, 0.3), 4) + cry.bandpass(glide(1900, 2700, 0.3), 5) * 0.8;
         // The room comes last, so its echoes aren't distorted themselves.
         return (mouth + noise(1.35, 3).bandpass(2600, 1.5) * 0.5)
             .volume(rise(0.06) * hold(0.8, 0.5) * flutter(70, 0.5))
             .drive(3)
             .room(0.7, 0.15);
     }},
    {"wastemini2sblast", plain,
     [] {
         Sound bolt = tone(Wave::saw, glide(900, 130, 0.3), 0.4).lowpass(glide(4200, 600, 0.35), 1.5);
         return (bolt + arc(130, 0.4, 15) * 0.6 + thud(70, 0.25) * 0.6).volume(fade(0.45)).drive(1.6);
     }},
    {"wastemini2multsh", plain,
     [] { return rustyShot(240, 0.3, 0.6) + rustyShot(190, 0.3, 0).after(0.04) + thud(90, 0.2) * 0.5; }},
    {"wastemini2ant", rapid + 1,
     [] {
         // Two feelers beat to and fro; their joints knock in turn.
         Sound rattle;
         // The pitches repeat after eight knocks and the loudness after two. Steps of 5 modulo 8
         // visit all eight pitches out of order: 280, 505, 370, 595 and so on.
         for (int i = 0; i < 20; i++) {
             double pitch = 280 + 45 * (i * 5 % 8);
             Sound joint = metal(pitch, 0.09).lowpass(1500) + noise(0.03, 3).bandpass(800, 1).volume(fade(0.03));
             rattle = rattle + joint.volume(fade(0.09)).after(0.06 * i) * (i % 2 ? 0.6 : 1);
         }
         // 0.96 seconds are 16 knocks of 0.06, two full rounds of pitches. Knocks 16 to 19 equal 0
         // to 3, so what runs past the seam matches the beginning; change the spacing and this
         // length together.
         return rattle.loop(0.96);
     }},
    {"wastemini2blow", blast, [] { return boiler(1.5, 3600, 105, 31) + explosion(1, 2200, 33).after(0.28) * 0.7; }},

    {"wastebosscling", soft,
     [] {
         Sound bolt = iron(340, 0.14) + noise(0.03).bandpass(2300, 1.5).volume(fade(0.03));
         // The answer comes 0.08 seconds later at 1.5 and 3 times the bolt's 340, so it sounds in
         // tune with it.
         return bolt * 0.7 + (iron(510, 0.3) + metal(1020, 0.3) * 0.5).after(0.08);
     }},
    {"wastebossclings", soft,
     [] {
         return (rustyShot(300, 0.3, 0.3) + metal(610, 0.35) * 0.8 + metal(915, 0.3).after(0.03) * 0.4).lowpass(3500);
     }},
    {"wastebossspark", rapid + 1, [] { return arc(glide(240, 120, 0.15), 0.17, 19).lowpass(2600).volume(fade(0.18)); }},
    {"wastebossslash", plain,
     [] {
         // The band sweeps up to 3400 in 0.12 seconds, then down to a fifth of that, 680, by 0.47.
         // The thud in the sum below falls just before the top.
         Sound edge = noise(0.5, 3).bandpass(glide(900, 3400, 0.12) * later(0.12, glide(1, 0.2, 0.35)), 2) * 2;
         return (edge + metal(700, 0.5) * 0.5).volume(rise(0.05) * fade(0.6)) + thud(80, 0.2).after(0.08) * 0.4;
     }},
    {"wastebossmorph", plain,
     [] {
         Sound bolt = arc(74, 1.3, 27).volume(wobble(10, 0.4)) + noise(1.3, 3).lowpass(260) * 1.2;
         return (bolt + creak(52, 1.3, 3) * 0.6).drive(1.8).loop(1);
     }},
    {"wastebossboomer", soft,
     [] {
         Sound blade = noise(0.6, 5).bandpass(glide(700, 1500, 0.5), 2) * 2 + metal(420, 0.6).lowpass(2500) * 0.6;
         // The wobble swings the volume between 0.4 and 1.6 nine times a second, as a blade does
         // that turns while it flies.
         return blade.volume(wobble(9, 0.6) * rise(0.03) * fade(0.75));
     }},
};
