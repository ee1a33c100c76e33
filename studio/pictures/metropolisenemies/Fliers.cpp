#include "parts.h"

using namespace sheets::metropolisenemies;
using namespace metropolis;

namespace {
constexpr Ramp alarm = coral;

// All muzzle, and a tail that holds against the blast. Nose left.
Model kickbackModel(bool warning) {
    const Material mouth = warning ? glowing(alarm) : smooth(ink);
    Model gun;
    gun.add(aboveAndBelow(plate({{4, 4}, {16, 18}, {34, 19}, {27, 2}}, 0, 2)), smooth(mint));
    gun.add(bothSides(capsule({10, 0, 9}, {27, 0, 11}, 3, 2)), smooth(chrome));
    gun.add(capsule({-4, 0, 0}, {22, 0, 0}, 12.6f, 8.4f), smooth(mint));
    for (float x : {-8.0f, -1.5f, 5.0f})
        gun.add(ring({x, 0, 0}, {1, 0, 0}, 12, 2.1f), warning ? glowing(alarm) : smooth(chrome));
    gun.add(cone({-34, 0, 0}, {-12, 0, 0}, 17, 9), smooth(ink));
    gun.add(ring({-33, 0, 0}, {1, 0, 0}, 16, 2.6f), smooth(amber));
    gun.add(cone({-35, 0, 0}, {-33, 0, 0}, 13, 13), mouth);
    return gun.add(cylinder({28, 0, 0}, {34, 0, 0}, 5.6f), smooth(ink))
        .add(sphere({33.4f, 0, 0}, 4), glowing(lamp))
        .add(box({14, 5.4f, 8}, {5, 1.6f, 2}, 1), warning ? glowing(alarm) : smallWindows);
}
Pose kickbackPose(int tilt) { // -3 nose down to 3 nose up
    const float t = static_cast<float>(tilt);
    return swung(-14).then(rolled(6 - t * 3)).then(turned(-t * 3.7f));
}
void paintKickback(Canvas& canvas, int frame) {
    constexpr int wreck = 7, firstTurn = 8, firstWarning = 11;
    if (frame == wreck)
        return paintWreck(canvas, kickbackModel(false), kickbackPose(-1), 2);
    Pose pose = kickbackPose(frame - 3);
    if (frame >= firstWarning)
        pose = kickbackPose((frame - firstWarning - 1) * 3);
    else if (frame >= firstTurn)
        pose = swung(-14 - static_cast<float>(frame - firstTurn + 1) * 24).then(rolled(8));
    place(canvas, kickbackModel(frame >= firstWarning), canvas.middle(), pose);
}

// A ram with an engine that has to take a deep breath first. Nose left.
Model chargeModel() {
    Model ship;
    ship.add(aboveAndBelow(plate({{0, 8}, {16, 21}, {27, 20}, {23, 6}}, 0, 2.4f)), smooth(coral));
    ship.add(bothSides(flatWing({{-2, 8}, {14, 21}, {25, 20}, {21, 6}}, 0, 1.6f)), smooth(coral));
    ship.add(capsule({0, 0, 0}, {16, 0, 0}, 13, 11), smooth(coral));
    ship.add(lathe({{-29, 0}, {-27, 2.5f}, {-12, 10}, {-6, 14}, {-3, 14}, {-3, 0}}), polished(chrome)); // its ram
    ship.add(ring({-3, 0, 0}, {1, 0, 0}, 13.6f, 1.6f), smooth(amber));
    ship.add(ellipsoid({4, 9.6f, 0}, {7, 4.6f, 5}), {.ramp = visor, .shine = 1, .glow = 0.4f, .dither = 0.1f});
    for (float x : {10.0f, 15.0f})
        ship.add(ring({x, 0, 0}, {1, 0, 0}, 12, 1.4f), smooth(ink));
    return ship.add(cone({20, 0, 0}, {27, 0, 0}, 9, 11), smooth(ink)).add(sphere({25, 0, 0}, 7), glowing(lamp));
}

// A ball with one eye, carried by two rotors in rings.
Model droneModel() {
    Model ship;
    for (float x : {-13.0f, 13.0f}) {
        ship.add(ring({x, 11, 0}, {0.1f, 1, 0}, 9, 2.2f), smooth(amber));
        ship.add(cylinder({x, 11, 0}, {x, 12, 0}, 7.4f), {.ramp = chrome, .shine = 0, .glow = 0.3f});
        ship.add(capsule({x, 10, 0}, {x * 0.4f, 2, 0}, 2, 3), smooth(chrome));
        ship.add(capsule({x, 10, 0}, {x, 15.4f, 0}, 1.6f, 1.2f), smooth(chrome));
    }
    ship.add(sphere({0, -3, 0}, 13), smooth(chrome, 1));
    ship.add(ring({0, -3, 0}, {0.1f, 1, 0.2f}, 13, 1.5f), smooth(ink));
    ship.add(ellipsoid({-8, -4, 7}, {6, 6, 6}), smooth(ink)).add(sphere({-10, -4, 11}, 3.4f), glowing(coral));
    ship.add(cylinder({-22, -10, 4}, {-6, -10, 4}, 2), smooth(ink))
        .add(ring({-21, -10, 4}, {1, 0, 0}, 2, 0.9f), smooth(amber));
    return ship.add(capsule({5, -15, 4}, {9, -17, 4}, 1.4f, 1), smooth(chrome));
}

// The police's pride, 96 long and thin as a needle. Nose left.
Model fighterModel() {
    Material hull = smooth(mint);
    hull.markings = [](Vec3 p) {
        return p.y < -1.5f ? &chrome : (p.x > 8 && p.x < 12) || (p.x > 15 && p.x < 16.5f) ? &ink : nullptr;
    };
    Model ship;
    ship.add(lathe({{-46.5f, 0}, {-40, 1.2f}, {-18, 4.6f}, {4, 7}, {26, 6.6f}, {38, 4.4f}, {39, 0}}), hull);
    ship.add(ellipsoid({-8, 4.6f, 0}, {13, 4.6f, 4}), {.ramp = amber, .shine = 1.3f, .mirror = 0.3f, .dither = 0});
    ship.add(plate({{12, 5}, {30, 13}, {45, 13.4f}, {34, 4}}, 0, 1), smooth(coral));
    ship.add(bothSides(flatWing({{-6, 3}, {26, 15}, {42, 15.4f}, {32, 3}}, -2, 1)), smooth(mint));
    ship.add(bothSides(capsule({-14, -4, 9}, {30, -4, 9}, 2, 3.4f)), smooth(chrome));
    ship.add(bothSides(capsule({-30, -4, 9}, {-14, -4, 9}, 0.9f, 1.3f)), smooth(ink));
    return ship.add(cylinder({37, 0, 0}, {42, 0, 0}, 4.2f), smooth(ink)).add(sphere({41, 0, 0}, 3.4f), glowing(lamp));
}
void paintFighter(Canvas& canvas, int frame) {
    constexpr int level = 3, firstTurn = 7;
    const float tilt = static_cast<float>(frame - level) / 3; // -1 nose up, 1 nose down
    Pose pose = rolled(12 + tilt * 36).then(turned(tilt * 4));
    if (frame >= firstTurn)
        pose = swung(-static_cast<float>(frame - firstTurn + 1) * 28).then(rolled(5));
    place(canvas, fighterModel(), {48, 15.6f}, pose);
}
}

void paintFliers(SpriteSheet& sheet) {
    sheet.paintEach(kickback, paintKickback);
    sheet.paint(kickbackBeam, [](Canvas& canvas) { enemyBeam(canvas, {-60, 22.5f}, {100, 22.5f}, 42, shots::toxic); });
    sheet.paintEach(chargeFighter, [](Canvas& canvas, int frame) {
        const float tilt = static_cast<float>(frame - 2);
        place(canvas, chargeModel(), {30.6f, 25}, sized(0.92f).then(rolled(10)).then(turned(tilt * 8)));
    });
    sheet.paintEach(chargeFighterTurn, [](Canvas& canvas, int frame) {
        place(canvas, chargeModel(), {30, 25}, swung(frame ? -84 : -44).then(rolled(8)));
    });
    sheet.paintEach(chargeBall, [](Canvas& canvas, int step) {
        enemyShot(canvas, {12.5f, 12.5f}, 11.6f + static_cast<float>(step), shots::toxic, static_cast<float>(step) / 2);
    });
    sheet.paint(chargeTrail, [](Canvas& canvas) { enemyBeam(canvas, {-60, 6}, {70, 6}, 10, shots::toxic); });
    sheet.paint(drone, [](Canvas& canvas) { place(canvas, droneModel(), {26, 18.5f}, rolled(16)); });
    sheet.paintEach(droneShot, [](Canvas& canvas, int step) {
        enemyShot(canvas, {7.5f, 7.5f}, 7, shots::toxic, static_cast<float>(step) / 2);
    });
    sheet.paintEach(cityFighter, paintFighter);
    sheet.paintEach(cityFighterShot, [](Canvas& canvas, int step) {
        enemyBeam(canvas, {4.6f, 5}, {35.4f, 5}, 9, shots::toxic, static_cast<float>(step) / 2);
    });
    sheet.paintEach(jetStreak, [](Canvas& canvas, int step) { // two lines of light that thin out at both ends
        for (int x = 0; x < canvas.width(); ++x)
            for (int y = 0; y < canvas.height(); ++y) {
                float along = static_cast<float>(x) / 120, ends = std::min(along, 1 - along) * 4;
                float flow =
                    noise(static_cast<float>(x) / 9 + static_cast<float>(step) * 7, static_cast<float>(y) / 2, 3);
                float light = std::min(ends, 1.0f) * (y == 2 || y == 3 ? 0.9f : 0.42f) * (0.5f + flow);
                if (light > 0.2f)
                    canvas.put(x, y, pixelOf(lamp.pick(light, x, y, 0.3f), std::min(light + 0.1f, 0.85f)));
            }
    });
}
