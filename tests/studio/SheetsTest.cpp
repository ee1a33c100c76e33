// The painted sheets against the names that the game cuts them by. The studio has to have been built.

#include "Assets.h"
#include "everySheet.h"

#include <gtest/gtest.h>

#include <png.h>
#include <vector>

namespace {
struct Picture {
    int width = 0, height = 0;
    std::vector<std::uint8_t> rgba;
    bool painted(int x, int y) const { return rgba[(static_cast<std::size_t>(y) * width + x) * 4 + 3] > 0; }
    int painted(Rect r) const {
        int pixels = 0;
        for (int y = static_cast<int>(r.y); y < static_cast<int>(r.y + r.height); ++y)
            for (int x = static_cast<int>(r.x); x < static_cast<int>(r.x + r.width); ++x)
                pixels += painted(x, y);
        return pixels;
    }
};

Picture load(const std::filesystem::path& path) {
    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    Picture picture;
    if (!png_image_begin_read_from_file(&image, path.c_str()))
        return picture;
    image.format = PNG_FORMAT_RGBA;
    picture.rgba.resize(PNG_IMAGE_SIZE(image));
    png_image_finish_read(&image, nullptr, picture.rgba.data(), 0, nullptr);
    picture.width = static_cast<int>(image.width);
    picture.height = static_cast<int>(image.height);
    return picture;
}
}

class SheetsTest : public testing::TestWithParam<sheets::NamedSheet> {};

TEST_P(SheetsTest, everyNamedPieceIsPainted) {
    std::filesystem::path path = builtAssets() / "img" / (std::string(GetParam().name) + ".png");
    Picture picture = load(path);
    ASSERT_GT(picture.width, 0) << path << " is no picture";
    for (const sheets::Piece& piece : GetParam().pieces)
        for (std::size_t i = 0; i < piece.frames.size(); ++i) {
            Rect r = piece.frames[i];
            if (r.empty())
                continue;
            SCOPED_TRACE(std::string(piece.name) + ' ' + std::to_string(i));
            ASSERT_TRUE(r.x >= 0 && r.y >= 0 && r.x + r.width <= static_cast<float>(picture.width)
                        && r.y + r.height <= static_cast<float>(picture.height));
            EXPECT_GT(picture.painted(r), 0);
        }
}

INSTANTIATE_TEST_SUITE_P(All, SheetsTest, testing::ValuesIn(sheets::everySheet),
                         [](const auto& sheet) { return std::string(sheet.param.name); });

// Large things that kill wherever their rectangle is touched: nobody may die beside the picture.
TEST(DeadlyPicturesTest, fillTheirRectangles) {
    struct Deadly {
        const char* sheet;
        std::span<const Rect> frames;
        float ragged; // so many rows of the upper edge may be
    };
    for (const Deadly& deadly : {Deadly{"fire_bc2d2_enemies", sheets::fire_bc2d2_enemies::firePillar, 4},
                                 {"metropolis_train", {&sheets::metropolis_train::trainCar, 1}, 0},
                                 {"metropolisenemies", {&sheets::metropolisenemies::crossbeamPost, 1}, 0},
                                 {"metropolisenemies", sheets::metropolisenemies::railBeam, 0},
                                 {"planetenemies", sheets::planetenemies::geyserJet, 8}}) {
        const Picture picture = load(builtAssets() / "img" / (std::string(deadly.sheet) + ".png"));
        ASSERT_GT(picture.width, 0) << deadly.sheet;
        for (Rect frame : deadly.frames) {
            frame.y += deadly.ragged;
            frame.height -= deadly.ragged;
            EXPECT_GT(static_cast<float>(picture.painted(frame)), frame.width * frame.height * 0.97f) << deadly.sheet;
        }
    }
}
