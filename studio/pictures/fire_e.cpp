// Through the ring around the planet, to the master of the Fire world. Most of it turns on the screen and is lit from
// the front.

#include "fire_e/parts.h"

int main(int, char** arguments) {
    SpriteSheet sheet(sheets::fire_e::all);
    paintRing(sheet);
    paintGuards(sheet);
    paintBoss(sheet);
    sheet.save(arguments[1], "fire_e.png");
}
