// The frozen lake where the walker lives: black ice with snow on it, icebergs, and the northern lights above, which are
// mostly seen in the ice.

#include "IceScenery.h"
#include "sheet_ice_d.h"

using namespace sheets::ice_d;

namespace {

// A narrow band, half as tall again in the game, with far mountains that stand in the glow of the horizon.
void paintSky(Canvas& canvas) {
    constexpr float stretch = 1.5f;
    const int width = canvas.width(), height = canvas.height();
    canvas.rows([&](int y) { return iceworld::night.blend(float(y) / float(height) * 0.95f); });
    iceworld::curtains(canvas, {.hem = 44, .reach = 36, .stretch = stretch});
    // Above it begins the air that the ship leaves through; that part is seen only then.
    canvas.recolor([](Rgb color, int, int y) { return mix(0x072b3f, color, ramped(0, 14, float(y))); });
    static const Ramp far{0x10305c, 0x1c4c78, 0x34789c, 0x64acbc, 0xa4dcd8, 0xdcf8ec};
    const Rgb shore = iceworld::plainLake(iceworld::lakerows::horizon);
    peaks(canvas, {.rock = &far,
                   .count = 15,
                   .highest = 12,
                   .lowest = 21,
                   .slope = 1.5f * stretch,
                   .gullies = 5,
                   .seed = 8,
                   .mist = shore,
                   .mistFrom = 21,
                   .mistTo = float(height) - 1});
    canvas.rectangle(0, height - 1, width, 1, shore);
}

// Its foot stands 4 px deep in the water.
constexpr int sunken = 4;

Canvas icebergPicture(int number) {
    const Rect place = iceberg[number];
    Canvas canvas(int(place.width), int(place.height));
    const float half = place.width / 2, tall = place.height - 1;
    const int seed = 3 + number * 8;
    Model berg;
    for (int i = 0; i < 6; ++i) {
        const float x = (float(i) / 5 - 0.5f) * half * 1.2f, thick = half * chance(i, 4, seed, 0.3f, 0.42f);
        const Vec3 tip{x + chance(i, 2, seed, -6, 6),
                       tall * (1 - std::fabs(x) / half) * chance(i, 1, seed, 0.7f, 1.05f)};
        berg.add(shard({x, -8, 0}, tip, thick, seed + i, 0.5f), {.ramp = iceworld::snow, .shine = 0.3f});
    }
    draw(canvas, berg, {.origin = {half, tall}});
    return canvas;
}

void paintMirroredIceberg(Canvas& canvas, int number) {
    const Canvas whole = icebergPicture(number);
    const Canvas above = whole.cut(0, 0, whole.width(), whole.height() - sunken);
    canvas.stamp(above.upsideDown().scaled(whole.width(), std::min(canvas.height(), above.height())), 0, 0);
}

// What the ice mirrors is faint, so little of it is drawn: a bright rim, the light of day on a few lands or, where it
// is night, the lamps of cities. Ripples break it up.
void paintMirroredWorld(Canvas& canvas, const Ramp& colors, bool cities) {
    const float half = float(canvas.width()) / 2 - 1, tall = float(canvas.height()) / 2;
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float ripple = std::round(std::sin(float(y) * 0.4f) * 0.8f);
            const float dx = (float(x) + 0.5f - ripple - half - 1) / half, dy = (float(y) + 0.5f - tall) / tall;
            const float away = length(dx, dy);
            if (away > 1)
                continue;
            const float land = clouds(dx * 1.6f + 9, dy * 1.6f + 4, 2, 7) - 0.5f;
            float tone = cities ? 0.1f : 0.5f + land * 1.2f + dy * 0.2f - dx * 0.2f;
            if (cities && away < 0.8f && chance(x / 2, y / 2, 5) < 0.24f)
                tone = 0.9f;
            canvas.put(x, y, pixelOf(colors.blend(away > 0.86f ? 1 : tone)));
        }
}

void paintMirroredPeak(Canvas& canvas) {
    const int width = canvas.width(), height = canvas.height();
    Canvas mountain(width, height);
    peaks(mountain, {.rock = &iceworld::snow, .count = 1, .highest = 1, .lowest = 1, .slope = 0.6f, .seed = 21});
    int summit = 0, first = 0;
    while (!mountain.solid(summit, first))
        if (++summit == width)
            summit = 0, ++first;
    for (int y = 0; y < height; ++y)
        for (int x = 0; x < width; ++x) {
            const int from = (x + summit - width / 2 + width) % width, row = height - 1 - y;
            const float toSide = float(std::min(x, width - 1 - x));
            if (mountain.solid(from, row))
                canvas.paint(x, y, mix(colorOf(mountain.at(from, row)), 0x40d0e0, 0.45f),
                             stepped(ramped(0, 6, toSide) * ramped(0, 14, float(y)), 8, x, y));
        }
}

}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paint(lakeSky, paintSky);
    sheet.paintEach(lakeStrip, [](Canvas& canvas, int i) {
        iceworld::lakeStrip(canvas, {.top = 70 + 10 * float(i), .seed = 40 * i});
    });
    sheet.paintEach(lakeBand, [](Canvas& canvas, int i) { // the last is drawn twice as tall
        iceworld::lakeStrip(canvas,
                            {.top = 120 + 50 * float(i), .stretch = i == 2 ? 2.0f : 1.0f, .seed = 300 + 40 * i});
    });
    sheet.paint(lakeLine, [](Canvas& canvas) {
        for (int x = 0; x < canvas.width(); ++x) {
            const float here = clouds(float(x) / 510 * 17, 3, 3, 6, 17);
            const int y = here > 0.56f ? 0 : here > 0.46f ? 1 : 2;
            canvas.paint(x, y, iceworld::crack.blend(0.35f + here * 0.5f), ramped(0.3f, 0.5f, here) * 0.9f);
        }
    });
    sheet.paint(lakeReflection, paintMirroredPeak);
    const Ramp neon{0x182458, 0x6098d8, 0xd0f0ff}, ochre{0x7c4c20, 0xd8a050, 0xfff0b8},
        ash{0x204c70, 0x5ca0b8, 0xb0f0f4};
    sheet.paintEach(lakePlanetMetropolis,
                    [&](Canvas& canvas, int beaten) { paintMirroredWorld(canvas, beaten ? ash : neon, !beaten); });
    sheet.paintEach(lakePlanetWasteland,
                    [&](Canvas& canvas, int beaten) { paintMirroredWorld(canvas, beaten ? ash : ochre, false); });
    sheet.paint(lakeAurora, [](Canvas& canvas) { iceworld::curtains(canvas, {.reach = 100, .mirrored = true}); });
    sheet.paintEach(iceberg, [](Canvas& canvas, int number) { canvas.stamp(icebergPicture(number), 0, 0); });
    sheet.paintEach(icebergReflection, paintMirroredIceberg);
    sheet.save(folder, "ice_d.png");
}
