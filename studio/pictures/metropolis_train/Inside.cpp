// The train cut open: a saloon whose passengers have left in a hurry, and the driver's cabin. All of it stays in the
// dark but for what is solid, which has bright edges.

#include "parts.h"

#include "GlassDome.h"

using namespace sheets::metropolis_train;
using namespace metropolis;

namespace {
constexpr Ramp saloon{0x08081e, 0x101034, 0x1a1a4c, 0x28265e, 0x3a3472, 0x544888, 0x7c6ca4};
constexpr Ramp gilt = amber.darker(0.62f), velvet = coral.darker(0.5f), frames = chrome.darker(0.6f),
               growth = chitin.darker(0.62f);
constexpr float floorTop = 15, stageTop = 30, stageLeft = 43, stageRight = 387;

// Panels with a fan of inlaid rays each, and a gilt line above them.
Material wainscot() {
    Material wood = smooth(saloon, 0.4f, 0.3f);
    auto fromMiddle = [](Vec3 p) { return p.x - std::floor(p.x / 43) * 43 - 21.5f; };
    auto inlaid = [=](Vec3 p) {
        float x = fromMiddle(p), y = p.y - 32, away = length(x, y);
        return away > 12 && away < 41 && std::fabs(std::sin(std::atan2(x, y) * 7)) < 0.16f + 2 / away;
    };
    wood.relief = [=](Vec3 p) { return std::fabs(fromMiddle(p)) > 20 ? -0.22f : (p.y - 50) * 0.002f; };
    wood.markings = [=](Vec3 p) {
        return (inlaid(p) && std::fabs(fromMiddle(p)) < 20) || (p.y > 73 && p.y < 74.5f) ? &gilt : nullptr;
    };
    return wood;
}
Material tapestry() { // chevrons woven into the cloth between the windows
    Material cloth = dull(saloon);
    cloth.dither = 0.5f;
    cloth.relief = [](Vec3 p) {
        float x = std::fabs(p.x - std::floor(p.x / 43) * 43 - 21.5f), line = p.y + x;
        return (p.y - 130) * 0.0015f + (line - std::floor(line / 9) * 9 < 2 ? 0.07f : 0.0f);
    };
    return cloth;
}
Material nightOutside() {
    return {.ramp = evening, .shine = 0, .glow = 1, .dither = 0.5f, .relief = [](Vec3 p) {
                float streak = noise(p.x / 40, p.y / 1.7f, 6);
                return -0.25f - (p.y - 105) * 0.009f + (streak > 0.74f ? 0.35f : 0.0f);
            }};
}

Model armchair(bool looksLeft) { // 30 wide
    Model chair;
    chair.add(box({0, 9, 0}, {13, 5, 10}, 4), dull(velvet)).add(box({-10, 18, 0}, {5, 14, 10}, 4.5f), dull(velvet));
    chair.add(box({3, 16, 8}, {10, 3, 3}, 2.6f), dull(gilt));
    for (float x : {-9.0f, 10.0f})
        chair.add(box({x, 2, 4}, {1.4f, 3, 3}), dull(frames));
    return looksLeft ? Model().add(chair, otherSide) : chair;
}
Model table(int leftBehind) {
    Model set;
    set.add(cylinder({0, 16, 0}, {0, 18, 0}, 13), dull(frames))
        .add(capsule({0, 1, 0}, {0, 16, 0}, 1.6f, 1.6f), dull(frames));
    set.add(cylinder({0, 0, 0}, {0, 2, 0}, 7), dull(frames));
    if (leftBehind == 0) // a lamp that still burns
        set.add(capsule({0, 18, 0}, {0, 25, 0}, 1, 1), dull(gilt))
            .add(cone({0, 25, 0}, {0, 32, 0}, 7, 3), glowing(velvet));
    if (leftBehind == 1) // a hat
        set.add(cylinder({0, 18.5f, 0}, {0, 19.5f, 0}, 9), dull(ink))
            .add(cone({0, 19, 0}, {0, 26, 0}, 5.6f, 4.4f), dull(ink));
    if (leftBehind == 2) // somebody's drink, knocked over
        set.add(capsule({-5, 20, 2}, {3, 20, 2}, 2.4f, 1.4f), dull(mint.darker(0.6f)))
            .add(sphere({7, 20, 0}, 1.6f), dull(frames));
    return set;
}
Model sconce(bool lit) { // a fan of frosted glass on the wall
    Model light;
    const Material glass = lit ? glowing(gilt, 0.9f) : dull(frames);
    for (float ray : {-36.0f, -18.0f, 0.0f, 18.0f, 36.0f})
        light.add(posed(capsule({0, 3, 0}, {0, 11, 1}, 1, 2), turned(ray)), glass);
    return light.add(ellipsoid({0, 1, 1}, {4, 3, 3}), smooth(frames));
}

// The wall behind, from one x to another; the windows are those of the closed car.
Model wall(float left, float right, int count) {
    Model room;
    room.add(slab(left, 3, right, 99, -22, 0), wainscot()).add(slab(left, 98, right, 182, -22, 0), tapestry());
    for (float x = firstWindow, i = 0; i < static_cast<float>(count); ++i, x += windowStep)
        room.add(leaning(x - 3, windowBottom - 2, windowWide + 6, windowTop + 3, -20), smooth(frames))
            .add(leaning(x, windowBottom + 1, windowWide, windowTop, -19), nightOutside())
            .add(sconce(std::fmod(i, 3.0f) == 1), moved(x + 33, 152, -19));
    room.add(slab(left, 172, right, 181, -12, 2), smooth(frames))
        .add(slab(left, 169, right, 172, -14, 1), smooth(gilt));
    return room;
}
// A pilaster on either side of where two cars meet.
Model passage(float pillar) {
    Model post;
    post.add(slab(pillar - 9, 3, pillar + 9, 181, -12, 3), fluted(frames, 6, true));
    for (float y : {14.0f, 160.0f})
        post.add(slab(pillar - 11, y, pillar + 11, y + 10, -9, 3), smooth(frames));
    return post;
}
Material deck() { // what is solid
    Material steel = fluted(chrome, 5, true);
    steel.relief = [grooves = steel.relief](Vec3 p) { return grooves(p) * 0.8f - 0.1f; };
    return steel;
}

// What has grown here hangs from the ceiling, with pods along its stems.
void overgrow(Model& car, float x, float length, int seed) {
    std::vector<Vec3> stem{{x, 178, -12}};
    for (float i = 1; i < 7; ++i)
        stem.push_back({x + chance(cellOf(i), seed, 3, -1, 1) * 9, 178 - length * i / 6, -10 + std::fmod(i, 2.0f) * 3});
    car.add(limb(stem, 5, 1), dull(growth));
    for (std::size_t i = 1; i < stem.size() - 1; ++i)
        if (chance(static_cast<int>(i), seed, 5) < 0.6f)
            car.add(ellipsoid(stem[i] + Vec3{chance(static_cast<int>(i), seed, 7, -4, 4), -1, 3}, {4.4f, 6, 4}),
                    smooth(growth, 0.9f));
}

Model saloonCar() {
    Model car = wall(-1, carLength + 1, windowCount + 1);
    car.add(slab(-1, 3, 7, 181, -16, 0), fluted(ink, 4, true))
        .add(slab(carLength - 7, 3, carLength + 1, 181, -16, 0), fluted(ink, 4, true));
    car.add(passage(11)).add(passage(carLength - 11));
    // The light behind it comes from another picture.
    car.add(slab(64, 76, 411, 100, -16), smooth(frames)).add(slab(67, 79, 408, 97, -15, 0), dull(ink.darker(0.4f)));
    int number = 0;
    for (float x = 68; x < 380; x += 104, ++number) {
        car.add(armchair(false), moved(x, stageTop, -6)).add(armchair(true), moved(x + 62, stageTop, -6));
        car.add(table(number % 3), moved(x + 31, stageTop, -6));
    }
    for (auto [x, length, seed] : {std::tuple{58.0f, 60.0f, 1},
                                   {96.0f, 34.0f, 2},
                                   {205.0f, 84.0f, 3},
                                   {228.0f, 40.0f, 4},
                                   {330.0f, 52.0f, 5},
                                   {378.0f, 76.0f, 6}})
        overgrow(car, x, length, seed);
    car.add(slab(-1, 180, carLength + 1, 184, 19, 0), smooth(chrome));
    car.add(slab(-1, -1, carLength + 1, floorTop, 14, 1), deck());
    car.add(slab(-1, floorTop - 3, carLength + 1, floorTop, 16, 1), smooth(chrome));
    car.add(slab(stageLeft, -1, stageRight, stageTop, 18, 2), deck());
    return car.add(slab(stageLeft, stageTop - 5, stageRight, stageTop, 20, 2), smooth(amber));
}

// The driver's cabin behind the windshield, which leans from the roof at `glassTop` down to the floor at `glassFoot`.
constexpr float cabinFloor = 10, glassTop = 93, glassFoot = 172;
float glassAt(float height) {
    return mix(glassFoot, glassTop, height / roofTop);
}

Model driversCabin() {
    Model cabin = wall(-1, 180, 1);
    cabin.add(slab(-1, 3, 7, 181, -16, 0), fluted(ink, 4, true)).add(passage(11));
    // His seat, higher than those of the guests, and the desk with its dials
    cabin.add(armchair(false), sized(1.25f).then(moved(62, cabinFloor, -4)));
    cabin.add(plate({{92, 8}, {98, 40}, {122, 52}, {150, 44}, {158, 8}}, -12, 8, 2), smooth(frames));
    cabin.add(plate({{99, 41}, {122, 52}, {120, 55}, {97, 45}}, -8, 8, 1), smooth(saloon));
    for (float x = 106, i = 0; x < 150; x += 12, ++i) {
        cabin.add(ring({x, 34, -3}, {0, 0, 1}, 4.6f, 1), smooth(gilt));
        cabin.add(sphere({x, 34, -6}, 4), glowing(std::fmod(i, 2.0f) > 0 ? rose.darker(0.8f) : gilt));
        cabin.add(capsule({x - 4, 18, -3}, {x + 2, 18, -3}, 1.4f, 1.4f),
                  std::fmod(i, 3.0f) > 0 ? dull(ink) : glowing(gilt));
    }
    for (float x : {104.0f, 113.0f}) // levers
        cabin.add(capsule({x, 46, -2}, {x - 7, 62, 2}, 1, 1), smooth(frames))
            .add(sphere({x - 7, 63, 2}, 2.6f), smooth(gilt));
    overgrow(cabin, 34, 46, 7);
    overgrow(cabin, 84, 70, 8);
    cabin.add(slab(-1, 180, 172, 184, 19, 0), smooth(chrome)).add(slab(-1, -1, 200, cabinFloor, 14, 1), deck());
    return cabin.add(slab(-1, cabinFloor - 3, 200, cabinFloor, 16, 1), smooth(chrome));
}

// Seen from inside the glass bulges away from its frame, and the night outside shows through it.
void paintCabinFront(Canvas& canvas) {
    draw(canvas, driversCabin(), {.origin = {0, roofTop}});
    static const Ramp glass{0x101a48, 0x1a2c68, 0x2c4c90, 0x4c7cbc, 0x84b4e0, 0xc8ecfc, 0xffffff};
    auto noseAt = [](float height) {
        return height > 168  ? mix(190, 173, (height - 168) / 16)
               : height > 96 ? mix(211, 190, (height - 96) / 72)
                             : mix(194, 211, height / 96);
    };
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = cellOf(glassTop) - 6; x < canvas.width(); ++x) {
            const float height = roofTop - static_cast<float>(y) - 0.5f,
                        in = static_cast<float>(x) + 0.5f - glassAt(height);
            const float wide = noseAt(height) - glassAt(height), across = in / wide;
            if (across > 1) {
                canvas.erase(x, y);
            } else if (in >= 0) {
                float streak = in + height * 0.2f,
                      light = 0.16f + 0.55f * std::pow(across, 4.0f) + 0.16f * std::pow(1 - across, 5.0f);
                streak -= std::floor(streak / 58) * 58;
                if (streak < 9 || (streak > 13 && streak < 16))
                    light += 0.2f;
                if (std::fabs(across - 0.48f) < 0.018f || std::fabs(height - 92 + in * 0.12f) < 1.2f)
                    canvas.put(x, y, pixelOf(chrome.step(1)));
                else
                    canvas.put(x, y, pixelOf(glass.pick(light, x, y, 0.5f)));
            } else if (in > -6 && height > cabinFloor) { // the frame
                canvas.put(x, y, pixelOf(chrome.step(in > -1.5f ? 1 : in > -3.5f ? 3 : in > -5 ? 5 : 2)));
            }
        }
    canvas.rectangle(0, 0, 173, 4, chrome.step(3));
}

// Only where there is glass.
void paintWindshieldCracks(Canvas& canvas, int state) {
    Canvas web(canvas.width(), canvas.height());
    if (state == 0)
        paintCracks(web, {52, 76}, {30, 44}, 7, 3);
    else
        for (Vec2 at : {Vec2{28, 28}, {42, 64}, {55, 112}})
            paintCracks(web, at, {78 - at.x, 46}, 11, cellOf(at.x));
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = cellOf(glassAt(roofTop - static_cast<float>(y)) - glassTop); x < canvas.width(); ++x)
            canvas.put(x, y, web.at(x, y));
}

// An aquarium runs along the wall. The game tints it and lets its light breathe.
void paintAquarium(Canvas& canvas) {
    const Ramp& water = ramps::white;
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x), py = static_cast<float>(y);
            float light = ridges(px / 22, py / 9, 2, 5), weed = noise(px / 5 + std::sin(py / 5) * 0.5f, 3, 8);
            float tone = 0.5f - py * 0.008f + softly(0.8f, 0.98f, light) * 0.22f;
            if (weed > 0.62f && py > 30 - weed * 28)
                tone = 0.1f + static_cast<float>(y % 4) * 0.04f;
            canvas.paint(x, y, water.pick(tone, x, y, 0.4f));
        }
    for (int i = 0; i < 30; ++i) { // bubbles, and what breeds here
        float x = static_cast<float>(i) * 17 + chance(i, 1, 2, 0, 12), y = chance(i, 2, 2, 4, 22);
        if (i % 3 == 0) {
            canvas.disc(x, y, 3.4f, water.step(0));
            canvas.disc(x - 0.6f, y - 0.4f, 1.4f, water.step(5));
            for (float tail = 3; tail < 13; ++tail)
                canvas.paint(cellOf(x + tail), cellOf(y + std::sin(tail * 0.8f + x) * 1.6f), water.step(0));
        } else {
            canvas.disc(x, y, 1.6f, water.step(5));
        }
    }
    canvas.rectangle(0, 0, canvas.width(), 1, water.step(6));
    canvas.rectangle(0, canvas.height() - 1, canvas.width(), 1, water.step(1));
}

// Solid to its edge, like the floor. What hangs below that is thin.
void paintCeiling(Canvas& canvas) {
    constexpr float thick = 15, thickest = 25, left = 65, right = 366;
    Model roof;
    roof.add(slab(-1, -thick, carLength + 1, 1, 14, 0), deck());
    roof.add(slab(-1, -thick, carLength + 1, -thick + 3, 16, 1), smooth(chrome));
    roof.add(slab(left, -thickest, right, 1, 18, 2), deck());
    roof.add(slab(left, -thickest, right, -thickest + 5, 20, 2), smooth(amber));
    for (float x = 22; x < carLength; x += 43) {
        float root = x > left && x < right ? -thickest : -thick;
        roof.add(capsule({x, root + 1, 6}, {x, root - 3, 6}, 1, 1), smooth(frames));
    }
    draw(canvas, roof, {.origin = {0, 0}});
}
}

void paintInside(SpriteSheet& sheet) {
    Canvas train(431, 184);
    draw(train, saloonCar(), {.origin = {0, roofTop}});
    sheet.cut(trainCarInside, train, 0, 0);
    sheet.paint(trainFrontInside, paintCabinFront);
    sheet.paintEach(windshieldCrack, paintWindshieldCracks);
    sheet.paintEach(glassShardA,
                    [](Canvas& canvas, int step) { paintGlassShard(canvas, static_cast<float>(step) / 8); });
    sheet.paintEach(glassShardB, [](Canvas& canvas, int step) {
        Canvas shard(canvas.width(), canvas.height());
        paintGlassShard(shard, static_cast<float>(step) / 8 + 0.57f);
        canvas.copy(shard.upsideDown(), 0, 0);
    });
    sheet.paint(trainWindows, paintAquarium);
    sheet.paint(trainCeiling, paintCeiling);
    // The time until the tunnel ends
    sheet.paint(timeMeterFrame, [](Canvas& canvas) {
        canvas.rows([](int y) {
            return y < 4 ? chrome.step(5 - y / 2) : y > 24 ? chrome.step(4 - (y - 25) / 2) : ink.step(0);
        });
    });
    sheet.paint(timeMeterFill, [](Canvas& canvas) {
        static const Ramp charge{0x187c30, 0x30b43c, 0x70dc40, 0xc0f450, 0xfcfc90};
        canvas.rows([](int y) { return charge.blend(1 - std::fabs(static_cast<float>(y) - 13) / 27); });
    });
}
