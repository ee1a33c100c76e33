// The Planet's core.

#include "Painter.h"
#include "sheet_planet_f.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::planet_f::all);
    sheet.save(folder, "planet_f.png");
}
