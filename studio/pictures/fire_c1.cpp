// The lava ocean, and the glass dome at its end.

#include "fire_c1/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::fire_c1::all);
    paintOcean(sheet);
    paintLavaBombs(sheet);
    paintDome(sheet);
    sheet.save(folder, "fire_c1.png");
}
