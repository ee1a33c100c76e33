// The saw and the horseshoe, which come in every section of the Wasteland world.

#include "Painter.h"
#include "sheet_wastelandenemies2.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::wastelandenemies2::all);
    sheet.save(folder, "wastelandenemies2.png");
}
