/*
 * Paints the wooded hillside above the river and the slope where it ends. Terraces go on from far
 * to near, each one as dark ground, then palms, then bushes, then mist, so that whatever is nearer
 * covers what lies behind. The ravines are cut in afterwards, and the river comes last because it
 * mirrors the finished bank. Noise periods and repeated painting past the edges make the picture
 * join itself after 1024 columns. The last hill is then put together from columns of the finished
 * hillside and gets bushes of its own along the slope.
 */
#include "parts.h"

using namespace sheets::water_c;

namespace {
constexpr float width = 1024; // of the hillside, which tiles
constexpr Rgb haze = 0x5c9490;
// Without the brightest greens, so that what flies before it is seen
constexpr Ramp foliage{0x06141c, 0x0b262a, 0x123e38, 0x245c3e, 0x447a40, 0x76983e};
// First row of water; the 32 rows from here to the lower edge belong to it.
constexpr int river = 288;

// Whatever reaches over an edge comes in at the other one.
void wrapped(float x, float reach, const std::function<void(float x)>& paint) {
    // With x 1000 and reach 60 it paints at -24 and at 1000, but not at 2024. The reach has to
    // cover all that paint draws, or a piece is missing at the other edge.
    for (float round : {-width, 0.0f, width})
        if (x + round > -reach && x + round < width + reach)
            paint(x + round);
}

// How far the tops rise and fall: the farthest ones hide under the status bar.
float crestAt(float x, float top, int seed) {
    // The period 16 is 1024 / 64. The swing grows with the row but is capped: about 18 up or down
    // for the terrace at 17, and 31 from the second one on.
    return (clouds(x / 64, 3, 2, seed, 16) - 0.5f) * std::min(30 + top * 0.4f, 62.0f);
}

// Terraces of trees, the farther ones paler; mist gathers at the foot of each.
struct Terrace {
    // Rows of the crest and of the lowest bushes, then the size of bushes and leaves, the share of
    // haze mixed in, and the brightness at the crest.
    float top, foot, radius, leaf, haze, light;
    int palms;
};
// The order is from far to near, and hillside relies on it: it sets the temple before the second
// entry and leaves the mist off the last.
constexpr Terrace terraces[] = {{17, 84, 11, 3.6f, 0.56f, 0.4f, 8},
                                {88, 140, 14, 4.6f, 0.38f, 0.38f, 7},
                                {150, 206, 18, 5.6f, 0.2f, 0.35f, 6},
                                {222, 284, 22, 7, 0.04f, 0.3f, 0}};

void paintTerrace(Canvas& canvas, const Terrace& terrace, int seed) {
    Ramp ramp = foliage.tinted(haze, terrace.haze);
    auto crest = [&](float x) { return crestAt(x, terrace.top, seed); };
    // Palms come before the bushes, which then hide the lower trunks.
    for (int i = 0; i < terrace.palms; ++i) {
        float x = (static_cast<float>(i) + chance(i, seed, 2, 0.1f, 0.9f)) * width / static_cast<float>(terrace.palms);
        float top = terrace.top + crest(x) - terrace.radius * chance(i, seed, 3, 0.9f, 1.7f);
        wrapped(x, 60, [&](float at) {
            palm(canvas, ramp, {at + 6, terrace.foot}, {at, top}, terrace.radius * 1.9f, i + seed);
        });
    }
    constexpr int rows = 4;
    for (int row = 0; row < rows; ++row) {
        float down = static_cast<float>(row) / (rows - 1), step = terrace.radius * 1.15f;
        // Bushes stand closer than their own width: a radius of 11 gives steps of 12.65 and so 80
        // bushes in a row.
        int count = static_cast<int>(width / step);
        for (int i = 0; i < count; ++i) {
            // A number of its own for each bush: 131 is more than the 80 in the longest row, and
            // 977 more than all four rows together use.
            int one = i + row * 131 + seed * 977;
            float x = (static_cast<float>(i) + chance(one, 1, 1)) * width / static_cast<float>(count);
            // The first row follows the crest, the last is level at the foot, and those between
            // pass from one to the other.
            float y = mix(terrace.top + crest(x), terrace.foot, down) + chance(one, 2, 1, -4, 4);
            float radius = terrace.radius * chance(one, 3, 1, 0.75f, 1.25f);
            float light = terrace.light - down * 0.1f + chance(one, 4, 1, -0.07f, 0.09f);
            wrapped(x, radius * 2, [&](float at) {
                clump(canvas, ramp, {at, y + radius * 0.4f}, radius, terrace.leaf, light, one);
            });
        }
    }
}

void layMist(Canvas& canvas, float from, float to, float strength, int seed) {
    for (int y = static_cast<int>(from); y < static_cast<int>(to); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float drift = clouds(static_cast<float>(x) / 64, static_cast<float>(y) / 18, 3, seed, 16) - 0.5f;
            float amount = softly(from, to, static_cast<float>(y) + drift * 30) * strength;
            // Empty pixels stay empty, so no mist hangs in the sky above the crest.
            if (canvas.at(x, y).alpha)
                canvas.paint(x, y, haze, stepped(amount + drift * 0.2f * amount, 7, x, y));
        }
}

// A temple that the forest has taken back.
void paintTemple(Canvas& canvas, Vec2 top) {
    static const Ramp stone = ramps::seaRock.tinted(haze, 0.2f);
    constexpr int tiers = 6, tierHeight = 12;
    auto block = [&](float left, float right, float upper, float lower, float light) {
        for (int y = cellOf(upper); y < cellOf(lower); ++y)
            for (int x = cellOf(left); x < cellOf(right); ++x) {
                float down = static_cast<float>(y) - upper, side = (static_cast<float>(x) - left) / (right - left);
                // Courses are four rows high with a joint every eight columns, shifted by four in
                // every other course. The 900 keeps the remainder positive.
                int course = cellOf(down / 4), joint = (x + course % 2 * 4 + 900) % 8;
                // The top row catches light, the right side lies darker, and joints and the last
                // row of each course are drawn as grooves.
                float tone =
                    light + (down < 1 ? 0.32f : 0) - side * 0.3f - (joint == 0 || cellOf(down) % 4 == 3 ? 0.12f : 0);
                tone += (clouds(static_cast<float>(x) / 9, static_cast<float>(y) / 7, 3, 6) - 0.5f) * 0.5f;
                canvas.put(x, y, pixelOf(stone.pick(tone, x / 2, y, 0.2f)));
            }
    };
    for (int tier = 0; tier < tiers; ++tier) {
        float half = 24 + static_cast<float>(tier) * 13, y = top.y + 20 + static_cast<float>(tier * tierHeight);
        block(top.x - half, top.x + half, y, y + tierHeight, 0.6f);
    }
    // 24 steps of three rows make 72, the height of six tiers of twelve. Change one and the other
    // has to follow.
    for (int step = 0; step < tiers * 4; ++step) { // the stairs
        float y = top.y + 20 + static_cast<float>(step) * 3;
        canvas.rectangle(cellOf(top.x) - 9, cellOf(y), 18, 1, stone.step(5));
        canvas.rectangle(cellOf(top.x) - 9, cellOf(y) + 1, 18, 2, stone.step(2));
    }
    block(top.x - 17, top.x + 17, top.y + 3, top.y + 20, 0.62f);
    block(top.x - 21, top.x + 21, top.y, top.y + 4, 0.75f);
    canvas.rectangle(cellOf(top.x) - 5, cellOf(top.y) + 8, 10, 12, stone.step(0));
    canvas.rectangle(cellOf(top.x) - 2, cellOf(top.y) + 13, 4, 7, 0xe0a850); // somebody has left a light
    canvas.rectangle(cellOf(top.x) - 1, cellOf(top.y) + 14, 2, 6, 0xfff0b0);
    for (int i = 0; i < 26; ++i) {
        // The room widens with the tiers, so the bushes sit along the stepped outline, left and
        // right in turn.
        float down = chance(i, 1, 14, 8, 92), half = 12 + down * 1.05f, side = i % 2 ? 1.0f : -1.0f;
        clump(canvas, foliage.tinted(haze, 0.42f), top + Vec2{side * half * chance(i, 2, 14, 0.5f, 1.1f), down},
              chance(i, 3, 14, 3, 8), 3.6f, 0.42f, i);
    }
}

// Wet rock where the waterfalls come down; the game lays the water over it.
struct Ravine {
    float middle, half, top;
};
constexpr Ravine ravines[] = {{186, 52, 16}, {610, 16, 18}, {818, 13, 183}};

void paintRavine(Canvas& canvas, const Ravine& ravine, int seed) {
    static const Ramp wet{0x060e1c, 0x0c1c2c, 0x16303e, 0x244a52, 0x3c6a6c, 0x6c9890, 0xb0d0b8};
    painter::rock(canvas, {.ramp = &wet, .lump = 32, .rim = 8, .depthShade = 0.1f, .ragged = 2, .seed = seed},
                  [&](float x, float y) {
                      // The smaller of the two depths counts: the walls bound it at the sides and
                      // the sill at the top, while below it runs on until the river covers it.
                      float side = ravine.half - std::fabs(x - ravine.middle) + (noise(y / 17, 4, seed) - 0.5f) * 9;
                      return std::min(side, y - ravine.top);
                  });
    // Bushes hang in from both sides
    for (int i = 0; i < 44; ++i) {
        // Farther down means nearer: from top to bottom the bushes grow from 6 towards 13 and lose
        // their haze, as the terraces beside them do.
        float y = ravine.top + chance(i, 1, seed) * (292 - ravine.top), near = y / 290;
        float side = i % 2 ? 1.0f : -1.0f, radius = 6 + near * 7;
        clump(canvas, foliage.tinted(haze, 0.5f * (1 - near)),
              {ravine.middle + side * (ravine.half + radius * chance(i, 2, seed, 0.2f, 0.9f)), y}, radius, 3 + near * 3,
              0.34f - near * 0.08f, i + seed);
    }
    // The water comes over a sill between two thickets
    Ramp above = foliage.tinted(haze, ravine.top > 99 ? 0.2f : 0.5f);
    for (int i = 0; i < 10; ++i) {
        float side = i % 2 ? 1.0f : -1.0f, out = static_cast<float>(i / 2) * 6, radius = 10 - out * 0.16f;
        clump(canvas, above, {ravine.middle + side * (ravine.half + 3 + out), ravine.top + 2 - chance(i, 5, seed) * 8},
              radius, 3.6f, 0.4f, i + seed);
    }
}

void paintRiver(Canvas& canvas) {
    // Reads rows 286 up to 243 and writes only from 288 down, so it can work on the same canvas.
    for (int y = river; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float near = static_cast<float>(y - river), px = static_cast<float>(x);
            // The bank stands on its head in it
            Rgb bank = colorOf(canvas.at(x, river - 2 - static_cast<int>(near * 1.4f)));
            float wave = clouds(px / 16, near / 2.2f + 9, 3, 5, 64) - 0.5f,
                  long_ = clouds(px / 32, near / 4 + 3, 2, 8, 32) - 0.5f;
            Rgb water = water::sea.pick(0.22f + near * 0.005f + wave * 0.5f + long_ * 0.3f, x, y, 0.2f);
            canvas.put(x, y, pixelOf(mix(water, bank, wave > 0.12f ? 0.0f : 0.3f)));
        }
}

Canvas hillside() {
    Canvas canvas(static_cast<int>(width), 320);
    int seed = 3;
    for (const Terrace& terrace : terraces) {
        if (&terrace == &terraces[1])
            paintTemple(canvas, {424, 46});
        // The dark under the trees
        Rgb shade = mix(foliage.step(0), haze, terrace.haze * 0.7f);
        for (int x = 0; x < canvas.width(); ++x) {
            // Has to use the same seed as paintTerrace, or ground and bushes would follow
            // different crests. Starting six rows lower leaves the outline to the leaves.
            int top = static_cast<int>(terrace.top + crestAt(static_cast<float>(x), terrace.top, seed));
            canvas.rectangle(x, top + 6, 1, 320, shade);
        }
        paintTerrace(canvas, terrace, seed);
        // Laid before the next terrace is painted, so that it veils only what lies behind that
        // one.
        if (&terrace != std::end(terraces) - 1)
            layMist(canvas, terrace.top + 14, terrace.foot + 26, 0.5f, seed);
        seed += 4;
    }
    // The last light falls in slantwise
    for (int y = 0; y < river; ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            // Each row down moves the shafts 0.7 columns to the left. A full width is 16 cells,
            // the period of the noise, so they join at the edges.
            float across = (static_cast<float>(x) + static_cast<float>(y) * 0.7f) / 64;
            float shaft = ramped(0.56f, 0.74f, noise(across, 2, 12, 16)) * ramped(230, 60, static_cast<float>(y));
            if (shaft > 0 && canvas.at(x, y).alpha)
                canvas.lighten(x, y, 0xf0c070, stepped(shaft * 0.24f, 16, x, y));
        }
    for (const Ravine& ravine : ravines)
        paintRavine(canvas, ravine, static_cast<int>(ravine.middle));
    paintRiver(canvas);
    return canvas;
}

// The hill falls away to the right; its trees close it.
Canvas lastHill(const Canvas& whole) {
    constexpr int clear = 112; // up to the first ravine; from there on the same trees come back
    Canvas canvas(254, 300);
    // Column 111 is followed by 112, then 111 again and so back to 0 at 224, where it stays. Rows
    // start at 20, which puts the river at row 268 here.
    for (int x = 0; x < canvas.width(); ++x)
        canvas.copy(whole.cut(x < clear ? x : std::max(2 * clear - x, 0), 20, 1, 300), x, 0);
    auto slope = [](float y) {
        return 46 + std::pow(ramped(0, 300, y), 1.25f) * 168 + (noise(y / 40, 2, 3) - 0.5f) * 34;
    };
    for (int y = 0; y < 300; ++y)
        for (int x = 0; x < canvas.width(); ++x)
            if (static_cast<float>(x) > slope(static_cast<float>(y)))
                canvas.erase(x, y);
    for (int i = 0; i < 150; ++i) {
        float y = 4 + static_cast<float>(i) * 1.82f, near = y / 290, radius = 8 + near * 10;
        // Keeps bushes out of the water. The lower bound for x holds their middles 2.2 radii from
        // the left edge, where the columns are still those of the hillside.
        if (y < 268)
            clump(canvas, foliage.tinted(haze, 0.5f * (1 - near)),
                  {std::max(slope(y) - chance(i, 1, 5) * radius * 1.6f, radius * 2.2f), y}, radius, 3.4f + near * 3.4f,
                  0.4f - near * 0.1f, i);
    }
    return canvas;
}
}

void paintJungle(SpriteSheet& sheet) {
    Canvas whole = hillside();
    sheet.place(jungleBackground, halfWide(whole));
    sheet.place(mountainExtremity, halfWide(lastHill(whole)));
}
