#pragma once

// What several sheets of the Ice world show behind the fight: northern lights, the frozen lake, the glimmer in the
// walls of its caves.

#include "Ice.h"

namespace iceworld {

// Curtains of light that stand up from their hems, or are mirrored down from them.
struct Curtains {
    float hem = 0, reach = 100; // rows
    bool mirrored = false;
    float stretch = 1;  // how much taller the game draws them
    float soft = 0.09f; // part of the reach in which a hem fades
    float strength = 1;
    int seed = 0;
};
inline void curtains(Canvas& canvas, const Curtains& look) {
    const float reach = look.reach;
    for (int x = 0; x < canvas.width(); ++x)
        for (int curtain = 0; curtain < 2; ++curtain) {
            const float px = float(x) / 480, k = float(curtain + look.seed);
            const float sway = std::sin(px * 7.5f + k * 2.6f + 0.6f) + 0.4f * std::sin(px * 17 + k * 4);
            const float rays = clouds(px * 40 + sway * 3, k * 7, 3, curtain + look.seed);
            const float shine =
                (0.5f + 1.1f * ramped(0.3f, 0.7f, rays)) * (0.65f + 0.35f * std::sin(px * 11 + k * 3 + 1));
            const float start = (float(curtain) * 0.42f + sway * 0.16f + 0.2f) * reach;
            const float length = reach * (0.5f + rays * 0.9f);
            for (int y = 0; y < canvas.height(); ++y) {
                const float row = (float(y) + 0.5f) * look.stretch;
                const float up = (row - look.hem) * (look.mirrored ? 1 : -1) - start;
                float lit =
                    shine * (up < 0 ? softly(-reach * look.soft, 0, up) : std::pow(ramped(length, 0, up), 1.4f));
                lit = std::min(lit, 1.0f) * look.strength;
                if (look.mirrored)
                    lit *= ramped(-2, 22, row); // it has no edge at the shore
                const float some = look.stretch > 2 ? lit : stepped(lit, 10, x, y);
                if (some > 0)
                    canvas.paint(x, y, aurora.blend(1 - ramped(-2, length * 0.8f, up) * 0.95f), some);
            }
        }
}

// Clear black ice with white cracks that go down into the deep, and drifts of snow. Any strip of it, from row `top` of
// the screen on: it tiles in x, and its first and last rows are plain, so that strips of different speed meet unseen.
namespace lakerows {
inline constexpr float horizon = 70, shore = 120, below = 250; // here it begins, and here its near bands
}
struct LakeStrip {
    float top = lakerows::horizon;
    float stretch = 1; // how much taller the game draws it
    int seed = 0;
    float drifts = 0.42f; // how much of it lies under snow
    bool even = false;    // of one colour, so that it can be stacked with itself
};
inline Rgb plainLake(float row) {
    const float near = ramped(lakerows::horizon, 320, row);
    return lake.blend(std::round((1 - std::pow(near, 0.45f)) * 34) / 34);
}
inline void lakeStrip(Canvas& canvas, const LakeStrip& look) {
    using namespace lakerows;
    const float height = float(canvas.height());
    const float middle = (look.top + height * look.stretch / 2 - horizon) / below;
    const int cells = int(6.5f / (middle + 0.3f) + 0.5f); // things shrink towards the horizon
    const float pitch = float(cells) / float(canvas.width());
    const auto deepAt = [&](float y) { return -11 * std::log(std::max((y - horizon) / below, -0.2f) + 0.3f) + 40; };
    const auto crackAt = [&](float x, float y) {
        const float u = x * pitch, v = deepAt(y) * 0.34f;
        const float strong = ramped(0.4f, 0.6f, clouds(u, v + 9, 2, look.seed + 3, cells));
        const float bend = (clouds(u * 3, v * 3, 2, look.seed + 5, cells * 3) - 0.5f) * 0.25f;
        return ramped(0.045f, 0.01f, stones(u + bend, v + bend, look.seed, cells).edge) * strong;
    };
    const auto driftAt = [&](float x, float y) {
        return clouds(x * pitch, deepAt(y) * 1.1f, 3, look.seed + 11, cells) - 1 + look.drifts;
    };
    forEachRow(canvas.height(), [&](int row) {
        const float y = look.top + (float(row) + 0.5f) * look.stretch, near = ramped(horizon, 320, y);
        const float toEdge = float(std::min(row, canvas.height() - 1 - row)) * look.stretch;
        const float open = ramped(0, look.top < shore ? 4 : 9, toEdge);
        const Rgb plain = plainLake(look.even ? look.top : y);
        for (int x = 0; x < canvas.width(); ++x) {
            const float px = float(x), drift = driftAt(px, y) - (1 - open) * 0.3f;
            canvas.put(x, row, pixelOf(plain));
            if (drift > 0) { // snow that the wind has laid down
                const float crest = (drift - driftAt(px - 2, y - 2 * look.stretch)) * 3;
                canvas.paint(x, row, snow.pick(0.5f - near * 0.1f + crest + drift, x, row, 0.3f), 0.4f + near * 0.4f);
                continue;
            }
            const float line = crackAt(px, y) * open;
            float wall = 0; // below a crack its face glimmers through the ice
            for (float deep = 1; deep < 8; ++deep)
                wall = std::max(wall, crackAt(px - deep * 0.6f, y - deep * (0.4f + near)) * (1 - deep / 8));
            canvas.paint(x, row, crack.step(1), stepped(wall * open * 0.5f, 8, x, row));
            if (line > 0.3f)
                canvas.paint(x, row, crack.blend(line), 0.35f + 0.45f * near);
        }
    });
}

// Cliffs of pillars, which tile in x. Each is steep, fluted, and broken off aslant; the low ones stand in front.
struct Pillar {
    float middle, half, top;
    float slant = 0;
    int seed = 0;
};
struct Cliffs {
    const Ramp* ice = &lake;
    int pillars = 15;
    float highest = 2, lowest = 40; // their tops, pixels from the upper edge
    float light = 1;
    Rgb mist = 0x000000; // it gathers below
    float mistFrom = 1e6f, mistTo = 1e6f;
    int seed = 0;
    float stretch = 1;            // how much taller the game draws them: all heights are those on the screen
    std::vector<Pillar> placed{}; // that must stand just there
};
inline void cliffs(Canvas& canvas, const Cliffs& look) {
    const float around = float(canvas.width());
    std::vector<Pillar> pillars = look.placed;
    for (int i = 0; i < look.pillars; ++i) {
        const float place = (float(i) + chance(i, 1, look.seed)) / float(look.pillars) * around;
        const float up = std::pow(chance(i, 2, look.seed), 1.4f);
        pillars.push_back({place, around / float(look.pillars) * chance(i, 3, look.seed, 0.45f, 1) * (1.1f - 0.4f * up),
                           mix(look.lowest, look.highest, up), chance(i, 4, look.seed, -0.7f, 0.9f),
                           i * 17 + look.seed});
    }
    const auto lowFirst = [](const Pillar& a, const Pillar& b) { return a.top > b.top; }; // they stand in front
    std::sort(pillars.begin(), pillars.end(), lowFirst);
    forEachRow(canvas.height(), [&](int row) {
        const float y = (float(row) + 0.5f) * look.stretch;
        for (int x = 0; x < canvas.width(); ++x)
            for (const Pillar& pillar : pillars) {
                float aside = float(x) + 0.5f - pillar.middle;
                aside -= std::round(aside / around) * around;
                const float down =
                    y - pillar.top - pillar.slant * aside * 0.6f - 4 * noise(aside / 4 + 50, 2, pillar.seed);
                if (down < 0)
                    continue;
                const float side = aside < 0 ? 9 : 31;
                const float half = pillar.half * (0.5f + 0.55f * ramped(0, 95, down))
                                   + 9 * (noise(down / 15, side, pillar.seed) - 0.4f)
                                   + 3 * noise(down / 3, side, pillar.seed);
                if (std::fabs(aside) > half)
                    continue;
                const float turn = aside / half; // -1 at its left edge
                const float bend = clouds(down / 24, turn + 20, 2, pillar.seed) * 1.3f;
                const float flute = ridges(turn * 2.2f + bend + 30, down / 70, 3, pillar.seed);
                const float layer = ridges(turn * 0.8f + 9, down / 13 + bend * 2, 2, pillar.seed + 4);
                const bool lit = turn < chance(pillar.seed, 7, 0, -0.3f, 0.4f) + (bend - 0.6f) * 0.5f;
                float tone = (lit ? 0.54f : 0.24f) + (flute - 0.6f) * 0.7f + (layer - 0.6f) * 0.3f;
                if (down < 2.5f || (turn < 0 && half + aside < 1.4f))
                    tone += 0.28f;
                const float mist = stepped(ramped(look.mistFrom, look.mistTo, y), 9, x, row);
                canvas.paint(x, row, mix(look.ice->pick(tone * look.light, x, row, 0.4f), look.mist, mist));
                break;
            }
    });
}

// Rock and ice in cross-section, ragged on both sides: what passes in front of the ship where two sceneries join.
// `left` and `right` are the lines about which its edges waver.
inline void crossSection(Canvas& canvas, float left, float right, int seed) {
    static const Ramp cut{0x060c28, 0x0c1a40, 0x142c5c, 0x20467c, 0x3c70a0, 0x70a8c8, 0xc0e4f0};
    const auto rag = [seed](float y, int side) {
        return (noise(y / 26, 3, seed + side) - 0.5f) * 16 + (noise(y / 8, 7, seed + side + 1) - 0.5f) * 9;
    };
    rock(canvas, {.ramp = &cut, .lump = 32, .rim = 8, .ragged = 2, .seed = seed},
         [&](float x, float y) { return std::min(x - left - rag(y, 0), right - rag(y, 5) - x); });
}

// The mouth of a cave, half as high as the screen. The cave ends at its left edge, so left of the rock its wall goes
// on, in the same daylight and tint, and so does the frozen lake at its foot.
inline void caveMouth(Canvas& canvas, const Canvas& pane, Rgb lakeColor, int seed) {
    constexpr int lakeTop = 124;
    const float width = float(canvas.width());
    crossSection(canvas, 5, width - 10, seed);
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width() && !canvas.solid(x, y); ++x) {
            const Rgb wall = colorOf(pane.at(x % pane.width(), y % pane.height())) * (200.0f / 255);
            canvas.put(x, y, pixelOf(y < lakeTop ? mix(wall, 0xf0fcff, 0.13f) : lakeColor));
        }
}

// What the game turns by 90 degrees clockwise lies on its side in the sheet.
inline void layDown(Canvas& canvas, const Canvas& upright) {
    for (int y = 0; y < upright.height(); ++y)
        for (int x = 0; x < upright.width(); ++x)
            canvas.put(y, upright.width() - 1 - x, upright.at(x, y));
}
// Daylight that comes in from the right.
inline void daylight(Canvas& canvas) {
    for (int y = 0; y < canvas.height(); ++y)
        canvas.rectangle(0, y, canvas.width(), 1, 0xf0fcff, std::pow(1 - float(y) / float(canvas.height()), 1.3f));
}

}
