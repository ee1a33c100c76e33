// The dunes.

#include "Painter.h"
#include "sheet_wasteland_d.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::wasteland_d::all);
    sheet.save(folder, "wasteland_d.png");
}
