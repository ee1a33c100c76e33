/*
 * Paints the robot's gun, shots, chopstick, sword and torn skyscraper, the grips that remain when
 * an arm is torn, and three small people. The solid things are built as a Model around an origin
 * and then set on the canvas, with the origin chosen so that they fit their frame. The trail is
 * worked out pixel by pixel, and the sword is painted lying down and then turned. Where there are
 * several frames, their number drives one change, such as a colour, a phase or the swing of the
 * arms. Only paintWeapons is seen from outside, and its calls don't depend on each other.
 */
#include "parts.h"

using namespace sheets::metropolisenemies2;
using namespace metropolis;

namespace {
Model gun() { // the train's own horn; its muzzle points left
    Model m;
    m.add(cylinder({-68, 0, 0}, {10, 0, 0}, 5), smooth(chrome));
    // Four cooling rings, at -52, -44, -36 and -28, each 3.5 wide.
    for (float x = -52; x < -20; x += 8)
        m.add(cylinder({x, 0, 0}, {x + 3.5f, 0, 0}, 9), smooth(ink));
    // The horn widens from 7 to 13 towards the muzzle. The dark disc starts 1 in front of it, so
    // that it shows as the opening.
    m.add(cone({-74, 0, 0}, {-54, 0, 0}, 13, 7), smooth(amber)).add(cone({-75, 0, 0}, {-73, 0, 0}, 9, 9), smooth(ink));
    m.add(plate({{74, -9}, {71, 12}, {44, 8}, {-12, 12}, {-18, -8}, {10, -10}, {40, -6}}, 0, 9, 3), smooth(ink));
    m.add(plate({{32, -14}, {28, -2}, {14, -2}, {16, -14}}, 0, 6, 2), smooth(chrome));
    m.add(plate({{-14, 6}, {-10, 13}, {26, 13}, {30, 6}}, 2, 8, 2), smooth(amber));
    return m.add(neonTube({60, 2, 9}, {-8, 2, 9}), glowing(rose));
}
// Fingers that still hold on, and what hung in the arm.
Model tornGrip(float wide, float high) {
    // All places are shares of the width and height of the picture, so one design serves both
    // grips. The origin is the top left corner and y counts upwards, which is why the heights are
    // negative.
    Model m;
    for (float i = 0; i < 3; ++i)
        m.add(limb({{wide * (0.24f + i * 0.26f), -3, 2},
                    {wide * (0.2f + i * 0.28f), -high * 0.24f, 8},
                    {wide * (0.3f + i * 0.22f), -high * 0.36f, 4}},
                   wide * 0.13f, wide * 0.1f),
              smooth(chrome));
    // The strands begin at 0.34 of the height, just above the fingertips at 0.36, so no gap shows
    // between them. Their lengths alternate: with a height of 45 they end at 35.1 and 42.3.
    for (float i = 0; i < 4; ++i)
        m.add(limb({{wide * (0.2f + i * 0.2f), -high * 0.34f, 0},
                    {wide * (0.1f + i * 0.24f), -high * 0.6f, 2},
                    {wide * (0.24f + i * 0.2f), -high * (0.78f + std::fmod(i, 2.0f) * 0.16f), 0}},
                   1.8f, 0.9f),
              std::fmod(i, 2.0f) > 0 ? smooth(coral) : smooth(ink));
    return m;
}

void paintChopstick(Canvas& canvas, int hit) {
    const Ramp& lacquer = hit ? coral : facade;
    Material paint = smooth(lacquer, 1);
    paint.relief = [](Vec3) { return 0.1f; };
    paint.markings = [=](Vec3 p) {
        // Tip and bands are tested first, so they lie over the pattern of the handle.
        if (p.x > 118 || (p.x > 8 && p.x < 12) || (p.x > 40 && p.x < 44))
            return &amber;
        // Stripes 3 wide, repeated every 7. The distance from the middle shifts them, which bends
        // them into chevrons: at x 14 the middle is coral, but 3 away from it 18.2 leaves 4.2,
        // which is ink.
        return p.x > 12 && p.x < 40 && std::fmod(p.x + std::fabs(p.y) * 1.4f, 7) < 3 ? &coral
               : p.x < 40                                                            ? &ink
                                                                                     : nullptr;
    };
    Model stick;
    // The thick end is at 0, the left edge of the picture; the stick thins from 7 to 3.4.
    stick.add(cone({0, 0, 0}, {159, 0, 0}, 7, 3.4f), paint);
    part(canvas, stick, {0, 7.5f});
}

Model skyscraper() { // torn out of its street, the roof up
    Material wall = smooth(facade, 0.3f);
    wall.relief = [](Vec3 p) { return 0.2f - p.x * 0.006f; };
    wall.markings = [](Vec3 p) -> const Ramp* {
        // fmod keeps the sign of its first number, so 572 and 600 are added to keep it positive on
        // the whole tower; otherwise the grid would break at 0. 572 is 52 times 11 and leaves the
        // columns where they are. Panes are 6 wide and 5 high.
        bool pane = std::fabs(std::fmod(p.x + 572, 11) - 5.5f) < 3 && std::fmod(p.y + 600, 9) > 4;
        return !pane ? nullptr : chance(cellOf(p.x / 11), cellOf(p.y / 9), 6) < 0.5f ? &lamp : &ink;
    };
    Model tower;
    tower.add(box({0, -12, 0}, {23.5f, 72, 16}, 1), wall).add(box({0, 68, 0}, {17, 12, 13}, 1), wall);
    tower.add(box({0, 82, 0}, {9, 7, 9}, 1), smooth(facade));
    tower.add(cone({0, 86, 0}, {0, 99, 0}, 6, 0.5f), smooth(amber));
    // These ledges cover the steps where the tower narrows, so they are a little wider than the
    // block below: 24.5 over 23.5, and 18 over 17.
    for (float y : {60.0f, 79.0f})
        tower.add(box({0, y, 1}, {y < 70 ? 24.5f : 18.0f, 2.5f, 18}, 1), smooth(mint));
    for (float x : {-22.0f, 22.0f}) // fins up both corners
        tower.add(box({x, -12, 4}, {2, 72, 14}, 1), smooth(facade));
    // Bites teeth out of the lower end, which lies at -84, up to -71. It must follow the walls and
    // fins that it cuts, and come before the bars below, which are meant to stick out of the
    // break.
    tower.cut(plate({{-30, -90}, {-24, -76}, {-12, -82}, {-2, -71}, {12, -81}, {26, -72}, {30, -90}}, 0, 40, 0));
    for (float x : {-16.0f, -5.0f, 8.0f, 17.0f})
        tower.add(limb({{x, -72, 0}, {x + 3, -88, 4}, {x - 2, -98, 2}}, 3, 1.2f), smooth(x > 0 ? ink : chrome));
    return tower;
}

// Upright, the tip at the top.
void paintSword(Canvas& canvas, int step) {
    // The sides are swapped, since the saber is painted lying down.
    Canvas lying(canvas.height(), canvas.width());
    saber(lying, static_cast<float>(step) / 3);
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x)
            canvas.put(x, y, lying.at(canvas.height() - 1 - y, x));
}
// The blade's way through the air: bright where it is now, thinner where it was. The game stretches it.
void paintTrail(Canvas& canvas) {
    static const Ramp light{0x7c1084, 0xb0189c, 0xe838b4, 0xff78cc, 0xffb4e0};
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            // Runs from -1 to 1 over columns 0 to 89.
            const float along = static_cast<float>(x) / 89 * 2 - 1;
            // How deep the trail hangs in this column: 37 in the middle and about 9 at the ends,
            // as the 0.94 keeps it from closing there. The limit of 0 guards the root in a wider
            // picture.
            const float bow = 37 * std::sqrt(std::max(1 - along * along * 0.94f, 0.0f));
            // 1 at the top edge, where the blade is, and 0 at the lower bow; in the middle column,
            // row 18 gives about 0.5.
            const float left = 1 - (static_cast<float>(y) + 0.5f) / bow;
            if (left <= 0)
                continue;
            // The noise changes with x alone, so it makes streaks that run down the trail.
            const float strength = left * (0.62f + noise(static_cast<float>(x) / 7, 1, 5) * 0.45f);
            // The colour takes the square and so darkens faster than the trail fades: a strength
            // of 0.5 gives 0.33 for the colour and 0.48 for the opacity.
            canvas.put(x, y, pixelOf(light.blend(strength * strength * 1.3f), clamp01(strength * 0.95f)));
        }
}

// Whoever was at work in there.
void paintCivilian(Canvas& canvas, int who, int wave) {
    static const Ramp suit{0x141838, 0x283068, 0x4858a0, 0x7890d0}, shirt{0x7880a0, 0xc0c8dc, 0xf4f4ff, 0xffffff};
    const Ramp& skin = who == 1 ? ramps::flesh : who == 2 ? ramps::bronze : ramps::flesh;
    const Ramp& cloth = who == 0 ? suit : who == 1 ? coral : mint;
    // The two frames are opposite swings: one arm goes up as the other goes down, and both feet
    // shift to the same side.
    const float swing = wave ? 1.0f : -1.0f;
    Model m;
    m.add(sphere({0, 6.4f, 0}, 2.9f), smooth(skin))
        .add(ellipsoid({who == 1 ? 1.4f : 0.3f, 8, -0.6f}, {3, 2, 2.6f}), smooth(who == 2 ? amber : ink));
    m.add(who == 1 ? cone({0, -4, 0}, {0, 3.6f, 0}, 5, 1.6f) : box({0, 0, 0}, {2.6f, 3.8f, 2}, 1), smooth(cloth));
    if (who == 0) // his tie is blown over his shoulder
        m.add(box({0, 1.4f, 2}, {1, 2.4f, 0.5f}), smooth(shirt))
            .add(capsule({0, 2.6f, 3}, {5, 5 + swing, 3}, 0.8f, 1), smooth(coral));
    m.add(capsule({-2.4f, 2.4f, 0}, {-6.4f, 3 + swing * 3.4f, 1}, 1.3f, 1), smooth(who == 1 ? skin : cloth));
    m.add(capsule({2.4f, 2.4f, 0}, {6.4f, 3 - swing * 3.4f, 1}, 1.3f, 1), smooth(who == 1 ? skin : cloth));
    m.add(capsule({-1.4f, -3, 0}, {-3.6f - swing, -9, 0}, 1.5f, 1.1f), smooth(who == 1 ? skin : cloth));
    m.add(capsule({1.4f, -3, 0}, {3.6f - swing, -9, 0}, 1.5f, 1.1f), smooth(who == 1 ? skin : cloth));
    // Its height has the same swing as the right hand, 4 above it, so the case stays in that hand.
    if (who == 2) // and a briefcase, of course
        m.add(box({7, -1 - swing * 3.4f, 2}, {2.8f, 2, 1}, 0.4f), smooth(ramps::rust));
    part(canvas, m, {11, 11});
}

void paintBall(Canvas& canvas, float radius, int step, int steps) {
    // The phase is the share of the loop that has passed, so steps should match the number of
    // frames: with 3 it is 0, 0.33 and 0.67.
    enemyShot(canvas, canvas.middle(), radius, shots::toxic, static_cast<float>(step) / static_cast<float>(steps));
}
}

void paintWeapons(SpriteSheet& sheet) {
    sheet.paint(robotGun, [](Canvas& canvas) { place(canvas, gun(), {75, 15.5f}); });
    sheet.paintEach(robotGunFlash, [](Canvas& canvas, int step) {
        star(canvas, {13.5f, 13.5f}, 13, 9, shots::toxic, static_cast<float>(step) * 0.35f);
    });
    sheet.paintEach(robotGunShot, [](Canvas& canvas, int step) { paintBall(canvas, 12.6f, step, 3); });
    // This one also grows by a pixel of radius with each step, from 17.
    sheet.paintEach(robotChargeShot,
                    [](Canvas& canvas, int step) { paintBall(canvas, 17 + static_cast<float>(step), step, 3); });
    sheet.paintEach(robotHeadShot, [](Canvas& canvas, int step) { paintBall(canvas, 4.8f, step, 2); });
    sheet.paintEach(robotChopstick, paintChopstick);
    sheet.paint(robotGunTornGrip, [](Canvas& canvas) { part(canvas, tornGrip(27, 45), {0, 0}); });
    sheet.paint(robotSwordTornGrip, [](Canvas& canvas) { part(canvas, tornGrip(39, 59), {0, 0}); });
    sheet.paintEach(robotSword, paintSword);
    sheet.paint(robotSkyscraper, [](Canvas& canvas) { place(canvas, skyscraper(), {25, 100}); });
    sheet.paint(robotSlashTrail, paintTrail);
    // Each person has a row of frames, and the number within it is the swing.
    for (int who = 0; who < 3; ++who)
        sheet.paintEach(civilian[who], [=](Canvas& canvas, int wave) { paintCivilian(canvas, who, wave); });
}
