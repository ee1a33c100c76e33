// The robot with the scythe. The game hangs its limbs on each other and turns them, so each is painted hanging down
// from its joint, lit from the front, with round ends where the next one begins.

#include "parts.h"

using namespace sheets::wastelandenemies;
using namespace wasteland;

namespace {
const Material armour = painted(ivory), rusted = painted(oxide);

// The origin is the upper joint, and the rod ends at y = -27. Model y points up and canvas y down,
// so with the joint at (7.5, 3) the lower end lands at y = 30. A new length moves the place where
// the next limb meets it.
Model arm() { // both halves of it
    return Model()
        .add(joined(rod({0, 0}, {0, -27}, 2.4f, 2.4f, -2), sphere({0, 0, 0}, 3.4f)), metal)
        .add(plate({{-5.8f, -3}, {0, -6}, {6.2f, -4}, {5.4f, -12}, {2.2f, -23}, {-2.2f, -23}, {-5, -13}}, 0, 4, 3),
             armour)
        .add(rod({0.2f, -9}, {0, -19}, 1.2f, 0.6f, 4), dull(gunmetal))
        .add(sphere({0, 0, 3.2f}, 1.4f), glowing(acid));
}
Model leg() {
    return Model()
        .add(joined(rod({0, 0}, {0, -29}, 2.6f, 2.6f, -2), sphere({0, 0, 0}, 3.6f)), metal)
        .add(rod({5, -3}, {2.8f, -26}, 1.4f, 1, -1), steel)
        .add(plate({{-6, -5}, {-1, -7}, {4.6f, -5}, {4.6f, -13}, {2, -24}, {-2, -25}, {-5, -15}}, 0, 4.5f, 3), armour)
        .add(rod({-4.6f, -3}, {-4.4f, -10}, 1.8f, 0.7f, 4), rusted) // knee guard
        .add(sphere({0, 0, 3.6f}, 1.5f), glowing(acid));
}
// The toes point left to x = -17.4, which is why its joint sits far to the right, at 18.2, in
// paintRobot.
Model foot() {
    return Model()
        .add(rod({0, 0}, {1, -6}, 2.8f, 3.6f), metal)
        .add(plate({{-17.4f, -10}, {-9, -5}, {0, -2}, {6.6f, -7}, {6.6f, -10}, {-3, -8.6f}}, 0, 4, 1.6f), rusted)
        .add(rod({-9, -7.6f}, {-17, -9.4f}, 2.2f, 0.6f, 4), bone);
}
enum class Grip { fist, loose, aiming };
// All three grips share the palm and the joint at the origin, so one can take another's place
// without a shift.
Model hand(Grip grip) {
    Model m = Model().add(rod({0, 0}, {-1, -5}, 2.8f, 4.2f), metal);
    if (grip == Grip::aiming) { // the fingers fold back, and a muzzle comes out between them
        m.add(leftAndRight(limb({{3.4f, -5, 2}, {6.4f, -9, 2}, {5.4f, -14, 2}}, 2, 0.9f)), bone)
            .add(cone({-0.6f, -6, 2}, {-0.6f, -17, 2}, 3.4f, 4.4f), steel)
            .add(cone({-0.6f, -11, 2}, {-0.6f, -13, 2}, 4.6f, 4.6f), rusted)
            .add(sphere({-0.6f, -17.6f, 3}, 3.6f), glowing(ramps::magenta));
        // It leaves here because the folded fingers are already on; the loop below would lay three
        // more over the muzzle.
        return m;
    }
    for (float x : {-6.0f, -2.6f, 0.8f})
        m.add(grip == Grip::fist ? rod({x, -5.4f}, {x, -11}, 2, 1.8f, 3)
                                 : limb({{x + 2, -6, 3}, {x - 0.5f, -10, 3}, {x + 0.5f, -13.4f, 3}}, 1.8f, 0.7f),
              bone);
    return m;
}
Model torso() {
    Material furnace{.ramp = acid, .shine = 0, .glow = 1, .dither = 0.5f, .relief = [](Vec3 p) {
                         return (clouds3(p / 4, 2, 3) - 0.5f) * 0.9f - 0.26f;
                     }};
    Model m;
    m.add(limb({{6, 30, -2}, {9, 12, -2}, {5, -10, -2}, {1, -32, -2}}, 3.2f, 3.4f), metal);
    // The vertebrae follow the metal limb above: x stays 9 down to y = 13, then slides left with
    // y, from 8.3 at y = 7.5 to 1.4 at -31. If the limb is bent another way, this formula has to
    // follow.
    for (float y = 24; y > -33; y -= 5.5f) // its spine
        m.add(ellipsoid({y > 10 ? 9.0f : 1 + (y + 33) * 0.18f, y, 0}, {4, 1.8f, 4}), bone);
    m.add(ellipsoid({-1, 6, 0}, {9, 15, 7}), furnace);
    // Four ribs, each 6.4 lower than the last. Their front ends move right by 1.5 each time, from
    // -9 to -4.5, so the cage narrows towards the waist.
    for (float i = 0, y = 17; i < 4; ++i, y -= 6.4f)
        m.add(limb({{10, y, 2}, {0, y - 2, 9}, {i * 1.5f - 9, y - 4, 7}, {i * 1.5f - 11.6f, y - 8, 2}}, 2.2f, 1.2f),
              bone);
    m.add(rod({-3, -11}, {-5, -31}, 1.6f, 1.6f, 1), steel);
    m.add(plate({{-13.4f, 20}, {-10, 30}, {9, 31}, {13.4f, 23}, {11.6f, 13}, {6, 19}, {-3, 17}, {-9, 13}}, 4, 7, 4),
          rusted);
    return m.add(rod({-11, 24}, {-2, 29}, 1.2f, 1, 11), bone);
}
Model pelvis() {
    return Model()
        .add(plate({{-8, 1}, {8, 1}, {13.4f, -2}, {5, -8}, {-5, -8}, {-13.4f, -2}}, 0, 6, 3), metal)
        .add(plate({{-12.6f, 0.4f}, {-4, 1}, {-1, -8}, {-7, -5.6f}}, 6, 2, 1.4f), armour);
}
// Besides the robot's own head picture, the second form uses this model too, at 1.14 times the
// size, so a change here shows in both.
Model head() { // a skull under a cowl
    Model m;
    m.add(joined(rod({2, -2}, {1, 5}, 3, 4, -2), ellipsoid({0, 11, -2}, {8, 9, 5})), metal);
    m.add(joined(ellipsoid({-3.6f, 11, 0}, {6, 6, 6}), plate({{-9, 9}, {0, 9}, {1, 4.6f}, {-3, 1}, {-8, 2}}, 0, 5, 2)),
          bone);
    for (float x : {-7.6f, -5.2f, -2.8f}) // teeth
        m.add(box({x, 5, 5.2f}, {0.5f, 1.8f, 0.6f}), dull(gunmetal));
    m.add(ellipsoid({-5.4f, 11, 4.8f}, {3.4f, 2.8f, 2.8f}), dull(gunmetal));
    // The glow lies further forward than the dark socket, z up to 8.6 against 7.6, or it would be
    // swallowed by it.
    m.add(ellipsoid({-6, 11, 7.6f}, {2.1f, 1.4f, 1}), glowing(acid));
    return m.add(plate({{-10, 15}, {-6, 20}, {1, 22}, {10, 21}, {8, 12}, {9, -1}, {4, 0}, {2, 8}, {-2, 14}}, 3, 7, 4),
                 painted(oxide, 0.68f, -0.1f));
}

Model blade(float open) { // its joint is the upper right corner; it unfolds out of the shaft
    std::vector<Vec3> edge, back;
    // An eighth is exact in binary, so t meets 1 exactly and the tip is the ninth point.
    for (float t = 0; t <= 1; t += 0.125f) {
        // open stretches only the height: the tip hangs at y = -12.8 with a third open and at
        // -30.4 when fully open, while the bulge to the left stays the same.
        edge.push_back({-7.4f - 7 * std::sin(std::pow(t, 0.8f) * 2.5f), -4 - t * 26.4f * open, 2});
        // The back starts 4.2 to the right of the edge and closes in on it towards the tip, which
        // makes the blade pointed. It lies 2 further back, so the glowing edge stays in front.
        back.push_back(edge.back() + Vec3{4.2f * (1 - t), t, -2});
    }
    return Model().add(limb(back, 3.4f, 0.8f), steel).add(limb(edge, 1.2f, 0.8f), glowing(acid));
}
// The sign of to gives the direction, its size the length. Bands sit at 4, 13, 22 and so on from
// the hand, whatever the length, so they stay in place while the shaft grows.
Model shaft(float to) {
    Model m;
    m.add(rod({0, 0}, {to, 0}, 1.3f, 1.3f), painted(oxide, 0.7f, 0.06f));
    // The loop counts distances without a sign and copysign puts them on the right side: with to =
    // -8 the one band runs from -4 to -6.
    for (float x = 4; x < std::fabs(to); x += 9)
        m.add(rod({std::copysign(x, to), 0}, {std::copysign(x + 2, to), 0}, 1.7f, 1.7f), metal);
    return m;
}

// A sled of blades. From below its thorns show, from above its deck, where the robot stands.
void paintBoard(Canvas& canvas, int step) {
    // One tilt for each picture. The step is used as an index unchecked, so the sheet must have no
    // more than five pictures of the board.
    constexpr float tilts[] = {-64, -32, 4, 28, 46};
    Material deck = painted(gunmetal, 0.62f, 0.08f), rim = painted(oxide, 0.7f);
    deck.relief = [](Vec3 p) {
        float along = p.x + 60 - std::floor((p.x + 60) / 8) * 8;
        return along < 1 ? -0.2f : along < 2 ? 0.2f : 0.08f;
    };
    // A plate is drawn upright, so it is rolled by 90 degrees to lie flat and only then lifted;
    // the outline's y becomes depth. The outlines start and end at 0, so that bothSides closes
    // them along the middle.
    auto lying = [](const std::vector<Vec2>& outline, float high, float thick) {
        return posed(plate(outline, 0, thick, thick * 0.8f), rolled(90).then(moved(0, high)));
    };
    Model m;
    m.add(
        bothSides(lying(
            {{-38, 0}, {-26, 6}, {-12, 7}, {-17, 10.4f}, {2, 8}, {16, 8.6f}, {12, 11.6f}, {34, 9.4f}, {39, 6}, {34, 0}},
            0, 1.5f)),
        rim);
    m.add(bothSides(lying({{-25, 0}, {-18, 4}, {30, 6.4f}, {30, 0}}, 1.3f, 1)), deck);
    m.add(capsule({-39, 0.6f, 0}, {-27, 1.2f, 0}, 0.8f, 2.6f), steel); // its beak
    m.add(capsule({-8, 2.4f, 0}, {18, 2.4f, 0}, 1, 1), glowing(acid));
    m.add(bothSides(cone({28, -1, 6}, {37, -1, 6}, 3, 4)), metal)
        .add(bothSides(sphere({36.4f, -1, 6}, 3)), glowing(acid));
    for (float x : {-20.0f, -2.0f, 16.0f})
        m.add(rod({x, -1}, {x + 5, -8}, 2.6f, 0.4f), bone);
    // The two pictures with a negative tilt sit 1.4 px lower than the others.
    place(canvas, m, {40, tilts[step] < 0 ? 10.0f : 8.6f}, rolled(tilts[step]), ink);
}

// What is left of it after the lightning: a skull, ribs and a scythe in a cloak that burns and never burns up.
void paintSecondForm(Canvas& canvas, int step) {
    // One swing takes two steps: wind is about 0.56 at step 0 and -0.56 at step 1.
    float phase = static_cast<float>(step) / 2, wind = std::sin(phase * 2 * pi + 0.6f);
    static const Ramp cloth{0x0a1412, 0x142620, 0x1e3c2c, 0x2e5a38, 0x4c8444, 0x88bc54};
    auto cloak = [&](float x, float y) { // how deep a place lies in it
        // down is 0 at y = 12 and 1 at y = 100. Its square keeps the shoulders almost still and
        // lets the hem swing by up to 3.7 px.
        float down = (y - 12) / 88, sway = (wind * 3 + 2) * down * down;
        // Above y = 12 down is negative, and a fractional power of that is not a number, hence the
        // limit at 0.
        float left = mix(23, 13, std::pow(std::max(down, 0.0f), 1.4f)) + sway,
              right = mix(45, 56, std::pow(std::max(down, 0.0f), 0.6f)) + sway;
        float rag = (noise(x / 3.4f - sway, 3 + phase * 3, 7) - 0.3f) * 34 * ramped(0.2f, 1, down);
        // The smallest distance to the left side, right side, torn hem and sloping shoulders.
        // Positive means inside, and the last pixel before an edge, below 1, becomes the ink
        // outline.
        return std::min({x - left, right - x, 97 - rag - y, y - 22 - std::fabs(x - 34) * 0.3f});
    };
    for (int y = 0; y < 100; ++y)
        for (int x = 0; x < 60; ++x) {
            float px = static_cast<float>(x), py = static_cast<float>(y), deep = cloak(px, py);
            if (deep <= 0)
                continue;
            float fold = std::sin((px - 34 - wind * py * 0.03f) * (0.95f - py * 0.004f) + std::sin(py / 13) * 1.4f);
            canvas.put(x, y,
                       pixelOf(deep < 1 ? ink : cloth.pick(0.34f + fold * 0.3f - (px - 30) * 0.006f, x, y, 0.3f)));
        }
    Canvas bones(60, 100);
    Model chest;
    chest.add(ellipsoid({0, 0, 0}, {8, 13, 6}),
              {.ramp = acid, .shine = 0, .glow = 1, .dither = 0.5f, .relief = [](Vec3 p) {
                   return (clouds3(p / 4, 2, 3) - 0.5f) * 0.9f - 0.2f;
               }});
    for (float i = 0, y = 12; i < 5; ++i, y -= 5.6f)
        chest.add(limb({{9, y, 2}, {0, y - 2, 8}, {i * 1.3f - 9, y - 4, 6}, {i * 1.3f - 10.6f, y - 7, 2}}, 2, 1.1f),
                  bone);
    for (float y = -17; y > -32; y -= 5)
        chest.add(ellipsoid({3 - (y + 17) * 0.1f, y, 0}, {3.6f, 1.8f, 4}), bone);
    part(bones, chest, {31, 46}, {}, ink);
    // The head comes after the chest so that its jaw lies over the upper ribs.
    part(bones, head(), {32, 35}, sized(1.14f), ink);
    canvas.stamp(bones, 0, 0);
    ablaze(canvas, {7, -12}, acid, phase, 3);
    // The scythe has grown over its head.
    Model scythe;
    std::vector<Vec3> edge, back;
    for (float t = 0; t <= 1; t += 0.1f) {
        edge.push_back({-22 + t * 50, 41 + 6.4f * std::sin(t * pi * 0.9f) - t * t * 12, 2});
        back.push_back(edge.back() + Vec3{0, -3.6f * (1 - t), -2});
    }
    scythe.add(limb(back, 3, 0.8f), steel).add(limb(edge, 1.2f, 0.7f), glowing(acid));
    // The shaft is built lying, then turned to 87 degrees, almost upright, and last moved to the
    // left; turning after the move would carry it elsewhere.
    scythe.add(posed(rod({-46, 0}, {45, 0}, 1.5f, 1.5f), turned(87).then(moved(-21, -2))), painted(oxide, 0.7f, 0.06f));
    scythe.add(hand(Grip::fist), turned(-8).then(moved(-17, 8)));
    scythe.add(rod({-15, 6}, {-2, 13}, 2.4f, 2.8f, -3), metal);
    part(canvas, scythe, {30, 50}, {}, ink);
}

void paintBoomerang(Canvas& canvas, int glint) { // three bent blades; the game spins it
    enemyShot(
        canvas, shots::magenta, 7.4f,
        [&](float x, float y) {
            // The angle is counted in thirds of a circle, so each blade lies at a whole number.
            // Taking off 0.11 radians per pixel of distance bends the blades. Where atan2 jumps,
            // turn changes by 3, a whole number, and no cut shows.
            float dx = x - 12, dy = y - 12, away = length(dx, dy),
                  turn = (std::atan2(dy, dx) - away * 0.11f) / radians(120);
            // The way to the nearest blade's middle line, as an arc in pixels. With turn = 0.9 at
            // distance 10 it is 0.1 * 2.09 * 10 = 2.1; the blade is 4.4 wide to each side there,
            // so the point lies 2.3 inside.
            float off = std::fabs(turn - std::round(turn)) * radians(120) * away;
            return std::min((6.4f - away * 0.2f) - off, 12.2f - away);
        },
        static_cast<float>(glint) / 2);
}

void paintSlash(Canvas& canvas, int step) { // convex to the left; the game stretches it upwards
    enemyShot(
        canvas, shots::toxic, 6.6f,
        [&](float x, float y) {
            // up runs from -1 at the top to 1 at the bottom. The front edge is at x = 1 in the
            // middle and at 18 at both ends, while the width shrinks from 14 to 0.6, which gives a
            // crescent.
            float up = (y - 32.5f) / 32.5f, front = 1 + 17 * up * up,
                  wide = 13.4f * std::pow(std::max(1 - up * up, 0.0f), 0.7f) + 0.6f;
            return std::min(x - front, front + wide + 2 - x) * (step ? 1 : 0.94f);
        },
        static_cast<float>(step) / 2);
}
}

void paintRobot(SpriteSheet& sheet) {
    // Puts the model's origin, its joint, at the given place in the picture. The inner painter
    // holds model and joint by reference, so it may be used only while piece is running.
    auto piece = [&](Rect rect, Vec2 joint, const Model& model) {
        sheet.paint(rect, [&](Canvas& canvas) { part(canvas, model, joint, {}, ink); });
    };
    piece(robotArm, {7.5f, 3}, arm());
    piece(robotHandFar, {9.6f, 1.6f}, hand(Grip::fist));
    piece(robotHandNear, {9.6f, 1.6f}, hand(Grip::loose));
    piece(robotHandAiming, {9.6f, 1.6f}, hand(Grip::aiming));
    piece(robotLeg, {7.5f, 3.2f}, leg());
    piece(robotFoot, {18.2f, 1.2f}, foot());
    piece(robotTorso, {15, 32.5f}, torso());
    piece(robotPelvis, {15, 1}, pelvis());
    piece(robotHead, {11, 23.4f}, head());
    // The scythe unfolds out of the hand.
    sheet.paintEach(scytheShaftLeft, [](Canvas& canvas, int step) {
        part(canvas, shaft(-8.0f * static_cast<float>(step + 1)), {32, 2.5f}, {}, ink);
    });
    sheet.paintEach(scytheShaftRight, [](Canvas& canvas, int step) {
        Model m = shaft(5.2f * static_cast<float>(step + 1));
        // The knob belongs to the last length, 5.2 * 6 = 31.2; on a shorter shaft it would hang in
        // the air.
        if (step == 5)
            m.add(sphere({29.4f, 0, 0}, 2.2f), steel);
        part(canvas, m, {0, 2.5f}, {}, ink);
    });
    sheet.paintEach(scytheBlade, [](Canvas& canvas, int step) {
        part(canvas, blade(static_cast<float>(step + 1) / 3), {16, 0}, {}, ink);
    });
    sheet.paintEach(robotSecondForm, paintSecondForm);
    sheet.paintEach(hoverBoard, paintBoard);
    sheet.paint(morphLightning, [](Canvas& canvas) {
        lightning(
            canvas,
            {.from = {5, 0}, .to = {5, 104}, .width = 1.6f, .unrest = 3.4f, .branches = 5, .seed = 4, .ramp = &acid});
    });
    sheet.paintEach(robotFanShot, [](Canvas& canvas, int beat) {
        enemyShot(canvas, {12, 12}, 11 + static_cast<float>(beat), shots::magenta, static_cast<float>(beat) / 2);
    });
    sheet.paintEach(robotSparkShot, [](Canvas& canvas, int step) { // a ball with crooked rays
        enemyShot(
            canvas, shots::magenta, 7,
            [&](float x, float y) {
                float dx = x - 12, dy = y - 12, angle = std::atan2(dy, dx) + static_cast<float>(step) * 0.7f,
                      away = length(dx, dy);
                // The absolute cosine of 3.5 times the angle has seven peaks in a full circle.
                // Adding the distance to the angle makes the rays crooked.
                float ray = std::pow(std::fabs(std::cos(angle * 3.5f + away * 0.16f)), 5.0f);
                // A cell is 1 / 1.11 = 0.9 radians wide, about a seventh of the circle, so each
                // ray gets roughly its own random length, new at each step.
                return 7 + ray * (3 + chance(cellOf(angle * 1.11f + 20), step, 4, 0, 2)) - away;
            },
            static_cast<float>(step) / 3);
    });
    sheet.paintEach(robotBoomerang, paintBoomerang);
    sheet.paintEach(scytheSlash, paintSlash);
}
