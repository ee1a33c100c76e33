// The Ice world: glass, wind and deep ice.

#include "Effects.h"

namespace {

// Builds the effects of one world as a table: each entry joins a file name and a target loudness
// to a lambda that mixes the sound. The four helpers above the table make the recurring materials,
// and the lambdas layer them with noise, thuds and metal, delay parts with after() and shape the
// sum with volume(). The lambdas run when finished() in main.cpp calls make. It rescales the
// result, so the factors in here weigh the parts against each other and don't set the final level.
constexpr double fis = 370, a = 440, cis = 554, e = 659;

// A gun of glass: it is plucked, and frost leaves it.
Sound glass(double pitch, double seconds, double frost) {
    Sound bell = ring(glide(pitch * 1.12, pitch, 0.02), 2.76, fade(seconds) * Curve(1.2) + Curve(0.5), seconds);
    Sound breath = noise(seconds, 3).bandpass(glide(3900, 1900, seconds), 2) * 1.6;
    // The fade is timed for 1.15 times the length, so it is still running when the samples end;
    // finished() rounds off the last 10 ms. With a frost of 0 the bell sounds alone.
    return (bell * 0.6 + breath * frost).volume(rise(0.002) * fade(seconds * 1.15)).lowpass(6500);
}

// Ice that gives way, with the whole glacier behind it.
Sound crack(double seconds, double edge, unsigned seed) {
    Sound splits = crackle(glide(1100, 50, seconds * 0.7), seconds, seed).bandpass(edge, 1) * 6;
    Sound deep = ring(glide(330, 74, 0.12), 0.5, fade(0.3) * Curve(3), seconds).volume(fade(seconds * 0.8));
    return splits.volume(fade(seconds * 1.2)) + deep * 0.7 + noise(0.05, seed).bandpass(edge, 0.8).volume(fade(0.05));
}

// Wind that whistles through a gap.
Sound wind(const Curve& pitch, double seconds, unsigned seed) {
    // The second band lies an octave lower and takes seed + 1, so that it is not cut from the same
    // noise as the whistle.
    return noise(seconds, seed).bandpass(pitch, 7) * 2.5 + noise(seconds, seed + 1).bandpass(pitch * Curve(0.5), 1.5);
}

// Electricity in the cold is thin and clear.
Sound frostArc(double pitch, double seconds, unsigned seed) {
    Sound clear = ring(flutter(21, 0.02, seed) * Curve(pitch), 3.5, flutter(37, 0.8, seed) * Curve(1.2), seconds);
    return clear * 0.4 + arc(pitch / 2, seconds, seed) * 0.7;
}

} // namespace

// The name becomes the file name, so a second entry with the same name would overwrite the first.
// Loudness counts in decibels: rapid + 1 is about 1.12 times the amplitude of rapid.
const std::vector<Effect> effects = {
    {"ice3wayshot", rapid + 1,
     [] {
         return glass(fis, 0.16, 0.3) + glass(a, 0.16, 0.2).after(0.025) * 0.9
                + glass(cis, 0.18, 0.2).after(0.05) * 0.8;
     }},
    {"iceartgunslaser", soft,
     [] {
         // In the loop of 1 s the wobbles turn 6 and 12 times, whole numbers, so they end where
         // they began. The parts run 1.3 s, which gives loop() 0.3 s beyond the seam.
         Sound beam = ring(wobble(6, 0.004) * Curve(740), 0.5, wobble(12, 0.25) * Curve(1.1), 1.3);
         return (beam * 0.6 + tone(Wave::saw, 370, 1.3).bandpass(1500, 1.2) + noise(1.3, 3).bandpass(3000, 5) * 0.8)
             .lowpass(5000)
             .loop(1);
     }},
    {"icecryocannonshot", rapid + 1,
     [] {
         Sound spit = noise(0.2, 5).bandpass(glide(1500, 3600, 0.1), 1.4).volume(rise(0.015) * fade(0.22));
         return spit + thud(170, 0.1) * 0.3 + glass(fis * 0.75, 0.15, 0) * 0.4;
     }},
    {"iceeeldischarge", soft,
     [] {
         return (frostArc(247, 1.5, 7) + tone(Wave::sine, 123, 1.5) * 0.12)
             .lowpass(wobble(5, 0.25) * Curve(2600), 1.2)
             .loop(1.2);
     }},
    {"icescrewshot", rapid + 0.5, [] { return glass(a, 0.13, 0.7); }},
    {"iceshipshot", rapid + 0.5, [] { return glass(fis, 0.14, 0.35); }},
    {"icespikeswoosh", plain,
     [] {
         // Climbs to 2300, then from 0.35 s falls to 0.4 of that, 920. The second glide starts at
         // 1, so it joins without a jump.
         Curve passing = glide(900, 2300, 0.3) * later(0.35, glide(1, 0.4, 0.4));
         return (wind(passing, 0.9, 5) + glass(e, 0.5, 0.2).after(0.03) * 0.25).volume(rise(0.12) * hold(0.4, 0.5));
     }},
    {"iceswordsplit", strong,
     [] {
         return (crack(0.5, 2600, 9) + metal(fis * 2, 0.7) * 0.7 + metal(fis * 2.12, 0.7) * 0.6
                 + shards(12, 0.8, 11) * 0.6)
             .room(1, 0.2);
     }},
    {"icetorrent", strong,
     [] {
         Sound mass = noise(2.4, 3).lowpass(glide(300, 1500, 0.9) * later(1, glide(1, 0.3, 1.3))) * 2;
         // One chance sets both pitch and level of a rock: 0 gives 60 Hz at 0.2, 1 gives 250 Hz at
         // 0.7.
         Sound rocks = scatter(
             40, 2, [](double chance) { return thud(60 + 190 * chance, 0.18) * (0.2 + 0.5 * chance); }, 5);
         return (mass + rocks * 0.7 + shards(70, 2.4, 13) + grind(2.4, 9) * 0.4)
             .volume(rise(0.35) * hold(1.2, 1.2))
             .drive(1.6);
     }},
    {"iceseahorseshot", soft - 1,
     [] { return bubble(420) + glass(cis, 0.25, 0.15).after(0.06) * 0.7 + (bubble(560) * 0.5).after(0.09); }},
    {"icestaticspike", plain,
     [] {
         // It grows out of the ground in jerks.
         Sound grows;
         // Each jerk is higher and weaker than the one before: the last starts at 0.46 s, at 3300
         // Hz and 0.52 of the level. The seeds 21 to 25 keep them from being copies.
         for (int i = 0; i < 5; i++)
             grows = grows + crack(0.3, 1500 + 450 * i, 21 + i).after(0.115 * i) * (1 - 0.12 * i);
         return (grows + shards(8, 0.8, 7) * 0.5).room(0.7, 0.15);
     }},
    {"iceminilight", plain,
     [] {
         Sound bolts = frostArc(185, 1.5, 15) + frostArc(277, 1.5, 17) + frostArc(370, 1.5, 19);
         return (bolts + noise(1.5, 3).highpass(3500) * 0.12).drive(1.4).loop(1.2);
     }},
    {"iceminisshot", rapid, [] { return glass(fis * 0.75, 0.1, 0.6).lowpass(3500); }},
    {"icemini5wshot", soft,
     [] {
         Sound fan;
         for (int i = 0; i < 5; i++)
             fan = fan + glass(fis * std::pow(1.12, i), 0.24, 0.25).after(0.018 * i) * 0.7;
         return fan + thud(110, 0.15) * 0.5;
     }},
    // The wreck sparks up to ten times a second: hardly a grain.
    {"icedestminielec", rapid - 3,
     [] { return (arc(150, 0.07, 23) + noise(0.07, 3).bandpass(1300, 1.5)).lowpass(2200).volume(fade(0.08)); }},

    {"icebosslaser", plain,
     [] {
         Sound bolt = ring(glide(e * 2, fis / 2, 0.3), 2.76, glide(3, 0.8, 0.3), 0.45).lowpass(glide(6000, 1200, 0.35));
         return (bolt + noise(0.45, 3).bandpass(glide(3800, 900, 0.3), 1.2) * 0.8 + thud(80, 0.25) * 0.5)
             .volume(fade(0.5))
             .room(0.6, 0.15);
     }},
    {"icebosspincersatt", strong,
     [] {
         Sound thrust =
             wind(glide(260, 1300, 0.25) * later(0.3, glide(1, 0.35, 0.4)), 0.8, 7).volume(rise(0.1) * hold(0.3, 0.45));
         return (thrust * 1.6 + (grind(0.5, 11) * 0.6 + iron(110, 0.5)).volume(fade(0.6)) * 0.7).drive(1.4);
     }},
    {"icebosspincersclash", strong,
     [] {
         Sound clash = iron(131, 0.9) + metal(fis * 1.5, 1.1) + metal(fis * 1.58, 1.1) * 0.8 + crack(0.6, 2200, 25);
         return (clash + shards(16, 1.2, 27) * 0.5).drive(1.5).room(1.3, 0.25);
     }},
    // Comes ten times a second while the court is put up.
    {"icebosspongccreate", rapid - 3,
     [] { return (arc(185, 0.085, 29) + glass(fis / 2, 0.085, 0.5) * 0.6).lowpass(2400).volume(fade(0.095)); }},
    {"icebosspongc", soft - 3,
     [] {
         // In 2 s the three tones make 370, 555 and 185 whole cycles and the wobble 4, so the loop
         // closes in phase. A pitch that is not a multiple of 0.5 Hz would break this.
         Sound hum = tone(Wave::triangle, 185, 2) + tone(Wave::triangle, 277.5, 2) * 0.7
                     + tone(Wave::saw, 92.5, 2).lowpass(600) * 0.5;
         return (hum.volume(wobble(2, 0.2)) * 0.5 + frostArc(370, 2.4, 31) * 0.25
                 + noise(2.4, 3).bandpass(2300, 6) * 0.4)
             .loop(2);
     }},
    {"icebosspongbhit", plain,
     [] { return (glass(a, 0.3, 0.5) + thud(150, 0.18) + metal(a * 2, 0.3) * 0.3).drive(1.3).room(0.9, 0.25); }},
    // Blinks five times a second.
    {"icebosselec", rapid + 0.5,
     [] { return (frostArc(220, 0.15, 33)).lowpass(2800).volume(rise(0.005) * fade(0.17)); }},
};
