// TheMaster: two giant arms and what they throw.

#include "Painter.h"
#include "sheet_themaster.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::themaster::all);
    sheet.save(folder, "themaster.png");
}
