// The black row that makes the scanlines of the screens before the game.

#include "Painter.h"
#include "sheet_black.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::black::all);
    sheet.paint(sheets::black::scanline, [](Canvas& canvas) { canvas.fill(0x000000); });
    sheet.save(folder, "black.png");
}
