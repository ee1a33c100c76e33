// The enemies and hazards of the fire caves, their armoured guard, and the items that are found there.

#include "fire_bc2d2_enemies/parts.h"

#include "Items.h"

void paintInto(const std::string& folder) {
    using namespace sheets::fire_bc2d2_enemies;
    SpriteSheet sheet(all);
    paintMiniboss(sheet);
    paintHazards(sheet);
    paintTunnel(sheet);
    sheet.paintEach(itemCarrierCave, paintItemCapsule);
    sheet.paint(itemCarrierCaveHalf, paintItemCapsuleHalf);
    sheet.paint(itemPowerUpCave, paintPowerUp);
    sheet.paint(itemExtraShipCave, paintExtraShip);
    sheet.save(folder, "fire_bc2d2_enemies.png");
}
