// The storm at sea and the pyramids.

#include "Painter.h"
#include "sheet_wasteland_bc1.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::wasteland_bc1::all);
    sheet.save(folder, "wasteland_bc1.png");
}
