#include "parts.h"

using namespace sheets::fire_bc2d2_enemies;

namespace {
// Armour bent round the long axis: plates with dark joints, a rivet in every corner.
Material shell(const Ramp& ramp, float plate) {
    return {.ramp = ramp, .shine = 0.7f, .dither = 0.15f, .relief = [plate](Vec3 p) {
                float radius = length(p.y, p.z), along = std::atan2(p.y, p.z) * 50 + 400;
                float place = along - std::floor(along / plate) * plate;
                if (place < 1.3f)
                    return -0.28f;
                if (place < 2.4f)
                    return 0.12f;
                return radius > 0 && std::fabs(place - 4.5f) < 0.9f && std::fabs(std::fmod(p.x + 300, 14) - 4) < 0.9f
                           ? 0.3f
                           : 0.0f;
            }};
}

Model body() {
    Model machine;
    // Jaws
    machine.add(aboveAndBelow(plate({{-52, 58}, {-88, 58}, {-102, 53}, {-107, 44}, {-104, 35}, {-88, 32.5f}, {-50, 33}},
                                    8, 15, 9)),
                {.ramp = ramps::crimson, .shine = 0.8f, .dither = 0.15f, .relief = [](Vec3 p) {
                     return std::fabs(p.x + 76) < 0.8f || std::fabs(std::fabs(p.y) - 46) < 0.5f ? -0.24f : 0.0f;
                 }});
    for (float x : {-97.0f, -87.0f, -77.0f, -67.0f})
        machine.add(aboveAndBelow(cone({x, 36, 18}, {x - 1.5f, 27 + (x + 97) * 0.06f, 18}, 4, 0.6f)),
                    {.ramp = ramps::bone, .shine = 0.6f, .dither = 0.1f});
    machine.add(aboveAndBelow(capsule({-74, 54, 14}, {-44, 50, 26}, 4, 4)),
                smooth(ramps::steel, 0.9f)); // the rams that work them
    // What lies under the armour glows through the gaps.
    machine.add(lathe({{-68, 0}, {-68, 36}, {-60, 44}, {-40, 48}, {60, 47}, {92, 34}, {98, 0}}, 1),
                {.ramp = ramps::fire, .shine = 0, .glow = 1, .dither = 0.6f, .relief = [](Vec3 p) {
                     return (clouds3(p / 6, 3, 9) - 0.5f) * 0.9f - 0.34f;
                 }});
    // Overlapping shells like a beetle's, each with thorns along its back and belly
    struct Segment {
        float x, half, radius;
    };
    for (const Segment& part : {Segment{73.5f, 13, 49}, {41.5f, 16, 56}, {1, 21.5f, 58.5f}}) {
        machine.add(common(ellipsoid({part.x, 0, 0}, {part.half * 1.7f, part.radius, part.radius}),
                           box({part.x, 0, 0}, {part.half, 60, 60}, 3)),
                    shell(ramps::crimson, 23));
        machine.add(ring({part.x - part.half + 1, 0, 0}, {1, 0, 0}, part.radius * 0.82f, 2.2f),
                    smooth(ramps::gold, 1, 0));
        for (float z : {-16.0f, 6.0f, 26.0f}) {
            float high = std::sqrt(part.radius * part.radius - z * z);
            machine.add(aboveAndBelow(cone({part.x - 3, high - 7, z}, {part.x + 11, high + 3, z}, 5, 0.5f)),
                        {.ramp = ramps::bone, .shine = 0.6f, .dither = 0.1f});
        }
    }
    // The furnace in its flank, behind a grill
    machine.add(cone({4, 0, 40}, {4, 0, 58}, 22, 20), smooth(ramps::steel, 0.9f));
    machine.add(ring({4, 0, 57.5f}, {0, 0, 1}, 18.5f, 2.6f), smooth(ramps::gold, 1, 0));
    machine.add(cone({4, 0, 50}, {4, 0, 58.6f}, 16, 16),
                {.ramp = ramps::fire, .shine = 0, .glow = 1, .dither = 0.6f, .relief = [](Vec3 p) {
                     return (clouds3(p / 5, 3, 4) - 0.5f) * 1.1f - 0.42f + length(p.x - 4, p.y) * -0.012f;
                 }});
    for (float x : {-7.0f, 0.5f, 8.0f, 15.5f})
        machine.add(capsule({x - 0.2f, -std::sqrt(std::max(260 - (x - 4) * (x - 4), 1.0f)), 59.5f},
                            {x - 0.2f, std::sqrt(std::max(260 - (x - 4) * (x - 4), 1.0f)), 59.5f}, 1.5f, 1.5f),
                    smooth(ramps::iron));
    // The head: a steel collar, brows above and below the mouth
    machine.add(lathe({{-62, 0}, {-62, 44}, {-52, 52}, {-40, 55}, {-27, 54}, {-22, 48}, {-22, 0}}, 1),
                shell(ramps::steel, 23));
    machine.add(ring({-24, 0, 0}, {1, 0, 0}, 51, 2.6f), smooth(ramps::gold, 1, 0));
    machine.add(aboveAndBelow(plate({{-70, 17}, {-46, 17}, {-36, 26}, {-36, 44}, {-56, 42}, {-69, 32}}, 36, 15, 8)),
                smooth(ramps::steel, 0.9f));
    machine.add(aboveAndBelow(capsule({-63, 25, 50}, {-47, 33, 52}, 3.4f, 4.4f)), smooth(ramps::iron));
    machine.add(aboveAndBelow(capsule({-62, 25.4f, 52}, {-48, 32.6f, 54.4f}, 1.8f, 2.6f)),
                glowing(ramps::yellow)); // eyes
    // Engines
    for (float y : {-28.0f, 0.0f, 28.0f}) {
        machine.add(cone({86, y, 10}, {103, y, 10}, 12, 9), smooth(ramps::steel, 0.9f));
        machine.add(ring({102, y, 10}, {1, 0, 0}, 9, 1.6f), smooth(ramps::gold, 1, 0));
        machine.add(sphere({102, y, 10}, 6), glowing(ramps::fire));
    }
    machine.cut(box({-64, 0, 0}, {13, 15.2f, 120})); // the mouth
    return machine;
}

Model cannon() {
    Model gun;
    gun.add(cone({-20, 0, 0}, {2, 0, 0}, 9.5f, 11), smooth(ramps::steel, 0.9f));
    gun.add(cone({-21, 0, 0}, {-15, 0, 0}, 12.5f, 12), {.ramp = ramps::crimson, .shine = 0.9f, .dither = 0.1f});
    gun.add(ring({-21, 0, 0}, {1, 0, 0}, 10.6f, 1.9f), smooth(ramps::gold, 1, 0));
    gun.add(sphere({-17, 0, 0}, 8.4f), dull(ramps::iron));
    gun.add(ring({-6, 0, 0}, {1, 0, 0}, 10.6f, 1.4f), smooth(ramps::iron));
    gun.add(ring({-1, 0, 0}, {1, 0, 0}, 11.2f, 1.4f), smooth(ramps::iron));
    gun.add(ellipsoid({9, 0, 0}, {13, 16.5f, 14}),
            {.ramp = ramps::crimson, .shine = 0.8f, .dither = 0.1f, .relief = [](Vec3 p) {
                 return std::fabs(p.x - 9) < 0.7f ? -0.26f : std::fabs(p.x - 10.2f) < 0.5f ? 0.14f : 0.0f;
             }});
    for (float y : {-10.0f, 0.0f, 10.0f})
        gun.add(sphere({14, y, 12 - std::fabs(y) * 0.35f}, 1.8f), smooth(ramps::gold, 1, 0));
    return gun;
}

void nozzle(Canvas& canvas, int heat) {
    Model pipe;
    Material metal = smooth(ramps::iron);
    metal.relief = [](Vec3 p) { return std::fabs(std::fmod(p.x + 100, 9) - 4) < 0.6f ? -0.2f : 0.05f; };
    static const Ramp hot{0x3c1020, 0x7c1c1c, 0xc43c14, 0xf47818, 0xffb43c, 0xffe88c};
    float reach = heat == 0 ? -100 : heat == 1 ? -28 : -10;
    metal.markings = [reach](Vec3 p) { return p.x < reach ? &hot : nullptr; };
    pipe.add(cylinder({-32, 0, 0}, {39, 0, 0}, 5.4f), metal);
    Material lip = metal;
    if (heat == 0)
        lip.ramp = ramps::steel;
    pipe.add(cone({-38.5f, 0, 0}, {-30, 0, 0}, 7.6f, 6), lip);
    pipe.add(ring({-10, 0, 0}, {1, 0, 0}, 5.8f, 1.4f), smooth(ramps::gold, 1, 0));
    pipe.add(ring({18, 0, 0}, {1, 0, 0}, 5.8f, 1.4f), smooth(ramps::gold, 1, 0));
    draw(canvas, pipe);
}
}

void paintMiniboss(SpriteSheet& sheet) {
    sheet.paint(fireMinibossBody, [](Canvas& canvas) { draw(canvas, body(), {.edge = 0.3f}); });
    sheet.paintEach(fireMinibossCannon, [](Canvas& canvas, int light) {
        draw(canvas, cannon(), {.pose = swung(-24)});
        if (light > 0)
            lightUp(canvas, Rgb(0.75f, 0.28f, 0.02f) * (light > 1 ? 0.85f : 0.7f), [&](float x, float y) {
                float flicker = std::sin(x * 0.3f + static_cast<float>(light) * 3) * 0.07f;
                return y / static_cast<float>(canvas.height()) - 0.25f + flicker; // the flame roars past below
            });
    });
    sheet.paint(fireMinibossMuzzle, [](Canvas& canvas) {
        glow(canvas, {14, 14}, 14, 14, 0xff7820, 0.9f);
        star(canvas, {14, 14}, 13, 6, ramps::fire, 15);
        orb(canvas, {14, 14}, 7, ramps::fire);
    });
    sheet.paintEach(fireMinibossFireball, [](Canvas& canvas, int step) { // bursts out of the muzzle, then flies
        float middle = static_cast<float>(canvas.height()) / 2, length = static_cast<float>(canvas.width());
        enemyShot(canvas, {0, middle}, {length, middle}, middle * 2, shots::magenta, static_cast<float>(step) / 2);
    });
    sheet.paintEach(fireMinibossCore, [](Canvas& canvas, int hit) {
        Model core;
        core.add(capsule({3, -8, 0}, {3, 8, 0}, 5, 5), smooth(ramps::steel, 0.9f));
        core.add(capsule({-1.5f, -8, 0}, {-1.5f, 8, 0}, 4.8f, 4.8f), glowing(hit ? ramps::white : ramps::plasma));
        core.add(ring({0, 0, 0}, {0, 1, 0}, 5.6f, 1), hit ? glowing(ramps::white) : smooth(ramps::gold, 1, 0));
        draw(canvas, core);
        if (hit)
            canvas.recolor([](Rgb color, int, int) { return mix(color, 0xffffff, 0.7f); });
    });
    sheet.paintEach(fireMinibossNozzle, nozzle);
    sheet.paintEach(fireMinibossNozzleFire, [](Canvas& canvas, int step) {
        nozzle(canvas, 2);
        flame(canvas, {14, 8}, {-12, 8}, 15, ramps::fire, static_cast<float>(step) / 2);
    });
    sheet.paintEach(fireMinibossFlame, [](Canvas& canvas, int step) {
        burn(
            canvas, ramps::fire, // as wide as its picture: the next one follows close behind
            [&](float x, float y) {
                float dx = (x - 15) / 14.8f, dy = (y - 15) / 14.5f;
                float flow = noise(x / 6 + static_cast<float>(step) * 5, y / 3.6f, 5) - 0.5f;
                float away = std::pow(std::pow(std::fabs(dx), 2.4f) + std::pow(std::fabs(dy), 2.4f), 1 / 2.4f);
                float heat = 1.04f - std::fabs(dy) * 0.85f - 0.1f * std::fabs(dx) + flow * 0.5f;
                return away > 1 + flow * 0.25f ? 0.0f : std::max(heat, 0.08f);
            },
            0.36f);
    });
}
