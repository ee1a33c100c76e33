// The cave that winds through the Planet's sea of metal, cut into fifteen maps.

#include "Painter.h"
#include "outline_planetcave.h"

void paintInto(const std::string& folder) {
    using namespace outlines::planetcave;
    constexpr int tile = 32;
    TileSet tiles("planetcave_tiles.png", tile, 2048);
    const auto inside =
        insideOf({rockOutline(drawnCeiling, {{222, -8}, {1, -8}}), rockOutline(drawnFloor, {{222, 150}, {0, 150}})});
    for (const outlines::Map& map : maps) {
        Canvas picture(map.columns * tile, map.rows * tile);
        rock(picture, {.ramp = &ramps::bloodRock, .offsetX = map.column * tile, .offsetY = map.row * tile}, inside);
        tiles.addMap(map.file, map.columns, map.rows).addLayer("rock", picture);
    }
    tiles.save(folder);
}
