#include "parts.h"

#include "Sketch.h"
#include "Worlds.h"

using namespace sheets::opening;

namespace {
const Ramp velvet{0x0c0418, 0x200a34, 0x3c1458, 0x622488, 0x9440b8, 0xc87ce0, 0xf4c8ff};

// Toys as large as houses, left lying in the dark: only their edges catch the light behind them.
void toys(Canvas& canvas, const Ramp& light) {
    Canvas layer(400, 250);
    Model blocks;
    for (auto [x, y, turn] : {std::tuple{0.0f, 0.0f, 18.0f}, {40.0f, 0.0f, -24.0f}, {17.0f, 35.0f, 40.0f}})
        blocks.add(posed(box({0, 0, 0}, {16, 16, 16}, 2), swung(turn).then(moved(x, y))), dull(ramps::steel));
    draw(layer, blocks, {.pose = rolled(14), .origin = {44, 222}, .light = {0.8f, 0.5f, -0.1f}});
    Model top; // a spinning top that has tipped over
    top.add(lathe({{-30, 0}, {-12, 7}, {0, 26}, {7, 26}, {16, 8}, {24, 4}, {34, 4}, {34, 0}}), polished(ramps::steel));
    draw(layer, top, {.pose = turned(64).then(moved(0, 6)), .origin = {346, 220}, .light = {-0.8f, 0.5f, -0.1f}});
    layer.recolor([&](Rgb color, int x, int y) { return light.pick(brightness(color) * 0.8f - 0.1f, x, y, 0.4f); });
    canvas.stamp(layer, 0, 0);
}

// A nursery built for a giant: arcades that lead to a light, and five worlds hung up where the cradle must be.
void hall(Canvas& canvas, bool burning) {
    const Ramp light = burning ? Ramp{0x080208, 0x240818, 0x581420, 0xa02c1c, 0xe46420, 0xffb048, 0xfff0b0}
                               : Ramp{0x04020c, 0x0c0824, 0x181848, 0x24387c, 0x3070a8, 0x60c0cc, 0xd0fff0};
    constexpr int floor = 206;
    forEachRow(250, [&](int y) {
        for (int x = 0; x < 400; ++x) {
            float dx = (static_cast<float>(x) - 200) / 200, dy = (static_cast<float>(y) - 150) / 170;
            float away = length(dx * 1.15f, dy);
            float rays = noise(std::atan2(dy, dx) * 9 + 60, 3, 4) * 0.25f;
            float mist = clouds(static_cast<float>(x) / 60, static_cast<float>(y) / 26, 4, 7) - 0.5f;
            canvas.paint(x, y, light.pick(0.95f - away * 1.15f + rays * away + mist * 0.35f, x, y, 0.9f));
        }
    });
    for (int y = floor; y < 250; ++y) // tiles that shine towards the light
        for (int x = 0; x < 400; ++x) {
            float near = (static_cast<float>(y - floor) + 5) / 44, across = (static_cast<float>(x) - 200) / near;
            bool dark = (cellOf(across / 62) + cellOf(5 / near)) & 1;
            float shine = ramped(130, 10, std::fabs(static_cast<float>(x) - 200)) * 0.55f;
            canvas.paint(x, y, light.pick(0.1f + shine + (dark ? -0.12f : 0.06f) - near * 0.1f, x, y, 0.6f));
        }
    struct Arcade {
        float x, half; // of its columns, left and right of the middle
        int spring;    // where its arch begins
        float depth;   // 0 near the light, 1 close to the viewer
    };
    for (const Arcade& arcade : {Arcade{74, 8, 86, 0}, {106, 11, 74, 0.3f}, {148, 15, 58, 0.65f}, {202, 24, 36, 1}}) {
        // Round stone: dark where it faces us, bright along the edge that the light reaches.
        auto stone = [&](float towardsLight, int x, int y) {
            float rim = ramped(0.35f, 1, towardsLight), haze = (1 - arcade.depth) * 0.24f;
            float flute = std::sin(towardsLight * 13) * 0.05f;
            return light.pick(0.07f + haze + flute + rim * rim * (0.62f - arcade.depth * 0.2f), x, y, 0.6f);
        };
        for (int y = 0; y < arcade.spring; ++y)
            for (int x = 0; x < 400; ++x) {
                float dx = std::fabs(static_cast<float>(x) + 0.5f - 200),
                      dy = static_cast<float>(arcade.spring - y) * 1.5f;
                float in = (length(dx, dy) - arcade.x) / arcade.half;
                if (std::fabs(in) < 1)
                    canvas.paint(x, y, stone(-in, x, y));
                else if (in > 0) // the wall above
                    canvas.paint(x, y, light.pick(0.03f + (1 - arcade.depth) * 0.16f, x, y, 0.6f));
            }
        for (int x = 0; x < 400; ++x) {
            float dx = std::fabs(static_cast<float>(x) + 0.5f - 200), in = (dx - arcade.x) / arcade.half;
            int foot = floor + static_cast<int>(arcade.depth * 40) + 4;
            for (int y = arcade.spring; y < foot; ++y) {
                bool thick = y < arcade.spring + 8 || y > foot - 9;
                if (std::fabs(in) < (thick ? 1.35f : 1))
                    canvas.paint(x, y,
                                 thick && (y == arcade.spring || y == foot - 8)
                                     ? light.step(4)
                                     : stone(-in / (thick ? 1.35f : 1), x, y));
            }
        }
    }
    toys(canvas, light);
    // The mobile
    struct Toy {
        World world;
        Vec2 at;
        float radius;
    };
    constexpr Toy toys[] = {{World::ice, {76, 112}, 17},
                            {World::fire, {134, 82}, 15},
                            {World::water, {200, 60}, 18},
                            {World::wasteland, {266, 84}, 16},
                            {World::metropolis, {326, 110}, 18}};
    canvas.line(70, 24, 330, 24, 0x04020c);
    canvas.line(70, 25, 330, 25, light.step(4));
    canvas.line(200, 0, 200, 24, 0x04020c);
    for (const Toy& toy : toys) {
        canvas.line(toy.at.x, 25, toy.at.x, toy.at.y - toy.radius, light.step(4), 0.8f);
        if (!burning) {
            paintWorld(canvas, toy.world, toy.at, toy.radius);
            continue;
        }
        int seed = static_cast<int>(toy.world);
        glow(canvas, toy.at, toy.radius * 2.6f, toy.radius * 2.6f, 0xff7020, 0.75f);
        for (int tongue = 0; tongue < 5; ++tongue) {
            Vec2 root = toy.at + Vec2{(static_cast<float>(tongue) - 2) * toy.radius * 0.4f, 2};
            flame(canvas, root,
                  root + Vec2{chance(tongue, seed, 1, -5, 5), -toy.radius * chance(tongue, seed, 2, 1.5f, 2.6f)},
                  toy.radius * 0.9f, ramps::fire, chance(tongue, seed), tongue);
        }
        paintWorld(canvas, toy.world, toy.at, toy.radius, true);
        explosion(canvas, {toy.at + Vec2{chance(seed, 5, 1, -7, 7), chance(seed, 6, 1, -5, 7)}, toy.radius * 0.85f,
                           0.34f, seed * 3});
        sparks(canvas, {toy.at, toy.radius, toy.radius * 2.6f, 18, 0, 360, 5, seed});
    }
}

// The Master: a hood of night, a ruff, a mask.
void master(Canvas& canvas) {
    Material cloth{.ramp = velvet, .shine = 0.2f, .dither = 0.5f};
    cloth.relief = [](Vec3 p) { return (clouds3({p.x / 9, p.y / 30, p.z / 9}, 3, 6) - 0.5f) * 0.5f; };
    Model model;
    model.add(ellipsoid({0, -66, -8}, {80, 42, 30}), cloth);
    model.add(without(ellipsoid({0, 6, -10}, {37, 46, 38}), ellipsoid({0, -2, 26}, {27, 35, 40})), cloth);
    model.add(cone({0, 40, -16}, {12, 62, -26}, 15, 1), cloth);
    for (int fold = -7; fold <= 7; ++fold) { // ruff
        float angle = static_cast<float>(fold) * 0.2f;
        model.add(ellipsoid({std::sin(angle) * 46, -38 - std::cos(angle) * 4, std::cos(angle) * 30 - 4}, {6, 11, 11}),
                  {.ramp = ramps::gold, .shine = 0.6f, .dither = 0.4f});
    }
    draw(canvas, model, {.pose = sized(1.05f), .origin = {79, 70}, .light = {-0.55f, 0.6f, 0.45f}});
    // The mask wears the smile that he sends around.
    Sketch sketch(canvas, {79, 70});
    sketch.fill(oval({0, 2}, 26.5f, 34), {.ramp = &velvet, .light = 0, .dither = 0});
    Points mask{{0, -31}, {-17, -24}, {-24, -6}, {-21, 14}, {-11, 28},
                {0, 33},  {11, 28},   {21, 14},  {24, -6},  {17, -24}};
    sketch.fill(mask, {.ramp = &ramps::bone,
                       .light = 0.74f,
                       .round = 14,
                       .dither = 0.4f,
                       .ink = 1,
                       .patches = {{{{-30, -40}, {30, -40}, {28, -14}, {0, -24}, {-28, -14}}, -0.3f, 3}}});
    for (float side : {-1.0f, 1.0f}) {
        auto at = [&](float x, float y) { return Vec2{side * x, y}; };
        sketch.fill({at(2, -2), at(2, -2), at(10, -9), at(21, -11), at(21, -11), at(19, 0), at(10, 4)},
                    {.ramp = &ramps::iron, .light = 0.08f, .dither = 0});
        sketch.fill({at(4, -2), at(4, -2), at(12, -5), at(19, -8), at(19, -8), at(16, 0), at(9, 2)},
                    {.ramp = &ramps::yellow, .light = 0.8f, .round = 3, .dither = 0.3f});
        sketch.line({at(2, -9), at(10, -17), at(21, -18)}, 2.6f, 0x5a4450, 0.8f, 0.1f);
        sketch.wash(oval(at(16, 9), 4, 3), 0xda3c48, 0.6f, 2);
    }
    sketch.line({{0, -2}, {2, 6}, {-1, 8}}, 1.6f, 0x8c7468);
    Points grin{{-18, 9}, {-18, 9}, {-9, 15}, {0, 17}, {9, 15}, {18, 9}, {18, 9}, {12, 21}, {0, 26}, {-12, 21}};
    sketch.fill(grin, {.ramp = &ramps::yellow, .light = 0.85f, .round = 3, .dither = 0.3f, .ink = 1});
    for (int gap = -3; gap <= 3; ++gap) {
        float x = static_cast<float>(gap) * 4.4f;
        sketch.fill({{x - 0.5f, 8}, {x + 0.5f, 8}, {x + 0.5f, 28}, {x - 0.5f, 28}},
                    {.ramp = &ramps::yellow, .light = 0.17f, .dither = 0}, grin);
    }
    // Light from behind runs along his outline.
    Canvas before = canvas;
    canvas.recolor([&](Rgb color, int x, int y) {
        bool rim = !before.solid(x, y - 2) || !before.solid(x - 2, y) || !before.solid(x + 2, y);
        return rim && x > 1 && x < 156 && y < 148 ? mix(color, 0x90fff0, 0.6f) : color;
    });
}
}

void paintEnemy(SpriteSheet& sheet) {
    sheet.paint(scenePicture[5], [](Canvas& c) { hall(c, false); });
    sheet.paint(scenePicture[6], [](Canvas& c) { hall(c, true); });
    sheet.paint(figure[3], master);
}
