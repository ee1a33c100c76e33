// What is left of a city that the sea has taken. The game darkens it like the waves behind it, so it is painted light.

#include "parts.h"

using namespace sheets::wasteland_bc1;

namespace {
const Ramp concrete{0x262a26, 0x444840, 0x6a6a58, 0x969078, 0xc0b696, 0xe6dab4, 0xfff6d8};
const Ramp girder{0x1e1c18, 0x40342a, 0x6c4c36, 0x9c6c46, 0xc89460, 0xecc08c};

// A block of flats with open windows; its roof has come down, and what is left of the upper floors is hollow.
struct House {
    float left, top, width;
    float side = 0.3f; // share of the width that lies in the shade
    int seed = 0;
    float bay = 9, floor = 11;
    float ragged = 26; // how deep the roof has come down
};
void house(Canvas& canvas, const House& look) {
    for (int x = static_cast<int>(look.left); x < static_cast<int>(look.left + look.width); ++x) {
        float in = static_cast<float>(x) - look.left, corner = look.width * (1 - look.side);
        bool shade = in > corner;
        float across = shade ? (in - corner) * 1.5f : in, bay = std::floor(across / look.bay);
        float fallen = std::floor(noise(static_cast<float>(x) / 8, 3, look.seed) * look.ragged / 3) * 3
                       + chance(x / 2, 9, look.seed, 0, 4);
        for (int y = static_cast<int>(look.top + fallen); y < canvas.height(); ++y) {
            float py = static_cast<float>(y), floor = std::floor((py - look.top) / look.floor);
            float u = across - bay * look.bay, v = py - look.top - floor * look.floor;
            int cell = static_cast<int>(bay) + (shade ? 20 : 0), row = static_cast<int>(floor);
            bool hollow = chance(cell, row, look.seed + 2) > 0.5f + (py - look.top) / 110;
            bool window = u > 2 && u < look.bay - 1 && v > 3 && v < look.floor - 1;
            if (window && hollow)
                continue; // the sky shows through
            float grime = clouds(static_cast<float>(x) / 5, py / 17, 3, look.seed + 4) - 0.5f;
            float light = (shade ? 0.24f : 0.6f) + grime * 0.5f + chance(cell, row, look.seed + 3, -0.06f, 0.06f);
            if (window)
                light = 0;
            else if (v < 1)
                light += 0.16f; // the sills
            else if (v < 2 || u < 1)
                light -= 0.16f;
            if (std::fabs(in - corner) < 1)
                light += 0.2f;
            canvas.paint(x, y, concrete.pick(light, x, y, 0.4f));
        }
        if (chance(x, 5, look.seed) > 0.8f) // bars that held the roof
            canvas.line(static_cast<float>(x), look.top + fallen,
                        static_cast<float>(x) + chance(x, 6, look.seed, -3, 3),
                        look.top + fallen - chance(x, 7, look.seed, 3, 9), girder.step(3));
    }
}

void beam(Canvas& canvas, Vec2 from, Vec2 to, float wide, float light = 0.6f) {
    float reach = (to - from).length();
    Vec2 aside = Vec2{-(to - from).y, (to - from).x} / reach;
    if (aside.x + aside.y > 0)
        aside = aside * -1; // towards the light
    for (float w = 0; w < wide; w += 0.7f)
        canvas.line(from.x - aside.x * w, from.y - aside.y * w, to.x - aside.x * w, to.y - aside.y * w,
                    girder.blend(light * (w == 0 ? 1.25f : 1 - w / wide * 0.6f)));
}

// The bones of a skyscraper, some of its plates still hanging in them.
void skeleton(Canvas& canvas) {
    constexpr float left = 12, bay = 18, floor = 14;
    constexpr int floors[] = {5, 9, 11, 11, 7, 3}; // how high each upright still stands
    auto corner = [&](int column, int row) {
        return Vec2{left + static_cast<float>(column) * bay, 170 - static_cast<float>(row) * floor};
    };
    auto plate = [&](int column, int row) {
        Vec2 at = corner(column, row + 1);
        for (int j = 0; j < 14; ++j)
            for (int i = 0; i < 18; ++i) {
                float x = at.x + static_cast<float>(i), y = at.y + static_cast<float>(j);
                float grime = clouds(x / 6, y / 12, 3, 7) - 0.5f;
                bool window = i > 3 && i < 14 && j > 3 && j < 11 && i % 6 != 3;
                float light =
                    window ? 0.04f : 0.62f - static_cast<float>(column) * 0.08f + grime * 0.6f - (j == 13 ? 0.2f : 0);
                if (grime + chance(column, row, 8) * 0.2f * static_cast<float>(j) / 14 < 0.2f)
                    canvas.paint(static_cast<int>(x), static_cast<int>(y), concrete.pick(light, i, j, 0.3f));
            }
    };
    for (int row = 0; row < 11; ++row)
        for (int column = 0; column < 5; ++column) {
            int whole = std::min(floors[column], floors[column + 1]);
            if (row >= whole)
                continue;
            if (chance(column, row, 4) > 0.1f + static_cast<float>(row) / static_cast<float>(whole) * 0.75f)
                plate(column, row);
            else if (chance(column, row, 5) > 0.4f)
                beam(canvas, corner(column, row), corner(column + 1, row + 1), 1, 0.35f);
            beam(canvas, corner(column, row + 1), corner(column + 1, row + 1), 2, 0.62f);
        }
    for (int column = 0; column < 6; ++column) {
        Vec2 top = corner(column, floors[column]);
        beam(canvas, corner(column, 0), top, 3, 0.75f);
        beam(canvas, top, top + Vec2{chance(column, 1, 6, -7, 7), chance(column, 2, 6, -12, -6)}, 2, 0.7f); // bent
    }
    beam(canvas, corner(4, 7), corner(4, 7) + Vec2{14, 9}, 2, 0.6f);
}

// Half of a dome on its drum; the other half has fallen in.
void dome(Canvas& canvas) {
    constexpr Vec2 middle{58, 66};
    auto rib = [&](float lean, float from, float to, float wide, float light) {
        Vec2 last{};
        for (float angle = from; angle <= to; angle += 6) {
            Vec2 next = middle + Vec2{std::cos(radians(angle)) * 50 * lean, -std::sin(radians(angle)) * 62};
            if (angle > from)
                beam(canvas, last, next, wide, light);
            last = next;
        }
    };
    for (float lean : {-0.45f, 0.1f, 0.6f})
        rib(lean, 0, 90 - (lean > 0 ? lean * 70 : 0), 2, 0.32f); // the far ones
    for (float up : {18.0f, 36.0f, 54.0f, 70.0f}) {              // hoops
        float wide = std::cos(radians(up)) * 50, y = middle.y - std::sin(radians(up)) * 62;
        for (float x = -wide; x < wide * chance(static_cast<int>(up), 1, 3, 0.1f, 0.8f); x += 6)
            beam(canvas, {middle.x + x, y + (1 - x * x / wide / wide) * 4},
                 {middle.x + x + 6, y + (1 - (x + 6) * (x + 6) / wide / wide) * 4}, 1, 0.6f);
    }
    rib(-1, 0, 90, 3, 0.8f);
    rib(-0.7f, 0, 84, 2, 0.75f);
    rib(-0.2f, 0, 78, 2, 0.7f);
    rib(0.4f, 0, 46, 2, 0.6f);
    rib(1, 0, 33, 3, 0.6f);
    for (int x = 4; x < 113; ++x) { // the drum, with a row of arches
        float u = (static_cast<float>(x) - middle.x) / 55, bay = std::asin(std::clamp(u, -1.0f, 1.0f)) * 5.5f,
              in = bay - std::floor(bay);
        float broken = u > 0.3f ? chance(x / 3, 2, 4, 0, 10) * (u - 0.3f) * 2 : 0;
        for (int y = 64 + static_cast<int>(broken); y < canvas.height(); ++y) {
            float py = static_cast<float>(y), grime = clouds(static_cast<float>(x) / 6, py / 11, 3, 9) - 0.5f;
            float light = 0.56f - u * 0.24f + grime * 0.5f;
            bool arch = py > 76 + (in - 0.5f) * (in - 0.5f) * 24 && std::fabs(in - 0.5f) < 0.3f;
            if (y < 67 || y == 71)
                light += 0.2f;
            else if (y == 67 || y == 72)
                light -= 0.2f;
            if (arch)
                light = 0.06f;
            canvas.paint(x, y, concrete.pick(light, x, y, 0.4f));
        }
    }
}

// A row of columns, some still with their beam.
void colonnade(Canvas& canvas) {
    constexpr float tops[] = {13, 11, 11, 26, 38, 17, 17, 44};
    for (int i = 0; i < 8; ++i) {
        float x = 8 + static_cast<float>(i) * 14;
        for (int dx = 0; dx < 7; ++dx)
            for (int y = static_cast<int>(tops[i] + (tops[i] > 20 ? chance(i, dx, 2, 0, 5) : 0)); y < 60; ++y) {
                float grime = clouds(x + static_cast<float>(dx) / 3, static_cast<float>(y) / 9, 2, 6) - 0.5f;
                float flute = dx % 2 ? -0.1f : 0.06f;
                canvas.paint(
                    static_cast<int>(x) + dx, y,
                    concrete.pick(0.78f - static_cast<float>(dx) * 0.09f + flute + grime * 0.35f, dx, y, 0.4f));
            }
        if (tops[i] < 20)
            canvas.rectangle(static_cast<int>(x) - 1, static_cast<int>(tops[i]), 9, 3, concrete.step(5));
    }
    auto lintel = [&](int from, int to, int y) {
        for (int x = from; x < to; ++x)
            for (int row = 0; row < 9; ++row) {
                float grime = clouds(static_cast<float>(x) / 6, static_cast<float>(row) / 5, 3, 8) - 0.5f;
                if (row >= static_cast<int>(chance(x / 3, 4, 5, 0, 3)) && (x < to - 3 || row > 2 + (x - to + 3)))
                    canvas.paint(x, y + row,
                                 concrete.pick((row < 4    ? 0.74f
                                                : row == 4 ? 0.2f
                                                           : 0.55f)
                                                   + grime * 0.5f,
                                               x, row, 0.4f));
            }
    };
    lintel(4, 50, 3);
    lintel(75, 101, 9);
    for (int x = 0; x < 120; ++x) // the wall that they stand on
        for (int y = 45 - static_cast<int>(noise(static_cast<float>(x) / 11, 2, 7) * 8); y < 60; ++y) {
            Stone block = stones(static_cast<float>(x) / 7, static_cast<float>(y) / 5, 4);
            canvas.paint(x, y,
                         concrete.pick(block.edge < 0.1f ? 0.16f : 0.34f + block.light * 0.2f + block.slope * 0.12f, x,
                                       y, 0.4f));
        }
}
}

void paintRuins(SpriteSheet& sheet) {
    sheet.paint(seaRuin[0], colonnade);
    sheet.paint(seaRuin[1], [](Canvas& canvas) { // two blocks lean on each other
        Canvas left(70, 130), right(62, 130);
        house(left, {2, 2, 62, 0.3f, 4});
        house(right, {2, 2, 56, 0.3f, 9, 8, 10});
        lay(canvas, right, {66, 12}, {.degrees = 12});
        lay(canvas, left, {16, 2}, {.degrees = -12});
    });
    sheet.paint(seaRuin[2], [](Canvas& canvas) {
        Canvas tower(70, 170);
        house(tower, {4, 4, 50, 0.34f, 21, 8, 12, 34});
        lay(canvas, tower, {48, 1}, {.degrees = -13});
    });
    sheet.paint(seaRuin[3], dome);
    sheet.paint(seaRuin[4], skeleton);
}
