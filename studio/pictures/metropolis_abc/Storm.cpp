// Below the clouds: towers in the rain. The game darkens all of it while lightning strikes.

#include "parts.h"

using namespace sheets::metropolis_abc;
using namespace metropolis;

namespace {
constexpr Ramp thunder{0x171238, 0x221a4c, 0x322662, 0x4a3880, 0x6c54a0, 0x947cc0};
constexpr Rgb farHaze = 0x54387c, midHaze = 0x482c70;
constexpr Ramp drenched{0x0c0c28, 0x151540, 0x20205a, 0x303478, 0x4a5298, 0x7880b8, 0xa8b0d8};

// Long threads that lean with the wind; they tile with the canvas.
void rain(Canvas& canvas, int count, float length, int seed) {
    for (int i = 0; i < count; ++i) {
        const float x = chance(i, 1, seed, 0, static_cast<float>(canvas.width())),
                    y = chance(i, 2, seed, -length, static_cast<float>(canvas.height()));
        for (float part = 0; part < length; ++part)
            canvas.paint(cellOf(x + static_cast<float>(canvas.width()) * 2 - part * 0.3f) % canvas.width(),
                         cellOf(y + part), 0xb0a8e8, 0.13f + 0.1f * part / length);
    }
}

void paintFar(Canvas& canvas) {
    const int wide = canvas.width(), high = canvas.height();
    canvas.rows([=](int y) { return thunder.blend(0.06f + 0.4f * static_cast<float>(y) / static_cast<float>(high)); });
    // The clouds hang down: painted the right way up and then turned over, lit by the city below.
    Canvas hanging(wide, 84);
    cloudBank(hanging, {.ramp = &thunder, .top = 0.16f, .size = 40, .seed = 3});
    canvas.stamp(hanging.upsideDown(), 0, 0);
    for (int y = 0; y < high; ++y) { // curtains of rain below them
        for (int x = 0; x < wide; ++x) {
            const float curtain = noise((static_cast<float>(x) + static_cast<float>(y) * 0.3f) / 10.7f, 3, 6, 30);
            if (y > 40)
                canvas.paint(
                    x, y, thunder.step(4),
                    stepped(std::max(curtain - 0.5f, 0.0f) * ramped(40, 80, static_cast<float>(y)) * 0.9f, 5, x, y));
        }
        canvas.rectangle(0, y, wide, 1, cloudDark, ramped(22, 6, static_cast<float>(y)));
    }
    for (auto [top, lowest, widest, mist, seed] :
         {std::tuple{70, 16.0f, 12.0f, Rgb(0x4c3c88), 2}, {86, 12.0f, 17.0f, farHaze, 5}}) {
        Canvas towers(wide, high - top);
        skyline(towers, {.wall = &drenched,
                         .lowest = lowest,
                         .widest = widest,
                         .mistFrom = 4,
                         .mistTo = 34,
                         .mist = mist,
                         .darkMist = mist,
                         .seed = seed,
                         .lights = 0.55f});
        for (int y = 0; y < towers.height(); ++y)
            for (int x = 0; x < wide; ++x)
                canvas.paint(x, top + y, mix(colorOf(towers.at(x, y)), mist, top == 70 ? 0.5f : 0.25f),
                             towers.solid(x, y));
    }
    canvas.rectangle(0, high - 1, wide, 1, farHaze);
    rain(canvas, 90, 16, 4);
}

void paintMid(Canvas& canvas) {
    canvas.fill(farHaze);
    skyline(canvas, {.wall = &drenched,
                     .lowest = 9,
                     .widest = 24,
                     .mistFrom = 10,
                     .mistTo = 42,
                     .mist = midHaze,
                     .darkMist = midHaze,
                     .seed = 7,
                     .lights = 0.75f});
    canvas.rectangle(0, canvas.height() - 1, canvas.width(), 1, midHaze);
    rain(canvas, 90, 14, 5);
}

// The closest houses, and a highway on stilts before them.
void paintClose(Canvas& canvas) {
    canvas.fill(midHaze);
    skyline(
        canvas,
        {.wall = &drenched, .widest = 40, .mistFrom = 14, .mistTo = 66, .mist = 0x4c2878, .seed = 12, .lights = 0.9f});
    const int road = 42;
    for (int x = 0; x < canvas.width(); ++x) {
        const int pier = x % 64;
        if (pier < 7)
            for (int y = road + 8; y < canvas.height(); ++y)
                canvas.paint(x, y, drenched.step(pier == 0 ? 4 : pier < 3 ? 2 : 1));
        for (int y = 0; y < 8; ++y) {
            Rgb color = drenched.step(y == 0 ? 5 : y == 1 ? 3 : y < 5 ? 2 : y == 5 ? 3 : 0);
            if (y == 2 && chance(x / 3, 1, 9) < 0.16f)
                color = lamp.step(4);
            if (y == 3 && chance(x / 3, 2, 9) < 0.16f)
                color = coral.step(3);
            canvas.paint(x, road + y, color);
        }
        if (x % 32 == 16) { // lamps in the rain
            for (int y = 1; y < 10; ++y)
                canvas.paint(x, road - y, drenched.step(3));
            canvas.rectangle(x, road - 10, 4, 1, drenched.step(4));
            canvas.rectangle(x + 2, road - 9, 2, 1, lamp.step(4));
            glow(canvas, {static_cast<float>(x) + 3, static_cast<float>(road) - 4}, 7, 8, lamp.step(2), 0.4f);
        }
    }
    rain(canvas, 130, 18, 6);
}
}

void paintStorm(SpriteSheet& sheet) {
    sheet.paint(stormFar, paintFar);
    sheet.paint(stormMid, paintMid);
    sheet.paint(stormNear, paintClose);
    sheet.paintEach(lightningBolt, [](Canvas& canvas, int shape) {
        static const Ramp bolt{0x6848c8, 0x9c80f0, 0xd4c4ff, 0xffffff};
        const float lean = static_cast<float>(shape - 1) * 5;
        glow(canvas, {13, 3}, 13, 9, 0xa890ff, 0.6f); // where it leaves the cloud
        lightning(canvas, {.from = {13 - lean, 1},
                           .to = {13 + lean, 118},
                           .width = 1.7f,
                           .unrest = 7,
                           .branches = 5,
                           .seed = shape + 11,
                           .ramp = &bolt});
    });
}
