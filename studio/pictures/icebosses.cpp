// IceMiniboss, its wreck and IceBoss.

#include "icebosses/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::icebosses::all);
    paintMiniboss(sheet);
    paintWalker(sheet);
    paintCourt(sheet);
    sheet.save(folder, "icebosses.png");
}
