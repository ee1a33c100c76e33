// The enemies of the Water world, and WaterBoss.

#include "Painter.h"
#include "sheet_waterenemies.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::waterenemies::all);
    sheet.save(folder, "waterenemies.png");
}
