// The hills of the Ice world: sky, moons, frozen ranges, and what lies below them.

#include "Painter.h"
#include "sheet_ice_a.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::ice_a::all);
    sheet.save(folder, "ice_a.png");
}
