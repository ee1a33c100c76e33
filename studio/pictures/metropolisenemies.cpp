// The enemies of the Metropolis world.

#include "Painter.h"
#include "sheet_metropolisenemies.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::metropolisenemies::all);
    sheet.save(folder, "metropolisenemies.png");
}
