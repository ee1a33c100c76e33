// The Planet's sky: clouds, and walls of cloud.

#include "Painter.h"
#include "sheet_planet_ab.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::planet_ab::all);
    sheet.save(folder, "planet_ab.png");
}
