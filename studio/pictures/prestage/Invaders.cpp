/*
 * Paints four invaders in two steps each, their common burst and their shot. Each invader is a
 * function from step to Model; paintInvaders keeps these in a table beside the sheet entries and
 * draws and outlines them all alike. Inside the models the step becomes a number, 0 or 1, that is
 * multiplied into joint positions and angles, so both poses come from one description. Most parts
 * are described for the upper half and mirrored.
 */
#include "parts.h"

using namespace sheets::prestage;

namespace {
// All look left, at the player. Step 0 draws the limbs in, step 1 throws them out.
Model squid(int step) {
    float out = static_cast<float>(step);
    Model model;
    Material skin{.ramp = ramps::magenta, .shine = 0.9f, .dither = 0.2f};
    skin.relief = [](Vec3 p) { return std::sin(p.x * 1.5f) * 0.07f; };
    // The fins move against the arms: their tips drop from 13 to 10 while the arms spread.
    model.add(aboveAndBelow(plate({{2, 3}, {11, 13 - out * 3}, {12, 5}}, -1, 1.2f, 1)), skin); // fins
    model.add(ellipsoid({4, 0, 0}, {8.5f, 7.6f, 7}), skin);
    for (float arm : {0.0f, 1.0f, 2.0f}) {
        // Outer arms swing further. The outermost goes from spread 8.4 to 11.6 and curls by 3.3,
        // while the innermost keeps spread 2 and only curls by 1.1.
        float spread = 2 + arm * (3.2f + out * 1.6f), curl = out * (arm + 1) * 1.1f;
        model.add(aboveAndBelow(limb({{0, 2 + arm * 1.8f, 3 - arm},
                                      {-5, spread + 1.5f, 3 - arm},
                                      {-9 + arm, spread + 1 + curl, 3 - arm},
                                      {-11.5f + arm * 2, spread - 1 + curl, 3 - arm}},
                                     2.1f, 0.9f)),
                  skin);
    }
    model.add(aboveAndBelow(sphere({-1.5f, 3.5f, 6}, 3)), {.ramp = ramps::yellow, .shine = 1, .dither = 0});
    // The pupil reaches depth 9.5 and the eyeball 9, so it stands out a little instead of sinking
    // in.
    model.add(aboveAndBelow(sphere({-2.7f, 3.3f, 8}, 1.5f)), dull(ramps::iron));
    return model;
}

Model crab(int step) {
    float out = static_cast<float>(step);
    Model model;
    Material shell{.ramp = ramps::teal, .shine = 1, .dither = 0.15f};
    // Two grooves along the back, one on each side of the middle line, that stop before the front.
    shell.relief = [](Vec3 p) { return std::fabs(std::fabs(p.y) - 4.5f) < 0.7f && p.x > 1 ? -0.2f : 0.0f; };
    static const Ramp cyan{0x082040, 0x0c4c74, 0x1488ac, 0x30c4d8, 0x7cecec, 0xccfff8, 0xffffff};
    shell.ramp = cyan;
    for (float leg : {0.0f, 1.0f, 2.0f})
        model.add(aboveAndBelow(limb({{3 + leg * 2, 6, 0},
                                      {4 + leg * 2.6f, 11 + out * 2 - leg, 1},
                                      {8 + leg * 1.6f, 12 + out * 3 - leg * 2, 0}},
                                     1.4f, 0.7f)),
                  shell);
    model.add(aboveAndBelow(limb({{0, 7, 2}, {-3, 12 + out, 2}, {-7, 12 + out * 1.5f, 3}}, 2, 1.8f)), shell);
    model.add(aboveAndBelow(ellipsoid({-8.5f, 10 + out * 2.2f, 3}, {3.6f, 3, 2.6f})), shell); // claws
    // Splits the claws into pincers. The slit follows them outwards and its size grows from 0.7 to
    // 1.2, so they open in step 1. It comes before the body is added, so that only the limbs can
    // be cut.
    model.cut(aboveAndBelow(box({-12, 9.4f + out * 2.4f, 3}, {4, 0.7f + out * 0.5f, 6})));
    model.add(ellipsoid({2.5f, 0, 1}, {7.5f, 9.6f, 6.5f}), shell);
    model.add(aboveAndBelow(capsule({-4, 2.4f, 4}, {-8, 3.4f, 5}, 0.9f, 0.8f)), shell);
    model.add(aboveAndBelow(sphere({-9, 3.5f, 5}, 1.9f)), glowing(ramps::red));
    return model;
}

Model skull(int step) {
    // Zero keeps the jaw shut; step 1 gives 3.4, which turns the jaw by about 11.6 degrees and
    // also sways the cables.
    float open = static_cast<float>(step) * 3.4f;
    static const Ramp bone{0x0c2020, 0x14483c, 0x24804c, 0x50bc58, 0x94e870, 0xd4ffa8, 0xffffff};
    Material white{.ramp = bone, .shine = 0.6f, .dither = 0.2f};
    Model model;
    model.add(ellipsoid({2, 5, 0}, {9.4f, 9.6f, 8}), white);          // brain case
    model.melt(2, box({-4.5f, -0.5f, 0}, {5.5f, 5, 5.5f}, 2), white); // face
    // Eye and nose are hollowed out of the finished skull. The dark socket floor and the glowing
    // eye lie inside the hollow, so they must be added after the cut.
    model.cut(ellipsoid({-4.6f, 3.4f, 6}, {3.4f, 3, 6}));             // eye
    model.cut(ellipsoid({-10, -1.4f, 2}, {1.8f, 2, 6}));              // nose
    model.add(ellipsoid({-4.6f, 3.4f, 1}, {3, 2.6f, 1}), dull(ramps::iron));
    model.add(sphere({-5.4f, 3.4f, 2.6f}, 1.5f), glowing(ramps::red));
    Material jaw = white;
    // Dark gaps every 2.4 units part the teeth; below -9 the jaw stays smooth.
    jaw.relief = [](Vec3 p) { return p.y > -9 && std::fabs(std::remainder(p.x, 2.4f)) < 0.5f ? -0.3f : 0.0f; };
    // Chin and upright are joined first, so that they turn as one piece about the hinge at (3,
    // -3).
    model.add(posed(joined(box({-4.5f, -8.6f, 0}, {5, 2, 4}, 1), box({2.6f, -6, 0}, {1.8f, 3.6f, 4}, 1)),
                    about({3, -3, 0}, turned(open * 3.4f))),
              jaw);
    // Cables trail where a neck was.
    for (float cable : {0.0f, 1.0f, 2.0f})
        model.add(limb({{5 + cable * 2, -2, -2},
                        {7 + cable * 1.5f, -8, -1},
                        {6 + cable * 2.4f + open * 0.4f, -12 - cable, 0},
                        {8 + cable * 1.6f - open * 0.5f, -15 + cable, 0}},
                       1.3f, 0.7f),
                  polished(ramps::steel));
    return model;
}

Model beetle(int step) {
    float out = static_cast<float>(step);
    Material shell{.ramp = ramps::yellow, .shine = 1.2f, .dither = 0.15f};
    // Static, so the lambda below can use it without a capture and the address it returns stays
    // valid.
    static const Ramp& dark = ramps::iron;
    shell.markings = [](Vec3 p) { // spots
        return length(p.x - 7, std::fabs(p.y) - 5) < 1.9f || length(p.x - 1, std::fabs(p.y) - 6) < 1.6f ? &dark
                                                                                                        : nullptr;
    };
    Model model;
    for (float leg : {0.0f, 1.0f, 2.0f})
        model.add(
            aboveAndBelow(
                limb({{-3 + leg * 4, 5, -1}, {-4 + leg * 5, 11 + out, 0}, {-8 + leg * 7 + out * 2, 13.5f + out * 2, 0}},
                     1.3f, 0.7f)),
            polished(ramps::bronze));
    // The glass wings exist only in step 1, when the wing cases have swung open by 17 degrees
    // about their front end.
    if (step)
        model.add(aboveAndBelow(plate({{0, 2}, {13, 4}, {12, 10}, {3, 8}}, -1, 0.6f)), polished(ramps::glass));
    model.add(ellipsoid({4, 0, -1}, {8, 5, 4}), polished(ramps::bronze));
    model.add(aboveAndBelow(posed(ellipsoid({4.6f, 4, 1}, {8, 4.6f, 5.4f}), about({-3, 1, 0}, turned(out * 17)))),
              shell);
    model.add(ellipsoid({-5, 0, 1}, {4, 5.4f, 4.6f}), polished(ramps::bronze));
    model.add(aboveAndBelow(limb({{-7, 1.6f, 2}, {-11, 3.6f + out, 2}, {-12, 1.2f + out, 2}}, 1.3f, 0.6f)),
              polished(dark));
    model.add(aboveAndBelow(sphere({-7, 3.8f, 4}, 1.9f)), glowing(ramps::red));
    return model;
}
}

void paintInvaders(SpriteSheet& sheet) {
    struct Kind {
        std::span<const Rect> steps;
        Model (*model)(int step);
    };
    // Kind is spelled out on the first entry because the list's type can't be deduced from bare
    // braces.
    for (const Kind& kind : {Kind{invader0, squid}, {invader1, crab}, {invader2, skull}, {invader3, beetle}})
        sheet.paintEach(kind.steps, [&](Canvas& canvas, int step) {
            draw(canvas, kind.model(step));
            canvas.outline(0x0a0a20);
        });

    // Static for the same reason as the ramps above: the lambda names it and passes its address
    // without capturing it.
    static const Ramp light{0x6878c0, 0x98b0e8, 0xd0e4ff, 0xffffff, 0xffffff};
    sheet.paintEach(invaderBurst, [](Canvas& canvas, int step) {
        Vec2 middle{13, 17};
        float far = static_cast<float>(step);
        // A flash first, then a ring that grows and fades for two frames: radii 8 and 11 in step
        // 1, 11 and 15 in step 2. Later frames have only sparks.
        if (step == 0) {
            star(canvas, middle, 15, 8, light, 10);
            orb(canvas, middle, 8, light);
        } else if (step < 3)
            shockRing(canvas, middle, 5 + far * 3, 7 + far * 4, 4 - far, 0xffffff, 1.1f - far * 0.3f);
        sparks(canvas, {middle, 2 + far * 4, 10 + far * 3, 16 - step * 3, 0, 360, 5 - far, step, &light});
    });
    sheet.paint(invaderShot, [](Canvas& canvas) { // a crooked bolt
        constexpr Vec2 knots[] = {{1.5f, 6}, {5, 2.5f}, {8, 6.5f}, {11, 2.5f}, {14.5f, 6}};
        // Depth is 2.6 minus the distance to the nearest of the four strokes; clamping keeps the
        // nearest point on its stroke, which rounds the corners and ends. The cap falls to 1.8
        // once x is 2.4 or more from 8, so only the middle reaches full depth.
        enemyShot(canvas, shots::magenta, 2.6f, [&](float x, float y) {
            float nearest = 9;
            for (int i = 0; i < 4; ++i) {
                Vec2 way = knots[i + 1] - knots[i], to = Vec2{x, y} - knots[i];
                float along = clamp01((to.x * way.x + to.y * way.y) / (way.x * way.x + way.y * way.y));
                nearest = std::min(nearest, (to - way * along).length());
            }
            return std::min(2.6f - nearest, std::max(1.8f, 3 - std::fabs(x - 8) / 2)); // its heart is in the middle
        });
    });
}
