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

// Across the bay the moon finds little more than roofs.
constexpr Ramp farRoofs{0x161848, 0x1c2054, 0x262a62, 0x40468a, 0x5c64a8};
constexpr Rgb farHaze = 0x2a2460;

Skyline acrossTheBay(Skyline city, float lights) {
    city.wall = &night;
    city.mist = lights < 1 ? farHaze : evening.step(5);
    city.darkMist = farHaze;
    city.lights = lights;
    city.moonlit = lights < 1 ? &farRoofs : nullptr;
    return city;
}

// A line with a glimmer on it. At first nothing is behind it, so it begins with haze; when the lights go out it stands
// before the stars.
void paintFarShore(Canvas& canvas, float lights) {
    if (lights == 1)
        canvas.fill(evening.step(5));
    skyline(canvas,
            acrossTheBay({.highest = 3, .lowest = 10, .widest = 9, .mistFrom = 8, .mistTo = 18, .seed = 1}, lights));
}

void paintBridge(Canvas& canvas, int left, int water, bool lit) {
    constexpr int span = 150, ramp = 64, top = 3, lampEvery = 10;
    const Ramp& steel = lit ? night : farRoofs;
    const int deck = water - 6;
    for (int x = -ramp; x <= span + ramp; ++x) {
        const int beyond = std::max(-x, x - span); // the pylons
        const float sag = static_cast<float>(2 * x - span) / span;
        const float hangs = beyond > 0 ? 1 - static_cast<float>(beyond) / ramp : sag * sag;
        const int cable = deck - 1 - cellOf(hangs * static_cast<float>(deck - top - 2));
        if (x % 5 == 0)
            canvas.rectangle(left + x, cable, 1, deck - cable, steel.step(2));
        canvas.paint(left + x, cable, lit && x % lampEvery == 0 ? lamp.step(3) : steel.step(3));
        canvas.paint(left + x, deck, steel.step(4));
        canvas.paint(left + x, deck + 1, steel.step(0));
    }
    for (int pylon : {0, span}) {
        canvas.rectangle(left + pylon - 1, top, 3, water - top, steel.step(1));
        canvas.rectangle(left + pylon - 1, top, 1, water - top, steel.step(4));
        canvas.paint(left + pylon, top - 1, lit ? coral.step(3) : steel.step(4));
    }
}

void paintHarbour(Canvas& canvas, float lights) { // its lights stand on their heads in the bay
    constexpr int headroom = 10, shore = 28;
    Canvas city(canvas.width(), shore - headroom);
    skyline(city, acrossTheBay({.lowest = 12, .widest = 18, .mistFrom = 10, .mistTo = 26, .seed = 2}, lights));
    canvas.copy(city, 0, headroom);
    paintBridge(canvas, 250, shore, lights == 1);
    const Rgb water = bay.step(4);
    for (int y = shore; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const Pixel mirrored = canvas.at(x, 2 * shore - 1 - y);
            canvas.put(
                x, y,
                pixelOf(mix(colorOf(mirrored), water, y % 2 ? 0.78f : 0.42f + static_cast<float>(y - shore) * 0.035f)));
        }
    canvas.rectangle(0, canvas.height() - 1, canvas.width(), 1, water);
}

// What stands on a roof, by its light: o moonlit, # wall, : turned away from the moon, * a lamp. Its last row reaches
// down to the roof.
using Landmark = std::span<const std::string_view>;
constexpr std::string_view waterTank[] = {
    "     o     ", "   oo#::   ", " oo###:::: ", "ooo####::::", " o####:::: ", " o####:::: ", " o####:::: ",
    " o####:::: ", " o####:::: ", " ooooo#### ", "  o  o  :  ", "  oo #o :  ", "  o oo  :  ", "  o  o  :  ",
};
constexpr std::string_view radioMast[] = {
    "   *   ", "   o   ", "   o   ", "   o   ", "  oo:  ", "   o   ", "   o   ", "   o   ", " ooo:: ", "   o   ",
    "  o#:  ", "  o :  ", "  o#:  ", "  o :  ", " oo#:: ", " o   : ", " o # : ", " o # : ", "oo###::", "o     :",
};
constexpr std::string_view crane[] = {
    "       *                       ", "       o                       ", "      ooo#                     ",
    "     o o:  ##                  ", "    o  o:    ##                ", "   o   o:      ###             ",
    "oooooooooooooooooooooooooooooo ", "###  # o: # # # # # # # # # #: ", "###::  o:                 :    ",
    "###::  o:                 :    ", "       o#                 :    ", "       o:                 :    ",
    "       o#                oo:   ", "       o:                      ", "       o#                      ",
    "       o:                      ",
};
constexpr std::string_view clockTower[] = {
    "      o      ", "      o      ", "      o      ", "     o#:     ", "     o#:     ",
    "    o##::    ", "    o##::    ", "   o###:::   ", "   o###:::   ", " ooooooooo## ",
    "  o#####:::  ", "  o#*#*#:::  ", "  o**#**#::  ", "  o**##*#::  ", "  o*****#::  ",
    "  o#***#:::  ", "  o#####:::  ", " ooooooooo## ", "  o#####:::  ",
};
constexpr std::string_view observatory[] = {
    "        ooo        ", "     ooo##:::      ", "   ooo####::::::   ", "  oo######:::::::  ",
    "  o#######:::::::  ", " oo#######:::::::: ", " ooooooooooooooooo ", "  o########::::::  ",
};

void stand(Canvas& city, Landmark landmark, int left, const Ramp& walls, Rgb lamps) {
    const int wide = static_cast<int>(landmark.front().size()), high = static_cast<int>(landmark.size());
    const auto kind = [&](int x, int y) {
        return landmark[static_cast<std::size_t>(std::min(y, high - 1))][static_cast<std::size_t>(x)];
    };
    const auto roofAt = [&](int x) {
        int y = 0;
        while (y < city.height() && !city.solid((left + x) % city.width(), y))
            ++y;
        return y;
    };
    std::vector<int> roofs;
    int top = city.height();
    for (int x = 0; x < wide; ++x) {
        roofs.push_back(roofAt(x));
        if (kind(x, high) != ' ')
            top = std::min(top, roofs.back() - high);
    }
    for (int x = 0; x < wide; ++x)
        for (int y = 0; y < std::max(high, roofs[static_cast<std::size_t>(x)] - top); ++y)
            if (const char part = kind(x, y); part != ' ')
                city.put((left + x) % city.width(), top + y,
                         pixelOf(part == '*'   ? lamps
                                 : part == 'o' ? walls.step(4)
                                               : walls.step(part == '#')));
}

// One strip of the city on the near shore. The nearest goes out at once, without a picture for few lights.
struct Quarter {
    std::span<const Rect> frames;
    int headroom; // for the landmarks
    Skyline city;
    float light;  // farther lamps are dimmer,
    Ramp moonlit; // and farther walls paler in the dark
    Rgb haze;
    std::vector<std::pair<Landmark, int>> landmarks;
};
const Quarter quarters[] = {
    {skyline3,
     16,
     {.lowest = 10, .widest = 22, .mistFrom = 8, .mistTo = 28, .mist = 0x9c44a8, .seed = 3},
     0.53f,
     {0x1c2148, 0x242a58, 0x2f376a, 0x434d88, 0x5e6aa8},
     0x2e3268,
     {{clockTower, 60}, {radioMast, 190}, {crane, 300}, {waterTank, 430}}},
    {skyline4,
     20,
     {.lowest = 14, .widest = 40, .mistFrom = 16, .mistTo = 50, .seed = 4},
     0.69f,
     {0x121634, 0x191e42, 0x242b58, 0x38427c, 0x54629c},
     0x252a58,
     {{observatory, 60}, {crane, 284}, {waterTank, 400}}},
    {skyline5,
     20,
     {.lowest = 14, .widest = 40, .mistFrom = 16, .mistTo = 50, .seed = 8},
     0.84f,
     {0x0b0e26, 0x111532, 0x1b2148, 0x303a70, 0x4c5a94},
     0x20264e,
     {{waterTank, 60}, {radioMast, 210}, {clockTower, 380}}},
    {skyline6,
     16,
     {.highest = 10, .lowest = 22, .widest = 60, .mistFrom = 30, .mistTo = 75, .seed = 4},
     1,
     {0x090b22, 0x10142f, 0x1c2248, 0x36407a, 0x5664a2},
     0x181d42,
     {{waterTank, 100}, {radioMast, 330}, {waterTank, 600}}},
};
void paintQuarter(Canvas& canvas, const Quarter& quarter, float lights) {
    Canvas city(canvas.width(), canvas.height() - quarter.headroom);
    Skyline look = quarter.city;
    look.wall = &night;
    look.lights = lights;
    if (lights < 1) {
        look.moonlit = &quarter.moonlit;
        look.darkMist = look.mist = quarter.haze;
    }
    skyline(city, look);
    canvas.copy(city, 0, quarter.headroom);
    const Ramp walls = lights < 1 ? quarter.moonlit : night.tinted(look.mist, 0.2f);
    for (const auto& [landmark, left] : quarter.landmarks)
        stand(canvas, landmark, left, walls, lights < 1 ? walls.step(3) : lamp.step(2));
    if (lights == 1)
        canvas.recolor([&](Rgb color, int, int) { return color * quarter.light; });
}

// Before the train, wider and fainter the farther it reaches; it falls on the rail.
void paintHeadlight(Canvas& canvas) {
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float far = static_cast<float>(x) / static_cast<float>(canvas.width());
            const float middle = 7 + far * 9, wide = 2 + far * 11;
            const float away = std::fabs(static_cast<float>(y) - middle) / wide;
            if (away < 1)
                canvas.paint(x, y, lamp.step(3), stepped((1 - far) * (away < 0.5f ? 0.5f : 0.28f), 24, x, y));
        }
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
    sheet.paint(headlight, paintHeadlight);
    sheet.paint(waterBackdrop, [](Canvas& canvas) { canvas.rows([](int y) { return bay.step(4 - y); }); });
    for (int level = 0; level < 3; ++level) {
        const float lights = levels[level];
        sheet.paint(skyline1[level], [=](Canvas& canvas) { paintFarShore(canvas, lights); });
        sheet.paint(skyline2[level], [=](Canvas& canvas) { paintHarbour(canvas, lights); });
    }
    for (const Quarter& quarter : quarters)
        sheet.paintEach(quarter.frames, [&](Canvas& canvas, int level) {
            const bool last = level + 1 == static_cast<int>(quarter.frames.size());
            paintQuarter(canvas, quarter, last ? 0 : levels[level]);
        });
    sheet.save(folder, "metropolis_d.png");
}
