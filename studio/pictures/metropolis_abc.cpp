// The scenery of Metropolis up to the end of the tunnel.

#include "metropolis_abc/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::metropolis_abc::all);
    paintNight(sheet);
    paintStorm(sheet);
    paintTunnel(sheet);
    sheet.save(folder, "metropolis_abc.png");
}
