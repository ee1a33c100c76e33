#pragma once

// The six worlds seen from space: in the world selection, on the progress panel, in the manual and in the opening.

#include "Globe.h"
#include "Noise.h"

enum class World { planet, fire, ice, water, wasteland, metropolis };
inline constexpr World allWorlds[] = {World::planet, World::fire,      World::ice,
                                      World::water,  World::wasteland, World::metropolis};

namespace lands {
inline float vein(Vec3 p, float spacing, int seed) { // 1 on thin winding lines
    return 1 - std::fabs(clouds3(p * (1 / spacing), 2, seed) - 0.5f) * 9;
}

inline Land fire(Vec3 p) {
    static const Ramp crust{0x1c0414, 0x440a18, 0x781818, 0xb03018, 0xdc5820, 0xf88c3c, 0xffc070};
    float land = clouds3(p * 2.4f, 3, 4);
    if (land < 0.4f)
        return {&ramps::fire, 0.5f + (0.4f - land) * 2, true};
    if (vein(p, 0.42f, 9) > 0.6f)
        return {&ramps::fire, 0.48f, true};
    return {&crust, 0.22f + (land - 0.4f) * 1.7f};
}

inline Land ice(Vec3 p) {
    static const Ramp snow{0x1c3c84, 0x3470bc, 0x64a8e0, 0x9cd4f4, 0xccf0fc, 0xf0fcff, 0xffffff};
    float land = clouds3(p * 2.2f, 3, 15), pole = std::fabs(p.y);
    if (pole < 0.8f && std::max(vein(p, 0.5f, 8), vein(p, 0.7f, 18)) > 0.6f)
        return {&snow, 0.12f};
    return {&snow, 0.36f + (land - 0.5f) * 1.7f + ramped(0.55f, 0.9f, pole) * 0.4f};
}

inline Land water(Vec3 p) {
    static const Ramp sea{0x061038, 0x0a2468, 0x0c4094, 0x1064bc, 0x2490d4, 0x60c4e8, 0xb0f0f4};
    static const Ramp cloud{0x3c4c78, 0x6478a0, 0x98acc8, 0xc4d4e4, 0xe8f2f8, 0xffffff, 0xffffff};
    Vec3 wind{p.x * 1.5f + p.y, p.y * 4.2f + clouds3(p * 2, 2, 3) * 1.6f, p.z * 1.5f};
    float weather = clouds3(wind, 3, 22), land = clouds3(p * 2.6f, 3, 31);
    if (weather > 0.6f)
        return {&cloud, 0.4f + (weather - 0.6f) * 2.6f};
    if (land > 0.66f)
        return {&ramps::leaf, 0.5f};
    return {&sea, 0.34f + (land - 0.45f) * 0.9f};
}

inline Land wasteland(Vec3 p) {
    static const Ramp dust{0x200c14, 0x4c1c1c, 0x844020, 0xb46c2c, 0xd89c44, 0xf0c874, 0xfcecb4};
    float land = clouds3(p * 2.3f, 4, 7), poison = clouds3(p * 2.8f, 2, 51);
    if (poison > 0.68f)
        return {&ramps::slime, 0.5f + (poison - 0.68f) * 2, true};
    if (vein(p, 0.6f, 13) > 0.5f)
        return {&dust, 0.12f};
    return {&dust, 0.4f + (land - 0.5f) * 1.5f};
}

// A web of lit roads between round cities, over dark ground.
inline Land metropolis(Vec3 p) {
    static const Ramp night{0x080a1c, 0x10163c, 0x1c2860, 0x304484, 0x5070ac, 0x84a8d0, 0xc4e0f0};
    static const Ramp amber{0x783c20, 0xd08028, 0xffc850, 0xfff4c0}, neon{0x701c74, 0xd83cb0, 0xff8cd0, 0xffe0f4},
        cold{0x145c90, 0x2cb0e0, 0x8cf0ff, 0xf0ffff};
    // Single lights: whether one burns here depends on how close the next city is.
    int column = cellOf(std::atan2(p.x, p.z) * std::sqrt(std::max(1 - p.y * p.y, 0.0f)) * 15), row = cellOf(p.y * 15);
    for (int i = 0; i < 15; ++i) {
        Vec3 city = normalized({chance(i, 1, 7, -1, 1), chance(i, 2, 7, -1, 1), chance(i, 3, 7, -1, 1)});
        float size = chance(i, 4, 7, 0.2f, 0.46f), from = length(p - city) / size;
        const Ramp* light = i % 5 == 1 ? &neon : i % 5 == 3 ? &cold : &amber;
        if (from < 0.24f || (from < 1 && chance(column, row, i) > 0.35f + from * 0.6f))
            return {light, 1 - from * 0.6f, true};
    }
    if (vein(p, 0.75f, 5) > 0.74f && (column + row) % 2)
        return {&amber, 0.3f, true};
    return {&night, 0.16f + (clouds3(p * 2.1f, 3, 12) - 0.5f) * 0.9f};
}

inline Land planet(Vec3 p) {
    static const Ramp bands{0x240820, 0x500e2c, 0x8c1c30, 0xc03c34, 0xe4744c, 0xf8b080, 0xffe8c4};
    static const Ramp steel{0x2c2440, 0x504868, 0x807890, 0xb0a8b4, 0xdcd4d0, 0xf8f4ec, 0xffffff};
    static const Ramp spot{0x500818, 0x8c1018, 0xc82018, 0xf04c20, 0xff9044};
    float around = std::atan2(p.x, p.z), from = length((around - 0.15f) * 1.1f, (p.y + 0.3f) * 2.7f);
    // Storms drag the bands along and bend them round the great red spot.
    float drag = (clouds3({p.x * 2, p.y * 7, p.z * 2}, 3, 6) - 0.5f) * 0.2f;
    float height = p.y + drag + (p.y > -0.3f ? 0.09f : -0.09f) * ramped(0.95f, 0.4f, from);
    if (from < 0.44f)
        return {&spot, 0.9f - from * 1.5f + std::sin(from * 30) * 0.1f};
    float band = std::sin(height * 13.5f) * 0.5f + std::sin(height * 29 + 1) * 0.22f;
    float fine = (clouds3({p.x * 3, p.y * 16, p.z * 3}, 3, 9) - 0.5f) * 0.7f;
    return {noise(height * 4.6f + 20, 3, 8) > 0.62f ? &steel : &bands, 0.5f + band * 0.34f + fine};
}
}

// `p` lies on a ball of radius 1, y up, z towards the viewer.
inline Land landOf(World world, Vec3 p) {
    switch (world) {
    case World::planet:
        return lands::planet(p);
    case World::fire:
        return lands::fire(p);
    case World::ice:
        return lands::ice(p);
    case World::water:
        return lands::water(p);
    case World::wasteland:
        return lands::wasteland(p);
    default:
        return lands::metropolis(p);
    }
}

// The same world when its masters are beaten: burnt out and cratered, its seas and cities gone, with one wound that
// goes down to the glowing core.
inline Land beatenLand(World world, Vec3 p) {
    static const Ramp ash[] = {Ramp(), // the Planet is never seen like this
                               {0x1c1014, 0x48302c, 0x7c5c50, 0xb08c78, 0xdcbca0, 0xfce8d0, 0xffffff},
                               {0x141c2c, 0x30445c, 0x5c7890, 0x90acbc, 0xc4d8e0, 0xf0f8fc, 0xffffff},
                               {0x141828, 0x343c50, 0x60687c, 0x949ca8, 0xc4ccd0, 0xecf4f4, 0xffffff},
                               {0x1c1410, 0x443424, 0x786040, 0xac9464, 0xdcc48c, 0xfcecc4, 0xffffff},
                               {0x14101c, 0x383044, 0x685c74, 0x9c90a4, 0xccc4d0, 0xf4ecf4, 0xffffff}};
    int number = static_cast<int>(world);
    Vec3 wound = normalized({chance(number, 1, 3, -0.5f, 0.5f), chance(number, 2, 3, -0.5f, 0.5f), 0.8f});
    float jag = (clouds3(p * 5, 2, number) - 0.5f) * 0.5f, deep = length(p - wound) + jag;
    if (deep < 0.3f)
        return {&ramps::fire, 1 - deep * 1.9f, true};
    if (deep < 0.4f)
        return {&ash[number], 0.05f};
    for (int i = 0; i < 8; ++i) {
        Vec3 crater = normalized({chance(i, 1, number, -1, 1), chance(i, 2, number, -1, 1), chance(i, 3, number)});
        float size = chance(i, 4, number, 0.16f, 0.36f), from = length(p - crater) / size;
        if (from < 1) { // the far wall catches the light
            float wall = dot(p - crater, {0.55f, -0.8f, 0}) / size;
            return {&ash[number], from > 0.72f ? 0.6f + wall * 0.6f : 0.24f + wall * 0.25f};
        }
    }
    Land before = landOf(world, p);
    return {&ash[number], 0.55f + (before.shines ? -0.35f : (before.tone - 0.45f) * 0.6f)};
}

// `spin` turns it about its axis, in degrees.
inline void paintWorld(Canvas& canvas, World world, Vec2 at, float radius, bool beaten = false, float spin = 0) {
    constexpr std::uint32_t air[] = {0xffd8b0, 0xffc060, 0xffffff, 0xa0f0ff, 0xffe8b0, 0x90b8ff};
    globe(canvas, {at, radius, air[static_cast<int>(world)], spin},
          [=](Vec3 place) { return beaten ? beatenLand(world, place) : landOf(world, place); });
}

// As a disc that fills the canvas: on the map, and as a moon over the other worlds.
inline void paintMoon(Canvas& canvas, World world, bool beaten = false, float spin = 0) {
    float middle = static_cast<float>(canvas.width()) / 2;
    paintWorld(canvas, world, {middle, middle}, middle - 0.2f, beaten, spin);
}

// The Planet's ring: dust and iron, seen slantwise, with gaps. Draw its far half before the globe and its near half
// after it.
inline void planetRing(Canvas& canvas, Vec2 at, float inner, float outer, bool near) {
    static const Ramp dust{0x2c1830, 0x5c3450, 0x946070, 0xc89c94, 0xf0d4bc, 0xfff8ec};
    constexpr float slant = -0.16f, flat = 0.2f;
    for (int y = 0; y < canvas.height(); ++y)
        for (int x = 0; x < canvas.width(); ++x) {
            float dx = static_cast<float>(x) + 0.5f - at.x, dy = static_cast<float>(y) + 0.5f - at.y - dx * slant;
            float away = length(dx, dy / flat), across = (away - inner) / (outer - inner);
            if (across < 0 || across > 1 || (dy > 0) != near || (across > 0.62f && across < 0.72f))
                continue;
            float grain = noise(away * 0.9f, 1, 4) - 0.5f;
            canvas.paint(x, y, dust.pick(0.6f + grain * 0.8f - dx / outer * 0.2f, x, y, 0.4f),
                         across > 0.72f ? 0.75f : 1);
        }
}
