// The train, closed and cut open.

#include "Painter.h"
#include "sheet_metropolis_train.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::metropolis_train::all);
    sheet.save(folder, "metropolis_train.png");
}
