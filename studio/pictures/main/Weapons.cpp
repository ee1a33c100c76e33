/*
 * Paints the player's shots, the turning cannon and the sparks of a hit into the main sheet.
 * paintWeapons is the way in: it hands a painter to the sheet for one sprite or for a row of
 * frames, and the painter gets a canvas and, for rows, a frame number counted from zero. Plain
 * bolts go straight to the shared shot helper, while the crescent and the sparks have painters of
 * their own here. The painters keep nothing between frames, so what moves is worked out from the
 * frame number alone.
 */
#include "parts.h"

using namespace sheets::main;

namespace {
// A large ellipse with a second one cut out of it leaves a sickle open to the left. At row 16 the
// outer edge lies at x = 30 and the inner one at 23.5 + pulse, so frame 0 is 6.5 pixels thick and
// frame 1, with a pulse of about 0.86, some 5.6.
void crescent(Canvas& canvas, int frame) {
    float pulse = std::sin(static_cast<float>(frame) * 2.1f);
    burn(
        canvas, shots::player,
        [&](float x, float y) {
            float outer = length((x - 9) / 21, (y - 16) / 15.5f),
                  inner = length((x - 1.5f - pulse) / 22, (y - 16) / 15);
            if (outer > 1 || inner < 1)
                return 0.0f;
            float rim = 1 - outer, back = inner - 1;
            // Brightness climbs from the hollow toward the front and drops a little in the last
            // tenth before the outer edge. At the tip of frame 0 that makes 0.35 + 0.9 - 0.2 =
            // 1.05.
            return 0.35f + std::min(back * 3.2f, 0.9f) - std::max(0.1f - rim, 0.0f) * 2 + pulse * 0.04f;
        },
        0.4f);
    for (int side : {-1, 1}) // the horns trail off in sparks
        for (int i = 0; i < 5; ++i) {
            int x = 10 - i * 2 - frame % 2, y = 16 + side * (15 - i * i / 5);
            // The lower spark moves up by one pixel because rows count from their top: the first
            // pair lands on rows 1 and 30, mirrored about the line between rows 15 and 16.
            canvas.paint(x, y - (side > 0), shots::player.step(4 - i / 2), 1 - static_cast<float>(i) * 0.18f);
        }
}

// Splinters that fly apart, most of them back to where the shot came from. They slow down and go out one by one; each
// is a short stroke with a bright head.
void splinters(Canvas& canvas, float age, const Ramp& ramp) {
    struct Splinter {
        float degrees, speed, life;
    };
    constexpr Splinter fan[] = {{175, 20, 1.1f}, {204, 17, 0.95f}, {152, 15, 0.9f}, {226, 12, 0.85f}, {128, 11, 0.8f},
                                {188, 12, 1.2f}, {-8, 14, 1},      {36, 11, 0.8f},  {-46, 9, 0.75f}};
    Vec2 middle = canvas.middle();
    for (const Splinter& splinter : fan) {
        // Burnt out splinters have to be skipped before rest is taken, or it would turn negative
        // and the stroke would shrink below its 1.5 pixels. At the last age, 0.88, five of the
        // nine are left.
        if (age > splinter.life)
            continue;
        float angle = splinter.degrees / 180 * pi, rest = 1 - age / splinter.life;
        // The way flown is eased: at age 0.2 it is already 1 - 0.8 * 0.8 = 0.36 of the full
        // distance, so a splinter of speed 20 has gone 7.2 pixels.
        float head = splinter.speed * (1 - (1 - age) * (1 - age)), length = 1.5f + 4.5f * rest;
        Vec2 way{std::cos(angle), -std::sin(angle)};
        // Goes from the tail to the head, so the brighter pixel wins where two half steps fall on
        // the same one.
        for (float back = length; back >= 0; back -= 0.5f) {
            Vec2 at = middle + way * (head - back);
            canvas.paint(static_cast<int>(std::floor(at.x)), static_cast<int>(std::floor(at.y)),
                         ramp.blend(0.95f - back / length * 0.5f));
        }
    }
}

// Where a shot hits: a flash, then splinters.
void spark(SpriteSheet& sheet, const Rect (&frames)[5], const Ramp& ramp) {
    sheet.paintEach(frames, [&](Canvas& canvas, int step) {
        Vec2 middle = canvas.middle();
        // One age for each of the five frames. Step 0 shows the flash instead, so the splinters
        // first appear at age 0.2.
        constexpr float ages[] = {0, 0.2f, 0.42f, 0.68f, 0.88f};
        if (step == 0) {
            star(canvas, middle, 8, 4, ramp, 45);
            orb(canvas, middle, 4.5f, ramp);
        } else {
            splinters(canvas, ages[step], ramp);
            if (step < 3)
                star(canvas, middle, step == 1 ? 9.5f : 5.5f, step == 1 ? 8 : 4, ramp, step == 1 ? 0 : 45);
        }
    });
}
}

void paintWeapons(SpriteSheet& sheet) {
    sheet.paint(shotStraight1, [](Canvas& c) { shot(c, {29, 8}, {5, 8}, 8, shots::player); });
    sheet.paintEach(shotStraight2, [](Canvas& c, int frame) {
        float phase = static_cast<float>(frame) * 0.5f;
        shot(c, {31, 8}, {1, 8}, 12, shots::player, phase);
        for (int side : {-1, 1}) // two threads wind about the bolt
            for (int x = 2; x < 26; ++x)
                c.paint(x,
                        8
                            + static_cast<int>(std::lround(std::sin(static_cast<float>(x) * 0.45f + phase * 2 * pi)
                                                           * 5.5f * static_cast<float>(side)))
                            - (side > 0),
                        shots::player.step(3 + x / 12), 0.9f);
    });
    sheet.paintEach(shotStraight3, crescent);
    // The end points run the other way round than in shotStraight1, so the bolt points backward.
    sheet.paint(shotRear, [](Canvas& c) { shot(c, {3, 8}, {29, 8}, 7, shots::player); });
    sheet.paint(shotSeeker, [](Canvas& c) {
        orb(c, {10, 10}, 7, shots::player);
        shockRing(c, {10, 10}, 9, 9, 2, shots::player.step(3), 0.9f);
    });
    sheet.paintEach(shotSpiral, [](Canvas& c, int frame) {
        star(c, {10, 10}, 9.8f, 4, shots::player, frame ? 45.0f : 0.0f);
        orb(c, {10, 10}, 6, shots::player, static_cast<float>(frame) / 2);
    });

    // Lit from the front: the ring turns on the screen.
    sheet.paintEach(spiralCannon, [](Canvas& canvas, int level) {
        // Two arms at level 0, four at level 2. The manual's spiral picture counts its arms the
        // same way.
        int arms = level + 2;
        Model cannon;
        cannon.add(ring({0, 0, 0}, {0, 0, 1}, 5.5f, 1.6f), polished(ramps::steel));
        cannon.add(around(capsule({4, 0, 1}, {10, 0, 1}, 2.4f, 1.7f), arms),
                   {.ramp = ramps::hull, .shine = 0.8f, .dither = 0.1f});
        cannon.add(around(ring({8, 0, 1}, {1, 0, 0}, 1.9f, 0.6f), arms), {.ramp = ramps::blue, .dither = 0});
        cannon.add(around(sphere({11, 0, 1}, 1.8f), arms), glowing(shots::player));
        cannon.add(sphere({0, 0, 0}, 2.6f), glowing(shots::player));
        draw(canvas, cannon, {.light = lightFromFront, .edge = 0});
    });

    spark(sheet, sparkIneffective, ramps::coldFire);
    spark(sheet, sparkEffective, ramps::fire);
}
