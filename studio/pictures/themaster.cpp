// TheMaster: two giant arms and what they throw.

#include "themaster/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::themaster::all);
    paintHands(sheet);
    paintArms(sheet);
    paintVacuums(sheet);
    paintShots(sheet);
    paintPlanets(sheet);
    paintGrid(sheet);
    sheet.save(folder, "themaster.png");
}
