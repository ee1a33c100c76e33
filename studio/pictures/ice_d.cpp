// The frozen lake and its aurora.

#include "Painter.h"
#include "sheet_ice_d.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::ice_d::all);
    sheet.save(folder, "ice_d.png");
}
