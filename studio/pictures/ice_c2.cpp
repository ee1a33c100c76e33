// The base under the ice, and its caves.

#include "Painter.h"
#include "sheet_ice_c2.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::ice_c2::all);
    sheet.save(folder, "ice_c2.png");
}
