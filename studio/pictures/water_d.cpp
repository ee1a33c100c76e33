// The lake at the end of the Water world, after sunset.

#include "Painter.h"
#include "Water.h"
#include "Worlds.h"
#include "sheet_water_d.h"

using namespace sheets::water_d;

namespace {
// ---- The sky; the game draws it higher than it is painted, and its right third again over the planets ----

void paintSky(Canvas& canvas) {
    // Clouds and stars end here; to the right there are only the gradient and the long bands, so
    // that part can be shown again elsewhere without repeating a cloud.
    constexpr float plainFrom = 330;
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x), py = static_cast<float>(y), down = py / 90;
            // The first coordinate is fixed, so a band has the same strength over the whole width.
            float streak = clouds(3, py / 4.5f, 2, 4) - 0.5f; // long bands over the whole sky
            float light = 0.02f + std::pow(down, 1.3f) * 0.94f + streak * 0.08f;
            Rgb color = water::dusk.pick(light, x, y, 0.7f);
            // Torn clouds, lit from below
            float room = ramped(plainFrom, plainFrom - 90, px) * ramped(0, 40, px);
            // Cells of 52 by 7 pull the clouds flat; what rises above 0.56 is cloud.
            float cover = clouds(px / 52 + 7, py / 7, 4, 11) + ramped(0, 40, py) * 0.05f - 0.56f;
            if (room > 0 && cover * room > 0.02f) {
                // The same noise two rows lower. Where it is thinner there, the pixel lies on an
                // underside and gets brighter. Change both calls together, or the light no longer
                // fits the shapes.
                float lower = clouds(px / 52 + 7, (py + 2) / 7, 4, 11) - 0.56f;
                color = mix(color, water::storm.blend(down * 0.6f + (cover - lower) * 3.4f + 0.1f),
                            stepped(std::min(cover * room * 9, 0.8f), 5, x, y));
            }
            canvas.put(x, y, pixelOf(color));
        }
    for (int i = 0; i < 60; ++i) { // the first stars
        // Two chances multiplied keep the stars mostly near the top, where the sky is darkest.
        int x = static_cast<int>(chance(i, 1, 9) * plainFrom),
            y = static_cast<int>(chance(i, 2, 9) * chance(i, 3, 9) * 44);
        canvas.lighten(x, y, 0xc8e8ff, chance(i, 4, 9, 0.2f, 0.7f));
    }
}

// ---- The water: 21 lines of their own speed. Two of them meet in one colour: light at the horizon, then darker ----

constexpr float lines = 21;
float lightAt(float line) {
    return 0.3f + 0.42f * std::exp(-line / 2.4f) - line * 0.0055f;
}
// The light at the start of the line below. With -1 it is the colour of the horizon, which the far
// shore needs for its last row.
Rgb between(int upperLine) {
    return water::sea.blend(lightAt(static_cast<float>(upperLine + 1)));
}

void paintLine(Canvas& canvas, int line) {
    float near = static_cast<float>(line) / (lines - 1), width = static_cast<float>(canvas.width());
    int count = static_cast<int>(mix(92, 15, std::sqrt(near))); // of ripples over the width
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float px = static_cast<float>(x) / width * static_cast<float>(count), py = static_cast<float>(y);
            // A line is ten rows high. At rows 0 and 9 only 0.16 of the waves is left, from 3 to 6
            // they are full, so neighbouring lines meet in nearly plain colour.
            float calm = std::min({py + 0.4f, 9.4f - py, 2.5f}) / 2.5f; // at the seams
            float thick = 0.9f - near * 0.55f;
            float swell = clouds(px, py * thick + 4, 3, line * 9 + 1, count) - 0.5f;
            float fine = noise(px * 3, py * (thick + 0.3f) + 8, line * 9 + 4, count * 3) - 0.5f;
            // The difference to the row below lights one flank of a wave and darkens the other.
            float slope = swell - (clouds(px, (py + 1) * thick + 4, 3, line * 9 + 1, count) - 0.5f);
            // A tenth of a line per row, so the gradient runs on into the next picture without a
            // step.
            float light = lightAt(static_cast<float>(line) + py / 10);
            light += (swell * (0.3f + near * 0.22f) + slope * 0.5f + fine * 0.1f) * calm;
            // The condition on calm keeps crests out of the first and last row, where they would
            // show the seam.
            if (swell + fine * 0.5f > 0.25f - near * 0.03f && calm > 0.5f) // a crest catches the last light
                light += 0.16f + (1 - near) * 0.1f;
            canvas.put(x, y, pixelOf(water::sea.pick(light, x, y, 0.3f)));
        }
}

// Drawn with single strokes, as small as it is.
void farPalm(Canvas& canvas, Vec2 top, float foot, Rgb color, int seed) {
    float lean = chance(seed, 1, 2, -3, 3);
    canvas.line(top.x, top.y, top.x + lean, foot, color);
    for (int i = 0; i < 7; ++i) {
        // Seven fronds of two strokes each. The middle one stays above the top of the trunk, while
        // the outer ones rise 0.8 and then hang 3.4 below it.
        float side = (static_cast<float>(i) - 3) / 3, reach = chance(seed, i, 3, 4.5f, 6.5f);
        Vec2 bend = top + Vec2{side * reach * 0.7f, -2.2f * (1 - side * side) - 0.8f};
        Vec2 tip = top + Vec2{side * reach * 1.1f, std::fabs(side) * 3.4f - 1.6f * (1 - std::fabs(side))};
        canvas.line(top.x, top.y, bend.x, bend.y, color);
        canvas.line(bend.x, bend.y, tip.x, tip.y, color);
    }
}

// The far shore stands before the sky, which is seen between its hills.
void paintShore(Canvas& canvas) {
    constexpr float width = 512, foot = 72;
    static const Ramp farHill{0x1c4456, 0x2c5c68, 0x447876, 0x6c9484}, nearHill{0x0a1c2c, 0x102c3a, 0x1a4048, 0x2c5a56};
    // The number of cells is also the period, so the hills join after 512 columns. With a height
    // of 30 the tops lie between rows 64 and 34.
    auto hills = [&](float x, int seed, int cells, float height) {
        float cell = x / width * static_cast<float>(cells);
        return foot - height * (0.25f + clouds(cell, 3, 3, seed, cells));
    };
    // Only partly opaque and fading out towards row 8, so the sky of the game shows through.
    for (int y = 0; y < 72; ++y) // light over the horizon
        for (int x = 0; x < canvas.width(); ++x)
            if (float glow = ramped(8, 62, static_cast<float>(y)); glow > 0)
                canvas.put(x, y, pixelOf(water::dusk.blend(0.55f + glow * 0.45f), stepped(glow * 0.95f, 16, x, y)));
    for (int x = 0; x < canvas.width(); ++x) {
        float px = static_cast<float>(x);
        float top = hills(px, 5, 8, 30);
        for (int y = static_cast<int>(top); y < 72; ++y) {
            // The first rows under the outline are brighter, like a lit ridge; farther down the
            // stone darkens and then pales towards the water.
            float deep = static_cast<float>(y) - top,
                  fold = clouds(px / 16, static_cast<float>(y) / 6, 3, 9, 32) - 0.5f;
            Rgb stone = farHill.pick(0.5f + fold * 0.8f - deep * 0.01f + (deep < 1.5f ? 0.25f : 0), x, y, 0.3f);
            canvas.put(
                x, y,
                pixelOf(mix(stone, Rgb(0xc4b894), stepped(ramped(48, 72, static_cast<float>(y)) * 0.6f, 8, x, y))));
        }
    }
    for (int i = 0; i < 150; ++i) { // trees along the water, in groups
        float x = (static_cast<float>(i) + chance(i, 1, 3)) * width / 150, grove = clouds(x / 32, 7, 2, 3, 16);
        // Dense groves have bigger trees and may climb the bank, by up to 14 rows; thin ones stay
        // at the water.
        float radius = 2.4f + grove * 4.4f,
              y = 70 - radius * 0.6f - std::max(grove - 0.45f, 0.0f) * 26 * chance(i, 2, 3);
        for (float round : {-width, 0.0f, width}) {
            // The palm goes first, so the bush hides its foot.
            if (grove > 0.5f && chance(i, 4, 3) > 0.66f)
                farPalm(canvas, {x + round, y - 5 - chance(i, 3, 3) * 11}, 71, nearHill.step(i % 3 ? 0 : 1), i);
            clump(canvas, nearHill, {x + round, y}, radius, 2.2f, 0.5f, i);
            canvas.rectangle(static_cast<int>(x + round - radius), static_cast<int>(y), static_cast<int>(radius * 2),
                             72 - static_cast<int>(y), nearHill.step(0), 0.6f);
        }
    }
    for (int x = 0; x < canvas.width(); ++x) { // mist on the water
        float mist = clouds(static_cast<float>(x) / 32, 2, 3, 13, 16);
        for (int y = 60; y < 72; ++y)
            if (float amount = ramped(60 + mist * 10, 72, static_cast<float>(y)); amount > 0)
                canvas.paint(x, y, between(-1), stepped(amount * 0.9f, 6, x, y));
        // Painted last and opaque: this row has to match the start of the first water line
        // exactly.
        canvas.put(x, 71, pixelOf(between(-1)));
    }
}

// ---- Stones, each with the water it stands in ----

constexpr int waterLines[] = {10, 12, 7}; // above the lower edge, as the game lays the reflection

Canvas stoneAboveWater(int kind) {
    static const Ramp wet{0x081420, 0x14283a, 0x244450, 0x40646a, 0x6a8a84, 0xa4b4a0, 0xe4dcbc};
    Material face = stone(wet, 7, kind + 2);
    face.shine = 0.6f;
    // The old relief is copied into the new one before it is replaced. Height 0 is the water line,
    // since the model is placed there, so the stone is darkest up to 2 above the water and dry
    // from 7.
    face.relief = [grain = face.relief](Vec3 p) { return grain(p) * 0.7f + 0.06f - ramped(7, 2, p.y) * 0.28f; };
    face.markings = [](Vec3 p) {
        // Height helps the weed: 20 above the water the noise has to pass only 0.48 instead of
        // 0.72. Elsewhere null keeps the colours of the stone.
        return clouds(p.x / 7 + 20, p.y / 5 + 20, 2, 8) + p.y * 0.012f > 0.72f ? &water::weed : nullptr;
    };
    Model model;
    switch (kind) {
    case 0:
        model.add(rough(ellipsoid({0, 0, 0}, {34, 15, 16}), 3, 11, 4), face);
        // Melted in, the second lump flows into the first; the last kind adds its two separately
        // and stays a pair.
        model.melt(4, rough(ellipsoid({-14, 7, 2}, {15, 9, 10}), 2, 9, 6), face);
        break;
    case 1:
        model.add(rough(cone({2, -8, 0}, {-5, 24, 0}, 25, 4), 3.4f, 9, 5), face);
        model.melt(4, rough(ellipsoid({17, -2, 3}, {15, 9, 10}), 2.4f, 8, 7), face);
        break;
    default:
        model.add(rough(sphere({-16, 4, 0}, 17), 3, 9, 8), face);
        model.add(rough(ellipsoid({17, 0, 4}, {17, 12, 12}), 2.6f, 8, 9), face);
    }
    Canvas canvas(80, 40);
    float line = 40 - static_cast<float>(waterLines[kind]);
    place(canvas, model, {40, line});
    // Cut at the water line here, because the reflection uses this canvas too and may hold only
    // what stands above it.
    for (int y = 0; y < 40; ++y)
        for (int x = 0; x < 80; ++x)
            if (static_cast<float>(y) >= line)
                canvas.erase(x, y);
    return canvas;
}

void paintStone(Canvas& canvas, int kind) {
    Canvas rock = stoneAboveWater(kind);
    int line = 40 - waterLines[kind];
    canvas.stamp(rock, 0, 0);
    // Its foot is round: wet and dark in front, with foam where the water touches it
    int left = 0, right = 79;
    // Looks for both ends of the stone in the last dry row. There must be stone in that row, or
    // the search would leave the canvas, so a new shape has to cross the water line.
    while (!rock.solid(left, line - 1))
        ++left;
    while (!rock.solid(right, line - 1))
        --right;
    for (int x = left; x <= right; ++x) {
        // Runs from -1 to 1 between the ends. The root turns it into a half round, which hangs up
        // to three rows below the line in the middle and none at the ends.
        float side = static_cast<float>(2 * x - left - right) / static_cast<float>(right - left);
        float chop = noise(static_cast<float>(x) / 3.5f, 2, kind);
        int foot = line + cellOf(std::sqrt(1 - side * side) * 3.4f);
        // Takes its colour from two rows above the last dry one and darkens it, so the wet foot
        // keeps the pattern of the stone.
        for (int y = line - 1; y < foot; ++y)
            canvas.paint(x, y, mix(colorOf(rock.at(x, line - 3)), Rgb(0x06101c), 0.6f));
        canvas.paint(x, foot, chop > 0.42f ? 0xf0f4e0 : 0x8cbcb4);
        if (chop > 0.58f)
            canvas.paint(x, foot + 1, 0xb8d8cc, 0.8f);
    }
    // Ripples around the stone; taking 3 from the depth keeps them inside the canvas.
    for (int i = 0; i < 9; ++i) {
        float x = chance(i, kind, 5, 4, 62),
              y = static_cast<float>(line) + 1 + chance(i, kind, 6) * static_cast<float>(waterLines[kind] - 3);
        canvas.line(x, y, x + chance(i, kind, 7, 5, 14), y, i % 2 ? 0xa4ccc4 : 0x4c8c90, 0.75f);
    }
}

// ---- What moves on the water ----

void paintReflex(Canvas& canvas) {
    for (int i = 0; i < 420; ++i) {
        // The power crowds the dashes at the top: half of them fall in the first 35 of 130 rows.
        // The room narrows from 72 to 29 on the way down.
        float down = std::pow(chance(i, 1, 4), 1.9f), y = down * 130, room = 72 * (1 - down * 0.6f);
        // Three chances added gather around the middle and thin out towards -1 and 1.
        float aside = (chance(i, 2, 4) + chance(i, 3, 4) + chance(i, 4, 4) - 1.5f) / 1.5f;
        float x = 75 + aside * room, half = 2 + down * 3 * chance(i, 5, 4);
        canvas.rectangle(static_cast<int>(x - half), static_cast<int>(y), static_cast<int>(half * 2), 1, 0xffffff);
    }
}

void paintWake(Canvas& canvas, int frame) {
    // Frames 0 to 3 are the low wake and those from 4 on the high one; both run through the same
    // four phases.
    bool fountain = frame >= 4;
    float phase = static_cast<float>(frame % 4) / 4, highest = fountain ? 28.0f : 11.0f;
    auto crest = [&](float x) { // rises behind the ship, on the right, and runs out to the left
        float back = (68 - x) / 68, shape = ramped(0, 0.16f, back) * std::pow(1 - back, 0.9f);
        // A phase moves the crest 13.5 columns to the left. Four of them make six cells, the
        // period of the noise, so the outline loops.
        float run = x / 9 + phase * 6 + 30;
        return highest * shape * (0.45f + noise(run, 3, 4, 6) * 0.75f) + (fountain ? 2.0f : 1.0f);
    };
    for (int x = 0; x < 68; ++x) {
        float px = static_cast<float>(x), top = crest(px), thin = ramped(0, 20, px);
        for (int y = 29; y >= 0 && static_cast<float>(29 - y) < top; --y) {
            float up = static_cast<float>(29 - y) / top,
                  streak = noise(px / 5 + static_cast<float>(y) / 4 + phase * 6, static_cast<float>(y) / 2.5f, 7);
            float opacity = (0.95f - up * 0.45f) * (0.45f + streak * 0.8f) * thin;
            Rgb color = up > 0.8f || streak > 0.56f ? 0xffffff : streak > 0.4f ? 0xc8ece8 : 0x78b8c0;
            canvas.paint(x, y, color, std::min(std::ceil(opacity * 5) / 5, 1.0f));
        }
    }
    for (int i = 0; i < (fountain ? 34 : 12); ++i) { // drops fall behind
        // Each drop moves on by a quarter of its way per frame and starts again at the ship after
        // passing the end.
        float way = std::fmod(chance(i, 1, 8) + phase, 1.0f), x = 62 - way * 58;
        // A parabola: on the ground at both ends and highest halfway.
        float y = 29 - (highest * 1.05f * chance(i, 2, 8, 0.5f, 1) * 4 * way * (1 - way) + 1);
        canvas.disc(x, y, chance(i, 3, 8, 0.5f, 1.4f), 0xffffff, 0.95f);
    }
}
}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paint(lakeSky, paintSky);
    sheet.paint(lakeFarShore, paintShore);
    sheet.paintEach(lakeLine, paintLine);
    sheet.paint(lakeIcePlanet, [](Canvas& canvas) { paintMoon(canvas, World::ice); });
    sheet.paint(lakeIcePlanetCleared, [](Canvas& canvas) { paintMoon(canvas, World::ice, true); });
    sheet.paint(lakeMetropolisPlanet, [](Canvas& canvas) { paintMoon(canvas, World::metropolis); });
    sheet.paint(lakeMetropolisPlanetCleared, [](Canvas& canvas) { paintMoon(canvas, World::metropolis, true); });
    sheet.paintEach(lakeStone, paintStone);
    sheet.paintEach(lakeStoneReflection, [](Canvas& canvas, int kind) {
        // Turned over, the erased rows lie on top. Moving up by their number cuts them off, so the
        // reflection begins in row 0 with the stone's last dry row.
        canvas.copy(stoneAboveWater(kind).upsideDown(), 0, -waterLines[kind]);
    });
    sheet.paint(lakeReflex, paintReflex);
    sheet.paintEach(lakeWake, paintWake);
    sheet.save(folder, "water_d.png");
}
