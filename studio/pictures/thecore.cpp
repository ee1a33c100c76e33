// PlanetBoss, the guardian of the core.

#include "Painter.h"
#include "sheet_thecore.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::thecore::all);
    sheet.save(folder, "thecore.png");
}
