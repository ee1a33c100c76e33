// The storm at sea and the pyramids.

#include "wasteland_bc1/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::wasteland_bc1::all);
    paintStorm(sheet);
    paintRuins(sheet);
    paintDesert(sheet);
    paintPyramids(sheet);
    sheet.save(folder, "wasteland_bc1.png");
}
