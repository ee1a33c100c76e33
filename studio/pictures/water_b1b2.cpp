// The sky between the battle and the jungle: clouds and meteors, or the sea and the wave that rolls over it.

#include "water_b1b2/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::water_b1b2::all);
    paintHeavens(sheet);
    paintMeteors(sheet);
    paintSea(sheet);
    paintWave(sheet);
    sheet.save(folder, "water_b1b2.png");
}
