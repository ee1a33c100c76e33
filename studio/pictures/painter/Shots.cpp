/*
 * Shots are drawn from a function that tells how deep a pixel lies inside the form, and bands of
 * that depth pick fixed steps of a colour ramp. The general enemyShot does all the painting; the
 * round shot, the one with a tail and the beam merely describe their form to it. Each passes its
 * half width as the greatest depth, which the bands are measured against.
 */
#include "Shots.h"

namespace painter {
void enemyShot(Canvas& canvas, const Ramp& color, float deepest, const std::function<float(float, float)>& inside,
               float phase) {
    // About one pixel wide, but thinner on tiny shots so that colour is left inside.
    float outline = std::min(1.1f, deepest * 0.4f);
    // The heart beats with the phase: its border lies at 0.70 of the depth at phase 0 and at 0.82
    // halfway. A share does not exceed 1, so the value 2 means no heart for tiny shots.
    float heart = deepest < 2 ? 2 : 0.76f - 0.06f * std::cos(phase * 2 * pi);
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float deep = inside(static_cast<float>(x) + 0.5f, static_cast<float>(y) + 0.5f), share = deep / deepest;
            if (deep <= 0)
                continue;
            // The first match wins, from the outline inwards. With a depth of 10 at phase 0: step
            // 0 below 1.1, 1 below 2, 2 up to 5.3, 3 up to 7, and 4 beyond.
            int step = deep < outline                         ? 0
                       : share > heart                        ? 4
                       : share > heart - 0.17f && deepest > 4 ? 3
                       : deep < deepest / 5                   ? 1
                                                              : 2;
            canvas.paint(x, y, color.step(step));
        }
}

void enemyShot(Canvas& canvas, Vec2 at, float radius, const Ramp& color, float phase) {
    enemyShot(
        canvas, color, radius, [&](float x, float y) { return radius - length(x - at.x, y - at.y); }, phase);
}

void enemyShot(Canvas& canvas, Vec2 head, Vec2 tail, float width, const Ramp& color, float phase) {
    float radius = width / 2, reach = std::max((tail - head).length() - radius, 0.1f); // the head is round
    // head is the front of the shot, so the middle of the round part lies one radius behind it.
    Vec2 along = (tail - head) / (tail - head).length(), middle = head + along * radius;
    enemyShot(
        canvas, color, radius,
        [&](float x, float y) {
            Vec2 q = Vec2{x, y} - middle;
            // way runs from 0 at that middle to 1 at the tail, while side stays in pixels.
            float way = (q.x * along.x + q.y * along.y) / reach, side = q.x * along.y - q.y * along.x;
            if (way <= 0)
                return radius - q.length();
            // The swing grows with way, so the tail starts without a kink at the head; a whole
            // phase brings it back to where it was.
            float wave = std::sin((way * 1.5f - phase) * 2 * pi) * radius * 0.25f * way;
            // The clamp matters past the tail, where a negative base with a broken exponent would
            // give no number.
            float deep = radius * std::pow(clamp01(1 - way), 0.6f) - std::fabs(side + wave);
            return std::min(deep, radius * (1 - way)); // the heart stays in its head
        },
        phase);
}

void enemyBeam(Canvas& canvas, Vec2 from, Vec2 to, float width, const Ramp& color, float phase) {
    Vec2 axis = to - from;
    float radius = width / 2, reach = axis.length();
    enemyShot(
        canvas, color, radius,
        [&](float x, float y) {
            Vec2 q = Vec2{x, y} - from;
            // The axis is not normalized, so dividing by its length turns both products into
            // pixels.
            float way = (q.x * axis.x + q.y * axis.y) / reach, side = (q.x * axis.y - q.y * axis.x) / reach;
            // The ends are drawn in by one radius, so the round caps stop at from and to: a beam
            // 40 long and 8 wide has its straight part from 4 to 36.
            float beyond = std::max({radius - way, way - reach + radius, 0.0f}); // its ends are round
            return radius - length(side, beyond);
        },
        phase);
}
}
