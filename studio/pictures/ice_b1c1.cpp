// The volcanoes of the Ice world, outside and inside.

#include "Painter.h"
#include "sheet_ice_b1c1.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::ice_b1c1::all);
    sheet.save(folder, "ice_b1c1.png");
}
