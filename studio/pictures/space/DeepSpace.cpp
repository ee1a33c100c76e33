#include "parts.h"

#include "PlayerShip.h"

using namespace sheets::space;

namespace {
// Torn veils of gas along the way, fading into black at the top and bottom: the game lays them end to end.
void tunnel(Canvas& canvas) {
    static const Ramp deep{0x020208, 0x05061a, 0x090c2c, 0x0e1440, 0x161c56, 0x20246c, 0x2c2e80};
    static const Ramp violet{0x020208, 0x0a061c, 0x160a30, 0x260e46, 0x38145a, 0x4c1e70, 0x602c84};
    int width = canvas.width(), height = canvas.height();
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            float u = static_cast<float>(x) / 40, v = static_cast<float>(y);
            float edge = std::sin((v + 0.5f) / static_cast<float>(height) * pi);
            float bend = clouds(u, v / 40, 2, 3, width / 40) * 30;
            float veil = clouds(u, (v + bend) / 12, 4, 5, width / 40);
            float fibre = clouds(u * 2, (v + bend) / 2.2f, 3, 8, width / 20) - 0.5f;
            float light = ((veil - 0.4f) * 1.6f + fibre * 0.55f * veil) * edge * 1.15f;
            float warmth = (clouds(u, (v + bend) / 30, 3, 15, width / 40) - 0.5f) * 7 + ditherAt(x, y);
            canvas.paint(x, y, (warmth > 0 ? violet : deep).pick(light, x, y, 0.9f));
        }
    for (int i = 0; i < 60; ++i) { // far stars, drawn out by the speed
        int x = static_cast<int>(chance(i, 1, 2) * static_cast<float>(width)),
            y = 6 + static_cast<int>(chance(i, 2, 2) * static_cast<float>(height - 12));
        for (int k = 0; k < (i % 4 ? 1 : 3); ++k)
            canvas.paint((x + k) % width, y, 0x7c90d0, chance(i, 4, 2, 0.15f, 0.4f));
    }
}

// Opacity grows in steps that follow each other more closely towards the ground; below it is solid.
void atmosphere(Canvas& canvas) {
    for (int y = 0; y < canvas.height(); ++y) {
        float thick = clamp01((static_cast<float>(y) + 1) / 61);
        float grey = y < 61 ? 0.84f + 0.16f * thick : 1;
        canvas.rectangle(0, y, canvas.width(), 1, Rgb(grey, grey, grey), thick * thick * (3 - 2 * thick));
    }
}

// Torn by the speed at which they are passed: long wisps, thin at the tail.
void wisps(Canvas& canvas, int shape) {
    static const Ramp vapour{0xb8b8b8, 0xd0d0d0, 0xe4e4e4, 0xf4f4f4, 0xffffff};
    float width = static_cast<float>(canvas.width()), height = static_cast<float>(canvas.height());
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x) + 0.5f, py = static_cast<float>(y) + 0.5f, along = px / width;
            float body = std::sin(std::pow(along, 0.75f) * pi);
            float middle = height / 2 + (noise(px / 50, 2, shape + 20) - 0.5f) * height * 0.3f;
            float half = height * 0.42f * body * (0.6f + noise(px / 22, 5, shape + 30) * 0.5f);
            float inside = 1 - std::fabs(py - middle) / std::max(half, 0.5f);
            float torn = clouds(px / 26, py / 5, 3, shape + 40) - 0.5f;
            float opacity = clamp01((inside + torn * 1.9f) * 1.5f) * clamp01(inside * 4);
            if (opacity > 0)
                canvas.paint(x, y, vapour.pick(0.75f - (py - middle) / height + torn, x, y),
                             std::ceil(opacity * 5 + ditherAt(x, y) * 0.8f - 0.4f) / 5);
        }
}

// In the warp the middle row is drawn out into a streak, thirty times as long, that must not be taken for a shot: so
// the stars are dim, and only the two largest have a brighter heart.
void starOf(Canvas& canvas, int kind) {
    constexpr Rgb tints[] = {0x64749c, 0x68789c, 0x546ea8, 0x7c7870, 0x785c70, 0x6474a0};
    auto dot = [&](int x, int y, float light) { canvas.paint(x, y, tints[kind], light); };
    if (kind == 1 || kind == 2 || kind == 3 || kind == 5)
        for (auto [x, y] : {std::pair{2, 3}, {4, 3}, {3, 2}, {3, 4}})
            dot(x, y, y == 3 ? 0.7f : 0.5f);
    if (kind == 5)
        for (auto [x, y] : {std::pair{1, 3}, {5, 3}, {3, 1}, {3, 5}, {2, 2}, {4, 2}, {2, 4}, {4, 4}})
            dot(x, y, 0.4f);
    dot(3, 3, 1);
    if (kind == 0)
        dot(4, 3, 0.6f);
    if (kind == 1 || kind == 5)
        canvas.paint(3, 3, 0x9cacd0);
}
}

void paintDeepSpace(SpriteSheet& sheet) {
    sheet.paint(warpTunnel, tunnel);
    sheet.paint(atmosphereBand, atmosphere);
    sheet.paintEach(atmosphereCloud, wisps);
    sheet.paintEach(sheets::space::star, starOf);
    sheet.paintEach(frontEndShip, [](Canvas& canvas, int frame) {
        constexpr int banks[] = {-5, -2, 0, 2, 5}; // the game exchanges it for the real one in flight
        paintPlayerShip(canvas, banks[frame]);
    });
}
