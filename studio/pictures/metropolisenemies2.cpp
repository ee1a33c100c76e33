// MetropolisMiniboss and MetropolisBoss.

#include "Painter.h"
#include "sheet_metropolisenemies2.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::metropolisenemies2::all);
    sheet.save(folder, "metropolisenemies2.png");
}
