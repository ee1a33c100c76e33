// What waits in the warp between the worlds: rocks, saucers, two fleets of invaders and the queen of the flies.

#include "prestage/parts.h"

int main(int, char** arguments) {
    SpriteSheet sheet(sheets::prestage::all);
    paintAsteroids(sheet);
    paintSaucers(sheet);
    paintInvaders(sheet);
    paintDivers(sheet);
    paintFlyQueen(sheet);
    sheet.save(arguments[1], "prestage.png");
}
