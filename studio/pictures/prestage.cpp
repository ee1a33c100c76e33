// What waits in the warp between the worlds: rocks, saucers, two fleets of invaders and the queen of the flies.

#include "prestage/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::prestage::all);
    paintAsteroids(sheet);
    paintSaucers(sheet);
    paintInvaders(sheet);
    paintDivers(sheet);
    paintFlyQueen(sheet);
    sheet.save(folder, "prestage.png");
}
