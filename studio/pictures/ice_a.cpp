// The hills of the Ice world: northern lights over six frozen ranges, then the wall of a glacier, a floor of
// black ice, and the water below it.

#include "IceScenery.h"
#include "Worlds.h"
#include "sheet_ice_a.h"

using namespace sheets::ice_a;

namespace {

// Drawn so much taller, hence no dots and no stars: rays of light may well be long.
constexpr float skyStretch = 130.0f / 28;
const Ramp evening{0x061430, 0x081a3c, 0x0c2850, 0x123c66, 0x1c587c, 0x30808c, 0x58aab0};
// High above lies the night that the ship comes out of: light drips out of it.
const Ramp drops{0x0c2850, 0x147058, 0x34b460, 0x2c9a70, 0x145470, 0x0a2844};

void paintSky(Canvas& canvas) {
    const float last = float(canvas.height() - 1);
    const auto air = [&](int y) { return evening.blend(std::pow(float(y) / last, 1.5f)); };
    canvas.rows(air);
    iceworld::curtains(canvas, {.hem = 122, .reach = 74, .stretch = skyStretch, .soft = 0.28f, .strength = 0.62f});
    for (int x = 0; x < canvas.width(); ++x) {
        const float reach = 4 + 9 * clouds(float(x) / 26, 4, 4, 3) * (0.6f + 0.8f * noise(float(x) / 3, 7, 5));
        for (int y = 0; y < int(reach) + 1; ++y)
            if (const float lit = 1 - float(y) / reach; lit > 0)
                canvas.paint(x, y, drops.blend(std::pow(lit, 0.9f)), y == 0 ? 1 : std::min(lit * 1.6f, 1.0f));
        for (int y = canvas.height() - 7; y < canvas.height(); ++y) // the lights sink into the mist over the hills
            canvas.paint(x, y, air(y), ramped(last - 7, last, float(y)));
    }
}

// Mist above each row of hills; the last is that at the foot of the nearest.
constexpr Rgb mist[] = {0x58aab0, 0x4a98a8, 0x3a829c, 0x2c6a8c, 0x205478, 0x164064, 0x0e2c50};

// A range of mountains: crests join the peaks, and spurs run down from them towards us.
struct Range {
    int peaks;
    float foot;     // the row on which it stands; everything below is solid
    float lowest;   // peak, as a part of the highest
    float lake = 0; // the row of its shore
};
constexpr Range ranges[] = {{17, 42, 0.3f}, {13, 46, 0.25f}, {12, 48, 0.2f, 54},
                            {15, 36, 0.2f}, {12, 48, 0.15f}, {10, 48, 0.1f}};

struct Crest {
    Vec2 from, to; // seen from above
    float high, low;
};

std::vector<Crest> crestsOf(const Range& range, float around, int seed) {
    std::vector<Crest> crests;
    const float pitch = around / float(range.peaks);
    const auto peakAt = [&](int i) {
        const int k = i % range.peaks;
        return Vec2{(float(i) + chance(k, 1, seed, -0.3f, 0.3f)) * pitch, chance(k, 2, seed, 4, 16)};
    };
    const auto heightAt = [&](int i) {
        const int k = i % range.peaks;
        const float height = k % 3 == 0 ? chance(k, 3, seed, 0.85f, 1) : chance(k, 3, seed, range.lowest, 0.75f);
        return (range.foot - 1) * height;
    };
    for (int i = 0; i < range.peaks; ++i) {
        const Vec2 peak = peakAt(i), next = peakAt(i + 1);
        const float height = heightAt(i), nextHeight = heightAt(i + 1);
        const Vec2 saddle{mix(peak.x, next.x, chance(i, 4, seed, 0.35f, 0.65f)), chance(i, 5, seed, 2, 20)};
        const float pass = std::min(height, nextHeight) * chance(i, 6, seed, 0.35f, 0.85f);
        crests.push_back({peak, saddle, height, pass});
        crests.push_back({next, saddle, nextHeight, pass});
        for (int spur = 0; spur < 3; ++spur) {
            const float aside = (float(spur) - 1 + chance(i, 7 + spur, seed, -0.5f, 0.5f)) * height * 1.1f;
            const Vec2 bend{peak.x + aside * 0.6f, peak.y + height * 0.3f};
            const Vec2 end{peak.x + aside * chance(i, 11 + spur, seed, 0.8f, 1.7f), peak.y + height * 0.9f};
            const float half = height * chance(i, 15 + spur, seed, 0.45f, 0.65f);
            crests.push_back({peak, bend, height, half});
            crests.push_back({bend, end, half, 0});
        }
    }
    return crests;
}

// Water as still as glass: the range stands on its head in it, under the green of the sky.
void paintLake(Canvas& canvas, int shore) {
    static const Ramp water{0x123c66, 0x1c587c, 0x20707c, 0x288c80, 0x38a888};
    const Canvas dry = canvas;
    for (int y = shore; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float down = float(y - shore), u = float(x) / 32;
            if (down < 5 * noise(u, 3, 8, 32) + 2 * noise(u * 4, 5, 9, 128)) // the shore is no straight line
                continue;
            const int ripple = int(3 * noise(u * 2, float(y) * 0.7f, 5, 64)) - 1;
            const int from = shore - int(down * 3.6f);
            const Pixel above = dry.at((x + ripple + canvas.width()) % canvas.width(), from);
            const float rays = clouds(u * 2, 4, 2, 6, 64);
            const Rgb light =
                water.pick(0.42f + 1.1f * (rays - 0.5f) + 0.3f * (noise(u * 3, float(y), 4, 96) - 0.5f), x, y, 0.5f);
            canvas.paint(x, y, above.alpha > 0 ? mix(colorOf(above), water.step(1), 0.55f) : light);
        }
}

void paintHills(Canvas& canvas, int row) {
    constexpr int depth = 64;
    constexpr float tilt = 0.3f; // so much lower stands what is nearer
    const Range& range = ranges[row];
    const int width = canvas.width(), seed = 20 + row * 7;
    const float near = float(row) / 5, around = float(width);
    const Ramp rock = iceworld::snow.tinted(mist[row], 0.56f - 0.42f * near).darker(1 - 0.2f * near);
    const std::vector<Crest> crests = crestsOf(range, around, seed);
    std::vector<float> land(std::size_t(width) * depth);
    const auto at = [&](int x, int z) -> float& {
        return land[std::size_t(std::clamp(z, 0, depth - 1)) * std::size_t(width) + std::size_t((x + width) % width)];
    };
    forEachRow(depth, [&](int z) {
        for (int x = 0; x < width; ++x) {
            const float u = float(x), v = float(z);
            const Vec2 p{u + 9 * (noise(u / 16, v / 5, seed, width / 16) - 0.5f),
                         v + 7 * (noise(u / 16, v / 16, seed + 1, width / 16) - 0.5f)};
            float height = 0;
            for (const Crest& crest : crests) {
                const float shift = std::round((p.x - crest.from.x) / around) * around;
                const Vec2 way{crest.to.x - crest.from.x, crest.to.y - crest.from.y};
                const Vec2 to{p.x - shift - crest.from.x, p.y - crest.from.y};
                const float along = std::clamp(
                    (to.x * way.x + to.y * way.y) / std::max(way.x * way.x + way.y * way.y, 0.01f), 0.0f, 1.0f);
                const float off = std::hypot(to.x - way.x * along, to.y - way.y * along);
                height = std::max(height, mix(crest.high, crest.low, along) - off * 1.15f);
            }
            const float gully = ridges(u / 16, v / 16, 2, seed + 3, width / 16) - 0.6f;
            at(x, z) = height + gully * 2.4f * ramped(0, 12, height);
        }
    });
    for (int x = 0; x < width; ++x) {
        int free = canvas.height();
        for (int z = depth - 1; z >= 0; --z) {
            const int top = std::max(int(range.foot + float(z) * tilt - at(x, z)), 0);
            const float rise = (at(x + 1, z) - at(x - 1, z)) / 2, fall = (at(x, z - 1) - at(x, z + 1)) / 2;
            const float light = 0.54f + 0.4f * std::clamp(rise, -1.0f, 1.0f) - 0.08f * fall;
            for (int y = free - 1; y >= top; --y) {
                const float fog = stepped(ramped(range.foot * 0.6f, range.foot + 14, float(y)), 8, x, y);
                canvas.paint(x, y, mix(rock.pick(light, x, y, 0.2f), mist[row + 1], fog * 0.85f));
            }
            free = std::min(free, top);
        }
    }
    if (range.lake > 0)
        paintLake(canvas, int(range.lake));
}

// The broken face of a glacier, drawn twice as high in the game: pillar behind pillar, and snow on the last ones.
constexpr float wallHeight = 270, floorTop = 132; // the floor looks like the lake from that row on
void paintWall(Canvas& canvas) {
    static const Ramp blue{0x081c42, 0x0c2c56, 0x12406c, 0x1c5a82, 0x2c7c9c, 0x58aac0, 0xa0dce4, 0xe8fcff};
    const float stretch = wallHeight / float(canvas.height());
    iceworld::Cliffs look{.ice = &blue,
                          .pillars = 15,
                          .highest = 3,
                          .lowest = 36,
                          .light = 0.84f,
                          .mist = iceworld::plainLake(floorTop),
                          .mistFrom = wallHeight - 56,
                          .mistTo = wallHeight - 2,
                          .seed = 31,
                          .stretch = stretch};
    for (int i = 0; i < 24; ++i) // in front of them, down to the floor
        look.placed.push_back({chance(i, 1, 6) * 510, chance(i, 2, 6, 16, 34), 60 + 6.5f * float(i),
                               chance(i, 3, 6, -0.8f, 1), i * 13 + 400});
    iceworld::cliffs(canvas, look);
    for (int x = 0; x < canvas.width(); ++x) {
        int y = 0;
        for (int deep = 0; deep < 4 && y < 10; ++y) // none in the gaps
            if (canvas.solid(x, y))
                canvas.put(x, y, pixelOf(iceworld::snow.step(6 - deep++)));
        const int behind = 17 + int(6 * noise(float(x) / 510 * 64, 3, 5, 64)); // more ice is seen in the gaps
        for (y = behind; y < canvas.height(); ++y)
            if (!canvas.solid(x, y))
                canvas.put(x, y, pixelOf(y < behind + 2 ? blue.step(4) : blue.pick(0.22f, x, y, 0.5f)));
    }
}

// It lies on its side; upright it stands right of the wall, which ends here in a broken edge.
void paintWallEnd(Canvas& canvas) {
    Canvas wall(int(iceLowerWall.width), int(iceLowerWall.height)), upright(canvas.height(), canvas.width());
    paintWall(wall);
    for (int y = 0; y < upright.height(); ++y) {
        const float down = float(y) / float(upright.height());
        const float edge = 22 + 30 * down + 12 * (noise(down * 8, 4, 5) - 0.5f) + 12 * (noise(down * 25, 8, 6) - 0.5f);
        for (int x = 0; x < int(edge); ++x) {
            const Pixel ice = wall.at(x, y * wall.height() / upright.height());
            const float deep = edge - float(x);
            upright.put(x, y, ice.alpha > 0 && deep < 6 ? pixelOf(iceworld::snow.pick(1 - deep / 9, x, y, 0.4f)) : ice);
        }
    }
    iceworld::layDown(canvas, upright);
}

// The water under the floor: dark, with floes that the current carries.
const Ramp deep{0x04102c, 0x061a3c, 0x0a284c, 0x103a60, 0x1c5878, 0x3c8c9c};
void paintWater(Canvas& canvas, bool floes) {
    const float around = float(canvas.width());
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float u = float(x) / around * 24, toEdge = float(std::min(y, canvas.height() - 1 - y));
            const float wave = ridges(u, float(y) / 3.2f + 9, 3, 5, 24) - 0.6f;
            float light = 0.28f + wave * 0.9f * ramped(-0.5f, 2, toEdge);
            canvas.paint(x, y, toEdge < 1 ? deep.blend(0.28f) : deep.pick(light, x, y, 0.5f));
            if (floes) // the wall of ice is mirrored in it
                canvas.paint(x, y, iceworld::plainLake(floorTop), stepped(ramped(8, 0, float(y) - wave * 6), 6, x, y));
        }
    for (int i = 0; floes && i < 17; ++i) {
        const float t = chance(i, 1, 3), half = mix(7, 19, t) * chance(i, 2, 3, 0.7f, 1.2f), tall = 1.5f + 2.4f * t;
        const float left = chance(i, 3, 3) * around, top = mix(4, 18, t);
        for (int x = int(-half); x <= int(half); ++x)
            for (int y = 0; y < int(tall * 2) + 2; ++y) {
                const float side = float(x) / half, rag = (noise(float(x) / 3 + float(i) * 9, 3, 7) - 0.5f) * 1.6f;
                const float from = tall - tall * std::sqrt(1 - side * side) + rag,
                            to = tall + tall * std::sqrt(1 - side * side);
                if (float(y) < from || float(y) > to + 1.5f)
                    continue;
                const int column = (int(left) + x + canvas.width()) % canvas.width();
                canvas.paint(column, int(top) + y,
                             iceworld::snow.pick(float(y) > to - 0.5f ? 0.28f : 0.72f - side * 0.12f, column, y, 0.3f));
            }
    }
}

void paintShore(Canvas& canvas) { // the game draws it half as large again
    constexpr float wallFoot = 40;
    for (int x = 0; x < canvas.width(); ++x)
        for (int y = 0; y < canvas.height(); ++y) {
            const float px = float(x) + 0.5f, py = float(y) + 0.5f;
            // The water reaches no farther than this edge.
            const float edge =
                3 + 24 * std::pow(py / 50, 1.5f) + 7 * (noise(py / 8, 3, 4) - 0.5f) + 3 * (noise(py / 3, 7, 5) - 0.5f);
            // The wall of ice ends on it; beyond that it sinks away to the right.
            const float top = 50 * std::pow(ramped(170, 300, px), 1.6f)
                              + (7 * clouds(px / 30, 4, 3, 3) + 3 * noise(px / 7, 4, 3)) * ramped(wallFoot, 70, px);
            const float in = px - edge, deep = py - top;
            if (in <= 0 || deep <= 0)
                continue;
            const float drift = ridges(px / 44 + py / 40, (py - top * 0.6f) / 13, 3, 8) - 0.6f;
            float light = in < 3 ? 0.95f : in < 9 ? 0.24f + 0.02f * in : 0.52f + drift * 0.7f - deep / 170;
            if (px > wallFoot && deep < 2.5f)
                light = 0.95f;
            else if (px < wallFoot) // in the shade of the wall
                light -= 0.4f * ramped(9, 0, deep);
            canvas.paint(x, y, iceworld::snow.pick(light, x, y, 0.5f));
        }
}

void paintSmallMoon(Canvas& canvas) {
    globe(canvas, {canvas.middle(), 7.3f, 0xffffff}, [](Vec3 p) {
        return Land{&iceworld::snow, 0.6f + (clouds3(p * 2.4f, 2, 3) - 0.5f) * 0.9f};
    });
}

}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paint(iceHillsSky, paintSky);
    sheet.paintEach(iceHillStripe, paintHills);
    sheet.paint(iceLowerWall, paintWall);
    sheet.paintEach(iceFloor, [](Canvas& canvas, int band) {
        iceworld::lakeStrip(canvas, {.top = floorTop + 25 * float(band), .seed = 61 + band * 9, .drifts = 0.47f});
    });
    sheet.paint(iceUnderfloorTop, [](Canvas& canvas) { paintWater(canvas, true); });
    sheet.paint(iceUnderfloorBand, [](Canvas& canvas) { paintWater(canvas, false); });
    sheet.paint(iceWallEnd, paintWallEnd);
    sheet.paint(iceShore, paintShore);
    sheet.paint(moonSmall, paintSmallMoon);
    sheet.paintEach(moonFire, [](Canvas& canvas, int beaten) { paintMoon(canvas, World::fire, beaten == 1); });
    sheet.paintEach(moonWater, [](Canvas& canvas, int beaten) { paintMoon(canvas, World::water, beaten == 1); });
    sheet.save(folder, "ice_a.png");
}
