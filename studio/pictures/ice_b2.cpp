// The water under the ice.

#include "Painter.h"
#include "sheet_ice_b2.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::ice_b2::all);
    sheet.save(folder, "ice_b2.png");
}
