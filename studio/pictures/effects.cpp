// The explosion that fills the whole play area: six pictures, one a layer, of which the game shows one at a time.

#include "Painter.h"

namespace {
constexpr int width = 480, height = 280;
constexpr Vec2 middle{width / 2, height / 2};

// 0 in the middle, 1 in the corners.
float away(float x, float y) {
    return length(x - middle.x, y - middle.y) / length(middle.x, middle.y);
}

// Rolling fire all over the screen, oldest in the middle.
void blasts(Canvas& canvas, float from, float to, float share, int seed) {
    constexpr int columns = 6, rows = 4, reach = 110;
    for (int pass = 0; pass < 2; ++pass)
        for (int i = 0; i < columns * rows; ++i) {
            int place = i * 7 % (columns * rows); // not row by row: neighbours overlap either way
            if (chance(place, pass, seed) > share)
                continue;
            Vec2 at{(static_cast<float>(place % columns) + chance(place, pass, 1, 0, 1)) * width / columns,
                    (static_cast<float>(place / columns) + chance(place, pass, 2, 0, 1)) * height / rows};
            float step = mix(to, from, away(at.x, at.y)) + chance(place, pass, 3, -0.05f, 0.05f);
            Canvas ball(reach * 2, reach * 2);
            explosion(ball, {{reach, reach},
                             chance(place, pass, 4, 58, 92),
                             std::clamp(step, 0.21f, 1.0f),
                             place + pass * 60 + 5,
                             false});
            canvas.stamp(ball, static_cast<int>(at.x) - reach, static_cast<int>(at.y) - reach);
        }
}

void flashOfLight(Canvas& canvas) {
    static const Ramp light{0xffa030, 0xffc850, 0xffe888, 0xfff8d0, 0xffffff, 0xffffff};
    burn(
        canvas, light,
        [](float x, float y) {
            float angle = std::atan2(y - middle.y, x - middle.x);
            float rays = noise(angle * 9 + 60, 3, 4) * 0.55f + noise(angle * 23 + 90, 7, 4) * 0.3f;
            return std::max(1.75f - away(x, y) * (1.15f + rays), 0.02f);
        },
        0);
}

void seaOfFire(Canvas& canvas, float heat) {
    burn(
        canvas, ramps::fire,
        [&](float x, float y) { return std::max(heat + (clouds(x / 40, y / 40, 4, 6) - 0.5f) * 0.7f, 0.02f); }, 0);
}
}

void paintInto(const std::string& folder) {
    TileSet tiles("effects_tiles.png", 40, 1000);
    TileMap& map = tiles.addMap("effects.tmx", width / 40, height / 40);
    std::vector<Canvas> steps(6, Canvas(width, height));
    flashOfLight(steps[0]);
    seaOfFire(steps[1], 0.8f);
    blasts(steps[1], 0.22f, 0.36f, 1, 1);
    seaOfFire(steps[2], 0.2f);
    blasts(steps[2], 0.38f, 0.5f, 1, 1);
    blasts(steps[3], 0.5f, 0.66f, 0.8f, 1);
    blasts(steps[4], 0.68f, 0.82f, 0.75f, 1);
    blasts(steps[5], 0.84f, 0.95f, 0.6f, 1);
    for (std::size_t i = 0; i < steps.size(); ++i)
        map.addLayer(std::string("FullScreenExplosion_") + static_cast<char>('A' + i), steps[i]);
    tiles.save(folder);
}
