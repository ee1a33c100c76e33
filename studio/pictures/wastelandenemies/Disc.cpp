/*
 * Builds the round boss as a solid model and paints its halo, trail, sparks and shots from
 * formulas. The sheet hands a painter the number of its frame, which serves as lamp state, as
 * phase of a movement, as seed for chance or as index of a tone. The body is rebuilt for its
 * frames, and only the lamps differ between them. Its layers rely on depth: tyre, shell, rings,
 * eyeball, iris and pupil come further and further forward.
 */
#include "parts.h"

using namespace sheets::wastelandenemies;
using namespace wasteland;

namespace {
// An eye as large as a house, set in a wheel of armour. The game turns it so that its left side, and its gaze, always
// look at the middle of the screen.
Model disc(int lit) {
    Material tyre = steel;
    tyre.relief = [](Vec3 p) { // blades lie over each other like scales
        // Blades are 15 degrees wide, 24 in all, so they close where the angle jumps. The share of
        // the distance slants them by one blade in about 11 units. Subtracting the floor brings
        // negative angles into 0 to 1 too, where a groove comes first, then a raised edge, then a
        // slope.
        float part = std::atan2(p.y, p.x) / radians(15) + length(p.x, p.y) * 0.09f;
        part -= std::floor(part);
        return part < 0.1f ? -0.34f : part < 0.2f ? 0.18f : -part * 0.16f;
    };
    tyre.markings = [](Vec3 p) { return clouds3(p / 5, 3, 8) > 0.62f ? &oxide : nullptr; };
    Material shell = painted(patina, 0.63f);
    shell.relief = [](Vec3 p) {
        // The added half puts the joints of the twelve plates at 15, 45, 75 degrees and so on,
        // midway between the lamps, which stand at multiples of 30.
        float away = length(p.x, p.y), part = std::atan2(p.y, p.x) / radians(30) + 0.5f;
        part -= std::floor(part);
        return part < 0.05f || part > 0.95f || std::fabs(away - 31) < 0.6f ? -0.28f : part < 0.1f ? 0.12f : 0.0f;
    };
    Model m;
    m.add(cone({0, 0, -3}, {0, 0, 3}, 49, 46.4f), tyre)
        .add(ring({0, 0, 3}, {0, 0, 1}, 40, 2), metal)
        .add(ellipsoid({0, 0, 2}, {39, 39, 10}), shell)
        .add(ring({0, 0, 10}, {0, 0, 1}, 23.6f, 3.2f), painted(hazard, 0.66f))
        .add(ring({0, 0, 11}, {0, 0, 1}, 20, 1.8f), metal);
    for (int i = 0; i < 12; ++i) { // lamps run round it
        float angle = radians(static_cast<float>(i) * 30);
        // Even lamps glow in frame 0 and odd ones in frame 1, so switching between the frames
        // makes the light run.
        bool on = i % 2 == lit;
        m.add(sphere({std::cos(angle) * 34.6f, std::sin(angle) * 34.6f, 6.4f}, 2.8f), on ? glowing(acid) : dull(acid));
    }
    // The eyeball, and an iris that is turned to the left
    Material white = bone;
    white.relief = [](Vec3 p) {
        float vein = ridges(std::atan2(p.y, p.x + 6) * 5 + 40, length(p.x + 6, p.y) / 11, 2, 5);
        return vein > 0.8f && length(p.x + 6, p.y) > 11 ? -0.24f : 0.06f;
    };
    m.add(ellipsoid({0, 0, 9}, {19, 19, 11}), white);
    Material iris = glowing(acid);
    iris.dither = 0.2f;
    iris.relief = [](Vec3 p) {
        return std::sin(std::atan2(p.y, p.x + 5) * 15) * 0.12f - 0.2f - length(p.x + 5, p.y) * 0.012f;
    };
    // Iris and pupil sit further left the further forward they lie, at -5 and -6.5, which turns
    // the gaze. Their fronts, at 20.8 and 21.8, have to stay before the eyeball's 20 or they sink
    // into it.
    m.add(ellipsoid({-5, 0, 14.8f}, {12.6f, 12.6f, 6}), iris);
    m.add(ellipsoid({-6.5f, 0, 19.4f}, {3.4f, 9, 2.4f}), dull(gunmetal.darker(0.6f)));
    m.add(sphere({-11, 5.6f, 19.4f}, 2), glowing(ramps::hull));
    // Four claws hold it; the front ones leave it its view.
    for (float turn : {38.0f, 142.0f, 218.0f, 322.0f})
        m.add(posed(limb({{42, 0, 6}, {32, 3, 13}, {23, 1.4f, 16}, {15, -1, 18}}, 4, 1), turned(turn)), bone);
    return m;
}
}

void paintDisc(SpriteSheet& sheet) {
    sheet.paintEach(discBossBody, [](Canvas& canvas, int lit) { part(canvas, disc(lit), {50, 50}, {}, ink); });
    sheet.paintEach(discBossChargeGlow, [](Canvas& canvas, int step) { // a halo: the disc hides its middle
        burn(
            canvas, acid,
            [&](float x, float y) {
                float dx = (x - 25) / 25, dy = (y - 25) / 25, away = length(dx, dy), angle = std::atan2(dy, dx);
                // The step times pi turns the seven tongues into their opposite from one frame to
                // the next, so they flicker. The same value moves the rim and the heat.
                float lick = std::sin(angle * 7 + away * 4 + static_cast<float>(step) * pi) * 0.07f
                             + std::sin(angle * 12 - static_cast<float>(step) * 2) * 0.05f;
                return away > 0.9f + lick ? 0.0f : 1.35f - away * 0.95f + lick;
            },
            0.5f);
    });
    sheet.paint(discBossTrail, [](Canvas& canvas) {
        static const Ramp streak{0x1c6420, 0x4cae1c, 0x98e020, 0xd8ff50, 0xf8ffb8};
        for (int x = 0; x < 100; ++x) {
            // Brightness and cover depend on the column alone, so the streaks run straight through
            // the ten rows. Subtracting 0.12 makes the cover reach 0 before the side edges.
            float off = std::fabs(static_cast<float>(x) - 49.5f) / 50,
                  thread = noise(static_cast<float>(x) / 2.4f, 3, 5) * 0.4f;
            for (int y = 0; y < 10; ++y)
                canvas.put(x, y,
                           pixelOf(streak.blend(1.05f - off * 1.1f), clamp01((1 - off) * (0.9f + thread) - 0.12f)));
        }
    });
    sheet.paintEach(discBossSpark, [](Canvas& canvas, int shape) {
        for (int i = 0; i < 3; ++i) {
            // The three bolts cross at 60 degrees, which spreads their six ends round the circle;
            // 47 degrees per shape keeps the frames from looking alike.
            float turn = radians(static_cast<float>(shape * 47 + i * 60 + 20)), across = chance(i, shape, 3, 14, 24);
            Vec2 way{std::cos(turn) * across, std::sin(turn) * across},
                middle{25 + chance(i, shape, 4, -6, 6), 25 + chance(i, shape, 5, -6, 6)};
            lightning(canvas, {.from = middle - way,
                               .to = middle + way,
                               .width = 1.2f,
                               .unrest = 6,
                               .branches = 2,
                               .seed = shape * 7 + i,
                               .ramp = &acid});
        }
    });
    sheet.paintEach(discBossShot, [](Canvas& canvas, int step) { // a ball with a groove that turns
        enemyShot(canvas, {7, 7}, 7, shots::magenta, static_cast<float>(step) / 6);
        // The two dots lie opposite each other, so six steps of 30 degrees already bring the
        // groove back to its start.
        float angle = radians(static_cast<float>(step) * 30);
        for (float side : {-1.0f, 1.0f})
            canvas.disc(7 + std::cos(angle) * side * 4.4f, 7 + std::sin(angle) * side * 4.4f, 1.1f,
                        shots::magenta.step(4));
    });
    sheet.paintEach(discBossZoomShot, [](Canvas& canvas, int look) {
        // One tone belongs to one frame: plain, lighter, darker. A further frame on the sheet
        // needs an entry here.
        constexpr float tones[] = {0, 0.14f, -0.14f};
        Ramp bomb = ramps::magenta;
        Material skin = smooth(bomb, 1.1f);
        skin.relief = [=](Vec3) { return 0.08f + tones[look]; };
        part(canvas, Model().add(sphere({0, 0, 0}, 11.4f), skin), {12.5f, 12.5f}, {}, shots::magenta.step(0));
    });
}
