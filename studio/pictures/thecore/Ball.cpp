/*
 * Paints the rolled-up guardian in three states: as a slowly turning model, as a flat blur of
 * rings when it spins fast, and the shield around it. guardianBall builds the model from one
 * distance function and two surface functions, which all ask the same helper where on a blade a
 * point lies, so shape, relief and colour stay in step. Spin and shield need no model and are
 * worked out pixel by pixel from the distance to the middle.
 */
#include "parts.h"

using namespace sheets::thecore;
using namespace planet;

Model guardianBall(float turn, float open) {
    // Counts blades: a full circle is worth 9, and each 26 units of radius shift the count by one,
    // which bends the blades into spirals. Where atan2 jumps, the count jumps by 9, a whole number
    // divisible by 3, so neither the blades nor the enamel on every third one shows a seam.
    auto place = [turn](Vec3 p) {
        return (std::atan2(p.y, p.x) - radians(turn)) / pi * 4.5f + length(p.x, p.y) / 26 + 20;
    };
    auto part = [place](Vec3 p) { return place(p) - std::floor(place(p)); }; // from the hidden edge to the free one
    float lift = 6 + open * 6, light = 0.1f + open * 0.18f;
    // The surface climbs from 41 at the hidden edge to 41 + lift at the free one: 47 when closed,
    // 53 when open. Because the radius changes with the angle, the raw value can exceed the true
    // distance, hence the half. The bounds leave one unit to spare.
    Shape blades{[=](Vec3 p) { return (length(p) - 41 - lift * part(p)) * 0.5f; }, sphere({0, 0, 0}, 42 + lift).bounds};
    Material lacquer = armour;
    lacquer.relief = [=](Vec3 p) { return part(p) < light ? 0.5f : part(p) > 0.84f ? 0.3f : part(p) * 0.3f - 0.12f; };
    lacquer.markings = [=](Vec3 p) -> const Ramp* {
        return part(p) < light ? &coreLight : part(p) > 0.84f ? &silver : cellOf(place(p)) % 3 ? nullptr : &enamel;
    };
    Model ball;
    ball.add(blades, lacquer);
    ball.add(ring({0, 0, 41 + open * 9}, {0, 0, 1}, 13, 3.4f), trim);
    return ball.add(sphere({0, 0, 38 + open * 9}, 12), glowing(coreLight));
}

namespace {
// Spinning so fast that only rings are left of it; every ring has a light that runs around.
void paintSpin(Canvas& canvas, int step) {
    // Five steps of 72 degrees make a full turn, so the loop closes after five pictures.
    float turn = radians(static_cast<float>(step) * -72);
    for (int y = 0; y < 96; ++y)
        for (int x = 0; x < 96; ++x) {
            float dx = static_cast<float>(x) - 47.5f, dy = static_cast<float>(y) - 47.5f;
            float away = length(dx, dy) / 47.5f, angle = std::atan2(dy, dx);
            int track = cellOf(away * 13 + 0.2f * std::sin(angle));
            // chance gives each track its own start, or the lights would all stand in one line.
            float run = std::cos(angle + turn + chance(track, 1, 6) * 2 * pi) * 0.5f + 0.5f;
            const Ramp& ramp = track > 11 || track < 3 ? coreLight : track % 4 == 1 ? enamel : gunmetal;
            float light = track > 11 ? 0.35f + run * 0.65f : track < 3 ? 1.1f - away * 2 : 0.12f + run * run * 0.75f;
            if (away < 1)
                canvas.put(x, y, pixelOf(ramp.pick(light, x, y, 0.5f)));
        }
}

// A thin bright skin over cells of light that are clearer towards the rim.
void paintShield(Canvas& canvas) {
    for (int y = 0; y < 85; ++y)
        for (int x = 0; x < 85; ++x) {
            float dx = static_cast<float>(x) - 42, dy = static_cast<float>(y) - 42, away = length(dx, dy) / 42.4f;
            if (away > 1)
                continue;
            float bulge = 1 + away * away * 0.7f, u = dx * bulge / 11, v = dy * bulge / 11; // cells shrink at the rim
            // Three sets of parallel lines, 60 degrees apart. The second value minus the third is
            // v, the first, so the lines cross three at a time and form triangles.
            float a = std::fabs(v), b = std::fabs(u * 0.866f + v * 0.5f), c = std::fabs(u * 0.866f - v * 0.5f);
            auto joint = [](float at) { return std::fabs(at - std::round(at)); };
            float edge = std::min({joint(a), joint(b), joint(c)});
            bool gleam = dx + dy < -34 && away > 0.8f && away < 0.88f;
            if (away > 0.93f || gleam)
                canvas.put(x, y, pixelOf(away > 0.965f ? Rgb(0xccf868) : Rgb(0xffffff)));
            else
                canvas.put(x, y,
                           pixelOf(edge < 0.07f ? Rgb(0xccf868) : Rgb(0x6ccc34),
                                   (edge < 0.07f ? 0.35f : 0.12f) + away * away * 0.4f));
        }
}
}

void paintBall(SpriteSheet& sheet) {
    sheet.paintEach(coreBossBall, [](Canvas& canvas, int step) {
        // Three blades are 120 degrees, or five steps of 24.
        draw(canvas, guardianBall(static_cast<float>(step) * -24)); // a loop is three of the nine blades
    });
    sheet.paintEach(coreBossSpin, paintSpin);
    sheet.paint(coreBossShield, paintShield);
}
