// PlanetBoss, the guardian of the core.

#include "thecore/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::thecore::all);
    paintGuardian(sheet);
    paintBall(sheet);
    paintWeapons(sheet);
    sheet.save(folder, "thecore.png");
}
