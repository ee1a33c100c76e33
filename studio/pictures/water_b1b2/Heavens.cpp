#include "GreatPlanet.h"
#include "Worlds.h"
#include "parts.h"

using namespace sheets::water_b1b2;

Rgb eveningAt(float down) {
    float streak = (clouds(5, down * 14, 2, 6) - 0.5f) * 0.15f * ramped(0, 0.12f, down);
    return mix(water::skyMeets, water::dusk.blend(0.375f + 0.625f * std::pow(down, 1.25f) + streak),
               ramped(0, 0.06f, down));
}

namespace {
// All that hangs in the sky lies behind the evening's haze.
constexpr Rgb haze = 0x44808a;

void moon(SpriteSheet& sheet, Rect piece, World world, bool beaten) {
    sheet.paint(piece, [=](Canvas& canvas) {
        paintMoon(canvas, world, beaten);
        canvas.recolor([](Rgb color, int, int) { return mix(color, haze, 0.12f); });
    });
}

// Lit by the sun that sets at its left.
void paintPlanet(Canvas& canvas) {
    const float radius = static_cast<float>(canvas.width()) / 2;
    paintGreatPlanet(canvas, {.at = {radius, radius},
                              .radius = radius,
                              .haze = haze,
                              .sunk = 0.36f,
                              .air = 0xffe4b0,
                              .sun = {-0.74f, 0.06f, 0.67f}});
}

// The nearer, the brighter the light on their backs and the bluer their shadows. The farthest are hardly more than the
// sky behind them, for they vanish at once.
constexpr Ramp cloudRamps[] = {
    {0x2c6272, 0x33707a, 0x407c82, 0x528c8c, 0x689e98},
    {0x24506a, 0x30647a, 0x477c88, 0x6c9c9c, 0x98bcae, 0xbcd0b8},
    {0x1f4464, 0x2d5a76, 0x477690, 0x769ea6, 0xb0c4b4, 0xe0dcbc},
    {0x1a3858, 0x2a4e6e, 0x456c8c, 0x7898a8, 0xbcc8bc, 0xf0e4c4, 0xfff4dc},
};
// The next layer begins so many rows above the foot of the one before it: from there down none may have a gap. Behind
// its billows each has a row of smaller ones.
struct Layer {
    float billow, small;
    int closedFrom;
};
constexpr Layer layers[] = {{13, 9, 6}, {19, 12, 7}, {27, 15, 8}, {36, 20, 12}};

void paintClouds(Canvas& canvas, int layer) {
    const auto& [billow, small, closedFrom] = layers[layer];
    const Ramp& ramp = cloudRamps[layer];
    float high = static_cast<float>(canvas.height());
    canvas.rectangle(0, closedFrom + 1, canvas.width(), canvas.height(), ramp.step(1));
    for (float row = 0; row < 3; ++row)
        cloudBank(canvas, {.ramp = &cloudRamps[std::max(layer - 1, 0)],
                           .top = (static_cast<float>(closedFrom) - small * 0.5f + row * small * 0.5f) / high,
                           .size = small,
                           .seed = 40 + layer + static_cast<int>(row) * 9});
    cloudBank(canvas, {.ramp = &ramp, .top = 0.04f, .size = billow, .seed = 3 + layer * 4});
}
void paintCloudHorizon(Canvas& canvas) {
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float down = static_cast<float>(y) / 19, drift = clouds(static_cast<float>(x) / 40, down * 3, 3, 8) - 0.5f;
            canvas.put(x, y,
                       pixelOf(cloudRamps[0].step(2), clamp01(down * 1.1f + drift * ramped(0, 0.5f, down) * 0.5f)));
        }
}

// Torn by a meteor: the evening below is seen through it.
void paintHole(Canvas& canvas) {
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float dx = static_cast<float>(x) + 0.5f - 25, dy = static_cast<float>(y) + 0.5f - 25, away = length(dx, dy);
            float frayed = clouds(std::atan2(dy, dx) * 4 + 20, away / 9, 2, 5) * 9, edge = away + frayed;
            if (edge < 17)
                canvas.put(x, y, pixelOf(water::dusk.pick(0.12f + edge * 0.012f, x, y)));
            else if (edge < 28)
                canvas.put(x, y,
                           pixelOf(mix(Rgb(0xffe8b8), Rgb(0x98bcae), ramped(17, 25, edge)), ramped(28, 21, edge)));
        }
}
}

void paintHeavens(SpriteSheet& sheet) {
    sheet.paint(sky, [](Canvas& canvas) {
        canvas.rows([&](int y) { return eveningAt(static_cast<float>(y) / static_cast<float>(canvas.height() - 1)); });
    });
    sheet.paint(cloudHorizon, paintCloudHorizon);
    sheet.paintEach(cloudStripe, paintClouds);
    moon(sheet, wastelandMoon, World::wasteland, false);
    moon(sheet, wastelandMoonCleared, World::wasteland, true);
    moon(sheet, iceMoon, World::ice, false);
    moon(sheet, iceMoonCleared, World::ice, true);
    moon(sheet, fireMoon, World::fire, false);
    moon(sheet, fireMoonCleared, World::fire, true);
    sheet.paint(planetDisc, paintPlanet);
    sheet.paint(cloudHole, paintHole);
}
