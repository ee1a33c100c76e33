// The rain of meteors, and the tsunami.

#include "Painter.h"
#include "sheet_water_b1b2.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::water_b1b2::all);
    sheet.save(folder, "water_b1b2.png");
}
