#pragma once

#include "Desk.h"

#include <filesystem>

// The file says how many samples the track has, to the last one, so that players can loop it without a gap.
void writeMp3(const std::filesystem::path& file, const Stereo& track);
