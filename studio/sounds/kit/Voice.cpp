/*
 * Speaks a line of written sounds by sending a saw wave and noise through filters that move like a
 * mouth. readSounds looks the signs up in the table and spreads them over the time given; mouthAt
 * then tells how the mouth stands at a moment, gliding across the borders. voice asks it again
 * every few samples, tunes its filters to the answer and writes the result over the saw wave.
 */
#include "Voice.h"

#include "Bricks.h"

#include <algorithm>
#include <sstream>
#include <stdexcept>

namespace {

// How the mouth stands while one sound is spoken.
struct Mouth {
    double formants[4]; // what it makes ring, in Hz
    double hum, breath; // what the throat sends through it
    double hiss, edge;  // what lips and teeth add, and at which pitch
};

struct Speech {
    std::string_view sign;
    Mouth mouth;
    double length; // against a plain vowel
};

constexpr Speech speech[] = {
    {"a", {{730, 1090, 2440, 3400}, 1, 0.03, 0, 3000}, 1},
    {"ae", {{660, 1720, 2410, 3500}, 1, 0.03, 0, 3000}, 1},
    {"e", {{530, 1840, 2480, 3500}, 1, 0.03, 0, 3000}, 1},
    {"i", {{280, 2290, 3010, 3600}, 1, 0.03, 0, 3000}, 1},
    {"o", {{480, 680, 2300, 3300}, 1, 0.03, 0, 3000}, 1},
    {"u", {{310, 1150, 2240, 3300}, 1, 0.03, 0, 3000}, 1},
    {"uh", {{560, 1300, 2450, 3400}, 1, 0.03, 0, 3000}, 0.6},
    {"r", {{400, 1050, 1650, 3200}, 0.8, 0.02, 0, 3000}, 0.8},
    {"l", {{360, 1050, 2700, 3300}, 0.7, 0.02, 0, 3000}, 0.6},
    {"w", {{300, 650, 2200, 3200}, 0.7, 0.02, 0, 3000}, 0.6},
    {"m", {{260, 1000, 2200, 3200}, 0.5, 0, 0, 3000}, 0.6},
    {"n", {{260, 1600, 2500, 3300}, 0.5, 0, 0, 3000}, 0.6},
    {"th", {{300, 1300, 2500, 3400}, 0.6, 0.02, 0.02, 5000}, 0.4}, // as in "the"
    {"z", {{300, 1500, 2500, 3400}, 0.5, 0.02, 0.2, 5500}, 0.7},
    {"h", {{600, 1300, 2450, 3400}, 0, 0.5, 0, 3000}, 0.6},
    {"s", {{300, 1600, 2500, 3400}, 0, 0, 0.5, 6200}, 0.9},
    {"sh", {{300, 1700, 2400, 3400}, 0, 0, 0.8, 3300}, 0.9},
    {"f", {{300, 1000, 2300, 3400}, 0, 0, 0.12, 4500}, 0.8},
    {"t", {{320, 1700, 2600, 3400}, 0, 0.05, 1, 4300}, 0.3},
    {"k", {{320, 1400, 2300, 3400}, 0, 0.2, 1, 1700}, 0.35},
    {"p", {{320, 900, 2200, 3400}, 0, 0.2, 0.3, 900}, 0.3},
    {"-", {{320, 1400, 2400, 3400}, 0, 0, 0, 3000}, 0.5},
};

struct Spoken {
    Mouth mouth;
    double until;
};

std::vector<Spoken> readSounds(std::string_view sounds, double seconds) {
    std::vector<Spoken> all;
    std::istringstream words{std::string(sounds)};
    double sum = 0;
    for (std::string word; words >> word;) {
        size_t colon = word.find(':');
        // "a:2" is held twice as long as usual; without a colon the factor is 1.
        double times = colon == std::string::npos ? 1 : std::stod(word.substr(colon + 1));
        auto found = std::ranges::find(speech, word.substr(0, colon), &Speech::sign);
        if (found == std::end(speech))
            throw std::runtime_error("no voice can say " + word);
        all.push_back({found->mouth, sum += found->length * times});
    }
    // Until here `until` is a running sum of relative lengths. "h a:2 m" gives 0.6, 2.6 and 3.2,
    // which 1.6 seconds turn into 0.3, 1.3 and 1.6. The text must hold at least one sound, because
    // mouthAt reads the first without asking.
    for (Spoken& each : all)
        each.until *= seconds / sum;
    return all;
}

// The mouth is never still: around each border it is on its way from one sound to the next. Air and teeth are quicker.
Mouth mouthAt(const std::vector<Spoken>& all, double t) {
    size_t next = 0;
    while (next + 1 < all.size() && all[next].until < t)
        next++;
    // In the first half of a sound the border behind it is the nearer one, so the glide is
    // reckoned from the sound before.
    if (next > 0 && t < (all[next - 1].until + all[next].until) / 2)
        next--; // the nearer border counts
    // The last sound has no follower and glides into itself, which keeps it still.
    const Mouth &from = all[next].mouth, &to = all[std::min(next + 1, all.size() - 1)].mouth;
    auto between = [&, border = all[next].until](double first, double second, double reach) {
        // Runs from 0 to 1 between `reach` before the border and `reach` after it, and is 0.5 on
        // the border. With a border at 0.3, a reach of 0.05 and t at 0.32 it is 0.7, which the
        // curve below eases to 0.784.
        double way = std::clamp((t - border + reach) / (2 * reach), 0.0, 1.0);
        return first + way * way * (3 - 2 * way) * (second - first);
    };
    Mouth mouth{{},
                between(from.hum, to.hum, 0.01),
                between(from.breath, to.breath, 0.01),
                between(from.hiss, to.hiss, 0.006),
                between(from.edge, to.edge, 0.006)};
    for (int i = 0; i < 4; i++)
        mouth.formants[i] = between(from.formants[i], to.formants[i], 0.05);
    return mouth;
}

} // namespace

Sound voice(std::string_view sounds, const Curve& pitch, double seconds, double size) {
    // How broad each formant rings, in Hz. The formant divided by its width is the filter's
    // resonance: 730 over 80 is about 9.
    constexpr double widths[] = {80, 110, 160, 250};
    std::vector<Spoken> all = readSounds(sounds, seconds);
    Sound throat = tone(Wave::saw, pitch, seconds);
    Noise air(7);
    Filter formants[4], teeth, lips;
    Mouth mouth{};
    double before = 0;
    for (size_t i = 0; i < throat.samples.size(); i++) {
        // Sixteen samples are about 0.36 ms, short against the quickest glide of 12 ms, so the
        // steps stay small and most of the work is saved.
        if (i % 16 == 0) {
            mouth = mouthAt(all, double(i) / sampleRate);
            // A larger `size` lowers the formants as a longer throat would, while the sung pitch
            // stays. Teeth and lips follow it by its square root alone.
            for (int k = 0; k < 4; k++)
                formants[k].tune(mouth.formants[k] / size, mouth.formants[k] / widths[k]);
            teeth.tune(mouth.edge / std::sqrt(size), 1.2);
            lips.tune(mouth.edge / std::sqrt(size), 1.2);
        }
        // What leaves a mouth has more treble than what enters it.
        double hum = throat.samples[i], breath = air.next();
        // The difference between neighbouring samples grows with the frequency and so lifts the
        // treble; the 0.4 keeps some of the low hum.
        double said = (0.4 * hum + 9 * (hum - before)) * mouth.hum + breath * mouth.breath;
        // Has to keep the raw wave, since the sample itself is overwritten below.
        before = hum;
        // The formants stand in a row, each fed with what the last let through, so their loudness
        // against one another follows from their pitches and needs no table.
        for (Filter& formant : formants) {
            formant.feed(said);
            said = formant.low;
        }
        // The hiss goes round the formants, as it arises at the teeth. Two equal band filters in a
        // row cut it more sharply than one.
        teeth.feed(breath);
        lips.feed(teeth.band);
        throat.samples[i] = static_cast<float>(said + lips.band * mouth.hiss);
    }
    return throat.volume(rise(0.005) * hold(seconds - 0.03, 0.03));
}
