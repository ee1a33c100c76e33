#include "parts.h"

#include "FireSky.h"
#include "Worlds.h"

using namespace sheets::firecommon;

namespace {
// The great neighbour, half sunk in the haze.
constexpr Vec2 planetAt{300, 194};
constexpr float planetRadius = 172;
constexpr Rgb haze = 0x3c1838;

// Places on it: along its equator and up from there, in radians. What turns winds the clouds up within its reach.
struct Whirl {
    Vec2 at;
    float reach, turn;
};
constexpr float whirlLength = 1.9f; // in the wind they are longer than high

Vec2 wound(Vec2 place, const Whirl& whirl) {
    const float x = (place.x - whirl.at.x) / whirlLength, y = place.y - whirl.at.y;
    const float calm = length(x, y) / whirl.reach;
    if (calm >= 1)
        return place;
    const float angle = whirl.turn * (1 - calm) * (1 - calm), c = std::cos(angle), s = std::sin(angle);
    return {whirl.at.x + (x * c - y * s) * whirlLength, whirl.at.y + x * s + y * c};
}

// Bands of cloud from north to south, each down to its edge.
struct Band {
    float edge;
    const Ramp* ramp;
    float tone;
};
constexpr Ramp rust = Ramp{0x240820, 0x500e2c, 0x8c1c30, 0xc03c34, 0xe4744c, 0xf8b080, 0xffe8c4}.tinted(haze, 0.52f);
constexpr Ramp ash = Ramp{0x2c2440, 0x504868, 0x807890, 0xb0a8b4, 0xdcd4d0, 0xf8f4ec, 0xffffff}.tinted(haze, 0.52f);
constexpr Ramp ember = Ramp{0x240820, 0x500818, 0x8c1018, 0xc82018, 0xf04c20, 0xff9044, 0xffc080}.tinted(haze, 0.46f);
constexpr Band bands[] = {{1.13f, &ash, 2.3f},   {0.84f, &rust, 2.5f},  {0.52f, &rust, 4.3f}, {0.2f, &rust, 2.6f},
                          {-0.06f, &rust, 4.5f}, {-0.46f, &rust, 2.5f}, {-2, &ash, 2.6f}};

constexpr Whirl storm{{-0.3f, -0.25f}, 0.16f, 5};

std::vector<Whirl> whirls() {
    std::vector<Whirl> all;
    for (int edge = 0; edge < 6; ++edge)
        for (int i = 0; i < 9; ++i) {
            const Vec2 at{-1.7f + static_cast<float>(i) * 0.42f + chance(i, edge, 3, -0.12f, 0.12f), bands[edge].edge};
            if (length((at.x - storm.at.x) / whirlLength, at.y - storm.at.y) > storm.reach * 1.5f)
                all.push_back({at, chance(i, edge, 5, 0.05f, 0.13f), edge % 2 ? 4.5f : -4.5f});
        }
    return all;
}

struct Cloud {
    const Ramp* ramp;
    float tone;
};
Cloud cloudAt(Vec2 place, const std::vector<Whirl>& whirls) {
    const float fromStorm = length((place.x - storm.at.x) / whirlLength, place.y - storm.at.y) / storm.reach;
    if (fromStorm < 1) {
        place = wound(place, storm);
        const float streak = clouds(place.x * 4 + 20, place.y * 24 + 60, 2, 4) - 0.5f;
        return {&ember, 3.9f - fromStorm * 1.7f + streak * 2.4f};
    }
    // The wind parts before the storm and closes behind it.
    const float aside = place.y > storm.at.y ? -1 : 1;
    place.y += aside * 0.1f * softly(2.2f, 1, fromStorm);
    for (const Whirl& whirl : whirls)
        place = wound(place, whirl);
    place.y += (clouds(place.x * 2.2f + 9, place.y * 5 + 9, 2, 6) - 0.5f) * 0.06f;
    const float streak = clouds(place.x * 2.6f + 20, place.y * 22 + 60, 2, 9) - 0.5f;
    const Band* band = bands;
    while (place.y < band->edge)
        ++band;
    return {band->ramp, band->tone + streak * 3};
}

Canvas planetPicture() {
    const Pose pose = turned(-14).then(rolled(8));
    constexpr Vec3 sun{-0.52f, 0.62f, 0.58f};
    const std::vector<Whirl> winds = whirls();
    Canvas canvas(480, 280);
    forEachRow(canvas.height(), [&](int y) {
        for (int x = 0; x < canvas.width(); ++x) {
            const float dx = (static_cast<float>(x) + 0.5f - planetAt.x) / planetRadius,
                        dy = (planetAt.y - static_cast<float>(y) - 0.5f) / planetRadius, away = dx * dx + dy * dy;
            if (away > 1)
                continue;
            const Vec3 normal{dx, dy, std::sqrt(1 - away)}, place = pose.turnBack(normal);
            const Cloud cloud = cloudAt({std::atan2(place.x, place.z), std::asin(place.y)}, winds);
            // Night falls in three steps; only their edges are mixed.
            const float day = dot(normal, sun), edge = day + ditherAt(x, y) * 0.07f;
            const int night = (edge < 0.36f) + (edge < 0.14f) + (edge < -0.06f);
            Rgb color = cloud.ramp->step(cellOf(cloud.tone) - night);
            if (std::sqrt(away) > 1 - 1.6f / planetRadius && day > 0.1f)
                color = mix(color, 0xffb890, 0.5f * ramped(0.1f, 0.5f, day));
            canvas.paint(x, y, color);
        }
    });
    return canvas;
}

// Heat bends the light: every row is pushed aside a little, in waves that rise. The planet's rim stays round.
void shimmer(Canvas& canvas, const Canvas& still, int step) {
    for (int y = 0; y < canvas.height(); ++y) {
        const float wave = std::sin((static_cast<float>(y) / 68 + static_cast<float>(step) / 4) * 2 * pi)
                           + 0.5f * std::sin((static_cast<float>(y) / 39 + static_cast<float>(step) / 4) * 2 * pi);
        for (int x = 0; x < canvas.width(); ++x) {
            const float fromRim =
                planetRadius
                - length(static_cast<float>(x) + 0.5f - planetAt.x, static_cast<float>(y) + 0.5f - planetAt.y);
            canvas.put(x, y, still.at(x - static_cast<int>(std::lround(wave * 1.6f * ramped(3, 40, fromRim))), y));
        }
    }
}
}

void paintHeavens(SpriteSheet& sheet) {
    sheet.paint(fireSky, [](Canvas& c) { c.stamp(fireSkyPicture(c.width(), c.height()), 0, 0); });
    const Canvas planet = planetPicture();
    sheet.paintEach(firePlanet, [&](Canvas& c, int step) { shimmer(c, planet, step); });
    // Worlds that have been freed are burnt out, here as on the map.
    auto moon = [&](std::span<const Rect> frames, World world, float spin) {
        sheet.paintEach(frames, [&](Canvas& c, int beaten) { paintMoon(c, world, beaten == 1, spin); });
    };
    moon(moonIce, World::ice, 20);
    moon(moonMetropolis, World::metropolis, 0);
    moon(moonWastelandA, World::wasteland, 10);
    moon(moonWastelandB, World::wasteland, 150);
    moon(moonWater, World::water, 40);
    static const Ramp embers{0x2c1430, 0x4c1e38, 0x7a2e3a, 0xac4636, 0xd86c38, 0xf4a058};
    sheet.paintEach(fireCloud, [](Canvas& c, int shape) { cloud(c, embers, 31 + shape * 7, 0.8f); });
}
