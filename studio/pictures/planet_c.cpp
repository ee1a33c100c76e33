// The red spot and its sea.

#include "Painter.h"
#include "sheet_planet_c.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::planet_c::all);
    sheet.save(folder, "planet_c.png");
}
