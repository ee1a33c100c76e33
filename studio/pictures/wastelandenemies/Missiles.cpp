/*
 * Paints three missiles together with their flames and blasts. paintMissiles hands each place on
 * the sheet to a painter. Bodies are models whose materials work out seams, rust and stripes from
 * the point on the surface; fire is a function of the pixel that returns heat, with 0 outside the
 * flame, and burn turns that into colour. The heat seeker's flight picture is used again as the
 * first step of its blast, so a change to it shows in both.
 */
#include "parts.h"

using namespace sheets::wastelandenemies;
using namespace wasteland;

namespace {
// ---- It sniffs for heat: nose right, a burning eye behind glass.
Model heatSeekerModel() {
    Material paint = painted(whetted);
    paint.shine = 0.6f;
    // The first match wins, so rust lies over the red nose and the stripes alike. The striped band
    // runs from x = -12 to 4, in diagonals 4 wide: at x = 0, y = 0 the cell is 60 / 4 = 15, odd,
    // hence gunmetal; at x = -4 it is 14, hence hazard. A null pointer means no marking.
    paint.markings = [](Vec3 p) -> const Ramp* {
        if (clouds3(p / 3, 2, 5) > 0.7f)
            return &oxide;
        if (p.x > 19)
            return &ramps::red;
        return std::fabs(p.x + 4) > 8 ? nullptr : cellOf((p.x + p.y + 60) / 4) & 1 ? &gunmetal : &hazard;
    };
    Model m;
    m.add(lathe({{-27, 0}, {-27, 4}, {-22, 5.4f}, {14, 5.6f}, {26, 4.4f}, {30, 3}, {30, 0}}), paint)
        .add(cone({16, 0, 0}, {19, 0, 0}, 6, 5.8f), metal)
        .add(sphere({30, 0, 0}, 4), {.ramp = ramps::fire, .shine = 1.2f, .glow = 0.7f, .dither = 0})
        .add(ring({28.4f, 0, 0}, {1, 0, 0}, 4, 1.1f), steel)
        .add(cone({-30, 0, 0}, {-25, 0, 0}, 4.6f, 3.4f), metal);
    Shape fin = plate({{-26, 4}, {-30, 9.2f}, {-21, 9.2f}, {-12, 4.4f}}, 0, 0.8f),
          canard = plate({{12, 4}, {13, 8}, {17, 8}, {22, 4}}, 0, 0.7f);
    // One pair of fins serves all four sides. The extra 12 degrees put them at 12, 102, 192 and
    // 282, so none is seen exactly flat or exactly on edge.
    for (float turn : {0.0f, 90.0f, 180.0f, 270.0f})
        m.add(posed(joined(fin, canard), rolled(turn + 12)), painted(oxide, 2));
    return m;
}

void heatSeekerFlight(Canvas& canvas, int step) {
    // The missile gets a canvas of its own so that it can be stamped over the flame. The flame
    // starts at x = 20, inside the body, whose tail ends at 44 - 30 = 14, and the stamp hides that
    // root.
    Canvas missile(canvas.width(), canvas.height());
    place(missile, heatSeekerModel(), {44, 9.5f}, {}, ink);
    float flicker = static_cast<float>(step) / 3;
    // The tip jumps instead of growing evenly: steps 0, 1 and 2 put it at x = 0, 4 and 2.
    flame(canvas, {20, 9.5f}, {static_cast<float>(step * 2 % 3) * 2, 9.5f}, 17, ramps::fire, flicker);
    canvas.stamp(missile, 0, 0);
}

// A ball of fire that boils in place.
void boiling(Canvas& canvas, Vec2 at, Vec2 radii, int step, float heat = 1.2f) {
    burn(
        canvas, ramps::fire,
        [&](float x, float y) {
            float dx = (x - at.x) / radii.x, dy = (y - at.y) / radii.y, away = length(dx, dy),
                  angle = std::atan2(dy, dx);
            // The noise is read along a circle, by cosine and sine, not by the angle itself. The
            // angle jumps from pi to -pi on the left side and would leave a visible cut there. The
            // step moves the circle to another part of the noise.
            float boil = clouds(std::cos(angle) * 2 + 9 + static_cast<float>(step) * 1.7f,
                                std::sin(angle) * 2 + away * 3 + 9, 3, 4)
                         - 0.5f;
            // With boil at 0 the edge lies at 0.92 of the radii. The radii are divisors above and
            // must not be zero.
            return away > 1 + boil * 0.36f - 0.08f ? 0.0f : heat - away * away * 0.8f + boil * 1.1f;
        },
        0.12f);
}

// ---- A tall rocket that has stood in the rain too long. It looks the same from both sides.
void paintBrokenMissile(Canvas& canvas) {
    Material hull = painted(ivory, 0.56f);
    hull.relief = [](Vec3 p) {
        // The 100 sets where the seams fall: at y = -58, -37, -16 and so on, every 21. The streaks
        // of rain are narrow across and long downwards, since x is stretched by 1.1 but y divided
        // by 26.
        float up = p.y + 100 - std::floor((p.y + 100) / 21) * 21;
        float streak = (noise(std::fabs(p.x) * 1.1f, p.y / 26, 4) - 0.5f) * 0.34f;
        return streak + (up < 1 ? -0.24f : up < 2 ? 0.12f : 0.0f);
    };
    hull.markings = [](Vec3 p) -> const Ramp* {
        // Folding x gives both sides the same rust, which lets the picture be mirrored without a
        // change. Above y = 30 the limit is higher, so less rust shows there.
        Vec3 even{std::fabs(p.x), p.y, p.z};
        if (clouds3(even / 4.6f, 3, 12) > 0.56f + (p.y > 30 ? 0.05f : 0))
            return &oxide;
        if (p.y > 54 || (p.y > -44 && p.y < -34))
            return &ramps::red;
        return p.y > 18 && p.y < 30 && cellOf((std::fabs(p.x) + p.y) / 4) & 1 ? &gunmetal : nullptr;
    };
    // Built lying, then stood up on its tail
    Model rocket;
    rocket.add(
        posed(lathe({{-62, 0}, {-62, 8}, {-56, 10.4f}, {34, 10.6f}, {52, 8.6f}, {66, 4.4f}, {74, 0.4f}}), turned(90)),
        hull);
    rocket.add(cone({0, -70, 0}, {0, -60, 0}, 8.4f, 6), metal).add(ring({0, -58, 0}, {0, 1, 0}, 10, 1.4f), metal);
    rocket.add(leftAndRight(plate({{8, -34}, {13.2f, -50}, {13.2f, -73}, {8, -63}}, 0, 1.2f)), painted(oxide, 2));
    rocket.add(plate({{-1.4f, -36}, {1.4f, -36}, {1.4f, -73}, {-1.4f, -73}}, 11, 1.6f), painted(oxide, 2));
    rocket.add(ellipsoid({0, 6, 9}, {6, 8.4f, 3}), dull(gunmetal)); // torn open
    // The glow reaches z = 12.6 and the dark hole behind it only 12, so the fire shows in front,
    // with a dark edge 2 px wide left round it.
    rocket.add(ellipsoid({0, 6, 10.6f}, {4, 6.4f, 2}),
               {.ramp = acid, .shine = 0, .glow = 0.9f, .dither = 0.4f, .relief = [](Vec3 p) {
                    return (clouds3({std::fabs(p.x) / 2, p.y / 2, 0}, 2, 3) - 0.62f) * 0.9f;
                }});
    rocket.add(leftAndRight(limb({{3, 1, 12}, {6.4f, -6, 13}, {5, -16, 13}, {7.4f, -24, 12}}, 1, 0.7f)),
               dull(gunmetal)); // cables
    rocket.add(leftAndRight(limb({{1.4f, 12, 12}, {8.6f, 20, 9}, {11.4f, 12, 6}, {10.6f, 4, 8}}, 0.8f, 0.7f)),
               dull(oxide));
    place(canvas, rocket, {15, 75}, {}, ink);
}

void paintBrokenFlame(Canvas& canvas, int step) {
    float high = static_cast<float>(canvas.height());
    burn(
        canvas, ramps::fire,
        [&](float x, float y) {
            // The sway is multiplied by down, which holds the root still under the rocket while
            // the tip swings. Step 3 is the thin flicker, 6 wide instead of 8.6.
            float down = y / high, wide = (step == 3 ? 6 : 8.6f) * std::pow(1 - down, 0.6f)
                                          + std::sin(y * 0.9f + static_cast<float>(step) * 2) * 0.8f * down;
            // Near the tip the sway can outweigh the width: at down = 0.99 the width is about 0.54
            // and the sway up to 0.79. The lower limit keeps the divisor above zero.
            float off = std::fabs(x - 15) / std::max(wide, 0.1f);
            return off >= 1 ? 0.0f : 1.3f - down * 0.7f - off * off * 0.6f;
        },
        0.2f);
}

// ---- The left half of what it leaves: a pillar of fire, then a line of it.
void paintBlastHalf(Canvas& canvas, int step) {
    burn(
        canvas, ramps::fire,
        [&](float x, float y) {
            // aside is 0 at x = 37, where the other half joins, and grows to the left; up is 0 in
            // the middle row.
            float aside = (37 - x) / 36, up = std::fabs(y - 37.5f) / 37;
            float boil = clouds(x / 8 + static_cast<float>(step) * 5, y / 8 + 3, 3, 6) - 0.5f;
            // In row 0 up is 37.5 / 37, a little over 1, and without the limit the root would be
            // taken of a negative number.
            float rim = std::sqrt(std::max(1 - up * up, 0.0f)) * (0.92f + boil * 0.36f);
            // The noise in the heat is multiplied by aside, so it is gone at the join and both
            // halves meet with equal heat. There, in row 0, aside and rim are both 0; the limit of
            // 0.05 prevents 0 / 0.
            return aside > rim ? 0.0f : 1.32f - aside / std::max(rim, 0.05f) * 0.85f - up * 0.12f + boil * 0.7f * aside;
        },
        0.14f);
}
void paintShockHalf(Canvas& canvas, int step) {
    burn(
        canvas, ramps::fire,
        [&](float x, float y) {
            // The line thins by 1.2 with each step. Where out is 0 the divisor is 3 - 1.2 * step,
            // which is above zero only up to step 2.
            float out = ramped(0, 20, x), off = std::fabs(y - 10) / (3 + 6.4f * out - static_cast<float>(step) * 1.2f);
            return off >= 1 ? 0.0f : (1.35f - off * 0.95f) * (0.35f + 0.65f * out);
        },
        0.3f);
}

// ---- Nobody should touch this one. Nose left; the game turns it any way.
Model nuclearModel(int lit) {
    Material shell = painted(patina, 0.69f);
    shell.shine = 0.4f;
    // Seams run round the shell every 17, and two more run along it at 4.4 to 5.2 from the middle.
    // The depths add up: where they cross it is -0.24 - 0.14 = -0.38.
    shell.relief = [](Vec3 p) {
        float along = p.x + 90 - std::floor((p.x + 90) / 17) * 17;
        return (along < 1   ? -0.24f
                : along < 2 ? 0.1f
                            : 0.0f)
               + (std::fabs(p.y) > 4.4f && std::fabs(p.y) < 5.2f && p.x > -40 && p.x < 44 ? -0.14f : 0);
    };
    // Here rust is asked last, so the red nose and the striped band from x = 25 to 43 stay free of
    // it. Folding y bends the stripes into chevrons.
    shell.markings = [](Vec3 p) -> const Ramp* {
        if (p.x < -50)
            return &ramps::red;
        if (std::fabs(p.x - 34) < 9)
            return cellOf((p.x + std::fabs(p.y) + 90) / 5) & 1 ? &gunmetal : &hazard;
        return clouds3(Vec3{p.x, std::fabs(p.y), p.z} / 4, 2, 9) > 0.69f ? &oxide : nullptr;
    };
    Model m;
    m.add(lathe({{-74, 0}, {-74, 6}, {-70, 9.4f}, {-60, 11.6f}, {-46, 12.3f}, {52, 12.3f}, {60, 9.4f}, {60, 0}}),
          shell);
    m.add(aboveAndBelow(plate({{36, 10}, {52, 19.4f}, {70, 19.4f}, {64, 9}, {52, 8}}, 0, 1.4f)), painted(oxide, 2));
    m.add(plate({{34, 1.6f}, {68, 1.6f}, {68, -1.6f}, {34, -1.6f}}, 13, 1.2f), painted(oxide, 2));
    m.add(cone({58, 0, 0}, {68, 0, 0}, 8, 11), metal)
        .add(cone({66, 0, 0}, {69, 0, 0}, 8, 9), lit ? glowing(ramps::fire) : glowing(ramps::orange, 0.8f));
    // The sign of radiation, three blades round a core
    m.add(cone({-18, 0, 11}, {-18, 0, 13}, 9.4f, 9), painted(hazard, 2));
    m.add(sphere({-18, 0, 12.6f}, 1.9f), dull(gunmetal));
    // Each blade is turned about the origin first and moved to the sign after that. The other way
    // round it would swing about the middle of the missile.
    for (float turn : {180.0f, 60.0f, -60.0f})
        m.add(posed(plate({{3.2f, 1.6f}, {8, 4.2f}, {8.6f, 0}, {8, -4.2f}, {3.2f, -1.6f}}, 13, 0.8f),
                    turned(turn).then(moved(-18, 0))),
              dull(gunmetal));
    for (float x : {-42.0f, 4.0f, 16.0f}) // lamps
        m.add(aboveAndBelow(sphere({x, 7.4f, 10}, 1.8f)), (x > 10) == (lit == 1) ? glowing(acid) : dull(acid));
    return m;
}

void paintFriction(Canvas& canvas, int step) { // the air burns round its nose
    burn(
        canvas, ramps::fire,
        [&](float x, float y) {
            float off = std::fabs(y - 13.5f), rim = 13.2f * std::sqrt(ramped(-1, 14, x)),
                  lick = clouds(x / 9 - static_cast<float>(step) * 3 + 20, y / 3, 3, 8) - 0.5f;
            if (off > rim + 0.4f)
                return 0.0f;
            // The heat is highest 1.6 px inside the rim and falls to nothing 4 px to either side
            // of that.
            float skin = 1 - std::fabs(off - rim + 1.6f) / 4; // hollow: the missile shows
            // The second term fills the hollow at the very nose: 0.9 at x = 0, used up before x =
            // 12. The licks are held back near the nose and grow towards the tail.
            return std::max(skin, 0.9f - x / 13) * (1.25f - x / 58) + lick * 0.9f * ramped(4, 30, x);
        },
        0.4f);
}
}

void paintMissiles(SpriteSheet& sheet) {
    sheet.paintEach(heatSeeker, heatSeekerFlight);
    sheet.paintEach(heatSeekerBlast, [](Canvas& canvas, int step) {
        // The missile is drawn before the fire, so the fire lies over it. Later steps have no
        // missile left, and the heat sinks from 1.35 to 1.15 to 0.92 as the ball burns out.
        if (step == 0) {
            heatSeekerFlight(canvas, 0);
            boiling(canvas, {42, 12.5f}, {38, 11}, step, 1.35f);
        } else if (step == 1) {
            boiling(canvas, {39.5f, 24.5f}, {39, 24}, step, 1.15f);
        } else {
            boiling(canvas, {24.5f, 24.5f}, {24.4f, 24.4f}, step, 0.92f);
        }
    });
    sheet.paint(brokenMissile, paintBrokenMissile);
    sheet.paintEach(brokenMissileFlame, paintBrokenFlame);
    sheet.paintEach(brokenMissileBlast, paintBlastHalf);
    sheet.paintEach(brokenMissileShock, paintShockHalf);
    sheet.paintEach(nuclearMissile, [](Canvas& canvas, int lit) {
        part(canvas, nuclearModel(lit), {75, 20.5f}, {}, ink);
    });
    sheet.paintEach(nuclearMissileFlame, paintFriction);
}
