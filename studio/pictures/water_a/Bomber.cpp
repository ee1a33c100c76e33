#include "parts.h"

using namespace sheets::water_a;

namespace {
// A ray as large as a town, far behind in the haze: nose left, its belly with three bays turned to the viewer.
void paintBody(Canvas& canvas) {
    constexpr Rgb haze = 0x34607a;
    Material back = battleship::plates(16, 6, 3), belly = battleship::plates(22, 7, 9, 0.1f),
             brass = smooth(water::brass);
    back.ramp = back.ramp.tinted(haze, 0.3f);
    belly.ramp = water::redLead.tinted(haze, 0.34f);
    brass.ramp = brass.ramp.tinted(haze, 0.35f);
    Model ray;
    // Behind, the far wing; then the body, the near wing that hangs down, and the tail with its engine
    ray.add(plate({{-46, 8}, {10, 29}, {34, 28}, {22, 8}}, -6, 2, 1), back);
    ray.add(lathe({{-80, 0}, {-78, 5}, {-66, 11}, {-40, 17}, {0, 19}, {38, 17}, {64, 13}, {79, 12}, {79, 0}}), back);
    ray.add(ellipsoid({0, -10, 6}, {62, 12, 13}), belly);
    ray.add(plate({{-10, 3}, {34, 2}, {66, -14}, {60, -18}, {20, -9}}, 19, 2, 1), back);
    ray.add(plate({{44, 8}, {62, 29}, {76, 29}, {74, 6}}, 2, 2, 1), belly);
    Shape engine = lathe({{54, 0}, {54, 13}, {64, 19.6f}, {80, 18.6f}, {80, 0}});
    ray.add(posed(engine, moved(0, -3, 4)), back);
    for (float x : {62.0f, 76.0f})
        ray.add(cylinder({x, -3, 4}, {x + 3, -3, 4}, 20), brass);
    for (float x : {-15.0f, 14.0f, 41.0f}) {
        ray.add(box({x, -19, 13}, {9, 4, 6}, 2), brass);
        ray.add(box({x, -20, 17}, {6.6f, 3, 4}, 1), dull(water::petrol.darker(0.6f)));
    }
    for (float x = -66; x < 40; x += 7)
        if (chance(static_cast<int>(x), 1, 3) > 0.25f)
            ray.add(sphere({x, 5 - std::fabs(x) * 0.02f, x < -50 ? 11.0f : 18.0f}, 1), glowing(water::lamp, 0.6f));
    ray.add(sphere({-67, 2, 9}, 3.2f), glowing(water::lamp, 0.8f));
    draw(canvas, ray);
}

void paintExhaust(Canvas& canvas, int frame) {
    float reach = 5 + static_cast<float>(frame) * 2.4f;
    burn(
        canvas, ramps::fire,
        [=](float x, float y) {
            float off = std::fabs(y - 20) / 18;
            return (1 - x / (reach * std::sqrt(std::max(1 - off * off, 0.0f)) + 0.1f)) * 1.1f;
        },
        0.4f);
}

// Seen from behind as it comes nearer, spinning.
void paintBomb(Canvas& canvas, int frame) {
    Material shell = smooth(ramps::iron), fins = smooth(ramps::red);
    Model bomb;
    bomb.add(
        around(plate({{8, -2}, {19, -4.5f}, {19.5f, 3.5f}, {8, 2}}, 0, 1.4f, 0.5f), 4, static_cast<float>(frame) * 30),
        fins);
    bomb.add(sphere({0, 0, 0}, 14), shell);
    bomb.add(ring({0, 0, 11}, {0, 0, 1}, 9, 1.8f), smooth(water::enamel));
    draw(canvas, bomb, {.light = lightFromFront});
    canvas.outline(shots::orange.step(0));
    enemyShot(canvas, canvas.middle(), 7, shots::orange, static_cast<float>(frame) / 3);
}

void paintCross(Canvas& canvas, bool locked) {
    Rgb color = locked ? 0xffe070 : 0xff3838, shade = 0x30061a;
    auto draw = [&](int shift, Rgb ink) {
        float middle = canvas.middle().x + static_cast<float>(shift);
        for (int y = 0; y < canvas.height(); ++y)
            for (int x = 0; x < canvas.width(); ++x) {
                float dx = static_cast<float>(x) + 0.5f - middle, dy = static_cast<float>(y) + 0.5f - middle;
                float away = length(dx, dy), thin = std::min(std::fabs(dx), std::fabs(dy));
                bool ringed = std::fabs(away - 13.5f) < 1 && thin > 3.4f;
                bool line = thin < 1.05f && away > 5 && away < 18.8f;
                if (ringed || line || away < 1.5f)
                    canvas.put(x, y, pixelOf(ink));
            }
    };
    draw(1, shade);
    draw(0, color);
    if (locked)
        canvas.halo(0xff5020, 3, 0.6f, 0.5f);
}
}

void paintBomber(SpriteSheet& sheet) {
    sheet.paint(bgBomber, paintBody);
    sheet.paintEach(bgBomberExhaust, paintExhaust);
    sheet.paintEach(bgBomberBomb, paintBomb);
    sheet.paintEach(bgBomberCross, [](Canvas& canvas, int frame) { paintCross(canvas, frame == 1); });
}
