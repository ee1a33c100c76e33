// The fire caves: the rock is painted from the same outline that stops the ship, then cut into maps. Their tile set
// also holds what one sees behind it: the halls of the volcano and the lake of lava in which they stand.

#include "Painter.h"
#include "outline_firecave.h"
#include "sheet_firecave_tiles.h"

namespace {
constexpr int tile = 32;
using Inside = std::function<float(float x, float y)>;
using Outline = std::vector<Vec2>;

const Ramp& lava() {
    static const Ramp ramp{0x5c1420, 0xa02c1c, 0xdc5418, 0xff8c28, 0xffc458};
    return ramp;
}
const Ramp& river() {
    static const Ramp ramp{0x1c0a26, 0x2e102e, 0x481832, 0x6a2232, 0x90302e, 0xb84426, 0xdc6420, 0xf88c2c, 0xffb850};
    return ramp;
}
const Ramp& rockFace() {
    static const Ramp ramp{0x0c0614, 0x1a0c20, 0x2e152c, 0x482236, 0x683642, 0x905048, 0xc0785a};
    return ramp;
}

// The rock stands out a little from its outline: whoever seems to touch it has already done so.
constexpr float overhang = 1;

void paintRock(Canvas& canvas, const Inside& inside, int x, int y, float ragged = 7, float rim = 9) {
    rock(canvas,
         {.ramp = &rockFace(),
          .period = 512,
          .lump = 32,
          .rim = rim,
          .depthShade = 0.2f,
          .ragged = ragged,
          .seed = 3,
          .veins = &lava(),
          .fireBelow = &lava(),
          .offsetX = x,
          .offsetY = y},
         [&](float px, float py) { return inside(px, py) + overhang; });
}

// Where the rushing lava must not be seen, dark rock closes the cave behind the ship: from column to column. Its ends
// stand out like curtains of stone, lit by the lava beyond.
struct BackWall {
    float from, to;
};

float curtain(float y, int seed) { // always outwards
    return 52 * noise(y / 37, 2, seed) + 24 * noise(y / 13, 5, seed) + 8 * noise(y / 4, 9, seed);
}

void paintBackWalls(Canvas& canvas, std::span<const BackWall> walls, int left, int top) {
    static const Ramp shadow{0x0a0512, 0x12081a, 0x1c0c22, 0x28122a, 0x361a32, 0x4a263a};
    for (const BackWall& wall : walls) {
        if ((wall.to + 4) * tile < static_cast<float>(left)
            || (wall.from - 4) * tile > static_cast<float>(left + canvas.width()))
            continue;
        int seed = static_cast<int>(wall.from);
        Canvas stone(canvas.width(), canvas.height());
        rock(stone,
             {.ramp = &shadow,
              .lump = 32,
              .rim = 1,
              .depthShade = 0,
              .ragged = 0,
              .seed = 8,
              .offsetX = left,
              .offsetY = top},
             [](float, float) { return 60.0f; });
        for (int y = 0; y < canvas.height(); ++y)
            for (int x = 0; x < canvas.width(); ++x) {
                float px = static_cast<float>(x + left) + 0.5f, py = static_cast<float>(y + top) + 0.5f;
                float before = px - wall.from * tile + curtain(py, seed),
                      behind = wall.to * tile - px + curtain(py, seed + 1);
                float deep = std::min(before, behind);
                if (deep < 0)
                    continue;
                Rgb color = colorOf(stone.at(x, y));
                if (float lit = stepped(1 - deep / 13, 4, x, y); lit > 0)
                    color = mix(color, lava().blend(0.1f + lit * 0.45f), lit * 0.6f);
                canvas.put(x, y, pixelOf(color));
            }
    }
}

void paintCave(TileSet& tiles) {
    using namespace outlines::firecave;
    constexpr BackWall walls[] = {{3.8f, 20.1f}, {155, 175.1f}, {428.8f, 446.1f}, {477, 497.1f}};
    Outline shaft = rockOutline(shaftUpperWall, {{500, -8}, {426, -8}});
    for (Vec2& corner : shaft)
        corner.x = std::max(corner.x, 426.4f * tile); // its outer face, with room for the edge of the rock
    Inside caves = insideOf({rockOutline(mainCeiling, {{182, -8}, {0, -8}}),
                             rockOutline(mainFloor, {{186, 48}, {186, 56}, {0, 56}}), rockOutline(island),
                             std::move(shaft), rockOutline(shaftLowerWall, {{500, 56}, {422, 56}, {422, 45.2f}})});
    // The tunnel is a slab above, on which drilling machines walk, and a floor below. The ship slides along them with
    // its middle 10 px inside their lines and must be seen there. Both ends slope into the rock of the caves that they
    // lie over.
    constexpr float begin = 183.5f * tile, end = 424.5f * tile, slabTop = 40 * tile - 1;
    auto surface = [&](std::span<const outlines::Corner> chain, float rock) {
        Outline line{{182 * tile, rock}};
        for (const outlines::Corner& corner : chain)
            line.push_back({std::clamp(corner.column * tile, begin, end), corner.row * tile});
        line.push_back({427 * tile, rock});
        return line;
    };
    Outline ceiling = surface(tunnelCeiling, 39.8f * tile), floor = surface(tunnelFloor, 45.2f * tile);
    for (Vec2 corner : {Vec2{427 * tile, 39.3f * tile}, {end, slabTop}, {begin, slabTop}, {182 * tile, 39.3f * tile}})
        ceiling.push_back(corner);
    for (Vec2 corner : {Vec2{433, 45.2f}, {433, 56}, {178, 56}, {178, 45.2f}})
        floor.push_back(corner * tile);
    Inside tunnel = insideOf({ceiling, floor});
    for (const outlines::Map& map : maps) {
        Canvas picture(map.columns * tile, map.rows * tile);
        if (!map.inFront)
            paintBackWalls(picture, walls, map.column * tile, map.row * tile);
        if (map.inFront) // what stands on the tunnel's floor must be seen
            paintRock(picture, tunnel, map.column * tile, map.row * tile, 3, 5);
        else
            paintRock(picture, caves, map.column * tile, map.row * tile);
        tiles.addMap(map.file, map.columns, map.rows).addLayer("Layer", picture);
    }
    // Rock alone, to lie in front of the lava that fills the tunnel up to here.
    Canvas picture(floodShore.columns * tile, floodShore.rows * tile);
    paintRock(picture, caves, floodShore.column * tile, floodShore.row * tile);
    tiles.addMap(floodShore.file, floodShore.columns, floodShore.rows).addLayer("Layer", picture);
}

void paintBeginnerCave(TileSet& tiles) {
    namespace cave = outlines::firecave_beginner;
    constexpr int columns = 100, rows = 9;
    constexpr BackWall walls[] = {{4.8f, 20.3f}, {78, 94.1f}};
    Inside inside =
        insideOf({rockOutline(cave::ceiling, {{100, -8}, {0, -8}}), rockOutline(cave::floor, {{100, 16}, {0, 16}})});
    Canvas picture(columns * tile, rows * tile);
    paintBackWalls(picture, walls, 0, 0);
    paintRock(picture, inside, 0, 0);
    tiles.addMap("firecave_beginner.tmx", columns, rows).addLayer("Layer", picture);
}

// Hot air and lava rush by in the depth: long streaks that tile. The first and the last row are of one even colour, so
// that stripes of different speed meet unseen.
struct Streaks {
    float top, bottom; // places on the river's ramp
    float contrast;
    float height; // of a streak
    int seed;
};
Canvas streaks(int width, int height, const Streaks& look) {
    Canvas canvas(width, height);
    float last = static_cast<float>(height - 1);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            float px = static_cast<float>(x) / static_cast<float>(width), py = static_cast<float>(y);
            float free = ramped(0, std::min(last * 0.3f, 5.0f), std::min(py, last - py));
            float streak = noise(px * 3, py / look.height + 7, look.seed, 3) * 0.55f
                           + noise(px * 6, py / look.height * 2 + 3, look.seed + 1, 6) * 0.45f - 0.5f;
            float light = mix(look.top, look.bottom, py / last) + streak * look.contrast * free;
            canvas.put(x, y, pixelOf(free > 0 ? river().pick(light, x, y, 0.7f) : river().blend(light)));
        }
    return canvas;
}

// The halls lie before that and tile in x: vaults on pillars, made of the cave's own rock, but without its glowing
// cracks, and deep in the red air, so that nobody takes them for something to run into. The farther one comes first.
struct Hall {
    int pillars;
    float thin, thick;  // half their waists
    float vault, shore; // rows where it begins and where the pillars stand
    float boulder;      // the size of one
    float air;          // how much of it lies before the rock
    int seed;
};
constexpr Hall halls[] = {{24, 4, 16, 40, 200, 8, 0.66f, 5}, {11, 9, 32, 22, 214, 16, 0.5f, 12}};
constexpr Ramp farRock{0x16091e, 0x240d28, 0x36142e, 0x4a1c34, 0x622838, 0x7e383a};
constexpr Ramp farLava{0x4a1426, 0x7a2226, 0xa83a22, 0xd05c22, 0xe88438};
constexpr Rgb smoke = 0x2a0e2c, redAir = 0x642330; // under the vault, and over the lake

float asideOf(float x, float middle, const Canvas& canvas) { // the shorter way round
    float around = static_cast<float>(canvas.width());
    return x - middle - std::round((x - middle) / around) * around;
}

// Most pillars reach from the vault down to the lake. The others have an end: they hang or stand.
struct Pillar {
    enum Kind { whole, hanging, standing } kind;
    float middle, waist, end;
    int seed;

    float bend(float y) const { return (noise(y / 60, 3, seed) - 0.5f) * waist * 1.4f; }

    float inside(float aside, float y, const Hall& hall) const {
        float up = ramped(120, -10, y), down = ramped(hall.shore - 60, hall.shore, y);
        float lumps = noise(y / 24, aside < 0 ? 9 : 41, seed + 5);
        float half = waist * (0.75f + 2.4f * up * up * up + 0.7f * down * down + 0.5f * lumps);
        float left = kind == whole ? 1 : kind == hanging ? ramped(end, end - 110, y) : ramped(end, end + 90, y);
        half = half * std::pow(left, 0.65f) - 12 * ramped(0.15f, 0, left) - 7 * ramped(-8, 4, y - hall.shore);
        return half - std::fabs(aside);
    }

    // Lava winds down some of the thick ones, as it does on the mountains outside: how hot it is here. What falls
    // straight down kills.
    float lava(float aside, float y) const {
        float down = y - chance(seed, 6, 0, 20, 60);
        if (kind != whole || waist < 12 || chance(seed, 7) > 0.6f || down < 0)
            return 0;
        float run = (noise(y / 45, 3, seed + 7) - 0.5f) * waist * 1.2f + 5 * noise(y / 9, 5, seed + 8);
        float wide = 0.6f + 2.6f * clouds(y / 12, 9, 2, seed + 9) * ramped(-20, 120, down);
        return ramped(wide + 0.5f, wide - 1.5f, std::fabs(aside - run)) * ramped(0, 12, down);
    }
};

void paintHall(Canvas& canvas, const Hall& hall) {
    std::vector<Pillar> pillars;
    for (int i = 0; i < hall.pillars; ++i) {
        auto any = [&](int what, float from, float to) { return chance(i, what, hall.seed, from, to); };
        auto kind = any(2, 0, 1) < 0.62f ? Pillar::whole : any(3, 0, 1) < 0.6f ? Pillar::hanging : Pillar::standing;
        float place = (static_cast<float>(i) + any(1, 0.1f, 0.9f)) / static_cast<float>(hall.pillars);
        pillars.push_back({kind, place * static_cast<float>(canvas.width()),
                           mix(hall.thin, hall.thick, std::pow(any(5, 0, 1), 1.5f)), any(4, 70, 150),
                           hall.seed + i * 31});
    }
    auto inside = [&](float x, float y) {
        auto wave = [&](int size) { return noise(x / static_cast<float>(size), 5, hall.seed, canvas.width() / size); };
        float deep = hall.vault + 10 * wave(32) + 6 * wave(8) - 8 - y;
        for (const Pillar& pillar : pillars) { // they grow out of the vault and into each other
            constexpr float soft = 16;
            float next = pillar.inside(asideOf(x, pillar.middle, canvas) + pillar.bend(y), y, hall);
            float near = std::max(1 - std::fabs(deep - next) / soft, 0.0f);
            deep = std::max(deep, next) + near * near * soft / 4;
        }
        return std::min(deep, hall.shore + 6 * wave(16) - y);
    };
    rock(canvas,
         {.ramp = &farRock,
          .period = 512,
          .lump = hall.boulder,
          .rim = 5,
          .depthShade = 0.12f,
          .ragged = hall.boulder / 5,
          .seed = hall.seed,
          .fireBelow = &farLava},
         inside);
    canvas.recolor([&](Rgb color, int x, int y) {
        float px = static_cast<float>(x) + 0.5f, py = static_cast<float>(y);
        for (const Pillar& pillar : pillars)
            if (float hot = pillar.lava(asideOf(px, pillar.middle, canvas) + pillar.bend(py), py); hot > 0)
                color = mix(color, farLava.pick(0.25f + 0.6f * hot, x, y), 0.85f);
        return mix(color, mix(smoke, redAir, stepped(ramped(20, hall.shore, py), 10, x, y)),
                   mix(hall.air, 1.0f, 0.75f * ramped(hall.shore - 60, hall.shore, py)));
    });
}

void paintBackdrops(TileSet& tiles) {
    using namespace sheets::firecave_tiles;
    auto place = [&](Rect piece, const Canvas& picture, int down = 0) {
        tiles.reserve(picture, static_cast<int>(piece.x), static_cast<int>(piece.y) + down);
    };
    // The lake glows at the horizon and close by. Behind the tunnel it is the same in one piece.
    constexpr int width = 253, horizon = 5;
    constexpr float lake[] = {0.62f, 0.5f, 0.48f, 0.52f, 0.6f};
    auto air = [](int row) { return 0.22f + 0.05f * static_cast<float>(row); };
    place(caveBackTop, streaks(width, 50, {0.04f, air(0), 0.16f, 6, 5}));
    for (int row = 0; row < horizon; ++row)
        place(caveBackRow[row], streaks(width, 10, {air(row), air(row + 1), 0.14f, 2.6f, 20 + row}));
    for (int row = horizon; row < 9; ++row) {
        const float* light = lake + row - horizon;
        place(caveBackRow[row], streaks(width, 10, {light[0], light[1], 0.6f, 2.6f, 20 + row}));
    }
    place(caveBackLava, streaks(width, 100, {0.08f, 0.42f, 0.16f, 5, 40}));
    place(caveBackLava, streaks(width, 40, {lake[0], lake[4], 0.6f, 5, 41}), 100);

    constexpr int count = static_cast<int>(std::size(halls));
    for (int i = 0; i < count; ++i) {
        Canvas canvas(static_cast<int>(caveHall[i].width), static_cast<int>(caveHall[i].height));
        paintHall(canvas, halls[i]);
        place(caveHall[i], canvas);
    }
}
}

void paintInto(const std::string& folder) {
    TileSet tiles("firecave_tiles.png", tile, 2048);
    paintBackdrops(tiles);
    paintCave(tiles);
    paintBeginnerCave(tiles);
    tiles.save(folder);
}
