// The last pages: postcards from six worlds.

#include "Page.h"

#include "City.h"
#include "Desert.h"
#include "Worlds.h"

namespace {
// The size of every postcard. The scenes below place things by plain numbers that were measured
// for it, such as the sea from row 34 or the haze down to 66, so a new size means going through
// all of them.
constexpr int width = 360, height = 62;

// Lays out one page with two worlds, one above the other. The painters are plain functions that
// fill an empty canvas, so they know nothing of the page.
void postcards(Page& page, std::string_view title, const Ramp& color, World first, void (*above)(Canvas&),
               std::string_view warning, World second, void (*below)(Canvas&), std::string_view otherWarning) {
    page.paper(title, color);
    int x = page.left(), y = 37;
    // The first entry spells out the tuple, and the second, in bare braces, takes its type from
    // it.
    for (auto [world, paint, text] : {std::tuple{first, above, warning}, {second, below, otherWarning}}) {
        Canvas picture(width, height);
        paint(picture);
        page.photo(picture, x, y);
        Canvas globe(24, 24);
        paintMoon(globe, world);
        page.sprite(globe, x + 2, y + 70);
        page.text(x + 32, y + 72, Page::width - 32, text);
        // Picture, globe and text share 96 rows, so the halves start at 37 and 133.
        y += 96;
    }
}

void fire(Canvas& c) {
    static const Ramp evening{0x2c0c38, 0x5c1840, 0x9c2c38, 0xdc5c2c, 0xfc9c3c, 0xffd474};
    sky(c, evening, 0.15f, 3);
    // The far range comes first, higher up and sunk in mist. The one after it reaches down to row
    // 48, without mist, and so stands in front.
    peaks(c, {.rock = &ramps::lavaRock,
              .count = 9,
              .highest = 14,
              .lowest = 34,
              .seed = 5,
              .lava = &ramps::fire,
              .mist = 0xb0443c,
              .mistFrom = 20,
              .mistTo = 66});
    peaks(c, {.rock = &ramps::lavaRock,
              .count = 6,
              .highest = 28,
              .lowest = 48,
              .seed = 12,
              .lava = &ramps::fire,
              .volcanoes = 0.6f});
}
void ice(Canvas& c) {
    static const Ramp polar{0x0a1848, 0x143c78, 0x2c74a8, 0x70b8d4, 0xc0ecf0};
    sky(c, polar, 0.1f, 2);
    for (int x = 0; x < width; ++x)
        for (int y = 2; y < 24; ++y) {
            // The lower hem of the northern lights: it waves about row 18, and the loop ends at 24
            // to leave room for that.
            float foot = 18 + std::sin(static_cast<float>(x) / 24) * 5 + noise(static_cast<float>(x) / 9, 4) * 5;
            // Light grows with the square of the height fraction down to the hem and stops there
            // at once. The noise depends on x alone, which makes upright rays.
            float light = static_cast<float>(y) < foot
                              ? std::pow(static_cast<float>(y) / foot, 2.0f) * noise(static_cast<float>(x) / 2.5f, 7)
                              : 0;
            // Blue at the top, all green from row 14 on. The strength goes in steps of a seventh:
            // a light of 0.5 becomes 3 / 7, while none stays none.
            c.paint(x, y, mix(0x40f0a0, Rgb(0x80a0ff), clamp01(1 - static_cast<float>(y) / 14)),
                    std::ceil(light * 5) / 7);
        }
    peaks(c, {.rock = &ramps::iceRock,
              .count = 10,
              .highest = 18,
              .lowest = 34,
              .seed = 8,
              .mist = 0x90cce0,
              .mistFrom = 18,
              .mistTo = 58});
    peaks(c, {.rock = &ramps::ice, .count = 5, .highest = 38, .lowest = 52, .slope = 1.8f, .seed = 3});
}
void water(Canvas& c) {
    static const Ramp storm{0x141c30, 0x24384c, 0x40606c, 0x709890, 0xacc8a8};
    sky(c, storm, 0.35f, 4);
    for (int y = 34; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            // 2 at the first row of the sea and 29 at the last. It must not fall below zero, as
            // its root is taken next.
            float near = static_cast<float>(y - 32);
            // Waves get wider toward the viewer: one step of the noise spans 8 pixels at row 34
            // and 35 at the bottom. The root packs them closely at the horizon in the same way.
            float ripple = clouds(static_cast<float>(x) / (6 + near), std::sqrt(near) * 4, 3, 6) - 0.5f;
            c.paint(x, y, ramps::teal.pick(0.5f + ripple * 1.4f - near * 0.004f, x, y, 0.5f));
        }
    for (int island = 0; island < 4; ++island) {
        float middle = 40 + static_cast<float>(island) * 92, half = 20 + chance(island, 3) * 16;
        for (int x = static_cast<int>(middle - half); x < static_cast<int>(middle + half); ++x) {
            float off = (static_cast<float>(x) - middle) / half;
            // A dome that is flat at both shores and highest in the middle, made rough by noise.
            // At the shores it comes down to about row 38, so hardly more than the beach is left.
            int top =
                38 - static_cast<int>((1 - off * off) * (7 + clouds(static_cast<float>(x) / 5, 3, 3, island) * 14));
            // Rows 37 and 38 are sand, all above is leaves. Those are speckled in blocks of two by
            // two pixels and darken downward and to the right.
            for (int y = top; y < 39; ++y)
                c.paint(x, y,
                        y > 36 ? ramps::sand.pick(0.6f, x, y)
                               : ramps::leaf.pick(0.6f - off * 0.2f - static_cast<float>(y - top) * 0.03f
                                                      + (chance(x / 2, y / 2) - 0.5f) * 0.3f,
                                                  x, y));
        }
    }
    for (int i = 0; i < 5; ++i) {
        Vec2 at{70 + static_cast<float>(i) * 66, 12 + chance(i, 5) * 14};
        flame(c, at, at + Vec2{22, -20}, 7, ramps::fire, chance(i, 6), i);
        // The dark stone goes on after its flame, which trails up and to the right, so the stones
        // seem to fall toward the left.
        c.disc(at.x, at.y, 2.5f, 0x3c2028);
    }
}
void wasteland(Canvas& c) {
    static const Ramp dust{0x442030, 0x803c30, 0xb86c38, 0xdca04c, 0xf4d088};
    sky(c, dust, 0.25f, 7);
    peaks(c, {.rock = &ramps::rust,
              .count = 8,
              .highest = 16,
              .lowest = 36,
              .seed = 21,
              .mist = 0xd09850,
              .mistFrom = 18,
              .mistTo = 60});
    pyramid(c, 300, 26, 56, 34);
    pyramid(c, 196, 30, 56, 30);
    // Painted last of the three, so it stands in front of the two beside it. The dunes follow and
    // lie before them all.
    pyramid(c, 250, 10, 58, 54);
    dunes(c, 53, 25, 6, 0);
    dunes(c, 60, 40, 8, 2);
}
void metropolis(Canvas& c) {
    static const Ramp night{0x04061c, 0x0a1038, 0x182460, 0x3c3c90, 0x8c54a4, 0xe080a0};
    sky(c, night, 0.12f, 5);
    stars(c, 70, 3);
    for (int layer = 0; layer < 3; ++layer) {
        // Layers go from back to front. The violet tint sinks from 0.5 over 0.28 to 0.06, so the
        // far towers fade into the haze, and the feet move down from 48 to 70, which is already
        // below the picture.
        Ramp wall = ramps::cityWall.tinted(0x6c4c98, 0.5f - static_cast<float>(layer) * 0.22f);
        towers(c, {.wall = &wall, .foot = 48 + layer * 11, .tallest = 36, .widest = 22, .seed = layer});
    }
    for (int sign = 0; sign < 9; ++sign) {
        Rgb neon = sign % 2 ? 0xff50b0 : 0x40f0e0;
        int x = 12 + sign * 40 + static_cast<int>(chance(sign, 6) * 20),
            y = 34 + static_cast<int>(chance(sign, 7) * 10);
        // A dim board first, then four bright bars of two rows with a dark row between them, at 1,
        // 4, 7 and 10.
        c.rectangle(x, y, 3, 14, neon * 0.45f);
        for (int letter = 1; letter < 13; letter += 3)
            c.rectangle(x, y + letter, 3, 2, neon);
    }
}
void planet(Canvas& c) {
    static const Ramp blood{0x240824, 0x58102c, 0x9c2434, 0xdc5840, 0xf8a070, 0xffdcac};
    sky(c, blood, 0.45f, 9);
    static const Ramp eye{0x480818, 0x801018, 0xb82018, 0xe44c20, 0xfc8840, 0xffcc88};
    for (int y = 0; y < height; ++y)
        for (int x = 180; x < 340; ++x) {
            // Distances on an ellipse 64 wide and 19 high to each side of 262, 26, so away is 1 on
            // its rim. The columns from 180 to 339 hold all of it.
            float dx = (static_cast<float>(x) - 262) / 64, dy = (static_cast<float>(y) - 26) / 19,
                  away = length(dx, dy);
            // Twice the angle gives two arms, and the part that grows with the distance winds them
            // up.
            float arms = std::sin(std::atan2(dy, dx) * 2 + away * 9) * 0.2f;
            if (away < 1)
                c.paint(x, y, eye.pick(0.9f - away * 0.6f + arms, x, y, 0.6f), away > 0.92f ? 0.5f : 1);
        }
    static const Ramp cloud{0x500f2c, 0x902434, 0xcc4c40, 0xf08c60, 0xffc898, 0xfff0d8};
    // After the eye, so that the clouds drift in front of it, with the lightning on top of
    // everything.
    cloudBank(c, {.ramp = &cloud, .top = 0.62f, .size = 46, .seed = 6});
    lightning(c, {{66, 0}, {88, 44}, 1.2f, 9, 2, 4});
}
}

void fireAndIce(Page& page) {
    postcards(page, "FIRE AND ICE", ramps::red, World::fire, fire,
              "FIRE. VOLCANOES, CAVES, AND AN OCEAN NOT FIT FOR BATHING. +EVERYTHING HERE IS HOT+, ALSO THE BIRDS.",
              World::ice, ice,
              "ICE. PRETTY, QUIET, AND OUT TO STOP YOUR ENGINE. +KEEP MOVING+, AND DON'T LICK ANYTHING.");
}

void waterAndWasteland(Page& page) {
    postcards(
        page, "WATER AND WASTELAND", ramps::teal, World::water, water,
        "WATER. A BATTLESHIP, A RAIN OF STONES, A WAVE AS HIGH AS A TOWER. +LOOK UP, THEN LOOK BEHIND YOU.+",
        World::wasteland, wasteland,
        "WASTELAND. WIND THAT EATS METAL, AND TOMBS WITH THE LIGHTS STILL ON. +NOT ALL THAT LOOKS DEAD IS DONE.+");
}

void metropolisAndPlanet(Page& page) {
    postcards(page, "CITY AND PLANET", ramps::violet, World::metropolis, metropolis,
              "METROPOLIS. NINE MILLION WINDOWS, NOBODY HOME. THE NIGHT TRAIN STILL RUNS. +IT DOES NOT STOP FOR YOU.+",
              World::planet, planet,
              "THE PLANET. CLOUDS, A SEA OF METAL, A HEART THAT HUMS. +WE HAVE NO MORE PICTURES.+ THE CAMERA NEVER "
              "CAME BACK.");
}
