// Inside the hollow mountain.

#include "Painter.h"
#include "sheet_wasteland_c2.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::wasteland_c2::all);
    sheet.save(folder, "wasteland_c2.png");
}
