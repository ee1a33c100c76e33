#include "parts.h"

using namespace sheets::metropolisenemies;
using namespace metropolis;

namespace {
// A rocket that stands on its flame, with a gun on each shoulder. The game lays it on its side.
Model podModel(bool blink) {
    Material hull = smooth(facade, 0.9f);
    hull.relief = [](Vec3 p) { return 0.2f - (std::fabs(p.y - 13) < 0.6f ? 0.3f : 0.0f); };
    hull.markings = [](Vec3 p) {
        return p.y > 17                                           ? &coral
               : p.y < -14                                        ? &ink
               : std::fabs(p.y - 2) < 2 || std::fabs(p.y + 9) < 1 ? &coral
                                                                  : nullptr;
    };
    Model pod;
    for (float side : {-1.0f, 1.0f}) {
        pod.add(plate({{side * 8, -6}, {side * 21, -22}, {side * 22, -33}, {side * 7, -20}}, 0, 3, 1), smooth(coral));
        pod.add(capsule({side * 8, 0, 2}, {side * 17, 13, 2}, 7, 6.4f), smooth(chrome));
        pod.add(cylinder({side * 15, 11, 3}, {side * 23, 19, 3}, 4.2f), smooth(ink));
        pod.add(ring({side * 22, 18, 3}, {side, 1, 0}, 4, 1.5f), smooth(amber));
    }
    pod.add(posed(lathe({{-25, 0}, {-25, 8}, {-18, 12}, {4, 13.4f}, {18, 10}, {30, 3.4f}, {33.6f, 0}}), turned(90)),
            hull);
    pod.add(cone({0, -34, 0}, {0, -25, 0}, 10, 6), smooth(ink))
        .add(ring({0, -33, 0}, {0, 1, 0}, 9, 1.6f), smooth(amber));
    for (float y : {-6.0f, 10.0f})
        pod.add(ring({0, y, 0}, {0, 1, 0}, y < 0 ? 12.6f : 12.0f, 1.2f), smooth(chrome));
    return pod.add(sphere({0, 9, 11}, 3.6f), blink ? glowing(coral) : smooth(ink, 1.2f))
        .add(ring({0, 9, 11.6f}, {0, 0, 1}, 4, 1), smooth(amber));
}
void podFlame(Canvas& canvas, float length, float width, int step) {
    const float middle = canvas.middle().x;
    flame(canvas, {middle, -3}, {middle, length}, width, ramps::fire, static_cast<float>(step) * 0.37f, step);
}

// A gun's nest that hovers on two coils; its turret sits at the left end.
Model platformModel() {
    Material deck = riveted(ink, 19, 12, 4);
    deck.shine = 0.6f;
    Model ship;
    ship.add(plate({{-40, -4}, {-34, 3}, {28, 4}, {40, -2}, {34, -11}, {-30, -12}}, 0, 12, 4), deck);
    ship.add(plate({{-36, -3}, {-32, 0}, {30, 1}, {37, -3}}, 8, 6, 1.5f), smooth(amber));
    ship.add(plate({{-2, 2}, {6, 15}, {20, 17}, {28, 4}}, 0, 8, 4), smooth(chrome));
    ship.add(plate({{3, 5}, {8, 13}, {16, 14}, {17, 5}}, 4, 6, 1.5f),
             {.ramp = visor, .shine = 1, .glow = 0.45f, .dither = 0.2f});
    ship.add(plate({{22, 6}, {34, 18}, {40, 18}, {35, 2}}, 0, 1.6f), smooth(amber));
    for (float x : {-18.0f, 20.0f}) {
        ship.add(cone({x, -17, 5}, {x, -10, 5}, 10, 7), smooth(chrome));
        ship.add(cylinder({x, -18.4f, 5}, {x, -16.6f, 5}, 8), glowing(dusk));
    }
    return ship.add(cylinder({-34, -4, 0}, {-34, -4, 14}, 6), smooth(chrome));
}
// Its barrel points right and kicks back when it fires.
void paintTurret(Canvas& canvas, int firing) {
    const float kick = firing ? 4 : 0;
    Model gun;
    gun.add(cylinder({4, 0, 2}, {18.4f - kick, 0, 2}, 3.4f), smooth(chrome));
    for (float x : {9.0f, 12.5f})
        gun.add(ring({x - kick, 0, 2}, {1, 0, 0}, 3.6f, 1.3f), smooth(ink));
    gun.add(cone({14 - kick, 0, 2}, {18.4f - kick, 0, 2}, 3.6f, 5), smooth(amber));
    gun.add(sphere({0, 0, 0}, 12.4f), smooth(coral, 0.9f)).add(ring({0, 0, 2}, {0, 0, 1}, 12.4f, 1.8f), smooth(chrome));
    gun.add(box({-9, 0, 3}, {4, 6, 7}, 2), smooth(ink)).add(sphere({0, 0, 11}, 3.4f), smooth(amber));
    part(canvas, gun, {19, 19});
    if (firing)
        star(canvas, {33, 19}, 7, 7, shots::toxic, 0.3f);
}

// A freighter of the wrong kind. Nose left, the hatch for its mines in its chin.
Model layerModel() {
    Material hull = smooth(amber, 0.8f);
    hull.markings = [](Vec3 p) {
        if (p.x > 26 && p.x < 36) // stripes that warn whoever follows
            return std::fmod(p.x + p.y + 400, 5) < 2.5f ? &ink : nullptr;
        return p.y < -3 ? &ink : std::fabs(p.x + 14) < 0.8f || std::fabs(p.x - 8) < 0.8f ? &coral : nullptr;
    };
    Model ship;
    ship.add(lathe({{-43, 0}, {-42, 5}, {-36, 9}, {-20, 11.4f}, {16, 11.4f}, {34, 8}, {44, 3}, {45, 0}}), hull);
    ship.add(bothSides(capsule({-26, 1, 10.6f}, {22, 1, 10.6f}, 1.6f, 1.6f)), smooth(chrome));
    for (float x = -13; x < 20; x += 8)
        ship.add(bothSides(leaning(x, 3.4f, 4, 8, 12)), smallWindows);
    ship.add(plate({{-34, 6}, {-28, 13}, {-16, 13.4f}, {-10, 8}}, 0, 5, 2),
             {.ramp = visor, .shine = 1, .glow = 0.4f, .dither = 0.2f});
    ship.add(plate({{26, 4}, {38, 15}, {47, 15}, {42, 2}}, 0, 1.4f), smooth(coral));
    ship.add(plate({{28, -4}, {38, -14}, {46, -14}, {42, -2}}, 0, 1.4f), smooth(coral));
    ship.add(cone({-48, -4, 0}, {-36, -4, 0}, 8.4f, 7), smooth(chrome))
        .add(cone({-49, -4, 0}, {-46, -4, 0}, 6, 6), smooth(ink.darker(0.6f)));
    return ship.add(cylinder({44, 0, 0}, {48, 0, 0}, 4), smooth(ink)).add(sphere({47, 0, 0}, 3), glowing(lamp));
}
Pose layerPose(int frame) {
    const float tilt = static_cast<float>(frame - 2) / 2; // -1 nose up, 1 nose down
    return rolled(10 + tilt * 26).then(turned(tilt * 5));
}

Model mineModel(const Material& light) {
    Model mine;
    mine.add(around(capsule({6, 0, 0}, {9.4f, 0, 0}, 1.9f, 0.8f), 8), smooth(chrome));
    mine.add(sphere({0, 0, 0}, 7.6f), smooth(ink, 1)).add(ring({0, 0, 3}, {0, 0, 1}, 5.4f, 1.2f), smooth(amber));
    return mine.add(sphere({0, 0, 5.6f}, 3.6f), light);
}
void paintRing(Canvas& canvas) { // what a mine listens with
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float dx = static_cast<float>(x) - 29.5f, dy = static_cast<float>(y) - 29.5f, away = length(dx, dy);
            float light = away > 30                                ? 0
                          : away > 28                              ? 1
                          : away > 26.6f                           ? 0.6f
                          : away > 18 && std::fmod(away, 4.0f) < 1 ? 0.25f
                                                                   : 0;
            if (light > 0)
                canvas.put(x, y, pixelOf(coral.step(away > 28 ? 5 : 3), light));
        }
}
}

void paintCannons(SpriteSheet& sheet) {
    sheet.paintEach(propelledCannon, [](Canvas& canvas, int blink) { part(canvas, podModel(blink), {25, 35.5f}); });
    sheet.paint(propelledCannonWreck, [](Canvas& canvas) { paintWreck(canvas, podModel(false), {}, 3); });
    sheet.paintEach(podFlameSmall,
                    [](Canvas& canvas, int step) { podFlame(canvas, 19 + static_cast<float>(step) * 2, 17, step); });
    sheet.paintEach(podFlameBlast, [](Canvas& canvas, int step) {
        podFlame(canvas, static_cast<float>(canvas.height()) * 0.98f, 26, step);
    });
    sheet.paintEach(podShot, [](Canvas& canvas, int step) {
        enemyShot(canvas, {4, 4}, 4, shots::toxic, static_cast<float>(step) / 2);
    });
    sheet.paint(turretPlatform, [](Canvas& canvas) { place(canvas, platformModel(), {41, 20}, rolled(8)); });
    sheet.paintEach(turret, paintTurret);
    sheet.paintEach(turretShot, [](Canvas& canvas, int step) {
        enemyShot(canvas, {22, 10}, {1, 10}, 14, shots::toxic, static_cast<float>(step) / 2);
    });
    sheet.paintEach(mineLayer, [](Canvas& canvas, int frame) {
        place(canvas, layerModel(), {50, 17}, layerPose(frame));
    });
    sheet.paint(mineLayerWreck, [](Canvas& canvas) { paintWreck(canvas, layerModel(), layerPose(2), 5); });
    sheet.paintEach(mine, [](Canvas& canvas, int lit) {
        part(canvas, mineModel(lit ? glowing(lamp) : smooth(ink.darker(0.6f))), {10.5f, 10});
    });
    sheet.paint(mineArmed, [](Canvas& canvas) { part(canvas, mineModel(glowing(coral)), {10.5f, 10}, {}, 0xf05058); });
    sheet.paint(mineRing, paintRing);
    sheet.paintEach(mineExplosion, [](Canvas& canvas, int step) {
        constexpr float steps[] = {0.02f, 0.16f, 0.3f, 0.44f, 0.64f, 0.86f};
        explosion(canvas, {.at = {20, 20}, .radius = 28, .step = steps[step], .seed = 5, .fragments = false});
    });
}
