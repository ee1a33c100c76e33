#include "parts.h"

#include "PlayerShip.h"

using namespace sheets::main;

namespace {
// The item capsule: two shells that meet along its middle line, nose left, lit from the front so that both look alike.
Model carrier(int lamp) {
    static const Ramp& trim = ramps::blue;
    Material shell{.ramp = ramps::hull, .shine = 1, .dither = 0.1f};
    shell.relief = [](Vec3 p) {
        float seam = std::fabs(p.y);
        return seam < 0.8f ? -0.5f : std::fabs(p.x - 3.5f) < 0.5f && seam > 7 ? -0.2f : -0.1f * ramped(6, 14, seam);
    };
    shell.markings = [](Vec3 p) { return p.x > 4 && p.x < 8.5f && std::fabs(p.y) > 7 ? &trim : nullptr; };
    Material metal{.ramp = ramps::steel, .shine = 0.8f, .mirror = 0.2f, .dither = 0.1f};
    Model model;
    model.add(aboveAndBelow(plate({{6, 9}, {13, 16}, {20, 16}, {17, 9}, {17.5f, 3}, {8, 3}}, -3, 2.5f, 2.4f)),
              metal); // fins
    model.add(
        lathe(
            {{-15.5f, 0}, {-15, 3.5f}, {-13, 7.5f}, {-9.5f, 11}, {-4, 13.4f}, {3, 13.6f}, {12, 9}, {15, 3.5f}, {15, 0}},
            1),
        shell);
    model.add(aboveAndBelow(capsule({12, 6, 4}, {18.5f, 6.6f, 3}, 2.4f, 1.8f)), metal); // thrusters
    model.add(aboveAndBelow(sphere({19, 6.6f, 3}, 1.7f)), glowing(ramps::coldFire));
    model.add(ring({-3, 0, 13.6f}, {0, 0, 1}, 6.2f, 1.5f), {.ramp = ramps::gold, .shine = 1, .dither = 0});
    model.add(ellipsoid({-3, 0, 13.4f}, {5.2f, 5.2f, 3.4f}), {.ramp = ramps::glass, .shine = 1.4f, .dither = 0.1f});
    for (int i = 0; i < 4; ++i) { // lamps run round the window
        float angle = radians(38 + static_cast<float>(i) * 35);
        model.add(aboveAndBelow(sphere({-3 + 9.6f * std::cos(angle), 9.6f * std::sin(angle), 10.6f}, 1.5f)),
                  i == lamp ? glowing(ramps::yellow) : dull(ramps::iron));
    }
    return model;
}

Look frontLook(float x, float y) {
    return {.origin = {x, y}, .light = {-0.55f, 0, 0.8f}, .edge = 0};
}

void emblem(Canvas& canvas, const Ramp& ramp) {
    Model medal;
    medal.add(cone({0, 0, -2}, {0, 0, 0}, 13, 12.4f), {.ramp = ramp, .shine = 0.2f, .dither = 0.2f});
    medal.add(ring({0, 0, 0}, {0, 0, 1}, 12.6f, 2.1f), {.ramp = ramps::hull, .shine = 1.2f, .dither = 0.1f});
    medal.add(around(sphere({12.6f, 0, 2}, 1.4f), 6, 30), glowing(ramp));
    draw(canvas, medal);
    canvas.halo(ramp.step(4), 2.2f, 0.8f);
}
}

void paintArrow(Canvas& canvas, const std::vector<Vec2>& outline) {
    Material white{.ramp = ramps::white, .shine = 0.6f, .dither = 0.2f};
    white.relief = [](Vec3 p) { return 0.34f + p.y * 0.008f; };
    Model model;
    model.add(plate(outline, 0, 4, 3.2f), white);
    draw(canvas, model, {.edge = 0.3f});
    canvas.outline(0x181820);
}

void paintItems(SpriteSheet& sheet) {
    sheet.paintEach(itemCarrier, [](Canvas& c, int lamp) { draw(c, carrier(lamp), frontLook(25, 20)); });
    sheet.paint(itemCarrierHalf, [](Canvas& c) {
        draw(c, carrier(-1), frontLook(25, 20));
        for (int x = 0; x < c.width(); ++x) // a torn, glowing rim where the halves were joined
            if (c.solid(x, 19)) {
                c.put(x, 19, pixelOf(chance(x, 1) > 0.4f ? 0x2a2440 : 0xffc060));
                if (chance(x, 2) > 0.5f)
                    c.put(x, 18, pixelOf(0x4a4468));
            }
    });
    sheet.paint(itemPowerUp, [](Canvas& c) {
        emblem(c, ramps::red);
        writeMetal(c, 10, 8, "P", {13, 16, 4, 0},
                   {.face = &ramps::yellow, .rim = &ramps::yellow, .bevel = 1, .outline = 0x3a0a20, .horizon = 1.1f});
    });
    sheet.paint(itemExtraShip, [](Canvas& c) {
        emblem(c, ramps::green);
        draw(c, playerShipModel(), {.pose = rolled(14).then(sized(0.42f)).then(moved(0, 0, 30)), .exposure = 0.06f});
    });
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
    sheet.paint(indicatorBoost, [](Canvas& c) {
        flame(c, {22, 24}, {1, 24}, 22, ramps::fire, 0.3f);
        Model model;
        Material green{.ramp = ramps::green, .shine = 0.5f, .dither = 0.15f};
        for (float x : {-6.0f, 8.0f})
            model.add(plate({{x + 14, 0}, {x, 16}, {x - 7, 16}, {x + 4, 0}, {x - 7, -16}, {x, -16}}, 0, 2.5f, 1.2f),
                      green);
        draw(c, model);
        c.outline(0x06281c);
    });
}
