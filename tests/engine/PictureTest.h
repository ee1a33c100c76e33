#pragma once

// Scenes of small pictures made for the test, and the colours that a player sees.

#include "OffscreenRun.h"
#include "TemporaryFolder.h"

#include <gtest/gtest.h>
#include <png.h>

#include <cstring>
#include <fstream>
#include <string>
#include <string_view>
#include <vector>

class PictureTest : public testing::Test {
protected:
    // One letter a texel: r, g, b, w (white) and - (clear).
    void makePicture(const std::string& file, const std::vector<std::string_view>& rows) {
        std::vector<std::uint8_t> pixels;
        for (const std::string_view row : rows)
            for (const char letter : row)
                for (const char part : {'r', 'g', 'b', '-'})
                    pixels.push_back(part == '-'                       ? (letter == '-' ? 0 : 255)
                                     : letter == part || letter == 'w' ? 255
                                                                       : 0);
        png_image image{};
        image.version = PNG_IMAGE_VERSION;
        image.format = PNG_FORMAT_RGBA;
        image.width = rows[0].size();
        image.height = rows.size();
        ASSERT_TRUE(png_image_write_to_file(&image, (folder / file).c_str(), 0, pixels.data(), 0, nullptr));
    }

    void makeFile(const std::string& file, const std::string& content) { std::ofstream(folder / file) << content; }

    // What the window shows now.
    void look(OffscreenRun& run) {
        ASSERT_TRUE(run.save(folder / "seen.png"));
        png_image image{};
        image.version = PNG_IMAGE_VERSION;
        ASSERT_TRUE(png_image_begin_read_from_file(&image, (folder / "seen.png").c_str()));
        image.format = PNG_FORMAT_RGB;
        width = image.width;
        height = image.height;
        seen.resize(PNG_IMAGE_SIZE(image));
        ASSERT_TRUE(png_image_finish_read(&image, nullptr, seen.data(), 0, nullptr));
    }

    // Counted from the window's top left corner: "ff0000" is red.
    std::string at(int x, int y) const {
        char text[7];
        const std::uint8_t* pixel = &seen[(y * width + x) * 3];
        std::snprintf(text, sizeof text, "%02x%02x%02x", pixel[0], pixel[1], pixel[2]);
        return text;
    }

    // The one colour of a box whose right and bottom edges don't belong to it, or "mixed".
    std::string in(int left, int top, int right, int bottom) const {
        for (int y = top; y < bottom; ++y)
            for (int x = left; x < right; ++x)
                if (std::memcmp(&seen[(y * width + x) * 3], &seen[(top * width + left) * 3], 3) != 0)
                    return "mixed";
        return at(left, top);
    }

    TemporaryFolder temporary;
    std::filesystem::path folder = temporary.path();
    int width = 0, height = 0;

private:
    std::vector<std::uint8_t> seen;
};
