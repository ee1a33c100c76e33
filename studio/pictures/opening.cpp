// The story that runs before the title.

#include "Fonts.h"
#include "opening/parts.h"

using namespace sheets::opening;

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paint(blackBar, [](Canvas& c) { c.fill(0x000000); });
    sheet.paint(spaceGround, [](Canvas& c) { c.fill(0x04061a); });
    sheet.paint(flash[0], [](Canvas& c) { c.fill(0xffffff); });
    sheet.paint(flash[1], [](Canvas& c) { c.fill(0xff7020); });
    sheet.paint(starSmall, [](Canvas& c) { c.fill(0xffffff); });
    sheet.paint(starBig, [](Canvas& c) {
        c.fill(0x5c6cac);
        c.rectangle(1, 0, 1, 3, 0xffffff);
        c.rectangle(0, 1, 3, 1, 0xffffff);
    });
    sheet.paint(fontOpening, [](Canvas& c) {
        std::string order(fontOrder);
        for (int i = 0; char letter : order + '$')
            c.copy(fontGlyph(letter, 12, 12, font12Letters), 0, 15 * i++);
    });
    paintBridge(sheet);
    paintEnemy(sheet);
    paintLaunch(sheet);
    paintFigures(sheet);
    sheet.save(folder, "opening.png");
}
