// The enemies of the Ice world, and the ice that kills.

#include "icecommon/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::icecommon::all);
    paintFliers(sheet);
    paintGuns(sheet);
    paintSwimmers(sheet);
    paintFishes(sheet);
    paintHazards(sheet);
    sheet.save(folder, "icecommon.png");
}
