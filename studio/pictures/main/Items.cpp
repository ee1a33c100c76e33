#include "parts.h"

#include "Items.h"

using namespace sheets::main;

void paintArrow(Canvas& canvas, const std::vector<Vec2>& outline) {
    Material white{.ramp = ramps::white, .shine = 0.6f, .dither = 0.2f};
    white.relief = [](Vec3 p) { return 0.34f + p.y * 0.008f; };
    Model model;
    model.add(plate(outline, 0, 4, 3.2f), white);
    draw(canvas, model, {.edge = 0.3f});
    canvas.outline(0x181820);
}

void paintItems(SpriteSheet& sheet) {
    sheet.paintEach(itemCarrier, paintItemCapsule);
    sheet.paint(itemCarrierHalf, paintItemCapsuleHalf);
    sheet.paint(itemPowerUp, paintPowerUp);
    sheet.paint(itemExtraShip, paintExtraShip);
    sheet.paint(pathArrow, [](Canvas& c) {
        paintArrow(c, {{20, 0}, {2, 18}, {2, 8}, {-19, 8}, {-13, 0}, {-19, -8}, {2, -8}, {2, -18}});
    });
    sheet.paint(indicatorDanger, [](Canvas& c) {
        Model model;
        model.add(plate({{0, 21}, {23, -19}, {-23, -19}}, 0, 2, 1.5f),
                  {.ramp = ramps::red, .shine = 0.4f, .dither = 0.15f});
        model.add(plate({{0, 13.5f}, {15.5f, -14}, {-15.5f, -14}}, 2.5f, 1, 0.4f),
                  {.ramp = ramps::yellow, .shine = 0.2f, .dither = 0.15f});
        model.add(plate({{-2.8f, 6}, {2.8f, 6}, {1.6f, -5}, {-1.6f, -5}}, 4.5f, 1, 0.3f), dull(ramps::iron));
        model.add(sphere({0, -9.3f, 3.4f}, 2.4f), dull(ramps::iron));
        draw(c, model);
        c.outline(0x2a0414);
    });
    sheet.paint(indicatorShoot, [](Canvas& c) {
        Model model;
        Material gold{.ramp = ramps::yellow, .shine = 0.6f, .dither = 0.1f};
        model.add(ring({0, 0, 0}, {0, 0, 1}, 15, 2.2f), gold);
        model.add(around(plate({{9, 1.8f}, {23, 2.6f}, {23, -2.6f}, {9, -1.8f}}, 1, 2, 0.5f), 4), gold);
        model.add(sphere({0, 0, 1}, 3), glowing(ramps::fire));
        draw(c, model);
        c.outline(0x3a2008);
    });
    // Seen for less than half a second, over anything: as large and as light as it can be.
    sheet.paint(indicatorBoost, [](Canvas& c) {
        constexpr Rgb yellow = 0xffd820, white = 0xffffff;
        for (auto [left, color] : {std::pair{2.5f, yellow}, {19.5f, white}})
            c.polygon(
                {{left, 3}, {left + 11, 3}, {left + 26.5f, 24.5f}, {left + 11, 46}, {left, 46}, {left + 15, 24.5f}},
                color);
        for (int width = 0; width < 2; ++width)
            c.outline(0x000000, 1, true);
    });
}
