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

// ---- Blocks of clear ice that shoot out of pipes and rock. They fly to the right, but are seen flying up: so they are
// painted standing, and laid down at last.
constexpr Ramp clear{0x0a1a48, 0x16387c, 0x2458a4, 0x3c80c8, 0x6cb0e4, 0xb0e0f8, 0xf4feff};

// What froze in it lies deep in the blue.
struct Frozen {
    Canvas picture;
    Vec2 at;
    float degrees;
};

void freeze(Canvas& block, const Frozen& thing) {
    Canvas deep(block.width(), block.height());
    lay(deep, thing.picture, thing.at, {.anchor = thing.picture.middle(), .degrees = thing.degrees});
    deep.recolor([](Rgb color, int, int) { return mix(color, clear.step(2), 0.42f); });
    deep.outline(clear.step(4), 0.7f);
    block.stamp(deep, 0, 0, 0.8f);
}

Canvas bolt() {
    Canvas canvas(26, 44);
    Model model;
    model.add(cylinder({0, 12, 0}, {0, -19, 0}, 5), fluted(gunmetal, 3));
    model.add(box({0, 14, 0}, {11, 5, 8}, 1.5f), smooth(copper, 0.6f));
    place(canvas, model, canvas.middle());
    return canvas;
}

// Of a diver who came with the first expedition.
Canvas helmet() {
    Canvas canvas(48, 48);
    Model model;
    model.add(ellipsoid({0, -15, 0}, {19, 6, 12}), smooth(copper, 0.5f));
    model.add(sphere({0, 2, 0}, 17), smooth(copper, 0.8f));
    model.add(ring({0, 2, 16}, {0, 0, 1}, 9.5f, 2.2f), smooth(ramps::yellow, 0.8f));
    model.add(ellipsoid({0, 2, 16}, {8.5f, 8.5f, 2}), smooth(soot, 0.9f));
    for (float side : {-1.0f, 1.0f})
        model.add(ring({16 * side, 2, 3}, {1, 0, 0}, 5, 2), smooth(ramps::yellow, 0.6f));
    place(canvas, model, canvas.middle());
    return canvas;
}

// Light catches on the plane of a crack, and smaller ones leave it.
void paintCrack(Canvas& block, Vec2 from, Vec2 to, Vec2 plane, int seed) {
    constexpr int bends = 9;
    std::vector<Vec2> edge, face;
    for (int i = 0; i <= bends; ++i) {
        const float way = float(i) / bends;
        edge.push_back(
            {mix(from.x, to.x, way) + chance(i, 1, seed, -6, 6), mix(from.y, to.y, way) + chance(i, 2, seed, -6, 6)});
    }
    face = edge;
    for (int i = bends; i >= 0; --i) {
        const float far = std::sin(float(i) / bends * 3.1f) * chance(i, 3, seed, 0.5f, 1);
        face.push_back(edge[std::size_t(i)] + plane * far);
    }
    block.polygon(face, clear.step(5), 0.3f);
    const auto run = [&](Vec2 a, Vec2 b, int light) { block.line(a.x, a.y, b.x, b.y, clear.step(light)); };
    for (std::size_t i = 1; i < edge.size(); ++i) {
        run(edge[i - 1], edge[i], i % 3 ? 5 : 6);
        if (i % 2)
            run(edge[i], edge[i] + Vec2{plane.x * chance(int(i), 4, seed), chance(int(i), 5, seed, 6, 18)}, 4);
    }
}

// Air rose in it while it froze: drawn out, and in swarms.
void paintBubbles(Canvas& block, Vec2 foot, float height, int seed) {
    for (int i = 0; i < int(height / 3); ++i) {
        const float way = chance(i, 1, seed), size = chance(i, 2, seed) * chance(i, 3, seed);
        const int x = int(foot.x + chance(i, 4, seed, -1, 1) * chance(i, 5, seed) * (5 + way * 16));
        const int y = int(foot.y - way * height), wide = size > 0.45f ? 3 : size > 0.2f ? 2 : 1;
        const int tall = wide + int(chance(i, 6, seed) * 3);
        block.rectangle(x, y, wide, tall, clear.step(wide > 1 ? 4 : 5));
        if (wide == 3) {
            block.rectangle(x + 1, y - 1, 1, tall + 2, clear.step(4));
            block.rectangle(x + 1, y + 1, 1, tall - 1, clear.step(2));
        }
        if (wide > 1)
            block.paint(x, y, clear.step(6));
    }
}

// All of it kills, so it fills its picture but for chipped edges. Light falls in from above and is lost on its way
// down.
void paintFaces(Canvas& block, int seed) {
    const float width = float(block.width()), height = float(block.height());
    const auto broken = [seed](float along, float piece, int side) { // 0 to 1, in straight pieces
        const float part = along / piece, from = std::floor(part);
        return mix(chance(int(from), side, seed), chance(int(from) + 1, side, seed), part - from);
    };
    const auto chipped = [&](float along, int side) { return 5 * std::max(0.0f, broken(along, 11, side) - 0.45f); };
    forEachRow(block.height(), [&](int y) {
        for (int x = 0; x < block.width(); ++x) {
            const float px = float(x) + 0.5f, py = float(y) + 0.5f;
            const float left = px - chipped(py, 0), right = width - px - chipped(py, 1);
            const float top = py - chipped(px, 2), foot = height - py - chipped(px, 3);
            const float deep = std::min({left, right, top, foot, std::min(left, right) + std::min(top, foot) - 6});
            if (deep < 0)
                continue;
            // How far inside the front it is: around that, faces lead to the block's other sides.
            const float fromSide = std::min(left - 2 - 9 * broken(py, 37, 4), right - 2 - 9 * broken(py, 43, 5));
            const float fromTop = top - 5 - 10 * broken(px, 29, 6), fromFoot = foot - 3 - 9 * broken(px, 33, 7);
            const float inside = std::min({fromSide, fromTop, fromFoot});
            float light = 0.54f - 0.26f * py / height;
            if (inside < 0) {
                light += inside == fromTop ? 0.3f : inside == fromFoot ? -0.08f : 0.12f;
                light += (broken(px + py, 17, 8) - 0.5f) * 0.2f;
            } else {
                for (int i = 0; i < 6; ++i) { // planes on which it grew
                    const float slope = chance(i, 5, seed, -1.6f, 1.6f), at = chance(i, 6, seed) * height;
                    const float beyond = (py + (px - width / 2) * slope - at) / length(1, slope);
                    light += (beyond > 0) == (i % 2 > 0) ? 0.035f : -0.035f;
                    if (std::fabs(beyond) < 0.5f && noise(px / 15, py / 15, i) > 0.45f)
                        light += 0.16f;
                }
                // White with frost at its rim, and clear within.
                const float rime = clamp01(1 - std::min(fromSide, fromTop * 0.5f) / 20);
                light += rime * rime * (clouds(px / 9, py / 14, 3, seed) - 0.3f) * 0.9f;
                light += (clouds(px / 40, py / 60, 2, seed + 3) - 0.5f) * 0.2f;
            }
            const bool ridge = inside >= 0 && inside < 1 && inside != fromFoot && broken(px + py, 23, 9) > 0.4f;
            block.put(x, y,
                      pixelOf(deep < 1      ? clear.step(0)
                              : deep < 2.5f ? clear.step(py < height * 0.7f ? 6 : 5)
                              : ridge       ? clear.step(5)
                                            : clear.pick(light, x, y, 0.2f)));
        }
    });
}

void layDown(Canvas& canvas, const Canvas& standing) {
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x)
            canvas.put(x, y, standing.at(y, canvas.width() - 1 - x));
}

void paintTorrents(SpriteSheet& sheet) {
    const auto caught = [&sheet](Rect piece) {
        return sheet.picture().cut(int(piece.x), int(piece.y), int(piece.width), int(piece.height));
    };
    const std::vector<Frozen> things[] = {
        {{helmet(), {122, 96}, -14}, {caught(eel[2]), {80, 196}, 32}, {bolt(), {40, 62}, 38}},
        {{caught(fishDead[0]), {48, 84}, 20},
         {caught(fishDead[3]), {92, 126}, -12},
         {caught(seahorse[0]), {70, 214}, 8}},
        {{bolt(), {50, 74}, -28}, {caught(fishDead[1]), {44, 142}, 14}},
    };
    sheet.paintEach(iceTorrent, [&](Canvas& canvas, int i) {
        Canvas block(canvas.height(), canvas.width());
        const float width = float(block.width()), height = float(block.height());
        paintFaces(block, i + 3);
        paintCrack(block, {width - 14, height * 0.12f}, {width * 0.45f, height * 0.36f}, {-14, -9}, i);
        for (const Frozen& thing : things[i])
            freeze(block, thing);
        paintBubbles(block, {width * 0.3f, height * 0.6f}, height * 0.3f, i);
        paintBubbles(block, {width * 0.75f, height * 0.9f}, height * 0.36f, i + 7);
        paintCrack(block, {14, height * 0.55f}, {width * 0.5f, height * 0.84f}, {12, -10}, i + 5);
        layDown(canvas, block);
    });
}
}

void paintHazards(SpriteSheet& sheet) {
    sheet.paint(iceSpike, paintSpike);
    sheet.paintEach(iceSpikeBurst, paintBurst);
    paintTorrents(sheet);
}
