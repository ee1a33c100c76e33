// The lake.

#include "Painter.h"
#include "sheet_water_d.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::water_d::all);
    sheet.save(folder, "water_d.png");
}
