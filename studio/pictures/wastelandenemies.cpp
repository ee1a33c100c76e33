// Enemies and bosses of the Wasteland world.

#include "wastelandenemies/parts.h"

// The painters share one sheet, so saving has to stay behind the last of them to include their
// pictures.
void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::wastelandenemies::all);
    paintMissiles(sheet);
    paintShip(sheet);
    paintTank(sheet);
    paintLaser(sheet);
    paintDisc(sheet);
    paintSpheres(sheet);
    paintCrawler(sheet);
    paintRobot(sheet);
    sheet.save(folder, "wastelandenemies.png");
}
