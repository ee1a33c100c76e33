// The fire caves: the rock is painted from the same outline that stops the ship, then cut into maps. Their tile set
// also holds the lava that rushes by behind the openings.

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

// The lava that rushes by behind the tunnel is dark, so that a glowing ship stands out: places on the river's ramp.
constexpr float lavaTop = 0.2f, lavaBottom = 0.3f, lavaContrast = 0.42f;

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

// Everything behind the cave rushes by: long streaks that tile. The first and the last row are of one even colour, so
// that stripes of different speed meet unseen.
struct Streaks {
    const Ramp* ramp;
    float top, bottom; // places on the ramp
    float contrast = 0.2f;
    float height = 3; // of a streak
    int seed = 0;
};
void paintStreaks(Canvas& canvas, const Streaks& look) {
    float width = static_cast<float>(canvas.width()), height = static_cast<float>(canvas.height());
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x) / width, py = static_cast<float>(y);
            float edge = std::min(py, height - 1 - py), free = ramped(0, std::min(height * 0.3f, 5.0f), edge);
            float streak = noise(px * 3, py / look.height + 7, look.seed, 3) * 0.55f
                           + noise(px * 6, py / look.height * 2 + 3, look.seed + 1, 6) * 0.45f - 0.5f;
            float light = mix(look.top, look.bottom, py / (height - 1)) + streak * look.contrast * free;
            canvas.put(x, y, pixelOf(free > 0 ? look.ramp->pick(light, x, y, 0.7f) : look.ramp->blend(light)));
        }
}

void paintBackdrops(TileSet& tiles) {
    using namespace sheets::firecave_tiles;
    auto place = [&](Rect piece, const Streaks& look) {
        Canvas canvas(static_cast<int>(piece.width), static_cast<int>(piece.height));
        paintStreaks(canvas, look);
        tiles.reserve(canvas, static_cast<int>(piece.x), static_cast<int>(piece.y));
    };
    auto level = [](int row) { return 0.2f + 0.055f * static_cast<float>(row); };
    place(caveBackTop, {&river(), 0.04f, level(0), 0.3f, 6, 5});
    for (int row = 0; row < 9; ++row)
        place(caveBackRow[row],
              {&river(), level(row), level(row + 1), 0.3f + 0.04f * static_cast<float>(row), 2.6f, 20 + row});
    place(caveBackLava, {&river(), lavaTop, lavaBottom, lavaContrast, 5, 40});
}
}

void paintInto(const std::string& folder) {
    TileSet tiles("firecave_tiles.png", tile, 2048);
    paintBackdrops(tiles);
    paintCave(tiles);
    paintBeginnerCave(tiles);
    tiles.save(folder);
}
