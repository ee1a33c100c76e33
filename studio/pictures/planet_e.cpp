// The electric galleries.

#include "Painter.h"
#include "sheet_planet_e.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::planet_e::all);
    sheet.save(folder, "planet_e.png");
}
