#include "parts.h"

using namespace sheets::water_b1b2;

namespace {
// It falls on its point, which is white-hot; all of its box kills, so it fills it nearly to the corners.
void paintMeteor(Canvas& canvas, int look) {
    static const Ramp crust{0x180810, 0x34121c, 0x5c2420, 0x8c4028, 0xbc683c, 0xe49c60};
    auto inside = [=](float x, float y) { // px deep
        float taper = std::sqrt(clamp01((50.5f - y) / 19)), lid = std::sqrt(clamp01((y + 0.5f) / 5));
        float lump = (clouds(x / 6 + 9, y / 6, 2, 4 + look) - 0.5f) * 4;
        return 12.9f * (0.26f + 0.74f * taper) * (0.72f + 0.28f * lid) - std::fabs(x - 12.5f) + std::min(lump, 0.2f);
    };
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x) + 0.5f, py = static_cast<float>(y) + 0.5f, deep = inside(px, py);
            if (deep <= 0)
                continue;
            Stone stone = stones(px / 8 + static_cast<float>(look) * 5, py / 9, 3 + look);
            float heat = ramped(24, 50, py) + ramped(3, 0, deep) * ramped(8, 40, py) * 0.5f;
            float light = 0.42f + stone.slope * 0.24f + (stone.light - 0.5f) * 0.2f - (px - 12.5f) * 0.012f;
            Rgb color = crust.pick(light + heat * 0.3f, x, y, 0.3f);
            if (stone.edge < 0.09f + heat * 0.13f)
                color = ramps::fire.blend(0.3f + heat * 0.55f);
            if (heat > 0.72f)
                color = ramps::fire.pick(0.2f + heat * 0.62f, x, y, 0.4f);
            canvas.put(x, y, pixelOf(deep < 1 ? color * (heat > 0.3f ? 1.0f : 0.6f) : color));
        }
}

// Nearly white, for the game makes grey smoke of it too. Each of the six steps is a later moment of one ball of fire.
void paintPuff(Canvas& canvas, int step) {
    static const Ramp pale{0xb09c9c, 0xd8b8a0, 0xf4cc94, 0xffe0a4, 0xfff2cc, 0xffffff};
    float age = static_cast<float>(step) / 6;
    burn(
        canvas, pale,
        [=](float x, float y) {
            float dx = x - 12.5f, dy = y - 12.5f, around = std::atan2(dy, dx);
            float lobes = std::sin(around * 3 + age * 2 * pi) * 0.9f + std::sin(around * 5 - age * 4 * pi) * 0.7f;
            float curl = clouds(x / 5 + 20, y / 5 + age * 5, 2, 7) - 0.5f;
            return (11.4f + lobes + curl * 4 - length(dx, dy)) / 10;
        },
        0.16f);
}
}

void paintMeteors(SpriteSheet& sheet) {
    sheet.paintEach(meteor, paintMeteor);
    sheet.paintEach(meteorTrail, paintPuff);
}
