/*
 * Encodes a whole stereo track in memory with LAME at 160 kbit/s and writes it to disk in one go;
 * both channels must be equally long, since the left one sets the length.
 */
#include "Mp3File.h"

#include <fstream>
#include <lame/lame.h>
#include <memory>
#include <stdexcept>

void writeMp3(const std::filesystem::path& file, const Stereo& track) {
    // The encoder is closed on every way out, also when an error is thrown.
    std::unique_ptr<lame_global_flags, decltype(&lame_close)> encoder(lame_init(), lame_close);
    auto length = static_cast<int>(track.left.size());
    lame_set_in_samplerate(encoder.get(), sampleRate);
    lame_set_out_samplerate(encoder.get(), sampleRate);
    lame_set_num_channels(encoder.get(), 2);
    lame_set_num_samples(encoder.get(), track.left.size());
    lame_set_brate(encoder.get(), 160);
    lame_set_quality(encoder.get(), 3);
    lame_set_write_id3tag_automatic(encoder.get(), 0);
    if (lame_init_params(encoder.get()) < 0)
        throw std::runtime_error("the mp3 encoder refuses its settings");

    // Room for the worst case, 1.25 bytes a sample and a reserve that also serves the flush: 10000
    // samples get 32500 bytes.
    std::vector<unsigned char> bytes(track.left.size() * 5 / 4 + 20000);
    auto room = [&](int used) { return static_cast<int>(bytes.size()) - used; };
    int used = lame_encode_buffer_ieee_float(encoder.get(), track.left.data(), track.right.data(), length, bytes.data(),
                                             room(0));
    if (used < 0)
        throw std::runtime_error("the mp3 encoder failed");
    // The encoder still holds back the last samples; without this the end would be missing.
    used += lame_encode_flush(encoder.get(), bytes.data() + used, room(used));
    // The first frame was only kept free for this one, which counts the samples.
    lame_get_lametag_frame(encoder.get(), bytes.data(), bytes.size());

    std::ofstream out(file, std::ios::binary);
    // From here on a failed write throws, and so does a file that could not be opened.
    out.exceptions(std::ios::failbit | std::ios::badbit);
    out.write(reinterpret_cast<const char*>(bytes.data()), used);
    out.close();
}
