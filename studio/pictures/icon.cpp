// The window's icon: the ship in front of the Planet. Large and plain, since it is mostly seen at a third of its size.

#include "Painter.h"
#include "PlayerShip.h"
#include "Worlds.h"

void paintInto(const std::string& folder) {
    Canvas icon(64, 64);
    paintWorld(icon, World::planet, {35, 29}, 28);
    Canvas ship(64, 64);
    draw(ship, playerShipModel(), {.pose = rolled(24).then(turned(24)).then(sized(1.12f)), .origin = {33, 39}});
    ship.outline(0x0a0a20, 1, true);
    icon.stamp(ship, 0, 0);
    icon.save(folder + "/icon.png");
}
