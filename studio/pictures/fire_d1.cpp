// Inside the glass dome: the floor with its machinery, the wall that breaks, and what flies at the ship there.

#include "fire_d1/parts.h"

int main(int, char** arguments) {
    SpriteSheet sheet(sheets::fire_d1::all);
    paintFloor(sheet);
    paintBackOfDome(sheet);
    paintAttackers(sheet);
    sheet.save(arguments[1], "fire_d1.png");
}
