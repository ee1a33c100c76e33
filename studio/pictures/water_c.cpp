// The jungle, its river and the cave on the way there.

#include "water_c/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::water_c::all);
    paintJungle(sheet);
    paintCave(sheet);
    paintWater(sheet);
    paintLife(sheet);
    sheet.save(folder, "water_c.png");
}
