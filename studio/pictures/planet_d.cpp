// The sea of metal.

#include "Painter.h"
#include "sheet_planet_d.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::planet_d::all);
    sheet.save(folder, "planet_d.png");
}
