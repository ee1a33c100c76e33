#pragma once

// A picture that sprites are cut from. Its size is known at once. The pixels are read in the background while a window
// is open, so that no scene stumbles over its pictures, and else only when they are drawn: most runs without a window
// never decode one. A missing or damaged file is named once on standard error and gives an empty picture.

#include "Geometry.h"

#include <filesystem>
#include <future>
#include <memory>
#include <string>
#include <vector>

class Texture {
public:
    // The picture of that name, found through the search paths; the same object while anybody holds it.
    static std::shared_ptr<Texture> load(const std::string& file);

    Size size() const { return pictureSize; }
    void setNearest(bool nearest) { useNearest = nearest; } // hard pixels instead of smooth ones
    bool nearest() const { return useNearest; }

private:
    friend class Canvas;
    using Pixels = std::vector<std::uint8_t>; // red, green, blue, opacity; none for an empty picture

    static inline bool readAhead = false;
    static Pixels readPixels(const std::filesystem::path& path, Size size);
    Pixels pixels();

    std::filesystem::path path;
    std::future<Pixels> coming;
    Size pictureSize;
    bool useNearest = false;
};
