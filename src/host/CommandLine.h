#pragma once

// What the program was asked for when it was started.

#include "OffscreenRun.h"

#include <cstdint>
#include <filesystem>
#include <optional>
#include <string>
#include <utility>
#include <vector>

struct CommandLine {
    bool help = false, fullScreen = false;
    int width = 0, height = 0; // of the window, or of the pictures; 0 by 0 when nobody says
    std::optional<std::uint32_t> seed;
    std::filesystem::path assets, data, settings; // empty: the usual places

    // A run without window and sound.
    bool offscreen = false;
    std::optional<double> seconds;
    std::filesystem::path keys, pictures;
    std::vector<double> at; // when pictures are taken, in seconds

    std::vector<std::pair<std::string, std::string>> changes; // to the player's settings, for this run only

    // Throws a std::runtime_error that says which option is wrong.
    static CommandLine read(const std::vector<std::string>& arguments);
    static std::string helpText();

    // For a run without a window; what nobody said is as players would have it.
    OffscreenRun::Options offscreenOptions(const std::filesystem::path& writable) const;
};
