// What the sections of the Fire world share: the sky with its planet, moons and clouds, and the common enemies.

#include "firecommon/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::firecommon::all);
    paintHeavens(sheet);
    paintBird(sheet);
    paintFireShip(sheet);
    paintHeat(sheet);
    paintShield(sheet);
    sheet.save(folder, "firecommon.png");
}
