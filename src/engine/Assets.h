#pragma once

// Where pictures, maps and sounds lie when nobody says otherwise.

#include <filesystem>

// The folder "assets" beside the running program or in one of the folders above it: the build fills build/assets.
std::filesystem::path builtAssets();
