// Two walls of fire that sweep over the floor of the dome, one from each side: the same rolling flames, six steps each.

#include "Painter.h"

namespace {
constexpr int columns = 16, rows = 4, tile = 32, steps = 6;

// Row upon row of flames, the near ones taller and in front. They flicker in place and come round after six steps.
Canvas wave(int step) {
    Canvas canvas(columns * tile, rows * tile);
    float phase = static_cast<float>(step) / steps, width = static_cast<float>(canvas.width());
    struct Row {
        float foot, height, pitch, front;
    };
    constexpr Row flames[] = {{16, 17, 5, 20},  {27, 20, 6, 10}, {40, 24, 7, 24},   {56, 30, 8.5f, 6},
                              {75, 36, 10, 18}, {97, 43, 12, 4}, {122, 50, 14, 14}, {152, 58, 17, 8}};
    int number = 0;
    for (const Row& row : flames) {
        ++number;
        auto flicker = [&](float x, int seed) { // a loop: between two landscapes and back
            float turn = (phase + chance(static_cast<int>(x), number, 3)) * 2 * pi;
            return noise(x, 3 + 0.5f * std::cos(turn), seed) * 0.5f
                   + noise(x, 7 + 0.5f * std::sin(turn), seed + 1) * 0.5f;
        };
        burn(
            canvas, ramps::fire,
            [&](float x, float y) {
                float up = row.foot - y;
                float lean = std::sin((y / row.height * 0.7f + phase + static_cast<float>(number) * 0.37f) * 2 * pi)
                             * row.pitch * 0.22f * ramped(0, row.height, up);
                float tongue = (x + lean) / row.pitch + static_cast<float>(number) * 31;
                float tall = 0.35f
                             + 1.1f * std::pow(std::fabs(std::sin(tongue * pi * 0.5f)), 1.6f)
                                   * flicker(std::floor(tongue / 2), number)
                             + 0.25f * (noise(tongue * 1.7f, phase * 6, number + 20) - 0.5f);
                float reach = (up / row.height) / std::max(tall, 0.1f);
                float front =
                    width - row.front - 9 * noise(y / 5 + 40, phase * 6, number + 9) - std::max(up, 0.0f) * 0.3f;
                if (reach > 1 || x > front)
                    return 0.0f;
                float billow = noise(x / 41, static_cast<float>(number) * 1.7f, 12) - 0.5f;
                return std::max(0.86f - std::pow(std::max(reach, 0.0f), 0.8f) * 0.74f + billow * 0.3f
                                    - (front - x < 3 ? 0.3f : 0),
                                0.14f);
            },
            0);
    }
    return canvas;
}
}

void paintInto(const std::string& folder) {
    TileSet tiles("firewave_tiles.png", tile, 1024);
    TileMap &left = tiles.addMap("firewave_l.tmx", columns, rows),
            &right = tiles.addMap("firewave_r.tmx", columns, rows);
    for (int step = 0; step < steps; ++step) {
        std::string layer = "Layer" + std::to_string(step + 1);
        Canvas fire = wave(step);
        left.addLayer(layer, fire);
        right.addLayer(layer, fire.mirrored());
    }
    tiles.save(folder);
}
