// IceBoss: a lobster of copper, seen from above, its head up. The ice has grown on it, and grows on after its first
// fall. Every piece has its joint at (0, 0) and points right, as on the sheet; the game puts them together.

#include "parts.h"

namespace {
using namespace iceworld;
using namespace sheets::icebosses;

Model shell() { // a broad head shield, then plates that slide under each other
    Material plates = smooth(copper, 0.3f);
    plates.relief = [](Vec3 p) {
        const float seam = std::fabs(std::fabs(p.x) - 20 - (p.y + 50) * 0.16f); // runs out from the tail
        const bool rivet = seam > 2.4f && seam < 3.9f && std::fabs(std::remainder(p.y, 5.0f)) < 0.8f;
        return (seam < 0.7f   ? -0.22f
                : seam < 1.6f ? 0.08f
                : rivet       ? 0.28f
                              : 0.0f)
               + (clouds3(p / 8, 2, 4) - 0.5f) * 0.3f;
    };
    plates.markings = [](Vec3 p) -> const Ramp* { // frost creeps in from the rims
        const float out = length(p.x / 66, (p.y - 6) / 56);
        return out + (clouds3(p / 9, 3, 9) - 0.5f) * 1.1f > 1.02f ? &snow : nullptr;
    };
    Model shell;
    for (float back : {3.0f, 2.0f, 1.0f, 0.0f}) {
        const float wide = 62 - back * 9, y = 8 - back * 14, z = 4 - back * 5;
        shell.add(ellipsoid({0, y, -back * 8}, {wide, 26, 24 - back}), plates);
        shell.add(leftAndRight(shard({wide - 13, y - 8, z}, {wide + 11 - back, y - 19, z + 4}, 7 - back)), ice);
        shell.add(shard({0, -12 - back * 11, z + 10}, {0, -27 - back * 10.5f, 28 - back * 7}, 6, 20), ice); // crest
    }
    for (float y : {16.0f, 6.0f}) // portholes
        shell.add(leftAndRight(ring({37, y, 17}, {0.3f, 0, 1}, 3.6f, 1.3f)), smooth(gunmetal, 0.6f))
            .add(leftAndRight(sphere({37, y, 15.5f}, 3)), glowing(lamp, 0.8f));
    shell.add(leftAndRight(ellipsoid({53, 30, 2}, {20, 21, 17})), plates); // shoulders
    shell.add(leftAndRight(ring({63, 38, 14}, {0.25f, 0.2f, 1}, 10, 2.6f)), smooth(gunmetal, 0.5f));
    shell.add(leftAndRight(shard({42, 42, 6}, {35, 59, 14}, 6, 7)), ice);
    shell.add(ring({0, 12, 21}, {0, 0, 1}, 16, 3.6f), smooth(gunmetal, 0.5f)); // the furnace, behind bars
    shell.add(ellipsoid({0, 12, 18}, {14, 14, 9}), glowing(lamp));
    for (float x : {-7.0f, 0.0f, 7.0f})
        shell.add(capsule({x, -2, 26}, {x, 26, 26}, 1.3f, 1.3f), smooth(gunmetal));
    shell.add(leftAndRight(ring({25, -17, 15}, {0.3f, -0.3f, 1}, 8, 2.2f)), smooth(gunmetal, 0.5f)); // hidden arms
    shell.add(leftAndRight(sphere({25, -17, 11}, 6.4f)), dull(soot));
    // The head: a cowl with two brows of ice over the open mouth
    shell.add(ellipsoid({0, 43, 6}, {27, 15, 14}), plates);
    shell.add(leftAndRight(sphere({14, 42, 17}, 4)), glowing(lamp));
    shell.add(leftAndRight(shard({5, 39, 19}, {25, 52, 21}, 4, 2, 0.8f)), ice);
    shell.add(ellipsoid({0, 55, 10}, {15, 10, 12}), smooth(gunmetal, 0.5f));
    shell.add(ellipsoid({0, 58, 20}, {11, 7, 6}), dull(soot));
    return shell;
}

// Links overlap each other in a row, and the largest one is the hand behind the claws: dark, so that those stand out.
Model link(int form) {
    Model link;
    if (form == 0) { // a studded iron boss in a copper rim
        Material iron = smooth(gunmetal.darker(0.85f), 0.4f);
        iron.relief = [](Vec3 p) {
            const float out = length(p.x, p.y), spoke = std::fabs(std::remainder(std::atan2(p.y, p.x) / pi * 4, 1.0f));
            return out > 8 && out < 13.5f && spoke < 0.1f ? -0.35f : std::fabs(out - 8) < 0.8f ? 0.25f : 0.0f;
        };
        link.add(around(sphere({17.5f, 0, 0}, 3), 12, 15), smooth(copper.darker(0.75f), 0.5f));
        link.add(sphere({0, 0, 0}, 17.5f), iron);
        link.add(ring({0, 0, 5}, {0, 0, 1}, 15.6f, 2.4f), smooth(copper, 0.5f));
        link.add(around(sphere({11, 0, 13}, 1.7f), 8, 22.5f), smooth(copper, 0.6f));
        return link;
    }
    Material ball = smooth(gunmetal.darker(0.8f), 0.3f), frozen = ice;
    ball.relief = [](Vec3 p) { return std::fabs(length(p.x, p.y) - 8) < 1.2f ? 0.3f : 0.0f; };
    frozen.relief = [](Vec3) { return -0.34f; };
    link.add(sphere({0, 0, 0}, 14.5f), ball);
    link.add(around(shard({9, 0, 2}, {20.5f, 0, 7}, 5.5f, 2), 8, 11), frozen);
    link.add(ring({0, 0, 9}, {0, 0, 1}, 10, 2.2f), smooth(copper, 0.5f));
    link.add(shard({0, 0, 9}, {1, 1, 16}, 4, 3, 0.8f), ice);
    return link;
}

enum class Heart { none, alive, dead };
Model pincerBase(int form, Heart heart) { // with a heart it is the weak point
    Model base;
    base.add(box({7.5f, 0, 0}, {8, 9, 8}, 3), smooth(soot));
    base.add(sphere({7, 0, 6}, 4), smooth(copper));
    base.add(aboveAndBelow(capsule({2, 10, 4}, {15, 10, 4}, 4, 3)), form ? ice : smooth(copper));
    if (heart == Heart::none)
        return base;
    base.add(ellipsoid({7.5f, 0, 8}, {7, 8.5f, 6}), heart == Heart::alive ? glowing(lamp) : dull(soot));
    if (heart == Heart::dead)
        for (Vec3 tip : {Vec3{2, 6, 15}, Vec3{12, 5, 15}, Vec3{4, -6, 15}, Vec3{12, -4, 15}}) // its glass is broken
            base.add(shard(tip - Vec3{0, 0, 3}, mix(tip, {7.5f, 0, 15}, 0.5f), 1.6f, 2, 0.9f),
                     smooth(copper.darker(0.7f)));
    return base;
}

Model pincer(int form) { // the upper one; its cutting edge lies along y = 0
    const std::vector<Vec2> teeth{{8, 8}, {9, 0}, {13, 4}, {17, 0}, {21, 5}, {26, 0}, {30, 4}, {39, 0}, {34, 10}};
    const std::vector<Vec2> sickle{{0, 3},  {2, 12}, {10, 18}, {22, 19}, {32, 14},
                                   {39, 1}, {31, 7}, {20, 9},  {11, 6},  {7, 1}};
    Material plate = smooth(copper, 0.5f);
    plate.relief = [](Vec3 p) {
        return std::fabs(std::remainder(p.x * 0.9f + p.y * 0.5f, 11.0f)) < 0.7f ? -0.25f : 0.0f;
    };
    Model claw;
    claw.add(::plate(teeth, 7, 3, 2), ice);
    claw.add(::plate(sickle, 9, 5, 4.6f), form ? ice : plate);
    if (form)
        claw.add(shard({12, 12, 12}, {37, 7, 14}, 5, 2, 0.8f), ice);
    else
        claw.add(shard({28, 14, 11}, {39, 2, 12}, 3.4f, 2, 0.9f), ice);
    claw.add(sphere({4, 4, 12}, 3.6f), smooth(gunmetal, 0.6f));
    return claw;
}

Model leg(int segment) { // the last one ends in a spike
    const float end = segment == 0 ? 36 : segment == 1 ? 27 : 20;
    Model leg;
    leg.add(capsule({0, 0, 0}, {end, 0, 0}, 3.4f, 3), smooth(gunmetal));
    leg.add(capsule({8, 0, 2}, {end - 7, 0, 2}, 4.6f, 4), smooth(copper, 0.5f));
    if (segment < 2)
        leg.add(cylinder({end * 0.5f - 1, 0, 2}, {end * 0.5f + 1, 0, 2}, 5), smooth(gunmetal, 0.6f));
    leg.add(sphere({1.5f, 0, 4}, 3), smooth(gunmetal, 0.6f));
    if (segment == 2)
        leg.add(shard({14, 0, 0}, {49, 0, 0}, 4.6f, 1, 0.8f), ice);
    return leg;
}

Model antenna(bool tip) { // its tip carries an eye
    Model antenna;
    for (float x = 1; x < (tip ? 14 : 46); x += 5.5f)
        antenna.add(capsule({x, 0, 0}, {x + 3.5f, 0, 0}, 2.7f, 2), smooth(copper));
    if (tip)
        antenna.add(sphere({20, 0, 0}, 6.4f), smooth(copper, 0.5f)).add(sphere({21, 0, 3}, 4.6f), glowing(lamp));
    return antenna;
}

Model jaw(bool upper) { // the upper one has the palate behind it
    Model jaw;
    if (upper)
        jaw.add(box({0, -2, -4}, {9, 4, 1}), dull(soot));
    jaw.add(plate({{-12, 0.5f}, {-11, 4}, {-5, 6}, {5, 6}, {11, 4}, {12, 0.5f}}, 0, 4, 2.4f), smooth(copper, 0.5f));
    jaw.add(leftAndRight(plate({{1, 2}, {2.5f, -1}, {4, 2}, {6, 2}, {7.5f, -2}, {9, 2}}, 3, 1, 0.5f)), ice);
    return jaw;
}
}

void paintWalker(SpriteSheet& sheet) {
    const auto paint = [&](Rect piece, const Model& model, Vec2 joint, const Pose& pose = {}) {
        sheet.paint(piece, [&](Canvas& canvas) { part(canvas, model, joint, pose); });
    };
    paint(iceBossShell, shell(), {75, 60});
    for (int form : {0, 1}) {
        paint(iceBossLink[form], link(form), {21, 21});
        paint(iceBossPincerBase[form], pincerBase(form, Heart::none), {0, 15});
        paint(iceBossWeakPoint[form], pincerBase(form, Heart::alive), {0, 15});
        paint(iceBossWeakPointDead[form], pincerBase(form, Heart::dead), {0, 15});
        paint(iceBossPincer[form], pincer(form), {0, 19});
    }
    for (int segment : {0, 1, 2})
        paint(iceBossLeg[segment], leg(segment), {0, 6});
    paint(iceBossAntennaStalk, antenna(false), {0, 4});
    paint(iceBossAntennaTip, antenna(true), {0, 7});
    paint(iceBossJawUpper, jaw(true), {12.5f, 6.5f});
    paint(iceBossJawLower, jaw(false), {12.5f, 6.5f}, turned(180));
}
