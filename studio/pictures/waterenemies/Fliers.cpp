/*
 * Builds three solid models (a fish, a bell and a wasp) from simple shapes, and paints the
 * dividing cell and the beating wings pixel by pixel. paintFliers is the way in: for each picture
 * on the sheet it hands over a function that gets a canvas, often with a frame number, and turns
 * that number into a pose, a phase or a split. The models are built anew for each frame, so
 * nothing carries over from one frame to the next. In the models x runs from nose to tail, y
 * points up and the near side has positive z.
 */
#include "parts.h"

using namespace sheets::waterenemies;

namespace {
// A viperfish of yellow enamel, nose left: all jaw. The gun lies on its brow.
Model viperfish() {
    Material skin = smooth(water::enamel), fin = smooth(water::redLead);
    // Slanting grooves 1 wide, one every 5 units, behind the jaw only. The 60 keeps the left side
    // of fmod positive; a negative remainder would also be below 1 and fill whole stretches with
    // groove.
    skin.relief = [](Vec3 p) { return p.x > -4 && std::fmod(p.x + 60 - p.y * 0.4f, 5) < 1 ? -0.2f : 0.0f; };
    skin.markings = [](Vec3 p) { return p.y < -2.5f || (p.x > 1 && p.x < 4.5f) ? &water::petrol : nullptr; };
    // The rays of the fins: along x they repeat every 4 / 0.8 = 5 units, and 1.2 of each 4 is
    // raised.
    fin.relief = [](Vec3 p) { return std::fmod(p.x * 0.8f + p.y * 0.5f + 90, 4) < 1.2f ? 0.22f : 0.0f; };
    Model fish;
    fish.add(lathe({{-21, 0}, {-20, 1.6f}, {-12, 6}, {-3, 7.6f}, {9, 5.2f}, {17, 3}, {18, 0}}), skin);
    // Opens the mouth as a wedge that narrows towards x = -6. The lower jaw, the tongue and the
    // teeth lie in this same wedge, so they are added after the cut.
    fish.cut(plate({{-30, -1}, {-6, -0.5f}, {-30, -12}}, 0, 20));
    fish.add(plate({{-25, -7}, {-22, -8.4f}, {-10, -9.4f}, {0, -7}, {2, -3}, {-8, -3.6f}, {-14, -6.2f}}, 0, 5, 2),
             smooth(water::enamel, 0.4f));
    fish.add(ellipsoid({-9, -3.4f, 0}, {8, 4, 5}), dull(ramps::crimson));
    for (float tooth = 0; tooth < 5; ++tooth) {
        // Roots climb by 0.3 a tooth while the teeth get shorter by the same 0.3, so all tips end
        // level: -7 + 4 for the first, -5.8 + 2.8 for the last, both -3.
        float x = -23.5f + tooth * 3.2f, root = -7 + tooth * 0.3f;
        fish.add(cone({x, root, 5}, {x + 0.4f, root + 4 - tooth * 0.3f, 5}, 1.1f, 0.1f), glowing(ramps::bone, 0.5f));
    }
    fish.add(bothSides(ellipsoid({-8.5f, 3.4f, 5}, {3.6f, 2.4f, 3})), dull(water::petrol));
    fish.add(bothSides(sphere({-9.5f, 3.2f, 8}, 1.3f)), glowing(water::lamp));
    fish.add(capsule({-14, 8.6f, 0}, {0, 8, 0}, 2, 3), smooth(ramps::iron));
    fish.add(cylinder({-25, 9.6f, 0}, {-12, 9, 0}, 1.5f), smooth(ramps::steel, 0.9f));
    fish.add(cylinder({-26, 9.7f, 0}, {-22, 9.6f, 0}, 2.2f), smooth(water::brass));
    fish.add(plate({{-1, 6}, {10, 17}, {9, 11}, {17, 13}, {13, 7}, {20, 7}, {12, 2}}, 0, 0.9f), fin);
    fish.add(plate({{14, 1}, {25, 9}, {21, 0}, {25, -10}, {14, -2}}, 0, 0.9f), fin);
    Shape flipper = plate({{-3, 0}, {12, -14}, {11, -6}, {17, -7}, {8, 1}}, 0, 0.9f);
    // Rolled about its own root first and moved to the flank afterwards. The other way round the
    // offset would be rolled as well.
    fish.add(bothSides(posed(flipper, rolled(-46).then(moved(0, -2, 5)))), fin);
    fish.add(cylinder({15, 0, 0}, {19, 0, 0}, 3.6f), smooth(ramps::iron));
    fish.add(sphere({19, 0, 0}, 2.6f), glowing(ramps::fire));
    return fish;
}

// A diving bell with two guns, facing left.
Model divingBell() {
    Material shell = smooth(water::armour.tinted(0xffffff, 0.12f), 1), brass = smooth(water::brass);
    shell.markings = [](Vec3 p) { return p.x > 7 ? &water::redLead : nullptr; };
    // Taking the absolute value twice gives two seams from one test, at y = 8 and y = -8, each 1.2
    // wide.
    shell.relief = [](Vec3 p) { return std::fabs(std::fabs(p.y) - 8) < 0.6f ? -0.2f : 0.0f; };
    Model bell;
    bell.add(aboveAndBelow(capsule({2, 9, 0}, {-10, 14.5f, 0}, 4, 3)), smooth(water::enamel));
    bell.add(aboveAndBelow(cylinder({-10, 14.5f, 0}, {-17, 19.4f, 0}, 1.8f)), smooth(ramps::steel, 0.9f));
    bell.add(aboveAndBelow(cylinder({-14.6f, 17.6f, 0}, {-17.4f, 19.6f, 0}, 2.6f)), brass);
    bell.add(sphere({2, 0, 0}, 12.5f), shell);
    // Covers the edge where the red begins at x = 7. That is 5 from the middle of the sphere,
    // where its radius is sqrt(12.5 * 12.5 - 5 * 5) = 11.5, so a ring of 11.6 sits right on the
    // skin.
    bell.add(ring({7, 0, 0}, {1, 0, 0}, 11.6f, 1.4f), brass);
    bell.add(ring({-4, 0.5f, 7.5f}, {-0.7f, 0.05f, 0.7f}, 6.6f, 1.7f), brass);
    bell.add(sphere({-3, 0.5f, 6.4f}, 5.6f), glowing(water::lamp, 0.8f));
    bell.add(aboveAndBelow(capsule({-12, 2.8f, 8}, {0, 2.8f, 15}, 0.7f, 0.7f)), smooth(ramps::iron));
    bell.add(cone({13, 0, 0}, {18, 0, 0}, 5, 8), smooth(ramps::iron));
    bell.add(aboveAndBelow(plate({{7, 9}, {16, 17}, {18, 15}, {14, 5}}, 0, 1)), smooth(water::redLead));
    return bell;
}

// A wasp in a diving suit, upright, facing left: copper helmet, striped belly, the sting bent forward below. `drawn` 1:
// its legs lie at the body.
Model divingWasp(float drawn) {
    Material suit = smooth(water::enamel), brass = smooth(water::brass), iron = smooth(ramps::iron);
    Material belly = suit;
    // Stripes across the belly, 3.2 dark out of every 8. The 90 keeps the value positive down to
    // the sting, as fmod would return negative remainders below zero.
    belly.markings = [](Vec3 p) {
        return std::fmod(p.y * 0.9f - p.x * 0.35f + 90, 8) < 3.2f ? &water::petrol : nullptr;
    };
    Model wasp;
    for (float far : {1.0f, -1.0f}) // the legs of the far side first
        for (int leg = 0; leg < 3; ++leg) {
            // From drawn 0 to 1 the reach of the far legs shrinks from 13 to 5, which brings their
            // feet from x = -16 to x = -2. The near legs stand 2.4 further forward, so that they
            // don't hide the far ones.
            float down = static_cast<float>(leg) * 5.5f, out = 13 - drawn * 8 + (far > 0 ? 0 : 2.4f);
            Vec3 hip{0, 7 - down, -far * 5}, knee{-out, 4 - down + drawn * 3 - far, -far * 8},
                foot{-out - 3 + drawn * 6, -5 - down + drawn * 2 - far, -far * 8};
            wasp.add(limb({hip, knee, foot}, 1.9f, 1), far > 0 ? dull(water::armour) : iron);
            wasp.add(sphere(knee, 1.9f), brass);
        }
    // The belly hangs down and curls forward, with the sting at its end
    wasp.add(limb({{5, 1, 0}, {8, -7, 0}, {7.5f, -15, 0}, {3, -21.5f, 0}, {-3, -25, 0}}, 8.4f, 4.6f), belly);
    wasp.add(cone({-4, -25.4f, 0}, {-12, -29.6f, 0}, 3.4f, 0.6f), smooth(ramps::steel, 1));
    // Hides the joint between belly and sting. Its axis follows the direction of the sting, so
    // move both together.
    wasp.add(ring({-4, -25.4f, 0}, {0.9f, 0.44f, 0}, 3.8f, 1.1f), brass);
    // Air tank on the back
    wasp.add(capsule({11, 12, -2}, {12, 2, -2}, 3.8f, 3.8f), smooth(water::redLead));
    wasp.add(ellipsoid({2, 7.5f, 0}, {8.4f, 9, 8}), suit);
    wasp.add(ring({-1, 14.4f, 0}, {-0.25f, 1, 0}, 7.2f, 1.5f), iron);
    // The helmet with its round windows
    wasp.add(sphere({-3.5f, 21, 0}, 8.8f), brass);
    wasp.add(ring({-8, 21.6f, 6.4f}, {-0.66f, 0, 0.75f}, 4.7f, 1.3f), iron);
    wasp.add(sphere({-7.3f, 21.6f, 5.4f}, 4.3f), glowing(ramps::toxic.tinted(0xffe080, 0.25f), 0.85f));
    wasp.add(sphere({2.6f, 23.6f, 7.4f}, 1.6f), dull(water::petrol));
    wasp.add(cone({-10, 15.8f, 4}, {-15, 12.4f, 4}, 1.8f, 0.4f), iron); // jaws
    wasp.add(cone({-9, 14.8f, -2}, {-13, 11, -2}, 1.7f, 0.4f), iron);
    // Seen from the side, both feelers would fall on the same line. The shift by 0.6 z parts them
    // by 3.6 along x.
    for (float z : {-3.0f, 3.0f})
        wasp.add(limb({{-5, 28, z}, {-9 - z * 0.6f, 30.2f, z}, {-15 - z * 0.6f, 28.6f, z}}, 1, 0.8f), iron);
    return wasp;
}

// ---- The cell that divides: a drop of living light. It spins, so it is lit from within ----

const Ramp plasm{0x380c3c, 0x741c50, 0xb83c60, 0xec7468, 0xffb088, 0xffe4b8, 0xfffff0};

// `split`: how far the halves of its nucleus are apart.
void paintCell(Canvas& canvas, float split) {
    // Works from the outside inwards, by depth below the skin: hairs, dark outline, bright rim,
    // nucleus, then plasma. The middle is fixed at 27.5, which suits a canvas of 55 by 55.
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float dx = static_cast<float>(x) + 0.5f - 27.5f, dy = static_cast<float>(y) + 0.5f - 27.5f;
            float angle = std::atan2(dy, dx), away = length(dx, dy);
            // The sine is largest straight above and below the middle, so the cell is pinched
            // there by 3.2, between the halves that lie left and right.
            float waist = split > 0 ? std::fabs(std::sin(angle)) * 3.2f : 0; // it narrows where it will part
            // Five shallow lobes round the edge. The factor of the angle must be a whole number,
            // or a step would show at the left, where atan2 jumps from pi to -pi. Positive `deep`
            // is inside.
            float skin = 22.6f + std::sin(angle * 5 + 1) * 0.9f - waist, deep = skin - away;
            // The fifth power thins the waves to spikes of up to 4.4 pixels, and the distance in
            // the phase bends them sideways.
            float hairs = std::pow(std::fabs(std::sin(angle * 13 + away * 0.12f)), 5.0f) * 4.4f;
            if (deep < 0) {
                if (-deep < hairs) // cilia
                    canvas.paint(x, y, plasm.pick(0.62f + deep * 0.07f, x, y, 0), 0.95f);
                continue;
            }
            // Distance to the nearer of two centres. With split 0 both fall together and make a
            // single nucleus.
            float nucleus = 1e6f;
            for (float side : {-1.0f, 1.0f})
                nucleus = std::min(nucleus, length(dx - side * split, dy));
            // Halves are smaller than the whole. At split 8.5 the centres are 17 apart and the
            // radii take up 12.4, which leaves 4.6 pixels of plasma between them.
            float size = split > 0 ? 6.2f : 8.4f;
            Rgb color;
            float opacity = 1;
            if (deep < 1.4f)
                color = plasm.step(1);
            else if (deep < 3.6f)
                color = plasm.pick(0.9f - (deep - 1.4f) * 0.1f, x, y, 0.2f);
            else if (nucleus < size)
                color = plasm.pick(nucleus < size - 1.4f ? 1.02f - nucleus / size * 0.38f : 0.1f, x, y, 0.3f);
            else {
                float swirl = clouds(dx / 5 + 20, dy / 5 + 20, 3, 7) - 0.5f,
                      stone = stones(dx / 6 + 9, dy / 6 + 9, 3).edge;
                float light = 0.34f + swirl * 0.5f + ramped(10, 2, deep) * 0.22f + ramped(15, 8, nucleus) * 0.12f;
                bool bubble = stone > 0.36f;
                color = plasm.pick(bubble ? light + 0.3f : light, x, y, 0.4f);
                // Only the plasma between the bubbles lets a little of the background through.
                opacity = bubble ? 1 : 0.86f;
            }
            canvas.put(x, y, pixelOf(color, opacity));
        }
    // Painted after the loop, which would otherwise cover the glint.
    canvas.disc(20, 18, 2.4f, plasm.step(6)); // a glint on the skin
    canvas.disc(25, 15, 1.2f, plasm.step(5));
}

void paintBurstCell(Canvas& canvas) {
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float dx = static_cast<float>(x) + 0.5f - 27.5f, dy = static_cast<float>(y) + 0.5f - 27.5f;
            float angle = std::atan2(dy, dx), away = length(dx, dy);
            // The noise is read along a circle, not along the angle, so the torn edge closes
            // without a seam.
            float torn = noise(std::cos(angle) * 3 + 9, std::sin(angle) * 3 + 9, 4);
            // A ring up to 3.4 deep on either side of a radius that wanders from 20 outwards.
            // Where the noise passes 0.62, taking off 9 makes the depth negative in any case, and
            // a gap opens.
            float deep = 3.4f - std::fabs(away - 20 - torn * 5) - (torn > 0.62f ? 9.0f : 0.0f);
            if (deep > 0)
                canvas.put(x, y, pixelOf(plasm.pick(deep > 2.2f ? 0.95f : deep > 1 ? 0.65f : 0.2f, x, y, 0)));
        }
    for (int i = 0; i < 16; ++i) { // its inside flies out
        // A step of 2.4 radians is close to the golden angle, so the 16 drops spread all round
        // without forming rows.
        float angle = static_cast<float>(i) * 2.4f, away = 5 + chance(i, 1, 6) * 17, size = chance(i, 2, 6, 1.3f, 3.6f);
        Vec2 at{27.5f + std::cos(angle) * away, 27.5f + std::sin(angle) * away};
        // Dark rim, body and glint, in this order, for each disc covers part of the one before.
        canvas.disc(at.x, at.y, size + 1, plasm.step(1));
        canvas.disc(at.x, at.y, size, plasm.step(i % 3 + 3));
        canvas.disc(at.x - size * 0.3f, at.y - size * 0.3f, size * 0.4f, plasm.step(6));
    }
}
}

// Beaten so fast that it is a blur with a bright front edge.
void paintWing(Canvas& canvas, Vec2 root, Vec2 tip, float width) {
    Vec2 axis = tip - root;
    // Used as a divisor below, so root and tip must not coincide.
    float reach = axis.length();
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            Vec2 q = Vec2{static_cast<float>(x) + 0.5f, static_cast<float>(y) + 0.5f} - root;
            // `way` runs from 0 at the root to 1 at the tip, hence the second division by the
            // length; `side` is the distance from the axis in pixels, with a sign.
            float way = (q.x * axis.x + q.y * axis.y) / reach / reach, side = (q.y * axis.x - q.x * axis.y) / reach;
            // Half the breadth at this point: nothing at both ends and widest a little past the
            // middle, at about 0.75 of `width`, so 4.5 pixels for a width of 6. Clamping keeps
            // negative numbers out of the power and the root.
            float room = width * std::pow(clamp01(way), 0.6f) * std::sqrt(clamp01(1 - way)) * 1.6f;
            if (way < 0 || way > 1 || std::fabs(side) > room)
                continue;
            bool rim = room - std::fabs(side) < 1, vein = std::fmod(std::fabs(side) + way * 6, 3.4f) < 0.8f;
            canvas.paint(x, y, rim ? 0xf4ffff : vein ? 0xd0f4f4 : 0x9cdce4, rim ? 0.9f : vein ? 0.75f : 0.5f);
        }
}

// Fills the pictures of the fish, the bell, the wasp and the cell, each followed by its shots,
// wings or flashes.
void paintFliers(SpriteSheet& sheet) {
    sheet.paintEach(waterHunter, [](Canvas& canvas, int frame) {
        // Frame 0 gives 1 and frame 3 gives 0, level flight; later frames go below zero and dip
        // the nose. The roll follows along, from -6 degrees at frame 0 to 14 at frame 3.
        float climb = static_cast<float>(3 - frame) / 3; // 1 nose steeply up
        place(canvas, viperfish(), {27.5f, 20}, rolled(14 - climb * 20).then(turned(-climb * 20)));
    });
    sheet.paintEach(waterHunterTurn, [](Canvas& canvas, int step) {
        place(canvas, viperfish(), {27.5f, 20}, swung(step ? -74.0f : -40.0f).then(rolled(12)));
    });
    sheet.paintEach(waterHunterShot, [](Canvas& canvas, int step) {
        // Two bolts, on rows 0 to 1 and 3 to 4. Row 2 between them is filled with the darkest step
        // after the loop, which ties them into one shot.
        for (float y : {1.0f, 4.0f}) {
            canvas.rectangle(0, static_cast<int>(y) - 1, 20, 2, shots::magenta.step(1));
            canvas.rectangle(step ? 1 : 0, static_cast<int>(y) - 1, 14, 1, shots::magenta.step(step ? 4 : 3));
        }
        canvas.rectangle(0, 2, 20, 1, shots::magenta.step(0));
    });
    sheet.paint(waterHunterFlash, [](Canvas& canvas) { star(canvas, canvas.middle(), 7.4f, 8, ramps::plasma, 0.2f); });

    sheet.paint(waterShip, [](Canvas& canvas) { place(canvas, divingBell(), {20, 22.5f}); });
    sheet.paintEach(waterShipTurn, [](Canvas& canvas, int step) {
        // The same middle as in the picture at rest, so the bell doesn't jump when it starts to
        // turn.
        place(canvas, divingBell(), {20, 22.5f}, swung(step ? -74.0f : -40.0f));
    });
    sheet.paintEach(waterShipShot, [](Canvas& canvas, int step) {
        enemyShot(canvas, {0.5f, 0.5f}, {10, 10}, 6, shots::orange, static_cast<float>(step) / 2);
    });

    sheet.paintEach(wasp, [](Canvas& canvas, int frame) {
        // Frames 0, 1 and 2 give 0, 0.5 and 1: legs stretched out, halfway, at the body.
        place(canvas, divingWasp(static_cast<float>(frame) / 2), {20, 31.5f});
    });
    // Three positions of one beat: raised, level, hanging. The root is not at the same place in
    // each: bottom left, then left, then top right.
    sheet.paint(waspWing[0], [](Canvas& canvas) { paintWing(canvas, {0, 23}, {18, 0.5f}, 6); });
    sheet.paint(waspWing[1], [](Canvas& canvas) { paintWing(canvas, {2, 12}, {19, 10}, 5); });
    sheet.paint(waspWing[2], [](Canvas& canvas) { paintWing(canvas, {19, 0}, {2, 22}, 6); });
    sheet.paintEach(waspShot, [](Canvas& canvas, int step) {
        enemyShot(canvas, {1.5f, 13}, {14, 1.5f}, 8, shots::magenta, static_cast<float>(step) / 2);
    });

    sheet.paint(meiosisCell[0], [](Canvas& canvas) { paintCell(canvas, 0); });
    sheet.paint(meiosisCell[1], [](Canvas& canvas) { paintCell(canvas, 8.5f); });
    sheet.paint(meiosisDead, paintBurstCell);
    sheet.paint(meiosisFlash, [](Canvas& canvas) {
        // The six glows sit at radius 22, just within the ring of 25, one every 60 degrees.
        shockRing(canvas, canvas.middle(), 25, 25, 6, 0xffffff, 1);
        for (int i = 0; i < 6; ++i) {
            float angle = radians(static_cast<float>(i) * 60);
            glow(canvas, canvas.middle() + Vec2{std::cos(angle), std::sin(angle)} * 22, 6, 6, 0xffffff, 0.8f);
        }
    });
}
