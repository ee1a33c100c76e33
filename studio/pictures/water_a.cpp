// The battleship and the sea that it sails.

#include "Painter.h"
#include "sheet_water_a.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::water_a::all);
    sheet.save(folder, "water_a.png");
}
