// The train of Metropolis and what lives in it.

#include "metropolis_train/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::metropolis_train::all);
    paintOutside(sheet);
    paintInside(sheet);
    paintCreatures(sheet);
    sheet.save(folder, "metropolis_train.png");
}
