#include "Files.h"

#include "Report.h"

#include <pugixml.hpp>

#include <cerrno>
#include <cstdio>
#include <fcntl.h>
#include <fstream>
#include <sstream>
#include <stdexcept>
#include <string_view>
#include <unistd.h>

namespace fs = std::filesystem;

Files::Files(fs::path assetsFolder, fs::path writableFolder)
    : assets(std::move(assetsFolder)),
      writable(std::move(writableFolder)),
      folders{""} {
    std::error_code failure;
    fs::create_directories(writable, failure);
    if (failure)
        reportOnce("can't make the folder " + writable.string() + ", so nothing can be saved: " + failure.message());
}

std::optional<fs::path> Files::find(const std::string& file) const {
    for (const fs::path& folder : folders) {
        fs::path path = assets / folder / file;
        std::error_code ignored;
        if (fs::is_regular_file(path, ignored))
            return path;
    }
    return {};
}

namespace {

constexpr std::uintmax_t largestFile = 1 << 20; // what the game writes is far smaller

// Where a link leads: players may keep their progress in a folder that travels with them.
fs::path behindLinks(fs::path file) {
    std::error_code ignored;
    for (int links = 0; links < 40 && fs::is_symlink(file, ignored); ++links)
        file = file.parent_path() / fs::read_symlink(file, ignored);
    return file;
}

bool writeAll(int handle, std::string_view content) {
    while (!content.empty()) {
        const ssize_t count = ::write(handle, content.data(), content.size());
        if (count <= 0)
            return false;
        content.remove_prefix(static_cast<std::size_t>(count));
    }
    return true;
}

std::string lastTrouble() {
    return std::generic_category().message(errno);
}

}

std::optional<std::string> readFile(const fs::path& file) {
    const auto fail = [&](const std::string& why) {
        throw std::runtime_error("can't read " + file.string() + ": " + why);
    };
    std::error_code trouble;
    const fs::file_status status = fs::status(file, trouble);
    if (status.type() == fs::file_type::not_found)
        return {};
    if (trouble)
        fail(trouble.message());
    if (!fs::is_regular_file(status) || fs::file_size(file) >= largestFile)
        fail("it is no plain file of less than 1 MB");
    std::string content(fs::file_size(file), '\0');
    if (std::ifstream stream(file, std::ios::binary);
        !stream || !stream.read(content.data(), static_cast<std::streamsize>(content.size())))
        fail(lastTrouble());
    return content;
}

void writeFile(const fs::path& file, const std::string& content) {
    const fs::path place = behindLinks(file);
    const std::string unfinished = place.string() + ".new";
    unlink(unfinished.c_str()); // a killed game may have left one
    const int handle = open(unfinished.c_str(), O_WRONLY | O_CREAT | O_EXCL | O_CLOEXEC, S_IRUSR | S_IWUSR);
    // The new content must have reached the disk before it takes the place of the old.
    const bool whole = handle >= 0 && writeAll(handle, content) && fsync(handle) == 0;
    const bool closed = handle >= 0 && close(handle) == 0;
    if (whole && closed && std::rename(unfinished.c_str(), place.c_str()) == 0)
        return;
    const std::string trouble = lastTrouble();
    unlink(unfinished.c_str());
    throw std::runtime_error("can't save " + file.string() + ": " + trouble);
}

void setAside(const fs::path& file, const std::string& why, const std::string& ending) {
    const fs::path place = behindLinks(file);
    const std::string name = place.string() + "." + ending;
    fs::path other = name;
    std::error_code failure;
    for (int number = 2; fs::exists(other, failure); ++number)
        other = name + std::to_string(number);
    fs::rename(place, other, failure);
    reportOnce(file.string() + " " + why
               + (failure ? ", but can't be set aside: " + failure.message() : "; it is kept as " + other.string()));
}

namespace {

constexpr const char* documentType =
    R"(plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd")";

constexpr int deepest = 2; // one dictionary inside the other

std::optional<PropertyList> readDictionary(pugi::xml_node dictionary, int depth = 1) {
    if (depth > deepest)
        return {};
    PropertyList list;
    for (pugi::xml_node key = dictionary.first_child(); key;) {
        const pugi::xml_node value = key.next_sibling();
        const std::string kind = value.name(), name = key.child_value();
        if (std::string(key.name()) != "key")
            return {};
        if (kind == "string") {
            list.strings[name] = value.child_value();
        } else if (kind == "dict") {
            auto inner = readDictionary(value, depth + 1);
            if (!inner)
                return {};
            list.dictionaries[name] = std::move(*inner);
        } else {
            return {};
        }
        key = value.next_sibling();
    }
    return list;
}

void writeDictionary(pugi::xml_node parent, const PropertyList& list) {
    pugi::xml_node dictionary = parent.append_child("dict");
    for (const auto& [name, value] : list.strings) {
        dictionary.append_child("key").text().set(name.c_str());
        dictionary.append_child("string").text().set(value.c_str());
    }
    for (const auto& [name, inner] : list.dictionaries) {
        dictionary.append_child("key").text().set(name.c_str());
        writeDictionary(dictionary, inner);
    }
}

}

std::optional<PropertyList> PropertyList::read(const fs::path& file) {
    // Texts stay as they are: a player's name may be nothing but spaces.
    constexpr unsigned options = pugi::parse_cdata | pugi::parse_escapes | pugi::parse_ws_pcdata_single;
    const auto content = readFile(file);
    if (!content)
        return {};
    pugi::xml_document document;
    std::optional<PropertyList> list;
    if (document.load_buffer(content->data(), content->size(), options, pugi::encoding_utf8))
        if (const pugi::xml_node dictionary = document.child("plist").child("dict"))
            list = readDictionary(dictionary);
    if (!list)
        setAside(file, "is damaged and counts as absent", "damaged");
    return list;
}

bool PropertyList::write(const fs::path& file) const {
    pugi::xml_document document;
    pugi::xml_node declaration = document.append_child(pugi::node_declaration);
    declaration.append_attribute("version") = "1.0";
    declaration.append_attribute("encoding") = "UTF-8";
    document.append_child(pugi::node_doctype).set_value(documentType);
    pugi::xml_node root = document.append_child("plist");
    root.append_attribute("version") = "1.0";
    writeDictionary(root, *this);
    std::ostringstream text;
    document.save(text, "\t", pugi::format_default, pugi::encoding_utf8);
    try {
        writeFile(file, text.str());
        return true;
    } catch (const std::runtime_error& failure) {
        reportOnce(failure.what());
        return false;
    }
}
