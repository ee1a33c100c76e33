// The giant volcano of the Ice world, outside and inside: its rock is painted from the same outline that stops the
// ship.

#include "IceScenery.h"
#include "outline_cryovolcano.h"

namespace {

constexpr int tile = 32, block = 512; // all patterns repeat after a block, and so do tiles
// So far into the outer map the ship flies when the inner one takes its place.
constexpr int change = 56 * tile;

using Inside = std::function<float(float x, float y)>;

const Ramp coldLava{0x143c78, 0x1478a8, 0x10b8a8, 0x40f0a0, 0xb0ffd0};
const Ramp caveRock{0x060d2c, 0x0c1a44, 0x16305e, 0x26507e, 0x4480a8, 0x7cb4d0, 0xc8ecf4};

// ---- The flank reads as a mountain because it is built of spires: each has a lit and a dark face, snow on its head
// and mist at its foot, from which the next one stands out.
struct Spire {
    int seed;
    float down, aside; // from its top to the place that is asked for

    // Nothing where the place lies beside it.
    bool colorAt(int x, int y, float lit, Rgb& color) const {
        const float side = aside < 0 ? 20 : 60, slope = chance(seed, aside < 0 ? 3 : 4, 0, 0.42f, 0.85f);
        if (down < 0 || std::fabs(aside) > down * slope + 1.5f + down * 0.15f)
            return false;
        const float jag = (clouds(down / 8, side, 3, seed) - 0.5f) * (3 + down * 0.3f);
        if (std::fabs(aside) > down * slope + jag)
            return false;
        const float ray = aside / (down + 4), bend = clouds(down / 11, ray * 2 + 30, 2, seed + 3) * 1.6f;
        const float fold = ridges(ray * 4 + 60 + bend, down / 34, 3, seed + 5);
        const bool sunny = ray < (clouds(down / 15, 7, 3, seed + 2) - 0.5f) * 1.2f * ramped(0, 25, down);
        const float light = (sunny ? 0.6f : 0.2f) + (fold - 0.6f) * (sunny ? 0.8f : 0.5f) + lit;
        const float stream = std::fabs(ray + 0.1f + (clouds(down / 14, 5, 2, seed + 11) - 0.5f) * 0.7f) * (down + 4);
        const float bed = 0.5f + 1.9f * ramped(4, 40, down); // cold lava that creeps from some of them
        if (chance(seed, 6) < 0.3f && stream < bed && down < 84) {
            color = iceworld::aurora.pick(0.9f - stream / bed * 0.3f - down / 150, x, y, 0.5f);
            return true;
        }
        const float snowy = chance(seed, 5, 0, 18, 44) * (0.4f + fold * 1.2f) * (sunny ? 1.2f : 0.7f);
        color = down < snowy ? iceworld::snow.pick(light + 0.2f, x, y, 0.4f) : iceworld::stone.pick(light, x, y, 0.4f);
        const Rgb mist = mix(Rgb(0x1c4878), 0x3c80a8, clamp01(lit * 2 + 0.4f));
        color = mix(color, mist, stepped(ramped(40, 120, down) * 0.75f, 8, x, y));
        return true;
    }
};

Rgb spires(int x, int y, float lit) {
    constexpr int across = 5, rows = 8; // in a block
    constexpr float wide = float(block) / across, tall = float(block) / rows;
    const float px = float(x) + 0.5f, py = float(y) + 0.5f;
    const int lowest = cellOf(py / tall), middle = cellOf(px / wide);
    for (int row = lowest; row > lowest - 6; --row)
        for (int column = middle - 2; column < middle + 3; ++column) {
            const int seed = (column % across + across) % across * 31 + (row % rows + rows) % rows * 7;
            const float down = py - (float(row) + chance(seed, 1, 0, 0, 0.9f)) * tall;
            const float place = float(column) + (row & 1 ? 0.5f : 0) + chance(seed, 2, 0, 0.1f, 0.9f);
            Rgb color;
            if (Spire{seed, down, px - place * wide + down * 0.3f}.colorAt(x, y, lit,
                                                                           color)) // they lean with the slope
                return color;
        }
    return iceworld::stone.step(2);
}

void paintFlank(Canvas& canvas, const Inside& inside) {
    constexpr float nearRim = 0.16f, within = -0.14f;
    Canvas deepRock(block, block);
    forEachRow(block, [&](int y) {
        for (int x = 0; x < block; ++x)
            deepRock.put(x, y, pixelOf(spires(x, y, within)));
    });
    forEachRow(canvas.height(), [&](int y) {
        for (int x = 0; x < canvas.width(); ++x) {
            const float px = float(x) + 0.5f, py = float(y) + 0.5f;
            const float deep =
                inside(px, py) + noise(px / 8, py / 8, 3) * 3
                + noise(px / 31, py / 31, 8)
                      * mix(1, 9, ramped(17 * tile, 19 * tile, py)); // never less rock than the outline says
            if (deep > 64)
                canvas.put(x, y, deepRock.at(x % block, y % block));
            else if (deep > 0)
                canvas.put(x, y, pixelOf(spires(x, y, mix(nearRim, within, ramped(4, 64, deep)))));
        }
    });
}

// ---- Inside. Snow lies on what faces up, and frost hangs under the ceilings.
void frost(Canvas& canvas, float snowDepth, float frostDepth, int shift) {
    forEachRow(canvas.width(), [&](int x) {
        const float px = float(x + shift);
        const float lies = snowDepth * (0.5f + 0.9f * noise(px / 9, 3, 5, 0)), hangs = frostDepth * noise(px / 4, 8, 6);
        int air = -1000;
        for (int y = 0; y < canvas.height(); ++y) {
            if (!canvas.solid(x, y)) {
                for (int up = 1; float(up) < hangs && air < y - 1 - up; ++up) // only below thick rock
                    if (canvas.solid(x, y - up))
                        canvas.put(
                            x, y - up,
                            pixelOf(iceworld::crystal.pick(0.62f - float(up) / frostDepth * 0.4f, x, y - up, 0.4f)));
                air = y;
            } else if (air >= 0 && float(y - air) < lies)
                canvas.put(x, y, pixelOf(iceworld::snow.pick(1.02f - float(y - air) / lies * 0.5f, x, y, 0.4f)));
        }
    });
}

void paintCave(Canvas& canvas, const Inside& inside, int shift) {
    rock(canvas,
         {.ramp = &caveRock,
          .period = block,
          .lump = 32,
          .rim = 12,
          .depthShade = 0.2f,
          .ragged = 4,
          .seed = 12,
          .veins = &coldLava,
          .offsetX = shift},
         [&](float x, float y) { return inside(x - float(shift), y); });
}

// What is seen behind the tunnel that leads from one map into the other: dark rock from one ragged end to the other.
void paintBackdrop(Canvas& canvas, float from, float to, int shift) {
    static const Ramp shadow{0x040820, 0x071030, 0x0b1a40, 0x112650, 0x193662, 0x245078};
    constexpr int top = 12 * tile - 16, height = 4 * tile + 32;
    Canvas wall(canvas.width(), height);
    rock(wall,
         {.ramp = &shadow,
          .period = block,
          .lump = 32,
          .rim = 1,
          .depthShade = 0,
          .ragged = 0,
          .seed = 8,
          .offsetX = shift,
          .offsetY = top},
         [](float, float) { return 60.0f; });
    for (int y = 0; y < height; ++y) {
        const float py = float(y), rag = (noise(py / 26, 3, 4) - 0.5f) * 30 + (noise(py / 7, 6, 5) - 0.5f) * 12;
        for (int x = 0; x < canvas.width(); ++x) {
            const float deep = std::min(float(x) - from - rag, to + rag - float(x));
            if (deep > 0 && !canvas.solid(x, top + y))
                canvas.put(x, top + y, deep < 2 ? pixelOf(caveRock.step(3)) : wall.at(x, y));
        }
    }
}

void paintOutside(Canvas& canvas) {
    using namespace outlines::cryovolcano;
    // At its foot the snow runs out flat, beyond the last upright line of the flank.
    const Inside inside =
        insideOf({rockOutline(std::span(flank).subspan(1), {{80, 15.35f}, {80, 108}, {-1, 108}, {-1, 100.4f}}),
                  rockOutline(rockAboveTunnel, {{80, 12.15f}, {80, -8}, {43.4f, -8}})});
    paintFlank(canvas, inside);
    // Behind the mouth of the tunnel the mountain is seen cut open, as it is inside.
    Canvas cave(canvas.width(), 32 * tile);
    paintCave(cave, inside, 0);
    for (int y = 0; y < cave.height(); ++y) {
        const float py = float(y), edge = 46 * tile + 70 * noise(py / 50, 2, 4) + 24 * noise(py / 14, 5, 6);
        for (int x = int(edge); x < canvas.width(); ++x)
            if (cave.solid(x, y) || x > 50 * tile) // from there on it is just the inner map's rock
                canvas.put(x, y, float(x) < edge + 2 ? pixelOf(caveRock.step(5)) : cave.at(x, y));
    }
    frost(canvas, 9, 7, 0);
    paintBackdrop(canvas, 42.5f * tile, 1e6f, 0);
}

void paintInside(Canvas& canvas) {
    using namespace outlines::cryovolcano;
    paintCave(canvas,
              insideOf({rockOutline(insideCeiling, {{170, -8}, {-8, -8}, {-8, 12.15f}}),
                        rockOutline(insideFloor, {{147.9f, 108}, {-8, 108}, {-8, 15.35f}})}),
              change);
    frost(canvas, 9, 7, change);
    paintBackdrop(canvas, -1e6f, 17.4f * tile, change);
}

}

void paintInto(const std::string& folder) {
    TileSet tiles("cryovolcano_tiles.png", tile, 2048);
    const auto add = [&](const char* file, int columns, int rows, void (*paint)(Canvas&)) {
        Canvas picture(columns * tile, rows * tile);
        paint(picture);
        tiles.addMap(file, columns, rows).addLayer("Rock", picture);
    };
    add("cryo_ext.tmx", 71, 100, paintOutside);
    add("cryo_int.tmx", 170, 100, paintInside);
    tiles.save(folder);
}
