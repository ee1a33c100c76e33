// The machines that fly: noses left. Copper from the first expeditions, with what the ice has made of it.

#include "parts.h"

namespace {
using namespace iceworld;
using namespace sheets::icecommon;

// ---- A narwhal: copper back, iron belly, a tusk and fins of ice.
Model shipModel() {
    Material hull = smooth(copper, 0.8f);
    hull.relief = [](Vec3 p) {
        // Two seams run around the hull, at x = -1 and x = 9; elsewhere the noise, centred on
        // zero, dents it lightly.
        return std::fabs(p.x + 1) < 0.6f || std::fabs(p.x - 9) < 0.5f ? -0.22f : (clouds3(p / 5, 2, 3) - 0.5f) * 0.25f;
    };
    hull.markings = [](Vec3 p) -> const Ramp* {
        // Iron is tested before frost, so no snow lies on the belly or on the band near the tail.
        // Where the noise is 0.5 the frost begins at y = 6.2, where it is 0.7 already at 5, which
        // makes a ragged edge.
        if (p.y < -2.5f || (p.x > 10 && p.x < 14))
            return &gunmetal;
        return p.y + (clouds3(p / 4, 2, 7) - 0.5f) * 6 > 6.2f ? &snow : nullptr; // frost on its back
    };
    Model ship;
    // Pairs of place along the axis and radius. The radius is 0 at both ends, which closes the
    // hull.
    ship.add(lathe({{-19, 0}, {-16, 3.6f}, {-8, 7}, {2, 8}, {12, 5.4f}, {17, 3.4f}, {17, 0}}), hull);
    ship.add(shard({-15, 0, 0}, {-30, -1.5f, 0}, 2.8f, 3, 0.9f), ice);
    ship.add(ellipsoid({-7, 4.4f, 0}, {6, 3.6f, 4.4f}), {.ramp = lamp, .shine = 0.8f, .glow = 0.5f, .dither = 0});
    ship.add(bothSides(shard({-3, -2, 5}, {20, -7, 22}, 6, 5, 0.8f)), ice); // fins
    ship.add(bothSides(shard({-8, -2, 5}, {2, -7, 13}, 3.4f, 6, 0.8f)), ice);
    ship.add(shard({3, 4, 0}, {21, 17, 0}, 5, 8, 0.8f), ice);
    ship.add(ring({17, 0, 0}, {1, 0, 0}, 3.6f, 1.5f), smooth(gunmetal, 0.8f));
    ship.add(ellipsoid({19, 0, 0}, {4, 2.6f, 2.6f}), glowing(lamp));
    return ship;
}

void paintShip(SpriteSheet& sheet) {
    // It hangs a little above the middle of its pictures, as its fins reach down.
    constexpr Vec2 place{30, 18};
    // One entry for each picture of iceShip, so its count of pictures and these lengths must
    // agree.
    constexpr float noseUp[] = {27, 13, 0, -11, -20}, rolls[] = {-8, 6, 18, 30, 40};
    sheet.paintEach(iceShip, [&](Canvas& canvas, int i) {
        // The roll comes first, so the ship rolls about its own length. The angle is negated
        // because the nose points left, where a positive turn would lower it.
        const Pose pose = rolled(rolls[i]).then(turned(-noseUp[i]));
        // The flame is drawn flat, so its ends are carried through the same pose as the hull. It
        // is 4 units longer in odd pictures, which makes it flicker.
        const Vec3 nozzle = pose.apply({20, 0, 0}), tail = pose.apply({31 + 4 * float(i % 2), 0, 0});
        // Model y points up and picture y down, hence the minus. In picture 2 the nose is level,
        // so the flame runs from (50, 18) to (61, 18). It is painted before the ship, which then
        // covers its root.
        flame(canvas, {place.x + nozzle.x, place.y - nozzle.y}, {place.x + tail.x, place.y - tail.y}, 5, lamp,
              float(i) / 5, i);
        // Qualified because the local place hides the function of that name.
        painter::place(canvas, shipModel(), place, pose);
    });
    sheet.paintEach(iceShipTurn, [&](Canvas& canvas, int i) {
        constexpr float turns[] = {42, 88, 136};
        // Here the roll follows the swing, so it tips the whole view towards one side instead of
        // rolling the ship about its own length.
        painter::place(canvas, shipModel(), {i == 2 ? 36.0f : 32.0f, 18}, swung(turns[i]).then(rolled(18)));
    });
}

// ---- A drill of ice behind a copper disc
void paintScrew(SpriteSheet& sheet) {
    sheet.paintEach(iceScrew, [](Canvas& canvas, int step) {
        Material thread = ice, disc = smooth(copper, 0.7f);
        thread.relief = [step](Vec3 p) {
            // The angle around the axis, in turns, less one turn for every 6.5 units along it,
            // gives a spiral. Each step adds a quarter, so four steps close the loop.
            float turn = std::atan2(p.z, p.y) / (2 * pi) - p.x / 6.5f + float(step) / 4;
            // Keeps the fraction only, which also hides the jump of atan2 from half a turn to
            // minus half. Of each winding 35% is groove and the next 15% a raised crest.
            turn -= std::floor(turn);
            return turn < 0.35f ? -0.5f : turn < 0.5f ? 0.2f : 0.05f;
        };
        disc.relief = [step](Vec3 p) { // notches that turn with the thread
            // Twelve notches, moved by a quarter of their spacing per step. A true quarter turn
            // would carry them on by exactly three notches, and the disc would seem to stand
            // still.
            float notch = std::atan2(p.z, p.y) / (2 * pi) * 12 + float(step) / 4;
            return notch - std::floor(notch) < 0.3f ? -0.3f : 0.0f;
        };
        Model screw;
        screw.add(cone({-17.5f, 0, 0}, {4, 0, 0}, 0.4f, 13), thread);
        screw.add(cylinder({2, 0, 0}, {7, 0, 0}, 16), disc);
        screw.add(cone({7, 0, 0}, {13, 0, 0}, 12, 6), smooth(gunmetal, 0.8f));
        screw.add(aboveAndBelow(shard({8, 8, 4}, {16.5f, 14, 4}, 3, 2, 0.8f)), ice);
        screw.add(sphere({13.5f, 0, 0}, 3.6f), glowing(lamp));
        place(canvas, screw, {18, 17.5f}, rolled(12));
    });
    sheet.paint(iceScrewFlash, [](Canvas& canvas) {
        glow(canvas, canvas.middle(), 9, 9, 0xff70c8, 0.7f);
        star(canvas, canvas.middle(), 9, 6, danger, 15);
    });
    sheet.paintEach(iceScrewShot, [](Canvas& canvas, int step) { // the same from both ends
        enemyShot(
            canvas, shots::magenta, 4.5f,
            [](float x, float y) {
                // Half the thickness of the shot falls with the square of the distance from x =
                // 10: 4.7 in the middle, about 3.6 at x = 5 and 0.2 at the ends.
                const float along = std::fabs(x - 10) / 10;
                return 4.5f * (1 - along * along) - std::fabs(y - 4.5f) + 0.2f;
            },
            float(step) / 2);
    });
}

// ---- Two blades about a copper heart. It is whole at first, then falls into its three pieces.
Model swordBlades() {
    Material blade = ice; // ground to a ridge in the middle, notched by what it has cut
    blade.relief = [](Vec3 p) {
        const float out = std::fabs(p.x), ridge = std::fabs(p.y);
        // The noise is stretched along the blade, 14 units against 3 across, so the grain runs
        // lengthwise.
        const float grain = (clouds3({out / 14, p.y / 3, 0}, 3, 4) - 0.5f) * 0.5f;
        const float groove = std::fabs(std::remainder(out - ridge * 1.6f, 13.0f)) < 0.8f && ridge > 1.5f ? -0.2f : 0.0f;
        // The sign of x * y sets the light facet against the dark one on either side of the ridge.
        // A half turn leaves it unchanged, so the sword looks the same after one.
        return ridge < 0.9f ? 0.25f : groove + grain + (p.x * p.y > 0 ? -0.06f : -0.3f);
    };
    Model blades;
    // Starts at 7, inside the heart's radius of 12, so no gap shows, and ends at 76, just within
    // half of the 153 pixels that paintSword gives it.
    blades.add(leftAndRight(shard({7, 0, 0}, {76, 0, 0}, 10, 4, 0.86f)), blade);
    blades.add(leftAndRight(aboveAndBelow(shard({8, 5, 2}, {31, 12, 4}, 4.5f, 6, 0.8f))), ice);
    blades.add(leftAndRight(capsule({12, 0, 9}, {40, 0, 5}, 1.6f, 0.4f)),
               glowing(lamp, 0.6f)); // warmth runs out into it
    return blades;
}

Model swordHeart(bool broken) {
    Material shell = smooth(copper, 0.5f);
    shell.relief = [broken](Vec3 p) {
        // Runs from 0 to 4 over half a circle, and every whole number is a seam: eight in all, 45
        // degrees apart.
        const float along = std::fabs(std::atan2(p.y, p.x)) / pi * 4;
        return std::fabs(along - std::round(along)) < 0.06f           ? -0.25f
               : broken && std::fabs(noise3(p / 4, 5) - 0.5f) < 0.05f ? -0.4f
                                                                      : 0.0f;
    };
    Model heart;
    heart.add(sphere({0, 0, 2}, 12), shell);
    heart.add(ring({0, 0, 11}, {0, 0, 1}, 6.6f, 1.8f), smooth(gunmetal, 0.6f));
    heart.add(sphere({0, 0, 9}, 6), glowing(lamp));
    if (broken) // stumps where the blades stood
        heart.add(leftAndRight(shard({7, 2, 5}, {12.5f, 4, 5}, 3.5f, 2, 0.5f)), ice);
    return heart;
}

void paintSword(SpriteSheet& sheet) {
    Canvas whole(153, 29);
    Model sword = swordBlades();
    sword.add(swordHeart(false));
    part(whole, sword, {76.5f, 14.5f});
    sheet.place(iceSword, whole);
    sheet.paint(iceSwordBlade, [](Canvas& canvas) {
        // The middle of the pair lies 11.5 pixels left of the canvas, so only the right blade is
        // seen, from about where it leaves the heart.
        part(canvas, swordBlades(), {-11.5f, 14.5f});
        for (int y = 0; y < canvas.height(); ++y) // splintered where it broke off
            for (int x = 0; x < int(chance(y / 2, 3) * 4); ++x)
                canvas.erase(x, y);
    });
    sheet.paint(iceSwordCore, [](Canvas& canvas) { part(canvas, swordHeart(true), canvas.middle()); });
}

// ---- A diver's lantern with three throats, its back overgrown
enum class Throats { cold, warm, firing, burst };
Model lanternModel(Throats throats) {
    Material shell = smooth(copper, 0.8f);
    shell.relief = [](Vec3 p) {
        // The fabs around p.y gives two seams, at 11.5 above and below the middle, with a line of
        // rivets along both sides of each.
        const float seam = std::fabs(std::fabs(p.y) - 11.5f);
        const bool rivet = seam > 1.6f && seam < 3 && std::fabs(std::remainder(p.z, 4.0f)) < 0.8f;
        return seam < 0.7f ? -0.25f : rivet ? 0.25f : (clouds3(p / 6, 2, 5) - 0.5f) * 0.25f;
    };
    shell.markings = [throats](Vec3 p) -> const Ramp* {
        const float spots = clouds3(p / 6, 3, 2);
        // Soot goes before snow, so a burst shell shows black even on its frozen back.
        if (throats == Throats::burst && spots > 0.52f)
            return &soot;
        return p.x + spots * 12 > 13.5f ? &snow : nullptr;
    };
    Model ship;
    for (float side : {-1.0f, 1.0f}) {
        ship.add(shard({6, 12 * side, 0}, {18, 36.5f * side, 0}, 7, 1, 0.7f), ice);
        ship.add(shard({8, 5 * side, 2}, {19.5f, 14 * side, 0}, 6, 2, 0.7f), ice);
    }
    ship.add(ellipsoid({3, 0, 0}, {11.5f, 31, 11}), shell);
    for (float aim : {-1.0f, 0.0f, 1.0f}) {
        // Each throat turns about its own origin and then moves out, so the upper one points up
        // and the lower one down. The middle one sits 4 units further forward.
        Pose throat = turned(-42 * aim).then(moved(aim == 0 ? -5.0f : -1.0f, 21 * aim));
        ship.add(posed(cone({-10.5f, 0, 3}, {2, 0, 3}, 6.5f, 4.5f), throat), smooth(gunmetal, 0.7f));
        ship.add(posed(ring({-10, 0, 3}, {1, 0, 0}, 5.6f, 1.6f), throat), smooth(copper, 0.8f));
        // When firing, the ball is larger and 1.5 units further out. Cold and burst throats are
        // both dark.
        ship.add(posed(sphere({throats == Throats::firing ? -11.5f : -10.0f, 0, 3},
                              throats == Throats::firing ? 5.6f : 4.4f),
                       throat),
                 throats == Throats::firing ? glowing(danger)
                 : throats == Throats::warm ? glowing(danger, 0.45f)
                                            : dull(soot));
    }
    ship.add(ring({4, 0, 10}, {-0.15f, 0, 1}, 7, 2), smooth(gunmetal, 0.7f));
    ship.add(ellipsoid({4, 0, 9}, {6.4f, 6.4f, 3}), throats == Throats::burst ? dull(soot) : glowing(lamp));
    if (throats == Throats::burst)
        ship.cut(rough(sphere({12, 17, 6}, 9), 3, 4)).cut(rough(sphere({-7, -9, 12}, 6), 2, 3));
    return ship;
}

void paintLantern(SpriteSheet& sheet) {
    sheet.paintEach(threeWayShip, [](Canvas& canvas, int i) {
        // Picture 0 is cold, 1 warms up, 2 fires, 3 to 6 turn, and 7 is the wreck, seen from the
        // side like the first three.
        constexpr float turns[] = {0, 0, 0, 40, 88, 138, 138, 0};
        const Throats throats = i == 1   ? Throats::warm
                                : i == 2 ? Throats::firing
                                : i == 7 ? Throats::burst
                                         : Throats::cold;
        place(canvas, lanternModel(throats), {20, 37.5f}, swung(turns[i]));
        if (i == 7) {
            // Lies over the larger hole cut by lanternModel: its middle, (12, 17) in the model, is
            // at (32, 20.5) here with the ship placed at (20, 37.5).
            lightUp(canvas, 0xff7020, [](float x, float y) { return ramped(14, 2, length(x - 30, y - 22)) * 0.5f; });
            sparks(canvas, {.at = {31, 22}, .near = 2, .far = 9, .count = 7, .ramp = &lamp});
        }
    });
    sheet.paintEach(threeWayShot, [](Canvas& canvas, int step) {
        enemyShot(canvas, canvas.middle(), 14.5f, shots::magenta, float(step) / 2);
    });
    // Differs from the lantern's shot above only in its size.
    sheet.paintEach(iceShipShot, [](Canvas& canvas, int step) {
        enemyShot(canvas, canvas.middle(), 5.8f, shots::magenta, float(step) / 2);
    });
}
}

void paintFliers(SpriteSheet& sheet) {
    paintShip(sheet);
    paintScrew(sheet);
    paintSword(sheet);
    paintLantern(sheet);
}
