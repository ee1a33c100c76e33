#include "parts.h"

#include "LavaStones.h"

using namespace sheets::fire_d1;

namespace {
Material hull() {
    return {.ramp = ramps::crimson, .shine = 0.9f, .dither = 0.1f, .relief = [](Vec3 p) {
                return std::fabs(p.x - 2) < 0.5f ? -0.22f : 0.0f;
            }};
}

// A warhead with fins on all sides, nose left.
Model dart() {
    Model craft;
    craft.add(lathe({{-23, 0}, {-20, 2.2f}, {-12, 5.4f}, {0, 7}, {10, 6}, {14, 4.4f}, {15, 0}}), hull());
    craft.add(ring({-11, 0, 0}, {1, 0, 0}, 5.6f, 1.3f), {.ramp = ramps::yellow, .dither = 0});
    craft.add(cone({-24, 0, 0}, {-17, 0, 0}, 0.5f, 3.6f), {.ramp = ramps::bone, .shine = 1, .dither = 0.05f});
    for (float angle : {45.0f, 135.0f, 225.0f, 315.0f})
        craft.add(posed(plate({{-5, 5}, {6, 14}, {17, 15}, {12, 4}}, 0, 1.1f), rolled(angle)),
                  {.ramp = ramps::steel, .shine = 0.7f, .dither = 0.1f, .markings = [](Vec3 p) {
                       return p.y > 11 ? &ramps::crimson : nullptr;
                   }});
    craft.add(cone({13, 0, 0}, {18, 0, 0}, 5, 4), smooth(ramps::iron));
    craft.add(sphere({17.5f, 0, 0}, 3.2f), glowing(ramps::fire));
    craft.add(ellipsoid({-7, 3.6f, 4.2f}, {4.6f, 1.8f, 1.6f}), glowing(ramps::yellow)); // slit eyes on all sides
    craft.add(ellipsoid({-7, -3.6f, 4.2f}, {4.6f, 1.8f, 1.6f}), glowing(ramps::yellow));
    return craft;
}
}

void paintAttackers(SpriteSheet& sheet) {
    sheet.paint(kamikaze, [](Canvas& canvas) { draw(canvas, dart(), {.pose = rolled(10)}); });
    sheet.paintEach(kamikazeWreck, [](Canvas& canvas, int kind) {
        Canvas whole(canvas.width(), canvas.height());
        draw(whole, dart(), {.pose = rolled(10)});
        scorch(whole, 4);
        if (kind == 0) { // broken in two
            Canvas halves[] = {Canvas(48, 30), Canvas(48, 30)};
            for (int y = 0; y < 30; ++y)
                for (int x = 0; x < 48; ++x)
                    halves[x > 24 + static_cast<int>(noise(static_cast<float>(y) / 2.3f, 1, 3) * 7) - 3].put(
                        x, y, whole.at(x, y));
            explosion(canvas, {{25, 15}, 9, 0.42f, 5, false});
            canvas.stamp(halves[0].rotated(-12), -3, 2);
            canvas.stamp(halves[1].rotated(14), 4, -1);
            ablaze(canvas, {7, -6}, ramps::fire, 0.2f, 3);
        } else { // its nose is gone
            for (int y = 0; y < 30; ++y)
                for (int x = 0; x < 17 + static_cast<int>(noise(static_cast<float>(y) / 2, 4, 5) * 6); ++x)
                    whole.erase(x, y);
            puff(canvas, {15, 13}, 8, ramps::smoke, 0.1f, 4);
            puff(canvas, {8, 9}, 6, ramps::smoke, 0.25f, 6);
            canvas.stamp(whole, 0, 0);
            flame(canvas, {20, 16}, {3, 11}, 10, ramps::fire, 0.4f);
        }
    });
    sheet.paintEach(domeDebris, [](Canvas& canvas, int step) {
        // A torn piece of the floor, red hot along its edges.
        static const Ramp hot{0x5c1418, 0xa82c18, 0xe8601c, 0xffa43c, 0xffe08c};
        Model chunk;
        Material torn{.ramp = ramps::iron, .shine = 0.5f, .dither = 0.3f};
        torn.relief = [](Vec3 p) { return (clouds3(p / 5, 3, 6) - 0.5f) * 0.5f + 0.06f; };
        torn.markings = [](Vec3 p) {
            return std::max(std::fabs(p.x) / 15, std::fabs(p.y) / 11) + (clouds3(p / 4, 2, 8) - 0.5f) * 0.6f > 0.92f
                       ? &hot
                       : nullptr;
        };
        chunk.add(rough(box({0, 0, 0}, {15, 11, 9}, 2.5f), 3, 8, 5), torn);
        chunk.add(capsule({-12, 8, 6}, {16, -10, 9}, 2.4f, 2.4f),
                  {.ramp = ramps::bronze, .shine = 0.7f, .dither = 0.1f});
        chunk.add(rough(sphere({3, 2, 3}, 10), 2, 7, 9), hotCrust(5, 8));
        float turn = static_cast<float>(step) * 120;
        draw(canvas, chunk, {.pose = rolled(turn * 0.3f).then(turned(-turn)), .light = {-0.3f, 0.45f, 0.84f}});
        ablaze(canvas, {0, -11}, ramps::fire, static_cast<float>(step) / 3, 7);
        canvas.halo(0xff5010, 2.5f, 0.5f);
    });
}
