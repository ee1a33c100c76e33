// The last battle: huge and close. TheMaster speaks, and what he does has the five notes of his hand.

#include "Effects.h"

#include "Voice.h"

namespace {

// The fingers of his hand, from the first that closes to the last.
constexpr double hand[] = {104, 98, 87, 78, 73.5};

// A throat as large as a house, right in front of the ship.
Sound giant(std::string_view words, const Curve& pitch, double seconds) {
    Sound mouth = voice(words, pitch * flutter(24, 0.02, 3), seconds, 1.3);
    // Two more voices say the same words in the same time, so the syllables fall together. The
    // factors just miss the octave below and the unison: for 92 Hz they give 46.2 and 92.6, and
    // the small error keeps the voices apart.
    Sound chest =
        voice(words, pitch * Curve(0.502), seconds, 1.5) + voice(words, pitch * Curve(1.006), seconds, 1.15) * 0.5;
    // Filtered copies are added to the whole mouth, so they lift the range above 1100 and below
    // 160 Hz without taking anything away between.
    return (mouth + mouth.highpass(1100) * 2 + chest * 0.6 + mouth.lowpass(160) * 0.5).room(0.7, 0.08);
}

// The air that his hands move.
Sound sweep(double low, double high, double seconds) {
    // Up in the first 45 % and back in the rest; the factor low / high ends on low again, as in
    // 250, 1500, 250.
    Curve way = glide(low, high, seconds * 0.45) * later(seconds * 0.45, glide(1, low / high, seconds * 0.55));
    Sound air = noise(seconds, 5).bandpass(way, 1) * 2 + noise(seconds, 6).lowpass(way * Curve(0.35)) * 2;
    return air.volume(rise(seconds * 0.3) * hold(seconds * 0.45, seconds * 0.55));
}

// His power: two notes that lie a fifth apart and grind on each other.
Sound power(const Curve& pitch, double seconds, const Curve& edge) {
    // The factors 1.503 and 2.01 miss the fifth and the octave slightly. At 104 Hz the octave is 1
    // Hz off, so it beats about once a second; a higher pitch beats faster.
    Sound both = tone(Wave::saw, pitch, seconds) + tone(Wave::saw, pitch * Curve(1.503), seconds) * 0.8;
    return (both + tone(Wave::saw, pitch * Curve(2.01), seconds) * 0.5).lowpass(edge, 1.4);
}

// The lines of his grid are strings.
Sound line(double pitch, double seconds) {
    Sound both = string(pitch, 0.25, seconds, 3) * 1.5 + string(pitch * 2.01, 0.2, seconds, 5) * 0.7;
    return both.volume(hold(seconds * 0.3, seconds * 0.7));
}

} // namespace

// A loudness of strong + 2 asks for 2 dB more than strong, 1.26 times the amplitude, which
// finished() grants as far as its peak limit allows.
const std::vector<Effect> effects = {
    {"masterspeak", strong + 2,
     [] {
         Curve speech = wobble(0.9, 0.08) * glide(92, 70, 1.9);
         return giant("th:0.8 a:1.3 u h a s - t o:1.6 - k a:1.2 r uh m a:2 n", speech, 1.9);
     }},
    {"masterlifebar", strong,
     [] {
         Sound fingers;
         for (int i = 0; i < 5; i++) { // opens: from the last to the first
             // Counts the hand backwards. The power of finger i starts at 0.38 i and lasts 2.4 -
             // 0.38 i, so all five end together at 2.4 s: the last, 104 Hz, has 0.88 s from 1.52
             // on. A new step must be changed in both places.
             double pitch = hand[4 - i];
             Sound finger = power(pitch, 2.4 - 0.38 * i, glide(2600, 500, 0.7)).volume(fade(i == 4 ? 1.6 : 1))
                            + thud(pitch / 2, 0.4);
             fingers = fingers + (finger + metal(pitch * 4, 0.6) * 0.4).after(0.38 * i) * (0.6 + 0.1 * i);
         }
         return fingers.drive(1.4).volume(hold(1.9, 0.55));
     }},
    {"masterhadouken", strong + 1,
     [] {
         Sound ball =
             power(glide(294, 49, 0.9), 1.5, glide(5500, 500, 1)).volume(fade(1.8)) + sweep(300, 2200, 1.2) * 0.9;
         return (ball + explosion(1.4, 4600, 41) * 0.8 + thud(44, 0.9) * 1.3).drive(1.8).volume(hold(1.1, 0.4));
     }},
    {"masterhadvoice", strong + 1,
     [] {
         // Leaps from 82 to 147 Hz in 0.25 s and from 0.3 s creeps on by 1.12 to 165.
         return giant("h:0.7 a:5 u:1.2", glide(82, 147, 0.25) * later(0.3, glide(1, 1.12, 0.7)), 1.1)
             .volume(hold(0.8, 0.35));
     }},
    {"masterfingershot", plain,
     [] {
         Sound shot = power(glide(hand[0] * 4, hand[0], 0.2), 0.5, glide(4200, 500, 0.35)).volume(fade(0.55));
         return (shot + thud(58, 0.35) * 1.2 + noise(0.08, 3).bandpass(1800, 1).volume(fade(0.08)) * 1.5).drive(1.6);
     }},
    // He draws it in for three and a half seconds.
    {"mastervacuum", plain + 1,
     [] {
         // Three curves multiplied: the climb to 900 in 1.2 s, a shake around it, and from 2.6 s a
         // last pull to 1.5 times, 1350, which arrives as the 3.5 s end.
         Curve pull = glide(280, 900, 1.2) * flutter(9, 0.15, 5) * later(2.6, glide(1, 1.5, 0.9));
         Sound air = noise(3.5, 3).bandpass(pull, 1.3) * 2.4 + noise(3.5, 4).bandpass(pull * Curve(2.6), 4) * 1.2;
         Sound motor = power(glide(hand[4] / 2, hand[4], 1.2) * wobble(3, 0.02), 3.5, 700) * 0.5;
         return (air + motor).volume(rise(0.5) * hold(3.2, 0.3)).drive(1.5);
     }},
    {"mastervacuumshot", plain,
     [] {
         Sound blow = noise(0.6, 7).bandpass(glide(2400, 350, 0.4), 0.8) * 2.2
                      + power(glide(hand[1] * 3, hand[1] / 2, 0.4), 0.6, 1500);
         return (blow + thud(62, 0.4)).volume(fade(0.75)).drive(1.6);
     }},
    {"mastervacuumthrow", strong,
     [] {
         Sound scrap = scatter(
             14, 0.5, [](double chance) { return iron(120 + 320 * chance, 0.25) * (0.3 + 0.4 * chance); }, 9);
         return (scrap + sweep(250, 1500, 0.7)).drive(1.4);
     }},
    {"masterplanetthrow", strong,
     [] {
         return (sweep(90, 950, 1) * 1.2
                 + power(glide(hand[4] / 2, hand[4], 0.35), 0.9, 500).volume(rise(0.2) * fade(1)) * 0.7
                 + thud(48, 0.6).after(0.3))
             .drive(1.6);
     }},
    {"masterpalmshot", rapid + 1.5,
     [] {
         Sound spark = ring(glide(hand[0] * 4, hand[0] * 2, 0.07), 1.5, 2.4, 0.18)
                       + noise(0.18, 5).bandpass(glide(1700, 700, 0.1), 1.2);
         return (spark * 0.7 + thud(98, 0.12) * 0.5).lowpass(2600).volume(fade(0.2));
     }},
    {"mastercreategrid", strong,
     [] {
         // Both hands shake under the strain.
         Curve strain = glide(hand[4] / 2, hand[4] * 2, 2.2);
         // Power and arc follow one curve and climb together, two octaves from 37 to 147 Hz. They
         // arrive at 2.2 s, when the hold lets go.
         Sound force = power(strain, 2.45, glide(300, 3200, 2.2)) * 0.7 + arc(strain, 2.45, 11) * 0.9;
         return (force + noise(2.45, 3).lowpass(200) * 2)
             .volume(rise(1.6) * wobble(12.5, 0.3) * hold(2.2, 0.25))
             .drive(1.6);
     }},
    {"mastergridappears", strong,
     [] {
         Sound lines;
         // i % 5 picks the finger, from 73.5 up to 104, and the factor moves the second round an
         // octave higher: i = 0 gives 147 Hz, i = 4 gives 208, i = 5 gives 294. The last line
         // starts at 0.63 s.
         for (int i = 0; i < 10; i++) // line after line, the hand's five notes twice
             lines = lines + line(hand[4 - i % 5] * (i < 5 ? 2 : 4), 1.5).volume(fade(1.8)).after(0.07 * i) * 0.5;
         return (lines + arc(hand[4], 0.6, 13).volume(fade(0.7)) * 0.5 + thud(49, 0.7)).drive(1.4).room(1, 0.2);
     }},
    {"mastergridflip", strong,
     [] {
         Sound strings =
             line(hand[4] * 2, 1.2) + line(hand[2] * 2, 1.2).after(0.06) + line(hand[0] * 2, 1.1).after(0.12);
         return (sweep(160, 1700, 1) * 1.1 + strings.volume(wobble(8, 0.5)) * 0.7 + thud(52, 0.4).after(0.85))
             .drive(1.4);
     }},
    {"mastergridpull", strong,
     [] {
         // Drawn tighter and tighter.
         Curve tight = glide(hand[4], hand[4] * 2.6, 1.5);
         Sound cords = tone(Wave::saw, tight * flutter(17, 0.06, 7), 1.8);
         // The bands stand still while the saw climbs from 73.5 to 191 Hz, so its harmonics pass
         // through them one after another and flare up. That is the creaking; bands that moved
         // with the pitch would lose it.
         Sound creaks = cords.bandpass(540, 4) + cords.bandpass(1240, 6) + cords.bandpass(2050, 8) * 0.7;
         return (creaks * 2 + power(tight * Curve(0.5), 1.8, 600) * 0.5).volume(rise(0.25) * hold(1.5, 0.3)).drive(1.6);
     }},
    {"mastergridrelease", blast,
     [] {
         Sound snap = line(hand[4] * 2, 1.3).volume(wobble(13, 0.5)) + line(hand[1] * 2, 1.2) + iron(131, 0.6) * 0.7;
         return (snap + sweep(300, 2600, 0.6) + thud(49, 0.7) * 1.3 + noise(0.03).highpass(1500).volume(fade(0.03)))
             .drive(1.8)
             .room(0.9, 0.15);
     }},
    {"mastersphereapp", soft,
     [] {
         return (ring(glide(hand[4] * 2, hand[4] * 4, 0.08), 1.5, fade(0.35) * Curve(2.5), 0.42)
                     .volume(rise(0.01) * fade(0.45))
                 + arc(hand[4] * 2, 0.25, 15).volume(fade(0.25)) * 0.5)
             .lowpass(3000);
     }},
    {"masterblackhole", blast,
     [] {
         // The curve also leads the band of the noise at four times its pitch, 1664 to 147 Hz, so
         // the tone and the air sink together.
         Curve down = glide(hand[0] * 4, hand[4] / 2, 1.6);
         Sound falls = power(down * wobble(5, 0.03), 2.45, glide(4200, 260, 1.8)) * 0.8
                       + noise(2.45, 3).bandpass(down * Curve(4), 2) * 2;
         Sound depth =
             tone(Wave::triangle, wobble(3, 0.04) * Curve(62), 2.45) * 0.7 + noise(2.45, 4).lowpass(190) * 2.5;
         // One gives way to the other: the falling part is held for 1.2 s and then fades, while
         // the depth swells for 1.4 s.
         return (falls.volume(hold(1.2, 1.2)) + depth.volume(rise(1.4)) * 0.8)
             .volume(rise(0.06) * hold(1.9, 0.55))
             .drive(1.7);
     }},
    {"masterdefeat", blast + 1,
     [] {
         Sound might = power(flutter(11, 0.08) * glide(hand[4] * 4, hand[4] / 3, 2.1), 2.5, glide(3800, 260, 2.1));
         Sound blasts =
             explosion(1.6, 5200, 43) + explosion(1.6, 3400, 45).after(0.45) + explosion(1.4, 2400, 47).after(1);
         return (blasts + might * 0.6 + arc(hand[4], 2, 17).volume(fade(2.4)) * 0.6 + thud(40, 1.2) * 1.2)
             .drive(1.4)
             .volume(hold(1.8, 0.68));
     }},
    {"masterdefeatvoice", blast,
     [] {
         Curve cry = glide(110, 165, 0.3) * wobble(5.5, 0.035) * later(0.6, glide(1, 0.36, 1.6));
         // The echo comes after the volume curve; before it, the hold would cut off the repeats at
         // 2.3 s.
         return giant("n o:7 u:2 o:2 u:1.5", cry, 2).volume(hold(1.4, 0.9)).echo(0.5, 0.7, 8); // until he has left
     }},
};
