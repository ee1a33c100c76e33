// The night sky, the stormy city and the tunnel of the Metropolis world.

#include "Painter.h"
#include "sheet_metropolis_abc.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::metropolis_abc::all);
    sheet.save(folder, "metropolis_abc.png");
}
