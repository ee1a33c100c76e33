// What IceBoss does: electricity on its shell, the ball and its court, lasers, and the ice under its feet.

#include "parts.h"

namespace {
using namespace iceworld;
using namespace sheets::icebosses;

// A wall that nothing passes: a beam, and lightning that winds about it.
void paintWall(Canvas& canvas, int step) {
    // Both the beam and the lightning start and end beyond the sides of the picture, the beam by 9
    // px and the lightning by 3, so the wall fills its piece right up to both edges, whatever the
    // width of the canvas.
    const float wide = float(canvas.width()), middle = float(canvas.height()) / 2;
    enemyBeam(canvas, {-9, middle}, {wide + 9, middle}, 8, shots::magenta, float(step) / 3);
    // Step 0 passes 0 and 1, step 1 passes 2 and 3, so the two strands differ and no strand comes
    // back in the next step.
    for (int strand : {0, 1})
        discharge(canvas, {-3, middle}, {wide + 3, middle}, 5, step * 2 + strand);
}

void paintElectricity(SpriteSheet& sheet) {
    sheet.paintEach(iceBossElectricity, [](Canvas& canvas, int step) { // from the middle to the rim of the shell
        for (int i = 0; i < 4; ++i) {
            // One bolt for each quarter of the circle, at 10 to 90 % of that quarter, which keeps
            // neighbours at least 18 degrees apart.
            const float angle = (float(i) + chance(i, step, 1, 0.1f, 0.9f)) * pi / 2;
            const Vec2 to{37.5f + std::cos(angle) * 33, 30 + std::sin(angle) * 25};
            // The inner end is turned 0.9 radians, about 52 degrees, ahead of the outer one, so a
            // bolt runs aslant over the shell and not straight outwards.
            const Vec2 from{37.5f + std::cos(angle + 0.9f) * 12, 27 + std::sin(angle + 0.9f) * 9};
            lightning(canvas, {.from = from,
                               .to = to,
                               .width = 1,
                               .unrest = 6,
                               .branches = 2,
                               .seed = step * 4 + i,
                               .ramp = &danger});
        }
    });
    sheet.paintEach(courtWallLong, paintWall);
    sheet.paintEach(courtWallShort, paintWall);
    sheet.paintEach(courtRay, [](Canvas& canvas, int step) {
        discharge(canvas, {0, 5}, {116, 5}, 3.4f, step + 3, 1.4f);
    });
    sheet.paintEach(courtBall, [](Canvas& canvas, int step) {
        enemyShot(canvas, canvas.middle(), 14, shots::magenta, float(step) / 3);
        for (int i = 0; i < 3; ++i) { // it crackles
            // Three bolts stand 120 degrees apart and turn by 40 degrees a step, so after three
            // steps they point the same ways again.
            const float angle = (float(i) + float(step) / 3) * 2 * pi / 3;
            const Vec2 to{15.5f + std::cos(angle) * 14.5f, 15.5f + std::sin(angle) * 14.5f};
            lightning(canvas, {.from = {15.5f, 15.5f},
                               .to = to,
                               .width = 1,
                               .unrest = 3,
                               .branches = 1,
                               .seed = step * 3 + i,
                               .ramp = &danger});
        }
    });
}

void paintLights(SpriteSheet& sheet) {
    sheet.paintEach(iceBossSpark, [](Canvas& canvas, int step) { // grows, then dies away
        // One size for each step: the table ends at step 5, and more frames on the sheet need more
        // entries here. Step 3 shows both the last of the glow and the first sparks.
        constexpr float sizes[] = {4, 8, 10, 9, 7, 4};
        if (step < 4)
            glow(canvas, canvas.middle(), sizes[step], sizes[step], 0xff9428, 0.7f);
        star(canvas, canvas.middle(), sizes[step], step < 3 ? 8 : 4, lamp, float(step) * 14);
        if (step > 2)
            sparks(canvas, {.at = canvas.middle(),
                            .near = float(step),
                            .far = 9.5f,
                            .count = 7,
                            .length = 2,
                            .seed = step,
                            .ramp = &lamp});
    });
    sheet.paintEach(iceBossLaserFlash, [](Canvas& canvas, int step) {
        star(canvas, canvas.middle(), 7 - float(step), 6, danger, float(step) * 20);
    });
    sheet.paintEach(iceBossLaser, [](Canvas& canvas, int step) { // the same from both ends
        enemyShot(
            canvas, shots::magenta, 4.6f,
            [](float x, float y) {
                // The outline is given as a height above zero inside the shot. From x = 11 to 39
                // it is 4.8 px to either side of y = 5; beyond that it narrows in a curve, to 3.6
                // at x = 44.5 and to nothing at x = 50.
                const float beyond = std::max(std::fabs(x - 25) - 14, 0.0f) / 11;
                return 4.8f * (1 - beyond * beyond) - std::fabs(y - 5);
            },
            float(step) / 2);
    });
}

void paintIce(SpriteSheet& sheet) {
    sheet.paintEach(iceBossIceChip, [](Canvas& canvas, int i) {
        // Two bursts of three frames: 0 to 2 fly straight up, 3 to 5 lean to the left and so start
        // further right. Within a burst the way grows from 1/3 to 1 while the chips go from 7 to
        // 5.
        const float way = float(i % 3 + 1) / 3, lean = i < 3 ? 0.0f : -0.8f;
        for (int chip = 0; chip < 7 - i % 3; ++chip) {
            // The chances depend on the chip and not on the frame, so a chip keeps its direction
            // and only moves on, shrinking from 2.2 to 1.4.
            const float aside = chance(chip, 1, 4, -0.5f, 0.5f) + lean, up = chance(chip, 2, 4, 0.5f, 1) * way * 12;
            const float x = (i < 3 ? 7.5f : 13) + aside * way * 13, y = 14 - up, size = 2.6f - way * 1.2f;
            canvas.polygon({{x - size, y + size * 0.6f}, {x, y - size}, {x + size, y + size}}, crystal.step(2));
            canvas.polygon({{x - size, y + size * 0.6f}, {x, y - size}, {x, y + size * 0.7f}}, crystal.step(5));
        }
    });
    // Powder that the wind drags along. Four of them lie below each other, so no part of it may stand out.
    sheet.paint(iceBossFrostLine, [](Canvas& canvas) {
        for (int i = 0; i < 64; ++i) {
            // The distance to the nearer end fades a stroke over the last 60 px, so the line has
            // no visible start or stop.
            const float x = chance(i, 1, 6) * float(canvas.width()), end = std::min(x, float(canvas.width()) - x);
            // Half of the strokes lie in the middle row, longer and denser, and a quarter each in
            // the rows above and below.
            const int y = i % 4 == 0 ? 0 : i % 4 == 1 ? 2 : 1;
            canvas.rectangle(int(x), y, 1 + int(chance(i, 2, 6) * (y == 1 ? 9 : 4)), 1, snow.step(3 + i % 3),
                             ramped(0, 60, end) * (y == 1 ? 0.75f : 0.45f));
        }
    });
}
}

void paintCourt(SpriteSheet& sheet) {
    paintElectricity(sheet);
    paintLights(sheet);
    paintIce(sheet);
}
