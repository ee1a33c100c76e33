// More enemies of the Planet.

#include "Painter.h"
#include "sheet_planetenemies2.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::planetenemies2::all);
    sheet.save(folder, "planetenemies2.png");
}
