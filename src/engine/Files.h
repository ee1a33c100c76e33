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

// The player's own files are small. None where there is no file; throws a std::runtime_error when one is there that
// can't be read, so that nobody takes it for absent and writes a new one in its place.
std::optional<std::string> readFile(const std::filesystem::path& file);
// Whole or not at all: throws a std::runtime_error and leaves the old file as it was. A linked file stays linked. Only
// the owner can read what is written, and only one program may write it at a time.
void writeFile(const std::filesystem::path& file, const std::string& content);
// Renames the file, so that no later write destroys what it holds, and reports why and under which name it is kept.
void setAside(const std::filesystem::path& file, const std::string& why, const std::string& ending);

// A dictionary of strings and of dictionaries that hold only strings, kept as an XML file.
struct PropertyList {
    std::map<std::string, std::string> strings;
    std::map<std::string, PropertyList> dictionaries;

    // None when the file is absent or damaged; a damaged one is set aside. Throws when it can't be read, like readFile.
    static std::optional<PropertyList> read(const std::filesystem::path& file);
    bool write(const std::filesystem::path& file) const; // like writeFile, but reports what went wrong
    bool operator==(const PropertyList&) const = default;
};
