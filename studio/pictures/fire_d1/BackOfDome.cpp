#include "parts.h"

#include "GlassDome.h"

using namespace sheets::fire_d1;

void paintBackOfDome(SpriteSheet& sheet) {
    sheet.paint(domeWall, [](Canvas& canvas) { paintDomeWall(canvas, {4, 2}); });
    sheet.paint(domeReflection, [](Canvas& canvas) {
        for (int y = 0; y < canvas.height(); ++y)
            for (int x = 0; x < canvas.width(); ++x) {
                float px = static_cast<float>(x), py = static_cast<float>(y), slant = px + py * 0.75f;
                float streak = std::max({1 - std::fabs(slant - 78) / 17, 1 - std::fabs(slant - 112) / 6,
                                         1 - std::fabs(slant - 150) / 10, 0.0f});
                float ends = ramped(0, 30, py) * ramped(100, 62, py) * ramped(0, 12, px) * ramped(146, 130, px);
                canvas.paint(x, y, 0xe8f4ff, std::ceil(streak * ends * 5 + ditherAt(x, y) * 0.9f - 0.45f) / 5 * 0.5f);
            }
    });
    sheet.paint(domeCrack, [](Canvas& canvas) {
        // One long break from edge to edge, with twigs that run ahead of it.
        auto at = [](int x) {
            float px = static_cast<float>(x);
            return 7 + (noise(px / 13, 3, 5) - 0.5f) * 9 + (noise(px / 4.3f, 7, 5) - 0.5f) * 4;
        };
        for (int x = 0; x < canvas.width(); ++x) {
            float from = at(x), to = at(x + 1);
            canvas.line(static_cast<float>(x), from + 1, static_cast<float>(x), to + 1, 0x28406c, 0.7f);
            canvas.line(static_cast<float>(x), from, static_cast<float>(x), to, 0xffffff);
        }
        for (int x = 6; x < canvas.width() - 10; x += 9 + static_cast<int>(chance(x) * 9)) {
            float up = chance(x, 2) < 0.5f ? -1 : 1, y = at(x), reach = chance(x, 3, 0, 4, 9);
            canvas.line(static_cast<float>(x), y, static_cast<float>(x) + reach * 0.7f, y + up * reach * 0.5f, 0xffffff,
                        0.85f);
            canvas.line(static_cast<float>(x) + reach * 0.7f, y + up * reach * 0.5f,
                        static_cast<float>(x) + reach * 1.5f, y + up * reach * 0.7f, 0xd0e8ff, 0.6f);
        }
    });
    sheet.paintEach(domeWallShard,
                    [](Canvas& canvas, int step) { paintGlassShard(canvas, static_cast<float>(step) / 9); });
}
