#include "parts.h"

#include "Portraits.h"
#include "Worlds.h"

using namespace sheets::opening;

namespace {
const Ramp wall{0x060818, 0x0e1230, 0x1a204a, 0x2c3466, 0x485488, 0x7480ac, 0xb0bcd8};

// What a screen shows at work: a curve and lines of text.
void screen(Canvas& canvas, int x, int y, int width, int height, const Ramp& light, int seed) {
    for (int j = 0; j < height; ++j)
        for (int i = 0; i < width; ++i)
            canvas.paint(
                x + i, y + j,
                light.pick(0.18f + (j & 1 ? 0.05f : 0) + static_cast<float>(j) / static_cast<float>(height) * 0.1f, i,
                           j));
    for (int i = 1; i < width - 1; ++i) {
        float wave = clouds(static_cast<float>(i) / 5, 2, 3, seed);
        canvas.paint(x + i, y + static_cast<int>(wave * static_cast<float>(height - 3)) + 1, light.step(5));
    }
    for (int line = 0; line < height / 5; ++line)
        canvas.rectangle(x + 2, y + 2 + line * 4,
                         2 + static_cast<int>(chance(line, seed, 2) * static_cast<float>(width) * 0.3f), 1,
                         light.step(4));
}

// Seen from behind, in a high chair.
Model crewman(const Ramp& hair, const Ramp& coat, bool longHair) {
    Model model;
    Material strands{.ramp = hair, .shine = 0.4f, .dither = 0.4f, .relief = [](Vec3 p) {
                         return (noise(p.x / 2.4f + 40, p.y / 12 + 9, 3) - 0.5f) * 0.5f;
                     }};
    model.add(ellipsoid({0, 6, 0}, {30, 33, 30}), strands);
    if (longHair)
        model.melt(8, ellipsoid({0, -18, 4}, {31, 22, 26}), strands);
    model.add(capsule({0, -24, -4}, {0, -54, -4}, 14, 16), {.ramp = ramps::flesh});
    model.add(common(ring({0, 2, 0}, {0, 0, 1}, 34, 2.4f), box({0, 30, 0}, {60, 28, 40})), polished(ramps::hull));
    model.add(leftAndRight(ellipsoid({32, -2, 0}, {5, 10, 10})), polished(ramps::teal));
    Material cloth{.ramp = coat, .shine = 0.1f, .dither = 0.5f};
    model.add(ellipsoid({0, -92, 0}, {54, 40, 26}), cloth);
    model.melt(10, leftAndRight(limb({{48, -78, 0}, {64, -112, -14}, {40, -128, -50}}, 16, 11)), cloth);
    model.add(box({0, -116, 26}, {38, 54, 7}, 7), {.ramp = ramps::iron, .shine = 0.4f, .dither = 0.4f});
    model.add(box({0, -112, 33}, {28, 42, 2}, 2), {.ramp = ramps::crimson.darker(0.6f), .shine = 0.3f, .dither = 0.4f});
    return model;
}

void bridge(Canvas& canvas) {
    plating(canvas, wall, 18, 0.3f);
    // The window: three panes in a heavy frame
    Canvas view(400, 250);
    deepSpace(view, 70, 12);
    planetRing(view, {262, 78}, 56, 82, false);
    paintWorld(view, World::planet, {262, 78}, 47);
    planetRing(view, {262, 78}, 56, 82, true);
    paintWorld(view, World::ice, {72, 52}, 11);
    paintWorld(view, World::fire, {140, 106}, 15);
    paintWorld(view, World::water, {170, 40}, 9);
    paintWorld(view, World::metropolis, {338, 118}, 13);
    paintWorld(view, World::wasteland, {108, 126}, 8);
    std::vector<Vec2> opening{{48, 14}, {352, 14}, {376, 40}, {362, 150}, {38, 150}, {24, 40}};
    auto inside = insideOf({opening});
    for (int y = 0; y < 160; ++y)
        for (int x = 0; x < 400; ++x) {
            float deep = inside(static_cast<float>(x) + 0.5f, static_cast<float>(y) + 0.5f);
            float strut = std::min(std::fabs(static_cast<float>(x) - 132 + static_cast<float>(y) * 0.06f),
                                   std::fabs(static_cast<float>(x) - 268 - static_cast<float>(y) * 0.06f));
            float frame = deep > 0 ? std::min(deep, strut - 4) : deep;
            if (frame > 3)
                canvas.put(x, y, view.at(x, y));
            else if (deep > -9)
                canvas.paint(x, y,
                             wall.pick(frame > 1    ? 0.12f
                                       : frame > 0  ? 0.85f
                                       : frame > -3 ? 0.62f
                                                    : 0.4f + (deep < -7 ? -0.3f : 0),
                                       x, y, 0.4f));
        }
    for (int x = 40; x < 360; x += 3) // a glint runs over the glass
        for (int y = 18; y < 146; ++y)
            if ((x + y) % 190 < 16 && inside(static_cast<float>(x), static_cast<float>(y)) > 4)
                canvas.rectangle(x, y, 3, 1, 0xb0d0ff, 0.1f);
    for (int lamp = 0; lamp < 7; ++lamp) {
        canvas.rectangle(64 + lamp * 44, 5, 20, 3, 0xd0f0ff);
        glow(canvas, {74 + static_cast<float>(lamp) * 44, 7}, 26, 9, 0x80b0ff, 0.35f);
    }
    // Desks in two rows, their people with their backs to us
    auto desk = [&](int top, int left, int right, int size, int seed) {
        for (int y = top; y < top + size * 2; ++y)
            for (int x = left; x < right; ++x)
                canvas.paint(x, y,
                             wall.pick(y < top + 2   ? 0.9f
                                       : y < top + 4 ? 0.6f
                                                     : 0.36f - static_cast<float>(y - top) * 0.005f,
                                       x, y, 0.4f));
        for (int i = 0; left + 8 + i * (size + 10) + size < right; ++i) {
            const Ramp* lights[] = {&ramps::glass, &ramps::toxic, &ramps::glass, &ramps::orange};
            int x = left + 8 + i * (size + 10);
            canvas.rectangle(x - 2, top - size / 2 - 2, size + 5, size * 3 / 4 + 4, 0x080a1c);
            canvas.rectangle(x - 2, top - size / 2 - 2, size + 5, 1, 0x7080b0);
            screen(canvas, x, top - size / 2, size + 1, size * 3 / 4, *lights[(i + seed) % 4], i + seed * 7);
        }
    };
    desk(160, 60, 342, 20, 1);
    desk(196, 6, 396, 34, 2);
    static const Ramp black{0x0c0c1c, 0x1c1c30, 0x34344c, 0x54546c, 0x7c7c90},
        brown{0x200c14, 0x442018, 0x70381c, 0xa05c2c, 0xd09050};
    draw(canvas, crewman(black, ramps::teal, false), {.pose = sized(0.62f), .origin = {96, 188}});
    draw(canvas, crewman(ramps::orange, ramps::teal, true), {.pose = sized(0.62f), .origin = {208, 186}});
    draw(canvas, crewman(brown, ramps::teal, false), {.pose = sized(0.62f), .origin = {318, 188}});
}

// Out of focus behind a face: lamps and dark plates.
void blurred(Canvas& canvas, const Ramp& tone, int seed) {
    for (int y = 0; y < 250; ++y)
        for (int x = 0; x < 400; ++x) {
            float light = clouds(static_cast<float>(x) / 90, static_cast<float>(y) / 70, 2, seed) * 0.5f
                          + (std::sin(static_cast<float>(x) / 21) > 0.86f ? 0.1f : 0) - 0.06f;
            canvas.paint(x, y, tone.pick(light, x, y, 1));
        }
    for (int lamp = 0; lamp < 22; ++lamp) {
        Vec2 at{chance(lamp, 1, seed, 0, 400), chance(lamp, 2, seed, 0, 250)};
        constexpr std::uint32_t colors[] = {0x50d0ff, 0xffb040, 0x60f0a0, 0xff5060};
        float size = chance(lamp, 3, seed, 5, 15);
        canvas.disc(at.x, at.y, size, colors[lamp % 4], 0.16f);
        canvas.disc(at.x, at.y, size * 0.8f, colors[lamp % 4], 0.14f);
    }
}

void captainSpeaks(Canvas& canvas) {
    blurred(canvas, wall, 4);
    captainPortrait(canvas);
}

void operatressAlarmed(Canvas& canvas) {
    blurred(canvas, wall.darker(0.6f), 9);
    operatressPortrait(canvas);
}

// The enemy's greeting on the main screen: his mark, and six worlds that he calls marbles.
void message(Canvas& canvas) {
    plating(canvas, wall, 16, 0.24f);
    constexpr int left = 26, top = 14, width = 348, height = 214;
    canvas.rectangle(left - 10, top - 8, width + 20, height + 16, wall.step(4));
    canvas.rectangle(left - 8, top - 6, width + 18, height + 14, wall.step(2));
    canvas.rectangle(left - 4, top - 3, width + 8, height + 6, 0x02020a);
    static const Ramp tube{0x0c0414, 0x1e0828, 0x360c40, 0x581458, 0x8c2474, 0xc84890, 0xff98c0};
    Canvas picture(width, height);
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            float dx = (static_cast<float>(x) - 174) / 190, dy = (static_cast<float>(y) - 100) / 130,
                  away = length(dx, dy);
            float swirl = std::sin(std::atan2(dy, dx) * 6 + away * 11) * 0.07f;
            picture.paint(x, y, tube.pick(0.5f - away * 0.4f + swirl, x, y, 0.8f));
        }
    // A smile that needs no face
    for (float side : {-1.0f, 1.0f}) {
        Model eye;
        eye.add(posed(common(sphere({0, 0, 0}, 19), box({0, -12, 0}, {20, 14, 20})), turned(side * -14)),
                glowing(ramps::yellow, 0.8f));
        draw(picture, eye, {.origin = {174 + side * 42, 74}});
    }
    for (float t = -1; t <= 1; t += 0.004f) {
        float x = 174 + t * 74, y = 132 - t * t * 30, thick = 8 * (1 - t * t) + 1;
        picture.disc(x, y + thick, thick, 0xffd040);
        picture.disc(x, y + thick * 0.7f, thick * 0.6f, 0xfff4b0);
    }
    for (int tooth = -6; tooth <= 6; ++tooth) {
        float t = static_cast<float>(tooth) / 7.4f, x = 174 + t * 74, y = 132 - t * t * 30;
        picture.line(x, y - 2, x, y + 18 * (1 - t * t) + 2, 0x581458);
    }
    constexpr World row[] = {World::fire, World::ice, World::water, World::wasteland, World::metropolis, World::planet};
    for (int i = 0; i < 6; ++i)
        paintWorld(picture, row[i], {44 + static_cast<float>(i) * 52, 190}, i == 5 ? 15 : 11);
    picture.recolor([](Rgb color, int x, int y) {
        bool torn = (y > 50 && y < 54) || (y > 158 && y < 160);
        return color * (y & 1 ? 0.8f : 1.05f) + (torn && (x / 7) % 3 ? Rgb(0.15f, 0.1f, 0.2f) : Rgb());
    });
    canvas.stamp(picture, left, top);
    for (int x : {left - 6, left + width + 2}) {
        canvas.rectangle(x, 60, 3, 9, 0xff4040);
        canvas.rectangle(x, 76, 3, 9, 0xffb040);
    }
}

void farAway(Canvas& canvas) {
    Material hull = plated(ramps::steel, 7, 4, 2);
    static const Ramp& blue = ramps::blue;
    hull.markings = [](Vec3 p) { return std::fabs(p.y - 1) < 1.4f && p.x > -30 ? &blue : nullptr; };
    Model ship;
    ship.add(plate({{-36, 7}, {18, 9}, {44, 2}, {46, -1}, {20, -8}, {-36, -7}}, 0, 11, 3), hull);
    ship.add(plate({{-30, 6}, {-26, 17}, {-6, 19}, {2, 8}}, 0, 7, 2), plated(ramps::steel, 5, 3, 5));
    ship.add(plate({{-22, 17}, {-20, 25}, {-12, 25}, {-8, 18}}, 0, 4, 1), plated(ramps::steel, 4, 3, 8));
    ship.add(box({-15, 22, 4}, {5, 1.2f, 1.5f}, 0.4f), glowing(ramps::yellow));
    ship.add(cylinder({-16, 25, 0}, {-16, 35, 0}, 0.6f), dull(ramps::steel));
    ship.add(bothSides(capsule({-40, -3, 15}, {6, -3, 15}, 5.5f, 4)), plated(ramps::hull, 9, 5, 3));
    ship.add(bothSides(cone({-47, -3, 15}, {-40, -3, 15}, 4, 5)), polished(ramps::iron));
    ship.add(bothSides(sphere({-47, -3, 15}, 3)), glowing(ramps::coldFire));
    ship.add(cone({-44, 0, 0}, {-36, 0, 0}, 5, 6), polished(ramps::iron));
    ship.add(sphere({-44, 0, 0}, 4.4f), glowing(ramps::coldFire));
    ship.add(box({24, -2, 9}, {7, 2.6f, 3}, 0.5f), dull(ramps::iron)); // the launch deck's gate
    ship.add(box({24, -2, 11.6f}, {5.4f, 1.4f, 0.8f}, 0.2f), glowing(ramps::orange));
    for (float x : {-2.0f, 8.0f, 17.0f})
        ship.add(capsule({x, 10, 5}, {x + 7, 12, 5}, 1.1f, 0.7f), polished(ramps::iron));
    draw(canvas, ship, {.pose = rolled(16).then(swung(18)).then(turned(-12)), .origin = {52, 44}});
    for (int i = 0; i < 46; ++i) { // lit cabins
        int x = 12 + static_cast<int>(chance(i, 1, 3) * 70), y = 28 + static_cast<int>(chance(i, 2, 3) * 30);
        if (canvas.solid(x, y) && brightness(colorOf(canvas.at(x, y))) < 0.5f)
            canvas.paint(x, y, 0xffe8a0);
    }
}
}

void paintBridge(SpriteSheet& sheet) {
    sheet.paint(commandShip, farAway);
    sheet.paint(scenePicture[1], bridge);
    sheet.paint(scenePicture[2], captainSpeaks);
    sheet.paint(scenePicture[3], operatressAlarmed);
    sheet.paint(scenePicture[4], message);
}
