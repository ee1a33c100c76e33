#pragma once

#include "Sound.h"

#include <filesystem>

// 16 bit, mono. Throws when the file cannot be written.
void writeWav(const std::filesystem::path& file, const Sound& sound);
