// The lights of the city.

#include "Painter.h"
#include "sheet_metropolis_d.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::metropolis_d::all);
    sheet.save(folder, "metropolis_d.png");
}
