// The volcanoes of the Ice world, outside and inside: ranges of them that breathe cold steam, the sky over them, and
// what stands behind the winding cave in the greatest.

#include "IceScenery.h"
#include "Worlds.h"
#include "sheet_ice_b1c1.h"

using namespace sheets::ice_b1c1;

namespace {

const Ramp coldLava{0x143c78, 0x1478a8, 0x10b8a8, 0x40f0a0, 0xb0ffd0};
const Ramp evening{0x030820, 0x051030, 0x081c42, 0x0c2c58, 0x14446e, 0x24688a, 0x4898a4};

// The game draws it ten times as high, and all of it is seen on the way up: rays that stand over the whole sky.
void paintSky(Canvas& canvas) {
    canvas.rows([&](int y) { return evening.blend(std::pow(float(y) / float(canvas.height() - 1), 1.6f)); });
    iceworld::curtains(canvas, {.hem = 238, .reach = 150, .stretch = 10, .soft = 0.7f, .strength = 0.5f, .seed = 2});
    const auto foot = float(canvas.height() - 1);
    canvas.recolor([&](Rgb color, int, int y) { // the rays sink into the mist over the mountains
        return mix(color, evening.step(6), ramped(foot - 6, foot, float(y)));
    });
}

// Mist above each range; the last is that at the foot of the nearest.
constexpr Rgb mist[] = {0x4898a4, 0x347c98, 0x225c80, 0x143f64, 0x0a2448};

// Where steam rises, as the game has it: from the left and from the lower edge.
struct Mouth {
    float x, up, half;
};
const std::vector<Mouth> mouths[] = {{{36, 19, 1.2f}, {166, 24, 1.2f}, {285, 23, 1.2f}, {404, 25, 1.2f}},
                                     {{136, 23, 2.5f}, {315, 38, 2.5f}, {425, 32, 2.5f}},
                                     {{220, 35, 4}, {495, 49, 4}, {155, 63, 4}},
                                     {{76, 45, 6}, {193, 61, 6}, {324, 56, 6}, {219, 107, 6}}};

void paintMountains(Canvas& canvas, int row) {
    const float near = float(row) / 3, height = float(canvas.height());
    mistBand(canvas, 0, canvas.height() - 1, mist[row], mist[row + 1]);
    const Ramp rock = iceworld::snow.tinted(mist[row], 0.5f - 0.45f * near);
    Peaks range{.rock = &rock,
                .count = int(mix(26, 13, near)),
                .highest = 2 + 8 * near,
                .lowest = height * 0.5f,
                .slope = mix(1.3f, 1.05f, near),
                .gullies = mix(4, 7, near),
                .seed = 50 + row * 7,
                .contrast = mix(0.75f, 1.1f, near),
                .lava = &coldLava,
                .volcanoes = 0,
                .mist = mist[row + 1],
                .mistFrom = height * 0.45f,
                .mistTo = height - 2};
    for (const Mouth& mouth : mouths[row])
        range.craters.push_back({{mouth.x, height - mouth.up}, mouth.half});
    Canvas mountains(canvas.width(), canvas.height());
    peaks(mountains, range);
    canvas.stamp(mountains, 0, 0);
    canvas.rectangle(0, canvas.height() - 1, canvas.width(), 1, mist[row + 1]);
}

// Steam that shoots out to the right and billows; the last step breaks up.
constexpr Ramp steam{0x7ca8bc, 0xa4ccd8, 0xc8e8f0, 0xe8fcff, 0xffffff};
void paintPlume(Canvas& canvas, int step) {
    const float length = float(canvas.width()) - 3, middle = canvas.middle().y;
    const int balls = 5 + int(length / 4);
    for (int i = balls; i >= 0; --i) {
        const float along = float(i) / float(balls), radius = 2 + (5 + float(step) * 1.4f) * std::pow(along, 0.8f);
        const float sway = (chance(i, step, 3) - 0.5f) * 2 * along * (13 - radius);
        puff(canvas, {std::min(2 + along * length, length - radius * 1.25f + 2), middle + sway}, radius, steam,
             step == 5 ? 0.35f + 0.3f * along : 0.1f * along, i * 7 + step);
    }
}

void paintBlast(Canvas& canvas, int step) {
    puff(canvas, canvas.middle(), std::min(canvas.middle().x, canvas.middle().y) - 0.5f, steam,
         0.15f + 0.17f * float(step), 40 + step);
}

// A pane of the back wall inside: it tiles on all sides. Light wanders through its blocks from step 0 to 5 and back,
// and some of the joints begin to glow.
void paintCavePane(Canvas& canvas, int step) {
    static const Ramp wall{0x050e2a, 0x081838, 0x0c2448, 0x12345c, 0x1c4c78, 0x3078a0, 0x64b4c8};
    constexpr int blocks = 9;
    const float size = float(canvas.width()), time = float(step) / 5;
    const auto wrapped = [size](float way) { return way - std::round(way / size) * size; };
    const auto wave = [size](float x, float y, float seed) { // it fits the pane
        return std::sin((x + y * 2) / size * 2 * pi + seed) + std::sin((x * 3 - y * 2) / size * 2 * pi + seed * 2)
               + std::sin((y * 4 + x) / size * 2 * pi + seed * 3);
    };
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float px = float(x), py = float(y), bentX = px + wave(px, py, 1) * 0.8f,
                        bentY = py + wave(py, px, 2) * 0.8f;
            float first = 1e9f, second = 1e9f, light = 0, phase = 0;
            for (int i = 0; i < blocks; ++i) {
                const float dx = wrapped(bentX - (float(i) * 0.382f + chance(i, 5, 9, -0.05f, 0.05f)) * size);
                const float dy = wrapped(bentY - (float(i) + chance(i, 1, 9, 0, 0.7f)) * size / blocks);
                const float away = length(dx, dy * 1.2f) + chance(i, 6, 9, -2, 2);
                if (away >= first) {
                    second = std::min(second, away);
                    continue;
                }
                second = first, first = away;
                light = chance(i, 3, 9, -0.07f, 0.07f) - (dx + dy * 1.4f) * 0.011f; // lit from the upper left
                phase = chance(i, 4, 9, -0.2f, 1.2f);
            }
            const float joint = second - first;
            light += 0.3f - 0.2f * ramped(2.4f, 0.6f, joint) + wave(px * 2, py * 3, 5) * 0.02f;
            light += 0.17f * ramped(0.45f, 0, std::fabs(phase - time)) * ramped(0, 5, joint);
            const float vein = joint < 1.8f ? ramped(0.6f, 1.6f, wave(px, py, 7)) * (0.35f + 0.5f * time) : 0;
            canvas.put(x, y, pixelOf(mix(wall.pick(light, x, y, 0.5f), coldLava.blend(0.2f + 0.3f * time), vein)));
        }
}

// A giant of ice and gas, mostly beyond the corner.
void paintCornerPlanet(Canvas& canvas) {
    static const Ramp pale{0x101c48, 0x283c74, 0x5070a4, 0x84a8cc, 0xb4d4e8, 0xe0f4fc, 0xffffff};
    globe(canvas, {{82, -22}, 70, 0xc0f8ff}, [](Vec3 p) {
        const float bend = (clouds3(p * 3, 3, 4) - 0.5f) * 0.3f;
        return Land{&pale, 0.66f + 0.3f * std::sin((p.y * 0.9f + p.x * 0.4f + bend) * 17)};
    });
    canvas.recolor([](Rgb color, int, int) { return mix(color, 0x84b4d0, 0.25f); });
}

void paintSmallMoon(Canvas& canvas) {
    globe(canvas, {canvas.middle(), 13.6f, 0xffffff}, [](Vec3 p) {
        float tone = 0.62f + (clouds3(p * 2.4f, 3, 3) - 0.5f) * 0.9f;
        for (int i = 0; i < 7; ++i) {
            const Vec3 crater = normalized({chance(i, 1, 8, -1, 1), chance(i, 2, 8, -1, 1), chance(i, 3, 8, 0.2f, 1)});
            const float from = length(p - crater) / chance(i, 4, 8, 0.15f, 0.34f);
            if (from < 1)
                tone += from > 0.7f ? 0.12f : -0.2f;
        }
        return Land{&iceworld::snow, tone};
    });
}

void paintCrescent(Canvas& canvas, int beaten) { // the light comes from the left
    Canvas disc(31, 31);
    paintMoon(disc, World::wasteland, beaten == 1);
    for (int y = 0; y < 31; ++y)
        for (int x = 0; x < canvas.width(); ++x)
            if (length(float(x) - 30.5f, float(y) - 15) > 17)
                canvas.put(x, y, disc.at(x, y));
}

}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paint(volcanoSky, paintSky);
    sheet.paintEach(volcanoMountains, paintMountains);
    sheet.paintEach(volcanoPlume, paintPlume);
    sheet.paintEach(volcanoBlast, paintBlast);
    sheet.paint(volcanoSmallMoon, paintSmallMoon);
    sheet.paint(volcanoCornerPlanet, paintCornerPlanet);
    sheet.paintEach(planetWater, [](Canvas& canvas, int beaten) { paintMoon(canvas, World::water, beaten == 1); });
    sheet.paintEach(planetWasteland, paintCrescent);
    sheet.paintEach(volcanoCaveTile, paintCavePane);
    sheet.paint(volcanoLakeStrip,
                [](Canvas& canvas) { iceworld::lakeStrip(canvas, {.top = 110, .seed = 9, .even = true}); });
    sheet.paint(volcanoExitGlow, iceworld::daylight);
    sheet.paint(volcanoExitCurtain, [](Canvas& canvas) {
        Canvas upright(canvas.height(), canvas.width()),
            pane(int(volcanoCaveTile[0].width), int(volcanoCaveTile[0].height));
        paintCavePane(pane, 2);
        iceworld::caveMouth(upright, pane, iceworld::plainLake(110), 5);
        iceworld::layDown(canvas, upright);
    });
    sheet.save(folder, "ice_b1c1.png");
}
