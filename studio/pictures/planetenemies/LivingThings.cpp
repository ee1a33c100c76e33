#include "parts.h"

using namespace sheets::planetenemies;
using namespace planet;

namespace {
Material skin(float folds) { // pearl, with folds that run down the bell
    Material pale{.ramp = pearl, .shine = 0.9f, .dither = 0.15f};
    pale.relief = [folds](Vec3 p) {
        return p.y < folds && std::fabs(std::sin(std::atan2(p.x, p.z) * 5)) < 0.3f ? -0.2f : 0.0f;
    };
    return pale;
}

// The drifter: a bell of the given width and height whose foot lies at y 0, tentacles below it.
struct Drifter {
    float wide, high;    // of the bell, from its middle
    float tentacles = 0; // their length
    float spread = 0;    // how far their tips stand apart
    float heart = 7;
};
Model drifter(const Drifter& it) {
    Model body;
    if (it.tentacles > 0)
        for (float x : {-2.5f, -1.5f, -0.5f, 0.5f, 1.5f, 2.5f}) {
            float out = x * (2.6f + it.spread), sway = 1.8f * std::sin(x * pi);
            float low = -it.tentacles + 2.5f * std::fabs(std::sin(x * 4));
            Vec3 tip{out * 1.25f + sway, low, 1};
            body.add(limb({{x * it.wide / 3.6f, 1, 0}, {out + sway, low * 0.35f, 1}, {out - sway, low * 0.7f, 1}, tip},
                          2.1f, 1),
                     skin(-99));
            body.add(sphere(tip, 1.8f), glowing(ramps::plasma));
        }
    body.add(ellipsoid({0, 0, 0}, {it.wide * 0.66f, it.heart, 9}), glowing(ramps::plasma));
    body.add(common(ellipsoid({0, 2, 0}, {it.wide, it.high, it.wide}), box({0, 22, 0}, {40, 20, 40}, 3)),
             skin(it.high * 0.6f));
    for (float angle = 0; angle < 3.2f; angle += pi / 9) // frill
        body.add(sphere({std::cos(angle) * it.wide * 0.9f, 1.8f, std::sin(angle) * it.wide * 0.9f}, it.wide / 5),
                 shell(50));
    return body;
}

// Closed: a round pod, its seam shows the light within; `gap` opens it.
void paintPod(Canvas& canvas, float glow, float gap) {
    float wide = static_cast<float>(canvas.width()) / 2 - 1, high = static_cast<float>(canvas.height()) / 2 - 1;
    Model pod;
    pod.add(ellipsoid({0, 0, 0}, {wide * 0.9f, high * 0.9f, 17}), glowing(ramps::plasma));
    Shape whole = ellipsoid({0, 0, 0}, {wide, high, 19});
    for (float side : {1.0f, -1.0f}) // two halves with a waving edge between them
        pod.add(Shape{[=](Vec3 p) {
                          float seam = side * (p.y + 2 + std::sin(std::atan2(p.x, p.z) * 4) * 2) - gap;
                          return std::max(whole.distance(p), -seam * 0.6f);
                      },
                      whole.bounds},
                skin(side > 0 ? 99 : -99));
    for (float x : {-0.62f, 0.0f, 0.62f}) // spots that pulse
        pod.add(sphere({x * wide, high * (0.5f - 0.22f * std::fabs(x)), 15 - std::fabs(x) * 8}, 2 + glow * 1.6f),
                glowing(enamel, 0.8f));
    pod.add(around(capsule({wide - 3, 0, 2}, {wide, 0, 2}, 2.4f, 1.4f), 2), shell(50));
    place(canvas, pod, canvas.middle(), rolled(10));
}

void paintOpening(Canvas& canvas, int step) {
    if (step == 0)
        return paintPod(canvas, 1, 3.4f);
    const Drifter shapes[] = {{}, {24, 21, 0, 0, 13}, {17.4f, 18, 20, 0.8f, 11}, {17, 19, 23, 0.9f, 8}};
    const float feet[] = {0, 22, 21, 22};
    place(canvas, drifter(shapes[step]), {canvas.middle().x, feet[step]}, rolled(8));
}
void paintOpen(Canvas& canvas, int step) {
    float spread = static_cast<float>(step);
    place(canvas, drifter({14.6f, 19 - spread * 1.5f, 25.5f - spread, 0.3f + spread * 0.55f, 8}), {15.5f, 22.5f},
          rolled(8));
}

// A living arrowhead that flies to the right. It carries three darts between its jaws; without them it is a dark husk.
void paintArrow(Canvas& canvas, int step, bool loaded) {
    float beat = std::sin(static_cast<float>(step) * 2 * pi / 3) * 0.4f;
    static const Ramp husk = pearl.darker(0.55f);
    const Material hide = painter::smooth(loaded ? pearl : husk, 0.9f);
    Model arrow;
    arrow.add(plate({{6, 6}, {-13, 8.4f}, {-9, 0}, {-13, -8.4f}, {6, -6}}, -3, 4, 1),
              shell(4, loaded ? enamel : gunmetal.darker(0.6f)));
    arrow.add(aboveAndBelow(plate({{15.4f, 0}, {7, 6.4f}, {-15.4f, 10.6f}, {-9, 6.4f}, {3, 3.4f}}, 0, 5, 3)), hide);
    arrow.add(plate({{15.8f, 0}, {5, 6}, {-1, 0}, {5, -6}}, 2, 5, 4), shell(5, loaded ? enamel : gunmetal));
    for (float y : {-4.3f, 0.0f, 4.3f})
        if (loaded)
            arrow.add(capsule({-12.5f, y * 1.15f, 4}, {-2, y * 0.72f, 4}, 1.7f + beat, 1.2f), glowing(coreLight));
    arrow.add(aboveAndBelow(sphere({7, 2.8f, 6}, 1.4f)), loaded ? glowing(coreLight) : dull(gunmetal));
    part(canvas, arrow, {15.5f, 10.5f});
}
void paintDart(Canvas& canvas, int step) { // a swept head, pointed at its right end
    float phase = static_cast<float>(step) / 3;
    enemyShot(
        canvas, shots::toxic, 7.6f,
        [phase](float x, float y) {
            float side = std::fabs(y - 10), bow = 4.2f * std::sin(clamp01(x / 30) * pi);
            float front = ((30 - x) * 0.3f + bow - side) * 0.93f;
            float flame = 1.6f * std::sin((side / 7 + phase) * 2 * pi);
            return std::min({front, (x - 0.5f - flame - (9.5f - side) * 0.5f) * 0.9f, 9.7f - side});
        },
        phase);
}
}

void paintLivingThings(SpriteSheet& sheet) {
    sheet.paintEach(floaterPod, [](Canvas& canvas, int step) { paintPod(canvas, static_cast<float>(step) / 2, 0.9f); });
    sheet.paintEach(floaterOpening, paintOpening);
    sheet.paintEach(floaterOpen, paintOpen);
    sheet.paintEach(splitArrow, [](Canvas& canvas, int step) { paintArrow(canvas, step, true); });
    sheet.paint(splitArrowEmpty, [](Canvas& canvas) { paintArrow(canvas, 0, false); });
    sheet.paintEach(splitArrowDart, paintDart);
}
