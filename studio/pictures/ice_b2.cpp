// Under the ice: green light from above, sunken cliffs with openings in which something shines, and a sea bed where
// crystals grow.

#include "IceScenery.h"
#include "sheet_ice_b2.h"

using namespace sheets::ice_b2;

namespace {

const Ramp water{0x3c9c98, 0x2c8490, 0x206c84, 0x185474, 0x123f64, 0x0c2c50}; // from the surface down
const Ramp light{0x1c5a82, 0x30909c, 0x60ccb4, 0xb0f8d0, 0xf0fff0};

// Haze above each row of the scenery; the last is that at the foot of the nearest.
constexpr Rgb haze[] = {0x0f3458, 0x0d2c50, 0x0b2548, 0x0a1f40, 0x081836, 0x050e24};

// Cliffs in one of the three rows; near ones are dark and rich in contrast.
struct Row {
    int number, pillars;
    float highest, lowest, nearness, mistFrom, mistTo;
    int seed;
};
void paintCliffs(Canvas& canvas, const Row& row, std::vector<iceworld::Pillar> placed = {}) {
    static const Ramp old{0x061838, 0x0a2648, 0x10385c, 0x1a5074, 0x2c708c, 0x58a4a8, 0xb0e4d4};
    const Ramp ramp = old.tinted(haze[row.number], 0.4f - 0.34f * row.nearness);
    iceworld::cliffs(canvas, {.ice = &ramp,
                              .pillars = row.pillars,
                              .highest = row.highest,
                              .lowest = row.lowest,
                              .light = 0.55f + 0.45f * row.nearness,
                              .mist = haze[row.number + 1],
                              .mistFrom = row.mistFrom,
                              .mistTo = row.mistTo,
                              .seed = row.seed,
                              .placed = std::move(placed)});
}

void closeRow(Canvas& canvas, int row) {
    canvas.rectangle(0, canvas.height() - 1, canvas.width(), 1, haze[row + 1]);
}

// Where the rays of light begin, as the game has them: from the left and from the lower edge.
constexpr Vec2 openings[] = {{117, 60}, {92, 72}, {414, 48}, {384, 58}};

void paintFarCliffs(Canvas& canvas) {
    mistBand(canvas, 0, canvas.height() - 1, haze[0], haze[1]);
    paintCliffs(canvas, {0, 17, 6, 52, 0.35f, 40, 84, 3}, {{104, 46, 2, 0.2f, 5}, {399, 44, 14, -0.2f, 8}});
    for (const Vec2 opening : openings) { // a lantern of ice that is frozen into the cliff
        const Vec2 at{opening.x, float(canvas.height()) - opening.y};
        glow(canvas, at, 17, 15, light.step(2), 0.4f);
        canvas.disc(at.x, at.y, 4.6f, 0x0a2040);
        canvas.disc(at.x, at.y, 3.4f, light.step(2));
        canvas.disc(at.x, at.y, 2.1f, light.step(4));
    }
    closeRow(canvas, 0);
}

void paintMiddleCliffs(Canvas& canvas) {
    mistBand(canvas, 0, canvas.height() - 1, haze[1], haze[2]);
    paintCliffs(canvas, {1, 15, 2, 46, 0.65f, 30, 78, 41});
    closeRow(canvas, 1);
}

void paintNearCliffs(Canvas& canvas) { // its upper part is a ragged line, behind which the middle ones are seen
    paintCliffs(canvas, {2, 14, 2, 36, 1, 45, 98, 77});
    constexpr int mist = 34, softly = 18; // in the caves a wall with a pattern is seen above it
    Canvas behind(canvas.width(), canvas.height());
    for (int y = softly; y < mist; ++y)
        for (int x = 0; x < canvas.width(); ++x)
            behind.put(x, y, pixelOf(haze[2], stepped(ramped(softly, mist, float(y)), 6, x, y)));
    mistBand(behind, mist, canvas.height() - 1, haze[2], haze[3]);
    behind.stamp(canvas, 0, 0);
    canvas = behind;
    closeRow(canvas, 2);
}

// Sand of ground ice, ripples, pebbles, and crystals that stand in it.
void paintBed(Canvas& canvas, int band) {
    const float around = float(canvas.width()), height = float(canvas.height());
    const Ramp bed = iceworld::stone.darker(0.72f - 0.1f * float(band)).tinted(haze[3 + band], 0.3f);
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float u = float(x) / around * 16, open = ramped(0, 5, std::min(float(y), height - 1 - float(y)));
            const float wave = ridges(u, float(y) / 6 + clouds(u * 2, 3, 2, 4, 32) * 2, 2, 5 + band, 16) - 0.6f;
            const float stones = clouds(u * 8, float(y) / 3, 2, 9 + band, 128) - 0.5f;
            const Rgb plain = mix(haze[3 + band], haze[4 + band], float(y) / (height - 1));
            canvas.put(x, y,
                       pixelOf(mix(plain, bed.pick(0.4f + wave * 0.7f + stones * 0.5f, x, y, 0.5f),
                                   stepped(open * 0.85f, 6, x, y))));
        }
    for (int i = 0; i < 9; ++i) { // stones, and here and there a crystal that has grown on one
        const float left = (float(i) + chance(i, 1, 30 + band, 0.1f, 0.9f)) / 9 * around,
                    size = chance(i, 3, 30 + band, 3, 6.5f + 2 * float(band));
        const Ramp dark = iceworld::stone.tinted(haze[3 + band], 0.3f),
                   pale = iceworld::crystal.tinted(Rgb(0x2c8490), 0.45f);
        Model heap;
        heap.add(rough(ellipsoid({0, size * 0.3f, 0}, {size * 1.7f, size, size}), 1.5f, 4, i),
                 {.ramp = dark, .shine = 0.2f});
        heap.add(rough(ellipsoid({size * 1.8f, 0, 2}, {size, size * 0.7f, size}), 1, 4, i + 9),
                 {.ramp = dark, .shine = 0.2f});
        if (i % 3 == 0)
            for (int k = 0; k < 3; ++k)
                heap.add(shard({float(k) * 2 - 3, 0, 4}, {float(k) * 7 - 9, size * chance(k, i, 6, 1.6f, 2.6f), 4},
                               2.4f, k + i, 0.6f),
                         {.ramp = pale, .shine = 0.3f, .dither = 0.2f});
        Canvas picture(64, 30);
        draw(picture, heap, {.origin = {28, 28}});
        for (const float copy : {0.0f, around, -around})
            canvas.stamp(picture, int(left + copy) - 28, int(height) - 31 - int(chance(i, 2, 30 + band, 0, 4)));
    }
}

// Roots of ice that hang down close before the ship, dark and out of focus; the game draws them twice as large.
void paintFront(Canvas& canvas) {
    constexpr int roots = 19;
    const float around = float(canvas.width());
    static const Ramp shade{0x020714, 0x040c20, 0x06142e, 0x0a2040, 0x123054};
    forEachRow(canvas.height(), [&](int y) {
        for (int x = 0; x < canvas.width(); ++x) {
            float deepest = 3 + 9 * clouds(float(x) / around * 8, 3, 3, 4, 8) - float(y), turn = 0;
            for (int i = 0; i < roots; ++i) {
                const float length = 10 + 38 * std::pow(chance(i, 2, 6), 2.2f),
                            half = 2.5f + length * chance(i, 3, 6, 0.1f, 0.16f);
                float aside = float(x) + 0.5f - (float(i) + chance(i, 1, 6)) / roots * around;
                aside -= std::round(aside / around) * around;
                const float along = float(y) / (length + 8),
                            wide = half * (1 - along) * (1 + 0.25f * noise(float(y) / 5, float(i), 3));
                if (along < 1 && wide - std::fabs(aside) > deepest)
                    deepest = wide - std::fabs(aside), turn = aside / wide;
            }
            if (deepest > 0)
                canvas.paint(
                    x, y,
                    shade.pick(0.12f + (deepest < 1.3f ? (turn < 0 ? 0.75f : 0.4f) : 0.1f - turn * 0.16f), x, y, 0.5f));
        }
    });
}

// The surface as it sweeps up over the screen: broken ice on dancing water, and the deep below.
void paintSurface(Canvas& canvas) {
    const float around = float(canvas.width());
    for (int x = 0; x < canvas.width(); ++x) {
        const float u = float(x) / around * 16;
        const float crest = 2 + 7 * clouds(u, 2, 3, 5, 16);
        for (int y = int(crest); y < canvas.height(); ++y) {
            const float deep = float(y) - crest;
            const float ripple = ridges(u * 2, float(y) / 4, 2, 8, 32);
            const float opacity =
                deep < 2 ? 0.95f : 0.72f * ramped(float(canvas.height()), 6, float(y)) + (ripple > 0.8f ? 0.12f : 0);
            canvas.paint(x, y,
                         deep < 2 ? light.step(4) : light.pick(0.75f - deep / 30 + (ripple - 0.6f) * 0.5f, x, y, 0.5f),
                         std::min(opacity, 1.0f));
        }
    }
    for (int i = 0; i < 14; ++i) { // floes, seen from the side
        const int left = int((float(i) + chance(i, 1, 4)) / 14 * around), half = int(chance(i, 2, 4, 7, 17)),
                  top = 3 + int(chance(i, 3, 4, 0, 4));
        for (int x = -half; x <= half; ++x) {
            const float under =
                7 * (1 - std::pow(std::fabs(float(x)) / float(half), 2.0f)) + 2 * noise(float(x) / 3 + 40, float(i), 6);
            for (int y = 0; y < int(under); ++y)
                canvas.paint((left + x + 512) % 512, top + y,
                             y == 0 ? iceworld::snow.step(6) : iceworld::snow.pick(0.75f - float(y) / 11, x, y, 0.4f));
        }
    }
}

void paintRay(Canvas& canvas) {
    const float length = float(canvas.width()), half = float(canvas.height()) / 2;
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            const float along = (float(x) + 0.5f) / length, wide = 1.2f + (half - 1.2f) * along;
            const float across = std::fabs(float(y) + 0.5f - half) / wide;
            if (across < 1)
                canvas.paint(x, y, 0xffffff, std::pow(1 - along, 0.8f) * ramped(1, 0.35f, across));
        }
}

// It passes close before the ship: almost black, with a rim of ice.
void paintStone(Canvas& canvas, int number) {
    static const Ramp shade{0x02050f, 0x040a1c, 0x06122c, 0x0a1d40, 0x143458, 0x34708c, 0x90d0d4};
    const float middle = canvas.middle().x, foot = float(canvas.height());
    const auto inside = [&](float x, float y) {
        const float side = (x - middle) / middle, up = (foot - y) / foot;
        const float lump = (clouds(x / 17, y / 17, 3, 5 + number * 8) - 0.5f) * 17;
        return (1 - std::sqrt(side * side * 1.05f + std::pow(up, 2.6f) * 1.02f)) * middle * 0.9f + lump
               - 1.5f * std::fabs(side);
    };
    rock(canvas, {.ramp = &shade, .lump = 32, .rim = 9, .depthShade = 0.3f, .ragged = 2, .seed = 4 + number},
         [&](float x, float y) {
             return std::min({inside(x, y), x - 1, float(canvas.width()) - 1 - x, y - 1});
         });
}

}

void paintInto(const std::string& folder) {
    SpriteSheet sheet(all);
    sheet.paint(underwaterFill, [](Canvas& canvas) { // drawn eight times as high
        for (int y = 0; y < canvas.height(); ++y)
            for (int x = 0; x < canvas.width(); ++x) {
                const float down = float(y) / 49, shaft = ridges(float(x) / 46 + 7, 2, 3, 5) - 0.62f;
                const float shine = std::round(ramped(0, 0.35f, shaft) * 7) / 7 * ramped(0.85f, 0, down);
                canvas.put(x, y,
                           pixelOf(mix(mix(water.blend(down), light.step(2), shine * 0.4f), haze[0],
                                       ramped(40, 49, float(y)))));
            }
    });
    sheet.paint(underwaterStrip[0], paintFarCliffs);
    sheet.paint(underwaterStrip[1], paintMiddleCliffs);
    sheet.paint(underwaterStrip[2], paintNearCliffs);
    sheet.paint(underwaterStrip[3], [](Canvas& canvas) { paintBed(canvas, 0); });
    sheet.paint(underwaterStrip[4], [](Canvas& canvas) { paintBed(canvas, 1); });
    sheet.paint(underwaterFront, paintFront);
    sheet.paint(underwaterSurface, paintSurface);
    sheet.paint(underwaterRayFast, paintRay);
    sheet.paint(underwaterRaySlow, paintRay);
    sheet.paintEach(underwaterStone, paintStone);
    sheet.save(folder, "ice_b2.png");
}
