// More enemies of the Planet: what lightning made.

#include "Painter.h"
#include "Planet.h"
#include "sheet_planetenemies2.h"

using namespace sheets::planetenemies2;
using namespace planet;

namespace {
// Arcs that leave a ball at `near` and die away at `far`.
void arcs(Canvas& canvas, Vec2 at, float near, float far, int count, int step) {
    for (int i = 0; i < count; ++i) {
        float angle = radians(static_cast<float>(i * 360 / count + step * 25));
        Vec2 out{std::cos(angle), std::sin(angle)};
        lightning(canvas, {at + out * near, at + out * far, 1, 6, 0, i * 5 + step, &storm});
    }
}

// Crackling plasma with an acid heart: what it will split into. It flies to the lower left.
void paintBall(Canvas& canvas, int step) {
    Vec2 at{20, 30};
    float phase = static_cast<float>(step) / 3;
    fireball(canvas, at, {50, 0}, 13, ramps::plasma, phase);
    orb(canvas, at, 16.5f, ramps::plasma, phase);
    canvas.outline(painter::darkRim, 0.8f);
    arcs(canvas, at, 10, 20, 7, step);
    enemyShot(canvas, at, 8.4f, shots::toxic, phase);
}

// A jagged bolt from its head to its tail, `wide` from tooth to tooth; every step has other teeth.
void bolt(Canvas& canvas, Vec2 head, Vec2 tail, float wide, int step) {
    constexpr Vec2 teeth[] = {{0, 0}, {0.3f, -0.5f}, {0.25f, 0.3f}, {0.62f, -0.36f}, {0.56f, 0.4f}, {1, 0}};
    Vec2 along = tail - head, across = Vec2{-along.y, along.x} / along.length() * wide * (step % 2 ? -1.0f : 1.0f);
    auto corner = [&](int i) { return head + along * (teeth[i].x + (i % 5 ? 0.04f * step : 0)) + across * teeth[i].y; };
    enemyShot(canvas, shots::toxic, wide * 0.36f, [&](float x, float y) {
        float deep = 0;
        for (int i = 0; i < 5; ++i) {
            Vec2 from = corner(i), way = corner(i + 1) - from, q = Vec2{x, y} - from;
            float part = clamp01((q.x * way.x + q.y * way.y) / (way.length() * way.length()));
            float place = (static_cast<float>(i) + part) / 5; // thin at both ends, thickest behind the head
            float thick = wide * std::min(0.1f + place * 2.4f, 0.42f - place * 0.22f);
            deep = std::max(deep, thick - (q - way * part).length());
        }
        return deep;
    });
}

void paintSplit(Canvas& canvas, int step) {
    Vec2 at{20, 30};
    if (step == 2) { // two bolts that part at the upper right; the shell is gone
        canvas.stamp(
            [&] {
                Canvas torn(50, 50);
                orb(torn, {36, 14}, 11, ramps::plasma, 0.5f);
                return torn;
            }(),
            0, 0);
        bolt(canvas, {0, 13}, {46, 13}, 14, 0);
        bolt(canvas, {37, 50}, {37, 4}, 14, 0);
        return enemyShot(canvas, {37, 13}, 7.5f, shots::toxic);
    }
    orb(canvas, at, step == 0 ? 18 : 15, ramps::plasma, 0.3f);
    canvas.outline(painter::darkRim, 0.8f);
    arcs(canvas, at, 10, 20, 9, step + 4);
    if (step == 1) {
        bolt(canvas, {0, 24}, {34, 24}, 16, 0);
        bolt(canvas, {27, 50}, {27, 16}, 16, 0);
    }
    enemyShot(canvas, step == 0 ? at : Vec2{27, 24}, step == 0 ? 12 : 10, shots::toxic, 0.5f);
}

// A polished ball in its ring, wrapped in current, one lens that looks to the left.
void paintSphere(Canvas& canvas, int step) {
    Model ball;
    Material metal{.ramp = silver, .shine = 1, .mirror = 0.25f, .dither = 0.1f, .relief = [](Vec3 p) {
                       return std::fabs(p.y) < 0.8f || std::fabs(p.x - 13) < 0.6f ? -0.3f : 0.0f;
                   }};
    ball.add(sphere({0, 0, 0}, 19.5f), metal);
    ball.add(ring({5, 0, 0}, {1, 0, 0}, 18.8f, 2.6f), armour);
    ball.add(aboveAndBelow(plate({{-2, 16}, {9, 23.5f}, {14, 22}, {10, 14}}, 0, 4, 1.5f)), shell(8)); // fins
    Pose gaze = swung(-38);
    ball.add(posed(cone({-21, 0, 0}, {-10, 0, 0}, 9, 12), gaze), armour);
    ball.add(posed(ring({-21, 0, 0}, {1, 0, 0}, 8.6f, 1.6f), gaze), painter::smooth(enamel));
    ball.add(posed(sphere({-18, 0, 0}, 7), gaze), glowing(coreLight));
    place(canvas, ball, {25, 25});
    for (int i = 0; i < 4; ++i) {
        float from = radians(static_cast<float>(i * 90 + step * 40)), to = from + 1.2f;
        Vec2 middle{25, 25}, start{std::cos(from), std::sin(from)}, end{std::cos(to), std::sin(to)};
        lightning(canvas, {middle + start * 21, middle + end * 23, 0.9f, 5, 0, i * 7 + step, &storm});
    }
}

void paintSphereShot(Canvas& canvas, int step) { // a ball with a crown of sparks that flickers
    float turn = static_cast<float>(step) / 3;
    enemyShot(
        canvas, shots::toxic, 8.4f,
        [turn](float x, float y) {
            float angle = std::atan2(y - 10, x - 10) / (2 * pi) * 7 + turn;
            return 8.4f + 1.4f * (std::fabs(angle - std::floor(angle) - 0.5f) * 4 - 1) - length(x - 10, y - 10);
        },
        turn);
}
}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paintEach(lightningBall, paintBall);
    sheet.paintEach(lightningBallSplit, paintSplit);
    sheet.paintEach(lightningDart, [](Canvas& canvas, int step) { bolt(canvas, {50, 5}, {0, 5}, 9.5f, step); });
    sheet.paintEach(electricSphere, paintSphere);
    sheet.paintEach(electricSphereShot, paintSphereShot);
    sheet.save(folder, "planetenemies2.png");
}
