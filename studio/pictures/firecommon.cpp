// What the sections of the Fire world share: the sky with its planet, moons and clouds, and the common enemies.

#include "firecommon/parts.h"

int main(int, char** arguments) {
    SpriteSheet sheet(sheets::firecommon::all);
    paintHeavens(sheet);
    paintBird(sheet);
    paintFireShip(sheet);
    paintHeat(sheet);
    paintShield(sheet);
    sheet.save(arguments[1], "firecommon.png");
}
