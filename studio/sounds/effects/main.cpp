// Writes one family of sound effects: effects_fire FOLDER.

#include "Effects.h"

#include "Bricks.h"
#include "Loudness.h"
#include "WavFile.h"

#include <algorithm>
#include <iostream>

namespace {

// Turns the table of effects that is linked in into WAV files. main() makes the folder and passes
// each entry through finished(), which renders it, filters out the lowest frequencies, sets its
// level and smooths its ends. An exception stops the run with exit code 1.
constexpr double highestPeak = 0.8;

// Without offset, at its loudness, without a click at either end.
Sound finished(const Effect& effect) {
    Sound sound = effect.make();
    if (sound.loops) {
        size_t length = sound.samples.size();
        // The high-pass filter needs time to settle. It does so in the first copy, which is then
        // cut off, so that the second one joins up with itself.
        sound = sound + sound.after(double(length) / sampleRate);
        sound = sound.highpass(25);
        sound.samples.erase(sound.samples.begin(), sound.samples.begin() + static_cast<ptrdiff_t>(length));
    } else {
        sound = sound.highpass(25);
    }
    double peak = 0;
    for (float sample : sound.samples)
        peak = std::max(peak, std::abs(double(sample)));
    // The lower gain wins: 6 dB short asks for 2.0, but a peak of 0.5 allows 1.6.
    double gain = std::min(std::pow(10, (effect.loudness - loudestMoment(sound)) / 20), highestPeak / peak);
    sound = sound * gain;
    if (!sound.loops) {
        // Loops are left out, as trimming would change their period.
        while (!sound.samples.empty() && std::abs(sound.samples.back()) < 0.0005f)
            sound.samples.pop_back();
        sound = sound.volume(rise(0.001) * hold(double(sound.samples.size()) / sampleRate - 0.01, 0.01));
    }
    return sound;
}

} // namespace

int main(int count, char** arguments) {
    if (count != 2) {
        std::cerr << "usage: " << arguments[0] << " FOLDER\n";
        return 1;
    }
    try {
        std::filesystem::path folder = arguments[1];
        std::filesystem::create_directories(folder);
        for (const Effect& effect : effects)
            writeWav(folder / (std::string(effect.name) + ".wav"), finished(effect));
    } catch (const std::exception& error) {
        std::cerr << error.what() << "\n";
        return 1;
    }
}
