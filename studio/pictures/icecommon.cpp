// The enemies of the Ice world.

#include "Painter.h"
#include "sheet_icecommon.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::icecommon::all);
    sheet.save(folder, "icecommon.png");
}
