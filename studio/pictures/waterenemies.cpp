// The enemies of the Water world, and WaterBoss.

#include "waterenemies/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::waterenemies::all);
    paintFliers(sheet);
    paintRiver(sheet);
    paintJetski(sheet);
    paintJellyfish(sheet);
    sheet.save(folder, "waterenemies.png");
}
