// The two bosses of Metropolis: the gunship, and the robot that was a train.

#include "metropolisenemies2/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::metropolisenemies2::all);
    paintGunship(sheet);
    paintRobot(sheet);
    paintWeapons(sheet);
    sheet.save(folder, "metropolisenemies2.png");
}
