// The giant, put together from the cars of the express: limbs of chrome ribs under enamelled roofs, hubs for joints,
// and the front car for a head. The game hangs its limbs on each other: each points right, begins with a whole hub
// inside its picture and ends in a narrow knuckle 6 px beyond its joint, so that no straight cut shows in any pose.

#include "parts.h"

using namespace sheets::metropolisenemies2;
using namespace metropolis;

namespace {
Model upperArm() { // the middle of a car, its roof on top
    Model arm;
    arm.add(plate({{20, -30}, {20, 20}, {92, 20}, {113, 6}, {113, -8}, {92, -30}}, 0, 15, 4), ribs(7));
    arm.add(box({66, 7, 0}, {31, 9, 17}, 2), smooth(ink))
        .add(cylinder({24, 22, 2}, {98, 22, 2}, 12), enamel(amber, 22, 25, 16));
    for (float x = 56; x < 90; x += 12)
        arm.add(leaning(x, 0, 7, 11, 19), smallWindows);
    arm.add(neonTube({40, -4, 16}, {100, -4, 16}), glowing(rose));
    arm.add(capsule({60, -25, 14}, {92, -25, 14}, 3, 3), smooth(chrome))
        .add(capsule({66, -25, 17}, {86, -25, 17}, 2.4f, 2.4f), smooth(ink));
    return arm.add(hub({25.5f, 0}, 31, 17));
}
Model forearm() { // widens towards the wrist like a gauntlet
    Model arm;
    arm.add(plate({{12, -18}, {12, 18}, {100, 27}, {100, -31}}, 0, 18, 6), ribs(7));
    arm.add(plate({{20, 10}, {26, 28}, {108, 35}, {113, 24}, {106, 8}}, 3, 19, 5), enamel(amber, 21, 25, 22));
    arm.add(chevrons(54, -12, 9, 7, 18), smooth(ink));
    arm.add(plate({{98, -32}, {98, 32}, {113, 27}, {113, -27}}, 2, 20, 4), fluted(chrome, 7, true));
    arm.add(neonTube({20, 5, 18}, {98, 3, 20}), glowing(rose));
    return arm.add(hub({17.5f, 0}, 23, 22));
}
Model hand(bool open) { // the lamp on its back is the weak spot
    Model m;
    m.add(box({27, 0, 0}, {23, 25, 15}, 8), smooth(ink)).add(sphere({7, 0, 4}, 11), smooth(chrome));
    m.add(plate({{4, 8}, {10, 27}, {44, 30}, {50, 12}}, 6, 14, 4), smooth(amber));
    for (float y : {21.0f, 7.0f, -7.0f, -21.0f}) {
        m.add(open ? limb({{44, y, 6}, {62, y * 1.3f, 12}, {78, y * 1.5f, 6}}, 7.5f, 4.5f)
                   : limb({{42, y, 4}, {58, y, 10}, {50, y, 20}}, 7.5f, 6.5f),
              smooth(chrome));
        if (!open)
            m.add(ring({56, y, 14}, {1, 0, 0.4f}, 7, 1.2f), smooth(ink));
    }
    m.add(limb({{14, -23, 9}, {35, -35, 16}, {52, open ? -40.0f : -22.0f, 18}}, 8, 5.5f), smooth(chrome));
    return m.add(ring({26, 0, 18}, {0, 0, 1}, 12.5f, 3), smooth(chrome)).add(sphere({26, 0, 13}, 11), glowing(lamp));
}

Model head(bool broken) { // the front car, with a neck and an ear
    Model m;
    m.add(expressFront(broken, false), moved(0, -92).then(sized(0.38f)).then(otherSide));
    m.cut(plate({{-30, -40}, {-22, -20}, {-6, -10}, {10, -10}, {10, -40}}, 0, 40, 0));
    m.cut(plate({{-22, 40}, {-6, 26}, {-1, 8}, {10, 8}, {10, 40}}, 0, 40, 0));
    for (float x : {-17.0f, -10.0f, -4.0f})
        m.add(capsule({x, -8, -2}, {x - 1, -36, -4}, 4, 4.6f), smooth(x < -12 ? ink : chrome));
    m.add(hub({-14, -3}, 11, 11));
    return m.add(plate({{-24, 4}, {-4, 34}, {0, 34}, {-8, 0}}, 12, 2, 1), smooth(chrome));
}

Model leg() { // a car on end; its foot is the front car's jaw
    Model one;
    one.add(plate({{-20, 62}, {-24, 108}, {22, 108}, {18, 62}}, 0, 18, 6), fluted(chrome, 7, true));
    one.add(plate({{-30, 14}, {-18, 66}, {18, 66}, {29, 14}}, 0, 20, 6), fluted(chrome, 7, true));
    one.add(plate({{-27, 28}, {-19, 62}, {-4, 62}, {-8, 28}}, 10, 18, 5), enamel(amber, 40, 50));
    one.add(plate({{-36, 0}, {-34, 10}, {-22, 24}, {28, 24}, {31, 0}}, 2, 24, 4), smooth(ink));
    for (float x = -30; x < 0; x += 8)
        one.add(capsule({x + 3, 16, 26}, {x, 3, 26}, 2.6f, 1.8f), smooth(chrome));
    one.add(capsule({-22, 21, 25}, {27, 21, 25}, 2.8f, 2.8f), smooth(amber));
    one.add(neonTube({12, 32, 20}, {8, 60, 19}), glowing(rose));
    return one.add(hub({-2, 68}, 16, 20));
}
Model body() { // its feet stand at height 0
    Model m;
    m.add(leg(), moved(29, 0, -26)).add(leg(), moved(-24, 0, 4));
    m.add(plate({{-14, 104}, {-6, 40}, {14, 40}, {20, 104}}, -30, 6, 4), smooth(ink)); // a coupling hangs between them
    m.add(limb({{4, 100, -18}, {6, 74, -16}, {4, 50, -16}}, 6, 4), fluted(chrome, 5))
        .add(hub({4, 46}, 9, 3), moved(0, 0, -14));
    for (float y : {100.0f, 107.0f, 114.0f, 121.0f})
        m.add(box({0, y, -2}, {38, 3, 21}, 2), smooth(y > 110 ? chrome : ink));
    m.add(plate({{-40, 122}, {-58, 150}, {-57, 178}, {57, 178}, {59, 142}, {42, 120}}, -4, 24, 9), ribs(7));
    m.add(box({0, 158, 2}, {56, 9, 20}, 2), smooth(ink));
    for (float x = -53; x < 45; x += 15)
        m.add(leaning(x, 152, 9, 164, 24), smallWindows);
    m.add(plate({{-59, 168}, {-56, 186}, {-40, 199}, {42, 199}, {59, 168}}, 0, 24, 8), enamel(amber, 184, 30));
    m.add(neonTube({-52, 146.5f, 22}, {54, 146.5f, 22}), glowing(rose))
        .add(chevrons(-42, 134, 7, 7, 21), smooth(amber));
    return m.add(hub({-7, 184}, 14, 22));
}

// Limbs are turned all the way round, but their roofs stay up: the light comes from the front and a little from there.
void limbPart(Canvas& canvas, const Model& model) {
    Canvas layer(canvas.width(), canvas.height());
    draw(layer, model, {.origin = {6, canvas.middle().y}, .light = {-0.24f, 0.72f, 0.65f}, .exposure = -0.04f});
    layer.outline(painter::darkRim, 0.9f);
    canvas.stamp(layer, 0, 0);
}
}

void paintRobot(SpriteSheet& sheet) {
    sheet.paint(robotBody, [](Canvas& canvas) { draw(canvas, body(), {.origin = {60, 200}}); });
    sheet.paint(robotHead, [](Canvas& canvas) { draw(canvas, head(false), {.origin = {80, 35}}); });
    sheet.paint(robotHeadBroken, [](Canvas& canvas) { draw(canvas, head(true), {.origin = {70, 35}}); });
    sheet.paint(robotUpperArm, [](Canvas& canvas) { limbPart(canvas, upperArm()); });
    sheet.paint(robotForearm, [](Canvas& canvas) { limbPart(canvas, forearm()); });
    for (bool open : {false, true}) {
        Canvas either(90, 90);
        limbPart(either, hand(open));
        sheet.place(robotLeftHand[open], either);
        sheet.place(robotRightHand[open], either);
        if (open)
            continue;
        either.recolor([](Rgb color, int, int) { return coral.blend(0.35f + brightness(color) * 0.9f); });
        sheet.place(robotHandHit, either);
    }
}
