#include "Skyline.h"

#include "Noise.h"

namespace painter {
namespace {
constexpr Ramp warm{0x6c3c30, 0xb87038, 0xf0ac48, 0xffdc80, 0xfff4c8, 0xffffff}, cold{0x4c5cb0, 0x88a0e0, 0xc8d4ff},
    rose{0x5c1458, 0x9c2474, 0xd84088, 0xf870a0, 0xffa8bc}, mint{0x061c34, 0x0c4454, 0x187c74, 0x3cb890, 0x86e0b0},
    amber{0x34103a, 0x742444, 0xbc4c30, 0xf08a1c, 0xffbe30};

// A tower's kind is the light in its windows and the light that its terraces throw up.
struct Kind {
    const Ramp* lamps;
    Rgb flood;
};
constexpr Kind kinds[] = {
    {&warm, 0xf0a050}, {&warm, 0xd8488c}, {&cold, 0x5c80e8}, {&rose, 0xb050c0}, {&warm, 0x40b0a0}};
constexpr int frontRow = 100; // numbers of the towers in front begin here

Rgb haze(const Skyline& look) {
    return mix(look.darkMist, look.mist, look.lights);
}

// A pixel of a wall, counted from its left edge and from the tower's top.
struct Spot {
    int x, wide, down, tier;
    bool roof, window;
};
Rgb byMoonlight(const Skyline& look, const Spot& spot) {
    const int shade = spot.wide - 1 - spot.wide / 3;
    if (spot.roof)
        return look.moonlit->step(spot.x > shade ? 3 : 4);
    if (spot.x > shade)
        return look.moonlit->step(0);
    if (spot.x == 0 && spot.down < 3 * spot.tier)
        return look.moonlit->step(2);
    return look.moonlit->step(spot.window ? 0 : 1);
}

void tower(Canvas& strip, const Skyline& look, int left, int wide, int number) {
    auto luck = [&](int what, float from, float to) { return chance(number, what, look.seed, from, to); };
    auto put = [&](int x, int y, Rgb color) { strip.put((left + x) % strip.width(), y, pixelOf(color)); };
    const bool front = number >= frontRow, close = look.widest > 20;
    const int top = cellOf(luck(2, look.highest, look.lowest) + (front ? look.lowest / 2 : 0));
    const int tier = 2 + cellOf(look.widest * luck(3, 0.1f, 0.26f)), style = number % 3;
    const int pane = close ? 4 : 2, storey = close ? 4 : 3; // a window and the wall beside it; and above it
    const Kind& kind = kinds[std::min(cellOf(luck(4, 0, 5)), 4)];
    auto insetOf = [&](int step) {
        return style == 0 ? wide * (3 - step) / 8 : step ? 0 : wide / (style == 1 ? 5 : 12);
    };
    const Rgb mast = look.moonlit ? look.moonlit->step(2) : mix(look.wall->step(3), kind.flood, look.lights * 0.7f);
    for (int y = std::max(top - tier, 0); y < top && style == 0; ++y)
        put(wide / 2, y, mast);
    for (int y = std::max(top, 0); y < strip.height(); ++y) {
        int down = y - top, step = std::min(down / tier, 3), floor = down / storey;
        int inset = insetOf(step), above = step ? insetOf(step - 1) : wide;
        float flood = step < 3 ? static_cast<float>(down % tier) / static_cast<float>(tier) * look.lights : 0;
        float mist = softly(look.mistFrom, look.mistTo, static_cast<float>(y)) * 0.6f + (front ? 0 : 0.14f);
        for (int x = inset; x < wide - inset; ++x) {
            float light = x == inset ? 0.5f : x > wide - inset - 2 - wide / 7 ? 0.06f : x % pane ? 0.2f : 0.3f;
            if (step < 3 && down % tier == 0) // the stars shine on its roofs
                light += 0.27f * (1 - look.lights);
            Rgb color = mix(look.wall->pick(light, x, y, 0.3f), kind.flood, flood * flood * 0.7f);
            bool window = x > inset && x < wide - inset - 1 && x % pane >= pane / 2 && down % storey > 1;
            if (look.moonlit)
                color = byMoonlight(look, {.x = x - inset,
                                           .wide = wide - 2 * inset,
                                           .down = down,
                                           .tier = tier,
                                           .roof = step < 3 && down % tier == 0 && (x < above || x >= wide - above),
                                           .window = window});
            bool busy = chance(number, floor, look.seed + 3) < 0.2f || chance(number, x / pane, look.seed + 4) < 0.2f;
            if (window && chance(x / pane + number * 31, floor, look.seed + 5) < (busy ? 0.8f : 0.24f) * look.lights)
                color = kind.lamps->blend(chance(x / pane + number, floor, look.seed + 6, 0.25f, 0.9f));
            if (look.moonlit && window && chance(x / pane + number * 31, floor, look.seed + 7) < 0.009f) // a candle
                color = warm.step(down % storey == storey - 1 && x % pane == pane / 2 ? 3 : 1);
            put(x, y, mix(color, haze(look), stepped(mist, 7, x + left, y)));
        }
    }
    if (!close || !front || wide <= 20 || number % 2 == 0)
        return;
    // A neon sign in made-up letters
    const Ramp& tube = number / 2 % 3 == 0 ? rose : number / 2 % 3 == 1 ? mint : amber;
    for (int y = 0; y < 26; ++y)
        for (int x = 0; x < 9; ++x) {
            bool rim = x == 0 || x == 8 || y == 0 || y == 25, stroke = x > 1 && x < 7 && y % 6 > 1;
            int step = rim ? 1 : stroke && chance(x / 2 + number * 7, y / 2, 4) < 0.7f ? 2 : 0;
            const Rgb board = look.moonlit ? look.moonlit->step(rim) : look.wall->step(1);
            put(wide - 4 + x, top + tier + 2 + y, mix(board, tube.step(step * 2), look.lights));
        }
}
}

void skyline(Canvas& canvas, const Skyline& look) {
    canvas.rectangle(0, cellOf(look.lowest) + 1, canvas.width(), canvas.height(),
                     mix(look.wall->step(1), haze(look), 0.5f));
    for (int first : {0, frontRow})
        for (int left = 0, wide, number = first; left < canvas.width() - 3; left += wide, ++number) {
            wide = std::min(cellOf(look.widest * chance(number, 1, look.seed, 0.5f, 1)), canvas.width() - left);
            tower(canvas, look, left + (first ? 9 : 0), wide, number);
        }
}
}
