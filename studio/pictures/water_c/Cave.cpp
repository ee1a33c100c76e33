/*
 * Paints a cave half under water, once as a stretch that repeats sideways every 510 columns and
 * once as its entrance. Stone comes from functions that tell how deep a point lies inside the
 * rock, positive being stone. The layers go from back to front: wall, light, pillars, far teeth,
 * near teeth, fungi. The water comes last, because it mirrors the finished picture above it. The
 * entrance starts from a copy of that interior, so both share their rock, and the width is halved
 * only on the way to the sheet.
 */
#include "parts.h"

using namespace sheets::water_c;

namespace {
constexpr int width = 510, height = 280, waterLine = 246;

const Ramp farWall{0x050b18, 0x081424, 0x0d1f32, 0x153044, 0x204658, 0x336672};
const Ramp nearWall{0x040814, 0x0a1422, 0x142634, 0x244048, 0x3e6062, 0x6c8c80, 0xa8c0a4};
const Ramp fungus{0x0c2c40, 0x144c5c, 0x207c80, 0x3ca89c, 0x7cd0b8};

float wave(float x, int seed, float cell) { // comes round after the width of the cave
    // The noise repeats after a whole number of cells: cells of 51 give 10, cells of 102 give 5. A
    // cell size that divides 510 evenly leaves no seam.
    return noise(x / cell, 5, seed, static_cast<int>(std::lround(static_cast<float>(width) / cell)));
}

// Teeth of stone, hanging or standing: how far they reach at x.
float teeth(float x, int seed, float pitch, float longest) {
    float cell = x / pitch, reach = 0;
    int count = static_cast<int>(std::lround(static_cast<float>(width) / pitch));
    // A middle lies 0.3 to 0.7 into its cell and the half width goes up to 0.6, so a tooth can
    // stick 0.3 into the next cell. Hence the look at both neighbours.
    for (int i = cellOf(cell) - 1; i <= cellOf(cell) + 1; ++i) {
        // Cells past an edge take the number of the one at the other end: with 20 teeth, -1
        // becomes 19 and 20 becomes 0.
        int one = ((i % count) + count) % count;
        float middle = static_cast<float>(i) + chance(one, 1, seed, 0.3f, 0.7f);
        float wide = chance(one, 2, seed, 0.3f, 0.6f), away = std::fabs(cell - middle) / wide;
        // The longest wins, so overlapping teeth do not add up. The power hollows the flanks:
        // halfway out, 0.35 of the length is left.
        reach = std::max(reach, std::pow(clamp01(1 - away), 1.5f) * chance(one, 3, seed, 0.2f, 1) * longest);
    }
    return reach;
}

void paintLayer(Canvas& canvas, const Ramp& ramp, int seed, float roof, float floor, float pitch, float longest) {
    rock(canvas,
         {.ramp = &ramp, .period = width, .lump = 30, .rim = 12, .depthShade = 0.24f, .ragged = 3, .seed = seed},
         [=](float x, float y) {
             float above = roof + wave(x, seed, 51) * 22 + teeth(x, seed + 1, pitch, longest) - y;
             float below = y - floor + wave(x, seed + 2, 51) * 18 + teeth(x, seed + 3, pitch * 1.5f, longest * 0.4f);
             // Either depth is enough to be stone; where both are negative the cave stays open and
             // the layer behind shows through.
             return std::max(above, below) * 0.6f;
         });
}

void paintFungus(Canvas& canvas, Vec2 at, float radius) {
    canvas.rectangle(cellOf(at.x) - 1, cellOf(at.y), 3, cellOf(radius * 1.3f), fungus.step(1));
    for (int y = cellOf(at.y - radius); y <= cellOf(at.y); ++y)
        for (int x = cellOf(at.x - radius); x <= cellOf(at.x + radius); ++x) {
            float dx = (static_cast<float>(x) + 0.5f - at.x) / radius,
                  dy = (static_cast<float>(y) + 0.5f - at.y) / radius;
            // The factor 1.6 flattens the cap to about 0.79 of its radius. The loop ends at the
            // middle row, so only the upper half is drawn.
            if (dx * dx + dy * dy * 1.6f < 1)
                canvas.paint(x, y,
                             y == cellOf(at.y) ? fungus.step(4)
                                               : fungus.pick(0.62f - dx * 0.3f - dy * 0.25f, x / 2, y, 0.2f));
        }
}

// Pillars where stone from above and from below have met.
void paintPillars(Canvas& canvas) {
    static const Ramp pale = farWall.tinted(0x3c7c84, 0.2f);
    struct Pillar {
        float x, waist;
    };
    for (Pillar pillar : {Pillar{96, 9}, {136, 5}, {340, 13}, {452, 4}})
        for (float round : {-510.0f, 0.0f, 510.0f})
            rock(canvas,
                 {.ramp = &pale, .period = width, .lump = 17, .rim = 9, .depthShade = 0.2f, .ragged = 3, .seed = 31},
                 [=](float x, float y) {
                     // Narrowest at row 140. At rows 20 and 260, where away is -1 and 1, the half
                     // width has grown by 34: from 9 to 43 for the first pillar.
                     float away = (y - 140) / 120, wide = pillar.waist + std::pow(std::fabs(away), 3.0f) * 34;
                     return wide + (noise(y / 13, pillar.x, 5) - 0.5f) * 6 - std::fabs(x - pillar.x - round - away * 5);
                 });
}

Canvas interior() {
    Canvas canvas(width, height);
    painter::rock(canvas, {.ramp = &farWall, .period = width, .lump = 51, .depthShade = 0.16f, .seed = 4},
                  [](float, float) { return 99.0f; });
    // Light comes from somewhere behind, over the water
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            // Strongest at row 190 and gone at row 80. The variable hides the function glow, but
            // only inside this loop.
            float glow =
                ramped(110, 0, std::fabs(static_cast<float>(y) - 190)) * (0.4f + wave(static_cast<float>(x), 9, 102));
            canvas.lighten(x, y, 0x1c5c64, stepped(glow * 0.5f, 20, x, y));
        }
    paintPillars(canvas);
    paintLayer(canvas, farWall.tinted(0x2c6470, 0.1f), 11, 26, 236, 25.5f, 70);
    // The nearer layer has its roof higher and its floor lower, 2 and 262 against 26 and 236, so
    // the farther one is seen in its opening.
    paintLayer(canvas, nearWall, 23, 2, 262, 42.5f, 58);
    for (int i = 0; i < 15; ++i) { // fungi that glimmer by themselves
        float x = (static_cast<float>(i) + chance(i, 1, 6)) * width / 15,
              y = i % 3 ? chance(i, 2, 6, 196, 238) : chance(i, 2, 6, 60, 130);
        // Chances depend on i and not on the round, so a group cut by one edge continues
        // identically at the other.
        for (float round : {-510.0f, 0.0f, 510.0f}) {
            glow(canvas, {x + round, y}, 26, 18, 0x2c9c94, 0.26f);
            for (int cap = 0; cap < 3; ++cap)
                paintFungus(canvas, {x + round + static_cast<float>(cap) * 11 - 11, y + chance(i, cap, 7, -5, 5)},
                            chance(i, cap, 8, 3.4f, 6.4f));
        }
    }
    Canvas dry = canvas;
    for (int y = waterLine; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            float near = static_cast<float>(y - waterLine), px = static_cast<float>(x);
            float ripple = clouds(px / 17, near / 2 + 4, 3, 31, 30) - 0.5f;
            // Squeezes the picture: the 34 rows of water show rows 245 up to 193. The ripple
            // shifts them by at most 7 columns, and adding the width keeps the remainder from
            // going negative.
            int mirrored = waterLine - 1 - static_cast<int>(near * 1.6f),
                shifted = (x + static_cast<int>(ripple * 14) + width) % width;
            Rgb color = mix(colorOf(dry.at(shifted, mirrored)), water::sea.blend(0.2f), 0.5f);
            if (ripple > 0.13f)
                color = water::sea.pick(0.36f + ripple + near * 0.003f, x, y, 0.2f);
            canvas.put(x, y, pixelOf(near < 1 ? water::sea.step(4) : color));
        }
    return canvas;
}

// The same rock with its outer edge: so it fits on either side, and mirrored too.
Canvas mouth(const Canvas& inside) {
    Canvas canvas = inside;
    // Shared by the frame, the blending, the creepers and the boulders, so they move together when
    // the arch changes.
    auto edge = [](float y) { // an arch that leans in
        float lean = ramped(150, 0, y);
        return 150 - lean * lean * 96 + (clouds(y / 26, 2, 3, 7) - 0.5f) * 62 * ramped(270, 200, y)
               + noise(y / 6, 3, 9) * 9;
    };
    Canvas frame(width, height);
    painter::rock(
        frame,
        {.ramp = &ramps::seaRock, .period = width, .lump = 30, .rim = 14, .depthShade = 0.5f, .ragged = 3, .seed = 5},
        [&](float x, float y) { return (x - edge(y)) * 0.8f; });
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            float deep = static_cast<float>(x) - edge(static_cast<float>(y));
            // Outside is transparent. Inside, the daylit stone is full up to 46 columns deep and
            // gone at 110; under the water line it ends after 12, which leaves the reflection
            // alone.
            if (frame.at(x, y).alpha == 0)
                canvas.erase(x, y);
            else if (y < waterLine || deep < 12) // daylight ends a little way in
                canvas.paint(x, y, colorOf(frame.at(x, y)), stepped(ramped(110, 46, deep), 7, x, y));
        }
    for (int i = 0; i < 120; ++i) { // overgrown outside, with creepers
        float y = -6 + static_cast<float>(i) * 2, radius = chance(i, 1, 8, 6, 13) * ramped(250, 170, y) + 4;
        float x = edge(y) + chance(i, 3, 8, 4, 30);
        clump(canvas, water::leaf, {x, y}, radius, 5, 0.33f - (x - edge(y)) * 0.004f, i);
        if (i % 6 == 2)
            for (float down = 0; down < chance(i, 4, 8, 20, 54); down += 4) {
                Vec2 at{x - 6 + std::sin(down / 9) * 2, y + radius + down};
                // Leaves change sides: down 0 gives 0 and goes left, 4 gives 1 and goes right, 8
                // gives 0 again.
                leaf(canvas, water::leaf,
                     {at, at + Vec2{down / 4 - cellOf(down / 8) * 2.0f > 0.5f ? 5.0f : -5.0f, 4}, 3, 1, 0.34f});
            }
    }
    for (int i = 0; i < 3; ++i) { // boulders in the river before it
        float radius = 9 + static_cast<float>(i) * 2,
              y = static_cast<float>(waterLine) + 3 + static_cast<float>(i) * 14;
        float x = edge(y) + (i % 2 ? 26.0f : 3.0f);
        Model boulder;
        boulder.add(rough(ellipsoid({0, 0, 0}, {radius * 1.9f, radius, radius}), 2.4f, 9, i),
                    stone(ramps::seaRock, 3, i));
        place(canvas, boulder, {x, y});
        // The foam follows the round foot, lowest in the middle; adding 40 keeps the noise
        // coordinate positive.
        for (float foam = -radius * 2; foam < radius * 2; ++foam)
            if (noise(foam / 3 + 40, 2, i) > 0.4f)
                canvas.paint(cellOf(x + foam), cellOf(y + radius - std::fabs(foam) * 0.3f), 0xd8f0e8, 0.9f);
    }
    return canvas;
}
}

void paintCave(SpriteSheet& sheet) {
    Canvas inside = interior();
    sheet.place(caveInterior, halfWide(inside));
    sheet.place(caveMouth, halfWide(mouth(inside)));
}
