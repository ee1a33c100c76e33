// The battleship and the sea that it comes from.

#include "water_a/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::water_a::all);
    paintSea(sheet);
    paintHull(sheet);
    paintEngines(sheet);
    paintGuns(sheet);
    paintBomber(sheet);
    sheet.save(folder, "water_a.png");
}
