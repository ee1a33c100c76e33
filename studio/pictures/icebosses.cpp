// IceMiniboss, its wreck and IceBoss.

#include "Painter.h"
#include "sheet_icebosses.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::icebosses::all);
    sheet.save(folder, "icebosses.png");
}
