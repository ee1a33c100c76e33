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

// A row of a sea of clouds, the smallest being the farthest: domes of puffs that sink into the haze below.
Heap cloudsOf(int row, float width, float height) {
    constexpr float sizes[] = {15, 25, 42};
    const float size = sizes[row];
    Heap heap{{}, static_cast<int>(width), row * 10 + 3, 2.5f + static_cast<float>(row) * 1.5f};
    int draws = 0;
    const auto draw = [&](float from, float to) { return chance(++draws, row, 7, from, to); };
    const float distance = width / std::round(width / size / 1.5f);
    for (float left = 0; left < width - 1; left += distance) {
        const float x = left + draw(0, 0.7f) * distance, wide = size * draw(0.9f, 1.7f),
                    tall = height * draw(0.55f, 1.04f);
        heap.puffs.push_back({{x, height - tall * 0.35f}, wide * 0.8f, tall * 0.6f, -size});
        for (float i = 0; i < 9; ++i) {
            const float angle = (i + draw(0.1f, 0.9f)) / 9 * pi, out = draw(0.55f, 0.85f),
                        radius = size * draw(0.3f, 0.52f);
            const float up = std::sin(angle);
            heap.puffs.push_back({{x + std::cos(angle) * wide * out, height - up * (tall - radius) * out / 0.85f},
                                  radius * 1.25f,
                                  radius,
                                  draw(0, 6) - up * size * 0.5f});
        }
    }
    return heap;
}

// The game gives each world's colours to the clouds and to the light on them, which lies on their upper part.
void cloudRowOf(Canvas& canvas, int row, bool lightAlone) {
    static const Ramp vapour{0x5c5c5c, 0x747474, 0x909090, 0xb0b0b0, 0xd0d0d0, 0xf0f0f0, 0xffffff};
    const float height = cloudRow[row].height;
    const Heap heap = cloudsOf(row, cloudRow[row].width, height);
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float down = static_cast<float>(y) / height;
            const Heap::Spot spot = heap.at(static_cast<float>(x), static_cast<float>(y));
            const float solid = ramped(0.02f, 0.2f, spot.cover);
            const float light = spot.light + 0.08f - down * 0.42f + ramped(0.3f, 0.05f, spot.cover) * 0.25f;
            if (lightAlone)
                canvas.paint(x, y, 0xffffff,
                             stepped(ramped(0.58f, 0.95f, light) * solid * ramped(0.66f, 0.4f, down), 5, x, y));
            else
                canvas.paint(x, y, vapour.pick(light, x, y, 0.5f),
                             stepped(std::min(solid, ramped(1, 0.45f, down)), 6, x, y));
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
    sheet.paintEach(cloudRow, [](Canvas& canvas, int row) { cloudRowOf(canvas, row, false); });
    sheet.paintEach(cloudRowLight, [](Canvas& canvas, int row) { cloudRowOf(canvas, row, true); });
    sheet.paintEach(sheets::space::star, starOf);
    sheet.paintEach(frontEndShip, [](Canvas& canvas, int frame) {
        constexpr int banks[] = {-5, -2, 0, 2, 5}; // the game exchanges it for the real one in flight
        paintPlayerShip(canvas, banks[frame]);
    });
}
