// Enemies of the Planet.

#include "Painter.h"
#include "sheet_planetenemies.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::planetenemies::all);
    sheet.save(folder, "planetenemies.png");
}
