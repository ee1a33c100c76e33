// What flies over Metropolis, and what waits in its tunnel.

#include "metropolisenemies/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::metropolisenemies::all);
    paintFliers(sheet);
    paintTunnel(sheet);
    paintCars(sheet);
    paintCannons(sheet);
    sheet.save(folder, "metropolisenemies.png");
}
