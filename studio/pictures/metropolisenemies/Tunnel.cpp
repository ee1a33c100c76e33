// In the tunnel. All of it kills, so all of it is striped or shines.

#include "parts.h"

using namespace sheets::metropolisenemies;
using namespace metropolis;

namespace {
const Ramp stripes = amber, girder = ink;

// A beam that crosses the tunnel, seen from its end: its end is a square, its side runs away to the left.
void paintPost(Canvas& canvas) {
    Material warning = smooth(stripes, 0.5f);
    warning.relief = [](Vec3 p) { return -0.02f + (p.y - p.x) * 0.004f; };
    warning.markings = [](Vec3 p) {
        float across = p.x + p.y + 400;
        return across - std::floor(across / 14) * 14 < 7 ? &girder : nullptr;
    };
    Model post;
    post.add(box({0, 0, 0}, {20, 20, 8}, 2), smooth(chrome)).add(box({0, 0, 3}, {16.4f, 16.4f, 8}, 1), warning);
    post.add(box({0, 0, 8}, {7, 7, 6}, 2), smooth(chrome)).add(sphere({0, 0, 11}, 4.6f), glowing(coral));
    for (float x : {-14.0f, 14.0f})
        for (float y : {-14.0f, 14.0f})
            post.add(sphere({x, y, 10.6f}, 1.8f), smooth(chrome));
    draw(canvas, post);
}
void paintArm(Canvas& canvas) {
    const float wide = static_cast<float>(canvas.width());
    for (int x = 0; x < canvas.width(); ++x) {
        const float near = (static_cast<float>(x) + 0.5f) / wide, half = 7 + 13 * near * near; // it ends far away
        const float depth = 1 / (0.16f + near), panel = depth * 5 - std::floor(depth * 5);
        for (int y = 0; y < canvas.height(); ++y) {
            const float up = (20 - static_cast<float>(y) - 0.5f) / half;
            if (std::fabs(up) > 1)
                continue;
            const bool flange = std::fabs(up) > 0.74f, strut = panel < 0.16f,
                       brace = std::fabs(up - (panel * 1.7f - 1)) < 0.14f;
            float tone = flange ? (up > 0 ? 0.62f : 0.36f) : strut || brace ? 0.44f : 0.12f;
            if (std::fabs(up) > 0.93f)
                tone = up > 0 ? 0.86f : 0.2f;
            tone *= 0.36f + 0.64f * near; // and in the dark
            canvas.put(x, y, pixelOf((flange ? stripes : chrome).pick(tone, x, y, 0.4f)));
        }
    }
}

void paintRailCannon(Canvas& canvas, int step) {
    Model gun;
    gun.add(box({7, 0, 0}, {13, 12, 11}, 4), smooth(coral)).add(box({7, 0, 4}, {7, 14, 9}, 3), smooth(chrome));
    gun.add(cylinder({-20, 0, 2}, {-2, 0, 2}, 5.4f), smooth(chrome));
    for (float x : {-14.0f, -9.0f})
        gun.add(ring({x, 0, 2}, {1, 0, 0}, 5.6f, 1.9f), step == 1 ? glowing(shots::toxic) : smooth(ink));
    gun.add(cone({-23, 0, 2}, {-17, 0, 2}, 7.6f, 5), smooth(amber));
    gun.add(sphere({7, 0, 12}, 4.4f), step ? glowing(lamp) : smooth(ink, 1.2f));
    place(canvas, gun, {24, 15}, swung(-8));
    if (step == 2)
        star(canvas, {6, 15}, 11, 8, shots::toxic, 0.2f);
}
// It stands on the lower edge and sends its light up.
void paintCap(Canvas& canvas, int step) {
    enemyBeam(canvas, {10, -20}, {10, 14}, 11, shots::toxic, static_cast<float>(step) / 3);
    Model socket;
    socket.add(cone({0, -10, 0}, {0, -2, 0}, 9.4f, 7), smooth(chrome))
        .add(ring({0, -2, 0}, {0, 1, 0}, 6.6f, 1.6f), smooth(amber));
    socket.add(cylinder({0, -10, 0}, {0, -7, 0}, 9.8f), smooth(ink));
    place(canvas, socket, {10, 10}, rolled(14));
}
}

void paintTunnel(SpriteSheet& sheet) {
    sheet.paint(crossbeamPost, paintPost);
    sheet.paint(crossbeamArm, paintArm);
    sheet.paintEach(railBeam, [](Canvas& canvas, int step) {
        enemyBeam(canvas, {5.5f, -30}, {5.5f, 40}, 11, shots::toxic, static_cast<float>(step) / 3);
    });
    sheet.paintEach(railCannon, paintRailCannon);
    sheet.paintEach(railBeamCap, paintCap);
    sheet.paintEach(railCannonShot, [](Canvas& canvas, int step) {
        enemyBeam(canvas, {5, 5}, {25, 5}, 10, shots::toxic, static_cast<float>(step) / 2);
    });
}
