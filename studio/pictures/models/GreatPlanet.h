#pragma once

// The Planet as it stands over its moons: so near that one sees its winds, half sunk in the haze.

#include "Canvas.h"
#include "Noise.h"

struct GreatPlanet {
    Vec2 at;
    float radius;
    Rgb haze;
    float sunk; // in the haze: 0 to 1
    Rgb air;    // seen on the sunny rim
    Vec3 sun{-0.52f, 0.62f, 0.58f};
};

namespace winds {
// Places on it: along its equator and up from there, in radians. What turns winds the clouds up within its reach.
struct Whirl {
    Vec2 at;
    float reach, turn;
};
constexpr float whirlLength = 1.9f; // in the wind they are longer than high

inline Vec2 wound(Vec2 place, const Whirl& whirl) {
    const float x = (place.x - whirl.at.x) / whirlLength, y = place.y - whirl.at.y;
    const float calm = length(x, y) / whirl.reach;
    if (calm >= 1)
        return place;
    const float angle = whirl.turn * (1 - calm) * (1 - calm), c = std::cos(angle), s = std::sin(angle);
    return {whirl.at.x + (x * c - y * s) * whirlLength, whirl.at.y + x * s + y * c};
}

// Bands of cloud from north to south, each down to its edge.
enum Matter { rust, ash, ember };
struct Cloud {
    Matter matter;
    float tone;
};
struct Band {
    float edge;
    Cloud cloud;
};
constexpr Band bands[] = {{1.13f, {ash, 2.3f}},   {0.84f, {rust, 2.5f}},  {0.52f, {rust, 4.3f}}, {0.2f, {rust, 2.6f}},
                          {-0.06f, {rust, 4.5f}}, {-0.46f, {rust, 2.5f}}, {-2, {ash, 2.6f}}};

constexpr Whirl storm{{-0.3f, -0.25f}, 0.16f, 5};

inline std::vector<Whirl> whirls() {
    std::vector<Whirl> all;
    for (int edge = 0; edge < 6; ++edge)
        for (int i = 0; i < 9; ++i) {
            const Vec2 at{-1.7f + static_cast<float>(i) * 0.42f + chance(i, edge, 3, -0.12f, 0.12f), bands[edge].edge};
            if (length((at.x - storm.at.x) / whirlLength, at.y - storm.at.y) > storm.reach * 1.5f)
                all.push_back({at, chance(i, edge, 5, 0.05f, 0.13f), edge % 2 ? 4.5f : -4.5f});
        }
    return all;
}

inline Cloud cloudAt(Vec2 place, const std::vector<Whirl>& whirls) {
    const float fromStorm = length((place.x - storm.at.x) / whirlLength, place.y - storm.at.y) / storm.reach;
    if (fromStorm < 1) {
        place = wound(place, storm);
        const float streak = clouds(place.x * 4 + 20, place.y * 24 + 60, 2, 4) - 0.5f;
        return {ember, 3.9f - fromStorm * 1.7f + streak * 2.4f};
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
    return {band->cloud.matter, band->cloud.tone + streak * 3};
}
}

inline void paintGreatPlanet(Canvas& canvas, const GreatPlanet& look) {
    const Ramp ramps[] = {
        Ramp{0x240820, 0x500e2c, 0x8c1c30, 0xc03c34, 0xe4744c, 0xf8b080, 0xffe8c4}.tinted(look.haze, look.sunk),
        Ramp{0x2c2440, 0x504868, 0x807890, 0xb0a8b4, 0xdcd4d0, 0xf8f4ec, 0xffffff}.tinted(look.haze, look.sunk),
        Ramp{0x240820, 0x500818, 0x8c1018, 0xc82018, 0xf04c20, 0xff9044, 0xffc080}.tinted(look.haze,
                                                                                          look.sunk - 0.06f)};
    const Pose pose = turned(-14).then(rolled(8));
    const std::vector<winds::Whirl> whirls = winds::whirls();
    forEachRow(canvas.height(), [&](int y) {
        for (int x = 0; x < canvas.width(); ++x) {
            const float dx = (static_cast<float>(x) + 0.5f - look.at.x) / look.radius,
                        dy = (look.at.y - static_cast<float>(y) - 0.5f) / look.radius, away = dx * dx + dy * dy;
            if (away > 1)
                continue;
            const Vec3 normal{dx, dy, std::sqrt(1 - away)}, place = pose.turnBack(normal);
            const winds::Cloud cloud = winds::cloudAt({std::atan2(place.x, place.z), std::asin(place.y)}, whirls);
            // Night falls in three steps; only their edges are mixed.
            const float day = dot(normal, look.sun), edge = day + ditherAt(x, y) * 0.07f;
            const int night = (edge < 0.36f) + (edge < 0.14f) + (edge < -0.06f);
            Rgb color = ramps[cloud.matter].step(cellOf(cloud.tone) - night);
            if (std::sqrt(away) > 1 - 1.6f / look.radius && day > 0.1f)
                color = mix(color, look.air, 0.5f * ramped(0.1f, 0.5f, day));
            canvas.paint(x, y, color);
        }
    });
}
