// The Planet's sky: moons over a floor of clouds, big clouds with lightning in them, and the walls of cloud that the
// winds drive past each other, before a far storm.

#include "Painter.h"
#include "Planet.h"
#include "sheet_planet_ab.h"

using namespace sheets::planet_ab;
using namespace planet;

namespace {

// ------------------------------------------------------------------------------------------------------ big clouds

std::vector<Puff> bigCloud(int kind) {
    std::vector<Puff> puffs;
    const auto add = [&](float x, float y, float wide, float high, float front = 0) {
        puffs.push_back({{x, y}, wide, high, front});
    };
    const auto small = [&](int count, float left, float right, float top, float bottom, float size) {
        for (int i = 0; i < count; ++i) {
            const float r = size * chance(i, kind, 1, 0.7f, 1.2f);
            add(chance(i, kind, 2, left, right), chance(i, kind, 3, top, bottom), r * 1.2f, r, 4);
        }
    };
    if (kind == 0) { // a broad heap on a flat foot
        for (const Puff& puff : {Puff{{74, 46}, 36, 34},
                                 {{46, 58}, 30, 24},
                                 {{106, 56}, 30, 27},
                                 {{26, 70}, 17, 13},
                                 {{128, 70}, 15, 13},
                                 {{76, 70}, 58, 16}})
            puffs.push_back(puff);
        small(9, 30, 122, 44, 74, 11);
    } else if (kind == 1) { // a tower that curls over to the left
        for (const Puff& puff : {Puff{{88, 74}, 40, 17},
                                 {{94, 56}, 28, 24},
                                 {{86, 36}, 27, 23},
                                 {{62, 26}, 24, 16},
                                 {{38, 32}, 17, 11},
                                 {{26, 41}, 9, 7},
                                 {{120, 72}, 18, 12},
                                 {{50, 78}, 20, 11}})
            puffs.push_back(puff);
        small(9, 58, 112, 26, 76, 10);
    } else { // a long torn bank
        for (const Puff& puff : {Puff{{40, 50}, 28, 15},
                                 {{72, 42}, 30, 19},
                                 {{104, 52}, 30, 15},
                                 {{128, 60}, 14, 7},
                                 {{20, 58}, 13, 7},
                                 {{58, 64}, 30, 9},
                                 {{98, 70}, 26, 7},
                                 {{92, 32}, 14, 8}})
            puffs.push_back(puff);
        small(8, 34, 116, 38, 58, 8);
    }
    return puffs;
}

void paintBigCloud(Canvas& canvas, int kind, bool flashes) {
    const Heap heap{bigCloud(kind), 0, kind * 10, kind == 2 ? 8.0f : 6.0f};
    const Vec2 heart = kind == 0 ? Vec2{76, 56} : kind == 1 ? Vec2{86, 50} : Vec2{74, 50};
    everyPixel(canvas, [&](int x, int y, float px, float py) {
        const Heap::Spot spot = heap.at(px, py);
        const float frame = std::min({px, py, 149 - px, 99 - py});
        const float opacity = std::min(ramped(0.02f, 0.3f, spot.cover), ramped(0, 6, frame));
        if (opacity <= 0)
            return;
        const float shade = spot.light + 0.12f - py / 100 * 0.16f;
        Rgb color = paleCloud.pick(shade, x, y, 0.5f);
        if (flashes) { // the heart glows through, veins of light run out of it
            const float away = length((px - heart.x) / 56, (py - heart.y) / 34);
            const float vein = ridges(px / 24, py / 24, 3, kind + 40);
            const float glow = 1.05f - away * 0.95f + (spot.light - 0.6f) * 0.7f + ramped(0.84f, 0.97f, vein) * 0.5f;
            color = litCloud.pick(glow, x, y, 0.5f);
        }
        canvas.paint(x, y, color, stepped(opacity, 5, x, y));
    });
}

// ----------------------------------------------------------------------------------------------- floor and walls

// Ten rows lie one behind the other, and only the crests are seen. Both pictures begin and end in the same puff.
void paintFloorPuff(Canvas& canvas, int which) {
    Heap heap{{{{0, 26}, 17, 15}, {{99, 26}, 17, 15}}, 0, 0, 0};
    constexpr Puff crests[][4] = {{{{26, 17}, 19, 16}, {{52, 22}, 18, 15}, {{76, 16}, 17, 15}, {{40, 26}, 12, 12, 3}},
                                  {{{24, 22}, 16, 14}, {{47, 15}, 21, 15}, {{76, 20}, 18, 15}, {{62, 27}, 12, 12, 3}}};
    heap.puffs.insert(heap.puffs.end(), std::begin(crests[which]), std::end(crests[which]));
    everyPixel(canvas, [&](int x, int y, float px, float py) {
        const Heap::Spot spot = heap.at(px + 0.5f, py);
        if (spot.cover <= 0 && py < 26)
            return;
        const float grain = clouds(px / 6, py / 5, 3, which + 5) - 0.5f, inner = ramped(0, 12, std::min(px, 98 - px));
        const float light = (spot.cover > 0 ? spot.light : 0.3f) + 0.14f + grain * 0.3f * inner - py / 40 * 0.3f;
        canvas.paint(x, y, paleCloud.pick(light, x, y, 0.5f),
                     py > 26 ? 1 : stepped(ramped(0, 0.16f, spot.cover), 3, x, y));
    });
}

// Rows of a sheet of storm cloud in perspective. Seen from above, the next nearer row lies before a row's lower edge;
// seen from below, before its upper one. So both edges are crests of their own: bright heads above, dark bellies below.
// They race by, up to two screens a second: all is drawn out by the wind, and nothing returns in short steps.
constexpr Ramp stormWall{0x241a44, 0x3c2c62, 0x5e4886, 0x8a70ac, 0xbca4d0, 0xe8d8ec, 0xffffff};

void paintWallRow(Canvas& canvas, int number) {
    constexpr int heads[] = {8, 7, 6, 5, 4};
    constexpr float valleys[] = {10, 8, 9, 8, 10}; // how deep it is cut between them: there the next row is seen
    // Every head stands between two lower ones, and so do the bellies. Counted in distances from head to head, but
    // `down` in valleys, and `high` in what these leave of the height.
    constexpr struct {
        float along, down, wide, high;
    } puffs[] = {{0, 0.1f, 0.34f, 0.49f}, {-0.3f, 0.6f, 0.23f, 0.36f}, {0.31f, 0.75f, 0.26f, 0.33f}};
    const float valley = valleys[number];
    const float width = static_cast<float>(canvas.width()), height = static_cast<float>(canvas.height());
    const float step = width / static_cast<float>(heads[number]), core = height / 2 - valley + 3;
    Heap heap{{}, canvas.width(), number * 10, 3 + static_cast<float>(number) * 0.6f};
    int draws = 0;
    const auto draw = [&](float from, float to) { return chance(++draws, 0, number + 10, from, to); };
    const auto about = [&](float size) { return size * draw(0.8f, 1.15f); };
    for (int i = 0; i < heads[number] * 2; ++i) {
        const bool below = i % 2 != 0;
        const float place = static_cast<float>(i) / 2 * step, middle = place + draw(-0.2f, 0.2f) * step;
        for (const auto& puff : puffs) {
            const float x = middle + about(puff.along) * step, wide = about(puff.wide) * step;
            const float high = about(puff.high) * (height - valley) * (below ? 0.8f : 1);
            const float y = 1 + about(puff.down) * valley + high;
            heap.puffs.push_back({{x, below ? height - y : y}, wide, high, draw(0, 0.15f) * height});
        }
        heap.puffs.push_back({{place, height / 2}, step * 0.6f, core, -height}); // no sky shines through the middle
    }
    const Ramp ramp = stormWall.tinted(0x9c6c9c, 0.4f - 0.1f * static_cast<float>(number)); // the far ones are hazy
    everyPixel(canvas, [&](int x, int y, float px, float py) {
        const Heap::Spot spot = heap.at(px, py);
        const float edge = std::min(py + 1, height - py);
        const float opacity = std::min(ramped(0.02f, 0.12f, spot.cover), ramped(0, 2, edge));
        if (opacity <= 0)
            return;
        const float belly = ramped(0.2f, 1, py / height) * 0.42f;
        const float streak = clouds(px / width * 8, py / 3.5f, 3, number + 30, 8) - 0.5f;
        const float light = 0.54f + (spot.light - 0.6f) * 1.35f - belly + streak * 0.16f;
        canvas.paint(x, y, ramp.pick(light, x, y, 0.25f), stepped(opacity, 4, x, y));
    });
}

// Rain and wind under the nearest row, seen through: slanting streaks that wrap at the sides.
void paintCurtain(Canvas& canvas) {
    const float height = static_cast<float>(canvas.height());
    everyPixel(canvas, [&](int x, int y, float px, float py) {
        const float along = px + py * 0.3f; // every 24 px the same, all the way down
        const float fine = noise(along, py / 26, 3, 24), broad = noise(along / 6, py / 40, 8, 4);
        const float streak = ramped(0.55f, 0.95f, fine) * 0.5f + broad * 0.3f;
        const float down = py / height, fade = std::pow(1 - down, 1.4f);
        const float opacity = (0.16f + streak * 0.7f) * fade * ramped(8, 20, py); // begins behind the row's heads
        canvas.paint(x, y, mix(Rgb(0xd8d0f0), Rgb(0xffffff), fine), stepped(clamp01(opacity), 12, x, y));
    });
}

// ----------------------------------------------------------------------------------------------------------- sky

// The Planet's own rings, seen from its clouds: they rise from the horizon and sweep out over the ship. The game
// stretches every pixel to 1.5 x 4 and later dims the whole for the storm: so all is large, soft and steep, and of
// strong colours. At the top there is nothing but the colour of the air above, with which it rises into view.
void paintSky(Canvas& canvas) {
    constexpr Vec2 stretch{1.5f, 4};
    constexpr Rgb wine = 0xf4447c, violet = 0xd890ff, rose = 0xffd8f4;
    // How bright the ringlets are from the inner edge to the outer one.
    constexpr float ringlets[] = {0,    0.2f, 0.1f, 0.4f,  0.3f, 0.34f, 0.12f, 0.5f,  0.7f,  0.56f,
                                  0.9f, 0.8f, 1,    0.76f, 0.9f, 1,     0.94f, 0.08f, 0.02f, 0.06f,
                                  0.7f, 0.9f, 0.6f, 0.8f,  0.1f, 0.5f,  0.44f, 0};
    everyPixel(canvas, [&](int x, int y, float px, float py) {
        const Vec2 at{(px + 0.5f) * stretch.x, (py + 0.5f) * stretch.y};
        const float down = py / 79, inside = ramped(0, 10, py);
        const float band = noise(py / 6, 2, 7) - 0.5f, veil = clouds(px / 80, py / 3.5f, 2, 12, 4) - 0.5f;
        const auto air = [&](float light) { return mix(highSky.blend(light), wine, 0.7f * ramped(0.2f, 0.9f, down)); };
        Rgb color = air(0.12f + down * 0.6f + (band * 0.08f + veil * 0.16f * (0.4f + down)) * inside);
        const float out = (length((at.x - 610) / 470, (at.y - 440) / 640) - 0.7f) / 0.3f;
        if (out > 0 && out < 1) {
            const float place = out * static_cast<float>(std::size(ringlets) - 1);
            const auto ring = static_cast<std::size_t>(place);
            const float bright = mix(ringlets[ring], ringlets[ring + 1], place - std::floor(place));
            const float haze = mix(1.0f, 0.12f, ramped(120, 290, at.y)); // the air is thick over the horizon
            color = mix(color, mix(violet, rose, out), bright * haze * ramped(2, 26, py) * 0.9f);
        }
        // Long thin clouds far away: dark above, lit from below by the horizon.
        const auto cloud = [&](int row) {
            return ramped(0.66f, 0.92f, noise(px / 56, static_cast<float>(row) * 3.7f, 7)) * ramped(20, 56, py);
        };
        color = mix(color, air(0.2f + down * 0.2f), cloud(y + 1) * 0.7f);
        color = mix(color, Rgb(0xff7cb0), cloud(y) * 0.8f);
        canvas.put(x, y, pixelOf(color));
    });
}

// ----------------------------------------------------------------------------------------------- the storm's sky

// Thunderheads on the horizon. High up the wind tears their tops to one side, lower down to the other.
// The first heap is their mass alone, the second one has the small heads too.
std::array<Heap, 2> thunderheads(int width, int height) {
    constexpr struct {
        float x, high, wide, anvil;
    } towers[] = {{112, 148, 27, -150}, {30, 52, 20, 0},  {186, 74, 22, 0}, {244, 40, 18, 0},
                  {352, 114, 25, 130},  {300, 58, 20, 0}, {424, 62, 22, 0}, {474, 36, 20, 0}};
    const float ground = static_cast<float>(height);
    Heap mass{{}, width, 60, 5}, whole = mass;
    int draws = 0;
    const auto draw = [&](float from, float to) { return chance(++draws, 0, 61, from, to); };
    for (const auto& tower : towers) {
        float size = tower.wide * 0.8f;
        for (float y = ground - tower.high + size; y < ground + size; y += size * 0.75f) {
            const Puff body{{tower.x + draw(-0.4f, 0.4f) * size, y}, size * 1.2f, size, (y - ground) * 0.2f};
            mass.puffs.push_back(body);
            for (int i = 0; i < 9; ++i) {
                const float turn = draw(-0.2f, 1.2f) * pi, out = draw(0.5f, 0.95f), small = size * draw(0.24f, 0.46f);
                whole.puffs.push_back({{body.at.x - std::cos(turn) * out * body.wide, y - std::sin(turn) * out * size},
                                       small * 1.25f,
                                       small,
                                       body.front + size * 0.7f});
            }
            size = std::min(size * 1.16f, tower.wide * 1.6f);
        }
        for (int i = 0; i < 46 && tower.anvil != 0; ++i) {
            const float along = draw(0, 1), high = mix(5.5f, 2.0f, along), thick = mix(30.0f, 2.0f, std::sqrt(along));
            mass.puffs.push_back({{tower.x + along * tower.anvil, ground - tower.high + 14 + draw(0, 1) * thick},
                                  high * draw(5, 8),
                                  high,
                                  -ground});
        }
    }
    for (float x = 0; x < static_cast<float>(width); x += 20) // and no sky at their feet
        mass.puffs.push_back({{x, ground}, 20, draw(14, 22), -1});
    whole.puffs.insert(whole.puffs.end(), mass.puffs.begin(), mass.puffs.end());
    return {mass, whole};
}

void paintFarStorm(Canvas& canvas, bool lit) {
    constexpr Ramp thunder{0x140c2c, 0x221542, 0x36225a, 0x543876, 0x7c5490, 0xac7ca4, 0xd8a8b8};
    constexpr Vec2 hearts[] = {{112, 70}, {188, 124}, {354, 92}, {428, 136}};
    const float width = static_cast<float>(canvas.width()), height = static_cast<float>(canvas.height());
    const std::array<Heap, 2> heaps = thunderheads(canvas.width(), canvas.height());
    const Heap &mass = heaps[0], &whole = heaps[1];
    forEachRow(canvas.height(), [&](int y) {
        const float py = static_cast<float>(y);
        for (int x = 0; x < canvas.width(); ++x) {
            const float px = static_cast<float>(x);
            const Heap::Spot spot = whole.at(px, py), body = mass.at(px, py);
            const float opacity = ramped(0.02f, 0.2f, spot.cover);
            if (opacity <= 0)
                continue;
            const float light = body.cover > 0 ? mix(spot.light, body.light, 0.5f) : spot.light;
            if (!lit) {
                const float down = py / height;
                const Rgb color = thunder.pick((light - 0.6f) * 1.7f + 0.5f - down * 0.2f, x, y, 0.4f);
                canvas.paint(x, y, mix(color, Rgb(0x501e38), 0.7f * ramped(0.5f, 1, down)), stepped(opacity, 4, x, y));
                continue;
            }
            float glow = 0;
            for (const Vec2& heart : hearts) {
                float dx = px - heart.x;
                dx -= std::round(dx / width) * width;
                glow = std::max(glow, 1 - length(dx / 62, (py - heart.y) / 58));
            }
            canvas.paint(x, y, litCloud.pick(glow * 0.9f + (light - 0.6f) * 1.1f, x, y, 0.4f),
                         stepped(opacity * ramped(0, 0.5f, glow), 6, x, y));
        }
    });
}

// Torn cloud that the wind drives along, to the left: round heads in front, long tails behind. The far ones are faint.
void paintShreds(Canvas& canvas, int which) {
    const int width = canvas.width();
    const float height = static_cast<float>(canvas.height());
    constexpr Ramp shred{0x2e1c48, 0x4a3066, 0x705088, 0xa07ca8, 0xd0acc8};
    constexpr int counts[] = {9, 7, 4};
    constexpr float strength[] = {0.5f, 0.68f, 0.82f};
    everyPixel(canvas, [&](int x, int y, float px, float py) {
        float cover = 0, light = 0;
        for (int i = 0; i < counts[which]; ++i) {
            const auto draw = [&](int number, float from, float to) { return chance(i, number, which + 70, from, to); };
            const float step = static_cast<float>(width) / static_cast<float>(counts[which]);
            const float length = draw(1, 0.9f, 1.9f) * step, thick = draw(2, 0.12f, 0.26f) * height;
            float along = px - (static_cast<float>(i) + draw(3, 0, 0.6f)) * step;
            along -= std::floor(along / static_cast<float>(width)) * static_cast<float>(width);
            along /= length;
            if (along > 1)
                continue;
            const float wave = clouds(px / 16, py / 7, 3, which * 9 + i, width / 16) - 0.5f;
            const float middle = draw(4, 0.3f, 0.7f) * height + wave * thick * 2.4f;
            const float shape = std::min(1.0f, std::sqrt(along * 12)) * std::pow(1 - along, 0.8f);
            const float off = (py - middle) / (thick * shape + 0.01f);
            const float streak = clouds(px / 32, py / 1.6f, 2, which * 9 + i + 40, width / 32);
            const float here = (1 - off * off) * (0.55f + streak * 0.9f) * (1 - along * 0.7f);
            if (here > cover) {
                cover = here;
                light = 0.6f - off * 0.34f + (streak - 0.5f) * 0.7f;
            }
        }
        const float edge = std::min(py, height - 1 - py);
        canvas.paint(x, y, shred.pick(light, x, y, 0.4f),
                     stepped(ramped(0.05f, 0.7f, cover) * ramped(0, 3, edge) * strength[which], 5, x, y));
    });
}

void paintMoon(Canvas& canvas, int which) {
    constexpr Ramp rose{0x6c4c6c, 0x94708c, 0xb894a4, 0xd8bcc0, 0xf4e0dc}, blue{0x4c64a0, 0x7498c8, 0xa4c8e8, 0xdcf4ff},
        ochre{0x7c4c4c, 0xac7458, 0xd4a074, 0xf0cc9c, 0xfff0d0}, violet{0x3c2868, 0x5c4490, 0x8468b4, 0xb49cd8},
        green{0x4c8478, 0x78b498, 0xa8dcb4, 0xe0ffdc};
    constexpr Rgb air[] = {0xffe8e4, 0xd8f4ff, 0xfff0c8, 0xc8b0f0, 0xf0ffe8};
    const auto craters = [](Vec3 p, float size, int seed) { // rims catch light on one side, floors are dark
        float light = 0;
        for (int i = 0; i < 26; ++i) {
            const float z = chance(i, 1, seed, -1, 1), turn = chance(i, 2, seed) * 2 * pi, flat = std::sqrt(1 - z * z);
            const Vec3 middle{flat * std::cos(turn), flat * std::sin(turn), z};
            const float radius = size * chance(i, 3, seed, 0.3f, 1), away = length(p - middle) / radius;
            if (away < 1.25f)
                light += away < 0.8f ? -0.16f - (middle.y - p.y) / radius * 0.18f : 0.14f * (1.25f - away) / 0.45f;
        }
        return light;
    };
    globe(canvas, {.at = canvas.middle(), .radius = canvas.middle().x, .air = air[which]}, [&](Vec3 p) -> Land {
        const float grain = clouds3(p * 5, 4, which) - 0.5f;
        switch (which) {
        case 0:
            return {&rose, 0.62f + grain * 0.5f + craters(p, 0.34f, 3)};
        case 1: {
            const float band = std::fabs(p.y * 0.9f + p.x * 0.3f + 0.12f + grain * 0.1f);
            return {&blue, 0.75f + grain * 0.18f - 0.45f * ramped(0.17f, 0.1f, band)};
        }
        case 2: {
            const float swirl = clouds3(p * 3, 3, 8) * 1.4f, tall = p.y * 7 + swirl * 2.4f;
            return {&ochre, 0.58f + 0.24f * std::sin(tall) + grain * 0.3f};
        }
        case 3:
            return {&violet, 0.5f + grain * 0.9f + craters(p, 0.5f, 9)};
        default:
            return {&green, 0.66f + grain * 0.8f};
        }
    });
}

}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    int kind = 0;
    for (std::span<const Rect> frames : {std::span(bigCloud1), std::span(bigCloud2), std::span(bigCloud3)}) {
        sheet.paintEach(frames, [&](Canvas& canvas, int frame) { paintBigCloud(canvas, kind, frame == 1); });
        ++kind;
    }
    sheet.paintEach(floorPuff, paintFloorPuff);
    sheet.paintEach(cloudWallRow, paintWallRow);
    sheet.paint(windCurtain, paintCurtain);
    sheet.paintEach(moon, paintMoon);
    sheet.paint(planetSky, paintSky);
    sheet.paintEach(skyLightning, [](Canvas& canvas, int frame) {
        constexpr Vec2 ends[][2] = {{{70, -3}, {104, 282}}, {{112, -3}, {80, 282}}, {{90, -3}, {94, 282}}};
        lightning(canvas, {ends[frame][0], ends[frame][1], 1.5f, 22, 4, frame + 3, &storm});
    });
    sheet.paintEach(farStorm, [](Canvas& canvas, int frame) { paintFarStorm(canvas, frame == 1); });
    sheet.paintEach(windShreds, paintShreds);
    sheet.save(folder, "planet_ab.png");
}
