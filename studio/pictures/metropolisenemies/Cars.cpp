// The city's traffic: nobody's enemy, but in the way. Noses left; they float on two glowing pads.

#include "parts.h"

using namespace sheets::metropolisenemies;
using namespace metropolis;

namespace {
constexpr Ramp violet{0x1c1040, 0x3c2474, 0x6440ac, 0x9470d8, 0xc4a8f4, 0xe8dcff, 0xffffff}, cream = ramps::hull;

struct Paint {
    const Ramp* body;
    std::function<const Ramp*(Vec3)> trim;
};

void addPads(Model& car, const Ramp& paint, std::initializer_list<float> places, float height) {
    for (float x : places) { // under their fenders
        car.add(ellipsoid({x, height, 9}, {13, 6.5f, 6}), smooth(paint, 1));
        car.add(capsule({x - 8, height - 5.5f, 9}, {x + 9, height - 5.5f, 9}, 2.2f, 2.2f), glowing(rose));
    }
}

Model coupe(const Paint& paint) {
    Material body = smooth(*paint.body, 1);
    body.markings = paint.trim;
    Model car;
    car.add(plate({{-47, -6}, {-46, 1}, {-14, 5.5f}, {30, 6}, {47, 1}, {49, -5}, {40, -8}, {-40, -8}}, 0, 12, 5), body);
    car.add(plate({{-17, 4}, {-4, 13}, {14, 13.5f}, {34, 6}, {34, 3}}, 0, 9, 4), body);
    car.add(plate({{-10, 5}, {-2, 11}, {7, 11.4f}, {7, 5}}, 5, 5, 1), smallWindows);
    car.add(plate({{10, 5}, {10, 11.4f}, {14, 11}, {26, 5.6f}}, 5, 5, 1), smallWindows);
    addPads(car, *paint.body, {-27, 28}, -5.5f);
    car.add(cylinder({-14, -9, 12}, {16, -9, 12}, 1.5f), smooth(chrome));
    car.add(capsule({-44, 1.6f, 8}, {-18, 5, 9}, 0.9f, 0.9f), smooth(chrome));
    return car.add(sphere({-45, -1, 7}, 3), glowing(lamp)).add(sphere({47, -1, 7}, 2), glowing(coral));
}
Model van(const Paint& paint) {
    Material body = smooth(*paint.body, 1);
    body.markings = paint.trim;
    Model car;
    car.add(plate({{-48, -7}, {-47, 0}, {-36, 4}, {-28, 12.6f}, {44, 13.4f}, {48, 8}, {48, -8}, {-42, -9}}, 0, 12, 4),
            body);
    car.add(plate({{-35, 3}, {-28, 11}, {-19, 11}, {-19, 3}}, 8, 5, 1), smallWindows);
    car.add(plate({{-15, 3}, {-15, 11}, {-7, 11}, {-7, 3}}, 8, 5, 1), smallWindows);
    car.add(cylinder({-46, -3, 12}, {46, -3, 12}, 1.3f), smooth(chrome));
    addPads(car, *paint.body, {-29, 31}, -6.5f);
    return car.add(sphere({-46, -2, 8}, 3), glowing(lamp)).add(sphere({47, 2, 8}, 2), glowing(coral));
}

const Ramp* chequers(Vec3 p) {
    return length((p.x - 3) / 23, p.y / 1.5f) < 1 && (cellOf(p.x / 3) + cellOf(p.y / 1.5f)) % 2 ? &ink : nullptr;
}
const Ramp* flames(Vec3 p) { // they lick back from its nose
    float reach = -14 + 7 * std::sin(p.y * 1.9f) - std::fabs(p.y + 1) * 1.4f;
    return p.x < reach - 6 ? &amber : p.x < reach ? &lamp : nullptr;
}
const Ramp* twoTone(Vec3 p) {
    return p.y < 1.5f - p.x * 0.03f ? &cream : nullptr;
}
const Ramp* bakery(Vec3 p) { // a stripe of awning and a loaf
    if (p.x > 0 && p.y > 9)
        return cellOf(p.x / 5) % 2 ? &coral : &cream;
    float x = (p.x - 20) / 11, y = (p.y - 2.6f) / 4;
    return length(x, y) < 1 ? std::fmod(p.x - p.y * 0.6f + 90, 6) < 1.6f ? &coral : &amber : nullptr;
}
const Ramp* mail(Vec3 p) { // an envelope
    float x = std::fabs(p.x - 20), y = p.y - 3;
    if (x > 10 || std::fabs(y) > 5)
        return p.y > 9.6f || std::fabs(p.x + 2) < 1 ? &amber : nullptr;
    return std::fabs(y - x * 0.5f + 1) < 0.8f || x > 9.2f || std::fabs(y) > 4.3f ? &ink : &cream;
}
const Ramp* florist(Vec3 p) {
    for (Vec2 flower : {Vec2{8, 5}, {20, 1}, {32, 6}}) {
        float x = p.x - flower.x, y = p.y - flower.y, away = length(x, y);
        if (away < 1.5f)
            return &amber;
        if (away < 3.6f + 1.4f * std::cos(std::atan2(y, x) * 5))
            return &coral;
    }
    return p.y < -2.5f ? &chrome : nullptr;
}

void paintCar(SpriteSheet& sheet, std::span<const Rect> frames, const Model& car) {
    sheet.paintEach(frames, [&](Canvas& canvas, int tilt) {
        place(canvas, car, {50, 15}, rolled(6).then(turned(static_cast<float>(tilt - 1) * 3.4f)));
    });
}
}

void paintCars(SpriteSheet& sheet) {
    const Paint coupes[] = {{&amber, chequers}, {&coral, flames}, {&violet, twoTone}};
    const Paint vans[] = {{&chrome, bakery}, {&coral, mail}, {&violet, florist}};
    for (std::size_t i = 0; i < 3; ++i) {
        paintCar(sheet, flyingCar[0][i], coupe(coupes[i]));
        paintCar(sheet, flyingCar[1][i], van(vans[i]));
    }
}
