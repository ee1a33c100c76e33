#pragma once

// A picture that sprites are cut from. Its size is known at once; the pixels are only read when it is first drawn, so
// a run without drawing never decodes a picture. A missing or damaged file is named once on standard error and gives
// an empty picture.

#include "Geometry.h"

#include <filesystem>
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
    std::vector<std::uint8_t> readPixels() const; // red, green, blue, opacity; none for an empty picture

    std::filesystem::path path;
    Size pictureSize;
    bool useNearest = false;
};
