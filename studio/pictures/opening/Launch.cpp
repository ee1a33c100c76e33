#include "parts.h"

#include "PlayerShip.h"
#include "Worlds.h"

using namespace sheets::opening;

namespace {
const Ramp deckWall{0x080a18, 0x141a34, 0x262e50, 0x3e4a70, 0x647498, 0x9cacc4, 0xe0ecf4};

// The control room behind its window: warm light, and people who have seen many ships leave.
void controlRoom(Canvas& canvas, int left, int top) {
    canvas.rectangle(left - 3, top - 3, 92, 36, deckWall.step(5));
    canvas.rectangle(left - 2, top - 2, 91, 35, deckWall.step(1));
    static const Ramp lamp{0x5c2c18, 0xa05c20, 0xdc9834, 0xfcd070, 0xfff4c0};
    for (int y = 0; y < 30; ++y)
        for (int x = 0; x < 86; ++x)
            canvas.paint(left + x, top + y,
                         lamp.pick(0.85f - static_cast<float>(y) / 44 - std::fabs(static_cast<float>(x) - 43) / 120, x,
                                   y, 0.8f));
    for (int i = 0; i < 4; ++i) {
        float x = static_cast<float>(left) + 14 + static_cast<float>(i) * 19 + chance(i, 3) * 5;
        canvas.disc(x, static_cast<float>(top) + 15, 3.6f, 0x2c1420);
        canvas.disc(x, static_cast<float>(top) + 25, 7, 0x2c1420);
    }
    canvas.rectangle(left, top + 26, 86, 4, 0x1c1020);
    for (int x : {28, 57})
        canvas.rectangle(left + x, top, 2, 30, deckWall.step(3));
}

// The deck: a ramp for the ship, and an open gate at the right with stars behind it.
void deck(Canvas& canvas) {
    constexpr int floor = 182, rampTop = 137; // where the ship stands
    for (int y = 0; y < floor; ++y)
        for (int x = 0; x < 400; ++x) {
            int bay = x % 68;
            float tone = 0.42f - std::fabs(static_cast<float>(y) - 70) * 0.0014f
                         + (noise(static_cast<float>(x) / 30, static_cast<float>(y) / 20, 2) - 0.5f) * 0.16f;
            if (bay < 12) // girders stand out from the wall
                tone = bay == 0 ? 0.82f : bay < 3 ? 0.62f : bay < 9 ? 0.44f : 0.2f;
            else if (bay < 16)
                tone -= 0.2f; // their shadow
            else if (y % 30 == 0)
                tone -= 0.16f;
            else if (y % 30 == 1)
                tone += 0.12f;
            if (bay > 2 && bay < 9 && y % 15 == 7)
                tone += 0.25f; // rivets
            canvas.paint(x, y, deckWall.pick(tone, x, y, 0.6f));
        }
    for (int pipe = 0; pipe < 3; ++pipe)
        for (int y = 0; y < 5; ++y)
            for (int x = 0; x < 400; ++x) {
                const Ramp& tone = pipe == 1 ? ramps::rust : ramps::steel;
                canvas.paint(x, 20 + pipe * 6 + y,
                             tone.pick(y == 0 ? 0.5f : 0.72f - static_cast<float>(y) * 0.14f + (x % 68 < 3 ? 0.2f : 0),
                                       x, y, 0.3f));
            }
    controlRoom(canvas, 22, 56);
    writeMetal(canvas, 166, 42, "6", {34, 46, 10, 0}, flatLetters(ramps::orange, deckWall.step(2), 0.5f));
    for (int y = 40; y < 90; ++y) // the paint has suffered
        for (int x = 162; x < 204; ++x)
            if (clouds(static_cast<float>(x) / 6, static_cast<float>(y) / 5, 3, 4) > 0.63f)
                canvas.paint(x, y, deckWall.pick(0.4f, x, y), 0.85f);
    for (int lamp = 0; lamp < 4; ++lamp) { // light falls from the ceiling
        float x = 44 + static_cast<float>(lamp) * 68;
        canvas.rectangle(static_cast<int>(x) - 14, 10, 28, 4, 0xf4fcff);
        for (int y = 14; y < 176; ++y)
            for (int i = -70; i <= 70; ++i) {
                float wide = 14 + static_cast<float>(y - 14) * 0.32f,
                      edge = 1 - std::fabs(static_cast<float>(i)) / wide;
                if (edge > 0)
                    canvas.lighten(static_cast<int>(x) + i, y, 0x9cc4e8,
                                   std::ceil(edge * 3 + ditherAt(static_cast<int>(x) + i, y)) / 3 * 0.16f
                                       * (1 - static_cast<float>(y) / 190));
            }
    }
    // The gate
    Canvas out(150, 190);
    deepSpace(out, 50, 3);
    planetRing(out, {84, 62}, 36, 54, false);
    paintWorld(out, World::planet, {84, 62}, 30);
    planetRing(out, {84, 62}, 36, 54, true);
    paintWorld(out, World::water, {128, 92}, 6);
    paintWorld(out, World::fire, {112, 22}, 5);
    for (int y = 20; y < 178; ++y)
        for (int x = 276; x < 400; ++x) {
            int from = x - 276 - std::max(0, 40 - (y - 20)) / 2 - std::max(0, y - 160) / 2;
            if (from > 8)
                canvas.put(x, y, out.at(x - 260, y - 10));
            else if (from >= 0) { // black and yellow round the frame
                bool yellow = (x + y) / 7 % 2;
                canvas.paint(x, y,
                             from == 8   ? Rgb(0x04040c)
                             : from == 0 ? Rgb(0xf0f4f8)
                             : yellow    ? Rgb(0xe8a820)
                                         : Rgb(0x1c1820));
            }
        }
    // The floor shines; the ramp stands on it.
    for (int y = floor; y < 250; ++y)
        for (int x = 0; x < 400; ++x) {
            float deep = static_cast<float>(y - floor) / 68;
            float seam = std::fabs(std::remainder((static_cast<float>(x) - 200) / (0.5f + deep), 60.0f));
            Pixel above = canvas.at(x, 2 * floor - y - 1);
            float tone = 0.42f - deep * 0.2f + (seam < 1.2f ? -0.16f : 0) + ((y - floor) % 17 == 0 ? -0.1f : 0);
            canvas.paint(x, y, mix(deckWall.pick(tone, x, y, 0.6f), colorOf(above), 0.28f));
        }
    for (int y = rampTop; y < floor + 22; ++y)
        for (int x = 96; x < 400; ++x) {
            float left = 96 + static_cast<float>(y - rampTop) * 0.55f;
            if (static_cast<float>(x) < left || (y > rampTop + 12 && y > floor + 8 && (x / 26) % 2))
                continue;
            float tone = y == rampTop      ? 1
                         : y < rampTop + 5 ? 0.72f
                         : y < rampTop + 7 ? 0.15f
                                           : 0.45f - static_cast<float>(y - rampTop) * 0.005f;
            bool rail = y > rampTop + 8 && y < rampTop + 14;
            Rgb color = rail && (x - y) / 8 % 2 ? Rgb(0xe8a820)
                        : rail                  ? Rgb(0x201c28)
                                                : deckWall.pick(tone + (x % 26 < 2 ? -0.12f : 0), x, y, 0.5f);
            canvas.paint(x, y, color);
            if (y == rampTop + 20 && x % 26 > 10 && x % 26 < 15)
                canvas.rectangle(x, y, 1, 3, 0x60f0ff);
        }
    glow(canvas, {190, 140}, 90, 12, 0xc0e0ff, 0.3f);
}

// The fighter as it stands on the ramp, its cockpit open, seen from close by: the nose looks shorter than in flight.
void launchShip(Canvas& canvas) {
    static const Ramp &blue = ramps::blue, &red = ramps::red, &dark = ramps::iron;
    Material hull{.ramp = ramps::hull, .shine = 0.8f, .dither = 0.15f};
    hull.markings = [](Vec3 p) -> const Ramp* {
        return p.x > 31 ? &red : p.x > -14 && p.y < 0.6f && p.y > -1.8f ? &blue : nullptr;
    };
    Model ship;
    ship.add(lathe({{-25, 0}, {-25, 4.6f}, {-18, 6.6f}, {0, 7.2f}, {18, 6.6f}, {28, 4.4f}, {34, 1.6f}, {35, 0}}), hull);
    ship.melt(4, ellipsoid({4, 3.4f, 0}, {20, 5.6f, 5}), hull);
    ship.cut(ellipsoid({26, 9, 0}, {9, 5.6f, 5}));               // the open cockpit
    ship.add(box({22, 4.6f, 0}, {2.4f, 3.4f, 2}, 1), dull(red)); // seat
    ship.add(bothSides(capsule({-20, -3.4f, 7}, {6, -3.4f, 7}, 3.8f, 3.2f)), smooth(ramps::steel, 0.8f));
    ship.add(bothSides(sphere({8.4f, -3.4f, 7.4f}, 2.4f)), dull(dark));
    ship.add(cone({-28, 3.4f, 0}, {-22, 2.4f, 0}, 5, 6), {.ramp = dark, .shine = 0.9f, .mirror = 0.3f, .dither = 0.1f});
    ship.add(ring({-25, 3, 0}, {1, 0, 0}, 5.8f, 0.8f), polished(ramps::gold));
    ship.add(bothSides(flatWing({{-18, 4}, {12, 4}, {-6, 20}, {-18, 22}, {-21, 19}}, -2, 1)),
             {.ramp = ramps::hull, .shine = 0.4f, .dither = 0.1f});
    ship.add(bothSides(capsule({-22, -2, 21}, {0, -2, 21}, 1.9f, 1.2f)), polished(red));
    Material fin{.ramp = ramps::hull, .shine = 0.4f, .dither = 0.1f};
    fin.markings = [](Vec3 p) { return p.y > 10 ? &red : nullptr; };
    ship.add(plate({{-4, 6}, {-18, 15}, {-27, 16}, {-22, 5}}, 0, 1.1f), fin);
    for (float x : {-14.0f, 18.0f}) // skids
        ship.add(limb({{x, -6, 3}, {x - 1, -11, 5}, {x + 4, -12.6f, 5}}, 1.2f, 1), polished(dark));
    draw(canvas, ship, {.pose = rolled(9), .origin = {36, 20}});
    canvas.outline(0x0a0a1c);
}
}

void paintLaunch(SpriteSheet& sheet) {
    sheet.paint(scenePicture[7], deck);
    sheet.paint(shipHull, launchShip);
    sheet.paint(shipHatch, [](Canvas& c) {
        Model canopy;
        canopy.add(ellipsoid({0, -5, 0}, {9, 9.6f, 6}),
                   {.ramp = ramps::glass, .shine = 1.4f, .mirror = 0.3f, .dither = 0.1f});
        canopy.cut(box({0, -14, 0}, {20, 9, 20}));
        canopy.add(box({0, -4.6f, 0}, {9, 0.8f, 6}, 0.3f), polished(ramps::hull));
        draw(c, canopy);
        c.outline(0x0a0a1c);
    });
    sheet.paint(shipFlame[0], [](Canvas& c) {
        flame(c, {22, 7}, {3, 7}, 9, ramps::coldFire, 0.2f);
        c.disc(20, 7, 3, 0xffffff);
    });
    sheet.paint(shipFlame[1], [](Canvas& c) {
        flame(c, {38, 10.5f}, {1, 10.5f}, 20, ramps::fire, 0.4f);
        flame(c, {39, 10.5f}, {12, 10.5f}, 11, ramps::coldFire, 0.4f);
        c.disc(36, 10.5f, 4, 0xffffff);
    });
}
