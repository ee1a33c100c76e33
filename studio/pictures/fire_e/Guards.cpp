#include "parts.h"

using namespace sheets::fire_e;

namespace {
void cannon(Canvas& canvas, int charged) {
    const Ramp& power = ramps::plasma;
    Model gun;
    gun.add(cone({-24, 0, 0}, {-15, 0, 0}, 14.5f, 11), smooth(ramps::iron));
    gun.add(ring({-15, 0, 0}, {1, 0, 0}, 10.5f, 1.7f), smooth(ramps::gold, 0.5f, 0));
    gun.add(sphere({-9, 0, 0}, 11), {.ramp = ramps::crimson, .shine = 0.9f, .dither = 0.1f});
    gun.add(aboveAndBelow(capsule({-12, 8, 6}, {6, 5.5f, 3}, 2.4f, 1.8f)), smooth(ramps::steel, 0.4f));
    gun.add(cylinder({-4, 0, 0}, {14, 0, 0}, 5.2f), smooth(ramps::steel, 0.4f));
    for (float x : {0.0f, 4.0f, 8.0f}) // vents
        gun.add(ring({x, 0, 0}, {1, 0, 0}, 5.3f, 1), charged ? glowing(power) : smooth(ramps::iron));
    gun.add(cone({12, 0, 0}, {16.5f, 0, 0}, 6.6f, 7.2f), smooth(ramps::gold, 0.5f, 0));
    gun.add(sphere({15, 0, 0}, 4.4f), charged ? glowing(power) : dull(ramps::iron));
    gun.add(sphere({-9, 0, 10}, 3), charged ? glowing(power) : glowing(ramps::fire, 0.6f));
    draw(canvas, gun, {.light = {-0.1f, 0.25f, 0.95f}, .edge = 0.1f, .exposure = -0.16f});
}

void projector(Canvas& canvas, int state) {
    Model gun;
    Material shell{.ramp = ramps::steel, .shine = 0.1f, .dither = 0.15f};
    gun.add(box({4, 0, 0}, {10.5f, 15, 8}, 4), shell);
    gun.add(aboveAndBelow(capsule({-8, 11, 3}, {10, 16, 2}, 3.4f, 2.6f)),
            {.ramp = ramps::crimson, .shine = 0.9f, .dither = 0.1f});
    gun.add(cone({-14, 0, 0}, {-3, 0, 0}, 5.5f, 8.5f), smooth(ramps::gold, 0.5f, 0));
    gun.add(sphere({-12, 0, 0}, 4.4f), state ? dull(ramps::iron) : glowing(ramps::plasma));
    gun.add(box({6, 0, 8}, {3.6f, 8, 1.4f}, 1), state ? smooth(ramps::iron) : glowing(ramps::plasma));
    draw(canvas, gun, {.light = {-0.1f, 0.25f, 0.95f}, .edge = 0.1f, .exposure = -0.16f});
    if (state == 0)
        return;
    scorch(canvas, 6);
    for (int y = 0; y < canvas.height(); ++y) // torn open
        for (int x = 0; x < canvas.width(); ++x) {
            float away = length((static_cast<float>(x) - 13) / 10, (static_cast<float>(y) - 20) / 11)
                         + (noise(static_cast<float>(x) / 3, static_cast<float>(y) / 3, 4) - 0.5f) * 0.9f;
            if (canvas.solid(x, y) && away < 0.62f)
                canvas.paint(x, y, ramps::fire.pick(0.62f - away * 0.75f, x, y));
        }
    if (state != 2) {
        float size = state == 3 ? 1.5f : 1;
        flame(canvas, {14, 24}, {12 + size * 2, 24 - 15 * size}, 12 * size, ramps::fire, state == 3 ? 0.6f : 0.1f,
              state);
        flame(canvas, {20, 26}, {23, 26 - 8 * size}, 7 * size, ramps::fire, 0.4f, state + 2);
    }
}
}

void paintGuards(SpriteSheet& sheet) {
    sheet.paintEach(ringCannon, cannon);
    sheet.paintEach(ringCannonFlash, [](Canvas& canvas, int step) {
        star(canvas, {12.5f, 12.5f}, step ? 12.0f : 10.0f, 8, ramps::plasma, step ? 22.0f : 0.0f);
    });
    sheet.paintEach(ringCannonLaser, [](Canvas& canvas, int step) {
        enemyBeam(canvas, {0, 4}, {20, 4}, 8, shots::magenta, static_cast<float>(step) / 2);
    });
    sheet.paintEach(laserBarrierBeam, [](Canvas& canvas, int step) { // a slice; the last one is almost off
        enemyBeam(canvas, {10, -20}, {10, 24}, step == 3 ? 5 : 20, shots::magenta, static_cast<float>(step) / 3);
    });
    sheet.paintEach(laserBarrierCannon, projector);
}
