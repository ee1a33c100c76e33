/*
 * Composes the raw matter of effects out of layers of tones, noise and crackle, each with its own
 * filter and loudness curve, mixed at fixed shares. Functions that take a seed hand neighbouring
 * seeds to their layers, so that these do not move alike, and the same seed gives the same piece
 * again.
 */
#include "Matter.h"

Sound metal(double pitch, double seconds) {
    constexpr double ratios[] = {1, 1.483, 1.932, 2.546, 2.63, 3.897, 4.81, 6.12};
    Sound all(seconds);
    double share = 0.4;
    for (double ratio : ratios) {
        // A partial at almost four times the pitch lasts about half as long as the lowest. The
        // shares shrink too: 0.4, 0.34, 0.289 and so on.
        all = all + tone(Wave::sine, pitch * ratio, seconds).volume(fade(seconds / std::sqrt(ratio)) * share);
        share *= 0.85;
    }
    return all;
}

Sound shards(int count, double seconds, unsigned seed) {
    auto shard = [](double chance) {
        // Small splinters are higher and softer: chance 0 gives 2100 Hz at 0.4, chance 1 gives
        // 6300 Hz at 0.2.
        return ring(2100 + 4200 * chance, 2.76, fade(0.1), 0.3).volume(fade(0.3)) * (0.4 - 0.2 * chance);
    };
    // The last splinter falls 0.3 seconds before the end, its own length, so it can ring out.
    // `seconds` must therefore be more than 0.3.
    return scatter(count, seconds - 0.3, shard, seed).volume(fade(seconds * 2.5));
}

Sound grind(double seconds, unsigned seed) {
    Sound teeth =
        crackle(190, seconds, seed).bandpass(1100, 0.8) * 9 + crackle(60, seconds, seed + 1).lowpass(2600) * 3;
    Sound mass = noise(seconds, seed + 2).lowpass(420, 1.2);
    return (teeth + mass).volume(wobble(14, 0.35));
}

Sound thud(double pitch, double seconds) {
    // The tone drops from 2.2 times the pitch, and that quick fall is felt as weight.
    Sound body = tone(Wave::sine, glide(pitch * 2.2, pitch, 0.06), seconds);
    return (body + noise(seconds).lowpass(700).volume(fade(0.1))).volume(fade(seconds));
}

Sound flame(double seconds, double roar, double heat, unsigned seed) {
    // Two speeds that do not fit each other keep the flicker from repeating soon. The same curve
    // moves the pitch of the roar and the loudness of the hiss, so the flame moves as one.
    Curve flicker = wobble(9, 0.2) * wobble(23.7, 0.15);
    Sound body = noise(seconds, seed).bandpass(flicker * Curve(roar), 0.8) * 2;
    Sound hiss = noise(seconds, seed + 1).highpass(heat).volume(flicker) * 0.25;
    Sound sparks = crackle(70, seconds, seed + 2).bandpass(1900, 1.5) * 3;
    return body + hiss + sparks;
}

Sound explosion(double seconds, double edge, unsigned seed) {
    Sound burst = noise(seconds, seed).lowpass(glide(edge, 260, seconds)).volume(fade(seconds));
    Sound body = tone(Wave::sine, glide(170, 38, seconds * 0.4), seconds).volume(fade(seconds * 0.7));
    // The debris thins out from 1200 crackles a second to 60.
    Sound debris = crackle(glide(1200, 60, seconds), seconds, seed + 1).bandpass(1300, 0.8).volume(fade(seconds));
    return (burst * 3 + body * 0.8 + debris * 4).drive(2);
}

Sound thunder(double seconds, double edge, unsigned seed) {
    Sound crack = noise(0.3, seed).lowpass(glide(edge, edge / 5, 0.3)).volume(flutter(45, 0.9, seed) * fade(0.35));
    Sound near = noise(seconds, seed + 1).lowpass(glide(edge / 4, 170, seconds * 0.5)).volume(fade(seconds));
    Sound far = noise(seconds, seed + 2).lowpass(glide(420, 110, seconds), 1.1).volume(rise(0.12) * fade(seconds * 2));
    // Near and far rumble get their own flutter, the far one slower, so the roll seems to come
    // from several places. The last `hold` brings everything to rest exactly at `seconds`.
    return (crack * 2 + near.volume(flutter(11, 0.8, seed)) * 2.5 + far.volume(flutter(5, 0.8, seed + 1)) * 5)
        .drive(1.8)
        .volume(hold(seconds * 0.6, seconds * 0.4));
}

Sound arc(const Curve& pitch, double seconds, unsigned seed) {
    Sound buzz = tone(Wave::saw, pitch * flutter(33, 0.05, seed), seconds).highpass(250).lowpass(3200);
    Sound sparks = crackle(420, seconds, seed).bandpass(2300, 0.9) * 11;
    return (buzz * 0.7 + sparks).volume(flutter(26, 0.75, seed + 1));
}

Sound iron(double pitch, double seconds) {
    constexpr double ratios[] = {1, 1.27, 1.71, 2.31, 2.87, 3.44, 4.6, 5.3, 6.9};
    Sound plate(seconds);
    for (double share = 0.32; double ratio : ratios) {
        // These partials die faster than those of `metal`: in one second of sound the one at 4.6
        // gets about 0.22 seconds, not 0.47. That makes it a clank rather than a ring.
        plate = plate + tone(Wave::sine, pitch * ratio, seconds).volume(fade(seconds / ratio) * share);
        share *= 0.9;
    }
    Sound blow = noise(0.06).lowpass(1900).volume(fade(0.06));
    return (plate + blow * 0.9 + thud(pitch / 2, std::min(seconds, 0.25)) * 0.5).drive(1.7);
}

Sound steam(double seconds, unsigned seed) {
    Sound hiss = noise(seconds, seed).bandpass(flutter(9, 0.2, seed) * Curve(2700), 0.7)
                 + noise(seconds, seed + 1).highpass(3800) * 0.25;
    return hiss.volume(flutter(17, 0.25, seed + 2));
}

Sound bubble(double pitch) {
    // The pitch rises as the bubble comes up, from 300 to 660 Hz for example, and the hold and
    // release fill its 0.1 seconds.
    return tone(Wave::sine, glide(pitch, pitch * 2.2, 0.09), 0.1).volume(rise(0.02) * hold(0.06, 0.04));
}

Sound splash(double seconds, double weight, unsigned seed) {
    Sound blow = noise(seconds, seed).lowpass(glide(1500, 260, seconds * 0.4)).volume(fade(seconds * 0.7)) * weight;
    Sound spray = noise(seconds, seed + 1).bandpass(glide(1100, 3200, seconds * 0.6), 0.7);
    // Squaring the chance favours deep drops: 0.5 gives 525 Hz, not 750. The higher ones are
    // softer.
    auto drop = [](double chance) { return bubble(300 + 900 * chance * chance) * (0.5 - 0.3 * chance); };
    // Thirty drops for each second, all begun in the first 85 percent so that the last ones can
    // still sound.
    Sound drops = scatter(static_cast<int>(30 * seconds), seconds * 0.85, drop, seed + 2).volume(fade(seconds * 2));
    return blow * 2 + spray.volume(rise(seconds * 0.1) * flutter(23, 0.4, seed) * fade(seconds * 1.5)) * 1.3
           + drops * 0.3;
}
