#pragma once

// An empty folder that is gone, with all it holds, when its owner is.

#include <cstdlib>
#include <filesystem>
#include <stdexcept>
#include <string>

class TemporaryFolder {
public:
    TemporaryFolder() : folder((std::filesystem::temp_directory_path() / "sixfold-XXXXXX").string()) {
        if (!mkdtemp(folder.data()))
            throw std::runtime_error("can't make a folder in " + std::filesystem::temp_directory_path().string());
    }
    ~TemporaryFolder() {
        std::error_code ignored;
        std::filesystem::remove_all(folder, ignored);
    }
    TemporaryFolder(const TemporaryFolder&) = delete;
    TemporaryFolder& operator=(const TemporaryFolder&) = delete;

    std::filesystem::path path() const { return folder; }

private:
    std::string folder;
};
