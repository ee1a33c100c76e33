#include "parts.h"

using namespace sheets::main;

void paintExplosions(SpriteSheet& sheet) {
    constexpr float steps[] = {0.08f, 0.34f, 0.56f, 0.82f};
    sheet.paintEach(explosionSmall, [&](Canvas& c, int step) { explosion(c, {{20, 20}, 16, steps[step], 8}); });
    // A big kill has weight: a flash, then a ball of fire that fills its frame.
    constexpr float sizes[] = {43, 36.5f, 35.5f, 33};
    sheet.paintEach(explosionBig, [&](Canvas& c, int step) { explosion(c, {{30, 30}, sizes[step], steps[step], 8}); });
    sheet.paint(debris, [](Canvas& canvas) { // rain: it falls to the lower left
        for (int i = 0; i < 10; ++i) {
            float wet = static_cast<float>(i) / 9; // brightest at its lower end
            canvas.paint(9 - i, i, mix(0x7088a8, Rgb(0xd0e4f4), wet), 0.25f + wet * 0.6f);
        }
    });
    // A ring of vapour seen slantwise: it grows out of its lower middle and drifts up and left.
    sheet.paintEach(sonicBoom, [](Canvas& canvas, int step) {
        constexpr float radius[] = {9, 21, 35, 38, 39};
        constexpr float thick[] = {6, 6, 5.5f, 4, 3};
        float t = static_cast<float>(step);
        Vec2 at{40 - t * 0.5f, 20 - t * 1.6f};
        float rx = radius[step], ry = rx * 0.3f;
        static const Ramp vapour{0x6c84b4, 0x98b4d8, 0xc4dcf0, 0xe8f6ff, 0xffffff};
        burn(
            canvas, vapour,
            [&](float x, float y) {
                float dx = (x - at.x) / rx, dy = (y - at.y) / ry, away = length(dx, dy), angle = std::atan2(dy, dx);
                float lump = clouds(angle * 3 + 20, away * 2 + t, 3, 4) - 0.5f;
                float near = std::max(1 + dy * 0.35f, 0.6f); // the near side is thicker
                float body = 1 - std::fabs(away - 1) * ry / (thick[step] * near * 0.5f) + lump * (0.4f + t * 0.5f);
                return body <= 0 ? 0.0f : std::min(body * 0.8f - t * 0.09f, 1.0f);
            },
            0.45f);
        canvas.fade(1 - t * 0.12f);
    });
}
