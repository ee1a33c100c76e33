// The lights of the city along the bay, and the night without them.

#include "Metropolis.h"
#include "Painter.h"
#include "Worlds.h"
#include "sheet_metropolis_d.h"

using namespace sheets::metropolis_d;
using namespace metropolis;

namespace {
constexpr float levels[] = {1, 0.3f, 0}; // of the lights: all, few, none

// A band of stars from one corner to the other. It is hardly seen as long as the city shines.
void paintStars(Canvas& canvas) {
    static const Ramp veil{0x05061a, 0x080a28, 0x0e103c, 0x1a1654, 0x2e2070, 0x503490, 0x8454b0, 0xc08cd0, 0xf0d0ec};
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float px = static_cast<float>(x), py = static_cast<float>(y);
            const float middle = 66 - px * 0.1f + std::sin(px / 75) * 7, away = std::fabs(py - middle) / 30;
            const float gas = clouds(px / 34, py / 15 + px / 90, 5, 5),
                        dust = ridges(px / 46, py / 20 + px / 120, 4, 8);
            float light = 0.1f + std::exp(-away * away) * (0.18f + gas * 0.62f)
                          - softly(0.6f, 0.9f, dust) * std::exp(-away * away * 2.4f) * 0.3f;
            canvas.paint(x, y, veil.pick(light, x, y, 0.8f));
            if (chance(x, y, 3) < 0.004f + std::exp(-away * away) * 0.035f)
                canvas.paint(x, y, mix(0xc8b8ff, 0xffffff, chance(x, y, 4)), chance(x, y, 6, 0.3f, 1));
        }
    stars(canvas, 130, 5, 0xd0d0ff);
}

// The same stars in the bay: squeezed, smeared sideways by the waves, and faint towards the far shore. It is painted as
// a sky, since the game turns it upside down.
void paintStarsInTheBay(Canvas& canvas, const Canvas& sky) {
    constexpr int smear = 8, sway = 3, faintRows = 18;
    for (int y = 0; y < canvas.height(); ++y) {
        const int row = y * sky.height() / canvas.height(), shift = cellOf(chance(0, y, 7, -sway, sway + 0.99f));
        const float opacity = ramped(0, faintRows, static_cast<float>(canvas.height() - 1 - y));
        for (int x = 0; x < canvas.width(); ++x) {
            Rgb sum{0, 0, 0};
            for (int i = 0; i < smear; ++i)
                sum = sum + colorOf(sky.at(std::clamp(x + shift + i - smear / 2, 0, sky.width() - 1), row));
            canvas.put(x, y, pixelOf(sum * (1.0f / smear), opacity));
        }
    }
}
// Broken lines of light and shadow, longer the nearer they are.
void paintRipples(Canvas& canvas) {
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float px = static_cast<float>(x), py = static_cast<float>(y);
            const float wave = y < 24 ? clouds(px / 16, py / 1.3f, 2, 9, 32) : clouds(px / 32, py / 1.8f, 2, 9, 16);
            if (wave > 0.54f)
                canvas.paint(x, y, night.step(1), 0.6f);
            else if (wave < 0.36f)
                canvas.paint(x, y, dusk.step(2), 0.22f);
        }
}

// A line with a glimmer on it. At first nothing is behind it, so it begins with haze; when the lights go out it stands
// before the stars.
void paintFarShore(Canvas& canvas, float lights) {
    if (lights == 1)
        canvas.fill(evening.step(5));
    skyline(canvas, {.wall = &night,
                     .highest = 3,
                     .lowest = 10,
                     .widest = 9,
                     .mistFrom = 8,
                     .mistTo = 18,
                     .mist = evening.step(5),
                     .seed = 1,
                     .lights = lights});
}
void paintHarbour(Canvas& canvas, float lights) { // its lights stand on their heads in the bay
    skyline(canvas, {.wall = &night,
                     .lowest = 9,
                     .mistFrom = 7,
                     .mistTo = 18,
                     .mist = evening.step(5),
                     .seed = 2,
                     .lights = lights});
    const Rgb water = bay.step(4);
    for (int y = 12; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x)
            canvas.put(x, y,
                       pixelOf(mix(colorOf(canvas.at(x, 23 - y)), water,
                                   y % 2 ? 0.78f : 0.42f + static_cast<float>(y - 12) * 0.05f)));
    canvas.rectangle(0, canvas.height() - 1, canvas.width(), 1, water);
}

// What everybody drinks here.
void paintSign(SpriteSheet& sheet) {
    Canvas sign(100, 54);
    sign.fill(ink.step(1));
    for (int y = 4; y < 50; ++y)
        for (int x = 4; x < 96; ++x) {
            const float ray = std::atan2(static_cast<float>(y) - 46, static_cast<float>(x) - 50) * 9;
            sign.paint(x, y, std::sin(ray) > 0 ? visor.step(1) : visor.step(2));
        }
    for (int x = 2; x < 98; x += 4) // bulbs all round
        for (int y : {1, 51})
            sign.rectangle(x, y, 2, 2, x % 8 < 4 ? lamp.step(4) : amber.step(2));
    for (int y = 2; y < 52; y += 4)
        for (int x : {1, 97})
            sign.rectangle(x, y, 2, 2, y % 8 < 4 ? lamp.step(4) : amber.step(2));
    Model glass;
    glass.add(cone({0, -13, 0}, {0, 12, 0}, 6, 9), {.ramp = coral, .shine = 1.2f, .glow = 0.5f, .dither = 0.1f});
    glass.add(capsule({3, 4, 4}, {9, 22, 2}, 1.2f, 1.2f), smooth(chrome)).add(sphere({-7, 13, 2}, 6), smooth(amber));
    glass.add(cylinder({0, 10, 0}, {0, 13, 0}, 9), glowing(lamp));
    place(sign, glass, {18, 31}, rolled(12));
    const Metal tubes = flatLetters(lamp, rose.step(1));
    writeMetal(sign, 34, 9, "LUNA", {13, 15, 3, 1}, tubes);
    writeMetal(sign, 34, 30, "FIZZ", {13, 15, 3, 1},
               {.face = &coral, .rim = &coral, .bevel = 0, .outline = ink.step(0), .horizon = 1.6f});
    for (int third = 0; third < 3; ++third)
        sheet.cut(skySign[third], sign, 0, third * 18);
}
}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paint(citylightsSky,
                [](Canvas& canvas) { canvas.rows([](int y) { return evening.blend(static_cast<float>(y) / 8); }); });
    sheet.paint(citylightsSkyOverlay, [&](Canvas& sky) {
        paintStars(sky);
        sheet.paint(skyReflection, [&](Canvas& water) { paintStarsInTheBay(water, sky); });
    });
    sheet.paint(ripples, paintRipples);
    sheet.paintEach(citylightsPlanetIce, [](Canvas& canvas, int beaten) { paintMoon(canvas, World::ice, beaten); });
    sheet.paintEach(citylightsPlanetWasteland,
                    [](Canvas& canvas, int beaten) { paintMoon(canvas, World::wasteland, beaten); });
    sheet.paint(meteor, [](Canvas& canvas) {
        canvas.disc(1.5f, 1.5f, 1.5f, 0xc8b8ff, 0.7f);
        canvas.paint(1, 1, 0xffffff);
    });
    paintSign(sheet);
    sheet.paint(waterBackdrop, [](Canvas& canvas) { canvas.rows([](int y) { return bay.step(4 - y); }); });
    for (int level = 0; level < 3; ++level) {
        const float lights = levels[level];
        sheet.paint(skyline1[level], [=](Canvas& canvas) { paintFarShore(canvas, lights); });
        sheet.paint(skyline2[level], [=](Canvas& canvas) { paintHarbour(canvas, lights); });
        sheet.paint(skyline3[level], [=](Canvas& canvas) {
            skyline(canvas, {.wall = &night,
                             .lowest = 10,
                             .widest = 22,
                             .mistFrom = 8,
                             .mistTo = 28,
                             .mist = 0x9c44a8,
                             .seed = 3,
                             .lights = lights});
        });
        sheet.paint(skyline4[level], [=](Canvas& canvas) {
            skyline(canvas, {.wall = &night,
                             .lowest = 14,
                             .widest = 40,
                             .mistFrom = 16,
                             .mistTo = 50,
                             .seed = 4,
                             .lights = lights});
        });
    }
    sheet.save(folder, "metropolis_d.png");
}
