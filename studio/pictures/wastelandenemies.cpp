// Enemies and bosses of the Wasteland world.

#include "Painter.h"
#include "sheet_wastelandenemies.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::wastelandenemies::all);
    sheet.save(folder, "wastelandenemies.png");
}
