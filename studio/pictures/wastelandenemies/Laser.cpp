/*
 * Paints a floating platform with its emitters, beam, flare and shot, and the sight that marks a
 * target. paintLaser ties each place on the sheet to a painter: paint is for a single picture,
 * paintEach also hands over the picture's number. Solid things are built as a Model and drawn by
 * part, light comes from enemyShot and enemyBeam, and the sight is set pixel by pixel. No painter
 * keeps anything from one picture to the next.
 */
#include "parts.h"

using namespace sheets::wastelandenemies;
using namespace wasteland;

namespace {
// A floating gallows with a furnace in its middle, the same at the top and at the bottom. The two emitters hang on its
// left corners, 10 px from its ends.
void paintPlatform(Canvas& canvas) {
    Material plates = painted(patina, 0.62f), ribs = painted(ivory, 0.62f);
    plates.relief = [](Vec3 p) {
        // A seam every 12 px, with a raised lip after it. Folding y first makes both halves match:
        // y = -25 becomes 25, 25 - 24 = 1, and so gets the lip's 0.1.
        float y = std::fabs(p.y), up = y - std::floor(y / 12) * 12;
        return up < 1 ? -0.22f : up < 2 ? 0.1f : 0.0f;
    };
    Model m;
    m.add(rod({8, 40}, {8, -40}, 8, 8, -3), metal);
    m.add(aboveAndBelow(limb({{14, 24, 0}, {16, 36, 0}, {6, 43, 0}, {-10, 41, 0}}, 8, 5)), plates);
    m.add(aboveAndBelow(sphere({-13, 40, 2}, 7.4f)), painted(oxide, 2))
        .add(aboveAndBelow(sphere({-13, 40, 7}, 3.6f)), steel);
    m.add(plate({{-8, 22}, {4, 30}, {20, 27}, {24, 12}, {24, -12}, {20, -27}, {4, -30}, {-8, -22}, {-15, -9}, {-15, 9}},
                0, 7, 3),
          plates);
    m.add(ellipsoid({1, 0, 4}, {13.4f, 18, 8}),
          {.ramp = acid, .shine = 0, .glow = 1, .dither = 0.5f, .relief = [](Vec3 p) {
               return (clouds3({p.x / 4, std::fabs(p.y) / 4, 0}, 2, 3) - 0.5f) * 1.1f - 0.2f;
           }});
    for (float y : {3.4f, 10.4f, 17.4f}) // ribs hold the fire
        m.add(aboveAndBelow(limb({{18, y, 6}, {8, y + 1.4f, 12.6f}, {-4, y + 1, 12}, {-15, y - 1, 7}}, 2, 1.1f)), ribs);
    m.add(rod({18, 24}, {18, -24}, 3, 3, 9), metal);
    for (float y : {8.0f, 20.0f})
        m.add(aboveAndBelow(cone({19, y, 5}, {24.4f, y + 1, 5}, 3, 4)), steel); // the launcher that looks back
    m.add(aboveAndBelow(plate({{-2, 43}, {8, 49.4f}, {18, 49.4f}, {17, 38}}, 4, 1.6f)), painted(hazard, 0.66f));
    part(canvas, m, {25, 50}, {}, ink);
}

void paintEmitter(Canvas& canvas) {
    Model m;
    m.add(cone({-2, 0, 0}, {8, 0, 0}, 6, 7.4f), painted(hazard, 0.66f))
        .add(cone({-9, 0, 0}, {-1, 0, 0}, 8, 5), steel)
        .add(ring({0, 0, 0}, {1, 0, 0}, 5.4f, 1.3f), metal)
        .add(sphere({-7, 0, 1.6f}, 4.4f), glowing(ramps::magenta));
    part(canvas, m, {10, 10}, {}, ink);
}

void paintCrosshair(Canvas& canvas, int locked) {
    Rgb color = locked ? 0xff3018 : 0xffe048, rim = 0x1c0a08;
    Canvas sight(20, 20);
    for (int y = 0; y < 20; ++y)
        for (int x = 0; x < 20; ++x) {
            // The middle of 20 pixels lies between 9 and 10, so dx and dy are never below 0.5.
            // When locked, the test against 0 thus holds everywhere and closes the ring; otherwise
            // 1.6 leaves four gaps.
            float dx = std::fabs(static_cast<float>(x) - 9.5f), dy = std::fabs(static_cast<float>(y) - 9.5f),
                  away = length(dx, dy);
            bool ringed = std::fabs(away - 6.5f) < 0.9f && std::min(dx, dy) > (locked ? 0 : 1.6f);
            bool hairs = std::min(dx, dy) < 1 && std::max(dx, dy) > (locked ? 3 : 4.4f) && std::max(dx, dy) < 9;
            if (ringed || hairs || (locked && away < 1.6f))
                sight.put(x, y, pixelOf(color));
        }
    sight.outline(rim);
    canvas.stamp(sight, 0, 0);
}

void paintFlare(Canvas& canvas, int step, float size) { // rays round a ball
    // The rays repeat every 45 degrees, so a turn of 15 brings each one to its neighbour's place
    // after three steps, and a loop of three has no jump.
    float turn = radians(static_cast<float>(step) * 15);
    enemyShot(
        canvas, shots::magenta, size * 0.7f,
        [&](float x, float y) {
            float dx = x - 10, dy = y - 10, angle = std::atan2(dy, dx) - turn;
            // The rim swings between 0.74 and 1 times size. What is returned is the distance left
            // to it, positive inside.
            return size * (0.74f + 0.26f * std::pow(std::fabs(std::cos(angle * 4)), 2.0f)) - length(dx, dy);
        },
        static_cast<float>(step) / 3);
}
}

void paintLaser(SpriteSheet& sheet) {
    sheet.paint(laserPlatform, paintPlatform);
    sheet.paint(laserEmitter, paintEmitter);
    sheet.paintEach(laserPlatformBeam, [](Canvas& canvas, int step) {
        enemyBeam(canvas, {-9, 5}, {39, 5}, 8.4f + static_cast<float>(step) * 0.8f, shots::magenta,
                  static_cast<float>(step) / 3);
    });
    sheet.paintEach(laserPlatformFlare,
                    [](Canvas& canvas, int step) { paintFlare(canvas, step, 8.4f + static_cast<float>(step) * 0.7f); });
    sheet.paintEach(laserCrosshair, paintCrosshair);
    // Size 9.8 is what the platform's flare reaches at step 2 (8.4 + 2 * 0.7), and it stays there
    // while the rays turn. The step as seed scatters the sparks anew.
    sheet.paintEach(laserCrosshairHit, [](Canvas& canvas, int step) {
        paintFlare(canvas, step, 9.8f);
        sparks(canvas,
               {.at = {10, 10}, .near = 5, .far = 10, .count = 7, .length = 3, .seed = step, .ramp = &ramps::fire});
    });
    sheet.paintEach(laserPlatformShot, [](Canvas& canvas, int beat) {
        enemyShot(canvas, {5, 5}, 5, shots::magenta, static_cast<float>(beat) / 3);
    });
}
