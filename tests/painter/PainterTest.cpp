// What the painter promises to every sheet, whatever its size and colours.

#include "Painter.h"

#include <gtest/gtest.h>

namespace {

float difference(const Canvas& canvas, int left, int right) {
    float sum = 0;
    for (int y = 0; y < canvas.height(); ++y) {
        Pixel a = canvas.at(left, y), b = canvas.at(right, y);
        sum += std::fabs(brightness(colorOf(a)) * a.alpha - brightness(colorOf(b)) * b.alpha);
    }
    return sum;
}

TEST(PainterTest, stripsTileWithThemselves) {
    struct Strip {
        const char* name;
        void (*paint)(Canvas&);
    };
    constexpr Strip strips[] = {
        {"sky", [](Canvas& c) { sky(c, ramps::ice, 0.4f); }},       {"sea", [](Canvas& c) { sea(c, ramps::teal); }},
        {"mountains", [](Canvas& c) { mountains(c, {}); }},         {"peaks", [](Canvas& c) { peaks(c, {}); }},
        {"cloudBank", [](Canvas& c) { cloudBank(c, {}); }},         {"dunes", [](Canvas& c) { dunes(c, {}); }},
        {"skyline", [](Canvas& c) { skyline(c, {.widest = 40}); }},
    };
    for (const Strip& strip : strips) {
        Canvas canvas(512, 100);
        strip.paint(canvas);
        float greatest = 0;
        for (int x = 1; x < canvas.width(); ++x)
            greatest = std::max(greatest, difference(canvas, x - 1, x));
        EXPECT_LE(difference(canvas, canvas.width() - 1, 0), greatest) << strip.name;
    }
}

// Its upper edge rolls up and down by a billow's size; below that nothing shows through.
TEST(PainterTest, cloudBanksHaveNoHoles) {
    for (int seed = 0; seed < 8; ++seed) {
        Canvas bank(256, 90);
        CloudBank look{.top = seed % 2 ? 0 : 0.3f, .size = 24.0f + static_cast<float>(seed) * 4, .seed = seed};
        cloudBank(bank, look);
        for (int y = static_cast<int>(look.top * 90 + look.size * 1.1f); y < 90; ++y)
            for (int x = 0; x < 256; ++x)
                ASSERT_TRUE(bank.solid(x, y)) << "seed " << seed << " at " << x << ", " << y;
    }
}

TEST(PainterTest, flamesKeepToTheirPlace) {
    for (float radius : {5.0f, 16.0f, 60.0f})
        for (float phase : {0.0f, 0.3f, 0.6f}) {
            int height = static_cast<int>(radius * 3), tail = static_cast<int>(radius * 5);
            Canvas canvas(tail * 2, height);
            float middle = static_cast<float>(height) / 2;
            fireball(canvas, {radius, middle}, {static_cast<float>(tail), middle}, radius, ramps::fire, phase);
            EXPECT_TRUE(canvas.solid(static_cast<int>(radius), height / 2));
            for (int x = tail; x < canvas.width(); ++x)
                for (int y = 0; y < height; ++y)
                    ASSERT_EQ(canvas.at(x, y).alpha, 0) << radius << ", " << phase;
        }
    Canvas torch(30, 30); // flames far longer than there is room
    torch.disc(15, 18, 8, 0x405060);
    ablaze(torch, {0, -40}, ramps::fire);
    int burning = 0;
    for (int x = 0; x < 30; ++x) {
        EXPECT_EQ(torch.at(x, 0).alpha, 0);
        burning += torch.at(x, 6).alpha > 0;
    }
    EXPECT_GT(burning, 3);
}

// A dark outline, one colour that covers the most, a white heart: at every size that the sheets have.
TEST(PainterTest, enemyShotsSpeakOneLanguage) {
    for (const Ramp* color : {&shots::magenta, &shots::orange, &shots::toxic})
        for (int size : {5, 7, 8, 12, 15, 24, 40}) {
            SCOPED_TRACE(size);
            Canvas canvas(size, size);
            float radius = static_cast<float>(size) / 2;
            enemyShot(canvas, {radius, radius}, radius, *color);
            int solid = 0, white = 0;
            for (int y = 0; y < size; ++y)
                for (int x = 0; x < size; ++x) {
                    Pixel pixel = canvas.at(x, y);
                    white += pixel == pixelOf(0xffffff);
                    solid += pixel == pixelOf(color->step(1)) || pixel == pixelOf(color->step(2));
                    bool rim = x == 0 || y == 0 || x == size - 1 || y == size - 1;
                    EXPECT_TRUE(!rim || pixel.alpha == 0 || pixel == pixelOf(color->step(0)));
                }
            EXPECT_GT(white, 0);
            EXPECT_GT(solid, white);
        }
}

}
