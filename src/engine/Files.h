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

    // Folders are searched in order; relative ones lie in the assets folder.
    const std::vector<std::filesystem::path>& searchPaths() const { return folders; }
    void setSearchPaths(std::vector<std::filesystem::path> paths) { folders = std::move(paths); }
    std::optional<std::filesystem::path> find(const std::string& file) const;

    const std::filesystem::path& writablePath() const { return writable; } // made when missing

private:
    std::filesystem::path assets, writable;
    std::vector<std::filesystem::path> folders;
};

// A dictionary of strings that may hold dictionaries of the same kind, kept as an XML file.
struct PropertyList {
    std::map<std::string, std::string> strings;
    std::map<std::string, PropertyList> dictionaries;

    static std::optional<PropertyList> read(const std::filesystem::path& file); // none when absent or damaged
    bool write(const std::filesystem::path& file) const; // whole or not at all; false leaves the old file as it was
    bool operator==(const PropertyList&) const = default;
};
