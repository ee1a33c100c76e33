// The cave that winds through the Planet's sea of metal, cut into fifteen maps.

#include "Painter.h"
#include "Planet.h"
#include "outline_planetcave.h"

using planet::frozenRock, planet::quicksilver;

namespace {
using Depth = std::function<float(float x, float y)>;

// Where the rock is level the ship slides along: there it has a skin of smooth, bright metal, thin at its ends, that
// has run down into the rock. Everywhere else it kills, and its edge is as red as hot iron.
void paintSkin(Canvas& canvas, int left, int top, const Depth& inside) {
    constexpr float skin = 15, edge = 7;
    const auto isLevel = [&](float x, float y) { return std::fabs(inside(x, y + 1) - inside(x, y - 1)) > 1.99f; };
    forEachRow(canvas.height(), [&](int row) {
        for (int column = 0; column < canvas.width(); ++column) {
            if (!canvas.solid(column, row))
                continue;
            const float x = static_cast<float>(column + left) + 0.5f, y = static_cast<float>(row + top) + 0.5f;
            const float deep = inside(x, y);
            if (deep > skin)
                continue;
            const float grain = noise(x / 8, 4, 5, 32) - 0.5f;
            float level = isLevel(x, y) ? 0.25f : 0; // how far it is to the end of the level stretch
            for (float way = 5; level > 0 && way <= 15; way += 5)
                if (isLevel(x - way, y) && isLevel(x + way, y))
                    level += 0.25f;
            const float thick = level * (9 + grain * 12);
            if (level > 0 && deep < thick) {
                const float shine = deep < 1 ? 0.62f : deep < 3 ? 0.9f : 0.7f - (deep - 3) / 12 * 0.6f;
                canvas.put(column, row, pixelOf(planet::silver.pick(shine + grain * 0.2f, column, row, 0.4f)));
            } else if (deep < thick + 1.5f && level > 0) {
                canvas.paint(column, row, frozenRock.step(0), 0.7f);
            } else if (deep < edge && level == 0) {
                const float heat = ramped(edge, 0, deep);
                canvas.paint(column, row, planet::enamel.pick(0.26f + heat * 0.34f + grain * 0.2f, column, row, 0.4f),
                             stepped(heat, 4, column, row));
            }
        }
    });
}
}

void paintInto(const std::string& folder) {
    using namespace outlines::planetcave;
    constexpr int tile = 32;
    TileSet tiles("planetcave_tiles.png", tile, 2048);
    // Behind the way out both have broken off.
    const Depth inside = insideOf(
        {rockOutline(drawnCeiling, {{221.6f, 133.2f},
                                    {221.9f, 132.4f},
                                    {221.2f, 131.3f},
                                    {221.5f, 130.2f},
                                    {220.7f, 129.4f},
                                    {221.3f, 128},
                                    {220.8f, 126.6f},
                                    {221.4f, 125},
                                    {222, -8},
                                    {1, -8}}),
         rockOutline(drawnFloor,
                     {{221.5f, 138.8f}, {221.8f, 139.6f}, {221, 140.7f}, {221.4f, 142}, {222, 150}, {0, 150}})});
    for (const outlines::Map& map : maps) {
        Canvas picture(map.columns * tile, map.rows * tile);
        const int left = map.column * tile, top = map.row * tile;
        rock(picture,
             {.ramp = &frozenRock, .lump = 32, .ragged = 2, .veins = &quicksilver, .offsetX = left, .offsetY = top},
             inside);
        paintSkin(picture, left, top, inside);
        tiles.addMap(map.file, map.columns, map.rows).addLayer("rock", picture);
    }
    tiles.save(folder);
}
