// The jungle.

#include "Painter.h"
#include "sheet_water_c.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::water_c::all);
    sheet.save(folder, "water_c.png");
}
