/*
 * Paints a copper raider in level flight, climb, dive and turn, and the shot it fires. raider
 * builds one model with its nose to the left, and paintShip gives it a different pose for each
 * picture, so the shape is described only once. In flight, the pose also tells where the engine
 * flame has to start.
 */
#include "parts.h"

using namespace sheets::wastelandenemies;
using namespace wasteland;

namespace {
// A raider of beaten copper, 95 long, nose left. Under its snout it carries the jaw of something larger.
Model raider() {
    Material hull = painted(patina, 0.64f);
    hull.shine = 0.5f;
    hull.relief = [](Vec3 p) { // riveted sheets
        float along = p.x + 60 - std::floor((p.x + 60) / 13) * 13;
        return along < 0.9f ? -0.22f : along < 1.9f ? 0.1f : 0.0f;
    };
    Material fin = painted(oxide, 2);
    // Adding 0.6 of y slants the grooves, which come every 5 px along the fin.
    fin.relief = [](Vec3 p) { return std::fabs(std::fmod(p.x - p.y * 0.6f + 60, 5)) < 1 ? -0.14f : 0.04f; };
    Material jaw = bone;
    jaw.relief = [](Vec3 p) { return 0.16f - (std::fabs(std::fmod(p.x + 60, 6)) < 1 ? 0.2f : 0); };
    Model ship;
    ship.add(lathe({{-46, 0}, {-44, 1.2f}, {-34, 3.2f}, {-20, 5.8f}, {0, 7.4f}, {16, 6.8f}, {27, 4.6f}, {28, 0}}), hull)
        .melt(3, ellipsoid({-2, 5, 0}, {17, 5, 5}), hull)
        .add(ellipsoid({-12, 6.2f, 0}, {7.4f, 3.6f, 4}), {.ramp = hazard, .shine = 1.2f, .mirror = 0.3f, .dither = 0})
        .add(ring({-5.4f, 6, 0}, normalized({1, 0.25f, 0}), 4.2f, 1), metal);
    ship.add(limb({{-45, -4.4f, 0}, {-36, -7, 0}, {-20, -8, 0}, {0, -7.4f, 0}, {9, -5.4f, 0}}, 1.1f, 3), jaw);
    for (float x = -40; x < -14; x += 5) // teeth
        ship.add(cone({x, -5.4f, 3}, {x - 1, -1.4f, 4.4f}, 1.5f, 0.2f), bone);
    ship.add(bothSides(capsule({2, -2, 8}, {32, -1, 9}, 4, 4.8f)), metal)
        .add(bothSides(ring({4, -2, 8}, {1, 0, 0}, 3.6f, 1.2f)), steel)
        .add(bothSides(ring({29, -1.2f, 9}, {1, 0, 0}, 4.8f, 1)), painted(hazard, 2))
        .add(bothSides(cone({33, -1, 9}, {38, -1, 9}, 4.6f, 3.8f)), metal)
        .add(bothSides(sphere({37, -1, 9}, 3.6f)), glowing(acid));
    ship.add(plate({{2, 6}, {15, 12}, {31, 12.4f}, {25, 8}, {28, 3}}, 0, 1), fin)
        .add(plate({{6, -5}, {18, -10.6f}, {28, -10.4f}, {21, -5}}, 0, 1), fin)
        .add(bothSides(posed(plate({{4, 4}, {22, 17}, {31, 18}, {26, 5}}, 0, 0.8f), rolled(78))), fin);
    return ship;
}
}

void paintShip(SpriteSheet& sheet) {
    sheet.paintEach(wastelandShip, [](Canvas& canvas, int frame) { // it shows its belly in a climb, its back in a dive
        // Frame 0 is the full climb (1), frame 2 level (0), frame 4 the full dive (-1). The roll
        // follows as -16, 10 and 36 degrees.
        float climb = static_cast<float>(2 - frame) / 2, wide = static_cast<float>(canvas.width()),
              high = static_cast<float>(canvas.height());
        Pose pose = rolled(10 - climb * 26).then(turned(-climb * 4.4f)).then(moved(2, frame < 2 ? 0.4f : -1));
        place(canvas, raider(), {wide / 2, high / 2}, pose, ink);
        // The engine's end goes through the same pose as the ship, so the flame stays attached.
        // These numbers repeat the engine cone in raider and must change with it.
        Vec3 engine = pose.apply({38, -1, 9});
        // Model y points up, canvas y down, hence the minus.
        Vec2 root{wide / 2 + engine.x, high / 2 - engine.y};
        // The ship is already on the canvas, so the flame gets a new one, the ship is stamped over
        // it, and the result replaces the canvas. Drawn straight on, the flame would cover the
        // engines.
        Canvas fire(canvas.width(), canvas.height());
        flame(fire, root, root + Vec2{9, climb * 0.6f}, 7, acid, static_cast<float>(frame) / 5);
        fire.stamp(canvas, 0, 0);
        canvas = fire;
    });
    sheet.paintEach(wastelandShipTurn, [](Canvas& canvas, int step) {
        place(canvas, raider(), {static_cast<float>(canvas.width()) / 2, static_cast<float>(canvas.height()) / 2 + 1},
              swung(step ? -68 : -34).then(rolled(16)), ink);
    });
    sheet.paintEach(wastelandShipShot, [](Canvas& canvas, int beat) {
        enemyShot(canvas, {12.5f, 12.5f}, 10.6f + static_cast<float>(beat) * 0.9f, shots::magenta,
                  static_cast<float>(beat) / 4);
    });
}
