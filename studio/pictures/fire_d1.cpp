// Inside the glass dome: the floor with its machinery, the wall that breaks, and what flies at the ship there.

#include "fire_d1/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::fire_d1::all);
    paintFloor(sheet);
    paintBackOfDome(sheet);
    paintAttackers(sheet);
    sheet.save(folder, "fire_d1.png");
}
