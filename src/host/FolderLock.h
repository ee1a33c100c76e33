#pragma once

// Keeps the folder of the saved game for one SIXFOLD: of two, the last one to save would win. The lock ends with the
// program, however that ends, and leaves no file behind.

#include <filesystem>

class FolderLock {
public:
    explicit FolderLock(const std::filesystem::path& folder); // throws a std::runtime_error when another one holds it
    ~FolderLock();
    FolderLock(const FolderLock&) = delete;
    FolderLock& operator=(const FolderLock&) = delete;

private:
    int handle;
};
