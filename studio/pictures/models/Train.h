#pragma once

// The express of Metropolis, a streamliner nose to the right: rear, car and front car, which join each other at any
// end. They are 184 high; their height counts from the rail up. The giant robot is built of the same parts, and the
// front car is its face: hood for a brow, windshield for an eye, lamp, whiskers and jaw.

#include "Metropolis.h"
#include "Noise.h"

namespace metropolis {
inline constexpr float carLength = 431, rearLength = 201, roofTop = 184;
inline constexpr float windowBottom = 105, windowTop = 142, windowWide = 35, windowStep = 43, firstWindow = 36;
inline constexpr int windowCount = 7; // of a car; behind them comes the door
inline constexpr int rearWindowCount = 3;

inline Model windows(int count) {
    Model row;
    for (float x = firstWindow, i = 0; i < static_cast<float>(count); ++i, x += windowStep)
        row.add(leaning(x - 3, windowBottom - 3, windowWide + 6, windowTop + 3, 20), painter::smooth(chrome))
            .add(leaning(x, windowBottom, windowWide, windowTop, 21), smallWindows);
    return row;
}

// Polished grooves in which the lights of the city pass.
inline Material ribs(float spacing = 8) {
    Material metal = painter::fluted(chrome, spacing);
    metal.relief = [groove = metal.relief](Vec3 p) {
        float along = p.x + p.y * 0.9f, gleam = along - std::floor(along / 144) * 144;
        return groove(p) + (gleam < 26 || (gleam > 32 && gleam < 38) ? 0.16f : gleam > 90 && gleam < 128 ? -0.1f : 0);
    };
    return metal;
}
inline Material rooftop() { // smooth enough to slide on
    Material metal = painter::smooth(chrome, 0.7f, 0.3f);
    metal.relief = [](Vec3 p) {
        float along = p.x - std::floor(p.x / 12) * 12;
        return p.y > 182 ? 0.3f : p.y < 177 ? -0.2f : along < 1 ? -0.2f : along < 2 ? 0.1f : 0.02f;
    };
    return metal;
}

// Each end of a car floats on two drums and is framed by a pilaster.
inline void carEnd(Model& car, float pillar, float x) {
    using namespace painter;
    car.cut(box({x, 15, 20}, {48, 21, 14}, 9));
    for (float at : {x - 23, x + 23})
        car.add(hub({at, 19}, 18, 17));
    car.add(slab(pillar - 9, 10, pillar + 9, 172, 26, 3), fluted(chrome, 6, true));
    for (float y : {5.0f, 163.0f})
        car.add(slab(pillar - 11, y, pillar + 11, y + 13, 28, 3), smooth(chrome));
}

// The sides of a car from one x to another. What reaches either end goes on in the next one.
inline Model carBody(float left, float right) {
    using namespace painter;
    Material skirt = smooth(ink), band = smooth(ink), cover = enamel(amber, 161, 50);
    skirt.relief = [](Vec3 p) { return std::fmod(p.x + 8, 41.5f) < 1.6f ? -0.25f : p.y > 40 ? 0.16f : 0.0f; };
    band.relief = [](Vec3 p) { return (p.y - 122) * 0.004f + 0.02f; };
    cover.dither = 0.3f;
    cover.relief = [plates = cover.relief](Vec3 p) {
        float along = std::fmod(p.x + 1000, 66);
        bool louvre = along > 40 && along < 62 && std::fmod(along, 4) < 2 && std::fabs(p.y - 162) < 6;
        return plates(p) + (louvre ? -0.4f : 0.0f);
    };
    cover.markings = [](Vec3 p) { return p.y > 149 && p.y < 152.5f ? &ink : nullptr; };
    Model car;
    car.add(slab(left, 12, right, 44, 20), skirt).add(slab(left, 44, right, 94, 22, 3), ribs());
    car.add(slab(left, 98, right, 146, 18), band);
    car.add(cylinder({left, 161, 4}, {right, 161, 4}, 17.5f), cover);
    return car.add(slab(left, 93.5f, right, 98.5f, 21), glowing(rose));
}
inline Model bellows(float left, float right) {
    return Model().add(slab(left, 0, right, 184, 2, 0), painter::fluted(ink, 5, true));
}
// What runs through below and above all cars.
inline Model rails(float left, float right) {
    return Model()
        .add(slab(left, 175, right, 184, 19, 1), rooftop())
        .add(slab(left, -1, right, 5, 16, 1), painter::glowing(dusk));
}

inline Model expressCar() {
    using namespace painter;
    Model car = bellows(-1, carLength + 1);
    car.add(carBody(12, carLength - 12)).add(rails(-1, carLength + 1)).add(windows(windowCount));
    // The door, under a fan of gilded rays
    car.add(slab(344, 44, 388, 146, 23, 3), smooth(chrome)).add(slab(348, 46, 384, 142, 25, 2), smooth(ink));
    for (float ray : {-50.0f, -25.0f, 0.0f, 25.0f, 50.0f})
        car.add(posed(capsule({0, 12, 25}, {0, 26, 25}, 1, 2), turned(ray).then(moved(366, 58))), smooth(amber));
    car.add(ellipsoid({366, 58, 24}, {9, 9, 4}), smooth(chrome));
    car.add(ring({366, 118, 25}, {0, 0, 1}, 13, 2.4f), smooth(chrome));
    car.add(cylinder({366, 118, 10}, {366, 118, 25.6f}, 12), smallWindows);
    for (float x : {341.0f, 391.0f})
        car.add(capsule({x, 62, 25}, {x, 108, 25}, 1.5f, 1.5f), smooth(amber));
    // The winged wheel of the line
    for (float i = 0; i < 4; ++i)
        car.add(capsule({196 - i * 9, 58 + i * 8, 23}, {130 - i * 22, 58 + i * 8, 23}, 3, 1), smooth(amber));
    car.add(hub({206, 70}, 18, 24));
    car.add(chevrons(196, 28, 10, 9, 21), smooth(amber));
    carEnd(car, 18, 78);
    carEnd(car, carLength - 18, carLength - 78);
    return car;
}

// Below the roof its left end tapers away.
inline Model expressRear() {
    using namespace painter;
    Model rear = bellows(28, rearLength + 1);
    rear.add(carBody(24, rearLength - 12)).add(rails(-1, rearLength + 1)).add(windows(rearWindowCount));
    rear.cut(plate({{-300, -9}, {-300, 174}, {2, 174}, {26, 146}, {33, 96}, {30, 40}, {16, -9}}, 0, 60, 0));
    rear.add(plate({{2, 176}, {24, 146}, {31, 96}, {28, 40}, {14, 4}, {34, 4}, {34, 176}}, 4, 20, 6), ribs());
    rear.add(capsule({27, 112, 24}, {25, 136, 24}, 3.4f, 3.4f), glowing(rose)); // tail lamp
    carEnd(rear, rearLength - 18, rearLength - 78);
    return rear;
}

// Broken, it has lost the tip of its nose, and the windshield is a hole full of teeth.
inline Model expressFront(bool broken = false, bool onWheels = true) {
    using namespace painter;
    Model front = bellows(-1, 20);
    front.add(plate({{8, 0}, {8, 184}, {173, 184}, {190, 168}, {211, 96}, {194, 0}}, 0, 14, 4), smooth(ink));
    front.add(plate({{8, 148}, {8, 181}, {174, 183}, {188, 170}, {192, 158}, {96, 148}}, 4, 19, 7),
              enamel(amber, 164, 34));
    front.add(slab(-1, 175, 172, 184, 19, 1), rooftop());
    front.add(plate({{8, 44}, {8, 94}, {120, 94}, {176, 82}, {200, 70}, {203, 52}, {150, 40}}, 3, 19, 4), ribs());
    front.add(plate({{8, 93.5f}, {8, 98.5f}, {122, 98}, {206, 84}, {206, 79}, {122, 93}}, 10, 13, 1), glowing(rose));
    front.add(windows(1));
    Material glass{.ramp = visor, .shine = 0.9f, .glow = 0.55f, .dither = 0.5f, .relief = [](Vec3 p) {
                       float slant = std::fabs(p.x + p.y * 0.7f - 238); // reflections
                       return (p.y - 128) * 0.006f - 0.16f + (slant < 7 || (slant > 12 && slant < 15) ? 0.3f : 0);
                   }};
    front.add(plate({{88, 148}, {126, 100}, {208, 86}, {211, 104}, {192, 160}, {120, 156}}, 6, 16, 3), smooth(chrome));
    const std::vector<Vec2> opening{{98, 146}, {130, 106}, {203, 92}, {206, 104}, {189, 153}, {122, 150}};
    if (broken) {
        const Shape hole = plate(opening, 20, 16, 0);
        front.cut(hole).add(plate(opening, -6, 10, 0), smooth(ink.darker(0.5f)));
        for (float x = 102; x < 200; x += 13) {
            float up = 112 - (x - 130) * 0.2f, down = 148 + (x - 102) * 0.06f;
            front.add(common(plate({{x, up - 9}, {x + 7, up + 14}, {x + 12, up - 9}}, 18, 2, 0), hole), glass);
            front.add(common(plate({{x - 2, down + 6}, {x + 3, down - 17}, {x + 10, down + 6}}, 18, 2, 0), hole),
                      glass);
        }
    } else {
        front.add(plate(opening, 9, 16, 3), glass).add(capsule({160, 152, 26}, {172, 98, 26}, 2, 2), smooth(chrome));
    }
    for (float y : {48.0f, 60.0f, 72.0f}) // whiskers
        front.add(capsule({96 + (y - 48) * 0.8f, y, 24}, {190, y * 0.5f + 31, 22}, 1, 3.4f), smooth(chrome));
    front.add(cone({186, 61, 10}, {199, 61, 26}, 16, 15), smooth(chrome));
    front.add(sphere({198, 61, 22}, 12), glowing(lamp));
    front.add(plate({{8, 8}, {8, 44}, {140, 42}, {198, 44}, {206, 30}, {192, 2}, {120, 2}}, 2, 18, 3), smooth(ink));
    for (float x = 130; x < 195; x += 10)
        front.add(capsule({x, 38, 21}, {x + 5, 5, 21}, 3.4f, 2), smooth(chrome));
    if (broken) {
        std::vector<Vec2> tip{{230, -20}, {230, 200}};
        for (float y = 192, tooth = 0; y > -12; y -= 13, ++tooth)
            tip.push_back({std::fmod(tooth, 2.0f) > 0 ? 160 + std::fmod(tooth * 5, 9.0f) : 176, y});
        front.cut(plate(tip, 0, 60, 0));
    }
    if (onWheels)
        carEnd(front, 18, 66);
    return front;
}
}
