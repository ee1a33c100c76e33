// Inside the hollow mountain.

#include "wasteland_c2/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::wasteland_c2::all);
    paintWalls(sheet);
    paintIron(sheet);
    sheet.save(folder, "wasteland_c2.png");
}
