#include "parts.h"

#include "Worlds.h"

using namespace sheets::opening;

namespace {
const Ramp velvet{0x0c0418, 0x200a34, 0x3c1458, 0x622488, 0x9440b8, 0xc87ce0, 0xf4c8ff};

// A nursery built for a giant: arches that lose themselves in the dark, and six worlds hung up over a cradle's place.
void hall(Canvas& canvas, bool burning) {
    const Ramp light = burning ? Ramp{0x080208, 0x240818, 0x581420, 0xa02c1c, 0xe46420, 0xffb048, 0xfff0b0}
                               : Ramp{0x04020c, 0x0c0824, 0x181848, 0x24387c, 0x3070a8, 0x60c0cc, 0xd0fff0};
    for (int y = 0; y < 250; ++y)
        for (int x = 0; x < 400; ++x) {
            float dx = (static_cast<float>(x) - 200) / 200, dy = (static_cast<float>(y) - 150) / 170,
                  away = length(dx * 1.15f, dy);
            float rays = noise(std::atan2(dy, dx) * 9 + 60, 3, 4) * 0.25f;
            float mist = clouds(static_cast<float>(x) / 60, static_cast<float>(y) / 26, 4, 7) - 0.5f;
            canvas.paint(x, y, light.pick(0.95f - away * 1.15f + rays * away + mist * 0.35f, x, y, 0.9f));
        }
    for (int pair = 0; pair < 4; ++pair) { // columns and arches, nearer ones darker
        float near = static_cast<float>(pair), x = 64 + near * near * 8 + near * 18, thick = 7 + near * 6;
        Rgb dark = mix(light.step(2), light.step(0), near / 3);
        for (float side : {-1.0f, 1.0f})
            for (int y = 0; y < 250; ++y)
                for (int i = -static_cast<int>(thick); i <= static_cast<int>(thick); ++i) {
                    int px = static_cast<int>(200 + side * x) + i;
                    float flute = std::sin(static_cast<float>(i) * 1.3f) * 0.12f;
                    bool lit = static_cast<float>(i) * side < -thick + 3;
                    canvas.paint(px, y, lit ? mix(dark, light.step(5), 0.6f) : dark * (1 + flute));
                }
        for (float angle = 0; angle < pi; angle += 0.002f)
            for (int w = 0; w < static_cast<int>(thick); ++w) {
                float radius = x + static_cast<float>(w);
                canvas.paint(static_cast<int>(200 + std::cos(angle) * radius),
                             static_cast<int>(64 - near * 14 - std::sin(angle) * radius * 0.5f),
                             w < 2 ? mix(dark, light.step(5), 0.5f) : dark);
            }
    }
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

// The Master: a hood of night, a ruff, a porcelain smile.
void master(Canvas& canvas) {
    Material cloth{.ramp = velvet, .shine = 0.2f, .dither = 0.5f};
    cloth.relief = [](Vec3 p) { return (clouds3({p.x / 9, p.y / 30, p.z / 9}, 3, 6) - 0.5f) * 0.5f; };
    Material porcelain{.ramp = ramps::bone, .shine = 1, .dither = 0.4f};
    static const Ramp& black = ramps::iron;
    static const Ramp& red = ramps::crimson;
    porcelain.markings = [](Vec3 p) -> const Ramp* {
        float x = std::fabs(p.x), smile = p.y + 13 - x * x * 0.035f;
        if (length((x - 9.5f) / 6.4f, (p.y - 4 - x * 0.25f) / 3.4f) < 1)
            return &black; // nothing behind the eyes but light
        if (x < 15 && smile < 1.8f && smile > -1.8f + x * 0.06f)
            return std::fabs(std::remainder(x, 3.0f)) < 0.4f ? &black : &red;
        return length(x - 17, p.y + 5) < 3 ? &red : nullptr; // painted cheeks
    };
    Model model;
    model.add(ellipsoid({0, -66, -8}, {80, 42, 30}), cloth);
    model.add(without(ellipsoid({0, 6, -10}, {37, 46, 38}), ellipsoid({0, -2, 26}, {27, 35, 40})), cloth);
    model.add(cone({0, 40, -16}, {12, 62, -26}, 15, 1), cloth);
    for (int fold = -7; fold <= 7; ++fold) { // ruff
        float angle = static_cast<float>(fold) * 0.2f;
        model.add(ellipsoid({std::sin(angle) * 46, -38 - std::cos(angle) * 4, std::cos(angle) * 30 - 4}, {6, 11, 11}),
                  {.ramp = ramps::gold, .shine = 0.6f, .dither = 0.4f});
    }
    model.add(ellipsoid({0, -2, 4}, {23, 30, 17}), porcelain);
    model.add(leftAndRight(sphere({9.5f, 6, 17.5f}, 2.4f)), glowing(ramps::yellow));
    model.melt(3, capsule({0, 2, 20}, {0, -5, 22}, 1.6f, 2.6f), porcelain);
    draw(canvas, model, {.pose = sized(1.05f), .origin = {79, 70}, .light = {-0.55f, 0.6f, 0.45f}});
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
