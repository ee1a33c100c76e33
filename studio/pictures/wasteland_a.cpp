// The toxic clouds of the Wasteland world.

#include "Painter.h"
#include "sheet_wasteland_a.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::wasteland_a::all);
    sheet.save(folder, "wasteland_a.png");
}
