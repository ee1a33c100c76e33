#pragma once

// Where pictures, maps and sounds are found, where the game may write, and its dictionary file.

#include <filesystem>
#include <map>
#include <optional>
#include <string>
#include <vector>

class Files {
public:
    Files(std::filesystem::path assets, std::filesystem::path writable);

    // Folders are searched in order; relative ones lie in the assets folder, which is the only one at first.
    void setSearchPaths(std::vector<std::filesystem::path> paths) { folders = std::move(paths); }
    std::optional<std::filesystem::path> find(const std::string& file) const;

    const std::filesystem::path& writablePath() const { return writable; } // made when missing

private:
    std::filesystem::path assets, writable;
    std::vector<std::filesystem::path> folders;
};

std::optional<std::string> readFile(const std::filesystem::path& file);
// Whole or not at all: false leaves the old file as it was. Only the owner can read what is written.
bool writeFile(const std::filesystem::path& file, const std::string& content);

// A dictionary of strings that may hold dictionaries of the same kind, kept as an XML file.
struct PropertyList {
    std::map<std::string, std::string> strings;
    std::map<std::string, PropertyList> dictionaries;

    // None when the file is absent or damaged. A damaged one is set aside under another name, so that no later write
    // destroys what it still holds.
    static std::optional<PropertyList> read(const std::filesystem::path& file);
    bool write(const std::filesystem::path& file) const; // whole or not at all, like writeFile
    bool operator==(const PropertyList&) const = default;
};
