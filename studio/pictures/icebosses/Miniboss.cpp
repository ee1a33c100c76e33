// IceMiniboss: an icebreaker of the first expedition that has learned to fly, with three cannons under its deck. It is
// rendered whole and cut into bays and caps; the same ship, torn, is the wreck on the ground of the sea.

#include "parts.h"

namespace {
using namespace iceworld;
using namespace sheets::icebosses;

// The three bays reach from -201 to 201. The caps begin at capPlace: columns 70 and 471 of the
// picture, which leaves 70 columns for either cap.
constexpr float bayWidth = 134, capPlace = 200.5f;
constexpr int top = 45, shipWidth = 541,
              shipHeight = 120; // the picture's first row lies so far above the ship's middle
// Heights in the model count upwards and rows downwards, so a height y is found in row 45 - y.
constexpr Vec2 origin{270.5f, top};

// The hatch in the deck over each cannon
constexpr float hatchWidth = 42, hatchFront = 18, hatchBack = 33;

// Resting and glowing differ in the engine: the vents and jets are brighter and the flames longer.
// In the wreck the lamps are dull and there are no flames.
enum class State { resting, glowing, wrecked };

Material planks(const Ramp& ramp, float height, int seed) {
    Material plates = riveted(ramp, bayWidth / 4, height, seed);
    plates.markings = [seed](Vec3 p) -> const Ramp* { // frost has settled on the upper rims
        // Measured from the middle of the nearest bay and without its sign, so the frost is the
        // same in each bay and on both halves of it. The height then decides: at y = 26 the noise
        // must pass 0.5, at y = -39 it must pass 1.
        const float across = std::remainder(p.x, bayWidth) / 14;
        return clouds3({std::fabs(across), p.y / 9, 0}, 3, seed + 5) + p.y / 130 > 0.7f ? &snow : nullptr;
    };
    return plates;
}

// Builds the whole ship about x = 0. What belongs to a bay is added at the same offsets in all
// three, because paintHull takes just the middle one from the picture; a detail added to one bay
// alone would either be lost or show up wherever that piece is used.
Model hull(State state) {
    const bool wrecked = state == State::wrecked;
    const Ramp& metal = copper;
    const Material iron = smooth(gunmetal, 0.5f), light = wrecked ? dull(soot) : glowing(lamp);
    Model ship;
    // The side, with a long bow at both ends
    ship.add(plate({{-264, 22}, {-252, 4}, {-238, -46}, {242, -46}, {254, 4}, {266, 22}}, 0, 8, 2),
             planks(metal, 15.5f, 3));
    ship.add(plate({{-238, -44}, {-224, -58}, {230, -58}, {243, -44}}, -2, 8, 2), smooth(gunmetal.darker(0.8f), 0.3f));
    // The deck, seen from a little above, and the rail behind it
    ship.add(plate({{-266, 20}, {-250, 37}, {250, 37}, {266, 20}}, 2, 7, 1), planks(gunmetal, 9, 6));
    ship.add(box({0, 19.5f, 8}, {262, 1.8f, 3}, 1), polished(metal));
    ship.add(box({0, 38, 3}, {246, 1.5f, 2}, 0.6f), iron);
    for (int bay = -1; bay <= 1; ++bay) {
        const float x = bayWidth * float(bay);
        // The posts are 22 to 22.5 px apart, and so are the last of one bay and the first of the
        // next (134 - 112 = 22), so the rail runs on evenly over the seam.
        for (float post : {-56.0f, -33.5f, -11.0f, 11.0f, 33.5f, 56.0f})
            ship.add(capsule({x + post, 37, 3}, {x + post, 42, 3}, 1.3f, 1.3f), smooth(metal));
        for (float side : {-1.0f, 1.0f}) // what has frozen to the rail
            ship.add(shard({x + side * 48, 36, 4}, {x + side * 55, 44.5f, 5}, 3.4f, 2, 0.8f), ice);
        // Its ports: warm light in iron rings, about a great wheel
        for (float port : {-47.0f, 47.0f}) {
            ship.add(ring({x + port, 4, 8}, {0, 0, 1}, 6.4f, 2), iron);
            ship.add(ellipsoid({x + port, 4, 7}, {5.6f, 5.6f, 3}), light);
        }
        ship.add(ring({x, -12, 8}, {0, 0, 1}, 21, 3.4f), iron);
        ship.add(cylinder({x, -12, 4}, {x, -12, 9}, 19), smooth(gunmetal.darker(0.6f), 0.3f));
        // The eight spokes are set around (0, 0) first and only then moved to the middle of the
        // wheel; moved earlier, they would circle the middle of the ship.
        ship.add(posed(around(capsule({7, 0, 10}, {19, 0, 10}, 2.6f, 2), 8, 22.5f), moved(x, -12)),
                 smooth(metal, 0.6f));
        ship.add(sphere({x, -12, 8}, 7), smooth(metal, 0.6f));
        ship.add(sphere({x, -12, 13}, 3.4f), light);
        // Spikes of ice grow out of the side, and hang below the lights
        for (float side : {-1.0f, 1.0f}) {
            ship.add(shard({x + side * 40, -22, 6}, {x + side * 33, -43, 12}, 6.5f, 4, 0.7f), ice);
            ship.add(shard({x + side * 50, -18, 6}, {x + side * 52, -44, 13}, 7.5f, 6, 0.7f), ice);
        }
        for (int lampIndex = -2; lampIndex <= 2; ++lampIndex) { // the engine's vents
            // Five vents to a bay, 26.8 px apart. The step is a fifth of the bay, so the distance
            // stays the same from one bay to the next.
            const float place = x + float(lampIndex) * bayWidth / 5;
            ship.add(box({place, -51, 5}, {10, 4.6f, 4}, 2), iron);
            ship.add(box({place, -51, 8}, {7.6f, 2.6f, 2}, 1.4f),
                     state == State::resting ? glowing(lamp, 0.55f) : light);
            // Long and short icicles take turns, the odd ones being short. The long ones end at y
            // = -72, which is row 117 of 120, so there is little room left for anything longer.
            ship.add(shard({place + 13, -56, 0}, {place + 13, lampIndex & 1 ? -66.0f : -72.0f, 2}, 3.4f, 3, 0.9f), ice);
            ship.add(shard({place + 5, -56, 0}, {place + 5, -63, 2}, 2.6f, 5, 0.9f), ice);
        }
    }
    for (int rib = -3; rib <= 3; rib += 2) { // stands where the pieces meet
        // Gives -201, -67, 67 and 201, the edges of the three bays.
        const float x = bayWidth * float(rib) / 2;
        ship.add(box({x, -14, 8}, {5, 32, 4}, 2), smooth(metal.darker(0.8f), 0.5f));
        for (float y : {9.0f, -4.0f, -17.0f, -30.0f})
            ship.add(sphere({x, y, 12}, 1.9f), smooth(gunmetal, 0.8f));
    }
    for (float side : {-1.0f, 1.0f}) {                            // the bows: ice, to break ice with
        ship.add(box({side * 217, -51, 5}, {13, 5, 5}, 3), iron); // and the jets that carry them
        ship.add(ellipsoid({side * 217, -52, 8}, {10, 3.2f, 4}),
                 state == State::resting ? glowing(lamp, 0.55f) : light);
        if (!wrecked)
            ship.add(cone({side * 217, -57, 0}, {side * 217, state == State::resting ? -66.0f : -72.0f, 0}, 7, 1),
                     glowing(lamp));
        ship.add(shard({side * 236, 6, 4}, {side * 267, 19, 4}, 8, 3, 0.7f), ice);
        ship.add(shard({side * 228, -12, 5}, {side * 256, -4, 6}, 8, 5, 0.7f), ice);
        ship.add(shard({side * 222, -30, 5}, {side * 245, -29, 6}, 7, 8, 0.7f), ice);
        ship.add(ring({side * 219, 5, 8}, {0, 0, 1}, 7, 2.2f), iron);
        ship.add(ellipsoid({side * 219, 5, 7}, {6, 6, 3}), light);
        ship.add(shard({side * 225, 36, 2}, {side * 234, 44.5f, 3}, 4, 4, 0.8f), ice);
    }
    return ship;
}

Canvas shipPicture(State state) {
    Canvas picture(shipWidth, shipHeight);
    draw(picture, hull(state), {.origin = origin, .light = lightFromTopLeft});
    // The rim is drawn while the ship is whole, so it follows the silhouette and leaves no dark
    // line where the pieces are cut apart.
    picture.outline(painter::darkRim);
    return picture;
}

// The part of the deck that slides open lies behind the hatch's frame.
void paintHull(SpriteSheet& sheet) {
    // Two whole renderings, of which the glowing one is used just for the lower pieces. The
    // opening of the hatch is then painted into one piece of the middle bay and cut out of
    // another.
    const Canvas ship = shipPicture(State::resting), bright = shipPicture(State::glowing);
    const auto column = [](float x) { return int(std::floor(x + origin.x)); };
    const int left = column(-capPlace), right = column(capPlace), bay = column(-iceMiniBayTop.width / 2);
    sheet.cut(iceMiniCapLeft, ship, left - int(iceMiniCapLeft.width), 0);
    sheet.cut(iceMiniCapRight, ship, right, 0);
    // Row 89, at y = -44. The vents and jets, which are what changes between resting and glowing,
    // lie below it, so the pieces above need no second version.
    const int under = top + 44;
    for (int i : {0, 1}) {
        const Canvas& lit = i ? bright : ship;
        sheet.cut(iceMiniCornerLeft[i], lit, left - int(iceMiniCornerLeft[i].width), under);
        sheet.cut(iceMiniCornerRight[i], lit, right, under);
        sheet.cut(iceMiniStrip[i], lit, bay, under);
    }
    // The opening is 84 px wide and 15 deep, centred in the bay. It starts in row 12, at the
    // height of hatchBack.
    const int hatch = int(iceMiniBayTop.width / 2 - hatchWidth), wide = int(2 * hatchWidth),
              deep = int(hatchBack - hatchFront);
    Canvas behind = ship.cut(bay, 0, int(iceMiniBayTop.width), int(iceMiniBayTop.height));
    const int hatchTop = top - int(hatchBack);
    // The first row is a lit edge; below it the light falls by 1/11 a row, from 0.66 in row 1 to
    // 0.30 in row 5. Upright streaks 2 px wide, one every 12, are a little brighter.
    for (int y = 0; y < deep; ++y) // the shaft: its far wall catches some light
        for (int x = 0; x < wide; ++x)
            behind.paint(hatch + x, hatchTop + y,
                         y < 1 ? gunmetal.step(4) : soot.pick(0.75f - float(y) / 11 + (x % 12 < 2 ? 0.2f : 0), x, y));
    sheet.place(iceMiniBayTop, behind);
    // This piece starts at the hatch's upper edge, so it belongs 12 rows lower than iceMiniBayTop.
    // Laid there, its hole covers exactly the shaft.
    Canvas front = ship.cut(bay, hatchTop, int(iceMiniBayFront.width), int(iceMiniBayFront.height));
    for (int y = 0; y < deep; ++y)
        for (int x = 0; x < wide; ++x)
            front.erase(hatch + x, y);
    sheet.place(iceMiniBayFront, front);
    Canvas doors(wide, deep);
    for (int y = 0; y < deep; ++y)
        for (int x = 0; x < wide; ++x) {
            // Counted from the centres of the pixels: columns 41 and 42 are both 0.5 from the
            // middle, so each door gets a dark edge of its own when the picture is cut between
            // them.
            const float seam = std::fabs(float(x) + 0.5f - hatchWidth);
            const bool stripe = (x + y + 200) / 6 % 2 && seam < 14 && y > 1 && y < deep - 2; // do not step here
            const bool rim = y == 0 || y == deep - 1 || x == 0 || x == wide - 1 || seam < 1;
            const float light = 0.72f - float(y) / 40 + (clouds(float(x) / 9, float(y) / 3, 2, 8) - 0.5f) * 0.4f;
            const bool bolt = (y == 3 || y == deep - 4) && x % 9 == 4;
            doors.paint(x, y,
                        rim      ? copper.step(0)
                        : stripe ? lamp.pick(light * 0.8f, x, y, 0.2f)
                        : bolt   ? copper.step(5)
                                 : copper.pick(light, x, y, 0.3f));
        }
    sheet.cut(iceMiniDoorLeft, doors, 0, 0);
    sheet.cut(iceMiniDoorRight, doors, int(hatchWidth), 0);
}

// ---- A cannon: a helmet with a great muzzle, two horns for the lightning, and a crown of five small mouths for the
// fan. Whatever it is going to fire glows.
enum class Cannon { resting, hit, lightningNear, lightning, fanNear, fan, straightNear, straight, lost };

void paintCannon(Canvas& canvas, int frame) {
    // The number of the frame is taken as the value of the enum, so the order of the names is the
    // order on the sheet: 2 is lightningNear, 8 is lost. Moving a name moves its picture.
    const Cannon now = Cannon(frame);
    const bool lost = now == Cannon::lost;
    // The light of one weapon: full while it fires, half just before, and dark otherwise. When the
    // cannon is hit or lost, neither matches and all three weapons are dark.
    const auto heart = [&](Cannon near, Cannon firing) {
        return now == firing ? glowing(danger) : now == near ? glowing(danger, 0.5f) : dull(soot);
    };
    Material shell = smooth(lost ? copper.darker(0.55f) : copper, 0.6f);
    shell.relief = [](Vec3 p) {
        // A groove on either side at 21 px from the middle, with rivets 2 to 3.4 px to both sides
        // of it, one every 5 px. Elsewhere the copper is slightly uneven.
        const float seam = std::fabs(std::fabs(p.x) - 21);
        return seam < 0.7f ? -0.25f
               : seam > 2 && seam < 3.4f && std::fabs(std::remainder(p.y, 5.0f)) < 0.8f
                   ? 0.25f
                   : (clouds3(p / 7, 2, 6) - 0.5f) * 0.25f;
    };
    // The noise lowers the line of the frost: where it is 0.5 it adds 13, and the snow begins at y
    // = 15.
    shell.markings = [](Vec3 p) -> const Ramp* { return p.y + clouds3(p / 6, 3, 2) * 26 > 28 ? &snow : nullptr; };
    Model cannon;
    cannon.add(leftAndRight(shard({20, 6, -4}, {30, 21.5f, -4}, 5, 3, 0.8f)), ice);
    cannon.add(leftAndRight(capsule({24, -10, -2}, {31, 2, 0}, 5, 3.4f)), smooth(gunmetal, 0.6f)); // horns
    cannon.add(leftAndRight(capsule({31, 2, 0}, {30, 13, 2}, 3, 1.6f)), smooth(gunmetal, 0.6f));
    cannon.add(leftAndRight(sphere({30, 14.5f, 3}, now == Cannon::lightning ? 5.2f : 3.6f)),
               heart(Cannon::lightningNear, Cannon::lightning));
    cannon.add(ellipsoid({0, -6, 0}, {27, 25, 16}), shell);
    cannon.add(box({0, -21, 0}, {33, 3, 14}, 2), smooth(gunmetal, 0.5f));
    for (int i = -2; i <= 2; ++i) {
        // From left to right the mouths stand at 154, 122, 90, 58 and 26 degrees, on an arc over
        // the great muzzle.
        const float angle = radians(90 - float(i) * 32);
        const Vec3 mouth{std::cos(angle) * 18.6f, -2 + std::sin(angle) * 17, 12};
        cannon.add(ring(mouth, {0, 0, 1}, 3.4f, 1.3f), smooth(gunmetal, 0.7f));
        cannon.add(sphere(mouth, 3), heart(Cannon::fanNear, Cannon::fan));
    }
    cannon.add(ring({0, -3, 15}, {0, 0, 1}, 11, 3.2f), smooth(gunmetal, 0.7f));
    cannon.add(ellipsoid({0, -3, 13}, {9.4f, 9.4f, 4}), heart(Cannon::straightNear, Cannon::straight));
    // The lost cannon has no lit eyes; two rough bites are taken out of it instead, a large one on
    // the right and a smaller one on the left.
    if (!lost)
        cannon.add(leftAndRight(ellipsoid({20, -14, 10}, {4, 2.4f, 3})), glowing(lamp));
    else
        cannon.cut(rough(sphere({10, 6, 15}, 12), 4, 5, 2)).cut(rough(sphere({-17, -8, 13}, 7), 3, 4, 5));
    place(canvas, cannon, canvas.middle());
    // The flash whitens by brightness: what is darker than 0.05 stays as it is, so the rim and the
    // dark mouths still show the shape.
    if (now == Cannon::hit)
        canvas.recolor(
            [](Rgb color, int, int) { return mix(color, 0xffffff, 0.75f * ramped(0.05f, 0.12f, brightness(color))); });
    if (!lost)
        return;
    scorch(canvas, 4);
    // The bounds are given from far to near: the embers are strongest within 3 px of the centre
    // and gone at 17.
    lightUp(canvas, 0xff7020, [](float x, float y) { return ramped(17, 3, length(x - 45, y - 17)) * 0.7f; });
}

void paintShots(SpriteSheet& sheet) {
    sheet.paintEach(iceMiniFanShot, [](Canvas& canvas, int step) {
        enemyShot(canvas, canvas.middle(), 6.8f, shots::magenta, float(step) / 3);
    });
    // The wreck cuts the same row one pixel further left.
    const auto ball = [](Canvas& canvas, int step) { enemyShot(canvas, {5, 5}, 4, shots::magenta, float(step) / 8); };
    sheet.paintEach(iceMiniStraightShot, ball);
    // The wreck's shot with index 4 is the cannon's ball at step 0, drawn by the same function so
    // that both agree.
    sheet.paint(iceWreckShot[4], [&](Canvas& canvas) { ball(canvas, 0); });
    sheet.paintEach(iceMiniLightning, [](Canvas& canvas, int step) {
        // Two strands, a thick and a thin one, run past both ends of the piece. Their numbers are
        // 1 and 2, then 3 and 4, so no strand is repeated in a later step.
        discharge(canvas, {-2, 7.5f}, {482, 7.5f}, 5.2f, step * 2 + 1);
        discharge(canvas, {-2, 7.5f}, {482, 7.5f}, 3, step * 2 + 2, 2);
    });
}

// ---- The wreck: the left bow and two bays, torn off behind the second cannon.
void paintWreck(SpriteSheet& sheet) {
    Canvas ship = shipPicture(State::wrecked);
    // The colours are aged before the ship is cut to shape, so that the mud, holes and rims
    // painted afterwards keep their own.
    ship.recolor([](Rgb color, int x, int y) { // long under water: rust, weed and shadow
        const float spots = clouds(float(x) / 17, float(y) / 11, 3, 21);
        const Rgb old = mix(color * 0.72f, Rgb(0x2c6070) * (brightness(color) + 0.3f), 0.35f);
        return spots > 0.55f ? mix(old, Rgb(0x1c5048) * (brightness(color) * 1.6f + 0.3f), 0.6f) : old;
    });
    sheet.paint(iceWreck, [&](Canvas& canvas) {
        // Row 23 of the ship becomes row 0, which is y = 22 in the model: the deck and rail above
        // it are left out.
        canvas.copy(ship, 2, -(top - 22));
        const int width = canvas.width(), height = canvas.height();
        for (int y = 0; y < height; ++y)
            for (int x = 0; x < width; ++x) {
                // The left side leans inwards on the way down, by 24 px at half height and nearly
                // 48 at the bottom.
                const float slant = 48 * float(y) / float(height), px = float(x), py = float(y);
                const float end = float(width - 1 - x) - 6 * noise(py / 3, 2); // torn off
                const float rim = std::min({px - slant, py, float(height - 1 - y)});
                // How much has crumbled from the left, top and bottom: where the clouds are 0.5 it
                // is about 1 px, at 0.7 about 10, each with up to some 3 px of noise. Below zero
                // it counts as nothing.
                const float broken = clouds(px / 19, py / 19, 3, 35) * 46 - 22 + 3 * noise(px / 3, py / 3, 8);
                // The distance to the nearest broken edge, negative outside. The torn right end is
                // kept apart from the crumbling and has its own ragged line.
                const float edge = std::min(rim - std::max(broken, 0.0f), end);
                if (edge < 0) {
                    canvas.erase(x, y);
                    continue;
                }
                if (!canvas.solid(x, y)) // what hung below the keel has been filled by ice and mud
                    canvas.put(x, y, pixelOf(stone.pick(0.25f + clouds(px / 9, py / 6, 3, 4) * 0.4f, x, y, 0.4f)));
                // Holes, with ribs in them
                const float torn = clouds(px / 26, py / 21, 3, 33) + ramped(60, 0, float(width) - px) * 0.2f;
                // A hole has a thin lip of copper, from 0.64 to 0.65, and inside it ribs or
                // darkness. The upper six rows stay whole.
                if (torn > 0.64f && y > 5) {
                    const bool rib = x % 17 < 3 || y % 23 < 2;
                    canvas.put(x, y,
                               pixelOf(torn < 0.65f ? copper.step(3)
                                       : rib        ? gunmetal.step(torn < 0.7f ? 3 : 2)
                                                    : soot.step(1)));
                }
                // Comes last so that the rim also runs over mud and holes. The lighter line within
                // it is left out along the torn end, where edge equals end.
                if (edge < 1.5f)
                    canvas.put(x, y, pixelOf(painter::darkRim));
                else if (edge < 2.5f && edge < end)
                    canvas.lighten(x, y, 0x3c6478);
            }
        // The mounts are 134 px apart, as the bays are. They are placed after the loop over the
        // pixels, which would otherwise cut holes into them.
        for (float mount : {136.0f, 270.0f}) { // where the cannons stood
            Model stump;
            stump.add(cylinder({0, 0, 0}, {0, 0, 6}, 15), smooth(gunmetal.darker(0.7f), 0.4f));
            stump.add(ring({0, 0, 6}, {0, 0, 1}, 13, 2.6f), smooth(copper.darker(0.7f), 0.5f));
            stump.add(sphere({0, 0, 2}, 8), glowing(lamp, 0.7f));
            place(canvas, stump, {mount, 11});
        }
    });
    sheet.paintEach(iceWreckSpark, [](Canvas& canvas, int i) { // stands on its lower edge
        const float wide = float(canvas.width()), tall = float(canvas.height());
        // Four bolts in the first picture and two in the others, starting 6 px apart on the lower
        // edge and ending in the upper part, 5 to 40 % of the height from the top.
        for (int bolt = 0; bolt < (i ? 2 : 4); ++bolt)
            discharge(canvas, {wide / 2 + float(bolt - 1) * 6, tall},
                      {chance(bolt, i, 3, 0.1f, 0.9f) * wide, tall * chance(bolt, i, 4, 0.05f, 0.4f)}, i ? 5.0f : 4.0f,
                      bolt + i * 9);
    });
}
}

void paintMiniboss(SpriteSheet& sheet) {
    paintHull(sheet);
    sheet.paintEach(iceMiniCannon, paintCannon);
    paintShots(sheet);
    paintWreck(sheet);
}
