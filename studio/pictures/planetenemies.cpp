// Enemies of the Planet.

#include "planetenemies/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::planetenemies::all);
    paintFormations(sheet);
    paintEmitter(sheet);
    paintCaveHazards(sheet);
    paintLivingThings(sheet);
    sheet.save(folder, "planetenemies.png");
}
