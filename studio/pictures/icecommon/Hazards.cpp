// The ice itself: spikes that shoot out of the rock, and torrents.

#include "parts.h"

namespace {
using namespace iceworld;
using namespace sheets::icecommon;

// Three faces run together in its point. Both edges are straight: they kill.
void paintSpike(Canvas& canvas) {
    const float half = float(canvas.height()) / 2, reach = float(canvas.width());
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float px = float(x) + 0.5f, off = float(y) + 0.5f - half, room = half * (1 - px / reach);
            const float deep = room - std::fabs(off);
            if (deep < -0.3f)
                continue;
            const float across = off / std::max(room, 1.0f);
            const float upperEdge = -0.3f + 0.08f * std::sin(px / 17),
                        lowerEdge = 0.42f + 0.06f * std::sin(px / 11 + 2);
            const bool upper = across<upperEdge, lower = across> lowerEdge;
            float light = upper ? 0.74f : lower ? 0.3f : 0.52f;
            // Each face has steps where the ice broke while it grew, and clouds within.
            const float face = upper ? 11.0f : lower ? 31.0f : 53.0f;
            const float growth =
                px / 26 + across * (upper ? 0.9f : -0.7f) + chance(int(face)) + clouds(px / 20, face, 2);
            light += (growth - std::floor(growth) - 0.5f) * 0.2f;
            light += (clouds(px / 22, off / 5 + face, 3, 4) - 0.5f) * 0.5f;
            const float edge = std::min(std::fabs(across - upperEdge), std::fabs(across - lowerEdge)) * room;
            if (edge < 0.7f)
                light = 0.95f;
            if (stones(px / 24, off / 12 + 9, 5).edge < 0.03f)
                light += 0.22f;
            light -= ramped(14, 0, px) * 0.25f; // it is darker where it comes out of the rock
            canvas.paint(x, y,
                         deep < 1 && room > 3 ? Rgb(0x14205c)
                         : deep < 2.2f        ? crystal.step(5)
                                              : crystal.pick(light, x, y, 0.3f));
        }
}

// Chips fly out of the wall to the right, and the last ones thin out.
void paintBurst(Canvas& canvas, int step) {
    const float way = (float(step) + 0.8f) / 5;
    for (int i = 0; i < 17 - step * 2; ++i) {
        const float speed = chance(i, 4, 3, 0.25f, 1), aside = chance(i, 5, 3, -1, 1);
        const float x = 2 + way * speed * 28, y = 30 + aside * (13 + way * 14);
        const float size = chance(i, 6, 3, 2.4f, 5) * (1.15f - way * 0.5f), turn = chance(i, 7, 3, 0, 6) + way * 5;
        const auto corner = [&](float angle, float out) {
            return Vec2{x + std::cos(turn + angle) * size * out, y + std::sin(turn + angle) * size * out};
        };
        const Ramp& ramp = i % 3 ? crystal : stone;
        canvas.polygon({corner(0, 1.3f), corner(2, 1), corner(4.2f, 1)}, ramp.step(i % 3 ? 2 : 1));
        canvas.polygon({corner(0, 1.3f), corner(2, 1), corner(3, 0.2f)}, ramp.step(5));
    }
    canvas.outline(0x14205c);
    for (int i = 0; i < 40 - step * 6; ++i) // and powder
        canvas.disc(way * chance(i, 8, 3, 0, 27), 30 + chance(i, 9, 3, -1, 1) * (16 + way * 12), i % 4 ? 0.6f : 1.2f,
                    snow.step(5));
}

// Ice and water rush to the right. All of the picture kills, so it is full but for a ragged rim.
void paintTorrent(Canvas& canvas, int step) {
    const int width = canvas.width(), height = canvas.height();
    const float shift = float(step) * 31;
    static const Ramp water{0x0c1c58, 0x183c8c, 0x2c68bc, 0x58a0e0, 0x98d0f8, 0xd4f4ff, 0xffffff};
    forEachRow(height, [&](int y) {
        for (int x = 0; x < width; ++x) {
            const float px = float(x) - shift, py = float(y), side = std::min(py, float(height - 1 - y));
            const float bend = (clouds(px / 50, py / 30, 2, 3) - 0.5f) * 22;
            const float streak = ridges(px / 70, (py + bend) / 9, 3, 7);
            const float foam = clouds(px / 20, (py + bend) / 5, 3, 11 + step);
            // Its front breaks in white water, its sides spray.
            const float front = ramped(60, 4, float(width - x) + (clouds(py / 9, 3, 2, step) - 0.5f) * 50);
            const float spray = ramped(9, 0, side + (foam - 0.4f) * 22);
            const float light = streak * 0.55f + (foam - 0.5f) * 0.9f + front * 0.55f + spray * 0.35f;
            canvas.put(x, y, pixelOf(water.pick(light, x, y, 0.3f)));
        }
    });
    Canvas drift(width, height); // what it carries along
    for (int i = 0; i < 20; ++i) {
        const float x = std::fmod(chance(i, 1) * 180 + shift, 180.0f),
                    y = (float(i * 7 % 20) + chance(i, 2, step)) * 4.4f;
        const float turn = chance(i, 3) * 6 + float(step) * 1.3f, size = chance(i, 4, 0, 4, 12);
        const Vec3 way{std::cos(turn) * size, std::sin(turn) * size * 0.6f, 3};
        Model block;
        block.add(shard(-way, way, size * 0.6f, i, 0.45f), ice);
        place(drift, block, {x, y}, {}, 0x183c8c);
    }
    canvas.stamp(drift, 0, 0);
    const auto bodyAt = [&](int x, int y) { // how far inside: it bulges ahead, and its end frays
        const float px = float(x) + 0.5f, py = float(y) + 0.5f, aside = std::fabs(2 * py / float(height) - 1);
        const float side = std::min(py, float(height) - py) - 3.5f * noise(px / 7, py < 45 ? 3 : 9, step + 2);
        const float front = float(width) - px - 8 * std::pow(aside, 4.0f) - 5 * noise(py / 6, 5, step + 4);
        return std::min({side, front, px - 9 * noise(py / 3, 7, step + 6) * noise(py / 9, 2, step)});
    };
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const float deep = bodyAt(x, y);
            if (deep < 0)
                canvas.erase(x, y);
            else if (deep < 1)
                canvas.put(x, y, pixelOf(water.step(1)));
            else if (deep < 1 + 6 * noise(float(x) / 9, float(y) / 7, step + 8))
                canvas.put(x, y, pixelOf(water.step(deep < 3 ? 6 : 5)));
        }
    for (int i = 0; i < 50; ++i) { // spray before it all
        const int x = int(chance(i, 5, step) * float(width - 14)), y = int(chance(i, 6, step) * float(height));
        if (bodyAt(x, y) > 4)
            canvas.rectangle(x, y, 4 + i % 11, 1, water.step(5 + i % 2));
    }
}
}

void paintHazards(SpriteSheet& sheet) {
    sheet.paint(iceSpike, paintSpike);
    sheet.paintEach(iceSpikeBurst, paintBurst);
    sheet.paintEach(iceTorrent, paintTorrent);
}
