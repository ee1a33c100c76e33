// The space between the worlds: its stars and the warp, and the screen on which the next world is chosen.

#include "space/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::space::all);
    paintDeepSpace(sheet);
    paintSelectionFrame(sheet);
    paintGlobes(sheet);
    paintPreviews(sheet);
    sheet.save(folder, "space.png");
}
