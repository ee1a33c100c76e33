// What aims: the gun with two arms that hangs in the air, and the cannons that sit on the volcano's rock.

#include "parts.h"

namespace {
using namespace iceworld;
using namespace sheets::icecommon;

// The seed varies dents and frost from part to part; adding 9 for the frost keeps its patches from
// following the dents. The lambdas hold the seed by value, since they outlive this call.
Material armour(int seed) {
    Material plates = smooth(copper, 0.5f);
    plates.relief = [seed](Vec3 p) { return (clouds3(p / 6, 2, seed) - 0.5f) * 0.3f; };
    plates.markings = [seed](Vec3 p) -> const Ramp* { return clouds3(p / 7, 3, seed + 9) > 0.63f ? &snow : nullptr; };
    return plates;
}

// A ball joint, seen from the front: the arms turn about it.
void addJoint(Model& model, Vec3 at, float radius) {
    model.add(sphere(at, radius), smooth(gunmetal, 0.5f));
    // The cap's front reaches 0.7 + 0.45 = 1.15 radii, so it stands out of the ball.
    model.add(sphere(at + Vec3{0, 0, radius * 0.7f}, radius * 0.45f), smooth(copper, 0.7f));
}

// Points in a picture, from its top left corner, seen from its middle.
Vec3 inPicture(Rect picture, float x, float y, float z = 0) {
    // Moves the origin to the middle and turns y upwards. The arms are then painted at
    // canvas.middle(), so the numbers below can be read as places in the picture.
    return {x - picture.width / 2, picture.height / 2 - y, z};
}

void paintArms(SpriteSheet& sheet) {
    sheet.paint(armGunBase, [](Canvas& canvas) {
        // Each picture has an at() bound to its own rectangle; a point taken from another picture
        // would land elsewhere.
        const auto at = [](float x, float y, float z = 0) { return inPicture(armGunBase, x, y, z); };
        Model base;
        for (float y : {15.0f, 30.0f, 45.0f}) // its back has frozen over
            base.add(shard(at(24, y, -2), at(38, y + (y - 30) * 0.5f, -2), 7, int(y), 0.7f), ice);
        base.add(box(at(18, 30), {13, 21, 9}, 6), armour(3));
        base.add(box(at(24, 30, 2), {4, 28, 7}, 3), smooth(gunmetal, 0.5f));
        addJoint(base, at(23, 5.5f, 5), 5.4f);
        addJoint(base, at(23, 54.5f, 5), 5.4f);
        base.add(ring(at(11, 30, 9), {0, 0, 1}, 9, 2.4f), smooth(gunmetal, 0.6f));
        base.add(ellipsoid(at(11, 30, 8), {8, 8, 4}), glowing(lamp));
        part(canvas, base, canvas.middle());
        // Has to follow part(), which could otherwise paint the column again.
        for (int y = 0; y < canvas.height(); ++y) // the torrent's picture begins in the last column
            canvas.erase(canvas.width() - 1, y);
    });
    sheet.paint(armGunUpper, [](Canvas& canvas) {
        const auto at = [](float x, float y, float z = 0) { return inPicture(armGunUpper, x, y, z); };
        Model arm;
        arm.add(capsule(at(54, 25), at(5, 5), 3.2f, 3.2f), smooth(gunmetal, 0.5f));
        arm.add(capsule(at(44, 20.9f, 2), at(17, 9.9f, 2), 6.6f, 5), armour(5));
        arm.add(shard(at(36, 14, 2), at(27, 1, 4), 4, 3, 0.8f), ice);
        arm.add(shard(at(28, 11, 2), at(17, 1.5f, 4), 3.4f, 4, 0.8f), ice);
        arm.add(capsule(at(41, 25.5f, 5), at(17, 15.5f, 5), 1.5f, 1.5f), smooth(gunmetal, 0.8f)); // its piston
        addJoint(arm, at(54, 25, 3), 4.6f);
        // Has the same radius, 4.8, as the joint at the right end of the forearm.
        addJoint(arm, at(5.5f, 5.5f, 3), 4.8f);
        part(canvas, arm, canvas.middle());
    });
    sheet.paint(armGunFore, [](Canvas& canvas) {
        const auto at = [](float x, float y, float z = 0) { return inPicture(armGunFore, x, y, z); };
        Model arm;
        arm.add(box(at(37, 10.5f), {16, 8.5f, 7}, 4), armour(8));
        arm.add(shard(at(48, 16, 2), at(57, 21.5f, 2), 4, 2, 0.8f), ice);
        arm.add(shard(at(40, 17, 2), at(47, 22, 2), 3, 4, 0.8f), ice);
        arm.add(capsule(at(25, 15, 2), at(12, 11, 2), 2.4f, 1.8f), smooth(gunmetal, 0.6f));
        arm.add(capsule(at(30, 4.5f, 4), at(4, 3.5f, 4), 3, 2.6f), smooth(gunmetal, 0.7f));
        for (float x : {10.0f, 16.0f, 22.0f})
            arm.add(cylinder(at(x, 3.8f, 4), at(x + 2, 3.8f, 4), 3.8f), smooth(copper, 0.6f));
        arm.add(sphere(at(3.2f, 3.4f, 5), 2.4f), glowing(danger));
        arm.add(ring(at(36, 11, 7), {0, 0, 1}, 4.2f, 1.3f), smooth(gunmetal));
        arm.add(sphere(at(36, 11, 5), 3.6f), glowing(danger, 0.6f));
        addJoint(arm, at(54.5f, 5.5f, 3), 4.8f);
        part(canvas, arm, canvas.middle());
    });
    sheet.paintEach(armGunBeam, [](Canvas& canvas, int step) {
        // The beam begins and ends outside the picture, so neither end is seen. It is thinner in
        // step 1, which makes it pulse.
        enemyBeam(canvas, {-10, 2.5f}, {30, 2.5f}, step == 1 ? 4.0f : 5.0f, shots::magenta, float(step) / 3);
        // Copies the first column over all the others, so that stretching cannot show any change
        // along the beam.
        for (int x = 1; x < canvas.width(); ++x) // one picture of it is stretched over the whole screen
            for (int y = 0; y < canvas.height(); ++y)
                canvas.put(x, y, canvas.at(0, y));
    });
}

// ---- A cannon on the rock, with one barrel or more
void paintCannon(SpriteSheet& sheet) {
    sheet.paintEach(cryoCannon, [](Canvas& canvas, int i) {
        const bool burst = i == 3;
        // Pictures 0 to 2 have one to three barrels; picture 3 is the wreck, with two.
        const int barrels = burst ? 2 : i + 1;
        Model cannon;
        for (float side : {-1.0f, 1.0f}) {
            cannon.add(shard({8 * side, -8, -2}, {15.5f * side, 1, -2}, 4, 3 + int(side), 0.8f), ice);
            cannon.add(shard({10 * side, -9, 3}, {15.8f * side, -4, 3}, 3, 5, 0.8f), ice);
        }
        for (int barrel = 0; barrel < barrels; ++barrel) {
            // Centres the barrels on zero: 0 for one, -0.5 and 0.5 for two, -1, 0 and 1 for three.
            // The muzzles spread wider than the feet, and the outer ones sit lower.
            const float aside = float(barrel) - float(barrels - 1) / 2;
            const Vec3 foot{aside * 5, -4, 2},
                muzzle{aside * (barrels == 3 ? 9.5f : 10.0f), 6.5f - std::fabs(aside), 2};
            // In the wreck the left barrel keeps 0.5 - 0.2 = 30% of its length and the right one
            // 70%, so they break off unevenly. Neither gets a ring or a glow.
            cannon.add(cone(foot, burst ? mix(foot, muzzle, 0.5f + aside * 0.4f) : muzzle, 3.6f, 3),
                       smooth(gunmetal, 0.7f));
            if (!burst) {
                cannon.add(ring(muzzle, muzzle - foot, 2.9f, 1.1f), smooth(copper, 0.7f));
                cannon.add(sphere(muzzle, 2.2f), glowing(danger, 0.8f));
            }
        }
        // The box cuts the ellipsoid at its widest, y = -9, which leaves a dome with a flat
        // bottom; the iron foot below covers the edge.
        cannon.add(common(ellipsoid({0, -9, 0}, {11.5f, 10, 9}), box({0, 0, 0}, {16, 9, 12})),
                   burst ? smooth(copper.darker(0.5f), 0.2f) : armour(4));
        cannon.add(box({0, -8, 0}, {14, 1.6f, 9}, 1), smooth(gunmetal, 0.5f));
        // The hole takes the place of the lamp, which only a whole cannon has.
        if (burst)
            cannon.cut(rough(sphere({3, -1, 8}, 5), 2, 3));
        else
            cannon.add(ellipsoid({0, -3.5f, 8}, {3.4f, 2.4f, 2}), glowing(lamp));
        place(canvas, cannon, canvas.middle());
        // Soot and smoke work on the finished pixels, so they come after the model.
        if (burst) {
            scorch(canvas, 3);
            puff(canvas, {20, 4}, 4, ramps::smoke, 0.4f, 2);
        }
    });
    sheet.paintEach(cryoCannonShot, [](Canvas& canvas, int step) {
        enemyShot(
            canvas, shots::magenta, 4,
            [](float x, float y) {
                // The cube keeps this shot blunter than a square would: at x = 5 half its
                // thickness is 4 * 0.875 + 0.2 = 3.7, against 4.2 in the middle and 0.2 at the
                // ends.
                const float along = std::fabs(x - 10) / 10;
                return 4 * (1 - along * along * along) - std::fabs(y - 4) + 0.2f;
            },
            float(step) / 2);
    });
}
}

void paintGuns(SpriteSheet& sheet) {
    // The two calls share nothing but the sheet, and each fills pictures of its own.
    paintArms(sheet);
    paintCannon(sheet);
}
