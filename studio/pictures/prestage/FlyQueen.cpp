/*
 * Paints the queen with her wings up or down, her missile, a turning swirl and one cell of her
 * shield. The queen and the missile are solid models that get a dark outline after drawing; the
 * swirl is a depth function handed to enemyShot, and the cell is set pixel by pixel. paintFlyQueen
 * passes the frame number on as wing position, flame step or turn.
 */
#include "parts.h"

using namespace sheets::prestage;

namespace {
// She hangs upright and looks left: compound eyes, a hairy back and a fat striped abdomen.
Model queen(bool wingsUp) {
    Material skin{.ramp = ramps::violet, .shine = 0.7f, .dither = 0.3f};
    // Hairs come from a grid of cells, about one in five of them dark if chance spreads evenly.
    // Adding 50 keeps the numbers positive, because the cast cuts towards zero and would otherwise
    // make the cells around zero twice as wide.
    skin.relief = [](Vec3 p) {
        return chance(static_cast<int>(p.x * 1.3f + 50), static_cast<int>(p.y * 0.8f + 50), 4) > 0.8f ? -0.2f : 0.0f;
    };
    Material belly{.ramp = ramps::slime, .shine = 1, .dither = 0.25f};
    // Stripes repeat every 6 units and lean, because x shifts them by 0.4. The remainder lies
    // between -3 and 3, so violet takes a third.
    belly.markings = [](Vec3 p) { return std::remainder(p.y - p.x * 0.4f, 6) > 1 ? &ramps::violet : nullptr; };
    Material eye{.ramp = ramps::red, .shine = 1.3f, .dither = 0};
    eye.relief = [](Vec3 p) { return std::sin(p.y * 2.4f) * std::sin((p.x + p.z) * 2.4f) * 0.16f; };
    Material wing{.ramp = ramps::ice, .shine = 0.5f, .dither = 0.3f};
    wing.relief = [](Vec3 p) { return std::fabs(std::sin(std::atan2(p.y, p.x) * 11)) < 0.28f ? -0.35f : 0.0f; };

    Model model;
    std::vector<Vec2> blade{{0, -2}, {8, -4}, {17, -1}, {19, 4}, {14, 7}, {5, 5}};
    // One blade serves for both wings. The far one sits at depth -5 and the near one at 8, with
    // different angles, so that they don't hide each other.
    Pose far = turned(wingsUp ? 80 : -14).then(moved(1, 9, -5)), near = turned(wingsUp ? 52 : -48).then(moved(1, 8, 8));
    model.add(posed(plate(blade, 0, 0.7f), far), wing);
    model.add(limb({{2, 2, 0}, {4, -8, 0}, {3, -17, 0}, {-2, -25, 0}}, 8, 3), belly);
    model.add(cone({-2, -24, 0}, {-6, -29, 0}, 2, 0.2f), polished(ramps::steel)); // sting
    model.add(ellipsoid({1, 8, 0}, {8.5f, 9, 8}), skin);
    for (float leg : {0.0f, 1.0f, 2.0f})
        model.add(limb({{-3, 4 - leg * 5, 6},
                        {-10 + leg, 3 - leg * 7, 8},
                        {-12 + leg * 2, -3 - leg * 7, 7},
                        {-16 + leg * 3, -6 - leg * 7, 7}},
                       1.5f, 0.7f),
                  polished(ramps::iron));
    model.add(ellipsoid({-7, 14, 0}, {6, 7, 7}), skin);
    model.add(ellipsoid({-9, 16, 5}, {5.4f, 6.4f, 4.6f}), eye);
    model.add(limb({{-11, 9, 2}, {-14, 5, 2}, {-17, 4, 2}}, 1.8f, 1.2f), skin); // trunk
    model.add(limb({{-9, 21, 2}, {-13, 25, 2}, {-16, 24, 2}}, 0.8f, 0.5f), dull(ramps::iron));
    model.add(posed(plate(blade, 0, 0.7f), near), wing);
    return model;
}

void missile(Canvas& canvas, int flameStep) {
    // Flame lengths by frame: the tip moves from x 7.5 to 4.5 and 1.5. A fourth frame would read
    // past the end.
    constexpr float reach[] = {5, 8, 11};
    flame(canvas, {12.5f, 8}, {12.5f - reach[flameStep], 8}, 6, ramps::fire, static_cast<float>(flameStep) / 3);
    Model model;
    Material shell{.ramp = ramps::slime, .shine = 1, .dither = 0.1f};
    // Two violet bands, from 1.6 to 4.4 and from -1.8 to -0.2.
    shell.markings = [](Vec3 p) {
        return std::fabs(p.x - 3) < 1.4f || std::fabs(p.x + 1) < 0.8f ? &ramps::violet : nullptr;
    };
    model.add(aboveAndBelow(plate({{-4, 2}, {-6, 7}, {0, 7}, {5, 3}}, 0, 0.8f)), polished(ramps::steel));
    model.add(lathe({{-4, 0}, {-4, 3.2f}, {4, 4}, {9, 3.4f}, {9, 0}}), shell);
    model.add(ellipsoid({10, 0, 0}, {5, 3.8f, 3.8f}), {.ramp = ramps::red, .shine = 1.4f, .dither = 0}); // its eye
    draw(canvas, model, {.light = lightFromFront});
    canvas.outline(0x140820);
}

// Two arms about the middle: the same after half a turn.
void swirl(Canvas& canvas, int frame) {
    // The factor 2 inside the cosine makes two arms, the distance winds them up, and each frame
    // turns them by half a radian. The larger of core and arms wins; the core fades out at about
    // 0.4 of the radius. The last term squeezes the arms to nothing at the edge.
    enemyShot(canvas, shots::magenta, 8, [&](float x, float y) {
        float dx = (x - 25) / 24.5f, dy = (y - 25) / 24.5f, away = length(dx, dy), angle = std::atan2(dy, dx);
        float arms = std::cos(2 * (angle - away * 4.2f - static_cast<float>(frame) * 0.5f));
        return away > 1 ? 0.0f : std::max(9.5f - away * 24, std::min(arms * 7 * (1.1f - away) + 1.4f, (1 - away) * 24));
    });
}

// Resin between thin walls. Neighbours stand 17 px apart and share their rims.
void cell(Canvas& canvas) {
    static const Ramp amber{0x40100c, 0x7c2c0c, 0xbc5c10, 0xec9820, 0xffcc48, 0xfff09c, 0xffffff};
    for (int y = 0; y < 18; ++y)
        for (int x = 0; x < 18; ++x) {
            // The middle lies between pixels 8 and 9, so both halves match. The sum of dx and dy
            // cuts the corners, which makes the cell an octagon.
            float dx = std::fabs(static_cast<float>(x) - 8.5f), dy = std::fabs(static_cast<float>(y) - 8.5f);
            float rim = std::max({dx, dy, (dx + dy) * 0.74f});
            float side = (17 - static_cast<float>(x + y)) / 17;
            // From outside in: dark line, bevelled wall, dark inner line, resin. The wall is lit
            // at the upper left and the resin at the lower right: pixel (1, 8) has rim 7.5 and
            // side 0.47 and gets 0.9, while (16, 9) gets 0.25.
            float light = rim > 8      ? 0.02f
                          : rim > 6.4f ? 0.55f + (side > 0 ? 0.35f : -0.3f)
                          : rim > 5.4f ? 0.15f
                                       : 0.42f - side * 0.3f;
            // Only the resin is dithered; the walls stay crisp, so that neighbours join without a
            // seam.
            canvas.paint(x, y, amber.pick(light, x, y, rim > 5.4f ? 0 : 0.6f));
        }
    canvas.rectangle(5, 5, 3, 1, 0xfff8d0);
    canvas.rectangle(5, 6, 1, 2, 0xfff8d0);
}
}

void paintFlyQueen(SpriteSheet& sheet) {
    sheet.paintEach(flyCore, [](Canvas& canvas, int frame) {
        draw(canvas, queen(frame == 0), {.origin = {20, 30}});
        canvas.outline(0x10061c);
    });
    sheet.paintEach(flyMissile, missile);
    sheet.paintEach(flySwirl, swirl);
    sheet.paint(flyShieldCell, cell);
}
