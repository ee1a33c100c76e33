// What every world shares: the ship and its weapons, explosions, items, the status bar, lettering, menus, the title.

#include "main/parts.h"

void paintInto(const std::string& folder) {
    SpriteSheet sheet(sheets::main::all);
    paintShip(sheet);
    paintWeapons(sheet);
    paintExplosions(sheet);
    paintItems(sheet);
    paintFonts(sheet);
    paintBanners(sheet);
    paintStatusBar(sheet);
    paintMenus(sheet);
    paintTitle(sheet);
    sheet.save(folder, "main.png");
}
