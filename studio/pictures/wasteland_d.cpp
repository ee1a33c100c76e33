// The dunes where the Wasteland ends: three bands of them under a hazy sky, and what the wind has laid bare.

#include "Painter.h"
#include "WastelandSky.h"
#include "sheet_wasteland_d.h"

using namespace sheets::wasteland_d;
using namespace wasteland;

namespace {
// Callers leave out the sand and the haze colour, since both are filled in here on a copy of their
// description.
void heap(Canvas& canvas, const Dunes& look) {
    Dunes dunes = look;
    dunes.sand = &sand;
    dunes.haze = horizonDust;
    // The local variable hides the function of the same name, so the call needs its namespace.
    painter::dunes(canvas, dunes);
}

// A stream of poison where two bands meet: there, in its middle, both have one colour.
void stream(Canvas& canvas, int seam, float reach) {
    // The distance `off` is 0 on the seam row and 1 at `reach`. At the seam the cover stays full
    // even in the deepest wave, 2.6 - 1.5 = 1.1; at `reach` only waves above the average still
    // show, and past 1.3 the stream is cut off. The noise repeats after 17 * 30 = 510 columns.
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float off = std::fabs(static_cast<float>(y - seam)) / reach, px = static_cast<float>(x) / 30;
            float wave = clouds(px, static_cast<float>(y) / 5, 3, 4, 17) - 0.5f;
            float cover = stepped(clamp01(2.6f - off * 2.6f + wave * 3), 6, x, y);
            // The wave's share in the tone grows from 0 at the seam to its full size at a third of
            // the reach. Without that the two bands would show different colours where they touch.
            canvas.paint(x, y, poison.pick(0.5f + wave * 1.8f * std::min(off * 3, 1.0f), x, y), off < 1.3f ? cover : 0);
        }
}

// Ribs, pipes and wheels stick out of the sand. There are many of them, for none may be known again when the band comes
// round.
enum class Relic { ribs, pipe, wheel };
void relic(Canvas& canvas, Relic kind, Vec2 at, float size, float lean) {
    Model m;
    if (kind == Relic::ribs)
        for (float i = 0; i < 5; ++i) {
            std::vector<Vec3> rib;
            // A rib is a bow of nine points from -20 to 124 degrees, so its foot starts below the
            // ground line and its tip bends over. The five bows shrink from 19 to 9.4 in height.
            for (float t = -20; t < 125; t += 18)
                rib.push_back({i * 8 - 16 - std::cos(radians(t)) * 8, std::sin(radians(t)) * (19 - i * 2.4f) - 2, 0});
            m.add(limb(rib, 2.2f - i * 0.2f, 0.8f), stone(ivory, 9));
        }
    else if (kind == Relic::pipe)
        m.add(capsule({-20, -8, 0}, {14, 12, 0}, 5, 5), painted(oxide, 0.6f))
            .add(cone({12, 10.8f, 0}, {17, 13.8f, 0}, 6.4f, 6.4f), metal);
    else
        m.add(ring({0, 0, 0}, {0, 0, 1}, 15, 3), painted(oxide, 0.58f))
            .add(around(capsule({0, 0, 0}, {14, 0, 0}, 1.5f, 1.5f), 5, 20), painted(oxide, 0.6f))
            .add(sphere({0, 0, 1}, 4), metal);
    // The relic gets a picture of its own, so that the dusting with sand colour below does not
    // touch the dunes already on the canvas.
    Canvas picture(canvas.width(), canvas.height());
    draw(picture, m, {.pose = sized(size).then(turned(lean)), .origin = at, .exposure = -0.04f});
    picture.recolor([](Rgb color, int, int) { return mix(color, sand.step(4), 0.34f); });
    canvas.stamp(picture, 0, 0);
}

void paintBack(Canvas& canvas) { // its upper half is also the first layer
    mistBand(canvas, 4, 99, horizonDust, sand.step(4));
    canvas.rectangle(0, 100, canvas.width(), 100, sand.step(4));
    // The heaps go from far to near, because later dunes cover earlier ones. The second takes up
    // the haze at 0.3, where the first left it, so no step shows between them.
    heap(canvas,
         {.from = 5, .to = 60, .small = 6, .tall = 11, .count = 60, .seed = 3, .hazeFrom = 0.7f, .hazeTo = 0.3f});
    heap(canvas,
         {.from = 60, .to = 100, .small = 11, .tall = 16, .count = 20, .seed = 8, .hazeFrom = 0.3f, .hazeTo = 0.14f});
    heap(canvas, {.from = 112, .to = 216, .small = 16, .tall = 26, .count = 36, .seed = 14, .hazeFrom = 0.12f});
}

// `what` tells which relic lies where.
void graveyard(Canvas& canvas, float row, std::initializer_list<std::tuple<float, Relic, float>> what) {
    // The lean comes from the position and stays within 11 degrees either way: x 96 leaves 4 and
    // leans by -7. A relic is stamped once and not wrapped, so one at a side edge would be cut
    // off.
    for (auto [x, kind, size] : what)
        relic(canvas, kind, {x, row}, size, static_cast<float>(static_cast<int>(x) % 23) - 11);
}

// Dunes and relics alternate on purpose: the row at 62 lies on the dunes that end there, and the
// next heap, from 66, then buries its feet. Relics in the nearer row are larger.
void paintMiddle(Canvas& canvas) {
    using enum Relic;
    canvas.rectangle(0, 32, canvas.width(), 68, sand.step(3));
    heap(canvas,
         {.from = 34, .to = 46, .small = 15, .tall = 18, .count = 17, .seed = 21, .hazeFrom = 0.12f, .hazeTo = 0.06f});
    graveyard(canvas, 41,
              {{30, ribs, 0.5f},
               {96, pipe, 0.6f},
               {158, ribs, 0.56f},
               {226, wheel, 0.6f},
               {290, ribs, 0.5f},
               {362, ribs, 0.62f},
               {420, pipe, 0.5f},
               {482, wheel, 0.5f}});
    heap(canvas,
         {.from = 44, .to = 62, .small = 16, .tall = 20, .count = 16, .seed = 33, .hazeFrom = 0.08f, .hazeTo = 0.04f});
    graveyard(canvas, 62,
              {{62, wheel, 0.9f},
               {128, ribs, 0.84f},
               {197, pipe, 0.8f},
               {250, ribs, 0.9f},
               {318, wheel, 0.8f},
               {384, ribs, 0.8f},
               {446, ribs, 0.9f}});
    heap(canvas, {.from = 66, .to = 110, .small = 20, .tall = 30, .count = 17, .seed = 9});
    stream(canvas, 99, 15);
}

void paintNear(Canvas& canvas) {
    canvas.fill(sand.step(3));
    heap(canvas, {.from = 18, .to = 100, .small = 18, .tall = 34, .count = 21, .seed = 5});
    // The seam is row 0 here and row 99 in the middle band, so the two halves make one stream. It
    // comes after the dunes, which would otherwise cover it.
    stream(canvas, 0, 13);
}
}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paint(duneBack, paintBack);
    sheet.paint(duneLayer2, paintMiddle);
    sheet.paint(duneLayer3, paintNear);
    sheet.paint(duneSky, [](Canvas& canvas) { // the first 14 rows are the sky; the others are seen while it rises
        canvas.rows([](int y) {
            float down = static_cast<float>(y);
            // Row 13 reaches 0.94 of the sky ramp. From row 14 the colour moves from its step 6 to
            // the dust of the horizon, complete at row 40.
            return y < 14 ? sky.blend(down / 13 * 0.94f) : mix(sky.step(6), horizonDust, ramped(14, 40, down));
        });
    });
    sheet.paintEach(duneHaze, [](Canvas& canvas, int number) { // streaks that end within their stripe
        for (int y = 0; y < 8; ++y)
            for (int x = 0; x < canvas.width(); ++x) {
                float across = (static_cast<float>(y) + 0.5f) / 8, px = static_cast<float>(x) / 493 * 8;
                // Dividing by 493 and multiplying by the noise period of 8 closes the streaks
                // after 493 columns. The 9 per stripe moves each to another stretch of the noise.
                float streak = clouds(px, static_cast<float>(number) * 9 + across * 1.6f, 4, 5, 8);
                // The sine is near 0 in the first and last of the eight rows and so keeps a streak
                // from ending in a hard line.
                float light = std::sin(across * pi) * ramped(0.42f, 0.7f, streak) * 1.2f;
                canvas.paint(x, y, sky.step(3 + number / 2), stepped(std::min(light, 1.0f), 4, x, y));
            }
    });
    sheet.paint(duneSkyBody, [](Canvas& canvas) { paintBrokenMoon(canvas, {38, 44}, 36); });
    // Frame 1 is the beaten look of a world; frame 0 is the whole one.
    auto moon = [&](std::span<const Rect> frames, World world) {
        sheet.paintEach(frames, [&](Canvas& canvas, int beaten) { paintMoon(canvas, world, beaten == 1); });
    };
    moon(duneMetropolisPlanet, World::metropolis);
    moon(duneIcePlanet, World::ice);
    sheet.save(folder, "wasteland_d.png");
}
