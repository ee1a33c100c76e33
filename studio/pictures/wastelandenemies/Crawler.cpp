// A copper locust as long as a train. The game puts it together from its shell, a wing, an eye, two chains of beads and
// six arms, all of which turn; so each part is lit from the front and round where it hangs on the next one.

#include "parts.h"

using namespace sheets::wastelandenemies;
using namespace wasteland;

namespace {
// Shell, eye, arms and beads take their copper from here, so that parts which hang on each other
// match. `tone` shifts a single piece slightly.
Material copper(float tone = 0) {
    return painted(patina, 0.69f, tone);
}

Model shell() { // (0, 0) is its hub; the eye hangs at (-68, -32), the antennas at (-70, 15) and (-80, 5)
    Material belly{.ramp = acid, .shine = 0, .glow = 1, .dither = 0.5f, .relief = [](Vec3 p) {
                       return (clouds3(p / 7, 2, 3) - 0.5f) * 0.9f - 0.3f;
                   }};
    Model m;
    m.add(rod({-58, -15}, {74, -12}, 12, 8), belly);
    for (float x = 80; x > -58; x -= 17) { // plates overlap towards the tail
        // The back follows half an ellipse that is highest at x -14: about 26 for the plate at -5
        // and 14 for the one at 80. The root needs x + 14 to stay within 112, which the loop's
        // range from 80 to -56 keeps.
        float high = 26 * std::sqrt(1 - std::pow((x + 14) / 112, 2.0f));
        Material plate = copper();
        // The relief outlives this turn of the loop, as it runs when the model is drawn, so it has
        // to hold its own copy of x. It rises from -0.1 at the plate's right end to 0.06 about 9
        // further left. Grooves 9 apart begin behind the lip; the 60 keeps the remainder positive.
        plate.relief = [x](Vec3 p) {
            float line = std::fabs(std::fmod(p.y + 60, 9) - 4) < 0.5f && p.x < x - 4 ? -0.1f : 0;
            return std::min((x + 6 - p.x) * 0.018f, 0.16f) - 0.1f + line;
        };
        // The box trims the ellipsoid's ends and its lower half, which leaves an arched plate.
        m.add(common(ellipsoid({x - 6, -12, 0}, {20, high + 10, 24}), box({x - 8, 10, 0}, {17, 25, 40}, 3)), plate);
        m.add(rod({x + 1, high - 8}, {x + 10, high + 3}, 3.6f, 0.4f, 8), bone);
        m.add(rod({x - 5, -10}, {x + 5, -10}, 1.7f, 1.7f, 21), painted(oxide, 2)); // hinges
        m.add(rod({x, -14}, {x + 4, -25}, 3, 1.2f, 16), metal);
    }
    // The head: a helmet with a crest, sockets for the antennas, jaws, and a collar for the eye below them
    m.add(ellipsoid({-68, -4, 4}, {21, 21, 22}), copper(0.03f));
    m.add(limb({{-52, 17, 20}, {-66, 19, 22}, {-79, 14, 20}, {-88, 4, 16}}, 4.4f, 0.8f), bone);
    for (Vec2 at : {Vec2{-70, 13}, {-80, 3}})
        m.add(sphere({at.x, at.y, 19}, 5), metal).add(ring({at.x, at.y, 21}, {0, 0, 1}, 5, 1.4f), painted(oxide, 2));
    for (float y : {-8.0f, -15.0f})
        m.add(limb({{-74, y, 19}, {-84, y - 1, 18}, {-88, y - 8, 15}}, 3.2f, 0.6f), bone);
    // The collar is centred on the point where the eye hangs, and its radius of 14 leaves room for
    // the eyeball of 10.8. Both have to move together.
    m.add(ring({-68, -32, 14}, {0, 0, 1}, 14, 3.6f), metal);
    for (float angle : {20.0f, 55.0f, 90.0f, 125.0f, 160.0f})
        m.add(sphere({-68 + std::cos(radians(angle)) * 14, -32 + std::sin(radians(angle)) * 14, 18}, 1.6f),
              painted(hazard, 2));
    return m;
}

Model eye(bool open) {
    Material iris = glowing(open ? hazard : oxide, open ? 1 : 0.5f);
    // Thirteen rays is a whole number, so the pattern closes on the left, where the angle jumps
    // from pi to -pi.
    iris.relief = [](Vec3 p) { return std::sin(std::atan2(p.y, p.x) * 13) * 0.1f - 0.12f; };
    Model m = Model()
                  .add(sphere({0, 0, 0}, 10.8f), metal)
                  .add(ring({0, 0, 5}, {0, 0, 1}, 8.8f, 1.7f), copper())
                  .add(ellipsoid({0, 0, 6}, {7.4f, open ? 7.4f : 2.2f, 5.6f}), iris);
    // The shut eye keeps a dim slit of iris, 2.2 high instead of 7.4, between mirrored lids. It
    // returns before the pupil and the highlight are added, which would lie in front of the lids.
    if (!open)
        return m.add(aboveAndBelow(ellipsoid({0, 5, 5}, {8.4f, 4, 6})), copper(-0.1f)); // its lids
    return m.add(ellipsoid({-1, 0, 11}, {1.9f, 5.4f, 1}), dull(gunmetal.darker(0.6f)))
        .add(sphere({-3.4f, 3.4f, 11}, 1.1f), glowing(ramps::hull));
}

Model arm(float length, bool claws) { // points right, turns about its left end
    Material shin = copper();
    shin.relief = [=](Vec3 p) { return std::fabs(std::fmod(p.x + 60, 9)) < 1 ? -0.16f : 0.05f; };
    Model m;
    m.add(rod({0, 0}, {length, 0}, 2.6f, 2.2f), metal);
    m.add(plate({{3, 4.6f}, {length * 0.6f, 4.8f}, {length - 4, 1.8f}, {length - 4, -2}, {4, -3.6f}}, 0, 3.4f, 2),
          shin);
    // The thorns stop 9 before the end to leave room for the claws or the elbow: an arm of 34 gets
    // two, one of 40 three.
    for (float x = 9; x < length - 9; x += 8) // thorns
        m.add(rod({x, 3}, {x + 2.4f, 5.8f}, 1.3f, 0.3f, 2), bone);
    if (claws)
        m.add(aboveAndBelow(limb({{length - 9, 2, 2}, {length - 2, 4.6f, 2}, {length + 3.4f, 1.6f, 2}}, 1.8f, 0.6f)),
              bone);
    else
        m.add(sphere({length, 0, 0}, 3.4f), metal);
    return m.add(sphere({0, 0, 0}, 3.8f), metal).add(sphere({0, 0, 3.6f}, 1.3f), glowing(acid));
}

void paintWing(Canvas& wing) {
    for (int y = 0; y < 36; ++y)
        for (int x = 0; x < 148; ++x) {
            float u = static_cast<float>(x) / 148, off = static_cast<float>(y) - 17.5f;
            // This is the distance to the wing's outline, positive inside. The power of 0.6 on u
            // moves the widest place from the middle to about x 47, nearer the left end.
            float inside = 17.6f * std::pow(std::sin(pi * std::pow(u, 0.6f)), 0.6f) - std::fabs(off);
            // The angle is taken from a point 14 columns left of the wing, so the veins fan out
            // from there.
            float ray = std::atan2(off, static_cast<float>(x) + 14) * 9;
            bool vein = inside < 1.6f || stones(u * 11, ray + 20, 6).edge < 0.1f;
            // Veins are exempt from tearing, and the rim counts as a vein, so the outline stays
            // closed round the holes.
            bool torn = clouds(static_cast<float>(x) / 9, static_cast<float>(y) / 6, 2, 14) > 0.72f && !vein;
            float sheen = std::sin(u * 9 + off * 0.12f) * 0.1f;
            if (inside > 0 && !torn)
                wing.paint(x, y, hazard.pick(vein ? 0.8f : 0.42f + u * 0.2f + sheen, x, y), vein ? 0.85f : 0.55f);
        }
}
}

void paintCrawler(SpriteSheet& sheet) {
    // `joint` is the place in the rectangle where the model's (0, 0) lands and about which the
    // part turns. If a rectangle changes on the sheet, its joint has to be checked with it.
    auto piece = [&](Rect rect, Vec2 joint, const Model& model) {
        sheet.paint(rect, [&](Canvas& canvas) { part(canvas, model, joint, {}, ink); });
    };
    piece(crawlerBossShell, {90, 29.5f}, shell());
    sheet.paint(crawlerBossWing, paintWing);
    piece(crawlerBossEye[0], {12, 12}, eye(true));
    piece(crawlerBossEye[1], {12, 12}, eye(false));
    piece(crawlerBossAntennaSegment, {6, 6}, Model().add(sphere({0, 0, 0}, 5), copper(0.06f)));
    sheet.paint(crawlerBossAntennaEye, [](Canvas& canvas) { part(canvas, eye(true), {9, 9}, sized(0.76f), ink); });
    piece(crawlerBossUpperArm, {4, 6}, arm(34, false));
    piece(crawlerBossForearm, {4.4f, 6}, arm(40, true));

    // What its hands gather and throw: fans are warm, bolts are cold.
    auto orbs = [&](std::span<const Rect> frames, const Ramp& power) {
        sheet.paintEach(frames, [&](Canvas& canvas, int step) {
            float turn = static_cast<float>(step) * 2.1f;
            enemyShot(
                canvas, power, 8,
                [&](float x, float y) {
                    float angle = std::atan2(y - 10, x - 10);
                    // The value is positive inside the orb. Nine small and four broad waves run
                    // round the rim in opposite directions, so it seethes instead of merely
                    // turning. The radius stays between 7.3 and 9.9 and so fits round the centre
                    // at 10.
                    return 8.6f + std::sin(angle * 9 + turn) * 0.8f + std::sin(angle * 4 - turn) * 0.5f
                           - length(x - 10, y - 10);
                },
                static_cast<float>(step) / 3);
        });
    };
    orbs(fanChargeOrb, shots::magenta);
    orbs(laserChargeOrb, shots::toxic);
    sheet.paintEach(fanShot, [](Canvas& canvas, int beat) {
        enemyShot(canvas, {6, 6}, 6, shots::magenta, static_cast<float>(beat) / 3);
    });
    sheet.paint(laserBolt, [](Canvas& canvas) { enemyShot(canvas, {0, 6}, {38, 6}, 12, shots::toxic); });
    sheet.paintEach(dustPuff, [](Canvas& canvas, int shape) {
        // Counting down paints the outer puffs first and the middle one last, on top. Steps of 2.4
        // radians with a root for the distance spread them evenly, up to 10.2 from the centre.
        for (int i = 9; i >= 0; --i) {
            float angle = static_cast<float>(i) * 2.4f + static_cast<float>(shape),
                  away = 3.4f * std::sqrt(static_cast<float>(i));
            puff(canvas, {20 + std::cos(angle) * away, 20 + std::sin(angle) * away}, chance(i, shape, 5, 7, 10),
                 ramps::sand, 0.05f, i + shape * 7);
        }
    });
}
