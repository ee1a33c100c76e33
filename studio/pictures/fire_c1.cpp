// The lava ocean, and the glass dome at its end.

#include "fire_c1/parts.h"

int main(int, char** arguments) {
    SpriteSheet sheet(sheets::fire_c1::all);
    paintOcean(sheet);
    paintLavaBombs(sheet);
    paintDome(sheet);
    sheet.save(arguments[1], "fire_c1.png");
}
