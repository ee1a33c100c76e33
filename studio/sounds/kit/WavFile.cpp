/*
 * Builds header and samples in memory, then writes them in one go.
 */
#include "WavFile.h"

#include <algorithm>
#include <cmath>
#include <cstdint>
#include <fstream>

void writeWav(const std::filesystem::path& file, const Sound& sound) {
    std::string bytes;
    // Low byte first, as the format wants: 258 in two bytes gives 2, then 1.
    auto number = [&](uint32_t value, int size) {
        for (; size--; value >>= 8)
            bytes.push_back(static_cast<char>(value));
    };
    auto length = static_cast<uint32_t>(sound.samples.size() * 2);
    bytes += "RIFF";
    number(36 + length, 4);
    bytes += "WAVEfmt ";
    number(16, 4); // length of this block
    number(1, 2);  // plain samples
    number(1, 2);  // channels
    number(sampleRate, 4);
    number(sampleRate * 2, 4); // bytes a second
    number(2, 2);              // bytes a sample
    number(16, 2);             // bits a sample
    bytes += "data";
    number(length, 4);
    for (float sample : sound.samples)
        number(static_cast<uint32_t>(std::lround(std::clamp(sample, -1.0f, 1.0f) * 32767)), 2);

    std::ofstream out(file, std::ios::binary);
    // If the file did not open, this very line throws, since the failbit is already set.
    out.exceptions(std::ios::failbit | std::ios::badbit);
    out << bytes;
    // Closing here lets a failed flush throw; the destructor would swallow it.
    out.close();
}
