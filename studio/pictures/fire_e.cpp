// Through the ring around the planet, to the master of the Fire world. Most of it turns on the screen and is lit from
// the front.

#include "fire_e/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::fire_e::all);
    paintRing(sheet);
    paintGuards(sheet);
    paintBoss(sheet);
    sheet.save(folder, "fire_e.png");
}
