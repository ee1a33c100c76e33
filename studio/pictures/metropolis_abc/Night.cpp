// The city from high above, under a sky full of worlds. Its three bands pass at different speeds, so they meet in
// avenues, which look the same all along.

#include "GreatPlanet.h"
#include "parts.h"

using namespace sheets::metropolis_abc;
using namespace metropolis;

namespace {
constexpr Ramp street{0x1c1248, 0x4a2068, 0x90347c, 0xdc5c70, 0xffa858, 0xffe8b0};
constexpr Ramp roofs[] = {{0x0c1034, 0x182050, 0x2a3474, 0x4450a0, 0x7484c8},
                          {0x140e38, 0x261a58, 0x40307c, 0x6450a8, 0x9c84d0},
                          {0x0a1838, 0x143054, 0x245074, 0x3c7c9c, 0x78b8c8}};

// One row of houses, seen from above: their roofs, and the walls that face the street in front of them.
struct Quarter {
    int street; // its first row
    int roof;   // how deep the roofs are
    float lowest, tallest, narrowest, widest;
    int lane; // between the houses
    int seed;
};
enum class Top { plain, boxes, skylight, pad, pool };
constexpr Top usual[] = {Top::plain, Top::boxes, Top::plain, Top::boxes, Top::skylight,
                         Top::plain, Top::pad,   Top::boxes, Top::pool};
Rgb roofAt(Top kind, const Ramp& tiles, int x, int y, int wide, int deep, float tone) {
    const float u = (static_cast<float>(x) + 0.5f) / static_cast<float>(wide) * 2 - 1,
                v = (static_cast<float>(y) + 0.5f) / static_cast<float>(deep) * 2 - 1;
    const bool inside = std::fabs(u) < 0.72f && std::fabs(v) < 0.6f;
    if (y == deep - 1 || y == 0 || x == 0)
        return tiles.step(y == deep - 1 ? 3 : 2); // its edge catches the light of the street
    if (x == wide - 1)
        return tiles.step(0);
    if (kind == Top::skylight && inside && x % 4 > 1)
        return lamp.step(y % 2 ? 1 : 2);
    if (kind == Top::pool && inside)
        return v < -0.3f ? Rgb(0x184c70) : Rgb(0x24708c);
    if (kind == Top::pad && wide > 12) {
        const float away = length(u * static_cast<float>(wide) / static_cast<float>(deep) * 0.6f, v);
        if (away < 0.8f)
            return away > 0.56f ? coral.step(3) : tiles.step(0);
    }
    if (kind == Top::boxes && ((u > 0.1f && u < 0.6f && v < 0.1f) || (u > -0.7f && u < -0.3f && v > -0.4f && v < 0.3f)))
        return tiles.step(v < -0.2f ? 3 : 0);
    return tiles.pick(tone, x, y, 0.2f);
}
void house(Canvas& canvas, const Quarter& row, int left, int wide, int number) {
    auto luck = [&](int what, float from, float to) { return chance(number, what, row.seed, from, to); };
    const float share = luck(1, 0, 1);
    const int tall = cellOf(mix(row.lowest, row.tallest, share * share)), top = row.street - tall - row.roof;
    const Ramp& lamps = luck(2, 0, 1) < 0.76f ? lamp : rose;
    const Ramp& tiles = roofs[cellOf(luck(6, 0, 2.99f))];
    const Top kind = usual[cellOf(luck(5, 0, static_cast<float>(std::size(usual)) - 0.01f))];
    for (int y = 0; y < row.roof + tall; ++y)
        for (int x = 0; x < wide; ++x) {
            Rgb color;
            if (y < row.roof) {
                color = roofAt(kind, tiles, x, y, wide, row.roof, 0.22f + luck(4, 0, 0.16f));
            } else {
                const int down = y - row.roof;
                const float glow =
                    ramped(static_cast<float>(tall) - 12, static_cast<float>(tall), static_cast<float>(down));
                color = mix(tiles.step(x == wide - 1 ? 0
                                       : x == 0      ? 2
                                                     : 1)
                                * 0.75f,
                            street.step(2), stepped(glow * glow * 0.6f, 4, x, y));
                if (x > 0 && x < wide - 1 && x % 2 && down % 2 && chance(x + number * 37, down, row.seed + 4) < 0.5f)
                    color = lamps.blend(chance(x + number, down, row.seed + 5, 0.35f, 1));
            }
            canvas.paint((left + x) % canvas.width(), top + y, color);
        }
}
// A tower in steps, lit from its terraces, with a needle on top.
void landmark(Canvas& canvas, int middle, int foot, int tall, int half, Rgb flood) {
    for (int y = 0; y < tall; ++y) {
        const int step = std::min(y * 4 / tall, 3), wide = std::max(half * (step + 1) / 4, 1), in = y - step * tall / 4;
        for (int x = -wide; x <= wide; ++x) {
            const float light = std::pow(static_cast<float>(in) / static_cast<float>(tall) * 4, 2.0f);
            Rgb color = mix(roofs[1].step(x < 1 - wide / 2 ? 2
                                          : x > wide / 2   ? 0
                                                           : 1),
                            flood, in == 0 ? 0.7f : light * 0.6f);
            if (in > 0 && (x + 100) % 2 && y % 3 && chance(x, y, foot + half) < 0.4f)
                color = lamp.blend(chance(x, y, 2, 0.4f, 1));
            canvas.paint((middle + x + canvas.width()) % canvas.width(), foot - tall + y, color);
        }
    }
    for (int y = 1; y < tall / 4; ++y)
        canvas.paint(middle % canvas.width(), foot - tall - y, mix(chrome.step(3), flood, 0.4f));
}
void quarter(Canvas& canvas, const Quarter& row) {
    int left = row.seed * 7 % 23;
    const int end = left + canvas.width();
    for (int number = 0; left < end; ++number) {
        int wide = cellOf(chance(number, 9, row.seed, row.narrowest, row.widest));
        if (end - left - wide < row.narrowest + static_cast<float>(row.lane))
            wide = end - left - row.lane;
        house(canvas, row, left, wide, number);
        left += wide + row.lane;
    }
}
// Its traffic: white lights come, red ones go. Only where two bands meet is it lit all along.
void avenue(Canvas& canvas, int top, int wide, int seed, bool lit = false) {
    for (int y = 0; y < wide; ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            Rgb color = lit ? street.step(y == 0 ? 2 : 1) : street.blend(chance(x / 9, top, seed, 0.05f, 0.28f));
            if (y > 0 && chance(x / 2, y, seed) < 0.2f)
                color = y * 2 <= wide ? street.step(4) : Rgb(0xd03c58);
            canvas.paint(x, top + y, color);
        }
}
// What is seen between the houses.
void ground(Canvas& canvas, int from, int to) {
    for (int y = from; y < to; ++y)
        canvas.rectangle(0, y, canvas.width(), 1,
                         street.blend(0.34f * static_cast<float>(y - from) / static_cast<float>(to - from)));
}

constexpr Ramp heaven{0x05071c, 0x090c30, 0x100f44, 0x1c1458, 0x341c6c, 0x58287c, 0x84347c};
constexpr Ramp glowOfTheCity{0x84347c, 0xa83c80, 0xc84c7c, 0x9c3c80};

void paintFar(Canvas& canvas) {              // single lights, in rows that crowd together
    for (int x = 0; x < canvas.width(); ++x) // the last roofs before the sky
        for (int y = 3 - cellOf(chance(x / 3, 1, 9, 0, 3.9f)); y < 4; ++y)
            canvas.paint(x, y, evening.step(5));
    for (int y = 4; y < 20; ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            canvas.paint(x, y, mix(evening.step(6), evening.step(4), static_cast<float>(y) / 20));
            const float block = noise(static_cast<float>(x) / 8, static_cast<float>(y) / 3, 4, 64);
            if (y % 2 == 0 && chance(x, y, 3) < 0.16f + (block - 0.4f) * 0.8f)
                canvas.paint(x, y, (chance(x, y, 5) < 0.72f ? lamp : rose).blend(chance(x, y, 6)),
                             0.5f + static_cast<float>(y) * 0.025f);
            else if (block < 0.36f)
                canvas.paint(x, y, evening.step(4));
        }
    avenue(canvas, 18, 2, 2, true);
}
void paintMid(Canvas& canvas) {
    int from = 0;
    for (int street : {6, 13, 20, 28}) {
        ground(canvas, from, street);
        const float size = static_cast<float>(street);
        quarter(canvas, {street, 3, 2, 4 + size * 0.1f, 4 + size * 0.1f, 9 + size * 0.25f, 1, street});
        avenue(canvas, street, street == 28 ? 2 : 1, street, street == 28);
        from = street + 1;
    }
}
void paintNear(Canvas& canvas) {
    constexpr int streets[] = {11, 24, 39, 56, 75};
    int from = 0;
    for (int street : streets) {
        ground(canvas, from, street);
        const float size = static_cast<float>(street);
        quarter(canvas, {street, 4 + street / 14, 4, 8 + size * 0.12f, 9 + size * 0.1f, 18 + size * 0.3f, 2, street});
        for (int i = 0; i < 4; ++i)
            if (street < 60 && street > 11)
                landmark(canvas, (i * 137 + street * 61) % 512, street, 17 + street / 5 + i * 2, 5 + street / 12,
                         i % 2 ? 0xf0a050 : 0xd8488c);
        avenue(canvas, street, 2 + street / 30, street);
        from = street + 2;
    }
    // The last houses sink into the first clouds.
    for (int y = 36; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float lump = clouds(static_cast<float>(x) / 32, static_cast<float>(y) / 12, 4, 8, 16) - 0.5f;
            canvas.paint(x, y, cloudDark, stepped(clamp01((static_cast<float>(y) - 38) / 20 + lump * 1.2f), 8, x, y));
        }
    canvas.rectangle(0, canvas.height() - 6, canvas.width(), 6, cloudDark);
}

// The towers of the centre, which rise above the horizon. They stand in the haze of the streets.
void skyscraper(Canvas& canvas, int middle, int half, int tall, int number) {
    const Rgb flood = number % 3 == 0 ? 0xf0a050 : number % 3 == 1 ? 0xd8488c : 0x5c80e8;
    const int foot = canvas.height(), tiers = (tall < 24 ? 2 : 3) + number % 2;
    for (int y = 0; y < tall; ++y) {
        const float down = static_cast<float>(y) / static_cast<float>(tall);
        const int step = std::min(cellOf(std::pow(down, 0.7f) * static_cast<float>(tiers + 1)), tiers);
        const int wide = std::max(half * std::min(step + 1, tiers) / tiers, 1);
        const float from =
            std::pow(static_cast<float>(step) / static_cast<float>(tiers + 1), 1 / 0.7f) * static_cast<float>(tall);
        const float up = clamp01((static_cast<float>(y) - from) / 12), haze = softly(0.45f, 1.1f, down) * 0.75f;
        for (int x = -wide; x <= wide; ++x) {
            const bool pier = (x + 60) % 4 == 0;
            Rgb color = roofs[1].step(x == -wide ? 3 : x > wide / 2 ? 0 : pier ? 2 : 1);
            if (!pier && x > -wide && x < wide && y % 3 && chance((x + 60) / 4, y / 3, number) < 0.34f)
                color = (number % 4 == 2 ? rose : lamp).blend(chance(x / 4, y / 3, number + 3, 0.3f, 0.9f));
            color = mix(color, flood, (1 - up) * (1 - up) * (step > 0 ? 0.55f : 0.2f));
            canvas.paint(middle + x, foot - tall + y,
                         mix(color, glowOfTheCity.step(1), stepped(haze, 8, middle + x, y)));
        }
    }
    for (int y = 1; y < tall / 5; ++y)
        canvas.paint(middle, foot - tall - y, roofs[1].step(4));
    canvas.paint(middle, foot - tall - tall / 5, 0xff5060);
}
struct Tower {
    int place, half, tall;
};
void paintCentre(Canvas& canvas, std::initializer_list<Tower> towers) {
    int number = canvas.width();
    for (const Tower& each : towers)
        skyscraper(canvas, each.place, each.half, each.tall, number++);
}

// Clouds as the view sinks into them; the game stretches them upwards. Somewhere in there are towers.
void paintBlock(Canvas& canvas) {
    static const Ramp haze{0x0e0b2a, 0x161134, 0x211945, 0x32265e, 0x483878, 0x655498};
    Canvas tall(canvas.width(), canvas.height() * 2);
    tall.fill(cloudDark);
    cloudBank(tall, {.ramp = &haze, .top = 0.02f, .size = 70, .seed = 4});
    for (int i = 0; i < 13; ++i) {
        const int left = cellOf(chance(i, 1, 5, 0, 300)), top = cellOf(chance(i, 2, 5, 50, 170)),
                  wide = cellOf(chance(i, 3, 5, 9, 17));
        for (int y = top; y < 200; ++y)
            for (int x = left; x < left + wide; ++x) {
                tall.paint(x, y, cloudDark, 0.62f);
                if ((x - left) % 3 == 1 && y % 4 < 2 && chance(x, y / 4, 6) < 0.22f)
                    tall.paint(x, y, lamp.step(1), 0.7f);
            }
    }
    cloudBank(tall, {.ramp = &haze, .top = 0.5f, .size = 54, .seed = 9, .opacity = 0.6f});
    canvas.copy(tall.scaled(canvas.width(), canvas.height()), 0, 0);
    for (int y = 0; y < canvas.height(); ++y)
        canvas.rectangle(0, y, canvas.width(), 1, cloudDark,
                         std::max(ramped(15, 4, static_cast<float>(y)), ramped(76, 92, static_cast<float>(y))));
}
void paintFlash(Canvas& canvas, int shape) {
    static const Ramp light{0x4c3c9c, 0x7858c8, 0xa888ec, 0xdcc8ff, 0xffffff};
    const float seed = static_cast<float>(shape) * 9 + 2;
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float dx = (static_cast<float>(x) - 29.5f) / 29, dy = (static_cast<float>(y) - 29.5f) / 26;
            const float lump = clouds(static_cast<float>(x) / 13 + seed, static_cast<float>(y) / 11, 4, shape + 3);
            const float heat = 1 - length(dx, dy) + (lump - 0.5f) * 1.1f * (1 - length(dx, dy) * 0.4f);
            if (heat > 0.06f && length(dx, dy) < 1)
                canvas.paint(x, y, light.pick(heat, x, y, 0.7f), stepped(clamp01(heat * 1.1f), 6, x, y));
        }
    lightning(canvas, {.from = {14 + seed, 16},
                       .to = {46 - seed, 42},
                       .width = 1,
                       .unrest = 6,
                       .branches = 3,
                       .seed = shape + 5,
                       .ramp = &light});
}
}

void paintNight(SpriteSheet& sheet) {
    sheet.paint(nightSkyFill,
                [](Canvas& canvas) { canvas.rows([](int y) { return heaven.blend(static_cast<float>(y) / 49); }); });
    sheet.paint(nightHorizon, [](Canvas& canvas) {
        canvas.rows([](int y) { return glowOfTheCity.blend(static_cast<float>(y) / 8); });
    });
    sheet.paintEach(star, [](Canvas& canvas, int faint) {
        constexpr Rgb tints[] = {0xffffff, 0xfff0c8, 0xc8d4ff, 0xffc8e0};
        for (auto [x, y] : {std::pair{1, 0}, {0, 1}, {2, 1}, {1, 2}})
            if (faint < 2)
                canvas.paint(x, y, tints[faint], faint ? 0.3f : 0.5f);
        canvas.paint(1, 1, tints[faint], 1 - static_cast<float>(faint) * 0.16f);
    });
    sheet.paint(nightLargePlanet, [](Canvas& canvas) {
        paintGreatPlanet(canvas, {.at = canvas.middle(),
                                  .radius = 37.3f,
                                  .haze = 0x341c6c,
                                  .sunk = 0.2f,
                                  .air = 0xffd0c0,
                                  .sun = {-0.62f, 0.38f, 0.69f}});
    });
    auto moons = [&](std::span<const Rect> frames, World world) {
        sheet.paintEach(frames, [=](Canvas& canvas, int beaten) { paintMoon(canvas, world, beaten); });
    };
    moons(smallPlanetFire, World::fire);
    moons(smallPlanetIce, World::ice);
    moons(smallPlanetWater, World::water);
    sheet.paint(cityEdgeLeft, [](Canvas& canvas) {
        paintCentre(canvas, {{98, 3, 15},
                             {85, 4, 23},
                             {38, 6, 41},
                             {66, 5, 32},
                             {10, 9, 49},
                             {52, 4, 20},
                             {26, 5, 27},
                             {75, 3, 13},
                             {108, 2, 9}});
    });
    sheet.paint(cityEdgeRight, [](Canvas& canvas) {
        paintCentre(canvas, {{8, 2, 9},
                             {22, 3, 15},
                             {44, 4, 14},
                             {62, 5, 26},
                             {92, 6, 35},
                             {78, 4, 19},
                             {118, 6, 43},
                             {150, 8, 49},
                             {168, 6, 37},
                             {134, 6, 28},
                             {104, 4, 21},
                             {34, 2, 11},
                             {54, 3, 13},
                             {71, 3, 16}});
    });
    sheet.paint(cityBlock, paintBlock);
    sheet.paintEach(cloudFlash, paintFlash);
    sheet.paint(nightGroundFar, paintFar);
    sheet.paint(nightGroundMid, paintMid);
    sheet.paint(nightGroundNear, paintNear);
}
