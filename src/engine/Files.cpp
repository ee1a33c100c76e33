#include "Files.h"

#include "Report.h"

#include <pugixml.hpp>

#include <cstdio>
#include <fcntl.h>
#include <fstream>
#include <sstream>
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

std::optional<std::string> readFile(const fs::path& file) {
    std::ifstream stream(file, std::ios::binary);
    std::ostringstream content;
    if (!stream || !(content << stream.rdbuf() || stream.peek() == EOF))
        return {};
    return std::move(content).str();
}

bool writeFile(const fs::path& file, const std::string& content) {
    std::string temporary = file.string() + ".XXXXXX";
    const int handle = mkstemp(temporary.data());
    if (handle < 0)
        return false;
    std::size_t written = 0;
    while (written < content.size()) {
        const ssize_t count = ::write(handle, content.data() + written, content.size() - written);
        if (count <= 0)
            break;
        written += static_cast<std::size_t>(count);
    }
    // The new content must have reached the disk before it takes the place of the old.
    const bool whole = written == content.size() && fsync(handle) == 0;
    const bool closed = close(handle) == 0;
    if (whole && closed && std::rename(temporary.c_str(), file.c_str()) == 0)
        return true;
    unlink(temporary.c_str());
    return false;
}

namespace {

constexpr const char* documentType =
    R"(plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd")";

std::optional<PropertyList> readDictionary(pugi::xml_node dictionary) {
    PropertyList list;
    for (pugi::xml_node key = dictionary.first_child(); key;) {
        const pugi::xml_node value = key.next_sibling();
        const std::string kind = value.name(), name = key.child_value();
        if (std::string(key.name()) != "key")
            return {};
        if (kind == "string") {
            list.strings[name] = value.child_value();
        } else if (kind == "dict") {
            auto inner = readDictionary(value);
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

void setAside(const fs::path& file) {
    fs::path other = file.string() + ".damaged";
    std::error_code failure;
    for (int number = 2; fs::exists(other, failure); ++number)
        other = file.string() + ".damaged" + std::to_string(number);
    fs::rename(file, other, failure);
    reportOnce(file.string() + " is damaged and counts as absent; it is kept as " + other.string());
}

}

std::optional<PropertyList> PropertyList::read(const fs::path& file) {
    // Texts stay as they are: a player's name may be nothing but spaces.
    constexpr unsigned options = pugi::parse_cdata | pugi::parse_escapes | pugi::parse_ws_pcdata_single;
    pugi::xml_document document;
    std::optional<PropertyList> list;
    if (const auto content = readFile(file);
        content && document.load_buffer(content->data(), content->size(), options, pugi::encoding_utf8))
        if (const pugi::xml_node dictionary = document.child("plist").child("dict"))
            list = readDictionary(dictionary);
    if (std::error_code ignored; !list && fs::exists(file, ignored))
        setAside(file);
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
    return writeFile(file, text.str());
}
