// The Fire world: everything hisses, crackles and rumbles.

#include "Effects.h"

namespace {

// A gun of this world: a tone with a tongue of flame behind it.
Sound fireShot(double pitch, double seconds, double fireShare) {
    // The pitch reaches its lowest point after 70 percent of the time, and the filter goes on
    // closing until the end.
    Sound spit = tone(Wave::saw, glide(pitch, pitch * 0.35, seconds * 0.7), seconds).lowpass(glide(3000, 600, seconds));
    Sound tail = flame(seconds, pitch * 1.3, 4000, 7).volume(rise(0.02));
    // A `fireShare` of 0 leaves the bare tone. The layered shots below use that for their second
    // voice, so that the flame is not doubled.
    return (spit * 0.7 + tail * fireShare).volume(fade(seconds));
}

} // namespace

// The common family defines a table of the same name, so the two cannot be linked into one
// program.
const std::vector<Effect> effects = {
    {"firebirdshot", soft,
     [] {
         Sound screech = ring(wobble(31, 0.07) * glide(1500, 850, 0.25), 1, 2.2, 0.3).volume(rise(0.02) * fade(0.3));
         // The screech ends at 0.3 s, just ahead of the shot under it.
         return screech * 0.5 + fireShot(420, 0.32, 1);
     }},
    {"fireshipshot", soft, [] { return fireShot(620, 0.2, 0.6); }},
    {"firefragblow", strong,
     [] {
         // The crackling thins out from 1500 to 60 within 0.4 s, so the burst falls apart into
         // single snaps.
         Sound split = crackle(glide(1500, 60, 0.4), 0.7).lowpass(2200).volume(fade(0.6)) * 4;
         return (split + thud(85, 0.4) * 0.5 + flame(0.7, 500, 3500, 3).volume(fade(0.6))).drive(2);
     }},
    {"firekamiattack", plain,
     [] {
         // The pitch climbs two octaves while the band above it opens over the same 0.9 s, so the
         // howl gets brighter as it nears.
         Sound howl =
             tone(Wave::saw, wobble(27, 0.05) * glide(140, 560, 0.9), 1.3).bandpass(glide(300, 1700, 0.9), 1.5);
         return (howl * 1.5 + flame(1.3, 650, 3500, 5)).volume(rise(0.25) * hold(0.7, 0.6)).drive(1.5);
     }},
    {"fireringclaser", plain,
     [] {
         Sound beam = ring(glide(1250, 310, 0.3), 1.5, glide(5, 0.5, 0.3), 0.4).lowpass(4500);
         return (beam + flame(0.4, 900, 4000, 9) * 0.5).volume(fade(0.45)).room(0.5, 0.15);
     }},
    {"firerotshpshot", soft, [] { return thud(130, 0.14) * 0.6 + fireShot(330, 0.28, 0.9); }},
    {"firerotshshot", soft, [] { return fireShot(500, 0.16, 0.5) + fireShot(750, 0.16, 0).after(0.04) * 0.6; }},
    {"firedrill", soft,
     [] {
         Sound motor = tone(Wave::saw, wobble(5, 0.02) * Curve(95), 1.2).lowpass(2400).highpass(120);
         Sound bit = tone(Wave::square, wobble(30, 0.04) * Curve(1210), 1.2).bandpass(2400, 2).volume(wobble(30, 0.7));
         // Made 0.2 s longer than the loop, as are the other looped sounds here. Wobbles of 5 and
         // 30 a second and tones of 95 and 1210 all complete whole cycles in the loop's one
         // second.
         return (motor + bit * 0.5 + grind(1.2, 5)).drive(1.6).loop(1);
     }},
    {"firegeyseron", soft,
     [] {
         // A random share from 0 to 1 spreads the bubbles between 90 and 440.
         Sound bubbles = scatter(34, 1.6, [](double chance) { return bubble(90 + 350 * chance); });
         return (flame(1.7, 420, 3200, 13) + noise(1.7, 2).lowpass(160) * 2 + bubbles * 0.7).loop(1.5);
     }},
    {"firepillaron", strong,
     [] {
         Sound burst = flame(1.5, 550, 3000, 19).volume(rise(0.08) * fade(1.8));
         Sound rising = noise(1.5, 4).bandpass(glide(200, 1500, 0.8), 1).volume(rise(0.5) * fade(1.6)) * 2;
         return (burst + rising + thud(60, 0.7) * 0.5).drive(1.8);
     }},
    {"fireperfperfurat", plain,
     [] {
         Sound down = grind(0.5, 21) + tone(Wave::saw, glide(110, 210, 0.5), 0.5).lowpass(1100) * 0.6;
         Sound back = grind(0.45, 25) * 0.6 + tone(Wave::saw, glide(200, 90, 0.4), 0.45).lowpass(900) * 0.5;
         // The thud starts 0.05 s before the downward stroke ends, which covers the join, and the
         // weaker return follows at 0.52 s.
         return (down + thud(80, 0.3).after(0.45) + back.volume(fade(0.6)).after(0.52)).drive(1.6);
     }},
    {"firewave", blast,
     [] {
         // The hold of 1.2 s and the fade of 1.2 s span the whole 2.4 s.
         Curve shape = rise(0.8) * hold(1.2, 1.2);
         // The filter opens to 2200 in the first second, then the delayed curve takes it down to
         // 0.15 of that, 330, as the wave runs out.
         Sound sea = noise(2.4).lowpass(glide(250, 2200, 1) * later(1, glide(1, 0.15, 1.4))) * 1.6;
         return (sea + flame(2.4, 380, 3000, 29) + noise(2.4, 8).lowpass(90) * 4).volume(shape).drive(1.6);
     }},
    {"fireminishot", plain,
     [] {
         return thud(85, 0.3) + flame(0.7, 520, 3400, 33).volume(rise(0.04) * fade(0.8)) + fireShot(260, 0.4, 0) * 0.6;
     }},
    {"fireminiflame", soft, [] { return flame(1.4, 620, 2800, 37).drive(1.5).loop(1.2); }},
    {"firebossclosein", strong,
     [] {
         Curve near = glide(38, 76, 1.8);
         // At 1.507 instead of a pure 1.5 the second engine is slightly off, so the overtones they
         // nearly share beat slowly against each other, about once a second at the top.
         Sound engine = tone(Wave::saw, near, 2.2) + tone(Wave::saw, near * Curve(1.507), 2.2) * 0.7;
         Sound air = noise(2.2).bandpass(glide(180, 900, 1.8), 1) * 1.5;
         return (engine.lowpass(glide(250, 1500, 1.8), 2) + air).volume(rise(1.2) * hold(1.6, 0.6)).drive(2);
     }},
    {"firebossshot", plain,
     [] { return (fireShot(380, 0.45, 1) + fireShot(285, 0.45, 0) * 0.7 + thud(75, 0.3) * 0.7).drive(1.5); }},
    {"firebossflame", plain,
     [] { return (flame(1.7, 430, 2400, 41) + noise(1.7, 6).lowpass(140) * 2).drive(2).loop(1.5); }},
    {"firebosscoreshot", plain,
     [] {
         // The second voice starts and ends at 1.5 times the first, so the two fall in parallel.
         Sound core =
             ring(glide(880, 220, 0.35), 2, glide(6, 1, 0.35), 0.5) + ring(glide(1320, 330, 0.35), 2, 2, 0.5) * 0.4;
         return (core.lowpass(3500) + flame(0.5, 700, 4000, 43) * 0.4).volume(fade(0.55));
     }},
    {"firebossopen", strong,
     [] {
         Sound slide = grind(1.4, 45) + tone(Wave::saw, glide(70, 140, 1.3), 1.4).lowpass(900) * 0.5;
         Sound steam = noise(1.4, 9).highpass(2500).volume(rise(0.4) * fade(1.3)) * 0.3;
         // The thud stays outside the volume curve, so its blow is not softened by the rise of the
         // slide.
         return (thud(60, 0.5) + (slide + steam).volume(rise(0.05) * hold(1.2, 0.2))).drive(1.8);
     }},
    {"firebossclose", strong,
     [] {
         Sound slide = grind(1.45, 49) + tone(Wave::saw, glide(140, 65, 1.4), 1.45).lowpass(900) * 0.5;
         // The mirror of the opening: the slide falls in pitch and the thud comes last, at 1.42 s.
         // It must stay outside the slide's curve, which has faded out by 1.45 s and would swallow
         // it.
         return (slide.volume(rise(0.05) * hold(1.35, 0.1)) + (thud(50, 0.7) * 2 + metal(190, 0.6) * 0.5).after(1.42))
             .drive(1.8);
     }},
};
