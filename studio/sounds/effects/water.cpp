// The Water world: wet steel, and what lives below it.

#include "Effects.h"

namespace {

// The pitches that guns and boss share. 294 is 1.5 times 196 and 349 almost 1.5 times 233, so
// sounds that overlap agree; changing one retunes each sound derived from it.
constexpr double g = 196, bes = 233, d = 294, f = 349;

// The guns here spit drops that ring on a hull.
Sound drop(double pitch, double seconds, double steel) {
    // The drop's pitch leaps upward in the first half: 294 runs from 206 to 441. The spit falls
    // meanwhile, from 1470 towards 735.
    Sound wet = tone(Wave::sine, glide(pitch * 0.7, pitch * 1.5, seconds * 0.5), seconds);
    Sound spit = noise(seconds, 3).bandpass(glide(pitch * 5, pitch * 2.5, seconds * 0.6), 1.6);
    Sound hull = metal(pitch * 1.5, seconds).lowpass(2200);
    // The rise of 0.004 seconds softens the start so that it doesn't click. Steel scales only the
    // ringing hull, so a low value gives a wet shot and a high one a heavy shell.
    return (wet * 0.5 + spit + hull * steel).volume(rise(0.004) * fade(seconds * 1.1));
}

// What is heard through water: dull, and never still.
Sound below(const Sound& sound, double edge) {
    // The edge drifts by up to 35 percent: 900 moves between 585 and 1215. The seed is fixed, so
    // layers muffled in one sound sway together.
    return sound.lowpass(flutter(7, 0.35, 5) * Curve(edge), 1.6);
}

// Steel plates of a ship as long as a street.
Sound hull(double pitch, double seconds) {
    // The room is already in the result, so a drive that a caller puts behind it roughens the
    // echoes too.
    return (iron(pitch, seconds) + iron(pitch * 1.21, seconds * 0.8) * 0.6).room(0.8, 0.2);
}

// Used twice: as it is when the boss splits, and backwards when it has lost. Its end is faint but
// not silent, so the reversed one swells out of almost nothing.
Sound splitting() {
    // Both rings leave from the same pitch and part over one second, one up to about 349, the
    // other down to 98: one voice becomes two.
    Sound up = ring(glide(g, g * 1.78, 1), 1.5, 1.6, 1.3), down = ring(glide(g, g / 2, 1), 1.5, 1.6, 1.3);
    Sound skin = noise(1.3, 3).bandpass(glide(400, 1900, 0.9), 2.5).volume(flutter(31, 0.7));
    // Each bubble's pitch comes from its chance, 590 for 0.5. They are strewn over 1.1 seconds, so
    // the last have time to sound before the 1.3 are over.
    Sound drops = scatter(
                      26, 1.1, [](double chance) { return bubble(240 + 700 * chance); }, 5)
                  * 0.5;
    return (up * 0.6 + down * 0.6 + skin * 1.4 + drops).volume(rise(0.03) * wobble(10, 0.35) * fade(1.8)).drive(1.3);
}

} // namespace

const std::vector<Effect> effects = {
    // It is begun anew each second while the wave lasts, so it must come in where it would go on.
    {"watertsunami", soft,
     [] {
         // The wave is at 0.6 at 0 and again from 1 second on, so a new start meets the old one at
         // the same height.
         Curve wave = surge(0.6, 1);
         // Squaring the wave makes the brightness move more than the volume: the edge goes from
         // 756 up to 2100 and back.
         Sound sea = noise(1.3).lowpass(wave * wave * Curve(2100)) * 1.6 + noise(1.3, 3).lowpass(260) * 2.5;
         // The hold waits until just after the next start at 1 second and is gone by 1.29, so the
         // old wave leaves under the new one.
         return (sea + noise(1.3, 5).bandpass(3100, 0.8) * 0.3).volume(wave * hold(1.02, 0.27)).drive(1.5);
     }},
    {"waterbshipsplash", blast,
     [] { return (splash(2.4, 1.5, 3) * 0.8 + hull(98, 1.5) * 0.5 + thud(65, 0.7) * 0.4).drive(2); }},
    {"waterbshipboost", strong,
     [] {
         // The engines start almost in unison, 49 against 49.6, and beat slowly; then they spread
         // until one runs at 1.5 times the other.
         Sound engines = tone(Wave::saw, glide(49, 98, 0.5), 2.4) + tone(Wave::saw, glide(49.6, 147, 0.5), 2.4) * 0.7;
         Sound jet = noise(2.4, 3).bandpass(glide(300, 1900, 0.4) * later(0.4, glide(1, 0.35, 1.6)), 0.8) * 2.4;
         return (engines.lowpass(1300).highpass(70) + jet).volume(rise(0.08) * hold(0.6, 1.8)).drive(2);
     }},
    {"waterbshipthruster", soft,
     [] {
         // Different seeds for the noises keep the layers from being one and the same hiss at
         // different filters.
         Sound roar =
             noise(1.4, 7).bandpass(flutter(17, 0.2) * Curve(640), 0.8) * 2.4 + noise(1.4, 8).lowpass(240) * 1.5;
         return (roar + tone(Wave::saw, 98, 1.4).lowpass(900) * 0.5 + noise(1.4, 9).highpass(3000) * 0.15)
             .drive(1.8)
             .loop(1.2);
     }},
    {"waterbshipblaster", soft,
     [] {
         Sound bolt = tone(Wave::saw, glide(f * 1.5, g / 2, 0.2), 0.32).lowpass(glide(3200, 500, 0.25), 1.4);
         return (bolt + hull(150, 0.25) * 0.6 + thud(75, 0.2) * 0.6).volume(fade(0.36)).drive(1.4);
     }},
    {"waterbshiplaser", soft,
     [] {
         // 98, 196 and 294 are one, two and three times the same pitch and melt into one hum. With
         // the wobble of 10 they all fit a one-second loop in whole turns.
         Sound hum = tone(Wave::saw, 98, 1.3) + tone(Wave::saw, 196, 1.3) + tone(Wave::pulse, 294, 1.3) * 0.6;
         return (hum.bandpass(wobble(10, 0.35) * Curve(950), 0.8) * 1.5 + noise(1.3, 3).bandpass(2600, 3) * 0.5)
             .loop(1);
     }},
    {"waterbshiptunnelcover", strong,
     [] {
         Sound hinge = tone(Wave::saw, flutter(15, 0.2) * glide(61, 38, 1.2), 1.4);
         Sound scream = hinge.bandpass(620, 6) + hinge.bandpass(1180, 8) + hinge.bandpass(1890, 9) * 0.5;
         // The clank comes first, the scream 0.15 seconds later. The scream's 1.4 seconds are over
         // at 1.55, and there the splash begins.
         return hull(92, 0.9) * 1.2 + (scream * 2.5).volume(rise(0.2) * hold(0.7, 0.6)).after(0.15)
                + splash(0.7, 1, 9).after(1.55) * 0.4;
     }},
    {"waterbackbombershot", soft,
     [] {
         Sound shells;
         // Each shell is a little higher than the one before: thuds at 82, 91 and 100, drops at
         // 98, 118 and 138, at 0, 0.07 and 0.14 seconds.
         for (int i = 0; i < 3; i++)
             shells = shells + (thud(82 + 9 * i, 0.3) * 0.6 + drop(g / 2 + 20 * i, 0.25, 1.2)).after(0.07 * i);
         return shells;
     }},
    {"waterdflyegglay", rapid,
     [] {
         return bubble(190) + (bubble(330) * 0.6).after(0.05) + noise(0.1, 3).bandpass(700, 2).volume(fade(0.08)) * 0.6;
     }},
    {"waterdflyegghatch", soft,
     [] {
         Sound shell = crackle(glide(900, 100, 0.15), 0.25, 5).bandpass(1700, 1.2).volume(fade(0.3)) * 5;
         // The larva's voice rises an octave and trembles. It is mixed in 0.06 seconds late, so
         // the shell cracks first.
         Sound larva =
             tone(Wave::triangle, wobble(34, 0.25) * glide(240, 480, 0.2), 0.3).volume(rise(0.05) * fade(0.35));
         return shell + larva.after(0.06) * 0.6 + bubble(260).after(0.04) * 0.6;
     }},
    {"watermeiosisdiv", soft - 1,
     [] {
         // Both tones start at 170 and part to 400 and 110, so one cell is heard to become two.
         Sound skin = tone(Wave::sine, glide(170, 400, 0.12), 0.28) + tone(Wave::sine, glide(170, 110, 0.15), 0.28);
         return (skin * 0.7 + noise(0.28, 5).bandpass(glide(500, 1500, 0.12), 3) * 2)
             .volume(rise(0.02) * wobble(40, 0.4) * fade(0.32));
     }},
    {"waterjetskishot", rapid + 1, [] { return drop(f, 0.13, 0.9); }},
    {"waterjetskirush", strong,
     [] {
         Sound motor = tone(Wave::pulse, wobble(27, 0.03) * glide(82, 196, 0.35), 1.7).lowpass(glide(700, 2400, 0.3));
         // The wake opens with the motor up to 2400, waits until 0.4 and closes to 960 by 1.6,
         // while the motor keeps its speed.
         Sound wake = noise(1.7, 3).bandpass(glide(900, 2400, 0.3) * later(0.4, glide(1, 0.4, 1.2)), 0.8) * 1.8;
         return (motor.highpass(90) + wake).volume(rise(0.05) * hold(0.7, 1)).drive(1.7);
     }},
    {"waterhuntershot", rapid + 1, [] { return drop(d, 0.13, 0.6); }},
    {"watershipshot", rapid + 0.5, [] { return drop(bes, 0.12, 0.4); }},
    {"waterwaspshot", rapid + 0.5,
     [] {
         Sound sting = tone(Wave::pulse, wobble(60, 0.1) * glide(g * 1.5, g, 0.1), 0.14).lowpass(1500);
         return (sting * 0.7 + drop(g, 0.14, 0.2)).volume(fade(0.16));
     }},
    {"watergeyserprep", soft,
     [] {
         Sound bubbles = scatter(
             8, 0.15, [](double chance) { return bubble(200 + 600 * chance) * 0.7; }, 3);
         // Bubbles start within the first 0.15 seconds; then the hold lets all go in 0.1, just as
         // the noise ends.
         return (bubbles + noise(0.25, 3).lowpass(420) * 0.9).volume(hold(0.15, 0.1));
     }},
    {"watergeyserjet", strong,
     [] {
         Sound jet = noise(1.5, 5).bandpass(glide(380, 1700, 0.25), 0.8).volume(rise(0.04) * fade(1.9)) * 2.2;
         return (jet + splash(1.4, 1, 11) + thud(66, 0.5)).drive(1.5);
     }},
    {"waterminispark", rapid + 1, [] { return arc(glide(f, g, 0.18), 0.2, 5).lowpass(2600).volume(fade(0.22)); }},

    {"waterbossrush", strong,
     [] {
         // Only the saw is muffled. The sine an octave above stays clear, so the rise can be
         // followed through the water.
         Sound body =
             below(tone(Wave::saw, glide(55, 165, 0.4), 1.3), 900) + tone(Wave::sine, glide(110, 330, 0.5), 1.3) * 0.4;
         Sound water = noise(1.3, 5).bandpass(glide(350, 1600, 0.4) * later(0.45, glide(1, 0.3, 0.8)), 1) * 2.2;
         return (body + water).volume(rise(0.06) * hold(0.45, 0.85)).drive(1.8);
     }},
    {"waterbossmultidirshot", plain,
     [] {
         return drop(g, 0.35, 0.4) + drop(g * 1.5, 0.3, 0.3).after(0.03) * 0.7 + thud(85, 0.25) * 0.6
                + arc(g / 2, 0.3, 7).volume(fade(0.3)) * 0.3;
     }},
    {"waterbosssershotc", soft,
     [] {
         // This ring climbs from 147 to 392, and waterbosssershotr falls from 392 to 147. Played
         // in a row they join, so keep their ends alike.
         Sound drawn =
             ring(glide(g * 0.75, g * 2, 0.3), 2, 1.4, 0.36) + noise(0.36, 3).bandpass(glide(500, 2200, 0.3), 3);
         return drawn.volume(rise(0.25) * hold(0.28, 0.08)).lowpass(3200);
     }},
    {"waterbosssershotr", plain,
     [] {
         Sound thrown = ring(glide(g * 2, g * 0.75, 0.25), 2, 1.8, 0.36).lowpass(3200);
         return thrown.volume(fade(0.4)) + splash(0.35, 0.6, 13) * 0.5 + thud(95, 0.2) * 0.6;
     }},
    {"waterbosselecblc", soft,
     [] {
         // Arc and ring start an octave apart, at 98 and 196, and meet at 588 just as the volume
         // is full at 0.45.
         Sound gathers = arc(glide(g / 2, d * 2, 0.45), 0.7, 15) + ring(glide(g, d * 2, 0.45), 1.5, 1, 0.7) * 0.5;
         return gathers.volume(rise(0.45) * hold(0.5, 0.2)).lowpass(3600);
     }},
    {"waterbosselecblr", strong,
     [] {
         // 0.502 instead of 0.5 puts the second saw slightly above 1.5 times the first, and the
         // beam throbs slowly.
         Sound beam = tone(Wave::saw, g / 2, 1.05) + tone(Wave::saw, d * 0.502, 1.05) + arc(g / 2, 1.05, 17) * 2;
         Curve open = glide(700, 4500, 0.4) * later(0.5, glide(1, 0.15, 0.5));
         // The drive comes before the filter, so the opening edge sweeps over the harmonics that
         // the distortion has made.
         return (beam.drive(1.8).lowpass(open, 1.4) + thud(62, 0.4)).volume(rise(0.01) * hold(0.5, 0.53));
     }},
    {"waterbossdive", blast, [] { return (splash(1.9, 1.3, 19) + thud(75, 0.5) * 0.5).drive(2); }},
    {"waterbosselecwater", soft,
     [] { return (below(arc(98, 1.5, 21) * 1.6, 1300) + below(noise(1.5, 7), 420) * 0.8).drive(1.5).loop(1.2); }},
    {"waterbosslight", soft,
     [] {
         Sound song;
         // The pitches are twice g, bes and d, and the rings below them sound those notes
         // themselves. In the loop of 1.5 seconds the triangles make 588, 699 and 882 whole turns,
         // and the wobbles 6 and 12.
         for (double pitch : {392.0, 466.0, 588.0})
             song =
                 song + tone(Wave::triangle, wobble(4, 0.008) * Curve(pitch), 1.8) + ring(pitch / 2, 3, 0.8, 1.8) * 0.4;
         return (song.volume(wobble(8, 0.2)) * 0.4 + noise(1.8, 3).bandpass(2400, 4) * 0.4).lowpass(3800).loop(1.5);
     }},
    {"waterbosssplit", strong, splitting},
    // The boss has lost.
    {"waterbossunsplit", plain,
     [] { return explosion(1.6, 4500, 33) + thud(45, 0.9) + splitting().backwards() * 0.7; }},
};
