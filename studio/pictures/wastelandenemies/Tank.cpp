#include "parts.h"

using namespace sheets::wastelandenemies;
using namespace wasteland;

namespace {
// A fort on tracks, the same to both sides; it stands on the lower edge. The cannon's hinge lies behind it, 36 px up.
void paintHull(Canvas& canvas, int step) {
    float roll = static_cast<float>(step) / 4;
    Material armour = painted(ivory, 0.6f), plates = painted(patina, 0.64f);
    armour.relief = [](Vec3 p) { return std::fabs(std::fmod(std::fabs(p.x), 11) - 5.5f) < 0.5f ? -0.2f : 0.0f; };
    plates.relief = [](Vec3 p) {
        float x = std::fabs(p.x);
        return std::fabs(x - 15) < 0.6f || std::fabs(x - 30) < 0.6f         ? -0.24f
               : std::fabs(x - 16.2f) < 0.6f || std::fabs(x - 31.2f) < 0.6f ? 0.12f
                                                                            : 0.0f;
    };
    Model tank;
    // Tracks: a belt of cleats round five wheels
    Material belt = metal;
    belt.relief = [roll](Vec3 p) {
        float place = (p.y > 8 ? -p.x : p.x) / 6 + (p.y > 8 ? -roll : roll) + 40;
        return place - std::floor(place) < 0.4f ? 0.24f : -0.2f;
    };
    tank.add(without(box({0, 8.6f, 0}, {48, 8.2f, 9}, 7.6f), box({0, 8.6f, 8}, {45, 5.4f, 9}, 5)), belt);
    tank.add(box({0, 8.6f, -3}, {45, 6, 7}, 5), dull(gunmetal));
    for (float x : {-38.0f, -19.0f, 0.0f, 19.0f, 38.0f}) {
        Material wheel = painted(oxide, 2);
        wheel.relief = [=](Vec3 p) { // spokes turn with the belt
            float spoke = std::atan2(p.y - 8.6f, p.x - x) / (2 * pi) * 4 + roll;
            return spoke - std::floor(spoke) < 0.4f ? 0.16f : -0.12f;
        };
        tank.add(cone({x, 8.6f, 5}, {x, 8.6f, 9}, 6.6f, 6), wheel).add(sphere({x, 8.6f, 8}, 2.4f), steel);
    }
    // Skirt with ram teeth at both ends, the casemate, and the ring that the cannon turns in
    tank.add(plate({{-49, 15}, {-43, 21.4f}, {43, 21.4f}, {49, 15}, {40, 13}, {-40, 13}}, 7, 4, 1.4f), plates);
    tank.add(plate({{-34, 20}, {-27, 29.6f}, {-13, 33}, {13, 33}, {27, 29.6f}, {34, 20}}, 0, 10, 3), armour);
    tank.add(leftAndRight(cone({42, 18, 9}, {49.4f, 12, 9}, 3, 0.4f)), bone);
    for (float x : {4.6f, 13.8f}) // windows of the furnace
        tank.add(leftAndRight(box({x, 25, 9.4f}, {2.9f, 2, 1.6f}, 1)), glowing(acid));
    tank.add(box({0, 29.4f, 9}, {17, 1, 1.6f}, 0.6f), metal);
    tank.add(leftAndRight(rod({24, 26}, {25, 39}, 1.9f, 1.6f, -4)), metal)
        .add(leftAndRight(cone({25, 38, -4}, {25, 41, -4}, 2.6f, 2.6f)), painted(oxide, 2));
    tank.add(ellipsoid({0, 33, 0}, {13, 9.4f, 9}), plates).add(ring({0, 33, 0}, {0, 1, 0}, 13, 1.5f), metal);
    tank.add(leftAndRight(box({5.4f, 36.4f, 7}, {2.8f, 1, 3}, 0.6f)), glowing(hazard)); // it squints
    place(canvas, tank, {50, 44.4f}, {}, ink);
}

void paintBarrel(Canvas& canvas, int glow) {
    Material pipe = painted(oxide, 0.62f);
    pipe.relief = [](Vec3 p) { return std::fabs(std::fmod(p.x + 60, 5)) < 1 ? -0.16f : 0.04f; };
    Model gun;
    gun.add(cone({4, 0, 0}, {16, 0, 0}, 6.4f, 9), metal)
        .add(cylinder({-11, 0, 0}, {6, 0, 0}, 5.4f), pipe)
        .add(cone({-15, 0, 0}, {-8, 0, 0}, 8.6f, 6.4f), steel)
        .add(cone({-15.4f, 0, 0}, {-12, 0, 0}, 5.4f, 4), glow ? glowing(acid) : dull(gunmetal));
    for (float x : {-5.0f, 0.0f, 5.0f})
        gun.add(ring({x, 0, 0}, {1, 0, 0}, 5.8f, 1.1f), glow && (x < 0) == (glow == 1) ? glowing(acid) : metal);
    part(canvas, gun, {16, 10}, {}, ink);
}

// How far the beam reaches up and down from its middle; it is the same in the flash at the muzzle.
constexpr float beamHalf[] = {12.6f, 14.8f, 13.8f};

void paintBeam(Canvas& canvas, int step) {
    enemyBeam(canvas, {-9, 15}, {static_cast<float>(canvas.width()) + 9, 15}, beamHalf[step] * 2, shots::toxic,
              static_cast<float>(step) / 3);
}

void paintFlash(Canvas& canvas, int step) { // the last column belongs to another picture
    enemyShot(
        canvas, shots::toxic, beamHalf[step],
        [&](float x, float y) {
            float out = ramped(14.5f, 0, x), half = beamHalf[step] * std::sqrt(1 - (1 - out) * (1 - out) * 0.86f);
            return x > 14 ? 0.0f : half - std::fabs(y - 15);
        },
        static_cast<float>(step) / 3);
}
}

void paintTank(SpriteSheet& sheet) {
    sheet.paintEach(blastTankHull, paintHull);
    sheet.paintEach(blastTankBarrel, paintBarrel);
    sheet.paintEach(blastTankCharge, [](Canvas& canvas, int step) { // sparks are drawn into a ball that grows
        float t = static_cast<float>(step);
        sparks(canvas, {.at = {10, 10},
                        .near = 9 - t * 1.1f,
                        .far = 10.6f - t,
                        .count = 9,
                        .length = 3,
                        .seed = step,
                        .ramp = &acid});
        orb(canvas, {10, 10}, 2.6f + t * 1.1f, acid, t / 5);
    });
    sheet.paintEach(blastTankBeam, paintBeam);
    sheet.paintEach(blastTankMuzzleFlash, paintFlash);
}
