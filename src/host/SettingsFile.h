#pragma once

// The player's settings: one small commented text file in the user's configuration folder, made on the first start.
// Options on the command line go by the same names and count before it.

#include "Settings.h"

#include <filesystem>
#include <string>

struct HostSettings {
    Settings game;
    std::string player; // the name under which the score server knows the player
    int platform = 0;   // whose buttons the game shows, 1 to 3; 0: those of what is plugged in
};

std::filesystem::path settingsFile(); // in the user's configuration folder
std::filesystem::path dataFolder();   // in the user's data folder: where the game saves

// A missing file is made, with a key at random. Lines that make no sense are named on standard error and skipped, but
// since the saved game can only be continued with its key, a file that can't be read or made, or holds none, throws a
// std::runtime_error.
HostSettings readSettings(const std::filesystem::path& file);

// For every setting but the key, since other users can see a program's options. Returns what is wrong with the name or
// the value; empty when the setting was changed.
std::string changeSetting(HostSettings& settings, const std::string& name, const std::string& value);

std::string describeSettings(); // the lines for --help
