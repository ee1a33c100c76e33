#include "parts.h"

using namespace sheets::water_a;

namespace {
constexpr int nozzleLength = 9, engineLength = 80, engineHeight = 70;

// Seen from the side, exhaust to the left; it fills its box, for all of it is solid.
Canvas engine() {
    Material shell = battleship::plates(24, 12, 4, 0.06f), iron = smooth(ramps::iron), brass = smooth(water::brass);
    shell.markings = [](Vec3 p) { return p.x > -6 && p.x < 6 ? &water::redLead : nullptr; };
    Model body;
    body.add(lathe({{-31, 0}, {-31, 34}, {-24, 35}, {-8, 35}, {14, 35}, {32, 33}, {40, 30}, {40, 0}}, 1), shell);
    body.add(cylinder({-31, 0, 0}, {-27, 0, 0}, 35), iron);
    for (float x : {-20.0f, 12.0f})
        body.add(cylinder({x, 0, 0}, {x + 3.4f, 0, 0}, 35.4f), brass);
    body.add(cylinder({34, 0, 0}, {40, 0, 0}, 35), iron);
    body.add(lathe({{-40, 0}, {-40, 33}, {-37, 34}, {-31, 34}, {-31, 0}}), smooth(water::brass, 0.4f));
    for (float y : {-17.0f, 17.0f}) { // pipes run along it
        body.add(limb({{-23, y, 30}, {-14, y, 34}, {8, y, 34}, {22, y * 0.8f, 31}, {36, y * 0.7f, 27}}, 3, 3), iron);
        body.add(cylinder({22, y * 0.8f, 31}, {25, y * 0.78f, 30}, 4.4f), brass);
    }
    Canvas canvas(engineLength, engineHeight);
    draw(canvas, body);
    return canvas;
}

// Its mouth is a ring of shutters; the more they open, the more of the fire is seen between them.
void paintNozzle(Canvas& canvas, const Canvas& whole, int frame) {
    constexpr float gap[] = {0.1f, 0.27f, 0.24f, 0.34f, 0.36f, 0.42f}, heat[] = {0, 0.9f, 0.4f, 0.5f, 0.76f, 0.95f};
    constexpr float reach[] = {7, 7, 7.5f, 8, 8, 9};
    canvas.copy(whole.cut(0, 1, nozzleLength, canvas.height()), 0, 0);
    float half = canvas.middle().y;
    for (int y = 0; y < canvas.height(); ++y) {
        float around =
            std::asin(std::clamp((static_cast<float>(y) + 0.5f - half) / half, -1.0f, 1.0f)) / pi * 11 + 0.5f;
        float aside = std::fabs(around - std::round(around)); // 0 in the slit
        if (aside > gap[frame] || y < 3 || y > canvas.height() - 4)
            continue;
        for (int x = 0; static_cast<float>(x) < reach[frame] - aside * 7; ++x) {
            float glow = heat[frame] * (1 - aside * 0.9f) + ditherAt(x, y) * 0.06f;
            canvas.put(x, y, pixelOf(frame ? ramps::fire.blend(glow) : water::brass.step(0)));
        }
    }
}

void paintHousing(Canvas& canvas, const Canvas& whole, int frame) {
    canvas.copy(whole.cut(nozzleLength, 0, canvas.width(), canvas.height()), 0, 0);
    for (int slot = 0; slot < 5; ++slot) // the fire within shows through its gills
        for (int y = 24; y < 46; ++y)
            for (int x = 0; x < 3; ++x) {
                float fire = static_cast<float>(frame) * 0.42f * (1 - std::fabs(static_cast<float>(y) - 35) / 30);
                int left = 47 + slot * 5 - (y - 24) / 6 + x - 22;
                Rgb color = frame ? ramps::fire.blend(0.1f + fire) : ramps::iron.step(x == 2 ? 2 : 0);
                canvas.paint(left, y, color);
            }
    if (frame)
        lightUp(canvas, 0xff8020, [=](float x, float y) {
            float vents = ramped(30, 4, length(x - 34, y - 35)), mouth = ramped(20, 0, x);
            return std::max(vents, mouth) * (frame == 1 ? 0.22f : 0.42f);
        });
}

// Torn open: what is left of the shell, fire in its holes.
void paintWreck(Canvas& canvas, const Canvas& whole, int frame) {
    Canvas shell = whole, flames(canvas.width(), canvas.height());
    auto damage = [](float x, float y) { // above 0: gone
        float edge = 20 + clouds(x / 7, y / 7, 2, 4) * 22 - x;
        float hole = 13 - length(x - 50, (y - 24) * 1.2f) + (clouds(x / 5, y / 5, 2, 9) - 0.5f) * 14;
        float other = 9 - length(x - 36, y - 54) + (clouds(x / 5, y / 5, 2, 19) - 0.5f) * 12;
        return std::max({edge, hole, other});
    };
    scorch(shell, 5);
    shell.recolor([](Rgb color, int x, int) { return color * (0.55f + static_cast<float>(x) / 200); });
    burn(flames, ramps::fire, [=](float x, float y) { // out of the holes, and to the left
        float flare = static_cast<float>(frame), hole = ramped(-4 - flare * 2, 7, damage(x, y));
        float tongues = clouds(x / 11 + flare * 7, y / 5.5f, 3, 3 + frame) - 0.5f;
        float jag = clouds(9 + flare, y / 5, 2, 8) * 26 - 13;
        float reach = ramped(27 - flare * 6, 48 - flare * 7, x + jag) * ramped(36, 26, std::fabs(y - 35));
        return (hole * (0.5f + flare * 0.14f) + tongues * 1.5f - 0.12f) * reach;
    });
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float gone = damage(static_cast<float>(x), static_cast<float>(y));
            if (gone <= 0)
                continue;
            if (gone < 1.6f && shell.solid(x, y)) // bent and red-hot
                shell.put(x, y, pixelOf(ramps::fire.step(3 + frame)));
            else if (static_cast<float>(x) > 14 + clouds(5, static_cast<float>(y) / 5, 2, 6) * 20 && shell.solid(x, y))
                shell.put(x, y,
                          pixelOf(mix(Rgb(0x0a0610), ramps::fire.step(1), 0.3f + 0.2f * static_cast<float>(frame))));
            else
                shell.erase(x, y);
        }
    Model ribs; // they stick out of it
    for (float y : {-24.0f, -8.0f, 9.0f, 25.0f})
        ribs.add(limb({{-8, y, 0}, {-24, y * 1.05f, 2}, {-37 + std::fabs(y) * 0.2f, y * 1.2f + 2, 3}}, 2.6f, 1),
                 smooth(ramps::iron, 0.4f));
    draw(canvas, ribs);
    canvas.stamp(shell, 0, 0);
    canvas.stamp(flames, 0, 0);
}

// All columns alike, since it is stretched; deadly up to its edges. Streams of heat run in it.
void paintJet(Canvas& canvas, bool thin) {
    canvas.rows([&](int y) {
        float off = std::fabs(static_cast<float>(y) + 0.5f - canvas.middle().y) / canvas.middle().y;
        float stream = (noise(static_cast<float>(y) / 2.2f + (thin ? 30 : 0), 1, 6) - 0.5f) * 0.3f;
        float heat = 1.02f - std::pow(off, 1.3f) * (thin ? 0.78f : 0.68f) + stream * ramped(0.1f, 0.4f, off);
        return off > 0.95f ? shots::orange.step(1) : ramps::fire.step(static_cast<int>(heat * 7 + 0.4f));
    });
}

// A ball of lightning that seeks the ship.
void paintSeeker(Canvas& canvas, int frame) {
    Vec2 middle = canvas.middle();
    glow(canvas, middle, 13, 13, 0xf430b0, 0.45f);
    for (int i = 0; i < 9; ++i) {
        float way = radians(static_cast<float>(i) * 40 + chance(i, frame, 3, -17, 17)),
              far = chance(i, frame, 5, 9, 13.4f);
        lightning(canvas, {middle,
                           {middle.x + std::cos(way) * far, middle.y + std::sin(way) * far},
                           0.7f,
                           4,
                           0,
                           i + frame * 9,
                           &ramps::plasma});
    }
    enemyShot(canvas, middle, frame % 2 ? 7.6f : 8.4f, shots::magenta, static_cast<float>(frame) / 4);
}
}

void paintEngines(SpriteSheet& sheet) {
    const Canvas whole = engine();
    sheet.paintEach(propulsionNozzle, [&](Canvas& canvas, int frame) { paintNozzle(canvas, whole, frame); });
    sheet.paintEach(propulsionHousing, [&](Canvas& canvas, int frame) { paintHousing(canvas, whole, frame); });
    sheet.paintEach(propulsionWreck, [&](Canvas& canvas, int frame) { paintWreck(canvas, whole, frame); });
    sheet.paintEach(propulsionJet, [](Canvas& canvas, int frame) { paintJet(canvas, frame == 1); });
    sheet.paint(propulsionSmallSpark, [](Canvas& canvas) { star(canvas, canvas.middle(), 3.5f, 4, ramps::fire); });
    sheet.paintEach(seekerSpark, paintSeeker);
}
