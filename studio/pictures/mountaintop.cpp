// The mountain top in the storm of the Wasteland world. Its second layer holds four blocks of ground, each more rusty,
// which the game puts in place of what is seen.

#include "Painter.h"
#include "outline_mountaintop.h"

namespace {

constexpr int tile = 32, columns = 150, rows = 10, block = 4; // blocks are 4 x 4 tiles

void paintGround(Canvas& canvas, int column, int rusty) {
    const Ramp metal = ramps::iron.tinted(0xa05028, 0.25f * static_cast<float>(rusty));
    const auto inside = insideOf({rockOutline(outlines::mountaintop::ground, {{160, 2.2f}, {160, 16}, {4, 16}})});
    rock(canvas, {.ramp = &metal, .period = 2 * tile, .lump = 16, .ragged = 0, .offsetX = column * tile}, inside);
}

}

void paintInto(const std::string& folder) {
    TileSet tiles("mountaintop_tiles.png", tile);
    TileMap& map = tiles.addMap("mountaintop2.tmx", columns, rows);
    Canvas mountain(columns * tile, rows * tile), rust(columns * tile, rows * tile);
    paintGround(mountain, 0, 0);
    for (int step = 0; step < 4; ++step) {
        Canvas ground(block * tile, block * tile);
        paintGround(ground, 100, step);
        rust.copy(ground, step % 2 * block * tile, step / 2 * block * tile);
    }
    map.addLayer("Layer", mountain);
    map.addLayer("Rust", rust);
    tiles.save(folder);
}
