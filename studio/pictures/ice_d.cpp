// The frozen lake where the walker lives: black ice with snow on it, icebergs, and the northern lights above, which are
// mostly seen in the ice.

#include "IceScenery.h"
#include "Worlds.h"
#include "sheet_ice_d.h"

using namespace sheets::ice_d;

namespace {

// A narrow band, half as tall again in the game, with far mountains that stand in the glow of the horizon.
void paintSky(Canvas& canvas) {
    constexpr float stretch = 1.5f;
    const int width = canvas.width(), height = canvas.height();
    // Above it begins the air that the ship leaves through; that part is seen only then.
    canvas.rows([&](int y) {
        return mix(0x072b3f, iceworld::night.blend(float(y) / float(height) * 0.95f), ramped(0, 9, float(y)));
    });
    iceworld::curtains(canvas, {.hem = 44, .reach = 36, .stretch = stretch});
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

// What the ice mirrors hangs upside down in it, broken up by its ripples.
Canvas mirrored(const Canvas& picture, int width, int height) {
    const Canvas whole = picture.upsideDown().scaled(width, height);
    Canvas result(width, height);
    for (int y = 0; y < height; ++y)
        result.copy(whole.cut(0, y, width, 1), int(std::round(std::sin(float(y) * 0.9f) * 0.7f)), y);
    return result;
}

void paintMirroredWorld(Canvas& canvas, World world, bool beaten) {
    Canvas disc(60, 60);
    paintMoon(disc, world, beaten, 20);
    for (float r = 0; r < 360; r += 0.5f) // a bright rim, or it reads as a smudge
        for (float in : {27.0f, 28.0f, 29.0f})
            disc.paint(int(30 + std::cos(radians(r)) * in), int(30 + std::sin(radians(r)) * in), 0xf0fcff, 0.9f);
    canvas.stamp(mirrored(disc, canvas.width() - 2, canvas.height()), 1, 0);
}

void paintMirroredPeak(Canvas& canvas) {
    Canvas mountain(canvas.width() * 2, canvas.height());
    peaks(mountain, {.rock = &iceworld::snow, .count = 3, .highest = 3, .lowest = 24, .slope = 0.8f, .seed = 14});
    Canvas part = mountain.cut(0, 0, canvas.width(), canvas.height()).upsideDown();
    for (int y = 0; y < part.height(); ++y)
        for (int x = 0; x < part.width(); ++x) {
            const float toSide = float(std::min(x, part.width() - 1 - x));
            if (part.solid(x, y))
                canvas.paint(x, y, colorOf(part.at(x, y)),
                             stepped(ramped(0, 22, toSide) * ramped(0, 10, float(y)), 8, x, y));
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
    sheet.paintEach(lakePlanetMetropolis,
                    [](Canvas& canvas, int beaten) { paintMirroredWorld(canvas, World::metropolis, beaten == 1); });
    sheet.paintEach(lakePlanetWasteland,
                    [](Canvas& canvas, int beaten) { paintMirroredWorld(canvas, World::wasteland, beaten == 1); });
    sheet.paint(lakeAurora, [](Canvas& canvas) { iceworld::curtains(canvas, {.reach = 100, .mirrored = true}); });
    sheet.paintEach(iceberg, [](Canvas& canvas, int number) { canvas.stamp(icebergPicture(number), 0, 0); });
    sheet.paintEach(icebergReflection, paintMirroredIceberg);
    sheet.save(folder, "ice_d.png");
}
