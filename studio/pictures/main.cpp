// What every world shares: the ship, its weapons, explosions, the status bar, lettering and menus.
#include "Painter.h"
#include "sheet_main.h"

int main(int, char** arguments) {
    using namespace sheets::main;
    SpriteSheet sheet(all);
    sheet.paintEach(playerShip, [](Canvas& canvas, int frame) {
        Model m;
        m.add(capsule({-14, 0, 0}, {18, -1, 0}, 5, 1), {ramps::hull, 0.8f});
        m.melt(2, ellipsoid({-4, 2, 0}, {12, 4.5f, 5}), {ramps::hull, 0.8f});
        m.add(ellipsoid({4, 3.5f, 0}, {6, 2.6f, 3}), polished(ramps::glass));
        m.add(bothSides(box({-7, -1, 9}, {6, 0.8f, 8}, .4f)), {ramps::blue});
        m.add(sphere({-18, 0, 0}, 2.6f), glowing(ramps::fire));
        draw(canvas, m, {.pose = rolled(static_cast<float>(frame - 5) * 8)});
    });
    sheet.paintEach(explosionBig, [](Canvas& canvas, int frame) {
        explosion(canvas, {{30, 30}, 27, static_cast<float>(frame) * 0.3f + 0.05f, 3});
    });
    sheet.paintEach(explosionSmall, [](Canvas& canvas, int frame) {
        explosion(canvas, {{20, 20}, 17, static_cast<float>(frame) * 0.3f + 0.05f, 8});
    });
    sheet.paint(titleLogo, [](Canvas& canvas) {
        writeMetal(canvas, 4, 6, "SIXFOLD", {48, 74, 14, 3}, {.bevel = 4, .depth = 4});
    });
    sheet.save(arguments[1], "main.png");
}
