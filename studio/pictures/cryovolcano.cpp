// The giant volcano of the Ice world, outside and inside: its rock is painted from the same outline that stops the
// ship.

#include "Painter.h"
#include "outline_cryovolcano.h"

namespace {

constexpr int tile = 32;

void paintMap(TileMap& map, int columns, int rows, int tunnelColumn, int tunnelColumns,
              const std::function<float(float x, float y)>& inside) {
    Canvas picture(columns * tile, rows * tile);
    // What is seen behind the tunnel that leads from one map into the other.
    picture.rectangle(tunnelColumn * tile, 12 * tile, tunnelColumns * tile, 4 * tile, ramps::iceRock.step(0));
    rock(picture, {.ramp = &ramps::iceRock}, inside);
    map.addLayer("Rock", picture);
}

}

void paintInto(const std::string& folder) {
    using namespace outlines::cryovolcano;
    TileSet tiles("cryovolcano_tiles.png", tile, 2048);
    paintMap(tiles.addMap("cryo_ext.tmx", 71, 100), 71, 100, 41, 30,
             insideOf({rockOutline(flank, {{80, 15.35f}, {80, 108}, {2.4f, 108}}),
                       rockOutline(rockAboveTunnel, {{80, 12.15f}, {80, -8}, {43.4f, -8}})}));
    paintMap(tiles.addMap("cryo_int.tmx", 170, 100), 170, 100, 0, 17,
             insideOf({rockOutline(insideCeiling, {{170, -8}, {-8, -8}, {-8, 12.15f}}),
                       rockOutline(insideFloor, {{147.9f, 108}, {-8, 108}, {-8, 15.35f}})}));
    tiles.save(folder);
}
