// The grid that he lays over space, the hole that he tears into it, and the spheres that he raises on it.

#include "parts.h"

using namespace master;

namespace {

// Night with a whirl of light about it.
void paintBlackHole(Canvas& canvas, float phase) {
    static const Ramp rim{0x000004, 0x2c0c4c, 0x7c1c60, 0xe05838, 0xffb040, 0xfff0a0, 0xffffff};
    burn(
        canvas, rim,
        [=](float x, float y) {
            float dx = x - 11, dy = y - 11, away = length(dx, dy) / 10.9f, angle = std::atan2(dy, dx);
            float whirl = std::sin(angle * 3 + away * 8 - phase * 2 * pi);
            if (away > 0.93f + whirl * 0.07f)
                return 0.0f;
            return away < 0.62f ? 0.01f : 0.22f + ramped(0.98f, 0.66f, away) * 0.6f + whirl * 0.2f;
        },
        0);
}

void paintSphere(Canvas& canvas, float phase) {
    burn(
        canvas, magic,
        [=](float x, float y) {
            float dx = x - 11, dy = y - 11, away = length(dx, dy) / 10.9f, angle = std::atan2(dy, dx);
            if (away > 1)
                return 0.0f;
            float whirl = std::sin(angle * 3 + away * 7 - phase * 2 * pi) * 0.17f * ramped(0.25f, 0.5f, away);
            return 0.16f + ramped(1, 0.82f, away) * 0.36f + whirl + ramped(0.5f, 0.1f, away) * 0.75f;
        },
        0);
}

}

void paintGrid(SpriteSheet& sheet) {
    using namespace sheets::themaster;
    auto phase = [](int frame) { return static_cast<float>(frame) / 4; };
    sheet.paintEach(blackHole, [&](Canvas& canvas, int frame) { paintBlackHole(canvas, phase(frame)); });
    sheet.paintEach(energySphere, [&](Canvas& canvas, int frame) { paintSphere(canvas, phase(frame)); });
    sheet.paint(gridLine, [](Canvas& canvas) { // white: the game tints it
        canvas.rectangle(0, 0, 3, canvas.height(), 0xffffff, 0.5f);
        canvas.rectangle(1, 0, 1, canvas.height(), 0xffffff);
    });
}
